import type { Key, Layer, Pose } from '../stage/symbol.ts';
import type { Point } from './geometry.ts';

/**
 * The words in which a figure is made to move. They are the same for Pimbo from the front, Pimbo from
 * the side, Kirro and the farmer; a `Rig` says what they mean for one of them. Points are the clip's,
 * degrees are clockwise and count from the figure's rest.
 */

/**
 * - a number: it tilts on the neck by so many degrees, and goes where the body takes it;
 * - points to the right and down from its rest, and degrees, whatever the body does;
 * - the same by its place; `height` is how much of the face is seen when she looks down.
 */
export type HeadPose =
  | number
  | readonly [x: number, y: number, turn: number]
  | { readonly at: Point; readonly turn?: number; readonly height?: number };

/** The feet stay where they are; head and arms go along. What is left out is at rest. */
export interface BodyPose {
  /** 0.97 ducks, 1.01 breathes in. */
  readonly height?: number;
  /** Degrees from the soles up. */
  readonly lean?: number;
  /** Degrees about the hips, for a figure whose legs are a part of their own. */
  readonly bow?: number;
  /** Points by which the shoulders rise. */
  readonly shrug?: number;
}

/** An arm by its angles: the hand swings there in an arc. */
export interface Turns {
  /** The whole arm, about the shoulder. */
  readonly arm?: number;
  /** Forearm and hand, about the elbow. */
  readonly forearm?: number;
  /** About the wrist. */
  readonly hand?: number;
  /** How long upper arm and forearm look: shorter where they point at us. */
  readonly reach?: number;
  readonly forearmReach?: number;
  /** Where the shoulder goes. A raised arm needs it some points further in. */
  readonly by?: Point;
}

/** An arm by where the wrist should be: the hand goes straight there, the elbow finds its place. */
export interface Reach extends Pick<Turns, 'hand' | 'by'> {
  readonly to: Point;
  readonly elbow?: Point;
  /** In place of `hand`: how far the hand is turned, whichever way the forearm points. */
  readonly turn?: number;
}

export type ArmPose = Turns | Reach;

export interface Showing extends Pick<Key, 'frame' | 'mode' | 'loop'> {
  readonly child?: string;
  /** A hand turned over: its thumb on the other side. */
  readonly palm?: boolean;
}

/** What a part shows from now on: a frame of its own sheet, another clip running by itself, or more. */
export type Show = number | string | Showing;

/**
 * `'shut'` until they `'open'` and blink by themselves again; `'still'` are open and never blink;
 * `'blink'` does so once; `'squeezed'` are shut in fright, or hard at work. Or other eyes: a clip, or
 * from the side a pair of `GAZE`.
 */
export type Eyes =
  'shut' | 'open' | 'still' | 'blink' | 'squeezed' | (string & {}) | Showing | readonly Show[];

/** `'rest'`: as the figure is drawn. `'hold'`: still as in the last moment that named it. */
type Or<Value> = Value | 'rest' | 'hold';

/**
 * The figure on one frame. Head, body, each arm and the whole glide from one moment that names them
 * to the next; eyes, mouth, hands and `shows` change on the frame.
 */
export type Moment<Arm extends string, Part extends string = never> = {
  readonly head?: Or<HeadPose>;
  readonly body?: Or<BodyPose>;
  /** All of her, with what she holds: a jump, a step. */
  readonly whole?: Or<readonly [x: number, y: number, turn?: number]>;
  /** Her camera: so far from where it hangs, turned about her neck. */
  readonly camera?: Or<readonly [x: number, y: number, turn?: number]>;
  /** For whatever this moment does not name. */
  readonly all?: 'rest' | 'hold';
  /** On the way here: 1 ends slowly, -1 starts slowly. */
  readonly ease?: number;
  readonly eyes?: Eyes;
  /** `'talks'` until another mouth is named; `'rest'` is the one that she began with. */
  readonly mouth?: 'talks' | 'rest' | (string & {}) | number | Showing;
  readonly shows?: { readonly [part in Part]?: Show };
} & { readonly [arm in Arm]?: Or<ArmPose> } & { readonly [arm in Arm as `${arm}Hand`]?: Show };

/** By frame. `'rest'` and `'hold'` alone stand for `{ all: ... }`. */
export type Moments<Arm extends string, Part extends string = never> = Readonly<
  Record<number, Or<Moment<Arm, Part>>>
>;

/** A layer that goes with a hand, the head, the body or the camera. */
export interface Carried<Arm extends string> extends Layer {
  readonly in?: Arm | 'head' | 'body' | 'camera';
  /** It goes where the hand goes, but stays upright: a basket. */
  readonly hangs?: boolean;
}

/** Where an arm's joints lie at rest. Its parts are named `...Arm`, `...Forearm` and `...Hand`. */
export interface Joints {
  readonly shoulder: Point;
  readonly elbow: Point;
  readonly wrist: Point;
  /** The way that a bent elbow likes to point. */
  readonly points: Point;
}

/** In the picture of a hand: its wrist, and by how many degrees it is turned from hanging down. */
export type Wrist = readonly [x: number, y: number, turn: number];

/** How a figure says a line. */
export interface Manner<Arm extends string> {
  /** The frame on which she has ducked, that on which she stands speaking, and how many it takes back. */
  readonly beat: readonly [ducked: number, there: number, back: number];
  readonly heard: number;
  /** So many frames before the voice her lips begin. */
  readonly lead: number;
  readonly ducked?: Moment<Arm>;
  readonly gesture: Moment<Arm>;
  /** She blinks on her way up, or keeps her eyes on the other and blinks when she has spoken. */
  readonly blinks: 'before' | 'after' | false;
}

export type MoodName = 'normal' | 'watch' | 'tense' | 'sobbing' | 'laugh' | 'clap';

/** A loop from how she `stands` to a `peak` and back. */
export interface Mood<Arm extends string> {
  readonly beat: readonly [peak: number, last: number];
  readonly stands?: Moment<Arm>;
  readonly peak: Moment<Arm>;
  /** The mouth's size, or place, at first and at the peak. */
  readonly lips?: readonly [Pose, Pose];
  /** Parts that come in front of all others. */
  readonly front?: readonly string[];
}

/** The parts of a figure at rest, from back to front. */
export type Figure = Readonly<Record<string, Layer>>;

export interface Rig<Arm extends string = string, Part extends string = string> {
  /** Who it is, and from which side. Clips that agree in this take over from each other smoothly. */
  readonly view: string;
  /** At rest, from back to front. What is neither head nor arm goes with the body. */
  readonly parts: { readonly [part in Part]: Carried<NoInfer<Arm>> };
  readonly feet: Point;
  readonly hips: Point;
  readonly neck: Point;
  /** The point of the head whose place a `HeadPose` tells, and the parts that go with it. */
  readonly head: { readonly at: Point; readonly parts: readonly string[] };
  readonly arms: { readonly [arm in Arm]: Joints };
  /** Where her arms lie at rest, if they do not hang. Angles still count from hanging. */
  readonly rests?: { readonly [arm in NoInfer<Arm>]?: ArmPose };
  /** Layers that every clip has and that never move: the mask for parts that are `within` one. */
  readonly fixed?: readonly Layer[];
  /** So that every pose of a hand continues the forearm. Nothing: as the resting hand. */
  readonly wristOf: (sheet: string, frame: number) => Wrist | undefined;
  /** The parts that are eyes, the frames on which these are open and shut, and the same, worried. */
  readonly eyes: {
    readonly parts: readonly string[];
    readonly open: number;
    readonly shut: number;
    readonly worried: readonly string[];
  };
  /** What the mouth shows while she talks, each for so many frames, round and round. */
  readonly speech: readonly (readonly [Show, frames: number])[];
  readonly manner: Manner<NoInfer<Arm>>;
  readonly moods: { readonly [mood in MoodName]?: Mood<NoInfer<Arm>> };
}

/** The same figure put together from other parts. */
export const madeOf = <Arm extends string, Part extends string>(
  rig: Omit<Rig<Arm>, 'parts'>,
  parts: { readonly [part in Part]: Carried<NoInfer<Arm>> },
): Rig<Arm, Part> => ({ ...rig, parts });
