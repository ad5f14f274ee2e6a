import { PIMBO_ON_LEGS, PIMBO_WITH_CAMERA } from '../../../characters/pimbo/front/legs.ts';
import { cues, goes, sends } from '../../../characters/scripts.ts';
import { type Talk, talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { stopHandle } from '../../../sound/handles.ts';
import { MUMBLE, waitsOn } from '../../shared/urging.ts';
import { A_NAME, afterNaming } from '../naming.ts';

/** What she says beside the board. */

const line = (rig: typeof PIMBO_ON_LEGS, own: Talk<'left' | 'right', never>) =>
  talk(rig, { ...own, blinks: false });

const kirroTurns = sends('kirro1', 'lookAtPimbo');

const urging = line(PIMBO_ON_LEGS, { frames: 63, voice: MUMBLE, ends: waitsOn });

export const talks: Symbols = {
  /** Can you help us fill in the checklist? */
  Baby_talk_anime_02_2nddresscopy3: line(PIMBO_WITH_CAMERA, {
    frames: 107,
    voice: ['helpInMakingChecklistSND', 'helpInMakingChecklistSound'],
    ends: [sends('kirro1', 'iNeed'), goes('normal')],
  }),
  /** She names what was put into a box. */
  Baby_talk_anime_02_2nddresscopy2: line(PIMBO_WITH_CAMERA, {
    frames: 57,
    speaks: A_NAME,
    scripts: { 14: kirroTurns, 17: cues('playPimboVoiceOver') },
    ends: afterNaming,
  }),
  /** Please help us look for all these things! */
  Baby_talk_anime_02_2nddresscopy4: line(PIMBO_WITH_CAMERA, {
    frames: 104,
    voice: ['helpUsSND', 'helpUsSound'],
    scripts: { 17: kirroTurns, 95: () => stopHandle('talkSND') },
    ends: cues('objectsFaint'),
  }),

  // The story does not come to these here.
  Baby_talk_comeon_2nddress: urging,
  Baby_talk_focus_2nddress: urging,
  Baby_talk_anime_imgoing_2nddress: line(PIMBO_ON_LEGS, { frames: 80, voice: MUMBLE, ends: [] }),
  Baby_talk_anime_02_2nddresscopy: line(PIMBO_ON_LEGS, { frames: 90, ends: [] }),
  Baby_talk_anime_02_2nddress: line(PIMBO_ON_LEGS, {
    frames: 57,
    voice: MUMBLE,
    ends: cues('canPickAgain'),
  }),
};
