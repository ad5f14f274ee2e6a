import type { Point } from '../../characters/geometry.ts';
import { inTurn, plays, sends, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { asDrawn, picture, still } from '../../library/picture.ts';
import type { PictureId } from '../../library/places.ts';
import { shape } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Drawing, Key, Layer, Pose } from '../../stage/symbol.ts';

const AT_COLLAR = { at: [-53.5, -6.3] } as const;
const shadow = (x: number, y: number) => picture('_45a', [0.35, 0.26], x, y, { turn: 1 });

/** Asleep it is a stone. Awake it has colour, and plates. */
const PLATES: Drawing = {
  outlines: [
    {
      path: 'M-46 17C-47 6 -42 -8 -32 -16Q-27 -21 -19 -21.4Q-11 -25 -2 -23.6Q9 -24.6 16 -19.6Q26 -17 31 -8Q40 0 41 14C42 22 36 26 24 27C6 29 -20 29 -36 26C-43 25 -46 22 -46 17Z',
      fill: {
        from: [-25, -20, 25, 30],
        stops: [
          [0, '#B99A5E'],
          [1, '#8C7446'],
        ],
      },
      stroke: '#5A4528',
      width: 1.2,
    },
    {
      path: 'M-45.4 15Q-20 22 2 21Q26 20 40.3 12C42 22 35 25.6 24 26.4C6 28.4 -20 28.4 -36 25.4C-43 24.4 -46 21 -45.4 15Z',
      fill: '#D8BE80',
    },
    {
      path: 'M-29 -13Q-23 -18 -13 -19L-15 -11L-26 -8ZM-5 -20Q4 -21 12 -17L11 -6L-1 -3L-8 -9ZM-24 -1L-13 -4L-6 2L-9 12L-22 15L-27 8ZM2 4L13 1L20 7L19 15L3 17L-1 12ZM19 -14Q27 -10 31 -1L24 2L18 -4ZM-35 -7L-31 -3L-34 5L-41 3Z',
      fill: 'rgba(232,206,140,0.6)',
    },
    {
      path: 'M-45 15Q-20 22 2 21Q26 20 40 12M-35 -13L-27 -4L-31 8L-26 19M-27 -4L-12 -8L-9 -23M-12 -8L-2 1L-5 13L0 21M-2 1L14 -3L16 -19M14 -3L24 6L22 18M24 6L36 0M-31 8L-44 5M-36 17.4L-37 25M-14 21V28M10 21L11 27.6M31 16L34 24',
      stroke: '#5A4528',
      width: 0.9,
    },
  ],
};
/** On a `turtlebody`, whose origin is its middle. */
const ON_SHELL = { child: PLATES, pivot: [-2.8, 2.3] } as const;
const HEAVING = { at: [14.3, 0], keys: { 9: { at: [12.5, -2.3] }, 13: {}, 19: 'rest' } } as const;

/** What lies before the shell's front edge: head and neck show there alone. */
const OUTSIDE: Layer = {
  child: shape('M7 23.3C6 12.3 11 -1.7 21 -9.7V-32H-35.6V23.3Z', '#000'),
  mask: 'outside',
};

type Reach = Readonly<Record<'neck' | 'head', Pose>>;
const IN: Reach = {
  neck: { at: [29.8, 18.8], scale: 0.56 },
  head: { at: [27.6, 21.1], scale: 0.56, turn: -75 },
};
const OUT: Reach = {
  neck: { at: [6.2, 0], scale: 0.8 },
  head: { at: [-7.2, -0.3], scale: 0.8, turn: 0 },
};
const peeping = (neck: Point, head: Point): Reach => ({
  neck: { ...IN.neck, at: neck },
  head: { ...IN.head, at: head, turn: -88.5 },
});

/** Head and neck go from one reach to another in 30 frames, by way of a third. */
function reaching(from: Reach, frame: number, by: Reach, to: Reach): Layer[] {
  const way = (part: keyof Reach) => ({
    within: 'outside',
    ...from[part],
    keys: { [frame]: by[part], 29: { ...to[part], ease: 1 } },
  });
  return [
    OUTSIDE,
    { child: 'tneck', turn: 38, ...way('neck') },
    { child: 'thead', ...way('head') },
  ];
}

const eye = (child: PictureId, on: NonNullable<Layer['on']>) =>
  asDrawn(child, { on, at: [-9.9, -9.8] });

const FAR_LEG: Layer = {
  child: 'mc_Turtlefrontleg_1_2',
  at: [-19, 12],
  scale: 0.588,
  turn: 11.7,
  pivot: [0, -18],
};
const BACK_LEG: Layer = {
  child: 'mc_turtle_ackleg1',
  at: [42, 13],
  scale: 0.46,
  turn: 35.9,
  pivot: [-24, 0],
};
const NEAR_LEG: Layer = {
  child: 'mc_turtle_frontLeg_1_1',
  at: [8, 22],
  scale: 0.588,
  turn: -8,
  pivot: [23, -10],
};
/** Under the shell that lies still, just as they are when it sets off. */
const LEGS: Layer = { child: 'turtlesLegs', at: [-2.7, 2.3], pivot: [14.3, 0] };

/** A leg reaches forward until frame 9, and pushes the shell along from there. */
const leg = (layer: Layer, reached: Pose, pushing: Pose): Layer => ({
  ...layer,
  keys: { 9: reached, 13: pushing, 19: 'rest' },
});

/** Where each stride ends. */
const TRACK = [
  [-50.2, -22],
  [-75.8, -25],
  [-114.2, -29.5],
  [-139.8, -32.5],
  [-165.4, -35.5],
  [-203.8, -40],
  [-255, -46.2],
] as const;

/** It stands while its legs reach, and moves while they push. The first push comes a frame early. */
const strides = Object.fromEntries(
  TRACK.flatMap((at, stride): [number, Key][] => {
    const end = 19 + 20 * stride;
    const [push, frame] = stride === 0 ? [9, 9] : stride === 1 ? [30, 11] : [end - 10, 10];
    return [
      [push, { frame }],
      [end, { at, frame: 0 }],
    ];
  }),
);

export const turtle: Symbols = {
  /** A rock; it looks out; its head is out; it walks off; it is gone. */
  kasav: {
    labels: { blank: 4 },
    layers: [
      { ...shadow(-53, 13.5), on: [0, 2] },
      { child: 'legsShow', on: 1 },
      { ...LEGS, on: 2 },
      { child: 'turtlebody', on: [0, 2], at: [-2.8, 2.3] },
      { child: 'platesShow', on: 1 },
      { child: PLATES, on: 2 },
      { child: 'headoutanime', on: 1, ...AT_COLLAR },
      { child: 'headoutanime_back', on: 2, ...AT_COLLAR },
      { child: 'turtlegonanime', on: 3, at: [-9, 13.2], pivot: [0.5, 1.8] },
    ],
    scripts: { 0: stoppedAsOne },
  },
  /** Under Pimbo's hand, while she strokes it. */
  kasavcopy: {
    layers: [
      shadow(-53, 13.5),
      LEGS,
      picture('_338a', 0.25, -47.9, -24.9),
      { child: PLATES },
      { child: 'headoutanime', on: 1, ...AT_COLLAR },
      { child: 'headoutanime_back', on: 2, frame: 0, ...AT_COLLAR },
    ],
  },

  turtlesLegs: still(FAR_LEG, BACK_LEG, NEAR_LEG),
  legsShow: {
    layers: [{ ...LEGS, scale: 0.5, keys: { 16: {}, 29: { scale: 1, ease: 1 } } }],
    scripts: { 29: stops },
  },
  platesShow: {
    layers: [{ child: PLATES, alpha: 0, keys: { 8: {}, 29: { alpha: 1 } } }],
    scripts: { 29: stops },
  },
  headoutanime: {
    layers: reaching(IN, 20, peeping([10.6, 9.8], [12.1, 9.1]), OUT),
    scripts: {
      20: plays('turtleSND', 'turtleSound'),
      29: inTurn(stops, sends('kirro1', 'lookAtTurtle')),
    },
  },
  headoutanime_back: {
    layers: reaching(OUT, 9, peeping([11.3, 2.3], [12.9, 1.6]), IN),
    scripts: { 0: stops },
  },
  thead: {
    frames: 45,
    layers: [
      asDrawn('_339a'),
      eye('_342a', [
        [0, 2],
        [10, 44],
      ]),
      eye('_341a', [
        [3, 5],
        [8, 9],
      ]),
      eye('_343a', [6, 7]),
      picture('_340a', 0.25, -9.5, -13.4),
    ],
  },

  turtlegonanime: {
    layers: [
      {
        child: 'tur_goaway',
        mode: 'step',
        loop: false,
        at: [-13.9, -15.8],
        pivot: [-6.4, -6.7],
        keys: strides,
      },
    ],
    scripts: { 9: plays('turtleWalkSND', 'turtleWalkSound'), 139: stops },
  },
  /** The legs turn about their roots, which the shell hides. */
  tur_goaway: {
    layers: [
      shadow(-36, 14),
      leg(FAR_LEG, { scale: [0.588, 0.8], turn: 74.4 }, { turn: 48.7 }),
      leg(BACK_LEG, { at: [40, 9], turn: 88.2 }, { turn: 68 }),
      leg({ ...NEAR_LEG, name: 'hand1' }, { at: [-4, 21], turn: 14 }, { at: [1, 20.5], turn: -4 }),
      { child: 'turtlebody', ...HEAVING },
      { ...ON_SHELL, ...HEAVING },
      {
        child: 'headoutanime_back',
        // It nods about the collar, so that the neck stays in the shell.
        at: [-24.4, -3.6],
        pivot: [12, 5],
        keys: { 9: { at: [-25.6, -5.9], turn: 12.2 }, 13: { turn: 7.3 }, 19: 'rest' },
      },
    ],
  },
  mc_turtle_frontLeg_1_1: still(asDrawn('_368a')),
};
