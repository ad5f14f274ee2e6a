import { AT_HOME } from '../../../characters/pimbo/figure.ts';
import { talkBeat } from '../../../characters/pimbo/talk-beat.ts';
import type { Symbols } from '../../../library/library.ts';

export const talks: Symbols = {
  Baby_talk_comeon: talkBeat({
    frames: 63,
    figure: AT_HOME,
    voice: ['pimboComeOnSND', 'pimboComeOnSound'],
    ends: (clip) => clip.container.goTo('normal2'),
  }),
};
