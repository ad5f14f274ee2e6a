import { wrapAll } from '../wrap.ts';

/** Things of the home, and the shadows on every floor. */
export const homeWrappers = wrapAll({
  table_001: ['_65a', 0.5, -87.5, -0.4],
  camera: ['_80a', 0.25, -34.2, -21.1],
  instructionpopup: ['_37a', 0.5, -254.9, -147.5],
  checklistbutton_new_squir: ['_156a', 0.5, -85.4, -330.2],

  // A puff of the combing.
  fog001: ['_135a', 0.5, -93.3, -54.6],

  // The soft shadow under whoever or whatever stands: one picture, stretched.
  'shadoqw shadoqw_1 shadoqwcopy': ['_45a', 0.25, -38.2, -9.7],
  shadow: ['_45a', [0.233, 0.347], 0.4, 0.1],
  shadow_0: ['_45a', [0.128, 0.155], 0, 0.1],
  shadow_anime: ['_45a', [0.128, 0.157], 0, 0],
  shadow000: ['_45a', [0.466, 0.397], -71.1, -15.6],
  ssd: ['_45a', [0.354, 0.552]],
});
