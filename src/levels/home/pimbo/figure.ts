import type { Changes } from '../../../characters/figure.ts';
import { AT_HOME, by, headBy } from '../../../characters/pimbo/figure.ts';
import { BASKET } from '../../../characters/pimbo/places.ts';
import { TURNING_HEAD } from '../../../characters/pimbo/walk-moods.ts';
import type { Key } from '../../../stage/symbol.ts';

/** Her figure at home, the head on its neck. */
export const PIMBO = { ...AT_HOME, head: { ...AT_HOME.head, ...TURNING_HEAD } };

/** The basket hangs from her right hand, behind its fingers. */
const { rightFingers, leftHand, leftFingers, ...below } = PIMBO;
export const WITH_BASKET = {
  ...below,
  basket: { child: 'pembobasket', ...BASKET },
  rightFingers,
  leftHand,
  leftFingers,
};

export type Part = keyof typeof PIMBO;
export type Pose = Partial<Record<Part, Key>>;

/** Her clothes under the names by which `dress` finds them. */
export const NAMED: Changes<typeof PIMBO> = {
  leftLeg: { name: 'l1' },
  rightLeg: { name: 'l2' },
  rightFoot: { name: 'p2' },
  leftFoot: { name: 'p1' },
  leftArm: { name: 'a1' },
  rightArm: { name: 'a2' },
  body: { name: 'cloth' },
  head: { name: 'head' },
  rightHand: { name: 'b2' },
  leftHand: { name: 'b1' },
};

/** Parts of her that rise from their rest, each by some points. */
export const raised = (heights: Partial<Record<Part, number>>): Pose =>
  Object.fromEntries(
    Object.entries(heights).map(([part, height]) => [part, by(PIMBO[part as Part], 0, -height)]),
  );

/** As far as her chest moves when she breathes in. */
export const CHEST = raised({ leftArm: 1.1, rightArm: 1, body: 0.8 });

/** Both hands, as far as the sleeves. */
export const handsRaised = (height: number): Pose =>
  raised({ leftHand: height, leftFingers: height, rightHand: height, rightFingers: height });

/** Her head with all that is in her face, moved, and turned about the neck ... */
export const head = (x: number, y: number, turn = 0): Pose => headBy(PIMBO, x, y, turn);

/** ... or pressed together on it. */
export function pressed(y: number, height: number): Pose {
  const neck = PIMBO.head.at?.[1] ?? 0;
  const face = (['head', 'mouth', 'eyes'] as const).map((part): [Part, Key] => {
    const { at = [0, 0], scale = 1 } = PIMBO[part];
    const [across, along] = typeof scale === 'number' ? [scale, scale] : scale;
    const to = neck + y + (at[1] - neck) * height;
    return [part, { at: [at[0], to], skew: [0, 0], scale: [across, along * height] }];
  });
  return Object.fromEntries(face);
}

/** The same with her eyes shut, or open and blinking again. */
export const shut = (pose: Pose): Pose => withEyes(pose, { mode: 'held', frame: 7 });
export const open = (pose: Pose): Pose => withEyes(pose, { mode: 'free' });
const withEyes = (pose: Pose, eyes: Key): Pose => ({ ...pose, eyes: { ...pose.eyes, ...eyes } });

/**
 * What a clip does, pose by pose: for each part its keys. 'rest' takes all parts that move back to
 * where they began.
 */
export function acting(poses: Readonly<Record<number, Pose | 'rest'>>): Changes<typeof PIMBO> {
  const moving: Partial<Record<Part, Record<number, Key | 'rest'>>> = {};
  for (const [frame, pose] of Object.entries(poses)) {
    for (const part of Object.keys(pose === 'rest' ? moving : pose) as Part[]) {
      moving[part] = { ...moving[part], [frame]: pose === 'rest' ? pose : (pose[part] as Key) };
    }
  }
  return Object.fromEntries(
    Object.entries(moving).map(([part, { 0: start, ...keys }]) => [
      part,
      { ...(start as Key | undefined), keys },
    ]),
  );
}
