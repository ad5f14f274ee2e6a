import type { Key, KeyTable, Layer, Mode, Pose } from './layer.ts';

/** Order of the numbers that glide. */
export const VALUES = [
  'x',
  'y',
  'scaleX',
  'scaleY',
  'skewX',
  'skewY',
  'pivotX',
  'pivotY',
  'alpha',
] as const;

const REST = [0, 0, 1, 1, 0, 0, 0, 0, 1];

function posed(before: readonly number[], pose: Pose): number[] {
  const v = [...before];
  if (pose.at) [v[0], v[1]] = pose.at;
  if (pose.scale !== undefined) {
    [v[2], v[3]] = typeof pose.scale === 'number' ? [pose.scale, pose.scale] : pose.scale;
  }
  if (pose.turn !== undefined) v[4] = v[5] = pose.turn;
  if (pose.skew) [v[4], v[5]] = pose.skew;
  if (pose.pivot) [v[6], v[7]] = pose.pivot;
  if (pose.alpha !== undefined) v[8] = pose.alpha;
  return v;
}

export function tableOf(layer: Layer): KeyTable {
  if (layer.table) return layer.table;
  const at = [0];
  const keys: Key[] = [layer];
  for (const [frame, key] of Object.entries(layer.keys ?? {})) {
    const rest = key === 'rest' ? layer : key;
    if (Number(frame) === 0) keys[0] = { ...layer, ...rest };
    else {
      at.push(Number(frame));
      keys.push(rest);
    }
  }
  const poses: number[][] = [];
  const mode: Mode[] = [];
  const start: number[] = [];
  const loop: boolean[] = [];
  keys.forEach((key, i) => {
    const back = key === layer && i > 0;
    const before = i === 0 || back ? REST : (poses[i - 1] as number[]);
    const end = layer.path?.frames[1] ?? Number.POSITIVE_INFINITY;
    const hasTravelled = i > 0 && !back && (at[i] as number) >= end && (at[i - 1] as number) < end;
    // It stays where its path ended.
    const from = hasTravelled ? { at: layer.path?.points.slice(-2) as [number, number] } : {};
    poses.push(posed(before, { ...from, ...key }));
    const given = key.mode ?? (key.frame !== undefined && i === 0 ? 'held' : undefined);
    mode.push(given ?? mode[i - 1] ?? 'free');
    start.push(key.frame ?? start[i - 1] ?? 0);
    loop.push(key.loop ?? loop[i - 1] ?? true);
  });
  const values = new Float64Array(poses.length * VALUES.length);
  poses.forEach((pose, k) => void values.set(pose, k * VALUES.length));
  // Copies: a list that has grown by pushing keeps room for more.
  return {
    at: at.slice(),
    poses: values,
    cut: keys.map((key) => key.cut ?? false),
    ease: keys.map((key, i) => (i > 0 && key === layer ? 0 : (key.ease ?? 0))),
    mode: mode.slice(),
    start: start.slice(),
    loop: loop.slice(),
  };
}

/** The value `v` as key `k` sets it. */
export const valueAt = ({ poses }: KeyTable, k: number, v: number): number =>
  poses[k * VALUES.length + v] as number;

/** The same layer in a quarter of the memory. The figures' clips have well over 100,000 keys. */
export function tabled(layer: Layer): Layer {
  const { keys, ...rest } = layer;
  return { ...rest, table: tableOf(layer) };
}
