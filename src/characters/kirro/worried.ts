import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import { figure, headTurned, OUTDOORS, type Poses, withBasket } from './figure.ts';
import { HAND } from './hands.ts';
import { TENSE } from './mouths.ts';

/** Her shoulders rise to her ears. */
const SHRUG: Poses = {
  leftArm: { at: [-33.7, -8.8], scale: [1.1, 1.06], skew: [0.4, 180.4] },
  leftForearm: { at: [-40.5, 23], scale: [1.1, 1.06], skew: [0.4, 180.4] },
  leftHand: { at: [-46.5, 42.1], scale: [0.97, 1.08], skew: [-10.4, 171] },
  dress: { at: [3.5, 21.2], turn: 0.4 },
  rightArm: { at: [32.8, -8.3], scale: [1.1, 1.06], turn: 0.4 },
  basket: { at: [39.9, 76.8] },
  rightHand: { at: [45.6, 42.8], scale: [0.97, 1.08], skew: [11.3, 9.9] },
  rightForearm: { at: [39.6, 23.8], scale: [1.1, 1.06], turn: 0.4 },
};

/** How far her head goes with it: into her shoulder, or only aside. */
const SUNK: Poses = {
  ...headTurned(5.5, { face: [7.7, -85.6], size: 0.99 }),
  mouth: { at: [-1.3, -50.9], scale: [1.09, 0.97], turn: 4.1 },
};

interface Worried {
  sobs?: boolean;
  head?: Poses;
  basket?: boolean;
}

const shrug = swaying(8, 17);

/** She waits and nobody comes: tense, and after a while in tears. */
function worried({ sobs, head = SUNK, basket }: Worried): SymbolData {
  return {
    layers: figure(
      basket ? withBasket(OUTDOORS) : OUTDOORS,
      {
        eyes: { child: sobs ? 'Kirsyeyesob' : 'Kirsyeyetense' },
        mouth: { frame: TENSE },
        ...(basket && { rightHand: { frame: HAND.carrying } }),
      },
      shrug({ ...SHRUG, ...head }),
    ),
  };
}

export const worriedClips: Symbols = {
  Kirrotense_withoutbasket: worried({}),
  Kirrotense_withcam: worried({ head: headTurned(3) }),
  Kirrotense_withbasket: worried({ basket: true }),
  Kirrosob_withoutbasket: worried({ sobs: true }),
  Kirrosob: worried({ sobs: true, head: headTurned(4) }),
  Kirrosob_withbasket: worried({ sobs: true, basket: true }),
};
