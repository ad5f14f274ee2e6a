/*
 * Animates Pimbo at the sunflowers, from plucking one to turning hungry. The pluck ends in a cue,
 * and the three moods then keep the flower in her far hand. In the hungry part she rubs her tummy
 * for three passes, goes by label to the look over her shoulder, and that one ends in the cue to
 * ask for sugarcane. The parts constant is given to every clip, so that her head stays the same
 * drawing from one to the next.
 */
import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { HUNGRY, ON_AN_EMPTY_TUMMY, RUBBING } from '../../../characters/pimbo/side/hungry.ts';
import { lowersCamera } from '../../../characters/pimbo/side/looks.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, hides, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';

/** Here she stands as she is drawn. */
const parts = { head: { child: 'baby_face_new___000' } } as const;

/**
 * The pluck ends in this pose on frame 18 and the moods stand in it, so she passes from one to the
 * other without a jump.
 */
const HOLDS_IT_UP = { to: [-112, 80], turn: -16 } as const;

/**
 * In the pluck, frame 10 both puts the flower into her far hand and hides the one in the scene; on
 * different frames there would be two flowers or none. Where a shared act is spread, the keys
 * written after it replace its own of the same name whole.
 */
export const sunflower: Symbols = {
  Babystnd34_takesunfloor: act(PIMBO_SIDE, {
    frames: 19,
    parts,
    keys: {
      0: { eyes: GAZE.downLeft },
      1: { eyes: 'still' },
      9: {
        body: { lean: -11, height: 0.94 },
        head: -12,
        far: { to: [-158, 92], turn: 0 },
        near: { arm: -22, forearm: -8 },
        ease: 0.6,
      },
      10: { all: 'hold', farHand: HAND.sunflower, mouth: LIPS.joy },
      15: { body: { lean: 2 }, head: 4, far: { to: [-110, 70], turn: -10 }, eyes: GAZE.left },
      18: { all: 'rest', far: HOLDS_IT_UP },
    },
    scripts: { 10: [plays('pluckSND', 'pluckSound'), hides('sunflower')] },
    ends: cues('pimboAskToKeepSunflower'),
  }),
  ...moods(
    PIMBO_SIDE,
    {
      parts,
      stands: { far: HOLDS_IT_UP, farHand: HAND.sunflower },
      peak: { far: { to: [-113, 78], turn: -20 } },
    },
    {
      Babystnd34_takesunfloor_normal: ['normal', { beat: [14, 28] }],
      Babystnd34_takesunfloor_tense: 'tense',
      Babystnd34_takesunfloor_sobbing: 'sobbing',
    },
  ),
  Babystnd34_hungaryanimeflip: act(PIMBO_SIDE, {
    ...RUBBING,
    parts,
    scripts: { 14: afterPasses(3, 'loopCnt', goes('lookAtSugarcane')) },
  }),
  /** The cane field is behind her: she looks over her shoulder. */
  Babystnd34_lookatsugarcanflip: act(PIMBO_SIDE, {
    ...ON_AN_EMPTY_TUMMY,
    frames: 30,
    parts,
    keys: {
      0: HUNGRY,
      6: { body: { height: 0.975 }, head: -4, eyes: 'shut' },
      11: {
        body: { height: 1.01, lean: 3 },
        head: 10,
        eyes: GAZE.right,
        mouth: LIPS.round,
        ease: 0.7,
      },
      12: { eyes: 'still' },
      ...lowersCamera(29),
    },
    ends: cues('bothAskForSugarcane'),
  }),
  Babystnd34_hungarytalk: act(PIMBO_SIDE, {
    ...ON_AN_EMPTY_TUMMY,
    frames: 65,
    parts,
    keys: {
      0: HUNGRY,
      4: { head: -5, eyes: 'shut' },
      8: { head: 'rest', eyes: 'open' },
      11: { mouth: 'talks' },
      60: { mouth: 'rest' },
    },
    ends: [],
  }),
};
