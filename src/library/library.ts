import type { SymbolData, SymbolSource } from '../stage/symbol.ts';

export type Symbols = Readonly<Record<string, SymbolData>>;

export interface Folder {
  /** Where the symbols are written, for messages. */
  readonly owner: string;
  readonly symbols: Symbols;
}

/** All symbols of the game by name, and the sizes of its pictures. */
export class Library implements SymbolSource {
  private readonly byName = new Map<string, { owner: string; data: SymbolData }>();
  private readonly told = new Set<string>();

  constructor(
    folders: readonly Folder[],
    private readonly pictures: Readonly<Record<string, { size: readonly number[] }>>,
    /** Names that a later chapter brings, with the chapter. */
    private readonly later: ReadonlyMap<string, string> = new Map(),
  ) {
    for (const { owner, symbols } of folders) {
      for (const [name, data] of Object.entries(symbols)) {
        const known = this.byName.get(name);
        if (known) throw new Error(`symbol ${name} stands in ${known.owner} and in ${owner}`);
        this.byName.set(name, { owner, data });
      }
    }
  }

  get names(): string[] {
    return [...this.byName.keys()];
  }

  ownerOf(name: string): string | undefined {
    return this.byName.get(name)?.owner ?? this.later.get(name);
  }

  isLater(name: string): boolean {
    return !this.byName.has(name) && this.later.has(name);
  }

  symbol(name: string): SymbolData | undefined {
    const found = this.byName.get(name)?.data;
    if (found) return found;
    const chapter = this.later.get(name);
    if (!chapter) return undefined;
    if (!this.told.has(name)) {
      this.told.add(name);
      console.info(`symbol ${name} comes with the ${chapter}`);
    }
    return EMPTY;
  }

  pictureSize(name: string): readonly [number, number] | undefined {
    return this.pictures[name]?.size as readonly [number, number] | undefined;
  }
}

const EMPTY: SymbolData = { frames: 0 };
