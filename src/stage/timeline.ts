import { tableOf, VALUES, valueAt } from './keys.ts';
import type { Drawing, Frames, KeyTable, Layer, Path, SymbolData } from './symbol.ts';

export interface Track extends KeyTable {
  layer: Layer;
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

/** Whether the track's child is there on this frame. */
export const isOn = ({ keyOn }: Track, frame: number): boolean => (keyOn[frame] ?? -1) >= 0;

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
    ...(layer.table?.at ?? Object.keys(layer.keys ?? {}).map(Number)),
    ...ranges(layer.on, labels).map(([first, last]) => (Number.isFinite(last) ? last : first)),
    layer.path?.frames[1] ?? 0,
  );

function track(layer: Layer, length: number, labels: Labels): Track {
  const table = tableOf(layer);
  const { at } = table;
  const moves = (v: number) => at.some((_, k) => valueAt(table, k, v) !== valueAt(table, 0, v));
  const moving = [...VALUES.keys()].filter(moves);
  const keyOn = new Int16Array(length).fill(-1);
  for (const [from, to] of ranges(layer.on, labels)) {
    for (let f = from; f <= Math.min(to, length - 1); f++) {
      keyOn[f] = at.findLastIndex((frame) => frame <= f);
    }
  }
  return { layer, ...table, moving, keyOn, ...(layer.path && { path: travel(layer.path) }) };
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
