import { inTurn, sends, stepsOn, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import type { Drawing, Layer, Outline, SymbolData } from '../../stage/symbol.ts';

// All that moves here lies right of x 450 and below the horizon, so that sky, palms and sand are
// not painted anew on every tick. Only the big wave runs further.

const IN_SEA = { at: [-37, 2.1], pivot: [256.4, 205.1] } as const;
/** The waves are drawn wide, and shown narrow. */
const NARROW = [0.531, 1.259] as const;

/** At its furthest the big wave takes Pimbo's name; then the sea is calm again. */
export const FURTHEST = 59;
const BIG_WAVE = { [FURTHEST]: stepsOn('pimbo5'), 99: inTurn(stops, sends('bg.waves', 0)) };

/** The foam's edge on the sand, and the crests behind it. */
const edge = (x: number, width: number) => ({ at: [x, -8], scale: [width, 0.69] }) as const;
const crests = (x: number) => ({ at: [x, 6], scale: [1, 0.56] }) as const;
const EBB = { child: 'ytytytyt', ...edge(28.4, 0.841) };

/** The water behind the big wave's foam, in the stage's points as it lies at the ebb. */
const TONGUE: Drawing = {
  outlines: [
    {
      path: 'M548 268L570 298L604 345L618 388L646 418L684 440L740 470L770 494H900L680 214C594 210 556 234 548 268Z',
      fill: {
        from: [590, 350, 720, 280],
        stops: [
          [0, 'rgba(155,232,216,0.9)'],
          [0.55, 'rgba(110,214,214,0.8)'],
          [1, 'rgba(90,205,212,0)'],
        ],
      },
    },
    {
      path: 'M545 270C550 232 590 208 680 214C596 212 562 236 556 274Z',
      fill: 'rgba(255,255,255,0.9)',
    },
  ],
};
const SURGE = { [FURTHEST]: edge(-105, 1.14), 99: { ...edge(28.4, 0.841), ease: -0.5 } } as const;

/** Each patch of foam starts at a frame of its own, so that they do not bob as one. */
const foam = (x: number, y: number, size: number, frame: number): Layer => ({
  child: 'ereeere',
  mode: 'step',
  frame,
  at: [x, y],
  scale: size,
  alpha: 0.77,
});

const sea = (lines: string, ...more: readonly Layer[]): SymbolData => ({
  frames: 100,
  layers: [
    { child: lines, mode: 'step', frame: 1, at: [356.1, 261], scale: NARROW },
    { child: 'yuyyuyuyuyuyu', at: [309, 179.1], scale: [0.531, 1.391], skew: [-25.1, 0] },
    foam(440, 128, 0.197, 0),
    foam(338, 182, 0.26, 9),
    foam(452, 236, 0.33, 17),
    foam(446, 322, 0.394, 26),
    ...more,
  ],
});

const drop = ([x, y, r]: readonly [number, number, number]) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
const spray = (fill: string, ...paths: readonly string[]): Outline[] =>
  paths.map((path) => ({ path, fill }));

const SPLASH = [
  ...spray(
    'rgba(154,216,255,0.988)',
    'M-8 26C-12 16 -18 10 -26 8C-28 0 -12 2 -2 24Z',
    'M-5 26C-4 12 -8 0 -6 -12C0 -20 8 -12 5 26Z',
    'M3 25C10 6 26 0 27 7C18 11 13 18 10 26Z',
  ),
  ...spray(
    'rgba(212,240,255,0.988)',
    'M-7 26C-8 14 -13 4 -19 -4C-17 -12 -6 -4 0 26Z',
    'M0 26C4 4 12 -12 18 -7C13 2 9 14 7 26Z',
    'M-20 26C-12 17 12 17 21 26Z',
    ...(
      [
        [-25, -8, 2.4],
        [9, -20, 2.2],
        [25, -4, 2.2],
      ] as const
    ).map(drop),
  ),
  ...spray(
    'rgba(255,255,255,0.988)',
    'M-3 25C-1 14 -3 2 -2 -8C2 -8 3 10 2 25Z',
    'M-14 26C-12 20 -6 20 -4 23C-2 17 4 17 5 23C8 20 14 21 15 26Z',
    ...(
      [
        [-20, -16, 3],
        [-10, -21, 2.2],
        [0, -23.6, 3],
        [19, -15, 3],
        [-26, 16, 1.8],
        [25, 15, 2],
        [-12, -11, 1.5],
        [10, -12, 1.4],
      ] as const
    ).map(drop),
  ),
];

const RING = {
  outlines: [{ path: 'M-30 0a30 7 0 1 0 60 0a30 7 0 1 0 -60 0', stroke: '#FFF', width: 1.5 }],
};
const spreading: SymbolData = {
  layers: [
    {
      child: RING,
      alpha: 0,
      keys: { 8: { scale: 1.2, alpha: 0.85 }, 47: { scale: 1.9, alpha: 0 } },
    },
  ],
};

export const waters: Symbols = {
  /** Calm, then the big wave. */
  longwaves: {
    layers: [
      { child: 'see', on: 0, ...IN_SEA },
      { child: 'seefast', on: 1, ...IN_SEA },
    ],
    scripts: { 0: stops },
  },
  see: sea('rrtrtrtr'),
  seefast: {
    ...sea(
      'rrtrtrtrfast',
      { child: 'tttytyty', at: [374, 236.6], scale: NARROW },
      { ...foam(437, 273.2, 1, 0), scale: [0.886, 1.148] },
    ),
    scripts: BIG_WAVE,
  },

  /** A wave runs up the sand, slows down and slides back. */
  rrtrtrtr: {
    layers: [
      {
        child: 'gfgfgfgf',
        on: [
          [0, 18],
          [58, 99],
        ],
        ...crests(49.3),
        keys: {
          18: { ...crests(131.2), alpha: 0 },
          58: { ...crests(13), cut: true },
          73: { ...crests(-14.3), alpha: 1, ease: 1 },
          99: { ...crests(49.3), ease: -1 },
        },
      },
      {
        ...EBB,
        keys: { 58: { ...edge(8.7, 1.06), ease: 1 }, 99: { ...edge(28.4, 0.841), ease: -0.5 } },
      },
    ],
  },
  rrtrtrtrfast: {
    layers: [
      {
        ...EBB,
        child: 'tongueOfWave',
        alpha: 0,
        keys: { [FURTHEST]: { ...SURGE[FURTHEST], alpha: 1 }, 99: { ...SURGE[99], alpha: 0 } },
      },
      {
        child: 'gfgfgfgf',
        ...crests(-14.9),
        alpha: 0.57,
        keys: { [FURTHEST]: { ...crests(-98.7), alpha: 1 }, 99: 'rest' },
      },
      { ...EBB, keys: SURGE },
    ],
  },
  tongueOfWave: still({ child: TONGUE, scale: [2.338, 1.202], pivot: [691.6, 354] }),

  tttytyty: {
    frames: 100,
    layers: [
      {
        child: 'trtrtcssss',
        on: [84, 92],
        at: [-162.8, 62.2],
        scale: 0.873,
        turn: -7,
        keys: {
          84: {},
          89: { at: [-197.7, 48.7], scale: [1.26, 1.16], turn: 0, ease: 1 },
          92: { at: [-191.2, 61.2], scale: [0.93, 0.5], skew: [0, -15.5], alpha: 0.238 },
        },
      },
    ],
  },
  trtrtcssss: still({ child: { outlines: SPLASH } }),

  /** Foam spreads, melts away and gathers again. */
  ereeere: {
    layers: [
      {
        child: 'fggfgf',
        mode: 'step',
        loop: false,
        scale: [0.8, 1],
        keys: {
          19: { frame: 19, at: [0, 5.3], scale: [1.38, 0.45], alpha: 0, ease: 1 },
          33: { frame: 33, at: [0, 0], scale: [0.8, 1], alpha: 1, ease: -1 },
        },
      },
    ],
  },
  fggfgf: {
    layers: [
      {
        child: 'gfgfg',
        at: [0, 18],
        scale: [0.69, 1.3],
        keys: { 9: { scale: [1, 0.83] }, 19: { scale: [1, 0.61] }, 33: 'rest' },
      },
      {
        child: 'Symbol68',
        at: [0, 15.5],
        pivot: [0, 15.5],
        keys: { 9: { scale: [1, 0.68] }, 19: { scale: [1, 0.66] }, 33: 'rest' },
      },
    ],
  },

  /** About a child's ankles. */
  ringsInShallows: {
    frames: 48,
    layers: [0, 24].map((frame) => ({ child: 'ringInShallows', mode: 'step', frame })),
  },
  ringInShallows: spreading,

  /** Water over the children's feet. */
  longwavescopyjjjjjjjhm: {
    frames: 2,
    layers: [{ child: 'seefastcopysdaCX', ...IN_SEA }],
    scripts: { 0: stops },
  },
  /** It counts like the big wave, once, while Pimbo is not yet in the water and the sea is calm. */
  seefastcopysdaCX: {
    layers: [
      {
        child: 'Symbol103',
        at: [141.9, 249.7],
        scale: [1.056, 1],
        skew: [-1.4, -0.7],
        pivot: [-183.6, -0.3],
      },
    ],
    scripts: BIG_WAVE,
  },
};
