import type { Symbols } from '../library/library.ts';
import type { Layer, Pose, SymbolData } from '../stage/symbol.ts';

/** The point of every sheet, just off its bubble's tail, out of which a line unfolds. */
const TAIL = [-109, 59.4] as const;
/** Small and unseen at first, up and in from where it will stand; and small again in the end. */
const small = ([x, y]: readonly [number, number], scale: number) =>
  ({
    start: { at: [x + 22.8 * scale, y - 17.8 * scale], scale: [0.173 * scale, 0.221 * scale] },
    end: { at: [x, y - 0.1], scale: [0.24 * scale, 0.26 * scale] },
  }) satisfies Record<string, Pose>;
const USUAL = [-75.8, 46] as const;

interface Popper {
  sheet: string;
  /** The sheet's frame with the line. Left out: the sheet runs by itself and chooses. */
  line?: number;
  /** A second line takes the place of the first in the open bubble: from which frame, and which. */
  next?: readonly [frame: number, line: number];
  /** Length of the popper. On the last frame the bubble is gone. */
  frames: number;
  /** The frame on which the bubble begins to grow. Before it nothing is there. */
  wait?: number;
  /** How many frames it takes to grow and to shrink. */
  grows?: number;
  shrinks?: number;
  /** Size and place of the open bubble. The place is that of its tail. */
  scale?: number;
  at?: Pose['at'];
  /** Where it comes from and where it goes, in so far as it is not as usual. */
  from?: Pose;
  to?: Pose;
  /** It goes back to where it came from. */
  returns?: boolean;
  /** It comes and goes in its own proportions, beside its own place, not beside the usual one. */
  apart?: boolean;
  /** The sheet's name, where a script asks for it. */
  name?: string;
  /** Pops up again and again until its container moves on, instead of stopping. */
  repeats?: boolean;
  /** What stands behind the sheet all the time. */
  behind?: readonly Layer[];
}

/**
 * One spoken line that pops up beside the speaker: the bubble grows out of its tail, stays while
 * she talks, and shrinks away.
 *
 *     kirro_text_normal_01: popper({ sheet: 'texb_teacher', line: 3, frames: 130, wait: 9, scale: 1.2 }),
 *
 * It stands on the frame of a container that also shows the clip which speaks, so both start
 * together. A line that its sheet stores mirrored must be placed mirrored: by the container, or by
 * the scene that mirrors the container.
 */
export function popper(p: Popper): SymbolData {
  const { wait = 0, grows = 5, shrinks = 4, at = USUAL, scale = 1, name, behind = [] } = p;
  const last = p.frames - 1;
  const { start, end } = p.apart ? small(at, scale) : small(USUAL, 1);
  const first: Pose = { pivot: TAIL, ...start, ...p.from, alpha: 0 };
  const open: Pose = { at, scale, pivot: TAIL, alpha: 1 };
  return {
    frames: p.frames,
    layers: [
      ...behind,
      {
        child: p.sheet,
        ...(name !== undefined && { name }),
        ...(p.line !== undefined && { frame: p.line }),
        on: [wait, last],
        ...first,
        keys: {
          [wait]: first,
          [wait + grows]: open,
          ...(p.next && { [p.next[0]]: { frame: p.next[1] } }),
          [last - shrinks]: open,
          [last]: p.returns ? first : { ...end, ...p.to, alpha: 0 },
        },
      },
    ],
    ...(!p.repeats && { scripts: { [last]: (clip) => clip.stop() } }),
  };
}

/** The lines of one sheet. */
export const poppers = (
  sheet: string,
  rows: Readonly<Record<string, Omit<Popper, 'sheet'>>>,
): Symbols =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, popper({ sheet, ...row })]));
