import type { Symbols } from '../../../library/library.ts';
import type { Script, SymbolData } from '../../../stage/symbol.ts';
import { act } from '../../act.ts';
import { afterPasses } from '../../passes.ts';
import { talk } from '../../talk.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from './rig.ts';

/** In the three-quarter view she speaks, cheers and thinks; each ends by itself. */

const HANDS_UP = { near: { arm: -42, forearm: -140 }, far: { arm: 44, forearm: 92, hand: 20 } };

/** Both hands are thrown up beside her head, once in 13 frames. */
export const cheering = (head: string, end: Script, rig = PIMBO_SIDE): SymbolData =>
  act(rig, {
    frames: 13,
    parts: { head: { child: head } },
    front: ['farForearm', 'farHand', 'nearForearm', 'nearHand'],
    keys: {
      0: { ...HANDS_UP, mouth: LIPS.laugh, nearHand: HAND.spread, farHand: HAND.spread },
      6: {
        head: [6, -9, 5.4],
        body: { height: 1.05 },
        near: { arm: -82, forearm: -78 },
        far: { arm: 92, forearm: 16, hand: 24 },
        ease: 0.6,
      },
      12: { ...HANDS_UP, all: 'rest', ease: -0.6 },
    },
    scripts: { 12: end },
  });

/** Where there is no craft to look at, she just stands again. */
export const lookAtCraft = afterPasses(
  3,
  'loopCnt',
  ({ container }) => container.goTo(container.hasLabel('lookAtCraft') ? 'lookAtCraft' : 'normal'),
  { leavesCount: true },
);

/** Her finger is at her chin. */
export const PONDERING = {
  head: [13.1, -0.3, 10.5],
  near: { to: [30, 34], elbow: [52, 76], turn: 138 },
  nearHand: HAND.atChin,
  eyes: GAZE.left,
} as const;

/** One pass of thinking: finger and head rock once. */
export const THINKING = {
  frames: 20,
  front: ['nearForearm', 'nearHand'],
  keys: {
    0: PONDERING,
    9: { head: [4.3, -2.2, 5], near: { to: [36, 35], elbow: [53, 76], turn: 158 } },
    19: PONDERING,
  },
} as const;

export const sideActs: Symbols = {
  Babystnd34TALK_001: talk(PIMBO_SIDE, { frames: 59, speaks: 30, ends: [] }),
  Babystnd34hurryanime: cheering('baby_face_newcopygfggfgfg', lookAtCraft),
  Babystnd34hurryanime_flip: cheering('baby_face_new___000', lookAtCraft),
  Babystnd34normal_think: act(PIMBO_SIDE, {
    ...THINKING,
    things: [{ child: 'thinkbubble', at: [-218.9, -166.9] }],
    ends: [],
  }),
};
