import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { hitPlace, inFront, scenery, waiting } from '../../shared/scene-parts.ts';
import { lying, tableHalf } from '../shared/scenery.ts';

/** How large things are here as a rule. */
const scale = 0.97;

export const PIMBO = { at: [262.5, 272.1], scale } as const;
export const KIRRO = { at: [584.1, 286.9], scale } as const;

/** The children's clips draw these too, while they work. */
export const TABLE = {
  kirro: tableHalf('kirro', 407.8, 548, scale),
  pimbo: tableHalf('pimbo', 407.8, 548, scale),
};
export const OWL: Layer = { child: 'owlcreated', at: [306, 374], scale, pivot: [-4.7, 33.4] };
export const SPONGE: Layer = { child: 'tranglespang_', at: [246.4, 443.4], scale: 1.164 };
export const BUTTERFLY: Layer = { child: 'butterflyready', at: [470.5, 375.4], scale: 1.28 };

const besideTheTable: readonly Layer[] = [
  { child: 'bag_1', at: [158, 396.2], scale: [1.61, 1.607], skew: [-25.2, 158.2] },
  { child: 'pimbo_basket_copy4', name: 'basket2', at: [722, 345], scale: 1.35 },
  { child: 'kirelbasket12', name: 'basket', at: [741, 446], scale: 1.65, ...mirrored },
];

const onTheTable: readonly Layer[] = [
  { child: 'redcolor_', name: 'redSpray', at: [600.9, 406.7], scale: 0.727 },
  { child: 'bluecolor_', name: 'blueSpray', at: [574.8, 424.6], scale: 0.727 },
  { child: 'blue_', name: 'glue', at: [633, 390.4], scale: 0.818 },
  { child: 'pine_copy', name: 'pine', at: [332, 441.5], ...lying(0.945, 0.978) },
  { child: 'greencolor', name: 'greenSpray', at: [547.5, 441.4], scale: 0.727 },
  { ...SPONGE, name: 'sponge' },
  { child: 'button', name: 'eyes', at: [193.4, 418.4], scale },
  { child: 'mappleseed_03copy', name: 'seed3', at: [452, 433.8], scale: 1.802, turn: -28.5 },
  { child: 'mappleseed_01', name: 'seed1', at: [432, 464], scale: 1.365, turn: 12 },
  { child: 'mappleseed02', name: 'seed2', at: [476, 464], scale: 1.365, turn: 70 },
  { ...OWL, name: 'pimboCraft' },
];

/** The story moves the bubbles to the children when they first ask. */
const hints: readonly Layer[] = [
  { child: 'hintpimboste02_ForestCraft', name: 'bubbleH', at: [-153.1, 343.3], scale, ...mirrored },
  { child: 'hintkirroste02_ForestCraft', name: 'bubbleA', at: [-288.6, 180.3], scale },
];

const places: readonly Layer[] = [
  hitPlace('hitPlacePickAll', 744.5, 400, 180, 212),
  hitPlace('hitPlaceKeepAll', 401.3, 412.3, 253, 144),
  hitPlace('hitPlaceSeed', 452, 446.3, 79, 77),
  hitPlace('hitPlaceCraft', 529.8, 379.6, 164.5, 131, { turn: -15 }),
  hitPlace('hitPlaceTwig', 472.4, 396.8, 70, 102),
];

const carried: readonly Layer[] = [
  waiting('Dall', 'allobj_copy2', -563, 211.1, lying(1.228, 1.271)),
  waiting('Dpine', 'pine_copy3', -349.8, 297.3, lying(1.228, 1.271)),
  waiting('Dglue', 'blue_copy', -422.6, 260, { scale: 1.063 }),
  waiting('Deyes', 'buttoncopy', -564.4, 412.3, { scale: 1.455 }),
  waiting('Dsponge', 'tranglespang_copy', -477.4, 417, { scale: 1.455 }),
  waiting('Dseed1', 'buttoncopy2', -609.7, 463.8, { scale: 1.455 }),
  waiting('Dseed2', 'buttoncopy4', -613.5, 503.1, { scale: 1.455 }),
  waiting('Dseed3', 'buttoncopy3', -523.9, 486.8, { scale: 1.455 }),
  waiting('DblueSpray', 'bluecolor_copy', -529.4, 286.3, { scale: 0.945 }),
  waiting('DredSpray', 'redcolor_copy', -459.3, 279.2, { scale: 0.945 }),
  waiting('DgreenSpray', 'greencolorcopy', -610.2, 316, { scale: 0.945 }),
  waiting('Dtwig', 'Symbol26', -114.3, 411.8, { scale }),
  waiting('Dcraft', 'Symbol27', -281.1, 490, { scale }),
];

export const scene: Symbols = {
  Level5: {
    graphic: true,
    layers: [
      scenery('_206a'),
      ...besideTheTable,
      TABLE.kirro,
      TABLE.pimbo,
      { ...BUTTERFLY, name: 'kirroCraft' },
      { child: 'baby_step22', name: 'pimbo1', ...PIMBO },
      { child: 'kirryestep2_2', name: 'kirro1', ...KIRRO },
      ...onTheTable,
      ...hints,
      ...places,
      ...inFront('Step2hand1ForestCraft', carried),
    ],
  },
};
