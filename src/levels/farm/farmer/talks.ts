import { poppers } from '../../../captions/popper.ts';
import { act } from '../../../characters/act.ts';
import { FARMER, HAND, KNIFE_DOWN, LIPS } from '../../../characters/farmer/rig.ts';
import { cues, goes } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** His open hand shows the box, and is laid on his own chest. */
const TO_THE_BOX = { arm: 18, forearm: 22, hand: 16 } as const;
const HIMSELF = { to: [8, 6], elbow: [38, 12], turn: 112 } as const;

/** The stalk that he was cutting stays upright while it fades, clear of Pimbo's face. */
const STILL_UP = { to: [-70, 24], turn: 80 } as const;

export const talks: Symbols = {
  /** He notices Pimbo tugging at his cane. */
  farmer_lookat_: act(FARMER, {
    frames: 11,
    keys: {
      0: { mouth: LIPS.ajar, left: STILL_UP, right: KNIFE_DOWN },
      5: {
        head: -4.2,
        body: { height: 0.98 },
        left: 'hold',
        eyes: 'shut',
      },
      10: { all: 'rest', right: KNIFE_DOWN, head: 8.7, eyes: 'open', ease: 1 },
    },
    ends: goes('wait'),
  }),
  /** "Wait!" with his hand up; then he offers what is in the box. */
  farmer_talk_01: talk(FARMER, {
    frames: 80,
    voice: ['waitIGiveYouSND', 'waitIGiveYouSound'],
    stands: { right: KNIFE_DOWN },
    gesture: { left: { arm: 34, forearm: 112, hand: 26 }, ease: 0.7 },
    keys: {
      0: { head: 8.7 },
      12: { left: { arm: 32, forearm: 124, hand: 28 } },
      22: { left: { arm: 34, forearm: 112, hand: 26 } },
      38: { left: TO_THE_BOX, ease: 0.6 },
    },
    nods: [14, 40, 58],
    ends: cues('manAskForSugarcane'),
  }),
  farmer_talk_01copy: talk(FARMER, {
    frames: 51,
    voice: ['letMeShowYouSND', 'letMeShowYouSound'],
    stands: { right: KNIFE_DOWN },
    keys: { 18: { left: 'hold' }, 30: { left: { arm: 22, forearm: 68, hand: 18 }, ease: 0.6 } },
    nods: [16, 36],
    ends: cues('manAskForSugarcane2'),
  }),
  /** He will peel it for her: he means himself, then her, and nods to cheer her up. */
  farmer_talk_02: talk(FARMER, {
    frames: 115,
    voice: ['letMePeelSND', 'letMePeelSound'],
    heard: 11,
    stands: { rightHand: HAND.empty },
    gesture: { left: TO_THE_BOX },
    keys: {
      14: { right: HIMSELF, ease: 0.6 },
      44: { right: 'hold', left: 'hold', head: 'hold' },
      60: { right: { arm: -8 }, left: { arm: 24, forearm: 56, hand: 16 }, head: -8, ease: 0.6 },
    },
    nods: [20, 64, 84, 97],
    ends: cues('manAskForLeaf'),
  }),
  ...poppers('texb_3rdlevel', {
    farmar_text_3rdlevel: { line: 0, frames: 85, wait: 4, at: [-50.4, 46] },
    farmar_text_3rdlevel_02: { line: 1, frames: 66, scale: 0.9 },
    farmar_text_3rdlevel_03: { line: 2, frames: 115, wait: 4, scale: 0.94, at: [-45.1, 29.5] },
  }),
};
