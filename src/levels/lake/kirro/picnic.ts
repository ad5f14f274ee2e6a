/*
 * Builds the two picnic clips, in which Kirro eats a plum and drinks from a bottle, and the
 * picture of the bitten plum. Poses are written once as constants, and small helpers spread them
 * over the frames, so that the frames where a clip repeats can share one pose. Eating goes round
 * inside its own clip without a cue, while drinking counts its passes and then cues the next step
 * of the story.
 */
import { act } from '../../../characters/act.ts';
import { type Point, plus, turned } from '../../../characters/geometry.ts';
import { HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { afterPasses } from '../../../characters/passes.ts';
import type { Moments } from '../../../characters/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { still } from '../../../library/picture.ts';
import { shape } from '../../../library/shape.ts';
import type { Drawing } from '../../../stage/symbol.ts';

/**
 * Stands at 30 as well as at 127, so the jump from the last frame back to the second bite shows no
 * seam.
 */
const BITES = {
  right: { to: [11, -36], elbow: [33, -3], turn: 140 },
  mouth: LIPS.smiling,
} as const;
/**
 * The hand is 33 points lower than in BITES. With bite(5, 25) she reaches this pose at 13, keeps
 * it until 25, and is back at her lips for the bite at 30.
 */
const CHEWS = {
  right: { to: [9, -3], elbow: [40, 7], turn: 108 },
  mouth: { child: 'Kirsylipseat', mode: 'step' },
  ease: 0.6,
} as const;

/** A bite, the plum sinks while she chews, and it comes up just before the next. */
const bite = (on: number, lifts: number): Moments<'right'> => ({
  [on]: BITES,
  [on + 2]: 'hold',
  [on + 8]: CHEWS,
  [lifts]: 'hold',
});

/** Where the spout touches her lips. */
const AT_HER_LIPS: Point = [-3.5, -47.5];

/** Both hands on the bottle, by where its spout is and how far it is tipped. */
const bottle = (spout: Point, tip: number, elbows: readonly [left: Point, right: Point]) =>
  ({
    left: { to: plus(spout, turned([-42, 15], tip)), elbow: elbows[0], turn: -165 + tip },
    right: { to: plus(spout, turned([-16, 15], tip)), elbow: elbows[1], turn: 140 + tip },
  }) as const;

/**
 * With no tip the hands are simply offset from the spout: the left at [-45.5, -32.5], the right at
 * [-19.5, -32.5].
 */
const DRINKS = {
  head: 9,
  ...bottle(AT_HER_LIPS, 0, [
    [-46, 4],
    [23, 0],
  ]),
};
/**
 * The spout keeps its point and only the tip changes, so both hands swing round her lips by 9
 * degrees, and the bottle does not slide off her mouth.
 */
const TIPS = {
  head: 3.3,
  ...bottle(AT_HER_LIPS, 9, [
    [-50, -3],
    [19, -4],
  ]),
};
/**
 * The one pose with the spout away from her lips: 25.5 points lower, and tipped back by 36. She
 * gets here at 54, after the passes counted at 39.
 */
const HAS_DRUNK = {
  head: 0,
  ...bottle([-2, -22], -36, [
    [-48, 14],
    [38, 8],
  ]),
} as const;

/** How wide her lips are round the bottle: three gulps in a pass. */
const GULPS = { 6: 0.82, 12: 0.6, 19: 0.81, 25: 0.6, 32: 0.81, 39: 0.74, 54: 1.1 };

/** The marks of her teeth, in the plum's own points. */
const TEETH = 'L-23 -24Q-22 -12 -12 -16Q-4 -5 4 -16Q15 -13 16 -26';
/**
 * The flesh and the dark line along it share TEETH with the mask of bittenPlum, so a changed bite
 * stays the same in all of them. TEETH starts with a line command and must follow a starting
 * point.
 */
const FLESH: Drawing = {
  outlines: [
    { path: `M-28 -20${TEETH}L22 -22Q25 -5 10 -5Q-4 8 -17 -4Q-30 -4 -28 -20Z`, fill: '#F5B84C' },
    { path: `M-26 -22${TEETH}L19 -24`, stroke: '#41234F', width: 4 },
  ],
};

/**
 * Shared by the whole and the bitten plum, so that nothing jumps when one takes over from the
 * other at frame 8, three frames after the first bite.
 */
const PLUM = { in: 'right', seenOn: 0, at: [-2, -46], scale: 0.35, turn: -20 } as const;

/**
 * The last bite lifts at 120, which leaves seven frames to reach the pose of 127. In the drinking
 * clip frame 39 repeats the pose of frame 0 for the sake of the passes.
 */
export const picnic: Symbols = {
  bittenPlum: still(
    { child: 'plum', within: 'left' },
    { child: shape(`M-44 -26${TEETH}L44 -26V44H-44Z`, '#000'), mask: 'left' },
    { child: FLESH },
  ),
  Kirroeatl_plum: act(KIRRO, {
    frames: 128,
    putsAway: 'right',
    front: ['rightHand', 'rightForearm'],
    keys: {
      0: BITES,
      ...bite(5, 25),
      ...bite(30, 55),
      ...bite(60, 85),
      ...bite(90, 120),
      127: BITES,
    },
    things: [
      { child: 'plum', ...PLUM, on: [0, 7] },
      { child: 'bittenPlum', ...PLUM, on: [8, 127] },
    ],
    // Back to the second bite: the plum stays bitten.
    scripts: { 127: (clip) => clip.playFrom(30) },
  }),
  Kirro_drinkwater: act(KIRRO, {
    frames: 55,
    front: ['leftHand', 'leftForearm', 'rightHand', 'rightForearm'],
    parts: {
      mouth: {
        child: 'Kirsylipscopy',
        frame: LIPS.smiling,
        scale: 0.6,
        keys: Object.fromEntries(Object.entries(GULPS).map(([frame, scale]) => [frame, { scale }])),
      },
    },
    keys: {
      0: { ...DRINKS, rightHand: HAND.flat },
      19: TIPS,
      39: DRINKS,
      40: { mouth: LIPS.resting },
      54: { ...HAS_DRUNK, ease: 0.6 },
    },
    things: [
      {
        child: 'waterbottle2',
        frame: 1,
        in: 'right',
        under: 'leftHand',
        at: AT_HER_LIPS,
        pivot: [20, 15],
        scale: 0.629,
      },
    ],
    putsAway: 'right',
    scripts: { 39: afterPasses(2, 'loopCnt') },
    ends: cues('pimboAskToClick2'),
  }),
};
