import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import { type Changes, figure, headTurned, type Part, type Poses } from './figure.ts';
import { HAND } from './hands.ts';

/** She claps before her chest: forearms and hands are in front of everything. */
const RAISED: readonly Part[] = ['leftForearm', 'leftHand', 'rightForearm', 'rightHand'];
const HEAD: readonly Part[] = ['face', 'rightArm', 'mouth', 'eyes', 'hair'];
const OUTDOORS: readonly Part[] = ['legs', 'backHair', 'leftArm', 'dress', ...HEAD, ...RAISED];
const AT_HOME: readonly Part[] = ['backHair', 'leftArm', 'body', ...HEAD, ...RAISED];

const APART: Changes = {
  leftArm: { at: [-31.8, -25.4], skew: [8.5, -171.5], pivot: [-1.6, -17.4] },
  leftForearm: { at: [-29.6, -4.4], skew: [-138, 42] },
  leftHand: { frame: HAND.open, at: [-15, -10.1], skew: [178, -1.2], pivot: [4, -9.2] },
  rightArm: { at: [28, -27.7], turn: -6.2, pivot: [-4.4, -19.6] },
  rightForearm: { at: [28.9, -2.9], turn: 133 },
  rightHand: { frame: HAND.flat, at: [11, -11.2], skew: [176.5, 175.7], pivot: [4, -9.2] },
};

const TOGETHER: Poses = {
  leftArm: { skew: [0.5, -179.5] },
  leftForearm: { at: [-23, 1], skew: [-122.8, 57.2] },
  leftHand: { at: [-7.5, -0.6], skew: [217.6, 38.4] },
  rightArm: { turn: -1.6 },
  rightForearm: { at: [24.1, 2], turn: 121.2 },
  rightHand: { at: [5.2, -2.6], skew: [127.8, 127.1] },
  dress: { at: [3.5, 23.6], turn: 0.7 },
  ...headTurned(5.7, { face: [7.7, -84], size: 0.99 }),
};

const clap = swaying(7, 14);

const outdoors = (head: Poses = {}): SymbolData => ({
  layers: figure(OUTDOORS, APART, clap({ ...TOGETHER, ...head })),
});

export const clappingClips: Symbols = {
  Kirroclapwithcam: outdoors(),
  Kirroclap_withcam: outdoors(),
  Kirroclap_withbasket: outdoors(headTurned(4.5)),
  Kirroclap: {
    layers: figure(
      AT_HOME,
      {
        ...APART,
        leftForearm: { at: [-30.7, 0.7], skew: [-138, 42] },
        leftHand: { ...APART.leftHand, at: [-11.2, -8.2] },
        rightForearm: { at: [28.1, 1.7], turn: 133 },
        rightHand: { ...APART.rightHand, at: [8, -7.5] },
      },
      clap({
        ...TOGETHER,
        body: { scale: [1, 1.01] },
        leftArm: { at: [-31.8, -27.2], skew: [0.5, -179.5] },
        leftForearm: { at: [-24.9, 4.3], skew: [-122.8, 57.2] },
        leftHand: { at: [-6.5, -1.2], skew: [217.6, 38.4] },
        rightArm: { at: [29.9, -27.7], turn: -1.6 },
        rightForearm: { at: [26.4, 6], turn: 121.2 },
        rightHand: { at: [6.2, -3.1], skew: [127.8, 127.1] },
      }),
    ),
  },
};
