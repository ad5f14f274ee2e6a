import { layersOf } from '../../../characters/figure.ts';
import { AT_HOME } from '../../../characters/pimbo/figure.ts';
import type { Symbols } from '../../../library/library.ts';

export const moods: Symbols = {
  testA: { frames: 2, layers: layersOf(AT_HOME) },
  testB: {
    frames: 2,
    layers: (() => {
      const l = layersOf(AT_HOME);
      return [...l.slice(2, 4), ...l.slice(0, 2), ...l.slice(4)];
    })(),
  },
};
