import { chain } from '../../characters/geometry.ts';
import { state } from '../../controller/state.ts';
import { picture } from '../../library/picture.ts';
import { matrixOf, type PictureId, poseOf } from '../../library/places.ts';
import type { Drawing, Layer, Pose, Script } from '../../stage/symbol.ts';

/** How each thing lies in Pimbo's basket, from back to front. */
const LIES = {
  doorbin: { at: [-15, 4], scale: 0.7, turn: 60 },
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

/** The plaited arch from one end of the rim to the other. */
const ARCH = 'M-35 4C-33-34 31-34 33 4';
/** Short strokes aslant across it: `t` runs along the same curve. */
const TWISTS = Array.from({ length: 23 }, (_, i) => {
  const t = (i + 0.5) / 23;
  const [x, y] = [-35 + 6 * t + 186 * t ** 2 - 124 * t ** 3, 4 - 114 * t * (1 - t)];
  const slant = Math.atan2(228 * t - 114, 6 + 372 * t * (1 - t)) + 1;
  const [dx, dy] = [1.7 * Math.cos(slant), 1.7 * Math.sin(slant)];
  return `M${[x - dx, y - dy, x + dx, y + dy].map((n) => n.toFixed(1)).join(' ')}`;
});
const HANDLE: Drawing = {
  outlines: [
    { path: ARCH, stroke: '#835527', width: 5.2 },
    { path: ARCH, stroke: '#EEC58C', width: 3.4 },
    { path: TWISTS.join(''), stroke: '#B97F40', width: 0.7 },
  ],
};

/** Seen from its long side: the packed things stick out between its back and its front. */
export const PACKED_BASKET: readonly Layer[] = [
  picture('_45a', [0.243, 0.286], -38.3, 12.4),
  picture('_85a', 0.25, -41.5, -11.8),
  { child: HANDLE },
  ...things(ALL_PACKED),
  picture('_84a', 0.25, -41.6, 1.7),
];

/** The basket whose handle crosses it is smaller, and lies lower in its symbol. */
const smaller = (pose: Pose) => poseOf(chain([0.805, 0, 0, 0.805, 0, 7.9], matrixOf(pose)));

/** Seen a little from its end, so that its handle has a half behind the things and one before them. */
export const basketWithHandle = (
  [farHandle, nearHandle, wall]: readonly [PictureId, PictureId, PictureId],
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
