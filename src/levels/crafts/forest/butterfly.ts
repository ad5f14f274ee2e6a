import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn, still } from '../../../library/picture.ts';
import { moved, own, type PictureId } from '../../../library/places.ts';
import type { Frames, Layer, Pose, SymbolData } from '../../../stage/symbol.ts';

/** Where the nuts of the seeds meet and all glue lands. The sheet draws the butterfly about it. */
export const MIDDLE = [37.7, 7] as const;

const beside = (x: number, y: number) => [MIDDLE[0] + x, MIDDLE[1] + y] as const;

/** How each piece lies once it is stuck on, for the hands that bring it. */
export const STUCK = {
  mappleseed02: { at: beside(3.4, -2), scale: 1.3, turn: 56, pivot: [0, 11] },
  mappleseed_01: { at: beside(-3.4, -2), scale: 1.3, turn: 34, pivot: [11, 0] },
  mappleseed_03: { at: beside(0, 13.6), scale: 1.65, turn: -27.4 },
  stick1111: { at: beside(0, -2), scale: 0.83, turn: -67 },
} as const satisfies Record<string, Pose>;

type On = Frames | readonly Frames[];

const stuck = (child: keyof typeof STUCK, on: On): Layer => ({ child, ...STUCK[child], on });
const painted = (child: PictureId, on: On) =>
  asDrawn(child, { ...moved(own(child), ...MIDDLE), on });
const glue = (x: number, y: number, on: On): Layer => ({
  child: '_264a',
  ...moved(own('_264a'), ...beside(x, y)),
  on,
});

/** A coat of paint grows denser under two strokes of the spray. */
const settling = (coat: PictureId): SymbolData => ({
  frames: 30,
  layers: [
    { ...painted(coat, [0, 29]), alpha: 0, keys: { 12: { alpha: 0.55 }, 29: { alpha: 1 } } },
  ],
  scripts: { 29: stops },
});

/** The twig waits beside the wings until it is taken. */
const WAITING: On = [
  [0, 4],
  [8, 13],
];

/**
 * Kirro's butterfly. She makes it in this order: 13 the twig alone; 8 a seed, 9 glue, 10 a second
 * seed, 11 glue, 12 and 0 the pair for the hind wings; 1 blue, 2 red, 3 green; 4 glue, 5 the twig
 * taken, 6 the twig stuck on.
 */
export const butterfly: Symbols = {
  butterflyready: {
    bounds: [-26.2, -28.7, 96.2, 94.4],
    layers: [
      painted('Bitmap16', [0, 6]),
      painted('Bitmap17', [8, 9]),
      painted('Bitmap18', [10, 11]),
      painted('Bitmap19', 12),
      stuck('mappleseed_03', [[0, 6], 12]),
      { child: 'upwingd', at: beside(0, -12), on: [0, 6] },
      stuck('mappleseed02', [8, 12]),
      stuck('mappleseed_01', [10, 12]),
      painted('Bitmap10', 1),
      painted('Bitmap12', 2),
      painted('Bitmap13', 3),
      painted('Bitmap14', [4, 5]),
      painted('Bitmap15', 6),
      glue(-1.5, -1, 9),
      glue(0, 3, 11),
      glue(0, 1, [4, 6]),
      asDrawn('_263a', { on: WAITING }),
      { child: 'stick', at: [-7, 11], scale: 0.56, turn: 55.3, on: WAITING },
      stuck('stick1111', 6),
    ],
    scripts: { 0: stops },
  },
  blueCoat: settling('Bitmap10'),
  redCoat: settling('Bitmap12'),
  greenCoat: settling('Bitmap13'),
  stick: still(asDrawn('_262a'), asDrawn('_261a')),
};
