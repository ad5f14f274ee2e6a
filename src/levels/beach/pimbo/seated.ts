import { act } from '../../../characters/act.ts';
import { mood } from '../../../characters/mood.ts';
import { onPass } from '../../../characters/passes.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { PARTS } from '../../../characters/pimbo/side/figure.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { madeOf } from '../../../characters/rig.ts';
import { cues, inTurn, plays, stops } from '../../../characters/scripts.ts';
import { stepOn } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { AS_DRAWN } from './shore.ts';
import { SITS } from './walk.ts';

/** She leans and stretches from her seat. */
const SEATED = madeOf(
  { ...PIMBO_SIDE, feet: [0, 150] },
  { ...PARTS, body: { child: 'Tween15', at: [-32.4, 123.8] } },
);

/** One hand on the shell, one on her knee. */
const AT_EASE = {
  near: { to: [56, 120], turn: -35 },
  far: { to: [-60, 106], turn: 25 },
} as const;

const STARTLED = {
  eyes: staring(GAZE.worriedRight),
  mouth: LIPS.scared,
  head: -7,
  near: { arm: -64, forearm: -76, by: [-5, 3] },
  far: { arm: 78, forearm: 34, hand: 24 },
  nearHand: HAND.spread,
  farHand: HAND.spread,
} as const;

/** On the rock that is a turtle. Its head comes out behind her back. */
export const seated: Symbols = {
  /** She breathes in the sea air, twice. */
  Babysit_normal: act(SEATED, {
    frames: 35,
    keys: {
      0: { ...AT_EASE, eyes: 'shut' },
      20: { head: 9.7, body: { height: 1.035, lean: 2.5, shrug: 3 }, ease: 0.8 },
      34: { head: 'rest', body: 'rest', ease: -0.3 },
    },
    scripts: {
      8: plays('smellSND', 'smellSound'),
      34: onPass('loopCnt', { 2: stepOn('turtle', 'pimbo2') }),
    },
  }),
  Babysit_normalcopy2: mood(SEATED, 'normal', {
    stands: { ...AT_EASE, eyes: GAZE.upLeft },
    peak: { head: -4.7 },
  }),

  /** She looks over her shoulder, stares, and shoots up. */
  Babysit_watchback: act(SEATED, {
    frames: 24,
    keys: {
      0: { ...AT_EASE, eyes: GAZE.upLeft },
      6: { head: -6.3, body: { height: 0.96, lean: -2 }, ease: 1 },
      9: { eyes: staring(GAZE.downRight) },
      12: { head: 10, body: { lean: 7 }, ease: 0.8 },
      13: { mouth: LIPS.round },
      17: { all: 'hold', eyes: staring(GAZE.worriedDown) },
      19: { all: 'hold', head: 6, body: { height: 0.9, lean: 4, shrug: 4 } },
      20: { mouth: LIPS.scared, nearHand: HAND.spread, farHand: HAND.spread },
      22: { ...STARTLED, body: { height: 1.06, lean: -3 }, whole: [-34, -66, -4] },
    },
    scripts: { 20: plays('scareSND', 'scareSound') },
    ends: stepOn('pimbo2'),
  }),
  Babysit_SACREDLOOP: act(SEATED, { frames: 1, keys: { 0: STARTLED } }),
  Babystnd34sacred: mood(PIMBO_SIDE, 'normal', {
    ...AS_DRAWN,
    stands: { ...STARTLED, near: { arm: -30, forearm: -36 }, far: { arm: 36, forearm: 16 } },
  }),
  /** The top of her leap, and down on her feet where `pimbo3` takes over. */
  sacredtostand: {
    layers: [
      { child: 'Babysit_SACREDLOOP', on: 0, ...SITS, at: [46, -58] },
      {
        child: 'Babystnd34sacred',
        on: [1, 2],
        at: [84, -50],
        scale: 0.405,
        keys: { 1: {}, 2: { at: [105, -31.9] } },
      },
    ],
    scripts: { 2: inTurn(stops, cues('turnDone')) },
  },
};
