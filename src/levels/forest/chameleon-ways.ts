import { joined, plays, sends, stops } from '../../characters/scripts.ts';
import { quiet } from '../../controller/steps.ts';
import type { Symbols } from '../../library/library.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { SKINS } from './chameleon.ts';
import { snatch } from './tongue.ts';

/** The pictures show it climbing a slope of so many degrees. */
const SLOPE = 38;
/** The point of the walk that follows the way: between its feet, so that it stands on what it visits. */
const FEET = [56.7, 85.1] as const;

interface How {
  /** From here on the legs walk, or rest. */
  legs?: 'walk' | 'rest';
  /** Its length and its height, as shares: it crouches before a leap, stretches in it and squashes on landing. */
  shape?: readonly [length: number, height: number];
  ease?: number;
}

/** Where its feet are on a frame, and how far it lifts its nose, in degrees. */
type Step = readonly [frame: number, x: number, y: number, nose: number, how?: How];

/** A squash along the animal is a shear of its sloping picture. */
function bodily(nose: number, [length, height]: readonly [number, number], facing: number): Key {
  const radians = Math.PI / 180;
  const axis = (angle: number) => {
    const [along, across] = [
      length * Math.cos(angle * radians),
      height * Math.sin(angle * radians),
    ];
    return [Math.hypot(along, across), Math.atan2(across, along) / radians + nose] as const;
  };
  const [[scaleX, skewY], [scaleY, down]] = [axis(-SLOPE), axis(90 - SLOPE)];
  return { scale: [facing * scaleX, scaleY], skew: [facing * (down - 90), facing * skewY] };
}

/** A colour, and the two steps between which it spreads over the one before. */
type Blush = readonly [skin: keyof typeof SKINS, from: number, full: number];

const LAST = 189;

/**
 * One layer for each colour, all on the same way. `facing` is 1 for left and -1 for right.
 * A layer joins in unseen as soon as the one before is full; the legs rest then, so both keep step.
 */
function way(facing: number, colours: readonly Blush[], steps: readonly Step[]): Layer[] {
  return colours.map(([skin, from, full], i) => {
    const keys: Record<number, Key> = {};
    for (const [frame, x, y, nose, { legs, shape = [1, 1] as const, ease = 0 } = {}] of steps) {
      keys[frame] = {
        at: [x, y],
        alpha: frame >= full ? 1 : Math.max(0, frame - from) / (full - from),
        ease,
        ...bodily(nose, shape, facing),
        ...(legs && (legs === 'walk' ? { mode: 'free' } : { mode: 'held', frame: 0 })),
      };
    }
    const on = [colours[i - 1]?.[2] ?? 0, colours[i + 1]?.[2] ?? LAST] as const;
    return { child: SKINS[skin], on, pivot: FEET, keys };
  });
}

const CROUCH = [1.05, 0.8] as const;
const STRETCH = [1.12, 0.92] as const;
const SQUEEZE = [0.76, 1.1] as const;
const BREATH = [0.98, 1.07] as const;

const there = way(
  1,
  [
    ['natural', 0, 0],
    ['purple', 57, 80],
    ['grey', 116, 143],
    ['mossy', 168, LAST],
  ],
  [
    // Up the pine, where it waits for a tap.
    [0, 91.1, 87.4, 38, { legs: 'walk' }],
    [10, 0.3, -13.6, 29],
    [21, -68.1, -17.8, -1.5, { legs: 'rest' }],
    [24, -68.1, -17.8, 3],
    [30, -68.1, -19, 12, { shape: BREATH, ease: 1 }],
    [37, -70, -20, -4],
    [43, -67.7, -22, 2],
    [50, -49.5, -20.1, -4, { shape: CROUCH, ease: 1 }],
    // A leap to the thistle.
    [52, -112, -72, 20, { shape: STRETCH }],
    [54, -174, -88, 0, { shape: STRETCH }],
    [57, -265.5, -45.9, -22, { ease: -0.4 }],
    [62, -272, -38, -12, { shape: CROUCH, ease: 1 }],
    [70, -260.1, -48, 5, { shape: BREATH }],
    [80, -260, -46, 0],
    [84, -260, -46, 0],
    [92, -260, -46, 0],
    [96, -260.1, -46.8, 8, { shape: BREATH }],
    [103, -241.6, -46.9, -3, { shape: CROUCH, ease: 1 }],
    // Over the stream to the boulder.
    [106, -318, -92, 16, { shape: STRETCH }],
    [108, -368, -96, -4, { shape: STRETCH }],
    [110, -419.4, -84, -16, { shape: STRETCH }],
    [113, -490, -54, -24, { shape: STRETCH }],
    [116, -560.2, -7, 0],
    [122, -575.8, -0.7, -7, { shape: SQUEEZE, ease: 1 }],
    [129, -563.9, -1.8, 2],
    [136, -565, -2, 12, { shape: BREATH, ease: 1 }],
    [143, -563, -2, -2],
    [150, -563.9, -1.8, 2, { legs: 'walk' }],
    // Past the flowers and up the mossy trunk, where it hides until it has been admired.
    [161, -668, -22, 22],
    [168, -714, -84, 84],
    [184, -708, -232, 97, { legs: 'rest', ease: 0.6 }],
    [LAST, -708, -236, 97],
  ],
);

const back = way(
  -1,
  [
    ['mossy', 0, 0],
    ['grey', 36, 52],
    ['purple', 86, 117],
    ['green', 139, 153],
  ],
  [
    // It whips round.
    [0, -708, -236, -83, { shape: [0.45, 1.1], legs: 'walk' }],
    [4, -708, -226, -83, { ease: 1 }],
    [21, -714, -84, -84],
    [27, -668, -22, -22],
    [36, -563.8, -1.8, 0, { legs: 'rest', ease: 0.5 }],
    [44, -564, -2, 8, { shape: BREATH }],
    [52, -564, -2, 0],
    [64, -564, -2, 0],
    [68, -568, -2.7, 8, { shape: SQUEEZE, ease: 1 }],
    [73, -560.6, -1.6, 0, { shape: CROUCH }],
    // This time in two hops, by the stepping stone.
    [75, -522, -40, 20, { shape: STRETCH }],
    [77, -483, -44, -4, { shape: STRETCH }],
    [80, -424.7, -3, -4, { shape: CROUCH, ease: -0.4 }],
    [83, -333.2, -68, 16, { shape: STRETCH, ease: 0.5 }],
    [86, -241.5, -46.9, -16, { ease: -0.5 }],
    [93, -260.1, -47.1, -4, { shape: CROUCH, ease: 1 }],
    [101, -262, -47, 9, { shape: BREATH }],
    [109, -260, -46, -4],
    [117, -260.1, -47.1, 2],
    [124, -276, -42, 8, { shape: CROUCH, ease: 1 }],
    [131, -265.5, -50.5, 16, { ease: -1 }],
    [134, -184, -90, 10, { shape: STRETCH }],
    [136, -130, -80, -14, { shape: STRETCH }],
    [139, -49.5, -20.1, -4, { shape: CROUCH, ease: -0.3 }],
    [146, -67.7, -22, 2, { ease: 1 }],
    // A last hop, for joy.
    [153, -67.7, -21, -2, { shape: CROUCH }],
    [157, -67.7, -44, 12, { shape: BREATH, ease: 1 }],
    [161, -68, -21, 0, { shape: CROUCH, ease: -1 }],
    [168, -68.1, -20.9, 2, { ease: 1 }],
    [170, -60, -20, -2, { legs: 'walk' }],
    [178, 0.3, -13.5, -26],
    [LAST, 91, 87.4, -44],
  ],
);

const leaps = plays('chamelonJumpSND', 'chamelonJumpSound');
const scuttles = plays('insect1SND', 'insectSound1');
const fallsSilent = quiet('insect1SND');
const bothFollowIt = [sends('pimbo3', 'lookAtBack'), sends('kirro2', 'lookAtBack')];

const held = { at: [-35.3, -41.1], pivot: [56.2, 48] } as const;

export const chameleonWays: Symbols = {
  chamli_both: {
    frames: 2,
    layers: [
      { child: 'chamapath', name: 'insect', on: 0, ...held },
      { child: 'chamapathback', name: 'insect_1', on: 1, ...held },
    ],
    scripts: { 0: stops },
  },
  chamapath: {
    layers: [...snatch(84, [-316, -67], [-410, -112]), ...there],
    scripts: joined({
      0: stops,
      10: plays('insect2SND', 'insectSound2'),
      24: [stops, sends('pimbo3', 'getShocked')],
      50: leaps,
      54: bothFollowIt,
      104: [leaps, sends('kirro2', 'changeColor'), sends('pimbo3', 'lookAtKirro2')],
      153: scuttles,
      [LAST]: [stops, fallsSilent],
    }),
  },
  chamapathback: {
    layers: [...snatch(56, [-508, -23], [-404, -78]), ...back],
    scripts: joined({
      1: [scuttles, ...bothFollowIt],
      24: fallsSilent,
      72: leaps,
      153: leaps,
      [LAST]: [stops, fallsSilent, sends('kirro2', 'letsGoThere')],
    }),
  },
};
