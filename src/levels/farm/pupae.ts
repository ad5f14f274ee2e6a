import { stops } from '../../characters/scripts.ts';
import { isCurrent } from '../../controller/moment.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';
import { WAIST } from './butterflies.ts';

/** A part of the pupa, by where its middle lies: it swings from the end of the thread. */
const hanging = (child: string, x: number, y: number): Layer => ({
  child,
  at: [0, 5],
  pivot: [-x, 5 - y],
});

const body = hanging('pub', 0, 21.5);
const folded: Layer = { child: 'butterflypapuas', at: [0, 21], scale: [0.15, 0.43], pivot: WAIST };
const thread: Layer = { child: 'pupas_part04', at: [0, 2.5] };
const right = hanging('pupas_part01', 4.6, 21.75);
const left = hanging('pupas_part02', -4.6, 21.75);
const tip: Layer = { child: 'pupas_part03', at: [0, 38.75] };

/** Something stirs inside, and the seam gapes a little. */
const STIRRED = {
  body: { scale: [1, 1.04] },
  folded: { scale: [0.15, 0.45] },
  right: { skew: [-2, 0] },
  left: { skew: [3, 0] },
  tip: { at: [-0.3, 39.2], skew: [-5, 0] },
} as const;

const stirring = (part: Layer, pose: Pose): Layer => ({ ...part, keys: { 9: pose, 19: 'rest' } });

/** The empty husk: both halves hang on, ajar, and the light falls through. */
const HUSK = {
  body: { scale: 1, alpha: 0.3 },
  right: { skew: [-7, -7], alpha: 0.8 },
  left: { skew: [8, 8], alpha: 0.8 },
} as const;

/** A half springs aside, and swings back. */
const springing = (part: Layer, from: Pose, aside: number, back: Pose): Layer => ({
  ...part,
  ...from,
  keys: {
    5: { skew: [aside, aside], ease: 1 },
    9: {},
    14: { ...back, ease: 0.5 },
  },
});

/** It spreads its wings and climbs to where its flight begins: first within the shell, then out of it. */
const emerging = (on: readonly [number, number]): Layer => ({
  ...folded,
  ...STIRRED.folded,
  on,
  keys: {
    4: { at: [0, 23], scale: [0.19, 0.46] },
    11: { at: [0, 20], scale: [0.6, 0.56], ease: 1 },
    17: { at: [-5, 2], scale: [0.68, 0.66], turn: 34, ease: -1 },
  },
});

const opening: SymbolData = {
  layers: [
    { ...body, ...STIRRED.body, keys: { 9: HUSK.body } },
    emerging([0, 7]),
    thread,
    springing(right, STIRRED.right, -24, HUSK.right),
    springing(left, STIRRED.left, 26, HUSK.left),
    {
      ...tip,
      ...STIRRED.tip,
      on: [0, 17],
      keys: { 6: { at: [0, 41], ease: 1 }, 17: { at: [0, 70], alpha: 0.1, ease: -1 } },
    },
    emerging([8, 18]),
  ],
  scripts: {
    18: (clip) => {
      clip.stop();
      if (isCurrent('kirro1')) state.currentBaby?.goTo('surprised');
      clip.container.goTo(2);
    },
  },
};

/** A pupa's three states: it hangs, it opens, its butterfly flies away from the husk. */
const life = (pupa: string, opens: string, flies: string): SymbolData => ({
  layers: [
    { child: pupa, name: 'pupa', on: 0 },
    { child: opens, on: 1 },
    { child: 'emptyHusk', on: 2 },
    { child: flies, on: 2, at: [-10.4, -1.4], turn: -7.7, pivot: [-0.1, 37.8] },
  ],
  scripts: { 0: stops },
});

export const pupae: Symbols = {
  pupascopy2: {
    layers: [
      stirring(body, STIRRED.body),
      stirring(folded, STIRRED.folded),
      thread,
      stirring(right, STIRRED.right),
      stirring(left, STIRRED.left),
      stirring(tip, STIRRED.tip),
    ],
    scripts: { 0: stops, 19: (clip) => clip.playFrom(1) },
  },
  emptyHusk: still(
    { ...body, ...HUSK.body },
    thread,
    { ...right, ...HUSK.right },
    { ...left, ...HUSK.left },
  ),
  pupas_butterflyout: opening,
  pupas_butterflyoutcopy: opening,
  pupas_butterflyoutcopy2: opening,
  puma_01: life('pupas', 'pupas_butterflyout', 'butterfly_fly'),
  puma_02: life('pupascopy', 'pupas_butterflyoutcopy', 'butterfly_flycopy'),
  puma_03: life('pupascopy2', 'pupas_butterflyoutcopy2', 'butterfly_flycopy2'),
};
