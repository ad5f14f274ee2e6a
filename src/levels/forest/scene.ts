/*
 * Lays out the whole forest as one still symbol, with the things, both children at each stop of
 * their walk, the hit places and the things to be carried all present at once. Later layers lie in
 * front of earlier ones, so the order of the lists is the order of depth. The story finds a layer
 * by its name and shows, hides or plays it, so names have to agree with those in the story's
 * files. A child stands in several containers, and the visits and drops decide which is in use.
 */
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';
import { hitPlace, inFront } from '../shared/scene-parts.ts';
import { KIRRO_PIVOT } from '../shared/spots.ts';

/**
 * The extras are spread last, so a `scale` among them replaces 0.992: the bridge is drawn at
 * 0.655, while `sid`, which passes none, keeps 0.992.
 */
const named = (
  name: string,
  child: string,
  x: number,
  y: number,
  more: Partial<Layer> = {},
): Layer => ({
  child,
  name,
  at: [x, y],
  scale: 0.992,
  ...more,
});

/**
 * Shared by both carried Pimbos, so that she has the same size and pivot whichever place she is
 * taken from. `as const` keeps the pivot a pair instead of a plain array of numbers.
 */
const PIMBO_CARRIED = { scale: 0.534, pivot: [-4, 24.8] } as const;

/**
 * The first visit starts without the bridge, the baskets and the bag. Dropping `Dall` shows the
 * baskets and the bag, and dropping `Dwood` shows the bridge. `basket2` comes before `basket` and
 * `bag` because it draws their shadows, which have to lie beneath them.
 */
const byTheStream: readonly Layer[] = [
  named('bridge', 'bridge', 357, 289.3, { scale: 0.655 }),
  named('basket2', 'pembobasketcopy4', 452, 347, { scale: 1.114 }),
  named('basket', 'kirelbasketemptycopy', 410, 366, { scale: 1.323, ...mirrored }),
  named('bag', 'bag', 478, 382, { scale: 0.98, turn: -24.8 }),
  named('wood', 'Symbol20', 178, 279, { scale: 1.08 }),
];

/** At the maple, on the path, at the pine and the thistle, on the log. */
const childrenOnThisSide: readonly Layer[] = [
  // The leaves that Pimbo plucks from the maple's low bough.
  named('sprig', 'Symbol22', 583, 168, { scale: 0.4, turn: 150 }),
  named('pimbo2', 'Mc_34_stand_all', 525.7, 191.1, {
    scale: 0.35,
    ...mirrored,
    pivot: [-7, -31.2],
  }),

  named('pimbo1', 'pimba_step2_all_forest', 579.7, 273.4, { scale: 0.998 }),
  named('kirro1', 'Kirro_step2_all', 701.9, 329.6, { scale: 0.904, pivot: KIRRO_PIVOT }),
  named('kirro2', 'Kirro_step2_withoutbasket', 726.2, 437.4, { scale: 1.132, pivot: KIRRO_PIVOT }),
  named('pimbo3', 'pimba_step2_nearbug', 549.3, 355.8, { scale: 1.198 }),
  named('bothCross', 'walkonwood', 535.8, 238.7, { scale: 0.712, pivot: [447.5, 258.9] }),
];

/**
 * The pine's pivot is the point that its swaying clip also uses, so the two have to change
 * together. `insect1` and `insect2` are two clips of one ladybird: when Pimbo is set down at the
 * thistle, the first is hidden and the second is shown and played from frame 2.
 */
const foreground: readonly Layer[] = [
  { child: 'windfl', at: [482.9, 460.5], scale: 0.992, pivot: [80.2, 78.5] },
  named('insect1', 'bugwak', 445, 416.7, { pivot: [130.5, 115.4] }),
  named('pineTree', 't_1', 726.8, 471.9, { pivot: [140.8, 111.9] }),
  named('insect2', 'bug_exit', -2340.9, 1582.4, { pivot: [197.7, 209.8] }),
];

/**
 * Shared by the lying twig and the tossed one. The toss heads for [0, 0] without a turn at frame
 * 18, where it reveals `twig`, so with two different points the twig would jump as one takes over
 * from the other.
 */
const TWIG_AT = [121, 329.4] as const;

/**
 * The seeds' clip stands where they come into view, not where they land. Its last key is at x
 * -615.4, so at scale 0.992 they rest at about 784.9 - 610.5 = 174.4, close to the x of
 * `hitPlaceTakeSid`, 172.6. Moving `sid` means moving that hit place too. `tossed` takes no
 * presses, as it lies over `twig` at the same point.
 */
const farBank: readonly Layer[] = [
  // Behind Pimbo, whose face Kirro's arm and twig would cross.
  named('kirro4', 'Kirro_step2_2ndpart', 261, 248.5, { scale: 0.468, pivot: KIRRO_PIVOT }),
  named('pimbo5', 'pimba_step2_2ndpart', 180.8, 224.4, { scale: 0.517 }),
  named('sid', 'mapalsidcominganimation', 784.9, 338.4),
  named('fruits', 'fruitsfallall', 197.9, 112.1),
  named('wind', 'wind_00', 399.7, 262.1),
  named('twig', 'Symbol19', ...TWIG_AT),
  named('tossed', 'tossedTwig', ...TWIG_AT, { presses: 'none' }),
  named('petals', 'petals_all', 168.2, 318.8, { scale: 1.886, turn: 16.3, pivot: [0, 16] }),
  picture('_513a', 0.5, -87.7, 428),
];

/**
 * These names have to match the ones put together in `HIT_PLACES` in the story's visits, which
 * disable them at the start. They come after the things and the bubbles in `Level4`, and so lie
 * over them.
 */
const hitPlaces: readonly Layer[] = [
  hitPlace('hitPlaceKeepBoth', 215.2, 213, 136.1, 178.1),
  hitPlace('hitPlacePickBoth', 172, 242.8, 134.5, 161.6),
  hitPlace('hitPlaceTakeSid', 172.6, 291.4, 56.6, 75.6, { turn: -90 }),
  hitPlace('hitPlaceKeepFruits', 414.4, 352, 94.9, 96),
  hitPlace('hitPlaceTakeFruits', 198, 283.9, 56.6, 96.5, { turn: -90 }),
  hitPlace('hitPlaceTwig', 219.7, 266, 56.6, 104, { turn: -35 }),
  hitPlace('hitPlaceBoth', 628.6, 344.7, 267.3, 302.5),
  hitPlace('hitPlaceKeepWood', 355.1, 271.5, 238.2, 86.7),
  hitPlace('hitPlaceInsect', 663.8, 446.7, 135.3, 112.1),
  hitPlace('hitPlaceTakeMaple', 592, 430, 90, 80),
  hitPlace('hitPlaceKeepBasket', 412.7, 356, 135.3, 112.1),
  hitPlace('hitPlaceTakePine', 730, 389, 154, 180),
  hitPlace('hitPlaceKeepPimbo2', 549.4, 368.9, 169.1, 314.3),
  hitPlace('hitPlaceKeepPimbo', 525.2, 190.6, 116.6, 180.4),
  hitPlace('hitPlaceKeepKirro', 698.2, 362.4, 188.2, 327.2),
  hitPlace('hitPlaceKeepStuffs', 429, 345, 167.7, 161.4),
  hitPlace('hitPlaceTakeStuffs', 641, 261.1, 224, 261.8),
  // Whoever is to cross a log taps the log.
  hitPlace('hitPlaceNearBridge', 476, 277.8, 412, 275.8),
];

/** What can be carried waits beside the stage. */
const waiting: readonly Layer[] = [
  named('Dpimbo', 'Baby_normal_withbasketcopy2', 1080.3, 171.5, PIMBO_CARRIED),
  named('Dkirro', 'Symbol16copy2', 1322.3, 187),
  named('Dwood', 'Symbol18', -450, 103.2, { scale: 2.18 }),
  named('Dtwig', 'Symbol19copy', -314.1, 336.4, { scale: 1.191 }),
  named('Dpine', 'Symbol21', -347.6, 364.7),
  named('Dmaple', 'Symbol22', -404.8, 450.3, { scale: 0.7 }),
  named('Dboth', 'Symbol23copy4', 1218.8, 391.4),
  named('Dtwig2', 'Symbol19copy', -314.1, 420.4, { scale: 0.8 }),
  named('Dfruits', 'Symbol24', -291, 10.7),
  named('Dsid', 'Symbol25', -266.2, 378.6),
  named('Dpimbo2', 'Baby_normal_withbasketcopy9', 1243.9, 182.8, PIMBO_CARRIED),
  named('Dall', 'Symbol46copy', -443, 257.1, { scale: 0.9 }),
];

export const scene: Symbols = {
  Level4: still(
    picture('_502a', 1.01, -4, -2.4),
    { child: 'runningWater', presses: 'none' },
    ...byTheStream,
    ...childrenOnThisSide,
    ...foreground,
    ...farBank,
    // In front of the pink flowers, which would hide the chameleon just as it turns grey.
    named('insect3', 'chamli_both', 825.2, 555.5),
    named('bubbleH', 'hintpimboste02_forest', 155.6, 203.8),
    named('bubbleA', 'hintkirroste02_forest', 274.8, 198.2, mirrored),
    ...hitPlaces,
    ...inFront('Step2_foresehand1', waiting),
  ),
  /** Pimbo's basket. Her bag and Kirro's basket are set down with it, and have their shadows here. */
  pembobasketcopy4: still(
    { child: 'shadoqw_1', at: [30, 59], scale: [0.95, 1.3] },
    { child: 'shadoqw_1', at: [-35, 41], scale: [1.05, 1.1] },
    { child: 'shadoqw_1', at: [-1.5, 25.2], scale: 0.836 },
    picture('_540a', 0.25, -37.6, -19.7),
  ),
};
