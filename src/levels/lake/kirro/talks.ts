/*
 * Builds the clips in which Kirro speaks, points, waves or ponders. Most go through talk, which
 * takes a voice, a gesture and the frame at which she goes back; ASIDE holds what the clips turned
 * to her left have in common, and a clip overrides it by writing its own values after the spread.
 * Control leaves a clip through a cue to the story, a label sent to Pimbo's container, or a change
 * of her own row.
 */
import { act } from '../../../characters/act.ts';
import { opposite } from '../../../characters/arm.ts';
import { HAND, KIRRO, KIRRO_WARNING, LIPS, SHOWS_THE_WAY } from '../../../characters/kirro/rig.ts';
import { afterPasses } from '../../../characters/passes.ts';
import type { Moment } from '../../../characters/rig.ts';
import { cues, goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** Pimbo and the lake are both on her left. */
const ASIDE = { frames: 75, back: 65, eyes: 'Kirsyeyeside' };

/** Her hand is up, and goes this way and that: to warn, or to wave. */
const raised = (swing: number) => ({ arm: 38, forearm: 112 + swing, hand: 8 + swing }) as const;
/**
 * The swing goes into forearm and hand alike, while the upper arm stays at 38: warns(12) has the
 * forearm at 124 and the hand at 20, warns(-12) at 100 and -4.
 */
const warns = (swing: number): Moment<'left' | 'right'> => ({ left: raised(swing) });
/** With her outer hand: the other would be in Pimbo's face. */
const waves: typeof warns = (swing) => ({ right: opposite({ ...raised(swing - 14), arm: 62 }) });
/**
 * Makes two keys for each time, a beat apart, beginning with the negative swing. So wags(42, 3, 6,
 * 12) sets 42, 48, 54, 60, 66 and 72, and the last one is out at +12: the caller has to bring the
 * hand back, as the warning does at 80 and the wave at 54.
 */
const wags = (from: number, times: number, beat: number, swing: number, pose = warns) =>
  Object.fromEntries(
    Array.from({ length: times * 2 }, (_, i) => [
      from + i * beat,
      { ...pose(i % 2 ? swing : -swing), ease: 0.4 },
    ]),
  );

/**
 * Key 9 changes only the turn of the hand, from 165 to 152, so it rocks at her chin without
 * leaving it. Frame 19 has this pose again, which lets the passes join.
 */
const PONDERS = { head: 5.1, right: { to: [36, -27], elbow: [46, 8], turn: 165 } } as const;

/**
 * In the warning, the hold at 36 keeps the hand still until the wagging starts at 42; without it
 * the arm would drift towards the first swing. Frame numbers in scripts count from 0, so the 74 of
 * Kirro_talk_02copy4 is the last of its 75 frames, where it hands over to Pimbo and changes
 * Kirro's own row.
 */
export const talks: Symbols = {
  /** "Wait!" */
  Kirro_talk_wait: talk(KIRRO_WARNING, {
    frames: 110,
    back: 100,
    voice: ['kirroWaitSND', 'kirroWaitSound'],
    eyes: 'Kirsyeye_new',
    gesture: { ...SHOWS_THE_WAY, left: raised(0), leftHand: HAND.refusing },
    front: ['leftHand', 'leftForearm'],
    keys: { 36: { left: 'hold' }, ...wags(42, 3, 6, 12), 80: { left: raised(0) } },
    nods: [18],
    ends: cues('kirroAskForPimbo'),
  }),
  /** She waves to the heron. */
  Kirro_lookbirdandsay: talk(KIRRO, {
    ...ASIDE,
    frames: 80,
    back: 70,
    voice: ['knownBlueHeronSND', 'knownBlueHeronSound'],
    gesture: {
      head: -2,
      body: { lean: -1 },
      ...waves(0),
      rightHand: HAND.refusing,
      left: 'rest',
      leftHand: HAND.resting,
    },
    front: ['rightHand', 'rightForearm'],
    keys: {
      ...wags(12, 4, 5, 16, waves),
      54: { ...waves(0), mouth: LIPS.smiling },
      72: { mouth: LIPS.resting },
    },
    ends: cues('pimboAskToTurn'),
  }),
  /** She points across at the fish. */
  Kirro_lookfish_copy: talk(KIRRO, {
    ...ASIDE,
    voice: ['lookFishesSND', 'lookFishesSound'],
    gesture: {
      head: 3.5,
      body: { lean: -2.4 },
      right: { arm: 44, forearm: 22 },
      rightHand: HAND.pointing,
      left: { reach: 1.05 },
    },
    keys: { 46: { mouth: LIPS.smiling }, 68: { mouth: LIPS.resting } },
    nods: [20, 38],
    scripts: { 7: sends('pimbo2', 'lookAtKirro') },
    ends: cues('pimboAskForBiscuit'),
  }),
  /** What is there to eat? */
  Kirrothinkingcopy: act(KIRRO, {
    frames: 20,
    front: ['rightHand', 'rightForearm'],
    keys: {
      0: { ...PONDERS, rightHand: HAND.atChin, eyes: 'Kirsyeyeside' },
      9: { head: 8.3, right: { ...PONDERS.right, turn: 152 } },
      19: PONDERS,
    },
    scripts: { 19: afterPasses(2, 'loopCnt', cues('kirroAskToGiveFruits'), { leavesCount: true }) },
  }),

  // No step of the story leads to these three.
  Kirro_talk_02copy6: talk(KIRRO, {
    ...ASIDE,
    voice: ['seeFishesSND', 'seeFishesSound'],
    gesture: SHOWS_THE_WAY,
    ends: cues('pimboAskForLotus2'),
  }),
  Kirro_talk_02copy4: talk(KIRRO, {
    ...ASIDE,
    gesture: SHOWS_THE_WAY,
    scripts: {
      7: sends('pimbo2', 'lookAtKirro2'),
      74: [sends('pimbo2', 'iWantLotus'), goes('lookAtPimbo')],
    },
  }),
  Kirro_lookphotocopy: talk(KIRRO, {
    ...ASIDE,
    voice: ['wowNicePhotoSND', 'wowNicePhotoSound'],
    gesture: { head: -2, right: { arm: -5.3 } },
    ends: cues('pimboAskForBag'),
  }),
};
