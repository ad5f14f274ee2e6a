/*
 * Works out, frame by frame, what one part of a figure shows during a clip. `showsOf` walks the
 * frames, gets each moment's change from `changeOf`, and has `shownAs` turn it into a state that
 * stands until the next change. `runsOf` works apart from this and folds frame numbers into
 * ranges.
 */
import type { Layer } from '../stage/symbol.ts';
import type { AnyMoment, MomentList } from './bones.ts';
import type { Eyes, Rig, Show, Showing } from './rig.ts';

/** From a clip's moments to what each part shows: which eyes, which mouth, which hand. */

/** What a part shows since a frame. Without a mode, it runs as its own layer says. */
export interface Shown extends Showing {
  since: number;
}

function eyesAs(
  { eyes: { open, shut, parts, worried } }: Rig,
  eyes: Eyes,
  part: string,
): Show | undefined {
  const which = parts.indexOf(part);
  if (Array.isArray(eyes)) return eyes[which];
  if (eyes === 'squeezed') return { child: worried[which] as string, frame: shut };
  const words: Readonly<Record<string, Show>> = {
    shut: { frame: shut },
    still: { frame: open },
    open: { mode: 'free' },
    blink: { mode: 'step', frame: open, loop: false },
  };
  // Any other string passes through, and `shownAs` takes it for the name of a child that runs
  // freely.
  return (typeof eyes === 'string' && words[eyes]) || (eyes as Show);
}

function changeOf(rig: Rig, moment: AnyMoment, part: string): Show | undefined {
  if (moment.shows?.[part] !== undefined) return moment.shows[part];
  if (rig.eyes.parts.includes(part)) return moment.eyes && eyesAs(rig, moment.eyes, part);
  return part === 'mouth' || part.endsWith('Hand') ? (moment[part] as Show | undefined) : undefined;
}

function shownAs(show: Show, before: Shown, since: number): Shown {
  if (typeof show === 'number') return { frame: show, mode: 'held', since };
  if (typeof show === 'string') return { child: show, mode: 'free', since };
  const mode = show.mode ?? (show.frame === undefined ? undefined : 'held');
  // Without a child of its own, { frame: 3 } holds frame 3 of the child shown before; a bare 3
  // drops that child.
  return { ...(before.child && { child: before.child }), ...show, ...(mode && { mode }), since };
}

/** One for each frame of the clip. */
export function showsOf(rig: Rig, moments: MomentList, part: string, frames: number): Shown[] {
  const changes = new Map(moments.map(([frame, moment]) => [frame, changeOf(rig, moment, part)]));
  const shown: Shown[] = [];
  let now: Shown = { since: 0 };
  let first = now;
  let speech: { next: number; due: number } | undefined;
  for (let frame = 0; frame < frames; frame++) {
    const change = changes.get(frame);
    // Any other change to this part ends the talk, and a second 'talks' starts it afresh.
    if (change !== undefined) speech = change === 'talks' ? { next: 0, due: frame } : undefined;
    if (speech?.due === frame) {
      const [show, lasts] = rig.speech[speech.next++ % rig.speech.length] as Rig['speech'][number];
      now = shownAs(show, now, frame);
      // Due frames are matched exactly, so a length must be whole and above zero, or the speech
      // sticks.
      speech.due += lasts;
    } else if (change === 'rest') now = { ...first, since: frame };
    else if (change !== undefined) now = shownAs(change, now, frame);
    // What 'rest' returns to; if talk begins on frame 0, that is the bare state without a mode.
    if (frame === 0 && !speech) first = now;
    shown.push(now);
  }
  return shown;
}

/** First and last of each run of frames. */
export function runsOf(frames: readonly number[]): NonNullable<Layer['on']> {
  const runs: [number, number][] = [];
  for (const frame of frames) {
    const run = runs.at(-1);
    // Needs ascending frames: 3, 4, 5, 9 give [3, 5] and [9, 9].
    if (run?.[1] === frame - 1) run[1] = frame;
    else runs.push([frame, frame]);
  }
  return runs;
}
