import { type Figure, layersOf } from '../../../characters/figure.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/front/arms.ts';
import { headBy, mouthing, type Pose, posed } from '../../../characters/pimbo/front/figure.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { swinging } from '../../../characters/pimbo/front/swing.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { PARTS } from './figure.ts';

/** The comb goes through her wet hair, in a cloud of steam and drops. */

type Point = readonly [x: number, y: number];

const puff = (at: Point, size: number, to: Point, grown: number): Layer => ({
  child: 'fog001',
  at,
  scale: size,
  keys: { 5: { at: to, scale: grown }, 10: 'rest' },
});

const drop = (from: Point, to: Point, first = 0, last = 10): Layer => ({
  child: 'r_fx',
  on: [first, last],
  at: from,
  scale: 0.5,
  keys: { [first]: { at: from, alpha: 1 }, [last]: { at: to, alpha: 0.031 } },
});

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

/** The comb pulls at her head, and at a knot once more. */
const still: Pose = { ...headBy(PARTS, 0, 0, 0), body: PARTS.body };
const pulled: Pose = {
  ...headBy(PARTS, 0, 4, -2.7),
  body: { at: [-4.1, 42.4], scale: [1.172, 1.039] },
};
const knot: Pose = {
  ...headBy(PARTS, 0, 8, 0.5),
  body: { at: [-4.1, 43.4], scale: [1.172, 1.027] },
};
const POSES: Readonly<Record<number, Pose>> = {
  10: pulled,
  17: still,
  43: still,
  50: mouthing(knot, { frame: 3 }),
  56: mouthing(still, { frame: LIPS.smile }),
};
const ARMS = { 0: {}, 10: { arm: 10 }, 17: {}, 43: {}, 50: { arm: 8, forearmReach: 1.15 }, 56: {} };

type Keys = Readonly<Record<number, Key>>;

/** The keys of a part in `POSES`, and others besides. */
function withKeys(part: 'head' | 'eyes', more: Keys): Keys {
  const keys: Record<number, Key> = { ...more };
  for (const [frame, pose] of Object.entries(POSES)) {
    keys[Number(frame)] = { ...pose[part], ...more[Number(frame)] };
  }
  return keys;
}

/** She looks ahead, up, aside to the comb, and ahead again. */
const eyes = (child: string, first: number, last: number, modes: Keys): Layer => ({
  ...PARTS.eyes,
  child,
  on: [first, last],
  keys: withKeys('eyes', modes),
});
const { eyes: ahead, rightForearm, rightHand, leftForearm, leftHand, ...below } = PARTS;
const FIGURE = {
  ...below,
  ahead: eyes(ahead.child, 0, 16, { 10: { mode: 'held', frame: 7 } }),
  up: eyes('Pimbo1Eyeupblink', 17, 55, { 43: { mode: 'held', frame: 0 }, 50: { frame: 4 } }),
  aside: eyes('Pimbo1Eyesideblink', 56, 86, { 56: { mode: 'step', frame: 0 } }),
  again: eyes(ahead.child, 87, 97, { 87: { mode: 'step', frame: 0 } }),
  ...{ rightForearm, rightHand, leftForearm, leftHand },
} satisfies Figure;

const cloud = (first: number, last: number, at: Point, turn: number, keys: Keys): Layer => ({
  child: 'fx',
  on: [first, last],
  ...{ at, turn, keys },
});

export const combing: Symbols = {
  fx: { layers: steam },
  Baby_comb: {
    frames: 98,
    layers: [
      ...layersOf(
        FIGURE,
        { leftLeg: { name: 'l1' }, rightLeg: { name: 'l2' } },
        posed(below, POSES),
        // Wet, half combed, combed.
        { head: { frame: 10, keys: withKeys('head', { 37: { frame: 11 }, 82: { frame: 12 } }) } },
        swinging(leftArm, ARMS),
        swinging((turns) => rightArm(opposite(turns)), ARMS),
      ),
      cloud(0, 49, [-62, -100], -43.8, {
        0: { alpha: 0.121 },
        6: { alpha: 0.719, mode: 'step', frame: 3 },
      }),
      cloud(50, 85, [39.2, -146.1], 52.6, {
        50: { alpha: 1 },
        56: { alpha: 0.719, mode: 'step', frame: 3 },
      }),
    ],
    scripts: {
      86: (clip) => {
        const comb = clip.scene.find('comb');
        if (comb) comb.visible = true;
      },
      87: (clip) => {
        clip.stop();
        cue('pimboAskForHairClip');
      },
    },
  },
};
