import { container, PIMBO_LOOPS } from '../../../../characters/container.ts';
import type { Symbols } from '../../../../library/library.ts';
import { PIMBO_MOODS, PIMBO_SPOT, PIMBO_TAKES } from '../../shared/stations.ts';

export const behindHerTable: Symbols = {
  baby_step22: container({
    loops: PIMBO_LOOPS,
    spot: PIMBO_SPOT,
    captions: { at: [121, -85.3], scale: 0.7, pivot: [-1.7, 4.4] },
    layers: [PIMBO_TAKES],
    rows: [
      ...PIMBO_MOODS,
      [7, 'hurray', 'pimboAtTableCheers'],
      [8, 'thumbsup', 'Babystnd34thumbsup'],
      [9, 'keepPine', 'Babystnd34normal_glou'],
      [10, 'applyGlue', 'Babystnd34normal_glou_01'],
      [11, 'stickEyes', 'Babystnd34normal_button_put'],
      [12, 'stickSponge', 'Babystnd34normal_nose_put'],
      [13, 'lookAtKirro', 'Babystnd34lookatkiryle_1'],
      [14, 'lookAtKirroNormal', 'Babystnd34normalcopy11'],
      [15, 'blank'],
      [17, 'lookAtCraft', 'pimboAtTableLooksAtCraft'],
      [18, 'think', 'Babystnd34normal_thinkcraftforest'],
      [19, 'iWill', 'Babystnd34TALK_001makepine', { says: 'pembo_text_makepinecone' }],
    ],
  }),
};
