import { PIMBO_ON_LEGS, PIMBO_WITH_CAMERA } from '../../../characters/pimbo/front/legs.ts';
import { OPEN_HAND, RAISED } from '../../../characters/pimbo/front/rig.ts';
import { cues, goes, sends } from '../../../characters/scripts.ts';
import { type Talk, talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { stopHandle } from '../../../sound/handles.ts';
import { MUMBLE, waitsOn } from '../../shared/urging.ts';
import { A_NAME, afterNaming } from '../naming.ts';

/** What she says beside the board. */

type Line = Talk<'left' | 'right', never>;

const line = (rig: typeof PIMBO_ON_LEGS, own: Line) => talk(rig, { ...own, blinks: false });

/** Her open hand goes to the board beside her. */
const atBoard = (own: Line) =>
  line(PIMBO_WITH_CAMERA, {
    ...own,
    stands: { left: 'rest' },
    gesture: {
      head: [-4, -3.6, -3],
      right: { arm: -42, forearm: -40, hand: -30 },
      rightHand: OPEN_HAND,
    },
  });

const kirroTurns = sends('kirro1', 'lookAtPimbo');

const urging = line(PIMBO_ON_LEGS, { frames: 63, voice: MUMBLE, ends: waitsOn });

export const talks: Symbols = {
  /** Can you help us fill in the checklist? */
  Baby_talk_anime_02_2nddresscopy3: atBoard({
    frames: 107,
    voice: ['helpInMakingChecklistSND', 'helpInMakingChecklistSound'],
    ends: [sends('kirro1', 'iNeed'), goes('normal')],
  }),
  /** She names what was put into a box, whichever it was. */
  Baby_talk_anime_02_2nddresscopy2: line(PIMBO_WITH_CAMERA, {
    frames: 57,
    gesture: { left: RAISED },
    speaks: A_NAME,
    scripts: { 14: kirroTurns, 17: cues('playPimboVoiceOver') },
    ends: afterNaming,
  }),
  /** Please help us look for all these things! */
  Baby_talk_anime_02_2nddresscopy4: atBoard({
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
