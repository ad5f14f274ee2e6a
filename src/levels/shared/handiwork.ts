import { spelt } from '../../characters/act.ts';
import { seated } from '../../characters/carry.ts';
import {
  between,
  chain,
  minus,
  type Point,
  plus,
  times,
  turned,
} from '../../characters/geometry.ts';
import { afterPasses } from '../../characters/passes.ts';
import type { Moment, Moments, Reach, Rig } from '../../characters/rig.ts';
import { matrixOf } from '../../library/places.ts';
import { apply } from '../../stage/matrix.ts';
import type { Drawing, Layer } from '../../stage/symbol.ts';

/** Gluing and pressing, wherever the children make something. */

/** A hand's pose, and the point of its picture that does the work: a nozzle, the fingertips. */
interface Tool {
  frame: number;
  tip: Point;
  palm?: boolean;
}

/**
 * The arm that brings a tool's tip to a point of the clip, with the hand turned by so many degrees.
 *
 *     const nozzleAt = gripping(KIRRO, 'left', { frame: HAND.glue, tip: [-16.7, 6.6] });
 *     8: { left: nozzleAt([-51, 60], -50) }
 */
export const gripping =
  <Arm extends string>(rig: Rig<Arm>, arm: Arm, { frame, tip, palm }: Tool) =>
  (at: Point, turn: number): Reach => {
    const hand = rig.parts[`${arm}Hand`] as Layer;
    const [wrist, rest] = [frame, hand.frame ?? 0].map((f) => rig.wristOf(`${hand.child}`, f));
    const seat = rest ? [seated(wrist ?? rest, rest, palm)] : [];
    const atRest = minus(apply(chain(matrixOf(hand), ...seat), ...tip), rig.arms[arm].wrist);
    return { to: minus(at, turned(atRest, turn)), turn };
  };

/** It hangs from its point, and is 8 long. */
const DROP: Drawing = {
  outlines: [
    {
      path: 'M0 0C.6 2 2.7 3.4 2.7 5.4A2.7 2.6 0 0 1 -2.7 5.4C-2.7 3.4 -.6 2 0 0Z',
      fill: '#F4F4F2',
      stroke: '#9A9CA6',
      width: 0.6,
    },
    { path: 'M1.7 4.8Q1.8 6.8 0 7', stroke: '#CCCCCC', width: 0.8 },
  ],
};

/** A drop of glue swells at the nozzle, falls, and spreads on its spot by the last of its frames. */
function glueDrop(
  nozzle: Point,
  spot: Point,
  [first, last]: readonly [number, number],
  size = 1,
): Layer {
  const [heavy, landed] = [Math.round((first + last) / 2) - 1, last - 1];
  const lying = (across: number, down: number) =>
    ({ at: [spot[0], spot[1] - 5 * down * size], scale: [across * size, down * size] }) as const;
  const bead = { at: nozzle, scale: 0.3 * size };
  return {
    child: DROP,
    on: [first, last],
    ...bead,
    keys: {
      [first]: bead,
      [heavy]: { at: between(nozzle, spot, 0.03), scale: [0.9 * size, 1.15 * size] },
      [landed]: { ...lying(1, 0.95), ease: -0.8 },
      [last]: lying(1.35, 0.75),
    },
  };
}

/** Moments from several sources; where two name the same frame, the later is laid over the earlier. */
export function overlaid<Arm extends string>(...all: readonly Moments<Arm>[]): Moments<Arm> {
  const keys: Record<string, Moment<Arm>> = {};
  for (const [frame, moment] of all.flatMap(Object.entries)) {
    keys[frame] = { ...keys[frame], ...spelt(moment) } as Moment<Arm>;
  }
  return keys;
}

/** The arm that works, and how it brings its tool to a point. */
interface Worker<Arm extends string> {
  arm: Arm;
  tipAt: ReturnType<typeof gripping>;
}

interface Bottle<Arm extends string> extends Worker<Arm> {
  /** A drop falls from so high, for so many frames, and is so large. */
  height: number;
  falls: number;
  size: number;
  /** Her hand's poses, if it has two. */
  hands?: readonly [easy: number, squeezing: number];
}

interface Drop<Arm extends string> {
  first: number;
  spot: Point;
  /** How her hand is turned, and how she stands. */
  turn: number;
  stands: Moment<Arm>;
}

/** For each row she brings the nozzle over the spot and squeezes, and a drop falls on it. */
export function gluing<Arm extends string>(
  { arm, tipAt, height, falls, size, hands }: Bottle<Arm>,
  rows: readonly Drop<NoInfer<Arm>>[],
): { keys: Moments<Arm>; things: Layer[] } {
  const nozzleOver = (spot: Point, higher = 0) => plus(spot, [0, -height - higher]);
  const hand = (pose: 0 | 1) => hands && { [`${arm}Hand`]: hands[pose] };
  const moments = rows.flatMap(({ first, spot, turn, stands }) => [
    [first, { ...stands, [arm]: tipAt(nozzleOver(spot), turn), ease: 0.6 }],
    [first + 3, { [arm]: tipAt(nozzleOver(spot), turn - 8), ...hand(1) }],
    [first + falls, { ...stands, [arm]: tipAt(nozzleOver(spot, 2), turn), ...hand(0) }],
  ]);
  return {
    keys: Object.fromEntries(moments),
    things: rows.map(({ first, spot }) =>
      glueDrop(nozzleOver(spot), spot, [first, first + falls - 1], size),
    ),
  };
}

interface Press<Arm extends string> extends Worker<Arm> {
  /** Where her fingertips touch the piece, and how far it gives under her full weight. */
  spot: Point;
  gives: Point;
  turn: number;
  /** How she stands with so much weight on her hand. */
  stands: (weight: number) => Moment<NoInfer<Arm>>;
}

/** She presses a piece on. A row is a frame and her weight: 0 touches, 1 presses, -1 has let go. */
export function pressing<Arm extends string>(
  { arm, tipAt, spot, gives, turn, stands }: Press<Arm>,
  rows: Readonly<Record<number, number>>,
): Moments<Arm> {
  const moment = (weight: number) => {
    const lifted = Math.max(0, -weight);
    const tip = plus(spot, times(gives, weight - 5 * lifted));
    return {
      ...stands(weight),
      [arm]: tipAt(tip, turn + 14 * lifted),
      ease: weight > 0 ? -0.4 : 0.5,
    };
  };
  return Object.fromEntries(Object.entries(rows).map(([on, weight]) => [on, moment(weight)]));
}

/** For the frame on which a stroke ends: it is made once more from the label "ani1". */
export const onceMore = afterPasses(2, 'loopCnt', undefined, { from: 'ani1' });
