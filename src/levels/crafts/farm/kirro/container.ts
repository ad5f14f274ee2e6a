/*
 * Sets up the container clip that holds Kirro's clips at this table, with a numbered row and a
 * label for what she does there. `copy` turns scene things into her own space, and her other clips
 * build on it.
 */
import { container, KIRRO_LOOPS } from '../../../../characters/container.ts';
import type { Symbols } from '../../../../library/library.ts';
import { mirrored } from '../../../../library/wrap.ts';
import { copiesFor, KIRRO_MOODS, KIRRO_SPOT, KIRRO_TAKES } from '../../shared/stations.ts';
import { KIRRO } from '../scene.ts';

/** A thing of the scene, as her clips draw it. */
export const copy = copiesFor(KIRRO, KIRRO_SPOT);

/**
 * The four giveToPimbo labels follow the order egg, caterpillar, pupa, butterfly. `KIRRO_TAKES`
 * spans frames 0 to 14, so it has to grow with the rows.
 */
export const behindHerTable: Symbols = {
  kirryestep2_3: container({
    loops: KIRRO_LOOPS,
    spot: KIRRO_SPOT,
    captions: { at: [-113.4, -125.2], ...mirrored, pivot: [-1.8, 4.4] },
    layers: [{ ...KIRRO_TAKES, on: [0, 14] }],
    rows: [
      ...KIRRO_MOODS,
      [4, 'endLaugh', 'kirroAtTableLaughs'],
      [5, 'clap', 'kirroAtTableClaps'],
      [6, 'lookAtPimbo', 'Kirronormalcopy4'],
      [7, 'giveToPimbo1', 'Kirrogiveaphototipimbo'],
      [8, 'giveToPimbo2', 'Kirrogiveaphototipimbocopy'],
      [9, 'giveToPimbo3', 'Kirrogiveaphototipimbocopy2'],
      [10, 'giveToPimbo4', 'Kirrogiveaphototipimbocopy3'],
      [11, 'thumbsup', 'Kirrothumbsup'],
      [12, 'letsMake', 'Kirro_talk_02copy2', { says: 'kirro_text_23level_07copy2' }],
      [13, 'write', 'Kirrocreatbutterfly_writelife'],
      [14, 'blank'],
    ],
  }),
};
