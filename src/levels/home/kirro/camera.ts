import { act } from '../../../characters/act.ts';
import { bothHands, KIRRO_AT_HOME } from '../../../characters/kirro/rig.ts';
import type { Moments } from '../../../characters/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Drawing, Key, Layer, Pose } from '../../../stage/symbol.ts';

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

/** How far the hands hold the strap apart and how high, and how high the camera hangs, by frame. */
const lifted: readonly (readonly [frame: number, apart: number, grip: number, camera: number])[] = [
  [0, 17, 42, 76],
  [3, 18, 26, 60],
  [6, 20, -4, 42],
  [9, 22, -30, 26],
  [12, 40, -70, 14],
  [14, 46, -96, 10],
  [17, 20, -50, 7],
  [19, 11, -38, 6],
];
/** Where the strap is fixed to the camera. */
const LUG = { apart: 12, above: 9 };

const keysFrom = (pose: (apart: number, grip: number, camera: number) => Pose) =>
  Object.fromEntries(lifted.map(([frame, ...at]): [number, Key] => [frame, pose(...at)]));

const LENGTH = 40;
const strip: Drawing = {
  outlines: [
    { path: `M0 0V${LENGTH}`, stroke: '#5B4488', width: 4.4 },
    { path: `M0 0V${LENGTH}`, stroke: '#8468B3', width: 1.9 },
  ],
};
/** From a hand to the camera. */
const strap = (side: 1 | -1): Layer => ({
  child: strip,
  keys: keysFrom((apart, grip, camera) => {
    const [x, y] = [side * (LUG.apart - apart), camera - LUG.above - grip];
    return {
      at: [1 + side * apart, grip],
      scale: [1, Math.hypot(x, y) / LENGTH],
      turn: (-Math.atan2(x, y) * 180) / Math.PI,
    };
  }),
});

/** What goes round her neck: the grey strap of Pimbo's camera in the lilac of hers. */
const loop: Layer = {
  child: 'BELT1',
  pivot: [34.5, 7.2],
  filter: { area: [-2, -2, 74, 20], colour: [0.89, 52, 0.71, 33, 0.77, 93, 1, 0] },
  on: [0, 14],
  keys: keysFrom((apart, grip) => ({ at: [1, grip + 3], scale: [(2 * apart) / 69, 0.8] })),
};

/** The camera in her hands, without the strap that its other pictures have. */
const held: readonly Layer[] = [
  strap(-1),
  strap(1),
  {
    child: '_349a',
    scale: 0.26,
    pivot: [77, 53],
    keys: keysFrom((_, __, camera) => ({ at: [2, camera] })),
  },
];
const during = (first: number, last: number, under: 'face' | 'leftHand') =>
  held.map((layer) => ({ ...layer, on: [first, last] as const, under }));

export const camera: Symbols = {
  /** She hangs her camera around her neck. */
  Kirrocamwear: act(KIRRO_AT_HOME, {
    frames: 34,
    keys,
    front: ['leftHand', 'leftForearm', 'rightHand', 'rightForearm'],
    things: [
      { ...loop, under: 'leftHand' },
      ...during(0, 13, 'leftHand'),
      ...during(14, 19, 'face'),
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
