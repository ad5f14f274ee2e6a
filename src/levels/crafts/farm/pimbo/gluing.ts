/*
 * Builds the clip in which Pimbo drops glue on the four spots of the blank card. `DROPS` drives
 * both sides of it: her arm with the bottle, and the spots that appear on the card. At the end it
 * raises the cue for Kirro to be asked for the first photo.
 */
import { pointOf } from '../../../../characters/geometry.ts';
import { staring } from '../../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS } from '../../../../characters/pimbo/side/rig.ts';
import { cues, sends } from '../../../../characters/scripts.ts';
import type { Symbols } from '../../../../library/library.ts';
import { gluing, overlaid } from '../../../shared/handiwork.ts';
import { bottleIn, FALLS } from '../../shared/bottle.ts';
import { CARD, GLUED, middleOf } from '../card.ts';
import { card, HOLDS_THE_CARD, over, working } from './at-work.ts';

/**
 * The order has to be that of `GLUED`, since `glueOnCard` adds its spots in the same one.
 */
const DROPS = GLUED.map((stage, i) => {
  const spot = pointOf(card, middleOf(stage));
  // The nearer the spot, the more the bottle points back at her.
  const turn = 24 - (spot[0] + 60) * 0.5;
  // The drops begin on frames 10, 22, 34 and 47; rounding down keeps them whole frames.
  return { first: Math.floor(10 + 12.4 * i), spot, turn, stands: over(spot, -6) };
});

const glue = gluing(bottleIn('far'), DROPS);

/**
 * A spot appears when its drop has fallen, `FALLS` frames after it began. The third drop sets
 * frame 3 of `glueOnCard`, which shows three spots.
 */
const spots = Object.fromEntries(DROPS.map(({ first }, i) => [first + FALLS, { frame: i + 1 }]));

/** A drop of glue for each photo, where that will lie. Kirro turns to watch. */
export const gluingTheCard: Symbols = {
  Babystnd34normal_glou_: working(
    3,
    [
      { ...card, frame: CARD.blank },
      { ...card, child: 'glueOnCard', frame: 0, keys: spots },
    ],
    {
      frames: 64,
      keys: overlaid(glue.keys, {
        0: { far: { to: [-88, 62], turn: 84 }, farHand: HAND.glue },
        3: { far: { to: [-94, 58], turn: 76 }, eyes: staring(GAZE.down) },
        9: { ...HOLDS_THE_CARD, ease: 0.6 },
        54: { near: 'hold', mouth: LIPS.joy },
      }),
      things: glue.things,
      putsAway: 'far',
      scripts: { 1: sends('kirro1', 'lookAtPimbo') },
      ends: cues('kirroAskForButterflyEggPhoto'),
    },
  ),
};
