import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Key, Layer, Pose, SymbolData } from '../../stage/symbol.ts';
import { type Blink, blinking, type Eye, steps } from './eye.ts';
import { EYES } from './places.ts';

/** Both eyes of the front view as one clip. One pass is one blink. */

type Point = readonly [x: number, y: number];
type Two<T> = readonly [left: T, right: T];

/** How the eyes are drawn: in all moods but two, and when she is tense or cries. */
interface Art {
  lids: readonly (readonly [socket: string, left: Point, right: Point])[];
  ball: string;
  /** The right one is the left one's mirror image; these two aren't. */
  isBallTurned: boolean;
  brow: string;
  brows: Two<Point>;
  rightBrow: Pose;
  opening: Eye['opening'];
}

const PLAIN: Art = {
  lids: [
    ['EyeBack1', [-30.6, 4.3], [24.3, 4.3]],
    ['EyeBack2', [-30.1, 4.4], [23.7, 4.2]],
    ['EyeBack3', [-30, 4.5], [23.8, 4.5]],
  ],
  ball: 'EyeBall',
  isBallTurned: true,
  brow: 'Eyebrow',
  brows: [
    [-29.4, -21.9],
    [22.8, -21.9],
  ],
  rightBrow: mirrored,
  opening: 'plain',
};

const TENSE: Art = {
  lids: [
    ['Symbol__G1', [-33, 0.5], [26.7, 0.3]],
    ['Symbol__G2', [-33.1, 0.6], [26.5, 0.4]],
    ['Symbol__G3', [-33.3, 0.7], [26.9, 1]],
  ],
  ball: 'Symbol__G4',
  isBallTurned: false,
  brow: 'Symbol3_1',
  brows: [
    [-28.9, -19.4],
    [24.6, -18.5],
  ],
  rightBrow: { scale: [1.071, 1], skew: [-7.3, 172.7] },
  opening: 'tense',
};

interface Eyes {
  frames: number;
  blink: Blink;
  /** Where the eyeballs stand from a frame on: x of the left, x of the right one, y of both. */
  looks: Readonly<
    Record<number, readonly [left: number, right: number, y: number, leftY?: number]>
  >;
  /** A key to which the eyeballs glide; to the others they jump. */
  glide?: number;
  /** How far the brows follow the lids, half shut and shut. */
  brows: readonly [half: number, shut: number];
  art?: Art;
  more?: readonly Layer[];
}

function twoEyes(eyes: Eyes): SymbolData {
  const { frames, blink, looks, glide, brows, art = PLAIN, more = [] } = eyes;
  const side = (i: 0 | 1): Layer[] => {
    const turned = i === 1 ? mirrored : {};
    const balls = Object.entries(looks).map(
      ([frame, [left, right, y, leftY = y]]): [string, Key] => [
        frame,
        {
          at: i === 0 ? [left, leftY] : [right, y],
          ...(Number(frame) === glide && { cut: false }),
        },
      ],
    );
    const [x, y] = art.brows[i];
    const [open, half, shut] = art.lids.map(
      ([child, ...at]): Layer => ({ child, at: at[i], ...turned }),
    ) as [Layer, Layer, Layer];
    return blinking(
      {
        side: i === 0 ? 'left' : 'right',
        lids: [open, half, shut],
        pupil: {
          child: art.ball,
          ...(art.isBallTurned && turned),
          keys: steps(Object.fromEntries(balls)),
        },
        brow: {
          child: art.brow,
          at: [x, y],
          ...(i === 1 && art.rightBrow),
          keys: steps({
            [blink[0]]: { at: [x, y + brows[0]] },
            [blink[1]]: { at: [x, y + brows[1]] },
            [blink[2]]: { at: [x, y] },
          }),
        },
        opening: art.opening,
        clip: EYES,
        outline: i === 1 ? { at: [-0.2, 0], ...mirrored } : {},
      },
      blink,
      frames,
    );
  };
  return { frames, layers: [...side(0), ...side(1), ...more] };
}

const SLOW = { frames: 40, blink: [4, 7, 10], brows: [1.8, 4.2] } as const;
const QUICK = { frames: 25, blink: [2, 4, 6], brows: [0.5, 0.2] } as const;

const tear = (x: number, y: number, turned: Pose = {}): Layer => ({
  child: 'teardrop',
  at: [x, y],
  scale: 0.57,
  ...turned,
});

export const frontEyes: Symbols = {
  Pimbo1Eyefrontblink: twoEyes({ ...SLOW, brows: [0.5, 1], looks: { 0: [-27.9, 21.5, 9.2] } }),
  Eyefrontblink: twoEyes({ ...SLOW, looks: { 0: [-27.9, 21.5, 9.2] } }),
  Pimbo1Eyedownside: twoEyes({ ...SLOW, looks: { 0: [-28.3, 21.1, 12.2] } }),
  Pimbo1Eyedownside_01: twoEyes({ ...SLOW, looks: { 0: [-32.6, 16.8, 10.5] } }),
  Pimbo1Eyedownside_02: twoEyes({ ...SLOW, looks: { 0: [-25.8, 23.6, 12.8] } }),

  Pimbo1Eyesideblink: twoEyes({
    ...QUICK,
    looks: { 0: [-23.9, 25.5, 1.6], 6: [-27.9, 21.5, 9.2] },
  }),
  Pimbo1Eyesideblink_01: twoEyes({ ...QUICK, looks: { 0: [-21.1, 28.3, 8.1] } }),
  /** To the side on which her friend stands. */
  Pimbo1Eyesideblink_kirro: twoEyes({ ...QUICK, looks: { 0: [-21.1, 28.3, 6.3] } }),
  Pimbo1Eyeupblink: twoEyes({ ...QUICK, looks: { 0: [-33.1, 16.3, 1.8] } }),
  Pimbo1Eyeupblinkwatchhereandther: twoEyes({
    ...QUICK,
    frames: 24,
    looks: { 0: [-33.2, 16.2, 1.8], 7: [-33.2, 16.2, 1.8], 15: [-25.2, 24.2, 0.8] },
    glide: 15,
  }),

  /** Watching: a glance to one side, then to the other. */
  Pimbo3st4happy: twoEyes({
    frames: 73,
    blink: [4, 7, 10],
    brows: [0.5, 0.2],
    looks: {
      0: [-27.9, 21.5, 9.2],
      16: [-29.4, 19.2, 9.2],
      19: [-31.9, 17.8, 9.2, 9.4],
      29: [-29.4, 19.2, 9.4],
      32: [-27.9, 21.5, 9.2],
      42: [-25.9, 22.5, 9.2],
      46: [-24.6, 25.4, 9.2],
      57: [-25.9, 22.7, 9.2],
      60: [-27.9, 21.5, 9.2],
    },
  }),
  Pimbo4st4tense: twoEyes({
    frames: 73,
    blink: [4, 6, 10],
    brows: [0.8, 1.2],
    art: TENSE,
    looks: {
      0: [-28.1, 21.6, 9],
      16: [-30.1, 19.6, 9],
      19: [-32.3, 17.4, 9],
      29: [-29.6, 20.1, 9],
      32: [-28.3, 21.4, 9],
      42: [-26.3, 23.4, 9],
      46: [-24.6, 25.1, 9],
      57: [-26.6, 23.1, 9],
      60: [-28.1, 21.6, 9],
    },
  }),
  Pimbo5crysobing: twoEyes({
    frames: 25,
    blink: [4, 6, 10],
    brows: [0.8, 1.1],
    art: TENSE,
    looks: { 0: [-28.1, 21.6, 9] },
    more: [tear(-27.2, 20.5), tear(21.1, 20.4, mirrored)],
  }),

  /** Both open sockets, and both eyeballs, as one piece each. */
  Symbol118: {
    graphic: true,
    layers: [
      { child: 'EyeBack1', at: [-27.4, 0] },
      { child: 'EyeBack1', at: [27.5, 0], ...mirrored },
    ],
  },
  Tween13: {
    layers: [
      { child: 'EyeBall', at: [-24.7, 0] },
      { child: 'EyeBall', at: [24.7, 0], ...mirrored },
    ],
  },
};
