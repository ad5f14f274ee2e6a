import { between, random } from '../dsp/random.ts';
import { add, decibels, mixRound, type Signal, silence } from '../dsp/signal.ts';
import { loudnessOf } from '../master.ts';
import { keyOf, type Note, type Player, perform } from './band.ts';

/**
 * One player's part. Bars stand between strokes, and the signs in a bar share it evenly:
 * `G4` a note, `C4+E4+G4` a chord, `G4,A4` two in the time of one, `-` holds on, `.` rests, `x` a
 * stroke on a drum and `o` a soft one. `%` plays the bar before again.
 */
interface Part extends Omit<Player, 'notes'> {
  bars: string;
  /** Decibels against the leading voice, which has 0. */
  level: number;
  force?: number;
  /** Seconds from string to string where a chord is strummed. */
  strum?: number;
  /** The share of its time that a note sounds. */
  hold?: number;
}

export interface Piece {
  /** Beats a minute. */
  tempo: number;
  /** Beats in a bar. */
  beats: number;
  parts: Part[];
}

/** Long enough for every string and the hall to fall silent. */
const RING = 4;

/** Plays a piece that comes round: what still rings after the last bar is heard in the first. */
export async function playRound(piece: Piece, length: number): Promise<Signal> {
  return mixRound(length, [{ at: 0, sound: await play(piece, length + RING) }]);
}

/** Plays a piece once, each part as loud as it says: instruments differ too much to trust them. */
export async function play({ tempo, beats, parts }: Piece, length: number): Promise<Signal> {
  const all = silence(length);
  for (const part of parts) {
    const played = await perform([{ ...part, notes: notesOf(part, (60 / tempo) * beats) }], length);
    add(all, played, 0, decibels(part.level - loudnessOf(played)));
  }
  return all;
}

function notesOf(
  { instrument, bars, force = 0.6, strum = 0, hold = 0.95 }: Part,
  bar: number,
): Note[] {
  const loose = random(instrument + bars);
  const notes: Note[] = [];
  let last: Note[] = [];
  let before = '';
  bars.split('|').forEach((written, index) => {
    const text = written.trim() === '%' ? before : written;
    before = text;
    const signs = text.trim().split(/\s+/);
    signs.forEach((sign, place) => {
      const halves = sign.split(',');
      halves.forEach((half, part) => {
        const share = bar / signs.length / halves.length;
        const at = index * bar + (place * bar) / signs.length + part * share;
        if (half === '-') {
          for (const note of last) note.length += share * hold;
          return;
        }
        // Nobody plays like a clock: a few thousandths late, a little louder on the first beat.
        const late = between(loose, 0, 0.009);
        const weight = force * between(loose, 0.92, 1.04) * (place === 0 && part === 0 ? 1.08 : 1);
        last = keysOf(half).map((key, string) => ({
          at: at + late + strum * string,
          key,
          length: share * hold,
          force: half === 'o' ? 0.6 * weight : weight,
        }));
        notes.push(...last);
      });
    });
  });
  return notes;
}

function keysOf(sign: string): number[] {
  if (sign === '.') return [];
  return sign === 'x' || sign === 'o' ? [0] : sign.split('+').map(keyOf);
}
