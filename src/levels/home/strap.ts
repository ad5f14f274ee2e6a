import { mix } from '../../characters/geometry.ts';
import type { Key } from '../../stage/symbol.ts';

/** How a girl holds her camera by its strap on one frame. */
type Hold = readonly [
  frame: number,
  /** Her hands, from the middle and from the top of the clip. */
  apart: number,
  grip: number,
  /** The middle of what runs from hand to hand: it hangs down, or is thrown up over her head. */
  loop: number,
  /** Where the strap is fixed to the camera. */
  lugs: number,
];

interface Strap {
  middle: number;
  /** From the camera's middle to where the strap is fixed. */
  lug: number;
  /** Edge and band, each with its width. */
  colours: readonly (readonly [colour: string, width: number])[];
  lifted: readonly Hold[];
}

/** The strap of a camera that is put on, drawn anew on every frame, since both hands pull at it. */
export function strapOf({ middle, lug, colours, lifted }: Strap) {
  function holdOn(frame: number): readonly number[] {
    const next = lifted.find(([on]) => on >= frame) ?? (lifted.at(-1) as Hold);
    const last = lifted.findLast(([on]) => on <= frame) ?? next;
    const share = next === last ? 0 : (frame - last[0]) / (next[0] - last[0]);
    return last.map((value, i) => mix(value, next[i] as number, share)).slice(1);
  }

  /** The frames on which it lies so, and where it lies among her parts. */
  const drawn =
    (path: (...hold: number[]) => string) =>
    <Place>([first, last]: readonly [number, number], place: Place) =>
      Array.from({ length: last - first + 1 }, (_, i) => {
        const line = path(...holdOn(first + i));
        const outlines = colours.map(([stroke, width]) => ({ path: line, stroke, width }));
        return { ...place, child: { outlines }, at: [middle, 0] as const, on: first + i };
      });

  return {
    /** From the camera to each hand. */
    sides: drawn(
      (apart = 0, grip, _, lugs) =>
        `M${-lug} ${lugs}L${-apart} ${grip}M${lug} ${lugs}L${apart} ${grip}`,
    ),
    /** Where something is that hangs on it, so far below the camera's lugs. */
    hung: (x: number, below: number) => ({
      at: [x, (lifted[0]?.[4] ?? 0) + below] as const,
      keys: Object.fromEntries(
        lifted.map(([on, , , , lugs]): [number, Key] => [on, { at: [x, lugs + below] }]),
      ),
    }),
    /** From hand to hand, round her neck in the end. */
    loop: drawn((apart = 0, grip = 0, loop = 0) => {
      const bend = grip + (loop - grip) / 0.75;
      return `M${-apart} ${grip}C${-apart} ${bend} ${apart} ${bend} ${apart} ${grip}`;
    }),
  };
}
