import type { Layer, Pose } from '../../stage/symbol.ts';
import { PARTS, type Part, type Poses } from './figure.ts';

/** Poses in which her parts stay together. Degrees are clockwise, from her rest. */

type Point = readonly [x: number, y: number];

function about([cx, cy]: Point, [x, y]: Point, degrees: number, size = 1): Point {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * size, Math.sin(angle) * size];
  return [cx + (x - cx) * cos - (y - cy) * sin, cy + (x - cx) * sin + (y - cy) * cos];
}

/** Where a part stands that is fixed to another, when that one is at `at` and turned by `turn`. */
function fixedTo(base: Part, at: Point, turn: number, size = 1): (part: Part) => Pose {
  const [x0, y0] = PARTS[base].at;
  return (part) => {
    const rest: Layer = PARTS[part];
    const [x, y] = PARTS[part].at;
    const [skewX, skewY] = rest.skew ?? [rest.turn ?? 0, rest.turn ?? 0];
    return {
      at: about(at, [at[0] + x - x0, at[1] + y - y0], turn, size),
      skew: [skewX + turn, skewY + turn],
      ...(size !== 1 && { scale: 1.1 * size }),
    };
  };
}

const NECK: Point = [1.6, -41.2];

interface Head {
  /** Where the face goes. Left out: it turns about the neck. */
  face?: Point;
  size?: number;
  /** The mouth's own turn, where it does not go all the way with the face. */
  mouth?: number | undefined;
}

/** The head turned as one: hair, eyes and mouth keep their places on the face. */
export function headTurned(turn: number, { face, size = 1, mouth }: Head = {}): Poses {
  const onFace = fixedTo('face', face ?? about(NECK, PARTS.face.at, turn), turn, size);
  return {
    face: onFace('face'),
    backHair: onFace('backHair'),
    mouth: { ...onFace('mouth'), ...(mouth !== undefined && { skew: [mouth, mouth] }) },
    eyes: onFace('eyes'),
    hair: onFace('hair'),
  };
}

type Side = 'left' | 'right';

function lowerArm(side: Side, drawn: Side, at: Point, turn: number, bent?: Pose): Poses {
  const onForearm = fixedTo(`${drawn}Forearm`, at, turn);
  return {
    [`${side}Forearm`]: onForearm(`${drawn}Forearm`),
    [`${side}Hand`]: { ...onForearm(`${drawn}Hand`), ...bent },
  };
}

/** A forearm at its place, turned, with the hand on its wrist: straight, or bent to an angle. */
export const forearm = (side: Side, at: Point, turn: number, bent?: Pose): Poses =>
  lowerArm(side, side, at, turn, bent);

/** The left forearm turned up: drawn as the right one, since its bend changes sides. */
export const raisedForearm = (at: Point, turn: number, bent: Pose): Poses =>
  lowerArm('left', 'right', at, turn, bent);
