import { type Talk, talkBeat } from '../../../characters/pimbo/talk-beat.ts';
import { framesOf } from '../../../characters/voice.ts';
import { playInto, stopHandle } from '../../../controller/handles.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Script } from '../../../stage/symbol.ts';
import { waitsOn } from '../../shared/urging.ts';
import { A_NAME, afterNaming } from '../naming.ts';
import { PIMBO, PIMBO_WITH_CAMERA } from './figure.ts';

/** What she says beside the board. */

const TALK = ['talkSND', 'talkSound', true] as const;

const kirroTurns: Script = (clip) => clip.scene.find('kirro1')?.goTo('lookAtPimbo');

const urging: Talk = { frames: 63, figure: PIMBO, voice: TALK, ends: waitsOn };

const nothing = () => {};

export const talks: Symbols = {
  /** Can you help us fill in the checklist? */
  Baby_talk_anime_02_2nddresscopy3: talkBeat({
    frames: 107,
    figure: PIMBO_WITH_CAMERA,
    voice: ['helpInMakingChecklistSND', 'helpInMakingChecklistSound'],
    ends: (clip) => {
      clip.scene.find('kirro1')?.goTo('iNeed');
      clip.container.goTo('normal');
    },
  }),
  /** She names what was put into a box. */
  Baby_talk_anime_02_2nddresscopy2: talkBeat({
    frames: 57,
    figure: PIMBO_WITH_CAMERA,
    speaks: A_NAME,
    scripts: { 14: kirroTurns, 17: () => cue('playPimboVoiceOver') },
    ends: afterNaming,
  }),
  /** Please help us look for all these things! */
  Baby_talk_anime_02_2nddresscopy4: talkBeat({
    frames: 104,
    figure: PIMBO_WITH_CAMERA,
    speaks: framesOf('helpUsSound'),
    scripts: {
      17: (clip) => {
        playInto('helpUsSND', 'helpUsSound');
        kirroTurns(clip);
      },
      95: () => stopHandle('talkSND'),
    },
    ends: () => cue('objectsFaint'),
  }),

  // The story does not come to these here.
  Baby_talk_comeon_2nddress: talkBeat(urging),
  Baby_talk_focus_2nddress: talkBeat(urging),
  Baby_talk_anime_imgoing_2nddress: talkBeat({
    frames: 80,
    figure: PIMBO,
    voice: TALK,
    ends: nothing,
  }),
  Baby_talk_anime_02_2nddresscopy: talkBeat({ frames: 90, figure: PIMBO, ends: nothing }),
  Baby_talk_anime_02_2nddress: talkBeat({
    frames: 57,
    figure: PIMBO,
    voice: TALK,
    ends: () => cue('canPickAgain'),
  }),
};
