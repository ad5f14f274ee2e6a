import type { Symbols } from '../../library/library.ts';
import type { Drawing, Filter, Layer, SymbolData } from '../../stage/symbol.ts';

type Tint = readonly [red: number, green: number, blue: number, share: number];

const disc = (x: number, y: number, r: number, fill: string) => ({
  path: `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`,
  fill,
});

/** The eye lies over the skin and takes no tint: however well it hides, it still looks at you. */
const eye: Drawing = {
  outlines: [
    { ...disc(25.1, 16.7, 6.2, '#FFFDF7'), stroke: '#221A2B', width: 0.9 },
    disc(24.2, 16.3, 3.8, '#221A2B'),
    disc(23.8, 14.5, 1.3, '#FFFFFF'),
  ],
};

/** One step of the walk, in one colour. */
function walk(tint?: Tint, twin = ''): SymbolData {
  const skin = (...area: Filter['area']): Partial<Layer> => {
    if (!tint) return {};
    const [red, green, blue, share] = tint;
    const kept = 1 - share;
    const colour = [kept, red * share, kept, green * share, kept, blue * share, 1, 0] as const;
    return { filter: { area, colour } };
  };
  const trunk = {
    at: [71.5, 66.2],
    pivot: [56.2, 48],
    keys: { 3: { at: [72.8, 64.5], turn: -1.7 }, 6: 'rest' },
  } as const;
  return {
    layers: [
      { child: `chamabody${twin}`, ...trunk, ...skin(-2, -2, 117, 100) },
      { child: eye, ...trunk },
      // The legs swing from shoulder and hip, and so stay on the body.
      {
        child: `cham_leg01${twin}`,
        at: [52.8, 60.6],
        pivot: [24.1, 5.1],
        turn: -30,
        keys: { 3: { at: [54, 59.4], turn: 9.7 }, 6: 'rest' },
        ...skin(-9, -13, 48, 45),
      },
      {
        child: `chamaleg_02${twin}`,
        at: [78.6, 79.6],
        pivot: [26, 7],
        turn: -24,
        keys: { 3: { at: [80.3, 77.7], turn: -73.7 }, 6: 'rest' },
        ...skin(-2, -2, 36, 19),
      },
    ],
  };
}

/** Its colours by the names of their walks. */
export const SKINS = {
  natural: 'chamalienwalk',
  purple: 'chamalienwalkcopy2mmmmmm',
  grey: 'chamalienwalkcopy2qqqqq',
  mossy: 'chamalienwalkcopyrrrrrrrrrrrr',
  green: 'chamalienwalkcopy2pppppp',
} as const;

/** It takes the colour of what it sits on: thistle, boulder, mossy trunk, pine. */
export const chameleon: Symbols = {
  [SKINS.natural]: walk(),
  [SKINS.purple]: walk([142, 45, 154, 0.67]),
  [SKINS.grey]: walk([110, 106, 102, 0.83]),
  [SKINS.mossy]: walk([128, 178, 60, 0.45]),
  [SKINS.green]: walk([51, 153, 0, 0.5], 'copy'),
};
