import { type Point, pointOf } from '../../../characters/geometry.ts';
import { stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn, still } from '../../../library/picture.ts';
import { hinged, matrixOf, moved, poseOf } from '../../../library/places.ts';
import { rectangle, shape } from '../../../library/shape.ts';
import { type Matrix, multiply } from '../../../stage/matrix.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';
import { PHOTO_MIDDLE, PHOTO_OF, STAGES, type Stage, title } from './stages.ts';

/** From the card as seen from straight above to the card lying on the table, as the sheet has it. */
const PLANE: Matrix = [0.974, -0.228, 0.853, 0.522, -40.3, -16];

const flat = (pose: Pose): Pose => poseOf(multiply(PLANE, matrixOf(pose)));

const SPOTS = {
  egg: [30, 24],
  caterpillar: [30, -9],
  pupa: [-28, -9],
  butterfly: [-28, 24],
} as const;

/** How a photo lies once it is stuck on. `at` is its middle, and the spot of its glue. */
export const stuck = (stage: Stage): Pose =>
  hinged(flat({ at: SPOTS[stage], scale: [0.84, 0.5], pivot: PHOTO_MIDDLE }), PHOTO_MIDDLE);

export const middleOf = (stage: Stage): Point => pointOf(stuck(stage), PHOTO_MIDDLE);

/** Where the arrows lie on the card. */
const ARROWS = [-34.2, -16.1] as const;

const arrow = (x: number, y: number, turn: number): Layer => ({
  child: 'sideaerow',
  ...flat({ at: [x, y], scale: 0.27, turn }),
});

/** From each stage to the next, beginning at the egg. */
export const RING = [arrow(47, 7, 90), arrow(1, -9, 0), arrow(-45, 8, -90), arrow(1, 24, 180)];

/** The order in which the spots are glued: from Kirro's end of the card to Pimbo's. */
export const GLUED: readonly Stage[] = ['egg', 'caterpillar', 'butterfly', 'pupa'];

/** A little glue is pressed out from under a photo. */
const ooze = (stage: Stage, on: readonly number[]): Layer => ({
  child: shape('M-4 13a4 2.4 0 0 0 8 0Z', '#CCCCCC'),
  ...flat({ at: SPOTS[stage], scale: 1.04 }),
  on: on.map((frame) => [frame, frame] as const),
});

/** Only Kirro's card is written on, and that one is shown mirrored: so the words are mirrored too. */
export const WORDS: Layer = { ...title(5.5), at: [-69, -32], skew: [-20, 166.8] };

/** Frames of the card. From `glued` on, each has one photo more. */
export const CARD = { blank: 0, glued: 1, allPhotos: 5, finished: 7 } as const;

/** The card on the table: 0 blank, 1 glued, 2 to 5 one photo more each, 6 the words, 7 the arrows. */
export const card: Symbols = {
  cardpaperwithphoto: {
    bounds: [-140.5, -54.3, 200.5, 77.5],
    layers: [
      asDrawn('_226a'),
      asDrawn('_227a', { on: [1, 7] }),
      ooze('egg', [2, 3, 5]),
      ooze('caterpillar', [3, 5]),
      ooze('pupa', [5]),
      ooze('butterfly', [5]),
      ...STAGES.map(
        (stage, i): Layer => ({
          child: 'photo_001',
          frame: PHOTO_OF[stage],
          ...stuck(stage),
          on: [2 + i, 7],
        }),
      ),
      { ...WORDS, on: [6, 7] },
      { child: 'aerow_ani', at: ARROWS, on: 7 },
    ],
    scripts: { 0: stops },
  },
  aerow_ani: still(...RING.map((one) => ({ ...one, ...moved(one, -ARROWS[0], -ARROWS[1]) }))),
  /** The card's glue alone, with as many spots as its frame says. */
  glueOnCard: {
    layers: GLUED.flatMap((stage, i): Layer[] => [
      { child: rectangle(-12, -7, 12, 7, '#000'), at: middleOf(stage), mask: stage },
      asDrawn('_227a', { within: stage, on: [i + 1, GLUED.length] }),
    ]),
  },
};
