import { boneTo, chain, minus, type Point, plus, turned } from '../../../characters/geometry.ts';
import type { Symbols } from '../../../library/library.ts';
import { asDrawn, picture } from '../../../library/picture.ts';
import { hinged, matrixOf, type PictureId, poseOf } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';
import { apply, invert } from '../../../stage/matrix.ts';
import type { Pose, SymbolData } from '../../../stage/symbol.ts';

/** How Kirro holds her camera: where its middle is in her figure, and how far the lens is raised. */
export interface Aim {
  readonly at: Point;
  readonly turn: number;
}

export const AIMS = {
  pupae: { at: [-24, 2], turn: -10 },
  /** She holds it out to them. */
  nearer: { at: [-29, 4], turn: -14 },
  nearest: { at: [-38, 6], turn: -16 },
  bee: { at: [-28, -2], turn: 32 },
  /** It crawls right before her feet. */
  caterpillar: { at: [4, 22], turn: -52 },
} as const satisfies Record<string, Aim>;

/** A point of the camera, measured from its middle, in her figure. */
export const onCamera = ({ at, turn }: Aim, point: Point): Point => plus(at, turned(point, turn));

/** The camera's clips in her figure: they are drawn with the lens to the right. */
export const aimed = (aim: Aim): Pose => ({
  at: aim.at,
  scale: 0.7,
  skew: [aim.turn, 180 + aim.turn],
  pivot: [16, 24],
});

/** The same for the clips of its strap. */
export const STRAP = { at: [-29, 8], scale: [0.698, 0.719], ...mirrored } as const;

/** The camera, and its lens that twinkles in two pictures. */
const filming = (...lights: readonly PictureId[]): SymbolData => ({
  layers: [
    picture('_438a', 0.25, -12.1, 4.8),
    ...lights.map((light, i) => asDrawn(light, { on: [3 * i, 3 * i + 2], presses: 'none' })),
  ],
});

/** The strap's halves: where each lies, its ends at her neck and at the camera, and the camera's lug for it. */
const HALVES = [
  { child: 'Symbol74', at: [-6.6, -35.7], neck: [-24.4, -57], end: [2, -15], lug: [-8, -6] },
  { child: 'Symbol75', at: [-47.9, -28.9], neck: [-62.5, -59], end: [-33, -3], lug: [13, -2] },
] as const;

/** The strap stretches after the camera, wherever that is aimed on these frames. */
const following = (aims: Readonly<Record<number, Aim>>): SymbolData => ({
  layers: HALVES.map(({ child, at, neck, end, lug }) => {
    const pose = (aim: Aim): Pose => {
      const to = apply(invert(matrixOf(STRAP)), ...onCamera(aim, lug));
      const stretched = chain(boneTo([neck, end], neck, to), matrixOf({ at }));
      return hinged(poseOf(stretched), minus(neck, at));
    };
    return {
      child,
      keys: Object.fromEntries(Object.entries(aims).map(([on, aim]) => [on, pose(aim)])),
    };
  }),
});

export const camera: Symbols = {
  camera_frient_0021: filming('_439a', '_440a'),
  camera_frient_002_cattler: filming('_441a', '_442a'),
  camera_frient_00anime: following({
    0: AIMS.pupae,
    8: AIMS.nearer,
    25: AIMS.nearest,
    33: AIMS.pupae,
  }),
  camera_frient_002anime2: following({ 0: AIMS.pupae, 9: AIMS.pupae, 19: AIMS.bee }),
};
