import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import type { Layer } from '../../stage/symbol.ts';
import { heap } from './leaves.ts';
import { PLUMS, THINGS, thingLabels } from './things.ts';

/** The thing as it lies in its box, without a shadow. */
const thing = (n: number, x: number, y: number): readonly Layer[] =>
  (THINGS[n - 1]?.art ?? []).map((layer) => ({ ...layer, at: [x, y] }));

const FLYING: readonly (readonly Layer[])[] = [
  thing(1, 14.8, 11.9),
  heap,
  [{ child: 'twig_001', at: [-0.7, 1.8], scale: 0.712, turn: -66.7 }],
  thing(4, -23.5, -18.1),
  thing(5, -24, -23),
  thing(6, -20.9, -20.9),
  thing(7, -24.2, -17.9),
  thing(8, -15.5, -25.3),
  PLUMS.map((plum): Layer => ({ ...plum, at: [plum.at[0] + 1.8, plum.at[1] + 1.2] })),
  thing(10, -25, -23.3),
  thing(11, -17.3, -20.7),
  thing(12, -23.6, -14.1),
];

const labels = thingLabels((n) => `Dobj${n}`);

export const flying: Symbols = {
  /** What flies out of the basket. */
  Objalltrav: {
    labels,
    layers: FLYING.flatMap((layers, on) => layers.map((layer) => ({ ...layer, on }))),
    scripts: { 0: stops },
  },
  /** All twelve as they lie in their boxes. Nobody shows it. */
  Objall: { labels, layers: THINGS.map(({ symbol }, on) => ({ child: symbol, on })) },
};
