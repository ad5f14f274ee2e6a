import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { descendants } from '../../art/tool/markup.ts';
import { isPicture, shelf } from '../../art/tool/source.ts';

// A thing is drawn once, and every picture of it borrows that drawing. So the sheets tell which
// pictures show the same thing.

const ART = join(import.meta.dirname, '..', '..', 'art');
const open = shelf(ART);

interface Drawing {
  file: string;
  id: string;
  /** A red can is another thing than a blue one. */
  colours: string;
}

/** However she stands and whatever she holds, a child is drawn in sheets of her own. */
const childOf = (file: string) => /^(pimbo|kirro)-/.exec(file)?.[1];

function borrowedBy({ file, id }: Drawing): Drawing[] {
  const element = childOf(file) ? undefined : open(file).byId.get(id);
  return [...(element ? descendants(element) : [])].flatMap(({ name, attributes }) => {
    if (name !== 'use') return [];
    const [sheet, lent = ''] = (attributes.href ?? '').split('#');
    const colours = attributes.class ?? attributes.fill ?? '';
    return [{ file: sheet || file, id: lent, colours }];
  });
}

const nameOf = ({ file, id, colours }: Drawing) => childOf(file) ?? `${file}#${id} ${colours}`;

const known = new Map<string, ReadonlySet<string>>();

/** The names of all that a drawing is made of. */
function partsOf(drawing: Drawing): ReadonlySet<string> {
  const name = nameOf(drawing);
  const parts =
    known.get(name) ??
    new Set([name, ...borrowedBy(drawing).flatMap((part) => [...partsOf(part)])]);
  known.set(name, parts);
  return parts;
}

let sheetOf: ReadonlyMap<string, string> | undefined;

function pictureNamed(id: string): Drawing[] {
  sheetOf ??= new Map(
    readdirSync(ART)
      .filter((file) => file.endsWith('.svg'))
      .flatMap((file) =>
        open(file)
          .elements.filter(isPicture)
          .map(({ attributes }) => [attributes.id ?? '', file]),
      ),
  );
  const file = sheetOf.get(id);
  return file ? [{ file, id, colours: '' }] : [];
}

/** Whether some of these pictures show the same thing as some of those, or a part of it. */
export function areKin(some: readonly string[], others: readonly string[]): boolean {
  const isIn = (these: readonly string[], those: readonly string[]) => {
    const parts = those.flatMap(pictureNamed).flatMap((picture) => [...partsOf(picture)]);
    return these
      .flatMap(pictureNamed)
      .flatMap((picture) => [picture, ...borrowedBy(picture)])
      .some((drawing) => parts.includes(nameOf(drawing)));
  };
  return isIn(some, others) || isIn(others, some);
}
