import { angleOf, lengthOf, minus, type Point, pointOf } from '../../characters/geometry.ts';
import { inTurn, plays, sends, stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { stopHandle } from '../../sound/handles.ts';
import type { Key, Layer, Pose, Script } from '../../stage/symbol.ts';
import { SEATED } from './frog.ts';
import { onTwos } from './on-twos.ts';

const wading = (child: string, at: Point, peak: Pose): Layer => ({
  child,
  at,
  keys: { 21: peak, 44: 'rest' },
});

/** A moment of the swoop: the bird's body, the frog, and how far the wings are raised. */
interface Moment {
  frame: number;
  bird: Pose;
  frog: Pose;
  wings: number;
}

const SIZE = 0.6;

const moment = (frame: number, at: Point, turn: number, wings: number, frog: Pose): Moment => ({
  frame,
  bird: { at, turn, scale: SIZE, pivot: [141, 141.2] },
  frog: { scale: 1, turn: 0, ...SEATED, ...frog },
  wings,
});

const ON_PAD = { at: [86.5, 248] } as const;

/** It brakes short of the children, and climbs steeply before it crosses over them. */
const SWOOP: readonly Moment[] = [
  moment(0, [520, -240], -28.9, 0, ON_PAD),
  moment(6, [268, 50], -16, 0, ON_PAD),
  moment(9, [196, 122], 2, 8, ON_PAD),
  moment(12, [164, 146], 16, 22, ON_PAD),
  // It ducks.
  moment(15, [152, 156], 20, -34, { at: [86.5, 260], scale: [1.08, 0.67] }),
  moment(19, [152, 116], 30, 20, { at: [110, 226], scale: [0.95, 1.08], turn: 8 }),
  moment(22, [140, 70], 36, -34, { at: [126, 198], turn: 10 }),
  moment(25, [112, 14], 38, 16, { at: [120, 146], turn: 0 }),
  moment(30, [44, -104], 26, -20, { at: [100, 14], turn: -16 }),
  moment(34, [-90, -182], 14, 18, { at: [-4, -84], turn: -30 }),
  moment(38, [-380, -340], 16, -20, { at: [-296, -240], turn: -39 }),
];

/** A part that follows the swoop. */
const flying = (child: string, pose: (moment: Moment) => Key, on?: Layer['on']): Layer => ({
  child,
  ...(on && { on }),
  keys: Object.fromEntries(SWOOP.map((each) => [each.frame, pose(each)])),
});

/** A wing stays on its shoulder: it flaps while the bird travels, and beats slowly over the frog. */
function wing(x: number, y: number, turn: number): Layer[] {
  const pose = ({ bird, wings }: Moment): Key => ({
    at: pointOf(bird, [x, y]),
    scale: SIZE,
    turn: turn + (bird.turn ?? 0) - wings,
    pivot: [20, 45],
  });
  return [
    flying('bluebirdwing', pose, [
      [0, 8],
      [35, 38],
    ]),
    flying('bluebirdwing_STILL', pose, [9, 34]),
  ];
}

/** From the hip to the toes, in the leg's own points. */
const LEG = 185;

/** A leg reaches from the hip to a point of the frog. On the way down it trails. */
const leg = (hipX: number, gripX: number): Layer =>
  flying('bluebirdleg', ({ frame, bird, frog }) => {
    const hip = pointOf(bird, [hipX, 180]);
    const reach: Point =
      frame < 9 ? [40 - frame * 14, 100] : minus(pointOf(frog, [gripX, 40]), hip);
    return {
      at: hip,
      pivot: [35, 20],
      turn: angleOf(reach) - 90,
      scale: [SIZE, lengthOf(reach) / LEG],
    };
  });

const endsTheCroaking: Script = () => {
  state.canFrogSound = false;
  stopHandle('frogSND');
};

export const herons: Symbols = {
  /** Standing in the water. */
  heronWading: onTwos('gg', 45, 1),
  gg: {
    layers: [
      picture('_558a', 0.25, 164.5, 407.6),
      { ...wading('her_leg_00', [185.6, 408.6], { skew: [-2.1, 0] }), pivot: [0, 98] },
      wading('hir_body_', [171.8, 156.7], { at: [168.6, 155.4], turn: -3.2 }),
      wading('hir_wing_01', [197.9, 197.9], { at: [195.6, 197.5], turn: -3.7 }),
      wading('hir_head', [69.3, 38.8], { at: [62.2, 48], turn: -9 }),
    ],
  },
  /** Swoops in from the right, and carries the frog off to the left. */
  bluebirdattact: {
    layers: [
      { child: 'shadoqw', on: [0, 14], at: [86.1, 278.8], scale: 0.75 },
      ...wing(128, 142, -122),
      leg(206, 48),
      leg(188, 10),
      flying('frognormal_01', ({ frog }) => frog),
      flying('bluebirdbody', ({ bird }) => bird),
      ...wing(160, 156, -92),
    ],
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
      {
        child: 'wing01',
        at: [9, 15],
        pivot: [18.8, 17.1],
        keys: { 1: { turn: 20 }, 2: { turn: 70.9 }, 3: { turn: 58 }, 4: { turn: 16 } },
      },
    ],
  },
};
