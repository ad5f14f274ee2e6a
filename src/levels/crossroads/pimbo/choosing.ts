import { act } from '../../../characters/act.ts';
import {
  HAND,
  LIPS,
  OPEN_HAND,
  PIMBO_FRONT_WITH_BASKET,
} from '../../../characters/pimbo/front/rig.ts';
import { atTheSignpost } from '../../../characters/pimbo/front/signpost-talks.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import { set } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';

/** Her open hand shows a sign: the farm's is level with her head, the forest's down by the path. */
const TO_THE_FARM = { arm: 68, forearm: 46, hand: 14 };
const TO_THE_FOREST = { arm: 26, forearm: 16, hand: 22 };

/** She speaks to the player, and looks out of the picture. */
const TO_US = { eyes: 'open' } as const;

const HAND_UP = { left: { arm: 102, forearm: 48 }, ease: 0.6 };

export const choosing: Symbols = {
  Baby_talkl_withbasketfarmorforest: atTheSignpost({
    ...TO_US,
    frames: 63,
    voice: ['farmOrForestSND', 'farmOrForestSound'],
    gesture: { left: TO_THE_FARM },
    keys: { 32: { left: 'hold' }, 40: { left: TO_THE_FOREST, ease: 0.6 } },
    ends: cues('bothShake'),
  }),
  Baby_talkl_withbasketgotoforest: atTheSignpost({
    ...TO_US,
    frames: 63,
    voice: ['visitTheForestSND', 'visitTheForestSound'],
    gesture: { left: TO_THE_FOREST },
    ends: [goes('normal'), set({ isForestScreen: true })],
  }),
  Baby_talkl_withbasketgotofarm: atTheSignpost({
    ...TO_US,
    frames: 65,
    voice: ['visitTheFarmSND', 'visitTheFarmSound'],
    gesture: { left: TO_THE_FARM },
    ends: [goes('normal'), set({ isFarmScreen: true })],
  }),
  /** The leaves are off the sign: she ducks, and throws her free hand up twice. */
  Baby_hurryanimewithbasketcopy: act(PIMBO_FRONT_WITH_BASKET, {
    frames: 40,
    labels: { ani1: 13 },
    keys: {
      0: { leftHand: OPEN_HAND },
      7: {
        head: [2, 4.7, 3.5],
        body: { height: 0.985 },
        left: { arm: 34, forearm: 120 },
        leftHand: { frame: HAND.spread, palm: true },
        mouth: LIPS.joy,
      },
      13: { ...HAND_UP, head: [0, -5.7, 0.5], body: { height: 1.02 }, right: { reach: 0.94 } },
      22: { left: { arm: 52, forearm: 98 } },
      30: { ...HAND_UP, all: 'hold' },
      37: { leftHand: 'rest' },
      39: 'rest',
    },
    scripts: { 7: plays('hurraySND', 'hurraySound') },
    ends: [sends('kirro2', 'lookAtPimbo'), goes('thereIsLake')],
  }),
};
