import { RAISED } from '../../../characters/pimbo/front/rig.ts';
import { madeOf } from '../../../characters/rig.ts';
import { cues, type Does, goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Voice } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import { drawn } from '../../../library/places.ts';
import { stopHandle } from '../../../sound/handles.ts';
import { MUMBLE, waitsOn } from '../../shared/urging.ts';
import { PIMBO, WITH_BASKET } from './figure.ts';

/** Her legs show below the bathrobe, all in one picture. */
const { leftLeg, rightLeg, leftFoot, rightFoot, ...robed } = PIMBO.parts;
const AT_THE_DOOR = madeOf(PIMBO, { legs: { child: '_117a', ...drawn('_117a') }, ...robed });

const TO_KIRRO = 'Pimbo1Eyesideblink_kirro';

const line = (frames: number, voice: Voice, ends: Does, eyes = 'Pimbo1Eyefrontblink') => {
  // Held out as usual, her hand would show Kirro the wardrobe.
  const gesture = eyes === TO_KIRRO ? { left: RAISED } : {};
  return talk(PIMBO, { frames, voice, ends, stands: { eyes }, gesture, blinks: false });
};

/** What she says at home. Each line stands in its container beside the caption with its words. */
export const talks: Symbols = {
  Baby_talk_anime_Ihavegotready: talk(AT_THE_DOOR, {
    frames: 101,
    voice: ['letMeGetReadySND', 'letMeGetReadySound'],
    blinks: false,
    ends: cues('pimboAskForKirro'),
  }),
  Baby_talk_anime_02: line(125, ['packStuffsSND', 'packStuffsSound'], cues('nowPickObjects')),
  Baby_talk_comeon: line(63, ['pimboComeOnSND', 'pimboComeOnSound'], waitsOn),
  Baby_talk_focus: line(63, MUMBLE, waitsOn),
  Baby_talk_anime_Whatwe: line(
    55,
    ['whatObjectsSND', 'whatObjectsSound'],
    [sends('kirro2', 'letsCheckout'), goes('lookAtKirro')],
    TO_KIRRO,
  ),
  Baby_talk_anime_ok: line(41, ['okSND', 'okSound'], cues('kirroAskForCamera'), TO_KIRRO),

  // The story does not come to these here.
  Baby_talk_anime_02copy: line(85, MUMBLE, [sends('kirro1', 'iNeed'), goes('normal')]),
  Baby_talk_anime_02copy2: line(57, MUMBLE, () => {}),
  Baby_talk_anime_imgoing: talk(WITH_BASKET, {
    frames: 80,
    blinks: false,
    parts: { body: { child: 'c_body_' } },
    // The basket is a little off her side.
    stands: { right: { arm: -14, forearm: -6 } },
    voice: ['goingForBrambolSND', 'goingForBrambolSound'],
    scripts: { 71: () => stopHandle('talkSND') },
    ends: cues('endTheLevel'),
  }),
};
