import type { Drawing, Frames, Key, Layer, Mode, Path, Pose, SymbolData } from './symbol.ts';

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

export interface Track {
  layer: Layer;
  /** Frame of each key. */
  at: number[];
  /** The nine values at each key. */
  poses: number[][];
  cut: boolean[];
  ease: number[];
  mode: Mode[];
  start: number[];
  loop: boolean[];
  /** Indices of the values that any key changes. The others are written once, when the child is built. */
  moving: number[];
  /** For each frame: the latest key, or -1 where the child is absent. */
  keyOn: Int16Array;
  path?: { first: number; last: number; place(share: number): [number, number] };
}

export interface Timeline {
  length: number;
  labels: ReadonlyMap<string, number>;
  /** For each frame: the label in whose span it lies. */
  labelOn: (string | null)[];
  tracks: Track[];
  trackNamed: ReadonlyMap<string, number>;
  drawing?: Drawing;
  picture?: string;
  bounds?: SymbolData['bounds'];
  seen?: SymbolData['seen'];
  scripts: NonNullable<SymbolData['scripts']>;
}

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

type Labels = ReadonlyMap<string, number>;

function ranges(on: Layer['on'], labels: Labels): (readonly [number, number])[] {
  if (on === undefined) return [[0, Number.POSITIVE_INFINITY]];
  const isPair = Array.isArray(on) && on.length === 2 && on.every((n) => typeof n === 'number');
  const list = (Array.isArray(on) && !isPair ? on : [on]) as readonly Frames[];
  return list.map((item) => {
    if (typeof item === 'object') return item;
    const frame = typeof item === 'string' ? labels.get(item) : item;
    if (frame === undefined) throw new Error(`a layer stands on "${item}", which is no label`);
    return [frame, frame];
  });
}

/** Told without making the symbol's timeline, which takes time and memory. */
export const isOnFirstFrame = ({ on }: Layer, { labels = {} }: SymbolData): boolean =>
  on === undefined || ranges(on, new Map(Object.entries(labels))).some(([first]) => first === 0);

const lastFrame = (layer: Layer, labels: Labels): number =>
  Math.max(
    0,
    ...Object.keys(layer.keys ?? {}).map(Number),
    ...ranges(layer.on, labels).map(([first, last]) => (Number.isFinite(last) ? last : first)),
    layer.path?.frames[1] ?? 0,
  );

function track(layer: Layer, length: number, labels: Labels): Track {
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
  const first = poses[0] as number[];
  const moving = VALUES.map((_, v) => v).filter((v) => poses.some((pose) => pose[v] !== first[v]));
  const keyOn = new Int16Array(length).fill(-1);
  for (const [from, to] of ranges(layer.on, labels)) {
    for (let f = from; f <= Math.min(to, length - 1); f++) {
      keyOn[f] = at.findLastIndex((frame) => frame <= f);
    }
  }
  return {
    layer,
    at,
    poses,
    cut: keys.map((key) => key.cut ?? false),
    ease: keys.map((key, i) => (i > 0 && key === layer ? 0 : (key.ease ?? 0))),
    mode,
    start,
    loop,
    moving,
    keyOn,
    ...(layer.path && { path: travel(layer.path) }),
  };
}

/** Constant speed: the curves are measured once in short chords. */
function travel({ frames: [first, last], points }: Path): NonNullable<Track['path']> {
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

/** How far a glide has come at share `p` of its time: 1 ends slowly, -1 starts slowly. */
export const eased = (p: number, ease: number): number => p + ease * p * (1 - p);

/** The value `v` of a track on frame `f`, whose latest key is `k`. */
export function valueOn(t: Track, k: number, f: number, v: number): number {
  if (t.path && v < 2) {
    const { first, last, place } = t.path;
    const isOn = f >= first && (f <= last || (t.at[k] as number) < last);
    if (isOn) return place(Math.min(1, (f - first) / (last - first)))[v] as number;
  }
  const from = (t.poses[k] as number[])[v] as number;
  const next = t.poses[k + 1];
  if (!next || t.cut[k + 1]) return from;
  const a = t.at[k] as number;
  const p = (f - a) / ((t.at[k + 1] as number) - a);
  return from + ((next[v] as number) - from) * eased(p, t.ease[k + 1] as number);
}

/** Whether values of the track change between frame `f` and its neighbours without a new key. */
export const glides = (t: Track, k: number, f: number): boolean =>
  (k + 1 < t.at.length && !t.cut[k + 1]) ||
  (t.path !== undefined && f >= t.path.first && f <= t.path.last);

const compiled = new WeakMap<SymbolData | Drawing, Timeline>();

export function timelineOf(data: SymbolData): Timeline {
  let line = compiled.get(data);
  if (!line) {
    const layers = data.layers ?? [];
    const labels = new Map(Object.entries(data.labels ?? {}));
    const length =
      data.frames ??
      1 +
        Math.max(
          0,
          ...labels.values(),
          ...Object.keys(data.scripts ?? {}).map(Number),
          ...layers.map((layer) => lastFrame(layer, labels)),
        );
    const tracks = layers.map((layer) => track(layer, length, labels));
    const labelOn: (string | null)[] = new Array(length).fill(null);
    for (const [label, frame] of [...labels].sort((a, b) => a[1] - b[1])) {
      labelOn.fill(label, frame);
    }
    const trackNamed = new Map<string, number>();
    layers.forEach((layer, i) => {
      if (layer.name) trackNamed.set(layer.name, i);
    });
    line = { length, labels, labelOn, tracks, trackNamed, scripts: data.scripts ?? {} };
    if (data.bounds) line.bounds = data.bounds;
    if (data.seen) line.seen = data.seen;
    compiled.set(data, line);
  }
  return line;
}

const PLAIN = { length: 1, labels: new Map(), labelOn: [null], tracks: [], trackNamed: new Map() };

export function timelineOfDrawing(drawing: Drawing): Timeline {
  let line = compiled.get(drawing);
  if (!line) {
    line = { ...PLAIN, scripts: {}, drawing };
    compiled.set(drawing, line);
  }
  return line;
}

const pictures = new Map<string, Timeline>();

export function timelineOfPicture(picture: string): Timeline {
  let line = pictures.get(picture);
  if (!line) {
    line = { ...PLAIN, scripts: {}, picture };
    pictures.set(picture, line);
  }
  return line;
}
