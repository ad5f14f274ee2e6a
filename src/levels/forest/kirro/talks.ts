import { poppers } from '../../../captions/popper.ts';
import { act } from '../../../characters/act.ts';
import { HAND, KIRRO, LIFTS_HER_HAND, LIPS } from '../../../characters/kirro/rig.ts';
import { callsOver } from '../../../characters/kirro/talking.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { echo } from '../echo.ts';
import { WITH_CONE } from './cone.ts';

const TO_PIMBO = { frames: 75, eyes: 'Kirsyeyeside' };

/** Over to the left. She points across her chest, since Pimbo is in the way of her other arm. */
const POINTS_PAST_PIMBO = {
  front: ['rightHand', 'rightForearm'],
  gesture: {
    head: [-4.6, -2.1, 3.5],
    body: { height: 1.02, lean: -1.6 },
    right: { to: [-18, -8], elbow: [20, 6], turn: 108 },
    rightHand: HAND.pointing,
  },
} as const;

export const talks: Symbols = {
  /** She calls Pimbo's name into the forest, and the forest calls it back. */
  Kirro_talk_eco: act(KIRRO, {
    frames: 79,
    front: ['leftHand', 'leftForearm'],
    keys: {
      0: { ...WITH_CONE, head: -5.7, eyes: 'Kirsyeye_sideflowthrow' },
      7: {
        head: 4,
        body: { height: 1.03, lean: -1.5 },
        left: { to: [-34, -36], elbow: [-47, 2], turn: -178 },
        leftHand: HAND.open,
        eyes: { child: 'Kirsyeyeside', frame: 3 },
        mouth: LIPS.smiling,
        ease: 0.6,
      },
      12: { mouth: 'talks' },
      24: { head: 'hold', body: 'hold', left: 'hold' },
      31: { head: 'rest', body: 'rest', mouth: 'rest' },
      35: { left: 'rest', leftHand: HAND.resting, eyes: 'Kirsyeyeup' },
    },
    things: [
      echo(
        'echoOfPimbo',
        [
          [7, -30, -40],
          [15, -125, -45],
          [77, -300, -150],
        ],
        0.6,
      ),
    ],
    scripts: { 1: callsOver('pimbo2'), 7: plays('kirroEchoSND', 'kirroEchoSound') },
    ends: [sends('pimbo2', 'shock'), goes('lookAtPimbo5')],
  }),
  /** That is a thistle. */
  Kirro_talk_showpinecone: talk(KIRRO, {
    ...TO_PIMBO,
    voice: ['thistleSND', 'thistleSound'],
    heard: 12,
    back: 65,
    stands: WITH_CONE,
    // Pimbo stands between her and the thistle, so her hand shows no place.
    gesture: { head: -5, ...LIFTS_HER_HAND },
    scripts: { 12: callsOver('pimbo3') },
    ends: goes('itIsPine'),
  }),
  /** And this is a pine cone. */
  Kirro_talk_withpinecone: talk(KIRRO, {
    ...TO_PIMBO,
    voice: ['kirroPineConeSND', 'kirroPineCone'],
    back: 65,
    stands: WITH_CONE,
    gesture: { head: 9, body: { lean: -2 }, right: { to: [-16, 0], elbow: [22, 10], turn: 60 } },
    ends: [sends('pimbo3', 'ok'), goes('ExpNormalPine')],
  }),
  /** Look, a chameleon! It changes the colour of its skin. */
  Kirro_talkcopy2: talk(KIRRO, {
    ...TO_PIMBO,
    ...POINTS_PAST_PIMBO,
    frames: 135,
    voice: ['chameleonSND', 'chameleonSound'],
    nods: [44, 88],
    // Her leaves are in the basket by now.
    scripts: { 13: sends('pimbo3', 'lookAtKirro2') },
    ends: [sends('pimbo3', 'ok2'), goes('normal')],
  }),
  /** Let's go over there, for plums. */
  Kirro_talk_02: talk(KIRRO, {
    ...TO_PIMBO,
    ...POINTS_PAST_PIMBO,
    voice: ['collectPlumsSND', 'collectPlumsSound'],
    back: 65,
    scripts: { 7: sends('pimbo3', 'lookAtKirro2'), 65: sends('pimbo3', 'normal') },
    ends: [sends('pimbo3', 'normal'), goes('thinking')],
  }),
  /** She points at the maple seeds before her feet. */
  Kirro_talk_showfinger: talk(KIRRO, {
    ...TO_PIMBO,
    voice: ['seeMapleSeedsSND', 'seeMapleSeedsSound'],
    gesture: {
      head: -7.4,
      body: { bow: -4 },
      left: { arm: 22, forearm: -2, hand: 6 },
      leftHand: HAND.pointing,
      right: { arm: -4 },
    },
    keys: { 7: { eyes: { child: 'Kirsyeyedown_05', frame: 3 } } },
    scripts: { 7: callsOver('pimbo5') },
    ends: cues('mapleSeedF'),
  }),
  /** Let's make something out of all this. */
  Kirro_talk_withbasketcopy3: talk(KIRRO, {
    ...TO_PIMBO,
    voice: ['letsMakeCraftSND', 'letsMakeCraftSound'],
    scripts: { 7: callsOver('pimbo5') },
    ends: [sends('pimbo5', 'ok'), goes('lookAtPimbo')],
  }),
  /** Without a voice. The story does not come to it. */
  Kirro_talk_withbasketcopy: talk(KIRRO, { ...TO_PIMBO, scripts: { 7: [], 74: [] } }),

  ...poppers('texb_2ndlevel', {
    kirro_text_2ndlevel_02: { line: 3, frames: 70, scale: 0.7, at: [-69.3, 52.5] },
    kirro_text_2ndlevel_03: { line: 4, frames: 70, scale: 0.7, at: [-72.9, 47.4] },
    kirro_text_2ndlevel_04: { line: 5, frames: 136, scale: 0.97, at: [-62.2, 36.4], apart: true },
    kirro_text_2ndlevel_05: { line: 6, frames: 70, scale: 0.9 },
    kirro_text_2ndlevel_07copy: {
      line: 30,
      frames: 75,
      shrinks: 5,
      scale: 1.5,
      at: [-32.1, 117.3],
    },
    kirro_text_2ndlevel_01copy: { line: 33, frames: 70, wait: 6, scale: 1.69, at: [-18.3, 105.8] },
  }),
};
