import { matrixOf } from '../library/places.ts';
import { apply, type Matrix } from '../stage/matrix.ts';
import { eased } from '../stage/track.ts';
import { limbBetween, type Socket } from './arm.ts';
import { between, boneTo, chain, minus, mix, type Point, plus, turned } from './geometry.ts';
import type { ArmPose, BodyPose, HeadPose, Moment, Rig } from './rig.ts';

/** From a clip's moments to where each bone of the figure is on each frame. */

/** Moments by frame, whichever arms and parts the figure has. */
export type MomentList = readonly (readonly [frame: number, moment: AnyMoment])[];
export type AnyMoment = Moment<never, string> & Readonly<Record<string, unknown>>;

/** Each takes its parts from their rest to their place: `legs`, `body`, `head`, `leftForearm` ... */
export type Bones = Readonly<Record<string, Matrix>>;

interface Stop<Pose> {
  frame: number;
  pose: Pose;
  ease: number;
}

/** The way of one thing that moves: for a frame, the stops before and after, and how far it has come. */
function wayOf<Pose>(moments: MomentList, what: string, rest: Pose) {
  const stops: Stop<Pose>[] = [{ frame: 0, pose: rest, ease: 0 }];
  for (const [frame, moment] of moments) {
    const named = moment[what] ?? moment.all;
    if (named === undefined) continue;
    const before = (frame === 0 ? stops.pop() : stops.at(-1)) as Stop<Pose>;
    const pose = named === 'hold' ? before.pose : named === 'rest' ? rest : (named as Pose);
    stops.push({ frame, pose, ease: moment.ease ?? 0 });
  }
  return (frame: number): readonly [from: Stop<Pose>, to: Stop<Pose>, share: number] => {
    const i = stops.findLastIndex((stop) => stop.frame <= frame);
    const [from, to] = [stops[i] as Stop<Pose>, stops[i + 1]];
    if (!to) return [from, from, 0];
    return [from, to, eased((frame - from.frame) / (to.frame - from.frame), to.ease)];
  };
}

/** A nod takes so many frames down and as many up; the chin sinks and the head turns by so much. */
const NOD = { frames: 6, sinks: 2.4, turn: 2.8 };

/** `nods` are the frames on which the head is deepest in a small nod, on top of all that it does. */
export function bonesOf(
  rig: Rig,
  moments: MomentList,
  nods: readonly number[],
): (frame: number) => Bones {
  const { feet, hips, neck } = rig;
  const bodyWay = wayOf<BodyPose>(moments, 'body', {});
  const headWay = wayOf<HeadPose>(moments, 'head', 0);
  const wholeWay = wayOf<readonly [number, number, number?]>(moments, 'whole', [0, 0]);
  const cameraWay: typeof wholeWay = wayOf(moments, 'camera', [0, 0]);
  const arms = Object.entries(rig.arms).map(
    ([arm, joints]) => [arm, joints, wayOf<ArmPose>(moments, arm, rig.rests?.[arm] ?? {})] as const,
  );

  function bodyOn(frame: number) {
    const [from, to, share] = bodyWay(frame);
    const now = (what: keyof BodyPose, rest = 0) =>
      mix(from.pose[what] ?? rest, to.pose[what] ?? rest, share);
    const legs = matrixOf({
      at: feet,
      pivot: feet,
      scale: [1, now('height', 1)],
      skew: [now('lean'), 0],
    });
    const bow = now('bow');
    const body = chain(legs, matrixOf({ at: hips, pivot: hips, turn: bow }));
    return { legs, body, bow, shrug: now('shrug') };
  }

  function socketOn(frame: number, shoulder: Point): Socket {
    const { body, bow, shrug } = bodyOn(frame);
    return { at: minus(apply(body, ...shoulder), [0, shrug]), turn: bow };
  }

  const aboveNeck = minus(rig.head.at, neck);
  /** Where the body takes a head that is tilted on its neck. */
  function carried(frame: number, tilt = 0) {
    const { body, bow } = bodyOn(frame);
    return { at: plus(apply(body, ...neck), turned(aboveNeck, bow + tilt)), turn: bow + tilt };
  }

  function placeOf({ frame, pose }: Stop<HeadPose>): { at: Point; turn?: number; height?: number } {
    if (typeof pose === 'number') return carried(frame, pose);
    return 'length' in pose ? { at: plus(rig.head.at, [pose[0], pose[1]]), turn: pose[2] } : pose;
  }

  /** Between its stops the head stays on the body, however that moves. */
  function headOn(frame: number): Matrix {
    const [from, to, share] = headWay(frame);
    const off = (stop: Stop<HeadPose>) => {
      const [{ at, turn = 0, height = 1 }, base] = [placeOf(stop), carried(stop.frame)];
      return { by: minus(at, base.at), turn: turn - base.turn, height };
    };
    const [a, b, base] = [off(from), off(to), carried(frame)];
    const nearness = Math.max(0, ...nods.map((nod) => 1 - Math.abs(frame - nod) / NOD.frames));
    const nod = (1 - Math.cos(nearness * Math.PI)) / 2;
    const turn = base.turn + mix(a.turn, b.turn, share);
    return matrixOf({
      at: plus(plus(base.at, between(a.by, b.by, share)), [0, NOD.sinks * nod]),
      pivot: rig.head.at,
      turn: turn + NOD.turn * nod * (turn > 0 ? -1 : 1),
      scale: [1, mix(a.height, b.height, share)],
    });
  }

  /** Moved, and turned about a point of its own. */
  function movedOn(frame: number, way: typeof wholeWay, pivot: Point): Matrix {
    const [{ pose: a }, { pose: b }, share] = way(frame);
    const at = plus(pivot, between([a[0], a[1]], [b[0], b[1]], share));
    return matrixOf({ at, pivot, turn: mix(a[2] ?? 0, b[2] ?? 0, share) });
  }

  return (frame) => {
    const { legs, body } = bodyOn(frame);
    const camera = chain(body, movedOn(frame, cameraWay, neck));
    const bones: Record<string, Matrix> = { legs, body, camera, head: headOn(frame) };
    for (const [arm, joints, way] of arms) {
      const [from, to, share] = way(frame);
      const socket = (on: number) => socketOn(on, joints.shoulder);
      const end = (stop: Stop<ArmPose>) => [stop.pose, socket(stop.frame)] as const;
      const limb = limbBetween(joints, socket(frame), [end(from), end(to)], share);
      bones[`${arm}Arm`] = boneTo([joints.shoulder, joints.elbow], limb.shoulder, limb.elbow);
      bones[`${arm}Forearm`] = boneTo([joints.elbow, joints.wrist], limb.elbow, limb.wrist);
      bones[`${arm}Hand`] = matrixOf({ at: limb.wrist, pivot: joints.wrist, turn: limb.turn });
    }
    const whole = movedOn(frame, wholeWay, feet);
    return Object.fromEntries(Object.entries(bones).map(([bone, m]) => [bone, chain(whole, m)]));
  };
}
