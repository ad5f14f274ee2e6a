import { stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import type { Layer, Script } from '../../stage/symbol.ts';
import { THINGS, thingLabels } from './things.ts';

/** A box shows a thing, nothing, or a thing that is still to be found: the same 16 frames on. */
const EMPTY = 12;
const FAINT = 16;

/** After a trip the first box that shows puts back what all twelve showed when they were left. */
const remember: Script = (box) => {
  box.stop();
  if (!state.second1 && !state.third1 && !state.fourth1) return;
  cue('showCurrent');
  state.second1 = state.third1 = state.fourth1 = false;
};

export const boxes: Symbols = {
  panal_001: {
    labels: {
      ...thingLabels((n) => `Dobj${n}`),
      blank: EMPTY,
      ...thingLabels((n) => `Dobj${n}A`, FAINT),
    },
    layers: [
      picture('_607a', 0.25, -42.1, -40, {
        on: [
          [0, EMPTY],
          [FAINT, FAINT + 11],
        ],
      }),
      ...THINGS.map(
        ({ symbol, inBox }, frame): Layer => ({
          child: symbol,
          scale: 1.29,
          ...inBox,
          on: [
            [frame, frame],
            [frame + FAINT, frame + FAINT],
          ],
          keys: { [frame + FAINT]: { alpha: 0.301, cut: true } },
        }),
      ),
      { child: 'mark_001', name: 'mark', at: [34.1, -35], scale: 1.419 },
    ],
    scripts: { 0: remember },
  },
  /** The pin that holds the paper. */
  mark_001: {
    layers: [
      picture('_604a', 0.25, -10.5, -9.6),
      picture('_605a', 0.25, -10, -10.7, { on: 0 }),
      picture('_606a', 0.25, -10, -10.7, { on: 1 }),
    ],
    scripts: { 0: stops },
  },
};
