import type { Layer, Pose, SymbolData } from '../stage/symbol.ts';

type Place = Pick<Pose, 'at' | 'scale' | 'pivot'>;

/** The point of every sheet, just off its bubble's tail, from which a line unfolds. */
const TAIL = [-109, 59.4] as const;
const START: Place = { at: [-53, 28.2], scale: [0.173, 0.221], pivot: TAIL };
const FULL: Place = { at: [-75.8, 46], scale: 1, pivot: TAIL };
const END: Place = { at: [-75.8, 45.9], scale: [0.24, 0.26], pivot: [-108.9, 59.4] };

export interface Popper extends Place {
  sheet: string;
  /** The sheet's frame with the line. Left out: the sheet runs by itself and chooses. */
  line?: number;
  /** A second line takes the place of the first in the open bubble: from which frame, and which. */
  then?: readonly [frame: number, line: number];
  /** Length of the popper. The bubble is gone on the last frame. */
  frames: number;
  /** The frame on which the bubble begins to grow; nothing is there before. */
  wait?: number;
  /** How many frames it takes to grow and to shrink. */
  grows?: number;
  shrinks?: number;
  /** Where the bubble comes from and goes to, in so far as it differs from the others. */
  from?: Place;
  to?: Place;
  /** Frames that show the sheet, if not all from `wait` on. */
  on?: Layer['on'];
  /** `[180, 0]` holds the sheet upside down. */
  skew?: Pose['skew'];
  /** The sheet's name, where a script asks for it. */
  name?: string;
  /** Pops up again and again until its container moves on, instead of stopping. */
  repeats?: boolean;
  /** What stands behind the sheet all the time. */
  behind?: readonly Layer[];
}

/**
 * One spoken line that pops up beside the speaker: the bubble grows out of its tail, stays while
 * she talks, and shrinks away. `at`, `scale` and `pivot` are those of the open bubble.
 *
 *     kirro_text_normal_01: popper({ sheet: 'texb_teacher', line: 3, frames: 130, wait: 9, scale: 1.2 }),
 *
 * It stands on the frame of a container that also shows the clip which speaks, so both start
 * together. A sheet's line that is stored mirrored needs a mirrored popper or container.
 */
export function popper(p: Popper): SymbolData {
  const { wait = 0, grows = 5, shrinks = 4, skew, name, behind = [] } = p;
  const last = p.frames - 1;
  const start: Place = { ...START, ...p.from };
  const full: Place = {
    at: p.at ?? FULL.at,
    scale: p.scale ?? FULL.scale,
    pivot: p.pivot ?? FULL.pivot,
  } as Place;
  return {
    frames: p.frames,
    layers: [
      ...behind,
      {
        child: p.sheet,
        ...(name !== undefined && { name }),
        ...(p.line !== undefined && { frame: p.line }),
        ...(skew && { skew }),
        on: p.on ?? [wait, last],
        ...start,
        alpha: 0,
        keys: {
          ...(wait > 0 && { [wait]: 'rest' }),
          [wait + grows]: { ...full, alpha: 1 },
          ...(p.then && { [p.then[0]]: { frame: p.then[1] } }),
          [last - shrinks]: { ...full, alpha: 1 },
          [last]: { ...END, ...p.to, alpha: 0 },
        },
      },
    ],
    ...(!p.repeats && { scripts: { [last]: (clip) => clip.stop() } }),
  };
}
