import { stops } from '../characters/scripts.ts';
import type { Symbols } from '../library/library.ts';
import { still } from '../library/picture.ts';
import { stoppedAsOne } from '../library/whole.ts';
import { button } from './parts.ts';

/** The panel that drops in at a chapter's end. */
export const levelUp: Symbols = {
  LevelUp: {
    graphic: true,
    layers: [
      {
        child: 'Symbol32copy',
        name: 'alphaPatch',
        at: [-8, -3.7],
        scale: [1.02, 1.044],
        pivot: [0.1, 0.2],
        alpha: 0,
      },
      { child: 'Symbol83', name: 'mc', at: [0, -500] },
    ],
    scripts: { 0: stops },
  },
  Symbol83: {
    graphic: true,
    layers: [
      { child: '_4a', at: [193.1, 58.9], scale: [0.757, 0.824] },
      // She stands on the card, above the three buttons.
      { child: '_45a', at: [374, 291], scale: 0.22 },
      { child: 'Symbol93', at: [407, 212], scale: 0.61 },
      { child: 'Symbol84', name: 'BtnNext', at: [517.6, 343] },
      { child: 'Symbol85', name: 'BtnReplay', at: [407.3, 343] },
      { child: 'Symbol86', name: 'BtnHome', at: [297.1, 343] },
      {
        child: 'MC_Lock_Next',
        name: 'lockMC',
        at: [549.8, 318.9],
        scale: 0.722,
        pivot: [0.6, 0.5],
      },
      { child: '_612a', at: [264.9, 78.8], scale: 0.475 },
      { child: 'Bitmap135', at: [316, 72], scale: 0.57 },
    ],
  },
  Symbol86: button('bt___01', [-42.5, -40.5], 0.3),
  Symbol85: button('bt___02', [-42.8, -41.7], 0.3),
  Symbol84: button('bt___03', [-43, -41.3], 0.3),
  MC_Lock_Next: {
    labels: { lock: 0, unlock: 1 },
    layers: [{ child: 'MC_Lock', on: 'lock', at: [-21, -25.9], scale: 0.756 }],
    scripts: { 0: stoppedAsOne, 1: stoppedAsOne },
  },
  /** Pimbo in her walking clothes, with the basket. She stands still and only blinks. */
  Symbol93: still({ child: 'Baby_laugh_2nddress_bag', frame: 0, at: [0, -21.5], scale: 0.645 }),
};
