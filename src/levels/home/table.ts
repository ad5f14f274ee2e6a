import type { Symbols } from '../../library/library.ts';
import type { Layer } from '../../stage/symbol.ts';

export const sheet = (name: string): Layer => ({
  child: 'paperwrite_001',
  name,
  at: [-38.4, -78.6],
  scale: [0.94, 0.958],
  skew: [-16.6, 166.3],
  pivot: [42.8, 32.2],
});

export const table: Symbols = {
  /** With two sheets of paper, one exactly on the other. Kirro writes on the upper one. */
  tabletwe: {
    layers: [
      { child: 'table_001', at: [0, 4.7], pivot: [245.1, 113.1] },
      sheet('paper2'),
      sheet('paper'),
    ],
  },
};
