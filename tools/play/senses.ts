import type { State } from '../../src/controller/state.ts';
import type { Holds } from '../../src/shell/holds.ts';
import type { SoundLine, SoundLog } from '../../src/sound/log.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { allIn } from '../../src/stage/shown.ts';
import type { Stage } from '../../src/stage/stage.ts';
import type { SymbolSource } from '../../src/stage/symbol.ts';

// Like all that watches, this is also built into a script for the page: it is handed the game.

/** As the page's handle names them. */
export interface Game {
  stage: Stage;
  lib: SymbolSource;
  state: State;
  holds: Holds;
  sounds: SoundLog;
}

/** Who acts in a scene at the moment. */
export const actingIn = ({ state }: Game, scene: Clip) => ({
  H: state.currentBaby,
  A: state.currentKirro,
  M: scene.seek('man') ?? null,
});

export const isSeen = ({ visible, alpha }: Clip) => visible && alpha > 0;

const namesIn = new Map<string, ReadonlySet<string>>();

/** What is seen in a clip of these symbols or pictures. Where none can ever be, it is not searched. */
export function seenIn(lib: SymbolSource, clip: Clip, names: readonly string[]): Clip[] {
  const { symbol } = clip;
  if (!isSeen(clip)) return [];
  if (names.includes(symbol)) return [clip];
  const within = namesIn.get(symbol) ?? new Set(allIn(lib, [symbol]));
  namesIn.set(symbol, within);
  if (!names.some((name) => within.has(name))) return [];
  const seen: Clip[] = [];
  for (const child of clip.children) seen.push(...seenIn(lib, child, names));
  return seen;
}

/** Tells at each call what has begun to sound since the last one. */
export function listenTo(sounds: SoundLog): () => string[] {
  let last: SoundLine | undefined;
  return () => {
    const { lines } = sounds;
    // Whoever else reads the log may have emptied it.
    const news = lines.slice(last ? lines.lastIndexOf(last) + 1 : 0);
    last = lines.at(-1) ?? last;
    return news.flatMap(({ what, id }) => (what === 'stop' ? [] : [id]));
  };
}
