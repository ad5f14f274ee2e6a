import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { DRESSED, dress } from '../../../characters/pimbo/front/outfit.ts';
import { HAND, LIPS } from '../../../characters/pimbo/front/rig.ts';
import { goes, growsHappy, plays } from '../../../characters/scripts.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import { PIMBO } from './figure.ts';

const CAMERA = { child: 'camera_frientware', ...mirrored } as const;

const hands = (hand: number) => ({ leftHand: hand, rightHand: hand });

export const wearsCamera: Symbols = {
  /** She lifts her camera by its strap, ducks through, and lets it slide down to her chest. */
  Baby_cam_ware_: act(PIMBO, {
    frames: 35,
    parts: {
      ...DRESSED.parts,
      body: { name: 'cloth', keys: { 10: { scale: [1.172, 1.07] }, 33: {}, 34: 'rest' } },
      head: { frame: 13 },
      leftForearm: {},
      rightForearm: {},
    },
    keys: {
      0: { ...bothArms({ forearm: -156, hand: 12 }), ...hands(HAND.open) },
      10: { head: [0, 14, 2.2], ...bothArms({ arm: 50, forearm: -178, hand: 30, by: [15, -6] }) },
      14: { all: 'hold', head: [0, 37, 2.2], eyes: { frame: 4 } },
      19: hands(HAND.bent),
      24: { head: [0, 12, 0], ...bothArms({ arm: 12, forearm: -120 }), eyes: 'open' },
      // From here on her hair is what she wears.
      25: { ...hands(HAND.resting), shows: { head: { mode: 'free' } } },
      34: { all: 'rest', mouth: LIPS.joy },
    },
    things: [
      { ...CAMERA, at: [12.4, 72], on: [0, 14], keys: { 10: { at: [12.4, 25.7] } } },
      {
        child: 'BELT1',
        under: 'rightHand',
        at: [-36, 34.6],
        on: [0, 14],
        keys: { 10: { at: [-36, -13.9] } },
      },
      // Round her neck, it slides down behind her chin.
      {
        ...CAMERA,
        over: 'body',
        at: [12.4, 27.9],
        on: [15, 24],
        keys: { 15: {}, 24: { at: [12.4, 66.3] } },
      },
    ],
    scripts: {
      0: dress,
      25: (clip) => {
        state.CCAMERA = true;
        state.SHIRT = false;
        clip.find('cloth')?.goTo('camera');
        for (const arm of ['a1', 'a2']) clip.find(arm)?.goTo('shirt');
      },
    },
    ends: [growsHappy, plays('laughSND', 'laughSound', true), goes('laugh2')],
  }),
};
