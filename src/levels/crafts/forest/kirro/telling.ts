import { poppers } from '../../../../captions/popper.ts';
import { act } from '../../../../characters/act.ts';
import { HAND, LIPS } from '../../../../characters/kirro/rig.ts';
import { moods } from '../../../../characters/mood.ts';
import { afterPasses } from '../../../../characters/passes.ts';
import { cues, goes, sends } from '../../../../characters/scripts.ts';
import { talk } from '../../../../characters/talk.ts';
import type { Symbols } from '../../../../library/library.ts';
import { KIRRO_AT_TABLE } from '../../shared/figures.ts';
import { table } from './container.ts';

const PONDERS = { head: 5, right: { to: [27, -24], elbow: [42, 10], turn: 150 } } as const;

/** She holds it by the foot of its twig, up between herself and Pimbo. */
const HOLDS = {
  left: { to: [-76, 8], elbow: [-40, 12], turn: 100 },
  leftHand: HAND.craft,
  right: 'rest',
} as const;
const CRAFT = {
  child: 'forestcraftkir',
  at: [-91, -27],
  scale: 1.229,
  turn: -60,
  in: 'left',
} as const;

/** Held out to Pimbo, it rocks as if it flew. */
const flutter = (y: number, turn: number) =>
  ({ left: { to: [-94, y], elbow: [-59, 1], turn }, ease: 0.4 }) as const;

/** She tells what she will make, and shows it when it is made. */
export const telling: Symbols = {
  Kirrothinkingcraftforest: act(KIRRO_AT_TABLE, {
    frames: 20,
    keys: {
      0: { ...PONDERS, rightHand: HAND.atChin, eyes: 'Kirsyeyeside' },
      9: { head: 8.5, right: { ...PONDERS.right, turn: 162 } },
      19: PONDERS,
    },
    things: [{ child: 'thinkbubblecopy2', at: [-119.4, -120.1], scale: 0.596 }],
    scripts: { 19: afterPasses(2, 'loopCnt', goes('iWill')) },
  }),
  Kirro_talkmakeacraft: talk(KIRRO_AT_TABLE, {
    frames: 70,
    voice: ['willMakeButterflyCraftSND', 'willMakeButterflyCraftSound'],
    gesture: { right: { to: [14, -2], elbow: [44, 10], turn: 112 } },
    nods: [26, 48],
    ends: cues('pimboAskForPine'),
  }),

  Kirronormalshowcrafttopimbo: talk(KIRRO_AT_TABLE, {
    frames: 130,
    voice: ['colorfulButterflySND', 'colorfulButterflySound'],
    heard: 8,
    there: 8,
    back: 121,
    eyes: 'Kirsyeyeside',
    stands: { ...HOLDS, mouth: LIPS.smiling },
    gesture: { head: -4.6, body: { bow: -3.2 }, ...flutter(-12, 106) },
    keys: {
      26: flutter(-19, 114),
      44: flutter(-10, 98),
      62: flutter(-19, 114),
      80: flutter(-10, 98),
      100: flutter(-16, 108),
    },
    nods: [30, 66, 100],
    backdrop: [table],
    things: [CRAFT],
    scripts: { 8: sends('pimbo1', 'lookAtKirroNormal') },
    ends: [sends('pimbo1', 'thumbsup'), goes('normalWithCraft')],
  }),
  ...moods(
    KIRRO_AT_TABLE,
    { stands: HOLDS, things: [CRAFT] },
    {
      Kirronormalwithcraft: [
        'normal',
        { beat: [14, 28], stands: { eyes: 'Kirsyeyeside' }, backdrop: [table] },
      ],
      KirroHappywithcraft: [
        'laugh',
        { peak: { left: { ...HOLDS.left, to: [-77, 4], turn: 105 } } },
      ],
    },
  ),

  ...poppers('texb_2ndlevel', {
    kirro_text_2ndlevel_045makecraft: {
      line: 35,
      frames: 70,
      wait: 7,
      scale: 0.8,
      at: [-55.8, 5.9],
      repeats: true,
    },
    kirro_text_2ndlevel_045: {
      line: 27,
      frames: 131,
      scale: 0.8,
      at: [-55.8, -48.1],
      from: { at: [-53, -25.8] },
      to: { at: [-75.8, -8.1] },
    },
  }),
};
