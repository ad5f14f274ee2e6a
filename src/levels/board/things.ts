/*
 * One table describes the twelve things, and two symbols are made from each entry: the thing over
 * its shadow, and a copy without shadow for the pointer. The poses for box and drawer travel with
 * the entry, so that every place showing a thing draws on the same data. `thingLabels` numbers the
 * entries from 1 but counts frames from `from`: with `from` at 1 the first label gets frame 1 and
 * the twelfth frame 12. The scene and the story number their own lists by the same order.
 */
import type { Symbols } from '../../library/library.ts';
import type { PictureId } from '../../library/places.ts';
import { asOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/**
 * The twelve things to collect, `Dobj1` to `Dobj12` in this order. They lie in boxes and on the
 * drawer's tiles with their shadow, hang on the pointer without it, and fly out of the basket.
 */
interface Thing {
  /** The thing with its shadow; on the pointer it is this name with `copy`. */
  symbol: string;
  /** From back to front. */
  art: readonly Layer[];
  /**
   * The scale is 0.5 when left out; only the pine cone's shadow gives its own, 0.25.
   */
  shadow: readonly [picture: PictureId, x: number, y: number, scale?: number];
  /** How it is held on the pointer, where that is not how it lies. */
  carried?: Pose;
  /**
   * Unlike `carried`, this pose and the next are needed for each thing. The lotus gives its pivot
   * in both, because its middle is not at its origin.
   */
  inBox: Pose;
  inDrawer: Pose;
}

/**
 * `more` is spread last and wins over the usual scale: the pine cone gets 0.607 instead of 0.25.
 */
const lying = (child: string, x: number, y: number, more: Pose = {}): readonly Layer[] => [
  { child, at: [x, y], scale: 0.25, ...more },
];

const PLUM = { child: 'plum', ...mirrored } as const;
/**
 * The plum is the one thing made of several layers, and the later ones lie in front.
 */
export const PLUMS = [
  { ...PLUM, at: [-0.4, -6.6], scale: 0.323 },
  { ...PLUM, at: [11.8, 0.9], scale: 0.252 },
  { ...PLUM, at: [-13.7, -0.6], scale: 0.323 },
  { ...PLUM, at: [-0.4, 8.4], scale: 0.323 },
] as const satisfies readonly Layer[];

/** The middle of the lotus lies beside its origin. */
const LOTUS = [6.5, 3.7] as const;

/**
 * The position is the thing's number, so a new entry in the middle would shift all those after it,
 * and with them the waiting places in the scene and the voices in the story. The ninth entry is
 * the plum, whatever its symbol is called.
 */
export const THINGS: readonly Thing[] = [
  {
    symbol: 'pine_001',
    art: lying('pine', 15, 13.8, { scale: 0.607, turn: -54, pivot: [-4, 33.5] }),
    shadow: ['Bitmap61', -18.3, -12.7, 0.25],
    inBox: { at: [-1, -1.6] },
    inDrawer: { at: [-0.1, -3.4], scale: 1.323 },
  },
  {
    symbol: 'mapple_001',
    art: lying('_592a', -21.8, -21.8),
    shadow: ['Bitmap62', -22.5, -16.4],
    carried: { at: [-21.6, -22.1] },
    inBox: { at: [0.5, -1.7] },
    inDrawer: { at: [1.1, -3.6], scale: 1.323 },
  },
  {
    symbol: 'twig_0001',
    art: lying('_593a', -19.6, -27, { scale: 0.166 }),
    shadow: ['Bitmap63', -18.1, -22.4],
    carried: { at: [-20, -27.2], scale: 0.17 },
    inBox: { at: [-0.1, 5], turn: 9 },
    inDrawer: { at: [-0.1, 0.6], scale: 1.102 },
  },
  {
    symbol: 'mapleseed_001',
    art: lying('_594a', -24.6, -18.9),
    shadow: ['Bitmap64', -22.9, -15.8],
    carried: { at: [-24.4, -18.9] },
    inBox: { at: [0.1, 2.2] },
    inDrawer: { at: [0.8, -0.3], scale: 1.125 },
  },
  {
    symbol: 'sunflower_001',
    art: lying('_595a', -22.7, -26.5),
    shadow: ['Bitmap65', -19.6, -24.6],
    carried: { at: [-17.3, -31.8] },
    inBox: { at: [-3.3, 6.1] },
    inDrawer: { at: [-2.2, 3.1], scale: 1.125 },
  },
  {
    symbol: 'irisflower_001',
    art: lying('_596a', -21.6, -22.7),
    shadow: ['Bitmap66', -21.5, -21.2],
    carried: { at: [-21.4, -23] },
    inBox: { at: [-0.6, 2.8] },
    inDrawer: { at: [0.1, 0.3], scale: 1.102 },
  },
  {
    symbol: 'tulip_001',
    art: lying('_597a', -25.4, -18.8, { turn: -30.7 }),
    shadow: ['Bitmap67', -18.4, -21.5],
    carried: { at: [-8.8, -33], turn: 0 },
    inBox: { at: [0.1, 2.2] },
    inDrawer: { at: [0.8, -0.2], scale: 1.102 },
  },
  {
    symbol: 'daffodilsflower_001',
    art: lying('_598a', -17.7, -25.5),
    shadow: ['Bitmap68', -17.7, -23.8],
    carried: { at: [-17.8, -29.6] },
    inBox: { at: [2.3, 0.8] },
    inDrawer: { at: [2.6, -1.4], scale: 1.102 },
  },
  {
    symbol: 'thistleflower_001',
    art: PLUMS,
    shadow: ['Bitmap69', -25.3, -8.6],
    inBox: { at: [1.5, 2.4] },
    inDrawer: { at: [2, -0.1], scale: 1.102 },
  },
  {
    symbol: 'lotus_001',
    art: lying('_599a', -25.1, -23.6),
    shadow: ['Bitmap70', -24.3, -20.6],
    inBox: { at: [8.1, 6], pivot: LOTUS },
    inDrawer: { at: [7.5, 3], pivot: LOTUS, scale: 1.102 },
  },
  {
    symbol: 'pebbles_001',
    art: lying('dffffffff', -17, -21, { scale: 0.2 }),
    shadow: ['Bitmap71', -15, -18.7],
    inBox: { at: [0.8, 1.3] },
    inDrawer: { at: [1.3, -1], scale: 1.213 },
  },
  {
    symbol: 'shells_0001',
    art: lying('_294a', -23.9, -15.1, { turn: -14.2 }),
    shadow: ['Bitmap72', -20.6, -17.4],
    carried: { at: [-23.5, -15.7], turn: -13.2 },
    inBox: { at: [-0.6, 2.3] },
    inDrawer: { at: [0.1, -0.1], scale: 1.213 },
  },
];

/** One frame for each thing, under its label. */
export const thingLabels = (label: (n: number) => string, from = 0): Record<string, number> =>
  Object.fromEntries(THINGS.map((_, i) => [label(i + 1), from + i]));

/**
 * `asOne` runs at frame 0, so it applies from the first frame on, to the shadowed thing and to its
 * copy alike.
 */
const whole = (layers: readonly Layer[]): SymbolData => ({
  graphic: true,
  layers,
  scripts: { 0: asOne },
});

/**
 * The entry `pine_001` yields `pine_001` and `pine_001copy`; the scene builds the second name in
 * the same way.
 */
export const things: Symbols = Object.fromEntries(
  THINGS.flatMap(({ symbol, art, shadow, carried = {} }) => {
    const [picture, x, y, scale = 0.5] = shadow;
    // The shadow goes first to lie behind. The carried pose is laid over every layer of the art,
    // which suits a single picture; the four plums have none, as one shared `at` would stack them
    // on each other.
    return [
      [symbol, whole([{ child: picture, at: [x, y], scale }, ...art])],
      [`${symbol}copy`, whole(art.map((layer) => ({ ...layer, ...carried })))],
    ];
  }),
);
