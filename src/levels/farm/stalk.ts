import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import type { Layer } from '../../stage/symbol.ts';

/** The stalk at the edge of the field that Pimbo tugs at. All points are those of her clips. */

const ROOT = [-104, 172] as const;
/** How far it leans away from her when it is left alone. */
const SLANT = -10;

export const STALK = { child: 'sugarcanej', at: ROOT, pivot: [-6.5, 77] } as const satisfies Layer;

/** Pulled over towards her by so many degrees. */
export const bent = (by: number) =>
  ({ scale: [2.1, 2.2 + by * 0.005], skew: [SLANT + by, 0] }) as const;

/** Its middle at this height. */
export const onStalk = (y: number, by: number) =>
  [ROOT[0] + (ROOT[1] - y) * Math.tan(((SLANT + by) * Math.PI) / 180), y] as const;

export const stalk: Symbols = {
  /** It stands still. Played from frame 1, she has just let go of it and it whips back. */
  rootedStalk: {
    layers: [
      {
        ...STALK,
        ...bent(0),
        keys: {
          1: { ...bent(10), cut: true },
          5: { ...bent(-8), ease: 1 },
          10: { ...bent(4), ease: 0.5 },
          15: { ...bent(-2), ease: 0.5 },
          20: bent(0),
        },
      },
    ],
    scripts: { 0: stops },
  },
};
