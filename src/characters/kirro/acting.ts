import type { Key, Layer } from '../../stage/symbol.ts';
import { eased } from '../../stage/timeline.ts';
import { type Changes, figure, type Part, type Poses } from './figure.ts';
import { TALK } from './mouths.ts';
import { posed, REST, type Stance } from './stance.ts';

/** Where face, body or hands are on a frame. `ease` is that of a key. */
export type Moment = Partial<Stance> & { readonly ease?: number };
/** Each goes from one moment that names it to the next one; the first is her rest. */
export type Moments = Readonly<Record<number, Moment>>;

/** What parts do besides moving, by frame. */
export type Doings = Readonly<Partial<Record<Part, Readonly<Record<number, Key>>>>>;

interface Stop {
  frame: number;
  values: readonly number[];
  ease: number;
}

const WHAT = ['face', 'body', 'left', 'right'] as const;

function stopsOf(what: keyof Stance, moments: Moments): Stop[] {
  const stops: Stop[] = [{ frame: 0, values: REST[what], ease: 0 }];
  for (const [frame, { ease = 0, ...moment }] of Object.entries(moments)) {
    const values = moment[what];
    if (values && frame === '0') stops.pop();
    if (values) stops.push({ frame: Number(frame), values, ease });
  }
  return stops;
}

function valuesOn(stops: readonly Stop[], frame: number): readonly number[] {
  const i = stops.findLastIndex((stop) => stop.frame <= frame);
  const [from, to] = [stops[i], stops[i + 1]] as [Stop, Stop | undefined];
  if (!to) return from.values;
  const p = (frame - from.frame) / (to.frame - from.frame);
  const share = eased(p, to.ease);
  return to.values.map((value, n) => {
    const start = from.values[n] as number;
    return start + (value - start) * share;
  });
}

/** On the way she is posed anew every so many frames, so that no joint opens. */
const STEP = 2;

/** The frames on which something starts, ends or is on its way. */
function busyFrames(stops: readonly Stop[]): number[] {
  return stops.flatMap(({ frame, values }, i) => {
    const last = stops[i - 1];
    const frames = [frame];
    if (!last || last.values.join() === values.join()) return frames;
    for (let f = last.frame + STEP; f < frame; f += STEP) frames.push(f);
    return frames;
  });
}

/**
 * Kirro moving from moment to moment. Gives the layers of the parts that are asked for, so that
 * things can stand between them:
 *
 *     const she = acting({ 7: { right: [7, 28, 70] } }, { rightHand: { 7: { frame: HAND.list } } });
 *     layers: [...she(BEHIND), table, ...she(ABOVE, { eyes: { child: 'Kirsyeye_down' } })]
 */
export function acting(moments: Moments, doings: Doings = {}) {
  const tracks = WHAT.map((what) => [what, stopsOf(what, moments)] as const);
  const busy = tracks.flatMap(([, stops]) => busyFrames(stops));
  const poses = new Map<number, Poses>();
  const poseOn = (frame: number): Poses => {
    const known = poses.get(frame);
    if (known) return known;
    const values = tracks.map(([what, stops]) => [what, valuesOn(stops, frame)]);
    const pose = posed(Object.fromEntries(values) as unknown as Stance);
    poses.set(frame, pose);
    return pose;
  };
  const keysOf = (part: Part): Record<number, Key> => {
    const does = doings[part] ?? {};
    const keys: Record<number, Key> = {};
    for (const frame of new Set([...busy, ...Object.keys(does).map(Number)])) {
      keys[frame] = { ...poseOn(frame)[part], ...does[frame] };
    }
    // What runs in step with her runs on over the keys in between. Only the mouth starts over.
    let run: { start: number; since: number } | undefined;
    for (const [at, key] of Object.entries(keys)) {
      const frame = Number(at);
      if (key.mode) run = key.mode === 'step' ? { start: key.frame ?? 0, since: frame } : undefined;
      else if (run) key.frame = (run.start + frame - run.since) % TALK;
    }
    return keys;
  };
  return (parts: readonly Part[], ...changes: readonly Changes[]): Layer[] =>
    figure(
      parts,
      ...changes,
      Object.fromEntries(parts.map((part) => [part, { keys: keysOf(part) }])),
    );
}
