import type { Figure } from '../../../characters/figure.ts';
import { rightArm } from '../../../characters/pimbo/arms.ts';
import { type Talk, talkBeat } from '../../../characters/pimbo/talk-beat.ts';
import { stopHandle } from '../../../controller/handles.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { drawn } from '../../../library/places.ts';
import type { Script } from '../../../stage/symbol.ts';
import { waitsOn } from '../../shared/urging.ts';
import { PIMBO, WITH_BASKET } from './figure.ts';

/** What she says at home. Each line stands in its container beside the caption with its words. */

const MUMBLE = ['talkSND', 'talkSound', true] as const;

const TO_KIRRO = { ...PIMBO, eyes: { ...PIMBO.eyes, child: 'Pimbo1Eyesideblink_kirro' } };

/** Her legs show below the bathrobe, all in one picture. */
const { leftLeg, rightLeg, leftFoot, rightFoot, ...robed } = PIMBO;
const AT_THE_DOOR = { legs: { child: '_117a', ...drawn('_117a'), keys: {} }, ...robed };

/** With the basket on her arm, a little off her side. */
const out = rightArm({ arm: -14, forearm: -6 });
const GOING = {
  ...WITH_BASKET,
  body: { ...PIMBO.body, child: 'c_body_' },
  rightArm: { ...PIMBO.rightArm, ...out.rightArm },
  rightHand: { ...PIMBO.rightHand, ...out.rightHand },
  rightFingers: { ...PIMBO.rightFingers, ...out.rightFingers },
  basket: {
    ...WITH_BASKET.basket,
    at: [68.2, 167.1],
    keys: { 6: 'rest', 14: { at: [71.2, 162.6] }, 71: {}, 79: 'rest' },
  },
} satisfies Figure;

type Voice = NonNullable<Talk['voice']>;
const talk = (frames: number, voice: Voice, ends: Script, figure: Figure = PIMBO) =>
  talkBeat({ frames, figure, voice, ends });

export const talks: Symbols = {
  Baby_talk_anime_Ihavegotready: talk(
    101,
    ['letMeGetReadySND', 'letMeGetReadySound'],
    () => cue('pimboAskForKirro'),
    AT_THE_DOOR,
  ),
  Baby_talk_anime_02: talk(125, ['packStuffsSND', 'packStuffsSound'], () => cue('nowPickObjects')),
  Baby_talk_comeon: talk(63, ['pimboComeOnSND', 'pimboComeOnSound'], waitsOn),
  Baby_talk_focus: talk(63, MUMBLE, waitsOn),
  Baby_talk_anime_Whatwe: talk(
    55,
    ['whatObjectsSND', 'whatObjectsSound'],
    (clip) => {
      clip.scene.find('kirro2')?.goTo('letsCheckout');
      clip.container.goTo('lookAtKirro');
    },
    TO_KIRRO,
  ),
  Baby_talk_anime_ok: talk(41, ['okSND', 'okSound'], () => cue('kirroAskForCamera'), TO_KIRRO),

  // The story does not come to these here.
  Baby_talk_anime_02copy: talk(85, MUMBLE, (clip) => {
    clip.scene.find('kirro1')?.goTo('iNeed');
    clip.container.goTo('normal');
  }),
  Baby_talk_anime_02copy2: talk(57, MUMBLE, () => {}),
  Baby_talk_anime_imgoing: talkBeat({
    frames: 80,
    figure: GOING,
    voice: ['goingForBrambolSND', 'goingForBrambolSound'],
    scripts: { 71: () => stopHandle('talkSND') },
    ends: () => cue('endTheLevel'),
  }),
};
