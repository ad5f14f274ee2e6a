// A sheet's file as text and tree, from which single drawings are cut with all that they refer to.
import { existsSync, readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { IDENTITY, type Matrix, multiply } from '../../src/stage/matrix.ts';
import { descendants, type Element, parseMarkup } from './markup.ts';
import { parseTransform } from './matrix.ts';

const REFERENCE = /(?:href="#|url\(['"]?#)([^"')]+)/g;
const PICTURE_TAG = /<g\b[^>]*\sdata-frame="[^>]*>/g;

export const isPicture = (element: Element) => 'data-frame' in element.attributes;

/** The art with just these pictures visible. */
export const showOnly = (art: string, isShown: (id: string) => boolean) =>
  art.replace(PICTURE_TAG, (tag) => {
    const bare = tag.replace(/\sdisplay="none"/, '');
    return isShown(tag.match(/\sid="([^"]*)"/)?.[1] ?? '')
      ? bare
      : bare.replace('<g', '<g display="none"');
  });

/** The transform from inside an element to the sheet. */
export const placeOf = (element: Element | undefined): Matrix =>
  element
    ? multiply(placeOf(element.parent), parseTransform(element.attributes.transform))
    : [...IDENTITY];

export class Source {
  readonly name: string;
  readonly text: string;
  readonly root: Element;
  readonly elements: Element[];
  readonly byId = new Map<string, Element>();
  /** All `<style>` elements. */
  readonly styles: string;

  constructor(file: string) {
    this.name = basename(file, '.svg');
    this.text = readFileSync(file, 'utf8');
    this.root = parseMarkup(this.text);
    this.elements = [...descendants(this.root)];
    for (const element of this.elements)
      if (element.attributes.id) this.byId.set(element.attributes.id, element);
    this.styles = this.elements
      .filter(({ name }) => name === 'style')
      .map((element) => this.textOf(element))
      .join('');
  }

  textOf = (element: Element) => this.text.slice(element.start, element.end);

  /** A picture in its own coordinates: its group keeps the colours and loses its place in the sheet. */
  unplaced(picture: Element) {
    const styling = ['class', 'style', 'fill', 'stroke', 'opacity']
      .filter((name) => name in picture.attributes)
      .map((name) => ` ${name}="${picture.attributes[name]}"`);
    return `<g${styling.join('')}>${this.text.slice(picture.opened, picture.end)}`;
  }

  /** The styles, and what the element refers to in this sheet, near and far. */
  needsOf(whole: Element) {
    const found = new Set<Element>();
    const follow = (art: string) => {
      for (const [, id = ''] of art.matchAll(REFERENCE)) {
        const element = this.byId.get(id);
        if (!element)
          throw new Error(
            `${whole.attributes.id} refers to #${id}, which isn't in ${this.name}.svg.`,
          );
        if (found.has(element)) continue;
        found.add(element);
        follow(this.textOf(element));
      }
    };
    follow(this.styles + (isPicture(whole) ? this.unplaced(whole) : this.textOf(whole)));
    const isInside = (element: Element) =>
      [whole, ...found].some(
        (other) => other !== element && other.start <= element.start && element.end <= other.end,
      );
    const outside = [...found].filter((element) => !isInside(element));
    return this.styles + outside.map(this.textOf).join('');
  }
}

/** Opens the sheets of a folder by their file names, each once. */
export function shelf(folder: string) {
  const opened = new Map<string, Source>();
  return (file: string) => {
    const path = resolve(folder, file);
    if (!opened.has(file) && !existsSync(path)) throw new Error(`There is no sheet ${file}.`);
    const source = opened.get(file) ?? new Source(path);
    opened.set(file, source);
    return source;
  };
}

export type Shelf = ReturnType<typeof shelf>;
