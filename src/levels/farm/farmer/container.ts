/*
 * Gives the farmer's acts on the farm their frame numbers and labels, and brings him in from the
 * right. Control passes between acts by label: `farmarcome` ends by going to `cutSugarcane`,
 * `farmer_lookat_` goes to `wait`, and the eating goes to `normal`. A label renamed here must
 * therefore be renamed in those clips too.
 */
import { container } from '../../../characters/container.ts';
import { goes, hides, inTurn, plays, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer } from '../../../stage/symbol.ts';

/**
 * Shared by the container and the walk-in, so that he stands in the same place and size when
 * `farmarcome` gives way to `cutSugarcane`.
 */
const SPOT = { at: [51.5, 106.4], scale: 0.95 } as const;
const SHADOW = { child: 'shadow', at: [45.9, 206.4], pivot: [35.4, 13.4] } as const;

/** From beyond the stage's right edge to his spot, setting off on this frame and there on frame 13. */
const comingIn = (first: number, alpha: readonly [number, number]): Layer => ({
  child: 'farmerStriding',
  mode: 'step',
  on: [first, 14],
  at: [210.1, 111.3],
  scale: SPOT.scale,
  alpha: alpha[0],
  keys: { [first]: {}, 13: { at: SPOT.at, alpha: alpha[1], frame: 13 } },
});

/**
 * The `come` row sits at [0, 0] with scale 1 and no shadow because `farmarcome` places him and
 * moves a shadow itself. Frames 1 and 2, and 17 and 18, must stay neighbours for the step from
 * normal to tense. Both copies of him reach the spot on frame 13; the faint one sets off a frame
 * later, so it trails and then closes up.
 */
export const farmerContainer: Symbols = {
  /** Impatience takes him one frame on from an "ExpNormal" label. */
  FARMARANIME: container({
    loops: [],
    spot: SPOT,
    captions: mirrored,
    shadow: SHADOW,
    pressed: [0, 50, 104, 214],
    rows: [
      [0, 'laugh', 'farmer_laugh'],
      [1, 'ExpNormalKnife', 'farmer_NORMAL'],
      [2, 'ExpTenseKnife', 'farmer_tence'],
      [3, 'normal', 'farmer_NORMALwithoutknife'],
      [4, 'tense', 'farmer_tencewithoutknife'],
      [5, 'come', { child: 'farmarcome', at: [0, 0], scale: 1 }, { shadow: false }],
      [6, 'cutSugarcane', 'farmer_cutsugercan'],
      [7, 'lookAtPimbo', 'farmer_lookat_'],
      [
        8,
        'wait',
        'farmer_talk_01',
        { says: { child: 'farmar_text_3rdlevel', at: [-19.6, 22.7], scale: 0.745 } },
      ],
      [
        9,
        'showYou',
        'farmer_talk_01copy',
        { says: { child: 'farmar_text_3rdlevel_02', at: [-37.9, 22], scale: 0.813 } },
      ],
      [10, 'eat', 'farmer_eatsugarcan'],
      [
        11,
        'ohDear',
        'farmer_talk_02',
        { says: { child: 'farmar_text_3rdlevel_03', at: [-22.2, 32.7], scale: 0.801 } },
      ],
      [12, 'cut', 'farmer_cutsugercanforpembo'],
      [13, 'blank'],
      [17, 'ExpNormalSugar', 'farmer_NORMALcopy'],
      [18, 'ExpTenseSugar', 'farmer_tencecopy'],
    ],
  }),

  /** He hurries in, a faint after-image at his heels. The chopping brings its own box. */
  farmarcome: {
    layers: [
      { ...SHADOW, at: [199.2, 212.7], keys: { 13: { at: SHADOW.at } } },
      comingIn(1, [0.238, 0.488]),
      comingIn(0, [1, 1]),
    ],
    scripts: {
      1: plays('appearSND', 'appearSound'),
      14: inTurn(stops, hides('box'), goes('cutSugarcane')),
    },
  },
};
