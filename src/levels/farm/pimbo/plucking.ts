import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { HAND, LIPS, OPEN_HAND, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { picture } from '../../../characters/pose-sheet.ts';
import { cues, hides, plays, stops } from '../../../characters/scripts.ts';
import type { Cue } from '../../../controller/cues.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Script } from '../../../stage/symbol.ts';

/**
 * She crouches, which the plants before her feet let her do by sinking. Her fist closes just where
 * the scene's flower grows, and from that frame on the flower is in the picture of her hand.
 */

const DOWN = 'Pimbo1Eyedownside';
const PLUCK = plays('pluckSND', 'pluckSound');

/** How far a hand is turned when its flower stands upright. */
const UPRIGHT = { leftOut: 77, leftIn: -53, rightIn: 57 } as const;

/** High enough to be clear of the flowers that still grow. */
const HOLDS_IT_UP = { to: [-102, 56], elbow: [-70, 80], turn: 78 } as const;

/** The iris and the daffodils grow at her left hand. */
const pluckingBeside = (flower: 'iris' | 'daffodils', cue: Cue) =>
  act(PIMBO_FRONT, {
    frames: 19,
    keys: {
      0: { eyes: 'Pimbo1Eyedownside_butterfly' },
      1: { eyes: 'still' },
      2: { leftHand: OPEN_HAND },
      7: {
        whole: [0, 34],
        body: { height: 0.92, lean: -3 },
        head: -8,
        left: { to: [-92, 132], turn: UPRIGHT.leftOut },
        right: { arm: -14, forearm: -12 },
        ease: 0.7,
      },
      8: { all: 'hold', leftHand: { frame: HAND[flower], palm: true } },
      10: { eyes: 'shut' },
      13: {
        whole: [0, 0],
        body: { height: 1.012, lean: 1.5 },
        head: 4,
        left: { to: [-100, 48], elbow: [-70, 76], turn: 72 },
        eyes: 'still',
        mouth: LIPS.joy,
      },
      18: { all: 'rest', left: HOLDS_IT_UP },
    },
    scripts: { 8: [PLUCK, hides(flower)] },
    ends: cues(cue),
  });

const showsWhatShePlucked: Script = (clip) => {
  const plucked = [state._f1, state._f2, state._f3].lastIndexOf(true);
  if (plucked >= 0) clip.find('flower')?.goTo(plucked);
};

export const plucking: Symbols = {
  Baby_normal_colutfloor: pluckingBeside('iris', 'pimboAskToKeepIris'),
  Baby_normal_colutfloor_01: pluckingBeside('daffodils', 'pimboAskToKeepDaffodils'),
  /** The tulip grows on her other side: she passes it from hand to hand. */
  Baby_normal_colutfloor_02: act(PIMBO_FRONT, {
    frames: 43,
    keys: {
      0: { eyes: DOWN },
      1: { eyes: 'still' },
      8: {
        whole: [0, 22],
        body: { height: 0.95, lean: 7 },
        head: 7.7,
        right: { to: [132, 118], turn: -10 },
        rightHand: HAND.open,
        eyes: { child: 'Pimbo1Eyedownside_02', frame: 0 },
      },
      12: {
        whole: [0, 34],
        body: { height: 0.93, lean: 8 },
        head: 11,
        right: { to: [100, 130], turn: UPRIGHT.rightIn },
        left: { arm: 24, forearm: 20 },
        ease: 0.6,
      },
      13: { all: 'hold', rightHand: HAND.tulip },
      18: { whole: [0, 20], right: { to: [88, 112], turn: 70 }, mouth: LIPS.joy },
      26: { whole: [0, 0], left: 'rest', eyes: DOWN },
      32: {
        body: 'rest',
        head: [0, 4, 0],
        right: { to: [6, 104], turn: UPRIGHT.rightIn },
        left: { to: [-22, 108], turn: UPRIGHT.leftIn },
        ease: 0.6,
      },
      34: {
        all: 'hold',
        left: { to: [-17, 104], turn: UPRIGHT.leftIn },
        leftHand: HAND.tulip,
        rightHand: HAND.resting,
      },
      // Her forearm swings round towards us, so from here on the hand is seen from its other side.
      37: { left: { to: [-62, 98], elbow: [-66, 86], turn: UPRIGHT.leftIn } },
      38: {
        left: { to: [-68, 97], elbow: [-66, 86], turn: UPRIGHT.leftOut },
        leftHand: { frame: HAND.tulip, palm: true },
      },
      42: { all: 'rest', left: HOLDS_IT_UP, ease: 0.5 },
    },
    scripts: { 8: PLUCK, 13: hides('tulip') },
    ends: cues('pimboAskToKeepTulip'),
  }),

  ...moods(
    PIMBO_FRONT,
    {
      parts: {
        leftHand: { child: 'c_finger_flower', name: 'flower', mode: 'free' },
        leftArm: { name: 'a1' },
        rightArm: { name: 'a2' },
      },
      stands: { left: HOLDS_IT_UP, leftHand: { palm: true } },
      peak: { left: { ...HOLDS_IT_UP, to: [-102, 53], turn: 82 } },
      scripts: { 0: showsWhatShePlucked },
    },
    {
      Baby_normal_flowercopy: 'normal',
      Baby_tense_cam_flowre: 'tense',
      Baby_sobing_cam_flower: 'sobbing',
    },
  ),
  /** Her fist with the iris, the daffodils or the tulip. */
  c_finger_flower: {
    frames: 17,
    layers: [picture('_426a', 0), picture('_435a', 1), picture('_436a', [2, 16])],
    scripts: { 0: stops },
  },
};
