import { lowPass } from '../dsp/filter.ts';
import { decibels, mix, type Signal, seconds } from '../dsp/signal.ts';

/** What is called over the hills they answer three times, each time softer and duller. */
export function answered(call: Signal): Signal {
  const answers = [1, 2, 3].map((turn) => ({
    at: 0.25 + 0.6 * turn,
    sound: lowPass(call, 3400 / turn),
    gain: decibels(-6 * turn - 1),
  }));
  return mix(seconds(call), [{ at: 0, sound: call }, ...answers]);
}
