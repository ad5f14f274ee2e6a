/*
 * Turns the written data of symbols, drawings and pictures into the timelines that clips play.
 * Each result is kept and shared by all who ask again, so data changed after the first call has no
 * effect. For a symbol the order matters: labels come first because layers may stand on them, then
 * the length, then the tracks, which hold one entry per frame.
 */
import type { Timeline } from './clip.ts';
import { tableOf, VALUES, valueAt } from './keys.ts';
import type { Drawing, Frames, Layer } from './layer.ts';
import type { SymbolData } from './symbol.ts';
import { type Track, travel } from './track.ts';

type Labels = ReadonlyMap<string, number>;

/**
 * Two numbers are one range, first to last: [3, 7] covers five frames, but [3, 5, 7] is three
 * single frames.
 */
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

/**
 * An open-ended range counts by its start only, or the length would be infinite.
 */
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
      // With keys at 0, 5 and 12, frame 7 gets index 1. Before the first key this gives -1, so the
      // child is absent there even within its range.
      keyOn[f] = at.findLastIndex((frame) => frame <= f);
    }
  }
  return { layer, ...table, moving, keyOn, ...(layer.path && { path: travel(layer.path) }) };
}

const compiled = new WeakMap<SymbolData | Drawing, Timeline>();

export function timelineOf(data: SymbolData): Timeline {
  let line = compiled.get(data);
  if (!line) {
    const layers = data.layers ?? [];
    const labels = new Map(Object.entries(data.labels ?? {}));
    // Frames count from 0: if the last thing needed is on frame 9, the length is 10.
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
      // Each label fills to the end and later ones overwrite it, hence the sorting.
      labelOn.fill(label, frame);
    }
    const trackNamed = new Map<string, number>();
    layers.forEach((layer, i) => {
      // Of layers with the same name, the last one wins.
      if (layer.name) trackNamed.set(layer.name, i);
    });
    line = { length, labels, labelOn, tracks, trackNamed, scripts: data.scripts ?? {} };
    if (data.bounds) line.bounds = data.bounds;
    if (data.seen) line.seen = data.seen;
    compiled.set(data, line);
  }
  return line;
}

/**
 * Spread shallowly, so all drawings and pictures share these maps and arrays: nobody may write to
 * them.
 */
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
