/*
 * Builds the lines spoken at the signposts by handing each one's length, voice and follow-up to
 * `talkBeat`. Its scripts run while she speaks; `ends` runs on the last frame, once the clip has
 * stopped, and moves the story on.
 */
import { stopHandle } from '../../controller/handles.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import type { Script } from '../../stage/symbol.ts';
import type { Figure } from '../figure.ts';
import { ON_THE_WALK } from './figure.ts';
import { type Talk, talkBeat } from './talk-beat.ts';

/** What she says at the signposts on the walk. */

const turnFriend: Script = (clip) => clip.scene.find('kirro1')?.goTo('lookAtPimbo');

/**
 * Leaning left mirrors the face's moves: the head's 10.4 points to the right become 10.4 to the
 * left.
 */
const say = (
  talk: Omit<Talk, 'figure' | 'turnsToFriend' | 'leans'>,
  figure: Figure = ON_THE_WALK,
) => talkBeat({ ...talk, figure, turnsToFriend: true, leans: 'left' });

/**
 * Extra scripts must keep off frame 17 and the last one, where `talkBeat` puts its own over them.
 */
export const signpostTalks: Symbols = {
  /** There is a signboard. */
  Baby_talkl_withbasketsisLook: say({
    frames: 95,
    voice: ['thereIsASignboardSND', 'thereIsASignboardSound'],
    scripts: { 14: turnFriend },
    ends: () => cue('kirroAskToGo'),
  }),
  /** Where shall we go? */
  Baby_talkl_withbasketwheretogocopy: say({
    frames: 63,
    voice: ['whereToGoSND', 'whereToGoSound'],
    scripts: { 14: turnFriend },
    // Runs on frame 62, and sets both the friend and her own container going.
    ends: (clip) => {
      clip.scene.find('kirro1')?.goTo('userDecide');
      clip.container.goTo('normal');
    },
  }),
  /** There is another signboard. */
  Baby_talkl_withbasketwheretogocopy2: say({
    frames: 90,
    voice: ['oneMoreSND', 'oneMoreSound'],
    scripts: { 81: () => stopHandle('talkSND') },
    ends: () => cue('kirroAskToClick'),
  }),
  /** The sign shows the way to the lake. */
  Baby_talkl_withbasketthareisalake: say({
    frames: 101,
    voice: ['directingSND', 'directingSound'],
    ends: () => cue('bothLaugh'),
  }),
};
