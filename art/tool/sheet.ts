// A model sheet: a figure or scene drawn assembled, cut into the game's pictures.
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { IDENTITY, type Matrix, multiply } from '../../src/stage/matrix.ts';
import { descendants, type Element, parseMarkup } from './markup';
import { numbersIn, parseTransform, scale, translate } from './matrix';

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

export interface Sheet {
  name: string;
  frame: Frame;
  /** Everything between `<svg>` and `</svg>`. */
  art: string;
  /** Lists of pictures that are shown together. */
  looks: Record<string, string[]>;
  pictures: SheetPicture[];
}

const PICTURE_TAG = /<g\b[^>]*\sdata-frame="[^>]*>/g;
const REFERENCE = /(?:href="#|url\(['"]?#)([^"')]+)/g;

const isPicture = (element: Element) => 'data-frame' in element.attributes;

/** The art with just these pictures visible. */
export const showOnly = (art: string, isShown: (id: string) => boolean) =>
  art.replace(PICTURE_TAG, (tag) => {
    const bare = tag.replace(/\sdisplay="none"/, '');
    return isShown(tag.match(/\sid="([^"]*)"/)?.[1] ?? '')
      ? bare
      : bare.replace('<g', '<g display="none"');
  });

export function readSheet(file: string): Sheet {
  const text = readFileSync(file, 'utf8');
  const root = parseMarkup(text);
  const elements = [...descendants(root)];
  const byId = new Map(
    elements.flatMap((element) =>
      element.attributes.id ? [[element.attributes.id, element]] : [],
    ),
  );
  const source = (element: Element) => text.slice(element.start, element.end);
  const styles = elements
    .filter(({ name }) => name === 'style')
    .map(source)
    .join('');

  /** The picture's group, and in `<defs>` the styles and what it refers to, near and far. */
  function standalone(picture: Element) {
    const found = new Set<Element>();
    const follow = (art: string) => {
      for (const [, id = ''] of art.matchAll(REFERENCE)) {
        const element = byId.get(id);
        if (!element)
          throw new Error(`${picture.attributes.id} refers to #${id}, which isn't in the sheet.`);
        if (found.has(element)) continue;
        found.add(element);
        follow(source(element));
      }
    };
    const inner = text.slice(picture.opened, picture.end);
    follow(styles + inner);
    const isInside = (element: Element, others: Iterable<Element>) =>
      [...others].some(
        (other) => other !== element && other.start <= element.start && element.end <= other.end,
      );
    const defs = [...found].filter((element) => !isInside(element, [picture, ...found]));
    const styling = ['class', 'style', 'fill', 'stroke', 'opacity']
      .filter((name) => name in picture.attributes)
      .map((name) => ` ${name}="${picture.attributes[name]}"`);
    return showOnly(
      `<defs>${styles}${defs.map(source).join('')}</defs><g${styling.join('')}>${inner}`,
      () => true,
    );
  }

  // The transform from inside an element to the sheet.
  const placeOf = (element: Element | undefined): Matrix =>
    element
      ? multiply(placeOf(element.parent), parseTransform(element.attributes.transform))
      : [...IDENTITY];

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
    name: basename(file, '.svg'),
    frame: numbersIn(root.attributes.viewBox ?? '') as Frame,
    art: text.slice(root.opened, text.lastIndexOf('</svg')),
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
