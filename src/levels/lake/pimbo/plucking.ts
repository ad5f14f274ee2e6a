import { type Act, act } from '../../../characters/act.ts';
import { type Point, plus } from '../../../characters/geometry.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { PIMBO_BENDING } from '../../../characters/pimbo/side/legs.ts';
import { GAZE, HAND, LIPS } from '../../../characters/pimbo/side/rig.ts';
import { goes, growsHappy, inTurn, plays, sends, stops } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import { quiet } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { water } from '../shallows.ts';
import { GRIP, HELD, WITH_LOTUS } from './lotus.ts';
import { reflection } from './reflection.ts';
import { SHADOW_SIZE } from './spot.ts';

/** She bends for the lotus, over her reflection, and jumps for joy. */

/** The stalk's grip while the lotus lies on the water, and on its way to her other hand. */
const AFLOAT = plus([-126.3, 216.8], GRIP);
const PLUCKED = plus(AFLOAT, [4, -14]);
const HANDED: Point = [-62, 150];

const LOTUS: Layer = {
  child: 'Tween41',
  at: AFLOAT,
  pivot: GRIP,
  keys: { 36: {}, 39: { at: PLUCKED }, 45: { at: HANDED, turn: -26 }, 49: HELD },
};

const onStalk = (grip: Point) => plus(grip, [13, -17]);

/** So far over, with her far hand there. The near arm keeps her balance. */
const bent = (bow: number, height: number, to: Point, turn = 30) =>
  ({
    body: { bow, height, lean: -2 },
    head: -bow * 0.55,
    far: { to, turn },
    near: { arm: bow * 0.35, forearm: -14, hand: -20 },
  }) as const;

const POISED = bent(-38, 0.95, [-104, 118], 22);

const REACHING: Act<'near' | 'far', never> = {
  frames: 50,
  keys: {
    2: { eyes: GAZE.downLeft },
    5: { farHand: HAND.spread },
    9: { ...POISED, ease: 0.5 },
    17: { ...POISED, mouth: LIPS.laugh },
    // Her fingertips just brush the petals.
    24: { ...bent(-49, 0.9, [-112, 146], 18), ease: 0.6 },
    30: POISED,
    36: { ...bent(-62, 0.76, onStalk(AFLOAT)), farHand: HAND.gripping, ease: 0.4 },
    39: bent(-58, 0.8, onStalk(PLUCKED)),
    45: {
      body: { bow: -20, height: 0.95 },
      head: 8,
      far: { to: plus(HANDED, [-2, -26]), turn: -20 },
      near: { to: plus(HANDED, [14, -7]), turn: 54 },
      nearHand: HAND.gripping,
    },
    46: { farHand: HAND.restingFar },
    49: { ...WITH_LOTUS.stands, all: 'rest', eyes: GAZE.ahead, mouth: LIPS.smile },
  },
};

/** Of the arm with which she reaches out, the stage's edge would leave a loose hand before that. */
const OUT_OF_SIGHT = { on: [34, 49] } as const;

const REFLECTED = act(PIMBO_BENDING, {
  ...REACHING,
  parts: { farArm: OUT_OF_SIGHT, farForearm: OUT_OF_SIGHT, farHand: OUT_OF_SIGHT },
});
// Her next clip starts from where she stood, and not from her reflection.
delete REFLECTED.seen;

const CROUCHES = {
  whole: [0, 0],
  body: { height: 0.91, bow: -7 },
  head: 2,
  near: { to: [-10, 124], elbow: [30, 98], turn: 54 },
  far: { arm: -10 },
} as const;

export const plucking: Symbols = {
  pimboReaching: act(PIMBO_BENDING, {
    ...REACHING,
    things: [
      // Her hand comes down before it; then it swings round in front of her.
      { ...LOTUS, on: [0, 41], under: 'farArm' },
      { ...LOTUS, on: [42, 48], under: 'nearArm' },
      { child: 'Tween42', on: 49, ...HELD, under: 'nearArm' },
    ],
  }),
  pimboInTheWater: REFLECTED,
  Baby_picklotus: {
    frames: 50,
    labels: { ani1: 17 },
    layers: [...reflection, { child: 'pimboReaching', mode: 'step' }],
    scripts: {
      16: plays('laughSND', 'laughSound'),
      30: afterPasses(4, 'loopCnt', undefined, { from: 'ani1' }),
      49: inTurn(stops, quiet('laughSND'), goes('iGotLotus')),
    },
  },

  /** In the air she holds it out, clear of her face. */
  Baby_normal_lotus_hurryanime: act(PIMBO_BENDING, {
    frames: 90,
    things: WITH_LOTUS.things,
    keys: {
      0: WITH_LOTUS.stands,
      6: { ...CROUCHES, eyes: 'shut', ease: 0.5 },
      9: {
        body: { height: 1.05 },
        mouth: LIPS.joy,
        farHand: HAND.spread,
        shows: { legs: 'legsApart' },
      },
      12: { eyes: 'open' },
      18: {
        whole: [4, -72, 2],
        body: { height: 0.98, bow: 3 },
        head: 1,
        near: { to: [-62, 62], turn: 26 },
        far: { arm: 84, forearm: 22, hand: 10 },
        mouth: LIPS.laugh,
        ease: 1,
      },
      27: { whole: [0, 0], body: { height: 1.02 }, shows: { legs: 'legsTogether' }, ease: -1 },
      30: { ...CROUCHES, farHand: HAND.restingFar },
      34: { ...WITH_LOTUS.stands, all: 'rest', ease: 0.5 },
      36: { mouth: 'talks', eyes: GAZE.right },
      [36 + framesOf('gotItSound')]: { mouth: LIPS.smile },
    },
    nods: [44],
    scripts: {
      8: water('drip'),
      26: water('splash'),
      30: plays('pimboJumpSND', 'pimboJumpSound'),
      36: plays('gotItSND', 'gotItSound'),
      58: [
        stops,
        plays('kirroLaughSND', 'kirroLaughSound'),
        growsHappy,
        sends('kirro2', 'laugh12'),
        goes('ExpNormalLotus'),
      ],
    },
  }),
  shadanime1: {
    frames: 173,
    layers: [
      {
        child: 'shadow000',
        scale: SHADOW_SIZE,
        keys: { 6: {}, 18: { scale: [0.6, 0.81], alpha: 0.45 }, 29: 'rest' },
      },
    ],
  },
};
