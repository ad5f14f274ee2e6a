/*
 * Builds the pictures of the children that `scene.ts` keeps among its carried things. Most are a
 * flat picture with separate eye clips laid over it, placed by hand to fit that one picture, so a
 * picture that is moved or scaled needs its eyes moved too.
 */
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Layer } from '../../stage/symbol.ts';
import { PEBBLE } from './finds.ts';

/**
 * The two skews lie exactly 180 apart, which mirrors the clip as well as tilting it by 1.5.
 */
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
/**
 * Only the height varies: -51.6 puts the second eye at -50.2. It returns a list, so callers spread
 * it.
 */
const pimbosSideEyes = (y: number): Layer[] => [
  { child: 'Eyeblink002', at: [15.4, y], scale: [0.756, 0.737], skew: [1.9, -178.1] },
  { child: 'Eyebkink001', at: [-39, y + 1.4], scale: [0.658, 0.701], skew: [-9.1, -6.2] },
];

/** The children on the pointer. */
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
};
