import { act } from '../../../characters/act.ts';
import { bothHands, HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { cues, plays, sends } from '../../../characters/scripts.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer, Script } from '../../../stage/symbol.ts';

/** The third poke brings the plums down; she pokes once more while they fall. */
const pokesAgain: Script = (clip) => {
  if (++state.loopCnt === 4) return cues('fruitsFall')(clip);
  if (state.loopCnt === 3) sends('fruits', 1)(clip);
  clip.playFrom(0);
};

const POKES = { head: 7.3, left: { to: [-57, -64], turn: 124 }, right: { arm: -6 } } as const;

const ARMS_UP = bothHands(74, -76, 205);
const SHIELDS = {
  right: { to: [30, -86], elbow: [50, -56], turn: 125 },
  left: { arm: 26, forearm: 16 },
} as const;

/** Her long hair streams out to the left. */
const FLUTTER = Object.fromEntries(
  [0, 4, 7, 11, 14, 18, 21, 25, 28].map((frame, i): [number, Key] => [
    frame,
    { skew: [i % 2 ? 12 : 7, 0] },
  ]),
);

/** In the air her legs swing apart. */
const leg = (child: string, at: Layer['at'] & {}, pivot: Layer['at'] & {}, out: number) =>
  ({
    child,
    at,
    pivot,
    in: 'body',
    under: 'backHair',
    on: [1, 17],
    seenOn: 0,
    keys: { 1: {}, 8: { turn: 0.6 * out }, 13: { turn: out }, 17: { turn: 0 } },
  }) as const;

/** What she does across the stream. */
export const underPlumTree: Symbols = {
  Kirro_remove_fruits: act(KIRRO, {
    frames: 15,
    keys: {
      0: { ...POKES, eyes: 'Kirsyeyeup', leftHand: { frame: HAND.twig, palm: true } },
      7: {
        head: 13.7,
        body: { height: 1.02, lean: -1.4 },
        left: { to: [-56, -96], turn: 114 },
        right: { arm: -14, forearm: -6 },
        ease: 0.7,
      },
      14: { ...POKES, body: 'rest', ease: -0.4 },
    },
    ends: pokesAgain,
  }),

  /** The gust comes from the right. She braces herself, and shields her face. */
  Kirroprotectingwindanime: act(KIRRO, {
    frames: 29,
    front: ['rightArm', 'rightHand', 'rightForearm'],
    parts: { legs: { child: '_536a', at: [-52.5, 41.6] }, backHair: { keys: FLUTTER } },
    keys: {
      0: {
        ...SHIELDS,
        body: { bow: -9 },
        head: -2,
        eyes: { child: 'Kirsyeyetense', frame: 9 },
        mouth: LIPS.tense,
        leftHand: HAND.craft,
        rightHand: HAND.open,
      },
      14: {
        body: { bow: -12 },
        head: -3,
        right: { to: [20, -84], elbow: [44, -57], turn: 114 },
        left: { arm: 38, forearm: 22 },
        ease: 1,
      },
      28: { ...SHIELDS, body: { bow: -9 }, head: -2, ease: -1 },
    },
  }),

  /** She jumps for the petals. */
  Kirrocatchfloor: act(KIRRO, {
    frames: 24,
    parts: {
      legs: {
        on: [
          [0, 0],
          [18, 23],
        ],
      },
      dress: { child: 'Kirrydress02' },
    },
    backdrop: [
      {
        child: 'shadow_0',
        at: [-2.3, 139.9],
        scale: [2.148, 1.766],
        pivot: [19.6, 6.1],
        keys: { 3: {}, 9: { scale: [1.33, 1.09], alpha: 0.27 }, 13: {}, 19: 'rest' },
      },
    ],
    things: [
      leg('dress_leg_R_02copyvfgfgggfg', [-16, 60], [18, 6], 7.7),
      leg('dress_leg_L_02copyjhfhfhdjfhdf', [16, 60], [15, 6], -10),
    ],
    keys: {
      0: {
        ...ARMS_UP,
        eyes: 'Kirsyeyeup',
        mouth: LIPS.smiling,
        leftHand: HAND.open,
        rightHand: HAND.open,
      },
      8: {
        whole: [0, -32],
        body: { height: 1.02 },
        ...bothHands(66, -94, 195),
        head: 3,
        ease: 0.7,
      },
      13: { whole: [0, -39], body: 'rest', ...bothHands(78, -84, 215), ease: 1 },
      18: { whole: 'rest', body: 'rest', ease: -1 },
      20: { body: { height: 0.95 }, ...bothHands(66, -56, 195), head: -2, ease: 1 },
      23: { all: 'rest', ...ARMS_UP },
    },
    scripts: { 19: plays('pimboJumpSND', 'pimboJumpSound') },
  }),
};
