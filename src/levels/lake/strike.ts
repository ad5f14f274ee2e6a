import { minus, type Point, pointOf } from '../../characters/geometry.ts';
import { inTurn, plays, sends, stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { rectangle } from '../../library/shape.ts';
import { stopHandle } from '../../sound/handles.ts';
import type { Drawing, Key, Layer, Pose, Script } from '../../stage/symbol.ts';
import { moments, type Waypoint } from '../shared/flight.ts';
import { SEATED } from './frog.ts';
import { neck } from './neck.ts';

/**
 * The heron takes the frog as herons do: it comes down beside it, strikes with its beak, and flies
 * off with a folded neck and trailing legs.
 */

const SIZE = 0.6;

/** The frog on its lily pad, and where the beak holds it: about the chest. */
const ON_PAD: Pose = { at: [86.5, 248], ...SEATED };
const CHEST: Point = [31, 50];
const HELD_AT = pointOf(ON_PAD, CHEST);

/** The beak's own point that holds it. */
const GRIP: Point = [-42, 6];

const STANDS: Point = [222, 166];
const [REACH_X, REACH_Y] = minus(HELD_AT, STANDS);

const STRIKES = 10;
const LIFTS = 15;
const LEAVES = 19;

/**
 * Where its body is, and how it tilts; the wings, from 1 up to -1 down; which way the legs point;
 * where the beak's grip is, seen from the body, and the head's tilt; how the frog swings.
 */
const WAY: readonly Waypoint[] = [
  [0, 600, -170, -18, 0.9, 10, -162, -30, -8, 0],
  [4, 350, 36, -12, 0.7, 20, -162, -40, -8, 0],
  [7, 246, 136, 18, 1, 84, -152, -72, -16, 0],
  [8, 228, 156, 14, 0.9, 92, -146, -66, -26, 0],
  [9, 226, 162, 2, 0.9, 90, -174, 18, -36, 0],
  [STRIKES, ...STANDS, -10, 0.8, 90, REACH_X, REACH_Y, -36, 0],
  [12, ...STANDS, -12, 0.7, 90, REACH_X, REACH_Y + 2, -37, 0],
  [LIFTS, ...STANDS, -8, 0.8, 90, REACH_X, REACH_Y, -34, 0],
  [LEAVES, 222, 158, 28, 1, 92, -132, -34, 0, 12],
  [23, 220, 110, 40, -0.7, 76, -126, -52, 10, -6],
  [27, 194, 18, 44, 1, 62, -124, -58, 14, 14],
  [31, 128, -104, 44, -0.8, 58, -124, -58, 14, 22],
  [35, 50, -238, 42, 1, 56, -124, -58, 14, 16],
  [38, -20, -352, 42, 0, 56, -124, -58, 14, 20],
];

const FLIGHT = moments(WAY).map(({ frame, at, more }) => {
  const [tilt = 0, wings = 0, legs = 0, gripX = 0, gripY = 0, nod = 0, swing = 0] = more;
  const body: Pose = { at, turn: tilt, scale: SIZE, pivot: [140, 150] };
  const grip: Point = [at[0] + gripX, at[1] + gripY];
  const head: Pose = { at: grip, turn: nod, scale: 0.62, pivot: GRIP };
  const frog: Pose = frame < STRIKES ? ON_PAD : { at: grip, turn: swing, pivot: CHEST };
  return { frame, body, wings, legs, head, frog };
});

type Moment = (typeof FLIGHT)[number];

/** A part that follows the flight. */
const flying = (child: Layer['child'], pose: (moment: Moment) => Key, on?: Layer['on']): Layer => ({
  child,
  ...(on && { on }),
  keys: Object.fromEntries(FLIGHT.map((each) => [each.frame, pose(each)])),
});

/** Even edge-on a wing is to be seen. */
const spread = (wings: number) => (wings < 0 ? -1 : 1) * Math.max(0.3, Math.abs(wings));

/** A wing stays on its shoulder. Seen from the side it grows short and long again as it beats. */
function wing(x: number, y: number, turn: number): Layer[] {
  const pose = ({ body, wings }: Moment): Key => ({
    at: pointOf(body, [x, y]),
    scale: [SIZE * spread(wings), SIZE],
    turn: turn + (body.turn ?? 0),
    pivot: [20, 45],
  });
  return [
    flying('bluebirdwing', pose, [
      [0, 7],
      [LEAVES + 1, 38],
    ]),
    flying('bluebirdwing_STILL', pose, [8, LEAVES]),
  ];
}

const leg = (hipX: number, apart: number): Layer => ({
  ...flying('bluebirdleg', ({ body, legs }) => ({
    at: pointOf(body, [hipX, 186]),
    pivot: [35, 20],
    turn: legs - 90 + apart,
    scale: SIZE,
  })),
  within: 'air',
});

/** Its feet are under water while it stands. */
const WATERLINE = 262;

/** A new one on every frame. */
const necks = (): Layer[] =>
  FLIGHT.map(({ frame, body, head }) => ({
    child: neck(
      { at: pointOf(body, [64, 138]), turn: 182 + (body.turn ?? 0) },
      { at: pointOf(head, [40, 9]), turn: 50 + (head.turn ?? 0) },
    ),
    on: frame,
  }));

/** The lower half of the beak, from its hinge. The frog is between it and the upper one. */
const JAW: Drawing = {
  outlines: [
    { path: 'M4 0Q-34 12-74 6Q-77 4-74 3L0-6Z', fill: '#F09E2E', stroke: '#A8691A', width: 2.6 },
  ],
};
const HINGE: Point = [14, 4];

const jaw = flying(JAW, ({ frame, head }) => ({
  at: pointOf(head, HINGE),
  scale: 0.62,
  turn: (head.turn ?? 0) - (frame < STRIKES - 2 ? 0 : frame < STRIKES ? 18 : 11),
}));

const endsTheCroaking: Script = () => {
  state.canFrogSound = false;
  stopHandle('frogSND');
};

export const strike: Symbols = {
  bluebirdattact: {
    // Worked out when the lake is near, and not as the game starts.
    get layers(): Layer[] {
      return [
        { child: 'shadoqw', on: [0, LIFTS], at: [86.1, 278.8], scale: 0.75 },
        ...wing(104, 128, -128),
        leg(194, -5),
        leg(180, 3),
        { child: rectangle(-400, -600, 900, WATERLINE, '#000'), mask: 'air' },
        { child: 'ringsInTheWater', on: [7, 20], at: [248, WATERLINE], scale: [0.9, 0.8] },
        jaw,
        flying('frognormal_01', ({ frog }) => frog, [0, 7]),
        flying('frogStartled', ({ frog }) => frog, [8, LIFTS]),
        flying('frogHanging', ({ frog }) => frog, [LIFTS + 1, 38]),
        flying('bluebirdbody', ({ body }) => body),
        ...necks(),
        flying('hir_head', ({ head }) => head),
        ...wing(130, 138, -92),
      ];
    },
    scripts: {
      0: stops,
      1: inTurn(plays('birdFlySND', 'birdFlySound'), sends('kirro2', 'lookAtFrog')),
      8: endsTheCroaking,
      9: inTurn(plays('frogSND', 'frogSound'), plays('catchSND', 'catchSound')),
      // The cry is her own clip's.
      12: sends('pimbo3', 'scared2'),
      38: stops,
    },
  },
  bluebirdwing: {
    layers: [
      picture('Bitmap53', 0.5, -146.2, -3.5, { on: [[0, 1], 4] }),
      picture('Bitmap54', 0.5, -138.3, -1.2, { on: [2, 3] }),
      { child: 'wing01', at: [9, 15], pivot: [18.8, 17.1] },
    ],
  },
};
