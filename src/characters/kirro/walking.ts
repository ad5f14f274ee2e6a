import type { Symbols } from '../../library/library.ts';
import type { Layer, Script } from '../../stage/symbol.ts';
import { act } from '../act.ts';
import { mood } from '../mood.ts';
import { onPass } from '../passes.ts';
import { madeOf } from '../rig.ts';
import { sends } from '../scripts.ts';
import { KIRRO_WITH_BASKET } from './rig.ts';

/** One foot comes forward and down while the other lifts behind it; each keeps to its side. */
const LEGS: Layer[] = [
  { child: 'shadoqw', at: [-4.2, 137.5], scale: [0.936, 1.599] },
  {
    child: 'kirelleg1',
    at: [-15.5, 108],
    turn: 2.5,
    pivot: [16.1, 39.3],
    keys: { 13: { at: [-12.5, 97], turn: -2 }, 29: 'rest' },
  },
  {
    child: 'kirelleg2',
    at: [10.5, 97],
    turn: 2,
    pivot: [15.4, 38.5],
    keys: { 13: { at: [13.5, 107.5], turn: -2.5 }, 29: 'rest' },
  },
];

const { legs, ...aboveLegs } = KIRRO_WITH_BASKET.parts;

const leavesFall: Script = (clip) => {
  for (const leaves of ['l1', 'l2', 'l3', 'l4'])
    clip.scene.find(`leavesstep3.${leaves}`)?.playFrom(1);
};

const AT_THE_SIGN = { to: [-91.1, -64.6], turn: 171.5 } as const;

export const walkingClips: Symbols = {
  Kirronormal_walk: mood(madeOf(KIRRO_WITH_BASKET, aboveLegs), 'normal', { backdrop: LEGS }),
  /** She wipes the sign above her: first its leaves fall, then Pimbo sees where it points. */
  Kirroclineaerow_withbasket: act(KIRRO_WITH_BASKET, {
    frames: 17,
    parts: { basket: { child: 'kirelbasketempty' } },
    keys: {
      0: { left: AT_THE_SIGN, eyes: 'Kirsyeyeside' },
      8: { head: -3.4, body: { height: 1.008 }, left: { to: [-101, -46.8], turn: 153.6 } },
      16: { all: 'rest', left: AT_THE_SIGN },
    },
    scripts: { 16: onPass('loopCntA', { 1: leavesFall, 2: sends('pimbo2', 'hurray') }) },
  }),
};
