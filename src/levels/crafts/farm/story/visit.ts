/*
 * Sets the farm's table to its starting state and leaves one thing to do: press the baskets. The
 * name lists drive the set-up, and `TO_HAND` also serves the drop that lays the things out and the
 * hint that opens them.
 */
import type { Visit } from '../../../../controller/rules.ts';
import {
  disable,
  hand,
  kirroIs,
  named,
  open,
  pimboIs,
  send,
  together,
  whole,
} from '../../../../controller/steps.ts';
import { bothAtEase, leaveOut } from '../../../shared/story.ts';
import { on } from '../hand.ts';
import { PHOTO_OF } from '../stages.ts';
import { PHOTOS } from './photos.ts';

/** What comes out of the baskets. */
export const TO_HAND = [...PHOTOS.map(({ name }) => name), 'pen', 'cardPaper', 'glue'];

/**
 * Pimbo's card is kept out of `TO_HAND` because it appears later, when the blank card is dropped.
 */
const TAKEN = [...TO_HAND, 'pimboCardPaper'];
/**
 * Endings of the scene's `hitPlace` names.
 */
const PLACES = ['Stuffs', 'KeepStuffs', 'KeepCardPaper', 'KeepCardPaper2', 'Cycle'];

/** The table is bare, and the baskets beside it are full. */
export const visit: Visit = {
  setUp: [
    together(named, whole)(...TAKEN, ...TAKEN.map((thing) => `D${thing}`)),
    together(named, leaveOut)(...TAKEN, 'kirroCardPaper'),
    together(named, disable)(...PLACES.map((place) => `hitPlace${place}`)),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
    disable('basket2'),
  ],
  firstTick: [...PHOTOS.map(({ name, stage }) => send(name, PHOTO_OF[stage])), bothAtEase],
  firstAction: [hand(on.baskets), open('hitPlaceStuffs')],
};
