import { valueAt } from './keys.ts';
import type { KeyTable, Layer, Path } from './layer.ts';

export interface Track extends KeyTable {
  layer: Layer;
  /** Indices of the values that any key changes. The others are written once, when the child is built. */
  moving: number[];
  /** For each frame: the latest key, or -1 where the child is absent. */
  keyOn: Int16Array;
  path?: { first: number; last: number; place(share: number): [number, number] };
}

/** Whether the track's child is there on this frame. */
export const isOn = ({ keyOn }: Track, frame: number): boolean => (keyOn[frame] ?? -1) >= 0;

/** How far a glide has come at share `p` of its time: 1 ends slowly, -1 starts slowly. */
export const eased = (p: number, ease: number): number => p + ease * p * (1 - p);

/** The value `v` of a track on frame `f`, whose latest key is `k`. */
export function valueOn(t: Track, k: number, f: number, v: number): number {
  if (t.path && v < 2) {
    const { first, last, place } = t.path;
    const isOn = f >= first && (f <= last || (t.at[k] as number) < last);
    if (isOn) return place(Math.min(1, (f - first) / (last - first)))[v] as number;
  }
  const from = valueAt(t, k, v);
  if (k + 1 >= t.at.length || t.cut[k + 1]) return from;
  const a = t.at[k] as number;
  const p = (f - a) / ((t.at[k + 1] as number) - a);
  return from + (valueAt(t, k + 1, v) - from) * eased(p, t.ease[k + 1] as number);
}

/** Whether values of the track change between frame `f` and its neighbours without a new key. */
export const glides = (t: Track, k: number, f: number): boolean =>
  (k + 1 < t.at.length && !t.cut[k + 1]) ||
  (t.path !== undefined && f >= t.path.first && f <= t.path.last);

/** Constant speed: the curves are measured once in short chords. */
export function travel({ frames: [first, last], points }: Path): NonNullable<Track['path']> {
  const chords: [length: number, x: number, y: number][] = [];
  let [x0 = 0, y0 = 0] = points;
  let length = 0;
  chords.push([0, x0, y0]);
  for (let i = 2; i + 3 < points.length; i += 4) {
    const [cx, cy, x1, y1] = points.slice(i, i + 4) as [number, number, number, number];
    for (let n = 1; n <= 24; n++) {
      const t = n / 24;
      const u = 1 - t;
      const x = u * u * x0 + 2 * u * t * cx + t * t * x1;
      const y = u * u * y0 + 2 * u * t * cy + t * t * y1;
      const [, px, py] = chords[chords.length - 1] as [number, number, number];
      length += Math.hypot(x - px, y - py);
      chords.push([length, x, y]);
    }
    [x0, y0] = [x1, y1];
  }
  return {
    first,
    last,
    place(share) {
      const distance = share * length;
      const i = Math.max(
        1,
        chords.findIndex(([d]) => d >= distance),
      );
      const [d0, ax, ay] = chords[i - 1] as [number, number, number];
      const [d1, bx, by] = chords[i] ?? [d0, ax, ay];
      const t = d1 > d0 ? (distance - d0) / (d1 - d0) : 0;
      return [ax + (bx - ax) * t, ay + (by - ay) * t];
    },
  };
}
