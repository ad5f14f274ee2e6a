import type { Layer, SymbolData } from '../../../stage/symbol.ts';
import { act, type Staging } from '../../act.ts';
import { opposite } from '../../arm.ts';
import type { Point } from '../../geometry.ts';
import { type Figure, type Moment, madeOf } from '../../rig.ts';
import { FROM_THE_FRONT, LIPS } from './rig.ts';

type Arm = 'left' | 'right';

/** The elbow stays beside her, since the upper arm is behind the shirt. */
const APART = { arm: -8, reach: 0.84, forearm: -108, forearmReach: 1.2 };
const TOGETHER = { arm: -10, reach: 0.84, forearm: -101, forearmReach: 1.34 };
const HANDS_APART = { left: { ...APART, hand: -96 }, right: { ...opposite(APART), hand: 36 } };

/** The flat hands are a sheet of their own; its pivots are their wrists. */
export const flatHand = (arm: Arm, frame: number, scale: number, pivot: Point): Layer => ({
  child: 'c_finger',
  frame,
  at: FROM_THE_FRONT.arms[arm].wrist,
  scale,
  skew: [0, 0],
  pivot,
});

interface Clap extends Staging<Arm, string> {
  /** Her head and body when the hands meet, if they do not duck and stretch. */
  peak?: Moment<Arm>;
}

const BOUNCE = { head: [0, 3.2, 0], body: { height: 1.01 } } as const;

/** Seen from the front, she claps before her chest, twice in a second. */
export const clap = (figure: Figure, { peak = BOUNCE, parts, ...staging }: Clap): SymbolData =>
  act(madeOf(FROM_THE_FRONT, figure), {
    frames: 11,
    front: ['leftHand', 'rightHand'],
    parts: {
      leftHand: flatHand('left', 5, 0.75, [14.5, -17.5]),
      rightHand: flatHand('right', 11, 0.85, [3.4, -11.5]),
      ...parts,
    },
    keys: {
      0: { ...HANDS_APART, mouth: LIPS.joy, eyes: 'Eyefrontblink' },
      5: {
        ...peak,
        left: { ...TOGETHER, hand: -81 },
        right: { ...opposite(TOGETHER), hand: 19 },
      },
      10: { ...HANDS_APART, all: 'rest' },
    },
    ...staging,
  });
