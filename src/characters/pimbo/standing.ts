import type { Symbols } from '../../library/library.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { layersOf } from '../figure.ts';
import { AT_HOME, by } from './figure.ts';
import { dress } from './outfit.ts';

/** One breath: up to the moved pose by frame 12, and down again. */
const breath = (rest: Pose, x: number, y: number, turn = 0): Pick<Layer, 'keys'> => ({
  keys: { 12: by(rest, x, y, turn), 24: 'rest' },
});

/** Pimbo at home, standing and breathing in whatever she wears. */
export const standing: Symbols = {
  Baby_normal: {
    frames: 25,
    layers: layersOf(AT_HOME, {
      leftLeg: { name: 'l1' },
      rightLeg: { name: 'l2' },
      rightFoot: { name: 'p2' },
      leftFoot: { name: 'p1' },
      leftArm: { name: 'a1', ...breath(AT_HOME.leftArm, 0, -1.1) },
      rightArm: { name: 'a2', ...breath(AT_HOME.rightArm, 0, -1) },
      body: { name: 'cloth', ...breath(AT_HOME.body, 0, -0.8) },
      head: { name: 'head', ...breath(AT_HOME.head, 4.6, -0.6, 2.6) },
      mouth: breath(AT_HOME.mouth, 1.4, 0, 2.7),
      eyes: breath(AT_HOME.eyes, 3.9, 0.4, 2.7),
      rightHand: { name: 'b2', ...breath(AT_HOME.rightHand, 0, -0.8) },
      leftHand: { name: 'b1', ...breath(AT_HOME.leftHand, 0, -0.8) },
    }),
    scripts: { 0: dress, 1: dress },
  },
};
