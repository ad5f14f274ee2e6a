import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { asDrawn, still } from '../../library/picture.ts';
import type { PictureId } from '../../library/places.ts';
import { touchable } from '../../library/shape.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { PEBBLE, PEBBLE_SHADOW } from './finds.ts';

// Pimbo paints her pebble red, draws a bird on it in black, and gives it white eyes.

/** Of the pebble, in the clips that show it on the rock. */
export const MIDDLE = [19.2, 11.8] as const;
/** The pebble is as large under her marker as it was while it waited. */
const ON_THE_ROCK = { at: MIDDLE, scale: 1.3 } as const;

const centred = (child: PictureId): Layer => ({ child, scale: 0.25, pivot: [76, 46.5] });
const SHADOW: Layer = { ...centred('_311a'), at: [21, 19], scale: [0.37, 0.26] };
const BARE: Layer = { child: 'stone_zw', ...ON_THE_ROCK };
const STAGES: SymbolData = {
  layers: [
    { ...centred('Bitmap28'), on: 0 },
    { ...centred('Bitmap29'), on: 1 },
    { ...centred('Bitmap30'), on: 2 },
  ],
};
const painted = (frame: number): Layer => ({
  child: 'stone_pabless_birdcraft',
  frame,
  ...ON_THE_ROCK,
});

/** The next stage comes through while she draws. */
const paintingIn = (stage: number): SymbolData => ({
  layers: [
    SHADOW,
    stage === 0 ? BARE : painted(stage - 1),
    { ...painted(stage), on: [14, 45], alpha: 0, keys: { 14: {}, 45: { alpha: 1 } } },
  ],
  scripts: { 45: stops },
});

const marker = (pen: PictureId, shadow: PictureId) =>
  still(asDrawn(shadow), asDrawn(pen), { child: touchable(-10.5, -28, 10.5, 28) });

export const pebbleBird: Symbols = {
  pebble_001copy2: still(PEBBLE_SHADOW, PEBBLE, { child: touchable(-17, -14.5, 17, 14.5) }),
  Marker: marker('_362a', '_363a'),
  Markerblack: marker('_360a', '_361a'),
  Markerblackcopy2: marker('_364a', '_361a'),

  stone_zw_1: still({ child: 'stone_zw' }),
  stone_pabless_birdcraft: STAGES,
  stone_pabless_birdcraft_1: STAGES,
  birdpabbleinrock: paintingIn(0),
  birdpabbleinrock_black: paintingIn(1),
  birdpabbleinrock_eyedrow: paintingIn(2),
  /** Between her turns: bare, and after each marker. */
  birdpabbleinrock_allbird: {
    layers: [
      SHADOW,
      { child: 'stone_zw_1', ...ON_THE_ROCK, on: 0 },
      {
        child: 'stone_pabless_birdcraft_1',
        ...ON_THE_ROCK,
        on: [1, 3],
        keys: { 1: { mode: 'step', frame: 0 } },
      },
    ],
    scripts: { 0: stops },
  },
};
