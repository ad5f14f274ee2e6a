import type { Symbols } from '../../library/library.ts';
import { moved } from '../../library/places.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';
import { blinkingEyes, type Eyes } from '../blink.ts';

/** The openings between her lids. The art sheets draw the lids round the left ones. */
export const OPEN = [
  'M-27 4.5C-26.3-.5-22-2.7-17.7-2.7C-13-2.7-8.8-.3-8.3 5C-8.7 9.3-12.5 11.9-17.5 11.9C-22.5 11.9-26.5 9.3-27 4.5Z',
  'M26 4.7C25.3-.3 21-2.5 16.7-2.5C12-2.5 7.8-.1 7.3 5.2C7.7 9.5 11.5 12.1 16.5 12.1C21.5 12.1 25.5 9.5 26 4.7Z',
] as const;
export const HALF = [
  'M-27 5.5C-22 2.5-13 2.5-7.7 5.5C-8.5 9.3-12 11.6-17 11.6C-22 11.6-26 9.5-27 5.5Z',
  'M26 5.7C21 2.7 12 2.7 6.7 5.7C7.5 9.5 11 11.8 16 11.8C21 11.8 25 9.7 26 5.7Z',
] as const;

const opening = (eyes: readonly string[]): Drawing => ({ outlines: [{ path: eyes.join('') }] });

const BASES: Layer[] = [
  { child: '_211', at: [-30.1, -11.2], scale: 0.293 },
  { child: '_211', at: [28.6, -10.8], scale: 0.293, ...mirrored },
];

const TEARS: Layer[] = [
  { child: 'teardrop', at: [-19.4, 11.9], scale: [0.654, 0.442], turn: 7.9 },
  { child: 'teardrop', at: [17.8, 12.2], scale: [0.654, 0.447], skew: [-4.7, 175.3] },
];

const CALM: Layer[] = [
  { child: 'Symbol44copy2', at: [-17.6, -10.1] },
  {
    child: 'Symbol44copy2',
    at: [16.6, -9.8],
    scale: [1.003, 1],
    skew: [1.2, -174.7],
    pivot: [-0.1, -0.1],
  },
];

/** Upside down, with the inner ends raised. */
const WORRIED: Layer[] = [
  { child: 'Symbol44copy', at: [-18.7, -10.9], skew: [172.4, -7.6], pivot: [-0.1, 0] },
  {
    child: 'Symbol44copy',
    at: [17.1, -10.8],
    scale: [1.009, 0.992],
    skew: [-171.1, -173.8],
    pivot: [-0.1, 0],
    keys: { 8: { at: [17, -9.7], cut: true } },
  },
];

/** Where the right and the left pupil stand. */
type Gaze = readonly [rightX: number, rightY: number, leftX: number, leftY: number];

const AHEAD: Gaze = [16.7, 5.7, -18, 5.9];

interface Look {
  worried?: boolean;
  tears?: boolean;
  /** Her lids never open more than half. */
  lowered?: boolean;
}

const OPEN_LIDS: Layer[] = [
  { child: 'Symbol41copy2_1', at: [-21.5, 3] },
  { child: 'Symbol41copy2_1', at: [20.8, 3.3], skew: [2.4, -177.6] },
];
const HALF_LIDS: Layer[] = [
  { child: 'Symbol42copy2', at: [-21.5, 3.8] },
  { child: 'Symbol42copy2', at: [20.6, 4], skew: [2, -178] },
];
const SHUT_LIDS: Layer[] = [
  { child: 'Symbol45copy', at: [-21.2, 4.5] },
  { child: 'Symbol45copy', at: [20.2, 4.3], ...mirrored },
];

/** The brows, and how far they sink with half-shut and with shut lids. */
function brows({ worried, lowered }: Look): Pick<Eyes, 'brows' | 'dips'> {
  if (worried) return { brows: WORRIED, dips: [0.3, 1.2] };
  if (!lowered) return { brows: CALM, dips: [0.7, 1.1] };
  return { brows: CALM.map((brow) => ({ ...brow, ...moved(brow, 0, 0.7) })), dips: [0, 0.4] };
}

/**
 * Kirro's eyes: they blink every 45 frames. Held on frame 3 they are open, held on 8 to 10 shut;
 * in step from 3 without a loop they blink once.
 */
export function eyes([rightX, rightY, leftX, leftY]: Gaze, look: Look = {}): SymbolData {
  return blinkingEyes({
    frames: look.lowered ? 41 : 45,
    blink: [4, 8, 11],
    behind: BASES,
    lids: [look.lowered ? HALF_LIDS : OPEN_LIDS, HALF_LIDS, SHUT_LIDS],
    pupils: [
      { child: 'Symbol43copy', at: [rightX, rightY] },
      { child: 'Symbol43copy', at: [leftX, leftY] },
    ],
    openings: [{ child: opening(look.lowered ? HALF : OPEN) }, { child: opening(HALF) }],
    ...brows(look),
    ...(look.tears && { front: TEARS }),
  });
}

/** Left and right are the viewer's. */
export const eyeClips: Symbols = {
  Kirsyeye: eyes(AHEAD),
  Kirsyeyetense: eyes(AHEAD, { worried: true }),
  Kirsyeyesob: eyes(AHEAD, { worried: true, tears: true }),
  /** Up to the left. */
  Kirsyeyeup: eyes([13.9, 4, -20.9, 3.4]),
  /** To the left: where Pimbo stands as a rule. */
  Kirsyeyeside: eyes([13.1, 6.3, -21.6, 6.5]),
  /** Down: at the frog, to the left, to the right, straight, at things before her, at her feet. */
  Kirsyeyedownfrog: eyes([15.3, 8, -19.4, 8.2]),
  Kirsyeyedown_05: eyes([14.6, 8.5, -20, 8.7]),
  Kirsyeyedown_03: eyes([19.1, 7.5, -15.5, 7.7]),
  Kirsyeyedown_02: eyes([17.3, 8, -17.4, 8.2]),
  Kirsyeyedown: eyes([14, 7.5, -20.6, 7.7]),
  Kirsyeye_down: eyes([16.2, 9.2, -18.5, 9.4]),
};
