/*
 * Works out the keys of one arm from a few poses that it passes through. Between two stops the
 * turns of the joints and the stretches are mixed, not the finished places of the parts, and the
 * arm is posed anew on each frame of a movement, so its parts stay joined. Stretching is laid over
 * the posed arm afterwards, and the parts further down move along with it. The outcome is one
 * layer per part: the pose of the first stop with the keys attached.
 */
import type { Turns } from '../../../characters/pimbo/arms.ts';
import { hinged, inside } from '../../../library/places.ts';
import type { Key, Layer, Pose } from '../../../stage/symbol.ts';

/** How an arm is held, and how long upper arm and forearm look: short when they point at us. */
export interface Held extends Turns {
  /**
   * A factor on the length: 1 leaves it alone, 0.85 draws 85 percent of it.
   */
  reach?: number;
  forearmReach?: number;
}

type Arm<Part extends string> = (turns: Turns) => Readonly<Record<Part, Pose>>;
type Point = readonly [x: number, y: number];

/** In the picture of the forearm. */
const ELBOW: Point = [0, -20];
const seen = (part: Pose, point: Point) => hinged(part, point).at as Point;
const local = (part: Pose, point: Point) => inside(part, { at: point }).at as Point;

/** Stretches a part along its bone, away from the joint above it. */
function stretched(part: Pose, joint: Point, times: number): Pose {
  const [across, along] = part.scale as Point;
  // Scaled while it hangs from the joint, which therefore stays put; then the part gets back the
  // pivot it came with.
  return hinged({ ...hinged(part, joint), scale: [across, along * times] }, part.pivot ?? [0, 0]);
}

function reaching<Part extends string>(arm: Arm<Part>, held: Held): Record<Part, Pose> {
  const { reach = 1, forearmReach = 1, ...turns } = held;
  const entries = Object.entries<Pose>(arm(turns));
  // Only a stretched arm depends on the order taken for granted below: upper arm, forearm, hand.
  if (reach === 1 && forearmReach === 1) return Object.fromEntries(entries) as Record<Part, Pose>;
  const [upper, lower, hand] = entries.map(([, pose]) => pose) as [Pose, Pose, Pose];
  const elbow = seen(lower, ELBOW);
  // Kept in the forearm's own picture, so that the wrist can be found again once the forearm has
  // been moved and stretched.
  const wrist = local(lower, hand.at as Point);
  const newUpper = stretched(upper, upper.pivot as Point, reach);
  const newElbow = seen(newUpper, local(upper, elbow));
  const [x, y] = lower.at as Point;
  // The forearm moves by as much as the elbow did, or a gap would open there.
  const shifted = { ...lower, at: [x + newElbow[0] - elbow[0], y + newElbow[1] - elbow[1]] } as const;
  const newLower = stretched(shifted, ELBOW, forearmReach);
  const poses = [newUpper, newLower, { ...hand, at: seen(newLower, wrist) }];
  return Object.fromEntries(entries.map(([part], i) => [part, poses[i]])) as Record<Part, Pose>;
}

/**
 * A palm cannot be mixed: it stays that of the pose she leaves, even on the frame of arrival.
 */
const between = (from: Held, to: Held, share: number): Held => {
  const mix = (a = 0, b = 0) => a + (b - a) * share;
  return {
    arm: mix(from.arm, to.arm),
    forearm: mix(from.forearm, to.forearm),
    hand: mix(from.hand, to.hand),
    by: [mix(from.by?.[0], to.by?.[0]), mix(from.by?.[1], to.by?.[1])],
    reach: mix(from.reach ?? 1, to.reach ?? 1),
    forearmReach: mix(from.forearmReach ?? 1, to.forearmReach ?? 1),
    palm: from.palm ?? false,
  };
};

/**
 * An arm's way from pose to pose, frame by frame: the hand swings in an arc, as hands do, and no
 * joint opens on the way. `ease` is that of a key.
 */
export function swinging<Part extends string>(
  arm: Arm<Part>,
  way: Readonly<Record<number, Held & { ease?: number }>>,
): Record<Part, Partial<Layer>> {
  // Whole numbers as keys come out in ascending order, however the stops were written down.
  const stops = Object.entries(way).map(([frame, held]) => [Number(frame), held] as const);
  const [[, start]] = stops as [(typeof stops)[0]];
  const rest = reaching(arm, start);
  const keys = Object.fromEntries(
    Object.keys(rest).map((part) => [part, {} as Record<number, Key>]),
  ) as Record<Part, Record<number, Key>>;
  const set = (frame: number, held: Held) => {
    for (const [part, pose] of Object.entries<Pose>(reaching(arm, held))) {
      keys[part as Part][frame] = pose;
    }
  };
  stops.forEach(([frame, held], i) => {
    const [before, from] = stops[i - 1] ?? [frame, held];
    // Between equal poses no frames are filled in; only the later stop gets a key.
    const isHeld = JSON.stringify({ ...from, ease: 0 }) === JSON.stringify({ ...held, ease: 0 });
    const { ease = 0 } = held;
    for (let f = isHeld ? frame : before + 1; f <= frame; f++) {
      // The first stop is its own predecessor, and this spares it a division of 0 by 0.
      const p = f === frame ? 1 : (f - before) / (frame - before);
      // Ease bends the middle and leaves both ends alone: halfway, an ease of 1 gives 0.75 and one
      // of -1 gives 0.25.
      set(f, between(from, held, p + ease * p * (1 - p)));
    }
  });
  return Object.fromEntries(
    Object.entries<Pose>(rest).map(([part, pose]) => [part, { ...pose, keys: keys[part as Part] }]),
  ) as Record<Part, Partial<Layer>>;
}
