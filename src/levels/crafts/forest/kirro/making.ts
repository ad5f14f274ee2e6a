import { type Act, act } from '../../../../characters/act.ts';
import {
  angleOf,
  lengthOf,
  minus,
  type Point,
  plus,
  pointOf,
} from '../../../../characters/geometry.ts';
import { HAND, LIPS } from '../../../../characters/kirro/rig.ts';
import { cues, plays } from '../../../../characters/scripts.ts';
import type { Cue } from '../../../../controller/cues.ts';
import type { Symbols } from '../../../../library/library.ts';
import { gluing, gripping, onceMore, overlaid, pressing } from '../../../shared/handiwork.ts';
import { KIRRO_AT_TABLE, LOOKS_DOWN } from '../../shared/figures.ts';
import { lyingOn } from '../../shared/stations.ts';
import { MIDDLE, STUCK } from '../butterfly.ts';
import { butterfly, table } from './container.ts';

/** Kirro makes her butterfly: she glues, presses and sprays, three times each. */

type Arm = 'left' | 'right';
type Work = Act<Arm, keyof typeof KIRRO_AT_TABLE.parts>;

/** A point of the craft, measured from where its wings meet. */
const fromMiddle = (by: Point) => pointOf(butterfly, plus(MIDDLE, by));

const leaning = (bow: number, height: number) => ({ body: { bow, height }, head: bow * 0.5 });
const UPRIGHT = { all: 'rest', eyes: 'Kirsyeye', mouth: 'rest' } as const;

interface Stage {
  /** The craft's frame before; from the frame `grows` on it shows the next. */
  stage: number;
  cue: Cue;
}

const working = ({ stage, cue }: Stage, grows: number, work: Work) =>
  act(KIRRO_AT_TABLE, {
    ...work,
    backdrop: [
      table,
      { ...butterfly, frame: stage, keys: { [grows]: { frame: stage + 1 } } },
      ...(work.backdrop ?? []),
    ],
    ends: cues(cue),
  });

/** With her elbow out, her shoulder comes in, so that the sleeve stays on her dress. */
const SLEEVE_ON = [6, -1] as const;
const reachingWith =
  (tool: Parameters<typeof gripping>[2]): ReturnType<typeof gripping> =>
  (...to) => ({ ...gripping(KIRRO_AT_TABLE, 'left', tool)(...to), by: SLEEVE_ON });

const BOTTLE = { frame: HAND.glue, palm: true };
const nozzleAt = reachingWith({ ...BOTTLE, tip: [-16.7, 6.6] });

function dropOfGlue({ spot, grows = 17, ...row }: Stage & { spot: Point; grows?: number }) {
  const { keys, things } = gluing<Arm>(
    { arm: 'left', tipAt: nozzleAt, height: 17, falls: 10, size: 1 },
    [{ first: 8, spot: fromMiddle(spot), turn: -52, stands: leaning(-8, 0.97) }],
  );
  return working(row, grows, {
    frames: 26,
    keys: {
      0: { left: { to: [-64, 14], elbow: [-59, -14], turn: -24 }, leftHand: BOTTLE },
      3: { eyes: LOOKS_DOWN },
      ...keys,
      25: { ...UPRIGHT, left: { to: [-48, 22], elbow: [-52, -4], turn: -30 }, ease: 0.5 },
    },
    things,
    putsAway: 'left',
  });
}

const FINGERTIPS: Point = [2.5, 8];
const leftAt = reachingWith({ frame: HAND.flat, tip: FINGERTIPS });
const rightAt = gripping(KIRRO_AT_TABLE, 'right', { frame: HAND.flat, tip: FINGERTIPS });

interface Piece extends Stage {
  piece: keyof typeof STUCK;
  /** The pose of the hand that brings it, and where that holds it. */
  hand: number;
  held: Point;
  /** The seeds are pressed twice. */
  twice?: true;
}

/** One hand lays the piece on its glue and presses; the other leans on the table beside it. */
function sticking({ piece, hand, held, twice, ...row }: Piece) {
  const stands = (weight: number) => ({
    ...leaning(-12 - 1.5 * weight, 0.915 - 0.018 * weight),
    right: rightAt(fromMiddle([33, -22]), 24),
  });
  return working(row, 8, {
    frames: 32,
    keys: overlaid<Arm>(
      pressing(
        { arm: 'left', tipAt: leftAt, spot: fromMiddle(held), gives: [0, 2.5], turn: -8, stands },
        { 8: 0, 13: 1, 18: 0 },
      ),
      {
        0: { left: { to: [-70, 14], elbow: [-54, -8], turn: 6 }, leftHand: hand },
        3: { eyes: LOOKS_DOWN },
        8: { leftHand: HAND.flat, rightHand: HAND.flat },
        20: { mouth: LIPS.smiling },
        26: { leftHand: HAND.resting, rightHand: HAND.resting },
        31: { ...UPRIGHT, ease: 0.5 },
      },
    ),
    things: [
      {
        child: piece,
        ...lyingOn(butterfly, STUCK[piece]),
        in: 'left',
        seenOn: 8,
        on: [0, 7],
      },
    ],
    ...(twice && { labels: { ani1: 8 }, scripts: { 18: onceMore } }),
  });
}

interface Paint extends Stage {
  can: number;
  /** The paint as it settles. */
  coat: string;
  /** Its symbol, and how far above that one's middle the nozzle is. */
  mist: readonly [child: string, top: number];
  /** The stroke goes from this point of the left wings to its twin on the right, and back. */
  wing: Point;
}

const MIST_LENGTH = 62;
/** The frame after the second stroke: from here on the paint is part of the craft. */
const SPRAYED = 25;

function spraying({ can, coat, mist: [child, top], wing: [x, y], ...row }: Paint) {
  const canAt = reachingWith({ frame: can, tip: [-8.5, 5] });
  const [from, to] = [fromMiddle([x + 7, y - 41]), fromMiddle([-x - 17, y - 40])];
  const aim = minus(fromMiddle([x, y]), from);
  /** She sprays from above, with her elbow raised over her wrist. */
  const sprayingAt = (nozzle: Point, turn: number, elbow: Point) => {
    const arm = canAt(nozzle, turn);
    return { ...arm, elbow: plus(arm.to, elbow) };
  };
  const start = {
    ...leaning(-7, 0.97 - y / 700),
    left: sprayingAt(from, 12, [12, -30]),
  };
  return working(row, SPRAYED, {
    frames: 34,
    labels: { ani1: 8 },
    keys: {
      0: { left: { to: [-73, 8], elbow: [-58, -16], turn: 20, by: SLEEVE_ON }, leftHand: can },
      3: { eyes: LOOKS_DOWN },
      8: { ...start, ease: 0.7 },
      16: {
        ...leaning(-4, 0.975 - y / 700),
        left: sprayingAt(to, -12, [1, -31]),
        ease: 0.4,
      },
      24: { ...start, ease: 0.4 },
      25: { mouth: LIPS.smiling },
      33: { ...UPRIGHT, left: { to: [-52, 24], elbow: [-52, -4], turn: -10 }, ease: 0.5 },
    },
    backdrop: [{ ...butterfly, child: coat, on: [8, SPRAYED - 1] }],
    things: [
      {
        child,
        at: from,
        pivot: [0, -top],
        turn: angleOf(aim) - 90,
        scale: [1, lengthOf(aim) / MIST_LENGTH],
        in: 'left',
        on: [8, 24],
      },
    ],
    putsAway: 'left',
    scripts: { 8: plays('spraySND', 'spraySound'), 24: onceMore },
  });
}

/** In the order in which she does them. */
export const making: Symbols = {
  Kirrocreatbutterfly_glueonmappleseed1st: dropOfGlue({
    stage: 8,
    spot: [-1.5, -1],
    cue: 'kirroGlueDone',
  }),
  Kirrocreatbutterfly_glueonmappleseed1stdrop: sticking({
    stage: 9,
    piece: 'mappleseed_01',
    hand: HAND.seed,
    held: [-14, -13],
    twice: true,
    cue: 'kirroStickDone',
  }),
  Kirrocreatbutterfly_glueonmappleseedlast: dropOfGlue({
    stage: 10,
    spot: [0, 3],
    cue: 'kirroGlueDone2',
  }),
  Kirrocreatbutterfly_glueonmappleseed2nddrop: sticking({
    stage: 11,
    piece: 'mappleseed_03',
    hand: HAND.bigSeed,
    held: [-3, 3],
    twice: true,
    cue: 'kirroStickDone2',
  }),
  Kirrocreatbutterfly_sparyblue: spraying({
    stage: 0,
    can: HAND.blueSpray,
    coat: 'blueCoat',
    mist: ['bsp', 47.5],
    wing: [-19, -13],
    cue: 'blueSprayDone',
  }),
  Kirrocreatbutterfly_sparyred: spraying({
    stage: 1,
    can: HAND.redSpray,
    coat: 'redCoat',
    mist: ['rsp', 41],
    wing: [-17, 15],
    cue: 'redSprayDone',
  }),
  Kirrocreatbutterfly_sparygreen: spraying({
    stage: 2,
    can: HAND.greenSpray,
    coat: 'greenCoat',
    mist: ['Gsp', 46],
    wing: [-26, -18],
    cue: 'greenSprayDone',
  }),
  Kirrocreatbutterfly_glue: dropOfGlue({
    stage: 3,
    spot: [0, 1],
    grows: 18,
    cue: 'kirroGlueDone3',
  }),
  Kirrocreatbutterfly_stick: sticking({
    stage: 5,
    piece: 'stick1111',
    hand: HAND.seed,
    held: [-2, -3],
    cue: 'bothHappy',
  }),
};
