import type { Key, Layer, Pose } from '../../../stage/symbol.ts';
import { eased } from '../../../stage/timeline.ts';
import type { Figure } from '../../figure.ts';
import type { Turns } from './arms.ts';

type Arm<Part extends string> = (turns: Turns) => Readonly<Record<Part, Pose>>;

function between(from: Turns, to: Turns, share: number): Turns {
  const mix = (a = 0, b = 0) => a + (b - a) * share;
  return {
    ...from,
    arm: mix(from.arm, to.arm),
    forearm: mix(from.forearm, to.forearm),
    hand: mix(from.hand, to.hand),
    by: [mix(from.by?.[0], to.by?.[0]), mix(from.by?.[1], to.by?.[1])],
    reach: mix(from.reach ?? 1, to.reach ?? 1),
    forearmReach: mix(from.forearmReach ?? 1, to.forearmReach ?? 1),
  };
}

const isSame = (from: Turns, to: Turns) =>
  JSON.stringify(between(from, to, 0)) === JSON.stringify(between(from, to, 1));

/**
 * An arm's way through its poses, each on its frame. It is told frame by frame, so that the hand
 * swings in an arc, as hands do, and no joint opens on the way. `ease` is that of a key.
 *
 *     swinging(leftArm, { 0: {}, 7: { arm: 40, forearm: 60, ease: 1 }, 20: {} })
 */
export function swinging<Part extends string>(
  arm: Arm<Part>,
  way: Readonly<Record<number, Turns & { ease?: number }>>,
): Record<Part, Partial<Layer>> {
  const stops = Object.entries(way).map(([frame, held]) => [Number(frame), held] as const);
  const poses: Record<number, Readonly<Record<Part, Pose>>> = {};
  stops.forEach(([frame, held], i) => {
    const [before, from] = stops[i - 1] ?? [frame, held];
    const { ease = 0 } = held;
    for (let f = isSame(from, held) ? frame : before + 1; f < frame; f++) {
      const p = (f - before) / (frame - before);
      poses[f] = arm(between(from, held, eased(p, ease)));
    }
    poses[frame] = arm(held);
  });
  const rest = arm(stops[0]?.[1] ?? {});
  return Object.fromEntries(
    Object.entries<Pose>(rest).map(([part, pose]) => {
      const keys = Object.entries(poses).map(([frame, each]) => [frame, each[part as Part]]);
      return [part, { ...pose, keys: Object.fromEntries(keys) }];
    }),
  ) as Record<Part, Partial<Layer>>;
}

/** The same places for a part whose picture is drawn the other way round. */
export function turnedOver<L extends Partial<Layer>>(layer: L): L {
  const over = (pose: Key): Key => {
    const [x, y] = pose.skew ?? [0, 0];
    const [px, py] = pose.pivot ?? [0, 0];
    return { ...pose, skew: [x, y + 180], pivot: [-px, py] };
  };
  const keys = Object.entries(layer.keys ?? {}).map(([frame, key]) => [
    frame,
    key === 'rest' ? key : over(key),
  ]);
  return { ...layer, ...over(layer), keys: Object.fromEntries(keys) };
}

const isMirrored = ({ skew: [x, y] = [0, 0] }: Pose) => Math.cos(((x - y) * Math.PI) / 180) < 0;

/** An arm's way for the parts of a figure, some of which may be drawn the other way round. */
export const fitted = <Part extends string>(
  figure: Figure,
  way: Record<Part, Partial<Layer>>,
): Record<Part, Partial<Layer>> =>
  Object.fromEntries(
    Object.entries<Partial<Layer>>(way).map(([part, layer]) => [
      part,
      isMirrored(layer) === isMirrored(figure[part] ?? {}) ? layer : turnedOver(layer),
    ]),
  ) as Record<Part, Partial<Layer>>;
