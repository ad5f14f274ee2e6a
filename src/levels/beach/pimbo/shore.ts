import { moods } from '../../../characters/mood.ts';
import { afterPasses, onPass } from '../../../characters/passes.ts';
import { hearts } from '../../../characters/pimbo/hearts.ts';
import { cheering } from '../../../characters/pimbo/side/acts.ts';
import { GAZE, HAND, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** Her head for the places that show her as she is drawn. */
export const AS_DRAWN = { parts: { head: { child: 'baby_face_new___000' } } } as const;

/** She points at what she takes for a rock. */
const wantsARest = {
  frames: 59,
  eyes: GAZE.downLeft,
  gesture: { head: -3, far: { arm: 34, forearm: 12, hand: 4 }, farHand: HAND.pointing },
  nods: [20, 34],
  scripts: { 9: sends('kirro1', 'lookAtPimbo') },
  ends: cues('pimboAskForTurtle'),
} as const;

const callsKirro = { scripts: { 19: onPass('loopCnt2', { 2: cues('kirroAskToCome') }) } };
const atTheWaves = {
  stands: { eyes: GAZE.downLeft },
  scripts: { 23: afterPasses(2, 'loopCntA', cues('bothAskForWaves')) },
};
const backdrop = hearts('Heart01');

/** She stands on the sand: talks, watches the sea, sobs. */
export const shore: Symbols = {
  Babystnd34TALK_001copy6: talk(PIMBO_SIDE, {
    ...wantsARest,
    ...AS_DRAWN,
    voice: ['restForSometimesSND', 'restForSometimesSound'],
  }),
  ...moods(
    PIMBO_SIDE,
    {},
    {
      Babystnd34normallookwaves: ['normal', atTheWaves],
      Babystnd34sobing_flip1copy: ['sobbing', { ...callsKirro, ...AS_DRAWN }],
      Babystnd34tense_lookatkirro: [
        'tense',
        { ...AS_DRAWN, stands: { eyes: GAZE.worriedRight, head: -5 }, peak: { head: -1.4 } },
      ],

      // No step of the story shows any from here on.
      Babystnd34normallookwavescopy: ['normal', { ...atTheWaves, ...AS_DRAWN }],
      Babystnd34sobingcopy2: ['sobbing', callsKirro],
      Babystnd34sobingcopy3: ['sobbing', callsKirro],
      Babystnd34happyhartcopy: ['laugh', { backdrop }],
      Babystnd34happyhart_flipcopy2: ['laugh', { ...AS_DRAWN, backdrop }],
    },
  ),
  Babystnd34TALK_001copy3: talk(PIMBO_SIDE, {
    ...wantsARest,
    voice: ['talkSND', 'talkSound', true],
    back: 44,
  }),
  Babystnd34hurryanimes: cheering(
    AS_DRAWN.parts.head.child,
    afterPasses(4, 'loopCnt', cues('pimboHurrayDone')),
  ),
};
