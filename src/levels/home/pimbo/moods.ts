import { type Changes, type Figure, layersOf } from '../../../characters/figure.ts';
import { JOY, SAD } from '../../../characters/pimbo/mouths.ts';
import { dress } from '../../../characters/pimbo/outfit.ts';
import { HEAD } from '../../../characters/pimbo/places.ts';
import { HEAVING, LAUGHING, LEANING, WATCHING } from '../../../characters/pimbo/walk-moods.ts';
import { swaying } from '../../../characters/sway.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer, Pose, SymbolData } from '../../../stage/symbol.ts';
import { CHEST, handsRaised, NAMED, PIMBO, raised, WITH_BASKET } from './figure.ts';

/**
 * How she feels at home, in whatever she wears: she waits, watches, grows tense, sobs and laughs.
 * Each is a loop between two poses. Whoever sends her there starts the sound.
 */

type Part = Changes<typeof PIMBO>;

const breath = swaying(12, 24);
const sob = swaying(9, 18);
const laugh = swaying(5, 10);

const mood = (figure: Figure, ...changes: readonly Part[]): SymbolData => ({
  layers: layersOf(figure, NAMED, ...changes),
  scripts: { 0: dress, 1: dress },
});

const face = (eyes: string, mouth: number, pose?: Pose): Part => ({
  eyes: { child: eyes },
  mouth: { frame: mouth, ...pose },
});

/** Her shoulders go up and her head goes down between them. */
const TENSE: Pose = { at: [2.4, -70.3], scale: [0.966, 0.96], turn: 0.1 };

const SOBBING = { at: [-1.9, -2.5], scale: [1.014, 1.036] } as const;
const UP = raised({ leftArm: 4.4, rightArm: 4.7, body: 4 });

const LAUGHING_FACE: Part = {
  mouth: {
    frame: JOY,
    at: [-1.7, -6.1],
    scale: [0.95, 0.906],
    skew: [1, 0.2],
    pivot: [0.4, -1.2],
  },
  eyes: { at: [4.1, -56.9] },
};
const laughing = (figure: Figure) => mood(figure, LAUGHING_FACE, laugh({ ...CHEST, ...LAUGHING }));
const laughingWithBasket = laughing(WITH_BASKET);

/** Hearts fly from her mouth, low enough to leave her eyes free: two each way. */
const heart = (x: number, y: number, size: number, turn: number, side: 0 | 180): Layer => ({
  child: 'Heart001',
  at: [x, y],
  scale: size,
  skew: side ? [-turn, 180 - turn] : [turn, turn],
});

export const moods: Symbols = {
  /** As she stands, but with her hands still. */
  Baby_normalcopy3: mood(PIMBO, breath({ ...CHEST, ...LEANING })),
  Baby_watch: mood(
    PIMBO,
    face('Pimbo3st4happy', JOY),
    breath({ ...CHEST, ...handsRaised(1.4), ...WATCHING }),
  ),
  Baby_tense: mood(
    PIMBO,
    face('Pimbo4st4tense', SAD),
    breath({ ...CHEST, ...handsRaised(2.8), ...WATCHING }),
    { head: { keys: { 12: { ...TENSE, ease: 0.5 }, 24: { ...PIMBO.head, ease: 0.5 } } } },
  ),
  Baby_sobing: mood(
    PIMBO,
    { head: { ...HEAD, pivot: [0, 0] } },
    face('Pimbo5crysobing', SAD, SOBBING),
    sob({
      ...handsRaised(4.2),
      leftArm: { ...UP.leftArm, scale: [0.998, 1.02] },
      rightArm: { ...UP.rightArm, scale: [0.998, 1.02] },
      body: { ...UP.body, scale: [1.172, 1.08] },
      ...HEAVING,
    }),
  ),
  Baby_laugh: laughing(PIMBO),
  Baby_endlaugh: {
    ...laughingWithBasket,
    layers: [
      ...(laughingWithBasket.layers ?? []),
      heart(-17.3, -7.3, 0.57, -30, 0),
      heart(13.7, -6, 0.49, -33, 180),
      heart(-25.2, -8.4, 0.31, -58, 0),
      heart(16.5, -5.1, 0.38, -62, 180),
    ],
  },
};
