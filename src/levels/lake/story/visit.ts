import type { Visit } from '../../../controller/rules.ts';
import {
  ask,
  blank,
  bubbleAt,
  disable,
  hide,
  kirro,
  kirroIs,
  named,
  pimbo,
  pimboIs,
  together,
  whole,
} from '../../../controller/steps.ts';

const PLACES = [
  'hitPlaceTakeBag',
  'hitPlaceKeepBag',
  'hitPlaceKeepPimbo',
  'hitPlaceKeepKirro',
  'hitPlaceTakeLotus',
  'hitPlaceBasket',
  'hitPlaceBag',
  'hitPlacePickBoth',
  'hitPlaceKeepBoth',
  'hitPlaceStuff1',
  'hitPlaceStuff2',
  'hitPlacePickBoth2',
  'hitPlaceBoat',
];

/** What lies on the bank once the children have put it down. */
export const LUGGAGE = ['bag', 'basket', 'basket2'];

/** The children come down the path, laden with the bag and both baskets. */
export const visit: Visit = {
  setUp: [
    together(named, whole)('pimbo1', 'pimbo2', 'pimbo3', 'pimbo4', 'kirro1', 'lotus1', 'frog'),
    together(named, whole)('Dfruit', 'Dwater', 'Dbiscuit', 'Dstuff1', 'Dstuff2'),
    together(named, disable)(...PLACES, 'boat'),
    together(named, hide, disable)(...LUGGAGE, 'bird', 'biscuit'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  firstTick: [
    together(named, blank, disable)('pimbo2', 'pimbo3', 'pimbo4', 'kirro2', 'kirro3'),
    kirro('ExpNormalBasket'),
    pimbo('ExpNormalBag'),
  ],
  firstAction: [bubbleAt('H', 300, 150), ask('H', 'fr_pickBag')],
};
