/*
 * Builds the clip in which her hair is combed, and the cloud that hides the work. Steam, drops and
 * comb form a small clip of their own, `fx`, which is laid over her head twice, on frames 0 to 49
 * and 50 to 85. Her hair changes in two steps, on 37 and 82, both while a cloud is up. Once the
 * last cloud is gone, the scripts on 86 and 87 reveal the comb, stop the clip and give the next
 * cue.
 */
import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import type { Point } from '../../../characters/geometry.ts';
import { LIPS } from '../../../characters/pimbo/front/rig.ts';
import { cues, reveals, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { PIMBO } from './figure.ts';

/** The comb goes through her wet hair, in a cloud of steam and drops. */

const puff = (at: Point, size: number, to: Point, grown: number): Layer => ({
  child: 'fog001',
  at,
  scale: size,
  keys: { 5: { at: to, scale: grown }, 10: 'rest' },
});

/**
 * It is on stage only from `first` to `last` and fades nearly to nothing on its way: with 2 and 7
 * it has five frames to travel, without them ten.
 */
const drop = (from: Point, to: Point, first = 0, last = 10): Layer => ({
  child: 'r_fx',
  on: [first, last],
  at: from,
  scale: 0.5,
  keys: { [first]: { at: from, alpha: 1 }, [last]: { at: to, alpha: 0.031 } },
});

/**
 * Puffs and comb are back at rest on frame 10, so the picture joins up when it starts over. The
 * comb is mirrored by its skew of 180; adding 16.5 to both angles turns it without undoing that.
 */
const steam: readonly Layer[] = [
  puff([-16, 4], 0.571, [-26, -4], 0.73),
  puff([34, 6], 0.713, [34, 14], 0.57),
  drop([-22, 9.8], [-87.8, 34.2], 3),
  drop([-9.6, -21.2], [-68.6, -67.3]),
  drop([47.5, -33.4], [40.8, -132.3], 2, 7),
  drop([100.5, -21.2], [149.6, -81.5], 5),
  drop([111.4, 5.6], [199.2, -37.5]),
  puff([20, -6], 0.571, [28, -14], 0.71),
  {
    child: 'comb',
    at: [8, -10],
    scale: 1.2,
    skew: [0, 180],
    keys: { 5: { at: [18, 15], skew: [16.5, 196.5] }, 10: 'rest' },
  },
];

/** Frames of her head. */
const HAIR = { wet: 10, halfCombed: 11, combed: 12 };

/** Her trunk gives way by some points. */
const pulled = (by: number): Key => ({ at: [-4.1, 41.4 + by], scale: [1.172, 1.051 - 0.012 * by] });

type Keys = Readonly<Record<number, Key>>;

/**
 * The keys count in frames of the clip that holds the cloud, not from `first`: the second one
 * starts with key 50.
 */
const cloud = (first: number, last: number, at: Point, turn: number, keys: Keys): Layer => ({
  child: 'fx',
  on: [first, last],
  ...{ at, turn, keys },
});

/**
 * Head, arms and trunk give way on the same frames, 10 and 50. The second pull is the stronger
 * one: pulled(2) lowers the trunk from 41.4 to 43.4 and shortens its scale from 1.051 to 1.027.
 */
export const combing: Symbols = {
  fx: { layers: steam },
  /** The comb pulls at her head, and at a knot once more; her eyes follow it. */
  Baby_comb: act(PIMBO, {
    frames: 98,
    parts: {
      leftLeg: { name: 'l1' },
      rightLeg: { name: 'l2' },
      head: { frame: HAIR.wet },
      body: { keys: { 10: pulled(1), 17: 'rest', 43: 'rest', 50: pulled(2), 56: 'rest' } },
    },
    keys: {
      10: { head: [0, 4, -2.7], ...bothArms({ arm: 10 }), eyes: 'shut' },
      17: { all: 'rest', eyes: 'Pimbo1Eyeupblink' },
      37: { shows: { head: HAIR.halfCombed } },
      43: { all: 'hold', eyes: 'still' },
      50: {
        head: [0, 8, 0.5],
        ...bothArms({ arm: 8, forearmReach: 1.15 }),
        eyes: { frame: 4 },
        mouth: LIPS.open,
      },
      56: { all: 'rest', eyes: { child: 'Pimbo1Eyesideblink', mode: 'step' }, mouth: 'rest' },
      82: { shows: { head: HAIR.combed } },
      87: { eyes: { child: 'Pimbo1Eyefrontblink', mode: 'step' } },
    },
    things: [
      cloud(0, 49, [-62, -100], -43.8, {
        0: { alpha: 0.121 },
        6: { alpha: 0.719, mode: 'step', frame: 3 },
        // Over her crown to the other side.
        43: { frame: 7 },
        46: { at: [-26, -146], turn: -2, frame: 10 },
        49: { at: [26, -149], turn: 42, frame: 2 },
      }),
      cloud(50, 85, [39.2, -146.1], 52.6, {
        50: { alpha: 1 },
        56: { alpha: 0.719, mode: 'step', frame: 3 },
      }),
    ],
    scripts: { 86: reveals('comb'), 87: [stops, cues('pimboAskForHairClip')] },
  }),
};
