import { all, playFrom, type Step, send } from '../../controller/steps.ts';
import type { Layer } from '../../stage/symbol.ts';

/** Where a walker is, and how large she is seen there. */
type Spot = readonly [x: number, y: number, scale: number];

interface Walk {
  /** The frame on which they arrive. */
  until: number;
  /** What the story calls Pimbo in this clip. */
  called: string;
  pimbo: readonly [from: Spot, to: Spot];
  kirro: readonly [from: Spot, to: Spot];
}

const pose = ([x, y, scale]: Spot) => ({ at: [x, y], scale }) as const;

/** Both children come towards us, each in her own stride, and grow as they come. */
export const walkingPair = ({ until, called, pimbo, kirro }: Walk): Layer[] => [
  {
    child: 'Baby_normal_walk',
    name: called,
    pivot: [-4, 24.7],
    ...pose(pimbo[0]),
    keys: { [until]: pose(pimbo[1]) },
  },
  {
    child: 'Kirronormal_walk',
    name: 'kirro',
    ...pose(kirro[0]),
    keys: { [until]: pose(kirro[1]) },
  },
];

/** The pair `both` stands still in the distance. */
export const waitAfar: Step = all(send('both.baby', 0), send('both.kirro', 0));

/** A pair begins to walk. */
export const setOff = (pair: string, pimbo: string): Step =>
  all(playFrom(`${pair}.${pimbo}`, 1), playFrom(`${pair}.kirro`, 1), playFrom(pair, 1));
