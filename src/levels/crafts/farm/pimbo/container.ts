/*
 * Sets up the container clip that holds Pimbo's clips at this table, with the captions for what
 * she says. The labels are how her other clips and Kirro's send her from one act to another.
 */
import { container, PIMBO_LOOPS } from '../../../../characters/container.ts';
import type { Symbols } from '../../../../library/library.ts';
import { PIMBO_MOODS, PIMBO_SPOT, PIMBO_TAKES } from '../../shared/stations.ts';

/**
 * The numbers in the stick labels follow the stages, not the rows: stick4, the butterfly, is on
 * row 11, before stick2 on row 12. `PIMBO_TAKES` has to span the rows up to the last, 17.
 */
export const behindHerTable: Symbols = {
  baby_step23: container({
    loops: PIMBO_LOOPS,
    spot: PIMBO_SPOT,
    captions: { at: [136, -84], scale: 0.8, pivot: [-1.8, 4.4] },
    layers: [{ ...PIMBO_TAKES, on: [0, 17] }],
    rows: [
      ...PIMBO_MOODS,
      [7, 'hurray', 'Babystnd34hurryanimecopy'],
      [8, 'lookAtKirro', 'Babystnd34normalcopy3'],
      [9, 'dropGlue', 'Babystnd34normal_glou_'],
      [10, 'stick1', 'Babystnd34normal_glou_pastpaper_01', { says: 'pembo_text__23levelegg' }],
      [
        11,
        'stick4',
        'Babystnd34normal_glou_pastpaper_02copy',
        { says: 'pembo_text__23levelbutterfky' },
      ],
      [
        12,
        'stick2',
        'Babystnd34normal_glou_pastpapercopy',
        { says: 'pembo_text__23levelcatterpiler' },
      ],
      [13, 'stick3', 'Babystnd34normal_glou_pastpaper_04', { says: 'pembo_text__23levelPuma' }],
      [14, '', 'Babystnd34normal_glou_pastpaper_04'],
      [15, 'ok', 'Babystnd34TALK_001copy', { says: 'pembo_text__23levelcopy' }],
      [16, '', 'pimboAtTable', { says: { child: 'pembo_text__23level', at: [115, -109.9] } }],
      [17, 'blank'],
    ],
  }),
};
