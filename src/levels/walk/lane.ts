import { cues, joined, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { walkingPair } from '../shared/walking-pair.ts';

/** The two children walk side by side. */
export const lane: Symbols = {
  /** Down the lane from home, to where the containers take over. */
  bothtogthercome: {
    frames: 121,
    layers: walkingPair({
      until: 119,
      called: 'baby',
      pimbo: [
        [31.3, 74, 0.2],
        [56.4, 185.6, 0.55],
      ],
      kirro: [
        [70.9, 68.5, 0.352],
        [180.3, 168.2, 0.97],
      ],
    }),
    scripts: joined({ 0: stops, 118: [stops, cues('bothComeToPlace')] }),
  },
  /** And on, past us. */
  bothtogthergo: {
    frames: 40,
    layers: walkingPair({
      until: 38,
      called: 'pimbo',
      pimbo: [
        [54.8, 185.3, 0.555],
        [46.8, 291, 0.7],
      ],
      kirro: [
        [178.2, 170.3, 0.974],
        [196, 286, 1.15],
      ],
    }),
    scripts: joined({ 0: stops, 37: [stops, cues('addNextStep')] }),
  },
};
