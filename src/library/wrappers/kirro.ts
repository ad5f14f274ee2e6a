import { wrapAll } from '../wrap.ts';

/** What Kirro's figure is put together from. */
export const kirroWrappers = {
  ...wrapAll({
    Kirrybackhair: ['_50a', 0.25, -52.2, -59],
    Kirryface_01: ['_49a', 0.25, -45.9, -49.3],
    Kirryarm: ['_56a', 0.25, -12.6, -22.1],
    Kirryhand: ['_57a', 0.25, -11, -23],
    Kirrydress02: ['_177a', 0.25, -40.8, -65.6],
    Kirrydresswithoutcam: ['_354a', 0.25, -40.8, -65.5],

    // Her legs apart, for walking and for the jump.
    kirelleg1: ['_178a', 0.25, -3.9, -21],
    kirelleg2: ['_178a', 0.25, -3.5, -22.3],
    dress_leg_R_02copyvfgfgggfg: ['_178a', 0.228, 0.5, 0.4],
    dress_leg_L_02copyjhfhfhdjfhdf: ['_535a', 0.25, 0.1, 0],

    // Her camera, worn and in the hand, the film camera and her basket.
    camera_frient_001: ['_62a', 0.25, -12.7, -62.4],
    camera_frient_kircopy: ['_35a', 0.25],
    Symbol74: ['_352a', 0.25],
    Symbol75: ['_353a', 0.25],
    kirelbasketwithlotuswithshadowcopy2: ['_375a', 0.25, -38.5, -33, { label: 'photoAppear4' }],
  }),
  ...wrapAll(
    {
      // Bodies, and legs under a separate dress.
      'Tween2 Tween2_1': ['_48a', 0.5, -43, -99],
      Tween16: ['_183a', 0.25],
      Tween43: ['_183a', 0.25, -32.9, -53.2],

      // Eyes: open, half shut, shut; pupil and brow.
      'Symbol41_1 Symbol41copy2_1': ['_207', [0.297, 0.303], -14.7, -8.7],
      'Symbol42 Symbol42copy2': ['_208', 0.297, -14.7, -7.7],
      'Symbol45 Symbol45copy': ['_209', 0.292, -14.3, -7.9],
      'Symbol43 Symbol43copy': ['_210', 0.41, -7.9, -9.9],
      'Symbol44 Symbol44copy Symbol44copy2': ['_212', [0.307, 0.352], -7.7, -3.5],
    },
    { clip: true },
  ),
};
