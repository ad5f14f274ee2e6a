import { KIRRO } from '../../../characters/kirro/rig.ts';
import { PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { madeOf } from '../../../characters/rig.ts';
import { rectangle } from '../../../library/shape.ts';
import type { Layer } from '../../../stage/symbol.ts';

/**
 * The children behind a craft table, with their hands on it. So they are drawn in front of the
 * table, and their bodies end at its far edge.
 */

const within = 'aboveTheTable';
const above = (edge: number): Layer[] => [
  { child: rectangle(-150, -100, 150, edge, '#000'), mask: within },
];

export const PIMBO_AT_TABLE = madeOf(
  {
    ...PIMBO_SIDE,
    fixed: above(107.8),
    rests: {
      near: { to: [32, 112], elbow: [55, 80], turn: 34 },
      far: { to: [-78, 103], elbow: [-50, 78], turn: 34 },
    },
  },
  { ...PIMBO_SIDE.parts, body: { ...PIMBO_SIDE.parts.body, within } },
);

const { backHair, dress, face, mouth, eyes, hair } = KIRRO.parts;
const { leftArm, leftHand, leftForearm, rightArm, rightHand, rightForearm } = KIRRO.parts;

export const KIRRO_AT_TABLE = madeOf(
  {
    ...KIRRO,
    fixed: above(36.3),
    rests: {
      left: { to: [-29, 37], elbow: [-45, 5.6], turn: -46 },
      right: { to: [29, 39], elbow: [42.4, 6.3], turn: 30 },
    },
  },
  {
    ...{ backHair, dress: { ...dress, within }, face, leftArm, rightArm, mouth, eyes, hair },
    ...{ leftHand, leftForearm, rightHand, rightForearm },
  },
);

/** At her work. Without a blink, which would come just as a piece lands. */
export const LOOKS_DOWN = { child: 'Kirsyeyedown_05', frame: 3 };
