import { afterPasses } from '../../characters/passes.ts';
import { cues, plays, stops } from '../../characters/scripts.ts';
import type { Counter } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { touchable } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/** A part of a sign, and where it is when the sign leans furthest towards its place. */
type Part = readonly [still: Layer, out: Pose];

/** Post and board. */
const FOREST: readonly Part[] = [
  [
    { child: 'beachbase', at: [6.3, 80.3], pivot: [-3.6, 70.5] },
    { at: [6, 81.5], turn: -2.4 },
  ],
  [
    { child: 'beach_001aerowanime', at: [-15.6, -42.7] },
    { at: [-24.7, -36.4], scale: 1.05, turn: -3 },
  ],
];
const FARM: readonly Part[] = [
  [{ child: 'aerowbasefarm', at: [4.2, 62], pivot: [0, 62] }, { skew: [-2.6, 0] }],
  [
    { child: 'farmaerowanime', at: [0, -40.1] },
    { at: [-6, -40.1], scale: 1.05, turn: -3 },
  ],
];

/** It nods twice towards its place; then it may be pressed. */
const wiggle = (parts: readonly Part[], counter: Counter): SymbolData => ({
  layers: parts.map(([still, out]) => ({ ...still, keys: { 9: { ...out, ease: 1 }, 19: 'rest' } })),
  scripts: {
    0: stops,
    1: plays('shakeSND', 'shakeSound'),
    19: afterPasses(2, counter, cues('shakingDone'), { from: 1 }),
  },
});

/** Frame 0 stands still, frame 1 wiggles. */
const button = (parts: readonly Part[], wiggling: Layer, area: Layer['child']): SymbolData => ({
  frames: 2,
  layers: [
    ...parts.map(([still]) => ({ ...still, on: 0 })),
    { ...wiggling, on: 1 },
    { child: area },
  ],
  scripts: { 0: stoppedAsOne },
});

/** The two signs between which the player chooses. (`beach` in these names is the forest.) */
export const arrows: Symbols = {
  beachaerow_stepall: button(
    FOREST,
    { child: 'beachbutton', name: 'forest' },
    touchable(-63.6, -96, 32.6, 83.3),
  ),
  beachbutton: wiggle(FOREST, 'loopCntA'),
  farmaerowstap: button(
    FARM,
    { child: 'farm_button', name: 'farm' },
    touchable(-51, -67.3, 51.3, 55.3),
  ),
  farm_button: wiggle(FARM, 'loopCnt'),
};
