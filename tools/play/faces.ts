import type { Clip } from '../../src/stage/clip.ts';
import type { Game } from './senses.ts';

/** A look that lasts for fewer ticks is a twitch, and no mood. */
const SHORTEST = 16;

/**
 * The frowning lips and brows with which a child minds the other, seen or not. Nothing else in her
 * is `hidden` and has no name; in an eye, the brow is the last of these.
 */
function frownsIn(clip: Clip): Clip[] {
  if (!clip.visible) return [];
  const frown = clip.children.findLast(({ layer }) => layer?.hidden && !layer.name);
  return [...(frown ? [frown] : []), ...clip.children.flatMap(frownsIn)];
}

/** Tells where a child minds the other for no more than a moment, though no press has cut it short. */
export function faceWatch({ state }: Game): (isPressed: boolean) => string | undefined {
  /** For how many ticks each frown has been seen, in whichever clip she is. */
  let seen = new Map<string, number>();
  return (isPressed) => {
    const before = seen;
    seen = new Map();
    let fault: string | undefined;
    for (const child of [state.currentBaby, state.currentKirro]) {
      for (const { symbol, visible, container } of child ? frownsIn(child) : []) {
        const ticks = before.get(symbol) ?? 0;
        const isShort = ticks > 0 && ticks < SHORTEST && !isPressed;
        if (visible) seen.set(symbol, ticks > 0 && isPressed ? SHORTEST : ticks + 1);
        else if (isShort) fault = `${container.path} frowned for ${ticks} ticks only`;
      }
    }
    return fault;
  };
}
