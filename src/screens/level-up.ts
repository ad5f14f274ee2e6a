import { stops } from '../characters/scripts.ts';
import type { Symbols } from '../library/library.ts';
import { rectangle } from '../library/shape.ts';
import { stoppedAsOne } from '../library/whole.ts';
import { button } from './parts.ts';

/** Hides her feet where the panel ends. */
const window = rectangle(322, 130, 483.6, 386, '#000');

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
      { child: window, mask: 'panel' },
      { child: 'Symbol93', at: [405.6, 285.4], scale: 0.855, within: 'panel' },
      { child: 'Symbol84', name: 'BtnNext', at: [517.6, 347.8] },
      { child: 'Symbol85', name: 'BtnReplay', at: [406.6, 382.9] },
      { child: 'Symbol86', name: 'BtnHome', at: [297.1, 347.8] },
      {
        child: 'MC_Lock_Next',
        name: 'lockMC',
        at: [549.8, 323.7],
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
  /** Pimbo in her walking clothes, with the basket. */
  Symbol93: {
    graphic: true,
    layers: [
      { child: 'legfull01_2nddress', at: [-14.6, 90.3], scale: 0.646, skew: [2.8, 0] },
      { child: 'legfull01_2nddress', at: [17.3, 89.8], scale: 0.646, skew: [-2.8, 180] },
      { child: 'B_leg3_withshooe_1', at: [26.3, 118.7], scale: 0.81, skew: [-22, 158] },
      {
        child: 'B_leg3_withshooe_1',
        at: [-23.7, 119],
        scale: 0.81,
        turn: 22,
        pivot: [-0.1, -0.1],
      },
      {
        child: 'gr_2nddress_arm_l',
        at: [-30.5, -1.2],
        scale: 0.644,
        skew: [-0.7, 176.1],
        pivot: [-11.6, -28.4],
      },
      {
        child: 'gr_2nddress_arm_l',
        at: [29.4, -3.3],
        scale: 0.644,
        skew: [2.1, 5.4],
        pivot: [-11.7, -28.4],
      },
      { child: 'c_body_withbagdress', at: [-2.1, 4.6], scale: [0.756, 0.678] },
      { child: 'Babyface1_withpony', at: [2, -66.7], scale: 0.624, pivot: [2.8, 11.9] },
      { child: 'Babymouth01_1', frame: 7, at: [-0.7, -24.9], scale: 0.624, pivot: [0.1, -0.1] },
      { child: 'Pimbo1Eyefrontblink', at: [3.2, -58.8], scale: 0.895 },
      {
        child: 'Lhandbaby_2nddress',
        frame: 0,
        at: [40.5, 46.8],
        scale: 0.646,
        turn: 0.8,
        pivot: [0, -0.1],
      },
      { child: 'pembobasket', at: [27.9, 86.7], scale: 1.036 },
      {
        child: 'c_finger_3',
        frame: 0,
        at: [36.3, 55.9],
        scale: 0.646,
        turn: -12.1,
        pivot: [11.4, -15.2],
      },
      {
        child: 'Lhandbaby_2nddress',
        frame: 0,
        at: [-41.2, 46.9],
        scale: 0.646,
        skew: [-2.8, 177.2],
        pivot: [-0.1, -0.1],
      },
      {
        child: 'c_finger_3',
        frame: 0,
        at: [-36.1, 58],
        scale: 0.646,
        skew: [-0.8, 179.2],
        pivot: [8.8, -15.3],
      },
    ],
  },
};
