import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer, Pose, SymbolData } from '../../../stage/symbol.ts';
import { blinkingEyes, drooping, type Eyes } from '../../blink.ts';
import type { Point } from '../../geometry.ts';
import { LEFT, opening } from '../openings.ts';
import { FAR_EYE, NEAR_EYE } from './figure.ts';

/**
 * Her eyes in the three-quarter view, each a clip of its own: `Eyebkink...` is the far one, on the
 * left, `Eyeblink...` the near one, which the figures place mirrored. The two of a pair look the
 * same way and blink together.
 */

const steps = (keys: Readonly<Record<number, Key>>): Record<number, Key> =>
  Object.fromEntries(
    Object.entries(keys).map(([frame, key]): [string, Key] => [frame, { ...key, cut: true }]),
  );

interface Side extends Pick<Eyes, 'lids' | 'openings'> {
  pupil: Layer;
  brow: Layer;
  /** The same brow, worried. */
  tense: Layer;
  tear: Layer;
  /** The pupil as it looks at an upset Kirro, on the eye's own left and right. */
  toKirro: readonly [left: Point, right: Point];
}

const openings = (clip: Pose, drawn: Pose): Eyes['openings'] => [
  opening(LEFT.open, clip, drawn),
  opening(LEFT.half, clip, drawn),
];

const BROW = '_50';

const NEAR: Side = {
  lids: [
    [{ child: 'Symbol9_1', at: [0, -0.1] }],
    [{ child: 'Symbol11', at: [0.7, 0] }],
    [{ child: 'Symbol12', at: [0.5, 0.4] }],
  ],
  pupil: { child: 'Symbol5_1', scale: [1.084, 1.069], skew: [7.2, -172.8], pivot: [-0.1, 0.1] },
  openings: openings(NEAR_EYE, { at: [-23, -0.3], scale: [1.036, 1.038], skew: [-0.9, 179.3] }),
  brow: {
    child: BROW,
    at: [16.3, -42],
    scale: [0.115, 0.126],
    skew: [2.7, -177.3],
    keys: steps({
      4: { at: [16.3, -41] },
      7: { at: [16.3, -38.7], scale: [0.115, 0.12], skew: [2.7, -178.4] },
      10: { at: [16.3, -42], scale: [0.115, 0.13], skew: [2.7, -177.3] },
    }),
  },
  tense: {
    child: BROW,
    at: [17.3, -34.4],
    scale: [0.115, 0.126],
    turn: 170.9,
    keys: steps({ 4: { at: [17.3, -33.8] }, 7: { at: [17.3, -31.2] }, 10: { at: [17.3, -34.4] } }),
  },
  tear: { child: 'sobingdrop', at: [6, 23.1], scale: [0.757, 0.69], skew: [0.3, 0] },
  toKirro: [
    [-2.6, 8.6],
    [12.8, 9.4],
  ],
};

const FAR: Side = {
  lids: [
    [{ child: 'Symbol6_1', at: [0.6, -1.8] }],
    [{ child: 'Symbol7', at: [1.5, -1.9] }],
    [{ child: 'Symbol8_1', at: [3.6, -0.7] }],
  ],
  pupil: { child: 'Symbol5copy', scale: [1.094, 1.04], skew: [9.8, 6.7], pivot: [0.4, 0.3] },
  openings: openings(FAR_EYE, { at: [-21, -0.7], scale: [0.922, 1.016], skew: [-0.7, 0.6] }),
  brow: {
    child: BROW,
    at: [16.3, -42],
    scale: [0.116, 0.12],
    skew: [2.5, -177.6],
    keys: steps({ 4: { at: [16.6, -40.9] }, 7: { at: [16.1, -38.4] }, 10: { at: [16.3, -42] } }),
  },
  tense: {
    child: BROW,
    at: [17.7, -35.4],
    scale: [0.116, 0.12],
    turn: 172,
    keys: steps({ 4: { at: [17.2, -34.4] }, 7: { at: [17.4, -33.7] }, 10: { at: [17.7, -35.4] } }),
  },
  tear: { child: 'sobingdrop', at: [2.4, 22], scale: [0.757, 0.78], skew: [15.1, 0] },
  toKirro: [
    [-1.5, 8.4],
    [10.6, 8.2],
  ],
};

/** Where the pupil stands from a frame on. While the eye is shut there is none. */
type Looks = Readonly<Record<number, Point>>;
type Mood = 'calm' | 'tense' | 'sobbing';

function oneEye(side: Side, looks: Looks, frames = 40, mood: Mood = 'calm'): SymbolData {
  const keys = Object.entries(looks).map(([frame, at]): [string, Key] => [frame, { at }]);
  const [open, half, shut] = side.lids;
  const drooped = shut.map((lid) => drooping(lid, 17));
  return blinkingEyes({
    who: 'H',
    frames,
    blink: [4, 7, 10],
    lids: [open, half, mood === 'calm' ? shut : drooped],
    openings: side.openings,
    pupils: [{ ...side.pupil, keys: steps(Object.fromEntries(keys)) }],
    brows: [mood === 'calm' ? side.brow : side.tense],
    dips: [0, 0],
    ...(mood === 'sobbing' && { front: [side.tear] }),
    ...(mood === 'calm' && {
      concern: {
        brows: [side.tense],
        dips: [0, 0],
        shut: drooped,
        gaze: [side.toKirro],
      },
    }),
  });
}

/**
 * She looks about while she waits: to the left, ahead, to the right, each in two steps. A frame, and
 * from it on the pupil's x and y in the four eyes: far and near, watching; far and near, tense.
 */
const GLANCES: readonly (readonly number[])[] = [
  [0, 3.9, 7.4, 6.7, 7.9, 3.9, 7.4, 6.6, 8],
  [4, 4.3, 8.8, 6.7, 9.5, 4.3, 8.8, 6.6, 9.7],
  [10, 3.9, 7.4, 6.7, 7.9, 3.9, 7.4, 6.6, 8],
  [16, 0.2, 6.7, 9.3, 7.9, 1.1, 6.8, 9.1, 8],
  [19, -2.6, 6.5, 14.2, 8, -0.8, 6.7, 11.3, 8],
  [29, 0.2, 6.7, 9.5, 7.9, 1.1, 6.8, 8.4, 8],
  [32, 3.9, 7.4, 6.7, 7.9, 3.9, 7.4, 6.6, 8],
  [42, 8.3, 7.6, 2.6, 7.8, 7, 7.5, 3.8, 8],
  [46, 12.1, 8, -3, 7.8, 10.7, 7.9, -1.4, 8],
  [57, 8.4, 7.7, 2.6, 8, 6.6, 7.5, 3.4, 8],
  [60, 3.9, 7.4, 6.7, 7.9, 3.9, 7.4, 6.6, 8],
];
const glances = (eye: number): Looks =>
  Object.fromEntries(
    GLANCES.map(([frame, ...pupils]) => [frame, pupils.slice(eye * 2, eye * 2 + 2)]),
  ) as unknown as Looks;

/** Where she looks, as the clip draws her: the far eye and the near one. */
export const GAZE = {
  ahead: ['Eyebkink001', 'Eyeblink002'],
  down: ['Eyebkink002', 'Eyeblink003'],
  up: ['Eyebkink0_center', 'Eyeblink002center'],
  left: ['Eyebkink001momL', 'Eyeblink002momL'],
  downLeft: ['Eyebkink0siderdown', 'Eyeblink002_siderdown'],
  upLeft: ['Eyebkink0sider', 'Eyeblink002_sider'],
  right: ['Eyebkink0_side_01', 'Eyeblink002_side_01'],
  downRight: ['Eyebkink0_side_012', 'Eyeblink002_side_02'],
  watching: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  tense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  worriedRight: ['Eyebkinkwatchtenselookkir', 'Eyeblinkwacthtense1_look_ki'],
  worriedDown: ['farEyeWorriedDown', 'nearEyeWorriedDown'],
  downcast: ['farEyeDowncast', 'nearEyeDowncast'],
  worriedLeft: ['farEyeWorriedLeft', 'nearEyeWorriedLeft'],
  sobbing: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
} as const;

/** A gaze without its blink: wide open. */
export const staring = (gaze: readonly string[]) => gaze.map((child) => ({ child, frame: 0 }));

export const sideEyes: Symbols = {
  // Ahead.
  Eyebkink001: oneEye(FAR, { 0: [3.9, 7.4], 4: [4.3, 8.8], 10: [3.9, 7.4] }),
  Eyeblink002: oneEye(NEAR, { 0: [6.7, 7.9], 4: [6.7, 9.5], 10: [6.7, 7.9] }),
  // Down.
  Eyebkink002: oneEye(FAR, { 0: [5.7, 12.2] }),
  Eyebkink0downcopy: oneEye(FAR, { 0: [3.7, 11.2] }),
  Eyeblink003: oneEye(NEAR, { 0: [6.1, 13.1] }),
  // Down at the pebble that she paints.
  Eyebkink0downlookmarbales: oneEye(FAR, { 0: [6.4, 12.6] }),
  Eyeblink002downmarbles01: oneEye(NEAR, { 0: [6.4, 13.4] }),
  // Out of the picture, at the player.
  Eyebkink0_side_012user: oneEye(FAR, { 0: [7, 7.6] }),
  Eyeblink002user: oneEye(NEAR, { 0: [3.6, 7.9] }),
  // Up; the near eye looks ahead again after its blink.
  Eyebkink0_center: oneEye(FAR, { 0: [4.1, 4.1], 4: [4.3, 8.7], 10: [4.1, 4.1] }),
  Eyeblink002center: oneEye(NEAR, { 0: [4.6, 3.9], 4: [6.7, 9.5], 10: [6.8, 8] }),
  // To the left.
  Eyebkink001momL: oneEye(FAR, { 0: [-2.5, 5.6] }),
  Eyeblink002momL: oneEye(NEAR, { 0: [11.2, 6.2] }),
  Eyebkink0siderdown: oneEye(FAR, { 0: [-0.5, 7.9] }),
  Eyeblink002_siderdown: oneEye(NEAR, { 0: [12.8, 9.2] }),
  // To the left and up.
  Eyebkink0sider: oneEye(FAR, { 0: [-2.3, 2.9] }),
  Eyeblink002_sider: oneEye(NEAR, { 0: [13.3, 4.4] }),
  // To the right, from a little to far.
  Eyeblink002_side_02copy: oneEye(NEAR, { 0: [2.5, 8.5] }),
  Eyebkink0_side_02: oneEye(FAR, { 0: [10.3, 8.7], 4: [4.3, 8.9], 10: [3.9, 7.1] }),
  Eyebkink0_side_012: oneEye(FAR, { 0: [10.2, 10.6] }),
  Eyeblink002_side_02: oneEye(NEAR, { 0: [-1.8, 9.4] }),
  Eyebkink0_side_01: oneEye(FAR, { 0: [14.4, 5.1] }),
  Eyeblink002_side_01: oneEye(NEAR, { 0: [-4.5, 5.8] }),

  // Worried about something: to the right, down to the right, down, to the left.
  Eyebkinkwatchtenselookkir: oneEye(FAR, { 0: [10.6, 8.2] }, 30, 'tense'),
  Eyeblinkwacthtense1_look_ki: oneEye(NEAR, { 0: [-2.6, 8.6] }, 30, 'tense'),
  farEyeWorriedDown: oneEye(FAR, { 0: [10.2, 12.2] }, 40, 'tense'),
  nearEyeWorriedDown: oneEye(NEAR, { 0: [-1, 12.6] }, 40, 'tense'),
  farEyeDowncast: oneEye(FAR, { 0: [5.7, 12.2] }, 40, 'tense'),
  nearEyeDowncast: oneEye(NEAR, { 0: [6.1, 13.1] }, 40, 'tense'),
  farEyeWorriedLeft: oneEye(FAR, { 0: [-1.5, 8.4] }, 40, 'tense'),
  nearEyeWorriedLeft: oneEye(NEAR, { 0: [12.8, 9.4] }, 40, 'tense'),

  // Growing impatient: watching, tense, in tears.
  Eyebkinkwatch: oneEye(FAR, glances(0), 75),
  Eyeblinkwacth1: oneEye(NEAR, glances(1), 75),
  Eyebkinkwatchtense: oneEye(FAR, glances(2), 75, 'tense'),
  Eyeblinkwacthtense1: oneEye(NEAR, glances(3), 75, 'tense'),
  Eyebkinksobbing: oneEye(FAR, { 0: [3.9, 7.4], 4: [4.3, 8.8], 10: [3.9, 7.4] }, 40, 'sobbing'),
  Eyeblinksobbing1: oneEye(NEAR, { 0: [6.6, 8], 4: [6.6, 9.7], 10: [6.6, 8] }, 40, 'sobbing'),
};
