/*
 * Builds the clips in which Kirro speaks. Each hands a rig to talk together with the shared length
 * and gaze, then adds what is its own: a script on an early frame that sends a Pimbo clip to look
 * at her, and the cues or jumps that follow at the end.
 */
import type { Symbols } from '../../library/library.ts';
import { cues, goes, sends } from '../scripts.ts';
import { talk } from '../talk.ts';
import { KIRRO, KIRRO_AT_HOME, KIRRO_WITH_BASKET } from './rig.ts';

/**
 * Spread first in each clip, so a field written after it wins. The script frames 7, 12 and 13 all
 * fall inside these 75 frames.
 */
const TO_PIMBO = { frames: 75, eyes: 'Kirsyeyeside' };
const LETS_GO = ['kirroLetsGoNowSND', 'kirroLetsGoNowSound'] as const;

/** Pimbo turns to her. */
export const callsOver = (who: string) => sends(who, 'lookAtKirro');

/** What Kirro says in more than one place. */
export const talkingClips: Symbols = {
  Kirro_talk: talk(KIRRO_AT_HOME, {
    ...TO_PIMBO,
    scripts: { 7: callsOver('pimbo1') },
    ends: cues('appearIcons'),
  }),
  Kirro_talkcopy: talk(KIRRO_AT_HOME, {
    ...TO_PIMBO,
    voice: LETS_GO,
    scripts: { 13: callsOver('pimbo3') },
    ends: [sends('pimbo3', 'ok'), goes('lookAtPimbo')],
  }),
  Kirro_talk_withbasketuserdecide: talk(KIRRO, {
    ...TO_PIMBO,
    scripts: { 13: callsOver('pimbo1') },
    ends: cues('bothShake'),
  }),
  Kirro_talk_withbasket: talk(KIRRO, {
    ...TO_PIMBO,
    scripts: { 7: callsOver('pimbo2') },
    ends: cues('kirroAskToClick'),
  }),
  /** Both her arms open: off we go. */
  Kirro_talk_withbasketletsGo: talk(KIRRO_WITH_BASKET, {
    ...TO_PIMBO,
    voice: LETS_GO,
    heard: 12,
    gesture: { left: { arm: 2.5, forearm: 21 }, right: { arm: -8.5, forearm: 12.5 } },
    scripts: { 12: callsOver('pimbo1') },
    ends: cues('kirroAskToGo'),
  }),
};
