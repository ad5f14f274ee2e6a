/*
 * Holds the game's pieces as text and offers them as recipes by the id of their sound. Small
 * helpers repeat, join and transpose bars, so that a piece is put together from a few short lines;
 * `play` and `playRound` in `score.ts` then read the signs and have them performed. Parts of a
 * piece run side by side from its first bar, and nothing compares their bar counts, so a bar added
 * to one part must be added to the others too.
 */
import { curve, gain } from '../dsp/signal.ts';
import type { Recipe, Recipes } from '../effects/recipe.ts';
import { type Piece, play, playRound } from './score.ts';

/**
 * The music of the game. One tune runs through it: the welcome sings it, home remembers a few notes
 * of it, the walk skips along with it and the last screen makes a party of it.
 */
const tune = [
  'G4 E4 G4 C5 | B4 A4 G4 - | F4 D4 F4 B4 | A4 G4 E4 -',
  'E4 G4 C5 E5 | D5 C5 A4 - | G4 A4 B4 D5 | C5 - - -',
].join(' | ');

/** A third below each note of the tune, bent where the chord asks for it. */
const second = [
  'E4 C4 E4 G4 | G4 F4 D4 - | D4 B3 D4 G4 | E4 E4 C4 -',
  'C4 E4 G4 C5 | A4 A4 F4 - | D4 F4 G4 B4 | E4 - - -',
].join(' | ');

/**
 * Raises every digit in the bars, as digits stand there only for octaves: `Bb3` becomes `Bb4`. The
 * result must stay at 9 or below, because `keyOf` reads a single digit.
 */
const higher = (bars: string, octaves = 1): string =>
  bars.replace(/\d/g, (octave) => String(Number(octave) + octaves));

/**
 * One `.` fills a whole bar, whatever the beats. The count must be at least 1: an empty text would
 * become a bar with an empty sign, which `keyOf` refuses.
 */
const rest = (bars: number): string => Array(bars).fill('.').join(' | ');

/**
 * The bars are joined with a stroke between rounds, so they must neither begin nor end with one.
 */
const times = (count: number, bars: string): string => Array(count).fill(bars).join(' | ');

const join = (...bars: string[]): string => bars.join(' | ');

/** Chords as small hands hold them on a ukulele. */
const ukulele: Record<string, string> = {
  C: 'G4+C4+E4+C5',
  G: 'G4+D4+G4+B4',
  G7: 'G4+D4+F4+B4',
  F: 'A4+C4+F4+A4',
  Dm: 'A4+D4+F4+A4',
  Bb: 'Bb4+D4+F4+Bb4',
};

/**
 * One bar for each chord, with every `x` of the pattern replaced by its notes: `C G` with `x .`
 * gives `G4+C4+E4+C5 . | G4+D4+G4+B4 .`. The notes keep the order of the strings, which is the
 * order `strum` spreads them in. A chord missing from `ukulele` ends in an error from `keyOf`.
 */
const strums = (chords: string, pattern: string): string =>
  chords
    .split(' ')
    .map((chord) => pattern.replaceAll('x', ukulele[chord]))
    .join(' | ');

/**
 * The length comes from the script and not from the bars. It has to equal bars times beats times
 * 60 / tempo, or the beat stumbles where the round closes.
 */
const loop =
  (piece: Piece): Recipe =>
  (_, length) =>
    playRound(piece, length);

/**
 * One chord for each of the tune's eight bars, shared by `welcome` and `party`; a change to the
 * tune's harmony has to be made here, in `second` and in both bass lines.
 */
const tuneChords = 'C G G7 C C F G C';
const tuneBass =
  'C3 - G2 - | G2 - D3 - | G2 - B2 - | C3 - G2 - | C3 - E3 - | F2 - C3 - | G2 - B2 - | C3 - G2 -';

/**
 * Sixteen bars of 2 s, so 32 s a round. Glockenspiel and celesta have the tune first; then the
 * whistle takes it over, with the second voice, claps and shaker joining. The glockenspiel's last
 * bar answers while the whistle holds its final note.
 */
const welcome: Piece = {
  tempo: 120,
  beats: 4,
  parts: [
    {
      instrument: 'glockenspiel',
      bars: join(higher(tune, 2), rest(7), '. . G6,E6 C6'),
      level: 0,
      force: 0.6,
    },
    { instrument: 'celesta', bars: join(higher(tune), rest(8)), level: -1, force: 0.7 },
    { instrument: 'whistle', bars: join(rest(8), higher(tune)), level: 0, force: 0.7 },
    { instrument: 'glockenspiel', bars: join(rest(8), higher(second, 2)), level: -7, force: 0.45 },
    {
      instrument: 'ukulele',
      bars: times(2, strums(tuneChords, 'x . x x . x x x')),
      level: -8,
      force: 0.5,
      strum: 0.011,
    },
    { instrument: 'bass', bars: times(2, tuneBass), level: -7, force: 0.65 },
    { instrument: 'clap', bars: join(rest(8), times(8, '. x . x')), level: -11, force: 0.6 },
    {
      instrument: 'shaker',
      bars: join(rest(8), times(8, 'o x o x o x o x')),
      level: -17,
      force: 0.5,
    },
  ],
};

/**
 * Sixteen bars of 1.875 s make 30 s: the tune twice, with both voices in the brass and again two
 * octaves higher. The `hold` values below the usual 0.95 leave gaps between notes, widest in the
 * bass. The cymbal marks the start of each time through.
 */
const party: Piece = {
  tempo: 128,
  beats: 4,
  parts: [
    { instrument: 'brass', bars: times(2, tune), level: 0, force: 0.75, hold: 0.85 },
    { instrument: 'brass', bars: times(2, second), level: -5, force: 0.65, hold: 0.85 },
    { instrument: 'glockenspiel', bars: times(2, higher(tune, 2)), level: -4, force: 0.65 },
    { instrument: 'glockenspiel', bars: times(2, higher(second, 2)), level: -9, force: 0.5 },
    {
      instrument: 'ukulele',
      bars: times(2, strums(tuneChords, 'x . x x . x x x')),
      level: -9,
      force: 0.6,
      strum: 0.009,
    },
    {
      instrument: 'bass',
      bars: times(
        2,
        'C3 . C3 G2 | G2 . G2 D3 | G2 . G2 B2 | C3 . C3 G2 | C3 . C3 E3 | F2 . F2 C3 | G2 . G2 B2 | C3 . G2 C3',
      ),
      level: -7,
      force: 0.75,
      hold: 0.7,
    },
    { instrument: 'brush', bars: times(16, '. x . x,o'), level: -12, force: 0.6 },
    { instrument: 'clap', bars: times(16, '. x . x'), level: -10, force: 0.7 },
    { instrument: 'cymbal', bars: times(2, join('x', rest(7))), level: -13, force: 0.55 },
    { instrument: 'tambourine', bars: times(16, 'o x o x o x o x'), level: -18, force: 0.5 },
  ],
};

/**
 * Twelve bars of 2 2/3 s make 32 s. The music box is heard only in bars 5 to 8, and its first bar
 * is the tune's own, an octave up.
 */
const home: Piece = {
  tempo: 90,
  beats: 4,
  parts: [
    {
      instrument: 'marimba',
      bars: times(
        3,
        'C3 G3 C4 E4 G4 E4 C4 G3 | A2 E3 A3 C4 E4 C4 A3 E3 | F3 C4 F4 A4 C5 A4 F4 C4 | G3 D4 G4 B4 D5 B4 G4 D4',
      ),
      level: 0,
      force: 0.45,
    },
    {
      instrument: 'musicBox',
      bars: join(rest(4), 'G5 E5 G5 C6 | C6 A5 E5 - | F5 A5 C6 - | B5 A5 G5 -', rest(4)),
      level: -2,
      force: 0.6,
    },
    {
      instrument: 'bass',
      bars: times(3, 'C3 - - . | A2 - - . | F2 - - . | G2 - - .'),
      level: -6,
      force: 0.4,
    },
    { instrument: 'snap', bars: times(12, '. x . x'), level: -13, force: 0.5 },
  ],
};

/**
 * Sixteen bars of 2.5 s make 40 s. The clarinet's bars have twelve signs, three to a beat, so `D5
 * - B4` is a long note and a short one: that is the skip. It rests for four bars before each of
 * its two verses.
 */
const walk: Piece = {
  tempo: 96,
  beats: 4,
  parts: [
    {
      instrument: 'pizzicato',
      bars: times(4, 'G3 B3 D4 B3 | D3 F#3 A3 F#3 | E3 G3 B3 G3 | C3 E3 G3 E3'),
      level: -2,
      force: 0.6,
    },
    {
      instrument: 'pizzicato',
      bars: times(4, '. B4+D5 . B4+D5 | . A4+D5 . A4+D5 | . B4+E5 . B4+E5 | . C5+E5 . C5+E5'),
      level: -8,
      force: 0.45,
    },
    {
      instrument: 'clarinet',
      bars: times(
        2,
        join(
          rest(4),
          'D5 - B4 D5 - - G5 - - - - . | F#5 - E5 D5 - - A4 - - - - . | B4 - D5 E5 - - G5 - F#5 E5 - . | E5 - D5 C5 - - E5 - - - - .',
        ),
      ),
      level: 0,
      force: 0.6,
    },
    { instrument: 'woodblock', bars: times(16, 'x o x o'), level: -15, force: 0.45 },
    { instrument: 'tambourine', bars: times(16, '. . . x'), level: -13, force: 0.5 },
  ],
};

/**
 * Eight bars of 3 s make 24 s. The three celesta notes between commas share one beat of 0.75 s,
 * 0.25 s each, and come at the end of bars 4 and 8. The last of them rings on into the next round.
 */
const thinking: Piece = {
  tempo: 80,
  beats: 4,
  parts: [
    {
      instrument: 'harp',
      bars: 'F3 A3 C4 A3 | % | D3 F3 A3 F3 | % | Bb2 D3 F3 D3 | % | C3 E3 G3 E3 | %',
      level: 0,
      force: 0.55,
    },
    {
      instrument: 'celesta',
      bars: join(rest(3), '. . . A5,D6,F6', rest(3), '. . . G5,C6,E6'),
      level: -4,
      force: 0.5,
    },
    { instrument: 'woodblock', bars: times(8, 'x o x o'), level: -14, force: 0.4 },
  ],
};

/**
 * Sixteen bars of 2.4 s make 38.4 s. The harmonica plays four bars and rests for four, twice,
 * while banjo, bass and brush go on beneath it.
 */
const farm: Piece = {
  tempo: 100,
  beats: 4,
  parts: [
    {
      instrument: 'banjo',
      bars: times(
        4,
        'G3 D4 G4 B3 D4 G4 B3 D4 | C4 E4 G4 E4 C4 G4 E4 G4 | G3 D4 G4 B3 D4 G4 B3 D4 | D4 F#4 A4 F#4 D4 A4 F#4 A4',
      ),
      level: -4,
      force: 0.42,
    },
    {
      instrument: 'harmonica',
      bars: times(2, join('D5 - B4 D5 | E5 - C5 - | D5 B4 G4 B4 | A4 - - .', rest(4))),
      level: 0,
      force: 0.55,
    },
    {
      instrument: 'bass',
      bars: times(4, 'G2 - D3 - | C3 - G2 - | G2 - B2 - | D3 - A2 -'),
      level: -6,
      force: 0.5,
    },
    { instrument: 'brush', bars: times(16, '. x . x'), level: -14, force: 0.4 },
  ],
};

/**
 * Twelve bars of 3 1/3 s make 40 s. The flute leaves the middle four bars to the harp, and the
 * drum sounds in every second bar.
 */
const forest: Piece = {
  tempo: 72,
  beats: 4,
  parts: [
    {
      instrument: 'harp',
      bars: times(
        3,
        'F2 C3 F3 A3 C4 A3 F3 C3 | D3 A3 D4 F4 A4 F4 D4 A3 | Bb2 F3 Bb3 D4 F4 D4 Bb3 F3 | C3 G3 C4 E4 G4 E4 C4 G3',
      ),
      level: -2,
      force: 0.42,
    },
    {
      instrument: 'flute',
      bars: join(
        'A4 - - - | F4 - - - | D5 - - - | C5 - - .',
        rest(4),
        'A4 - - - | F4 - - - | D5 - - - | C5 - - .',
      ),
      level: 0,
      force: 0.5,
    },
    { instrument: 'drum', bars: times(6, 'x | .'), level: -9, force: 0.35 },
  ],
};

/**
 * Three beats to a bar: sixteen bars of 2.4 s make 38.4 s. Six signs in a harp bar are therefore
 * two to a beat. With a `hold` of 1.02 a string chord is given 2.448 s, a little more than its
 * bar.
 */
const lake: Piece = {
  tempo: 75,
  beats: 3,
  parts: [
    {
      instrument: 'harp',
      bars: times(
        4,
        'C3 G3 C4 E4 G4 E4 | E3 B3 E4 G4 B4 G4 | F3 C4 F4 A4 C5 A4 | G3 D4 G4 B4 D5 B4',
      ),
      level: 0,
      force: 0.4,
    },
    {
      instrument: 'vibraphone',
      bars: times(2, 'G5 - - | . . . | C6 - - | . . D6 | . E6 - | . . . | A5 - - | . B5 -'),
      level: -1,
      force: 0.45,
    },
    {
      instrument: 'strings',
      bars: times(4, 'C4+E4+G4 - - | B3+E4+G4 - - | C4+F4+A4 - - | B3+D4+G4 - -'),
      level: -7,
      force: 0.35,
      hold: 1.02,
    },
  ],
};

/**
 * Twelve bars of 3 s make 36 s. A `strum` of 0.022 puts the fourth string 66 ms behind the first,
 * twice as slow as in `welcome`. The last steel drum bar has an extra E4 that leads back to the
 * beginning.
 */
const beach: Piece = {
  tempo: 80,
  beats: 4,
  parts: [
    {
      instrument: 'ukulele',
      bars: strums('F Dm Bb C F Dm Bb C F Dm Bb C', 'x - - x . x x -'),
      level: -3,
      force: 0.42,
      strum: 0.022,
    },
    {
      instrument: 'steelDrums',
      bars: join(
        'C5 - A4 F4 | A4 - - . | Bb4 D5 C5 Bb4 | G4 - - .',
        rest(4),
        'C5 - A4 F4 | A4 - - . | Bb4 D5 C5 Bb4 | G4 - E4 .',
      ),
      level: 0,
      force: 0.5,
    },
    {
      instrument: 'bass',
      bars: times(3, 'F2 - C3 - | D3 - A2 - | Bb2 - F2 - | C3 - G2 -'),
      level: -6,
      force: 0.5,
    },
    // Swung eighths: the second of each pair comes late.
    { instrument: 'shaker', bars: times(12, 'x . o x . o x . o x . o'), level: -15, force: 0.4 },
  ],
};

/** The level-up panel: up a ladder, then three proud chords, the last one shining. */
const fanfare: Piece = {
  tempo: 120,
  beats: 1,
  parts: [
    { instrument: 'harp', bars: 'C4 E4 G4 C5 E5', level: -3, force: 0.8 },
    {
      instrument: 'glockenspiel',
      bars: 'C6 E6 G6 C7 E7 | . | . | E6,G6,C7',
      level: -5,
      force: 0.7,
    },
    {
      instrument: 'brass',
      bars: '. | F4+A4+C5 | G4+B4+D5 | G4+C5+E5 | - | - | .',
      level: 0,
      force: 0.8,
    },
    {
      instrument: 'horns',
      bars: '. | F3+C4 | G3+D4 | C3+G3+C4 | - | - | .',
      level: -5,
      force: 0.7,
    },
    { instrument: 'tubularBells', bars: '. | F4 | G4 | C5 | - | - | -', level: -6, force: 0.7 },
    { instrument: 'cymbal', bars: '. | . | . | x | - | - | -', level: -12, force: 0.6 },
    { instrument: 'chimes', bars: '. | . | . | x | - | - | -', level: -14, force: 0.6 },
  ],
};

/** The pieces that run in a circle, by the id of their sound. */
const pieces: Record<string, Piece> = {
  welcomeSound: welcome,
  winSound: party,
  ingameSound1: home,
  ingameSound2: walk,
  checklistSound: thinking,
  farmBGSound: farm,
  forestBGSound: forest,
  lakeBGSound: lake,
  beachBGSound: beach,
};

export const music: Recipes = {
  ...Object.fromEntries(Object.entries(pieces).map(([id, piece]) => [id, loop(piece)])),
  // Played once with `play`, since its end must not be heard again at its start as in the round
  // pieces.
  levelUpSound: async (_, length) => {
    // Full until 1.2 s before the end, then down to nothing, so that bells and cymbal still
    // ringing there are not cut off.
    const fadeOut = curve([length - 1.2, 1], [length, 0]);
    return gain(await play(fanfare, length), fadeOut);
  },
};
