import { between, minus, plus } from '../../characters/geometry.ts';
import { afterPasses } from '../../characters/passes.ts';
import { hides, inTurn, plays, sends, stepsOn, stops } from '../../characters/scripts.ts';
import { quiet } from '../../controller/steps.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { inside, moved } from '../../library/places.ts';
import type { Layer, Script } from '../../stage/symbol.ts';
import { LANDS } from './biscuit.ts';
import { THE_CRUMBS, THE_FISH } from './scene.ts';
import {
  ahead,
  fading,
  LEFT,
  type Lie,
  lieOn,
  mouthOf,
  RIGHT,
  type Stop,
  swimming,
  type Way,
} from './swimming.ts';

/** The shoal comes, waits, eats and leaves. Each fish keeps to water of its own, so none hides another. */

/** Where a fish arrives, how far it roams to the left of there, and on which frame it turns back. */
type Round = readonly [size: number, x: number, y: number, roams: number, turns: number];

/** In three lanes. */
const ROUNDS: readonly Round[] = [
  [1, -50, 14, 58, 15],
  [0.8, 52, 10, 50, 12],
  [0.6, -78, 46, 34, 19],
  [1, 20, 44, 52, 17],
  [1, -8, 75, 66, 14],
];

/** In from the right, fast at first. */
const coming = ([size, x, y]: Round): Layer =>
  swimming('fis_01', size, [
    [0, { at: [x + 270, y], faces: LEFT }],
    [12, { at: [x + 62, y], faces: LEFT }],
    [19, { at: [x, y], faces: LEFT }],
  ]);

const toAndFro = ([, x, y, roams, turns]: Round): Way => [
  [0, { at: [x, y], faces: LEFT }],
  [turns - 1, { at: [x - roams, y], faces: LEFT }],
  [turns, { at: [x - roams, y], faces: RIGHT }],
  [31, { at: [x - 4, y], faces: RIGHT }],
  [32, { at: [x, y], faces: LEFT }],
];
const ROUND_TRIP = 33;

/** A fish's place at the meal, the frames on which it snaps again, and the lane in which it leaves. */
interface Guest extends Lie {
  readonly size: number;
  readonly snaps: readonly number[];
  readonly lane: number;
}

/** In a ring round the crumbs, taking turns; in the order of their rounds. */
const GUESTS: readonly Guest[] = [
  { size: 1, at: [-76, 22], faces: RIGHT, up: -12, snaps: [31, 52], lane: 14 },
  { size: 0.8, at: [46, 24], faces: LEFT, up: -10, snaps: [39, 60], lane: 18 },
  { size: 0.6, at: [-90, 58], faces: RIGHT, up: 10, snaps: [35, 56], lane: 46 },
  { size: 1, at: [48, 68], faces: LEFT, up: 22, snaps: [27, 48], lane: 62 },
  { size: 0.9, at: [-32, 80], faces: RIGHT, up: 38, snaps: [43, 64], lane: 80 },
];

const FIRST_BITE = 11;
const ROUND = [20, 69] as const;

/** Before the first bite. */
const waiting = (guest: Guest) => ahead(guest, -18);

/** It swims to the crumbs, and then darts at each that bobs up again. Rings spread where it bites. */
function feeding(guest: Guest): Layer[] {
  const { size, snaps } = guest;
  const biting = ahead(guest, 9);
  const at = mouthOf(biting, size);
  const darts = snaps.flatMap((on): Stop[] => [
    [on - 7, guest],
    [on - 3, ahead(guest, -4)],
    [on, biting],
    [on + 5, guest],
  ]);
  const nearing = swimming('fis_01', size, [
    [0, waiting(guest)],
    [FIRST_BITE, biting],
  ]);
  const crumb = (eaten: number): Layer => {
    const seen = Math.max(ROUND[0], eaten - 13);
    const keys = { [seen]: {}, [seen + 3]: { scale: 1.05, ease: 1 } };
    return { child: 'buisketdi', on: [seen, eaten - 1], at, scale: 0.2, keys };
  };
  const ring = (on: number): Layer => {
    const gone = Math.min(on + 8, ROUND[1]);
    const keys = { [on]: {}, [gone]: { scale: 0.6, alpha: 0, ease: 1 } };
    return { child: 'mc_wave', on: [on, gone], at, scale: 0.2, keys };
  };
  return [
    { ...nearing, on: [0, FIRST_BITE - 1] },
    swimming('fis_01eat', size, [
      [FIRST_BITE, biting],
      [ROUND[0] - 1, guest],
      ...darts,
      [ROUND[1], guest],
    ]),
    ...snaps.map(crumb),
    ...[FIRST_BITE, ...snaps].map(ring),
  ];
}

/** It levels out, turns if it must, and is off to the right. */
const leaving = (guest: Guest): Layer =>
  swimming('fis_01', guest.size, [
    [0, guest],
    [3, { at: plus(guest.at, [6, 0]), faces: RIGHT }],
    [8, { at: [guest.at[0] + 50, guest.lane], faces: RIGHT }],
    [19, { at: [guest.at[0] + 270, guest.lane], faces: RIGHT }],
  ]);

const waterCalms = quiet('waterMovementSND');

const SHOAL = { at: [34.1, 6.1] } as const;
/** With their mouths at the crumbs, and clear of the near bank. */
const RISEN = { at: [34.1, -3] } as const;

/** So many frames after the splash the meal begins. */
const MAKING_ROOM = 11;
const makesRoomFrom = (frame: number) => 1 + frame * MAKING_ROOM;

/** The food comes down among them. From any frame of its round, a fish darts aside and turns to it. */
function makingRoom(round: Round, i: number): Layer {
  const place = waiting(GUESTS[i] as Guest);
  const to = { ...place, at: plus(place.at, minus(RISEN.at, SHOAL.at)) };
  const ways = Array.from({ length: ROUND_TRIP }, (_, frame) => {
    const from = lieOn(toAndFro(round), frame);
    const far = to.at[0] - from.at[0];
    // It does not turn round for a stroke or two.
    const faces =
      Math.abs(far) < (from.faces === to.faces ? 48 : 24) ? to.faces : far < 0 ? LEFT : RIGHT;
    const first = makesRoomFrom(frame);
    return swimming('fis_01', round[0], [
      [first, from],
      [first + 2, { at: between(from.at, to.at, 0.1), faces }],
      [first + 8, { at: to.at, faces, up: (to.up ?? 0) / 2 }],
      [first + MAKING_ROOM - 1, to],
    ]);
  });
  return {
    child: 'fis_01',
    on: [1, ROUND_TRIP * MAKING_ROOM],
    keys: Object.assign({}, ...ways.map(({ keys }) => keys)),
  };
}

export const shoalMakesRoom: Script = ({ scene }) => {
  const shoal = scene.find('fish')?.seek('shoal');
  shoal?.playFrom(makesRoomFrom(shoal.find('rounds')?.frame ?? 0));
};

const AFLOAT = inside(RISEN, inside(THE_FISH, THE_CRUMBS));

/** At the first bite these take the place of the scene's crumbs, and sink. */
const SINKING: Layer = {
  child: 'bisketgug',
  frame: LANDS,
  on: [FIRST_BITE, ROUND[0] - 1],
  ...AFLOAT,
  keys: { [FIRST_BITE]: {}, [ROUND[0] - 1]: { ...moved(AFLOAT, 0, 7), alpha: 0, ease: -1 } },
};

export const fish: Symbols = {
  /** Waiting out of sight, swimming, eating, leaving. */
  fishaninme_water: {
    layers: [
      { child: 'fishaninme_fishentry', name: 'fish2', on: 0, ...SHOAL },
      { child: 'shoalAtTheSplash', name: 'shoal', on: 1, ...SHOAL },
      { child: 'fishaninme_fishloopeat', on: 2, ...RISEN },
      { child: 'fishaninme_fishgon', name: 'fish2_1', on: 3, ...RISEN },
    ],
    scripts: { 0: stops },
  },
  /** The last of the six does not stay with the shoal: it sinks out of sight on its way in. */
  fishaninme_fishentry: {
    layers: [...ROUNDS.map(coming), fading(coming([0.8, 66, 72, 0, 0]), 19, 12)],
    scripts: {
      0: stops,
      4: plays('waterMovementSND', 'waterMovementSound', true),
      18: waterCalms,
      19: inTurn(stops, sends('kirro2', 'seeFish'), stepsOn('fish')),
    },
  },
  /** On their rounds; and from there to their places round the food. */
  shoalAtTheSplash: {
    layers: [{ child: 'fishaninme_fishloop', name: 'rounds', on: 0 }, ...ROUNDS.map(makingRoom)],
    scripts: Object.fromEntries(
      Array.from({ length: ROUND_TRIP + 1 }, (_, i) => [i * MAKING_ROOM, stops]),
    ),
  },
  fishaninme_fishloop: {
    layers: ROUNDS.map((round) => swimming('fis_01', round[0], toAndFro(round))),
  },
  fishaninme_fishloopeat: {
    labels: { ani1: ROUND[0] },
    layers: [SINKING, ...GUESTS.flatMap(feeding)],
    scripts: {
      [FIRST_BITE]: hides('biscuit'),
      [ROUND[1]]: afterPasses(4, 'loopCnt', stepsOn('fish'), { from: 'ani1' }),
    },
  },
  fis_01eat: {
    layers: [
      picture('fff1', 0.505, 52.5, 0.3, { skew: [45, -135] }),
      {
        child: 'fisheating',
        at: [14.9, 4.5],
        pivot: [-8.6, 2.5],
        turn: 12,
        keys: { 4: { at: [15.5, 5.8], turn: 1.1 }, 8: 'rest' },
      },
      picture('doodol', 0.437, 19, -3.6, { turn: -15 }),
    ],
  },
  fishaninme_fishgon: { layers: GUESTS.map(leaving), scripts: { 19: inTurn(stops, waterCalms) } },
};
