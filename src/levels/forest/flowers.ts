import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { Key, Layer, Pose } from '../../stage/symbol.ts';

const flower = (rest: Pose, bent: Key): Layer => ({
  child: 'green',
  ...rest,
  keys: { 9: bent, 19: 'rest' },
});

export const flowers: Symbols = {
  /** One pink flower. */
  green: still(
    picture('_512a', 0.5, -54.3, 73),
    {
      child: 'whitecir',
      at: [-8.8, 63.6],
      scale: 1.891,
      alpha: 0.73,
      filter: { area: [-5, -5, 10, 10], blur: 10 },
    },
    { child: 'POM', at: [-0.2, 65.6], scale: 0.267 },
  ),
  /** Four of them, still until the wind comes. */
  petalsanime: {
    layers: [
      flower({ at: [8.9, -116.5] }, { at: [-7.2, -119.4], turn: -3.7 }),
      flower({ at: [-25.5, -80.9], turn: -4.5 }, { at: [-46.1, -82.9], turn: -9.2 }),
      flower(
        { at: [-37.5, 222], turn: -21.7, pivot: [-75.8, 333.4] },
        { at: [-32.1, 221.1], turn: -25.2 },
      ),
      flower(
        { at: [-94, 202.5], turn: 17, pivot: [-83.3, 330.4] },
        { at: [-86.9, 207.2], turn: 11.5 },
      ),
    ],
    scripts: { 0: stops, 19: (clip) => clip.playFrom(1) },
  },

  /** The thistle: still, then swaying. */
  windfl: {
    frames: 2,
    layers: [picture('_514a', 0.5, 0, 14.3, { on: 0 }), { child: 'win_f', on: 1 }],
    scripts: { 0: stops },
  },
  win_f: {
    layers: [
      {
        child: 'tf_',
        at: [87.7, 78.4],
        pivot: [87.7, 78.4],
        keys: { 9: { at: [81.9, 78.4], skew: [-4.3, 0] }, 19: 'rest' },
      },
    ],
  },
};
