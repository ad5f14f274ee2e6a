import type { SymbolData } from '../../stage/symbol.ts';

/**
 * A slow loop of `frames` frames that moves on every second tick only: nobody sees it, and large
 * things that take turns (`turn` 0 and 1) are never painted anew in the same tick.
 */
export function onTwos(child: string, frames: number, turn: 0 | 1): SymbolData {
  const moves = Array.from({ length: frames }, (_, i) => 2 * i + turn);
  const keys = Object.fromEntries(moves.map((on) => [on, { frame: on % frames }]));
  // Twice round, so that a loop of odd length keeps its turn.
  return { frames: 2 * frames, layers: [{ child, frame: turn === 0 ? 0 : frames - 1, keys }] };
}
