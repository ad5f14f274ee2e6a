import { type Handle, stopHandle } from '../controller/handles.ts';
import { type Counter, state } from '../controller/state.ts';
import type { Clip } from '../stage/clip.ts';
import type { Layer, Pose, Script, SymbolData } from '../stage/symbol.ts';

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

export interface Container {
  frames?: number;
  labels: Readonly<Record<string, number>>;
  layers: readonly Layer[];
  /** Stopped on each frame below, but for the frame's own. */
  loops: readonly Handle[];
  /** Which loop a label keeps. */
  keeps?: Readonly<Record<string, Handle>>;
  /** Labels whose clips wait for an exact number of passes: the counter starts from none. */
  counts?: Readonly<Record<string, Counter>>;
  /** Frames that stop the loops: first and last. Left out: from 0 to the last label. */
  guarded?: readonly [number, number];
  /** What a frame does besides. */
  scripts?: Readonly<Record<number, Script>>;
}

/** Makes the layers of what she does at one spot: a clip, the labels that show it, its name. */
export const actingAt =
  (spot: Pose) =>
  (child: string, on: NonNullable<Layer['on']>, name?: string): Layer => ({
    child,
    on,
    ...spot,
    ...(name !== undefined && { name }),
  });

/**
 * A character in one place: a stopped clip with one labelled frame for each thing that she does
 * there. The controller and the clips themselves send it from label to label.
 */
export function container(c: Container): SymbolData {
  const [first, last] = c.guarded ?? [0, Math.max(...Object.values(c.labels))];
  const kept = new Map(
    Object.entries(c.keeps ?? {}).map(([label, handle]) => [c.labels[label], handle]),
  );
  const counters = new Map(
    Object.entries(c.counts ?? {}).map(([label, counter]) => [c.labels[label], counter]),
  );
  const scripts: Record<number, Script> = { ...c.scripts };
  for (let frame = first; frame <= last; frame++) {
    const others = c.loops.filter((loop) => loop !== kept.get(frame));
    const counter = counters.get(frame);
    const more = c.scripts?.[frame];
    scripts[frame] = (clip: Clip) => {
      if (frame === 0) clip.stop();
      stopHandle(...others);
      if (counter) state[counter] = 0;
      more?.(clip);
    };
  }
  return {
    ...(c.frames !== undefined && { frames: c.frames }),
    labels: c.labels,
    layers: c.layers,
    scripts,
  };
}
