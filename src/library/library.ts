import type { Box } from '../stage/box.ts';
import { properties } from '../stage/properties.ts';
import type { SymbolData, SymbolSource } from '../stage/symbol.ts';

export type Symbols = Readonly<Record<string, SymbolData>>;

/** What an index gathers. It is a list, and no spread, so that a name written twice is noticed. */
export type SymbolList = readonly (Symbols | SymbolList)[];

const isList = (item: Symbols | SymbolList): item is SymbolList => Array.isArray(item);

const entriesOf = (item: Symbols | SymbolList): [name: string, data: SymbolData][] =>
  isList(item) ? item.flatMap(entriesOf) : Object.entries(item);

/** The symbols of some indexes, to be looked up by name. */
export const symbolsOf = (...list: SymbolList): Symbols => Object.fromEntries(entriesOf(list));

export interface Folder {
  /** Where the symbols are written, from `src/` on. */
  readonly folder: string;
  readonly symbols: Symbols | SymbolList;
}

/** All symbols of the game by name, and the sizes of its pictures. */
export class Library implements SymbolSource {
  readonly properties = properties;
  private readonly byName = new Map<string, { owner: string; data: SymbolData }>();
  /** What is written twice: the first one counts. */
  readonly doubts: string[] = [];

  constructor(
    folders: readonly Folder[],
    private readonly pictures: Readonly<
      Record<string, { size: readonly number[]; ink?: number[][] }>
    >,
    /** Names of one and the same content, a blank between them: the one that is written serves all. */
    alike: readonly string[] = [],
  ) {
    for (const { folder: owner, symbols } of folders) {
      for (const [name, data] of entriesOf(symbols)) {
        const known = this.byName.get(name);
        if (known?.owner === owner) this.doubt(`${name} stands twice in ${owner}: keep one`);
        else if (known) this.doubt(`${name} stands in ${known.owner} and in ${owner}: keep one`);
        else this.byName.set(name, { owner, data });
      }
    }
    for (const row of alike) {
      const names = words(row);
      const [written, ...more] = names.filter((name) => this.byName.has(name));
      if (more.length > 0) {
        this.doubt(`${written} and ${more.join(', ')} are alike: write the first one only`);
      }
      const source = written && this.byName.get(written);
      if (!source) continue;
      for (const name of names) if (!this.byName.has(name)) this.byName.set(name, source);
    }
  }

  get names(): string[] {
    return [...this.byName.keys()];
  }

  symbol(name: string): SymbolData | undefined {
    return this.byName.get(name)?.data;
  }

  pictureSize(name: string): readonly [number, number] | undefined {
    return this.pictures[name]?.size as readonly [number, number] | undefined;
  }

  inkOf(name: string): readonly Box[] | undefined {
    return this.pictures[name]?.ink as readonly Box[] | undefined;
  }

  private doubt(message: string): void {
    this.doubts.push(message);
  }
}

const words = (text: string) => text.split(/\s+/).filter(Boolean);
