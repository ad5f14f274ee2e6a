import type { Cues } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  either,
  hide,
  kirro,
  loop,
  pimbo,
  playFrom,
  quiet,
  send,
  set,
  show,
  stepOn,
  when,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { kirroLaughs, pimboLaughs } from '../../shared/story.ts';

export const PETALS = ['petals.p1', 'petals.p2', 'petals.p3'];

/** The first visit has a gust; the return visit a slow wind, on the next frame of `wind`. */
const isGust = () => !state.AGAIN_IN_LEVEL2;

/** The wind tears petals from the flowers. The third stream of them tells the children what to do. */
export const wind: Cues = {
  windStart: [
    ...[...PETALS, 'petals.petals2'].map((petals) => playFrom(petals, 1)),
    show(...PETALS, 'wind'),
    either(isGust, [playFrom('wind.wind2', 1)], [stepOn('wind')]),
  ],
  windStop: [
    quiet('windSND'),
    ...['petals.petals2', ...PETALS].map((petals) => send(petals, 0)),
    when(isGust, send('wind.wind2', 0)),
    hide('wind', ...PETALS),
  ],
  /** The gust is over, and has shaken maple seeds loose. */
  bothHappy3: [
    pimboLaughs('laugh'),
    kirroLaughs('laugh'),
    playFrom('sid', 1),
    show('sid'),
    call('windStop'),
  ],
  bothTryingToCatch: [
    pimbo('tryToCatch'),
    kirro('tryToCatch'),
    set({ isHappy: true, happyCnt: 0 }),
    loop('windSND'),
  ],
};
