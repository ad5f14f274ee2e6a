import { mix } from '../../characters/geometry.ts';
import { cues, inTurn, plays, reveals, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Key, Layer } from '../../stage/symbol.ts';

const SIZE = 0.242;
/** By its stalk: where a plum is, how it is tilted, and how large it looks. */
type Lying = readonly [x: number, y: number, tilt: number, size?: number];

const lying = ([x, y, tilt, size = SIZE]: Lying): Key => ({
  at: [x, y],
  skew: [tilt, 180 + tilt],
  scale: size,
});

/** Poked off the bough it flies aside, so that it misses Pimbo's head; then it bounces, and lies still. */
interface Fall {
  /** The frames on which it comes off, lands, and lies. */
  on: readonly [off: number, lands: number, lies: number];
  lands: Lying;
  lies: Lying;
}

/** A key on each frame of an arc, so many points high. Its way aside is slowed by the air. */
function arc(
  [x, y, tilt, size = SIZE]: Lying,
  [toX, toY, toTilt, toSize = SIZE]: Lying,
  [first, last]: readonly [number, number],
  height: number,
) {
  const keys: Record<number, Key> = {};
  for (let frame = first; frame <= last; frame++) {
    const t = (frame - first) / (last - first);
    const aside = t * (2 - t);
    keys[frame] = lying([
      mix(x, toX, aside),
      mix(y, toY, t * t) - 4 * height * t * (1 - t),
      mix(tilt, toTilt, aside),
      mix(size, toSize, aside),
    ]);
  }
  return keys;
}

/** From back to front. The left two bounce off the roots of the tree, the others fall between the girls. */
const PLUMS: readonly { hangs: Lying; swings: number; falls: Fall }[] = [
  {
    hangs: [-3.6, -4.7, 2.1],
    swings: -1.4,
    falls: { on: [5, 20, 28], lands: [-64, 172, -60], lies: [-24.8, 186.6, -44.7, 0.27] },
  },
  {
    hangs: [5.2, -14.4, 0],
    swings: -8.9,
    falls: { on: [3, 17, 25], lands: [25, 170, 30], lies: [-0.3, 166.7, 2.1] },
  },
  {
    hangs: [17.2, -10.4, -4.7],
    swings: 6.5,
    falls: { on: [0, 14, 21], lands: [26, 176, 20], lies: [32.8, 180.8, 35.9] },
  },
  {
    hangs: [-18.9, -8, -6.7],
    swings: 3.8,
    falls: { on: [2, 16, 23], lands: [-64, 176, -70], lies: [-47.3, 180.6, -36.6] },
  },
];

const plum = (hangs: Lying, keys: NonNullable<Layer['keys']>): Layer => ({
  child: 'plum',
  pivot: [0, -45.5],
  ...lying(hangs),
  keys,
});

const shadow = (x: number, y: number): Layer => ({
  child: 'shadoqw',
  at: [x, y],
  scale: [0.177, 0.271],
});

export const plums: Symbols = {
  /** On the tree, then falling. */
  fruitsfallall: {
    frames: 2,
    layers: [
      { child: 'fruitsmove', name: 'fruits2', on: 0 },
      { child: 'fruitsfalldown', on: 1 },
    ],
    scripts: { 0: stoppedAsOne },
  },
  /** Still until Kirro pokes them; then they swing on. */
  fruitsmove: {
    layers: PLUMS.map(({ hangs, swings }) => {
      const [x, y] = hangs;
      return plum(hangs, { 6: lying([x, y, swings]), 12: 'rest' });
    }),
    scripts: { 0: stops, 12: (clip) => clip.playFrom(1) },
  },
  fruitsfalldown: {
    layers: [
      {
        child: 'mapshadow',
        on: [17, 29],
        at: [-7, 194],
        pivot: [39.4, 12.1],
        alpha: 0,
        keys: { 17: {}, 29: { alpha: 1 } },
      },
      ...PLUMS.map(({ hangs, falls: { on, lands, lies } }) =>
        plum(hangs, {
          ...arc(hangs, lands, [on[0], on[1]], 6),
          ...arc(lands, lies, [on[1], on[2]], 22),
        }),
      ),
    ],
    scripts: {
      17: inTurn(plays('fruitDropSND', 'fruitDropSound'), sends('pimbo5', 'normal')),
      29: inTurn(stops, cues('plumFelt')),
    },
  },
  /**
   * From Kirro's raised hand it drops between the girls, and tips over to where it lay. There the
   * scene's takes over.
   */
  tossedTwig: {
    layers: [
      {
        child: '_300a',
        on: [1, 17],
        pivot: [187, 75],
        keys: {
          1: { at: [74, -184], turn: -114, scale: 0.21 },
          3: { at: [92, -162], turn: -90 },
          6: { at: [96, -76], turn: -88, scale: 0.2, ease: -0.4 },
          13: { at: [3, -2], turn: 3, scale: 0.189, ease: 0.5 },
          15: { at: [2, -6], turn: -4, ease: 1 },
          18: { at: [0, 0], turn: 0, ease: -1 },
        },
      },
    ],
    scripts: { 0: stops, 18: inTurn(stops, reveals('twig')) },
  },
  mapshadow: still(shadow(45.4, 2.6), shadow(30.3, 21.6), shadow(72, 15), shadow(6.8, 15)),
};
