import { act } from '../../../characters/act.ts';
import { HAND, LIPS, OPEN_HAND, PIMBO_FRONT, RAISED } from '../../../characters/pimbo/front/rig.ts';
import { cues, goes, sends, stepsOn } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { WITH_LEAVES } from './thistle.ts';

const TO_KIRRO = 'Pimbo1Eyesideblink_kirro';
const OK = ['okSND', 'okSound'] as const;

/** Her lines at the pine tree and the plum tree, seen from the front. */
export const talks: Symbols = {
  /** What a nice flower! What is its name? Her hand shows the thistles. */
  Baby_talk_anime_withlives: talk(PIMBO_FRONT, {
    frames: 150,
    voice: ['nameOfTheFlowerSND', 'nameOfTheFlowerSound'],
    eyes: TO_KIRRO,
    gesture: { left: { arm: 16, forearm: 14, hand: 12 } },
    stands: WITH_LEAVES,
    nods: [40, 96],
    scripts: { 17: sends('kirro2', 'lookAtPimbo2') },
    ends: [sends('kirro2', 'sayThistle'), goes('ExpNormalLeaf')],
  }),
  Baby_talk_anime_03copy3: talk(PIMBO_FRONT, {
    frames: 43,
    voice: OK,
    eyes: TO_KIRRO,
    gesture: { left: RAISED },
    stands: WITH_LEAVES,
    ends: cues('kirroAskToKeepPine'),
  }),
  /** She holds up her maple leaves. */
  Baby_talkl_mapleleaf: talk(PIMBO_FRONT, {
    frames: 85,
    voice: ['collectedMapleLeavesSND', 'collectedMapleLeavesSound'],
    ducked: 9,
    there: 16,
    heard: 16,
    eyes: 'Pimbo1Eyesideblink_01',
    stands: { ...WITH_LEAVES, left: 'rest' },
    gesture: {
      head: [-12.3, -2.8, -7.7],
      left: { arm: 6, forearm: 10 },
      right: { arm: -30, forearm: -52, hand: 6 },
      ease: 0.6,
    },
    nods: [46],
    ends: goes('mapleEcho'),
  }),
  /** Wow: the chameleon has changed its colour. She points at it, and it walks back. */
  Baby_talk_anime_03copy4: talk(PIMBO_FRONT, {
    frames: 43,
    voice: ['wowSND', 'wowSound'],
    eyes: { child: 'Pimbo1Eyeupblink', frame: 0 },
    gesture: {
      head: [-6, -3.6, -5],
      body: { height: 1.012 },
      left: { arm: 90, forearm: 38, hand: 6 },
      leftHand: { frame: HAND.pointing, palm: true },
    },
    ends: stepsOn('insect3'),
  }),
  Baby_talk_anime_03copy5: talk(PIMBO_FRONT, {
    frames: 43,
    voice: OK,
    eyes: TO_KIRRO,
    gesture: { left: RAISED },
    ends: cues('endTheLevel'),
  }),
  Baby_talk_anime_jusyplum: talk(PIMBO_FRONT, {
    frames: 64,
    voice: ['juicyPlumsSND', 'juicyPlumsSound'],
    stands: { eyes: 'Pimbo1Eyedownside_03' },
    ends: cues('pimboAskToKeepFruits'),
  }),
  /** Let's check what we have collected. */
  Baby_talk_anime_03momsaycopy: talk(PIMBO_FRONT, {
    frames: 94,
    voice: ['whatWeHaveCollectedSND', 'whatWeHaveCollectedSound'],
    stands: { rightHand: HAND.list },
    nods: [44],
    ends: cues('addNextStep'),
  }),

  // The story does not come to these.
  Baby_talk_anime_03copy: talk(PIMBO_FRONT, { frames: 81, eyes: 'Pimbo1Eyesideblink_01' }),
  Baby_talk_anime_03momsay: talk(PIMBO_FRONT, { frames: 94, ends: cues('clickOnKirro') }),
  Baby_talk_ok_chamalien: talk(PIMBO_FRONT, {
    frames: 65,
    there: 12,
    heard: 12,
    speaks: 20,
    back: 55,
    eyes: 'Pimbo1Eyeupblink',
    stands: { eyes: 'Pimbo1Eyesideblink_01' },
  }),
  Baby_talk_longtree: act(PIMBO_FRONT, {
    frames: 60,
    keys: {
      0: { head: 3.2, eyes: 'Pimbo1Eyeupblink', mouth: LIPS.awe },
      9: {
        head: [5, 8.4, 3.2],
        body: { height: 0.98 },
        left: { arm: 46, forearm: 30 },
        leftHand: OPEN_HAND,
        mouth: 'talks',
      },
      19: { head: 3.2, body: 'rest', left: { arm: 90, forearm: 40 } },
    },
  }),
};
