import { type Act, act } from '../../../../characters/act.ts';
import { type Point, plus, pointOf } from '../../../../characters/geometry.ts';
import { staring } from '../../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS } from '../../../../characters/pimbo/side/rig.ts';
import { cues, type Does, goes, sends } from '../../../../characters/scripts.ts';
import { all, set, show, sound, stepOn } from '../../../../controller/steps.ts';
import type { Symbols } from '../../../../library/library.ts';
import { own, type PictureId } from '../../../../library/places.ts';
import type { Layer } from '../../../../stage/symbol.ts';
import { gluing, gripping, overlaid, pressing } from '../../../shared/handiwork.ts';
import { kirroLaughs } from '../../../shared/story.ts';
import { bottleIn, FALLS } from '../../shared/bottle.ts';
import { PIMBO_AT_TABLE } from '../../shared/figures.ts';
import { copiesFor, lyingOn, PIMBO_SPOT } from '../../shared/stations.ts';
import { SPOTS } from '../owl.ts';
import { OWL, PIMBO, SPONGE, TABLE } from '../scene.ts';

/** Pimbo makes her owl. Her far hand steadies the cone, her near one works. */

type Arm = 'near' | 'far';
type Work = Act<Arm, keyof typeof PIMBO_AT_TABLE.parts>;

const copy = copiesFor(PIMBO, PIMBO_SPOT);
const [table, owl] = [copy(TABLE.pimbo), copy(OWL)];
const onOwl = (point: Point) => pointOf(owl, point);

/** A blink would come just as the piece lands. */
const INTENT = staring(GAZE.downLeft);
const STEADIES = { to: [-108, 104], elbow: [-72, 80], turn: 14 } as const;
const bent = (lean: number) =>
  ({ body: { lean, height: 0.985 }, head: [lean * 2.4, 1, -5] }) as const;

/** The owl stands between her body and her near hand. Kirro turns to watch. */
const working = (crafts: readonly Layer[], work: Work) =>
  act(PIMBO_AT_TABLE, {
    ...work,
    front: ['nearForearm', 'nearHand'],
    backdrop: [table],
    things: [
      ...crafts.map((craft) => ({ ...craft, under: 'nearForearm' as const })),
      ...(work.things ?? []),
    ],
    scripts: { 1: sends('kirro1', 'lookAtPimboCraft') },
  });

const ROUND_THE_CONE = { to: [-24, 112], turn: 62 } as const;

const settingDown = working(
  [{ ...owl, frame: 0, alpha: 0, keys: { 10: { alpha: 1, cut: true } } }],
  {
    frames: 24,
    keys: {
      0: {
        near: { to: [-16, 84], turn: 52 },
        far: { to: [-101, 82], elbow: [-62, 76], turn: 14 },
        eyes: INTENT,
      },
      4: {
        near: { to: [-24, 80], turn: 56 },
        far: { to: [-109, 76], elbow: [-68, 74], turn: 16 },
        ease: 0.6,
      },
      10: { ...bent(-5), near: ROUND_THE_CONE, far: STEADIES, mouth: LIPS.joy, ease: -0.7 },
      13: 'hold',
      21: { all: 'rest', eyes: GAZE.ahead, ease: 0.6 },
    },
    things: [
      { ...owl, child: 'owlcreated_01', in: 'near', seenOn: 10, on: [0, 9], under: 'nearForearm' },
    ],
    ends: cues('pimboKeptPine'),
  },
);

const DROPS = SPOTS.map((spot, i) => ({
  first: 10 + 12 * i,
  spot: onOwl(spot),
  turn: 102,
  stands: { ...bent(-3), head: [-3, -3, -4] as const, far: STEADIES },
}));

const glue = gluing(bottleIn('near'), DROPS);

const gluingTheCone = working(
  [
    { ...owl, frame: 0 },
    {
      ...owl,
      child: 'owlcreated_01',
      frame: 0,
      keys: Object.fromEntries(DROPS.map(({ first }, i) => [first + FALLS, { frame: i + 1 }])),
    },
  ],
  {
    frames: 52,
    keys: {
      0: { near: { to: [22, 80], turn: 112 }, nearHand: HAND.glue, eyes: INTENT },
      ...glue.keys,
      42: { all: 'hold', mouth: LIPS.joy },
      51: { all: 'rest', eyes: GAZE.ahead, mouth: 'rest', ease: 0.5 },
    },
    things: glue.things,
    putsAway: 'near',
    ends: cues('pimboGlueDone'),
  },
);

interface Piece {
  /** The owl's picture of it, and its frame with the piece on. */
  picture: PictureId;
  stage: number;
  /** Her hand's pose, and where on the owl her fingertips hold it. */
  hand: number;
  held: Point;
  /** First she tears it off something: what that shows, and the frames that it takes. */
  torn?: { things: Work['things'] & {}; frames: number };
  ends: Does;
}

/** She brings the piece to its glue, presses it on, and lets go. */
function sticking({ picture, stage, hand, held, torn, ends }: Piece) {
  const off = torn?.frames ?? 0;
  const tipAt = gripping(PIMBO_AT_TABLE, 'near', { frame: hand, tip: [20, -13.5] });
  const spot = onOwl(held);
  const piece = { child: picture, ...lyingOn(owl, own(picture)), under: 'nearForearm' } as const;
  const stands = (weight: number) => ({ ...bent(-5 - 1.5 * weight), far: STEADIES });
  return working([{ ...owl, frame: stage - 1, keys: { [off + 15]: { frame: stage } } }], {
    frames: 27,
    keys: overlaid<Arm>(
      pressing(
        { arm: 'near', tipAt, spot, gives: [-2, 1], turn: 72, stands },
        { [off + 11]: 0, [off + 13]: 1, [off + 15]: 0 },
      ),
      {
        0: { near: { to: [34, 84], turn: 88 }, nearHand: hand, eyes: INTENT },
        ...(torn && { [off]: { near: { to: [34, 76], turn: 80 } } }),
        [off + 8]: { ...stands(0), near: tipAt(plus(spot, [5, -5]), 80), ease: 0.6 },
        [off + 15]: { nearHand: HAND.resting },
        [off + 19]: { mouth: LIPS.joy },
        26: { all: 'rest', ease: 0.5 },
      },
    ),
    things: [
      ...(torn?.things ?? []),
      { ...piece, in: 'near', seenOn: off + 11, on: [off, off + 10] },
      { ...piece, on: [off + 11, off + 14] },
    ],
    ends,
  });
}

const sponge = copy(SPONGE);

/** The beak is a corner of the sponge. The rest fades in her hand, and appears in its place. */
const OFF_THE_SPONGE: NonNullable<Piece['torn']> = {
  frames: 4,
  things: [
    { ...sponge, at: [23, 95], in: 'near', on: [0, 7], keys: { 3: {}, 8: { alpha: 0 } } },
    { ...sponge, on: [4, 26], keys: { 4: { alpha: 0 }, 10: 'rest' } },
  ],
};

const owlIsDone = all(
  set({ removeBoth: true, isHappy: true }),
  stepOn('pimboCraft'),
  show('pimboTable', 'pimboCraft', 'sponge'),
  sound('hurraySound', 'hurraySND'),
  kirroLaughs('laugh55'),
);

export const making: Symbols = {
  Babystnd34normal_glou: settingDown,
  Babystnd34normal_glou_01: gluingTheCone,
  Babystnd34normal_button_put: sticking({
    picture: 'Bitmap26',
    stage: 2,
    hand: HAND.googlyEyes,
    held: [-16, -19],
    ends: cues('eyesStickDone'),
  }),
  Babystnd34normal_nose_put: sticking({
    picture: 'Bitmap27',
    stage: 3,
    hand: HAND.sponge,
    held: [-2, -6],
    torn: OFF_THE_SPONGE,
    ends: [owlIsDone, goes('hurray')],
  }),
};
