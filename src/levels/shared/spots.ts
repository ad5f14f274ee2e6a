import type { Layer, Pose } from '../../stage/symbol.ts';
import { hitPlace } from './scene-parts.ts';

/** How the children stand in their containers wherever they are seen from the front out of doors. */

export const PIMBO_STANDS = {
  spot: { at: [0.8, -14.8], scale: 0.538 },
  captions: { at: [76, -103.2], scale: 0.7, pivot: [-1.7, 4.4] },
  shadow: { child: '_45a', at: [-33.4, 104.4], scale: [0.225, 0.275] },
} as const satisfies Record<string, Pose | Layer>;

/** The point of her containers by which the scenes place them. */
export const KIRRO_PIVOT = [245.3, 204.7] as const;

export const KIRRO_STANDS = {
  spot: { at: [221.5, 131.3] },
  captions: { at: [305.4, 7.2], pivot: [-1.8, 4.4] },
  shadow: { child: 'shadoqw', at: [219.2, 271.1], scale: 1.1 },
} as const satisfies Record<string, Pose | Layer>;

/** In her containers at home and at the board: where Kirro is pressed and given things. */
export const KIRRO_HIT_AREA = hitPlace('hitMC', 220, 85.3, 120, 205);

/** Around her in such a container, from hair to shoes. */
export const KIRRO_WHOLE = [155, -20, 295, 285] as const;
