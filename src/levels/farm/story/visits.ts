/*
 * Puts the farm into its starting state, with common steps in `setUp` and a separate scene for
 * each visit. Both visits draw on the same lists of figures to decide who is left out, then use
 * their first tick and first action to start the opening clips or request. `FARM_PLAYED2` records
 * which one ran: false for the first, true for the return.
 */
import type { Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  bubbleAt,
  disable,
  farmer,
  hide,
  kirro,
  kirroIs,
  mirrorBubble,
  named,
  pimbo,
  pimboIs,
  type Steps,
  send,
  set,
  together,
  whole,
} from '../../../controller/steps.ts';
import { bothAtEase, leaveEmpty, leaveOut } from '../../shared/story.ts';
import { PHOTOS, PUPAE } from './butterflies.ts';

/**
 * The first visit starts with these two; the return visit leaves them out.
 */
const AT_THE_GATE = ['pimbo1', 'kirro1'];
/** In the flower bed and at the sunflowers. */
const ON_THE_WAY = ['pimbo2', 'pimbo3', 'pimbo4', 'pimbo5', 'kirro2', 'kirro3'];
/**
 * Left out on the first visit, but present from the start on the return, when `kirro4` and
 * `pimbo6` are the current children.
 */
const AT_THE_CANE = ['pimbo6', 'kirro4', 'man'];

/**
 * Names inside the basket: `firstVisit` turns 'photo' into 'basket.photo' and leaves out all six.
 */
const FINDS = ['photo', 'photo2', 'tulip', 'iris', 'sunflower', 'daffodil'];
/**
 * The prefix is added at the end, so 'Basket' becomes 'hitPlaceBasket', the place where the
 * sunflower is dropped. A place missing here is not disabled by `setUp`.
 */
const PLACES = [
  ...['KeepStuffs1', 'KeepStuffs2', 'KeepPimbo', 'KeepPimbo3', 'KeepKirro', 'Basket'],
  ...['TakeIris', 'TakeTulip', 'TakeDaffodils', 'Puppa', 'Butterfly', 'PickBoth', 'KeepBoth'],
  ...['TakeSunflower', 'PickBoth2', 'KeepBoth2', 'SugarcaneBox', 'TakeSugarcane'],
].map((place) => `hitPlace${place}`);

/**
 * The knife is left out until the farmer's `fr_sugarcane2` drop shows and opens it.
 */
export const setUp: Steps = [
  together(named, whole)(...AT_THE_GATE, ...ON_THE_WAY, ...AT_THE_CANE, 'knife'),
  together(named, disable)(...PLACES, 'leaf'),
  leaveOut('knife'),
];

export const firstVisit: Visit = {
  // An unset `AGAIN_IN_LEVEL3` also counts as a first visit.
  if: () => !state.AGAIN_IN_LEVEL3,
  setUp: [
    set({
      FARM_PLAYED2: false,
      activityArray: ['fr_irisFlower', 'fr_tulipFlower'],
      pupaArray: PUPAE,
    }),
    leaveOut('bag', 'basket2', 'basket', ...FINDS.map((find) => `basket.${find}`), 'eggCater'),
    leaveOut(...ON_THE_WAY, ...AT_THE_CANE),
    // While Pimbo stands before it, its leaves would seem to grow out of her hair.
    hide('cane'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  firstTick: [
    leaveEmpty(...ON_THE_WAY, ...AT_THE_CANE),
    kirro('ExpNormalBasket'),
    pimbo('ExpNormalBag'),
  ],
  firstAction: [mirrorBubble('H'), bubbleAt('H', 280, 190), ask('H', 'fr_pickStuffs')],
};

/** Back from the board: the farmer is at work again, and Kirro has an idea. */
export const returnVisit: Visit = {
  setUp: [
    set({ FARM_PLAYED2: true }),
    leaveOut('basket.photo', 'cater', 'leaf', 'sunflower', ...PUPAE, ...AT_THE_GATE, ...ON_THE_WAY),
    hide('iris', 'tulip', 'daffodils'),
    kirroIs('kirro4'),
    pimboIs('pimbo6'),
  ],
  firstTick: [
    // His clip draws a box of its own.
    hide('box'),
    farmer('cutSugarcane'),
    send('basket.photo2', PHOTOS.caterpillar),
    leaveEmpty(...AT_THE_GATE, ...ON_THE_WAY),
    bothAtEase,
  ],
  firstAction: [kirro('letsMakeCraft')],
};
