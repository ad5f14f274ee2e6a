import { mirrored } from '../library/wrap.ts';
import type { Layer, SymbolData } from '../stage/symbol.ts';
import { lettering } from './lettering.ts';

/** Where the paper of each bubble has its middle, in its own points. */
const MIDDLE = { textbox: [-1, -11], _337a: [307, 125] } as const;

/** A line in its bubble, in the sheet's points. */
export interface Setting {
  /** Height of a small letter. */
  size: number;
  /** From one baseline to the next. */
  pitch?: number;
  /** The bubble's place and scale. A negative scale turns it over. */
  bubble: readonly [x: number, y: number, scaleX: number, scaleY: number];
  /** Another picture than the usual bubble. */
  picture?: keyof typeof MIDDLE;
}

interface Sheet<Frame extends number> {
  frames: number;
  words: Readonly<Record<Frame, string>>;
  settings: Readonly<Record<NoInfer<Frame>, Setting>>;
  /**
   * Lines that stand in the sheet as in a mirror, since the game mirrors whoever says them; and
   * such as stand on their heads.
   */
  mirrored?: readonly NoInfer<Frame>[];
  upsideDown?: readonly NoInfer<Frame>[];
}

/**
 * What somebody says in the course of the game: one line with its bubble on a frame. A sheet is
 * never played; a popper holds it on the frame of its line.
 */
export function sheet<Frame extends number>(s: Sheet<Frame>): SymbolData {
  const layers = (Object.keys(s.words).map(Number) as Frame[]).flatMap((frame): Layer[] => {
    const { size, pitch = 0, bubble, picture = 'textbox' } = s.settings[frame];
    const [x, y, scaleX, scaleY] = bubble;
    const [middleX, middleY] = MIDDLE[picture];
    return [
      {
        child: picture,
        on: frame,
        at: [x, y],
        scale: [Math.abs(scaleX), Math.abs(scaleY)],
        skew: [scaleY < 0 ? 180 : 0, scaleX < 0 ? 180 : 0],
      },
      {
        ...lettering(s.words[frame], { size, pitch }),
        on: frame,
        at: [x + scaleX * middleX, y + scaleY * middleY],
        ...(s.mirrored?.includes(frame) && mirrored),
        ...(s.upsideDown?.includes(frame) && { turn: 180 }),
      },
    ];
  });
  return { frames: s.frames, layers };
}
