import type { Visit } from '../../../../controller/rules.ts';
import {
  bubbleAt,
  disable,
  hand,
  kirroIs,
  named,
  open,
  pimboIs,
  together,
  whole,
} from '../../../../controller/steps.ts';
import { bothAtEase, leaveOut } from '../../../shared/story.ts';
import { on } from '../hand.ts';

/** What a press takes from the table. The seeds are too small for that: they have a hit place. */
export const TO_HAND = ['pine', 'glue', 'eyes', 'sponge', 'blueSpray', 'redSpray', 'greenSpray'];
export const SEEDS = ['seed1', 'seed2', 'seed3'];

const CARRIED = [...TO_HAND, ...SEEDS, 'twig', 'craft'].map((thing) => `D${thing}`);
const PLACES = ['PickAll', 'KeepAll', 'Seed', 'Craft', 'Twig'].map((place) => `hitPlace${place}`);

/** The table is bare, and the baskets beside it are full. */
export const visit: Visit = {
  setUp: [
    together(named, whole)(...CARRIED),
    together(named, leaveOut)(...TO_HAND, ...SEEDS, 'pimboCraft', 'kirroCraft'),
    together(named, disable)(...PLACES),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  firstTick: [bothAtEase],
  firstAction: [bubbleAt('H', 335, 150), hand(on.baskets), open('hitPlacePickAll')],
};
