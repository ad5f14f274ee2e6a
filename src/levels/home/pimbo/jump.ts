import { layersOf } from '../../../characters/figure.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { leftArm, opposite, rightArm, type Turns } from '../../../characters/pimbo/front/arms.ts';
import { by, headBy, looking, type Pose, posed } from '../../../characters/pimbo/front/figure.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { swinging } from '../../../characters/pimbo/front/swing.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { hinged } from '../../../library/places.ts';
import { playInto } from '../../../sound/handles.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { PARTS } from './figure.ts';

/** She jumps for joy: crouches, leaves the ground, hangs in the air and lands in her knees. */

/** Legs stand on their ankles, and reach up under the shirt wherever that is. */
const ANKLE = [0, 42] as const;
const LEGS = {
  leftLeg: hinged(PARTS.leftLeg, ANKLE),
  rightLeg: hinged(PARTS.rightLeg, ANKLE),
};
const LENGTH = 90.8;
const HEM = 84.2;

/** The trunk at a height, stretched or squashed, and the feet off the ground, turned out. */
function trunk(y: number, stretch: number, feet: number, splay = 0): Pose {
  const up = 216 - feet - (y + HEM * stretch - 7);
  const width = 1 + (1.051 - stretch) * 0.35;
  const leg = { scale: [width, up / LENGTH] } as const;
  return {
    body: { at: [-4.1, y], scale: [1.172 * width, stretch] },
    leftLeg: { ...by(LEGS.leftLeg, 0, -feet), ...leg },
    rightLeg: { ...by(LEGS.rightLeg, 0, -feet), ...leg },
    leftFoot: by(PARTS.leftFoot, 0, -feet, splay),
    rightFoot: by(PARTS.rightFoot, 0, -feet, -splay),
  };
}

/** Her head sinks between her shoulders, pressed together. */
function pressed(y: number, height: number): Pose {
  const neck = PARTS.head.at?.[1] ?? 0;
  const face = (['head', 'mouth', 'eyes'] as const).map((part) => {
    const { at = [0, 0], scale } = PARTS[part];
    const [across, along] = [scale, scale].flat() as [number, number];
    return [
      part,
      { at: [at[0], neck + y + (at[1] - neck) * height], scale: [across, along * height] },
    ] as const;
  });
  return Object.fromEntries(face);
}

const shadow: Layer = {
  child: 'shadow_0',
  at: [2.3, 242.2],
  scale: [3.06, 3.12],
  pivot: [19.6, 6.2],
  keys: { 13: {}, 18: { alpha: 0.219, scale: [2.35, 2.39], ease: 1 }, 28: 'rest' },
};

const head = (x: number, y: number, turn = 0): Pose => headBy(PARTS, x, y, turn);
const SHUT = { mode: 'held', frame: 7 } as const;

/** Both arms do the same, mirrored: out from the sides, with the shoulders. */
const ARMS: Readonly<Record<number, Turns & { ease?: number }>> = {
  0: {},
  7: { arm: 16, forearm: 8, by: [0, 1] },
  11: { arm: 38, forearm: 16, hand: 10, by: [0, 13] },
  13: { arm: 4, forearm: -4, by: [0, -27] },
  18: { arm: 14, forearm: 6, by: [0, -84], ease: 1 },
  23: { arm: 62, forearm: 22, hand: 10, by: [0, -43], ease: -1 },
  28: { arm: 24, forearm: 12, by: [0, 30], reach: 0.85, forearmReach: 0.85 },
  32: {},
};

export const jump: Symbols = {
  Baby_happy_jump: {
    layers: [
      shadow,
      ...layersOf(
        PARTS,
        { head: { ...PARTS.head, name: 'head' }, mouth: { frame: LIPS.joy }, ...LEGS },
        posed(PARTS, {
          7: { ...trunk(42.4, 1.051, 0), ...looking(head(8, 6, 5.7), SHUT) },
          11: { ...trunk(55.1, 0.94, 0), ...head(8, 18.3, 5.7) },
          13: { ...trunk(13.5, 1.051, 12), ...looking(head(0, -27.9), { mode: 'free' }) },
          18: { ...trunk(-42.3, 1.051, 76), ...head(0, -83.7) },
          23: { ...trunk(-1.4, 1.051, 45, 19), ...head(0, -42.8) },
          28: { ...trunk(70.1, 0.87, -3), ...looking(pressed(41.1, 0.9), SHUT) },
          32: {},
        }),
        swinging(leftArm, ARMS),
        swinging((turns) => rightArm(opposite(turns)), ARMS),
      ),
    ],
    scripts: {
      28: () => {
        playInto('pimboJumpSND', 'pimboJumpSound');
      },
      32: afterPasses(2, 'loopCnt', () => cue('kirroAskForPimbo'), { leavesCount: true }),
    },
  },
};
