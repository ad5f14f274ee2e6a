import { inTurn, plays, sends, stepsOn, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { moved, own, type PictureId } from '../../library/places.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/** The frog where it sits, and its meal. Legs and body turn about the feet, the head about itself. */

const LEFT_LEG = { child: 'FROGL2', at: [13, 65], pivot: [13.4, 26.5] } as const;
const RIGHT_LEG = { child: 'FROGL1', at: [55.4, 68], pivot: [14.6, 29.3] } as const;
export const BODY = { child: 'FROGBODY', at: [29.5, 74], pivot: [16.9, 40.8] } as const;
const HEAD = { child: 'FROGHEAD', frame: 0, at: [27.6, 16.6], pivot: [18.2, 16.6] } as const;

/** The head is large, and reaches down over the shoulders. */
const face = (child: PictureId, on: NonNullable<Layer['on']>): Layer => ({
  child,
  on,
  ...moved(own(child), -5, -1),
});

const breathing = (part: Layer, peak: Pose): Layer => ({ ...part, keys: { 7: peak, 14: 'rest' } });

/** The tongue is out at once, and comes back slowly enough for a small child to see what is on it. */
const STUCK = 8;
const PULLS = 11;
const CAUGHT = 20;
const CHEWS = 24;

/** A part on the second seat, leaning towards the grasshopper while the tongue is out. */
function leaning(part: Layer, pose: Pose): Layer {
  const seated = { ...part, ...moved(part, -158.4, -25.6) };
  return { ...seated, keys: { 6: { ...pose, ease: -1 }, [CAUGHT]: {}, [CHEWS]: 'rest' } };
}

const REACHING: Pose = { at: [-143.2, -6.7], turn: -15 };
const CHEWING: Pose = { at: [-131.3, -8.6], turn: 0 };

export const SEATED = { pivot: [34.7, 38] } as const;

export const frog: Symbols = {
  /** On the bank, leaping, on the lily pad, eating, and on the pad again. */
  FROGJUMP: {
    layers: [
      { child: 'shadoqw', name: 'shadow', on: [0, 1], at: [31.3, 68.7], scale: 0.75 },
      { child: 'shadoqwcopy', on: [2, 4], at: [-124.2, 43.2], scale: 0.75 },
      { child: 'frognormal', on: 0, at: [30.8, 37.9], ...SEATED },
      { child: 'FROGA', on: 1 },
      { child: 'frognormal', on: [[2, 2], 4], at: [-123.6, 12.2], ...SEATED },
      { child: 'FROGEATGRASSHOPER', on: 3 },
    ],
    scripts: { 0: stoppedAsOne },
  },
  frognormal: {
    layers: [
      breathing(LEFT_LEG, { turn: -0.9 }),
      breathing(RIGHT_LEG, { turn: 0.9 }),
      breathing(BODY, { scale: [1.03, 1.01] }),
      breathing(HEAD, { turn: -3.7 }),
    ],
  },
  frognormal_01: still(picture('_553a', 0.25, -1.1, 33.3), HEAD),
  FROJJUM: still(LEFT_LEG, RIGHT_LEG, BODY, HEAD),
  FROGHEAD: { layers: [face('Bitmap56', 0), face('Bitmap57', 1)] },
  FROGHEADeating: { layers: [face('Bitmap56', [0, 2]), face('Bitmap57', [3, 5])] },
  FROGEATGRASSHOPER: {
    layers: [
      {
        child: 'shadow',
        on: [0, PULLS],
        at: [-319.8, 42.4],
        scale: [0.997, 0.535],
        pivot: [35.4, 13.4],
      },
      leaning(LEFT_LEG, { skew: [-12, 0] }),
      leaning(RIGHT_LEG, { skew: [-12, 0] }),
      leaning(BODY, { skew: [-15, 0], scale: [1, 1.02] }),
      {
        ...HEAD,
        on: [0, CHEWS - 1],
        at: [-130.8, -8.8],
        keys: { 6: { ...REACHING, frame: 1, ease: -1 }, [CAUGHT]: {}, [CHEWS]: CHEWING },
      },
      {
        child: 'FROGHEADeating',
        on: [CHEWS, 52],
        pivot: HEAD.pivot,
        ...CHEWING,
        mode: 'step',
        // It swallows at the end.
        keys: {
          [CHEWS]: { frame: 0 },
          42: { mode: 'held' },
          45: { at: [-131.3, -5], scale: [1.08, 0.9] },
          50: { ...CHEWING, scale: 1 },
        },
      },
      // Its root stays in the mouth, and its tip finds the grasshopper.
      {
        child: 'FROGTUNG',
        on: [6, CAUGHT - 1],
        at: [-145, 12],
        pivot: [147, 8],
        scale: [0.3, 1],
        turn: -7,
        keys: {
          6: {},
          [STUCK]: { scale: [0.97, 1] },
          [PULLS]: {},
          [CAUGHT - 1]: { scale: [0.06, 1], ease: -0.5 },
        },
      },
      {
        child: 'grasshopper',
        on: [0, CAUGHT - 1],
        at: [-320.4, 29.8],
        ...mirrored,
        keys: {
          [STUCK]: {},
          [PULLS]: { at: [-318, 30], skew: [-6, 174] },
          [CAUGHT - 1]: { at: [-160, 13], scale: 0.45, ease: -0.5 },
        },
      },
    ],
    scripts: {
      6: plays('frogEatSND', 'frogEatSound'),
      52: inTurn(stops, sends('pimbo3', 'scared'), stepsOn('frog')),
    },
  },
};
