import { act } from '../../../characters/act.ts';
import { type Point, plus } from '../../../characters/geometry.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { goes, plays } from '../../../characters/scripts.ts';
import { set, show } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { drawn, moved } from '../../../library/places.ts';
import { shape } from '../../../library/shape.ts';
import { flight } from '../../shared/flight.ts';
import { seenIn } from '../scene.ts';
import { AS_DRAWN } from './shore.ts';
import { STANDS } from './walk.ts';

const ON_THE_ROCK = seenIn('pimbo7', STANDS, 'snail');

/** Her wrist as she holds the shell up, and as she flings it; and the snail on her palm from there. */
const SHOWN: Point = [-98, 84];
const DUCKED: Point = [-104, 92];
const FLUNG: Point = [-122, -8];
const onPalm = (wrist: Point) => plus(wrist, [-18, -27]);

/** The frame on which she sees who lives in the pretty shell. */
const SEES_SNAIL = 34;

/** Where it bumps on the rock. */
const FIRST: Point = [-312, 92];
const SECOND: Point = [-278, 176];

const STAR = shape(
  'M0 -30L7 -13L24 -22L16 -5L34 0L16 6L23 22L6 13L0 30L-7 13L-24 21L-16 5L-34 0L-16 -6L-23 -22L-6 -13Z',
  'rgba(255,255,255,0.85)',
);
const bump = (at: Point, first: number, last: number) =>
  ({
    child: STAR,
    on: [first, last],
    at: plus(at, [0, 10]),
    over: 'body',
    keys: { [first]: { scale: 1.4 }, [last]: { scale: 2.6, alpha: 0.35 } },
  }) as const;

export const snail: Symbols = {
  /** What a pretty shell! Somebody comes out of it. She draws the rock and the snail. */
  Babystnd34picksnale: act(PIMBO_SIDE, {
    ...AS_DRAWN,
    frames: 72,
    front: [
      'farForearm',
      'farHand',
      'nearArm',
      'nearForearm',
      'nearHand',
      'head',
      'mouth',
      'nearEye',
      'farEye',
    ],
    keys: {
      0: { eyes: staring(GAZE.down) },
      9: {
        head: -15.5,
        body: { lean: -5, height: 0.88 },
        far: { to: [-58, 142] },
        near: { arm: -14 },
        ease: 0.7,
      },
      12: { all: 'hold', far: { to: [-48, 158], turn: 40 }, farHand: HAND.flat },
      19: {
        head: -6,
        body: { lean: -1 },
        near: 'rest',
        far: { to: SHOWN, turn: 85 },
        eyes: staring(GAZE.downLeft),
        mouth: LIPS.laugh,
      },
      26: { all: 'hold', mouth: LIPS.smile },
      30: { all: 'hold', head: -10, body: { lean: -2.5 }, mouth: LIPS.round, ease: 1 },
      [SEES_SNAIL]: { all: 'hold', eyes: staring(GAZE.worriedLeft) },
      39: {
        head: -3,
        body: { height: 0.95, lean: 1, shrug: 4 },
        near: 'hold',
        far: { to: DUCKED, turn: 85 },
        eyes: 'shut',
        mouth: LIPS.scared,
      },
      43: {
        head: 14,
        body: { height: 1.08, lean: 5 },
        far: { to: FLUNG, turn: 140 },
        near: { arm: -56, forearm: -76, by: [-5, 3] },
        farHand: HAND.spread,
        nearHand: HAND.spread,
        eyes: staring(GAZE.worriedLeft),
      },
      46: {
        far: { to: plus(FLUNG, [6, -8]), turn: 150 },
        near: { arm: -62, forearm: -84, by: [-5, 3] },
        ease: 1,
      },
      54: {
        head: 2,
        body: { height: 1.05, lean: 2, shrug: 4 },
        far: { to: [-78, 70], turn: 100 },
        near: { arm: -12, forearm: -24 },
        ease: 0.6,
      },
      62: 'hold',
      66: { mouth: LIPS.sad, farHand: HAND.restingFar, nearHand: HAND.resting },
      71: 'rest',
    },
    things: [
      { child: 'Bitmap91', ...seenIn('pimbo7', STANDS, drawn('Bitmap91')), over: 'body' },
      bump(FIRST, 51, 53),
      bump(SECOND, 55, 58),
      { child: 'snail', frame: 0, on: [0, 12], ...ON_THE_ROCK, over: 'farHand' },
      {
        child: 'snallgoout',
        frame: 0,
        on: [13, 68],
        over: 'farHand',
        // Its shell lies elsewhere in this clip than in `snail`.
        ...moved(ON_THE_ROCK, 7.6, -8.2),
        keys: {
          12: {},
          19: { at: onPalm(SHOWN), mode: 'step', loop: false },
          34: { mode: 'held', frame: 9 },
          39: { at: onPalm(DUCKED) },
          // It draws in as it flies, and rolls off the rock unhurt.
          ...flight(
            [
              [43, ...onPalm(FLUNG), 9],
              [46, -205, -84, 9],
              [49, -272, -14, 4],
              [51, ...FIRST, 0],
            ],
            ({ frame, more }) => ({ turn: (43 - frame) * 25, frame: Math.round(more[0] ?? 0) }),
          ),
          53: { at: [-298, 112], turn: -250, ease: -0.6 },
          55: { at: SECOND, turn: -300, ease: -0.2 },
          59: { at: [-332, 200], turn: -400 },
          68: { at: [-425, 600], turn: -720, ease: -0.7 },
        },
      },
    ],
    scripts: { 39: plays('scareSND', 'scareSound'), 51: plays('catchSND', 'catchSound') },
    ends: [
      set({ loopCnt2: 0 }),
      show('pimboRock', 'rock'),
      plays('sobbingSND', 'sobbingSound'),
      goes('sobbing2'),
    ],
  }),
};
