import type { Drop } from '../../../../controller/rules.ts';
import { ask, close, hide, kirro, pimbo, send, show } from '../../../../controller/steps.ts';
import { call } from '../../../../controller/story.ts';
import { CARD } from '../card.ts';
import { on } from '../hand.ts';
import { PHOTOS } from './photos.ts';
import { TO_HAND } from './visit.ts';

/** A child's clip draws her table and card, so that her hands can be over them. */
const pimboWorks = hide('pimboTable', 'pimboCardPaper');
const kirroWorks = hide('kirroTable', 'kirroCardPaper');

const TO_KIRRO = { on: 'kirro1.hitMC', who: 'A' } as const;

/** In the order of the story. */
export const drops: readonly Drop[] = [
  {
    thing: 'Dall',
    place: 'hitPlaceKeepStuffs',
    hand: on.table,
    does: [show(...TO_HAND), ask('H', 'fr_cardPaper')],
  },
  {
    thing: 'DcardPaper',
    place: 'hitPlaceKeepCardPaper',
    asks: 'fr_cardPaper',
    hand: on.pimbosMat,
    does: [call('pimboAskForGlue'), show('pimboCardPaper')],
  },
  {
    thing: 'Dglue',
    on: 'pimbo1.hitMC',
    asks: 'fr_glue',
    does: [pimboWorks, pimbo('dropGlue'), close('glue')],
  },
  ...PHOTOS.map(({ name, asks, turn }) => ({
    thing: `D${name}`,
    ...TO_KIRRO,
    // She hands it on to Pimbo, who sticks it on the card.
    or: 'pimboCardPaper',
    asks,
    does: [kirro(`giveToPimbo${turn}`), pimbo(`stick${turn}`), pimboWorks],
  })),
  {
    thing: 'DpimboCardPaper',
    place: 'hitPlaceKeepCardPaper2',
    who: 'A',
    asks: 'fr_cardPaper',
    hand: on.kirrosMat,
    does: [
      kirro('normal'),
      send('kirroCardPaper', CARD.allPhotos),
      show('kirroCardPaper'),
      ask('A', 'fr_pen'),
    ],
  },
  { thing: 'Dpen', ...TO_KIRRO, asks: 'fr_pen', does: [kirro('write'), kirroWorks, close('pen')] },
];
