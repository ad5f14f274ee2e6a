import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { moods } from '../../../characters/mood.ts';
import { onPass } from '../../../characters/passes.ts';
import { HAND, LIPS, OPEN_HAND, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { cues, goes, plays, sends, stops, variants } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** All the creatures of the flower bed are down to her left. */
export const AT_THE_CREATURES = 'Pimbo1Eyedownside_01';

/** A fright ends so, and the line that follows it begins so. */
const STARTLED = {
  head: [21.1, -4, 8],
  body: { height: 1.02, lean: 2.5, shrug: 2 },
  ...bothArms({ arm: 16, forearm: 62, hand: 34 }),
} as const;

const startling = act(PIMBO_FRONT, {
  frames: 25,
  keys: {
    6: {
      head: [0, 12.5, 2.6],
      body: { height: 0.97 },
      ...bothArms({ arm: -3, forearm: -10 }),
      eyes: 'squeezed',
      mouth: LIPS.awe,
    },
    8: { leftHand: OPEN_HAND, rightHand: OPEN_HAND },
    13: {
      ...STARTLED,
      ...bothArms({ arm: 22, forearm: 78, hand: 40 }),
      eyes: AT_THE_CREATURES,
      ease: 1,
    },
    14: { eyes: 'still' },
    24: STARTLED,
  },
  scripts: { 6: plays('shockSND', 'shockSound') },
});

const POINTING = { frame: HAND.pointing, palm: true } as const;

const calling = {
  eyes: AT_THE_CREATURES,
  gesture: { left: { arm: 48, forearm: 22, hand: 14 }, leftHand: POINTING },
} as const;

/** In the flower bed: what she looks at, what startles her, and what she says to it. */
export const looks: Symbols = {
  ...moods(
    PIMBO_FRONT,
    {},
    {
      Baby_normalcopy6: [
        'normal',
        { stands: { eyes: AT_THE_CREATURES }, ends: goes('sisComeHere') },
      ],
      Baby_lookatflower: ['normal', { stands: { eyes: 'Pimbo1Eyedownside' } }],
      Baby_lookatkirro_farm: ['normal', { stands: { eyes: 'Pimbo1Eyeupblink_kir_02' } }],
      Baby_lookatbutterfly: [
        'normal',
        {
          stands: { eyes: 'Pimbo1Eyedownside_butterfly', head: [-5, 6, -5], mouth: LIPS.joy },
          scripts: { 24: onPass('loopCnt1', { 2: cues('clickOnButterfly') }) },
        },
      ],
    },
  ),
  ...variants(startling, {
    Baby_surprised: { 24: [stops, goes('sisComeHere')] },
    Baby_surprisedcopy: { 24: [stops, goes('whatsThis')] },
  }),

  /** What is this? She points at the caterpillar, a finger at her chin. */
  Baby_normal_talk_floor_: talk(PIMBO_FRONT, {
    frames: 65,
    voice: ['whatIsThisSND', 'whatIsThisSound'],
    ducked: 5,
    there: 10,
    heard: 13,
    eyes: AT_THE_CREATURES,
    gesture: {
      head: [9, 0, 6.2],
      left: { arm: 8, forearm: 14, hand: 28 },
      leftHand: POINTING,
      right: { to: [36, 50], elbow: [64, 80], turn: 150 },
      rightHand: HAND.pointing,
    },
    keys: {
      0: { ...STARTLED, eyes: AT_THE_CREATURES },
      5: { head: [4, 10.4, 2], body: { height: 0.98 }, left: { arm: 6, forearm: 20 } },
    },
    ends: cues('kirroSays'),
  }),
  /** Kirro, a butterfly is coming out of this pupa! */
  Baby_talk_anime_03copy2: talk(PIMBO_FRONT, {
    ...calling,
    frames: 120,
    voice: ['emergingSND', 'emergingSound'],
    nods: [50, 84],
    keys: {
      0: { ...STARTLED, eyes: AT_THE_CREATURES },
      6: { left: { arm: 10, forearm: 50 } },
      14: { eyes: 'Pimbo1Eyeupblink_kir_02' },
      38: { eyes: AT_THE_CREATURES },
    },
    scripts: { 17: sends('kirro1', 'lookAtPimbo') },
    ends: cues('kirroAskForPimbo'),
  }),
  // The story does not come to this one.
  Baby_talk_anime_03copy6: talk(PIMBO_FRONT, {
    ...calling,
    frames: 81,
    scripts: { 17: [], 72: [] },
    ends: cues('pimboAskToClick'),
  }),
};
