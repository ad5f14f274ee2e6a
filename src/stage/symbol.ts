import type { Script } from './clip.ts';
import type { Layer } from './layer.ts';
import type { PictureSource } from './pictures.ts';

export type { Script } from './clip.ts';
export type {
  Drawing,
  Filter,
  Frames,
  Key,
  Layer,
  Outline,
  Pose,
} from './layer.ts';

/** How all that is seen is written. */
export interface SymbolData {
  /** Left out: as many as keys, labels and scripts need. */
  frames?: number;
  labels?: Readonly<Record<string, number>>;
  /** From back to front. */
  layers?: readonly Layer[];
  scripts?: Readonly<Record<number, Script>>;
  /** Runs at the end of every tick whose picture shows the clip. It is for looks: it sends nothing anywhere. */
  seen?: Script;
  /** A one-frame symbol; what lacks this mark is a movie clip. */
  graphic?: boolean;
  /** Left, top, width, height of what the symbol nominally covers; never computed. */
  bounds?: readonly [number, number, number, number];
}

/** The stage's view of the library. */
export interface SymbolSource extends PictureSource {
  symbol(name: string): SymbolData | undefined;
}
