import { type Counter, state } from '../controller/state.ts';
import { touchable } from '../library/shape.ts';
import { mirrored } from '../library/wrap.ts';
import { type Handle, stopHandle } from '../sound/handles.ts';
import type { Layer, Pose, Script, SymbolData } from '../stage/symbol.ts';
import { type Does, inTurn } from './scripts.ts';

/** Sounds that belong to an expression and go on only as long as the child wears it. */
export const PIMBO_LOOPS = [
  'watchSND',
  'tensedSND',
  'sobbingSND',
  'crySND',
  'clapSND',
  'laughSND',
] as const satisfies readonly Handle[];
export const KIRRO_LOOPS = [
  'kirroTenseSND',
  'kirroSobbingSND',
] as const satisfies readonly Handle[];

/** A label with this word in it keeps these: "ExpTenseLotus", "endLaugh", "clap2". */
const KEPT: Readonly<Record<string, readonly Handle[]>> = {
  watch: ['watchSND'],
  tense: ['tensedSND', 'kirroTenseSND'],
  sobbing: ['sobbingSND', 'kirroSobbingSND'],
  laugh: ['laughSND'],
  clap: ['clapSND'],
};

const keptOn = (label: string): Handle[] =>
  Object.entries(KEPT).flatMap(([word, kept]) => (label.toLowerCase().includes(word) ? kept : []));

/** A child at the usual place, or with what is different about it: `{ child, name, at }`. */
type Placed = string | Layer;

interface More {
  /** The caption popper, which starts with the clip. */
  says?: Placed;
  /** The loops that go on here, if not those that the label tells. */
  keeps?: readonly Handle[];
  /** The clip waits for an exact number of passes: this counter starts from none. */
  counts?: Counter;
  /** Another shadow than the usual one, or none. */
  shadow?: Layer | false;
  does?: Does;
}

/** A frame without a label has `''`; one without a clip shows nothing, not even a shadow. */
export type Row = readonly [frame: number, label: string, clip?: Placed | undefined, more?: More];

/** Frames without a label on which she has gone and left her shadow. */
export const shadowOnly = (shadow: Layer, ...frames: readonly number[]): Row[] =>
  frames.map((frame) => [frame, '', undefined, { shadow }]);

/** A caption that opens to the left of her head. */
export const toTheLeft = (child: string, x: number, y: number, more: Pose = {}): Layer => ({
  child,
  at: [x, y],
  ...mirrored,
  ...more,
});

export interface Container {
  /** Left out: up to the last row. */
  frames?: number;
  /** Stopped on every frame, but for the frame's own. */
  loops: readonly Handle[];
  /** Where her clips stand, and her captions. */
  spot?: Pose;
  captions?: Pose;
  shadow?: Layer;
  /** Where she is small: the box in which a finger finds her, also beside an arm or between her legs. */
  pressed?: Readonly<Parameters<typeof touchable>>;
  rows: readonly Row[];
  /** What else it shows, in front of all: a place for presses. */
  layers?: readonly Layer[];
}

/** What several rows show alike is one layer, and runs on from one of them to the other. */
function layersOf(
  rows: readonly Row[],
  shows: (row: Row) => Placed | false | undefined,
  at?: Pose,
) {
  const layers = new Map<string, Layer & { on: [number, number][] }>();
  for (const row of rows) {
    const placed = shows(row);
    if (!placed) continue;
    const key = JSON.stringify(placed);
    const own = typeof placed === 'string' ? { child: placed } : placed;
    const layer = layers.get(key) ?? { ...at, ...own, on: [] };
    layers.set(key, layer);
    layer.on.push([row[0], row[0]]);
  }
  return [...layers.values()];
}

/**
 * A character in one place: a stopped clip with one labelled frame for each thing that she does
 * there. The controller and the clips themselves send it from label to label.
 */
export function container(c: Container): SymbolData {
  const { rows, frames = 1 + Math.max(...rows.map(([frame]) => frame)) } = c;
  const labelled = rows.filter(([, label]) => label !== '');
  const names = [...rows.map(([frame]) => frame), ...labelled.map(([, label]) => label)];
  const twice = names.filter((name, i) => names.indexOf(name) !== i);
  if (twice.length > 0) console.error(new Error(`a container has two rows for ${twice}`));
  const around = c.pressed && { child: touchable(...c.pressed) };
  const scripts: Record<number, Script> = {};
  for (let frame = 0; frame < frames; frame++) {
    const [, label = '', , more = {}] = rows.find(([on]) => on === frame) ?? [];
    const { keeps = keptOn(label), counts, does = [] } = more;
    const others = c.loops.filter((loop) => !keeps.includes(loop));
    if (frame > 0 && c.loops.length === 0 && !counts && !more.does) continue;
    scripts[frame] = (clip) => {
      if (frame === 0) clip.stop();
      stopHandle(...others);
      if (counts) state[counts] = 0;
      inTurn(does)(clip);
    };
  }
  return {
    frames,
    labels: Object.fromEntries(labelled.map(([frame, label]) => [label, frame])),
    layers: [
      ...layersOf(rows, ([, , clip]) => clip && around),
      ...layersOf(rows, ([, , clip, more]) => more?.shadow ?? (clip && c.shadow)),
      ...layersOf(rows, ([, , clip]) => clip, c.spot),
      ...layersOf(rows, ([, , , more]) => more?.says, c.captions),
      ...(c.layers ?? []),
    ],
    scripts,
  };
}
