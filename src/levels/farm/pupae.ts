import { stops } from '../../characters/scripts.ts';
import { isCurrent } from '../../controller/moment.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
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

/** A piece of the shell springs aside by `x`, then falls and fades. */
const falling = (part: Layer, pose: Pose, x: number, y: number, lean: number): Layer => {
  const [x0, y0] = part.at ?? [0, 0];
  return {
    ...part,
    ...pose,
    on: [0, 17],
    keys: {
      6: { at: [x0 + x * 0.7, y0], skew: [lean * 2, lean * 2], ease: 1 },
      17: { at: [x0 + x, y0 + y], skew: [lean, lean], alpha: 0.1, ease: -1 },
    },
  };
};

const opening: SymbolData = {
  layers: [
    { ...body, ...STIRRED.body, on: [0, 9], keys: { 9: { alpha: 0.1 } } },
    // It spreads its wings and climbs to where its flight begins.
    {
      ...folded,
      ...STIRRED.folded,
      keys: {
        4: { at: [0, 23], scale: [0.19, 0.46] },
        11: { at: [0, 20], scale: [0.6, 0.56], ease: 1 },
        17: { at: [-5, 2], scale: [0.68, 0.66], turn: 34, ease: -1 },
      },
    },
    { ...thread, on: [0, 17] },
    falling(right, STIRRED.right, 5, 11, -8),
    falling(left, STIRRED.left, -5, 28, 8),
    falling(tip, STIRRED.tip, 0, 31, -5),
  ],
  scripts: {
    18: (clip) => {
      clip.stop();
      if (isCurrent('kirro1')) state.currentBaby?.goTo('surprised');
      clip.container.goTo(2);
    },
  },
};

/** A pupa's three states: it hangs, it opens, its butterfly flies away. */
const life = (pupa: string, opens: string, flies: string): SymbolData => ({
  layers: [
    { child: pupa, name: 'pupa', on: 0 },
    { child: opens, on: 1 },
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
  pupas_butterflyout: opening,
  pupas_butterflyoutcopy: opening,
  pupas_butterflyoutcopy2: opening,
  puma_01: life('pupas', 'pupas_butterflyout', 'butterfly_fly'),
  puma_02: life('pupascopy', 'pupas_butterflyoutcopy', 'butterfly_flycopy'),
  puma_03: life('pupascopy2', 'pupas_butterflyoutcopy2', 'butterfly_flycopy2'),
};
