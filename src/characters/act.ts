import { matrixOf } from '../library/places.ts';
import { apply, IDENTITY, invert, type Matrix } from '../stage/matrix.ts';
import type { Layer, SymbolData } from '../stage/symbol.ts';
import { type AnyMoment, type Bones, bonesOf } from './bones.ts';
import { carry, trackOf } from './carry.ts';
import { between, chain, minus } from './geometry.ts';
import type { Carried, Moments, Rig } from './rig.ts';
import { type Does, joined, type Scripts, stops } from './scripts.ts';
import { showsOf } from './shows.ts';
import { type Skeleton, takesOver } from './take-over.ts';

/**
 * Something that a clip shows beside the figure. With `in` it is fixed to a hand, the head or the
 * body: its pose, and its keys if it has any, are as it is seen on the first frame that shows it.
 * In a hand and without `at`, its pivot lies in the palm.
 */
export interface Thing<Arm extends string, Part extends string> extends Carried<Arm> {
  /** Its pose is that of this frame instead. */
  readonly seenOn?: number;
  /** Left out: just under the hand that holds it, or else in front of everything. */
  readonly over?: Part;
  readonly under?: Part;
}

/** What every clip of a figure may say besides how it moves. */
export interface Staging<Arm extends string, Part extends string> {
  /** Another child for a part, its name, the frames it is `on`, or keys of its own as if at rest. */
  readonly parts?: { readonly [part in Part]?: Partial<Carried<Arm>> };
  /** Parts that go behind all others, and in front of them; each list from back to front. */
  readonly behind?: readonly Part[];
  readonly front?: readonly Part[];
  readonly things?: readonly Thing<Arm, Part>[];
  /** What she has in this hand when another clip takes over goes down with her arm, and fades. */
  readonly putsAway?: Arm;
  /** Behind the whole figure: a shadow, hearts. */
  readonly backdrop?: readonly Layer[];
  /** Frames on which she is deepest in a small nod. */
  readonly nods?: readonly number[];
  readonly labels?: Readonly<Record<string, number>>;
  readonly scripts?: Scripts;
  /** The clip stops on its last frame, and then does this. Left out: it loops. */
  readonly ends?: Does;
}

export interface Act<Arm extends string, Part extends string> extends Staging<Arm, Part> {
  readonly frames: number;
  readonly keys?: Moments<Arm, Part>;
}

type AnyAct = Act<string, string>;

/** What a moment says, also where it is one word. */
export const spelt = (moment: unknown): AnyMoment =>
  (typeof moment === 'string' ? { all: moment } : (moment ?? {})) as AnyMoment;

/** Takes a layer along with the bone that it names, or else with the one given. */
function riding(rig: Rig, { in: holder, hangs }: Carried<string>, own: string) {
  const wrist = rig.arms[holder ?? '']?.wrist;
  return (bones: Bones): Matrix => {
    const bone = bones[wrist ? `${holder}Hand` : (holder ?? own)] ?? [...IDENTITY];
    return hangs && wrist ? matrixOf({ at: minus(apply(bone, ...wrist), wrist) }) : bone;
  };
}

function workOut(rig: Rig, a: AnyAct): Skeleton & { layers: Layer[] } {
  const moments = Object.entries(a.keys ?? {}).map(
    ([on, key]) => [Number(on), spelt(key)] as const,
  );
  const bonesOn = bonesOf(rig, moments, a.nods ?? []);
  const riders = new Map<Layer, (bones: Bones) => Matrix>();
  const clip = { frames: a.frames, ...(a.labels && { labels: a.labels }) };
  const bones = Array.from({ length: a.frames }, (_, frame) => bonesOn(frame));

  /** The layers that `make` gives for the way of a bone. */
  function on(rides: (bones: Bones) => Matrix, make: (bone: (frame: number) => Matrix) => Layer[]) {
    const layers = make((frame) => rides(bones[frame] ?? {}));
    for (const layer of layers) riders.set(layer, rides);
    return layers;
  }

  function partLayers(part: string): Layer[] {
    const rest = rig.parts[part] as Layer;
    const layer = { ...rest, ...a.parts?.[part] };
    const own = rig.head.parts.includes(part) ? 'head' : bones[0]?.[part] ? part : 'body';
    const wrist = part.endsWith('Hand')
      ? rig.wristOf(rest.child as string, rest.frame ?? 0)
      : undefined;
    const shown = showsOf(rig, moments, part, a.frames);
    return on(riding(rig, layer, own), (bone) =>
      carry(layer, wrist, { clip, bone, shown, wristOf: rig.wristOf }),
    );
  }

  function thingLayers(thing: Thing<string, string>): Layer[] {
    if (!thing.in) return [thing];
    const seenOn = thing.seenOn ?? trackOf(thing, clip).keyOn.findIndex((key) => key >= 0);
    const joints = rig.arms[thing.in];
    return on(riding(rig, thing, 'body'), (bone) => {
      const palm = joints && {
        at: apply(bone(seenOn), ...between(joints.elbow, joints.wrist, 1.35)),
      };
      const back = invert(bone(seenOn));
      return carry({ ...palm, ...thing }, undefined, { clip, bone: (f) => chain(bone(f), back) });
    });
  }

  const { behind = [], front = [], things = [] } = a;
  const others = Object.keys(rig.parts).filter((p) => !behind.includes(p) && !front.includes(p));
  const placed = things.map((thing) =>
    !thing.over && !thing.under && rig.parts[`${thing.in}Hand`]
      ? { ...thing, under: `${thing.in}Hand` }
      : thing,
  );
  const where = (is: (thing: Thing<string, string>) => boolean) =>
    placed.filter(is).flatMap(thingLayers);
  const layers = [
    ...(rig.fixed ?? []),
    ...(a.backdrop ?? []),
    ...[...behind, ...others, ...front].flatMap((part) => [
      ...where(({ under }) => under === part),
      ...partLayers(part),
      ...where(({ over, under }) => !under && over === part),
    ]),
    ...where(({ over, under }) => !over && !under),
  ];
  return { rig, bonesOn, riders, putsAway: a.putsAway, layers };
}

/**
 * Any clip of a figure, from its moments. Nothing comes off on the way between them.
 *
 *     act(PIMBO_SIDE, {
 *       frames: 27,
 *       keys: {
 *         0: { eyes: GAZE.down, nearHand: HAND.sponge },
 *         11: { body: { lean: -7, height: 0.96 }, head: -6, near: { to: [-50, 100] } },
 *         15: { all: 'hold', nearHand: HAND.resting },
 *         26: 'rest',
 *       },
 *       things: [{ child: 'table_pimbo', at: [-210.5, 414.2], over: 'nearArm' }],
 *       ends: cues('eyesStickDone'),
 *     })
 */
export function act<Arm extends string, Part extends string>(
  rig: Rig<Arm, Part>,
  clip: Act<NoInfer<Arm>, NoInfer<Part>>,
): SymbolData {
  const { frames, labels, ends, keys = {} } = clip;
  const scripts = joined(clip.scripts, ends && { [frames - 1]: [stops, ends].flat() });
  const late = Object.keys({ ...keys, ...scripts }).filter((on) => !(+on >= 0 && +on < frames));
  // As an error, it names the file and line of the clip.
  if (late.length > 0) console.error(new Error(`a clip of ${frames} frames has no frame ${late}`));
  // Hundreds of clips are written, and few of them shown: each is worked out when it is needed.
  let made: (Skeleton & { layers: Layer[] }) | undefined;
  const workedOut = () => {
    made ??= workOut(rig as unknown as Rig, clip as unknown as AnyAct);
    return made;
  };
  return {
    frames,
    ...(labels && { labels }),
    scripts,
    seen: takesOver(workedOut),
    get layers() {
      return workedOut().layers;
    },
  };
}
