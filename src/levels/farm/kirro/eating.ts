/*
 * Builds the clip in which Kirro peels a piece of sugarcane with her teeth and then eats it. Two
 * helpers return keyframes counted from a start frame, and the clip spreads each of them in twice.
 * The cane itself is listed apart under `things` with fixed frames, so these have to be moved by
 * hand whenever a tug or a bite moves.
 */
import { act } from '../../../characters/act.ts';
import { HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import type { Moments } from '../../../characters/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { crunch, PIECE, pulp } from '../sugarcane.ts';

type Keys = Moments<'left' | 'right'>;

const CHEWING = { child: 'Kirsylipseat', mode: 'step' } as const;

/** The piece stands upright in her fist, with its top between her teeth. */
const AT_MOUTH = { to: [-23, -10], elbow: [-44, 8], turn: -92 } as const;
/**
 * The hand is 30 lower than at her mouth; each bite ends here, with her chewing.
 */
const LOWERED = { to: [-27, 20], elbow: [-50, 6], turn: -84 } as const;

/**
 * Frame 0 spreads this too but sets `head` to 0 after it, so the tilt of -6.5 first comes at frame
 * 6.
 */
const GRIPS = {
  left: AT_MOUTH,
  right: { to: [9, -20], elbow: [39, 6], turn: 115 },
  head: -6.5,
} as const;
const TUGS = {
  left: { to: [-24, -2], elbow: [-47, 10], turn: -84 },
  right: { to: [9, -10], elbow: [41, 9], turn: 105 },
  head: [3, -2, 4],
} as const;

/** She bites into the skin, and tears it off: her head goes one way, her hands the other. */
const pull = (on: number): Keys => ({
  [on - 3]: { mouth: LIPS.smiling },
  [on]: GRIPS,
  [on + 2]: { eyes: 'shut' },
  [on + 10]: { ...TUGS, eyes: 'open', mouth: LIPS.resting, ease: 1 },
});

/**
 * For bite(83) the keys are 83, 89, 94, 97 and 102. The pulp is off from 83 to 101 and returns at
 * 102, just as the hand is lowered.
 */
const bite = (on: number): Keys => ({
  [on]: { left: 'hold', head: 'hold', mouth: LIPS.resting },
  [on + 6]: { mouth: LIPS.smiling },
  [on + 11]: { left: AT_MOUTH, head: -5, eyes: 'shut', ease: 1 },
  [on + 14]: { mouth: LIPS.resting },
  [on + 19]: { left: LOWERED, head: 'rest', mouth: CHEWING, eyes: 'open' },
});

/**
 * pull(6) gives keys 3, 6, 8 and 16, and pull(23) gives 20, 23, 25 and 33; the skin's keys and the
 * crunches are timed to these. Two entries on one frame would not merge: the later would replace
 * the earlier.
 */
export const eating: Symbols = {
  /** She peels a piece with her teeth, as the farmer did, and chews it. */
  Kirroeatsugarcan: act(KIRRO, {
    frames: 187,
    front: ['rightHand', 'rightForearm', 'leftHand', 'leftForearm'],
    keys: {
      0: {
        ...GRIPS,
        head: 0,
        leftHand: HAND.underCamera,
        rightHand: HAND.peeling,
        eyes: 'Kirsyeyedown_02',
      },
      ...pull(6),
      ...pull(23),
      38: { rightHand: HAND.resting },
      45: { head: 'rest', eyes: 'Kirsyeye', mouth: CHEWING },
      49: { leftHand: HAND.sugarcane },
      52: { left: LOWERED, right: 'rest', ease: 1 },
      ...bite(83),
      ...bite(132),
      168: { left: 'hold' },
      182: { left: { arm: 6, forearm: 10 }, ease: 0.5 },
    },
    putsAway: 'left',
    nods: [62, 74, 112, 124, 162, 176],
    things: [
      {
        child: 'sugarcanskinremove',
        in: 'left',
        under: 'rightHand',
        on: [0, 48],
        frame: 0,
        at: [-12, -26],
        scale: [1, 0.8],
        pivot: PIECE,
        turn: -68,
        keys: {
          6: { mode: 'step', frame: 0 },
          16: { mode: 'step', frame: 8 },
          23: { mode: 'step', frame: 14 },
          33: { mode: 'step', frame: 23 },
          38: { mode: 'held', frame: 28 },
          45: { mode: 'held', frame: 29 },
        },
      },
      {
        ...pulp([-6, -47], 0.7),
        on: [
          [52, 82],
          [102, 131],
          [151, 186],
        ],
      },
    ],
    scripts: { 6: crunch, 23: crunch },
    ends: cues('kirroEatingDone'),
  }),
};
