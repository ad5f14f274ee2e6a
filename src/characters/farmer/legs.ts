import { corner, hinged, type PictureId } from '../../library/places.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { angleOf, type Point, plus } from '../geometry.ts';

/** How far a knee is from its rest, and how far the lower leg swings from it. */
type Step = readonly [x: number, y: number, turn: number];
/** By frame. Until the first of them the leg is at rest. */
type Steps = Readonly<Record<number, Step>>;

export const STANDS: Step = [0, 0, 0];

/** From hip to knee. */
const THIGH = 38;

type Piece = readonly [child: string, picture: PictureId];

function leg(hip: Point, thigh: Piece, foot: Piece, steps: Steps): Layer[] {
  const hanging = ([child, picture]: Piece, joint: Point, key: (step: Step) => Key): Layer => {
    const at = corner(picture);
    return {
      child,
      ...hinged({ at }, [joint[0] - at[0], joint[1] - at[1]]),
      keys: Object.fromEntries(Object.entries(steps).map(([on, step]) => [on, key(step)])),
    };
  };
  const knee = plus(hip, [0, THIGH]);
  return [
    hanging(foot, knee, ([x, y, turn]) => ({ at: plus(knee, [x, y]), turn })),
    // The cloth slants more than it turns, so that its top stays under the shirt.
    hanging(thigh, hip, ([x, y]) => {
      const slant = angleOf([THIGH + y, -x]);
      return { scale: [1, Math.hypot(x, THIGH + y) / THIGH], skew: [slant, slant / 3] };
    }),
  ];
}

/** Both legs, for the `things` of a clip of `FARMER_BENDING`. */
export const legs = (left: Steps = {}, right: Steps = {}) =>
  [
    ...leg([-14, 46], ['farmarthicopyfdfdfd', '_484a'], ['faRMARFOOTcopydffdfdf', '_481a'], left),
    ...leg([12, 47], ['farmarthicopyfdfdfdf', '_483a'], ['faRMARFOOTcopyffddfdfd', '_482a'], right),
  ].map((layer) => ({ ...layer, under: 'body' as const }));
