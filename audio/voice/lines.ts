import type { Signal } from '../dsp/signal.ts';
import type { Cue } from '../script.ts';
import { cast } from './cast.ts';
import { say } from './speech.ts';

export const speak = ({ speaker, text, seconds }: Cue): Signal =>
  say(cast[speaker], text.replaceAll('Hmm', 'Hum'), seconds);
