import { type Figure, layersOf } from '../../../characters/figure.ts';
import { leftArm, rightArm, type Turns } from '../../../characters/pimbo/arms.ts';
import { JOY } from '../../../characters/pimbo/mouths.ts';
import { dress } from '../../../characters/pimbo/outfit.ts';
import { swinging } from '../../../characters/pimbo/swing.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer } from '../../../stage/symbol.ts';
import { acting, head, NAMED, PIMBO } from './figure.ts';

type Point = readonly [x: number, y: number];

/** She claps before her chest, twice and a half in a second. */

const { leftArm: a1, rightArm: a2, body, leftHand, rightHand, ...more } = PIMBO;
const { leftLeg, rightLeg, leftFoot, rightFoot } = more;

/** Arms and hands lie before the shirt, and the fingers before all. */
const CLAPPING = {
  ...{ leftLeg, rightLeg, rightFoot, leftFoot, rightArm: a2, leftArm: a1, body },
  ...{ leftHand, rightHand, head: more.head },
  mouth: { ...more.mouth, child: 'Babymouth01', frame: JOY },
  eyes: { ...more.eyes, child: 'Eyefrontblink' },
  leftFingers: { child: 'c_finger_2', frame: 5 },
  rightFingers: { child: 'c_finger', frame: 1 },
} satisfies Figure;

/** One arm's two poses, the hands apart and together. The other arm does the same, mirrored. */
const APART = { arm: 24, reach: 0.84, forearm: 102 } as const;
const TOGETHER = { arm: 28, reach: 0.82, forearm: 96, forearmReach: 1.08 } as const;

const clapping = (arm: typeof leftArm | typeof rightArm, side: 1 | -1) => {
  const bent = (held: Turns): Turns => ({
    ...held,
    arm: (held.arm ?? 0) * side,
    forearm: (held.forearm ?? 0) * side,
  });
  return swinging<string>(arm, { 0: bent(APART), 5: bent(TOGETHER), 10: bent(APART) });
};
const arms = { ...clapping(leftArm, -1), ...clapping(rightArm, 1) };

/** The flat hand at the end of an arm: turned a little further in where it meets the other. */
function flat(part: string, scale: number, pivot: Point, turn: number, meets: number): Layer {
  const wrists = arms[part]?.keys as Readonly<Record<number, Key>>;
  const on = (frame: number, skew: number): Key => ({
    ...wrists[frame],
    scale,
    pivot,
    skew: [skew, skew],
  });
  return {
    ...CLAPPING[part as 'leftFingers'],
    ...on(10, turn),
    keys: { 5: on(5, meets), 10: 'rest' },
  };
}

export const claps: Symbols = {
  Babyhappy_clap_001: {
    layers: layersOf(
      CLAPPING,
      NAMED,
      arms,
      {
        leftFingers: flat('leftFingers', 0.75, [14.5, -17.5], 148, 168),
        rightFingers: flat('rightFingers', 0.68, [2.7, -10.8], 152, 130),
      },
      acting({
        5: { ...head(0, -1.8, 3.4), body: { at: [-4.1, 41], scale: [1.172, 1.06] } },
        10: 'rest',
      }),
    ),
    scripts: { 0: dress, 1: dress },
  },
};
