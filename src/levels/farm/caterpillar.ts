import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';

/** The middle of the eggs in the clip in which they hatch. */
export const EGGS = [14.6, -49.7] as const;
const MIDDLE = [20.5, 17.3] as const;

export const caterpillar: Symbols = {
  catwalk: still(picture('_497a', 0.25, 7, 1.4), picture('_496a', 0.25, 0, -0.1)),
  /** One step: it draws its tail up and stretches again. */
  catteripllerbrith: {
    layers: [
      {
        child: 'catwalk',
        at: MIDDLE,
        pivot: [20.5, 29.6],
        keys: { 6: { scale: [1, 0.63], skew: [-22.6, 0] }, 12: 'rest' },
      },
    ],
  },
  /** The eggs rock and melt away; the caterpillar crawls up the big leaf and grows as it goes. */
  catterpillerwntry: {
    layers: [
      {
        child: 'catteripllerbrith',
        mode: 'step',
        frame: 0,
        at: EGGS,
        scale: 0.36,
        turn: 64.7,
        pivot: MIDDLE,
        alpha: 0,
        keys: {
          11: { at: [15, -54], alpha: 1, frame: 0, ease: 1 },
          36: { at: [71, -76], scale: 0.55, turn: 41.4, frame: 0 },
          61: { at: [98, -83], scale: [0.94, 0.99], turn: 44.9, mode: 'held', frame: 0 },
        },
      },
      {
        child: 'bt',
        on: [0, 11],
        at: [EGGS[0], EGGS[1] + 14],
        pivot: [0, 14],
        keys: {
          2: { turn: -9 },
          4: { turn: 9, scale: [1.1, 0.9] },
          6: { turn: -6, scale: [0.96, 1.14], alpha: 0.85 },
          11: { turn: 0, scale: 1.25, alpha: 0 },
        },
      },
    ],
    scripts: {
      0: stops,
      11: (clip) => {
        clip.scene.find('pimbo4')?.goTo('surprised2');
        clip.scene.find('kirro2')?.goTo('lookAtButterfly');
      },
      61: stops,
    },
  },
  catterpllerall: {
    graphic: true,
    layers: [{ child: 'catterpillerwntry', name: 'cater2' }],
    scripts: { 0: stops },
  },
};
