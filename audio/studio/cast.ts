import type { Reader } from './read.ts';

/** Told apart with eyes shut: quick and bright, calm and lower, low and warm. */
export const cast: Record<string, Reader> = {
  pimbo: { voice: 'af_nova', size: 1.12, pitch: 285, swing: 1.15, ease: 6 },
  kirro: { voice: 'af_kore', size: 1.07, pitch: 238, swing: 1.05, ease: 6 },
  farmer: { voice: 'am_fenrir', size: 0.97, pitch: 110, swing: 1.1, ease: 0 },
};
