import { between, mix, type Point, plus, turned } from '../../characters/geometry.ts';
import type { Key, Layer } from '../../stage/symbol.ts';

/** How one fish moves. */

export const LEFT = 180;
export const RIGHT = 0;

/** Where a fish is, which way it faces, and how far its nose points up. */
export interface Lie {
  readonly at: Point;
  readonly faces: typeof LEFT | typeof RIGHT;
  readonly up?: number;
}

/** It lies so on this frame, and from there swims on to the next stop. */
export type Stop = readonly [frame: number, lie: Lie];
export type Way = readonly [Stop, ...Stop[]];

/** How far it has come. It turns round at the stops. */
export function lieOn(way: Way, frame: number): Lie {
  const i = way.findLastIndex(([on]) => on <= frame);
  const [since, from] = way[i] as Stop;
  const [until, to] = way[i + 1] ?? [since, from];
  const share = (frame - since) / (until - since || 1);
  return {
    at: between(from.at, to.at, share),
    faces: from.faces,
    up: mix(from.up ?? 0, to.up ?? 0, share),
  };
}

/** Frames of one beat of the tail. */
const BEAT = 7;

/** Under the water they look smaller than they are drawn. */
const DEEP = 0.86;

/** From its middle to its mouth, as it is drawn. */
const HALF_LENGTH = 34;

const headingOf = ({ faces, up = 0 }: Lie) => (faces === LEFT ? LEFT + up : -up);

/** The same fish so much further along the way that its nose points. */
export const ahead = (lie: Lie, by: number): Lie => ({
  ...lie,
  at: plus(lie.at, turned([by, 0], headingOf(lie))),
});

export const mouthOf = (lie: Lie, size: number): Point => ahead(lie, HALF_LENGTH * DEEP * size).at;

/** A fish from stop to stop. It wags as it swims, and is seen narrow just before it turns round. */
export function swimming(child: string, size: number, way: Way): Layer {
  const [first, start] = way[0];
  const [last] = way.at(-1) as Stop;
  const keys: Record<number, Key> = {};
  for (let frame = first; frame <= last; frame++) {
    const { at, faces, up = 0 } = lieOn(way, frame);
    const isTurning = lieOn(way, frame + 1).faces !== faces;
    // By where it starts, each has a beat of its own.
    const wag = Math.sin((frame / BEAT) * 2 * Math.PI + start.at[0]);
    const tilt = (up + wag * 3) * (faces === LEFT ? 1 : -1);
    keys[frame] = {
      at,
      scale: [size * DEEP * (isTurning ? 0.5 : 1 - 0.03 * wag), size * DEEP],
      skew: [tilt, tilt + faces],
      cut: true,
    };
  }
  return { child, on: [first, last], keys };
}

/** A fish is seen less, the deeper it is: it goes from unseen on one frame to plain on another. */
export const fading = (fish: Layer, unseen: number, plain: number): Layer => ({
  ...fish,
  keys: Object.fromEntries(
    Object.entries(fish.keys ?? {}).map(([frame, key]) => [
      frame,
      { ...(key as Key), alpha: Math.min(1, (Number(frame) - unseen) / (plain - unseen)) },
    ]),
  ),
});
