import { hinged, matrixOf, poseOf } from '../library/places.ts';
import { tabled, VALUES } from '../stage/keys.ts';
import { type Matrix, Placement } from '../stage/matrix.ts';
import type { Key, Layer, SymbolData } from '../stage/symbol.ts';
import { timelineOf } from '../stage/timeline.ts';
import { type Track, valueOn } from '../stage/track.ts';
import { chain, type Point } from './geometry.ts';
import type { Wrist } from './rig.ts';
import { runsOf, type Shown } from './shows.ts';

/** A layer on a bone: its own keys go on, and the bone carries all of it, frame by frame. */

interface Ride {
  clip: Pick<SymbolData, 'labels'> & { frames: number };
  /** Where the bone has taken it. */
  bone: (frame: number) => Matrix;
  shown?: readonly Shown[];
  /** For a hand: where the wrist lies in the picture of a pose. */
  wristOf?: (sheet: string, frame: number) => Wrist | undefined;
}

export const trackOf = (layer: Layer, clip: Ride['clip']): Track =>
  timelineOf({ ...clip, layers: [layer] }).tracks[0] as Track;

/** Lays a hand's wrist on that of the resting hand, and turns it the same way. */
export function seated([x, y, turn]: Wrist, rest: Wrist, palm = false): Matrix {
  return chain(
    matrixOf({ at: [rest[0], rest[1]], turn: rest[2], scale: [palm ? -1 : 1, 1] }),
    matrixOf({ pivot: [x, y], turn: -turn }),
  );
}

/** How the child runs on a frame: as the last moment set it, or else as its own keys say. */
function runOn(track: Track, k: number, { mode, frame = 0, loop = true, since }: Shown) {
  if (mode) return { mode, frame, loop, since };
  return {
    mode: track.mode[k],
    frame: track.start[k],
    loop: track.loop[k],
    since: track.at[k],
  } as {
    mode: NonNullable<Key['mode']>;
    frame: number;
    loop: boolean;
    since: number;
  };
}

/** One layer for each child that the part shows in the course of the clip. */
export function carry(layer: Layer, rest: Wrist | undefined, ride: Ride): Layer[] {
  const track = trackOf(layer, ride.clip);
  const children = new Map<
    Layer['child'],
    { on: number[]; keys: Record<number, Key>; first?: Key; last?: readonly unknown[] }
  >();
  const own = Object.assign(new Placement(), { alpha: 1 });
  for (let frame = 0; frame < ride.clip.frames; frame++) {
    const k = track.keyOn[frame] as number;
    if (k < 0) continue;
    const shown = ride.shown?.[frame] ?? { since: 0 };
    const child = shown.child ?? layer.child;
    const run = runOn(track, k, shown);
    VALUES.forEach((value, v) => {
      own[value] = valueOn(track, k, frame, v);
    });
    const wrist = typeof child === 'string' ? ride.wristOf?.(child, run.frame) : undefined;
    const seat = rest ? [seated(wrist ?? rest, rest, shown.palm)] : [];
    const pose = poseOf(chain(ride.bone(frame), own.matrix(), ...seat));
    const pivot = [own.pivotX, own.pivotY] as const;
    const { at, scale, skew } = hinged(pose, pivot) as Record<'at' | 'scale' | 'skew', Point>;
    const { mode, loop, since } = run;
    const { alpha } = own;

    const way = children.get(child) ?? { on: [], keys: {} };
    children.set(child, way);
    way.on.push(frame);
    const step = mode === 'step' && since;
    const looks = [...at, ...scale, ...skew, ...pivot, alpha, mode, run.frame, loop, step];
    if (way.last?.every((value, i) => value === looks[i])) continue;
    way.last = looks;
    // A child in step starts anew at each key: it must start where it has got to.
    const start = mode === 'step' ? run.frame + frame - since : run.frame;
    const now = { at, scale, skew, pivot, alpha, mode, frame: start, loop, cut: true };
    way.first ??= now;
    way.keys[frame] = now;
  }
  const { name, path, turn, ...same } = layer;
  return [...children].map(([child, { on, keys, first }], i) =>
    tabled({
      ...same,
      ...first,
      child,
      keys,
      on: runsOf(on),
      ...(i === 0 && name !== undefined && { name }),
    }),
  );
}
