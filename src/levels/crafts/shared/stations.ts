import type { Row } from '../../../characters/container.ts';
import { chain } from '../../../characters/geometry.ts';
import { inside, matrixOf, poseOf } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';
import { hitPlace } from '../../shared/scene-parts.ts';

/** How the children stand behind a craft table. */

/** Turned to Kirro: in her clips left and right are swapped. */
export const PIMBO_SPOT = { at: [-2.7, -15.6], scale: 0.725, ...mirrored } as const;
export const KIRRO_SPOT = { at: [0.6, -0.6], scale: 1.32 } as const;

/**
 * Where she takes things: she herself, and her mat with the work on it. She does so only while she
 * waits, on the first frames of her container.
 */
export const PIMBO_TAKES: Layer = { ...hitPlace('hitMC', 10, -2, 208, 280), on: [0, 3] };
export const KIRRO_TAKES: Layer = { ...hitPlace('hitMC', -30, -34, 238, 316), on: [0, 2] };

export const PIMBO_MOODS: readonly Row[] = [
  [0, 'normal', 'pimboAtTable'],
  [1, 'watch', 'pimboAtTableWatches'],
  [2, 'tense', 'pimboAtTableTense'],
  [3, 'sobbing', 'pimboAtTableSobs'],
  [4, 'laugh', 'pimboAtTableLaughs'],
  [5, 'clap', 'pimboAtTableClaps'],
  [6, 'endLaugh', 'pimboAtTableLovesIt'],
];
export const KIRRO_MOODS: readonly Row[] = [
  [0, 'normal', 'kirroAtTable'],
  [1, 'tense', 'kirroAtTableTense'],
  [2, 'sobbing', 'kirroAtTableSobs'],
  [3, 'laugh', 'kirroAtTableLaughs'],
];

/** Where a piece is in the clip, from how it lies on the craft. */
export const lyingOn = (craft: Pose, piece: Pose): Pose => inside(inside(craft), piece);

/** For a clip at `spot` in a container: its own copy of a thing of the scene, on the very same place. */
export const copiesFor =
  (container: Pose, spot: Pose) =>
  (thing: Layer): Layer => ({
    child: thing.child,
    ...inside(poseOf(chain(matrixOf(container), matrixOf(spot))), thing),
  });
