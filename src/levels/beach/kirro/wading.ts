import { act } from '../../../characters/act.ts';
import { KIRRO, LIFTS_HER_HAND, LIPS } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { cues } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import { stepOn } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import { watches } from './looking-on.ts';

/** Her right hand stays in Pimbo's, however she sways. */
const HOLDS = { right: { to: [63, 46], turn: -20 } } as const;
const RAISED = { right: { arm: -12 } } as const;

/** Her lips leave out the breath with which they usually begin. */
export const SPEAKS_AT_ONCE = { mouth: { child: 'Kirsylipsing', mode: 'step', frame: 6 } } as const;

/** Down at the pebbles, on Pimbo's side. */
const PEERS = { eyes: 'Kirsyeyedown_03', mouth: LIPS.smiling, head: 8.5 } as const;

/** Hand in hand in the shallows. */
export const wading: Symbols = {
  ...moods(
    KIRRO,
    { stands: HOLDS },
    {
      Kirronormalwithcamhandhold: ['normal', { parts: watches('right') }],
      KirroHappyhandhold: [
        'laugh',
        { peak: { body: { height: 0.98 }, left: { arm: 12, forearm: 16 } } },
      ],
      Kirronormallookatpabless: [
        'normal',
        { beat: [14, 29], stands: PEERS, peak: { head: 3.5, body: { height: 1.012 } } },
      ],
      // No step of the story shows these three.
      Kirrosobhandhold: 'sobbing',
      Kirronormalhandhold: ['normal', { stands: { ...RAISED, eyes: 'Kirsyeyedown_02' } }],
      KirroHappyholdhand: ['laugh', { stands: RAISED }],
    },
  ),

  Kirrolookatpabless: act(KIRRO, {
    frames: 25,
    keys: {
      0: HOLDS,
      7: { head: -5.5, body: { height: 0.98 }, left: { arm: -2 }, eyes: 'shut' },
      15: { ...PEERS, body: 'rest', left: 'rest', ease: 1 },
    },
    ends: stepOn('kirro4'),
  }),

  /** "So many pebbles and shells!" She leans towards them: the stage ends beside her free hand. */
  Kirrotalkhandhold: talk(KIRRO, {
    frames: 65,
    voice: ['soManySND', 'soManySound'],
    heard: 7,
    blinks: false,
    eyes: PEERS.eyes,
    stands: { ...HOLDS, eyes: PEERS.eyes },
    gesture: { head: -6.5, body: { height: 1.025, lean: 2 }, ...LIFTS_HER_HAND },
    keys: { 0: { head: PEERS.head }, 7: SPEAKS_AT_ONCE },
    nods: [22, 42],
    ends: cues('laughPimbo'),
  }),
  /** No step of the story shows this one. */
  Kirro_talk_003: talk(KIRRO, { frames: 75, eyes: 'Kirsyeyeside_02', blinks: false }),
};
