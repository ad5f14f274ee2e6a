/*
 * Poses Pimbo in the shallows, her far hand held in place by `HOLDS`. The fright is a chain of
 * three clips that hand over by label and step: the shiver ends by going to `lookAtPeb`, which
 * `walk.ts` maps to the dared look; that one steps `pimbo5` on to the peering loop, which sends
 * `kirro4` to `hug` after its passes. Each clip opens in or near the pose the one before ended in,
 * so a change to `COWERS`, `AFRAID` or `PEERS` touches both sides of a join.
 */
import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import { set, stepOn } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { DROPPED_TWIG, HOLDS, SAD } from './writing.ts';

/** Ducked beside Kirro, a hand held out to keep it off. */
const COWERS = {
  head: 1,
  body: { lean: 0, height: 0.98, shrug: 4 },
  near: { arm: -26, forearm: -88, hand: -30, by: [-3, 3] },
} as const;
/**
 * The face and hand that go with `COWERS`. The two share no key, so they can be spread together in
 * either order. They meet on frame 12 of the shiver and again on frame 0 of the next clip; that
 * keeps the cut between the clips from showing.
 */
const AFRAID = {
  eyes: staring(GAZE.worriedDown),
  mouth: LIPS.scared,
  nearHand: HAND.spread,
} as const;

/** Down at what the sea has brought. */
const PEERS = { head: 11.9, body: { lean: 2 }, eyes: GAZE.downRight } as const;

/**
 * Eight keys that rock her about the upright: even places lean 0.6, odd ones -0.6, so frame 15
 * gives 0.6, 17 gives -0.6 and 31, the last, -0.6. The inner spread keeps the height and shrug of
 * `COWERS.body`, which a bare `lean` would drop. The frames must stay between the keys 12 and 35
 * of the shiver; on 35 plain `COWERS` brings the lean back to 0.
 */
const trembles = Object.fromEntries(
  [15, 17, 19, 21, 23, 25, 28, 31].map((frame, i) => [
    frame,
    { ...COWERS, body: { ...COWERS.body, lean: i % 2 ? -0.6 : 0.6 } },
  ]),
);

/** Hand in hand in the shallows. */
export const wading: Symbols = {
  ...moods(
    PIMBO_SIDE,
    { stands: HOLDS },
    {
      Babystnd34normalhandhold: 'normal',
      Babystnd34watchlhandholdcopy: ['watch', { beat: [11, 23] }],
      Babystnd34tense_handhold: 'tense',
      Babystnd34sobing_handhold: 'sobbing',
      Babystnd34laughhandhold: [
        'laugh',
        { peak: { body: { height: 1.02 }, near: { arm: -12, forearm: -16 } } },
      ],
      Babystnd34lookatpabels1: [
        'normal',
        {
          beat: [14, 28],
          stands: PEERS,
          peak: { head: 7.2 },
          scripts: { 28: afterPasses(2, 'loopCnt', [sends('kirro4', 'hug'), (c) => c.play()]) },
        },
      ],
      // No step of the story shows this one.
      Babystnd34normal_handhold: ['normal', { stands: { eyes: GAZE.down } }],
    },
  ),
  /** Nor this. */
  Babystnd34lookatshells_handhold: talk(PIMBO_SIDE, {
    frames: 70,
    ducked: 6,
    there: 12,
    stays: true,
    speaks: 0,
    eyes: GAZE.right,
    stands: HOLDS,
    gesture: { head: -5.4, near: { arm: -40, forearm: -20 }, mouth: LIPS.joy },
  }),

  /** The starfish: she starts, lets the twig go, ducks, and shivers. */
  Babystnd34SACREDhandhold: act(PIMBO_SIDE, {
    frames: 40,
    keys: {
      0: { ...HOLDS, ...SAD, eyes: AFRAID.eyes, mouth: LIPS.round },
      1: { nearHand: HAND.spread },
      3: {
        head: -2,
        body: { height: 1.05, shrug: 4 },
        near: { arm: -56, forearm: -80, by: [-5, 4] },
        mouth: LIPS.scared,
        ease: 1,
      },
      7: { eyes: 'shut' },
      8: { head: -1, body: { height: 0.94, lean: 0, shrug: 5 }, near: COWERS.near },
      10: { eyes: AFRAID.eyes },
      12: { ...COWERS, ...AFRAID, ease: 1 },
      ...trembles,
      35: COWERS,
    },
    things: [DROPPED_TWIG],
    ends: [sends('kirro4', 'lookAtPeb'), goes('lookAtPeb')],
  }),
  /** It does her no harm: she dares a look, blinks, and smiles. */
  Babystnd34scareandlookatpabels: act(PIMBO_SIDE, {
    frames: 28,
    keys: {
      0: { ...HOLDS, ...COWERS, ...AFRAID },
      8: { head: 0, body: { height: 1.02 }, near: { arm: -16, forearm: -30 }, mouth: LIPS.round },
      13: { eyes: staring(PEERS.eyes), nearHand: HAND.resting },
      16: { head: -2, body: { height: 0.96 }, near: 'rest', mouth: LIPS.smile, eyes: 'shut' },
      20: { eyes: staring(PEERS.eyes) },
      27: { head: PEERS.head, body: PEERS.body, ease: 0.7 },
    },
    ends: [set({ loopCnt: 0 }), stepOn('pimbo5')],
  }),
};
