import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Key, Layer, Pose, SymbolData } from '../../../stage/symbol.ts';
import { blinkingEyes, type Concern, type Eyes } from '../../blink.ts';
import type { Point } from '../../geometry.ts';
import { LEFT, opening, RIGHT } from '../openings.ts';
import { EYES } from './places.ts';

/** Both eyes of the front view as one clip. One pass is one blink. */

/** One picture twice: on the left, and mirrored on the right. */
const pair = (child: string, left: Point, right: Point, turned: Pose = mirrored): Layer[] => [
  { child, at: left },
  { child, at: right, ...turned },
];

const opened = (shape: keyof typeof LEFT) => opening(LEFT[shape] + RIGHT[shape], EYES);

/** How her eyes are drawn, and what is drawn twice but not mirrored. */
type Art = Pick<Eyes, 'lids' | 'openings' | 'brows'> & { ball: string; turned: Pose };

const PLAIN: Art = {
  lids: [
    pair('EyeBack1', [-30.6, 4.3], [24.3, 4.3]),
    pair('EyeBack2', [-30.1, 4.4], [23.7, 4.2]),
    pair('EyeBack3', [-30, 4.5], [23.8, 4.5]),
  ],
  openings: [opened('open'), opened('half')],
  brows: pair('Eyebrow', [-29.4, -21.9], [22.8, -21.9]),
  ball: 'EyeBall',
  turned: mirrored,
};

const TENSE: Art = {
  lids: [
    pair('Symbol__G1', [-33, 0.5], [26.7, 0.3]),
    pair('Symbol__G2', [-33.1, 0.6], [26.5, 0.4]),
    pair('Symbol__G3', [-33.3, 0.7], [26.9, 1]),
  ],
  openings: [opened('tense'), opened('half')],
  brows: pair('Symbol3_1', [-28.9, -19.4], [24.6, -18.5], {
    scale: [1.071, 1],
    skew: [-7.3, 172.7],
  }),
  ball: 'Symbol__G4',
  turned: {},
};

/** For an upset Kirro. */
const CONCERN: Concern = {
  brows: TENSE.brows,
  dips: [0.8, 1.2],
  shut: TENSE.lids[2],
  gaze: [
    [
      [-32.6, 9],
      [-24.4, 8],
    ],
    [
      [17.2, 9],
      [27.2, 8],
    ],
  ],
};

/** x of the left and of the right eyeball, y of both; the left one may stand at a height of its own. */
type Gaze = readonly [left: number, right: number, y: number, leftY?: number];

interface Look extends Pick<Eyes, 'frames' | 'blink' | 'dips' | 'front'> {
  art?: Art;
  /** Where the eyeballs stand from a frame on. */
  gaze: Readonly<Record<number, Gaze>>;
  /** They glide to their places on this frame, and jump to the others. */
  glide?: number;
}

function eyes({ art = PLAIN, gaze, glide, ...look }: Look): SymbolData {
  const keys = (at: (gaze: Gaze) => Point): Record<number, Key> =>
    Object.fromEntries(
      Object.entries(gaze).map(([frame, to]): [string, Key] => [
        frame,
        { at: at(to), cut: Number(frame) !== glide },
      ]),
    );
  return blinkingEyes({
    who: 'H',
    ...art,
    ...look,
    ...(art === PLAIN && { concern: CONCERN }),
    pupils: [
      { child: art.ball, keys: keys(([x, , y, leftY = y]) => [x, leftY]) },
      { child: art.ball, ...art.turned, keys: keys(([, x, y]) => [x, y]) },
    ],
  });
}

const SLOW = { frames: 40, blink: [4, 7, 10], dips: [1.8, 4.2] } as const;
const QUICK = { frames: 25, blink: [2, 4, 6], dips: [0.5, 0.2] } as const;

/** Eyes that follow something and never blink. `pupils` is both eyeballs as one piece, with its keys. */
export const followingEyes = (frames: number, pupils: Layer): SymbolData => ({
  frames,
  layers: [
    { child: 'Symbol118', at: [-3.2, 4.3] },
    { ...PLAIN.openings[0], mask: 'opening' },
    { ...pupils, within: 'opening' },
    ...PLAIN.brows,
  ],
});

export const frontEyes: Symbols = {
  Pimbo1Eyefrontblink: eyes({ ...SLOW, dips: [0.5, 1], gaze: { 0: [-27.9, 21.5, 9.2] } }),
  Eyefrontblink: eyes({ ...SLOW, gaze: { 0: [-27.9, 21.5, 9.2] } }),
  Pimbo1Eyedownside: eyes({ ...SLOW, gaze: { 0: [-28.3, 21.1, 12.2] } }),
  Pimbo1Eyedownside_01: eyes({ ...SLOW, gaze: { 0: [-32.6, 16.8, 10.5] } }),
  Pimbo1Eyedownside_02: eyes({ ...SLOW, gaze: { 0: [-25.8, 23.6, 12.8] } }),
  Pimbo1Eyedownside_03: eyes({ ...SLOW, gaze: { 0: [-28.1, 21.3, 13.5] } }),
  Pimbo1Eyedownside_butterfly: eyes({ ...SLOW, gaze: { 0: [-30.8, 18.6, 12] } }),

  Pimbo1Eyesideblink: eyes({
    ...QUICK,
    gaze: { 0: [-25.6, 25.5, 4.6], 6: [-27.9, 21.5, 9.2] },
  }),
  Pimbo1Eyesideblink_01: eyes({ ...QUICK, gaze: { 0: [-24.2, 28.3, 8.1] } }),
  /** To the side on which her friend stands. */
  Pimbo1Eyesideblink_kirro: eyes({ ...QUICK, gaze: { 0: [-24.2, 28.3, 7.4] } }),
  Pimbo1Eyeupblink: eyes({ ...QUICK, gaze: { 0: [-33.1, 18.6, 4.6] } }),
  Pimbo1Eyeupblink_01: eyes({ ...QUICK, dips: SLOW.dips, gaze: { 0: [-27.2, 23.5, 3.8] } }),
  Pimbo1Eyeupblink_kir_02: eyes({ ...QUICK, dips: SLOW.dips, gaze: { 0: [-34.8, 17.6, 6.6] } }),
  Pimbo1Eyeupblinkwatchhereandther: eyes({
    ...QUICK,
    frames: 24,
    gaze: { 0: [-33.2, 18.6, 4.6], 7: [-33.2, 18.6, 4.6], 15: [-26.4, 24.2, 4.2] },
    glide: 15,
  }),

  /** Watching: a glance to one side, then to the other. */
  Pimbo3st4happy: eyes({
    frames: 73,
    blink: [4, 7, 10],
    dips: [0.5, 0.2],
    gaze: {
      0: [-27.9, 21.5, 9.2],
      16: [-29.4, 19.2, 9.2],
      19: [-31.9, 17.8, 9.2, 9.4],
      29: [-29.4, 19.2, 9.4],
      32: [-27.9, 21.5, 9.2],
      42: [-25.9, 22.5, 9.2],
      46: [-24.6, 25.4, 9.2],
      57: [-25.9, 22.7, 9.2],
      60: [-27.9, 21.5, 9.2],
    },
  }),
  Pimbo4st4tense: eyes({
    frames: 73,
    blink: [4, 6, 10],
    dips: [0.8, 1.2],
    art: TENSE,
    gaze: {
      0: [-28.1, 21.6, 9],
      16: [-30.1, 19.6, 9],
      19: [-32.3, 17.4, 9],
      29: [-29.6, 20.1, 9],
      32: [-28.3, 21.4, 9],
      42: [-26.3, 23.4, 9],
      46: [-24.6, 25.1, 9],
      57: [-26.6, 23.1, 9],
      60: [-28.1, 21.6, 9],
    },
  }),
  Pimbo5crysobing: eyes({
    frames: 25,
    blink: [4, 6, 10],
    dips: [0.8, 1.1],
    art: TENSE,
    gaze: { 0: [-28.1, 21.6, 9] },
    front: pair('teardrop', [-27.2, 20.5], [21.1, 20.4]).map((tear) => ({ ...tear, scale: 0.57 })),
  }),

  /** Both open sockets, and both eyeballs, as one piece each. */
  Symbol118: { graphic: true, layers: pair('EyeBack1', [-27.4, 0], [27.5, 0]) },
  Tween13: { layers: pair('EyeBall', [-24.7, 0], [24.7, 0]) },
};
