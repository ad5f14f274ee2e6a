/*
 * Plays the evening in two strands. The hi-five leads by itself into 'sunDown', her last words,
 * which release Pimbo with 'ok' and return Kirro to 'normal'. The photo pose stands apart: it hops
 * her closer, loops its wave from frame 10 to 31, and goes no further until something sends it to
 * "ani2".
 */
import { act } from '../../../characters/act.ts';
import { HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { mood } from '../../../characters/mood.ts';
import { goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { inside, moved } from '../../../library/places.ts';
import { shadow, standing } from './containers.ts';

/** How far she hops towards Pimbo for the photo. */
const CLOSER = -36;
/**
 * The container places the shadow in its own coordinates, but this clip draws it from her spot, so
 * 220.3, 271.3 becomes -1, 140.
 */
const SHADOW = { child: shadow.child, ...inside(standing.spot, shadow) };

/**
 * The lean is a quarter of the head's turn: -7 gives -1.75. Frames 10 and 31 use the same values,
 * so jumping back to "ani1" shows no jerk.
 */
const waving = (head: number, forearm: number) => ({
  head,
  body: { lean: head / 4 },
  right: { arm: -34, forearm, hand: -6 },
});

/**
 * The reach is the same for each raised key, so between frames 8 and 17 only the angles change and
 * the forearm keeps its length.
 */
const raised = (arm: number, forearm: number, hand: number) => ({
  arm,
  forearm,
  hand,
  forearmReach: 0.72,
});

/**
 * Sent both when the hi-five ends and on frame 7 of her speech, so Pimbo is told even if the
 * speech starts without a hi-five.
 */
const pimboListens = sends('pimbo8', 'lookAtKirro');

/** Kirro in the evening: the hi-five, her last words, and the photo. */
export const inTheEvening: Symbols = {
  /** Their palms meet on frame 13. */
  Kirronormalhifi: act(KIRRO, {
    frames: 35,
    front: ['leftArm', 'leftHand', 'leftForearm'],
    keys: {
      0: { eyes: 'Kirsyeyeside' },
      3: { leftHand: HAND.highFive },
      8: {
        head: 4,
        body: { height: 0.98, lean: 1 },
        left: raised(10, 154, 14),
        mouth: LIPS.smiling,
        ease: 0.7,
      },
      13: {
        head: 3,
        body: { lean: -1.4 },
        left: raised(16, 126, 28),
        right: { arm: -8, forearm: -10 },
        ease: -0.8,
      },
      17: {
        head: 5,
        body: { height: 1.012, lean: -1.8 },
        left: raised(20, 124, 26),
        ease: 0.8,
      },
      24: 'hold',
      29: { left: { arm: 4, forearm: 60, forearmReach: 0.6 }, leftHand: HAND.open },
      32: { leftHand: HAND.resting },
      34: 'rest',
    },
    ends: [pimboListens, goes('sunDown')],
  }),
  Kirro_talkcopy10: talk(KIRRO, {
    frames: 75,
    voice: ['checklistCompletedSND', 'checklistCompletedSound'],
    eyes: 'Kirsyeyeside',
    nods: [30, 52],
    scripts: { 7: pimboListens },
    ends: [sends('pimbo8', 'ok'), goes('normal')],
  }),
  KirroHappysunset: mood(KIRRO, 'laugh', { stands: { eyes: 'Kirsyeyeup' } }),

  /** She waves until the flash sends her on to "ani2"; Pimbo ends the level when both have landed. */
  Kirronormalwithcamphotopose: act(KIRRO, {
    frames: 45,
    labels: { ani1: 10, ani2: 32 },
    backdrop: [{ ...SHADOW, keys: { 9: moved(SHADOW, CLOSER, 0), 32: {}, 42: 'rest' } }],
    keys: {
      4: { whole: [CLOSER / 2, -9], ease: 0.4 },
      6: { rightHand: HAND.open },
      9: { whole: [CLOSER, 0], ease: -0.4 },
      10: { ...waving(-7, -122), mouth: LIPS.smiling },
      20: waving(-3, -94),
      31: waving(-7, -122),
      32: 'hold',
      37: { whole: [CLOSER / 2, -9], ease: 0.4 },
      42: { all: 'rest', ease: -0.4 },
      44: { rightHand: HAND.resting, mouth: LIPS.resting },
    },
    scripts: { 31: (clip) => clip.playFrom('ani1') },
    ends: [],
  }),
};
