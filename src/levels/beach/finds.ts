/*
 * Draws the pebble and the shell that can be found on the sand. A find swaps the plain thing for
 * its glowing form on frame 1, while the shadow and the touch area of 62 by 52 points stay the
 * same on both frames.
 */
import type { Symbols } from '../../library/library.ts';
import { asDrawn, picture, still } from '../../library/picture.ts';
import type { PictureId } from '../../library/places.ts';
import { touchable } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

/**
 * Plain and glowing pebble share this layer, so the pebble does not jump when the glow comes on.
 */
export const PEBBLE: Layer = { child: '_310a', scale: 0.166, pivot: [76, 46.5] };
export const PEBBLE_SHADOW = picture('_356a', 0.125, -13, 2.6);
const SHELL: Layer = { child: '_294a', scale: 0.13, pivot: [79, 76.5] };

/** It lies on the sand, and on frame 1 it glows: a child wants it. */
const find = (shadow: Layer, thing: Layer, glowing: string): SymbolData => ({
  layers: [
    shadow,
    { ...thing, on: 0 },
    { child: glowing, on: 1 },
    { child: touchable(-31, -26, 31, 26) },
  ],
  scripts: { 0: stoppedAsOne },
});

/**
 * The glow comes first and so lies beneath the thing, which stays clear to see.
 */
const glowing = (glow: PictureId, thing: Layer) => still(asDrawn(glow), thing);

export const finds: Symbols = {
  pebble_001: still(PEBBLE_SHADOW, PEBBLE),
  pebble_001copy: find(PEBBLE_SHADOW, PEBBLE, 'pablessglow'),
  pablessglow: { layers: [{ child: 'pablesssss', keys: { 4: { scale: 1.06 }, 8: 'rest' } }] },
  pablesssss: glowing('Bitmap6copy', PEBBLE),

  shells: still(picture('_358a', 0.178, -12.6, -5.4), { ...SHELL, turn: -30.3 }),
  shells_001copy2: find(picture('_356a', [0.096, 0.201], -9.6, 1), SHELL, 'ship2'),
  Symbol47: glowing('Bitmap6copy2', SHELL),
};
