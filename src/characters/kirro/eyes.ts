import type { Symbols } from '../../library/library.ts';
import { moved } from '../../library/places.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';
import { blinkingEyes, drooping, type Eyes } from '../blink.ts';

/** The openings between her lids. The art sheets draw the lids round the left ones. */
export const OPEN = [
  'M-26 4.4C-26-.8-22.4-4-17.6-4C-12.8-4-9.2-.8-9.2 4.4C-9.2 9-12.6 11.4-17.6 11.4C-22.6 11.4-26 9-26 4.4Z',
  'M25 4.6C25-.6 21.4-3.8 16.6-3.8C11.8-3.8 8.2-.6 8.2 4.6C8.2 9.2 11.6 11.6 16.6 11.6C21.6 11.6 25 9.2 25 4.6Z',
] as const;
export const HALF = [
  'M-26 7C-26.6 1-22.6-2.4-17.6-2.4C-12.6-2.4-8.6 1-9.2 7Q-9.4 9.6-11 9.2C-15 8-20.2 8-24.2 9.2Q-25.8 9.6-26 7Z',
  'M25 7.2C25.6 1.2 21.6-2.2 16.6-2.2C11.6-2.2 7.6 1.2 8.2 7.2Q8.4 9.8 10 9.4C14 8.2 19.2 8.2 23.2 9.4Q24.8 9.8 25 7.2Z',
] as const;

const opening = (eyes: readonly string[]): Drawing => ({ outlines: [{ path: eyes.join('') }] });

const BASES: Layer[] = [
  { child: '_211', at: [-30.1, -11.2], scale: 0.293 },
  { child: '_211', at: [28.6, -10.8], scale: 0.293, ...mirrored },
];

const TEARS: Layer[] = [
  { child: 'teardrop', at: [-19.6, 12.6], scale: 0.46, turn: 7.9 },
  { child: 'teardrop', at: [18.4, 12.9], scale: 0.46, skew: [-4.7, 175.3] },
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

const BLINK = [4, 8, 11] as const;

interface Look {
  worried?: boolean;
  tears?: boolean;
  /** Her lids are lowered over something in front of her. */
  lowered?: boolean;
}

const OPEN_LIDS: Layer[] = [
  { child: 'Symbol41copy2_1', at: [-21.5, 3] },
  { child: 'Symbol41copy2_1', at: [20.5, 3.2], ...mirrored },
];
const HALF_LIDS: Layer[] = [
  { child: 'Symbol42copy2', at: [-21.5, 3.8] },
  { child: 'Symbol42copy2', at: [20.5, 4], ...mirrored },
];
const SHUT_LIDS: Layer[] = [
  { child: 'Symbol45copy', at: [-21.2, 4.5] },
  { child: 'Symbol45copy', at: [20.2, 4.3], ...mirrored },
];

const SAD_LIDS = SHUT_LIDS.map((lid) => drooping(lid, 9));

/** Much white beside the iris looks sly, and more so in a narrow eye: how far aside it may go. */
const ASIDE = { open: 3, half: 1.2 };

function pupil(x: number, y: number, middle: number): Layer {
  const aside = (most: number) => middle + Math.max(-most, Math.min(most, x - middle));
  return {
    child: 'Symbol43copy',
    at: [aside(ASIDE.open), y],
    keys: {
      [BLINK[0]]: { at: [aside(ASIDE.half), AHEAD[1] + 1], cut: true },
      [BLINK[2]]: { at: [aside(ASIDE.open), y], cut: true },
    },
  };
}

/** A half-shut eye smiles; one that looks down is the open one, pressed towards its lower lid. */
function castDown(part: Layer): Layer {
  const [x, y] = part.at ?? [0, 0];
  const [height, lowerLid] = [0.8, 12];
  return { ...part, at: [x, lowerLid + (y - lowerLid) * height], scale: [1, height] };
}

/** The brows, and how far they sink with half-shut and with shut lids. */
function brows({ worried, lowered }: Look): Pick<Eyes, 'brows' | 'dips'> {
  if (worried) return { brows: WORRIED, dips: [0.3, 1.2] };
  if (!lowered) return { brows: CALM, dips: [0.7, 1.1] };
  return { brows: CALM.map((brow) => ({ ...brow, ...moved(brow, 0, 0.7) })), dips: [0, 0.4] };
}

/** Where the right and the left pupil look at an upset Pimbo, on either side. */
const AT_PIMBO = [
  [
    [14, 7.5],
    [19.7, 7.2],
  ],
  [
    [-20.6, 7.7],
    [-15, 7.4],
  ],
] as const;

/**
 * Kirro's eyes: they blink every 45 frames. Held on frame 3 they are open, held on 8 to 10 shut;
 * in step from 3 without a loop they blink once.
 */
export function eyes([rightX, rightY, leftX, leftY]: Gaze, look: Look = {}): SymbolData {
  const open = { child: opening(OPEN) };
  return blinkingEyes({
    who: 'A',
    frames: look.lowered ? 41 : 45,
    blink: BLINK,
    behind: BASES,
    lids: [
      look.lowered ? OPEN_LIDS.map(castDown) : OPEN_LIDS,
      HALF_LIDS,
      look.worried ? SAD_LIDS : SHUT_LIDS,
    ],
    pupils: [pupil(rightX, rightY, AHEAD[0]), pupil(leftX, leftY, AHEAD[2])],
    openings: [look.lowered ? castDown(open) : open, { child: opening(HALF) }],
    ...brows(look),
    ...(look.tears && { front: TEARS }),
    ...(!look.worried && {
      concern: {
        ...brows({ worried: true }),
        shut: SAD_LIDS,
        // What her hands are busy with keeps her eyes.
        ...(!look.lowered && { gaze: AT_PIMBO }),
      },
    }),
  });
}

/** Eyes that follow something and never blink: `pupils` is the pair, with the keys of its way. */
export const followingEyes = (frames: number, pupils: Layer): SymbolData => ({
  frames,
  layers: [
    ...BASES,
    ...OPEN_LIDS,
    { child: opening(OPEN), mask: 'opening' },
    { ...pupils, within: 'opening' },
    ...CALM,
  ],
});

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
