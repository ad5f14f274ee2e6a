/*
 * Animates the farmer's two jobs with the knife: chopping stalks into the box, and peeling Pimbo's
 * piece onto the leaf. Named poses are keyed on chosen frames, and the props and sounds are timed
 * to the same frames, so a stroke that moves must take its props and its sound with it. Both clips
 * draw the box themselves. The chopping names no ending, while the peeling ends by cueing
 * `pimboAskToEat`.
 */
import { act } from '../../../characters/act.ts';
import { legs, STANDS } from '../../../characters/farmer/legs.ts';
import { AT_HIS_WORK } from '../../../characters/farmer/parts.ts';
import { FARMER_BENDING, HAND, KNIFE_DOWN } from '../../../characters/farmer/rig.ts';
import { WITH_CANE } from '../../../characters/farmer/standing.ts';
import type { Moment } from '../../../characters/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIECE } from '../sugarcane.ts';

type Pose = Moment<'left' | 'right'>;

/** Where the scene's box stands, in the points of his clips: they draw their own in its place. */
const AT_THE_BOX = { at: [-87.97, 116.55], scale: 1 / 0.95, pivot: [47.4, 38.8] } as const;
/**
 * The scale 1 / 0.95 undoes the 0.95 at which container.ts places his clips: 0.95 × 1 / 0.95 = 1.
 * If one changes, so must the other, or the box changes size when his clip takes over from the
 * scene's.
 */
const BOX = { child: 'sugarcancon', ...AT_THE_BOX } as const;

/**
 * For the later strokes of the chopping and all three of the peeling; the chop on frame 27 has a
 * sound of its own.
 */
const chop = plays('Chop2SND', 'chopSound2');

/** The stalk slants over the box; he holds it well above the place where the knife comes down. */
const HOLDS_STALK = { to: [-78, -6], turn: 62 } as const;
/**
 * Tied to the left hand as it is on frame 14, when `HOLDS_STALK` is reached. The falling leaves
 * share this placing, so they start from where the stalk was.
 */
const STALK = { in: 'left', seenOn: 14, at: [-86, -1], pivot: [-6.5, 18], turn: -33.9 } as const;
/**
 * One placing for both `Tween22` and `Tween23`, so that the stalk does not jump when the last chop
 * swaps them on frame 44.
 */
const BARE = { in: 'left', seenOn: 14, at: [-99, -19.6], scale: 0.82 } as const;

const WINDS_UP = {
  body: { bow: -2 },
  head: -3,
  left: HOLDS_STALK,
  right: { to: [50, 30], elbow: [50, 2], turn: 30 },
} as const satisfies Pose;
/**
 * A smaller lift than `WINDS_UP`, for between the chops: the knife hand goes back to x 24 instead
 * of 50.
 */
const LIFTS = {
  body: { bow: -5 },
  head: -2,
  left: HOLDS_STALK,
  right: { to: [24, 28], elbow: [40, 2], turn: 22 },
} as const satisfies Pose;
/**
 * Keyed on frames 27, 36 and 44, where the chop sounds are. From the wind-up the knife hand
 * travels from x 50 to -19 while the body bows from -2 to -12.
 */
const STRIKES = {
  body: { bow: -12 },
  head: -3,
  left: { to: [-80, -3], turn: 58 },
  right: { to: [-19, 31], turn: 8 },
  ease: 1,
} as const satisfies Pose;

/** The piece hangs from his fist over the leaf, and the knife shaves down along it. */
const HOLDS_PIECE = { to: [-72, 2], elbow: [-52, 14], turn: 84 } as const;
const SETS_KNIFE = {
  body: { bow: -11 },
  head: -2,
  left: HOLDS_PIECE,
  right: { to: [-19, 23], elbow: [16, 11], turn: 3 },
} as const satisfies Pose;
/**
 * The knife hand drops 9, from y 23 to 32, and the left hand hardly moves, so the knife slides
 * along the piece.
 */
const SHAVES = {
  body: { bow: -15 },
  head: -4,
  left: { to: [-73, 4], elbow: [-54, 17], turn: 84 },
  right: { to: [-22, 32], elbow: [9, 11], turn: -10 },
  ease: 1,
} as const satisfies Pose;

/**
 * Props are swapped on the frame of a stroke. In the chopping, the whole stalk ends on 26 and the
 * bare one with its falling leaves begins on 27; the pieces drop from 44 to 58, which plays frames
 * 0 to 14 of `sugarcaninbox`, its whole fall. In the peeling, the box stays on frame 1, the leaf
 * without bites. The bites start on frame 30 from frame 3 of their clip and reach its last key, 3
 * + 11 = 14, on frame 41.
 */
export const cutting: Symbols = {
  /** He pulls a stalk from the field, strikes off its leaves and chops it into the box, on and on. */
  farmer_cutsugercan: act(FARMER_BENDING, {
    frames: 59,
    putsAway: 'left',
    keys: {
      0: { right: KNIFE_DOWN },
      3: { eyes: AT_HIS_WORK },
      7: {
        body: { bow: -14 },
        head: 2,
        left: { to: [-84, 14], turn: 96 },
        right: KNIFE_DOWN,
        leftHand: HAND.fist,
        ease: 0.5,
      },
      14: { body: { bow: -3 }, head: -2, left: HOLDS_STALK, right: KNIFE_DOWN },
      21: { ...WINDS_UP, ease: 0.4 },
      27: STRIKES,
      32: LIFTS,
      36: STRIKES,
      40: LIFTS,
      44: { ...STRIKES, leftHand: HAND.empty },
      46: 'hold',
      53: { eyes: 'rest' },
      55: { all: 'rest', right: KNIFE_DOWN, ease: 0.5 },
    },
    things: [
      ...legs({ 4: [-6, -4, -8], 7: [-9, -1, 6], 46: [-9, -1, 6], 50: [-5, -4, -8], 54: STANDS }),
      { child: 'sugarcanejcut', ...STALK, on: [7, 26] },
      { child: 'Tween22', ...BARE, on: [27, 43] },
      { child: 'Tween23', ...BARE, on: 44 },
      { child: 'leffall_000001', ...STALK, on: [27, 31], mode: 'step', keys: { 27: { frame: 0 } } },
      BOX,
      {
        child: 'sugarcaninbox',
        at: [-104, -1],
        turn: 10,
        scale: 1.1,
        on: [44, 58],
        mode: 'step',
        keys: { 44: { frame: 0 } },
      },
    ],
    scripts: { 27: plays('chop1SND', 'chopSound1'), 36: chop, 44: chop },
  }),

  /** Two strokes take the skin off Pimbo's piece, and the third leaves it in bites on the leaf. */
  farmer_cutsugercanforpembo: act(FARMER_BENDING, {
    frames: 42,
    front: ['leftForearm', 'leftHand', 'rightForearm', 'rightHand'],
    keys: {
      0: { left: WITH_CANE, right: KNIFE_DOWN, leftHand: HAND.fist, eyes: AT_HIS_WORK },
      7: { ...SETS_KNIFE, ease: 0.7 },
      11: SHAVES,
      17: SETS_KNIFE,
      21: SHAVES,
      25: SETS_KNIFE,
      29: SHAVES,
      30: { leftHand: HAND.empty },
      31: { left: 'hold', body: 'hold', head: 'hold' },
      36: { left: { to: [-52, 34], elbow: [-47, 8] } },
      38: { right: KNIFE_DOWN, eyes: 'rest' },
      41: { all: 'rest', right: KNIFE_DOWN, ease: 1 },
    },
    things: [
      ...legs(),
      {
        child: 'sugarcanskinremove',
        in: 'left',
        seenOn: 7,
        on: [0, 29],
        at: [-79, 22],
        pivot: PIECE,
        turn: -76,
        frame: 0,
        keys: {
          11: { mode: 'step', frame: 8 },
          17: { mode: 'held', frame: 14 },
          21: { mode: 'step', frame: 22 },
          29: { mode: 'held', frame: 29 },
        },
      },
      { ...BOX, frame: 1 },
      {
        child: 'sugercanpissflowdown',
        ...AT_THE_BOX,
        on: [30, 41],
        mode: 'step',
        keys: { 30: { frame: 3 } },
      },
    ],
    scripts: { 11: chop, 21: chop, 29: chop },
    ends: cues('pimboAskToEat'),
  }),
};
