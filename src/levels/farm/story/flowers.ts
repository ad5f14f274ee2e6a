import { atRandom } from '../../../controller/chance.ts';
import { isCurrent } from '../../../controller/moment.ts';
import { KIRRO, PIMBO } from '../../../controller/reach.ts';
import type { Drop, Hint, Pick } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  bubbleAt,
  close,
  count,
  hand,
  kirro,
  mirrorBubble,
  open,
  pimbo,
  playFrom,
  release,
  type Steps,
  set,
  show,
  when,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { answered, carryChild, carryFrom, pimboAt } from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';
import { aPupaOpens, kirroFilms, pupaeWriggle } from './butterflies.ts';

/** The flowers of the bed: the flag that tells her clips which one she holds, and the hand on it. */
const FLOWERS = {
  Iris: { flag: '_f1', hand: on.iris, inBasket: 'basket.iris' },
  Daffodils: { flag: '_f2', hand: on.daffodils, inBasket: 'basket.daffodil' },
  Tulip: { flag: '_f3', hand: on.tulip, inBasket: 'basket.tulip' },
} as const;
type Flower = keyof typeof FLOWERS;

const ALL = Object.keys(FLOWERS) as Flower[];
/** These two grow side by side; she asks for them in either order. */
const NEIGHBOURS = ['Iris', 'Tulip'] as const;

const wish = (flower: Flower) => `fr_${flower.toLowerCase()}Flower`;
const proxy = (flower: Flower) => `D${flower.toLowerCase()}`;
const EITHER = NEIGHBOURS.map(wish);

const holdsUp = (flower: Flower): Steps => [
  set({ _f1: false, _f2: false, _f3: false, [FLOWERS[flower].flag]: true }),
  pimbo('ExpNormalFlower'),
  ask('H', `fr_keep${flower}`),
];

const offered = (flower: Flower): Hint => ({
  who: 'H',
  asks: `fr_keep${flower}`,
  does: [hand(FLOWERS[flower].hand), open(`hitPlaceTake${flower}`)],
});

const taken = (flower: Flower): Pick =>
  carryFrom({
    name: `hitPlaceTake${flower}`,
    asks: `fr_keep${flower}`,
    hand: FLOWERS[flower].hand,
    take: proxy(flower),
    to: 'hitPlaceBasket',
    handTo: on.basket,
    does: [pimbo('normal'), release('H')],
  });

const kept = (flower: Flower, then: Steps): Drop => ({
  thing: proxy(flower),
  place: 'hitPlaceBasket',
  stays: true,
  wants: `fr_keep${flower}`,
  hand: on.basket,
  does: [show(FLOWERS[flower].inBasket), pimbo('normal'), ...then],
});

/** From the gate to the flower bed: they put their things down, and Pimbo fills the basket. */
export const flowers: Stretch = {
  hints: [
    { who: 'A', asks: 'fr_pickStuffs2', does: [open(KIRRO)] },
    { who: 'H', asks: EITHER, if: () => isCurrent('pimbo1'), does: [hand(on.pimboAtTheGate)] },
    { who: 'H', asks: [...EITHER, 'fr_daffodilsFlower2'], does: [open(PIMBO)] },
    ...ALL.map(offered),
  ],

  picks: [
    {
      name: 'pimbo1',
      asks: 'fr_pickStuffs',
      take: 'Dstuffs1',
      stays: true,
      before: [close(PIMBO), open('hitPlaceKeepStuffs1'), hand(on.bagsPlace)],
      does: [pimbo('normal'), release('H')],
    },
    {
      name: 'kirro1',
      who: 'A',
      asks: 'fr_pickStuffs2',
      take: 'Dstuffs2',
      stays: true,
      before: [close(KIRRO), open('hitPlaceKeepStuffs2'), hand(on.basketsPlace)],
      does: [kirro('normal'), release('A')],
    },
    carryChild({
      name: 'pimbo1',
      asks: EITHER,
      hand: on.pimboAtTheGate,
      take: 'Dpimbo',
      to: 'hitPlaceKeepPimbo',
      handTo: on.irises,
      does: [pupaeWriggle],
    }),
    ...NEIGHBOURS.map((flower) => ({
      name: 'pimbo2',
      asks: wish(flower),
      does: [close(PIMBO), answered('H'), pimbo(`pluck${flower}`)],
    })),
    {
      name: 'pimbo4',
      asks: 'fr_daffodilsFlower2',
      does: [close(PIMBO), answered('H'), pimbo('pluckDaffodils')],
    },
    ...ALL.map(taken),
  ],

  drops: [
    {
      thing: 'Dstuffs1',
      place: 'hitPlaceKeepStuffs1',
      stays: true,
      wants: 'fr_pickStuffs',
      hand: on.bagsPlace,
      does: [
        pimbo('normal'),
        show('bag', 'basket2'),
        mirrorBubble('A', false),
        bubbleAt('A', 445, 181.25),
        ask('A', 'fr_pickStuffs2'),
      ],
    },
    {
      thing: 'Dstuffs2',
      place: 'hitPlaceKeepStuffs2',
      stays: true,
      who: 'A',
      wants: 'fr_pickStuffs2',
      hand: on.basketsPlace,
      does: [kirro('normal'), show('basket'), call('randomOrder1')],
    },
    ...NEIGHBOURS.map((flower) => ({
      thing: 'Dpimbo',
      place: 'hitPlaceKeepPimbo',
      wants: wish(flower),
      hand: on.irises,
      does: [
        pimboAt('pimbo2', `pluck${flower}`),
        // To her right: on the other side it would sit on Kirro's head, like a thought of hers.
        mirrorBubble('H', false),
        bubbleAt('H', 655, 190),
        when(() => state.currentKirro?.label !== 'capturingPhoto', kirroFilms('capturingPhoto')),
      ],
    })),
    ...NEIGHBOURS.map((flower) =>
      kept(flower, [
        call('randomOrder1'),
        count('_cntr'),
        when(() => state._cntr >= NEIGHBOURS.length, aPupaOpens, pimbo('lookAtPupa')),
      ]),
    ),
    kept('Daffodils', [playFrom('cater.cater2', 1)]),
  ],

  happyEnds: [],

  cues: {
    randomOrder1: [
      atRandom('activityArray', Object.fromEntries(EITHER.map((key) => [key, [ask('H', key)]]))),
    ],
    pimboAskToKeepIris: holdsUp('Iris'),
    pimboAskToKeepTulip: holdsUp('Tulip'),
    pimboAskToKeepDaffodils: [...holdsUp('Daffodils'), open('hitPlaceTakeDaffodils')],
  },
};
