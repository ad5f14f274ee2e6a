import type { Speaker } from './take.ts';

/** Told apart with eyes shut: quick and bright, calm and lower, low and warm. */
export const cast: Record<string, Speaker> = {
  pimbo: { reader: 'slt', pitch: 300, swing: 1.3, size: 1.24, brightness: 3, breath: 0.04 },
  kirro: { reader: 'slt', pitch: 255, swing: 0.95, size: 1.12, brightness: 1.6, breath: 0.12 },
  farmer: { reader: 'rms', pitch: 108, swing: 1, size: 0.95, brightness: -0.5, breath: 0.05 },
};
