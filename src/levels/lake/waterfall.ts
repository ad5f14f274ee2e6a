import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { shape } from '../../library/shape.ts';
import type { Filter, Layer, Pose } from '../../stage/symbol.ts';

const LOOP = 13;

/** The outline of the falling water: `#fall` of the sheet, in the clip's own points. */
const OUTLINE =
  'M57.7 85.4Q52.3 24.9 43.1 -24Q40 -43.3 24.2 -43.9Q-15.4 -41.5 -52.3 -30.8Q-62.9 -25.7 -61.6 -8.4Q-59 43.8 -55.7 91.5Z';

/** Drops that repeat down the fall and move on by one repeat in each loop, so that it has no seam. */
function rushing(speed: number, colour: string, width: number, columns: readonly number[]): Layer {
  const repeat = speed * LOOP;
  const length = repeat * 0.42;
  const drops = columns.flatMap((x, column) =>
    [-3, -2, -1, 0, 1].map((row) => {
      const y = repeat * (row + ((column * 0.38) % 1));
      return `M${x} ${y}q${width} ${length} 0 ${length}q${-width} 0 0 ${-length}Z`;
    }),
  );
  return {
    child: shape(drops.join(''), colour),
    keys: { [LOOP - 1]: { at: [0, repeat - speed] } },
  };
}

/** A streak trembles about its place every third frame. */
function streak(x: number, y: number, pose: Pose, blur?: number): Layer {
  const aside = (by: number) => ({ at: [x + by, y + by] as const, cut: true });
  return {
    child: 'blur12',
    at: [x, y],
    ...pose,
    ...(blur && { filter: { area: [-14, -90, 29, 164], blur } }),
    keys: { 3: aside(1.5), 6: aside(-1), 9: aside(1), 12: aside(0) },
  };
}

const BLUE: Filter = {
  area: [-99, -95, 179, 146],
  colour: [0.5, 71.5, 0.5, 99.5, 0.5, 127.5, 1, 0],
};

const falling: readonly Layer[] = [
  picture('_550a', 0.5, -58.7, -92.5),
  rushing(6, 'rgba(52,160,200,0.45)', 9, [-48, -32, -15, 2, 20, 37]),
  {
    child: 'er212',
    filter: BLUE,
    at: [1.6, 4.6],
    scale: [1.275, 0.78],
    skew: [46.4, 9.1],
    keys: { 12: { at: [12.7, 138], scale: [1.62, 1.24] } },
  },
  {
    child: 'er212',
    on: [4, 12],
    at: [-28.6, -79.2],
    scale: [0.919, 0.442],
    skew: [34.5, 4.5],
    keys: { 4: {}, 12: { at: [1.6, 6.6], scale: [1.27, 0.78] } },
  },
  rushing(9, 'rgba(255,255,255,0.85)', 6, [-53, -41, -27, -20, -8, 7, 15, 29, 44]),
  streak(-35.9, -5.6, { scale: [0.945, 0.995], alpha: 0.5 }, 3),
  streak(-35.8, 0.4, { scale: [0.945, 0.995], alpha: 0.5 }),
  streak(3.8, -30, { scale: [2.225, 0.97], skew: [-20.8, -39.1], alpha: 0.3 }, 2),
  streak(35.8, 19.1, { scale: [0.944, 0.774], alpha: 0.5 }),
];

/** The scene shows the fall askew; this lays a splash level again. */
const LEVEL = { skew: [0, -9.6] } as const;

export const waterfall: Symbols = {
  water1win12: still(
    { child: 'flipbookOfTheFall', at: [-15.9, -30.9] },
    // Where the river breaks on the rocks at either end of the lip, and at the foot.
    { child: 'splash12', at: [-70, -61], scale: [0.24, 0.4], ...LEVEL },
    { child: 'splash12', at: [8, -75], scale: [0.24, 0.4], ...LEVEL },
    { child: 'splash12', at: [1.5, 49.5], scale: [1.48, 1.2], pivot: [10, -4], ...LEVEL },
  ),
  /** Each frame of the fall is painted once, and shown as one picture from then on. */
  flipbookOfTheFall: {
    layers: Array.from({ length: LOOP }, (_, frame) => ({
      child: 'water12',
      frame,
      on: frame,
      filter: { area: [-63, -45, 122, 138] },
    })),
  },
  water12: {
    frames: LOOP,
    layers: [
      { child: shape(OUTLINE, '#FFF'), mask: 'fall' },
      ...falling.map((layer) => ({ ...layer, within: 'fall' })),
    ],
  },
  splash12: {
    layers: [
      picture('Bitmap50', 0.5, -50.3, -10.7, { on: [0, 1] }),
      picture('Bitmap51', 0.5, -59.2, -15.4, { on: [2, 3] }),
      picture('Bitmap52', 0.5, -65.7, -17.1, { on: [4, 5] }),
    ],
  },
};
