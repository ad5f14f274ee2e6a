/*
 * Builds her jump from one table of stances, so that trunk, legs and feet agree on each key frame.
 * The trunk takes its height and stretch from the table, the feet their lift, and the legs fill
 * whatever lies between the two. Head, arms and shadow are keyed by hand to the same frames. The
 * clip runs twice before it gives its cue.
 */
import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { LIPS } from '../../../characters/pimbo/front/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { hinged, moved } from '../../../library/places.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { PARTS, PIMBO } from './figure.ts';

/** By frame: the top of her trunk, its height, how far her feet are off the ground, and turned out. */
const LEAP: Readonly<Record<number, Stance>> = {
  7: { y: 42.4, stretch: 1.051, lift: 0 },
  11: { y: 55.1, stretch: 0.94, lift: 0 },
  13: { y: 13.5, stretch: 1.051, lift: 12 },
  18: { y: -42.3, stretch: 1.051, lift: 76 },
  23: { y: -1.4, stretch: 1.051, lift: 45, splay: 19 },
  28: { y: 70.1, stretch: 0.87, lift: -3 },
};

type Stance = { y: number; stretch: number; lift: number; splay?: number };

/**
 * Each part turns the same stances into keys of its own, and all of them are back at rest on 32.
 */
const leaping = (pose: (stance: Stance) => Key): Partial<Layer> => ({
  keys: {
    ...Object.fromEntries(Object.entries(LEAP).map(([frame, stance]) => [frame, pose(stance)])),
    32: 'rest',
  },
});

/** What is squashed grows wider. */
const widthAt = (stretch: number) => 1 + (1.051 - stretch) * 0.35;

const ANKLE = [0, 42] as const;
const LENGTH = 90.8;
const HEM = 84.2;

/** A leg stands on its ankle, and reaches up under the shirt wherever that is. */
function leg(part: Layer): Partial<Layer> {
  // With the pivot on the ankle, a change of length moves the upper end only.
  const rest = hinged(part, ANKLE);
  // The length runs from the ankle, at 216 less the lift, to 7 above the hem. On 18 that is 140 -
  // 39.2 = 100.8, a scale of 1.11; on 28, in the crouch, 82.6 and 0.91.
  return {
    ...rest,
    ...leaping(({ y, stretch, lift }) => ({
      ...moved(rest, 0, -lift),
      scale: [widthAt(stretch), (216 - lift - (y + HEM * stretch - 7)) / LENGTH],
    })),
  };
}

/**
 * The sign mirrors the splay: on 23 the left foot turns by 19, the right one by -19.
 */
const foot = (part: Layer, out: 1 | -1) =>
  leaping(({ lift, splay = 0 }) => moved(part, 0, -lift, out * splay));

/**
 * It stays as it is until she takes off on 13, is smallest and faintest at the top of the leap on
 * 18, and is whole again when she lands.
 */
const shadow: Layer = {
  child: 'shadow_0',
  at: [2.3, 242.2],
  scale: [3.06, 3.12],
  pivot: [19.6, 6.2],
  keys: { 13: {}, 18: { alpha: 0.219, scale: [2.35, 2.39], ease: 1 }, 28: 'rest' },
};

/**
 * Head and arms have to travel with the trunk. On 18 its top goes from 41.4 to -42.3, which is the
 * -83.7 of the head and nearly the -84 of the arms, so a new height in the table needs new numbers
 * here.
 */
export const jump: Symbols = {
  /** She jumps for joy: crouches, leaves the ground, hangs in the air and lands in her knees. */
  Baby_happy_jump: act(PIMBO, {
    frames: 33,
    backdrop: [shadow],
    parts: {
      head: { name: 'head' },
      body: leaping(({ y, stretch }) => ({
        at: [-4.1, y],
        scale: [1.172 * widthAt(stretch), stretch],
      })),
      leftLeg: leg(PARTS.leftLeg),
      rightLeg: leg(PARTS.rightLeg),
      leftFoot: foot(PARTS.leftFoot, 1),
      rightFoot: foot(PARTS.rightFoot, -1),
    },
    keys: {
      0: { mouth: LIPS.joy },
      7: { head: [8, 6, 5.7], ...bothArms({ arm: 16, forearm: 8, by: [0, 1] }), eyes: 'shut' },
      11: { head: [8, 18.3, 5.7], ...bothArms({ arm: 38, forearm: 16, hand: 10, by: [0, 13] }) },
      13: { head: [0, -27.9, 0], ...bothArms({ arm: 4, forearm: -4, by: [0, -27] }), eyes: 'open' },
      18: { head: [0, -83.7, 0], ...bothArms({ arm: 14, forearm: 6, by: [0, -84] }) },
      23: { head: [0, -42.8, 0], ...bothArms({ arm: 62, forearm: 22, hand: 10, by: [0, -43] }) },
      28: {
        head: { at: [2.4, -28], height: 0.9 },
        ...bothArms({ arm: 24, forearm: 12, by: [0, 30], reach: 0.85, forearmReach: 0.85 }),
        eyes: 'shut',
      },
      32: 'rest',
    },
    scripts: {
      28: plays('pimboJumpSND', 'pimboJumpSound'),
      32: afterPasses(2, 'loopCnt', cues('kirroAskForPimbo'), { leavesCount: true }),
    },
  }),
};
