import { act } from '../../../characters/act.ts';
import { between, minus, type Point, plus, pointOf } from '../../../characters/geometry.ts';
import { HAND, KIRRO } from '../../../characters/kirro/rig.ts';
import type { Moment } from '../../../characters/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { matrixOf } from '../../../library/places.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { gluing, gripping } from '../../shared/handiwork.ts';
import { seenIn } from '../scene.ts';
import {
  EYES,
  FIRST_GLUE,
  type Glue,
  glueDot,
  HEAP,
  type Lying,
  type Piece,
  SECOND_GLUE,
  SHELL,
  STUCK,
} from '../shell-toy.ts';
import { standing } from './containers.ts';

// Kirro builds her toy. Each clip draws the rock and the toy itself, between her body and her arm.

type Pose = Moment<'left' | 'right'>;

const seen = (thing: string) => seenIn('kirro6', standing.spot, thing);
const [TOY, PILE] = [seen('biggerShells2'), seen('shells5')];
const onToy = (point: Point) => pointOf(TOY, point);

const staged = (rock: string, ...things: readonly Layer[]) =>
  ({
    front: ['leftArm', 'leftHand', 'leftForearm'],
    things: [{ child: rock, ...seen('kirroRock') }, ...things].map((thing) => ({
      ...thing,
      under: 'leftArm' as const,
    })),
  }) as const;

/** A prop that shows one frame after another: by the frame of the clip. */
const stepping = (
  child: string,
  pose: typeof TOY,
  frames: Readonly<Record<number, number>>,
): Layer => ({
  child,
  ...pose,
  mode: 'held',
  keys: Object.fromEntries(Object.entries(frames).map(([on, frame]) => [on, { frame }])),
});

type Grip = ReturnType<typeof gripping>;

/** She bends her knees and bows towards her work, the more the further it lies. */
const knees = ([, y]: Point): Point => [0, Math.max(0, (y - 52) * 0.62)];
function bentTo(point: Point): Pose {
  const bow = Math.min(-3, (point[0] + 34) * 0.2);
  return { whole: knees(point), body: { bow }, head: -bow * 0.6 - 5 };
}

/** Her arm goes down with her, and has so much less to reach. */
const crouching =
  (tool: Grip): Grip =>
  (point, turn) =>
    tool(minus(point, knees(point)), turn);

const nozzle = crouching(gripping(KIRRO, 'left', { frame: HAND.carrying, tip: [-32.6, 10] }));
const fingers = crouching(gripping(KIRRO, 'left', { frame: HAND.resting, tip: [3, 9] }));
const touching = (point: Point, turn: number): Pose => ({
  ...bentTo(point),
  left: fingers(point, turn),
});

const BOTTLE = { arm: 'left', tipAt: nozzle, height: 12, falls: 9 } as const;
const RAISED: Point = [-34, 40];
const WITH_BOTTLE: Pose = {
  all: 'rest',
  left: nozzle(RAISED, 10),
  leftHand: HAND.carrying,
  eyes: 'Kirsyeye',
};
/** As large in her fist as it stood on the rock. */
const IN_HER_FIST = {
  child: '_25a',
  in: 'left',
  under: 'leftHand',
  at: RAISED,
  pivot: [32, 6],
  scale: 0.3,
  turn: 116,
} as const;

function withBottle(...things: readonly Layer[]) {
  const stage = staged('stonekirro', ...things);
  return { ...stage, things: [...stage.things, IN_HER_FIST], putsAway: 'left' } as const;
}

/**
 * A drop for each spot, begun on these frames; they lie there until the toy has its own. The turns
 * are those of her hand, where they are not the usual one.
 */
function dotted(
  { size, spots }: Glue,
  starts: readonly number[],
  last: number,
  turns: readonly number[] = [],
) {
  const rows = spots.map(onToy).map((spot, i) => ({
    first: starts[i] as number,
    spot,
    turn: turns[i] ?? 14,
    stands: { ...bentTo(plus(spot, [0, -BOTTLE.height])), eyes: 'Kirsyeyedown' },
  }));
  const { keys, things } = gluing({ ...BOTTLE, size: size / 5 }, rows);
  const settled = rows.map(
    ({ first, spot }): Layer => ({
      ...glueDot(spot, size * matrixOf(TOY)[0]),
      on: [first + BOTTLE.falls, last],
    }),
  );
  return { keys, drops: [...things, ...settled] };
}
// Level, her hand would be hidden by the left half of the rock.
const first = dotted(FIRST_GLUE, [8, 23, 39], 48, [54]);
const second = dotted(SECOND_GLUE, [8, 24, 47, 63], 77);

const within = (prop: typeof TOY, { at, scale, turn }: Lying): Lying => ({
  at: pointOf(prop, at),
  scale: scale * matrixOf(prop)[0],
  turn,
});
const heaped = (piece: Piece) => within(PILE, HEAP[piece]);
const stuck = (piece: Piece) => within(TOY, STUCK[piece]);
const lifted = (shell: Lying, x: number, y: number): Lying => ({
  ...shell,
  at: plus(shell.at, [x, y]),
});

/** A shell between heap and toy, until frame `last`. Her hand has the same stations, and so holds it. */
function onItsWay(stations: Readonly<Record<number, Lying>>, last: number): Layer {
  const [takes] = Object.keys(stations).map(Number) as [number];
  return { child: SHELL, ...stations[takes], on: [takes, last], keys: stations };
}

/** Her fingers lie on the shell's upper half. */
const holding = ({ at, scale }: Lying) => touching(plus(at, [0, -5 * scale]), 8);
const HEAD_UP = lifted(stuck('head'), -6, -14);

/**
 * She gathers a pair from the heap, lifts both, and sets down first the left one, then the right.
 * The frames are those on which she has them, has lifted them, and has set down each.
 */
function pair(
  left: Piece,
  right: Piece,
  [has, up, one, both]: readonly [number, number, number, number],
) {
  const high = lifted({ ...stuck(left), turn: heaped(left).turn }, -12, -14);
  const beside = (shell: Lying) => ({ ...lifted(shell, 7, -2), turn: heaped(right).turn });
  const middle = { ...heaped(left), at: between(heaped(left).at, heaped(right).at, 0.5) };
  return {
    keys: {
      [has]: holding(middle),
      [up]: holding(high),
      [one]: holding(stuck(left)),
      [both]: holding(stuck(right)),
    },
    shells: [
      onItsWay({ [has]: heaped(left), [up]: high, [one]: stuck(left) }, both - 1),
      onItsWay(
        {
          [has]: heaped(right),
          [up]: beside(high),
          [one]: beside(stuck(left)),
          [both]: stuck(right),
        },
        both - 1,
      ),
    ],
  };
}
const feet = pair('leftFoot', 'rightFoot', [42, 46, 50, 54]);
const ears = pair('leftEar', 'rightEar', [26, 33, 39, 46]);

export const gluesHerToy: Symbols = {
  KirrocreatSHEELTOY_glue: act(KIRRO, {
    frames: 59,
    ...withBottle(
      { child: 'SHALLTOYcopy3', frame: 0, ...TOY, on: [0, 48] },
      { child: 'SHALLTOY', frame: 1, ...TOY, on: [49, 58] },
      ...first.drops,
    ),
    keys: { 0: WITH_BOTTLE, ...first.keys, 58: WITH_BOTTLE },
    ends: cues('kirroGlueDone'),
  }),

  /** The head, then the feet. */
  KirrocreatSHEELTOY_SHEELDROP_01: act(KIRRO, {
    frames: 61,
    ...staged(
      'stonecopy',
      stepping('shelltake', PILE, { 0: 0, 8: 1, 42: 2 }),
      stepping('SHALLTOY', TOY, { 0: 1, 23: 2, 28: 3, 54: 4 }),
      onItsWay({ 8: heaped('head'), 17: HEAD_UP, 22: stuck('head') }, 22),
      ...feet.shells,
    ),
    keys: {
      0: { eyes: 'Kirsyeyedown' },
      8: { ...holding(heaped('head')), ease: 0.5 },
      17: holding(HEAD_UP),
      22: holding(stuck('head')),
      26: { ...holding(lifted(stuck('head'), 0, 3)), head: 5 },
      33: { ...holding(lifted(HEAD_UP, -12, -6)), ease: 0.5 },
      ...feet.keys,
      60: 'rest',
    },
    ends: cues('kirroKeepShellsDone'),
  }),

  KirrocreatSHEELTOY_glue_01: act(KIRRO, {
    frames: 79,
    ...withBottle(stepping('SHALLTOY', TOY, { 0: 4, 78: 5 }), ...second.drops),
    keys: { 0: WITH_BOTTLE, ...second.keys, 39: WITH_BOTTLE, 78: WITH_BOTTLE },
    ends: cues('kirroGlueDone2'),
  }),

  /** Eyes and nose, then the ears. */
  KirrocreatSHEELTOY_eyestoneDROP_01: act(KIRRO, {
    frames: 52,
    ...staged(
      'stonecopy',
      { child: 'shelltake', frame: 2, ...PILE, on: [0, 25] },
      stepping('SHALLTOY', TOY, { 0: 6, 9: 7, 46: 9 }),
      ...ears.shells,
    ),
    keys: {
      0: { eyes: 'Kirsyeyedown', left: { to: [-62, 16], turn: 14 }, leftHand: HAND.stones },
      8: { ...touching(onToy(EYES), 4), ease: 0.6 },
      9: { leftHand: HAND.resting },
      11: 'hold',
      17: holding(lifted(HEAD_UP, -22, -8)),
      ...ears.keys,
      51: 'rest',
    },
    ends: cues('kirroKeepBlackStoneDone'),
  }),
};
