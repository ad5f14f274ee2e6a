import type { Cues } from '../../../../controller/rules.ts';
import {
  all,
  ask,
  hand,
  kirro,
  open,
  type Step,
  send,
  show,
  stepOn,
} from '../../../../controller/steps.ts';
import { flyHome } from '../../../shared/flying-home.ts';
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

/** The tools as they are in a hand that has done its work. */
const PIMBOS_GLUE = { x: 324, y: 321, size: 0.95, turn: -180 };
const KIRROS_PENCIL = { x: 552, y: 332, size: 0.9, turn: 178 };

/** In the order of the story. */
export const cues: Cues = {
  pimboAskForGlue: [bothAtEase, ask('H', 'fr_glue')],
  kirroAskForButterflyEggPhoto: [nextPhoto('egg'), flyHome(PIMBOS_GLUE, 'glue')],
  kirroAskForCaterPhoto: [nextPhoto('caterpillar')],
  kirroAskForPupaPhoto: [nextPhoto('pupa')],
  kirroAskForButterflyPhoto: [nextPhoto('butterfly')],
  clapPimbo: [pimboClaps('clap'), kirro('thumbsup'), cardGrown],
  clickOnCycle: [
    cardFinished,
    flyHome(KIRROS_PENCIL, 'pen'),
    bothAtEase,
    hand(on.card),
    open('hitPlaceCycle'),
  ],
};
