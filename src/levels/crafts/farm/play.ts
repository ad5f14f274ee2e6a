/*
 * Describes the farm's craft table as data: which press moves the story on, where a carried thing
 * must land, and how the cards look at each request. The rows follow the story from the baskets to
 * the finished cycle. A row is chosen by what the hand points at or by an open request, where `H`
 * marks Pimbo's bubble and `A` Kirro's.
 */
import { AFTER_BOTH, AFTER_FARM, type Play } from '../../shared/play.ts';
import { on } from './hand.ts';

const loops = ['farmBGSND', 'natureAmbienceSND'] as const;
/**
 * Must match the target of Kirro's drops in the story and the name `kirro1` that the scene gives
 * her.
 */
const KIRRO = 'kirro1.hitMC';
/** She asks for the photos, and Pimbo sticks them on. */
const KIRRO_OR_CARD = [KIRRO, 'pimboCardPaper'];

/**
 * The photos run p4, p3, p1, p2 because a photo's number is its frame plus one: the egg is frame
 * 3, hence `p4`. In `looks`, the photo being asked for is still missing: at `fr_pupaPhoto` the
 * card holds egg and caterpillar only.
 */
export const play: Play = {
  visits: {
    first: { state: AFTER_FARM, loops },
    // The forest has come before the farm.
    second: { state: AFTER_BOTH, loops },
  },
  rows: [
    { hand: on.baskets, press: 'hitPlaceStuffs', on: 'hitPlaceKeepStuffs' },
    { when: 'H fr_cardPaper', press: 'cardPaper', on: 'hitPlaceKeepCardPaper' },
    { when: 'H fr_glue', press: 'glue', on: 'pimbo1.hitMC' },
    { when: 'A fr_butterflyEggPhoto', press: 'p4', on: KIRRO_OR_CARD },
    { when: 'A fr_caterPhoto', press: 'p3', on: KIRRO_OR_CARD },
    { when: 'A fr_pupaPhoto', press: 'p1', on: KIRRO_OR_CARD },
    { when: 'A fr_butterflyPhoto', press: 'p2', on: KIRRO_OR_CARD },
    { when: 'A fr_cardPaper', press: 'pimboCardPaper', on: 'hitPlaceKeepCardPaper2' },
    { when: 'A fr_pen', press: 'pen', on: KIRRO },
    { hand: on.card, press: 'hitPlaceCycle' },
  ],
  looks: {
    pimboCardPaper: {
      'H fr_glue': 'card',
      'A fr_butterflyEggPhoto': 'card, glue',
      'A fr_caterPhoto': 'card, glue, egg',
      'A fr_pupaPhoto': 'card, glue, egg, caterpillar',
      'A fr_butterflyPhoto': 'card, glue, egg, caterpillar, pupa',
      'A fr_cardPaper': 'card, glue, egg, caterpillar, pupa, butterfly',
    },
    kirroCardPaper: {
      'A fr_pen': 'card, glue, egg, caterpillar, pupa, butterfly',
      [`hand ${on.card}`]: 'card, glue, egg, caterpillar, pupa, butterfly, arrow ×4',
    },
  },
};
