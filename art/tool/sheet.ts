// A model sheet: a figure or scene drawn assembled, cut into the game's pictures.
import { type Matrix, multiply } from '../../src/stage/matrix.ts';
import { withLoans } from './borrow.ts';
import type { Element } from './markup.ts';
import { numbersIn, parseTransform, scale, translate } from './matrix.ts';
import { isPicture, placeOf, type Shelf, showOnly } from './source.ts';

export type Frame = [x: number, y: number, width: number, height: number];

export interface SheetPicture {
  id: string;
  /** The part of the sheet that the picture covers, in the coordinates inside its group. */
  frame: Frame;
  /** In pixels. */
  size: [width: number, height: number];
  /** SVG of this picture alone, with all that it refers to. Throws when something is missing. */
  art: () => string;
  /** From the coordinates inside its group to the sheet's, here and for each `<use>` of it. */
  place: Matrix;
  also: Matrix[];
}

interface Sheet {
  name: string;
  frame: Frame;
  /** Everything between `<svg>` and `</svg>`, or of its pictures just the ones named. */
  art: (shown?: string[]) => string;
  /** Lists of pictures that are shown together. */
  looks: Record<string, string[]>;
  pictures: SheetPicture[];
}

export function readSheet(file: string, open: Shelf): Sheet {
  const source = open(file);
  const { name, text, root, elements } = source;

  const standalone = (picture: Element) =>
    withLoans(
      showOnly(`<defs>${source.needsOf(picture)}</defs>${source.unplaced(picture)}`, () => true),
      open,
    );

  // A <use> in another picture or in <defs> borrows the drawing; it is no place where the picture sits.
  const isBorrowing = ({ parent }: Element): boolean =>
    parent !== undefined && (parent.name === 'defs' || isPicture(parent) || isBorrowing(parent));
  const uses = elements.filter((element) => element.name === 'use' && !isBorrowing(element));

  const pictures = elements.filter(isPicture).map((element): SheetPicture => {
    const { id = '', transform } = element.attributes;
    const frame = numbersIn(element.attributes['data-frame'] ?? '');
    const size = numbersIn(element.attributes['data-size'] ?? '');
    if (!id || frame.length !== 4 || size.length !== 2)
      throw new Error(
        `Picture "${id}" needs an id, a data-frame of four numbers and a data-size of two.`,
      );
    return {
      id,
      frame: frame as Frame,
      size: size as [number, number],
      art: () => standalone(element),
      place: placeOf(element),
      also: uses
        .filter(({ attributes }) => (attributes.href ?? attributes['xlink:href']) === `#${id}`)
        .map((use) => {
          const { x = 0, y = 0 } = use.attributes;
          return multiply(
            multiply(placeOf(use), translate(Number(x), Number(y))),
            parseTransform(transform),
          );
        }),
    };
  });

  return {
    name,
    frame: numbersIn(root.attributes.viewBox ?? '') as Frame,
    art: (shown) => {
      const all = text.slice(root.opened, text.lastIndexOf('</svg'));
      return withLoans(shown ? showOnly(all, (id) => shown.includes(id)) : all, open);
    },
    looks: Object.fromEntries(
      Object.entries(root.attributes).flatMap(([name, ids]) =>
        name.startsWith('data-look-')
          ? [[name.slice('data-look-'.length), ids.trim().split(/\s+/)]]
          : [],
      ),
    ),
    pictures,
  };
}

/** From a picture's pixels to the points of its sheet. */
export const pixelsToSheet = (
  { frame: [x, y, width, height], size }: SheetPicture,
  place: Matrix,
) => multiply(multiply(place, translate(x, y)), scale(width / size[0], height / size[1]));
