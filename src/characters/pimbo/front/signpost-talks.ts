import type { Symbols } from '../../../library/library.ts';
import { stopHandle } from '../../../sound/handles.ts';
import { cues, goes, sends } from '../../scripts.ts';
import { type Talk, talk } from '../../talk.ts';
import { HAND, PIMBO_FRONT_WITH_BASKET, RAISED } from './rig.ts';

const turnFriend = sends('kirro1', 'lookAtPimbo');

/** At the signposts her head leans towards her hand, and her eyes go to Kirro. */
export const atTheSignpost = (own: Talk<'left' | 'right', never>) =>
  talk(PIMBO_FRONT_WITH_BASKET, {
    eyes: 'Pimbo1Eyesideblink_kirro',
    ...own,
    gesture: { head: [-10.4, -3.6, -6.7], ...own.gesture },
  });

/** The overgrown sign is on her basket's side: she leans to it and lifts a finger, rather than point away. */
const LOOK_THERE = {
  head: [8, -3.6, 5.5],
  left: { arm: 44, forearm: 126, hand: 16 },
  leftHand: { frame: HAND.pointing, palm: true },
} as const;

export const signpostTalks: Symbols = {
  /** There is a signboard: so far away that she cannot point at it. */
  Baby_talkl_withbasketsisLook: atTheSignpost({
    frames: 95,
    voice: ['thereIsASignboardSND', 'thereIsASignboardSound'],
    gesture: { left: RAISED },
    scripts: { 14: turnFriend },
    ends: cues('kirroAskToGo'),
  }),
  /** Where shall we go? */
  Baby_talkl_withbasketwheretogocopy: atTheSignpost({
    frames: 63,
    voice: ['whereToGoSND', 'whereToGoSound'],
    scripts: { 14: turnFriend },
    ends: [sends('kirro1', 'userDecide'), goes('normal')],
  }),
  /** There is another signboard. */
  Baby_talkl_withbasketwheretogocopy2: atTheSignpost({
    frames: 90,
    voice: ['oneMoreSND', 'oneMoreSound'],
    gesture: LOOK_THERE,
    scripts: { 81: () => stopHandle('talkSND') },
    ends: cues('kirroAskToClick'),
  }),
  /** The sign shows the way to the lake. */
  Baby_talkl_withbasketthareisalake: atTheSignpost({
    frames: 101,
    voice: ['directingSND', 'directingSound'],
    gesture: LOOK_THERE,
    ends: cues('bothLaugh'),
  }),
};
