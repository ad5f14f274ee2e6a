/*
 * Lays out the farm's craft table as the single symbol `Level7`, from the scenery up to the
 * pointing hand and the carried things. The layers are grouped into lists that are spread into it
 * in drawing order. Their names are the contract with the story, whose picks, drops and cues find
 * things by them. Places that children's clips must match are exported.
 */
import type { Symbols } from '../../../library/library.ts';
import { picture } from '../../../library/picture.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';
import { hitPlace, inFront, scenery, waiting } from '../../shared/scene-parts.ts';
import { lying, tableHalf } from '../shared/scenery.ts';
import { PHOTO_MIDDLE } from './stages.ts';

/** How large things are here as a rule. */
const scale = 0.96;

/**
 * Spread into the layer `pimbo1`. The cards, the table halves and `HANDED_OVER` have coordinates
 * of their own and do not follow when this changes.
 */
export const PIMBO = { at: [265.4, 260.4], scale } as const;
/**
 * Kirro stands 318.4 to the right of Pimbo; a photo changes hands at x 400, between the two.
 */
export const KIRRO = { at: [583.8, 275.1], scale } as const;

/** The children's clips draw these too, while they work. */
export const TABLE = {
  kirro: tableHalf('kirro', 409.9, 533.6, scale),
  pimbo: tableHalf('pimbo', 409.9, 533.6, scale),
};
const card = { child: 'cardpaperwithphoto', scale: 0.774 } as const;
/**
 * Carries no name here; the scene adds `pimboCardPaper`, by which the story steps it on, hides it
 * and lets it be picked up.
 */
export const PIMBOS_CARD: Layer = { ...card, at: [327.7, 369.4] };
export const KIRROS_CARD: Layer = { ...card, at: [490.9, 381.5], ...mirrored };

/** Where a photo is at the moment when it goes from Kirro's hand into Pimbo's. */
export const HANDED_OVER = { at: [400, 268], scale: 0.9, turn: -4, pivot: PHOTO_MIDDLE } as const;

/**
 * The story reaches into the baskets by path, as in `basket2.glue` and `basket.photo2`, so their
 * names must stay. The picture takes no presses.
 */
const besideTheTable: readonly Layer[] = [
  { child: 'bagcopy', at: [158, 396.2], scale: [1.61, 1.607], skew: [-25.2, 158.2] },
  { child: 'pembobasketcopy_1', name: 'basket2', at: [712, 340], scale: 1.65, ...mirrored },
  { child: 'kirelbasket12copy2', name: 'basket', at: [741, 446], scale: 1.65, ...mirrored },
  picture('Bitmap123', 1, 590, 450, { presses: 'none' }),
];

/**
 * All four photos are one symbol and differ only by frame, which the visit sends on its first
 * tick: `p4` goes to frame 3, the egg. The pose is spread last, so it may replace the pivot.
 */
const photo = (name: string, pose: Pose): Layer => ({
  child: 'photo_001',
  name,
  pivot: [-10, 30],
  ...pose,
});

/**
 * These names recur in the visit's list of things to leave out at the start; a thing added only
 * here would not be cleared from the table.
 */
const onTheTable: readonly Layer[] = [
  { child: 'blue_', name: 'glue', at: [621, 392], scale: 0.81 },
  photo('p2', { at: [272.6, 408.9], scale: [0.587, 1], skew: [-82.7, -88.3] }),
  { child: 'cardpapercopy2', name: 'cardPaper', at: [519.6, 419.8], scale },
  { child: 'pinkpencil', name: 'pen', at: [396.4, 434.9], scale: 1.152, turn: 24.4 },
  photo('p3', { at: [317, 429.4], scale: [0.96, 0.624], turn: 9.3 }),
  photo('p4', { at: [260.1, 434.4], scale: [0.964, 0.702], skew: [68.8, 41.2] }),
  photo('p1', { at: [199.6, 412.7], scale: [0.789, 0.782], skew: [-23.8, -10.1] }),
  { ...PIMBOS_CARD, name: 'pimboCardPaper' },
];

/**
 * The last letter of each bubble's name is the one that `ask` takes: H for Pimbo, A for Kirro.
 */
const overAll: readonly Layer[] = [
  { child: 'hintpimboste02_FarmCraft', name: 'bubbleH', at: [330.7, 182.1], scale, ...mirrored },
  { child: 'hintkirroste02_FarmCraft', name: 'bubbleA', at: [512, 162.3], scale },
  { child: 'butpopanime', name: 'cycle', at: [411.5, 315.4], scale },
];

/**
 * The last two cover the same ground: Kirro's mat first receives the card, and later takes the
 * press that plays the cycle. The visit disables all five, and the steps open each when its turn
 * comes.
 */
const places: readonly Layer[] = [
  hitPlace('hitPlaceStuffs', 734.7, 385.9, 141, 162),
  hitPlace('hitPlaceKeepStuffs', 412.6, 393.1, 253.5, 139),
  hitPlace('hitPlaceKeepCardPaper', 291.1, 348.8, 167, 88),
  hitPlace('hitPlaceKeepCardPaper2', 522, 367.6, 167, 88),
  hitPlace('hitPlaceCycle', 522, 367.6, 167, 88),
];

const PHOTO = { scale: 1.268, pivot: [-7.2, 3.1] } as const;

/**
 * Parked outside the picture until taken up. Picks and drops build a photo's name as `D` plus its
 * table name, so `p3` and `Dp3` must be renamed together. `Dall` has no twin on the table: it
 * stands for all that leaves the baskets at once.
 */
const carried: readonly Layer[] = [
  // No step of the story carries the children here.
  waiting('Dpimbo', 'Baby_normal_withbasketcopy', 1136.9, 160.5, {
    scale: 0.517,
    pivot: [-4, 24.8],
  }),
  waiting('Dkirro', 'Symbol16', 1321.5, 174.9, { scale }),
  waiting('Dp4', 'Symbol37copy3', -523.6, 623.3, PHOTO),
  waiting('Dp3', 'Symbol37copy2', -392.4, 517.8, PHOTO),
  waiting('Dp2', 'Symbol37copy', -437.5, 845.1, PHOTO),
  waiting('Dp1', 'Symbol37', -495.9, 782, PHOTO),
  waiting('Dglue', 'blue_copy', -373.9, 476.8, { scale: 1.053 }),
  waiting('DcardPaper', 'Symbol35', -325.3, 474, { scale }),
  waiting('Dpen', 'Symbol36', -495.1, 483.4, { scale }),
  waiting('DpimboCardPaper', 'Symbol35copy', -390.9, 310.5, { scale }),
  waiting('Dall', 'allobj_copy', -446.1, 215.9, lying(1.216, 1.259)),
];

/**
 * Kirro's card lies under both children and Pimbo's over them, since `onTheTable` comes after
 * their clips. The bounds begin at -553.5, which takes in the waiting things as far left as `Dp4`
 * at -523.6.
 */
export const scene: Symbols = {
  Level7: {
    graphic: true,
    labels: { cycle: 0 },
    bounds: [-553.5, -2.4, 1925.4, 911.5],
    layers: [
      scenery('_206a'),
      ...besideTheTable,
      TABLE.kirro,
      TABLE.pimbo,
      { ...KIRROS_CARD, name: 'kirroCardPaper' },
      { child: 'kirryestep2_3', name: 'kirro1', ...KIRRO },
      { child: 'baby_step23', name: 'pimbo1', ...PIMBO },
      ...onTheTable,
      ...overAll,
      ...places,
      ...inFront('Step2hand1FarmCraft', carried),
    ],
  },
};
