import { matrixOf, poseOf } from '../library/places.ts';
import type { Clip } from '../stage/clip.ts';
import { apply, invert, isFlat, type Matrix } from '../stage/matrix.ts';
import { placeOf } from '../stage/press.ts';
import type { Layer, Script } from '../stage/symbol.ts';
import type { Bones } from './bones.ts';
import { between, chain, lengthOf, minus, nearest, type Point } from './geometry.ts';
import type { Rig } from './rig.ts';

/**
 * A press or a cue may send a figure from any frame of one clip to the beginning of any other. So
 * that she does not jump, the new clip starts from the pose in which she was last seen, and has
 * found its own after a few ticks. Its frames and scripts run as they are written.
 */

/** What a clip knows of its figure. */
export interface Skeleton {
  readonly rig: Rig;
  readonly bonesOn: (frame: number) => Bones;
  /** For each layer that goes with the figure: where these bones take it. */
  readonly riders: ReadonlyMap<Layer, (bones: Bones) => Matrix>;
  /** The arm that goes down with what is in its hand, when another clip takes over. */
  readonly putsAway: string | undefined;
}

/** Ticks that the way takes: one more for so many points that her quickest joint has to go. */
const TICKS = { least: 2, most: 5, points: 16 };
/** Less than this is not seen as a jump; with her feet further off, she is meant to be elsewhere. */
const POINTS = { unseen: 2, elsewhere: 40 };

/** A figure in the picture of one tick. */
interface Sighting {
  clip: Clip;
  skeleton: Skeleton;
  frame: number;
  /** Takes the clip's points to the scene's. */
  place: Matrix;
  way?: Way;
}

/** From the last pose of one clip into the next clip. */
interface Way {
  readonly from: Bones;
  readonly ticks: number;
  gone: number;
  /** Her pose on this tick. */
  pose: Bones;
  /** How far each bone has to turn. Once it has set out one way round, it keeps to that. */
  readonly turns: Record<string, number>;
  readonly leaves: readonly Leaving[];
}

/** A copy of what she had in her hand, or of that hand, and where it lies on the bone. */
interface Leaving {
  readonly hand: string;
  readonly copy: Clip;
  readonly at: Matrix;
}

/** For each scene, the figures of its last two pictures. */
const sightings = new WeakMap<Clip, { tick: number; now: Sighting[]; before: Sighting[] }>();

function sightingsAround({ scene, stage: { tick } }: Clip) {
  const known = sightings.get(scene);
  if (known?.tick === tick) return known;
  const next = { tick, now: [] as Sighting[], before: known?.tick === tick - 1 ? known.now : [] };
  sightings.set(scene, next);
  return next;
}

type Link = readonly [bone: string, joint: Point, parent?: string];

/** Each bone after the one that it hangs on. */
const linksOf = ({ feet, hips, neck, arms }: Rig): Link[] => [
  ['legs', feet],
  ['body', hips, 'legs'],
  ['head', neck, 'body'],
  ['camera', neck, 'body'],
  ...Object.entries(arms).flatMap(([arm, { shoulder, elbow, wrist }]): Link[] => [
    [`${arm}Arm`, shoulder, 'body'],
    [`${arm}Forearm`, elbow, `${arm}Arm`],
    [`${arm}Hand`, wrist, `${arm}Forearm`],
  ]),
];

/** A pose between two others. Every bone turns the short way on its joint, and no joint opens. */
function poseBetween(rig: Rig, { from, turns }: Way, to: Bones, share: number): Bones {
  const bones: Record<string, Matrix> = {};
  for (const [bone, joint, parent = ''] of linksOf(rig)) {
    const placeIn = (pose: Bones) => {
      const { scale, skew } = poseOf(pose[bone] as Matrix) as { scale: Point; skew: Point };
      const onParent = chain(invert(pose[parent] ?? chain()), pose[bone] as Matrix);
      return { scale, skew, at: apply(onParent, ...joint) };
    };
    const [a, b] = [placeIn(from), placeIn(to)];
    const turn = nearest(b.skew[0] - a.skew[0], turns[bone] ?? turns[parent] ?? 0);
    turns[bone] = turn;
    bones[bone] = matrixOf({
      at: apply(bones[parent] ?? chain(), ...between(a.at, b.at, share)),
      pivot: joint,
      scale: between(a.scale, b.scale, share),
      skew: [a.skew[0] + turn * share, a.skew[1] + nearest(b.skew[1] - a.skew[1], turn) * share],
    });
  }
  return bones;
}

/** All that lies on a hand's bone: the hand itself, and what is in it. */
const onHand = (hand: string, { children }: Clip, { riders }: Skeleton, bones: Bones) =>
  children.filter(({ layer }) => layer && riders.get(layer)?.(bones) === bones[hand]);

/** The hand that a clip `putsAway`, as it was last seen. */
function leaving({ clip, skeleton }: Sighting): Leaving[] {
  const hand = `${skeleton.putsAway}Hand`;
  const bones = skeleton.bonesOn(clip.frame);
  return onHand(hand, clip, skeleton, bones).map((child) => {
    const copy = clip.stage.build((child.layer as Layer).child) as Clip;
    copy.goTo(child.frame);
    copy.mode = 'held';
    copy.takesPresses = false;
    // Where its keys put it.
    child.pushed = undefined;
    return { hand, copy, at: chain(invert(bones[hand] as Matrix), child.matrix()) };
  });
}

/** The way from the figure that stood here a tick ago, if one did, and stood otherwise. */
function wayFrom(before: readonly Sighting[], now: Sighting): Way | undefined {
  const { rig, bonesOn } = now.skeleton;
  if (isFlat(now.place)) return undefined;
  const to = bonesOn(now.frame);
  for (const was of before) {
    const { skeleton, frame, place, way } = was;
    const across = chain(invert(now.place), place);
    // Turned round, or seen from nearer: that is a cut.
    if (skeleton.rig.view !== rig.view || Math.abs(across[0] - 1) > 0.2) continue;
    const pose = Object.entries(way?.pose ?? skeleton.bonesOn(frame));
    const from: Bones = Object.fromEntries(pose.map(([bone, m]) => [bone, chain(across, m)]));
    const apart = ([bone, point]: Link) =>
      lengthOf(minus(apply(from[bone] as Matrix, ...point), apply(to[bone] as Matrix, ...point)));
    if (apart(['legs', rig.feet]) > POINTS.elsewhere) continue;
    const leaves = skeleton.putsAway ? leaving(was) : [];
    // To fade, a thing needs all the ticks that there are.
    const furthest = skeleton.putsAway
      ? Number.POSITIVE_INFINITY
      : Math.max(...linksOf(rig).map(apart), apart(['head', rig.head.at]));
    if (furthest < POINTS.unseen) return undefined;
    const ticks = Math.min(TICKS.most, TICKS.least + Math.floor(furthest / TICKS.points));
    return { from, ticks, gone: 0, pose: from, turns: {}, leaves };
  }
  return undefined;
}

/** For each clip, the children that are not where its keys put them. It has no layer for a copy. */
const pushedIn = new WeakMap<Clip, Clip[]>();

/** For the `seen` of a figure's clip. */
export const takesOver =
  (skeletonOf: () => Skeleton): Script =>
  (clip) => {
    const { now, before } = sightingsAround(clip);
    const skeleton = skeletonOf();
    const sighting: Sighting = { clip, skeleton, frame: clip.frame, place: placeOf(clip) };
    now.push(sighting);
    for (const child of pushedIn.get(clip)?.splice(0) ?? []) {
      child.pushed = undefined;
      if (!child.layer) child.remove();
    }

    const last = before.find((seen) => seen.clip === clip);
    const way = last ? last.way : wayFrom(before, sighting);
    if (!way || way.gone === way.ticks) return;
    const own = skeleton.bonesOn(clip.frame);
    const share = (1 - Math.cos((Math.PI * ++way.gone) / (way.ticks + 1))) / 2;
    way.pose = poseBetween(skeleton.rig, way, own, share);
    sighting.way = way;

    const pushed: Clip[] = [];
    pushedIn.set(clip, pushed);
    for (const child of clip.children) {
      const rides = child.layer && skeleton.riders.get(child.layer);
      if (!rides) continue;
      const keyed = rides(own);
      if (isFlat(keyed)) continue;
      child.pushed = chain(rides(way.pose), invert(keyed));
      pushed.push(child);
    }
    for (const { hand, copy, at } of way.leaves) {
      const [holder] = onHand(hand, clip, skeleton, own);
      if (!holder) continue;
      copy.pushed = chain(invert(holder.matrix()), way.pose[hand] as Matrix, at);
      copy.alpha = 1 - share;
      holder.add(copy);
      pushed.push(copy);
    }
  };
