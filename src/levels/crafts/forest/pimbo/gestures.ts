import { act } from '../../../../characters/act.ts';
import { mood } from '../../../../characters/mood.ts';
import { afterPasses } from '../../../../characters/passes.ts';
import { cheering, lookAtCraft, THINKING } from '../../../../characters/pimbo/side/acts.ts';
import { GAZE, HAND, LIPS } from '../../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, sends } from '../../../../characters/scripts.ts';
import { talk } from '../../../../characters/talk.ts';
import type { Symbols } from '../../../../library/library.ts';
import { PIMBO_AT_TABLE } from '../../shared/figures.ts';

/** She has an idea, tells it, and in the end admires Kirro's. */
export const gestures: Symbols = {
  Babystnd34normal_thinkcraftforest: act(PIMBO_AT_TABLE, {
    ...THINKING,
    things: [{ child: 'thinkbubble', at: [-198, -192.1] }],
    scripts: { 19: afterPasses(2, 'loopCnt', goes('iWill')) },
  }),
  Babystnd34TALK_001makepine: talk(PIMBO_AT_TABLE, {
    frames: 80,
    voice: ['makeCraftUsingPineSND', 'makeCraftUsingPineSound'],
    gesture: { farHand: HAND.speaking },
    nods: [30, 54],
    ends: [sends('kirro1', 'think'), goes('normal')],
  }),
  pimboAtTableCheers: cheering('baby_face_newcopygfggfgfg', lookAtCraft, PIMBO_AT_TABLE),
  Babystnd34normalcopy11: mood(PIMBO_AT_TABLE, 'normal', { stands: { eyes: GAZE.upLeft } }),
  Babystnd34lookatkiryle_1: act(PIMBO_AT_TABLE, {
    frames: 12,
    keys: {
      5: { head: [4.9, 4.1, 3.5], body: { height: 0.98 }, eyes: 'shut' },
      11: { head: [10.2, 1.6, 6.7], body: 'rest', eyes: GAZE.downLeft },
    },
    ends: goes('lookAtCraft'),
  }),
  /** With her near hand: the far one would be behind the owl. */
  Babystnd34thumbsup: act(PIMBO_AT_TABLE, {
    frames: 30,
    front: ['nearForearm', 'nearHand'],
    keys: {
      0: { eyes: GAZE.upLeft },
      3: { nearHand: HAND.thumbUp },
      7: {
        head: [5.5, 9, 3],
        body: { height: 0.97 },
        near: { to: [30, 80], elbow: [62, 76], turn: 70 },
        eyes: 'shut',
      },
      12: { eyes: GAZE.upLeft, mouth: LIPS.round },
      15: { near: { to: [14, 60], elbow: [54, 78], turn: 88 }, mouth: LIPS.open, ease: 0.8 },
      19: {
        head: -4,
        body: { lean: -1.5 },
        near: { to: [12, 67], elbow: [54, 79], turn: 78 },
        mouth: LIPS.joy,
        ease: 0.5,
      },
    },
    scripts: { 12: plays('superbSND', 'superbSound') },
    ends: cues('endTheLevel'),
  }),
};
