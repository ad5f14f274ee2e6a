import { type Act, act } from '../../../characters/act.ts';
import { KIRRO, HAND as KIRROS_HAND } from '../../../characters/kirro/rig.ts';
import { staring } from '../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS, PIMBO_UPSET } from '../../../characters/pimbo/side/rig.ts';
import type { Moment, Moments } from '../../../characters/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import { drawn } from '../../../library/places.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, SymbolData } from '../../../stage/symbol.ts';
import { RECOILS } from '../pimbo/food-chain.ts';
import { TURNED } from '../pimbo/spot.ts';

/**
 * Pimbo has had a fright, and Kirro holds her. Meanwhile Pimbo's own container is hidden, and she is
 * a part of these clips: they begin in the pose in which her fright ends, and end as she stands.
 */

/** Exactly where the scene has `pimbo3` and its shadow, seen from within `kirro2`. */
const PIMBO = { at: [-121.5, -11.4], scale: 0.6157, ...mirrored } as const;
const HER_SHADOW: Layer = {
  child: 'shadow000',
  at: [-117.2, 127.8],
  scale: [0.526, 0.715],
  ...mirrored,
};

/** How many frames it takes them to come together, and to part. */
const STEP = 7;

type Side = 'near' | 'far';
type Front = 'left' | 'right';

const CLINGS: Moment<Side> = {
  head: [-6, 2, -6],
  body: { lean: -3, height: 0.99 },
  far: { to: [-126, 78] },
  near: { to: [12, 58], elbow: [52, 80] },
};

const ON_HER_SHOULDER = { to: [-80, 11], elbow: [-52, 7], turn: 96 } as const;
const PATS = { ...ON_HER_SHOULDER, to: [-78, 8], turn: 116 } as const;

const HOLDS: Moment<Front> = {
  head: -3,
  body: { lean: -3 },
  left: ON_HER_SHOULDER,
};

/** Pimbo's share of a clip. */
const held = (frames: number, keys: Moments<Side>, nods: readonly number[]): SymbolData =>
  act(PIMBO_UPSET, {
    frames,
    ...TURNED,
    keys: {
      0: { ...RECOILS, eyes: staring(GAZE.worriedDown) },
      [STEP]: { ...CLINGS, eyes: 'open', nearHand: HAND.fist, ease: 0.6 },
      ...keys,
      [frames - 1 - STEP]: 'hold',
      [frames - 3]: { nearHand: HAND.resting },
      [frames - 1]: 'rest',
    },
    nods,
  });

/** Kirro's share: one foot steps over, and her arm goes round Pimbo. */
function holding(pimbo: string, { frames, keys, ...more }: Act<Front, never>): SymbolData {
  const apart = frames - 1 - STEP;
  return act(KIRRO, {
    ...more,
    frames,
    parts: {
      legs: {
        on: [
          [0, 2],
          [frames - 3, frames - 1],
        ],
      },
    },
    backdrop: [HER_SHADOW],
    things: [
      {
        child: '_579a',
        ...drawn('_579a'),
        on: [3, frames - 4],
        in: 'body',
        seenOn: 0,
        over: 'legs',
      },
      { child: pimbo, mode: 'step', ...PIMBO, over: 'backHair' },
    ],
    keys: {
      0: { eyes: 'Kirsyeyeside' },
      [STEP]: { ...HOLDS, ease: 0.6 },
      ...keys,
      [apart]: 'hold',
      [frames - 1]: 'rest',
    },
  });
}

const EXPLAINS = { arm: -4, forearm: -104, hand: -8, forearmReach: 0.85 };

export const comforting: Symbols = {
  /** It is Pimbo who speaks: "The frog ate the insect!" */
  Kirronormal_frogbad: holding('pimboTellsOfTheFrog', {
    frames: 85,
    // There, there.
    keys: {
      46: { left: 'hold' },
      51: { left: PATS },
      56: { left: ON_HER_SHOULDER },
      61: { left: PATS },
      66: { left: ON_HER_SHOULDER },
    },
    nods: [54, 68],
    scripts: { 1: plays('frogAteSND', 'frogAteSound') },
    ends: cues('bothInNormal'),
  }),
  pimboTellsOfTheFrog: held(
    85,
    {
      1: { mouth: 'talks' },
      [1 + framesOf('frogAteSound')]: { mouth: LIPS.sad },
      52: { eyes: GAZE.worriedLeft },
      72: { eyes: GAZE.left, mouth: LIPS.smile },
    },
    [14, 32],
  ),

  /** Kirro explains with her free hand: one eats the other, and is eaten too. */
  Kirronormal_withbasket_02: holding('pimboLearnsOfTheChain', {
    frames: 150,
    keys: {
      6: { mouth: 'talks' },
      9: { right: 'hold' },
      18: { right: EXPLAINS, rightHand: { frame: KIRROS_HAND.resting, palm: true }, ease: 0.6 },
      44: { right: 'hold' },
      56: { right: { arm: -4, forearm: 78, hand: 10 }, ease: 0.6 },
      84: { right: 'hold' },
      96: { right: EXPLAINS, ease: 0.6 },
      145: { rightHand: KIRROS_HAND.resting },
      [6 + framesOf('foodchainSound')]: { mouth: 'rest' },
    },
    nods: [28, 72, 112],
    scripts: { 6: plays('foodchainSND', 'foodchainSound') },
    ends: cues('okPimbo'),
  }),
  pimboLearnsOfTheChain: held(
    150,
    {
      20: { eyes: GAZE.worriedLeft },
      60: { eyes: GAZE.left, mouth: LIPS.round },
      112: { mouth: LIPS.smile },
    },
    [124, 136],
  ),

  /** No step of the story leads here. */
  Kirronormal_withbasket_02copy4: holding('pimboLearnsOfTheChain', {
    frames: 58,
    keys: { 1: { mouth: 'talks' } },
    ends: cues('hungryPimbo'),
  }),
};
