/*
 * Holds the directions for single lines and turns a cue into a wave by them. For a cue, `perform`
 * looks up its id, lays the direction over the speaker's entry in `cast`, and hands text, reader
 * and time to `read`. A line with `after` is read twice, and both takes are laid into one wave at
 * `MODEL_RATE`. A cue whose id has no entry is still read, with its own text and time and the
 * speaker's plain manner.
 */
import type { Cue } from '../script.ts';
import { cast } from './cast.ts';
import { MODEL_RATE, type Model } from './model.ts';
import { type Reader, read } from './read.ts';

/**
 * What a line needs beside its speaker's own way. `say` spells its words or marks otherwise; `after`
 * is what is said after it, from a time in seconds on.
 */
type Direction = Partial<Reader> & {
  /**
   * Replaces the cue's text for the reading only; without it the script's text is spoken. A change
   * of wording in the script therefore doesn't reach a line that has this.
   */
  say?: string;
  /** Seconds that it takes, where it sounds better said faster than its clip has time for. */
  lasts?: number;
  /**
   * Its manner is laid over the speaker's entry in `cast`, not over the first part's, so a voice
   * mixed for the whole line has to be given in both places.
   */
  after?: Partial<Reader> & { say: string; at: number };
};

/** The caption about the flower changes 54 ticks after the first word, and the question starts with it. */
const QUESTION = 54 / 24;

/** Found by taking each line many times. Most sentences came out best without any of this. */
const lines: Record<string, Direction> = {
  butterflyEggSound: { swing: 1.2, ease: 3, row: 24 },
  butterflySound: { voice: 'af_nova*3+af_heart', swing: 1.2, row: 24 },
  canYouClickSound: { rise: 5 },
  caterpillerSound2: { say: 'Caterpillar!', swing: 1.2, row: 12 },
  colorfulButterflySound: { rise: 4 },
  farmOrForestSound: { say: 'Farm, or forest?', rise: 4 },
  goFirstSound: { rise: 3 },
  gotItSound: {
    say: '/ˈI ɡˈɑɾ ɪt/!',
    voice: 'af_nova*3+af_heart',
    swing: 1.1,
    ease: 3,
    shut: 0.03,
    row: 14,
  },
  helpInMakingChecklistSound: { rise: 5 },
  howShouldEatSound: { voice: 'af_nova*3+af_heart', swing: 1.2, rise: 5, ease: 3, row: 70 },
  hurraySound: { voice: 'af_nova*3+af_bella', swing: 0.9, ease: 3, row: 32 },
  juicyPlumsSound: { voice: 'af_nova*3+af_jessica', swing: 0.9, ease: 3, row: 24 },
  juicySound: { voice: 'af_nova*3+af_sky', swing: 1.2, ease: 8, row: 18 },
  kirelMapleSeeds: { voice: 'af_kore*3+af_bella', ease: 3, row: 40 },
  kirroDaffodil: { say: 'Daffodil!', ease: 3, row: 18 },
  kirroIrisFlower: { swing: 1.2, row: 24 },
  kirroLotus: { say: '/lˈOtʌs/!', swing: 1.2, ease: 3, shut: 0.12, row: 14, lasts: 0.55 },
  kirroMapleLeave: { voice: 'af_kore*3+af_bella', swing: 0.9, ease: 3, row: 32 },
  kirroNoSound: { say: 'No, no.', voice: 'af_kore*3+af_aoede', ease: 3, row: 40 },
  kirroPebble: {
    say: '/pˈɛbʊl/.',
    voice: 'af_kore*3+af_heart',
    pitch: 232,
    swing: 1.1,
    row: 40,
    lasts: 0.55,
  },
  kirroPineCone: { voice: 'af_kore*3+af_heart', swing: 1.2, row: 24 },
  kirroPlum: { say: 'Plums!', swing: 0.9, ease: 3, shut: 0.05, row: 48 },
  kirroShell: { say: '/ʃˈɛᵊl/!', voice: 'af_kore*3+af_sky', swing: 1, ease: 0, row: 10 },
  kirroSunflower: { voice: 'af_kore*3+af_aoede', swing: 0.9, ease: 3, row: 40 },
  kirroTenseSound: { voice: 'af_kore*3+af_sarah', swing: 0.9, ease: 3, row: 18 },
  kirroTulip: { say: 'Tulip!', voice: 'af_kore*3+af_sarah', ease: 3, row: 24 },
  kirroTwig: { voice: 'af_kore*3+af_heart', swing: 1.2, ease: 3, shut: 0.025, row: 48 },
  letMeGetReadySound: { voice: 'af_nova*3+af_bella', row: 50 },
  letsGo2Sound: { ease: 3, row: 55 },
  nameOfTheFlowerSound: {
    voice: 'af_nova*3+af_heart',
    say: 'Oh! I love this flower!',
    after: { at: QUESTION, say: 'Which flower is this?', voice: 'af_nova*3+af_heart', rise: 2 },
  },
  okSound: { swing: 1.2, row: 55 },
  pimboComeOnSound: { say: '/kəm ˈɔn/!', voice: 'af_nova*3+af_sky', swing: 1.1, row: 75 },
  pimboDaffodil: { say: 'Daffodil!', voice: 'af_nova*3+af_jessica', swing: 1.05, ease: 8, row: 32 },
  pimboIrisFlower: { voice: 'af_nova*3+af_jessica', swing: 1.2, row: 32 },
  pimboLotus: {
    say: '/lˈOdəs/!',
    voice: 'af_nova*3+af_aoede',
    pitch: 275,
    swing: 1.1,
    ease: 8,
    shut: 0.05,
    row: 60,
  },
  pimboMapleLeave: { voice: 'af_nova*3+af_sarah', swing: 0.95, shut: 0.08, row: 10 },
  pimboMapleSeeds: { voice: 'af_nova*3+af_sarah', swing: 1.2, ease: 0, row: 40 },
  pimboPebble: { swing: 1.05, ease: 3, row: 12 },
  pimboPineCone: { swing: 1.2, ease: 3, row: 12 },
  pimboPlum: { say: 'Plums!', swing: 0.9, ease: 0, shut: 0.05, row: 55 },
  pimboShell: { say: '/ʃˈɛᵊl/.', voice: 'af_nova*3+af_jessica', swing: 0.95, ease: 0, row: 10 },
  pimboSunflower: { say: 'Sunflower!', swing: 1.2, ease: 3, row: 40 },
  pimboTulip: {
    say: '/tˈulˌɪp/.',
    voice: 'af_nova*3+af_sky',
    swing: 0.9,
    ease: 0,
    shut: 0.025,
    row: 48,
  },
  pimboTwig: { say: 'Twig!', swing: 0.9, ease: 3, shut: 0.025, row: 28 },
  pumaSound: { say: 'Pupa!', voice: 'af_nova*3+af_jessica', swing: 1.2, ease: 3, row: 24 },
  seeMapleSeedsSound: { row: 40 },
  superbSound: { swing: 1.2, ease: 8, row: 48 },
  sureSound: {
    say: '/ʃˈɔɹ/!',
    voice: 'af_nova*3+af_sky',
    pitch: 275,
    swing: 1.3,
    ease: 0,
    row: 10,
  },
  thereIsASignboardSound: {
    say: 'Oh look, a signboard, to farm /ˈænd/ forest!',
    voice: 'af_nova*3+af_heart',
  },
  thistleSound: { swing: 1.2, row: 24 },
  visitTheForestSound: { voice: 'af_nova*3+af_heart' },
  waitIGiveYouSound: { say: 'Wait! /ˈI wˌɪl/ give you one sugarcane.' },
  whatIsThisSound: {
    say: '/wˌʌt ɪz ðˈɪs/?',
    voice: 'af_nova*3+af_jessica',
    pitch: 300,
    swing: 1.2,
    rise: 1,
    ease: 0,
    row: 14,
  },
  whatObjectsSound: { swing: 1.2, ease: 3, row: 32 },
  whereToGoSound: {
    say: '/hwˈɛɹ nˈɛkst/?',
    voice: 'af_nova*3+af_sky',
    pitch: 300,
    swing: 1.3,
    rise: 2,
    ease: 3,
    row: 60,
  },
  wowSound: { say: 'Wow.', voice: 'af_nova*3+af_jessica', swing: 1.1, ease: 3, row: 18 },
  youPeelSound: { voice: 'af_kore*3+af_heart' },
};

/** Takes a line as it is directed here. */
export async function perform(
  model: Model,
  { id, speaker, text, seconds }: Cue,
): Promise<Float32Array> {
  // What is left in `own` must be fields of `Reader` alone, so a new field of `Direction` that is
  // no such field has to be taken out here too. `kirroLotus` gives its own text, 0.55 seconds
  // whatever the cue's time, and leaves swing, ease, shut and row in `own`.
  const { say = text, lasts = seconds, after, ...own } = lines[id] ?? {};
  // Later fields win: for `kirroLotus` voice, size 1.07 and pitch 238 come from `cast`, while
  // swing goes from 1.05 to 1.2 and ease from 6 to 3.
  const reader = { ...cast[speaker], ...own };
  if (!after) return read(model, say, reader, lasts);
  const { at, say: more, ...manner } = after;
  // The first part has only the time until the second begins, so `lasts` has no effect on a line
  // with `after`.
  const first = await read(model, say, reader, at);
  // The second part gets what remains of the cue: with `at` at 2.25, a cue of 4 seconds would
  // leave it 1.75. So `at` has to lie well before the cue's end.
  const second = await read(model, more, { ...cast[speaker], ...manner }, seconds - at);
  const start = Math.round(at * MODEL_RATE);
  // A new wave is all zeros, so any gap between the end of the first part and the start of the
  // second is silence. With `at` at 2.25 the second part starts at sample 54000.
  const both = new Float32Array(start + second.length);
  both.set(first);
  // Set last, the second part replaces whatever of the first reaches past `start`; the two are not
  // mixed.
  both.set(second, start);
  return both;
}
