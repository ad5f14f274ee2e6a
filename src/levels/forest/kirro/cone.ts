import { act } from '../../../characters/act.ts';
import { HAND, KIRRO, LIPS } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { goes, plays, reveals, sends } from '../../../characters/scripts.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Script } from '../../../stage/symbol.ts';

/** She holds the cone up before her, or the pine's boughs would hide it. */
export const WITH_CONE = {
  right: { to: [17, -4], elbow: [45, 9], turn: 74 },
  rightHand: HAND.pine,
} as const;

const HOLDS = {
  head: -7,
  body: { lean: -2, height: 0.985 },
  right: { to: [33, 52], turn: 38 },
  left: { arm: 6, forearm: 6 },
} as const;
const PULLS = {
  head: -12,
  body: { lean: -5, height: 0.975 },
  right: { to: [27, 48], turn: 30 },
  left: { arm: 14, forearm: 16 },
} as const;

const [HELD, PULLED] = [{ turn: -0.4 }, { turn: -1.4 }];

/** The cone holds fast until Pimbo has been carried to the maple. */
const tugsAgain: Script = (clip) => clip.playFrom(state.canBreak ? 'ani2' : 'ani1');

/** How she gets her pine cone, and how she waits with it. */
export const cone: Symbols = {
  Kirronormal_pickuppines: act(KIRRO, {
    frames: 54,
    labels: { ani1: 18, ani2: 39 },
    keys: {
      5: { body: { height: 0.975 }, eyes: 'shut' },
      8: { head: -8, left: { arm: 9 }, right: { arm: -9 }, eyes: 'Kirsyeyedown_03' },
      13: { ...HOLDS, rightHand: HAND.pine, eyes: 'still' },
      18: PULLS,
      23: HOLDS,
      26: { eyes: 'shut' },
      28: PULLS,
      31: { eyes: 'still' },
      33: HOLDS,
      38: PULLS,
      // It comes off, and she nearly loses her balance.
      42: {
        head: -5,
        body: { lean: -6.5 },
        right: { to: [8, 8], elbow: [34, 8], turn: 60 },
        left: { arm: 24, forearm: 40 },
        mouth: LIPS.smiling,
        ease: 1,
      },
      52: { all: 'rest', ...WITH_CONE, eyes: 'Kirsyeye', ease: 0.5 },
    },
    things: [
      // The scene's own tree is hidden meanwhile; this one lies exactly where it stood.
      {
        child: 'pinetreestep',
        frame: 0,
        over: 'dress',
        at: [93.4, 194.5],
        scale: 0.8763,
        pivot: [215.2, 215.3],
        keys: {
          12: {},
          13: { ...HELD, frame: 1 },
          18: PULLED,
          23: HELD,
          28: PULLED,
          33: HELD,
          38: PULLED,
          41: { turn: 1.1 },
          45: { turn: -0.6 },
          49: { turn: 0.25 },
          52: { turn: 0 },
        },
      },
    ],
    scripts: { 38: tugsAgain, 39: plays('pluckSND', 'pluckSound') },
    ends: [sends('pineTree', 2), reveals('pineTree'), goes('bugEnter')],
  }),

  ...moods(
    KIRRO,
    { stands: WITH_CONE },
    {
      Kirronormal_withpine: 'normal',
      Kirrotense_withcam_1copy: 'tense',
      Kirrosobcopy2: 'sobbing',
      KirroHappywithpine: 'laugh',
      Kirronormal_lookfarmarcopy2: ['normal', { stands: { eyes: 'Kirsyeyeside' } }],
      Kirronormal_withpine1: ['normal', { stands: { eyes: 'Kirsyeyeup' } }],
      /** The ladybird has settled on the thistle. */
      Kirrolookbugandsmile: [
        'normal',
        {
          beat: [7, 14],
          stands: { head: -5.5, eyes: 'Kirsyeyedown', mouth: LIPS.smiling },
          peak: { head: -6.3 },
        },
      ],
    },
  ),
};
