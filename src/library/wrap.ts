import type { Layer, Pose, SymbolData } from '../stage/symbol.ts';
import type { Symbols } from './library.ts';
import { type PictureId, sizeOf } from './places.ts';

/**
 * A wrapper shows one picture at a fixed size and place, so that clips can swap it and move it as a
 * unit. Hundreds of them differ in a few values: each is a row of a table.
 */
type Row = readonly [
  picture: PictureId,
  /** Points a pixel, across and down. */
  scale: number | readonly [x: number, y: number],
  /** Where the picture's top left corner lies. Left out: the picture's middle lies on the origin. */
  x?: number,
  y?: number,
  more?: Pick<Pose, 'turn' | 'skew'> & {
    label?: string;
    frames?: number;
    /** The frames that show the picture, if not all do. */
    on?: NonNullable<Layer['on']>;
  },
];

/** Turns a child left to right. */
export const mirrored = { skew: [0, 180] } as const;

function wrap([picture, scale, x, y, more = {}]: Row, clip: boolean): SymbolData {
  const { label, frames = 1, ...pose } = more;
  const [width, height] = sizeOf(picture);
  return {
    frames,
    graphic: !clip,
    ...(label && { labels: { [label]: 0 } }),
    layers: [
      {
        child: picture,
        scale,
        ...(x === undefined || y === undefined
          ? { pivot: [width / 2, height / 2] }
          : { at: [x, y] }),
        ...pose,
      },
    ],
  };
}

/** A row may stand for several symbols, with a blank between their names. */
export function wrapAll(
  rows: Readonly<Record<string, Row>>,
  { clip = false }: { clip?: boolean } = {},
): Symbols {
  return Object.fromEntries(
    Object.entries(rows).flatMap(([names, row]) =>
      names.split(' ').map((name) => [name, wrap(row, clip)]),
    ),
  );
}
