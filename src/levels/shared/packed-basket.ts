import { chain } from '../../characters/geometry.ts';
import { state } from '../../controller/state.ts';
import { picture } from '../../library/picture.ts';
import { matrixOf, poseOf } from '../../library/places.ts';
import type { Layer, Pose, Script } from '../../stage/symbol.ts';

/** How each thing lies in Pimbo's basket, from back to front. */
const LIES = {
  doorbin: { at: [-13.4, -2.6], scale: 0.7, turn: 27 },
  sponge: { at: [3.5, -7.3], scale: [0.322, 0.287], skew: [7.8, 11.2] },
  glue: { at: [27.7, 1.2], scale: [1, 0.756], turn: 49.2, pivot: [0, 0.2] },
  eyesButton: { at: [10.5, 2.3], scale: [0.589, 0.646], skew: [19.6, 6.6] },
  colorSpray: { at: [-12.1, 6] },
} as const satisfies Record<string, Pose>;

type Thing = keyof typeof LIES;
/** What is in a basket: each thing's symbol, or its layer where it lies in a way of its own. */
type Packed = Readonly<Partial<Record<Thing, string | Layer>>>;

export const ALL_PACKED = {
  doorbin: 'binacolur',
  sponge: 'tfanglespang_basket',
  glue: 'yellowcolourbottle_basket',
  eyesButton: 'Eyesbtn_basket',
  colorSpray: 'Symbol42copy',
} as const satisfies Packed;

const things = (packed: Packed, placed = (pose: Pose) => pose): Layer[] =>
  (Object.keys(LIES) as Thing[]).flatMap((name) => {
    const thing = packed[name];
    if (!thing) return [];
    return {
      name,
      ...(typeof thing === 'string' ? { child: thing, ...placed(LIES[name]) } : thing),
    };
  });

/** With its handle down: the packed things stick out between its back and its front. */
export const PACKED_BASKET: readonly Layer[] = [
  picture('_45a', [0.243, 0.286], -38.3, 12.4),
  picture('_85a', 0.25, -41.5, -11.8),
  ...things(ALL_PACKED),
  picture('_84a', 0.25, -41.6, 1.7),
];

/** The basket with its handle up is smaller, and lies lower in its symbol. */
const smaller = (pose: Pose) => poseOf(chain([0.805, 0, 0, 0.805, 0, 7.9], matrixOf(pose)));

/** With its handle up, which has a half behind the things and one before them. */
export const basketWithHandle = (
  [farHandle, nearHandle, wall]: readonly [string, string, string],
  packed: Packed,
  ...onTop: readonly Layer[]
): Layer[] => [
  picture('_45a', 0.22, -35, 19),
  picture('_85a', 0.202, -33.4, -1.6),
  picture(farHandle, 0.333, -2.6, -19.5),
  ...things(packed, smaller),
  ...onTop,
  picture(nearHandle, 0.333, -20.8, -18.4),
  picture(wall, 0.333, -33.4, 9.5),
];

/** Eyes and sponge show only when they have been packed on this visit. */
export const showsWhatIsLeft: Script = (basket) => {
  basket.stop();
  for (const name of ['eyesButton', 'sponge']) {
    const thing = basket.find(name);
    if (thing) thing.visible = !state.removeBoth;
  }
};
