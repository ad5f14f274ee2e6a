import type { Changes } from '../../../characters/figure.ts';
import { AT_HOME, by, headBy } from '../../../characters/pimbo/figure.ts';
import { TURNING_HEAD } from '../../../characters/pimbo/walk-moods.ts';
import type { Key } from '../../../stage/symbol.ts';

/** Her figure at home, the head on its neck. */
export const PIMBO = { ...AT_HOME, head: { ...AT_HOME.head, ...TURNING_HEAD } };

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

/** Both hands, as far as the sleeves. */
export const handsRaised = (height: number): Pose =>
  raised({ leftHand: height, leftFingers: height, rightHand: height, rightFingers: height });

/** Her head with all that is in her face, moved and turned about the neck. */
export const head = (x: number, y: number, turn = 0): Pose => headBy(PIMBO, x, y, turn);

/** What a clip shows on its key frames, turned round: for each part its keys. */
export function acting(poses: Readonly<Record<number, Pose | 'rest'>>): Changes<typeof PIMBO> {
  const keys: Partial<Record<Part, Record<number, Key | 'rest'>>> = {};
  const parts = new Set(Object.values(poses).flatMap((pose) => Object.keys(pose) as Part[]));
  return keys;
}
