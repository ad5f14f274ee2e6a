import { pixelsOf } from '../../src/stage/box.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { extentOf } from '../../src/stage/extent.ts';
import { drawsAt, placeOf } from '../../src/stage/press.ts';
import { type Game, listenTo, seenIn } from './senses.ts';

/** For each caption, by sheet and frame (`texb_2ndlevel 3`), the voices that say it. */
export type Voices = Record<string, string[]>;

/** A bubble has opened and its voice has begun, whichever came first, after so many ticks. */
const BOTH_BEGUN = 20;

/** Where the words of an open bubble run out, and what helps. */
function overflow({ stage, children: [bubble, words] }: Clip): string | undefined {
  const box = words?.timeline.drawing && extentOf(words.timeline.drawing);
  if (!bubble || !box) return undefined;
  const [left, top, right, bottom] = pixelsOf(box, placeOf(words));
  // Pixels that a page has not decoded yet tell nothing.
  if (!drawsAt(bubble, (left + right) / 2, (top + bottom) / 2)) return undefined;
  const corners = [left, right].flatMap((x) => [top, bottom].map((y) => [x, y] as const));
  if (!corners.every(([x, y]) => drawsAt(bubble, x, y)))
    return 'out of their bubble: make it larger in its sheet, or shorten them';
  if (left < 0 || top < 0 || right > stage.width || bottom > stage.height)
    return 'off the stage: move the bubble in the container that says it, or shorten them';
  return undefined;
}

/** Reads along, and tells where the voice says other words than the bubble. */
export function reader({ lib, sounds }: Game, voices: Voices): (scene: Clip) => string | undefined {
  const sheets = [...new Set(Object.keys(voices).map((caption) => caption.split(' ')[0] ?? ''))];
  const speaking = new Set(Object.values(voices).flat());
  const begun = listenTo(sounds);
  let said = 'nobody';
  /** For how many ticks each caption has been seen. */
  let read = new Map<string, number>();
  return (scene) => {
    said = begun().findLast((id) => speaking.has(id)) ?? said;
    const seen = new Map(
      seenIn(lib, scene, sheets).map((clip) => [`${clip.symbol} ${clip.frame}`, clip]),
    );
    read = new Map([...seen.keys()].map((caption) => [caption, (read.get(caption) ?? 0) + 1]));
    for (const [caption, clip] of seen) {
      if (read.get(caption) !== BOTH_BEGUN) continue;
      if (!voices[caption]?.includes(said))
        return `the bubble shows ${caption}, and what is heard is ${said}`;
      const where = overflow(clip);
      if (where) return `the words of ${caption} run ${where}`;
    }
    return undefined;
  };
}
