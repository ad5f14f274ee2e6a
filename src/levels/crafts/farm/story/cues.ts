import type { Cues } from '../../../../controller/rules.ts';
import {
  all,
  ask,
  fadeIn,
  hand,
  kirro,
  open,
  type Step,
  send,
  show,
  stepOn,
} from '../../../../controller/steps.ts';
import { bothAtEase, pimboClaps } from '../../../shared/story.ts';
import { CARD } from '../card.ts';
import { on } from '../hand.ts';
import type { Stage } from '../stages.ts';
import { ASKS_FOR } from './photos.ts';

/** A child's clip is over: the scene shows her table again, and the card as far as it has got. */
const cardGrown: Step = all(stepOn('pimboCardPaper'), show('pimboTable', 'pimboCardPaper'));
export const cardFinished: Step = all(
  send('kirroCardPaper', CARD.finished),
  show('kirroTable', 'kirroCardPaper'),
);

const nextPhoto = (stage: Stage): Step => all(bothAtEase, ask('A', ASKS_FOR[stage]), cardGrown);

/** In the order of the story. */
export const cues: Cues = {
  pimboAskForGlue: [bothAtEase, ask('H', 'fr_glue')],
  kirroAskForButterflyEggPhoto: [nextPhoto('egg'), fadeIn('glue')],
  kirroAskForCaterPhoto: [nextPhoto('caterpillar')],
  kirroAskForPupaPhoto: [nextPhoto('pupa')],
  kirroAskForButterflyPhoto: [nextPhoto('butterfly')],
  clapPimbo: [pimboClaps('clap'), kirro('thumbsup'), cardGrown],
  clickOnCycle: [cardFinished, fadeIn('pen'), bothAtEase, hand(on.card), open('hitPlaceCycle')],
};
