/*
 * Builds her clapping clips from two sets of parts, one for what she wears at home and one for the
 * walking outfit. Head, face and hands are the same group in both and come after the arms and the
 * body, so the hands stay in front.
 */
import { clap, flatHand } from '../../../characters/pimbo/front/clap.ts';
import { ON_THE_WALK, turnedOver } from '../../../characters/pimbo/front/figure.ts';
import { DRESSED } from '../../../characters/pimbo/front/outfit.ts';
import { letsPressesThrough } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { PARTS } from './figure.ts';

const { head, mouth, eyes, leftHand, rightHand, ...below } = PARTS;
/**
 * In the second clip the head is given again after this group; it keeps its place in the order and
 * changes only its picture and frame.
 */
const ABOVE = { head, mouth: { ...mouth, child: 'Babymouth01' }, eyes, leftHand, rightHand };

export const claps: Symbols = {
  Babyhappy_clap_001: clap(
    { ...below, ...ABOVE },
    {
      peak: { head: [0, -1.8, 3.4] },
      parts: {
        ...DRESSED.parts,
        body: { name: 'cloth', keys: { 5: { scale: [1.172, 1.06] }, 10: 'rest' } },
        rightHand: flatHand('right', 1, 0.68, [2.7, -10.8]),
      },
      scripts: DRESSED.scripts,
    },
  ),
  /** In the walking outfit; the story does not come to it. */
  Babyhappy_clap_2nddress: clap(
    {
      rightArm: ON_THE_WALK.rightArm,
      leftArm: ON_THE_WALK.leftArm,
      body: { child: 'Tween6', at: [1, 129.7] },
      leftForearm: { ...turnedOver(ON_THE_WALK.leftForearm), frame: 1 },
      rightForearm: { ...turnedOver(ON_THE_WALK.rightForearm), frame: 1 },
      ...ABOVE,
      head: { ...head, child: 'Babyface1', frame: 6 },
    },
    { scripts: { 0: letsPressesThrough } },
  ),
};
