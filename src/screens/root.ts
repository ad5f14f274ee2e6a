import { resetGame } from '../controller/state.ts';
import type { Symbols } from '../library/library.ts';

export const root: Symbols = {
  /** Holds the screen or level that is on, and shows nothing itself. Its first tick sets up the story. */
  Tandrel: {
    frames: 1,
    scripts: {
      0: (clip) => {
        clip.stop();
        resetGame();
      },
    },
  },
};
