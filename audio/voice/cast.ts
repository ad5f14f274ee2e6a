import type { Speaker } from './take.ts';

/** Told apart with eyes shut: quick and bright, calm and lower, low and warm. */
export const cast: Record<string, Speaker> = {
  pimbo: {
    reader: 'slt',
    pitch: 262,
    swing: 1.3,
    size: 1.2,
    brightness: 3,
    breath: 0.04,
    clarity: 1.1,
    drawl: 0.15,
  },
  kirro: {
    reader: 'slt',
    pitch: 212,
    swing: 0.95,
    size: 1.08,
    brightness: 1.6,
    breath: 0.05,
    clarity: 1.2,
    drawl: 0.2,
  },
  farmer: {
    reader: 'rms',
    pitch: 108,
    swing: 1,
    size: 0.95,
    brightness: -0.5,
    breath: 0.05,
    clarity: 1.2,
    drawl: 0.2,
  },
};
