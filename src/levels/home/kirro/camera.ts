import { act } from '../../../characters/act.ts';
import { bothHands, KIRRO_AT_HOME } from '../../../characters/kirro/rig.ts';
import type { Moments } from '../../../characters/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { strapOf } from '../strap.ts';

/** She lifts the strap over her head, which dips into it; then the camera hangs on her chest. */
const keys: Moments<'left' | 'right', 'body'> = {
  0: bothHands(27, 34, 45),
  9: { head: { at: [1, -76.7] }, ...bothHands(27, -18, 165) },
  14: bothHands(49, -82, 185),
  19: {
    head: { at: [1, -64.9], height: 0.95 },
    body: { height: 0.955 },
    ...bothHands(53, -70, 190),
  },
  // Along the strap they come down again.
  23: bothHands(41, -52, 172),
  25: { head: { at: [1, -76] }, ...bothHands(26, -38, 145) },
  26: bothHands(18, -26, 125),
  27: { body: { height: 0.973 }, shows: { body: 'Tween2copyttttttttt' } },
  28: bothHands(15, -6, 112),
  30: bothHands(19, 10, 95),
  33: { all: 'rest', shows: { body: 'Tween2copyyyyyyyyyyy' } },
};

/** Where she holds the strap, and how low its loop hangs; on the way up she throws that over her head. */
const strap = strapOf({
  middle: 1,
  lug: 12,
  colours: [
    ['#5B4488', 4.4],
    ['#8468B3', 1.9],
  ],
  lifted: [
    [0, 17, 42, 45, 67],
    [3, 18, 26, 30, 51],
    [6, 20, -4, 1, 33],
    [9, 22, -30, -24, 17],
    [12, 40, -70, -92, 5],
    [14, 46, -96, -144, 1],
    [17, 20, -50, -50, -2],
    [19, 11, -38, -38, -3],
  ],
});
/** The camera in her hands, without the strap that its other pictures have. */
const held: Layer = {
  child: '_349a',
  scale: 0.26,
  pivot: [77, 53],
  ...strap.hung(2, 9),
};

const during = (on: readonly [number, number], under: 'face' | 'leftHand') => [
  ...strap.sides(on, { under }),
  { ...held, on, under },
];

export const camera: Symbols = {
  /** She hangs her camera around her neck. */
  Kirrocamwear: act(KIRRO_AT_HOME, {
    frames: 34,
    keys,
    front: ['leftHand', 'leftForearm', 'rightHand', 'rightForearm'],
    things: [
      ...during([0, 13], 'leftHand'),
      ...during([14, 19], 'face'),
      ...strap.loop([0, 13], { under: 'leftHand' } as const),
      ...strap.loop([14, 19], { under: 'backHair' } as const),
      {
        child: 'camera_frient_001',
        at: [-1.4, 1.9],
        scale: 0.728,
        skew: [0, 180],
        pivot: [14, -4],
        on: [20, 26],
        keys: { 20: {}, 26: { at: [-1.4, 9] } },
        under: 'face',
      },
    ],
    ends: cues('pimboAskForBag'),
  }),
};
