import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { handHint } from '../shared/hands.ts';
import { PEBBLE } from './finds.ts';

const kirrosEyes = (x: number, y: number, scale: number): Layer => ({
  child: 'Kirsyeye',
  at: [x, y],
  scale,
  skew: [1.5, -178.5],
});
const pimbosEyes = (x: number, y: number, scale: number): Layer => ({
  child: 'Pimbo1Eyefrontblink',
  at: [x, y],
  scale,
});
const pimbosSideEyes = (y: number): Layer[] => [
  { child: 'Eyeblink002', at: [15.4, y], scale: [0.756, 0.737], skew: [1.9, -178.1] },
  { child: 'Eyebkink001', at: [-39, y + 1.4], scale: [0.658, 0.701], skew: [-9.1, -6.2] },
];

/** The hand comes from the upper left, or from the upper right. */
const left = (x: number, y: number, lean: number): Pose => ({
  at: [x, y],
  skew: [lean - 180, lean],
});
const right = (x: number, y: number, turn: number): Pose => ({ at: [x, y], turn });

/** The children on the pointer, and the hand that shows the way. */
export const pointer: Symbols = {
  /** Both with their things, out of the boat. */
  Symbol23copy11: still(
    picture('flwwwwdd', 0.388, -90.4, -106.6),
    kirrosEyes(-30.5, -60.1, 0.795),
    pimbosEyes(48.4, -21.2, 0.607),
  ),
  Symbol23copy6: still(
    picture('KKKK__DDDDD', 0.5, -68.5, -107.7),
    pimbosEyes(54.6, -39.7, 0.627),
    kirrosEyes(-24.4, -60.5, 0.792),
  ),
  Symbol40: still(
    picture('pmbbetchhddd', [0.453, 0.439], -103.9, -148.4),
    ...pimbosSideEyes(-51.6),
  ),
  Symbol56: still(
    picture('pmbbetchh0000022', [0.435, 0.437], -99.4, -149.7),
    ...pimbosSideEyes(-53.1),
    { ...PEBBLE, at: [-79, 27], scale: 0.16 },
  ),
  /** Kirro is only ever carried alone to a Pimbo who has had a fright. */
  kirroComesToHelp: still({ child: 'Kirrotense_withcam', frame: 0, at: [-4, 0], scale: 0.8 }),
  Symbol57: still(picture('_284a', 0.5, -68.7, -147.5), {
    child: 'Kirsyeyetense',
    at: [-2.6, -83],
    scale: 1.1,
    turn: -1.5,
  }),

  Step2_Beachhand1: handHint([
    left(2.7, 0.3, 19.7),
    right(930, 86, 140.8), // 1: both in the boat
    left(761.1, 120.5, 39.5), // 2: the shore
    left(580.6, 208.3, 39.5), // 3: the turtle's back
    left(623.9, 159.7, 39.5), // 4: beside Pimbo
    left(548, 182, 39.5), // 5: beside the turtle
    left(1032.2, 261.6, 39.5), // 6: the waves
    left(742, 175, 39.5), // 7: the middle of the beach
    right(865.2, 336.5, 125.5), // 8: the shell
    left(845.6, 281.8, 69.5), // 9: the pebble
    left(545.9, 237.5, 54.5), // 10: behind the rock
    left(483.3, 255, 54.5), // 11: Pimbo's seat
    left(637.7, 237, 54.5), // 12: Kirro's seat
    left(757, 278, 54.5), // 13: where the toy is made
    left(597, 244.4, 54.5), // 14: the big shell
    left(498.3, 177.9, 18.2), // 15: both at the turtle
    right(537.7, 257.8, -171), // 16: Pimbo on her seat
    left(752.5, 395.3, 52.9), // 17: the glue in the basket
    left(533.9, 227.8, 52.9), // 18: its place on the rock
    left(888.6, 331, 52.9), // 19: the bag
    left(888.2, 328, 52.9), // 20: the open bag
    right(884.2, 306, 127.1), // 21: the markers' place
    left(660.6, 259.5, 52.9), // 22: where the pebble is painted
    // No step of the story shows these.
    left(639.7, 239.5, 52.9),
    left(925.2, 289.4, 52.9),
  ]),
};
