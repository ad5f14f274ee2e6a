/*
 * Lays out the board: the heading, twelve glows and boxes, the two children, the basket, the
 * drawer and the things for the pointer. The names given to the layers are the story's only hold
 * on them, so `co1`, `glow1`, `Dobj1`, `pannel` and the like must match the paths used there.
 * Glows come before boxes in the list, and the carried things go through `inFront` at its end.
 */
import { lettering } from '../../captions/lettering.ts';
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';
import { inFront } from '../shared/scene-parts.ts';
import { THINGS } from './things.ts';

/** Four boxes in a row, three rows: the places of the boxes, then those of their glows. */
const BOXES = {
  x: [273.4, 376.9, 480.3, 583.9],
  y: [199.3, 288.6, 377.7],
  pivotX: [32, 32.1, 32, 32.1],
  pivotY: [31.8, 31.9, 31.8],
};
/**
 * Listed row by row like the boxes, so the sixth entry becomes `glow6` and belongs to `co6`. The
 * story counts on this shared numbering when it strikes out a filled box with its glow.
 */
const GLOWS = [
  [247.6, 165.9],
  [349.9, 166.5],
  [453.4, 166.5],
  [556.7, 166.5],
  [247.6, 255.5],
  [349.9, 256],
  [453.9, 255],
  [557.2, 257],
  [247.6, 345.2],
  [349.9, 344.5],
  [453.4, 345.2],
  [556.7, 344.5],
] as const;

const box = (_: unknown, i: number): Layer => {
  // The index runs along a row first: 6 gives column 2 and row 1, so `co7` stands at 480.3, 288.6.
  const [column, row] = [i % 4, Math.floor(i / 4)];
  // The cast holds because twelve boxes give columns 0 to 3 and rows 0 to 2, all within the lists.
  const at = (values: readonly number[], place: number) => values[place] as number;
  return {
    child: 'panal_001',
    name: `co${i + 1}`,
    at: [at(BOXES.x, column), at(BOXES.y, row)],
    scale: 0.941,
    pivot: [at(BOXES.pivotX, column), at(BOXES.pivotY, row)],
  };
};

/** What hangs on the pointer while it is carried waits outside the stage. */
const WAITING: readonly (readonly [x: number, y: number, more?: Pose])[] = [
  [1232.4, 175.5],
  [1219.6, 119.8],
  [1198.1, 209.3],
  [1178.7, 276],
  [1176.4, 352.2],
  [1164.5, 413.5],
  [1181.5, 517.9],
  [1187.4, 602.9],
  [1169.1, 661.5],
  [1187.7, 748, { pivot: [6.5, 3.6] }],
  [1063.1, 660.9],
  [1031.1, 591.7],
];

/**
 * The position in `THINGS` gives both the number in the name and the waiting place. `more` is
 * spread last to add a pivot, which only the tenth entry, the lotus, has. A thing without an entry
 * would wait at -300, 0.
 */
const carried = THINGS.map(({ symbol }, i): Layer => {
  const [x, y, more] = WAITING[i] ?? [-300, 0];
  return { child: `${symbol}copy`, name: `Dobj${i + 1}`, at: [x, y], scale: 1.242, ...more };
});

export const scene: Symbols = {
  Level10: {
    graphic: true,
    bounds: [-421.2, 0, 1683.8, 769.2],
    layers: [
      { child: 'checj', presses: 'none' },
      {
        ...lettering('Checklist', { size: 17, fill: '#77271A' }),
        at: [403.9, 101.2],
        presses: 'none',
      },
      ...GLOWS.map(
        (at, i): Layer => ({ child: 'Symbol____', name: `glow${i + 1}`, at, scale: 0.98 }),
      ),
      ...Array.from({ length: 12 }, box),
      {
        child: 'Kirrochecklist',
        name: 'kirro1',
        at: [656, 341.5],
        scale: 0.78,
        pivot: [245.1, 204.5],
        // The children's hair hangs over the outer boxes.
        presses: 'none',
      },
      {
        child: 'pimba_checklist_all_',
        name: 'pimbo1',
        at: [163.1, 296.7],
        scale: 0.871,
        presses: 'none',
      },
      {
        child: 'kirelbasket',
        name: 'basket',
        at: [398.3, 449.9],
        scale: 2.039,
        ...mirrored,
        pivot: [0, 7.2],
      },
      // Clear of the children's feet, or they would seem to stand on it.
      { child: 'Symbol15', name: 'pannel', at: [407.5, 448.2], scale: 0.941 },
      { child: 'hintkirroste01copy', name: 'bubbleA', at: [-348.1, 271.5], scale: 0.941 },
      { child: 'hintpimboste01', name: 'bubbleH', at: [-348.1, 373.4], scale: 0.941 },
      ...inFront('Symbol51st3copy', carried),
    ],
  },
};
