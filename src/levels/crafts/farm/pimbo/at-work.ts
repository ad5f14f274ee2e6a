import { type Act, act } from '../../../../characters/act.ts';
import { type Point, pointOf } from '../../../../characters/geometry.ts';
import { staring } from '../../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND } from '../../../../characters/pimbo/side/rig.ts';
import type { Layer } from '../../../../stage/symbol.ts';
import { gripping } from '../../../shared/handiwork.ts';
import { PIMBO_AT_TABLE } from '../../shared/figures.ts';
import { copiesFor, PIMBO_SPOT } from '../../shared/stations.ts';
import { PIMBO, PIMBOS_CARD, TABLE } from '../scene.ts';

/** Pimbo over her card: her near hand holds it down, and her far one works. */

export type Arm = 'near' | 'far';
type Work = Act<Arm, keyof typeof PIMBO_AT_TABLE.parts>;

export const copy = copiesFor(PIMBO, PIMBO_SPOT);
export const card = copy(PIMBOS_CARD);

export const fingersOf = (arm: Arm) =>
  gripping(PIMBO_AT_TABLE, arm, { frame: HAND.clapping, tip: [-5, 9] });

/** She bends to a point of the card, the more the further away it is; `weight` sinks her shoulders. */
export function over([x, y]: Point, weight = 0) {
  const lean = Math.min(-1, (x + 12) / 13);
  const height = 0.935 - (y - 143) / 600 - weight / 250;
  return { body: { lean, height }, head: lean * 0.5 - 3 };
}

export const HOLDS_THE_CARD = {
  near: fingersOf('near')(pointOf(card, [-104, -22]), -14),
  nearHand: HAND.clapping,
} as const;

/** She reaches over the card from the frame `from` until five before the last; then she rests. */
export function working(from: number, lying: readonly Layer[], work: Work) {
  const [back, last] = [work.frames - 6, work.frames - 1];
  return act(PIMBO_AT_TABLE, {
    ...work,
    // Over the table her far arm comes before her body; at rest it lies behind it, as always.
    behind: ['body'],
    parts: { body: { on: [from, back] } },
    keys: {
      ...work.keys,
      [back]: { nearHand: 'rest', eyes: staring(GAZE.ahead) },
      [last]: { all: 'rest', mouth: 'rest', ease: 0.5 },
    },
    backdrop: [copy(TABLE.pimbo), ...lying],
    things: [
      {
        ...PIMBO_AT_TABLE.parts.body,
        in: 'body',
        under: 'nearArm',
        on: [
          [0, from - 1],
          [back + 1, last],
        ],
      },
      ...(work.things ?? []),
    ],
  });
}
