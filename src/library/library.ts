import type { SymbolData, SymbolSource } from '../stage/symbol.ts';

export type Symbols = Readonly<Record<string, SymbolData>>;

export interface Folder {
  /** Where the symbols are written, for messages. */
  readonly owner: string;
  readonly symbols: Symbols;
}

export interface Tables {
  /** Names of one and the same content, a blank between them: the one that is written serves all. */
  readonly alike?: readonly string[];
  /** Names that a later chapter brings, by chapter. */
  readonly later?: Readonly<Record<string, string>>;
}

/** All symbols of the game by name, and the sizes of its pictures. */
export class Library implements SymbolSource {
  private readonly byName = new Map<string, { owner: string; data: SymbolData }>();
  private readonly later = new Map<string, string>();
  private readonly told = new Set<string>();
  /** What is written twice: the first one counts. */
  readonly doubts: string[] = [];

  constructor(
    folders: readonly Folder[],
    private readonly pictures: Readonly<Record<string, { size: readonly number[] }>>,
    { alike = [], later = {} }: Tables = {},
  ) {
    for (const { owner, symbols } of folders) {
      for (const [name, data] of Object.entries(symbols)) {
        const known = this.byName.get(name);
        if (known) this.doubt(`${name} stands in ${known.owner} and in ${owner}: keep one`);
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
    for (const [chapter, names] of Object.entries(later)) {
      for (const name of words(names)) {
        if (this.byName.has(name)) this.doubt(`${name} has come: take it out of later.ts`);
        else this.later.set(name, chapter);
      }
    }
  }

  get names(): string[] {
    return [...this.byName.keys()];
  }

  isLater(name: string): boolean {
    return this.later.has(name);
  }

  symbol(name: string): SymbolData | undefined {
    const found = this.byName.get(name)?.data;
    if (found) return found;
    const chapter = this.later.get(name);
    if (!chapter) return undefined;
    if (!this.told.has(name)) {
      this.told.add(name);
      console.info(`symbol ${name} comes with ${chapter}`);
    }
    return EMPTY;
  }

  pictureSize(name: string): readonly [number, number] | undefined {
    return this.pictures[name]?.size as readonly [number, number] | undefined;
  }

  private doubt(message: string): void {
    this.doubts.push(message);
  }
}

const words = (text: string) => text.split(/\s+/).filter(Boolean);

const EMPTY: SymbolData = { frames: 0 };
