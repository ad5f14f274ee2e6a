import { layersOf } from '../../../characters/figure.ts';
import { explaining } from '../../../characters/pimbo/explaining.ts';
import { headBy } from '../../../characters/pimbo/figure.ts';
import { swaying } from '../../../characters/sway.ts';
import type { Symbols } from '../../../library/library.ts';
import { CHEST, PIMBO } from './figure.ts';

/** Towards Kirro, on the right, but for her eyes. */
const tilted = headBy(PIMBO, 0, 0, -4.5);

export const gestures: Symbols = {
  /** Kirro speaks, or hands her something. */
  Babylookatkirro: {
    layers: layersOf(
      PIMBO,
      tilted,
      {
        leftLeg: { name: 'l1' },
        rightLeg: { name: 'l2' },
        head: { name: 'head', ...tilted.head },
        eyes: { child: 'Pimbo1Eyesideblink_kirro', ...tilted.eyes },
      },
      swaying(12, 24)({ ...CHEST, ...headBy(PIMBO, 0, -1, -1.7) }),
    ),
  },
  /** Just bathed; the story does not come to it. */
  Baby_common_anime_: explaining({
    ...PIMBO,
    leftArm: { ...PIMBO.leftArm, frame: 0 },
    rightArm: { ...PIMBO.rightArm, frame: 0 },
    leftFoot: { ...PIMBO.leftFoot, frame: 0 },
    rightFoot: { ...PIMBO.rightFoot, frame: 0 },
    head: { ...PIMBO.head, frame: 10 },
  }),
};
