import { wrapAll } from '../wrap.ts';

/** Buttons, the pointing hand, the speech bubble, the board. */
export const interfaceWrappers = {
  ...wrapAll({
    // The sound button, on and off.
    Symbol79: ['BT_058', 0.45, -47, -47],
    Symbol80: ['BT_059', 0.45, -47, -47],

    // The pointing hand and the rings that spread from its finger tip.
    mc_hand: ['_0127', 0.5, -27.9, -24.7],
    mc_finger: ['_0128', 0.5, -18.6, -17.2],
    mc_wave_handcursor: ['_0130', 0.5, -11.2, -11.4],
    mc_wave_2_handcursor: ['_0129', 0.5, -10.9, -11],

    // Behind all that is said.
    textbox: ['_143a', 0.25, -96.6, -55],

    // The glow of a cell of the board that is still free, and the twig that flies there.
    Symbol____: ['glowww', 0.51, -55, -55.3],
    twig_001: ['_593a', 0.229, 23.6, -38, { skew: [67.7, 65.9] }],

    // The camera that ends the walk.
    Symbol58: ['_376a', 0.25],
  }),
  ...wrapAll(
    {
      starring: ['Bitmap73', 0.25, -48.8, -48.6],
      MC_FullScreen1: ['FullScreen1', 0.5, -31, -30.5],
      MC_FullScreen2: ['FullScreen2', 0.5, -31.5, -30.2],
    },
    { clip: true },
  ),
};
