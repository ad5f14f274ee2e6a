import { act } from '../../../characters/act.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { goes, plays, sends } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import { quiet, show } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key } from '../../../stage/symbol.ts';
import { seenIn } from '../scene.ts';
import { STANDS } from './walk.ts';

const ON_TOP = { to: [-108, 106], turn: 40 } as const;

/** The two ends of a stroke along the shell. */
const OUT = {
  head: -5,
  body: { lean: -11, height: 0.95 },
  near: { to: [-68, 126], turn: 52 },
  far: ON_TOP,
} as const;
const IN = {
  head: -2,
  body: { lean: -9, height: 0.94 },
  near: { to: [-38, 140], turn: 22 },
  far: ON_TOP,
} as const;
const BEGINS = { ...OUT, eyes: GAZE.downLeft, nearHand: HAND.flat, mouth: LIPS.laugh } as const;

const LINE = framesOf('shellOfTurtleSound');
const SHAPES = [LIPS.open, LIPS.laugh, LIPS.round, LIPS.smile, LIPS.joy, LIPS.open, LIPS.smile];
const syllables = Array.from({ length: Math.floor(LINE / 3) }, (_, i): [number, Key] => [
  i * 3,
  { frame: SHAPES[i % SHAPES.length] as number },
]);

export const stroking: Symbols = {
  /** Twice in silence, three times while she says how hard the shell is. She draws the turtle. */
  Babystnd34normaltuchtor: act(PIMBO_SIDE, {
    frames: 57,
    labels: { ani1: 28 },
    front: ['farForearm', 'farHand', 'nearForearm', 'nearHand'],
    keys: { 0: BEGINS, 14: IN, 28: { ...OUT, mouth: 'lipsOfSoHard' }, 42: IN, 56: OUT },
    things: [
      { child: 'kasavcopy', frame: 2, ...seenIn('pimbo4', STANDS, 'turtle'), under: 'farForearm' },
    ],
    scripts: {
      14: plays('pimboHandMoveSND', 'pimboHandMoveSound'),
      27: afterPasses(2, 'loopCntD1', [
        plays('shellOfTurtleSND', 'shellOfTurtleSound'),
        (clip) => clip.play(),
      ]),
      56: afterPasses(
        3,
        'loopCnt',
        [
          quiet('kirroLaughSND'),
          sends('kirro3', 'lookAtWaves'),
          show('turtle'),
          goes('lookAtWaves'),
        ],
        { from: 'ani1' },
      ),
    },
  }),
  /** They run on from stroke to stroke, and close when the line is said. */
  lipsOfSoHard: {
    frames: 90,
    layers: [
      {
        child: 'leaps34',
        frame: LIPS.open,
        keys: { ...Object.fromEntries(syllables), [LINE]: { frame: LIPS.smile } },
      },
    ],
  },

  /** No step of the story shows this one. */
  Babystnd34normaltuchandtoak1: act(PIMBO_SIDE, {
    frames: 13,
    keys: { 0: { ...BEGINS, mouth: LIPS.smile }, 6: { near: IN.near }, 12: { near: OUT.near } },
    scripts: {
      12: afterPasses(4, 'loopCnt', [sends('kirro3', 'lookAtWaves'), goes('lookAtWaves')]),
    },
  }),
};
