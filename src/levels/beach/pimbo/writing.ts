import { act } from '../../../characters/act.ts';
import {
  angleOf,
  between,
  minus,
  mix,
  type Point,
  plus,
  pointOf,
} from '../../../characters/geometry.ts';
import { mood } from '../../../characters/mood.ts';
import { onPass } from '../../../characters/passes.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { stops } from '../../../characters/scripts.ts';
import { playFrom, stepOn } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { shape } from '../../../library/shape.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { FURTHEST } from '../sea.ts';

// She writes her name with the twig and underlines it, until the big wave takes it.

/** Her far hand stays in Kirro's, however she sways. */
export const HOLDS = { far: { to: [-81, 100] } } as const;

const NAME = { at: [170, 290], scale: [0.62, 0.72], turn: -12, pivot: [138.1, 35.2] } as const;
const [FIRST, LAST] = [22, 255];

/** The twig's tip on each frame, in the name's points: x and y, letter by letter. */
const LETTERS = [
  [28, 17, 34, 35, 41, 54, 66, 47, 38, 34],
  [92, 41, 89, 20, 100, 51],
  [121, 41, 115, 18, 140, 42, 136, 18, 162, 41, 160, 19],
  [192, 54, 183, 20, 210, 38, 198, 18],
  [238, 42, 221, 26, 240, 21, 248, 38, 255, 30],
].flat();
const WRITTEN = LETTERS.length / 2;
const STROKE = 23;
/** The name stands on its head: beneath it is above. */
const UNDERLINE = 0;

function tipOn(frame: number): Point {
  if (frame < WRITTEN) return LETTERS.slice(frame * 2, frame * 2 + 2) as unknown as Point;
  const swing = (1 - Math.cos(((frame - WRITTEN) / STROKE) * 2 * Math.PI)) / 2;
  return [mix(LAST, FIRST + 10, swing), UNDERLINE];
}

/** Her body follows the tip along the name; the letters themselves come out of the wrist. */
function writingOn(frame: number) {
  const [x, y] = tipOn(frame);
  const along = frame < WRITTEN ? frame / WRITTEN : (x - FIRST) / (LAST - FIRST);
  const tip = pointOf(NAME, [x, y]);
  const wrist = plus(between([84, 106], [134, 110], along), [0, y * 0.2]);
  const turn = angleOf(minus(tip, wrist)) - 90;
  return {
    pose: {
      ...HOLDS,
      head: mix(4, 8, along),
      body: { lean: mix(4, 10, along), height: mix(0.97, 0.945, along) },
      near: { to: wrist, turn: turn - 15 },
    },
    twig: { at: tip, turn },
  };
}

const TWIG = { child: 'stick001', scale: [1.5, 2.27], pivot: [-0.7, 44] } as const;
const frames = Array.from({ length: WRITTEN + STROKE + 1 }, (_, frame) => writingOn(frame));

/** The big wave starts after the first underlining. On this tick it has taken all. */
const WASHED = frames.length - 1 + FURTHEST;
const last = writingOn(WRITTEN + ((WASHED - WRITTEN) % STROKE));

/** As the wave leaves her, looking where her name was. */
export const SAD = {
  head: 6,
  body: { lean: 3.5, height: 0.96 },
  near: last.pose.near,
  nearHand: HAND.fist,
  eyes: GAZE.worriedDown,
  mouth: LIPS.sad,
} as const;

/** It tips into the water and floats away. */
export const DROPPED_TWIG: Layer = {
  ...TWIG,
  ...last.twig,
  keys: {
    1: {},
    9: { at: plus(last.twig.at, [-6, 0]), turn: -84, ease: -1 },
    12: { turn: -78, ease: 1 },
    15: { turn: -85 },
    36: { at: plus(last.twig.at, [-110, 6]), turn: -92, alpha: 0, ease: -1 },
  },
};

/** A window on the name, slanted as the water's edge; its origin is the middle of its right side. */
const WINDOW = shape('M-280 -45H-6L6 45H-280Z', '#000');

export const writing: Symbols = {
  Babystnd34writeonsand_handhold: act(PIMBO_SIDE, {
    frames: frames.length,
    labels: { ani1: WRITTEN },
    keys: {
      ...frames.map(({ pose }) => pose),
      0: { ...writingOn(0).pose, eyes: staring(GAZE.downRight), nearHand: HAND.fist },
    },
    parts: { mouth: { child: 'lipsOfWriting', mode: 'free' } },
    backdrop: [{ child: 'nameComesAndGoes', ...NAME }],
    things: [{ ...TWIG, keys: { ...frames.map(({ twig }) => twig) }, under: 'nearForearm' }],
    scripts: {
      46: [onPass('loopCnt2', { 1: stepOn('bg.waves') }), (clip) => clip.playFrom('ani1')],
    },
  }),
  /** Like the name, they run on from stroke to stroke: proud, until she sees what the wave does. */
  lipsOfWriting: {
    layers: [
      {
        child: 'leaps34',
        frame: LIPS.smile,
        keys: { [WRITTEN]: { frame: LIPS.laugh }, [WASHED - 28]: { frame: LIPS.round } },
      },
    ],
    scripts: { [WASHED]: stops },
  },
  /** It comes out behind the tip, and melts as the wave runs over it. */
  nameComesAndGoes: {
    layers: [
      {
        child: WINDOW,
        mask: 'sand',
        at: [FIRST + 6, 32],
        keys: {
          3: { at: [72, 32] },
          4: {},
          7: { at: [106, 32] },
          13: { at: [172, 32] },
          17: { at: [216, 32] },
          22: { at: [270, 32] },
          [WASHED - 40]: { at: [280, 32] },
          [WASHED - 4]: { at: [550, 32] },
        },
      },
      { child: 'textpembo', within: 'sand', keys: { [WASHED - 30]: {}, [WASHED]: { alpha: 0.2 } } },
    ],
    scripts: { [WASHED]: stops },
  },

  /** Three sighs, and the sea brings a starfish. */
  Babystnd34stick_sad_handhold: mood(PIMBO_SIDE, 'normal', {
    stands: { ...HOLDS, ...SAD },
    peak: { head: 2, body: { lean: 3, height: 0.975, shrug: 2 } },
    things: [{ ...TWIG, ...last.twig, under: 'nearForearm' }],
    scripts: { 23: onPass('loopCnt', { 3: playFrom('starFish', 1) }) },
  }),
};
