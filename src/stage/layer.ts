/**
 * Where and how a child stands in its parent. Everything left out is as in the key before, at the
 * first key: at 0, 0, natural size, upright, opaque.
 */
export interface Pose {
  at?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  /** Degrees, clockwise. */
  turn?: number;
  /** The two skew angles. They differ by 180 where the child is mirrored. A `turn` is the pair (r, r). */
  skew?: readonly [x: number, y: number];
  /** The child's own point that lands on `at`, and about which it turns and scales. */
  pivot?: readonly [x: number, y: number];
  alpha?: number;
}

/**
 * How a child runs:
 * - `free`: by its own playhead, looping, with its own scripts;
 * - `held`: it shows `frame` and nothing else;
 * - `step`: it starts on `frame` at each key and moves with its parent's frames.
 */
export type Mode = 'free' | 'held' | 'step';

export interface Key extends Pose {
  mode?: Mode;
  frame?: number;
  /** For `step`: false keeps the child on its last frame instead of starting over. */
  loop?: boolean;
  /** The values jump on this key's frame; without it they glide there from the key before. */
  cut?: boolean;
  /** Strength of the ease towards this key: 1 ends slowly, -1 starts slowly. */
  ease?: number;
}

/** A frame, a labelled frame, or first and last of several. */
export type Frames = number | string | readonly [first: number, last: number];

export interface Layer extends Key {
  /** A symbol's or a picture's name, or a drawing. */
  child: string | Drawing;
  /** The name under which scripts find the child. */
  name?: string;
  /** Frames on which the child is there, one item or a list: 3, 'laugh', [0, 6], ['laugh', [20, 24]]. Left out: all. */
  on?: Frames | readonly Frames[];
  /** The layer itself is key 0. 'rest' is the layer's own values again. */
  keys?: Readonly<Record<number, Key | 'rest'>>;
  /** In place of `keys`, where a maker has worked out one for every frame: see `tabled`. */
  table?: KeyTable;
  /** Moves along chained quadratic curves. */
  path?: Path;
  /** The child is never drawn; it is the window through which layers with `within` are seen. */
  mask?: string;
  within?: string;
  /** Presses: 'none' lets them through, 'whole' takes them for the child itself, wherever they land. */
  presses?: 'none' | 'whole';
  /** Hidden until a script shows it. */
  hidden?: boolean;
  /** Frame 0 out, 1 pointed at, 2 pressed; frame 3 is what can be pressed. */
  button?: boolean;
  filter?: Filter;
}

/** All that a layer's keys say, with nothing left out: each list has an entry for each key. */
export interface KeyTable {
  /** Frame of each key. */
  at: number[];
  /** The nine values of the first key, then those of the second, and so on. */
  poses: Float64Array;
  cut: boolean[];
  ease: number[];
  mode: Mode[];
  start: number[];
  loop: boolean[];
}

/** x, y of the start, then control x, y and end x, y of each curve. Travelled at constant speed. */
export interface Path {
  frames: readonly [first: number, last: number];
  points: readonly number[];
}

/** Rendered once into a picture of `area`, in the child's own coordinates; with nothing else, as it is. */
export interface Filter {
  area: readonly [x: number, y: number, width: number, height: number];
  blur?: number;
  /** Factor and offset of red, green, blue and alpha. */
  colour?: readonly [number, number, number, number, number, number, number, number];
  /** Brightness, contrast, saturation (-100 to 100) and hue (degrees). */
  adjust?: readonly [number, number, number, number];
}

export interface Gradient {
  /** x0, y0, x1, y1, or x0, y0, r0, x1, y1, r1. */
  from: readonly number[];
  stops: readonly (readonly [offset: number, colour: string])[];
}

export interface Outline {
  /** SVG path data. */
  path: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
}

export interface Drawing {
  outlines: readonly Outline[];
}
