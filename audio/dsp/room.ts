import { lowPass } from './filter.ts';
import { between, random } from './random.ts';
import { add, decibels, type Signal, samples } from './signal.ts';

/** A touch of a friendly room: what its walls send back within a fifth of a second. */
const walls = (() => {
  const chance = random('walls');
  return Array.from({ length: 48 }, (_, i) => {
    const late = 0.009 + 0.19 * (i / 48) ** 1.4 + between(chance, 0, 0.004);
    const side = chance() < 0.5 ? -1 : 1;
    return { late: samples(late), gain: side * decibels(-25 - 110 * late) };
  });
})();

export function room(signal: Signal): Signal {
  const out = signal.slice();
  const soft = lowPass(signal, 4500);
  for (const { late, gain } of walls) add(out, soft, late, gain);
  return out;
}
