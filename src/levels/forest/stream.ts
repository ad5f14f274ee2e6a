import type { Point } from '../../characters/geometry.ts';
import type { Symbols } from '../../library/library.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';

/** What moves on the painted stream. Each thing is small and has its own place, so little is repainted. */

const FOAM = '#F4FFFD';

const stroke = (path: string, width: number): Drawing => ({
  outlines: [{ path, stroke: FOAM, width }],
});

const RIPPLE = stroke('M-13-1Q-5 4 5 2M10 1Q13 0 15-2', 2);
const RUSH = stroke('M-10-2V5M-2-5V1M5 0V7M11-4V2', 1.8);

/** It comes up at its origin, is carried by so much, and is gone on its last frame. */
const carriedOff = (child: Drawing, last: number, [x, y]: Point, grows: number): SymbolData => ({
  layers: [
    {
      child,
      alpha: 0,
      keys: {
        [last / 2]: { at: [x / 2, y / 2], scale: (1 + grows) / 2, alpha: 0.95 },
        [last]: { at: [x, y], scale: grows, alpha: 0 },
      },
    },
  ],
});

/** A ripple that is `frame` frames on its way. The nearer, the larger. */
const ripple = (x: number, y: number, scale: number, turn: number, frame: number): Layer => ({
  child: 'streamRipple',
  mode: 'step',
  frame,
  at: [x, y],
  scale,
  turn,
});

export const stream: Symbols = {
  runningWater: {
    frames: 45,
    layers: [
      { child: 'streamRush', mode: 'step', at: [365, 171] },
      { child: 'streamRush', mode: 'step', frame: 7, at: [365, 171], scale: [-1.15, 1] },
      ripple(366, 207, 0.62, -8, 0),
      ripple(346, 240, 0.75, 12, 27),
      ripple(350, 316, 0.95, 14, 12),
      ripple(298, 350, 1.05, 10, 35),
      ripple(276, 408, 1.25, 4, 20),
      ripple(334, 412, 1.25, -14, 4),
    ],
  },
  streamRipple: carriedOff(RIPPLE, 44, [0, 22], 1.25),
  streamRush: carriedOff(RUSH, 14, [0, 15], 1.15),
};
