import type { Symbols } from '../library/library.ts';
import { asOne } from '../library/whole.ts';
import { linkBar } from './link-bar.ts';
import { button } from './parts.ts';

export const welcome: Symbols = {
  Welcome: {
    graphic: true,
    bounds: [0, 0, 800, 480],
    layers: [
      { child: 'Layer2' },
      { child: 'Layer3' },
      { child: 'Layer4', at: [28, 323] },
      { child: 'Layer5', at: [398, 140] },
      { child: 'Layer6', at: [52, 72.5] },
      { child: 'Layer8', at: [728, 20] },
      { child: 'Layer9', at: [731, 390] },
      { child: 'Symbol60', name: 'BtnPlay', at: [289.5, 407.6] },
      // The menu waits behind the settings button.
      { child: 'Symbol155', name: 'BtnSound', at: [751.5, 430] },
      { child: 'Symbol154', name: 'BtnCredit', at: [750.9, 430.6] },
      { child: 'Symbol153', name: 'BtnInstruction', at: [750.1, 430.1] },
      { child: 'Symbol152', name: 'BtnSetting', at: [751.8, 430.5] },
      { child: 'starwin', at: [297.8, 131.7], scale: 1.168, pivot: [0.3, 0.1] },
      ...linkBar,
    ],
  },
  Symbol60: button('BT_056', [-62.7, -62.7], 0.6),
  // The menu opens by the height of this button.
  Symbol152: button('BT_057', [-47.5, -50.6], 0.45, { bounds: [-47.5, -50.6, 94.1, 94.1] }),
  Symbol153: button('Bitm900ap43', [-42.3, -45.5], 0.45),
  Symbol154: button('BT_061', [-48.1, -51.1], 0.45),
  Symbol155: {
    graphic: true,
    layers: [
      { child: 'Symbol80', name: 's2', at: [-1.6, -3.5] },
      { child: 'Symbol79', name: 's1', at: [-1.6, -3.5] },
    ],
    scripts: { 0: asOne },
  },
  /** A ring of stars that swings a quarter turn and back. */
  starwin: {
    frames: 60,
    layers: [
      {
        child: 'starring',
        mode: 'step',
        at: [-1.6, 0.1],
        scale: 0.489,
        turn: 90,
        keys: { 29: { turn: 180 }, 59: 'rest' },
      },
    ],
  },
};
