/*
 * Plays the tasting of the sugarcane at the cane field as a chain of clips. An act ends by going
 * to the label of the next clip or by giving a cue, while a mood loops, either until something
 * else moves her on or for a counted number of passes. So the bite into the skin leads to the look
 * at Kirro, and the sad mood, after two passes, sends word to the farmer and looks at him. The arm
 * poses are shared constants, because a clip has to begin where the one before it left her hand
 * and the piece.
 */
import { act } from '../../../characters/act.ts';
import { mood } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { THINKING } from '../../../characters/pimbo/side/acts.ts';
import {
  HELD_CAMERA,
  ON_TUMMY,
  RUBBED,
  WITHOUT_CAMERA,
} from '../../../characters/pimbo/side/hungry.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import { stopHandle } from '../../../sound/handles.ts';
import { pulp } from '../sugarcane.ts';

/** Her near hand comes before her face. */
const front = ['nearForearm', 'nearHand'] as const;

/** The unpeeled piece stands in her fist: low before her, between her teeth, and just below them. */
const LOW = { to: [-14, 96], elbow: [32, 80], turn: 58 } as const;
/**
 * The hand is 30 higher than in LOW (66 against 96). While she gnaws only the turn changes, 92 to
 * 86 to 97 and back to 92, so the piece rocks between her teeth and the wrist stays in place.
 */
const BITING = { to: [-6, 66], elbow: [36, 78], turn: 92 } as const;
/**
 * The failed bite ends here on frame 38, and both moods after it stand here. The sad one sinks
 * from it by 10, from 82 to 92, at its peak.
 */
const AT_CHIN = { to: [-10, 82], elbow: [35, 79], turn: 78 } as const;

/** The piece, placed by where its middle is and how it slants when the clip begins. */
const piece = (child: string, at: readonly [number, number], turn: number) =>
  ({ front, things: [{ child, in: 'near', at, turn, scale: 1.2 }] }) as const;
/**
 * Fits a hand that begins in LOW. The failed bite begins there too, and gives its own drawing the
 * same place and slant.
 */
const PIECE_LOW = piece('Tween26', [-43, 83], 70);
/**
 * Goes with AT_CHIN: if that pose moves, this place and slant must move with it, or the piece no
 * longer sits in her fist.
 */
const PIECE_AT_CHIN = piece('Tween33', [-32.8, 59.9], 90);

/**
 * The fist goes along with the arm pose, so that a clip with a piece cannot begin with another
 * hand around it.
 */
const holding = <Arm>(near: Arm) => ({ near, nearHand: HAND.fist });

/**
 * No arm is named here, so it can be spread beside any pose of the near arm without undoing it.
 * Two acts end in this look, two moods stand in it, and the nod of the return visit starts from
 * it.
 */
const TO_KIRRO = { head: 7, body: { lean: 0.5 }, eyes: GAZE.right } as const;

/** A peeled bite between her fingers. */
const SUGAR_LOW = { to: [-8, 84], elbow: [36, 79], turn: 70 } as const;
/**
 * Her hand rises by 58, from 84 to 26, within five frames. Two frames later, still at her mouth,
 * it changes from the hand with the sugar to an empty fist, and so the bite is gone before the
 * hand comes down.
 */
const SUGAR_AT_MOUTH = { to: [-2, 26], elbow: [34, 72], turn: 122 } as const;

/** She is given a piece, wonders, bites into the skin, and at last gets hers peeled. */
export const tasting: Symbols = {
  Babystnd34_talkwithsugarcan: talk(PIMBO_SIDE, {
    frames: 55,
    voice: ['howShouldEatSND', 'howShouldEatSound'],
    ...PIECE_LOW,
    ducked: 5,
    there: 10,
    stands: { ...holding(LOW), eyes: GAZE.downLeft },
    eyes: GAZE.upLeft,
    gesture: { near: { to: [-12, 86], elbow: [34, 79], turn: 64 } },
    ends: [sends('man', 'showYou'), goes('lookAtMan')],
  }),
  Babystnd34_normalsugarcan: mood(PIMBO_SIDE, 'normal', {
    ...PIECE_LOW,
    beat: [11, 22],
    stands: { ...holding(LOW), eyes: GAZE.upLeft },
  }),
  Babystnd34normalcopy12: mood(PIMBO_SIDE, 'normal', { stands: { eyes: GAZE.upLeft } }),

  Babystnd34lookatkiryle: act(PIMBO_SIDE, {
    frames: 14,
    keys: {
      7: { head: [3, 7, 3], body: { height: 0.985 }, eyes: 'shut' },
      13: { ...TO_KIRRO, ease: 0.6 },
    },
    ends: goes('lookAtKirro2'),
  }),
  Babystnd34lookatkiryle_normal: mood(PIMBO_SIDE, 'normal', { beat: [11, 22], stands: TO_KIRRO }),

  Babystnd34normal_thinkfarm: act(PIMBO_SIDE, {
    ...THINKING,
    scripts: { 19: afterPasses(2, 'loopCnt', cues('pimboAskForSugarcane')) },
  }),

  /** The skin is too hard: she gnaws, tugs and gives up, and Kirro calls out. */
  Babystnd34_tryeatsugarcan: act(PIMBO_SIDE, {
    frames: 39,
    ...piece('Tween32', [-43, 83], 70),
    keys: {
      0: { ...holding(LOW), eyes: GAZE.downLeft },
      4: { mouth: LIPS.laugh, eyes: 'still' },
      9: { near: BITING, head: -3, ease: 0.6 },
      13: { near: { ...BITING, turn: 86 }, head: -5, eyes: 'squeezed', mouth: LIPS.scared },
      17: { near: { ...BITING, turn: 97 }, head: 0 },
      22: { near: BITING, head: -4, body: 'hold', eyes: GAZE.upLeft },
      23: { eyes: 'still' },
      30: { near: { to: [-12, 88], elbow: [34, 80], turn: 72 }, head: 2, eyes: 'shut' },
      32: { mouth: LIPS.smile },
      38: { ...TO_KIRRO, near: AT_CHIN, ease: 0.6 },
    },
    scripts: { 9: [plays('kirroNoSND', 'kirroNoSound'), sends('kirro4', 'no')] },
    ends: goes('lookAtKirroWithSugarcane'),
  }),
  Babystnd34_lookatkirrywithsughercan: mood(PIMBO_SIDE, 'normal', {
    ...PIECE_AT_CHIN,
    beat: [12, 25],
    stands: { ...holding(AT_CHIN), ...TO_KIRRO },
  }),
  Babystnd34_sadsugarcan: mood(PIMBO_SIDE, 'tense', {
    ...PIECE_AT_CHIN,
    beat: [9, 19],
    stands: holding(AT_CHIN),
    peak: { head: [-7, 6, -5], body: { height: 0.985 }, near: { ...AT_CHIN, to: [-12, 92] } },
    scripts: { 19: afterPasses(2, 'loopCnt2', [sends('man', 'ohDear'), goes('lookAtMan')]) },
  }),

  /** Four bites, each chewed with relish; then she says how juicy it is. */
  Babystnd34_eatsugarcantalk: act(PIMBO_SIDE, {
    frames: 102,
    front,
    keys: {
      0: { near: SUGAR_LOW, nearHand: HAND.sugar, eyes: GAZE.downLeft, mouth: LIPS.laugh },
      5: { near: SUGAR_AT_MOUTH, head: -3, eyes: 'shut', ease: 0.6 },
      7: { near: 'hold', nearHand: HAND.fist, mouth: LIPS.smile },
      11: { head: 2, eyes: { frame: 5 } },
      14: { near: SUGAR_LOW, mouth: LIPS.open },
      19: { head: 5, mouth: LIPS.smile },
      24: { mouth: LIPS.open },
      28: { mouth: LIPS.smile },
      31: { near: 'hold', head: 'rest', body: 'rest', far: 'rest' },
      35: { nearHand: HAND.spread },
      40: {
        head: 7,
        body: { height: 1.02 },
        near: { arm: -26, forearm: -58 },
        far: { arm: 22, forearm: 38, hand: 20 },
        eyes: GAZE.upLeft,
        mouth: 'talks',
        ease: 0.7,
      },
      41: { eyes: 'still' },
      [40 + framesOf('juicySound')]: { mouth: LIPS.joy },
      64: {
        all: 'hold',
        eyes: 'shut',
        mouth: LIPS.smile,
        nearHand: HAND.flat,
        farHand: HAND.flat,
      },
      70: { shows: WITHOUT_CAMERA },
      72: { ...ON_TUMMY, head: -4, body: 'rest' },
      80: { ...RUBBED, head: 4 },
      88: { ...ON_TUMMY, head: -3 },
      94: { far: 'hold', eyes: GAZE.ahead, mouth: LIPS.laugh, nearHand: HAND.resting },
      97: { farHand: HAND.restingFar, shows: { body: 'rest' } },
      101: 'rest',
    },
    things: [
      { ...pulp([-26, -2], 1.2), on: [11, 31] },
      {
        ...HELD_CAMERA,
        on: [70, 96],
        keys: { 70: { at: [-64, 22] }, 72: 'rest', 94: 'rest', 96: { at: [-64, 20] } },
      },
    ],
    scripts: {
      14: plays('eatSND', 'eatSound'),
      31: afterPasses(4, 'loopCnt', undefined, { leavesCount: true }),
      // Frame 31 keeps the bites repeating until the fourth pass, so this first frame beyond it
      // runs once, when the chewing is over, and not after each bite.
      32: (clip) => {
        // Each pass starts the chewing sound on frame 14. It is stopped here, eight frames before
        // her voice begins on frame 40, so that it does not run on under her words.
        stopHandle('eatSND');
        // The bubble is no child of this clip: the row for yummy in her container puts it there
        // under this name. Where there is no such bubble, the line does nothing.
        clip.container.find('bubble')?.playFrom('ani1');
      },
      40: plays('juicySND', 'juicySound'),
    },
    ends: cues('allLaugh'),
  }),

  /** On the return visit, to Kirro's idea. */
  Babystnd34normalok: act(PIMBO_SIDE, {
    frames: 39,
    keys: {
      0: TO_KIRRO,
      1: { eyes: 'still' },
      8: { head: 3, body: { height: 0.985 }, mouth: LIPS.round },
      12: { mouth: LIPS.joy },
      18: { head: 7, body: { height: 1.01 } },
      20: { mouth: LIPS.smile },
      27: { head: 3, body: { height: 0.99 } },
      38: 'rest',
    },
    scripts: { 8: plays('okSND', 'okSound') },
    ends: cues('finalClick'),
  }),
};
