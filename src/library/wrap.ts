import type { Pose, SymbolData } from '../stage/symbol.ts';
import type { Symbols } from './library.ts';
import { own, places } from './places.ts';

/**
 * A wrapper shows one picture at a fixed size, so that clips can place, swap and move it as a unit.
 * Hundreds of them differ in a few values: each is a row.
 */
export interface Row {
  picture: string;
  /** Screen points a pixel. */
  scale: number | readonly [x: number, y: number];
  turn?: number;
  skew?: readonly [x: number, y: number];
  /**
   * Where the picture lies: its middle on the wrapper's origin (left out), its corner there, as its
   * own group of the sheet has it, or at a pose.
   */
  origin?: 'corner' | 'sheet' | Pose;
  label?: string;
  frames?: number;
  /** Movie clips; the others are one-frame symbols. */
  clip?: boolean;
  bounds?: readonly [number, number, number, number];
}

/** `mirrored` turns a picture left to right. */
export const mirrored = { skew: [0, 180] } as const;

function poseOf({ picture, scale, turn, skew, origin }: Row): Pose {
  if (typeof origin === 'object') return origin;
  if (origin === 'sheet') return own(picture);
  const [width = 0, height = 0] = places[picture]?.size ?? [];
  const pivot = origin === 'corner' ? undefined : ([width / 2, height / 2] as const);
  return { scale, ...(turn && { turn }), ...(skew && { skew }), ...(pivot && { pivot }) };
}

export function wrap(row: Row): SymbolData {
  const frames = row.frames ?? 1;
  return {
    frames,
    graphic: !row.clip,
    ...(row.label && { labels: { [row.label]: 0 } }),
    ...(row.bounds && { bounds: row.bounds }),
    layers: [{ child: row.picture, ...poseOf(row) }],
  };
}

export const wrapAll = (rows: Readonly<Record<string, Row>>): Symbols =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, wrap(row)]));
