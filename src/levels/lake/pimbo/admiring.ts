import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, growsHappy, plays, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** Facing the lake she admires the herons and the waterfall, and listens to Kirro behind her. */
export const admiring: Symbols = {
  Babystnd34lookatbirdandtalk: talk(PIMBO_SIDE, {
    frames: 100,
    voice: ['beautifulBirdSND', 'beautifulBirdSound'],
    ducked: 6,
    there: 14,
    stands: { eyes: GAZE.left },
    gesture: { head: 7.2, far: { arm: 58, forearm: 0, hand: 22 }, near: { arm: -8 } },
    keys: { 11: { farHand: HAND.pointing }, 96: { farHand: HAND.restingFar } },
    nods: [34, 60],
    scripts: { 14: sends('kirro2', 'lookAtHeron') },
    ends: [sends('kirro2', 'blueHeron'), goes('lookAtKirro')],
  }),
  Babystnd34lookatwaterfall: talk(PIMBO_SIDE, {
    frames: 80,
    voice: ['beautifulWaterfallSND', 'beautifulWaterfallSound'],
    heard: 11,
    ducked: 5,
    there: 11,
    eyes: GAZE.upLeft,
    gesture: {
      head: 6.7,
      far: { arm: 48, forearm: 30, hand: 16 },
      farHand: HAND.spread,
      near: { arm: -12, forearm: -10 },
    },
    nods: [40],
    scripts: { 11: sends('kirro3', 'lookAtWaterfall') },
    ends: cues('pimboAskToClick'),
  }),
  ...moods(
    PIMBO_SIDE,
    {},
    {
      Babystnd34normalcopy4: ['normal', { stands: { eyes: GAZE.right } }],
      Babystnd34lookatkirro1: ['normal', { stands: { eyes: GAZE.worriedRight, mouth: LIPS.sad } }],
      Babystnd34lookatbird: ['normal', { stands: { eyes: GAZE.left } }],
    },
  ),

  // No step of the story leads to these two.
  Babystnd34chutkianime: act(PIMBO_SIDE, {
    frames: 26,
    keys: {
      0: { far: { to: [-81, 71] } },
      4: { head: 3, far: { to: [-84, 41] } },
      5: { farHand: HAND.snapping },
      10: 'hold',
      13: {
        head: [-7.5, 0, 4.5],
        body: { lean: -2.3 },
        far: { to: [-103, 20] },
        near: { arm: -14 },
        farHand: HAND.pointing,
        mouth: LIPS.laugh,
      },
    },
    ends: cues('clapPimbo2'),
  }),
  Baby_lookgrassfoper: act(PIMBO_SIDE, {
    frames: 36,
    keys: {
      9: { head: [-6.4, 7.1, -4.5], body: { height: 0.986 }, eyes: 'shut' },
      19: {
        head: [14.8, -1.6, 8.5],
        body: { height: 1.02 },
        eyes: ['Eyebkink0_side_02', 'Eyeblink002_side_02'],
        mouth: LIPS.joy,
      },
    },
    ends: [growsHappy, plays('clapSND', 'clapSound'), goes('clap')],
  }),
};
