import type { Symbols } from '../library/library.ts';
import { touchable } from '../library/shape.ts';
import { asOne } from '../library/whole.ts';
import { mirrored } from '../library/wrap.ts';
import { linkBar } from './link-bar.ts';
import { button } from './parts.ts';

/** How to play, and who made it. */
export const menuScreens: Symbols = {
  InstructionScreen: {
    graphic: true,
    bounds: [0, 0, 800, 480],
    layers: [
      { child: '_5a' },
      { child: 'shadow', at: [69.7, 465.6], pivot: [35.4, 13.4] },
      { child: 'instructon___panel', at: [120.9, 86.7], scale: 0.489 },
      { child: 'inst__kkk', at: [250.9, 106.8], scale: 0.25 },
      { child: 'Bitmap133', at: [307.3, 104.4], scale: 0.536 },
      { child: 'Symbol81', name: 'BtnBack', at: [697.1, 94] },
      ...linkBar,
    ],
  },
  Symbol81: button('BT_062', [-33.8, -33.8], 0.324),
  CreditScreen: {
    graphic: true,
    layers: [
      { child: 'credit_screen800X480jpgcopy', at: [-7.3, -3.6], scale: 1.02 },
      {
        child: 'rubhitcopy',
        name: 'orvoURL',
        at: [401.7, 240.5],
        scale: [2.171, 0.712],
        pivot: [0.1, 0.1],
      },
      ...linkBar,
      { child: 'Symbol158', name: 'BtnBack', at: [751.8, 430.5], ...mirrored },
    ],
  },
  rubhitcopy: {
    graphic: true,
    layers: [{ child: touchable(-68.9, -129.9, 69, 130) }],
    scripts: { 0: asOne },
  },
  Symbol158: button('BT_062', [40.8, -42.9], 0.404, mirrored),
};
