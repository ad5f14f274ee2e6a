import type { Layer, Pose } from '../../stage/symbol.ts';

export type Placed = Layer & Required<Pick<Layer, 'at'>>;

/** A part of the scene that the story knows by name. */
export const spot = (
  name: string,
  child: string,
  x: number,
  y: number,
  scale: NonNullable<Pose['scale']>,
  more: Pose = {},
): Placed => ({ child, name, scale, ...more, at: [x, y] });
