import type { Layer } from '../stage/symbol.ts';

/** An open bubble that some lines have behind them from the start. */
export const bubble: Layer = { child: '_143a', at: [-68, -90.2], scale: 0.302 };

/** The same as a lilac cloud. */
export const cloud: Layer = {
  child: {
    outlines: [
      {
        path: 'M-34 8C-58 8 -68 -10 -58 -26C-72 -42 -54 -64 -34 -60C-28 -82 6 -90 22 -76C40 -94 76 -92 86 -76C106 -88 138 -78 138 -58C162 -54 166 -26 148 -16C152 4 122 16 106 6C92 22 58 22 48 8C34 22 2 22 -8 8C-14 12 -22 12 -28 10C-38 20 -50 26 -64 26C-52 22 -42 16 -34 8Z',
        fill: {
          from: [43, -22, 0, 43, -22, 150],
          stops: [
            [0.082, '#DAB6FF'],
            [1, '#BD54F0'],
          ],
        },
        stroke: '#FFFFFF',
        width: 4,
      },
    ],
  },
};
