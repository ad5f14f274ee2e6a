/*
 * Builds the thought bubbles in which two children and the farmer show what they want. In the
 * table a hintBubble entry names its hintSheet entry by string, so those two keys must be renamed
 * together. A sheet holds one cloud and a row for each `for` label, and the same label may show
 * something else in another sheet: fr_clickMe gives `pimbo` in the first and `kirro` in the
 * second. Pictures wanted more than once are constants, spread into the rows, where a property
 * written after the spread replaces the shared one.
 */
import { actHintA, actHintH, actHintM } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import { amid, cutOff, hintBubble, hintSheet } from '../shared/hint-sheet.ts';

/**
 * Only the place differs between sheets. With `as const` the type of `at` stays a pair of numbers
 * instead of a plain array.
 */
const cloud = (x: number, y: number) => ({ picture: '_389a', at: [x, y], scale: 0.25 }) as const;

/**
 * Many rows of the first sheet and fr_pimbo in the second share this placement, so a change to it
 * moves them together, pimboTurned included.
 */
const pimbo = cutOff('_403a', 0.25, { at: [-63, -51.4] });
/**
 * `mirrored` is spread last, so its properties win over those of the same name in `pimbo`.
 */
const pimboTurned = { ...pimbo, ...mirrored };
/**
 * Three rows of the second sheet use it as it is; fr_kirro in the first adds `mirrored` after it.
 */
const kirro = cutOff('_399a', 0.23, { at: [-66, -56] });
const bathed = cutOff('_161a', 0.25, { at: [-63, -45] });
/**
 * Serves the second and third sheets. In fr_sugarcane3 a later `at` moves it to -65.4, -60.7,
 * while scale and picture stay.
 */
const sugarcane = cutOff('Bitmap33', 0.225, { at: [-66, -63] });
const stick = cutOff('_416a', 0.349, { turn: 12.6 });
/** At the sugarcane Pimbo's cloud is smaller: the farmer stands close by. */
const small = {
  cloud: { child: '_389a', at: [-118.1, -91.1], scale: 0.2 },
  edge: { at: [-118.1, -91.1], scale: 0.4 },
} as const;
/**
 * The two skews lie 180 degrees apart, 9.5 - (-170.5), which flips the picture over as well as
 * tilting it by 9.5 degrees.
 */
const TILTED = { skew: [9.5, -170.5] } as const;

/** What is asked for on the farm. */
export const hints: Symbols = {
  hintpimboste02_Farm: hintBubble('hint01thinkingpimbos02copy3', actHintH, 1.08),
  hint01thinkingpimbos02copy3: hintSheet(cloud(-130.8, -101.1), [
    { for: 'fr_kirro', ...kirro, ...mirrored },
    { for: 'fr_irisFlower', ...pimbo },
    { for: 'fr_tulipFlower', ...pimbo },
    { for: 'fr_daffodilsFlower', ...pimbo },
    { for: 'fr_daffodilsFlower2', ...pimboTurned },
    { for: 'fr_floor', ...bathed },
    { for: 'fr_checklist', ...bathed },
    { for: 'fr_checklist2', ...cutOff('_498a', 0.25, { at: [-66, -55] }) },
    { for: 'fr_keepIris', ...amid('_411a', 0.27, { turn: 48 }) },
    { for: 'fr_keepDaffodils', ...amid('_415a', 0.165, { turn: -55 }) },
    { for: 'fr_keepTulip', ...amid('_417a', 0.19, { at: [-68, -59], turn: 62.2 }) },
    { for: 'fr_clickMe', ...pimbo },
    { for: 'fr_clickMe12', ...pimboTurned },
    { for: 'fr_clickMe3', ...cutOff('Bitmap4', 0.25, { at: [-66, -55] }) },
    { for: 'fr_clickMe2', ...pimboTurned },
    { for: 'fr_pickBoth', ...cutOff('_500a', 0.25, { at: [-66, -57] }) },
    { for: 'fr_pickStuffs', ...pimbo },
    { for: 'fr_pickBoth2', ...cutOff('_501a', 0.25, { at: [-66, -57] }) },
    { for: 'fr_clickUs100', ...cutOff('Bitmap132', 0.27, { at: [-63, -37.2], ...mirrored }) },
    { for: 'fr_keepSunflower', ...cutOff('_414a', 0.19) },
    { for: 'fr_sugarcane', ...amid('Bitmap33', 0.19, { at: [-65, -59] }), in: small },
    { for: 'fr_eat', ...amid('Bitmap34', 0.22, { at: [-66, -59] }), in: small },
    { for: 'fr_pant', ...cutOff('_188a', 0.25, { at: [-66, -57] }) },
    { for: 'fr_comb', ...amid('_23a', 0.3, TILTED) },
    { for: 'fr_hairClip', ...amid('_17a', 0.3, TILTED) },
    { for: 'fr_socks', ...amid('_407a', 0.25) },
    { for: 'fr_shoes', ...amid('_22a', 0.42) },
    { for: 'fr_doorbin', ...amid('_28a', 0.31) },
  ]),

  hintkirroste02Farm: hintBubble('hint01thinkingkirros02copy3', actHintA),
  hint01thinkingkirros02copy3: hintSheet(cloud(-131.5, -101.4), [
    { for: 'fr_pimbo', ...pimbo },
    { for: 'fr_clickMe', ...kirro },
    { for: 'fr_pickStuffs2', ...kirro },
    { for: 'fr_clickMe2', ...kirro },
    { for: 'fr_sugarcane', ...sugarcane },
    { for: 'fr_pen2', ...cutOff('_26a', 0.3, { turn: -31.2 }) },
  ]),

  hintman: hintBubble('hint01thinkingman', actHintM, 0.97, 5, 0.696),
  hint01thinkingman: hintSheet(cloud(-131.5, -101.4), [
    { for: 'fr_sugarcane', ...sugarcane },
    { for: 'fr_sugarcane2', ...stick },
    { for: 'fr_sugarcane3', ...sugarcane, at: [-65.4, -60.7] },
    { for: 'fr_sugarcane4', ...stick },
    { for: 'fr_leaf', ...cutOff('_412a', 0.32) },
    { for: 'fr_knife', ...cutOff('_413a', 0.255) },
    { for: 'fr_pen2', ...cutOff('_26a', 0.3, { turn: -30.2 }) },
  ]),
};
