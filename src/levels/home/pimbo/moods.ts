import { type Changes, layersOf } from '../../../characters/figure.ts';
import { AT_HOME } from '../../../characters/pimbo/figure.ts';
import { JOY, SAD, SMILE } from '../../../characters/pimbo/mouths.ts';
import { dress } from '../../../characters/pimbo/outfit.ts';
import {
  HEAVING,
  LAUGHING,
  LEANING,
  TURNING_HEAD,
  WATCHING,
} from '../../../characters/pimbo/walk-moods.ts';
import { swaying } from '../../../characters/sway.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Key, Layer, SymbolData } from '../../../stage/symbol.ts';
import { hands, NAMED, raised } from './figure.ts';

/**
 * How she feels at home: she waits, watches, grows tense, sobs and laughs, in whatever she wears.
 * Each is a loop between two poses; whoever sends her there starts the sound.
 */

type Peaks = Partial<Record<keyof typeof AT_HOME, Key>>;

const breath = swaying(12, 24);
const sob = swaying(9, 18);
const laugh = swaying(5, 10);

const BREATHING_IN = raised({ leftArm: 1.1, rightArm: 1, body: 0.8 });

const face = (eyes: string, mouth: number): Changes<typeof AT_HOME> => ({
  eyes: { child: eyes },
  mouth: { frame: mouth },
});

const mood = (...changes: readonly Changes<typeof AT_HOME>[]): SymbolData => ({
  layers: layersOf(AT_HOME, NAMED, { head: TURNING_HEAD }, ...changes),
  scripts: { 0: dress, 1: dress },
});

const laughing: SymbolData = mood(
  face('Pimbo1Eyefrontblink', JOY),
  {
    mouth: { at: [-1.7, -6.1], scale: [0.95, 0.906], skew: [1, 0.2], pivot: [0.4, -1.2] },
    eyes: { at: [4.1, -56.9] },
  },
  laugh({ ...BREATHING_IN, ...LAUGHING }),
);

export const moods: Symbols = {
  Baby_normalcopy3: mood(breath({ ...BREATHING_IN, ...LEANING })),
  Baby_watch: mood(
    face('Pimbo3st4happy', JOY),
    breath({ ...BREATHING_IN, ...WATCHING, ...hands(1.4) }),
  ),
  Baby_laugh: laughing,
};
