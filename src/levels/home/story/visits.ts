/*
 * Sets the home up for its two visits. A visit runs in three stages: `setUp` names, hides and
 * disables things and picks the copies of the girls in use, `firstTick` puts the girls in their
 * first state, and `firstAction` starts the story. The first visit begins with Kirro asking for a
 * pen, the return visit with both girls ready and dressed.
 */
import type { Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  blank,
  bubbleAt,
  close,
  disable,
  kirro,
  kirroIs,
  named,
  openWhole,
  pimboIs,
  send,
  set,
  show,
  together,
} from '../../../controller/steps.ts';
import { bothAtEase, leaveEmpty, leaveOut } from '../../shared/story.ts';
import { inside, PLACES, PROPS } from './things.ts';

/**
 * activityArray is filled here with the two errands that randomOrder1 later draws from, so both
 * the bag and the basket get their turn.
 */
export const firstVisit: Visit = {
  // A flag that was never set counts as a first visit too.
  if: () => !state.AGAIN_IN_LEVEL1,
  setUp: [
    close('bag', 'dolchi'),
    leaveOut('bag2', 'basket2', ...inside('dolchi'), ...inside('basket2')),
    set({ activityArray: ['fr_bag', 'fr_basket'] }),
    together(named, disable)(...PLACES, ...PROPS),
    named('cupboard.shirt', 'cupboard.pant', 'cupboard.socks'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  // She is still in the bath.
  firstTick: [
    together(named, blank, disable)('pimbo1', 'pimbo2', 'pimbo3', 'kirro2'),
    kirro('normal'),
  ],
  firstAction: [
    named('kirro1', 'kirro1.hitMC'),
    openWhole('kirro1.hitMC'),
    ask('A', 'fr_pen'),
    bubbleAt('A', 450, 288.8),
  ],
};

/**
 * Has no condition of its own and so must stay behind firstVisit in the list of visits. The flags
 * restore what the drops of the first visit would have set, such as SHIRT, PANT and SHOES, and the
 * things already used are left out.
 */
export const returnVisit: Visit = {
  setUp: [
    set({
      BATHROBE: false,
      SHIRT: true,
      CCAMERA: true,
      HAIRCLIP: true,
      SHOES: true,
      PANT: true,
      WETHAIR: false,
    }),
    together(named, blank, leaveOut)('pimbo1', 'pimbo2', 'kirro1'),
    leaveOut(
      ...['shoes1', 'dolchi', 'glue', 'biscuit', 'water', 'sponge', 'bag', 'colorSpray'],
      ...['camera', 'doorbin', 'eyes', 'card', 'hairClip'],
    ),
    together(show, disable)('bag2', 'basket2'),
    together(named, disable)(...PLACES, 'comb'),
    kirroIs('kirro2'),
    pimboIs('pimbo3'),
  ],
  firstTick: [
    send('stand', 2),
    together(leaveEmpty, disable)('pimbo1', 'pimbo2', 'kirro1'),
    bothAtEase,
  ],
  firstAction: [kirro('letsGo')],
};
