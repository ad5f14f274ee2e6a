import { act } from '../../../characters/act.ts';
import { HAND, KIRRO } from '../../../characters/kirro/rig.ts';
import { GAZE, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import { SPEAKS_AT_ONCE } from './wading.ts';

/** Where Pimbo stands after her fright, as Kirro's clip sees it. */
const PIMBO_AT = { at: [-121, -16.7], scale: 0.639, ...mirrored } as const;

const withPimbo = {
  frames: 58,
  eyes: 'Kirsyeyeside',
  blinks: 'before',
  gesture: {
    head: 7,
    body: { lean: 2 },
    left: { to: [-94, 6], turn: 80 },
    // The other hand shows the turtle.
    right: { arm: -12, forearm: -32, hand: -12 },
    rightHand: HAND.open,
  },
  backdrop: [{ child: 'shadoqw', at: [-119, 137], scale: [1, 1.2] }],
  things: [{ child: 'pimboIsComforted', mode: 'step', frame: 0, ...PIMBO_AT, under: 'dress' }],
} as const;

/** Kirro puts an arm round Pimbo, whom her clip draws too. */
export const comfort: Symbols = {
  /** "It's a turtle!" */
  Kirronormal_withbasket_02scared: talk(KIRRO, {
    ...withPimbo,
    voice: ['itIsTurtleSND', 'itIsTurtleSound'],
    heard: 6,
    there: 6,
    keys: { 6: SPEAKS_AT_ONCE },
    nods: [16, 30],
    ends: cues('bothAskForTurtle'),
  }),
  /** She huddles up, listens, and smiles again. */
  pimboIsComforted: act(PIMBO_SIDE, {
    frames: 58,
    keys: {
      0: { eyes: GAZE.tense, mouth: LIPS.sad },
      8: { head: 5, body: { lean: 2, height: 0.985 }, ease: 1 },
      22: { eyes: GAZE.ahead, mouth: LIPS.round },
      26: 'hold',
      32: { head: 8, body: { lean: 2.5, height: 1.01 } },
      36: { mouth: LIPS.laugh },
      50: { all: 'hold', mouth: LIPS.smile },
      57: 'rest',
    },
  }),
  /** No step of the story shows this one. */
  Kirronormal_withbasket_02copy3: talk(KIRRO, { ...withPimbo, frames: 65 }),
};
