/*
 * Builds the symbols for a heap of shells and for the toy that is glued together from them. The
 * same five pieces have two sets of poses, one for the heap and one for the toy, and both are
 * spread into layers that draw one shell symbol. The toy's layers are gathered into stages that
 * add up frame by frame, while the heap loses shells as its frames go on. Both stop on frame 0, so
 * the frame has to be set from outside.
 */
import type { Point } from '../../characters/geometry.ts';
import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { asDrawn, picture, still } from '../../library/picture.ts';
import { touchable } from '../../library/shape.ts';
import { asOne, stoppedAsOne } from '../../library/whole.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

// Kirro's toy is a mouse: the big shell its body, the others head, feet and ears, stones for eyes.

export const SHELL = 'Symbol55';
/**
 * Field names match those of a layer, because a pose is spread straight into one.
 */
export interface Lying {
  at: Point;
  scale: number;
  turn: number;
}
const lying = (x: number, y: number, scale: number, turn = 0): Lying => ({
  at: [x, y],
  scale,
  turn,
});

/** Each shell as it lies in the heap, and as it sticks on the toy. */
export const HEAP = {
  leftFoot: lying(27, 20, 0.5, -40),
  rightFoot: lying(38, 14, 0.5, -10),
  leftEar: lying(38, 34, 0.68, -25),
  rightEar: lying(55, 35, 0.68, 25),
  head: lying(55, 17, 1, 12),
};
/**
 * Taken from the heap's keys, so a piece added there will not compile until it has a pose in STUCK
 * too.
 */
export type Piece = keyof typeof HEAP;
/**
 * Symmetrical about x 21, the head's own x: the feet stand at 9 and 33, the ears at 3 and 39, with
 * opposite turns.
 */
export const STUCK: Readonly<Record<Piece, Lying>> = {
  head: lying(21, -1, 1.25),
  leftFoot: lying(9, 34, 0.58, -150),
  rightFoot: lying(33, 34, 0.58, 150),
  leftEar: lying(3, -15, 0.74, -48),
  rightEar: lying(39, -15, 0.74, 48),
};
export const EYES: Point = [21, -4];
/**
 * Both the glue dot of frame 6 and the stone of frame 7 land here, so they move together.
 */
const NOSE: Point = [21, 6];

/** Dots of one size. */
export interface Glue {
  /**
   * Width in points. At 7, glueDot scales its picture by 7 / 29, about 0.24, across and 7 / 76,
   * about 0.09, down.
   */
  size: number;
  spots: readonly Point[];
}

/** Under the feet and the head; then under the ears and the eyes. */
export const FIRST_GLUE: Glue = {
  size: 7,
  spots: [
    [10, 30],
    [21, 9],
    [32, 30],
  ],
};
export const SECOND_GLUE: Glue = {
  size: 5.6,
  spots: [
    [9, -9.5],
    [15, -4],
    [27, -4],
    [33, -9.5],
  ],
};

/** A drop of glue that has settled, `size` points wide. */
export const glueDot = (at: Point, size: number): Layer => ({
  child: '_320a',
  at,
  scale: [size / 29, size / 76],
  pivot: [16.5, 48],
});

/**
 * Frames count from 0, so the toy has 15.
 */
const LAST = 14;
/**
 * Shows the layers from frame `first` to the toy's end, so a part once added stays. An `on` that a
 * layer already has is replaced.
 */
const from = (first: number, ...layers: readonly Layer[]) =>
  layers.map((layer): Layer => ({ ...layer, on: [first, LAST] }));
const dots = ({ size, spots }: Glue) => spots.map((spot) => glueDot(spot, size));
const stuck = (piece: Piece): Layer => ({ child: SHELL, ...STUCK[piece] });

const BODY: Layer = { child: 'biggershells_01', at: [21.3, 18.6], scale: 0.956 };
/**
 * Glue is listed ahead of the shells that sit on it. Frame 4, for example, has the body, three
 * dots, the head and both feet; frame 3 looks like 2, and 9 to 14 look like 8.
 */
const STAGES: readonly Layer[] = [
  BODY,
  ...from(1, ...dots(FIRST_GLUE)),
  ...from(2, stuck('head')),
  ...from(4, stuck('leftFoot'), stuck('rightFoot')),
  ...from(5, ...dots(SECOND_GLUE)),
  ...from(6, glueDot(NOSE, SECOND_GLUE.size)),
  ...from(
    7,
    { child: '_321a', at: EYES, scale: 0.167, turn: -90, pivot: [43, 64] },
    { child: '_322a', at: NOSE, scale: 0.125, pivot: [37.5, 38] },
  ),
  ...from(8, stuck('leftEar'), stuck('rightEar')),
];

/** The toy, a stage a frame. Kirro's clips hold theirs on one, so it has nothing to do. */
const toy = (layers: readonly Layer[]): SymbolData => ({
  frames: LAST + 1,
  layers,
  scripts: { 0: stops },
});

/**
 * `last` is the final frame that still shows the shell: 0 for the head, 1 for the feet and 2 for
 * the ears, which leaves five, four and then two.
 */
const heaped = (name: string, piece: Piece, last: number): Layer => ({
  child: SHELL,
  name,
  ...HEAP[piece],
  on: [0, last],
});

export const shellToy: Symbols = {
  SHALLTOY: toy(STAGES),
  SHALLTOYcopy2: toy(STAGES),
  SHALLTOYcopy3: toy([{ ...BODY, on: 0 }]),

  /** Five shells, four, two. */
  shelltake_1: {
    layers: [
      heaped('peb_2', 'leftFoot', 1),
      heaped('peb_3', 'rightFoot', 1),
      heaped('peb', 'leftEar', 2),
      heaped('peb_1', 'rightEar', 2),
      heaped('peb_4', 'head', 0),
    ],
    scripts: { 0: stoppedAsOne },
  },
  shelltake: {
    layers: [asDrawn('_325a', { on: 0 }), asDrawn('_326a', { on: 1 }), asDrawn('_327a', { on: 2 })],
    scripts: { 0: stoppedAsOne },
  },

  biggershells_01: still(
    picture('_45a', [0.17, 0.24], -24, 5),
    picture('_301a', 0.25, -22.3, -19.4),
    { child: touchable(-36, -30, 32, 28) },
  ),
  Symbol42ds: {
    layers: [
      { child: 'shells_02', at: [8, -5], scale: 1.21 },
      { child: 'blackstone', at: [-11, 0], scale: 1.21 },
      { child: 'blackstone', at: [-3, 8], scale: 1.21 },
      { child: touchable(-23, -19, 23, 19) },
    ],
    scripts: { 0: asOne },
  },
  blackstone: still(picture('_45a', [0.036, 0.06], -5, 0.4), picture('_359a', 0.125, -3.8, -2.9)),
  shells_02: still(picture('_358a', [0.1, 0.08], -7, 0.6), {
    child: '_322a',
    scale: 0.15,
    turn: 57.2,
    pivot: [37.5, 38],
  }),
  yellowcolourbottlecopy2: {
    graphic: true,
    layers: [
      picture('_355a', 0.25, -6, -17.6),
      picture('_25a', 0.25, -8, -25.2),
      { child: touchable(-14.5, -30, 14.5, 30) },
    ],
    scripts: { 0: stops },
  },
};
