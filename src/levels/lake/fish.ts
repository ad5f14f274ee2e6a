import { afterPasses } from '../../characters/passes.ts';
import { inTurn, plays, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { stopHandle } from '../../sound/handles.ts';
import type { Key, Layer, Script } from '../../stage/symbol.ts';
import { stepsOn } from './steps-on.ts';

const LEFT = 180;
const RIGHT = 0;

/** Where a fish is on a frame, which way it faces from there, and how far its nose points up. */
type Stop = readonly [frame: number, x: number, y: number, faces: 0 | 180, up?: number];

/** Frames of one beat of the tail. */
const BEAT = 7;

/** Under the water they look smaller than they are drawn, and have room to pass each other. */
const DEEP = 0.86;

/** A fish from stop to stop. It wags as it swims, and is seen narrow just before it turns round. */
function swimming(child: string, size: number, stops: readonly [Stop, ...Stop[]]): Layer {
  const [first] = stops[0];
  const [last] = stops.at(-1) as Stop;
  const keys: Record<number, Key> = {};
  for (let frame = first; frame <= last; frame++) {
    const i = stops.findLastIndex(([at]) => at <= frame);
    const [since, x0, y0, faces, up0 = 0] = stops[i] as Stop;
    const [until, x1, y1, willFace, up1 = 0] = stops[i + 1] ?? (stops[i] as Stop);
    const share = (frame - since) / (until - since || 1);
    const between = (from: number, to: number) => from + (to - from) * share;
    const wag = Math.sin((frame / BEAT) * 2 * Math.PI + stops[0][2]);
    const tilt = (between(up0, up1) + wag * 3) * (faces === LEFT ? 1 : -1);
    const isTurning = willFace !== faces && until === frame + 1;
    keys[frame] = {
      at: [between(x0, x1), between(y0, y1)],
      scale: [size * DEEP * (isTurning ? 0.5 : 1 - 0.03 * wag), size * DEEP],
      skew: [tilt, tilt + faces],
      cut: true,
    };
  }
  return { child, on: [first, last], keys };
}

/** Fish in straight lines: size, from, to. */
const crossing = (
  faces: 0 | 180,
  rows: readonly (readonly [number, number, number, number, number])[],
) =>
  rows.map(([size, x0, y0, x1, y1]) =>
    swimming('fis_01', size, [
      [0, x0, y0, faces],
      [19, x1, y1, faces],
    ]),
  );

/** A fish is seen less, the deeper it is: it goes from unseen on one frame to plain on another. */
const fading = (fish: Layer, unseen: number, plain: number): Layer => ({
  ...fish,
  keys: Object.fromEntries(
    Object.entries(fish.keys ?? {}).map(([frame, key]) => [
      frame,
      { ...(key as Key), alpha: Math.min(1, (Number(frame) - unseen) / (plain - unseen)) },
    ]),
  ),
});

/** Swims left to `far`, turns, and comes back as far as `near`. */
const toAndFro = (size: number, x: number, y: number, turn: number, far: number, near: number) =>
  swimming('fis_01', size, [
    [0, x, y, LEFT],
    [turn - 1, far, y, LEFT],
    [turn, far, y, RIGHT],
    [31, near, y, RIGHT],
    [32, x, y, LEFT],
  ]);

/** Rises to the crumbs, opens its mouth there, and goes on nibbling along a round from frame 20. */
const feeding = (size: number, from: Stop, crumb: Stop, rest: Stop, ...round: Stop[]): Layer[] => {
  const [, ...back] = rest;
  return [
    { ...fading(swimming('fis_01', size, [from, crumb]), 0, 6), on: [0, 10] },
    swimming('fis_01eat', size, [crumb, rest, ...round, [69, ...back]]),
  ];
};

const quiet: Script = () => stopHandle('waterMovementSND');

const crumbsEaten: Script = (clip) => {
  const crumbs = clip.scene.find('biscuit');
  if (crumbs) crumbs.visible = false;
};

export const shoalDives: Script = (clip) => clip.scene.find('fish')?.seek('shoal')?.playFrom(1);

const SHOAL = { at: [34.1, 6.1] } as const;
/** With their mouths at the crumbs, and clear of the near bank. */
const RISEN = { at: [34.1, -3] } as const;

export const fish: Symbols = {
  /** Waiting out of sight, swimming, eating, leaving. */
  fishaninme_water: {
    layers: [
      { child: 'fishaninme_fishentry', name: 'fish2', on: 0, ...SHOAL },
      { child: 'shoalAtTheSplash', name: 'shoal', on: 1, ...SHOAL },
      { child: 'fishaninme_fishloopeat', on: 2, ...RISEN },
      { child: 'fishaninme_fishgon', name: 'fish2_1', on: 3, ...RISEN },
    ],
    scripts: { 0: stops },
  },
  /** The first of the six does not stay with the shoal: it sinks out of sight on its way in. */
  fishaninme_fishentry: {
    layers: crossing(LEFT, [
      [1, 203.8, 65.5, 73.8, 73.9],
      [0.6, 314.1, 21.2, -39.5, 52.5],
      [0.8, 352.9, 27.3, 75.3, 35.7],
      [1, 246.1, 21.2, -42.9, 17.9],
      [1, 321.6, 47.7, -101.4, 47.4],
      [1, 276.4, 65.5, 28.4, 57.6],
    ]).map((each, i) => (i === 0 ? fading(each, 19, 12) : each)),
    scripts: {
      0: stops,
      4: plays('waterMovementSND', 'waterMovementSound', true),
      18: quiet,
      19: inTurn(stops, sends('kirro2', 'seeFish'), stepsOn('fish')),
    },
  },
  /** Wherever they are on their round, they dive at the splash, and so can rise for the crumbs. */
  shoalAtTheSplash: {
    layers: [{ child: 'fishaninme_fishloop', keys: { 10: { at: [0, 26], scale: 0.8, alpha: 0 } } }],
    scripts: { 0: stops, 10: stops },
  },
  fishaninme_fishloop: {
    layers: [
      toAndFro(0.6, -39.5, 52.5, 16, -87.7, -46.5),
      toAndFro(0.8, 75.3, 35.7, 12, 23.1, 70.3),
      toAndFro(1, -42.9, 17.9, 15, -104, -49),
      swimming('fis_01', 1, [
        [0, -101.4, 47.4, LEFT],
        [1, -101.4, 47.4, RIGHT],
        [18, -35.3, 39.2, RIGHT],
        [19, -32.9, 39.2, LEFT],
        [32, -101.4, 47.4, LEFT],
      ]),
      toAndFro(1, 28.4, 57.6, 14, -55, 17.4),
    ],
  },
  fishaninme_fishloopeat: {
    labels: { ani1: 20 },
    layers: [
      ...feeding(
        1,
        [0, 59, 93, LEFT, 45],
        [11, 48.2, 71.4, LEFT, 45],
        [20, 41.8, 87, LEFT],
        [43, 3.2, 91.4, LEFT],
        [44, -12.8, 90.2, RIGHT, 1],
        [68, 34.3, 93.3, RIGHT],
      ),
      ...feeding(
        0.6,
        [0, -71.6, 46.8, RIGHT, 30],
        [11, -50, 31.6, RIGHT, 30],
        [20, -53.4, 38.5, RIGHT, 3],
        [44, -53.4, 44.1, RIGHT, 3],
      ),
      ...feeding(
        0.8,
        [0, 43.7, 42.9, LEFT, 41],
        [11, 35, 34.2, LEFT, 41],
        [20, 37.4, 49.4, LEFT],
        [43, -68.6, 59.4, LEFT],
        [44, -68.6, 59.4, RIGHT, 2.6],
        [68, 40.9, 53, RIGHT],
      ),
      ...feeding(
        1,
        [0, -56.2, 66.7, RIGHT, 51.2],
        [11, -47.8, 59.1, RIGHT, 51.2],
        [20, -55.8, 86.7, RIGHT],
        [43, 75.8, 81.1, RIGHT],
        [44, 98.2, 80.7, LEFT],
        [68, -36.2, 92.9, LEFT],
      ),
      ...feeding(
        1,
        [0, -38.4, 91.7, RIGHT, 53.5],
        [11, -16.1, 75.6, RIGHT, 75],
        [20, -24.9, 66, RIGHT, 2.5],
        [43, 2.7, 63.2, RIGHT],
        [44, 19.5, 63.2, LEFT],
        [68, -6.9, 65.6, LEFT],
      ),
      // Rings spread where their mouths break the surface.
      ...(
        [
          [31, 57],
          [-32, 31],
          [16, 26],
          [-9, 53],
        ] as const
      ).map(
        (at): Layer => ({
          child: 'mc_wave',
          at,
          on: [10, 19],
          scale: 0.2,
          keys: { 10: {}, 19: { scale: 0.8, alpha: 0, ease: 1 } },
        }),
      ),
    ],
    scripts: { 11: crumbsEaten, 69: afterPasses(4, 'loopCnt', stepsOn('fish'), { from: 'ani1' }) },
  },
  fis_01eat: {
    layers: [
      picture('fff1', 0.505, 52.5, 0.3, { skew: [45, -135] }),
      {
        child: 'fisheating',
        at: [14.9, 4.5],
        pivot: [-8.6, 2.5],
        turn: 12,
        keys: { 4: { at: [15.5, 5.8], turn: 1.1 }, 8: 'rest' },
      },
      picture('doodol', 0.437, 19, -3.6, { turn: -15 }),
    ],
  },
  /** Each starts where its round of nibbling ends. */
  fishaninme_fishgon: {
    layers: crossing(RIGHT, [
      [1, 41.8, 87, 390.1, 65.5],
      [0.6, -53.4, 38.5, 279.8, 21.2],
      [0.8, 37.4, 49.4, 300, 27.3],
      [1, -55.8, 86.7, 260, 47.7],
      [1, -24.9, 66, 347.7, 21.2],
    ]),
    scripts: { 19: inTurn(stops, quiet) },
  },
};
