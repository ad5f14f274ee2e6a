/*
 * Builds the two layers of one catch, a tongue and a gnat, both timed from the frame on which the
 * tongue shoots out. The tongue is turned and stretched to reach from mouth to prey. Both layers
 * share the frames of catching and swallowing, so the gnat travels to the mouth while the tongue
 * shortens.
 */
import { angleOf, lengthOf, minus, type Point, plus } from '../../characters/geometry.ts';
import type { Drawing, Key, Layer } from '../../stage/symbol.ts';

const LENGTH = 100;

const TONGUE: Drawing = {
  outlines: [
    { path: `M0 0H${LENGTH}`, stroke: '#A8426F', width: 5 },
    { path: `M0 0H${LENGTH}`, stroke: '#F9909F', width: 3 },
    {
      path: `M${LENGTH - 14} 0q6-6 14-5a5 5 0 0 1 0 10q-8 1-14-5`,
      fill: '#F9909F',
      stroke: '#A8426F',
      width: 1,
    },
  ],
};

const GNAT: Drawing = {
  outlines: [
    {
      path: 'M0-1C-12-4-9-14-3-10Q0-7 0-1C12-4 9-14 3-10Q0-7 0-1',
      fill: '#F2FBFF',
      stroke: '#8FA9B8',
      width: 0.8,
    },
    { path: 'M-5 0a5 3.6 0 1 0 10 0a5 3.6 0 1 0-10 0', fill: '#2E2430' },
  ],
};

/** Where the gnat dances, from the place where it is caught: one spot every fourth frame. */
const DANCE: readonly Point[] = [
  [-10, -60],
  [20, -42],
  [-16, -30],
  [14, -14],
  [-10, 6],
  [6, -8],
];

/** A gnat dances over the stream, and on `frame` the chameleon's tongue shoots out for it. */
export function snatch(frame: number, mouth: Point, prey: Point): Layer[] {
  const reach = minus(prey, mouth);
  const [caught, swallowed] = [frame + 2, frame + 8];
  // The six spots take four frames each. For `frame` 40 the gnat comes at 18, is caught at 42 and
  // swallowed at 48. A `frame` below 22 would make this negative.
  const comes = caught - 4 * DANCE.length;
  // The first spot has alpha 0, so the gnat fades in on its way to the second.
  const dance = DANCE.map(([x, y], i): [number, Key] => [
    comes + 4 * i,
    { at: plus(prey, [x, y]), alpha: Math.min(i, 1), turn: x },
  ]);
  // The drawing is `LENGTH` long, so a reach of 150 needs an x scale of 1.5, while the thickness
  // stays as drawn.
  const out = { scale: [lengthOf(reach) / LENGTH, 1] } as const;
  return [
    {
      child: TONGUE,
      on: [frame, swallowed],
      at: mouth,
      turn: angleOf(reach),
      scale: [0.05, 1],
      keys: { [frame]: {}, [caught]: out, [caught + 2]: out, [swallowed]: 'rest' },
    },
    {
      child: GNAT,
      on: [comes, swallowed],
      keys: {
        ...Object.fromEntries(dance),
        [caught]: { at: prey },
        [caught + 2]: { at: prey },
        [swallowed]: { at: mouth, scale: 0.6 },
      },
    },
  ];
}
