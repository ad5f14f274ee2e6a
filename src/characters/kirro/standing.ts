import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import {
  AT_HOME,
  BREATH,
  figure,
  headTurned,
  inserted,
  OUTDOORS,
  type Part,
  withBasket,
} from './figure.ts';
import { HAND } from './hands.ts';

const breath = swaying(13, 29);

interface Standing {
  eyes?: string;
  /** How far her head leans to the left with each breath. */
  tilt?: number;
  /** The mouth's own turn at that moment, where it does not go all the way with the head. */
  mouth?: number;
  parts?: readonly Part[];
  basket?: string;
}

/** Kirro stands and breathes; her eyes blink on their own. */
export function standing(look: Standing): SymbolData {
  const { eyes = 'Kirsyeye', tilt = -5.4, parts = OUTDOORS, basket } = look;
  return {
    layers: figure(
      basket ? withBasket(parts) : parts,
      {
        eyes: { child: eyes },
        ...(basket && { basket: { child: basket }, rightHand: { frame: HAND.carrying } }),
      },
      breath({ ...BREATH, ...headTurned(tilt, { mouth: look.mouth }) }),
    ),
  };
}

const ARM_BASKET = 'kirelbasketemptycopyhhhh';

/** Her mouth holds back a little, or goes ahead of the head. */
const SLOW = -4.8;
const FAST = -11;

export const standingClips: Symbols = {
  Kirronormal: standing({ tilt: -2.9, parts: AT_HOME }),
  Kirronormalcopy6: standing({
    eyes: 'Kirsyeyeside',
    mouth: FAST,
    parts: inserted(AT_HOME, 'camera', 'body'),
  }),

  Kirronormal_withoutbasket: standing({ mouth: SLOW }),
  Kirronormal_withcam: standing({ tilt: -5.7 }),
  Kirronormalwithcam: standing({ tilt: -3.7 }),
  Kirronormalwithcamcopy: standing({ eyes: 'Kirsyeyeside', mouth: FAST }),
  Kirronormal_lookpimbocopy: standing({ eyes: 'Kirsyeyeside', mouth: SLOW }),
  Kirronormal_lookfarmar: standing({ eyes: 'Kirsyeyeside', tilt: -3.9 }),
  Kirronormal_withbasketcopy5: standing({ eyes: 'Kirsyeyeup', mouth: SLOW }),
  Kirronormalwithcam_lookZWcraft: standing({ eyes: 'Kirsyeyedown', tilt: -4.7 }),
  Kirronormal_withcamlookatfrog: standing({ eyes: 'Kirsyeyedownfrog', tilt: -3.9 }),

  Kirronormal_withbasket: standing({ mouth: SLOW, basket: ARM_BASKET }),
  Kirronormal_withbasketcopy4: standing({
    eyes: 'Kirsyeyeside',
    mouth: SLOW,
    basket: ARM_BASKET,
  }),
  Kirronormal_withbasketfarm: standing({ mouth: SLOW, basket: 'kirelbasketemptycopy3' }),
};
