/*
 * Sets the stage for the two ways into the forest: at its near side with the luggage still in
 * hand, or under the plum tree after the board. Both share `setUp`; each then chooses its
 * containers, and its first tick puts the children in their poses.
 */
import type { Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  bubbleAt,
  disable,
  hide,
  kirro,
  kirroIs,
  named,
  pimbo,
  pimboIs,
  type Steps,
  send,
  set,
  together,
  whole,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase, leaveEmpty, leaveOut } from '../../shared/story.ts';
import { PETALS } from './wind.ts';

/**
 * Only the endings are listed: `TakeStuffs` becomes `hitPlaceTakeStuffs`, which has to be a name
 * in the scene.
 */
const HIT_PLACES = [
  ...['TakeStuffs', 'KeepStuffs', 'KeepKirro', 'KeepPimbo', 'KeepPimbo2', 'TakePine', 'TakeMaple'],
  ...['KeepBasket', 'Insect', 'KeepWood', 'Both', 'NearBridge', 'PickBoth', 'KeepBoth', 'Twig'],
  ...['TakeFruits', 'KeepFruits', 'TakeSid'],
].map((place) => `hitPlace${place}`);

/** What comes flying, blowing or running later on. */
const PASSING = ['wind', ...PETALS, 'sid', 'insect1', 'insect2', 'bothCross'];

/** The containers in which nobody stands as the visit begins. */
const FURTHER_ON = ['pimbo2', 'pimbo3', 'pimbo5', 'kirro2', 'kirro4'];
/**
 * The return uses `pimbo5` and `kirro4`, so those two are missing here.
 */
const LEFT_BEHIND = ['pimbo1', 'pimbo2', 'pimbo3', 'kirro1', 'kirro2'];

/**
 * Disables the hit places for both visits. The first visit also hides them, which is why `offer`
 * both opens and shows.
 */
export const setUp: Steps = [
  together(named, whole)(
    ...['pimbo1', 'kirro1', 'pimbo5', 'kirro4', 'wood', 'twig', 'sid'],
    ...['Dwood', 'Dtwig', 'Dtwig2', 'Dsid'],
  ),
  together(named, disable)(...HIT_PLACES),
  leaveOut(...PASSING),
];

/**
 * The children's containers are chosen in `setUp` because the poses in `firstTick` name none.
 */
export const firstVisit: Visit = {
  // The return visit has no condition of its own and serves when this one fails.
  if: () => !state.AGAIN_IN_LEVEL2,
  setUp: [
    set({ FOREST_PLAYED2: false }),
    together(named, hide, disable)(...FURTHER_ON),
    leaveOut('basket', 'basket2', 'bag', 'bridge'),
    hide(...HIT_PLACES),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  firstTick: [leaveEmpty(...FURTHER_ON), kirro('ExpNormalBasket'), pimbo('ExpNormalBag')],
  firstAction: [bubbleAt('H', 515, 170), ask('H', 'fr_pickStuffs')],
};

/** Back from the board, under the plum tree. Nobody asks until the wind has blown over. */
export const returnVisit: Visit = {
  setUp: [
    set({ FOREST_PLAYED2: true }),
    together(named, hide, disable)(...LEFT_BEHIND),
    leaveOut('wood', 'fruits', 'sprig'),
    disable('petals'),
    kirroIs('kirro4'),
    pimboIs('pimbo5'),
  ],
  firstTick: [send('pineTree', 2), leaveEmpty(...LEFT_BEHIND), bothAtEase, call('windStart')],
  firstAction: [],
};
