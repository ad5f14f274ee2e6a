import type { Clip } from '../../src/stage/clip.ts';
import { type Game, listenTo, seenIn } from './senses.ts';

/** For each caption, by sheet and frame (`texb_2ndlevel 3`), the voices that say it. */
export type Voices = Record<string, string[]>;

/** A bubble has opened and its voice has begun, whichever came first, after so many ticks. */
const BOTH_BEGUN = 20;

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
    const seen = seenIn(lib, scene, sheets).map(({ symbol, frame }) => `${symbol} ${frame}`);
    read = new Map(seen.map((caption) => [caption, (read.get(caption) ?? 0) + 1]));
    const wrong = seen.find(
      (caption) => read.get(caption) === BOTH_BEGUN && !voices[caption]?.includes(said),
    );
    return wrong && `the bubble shows ${wrong}, and what is heard is ${said}`;
  };
}
