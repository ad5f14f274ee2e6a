import type { Symbols } from '../../library/library.ts';
import type { SymbolData } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import { type Changes, figure, type Part, type Poses } from './figure.ts';
import { HAND } from './hands.ts';
import { forearm, headTurned } from './joints.ts';

/** She claps before her chest: forearms and hands are in front of everything. */
const FRONT: readonly Part[] = [
  'face',
  'rightArm',
  'mouth',
  'eyes',
  'hair',
  'leftForearm',
  'leftHand',
  'rightForearm',
  'rightHand',
];
const OUTDOORS: readonly Part[] = ['legs', 'backHair', 'leftArm', 'dress', ...FRONT];
const AT_HOME: readonly Part[] = ['backHair', 'leftArm', 'body', ...FRONT];

const HANDS: Changes = { leftHand: { frame: HAND.open }, rightHand: { frame: HAND.flat } };

/** The upper arms turn at the shoulder. */
const APART: Poses = {
  leftArm: { at: [-31.8, -25.4], skew: [8.5, -171.5], pivot: [-1.6, -17.4] },
  ...forearm('left', [-29.6, -4.4], -138, { skew: [178, -1.2] }),
  rightArm: { at: [28, -27.7], turn: -6.2, pivot: [-4.4, -19.6] },
  ...forearm('right', [28.9, -2.9], 133, { skew: [176.5, 175.7] }),
};

const TOGETHER: Poses = {
  leftArm: { skew: [0.5, -179.5] },
  ...forearm('left', [-23, 1], -122.8, { skew: [217.6, 38.4] }),
  rightArm: { turn: -1.6 },
  ...forearm('right', [24.1, 2], 121.2, { skew: [127.8, 127.1] }),
  dress: { at: [3.5, 23.6], turn: 0.7 },
  body: { scale: [1, 1.01] },
};

const clap = swaying(7, 14);

const clapping = (
  parts: readonly Part[],
  head = headTurned(5.7, { face: [7.7, -84], size: 0.99 }),
): SymbolData => ({ layers: figure(parts, HANDS, APART, clap({ ...TOGETHER, ...head })) });

export const clappingClips: Symbols = {
  Kirroclapwithcam: clapping(OUTDOORS),
  Kirroclap_withcam: clapping(OUTDOORS),
  Kirroclap_withbasket: clapping(OUTDOORS, headTurned(4.5)),
  Kirroclap: clapping(AT_HOME),
};
