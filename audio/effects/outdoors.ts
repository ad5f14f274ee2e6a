/*
 * Builds the sounds of birds, frogs, insects, turtles, a boat and moving water. Recipes place
 * short voiced or noisy parts at fixed seconds, borrowing whole calls from the animal voices and
 * small parts such as `smack` and `pop` from their neighbours. The boat's engine and the swirling
 * water fill whatever length they are given, and only the water is closed into a ring.
 */
import { bandPass, highPass, lowPass } from '../dsp/filter.ts';
import { between } from '../dsp/random.ts';
import { round } from '../dsp/round.ts';
import { curve, gain, mix, mixRound } from '../dsp/signal.ts';
import { bubble, crackle, noise, puff, swell, tone } from '../dsp/source.ts';
import { perform } from '../music/band.ts';
import { far, frog, heron, katydid } from './calls.ts';
import { pop } from './chimes.ts';
import { smack } from './hands.ts';
import type { Recipes } from './recipe.ts';

/** Animals, and the boat that goes by. */

export const outdoors: Recipes = {
  // One broad rush, then wing beats 0.22 seconds apart from 0.4 on. Each beat has 0.78 of the
  // level before it, from 2.2 down to 0.81.
  birdFlySound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(
          bandPass(noise(random, 0.45), curve([0, 350], [0.25, 1100], [0.45, 450]), 1),
          swell(0.45, 1.3),
        ),
        gain: 1.1,
      },
      ...[0.4, 0.62, 0.84, 1.06, 1.28].map((at, i) => ({
        at,
        sound: gain(lowPass(noise(random, 0.2), curve([0, 700], [0.16, 240])), swell(0.17, 1.2)),
        gain: 2.2 * 0.78 ** i,
      })),
    ]),
  // The pitch waits 30 milliseconds, then rises by half, from 330 to 495 hertz. The fade is fixed
  // at 0.28 seconds, whatever the length.
  chamelonJumpSound: (_, length) =>
    gain(
      tone(length, curve([0, 330], [0.03, 330], [0.17, 495]), [1, 0.5, 0.35, 0.2, 0.12, 0.06]),
      puff(0.002, 0.28),
    ),
  frogSound: (random, length) => mix(length, [{ at: 0.01, sound: frog(random) }]),
  // The leap climbs from 170 to about 417 hertz with a quick wobble of 25 either way. The plop
  // begins at 0.25, just before the leap ends at 0.26.
  frogJumpSound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(
          tone(0.26, (time) => 170 + 950 * time + 25 * Math.sin(150 * time), [1, 0.6, 0.3, 0.2]),
          puff(0.004, 0.24),
        ),
        gain: 0.7,
      },
      { at: 0.25, sound: bubble(520, 0.1, 1) },
      { at: 0.3, sound: bubble(between(random, 1300, 1700), 0.05), gain: 0.3 },
    ]),
  // In turn: the tongue shoots out and back, the lips close on the catch at 0.17, a gulp dips at
  // 0.3, and three smacks follow, each higher and softer.
  frogEatSound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(
          tone(0.2, curve([0, 500], [0.09, 1500], [0.18, 480]), [1, 0.1]),
          swell(0.2, 0.5),
        ),
        gain: 0.6,
      },
      { at: 0.17, sound: smack(random, 700), gain: 1.2 },
      {
        at: 0.3,
        sound: gain(
          tone(0.14, curve([0, 330], [0.06, 190], [0.14, 300]), [1, 0.4, 0.2]),
          swell(0.14),
        ),
        gain: 0.7,
      },
      ...[0.5, 0.92, 1.34].map((at, i) => ({
        at,
        sound: smack(random, 620 + 50 * i),
        gain: 0.8 - 0.12 * i,
      })),
    ]),
  // At distance 0.6 the call is dulled above about 4700 hertz and followed by three faint copies
  // at 0.12, 0.08 and 0.06 of its level.
  heronSound: (random, length) => mix(length, far(heron(random), 0.6)),
  insectSound1: (random, length) => {
    const wander = curve([0, 214], [0.35, 228], [0.7, 216], [1.1, 226], [length, 208]);
    // Drawn once, outside the loudness function: a draw for every moment of the sound would turn
    // the steady flutter into noise.
    const flutter = 2 * Math.PI * between(random, 22, 26);
    return gain(
      lowPass(
        tone(length, wander, [1, 0.6, 0.5, 0.35, 0.3, 0.2, 0.15, 0.1]),
        curve([0, 700], [0.75, 2200], [length, 600]),
      ),
      (time) => swell(length, 1.4)(time) * (1 + 0.18 * Math.sin(flutter * time)),
    );
  },
  insectSound2: (random, length) =>
    mix(length, [
      { at: 0.02, sound: katydid(random) },
      { at: 0.22, sound: katydid(random), gain: 0.85 },
    ]),
  // The whistle has risen to 430 hertz by 0.26, and the pop takes over from that same pitch at
  // 0.27.
  turtleSound: (_, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(
          tone(0.34, curve([0, 190], [0.26, 430]), [1, 0.12, 0.25, 0.05, 0.1]),
          swell(0.34, 0.7),
        ),
      },
      { at: 0.27, sound: pop(430, 700), gain: 0.6 },
    ]),
  // Seven steps, the last at 5 seconds with 0.82 to the sixth power, about 0.3 of the level.
  // Within a step the leaves and the thud come first, and the drag follows at 0.13 and ends at
  // 0.38, inside the 0.4 of the step.
  turtleWalkSound: (random, length) =>
    mix(
      length,
      Array.from({ length: 7 }, (_, step) => ({
        at: step * 0.8333,
        sound: mix(0.4, [
          {
            at: 0,
            sound: bandPass(
              crackle(random, 0.14, (time) => 5200 * swell(0.14)(time), 0.0011),
              1900,
              0.7,
            ),
          },
          { at: 0, sound: gain(tone(0.1, 105), puff(0.004, 0.07)), gain: 0.35 },
          {
            at: 0.13,
            sound: gain(
              bandPass(noise(random, 0.25), curve([0, 2400], [0.25, 1500]), 1),
              swell(0.25),
            ),
            gain: 0.16,
          },
        ]),
        gain: 0.82 ** step,
      })),
    ),
  boatSound1: (random, length) => {
    // Eight strokes a second for the whole length, every second one weaker. A stroke lasts 0.12
    // seconds, just under the 0.125 between starts, so strokes do not overlap.
    const knocks = Array.from({ length: Math.ceil(length * 8) }, (_, i) => ({
      at: i / 8,
      sound: mix(0.12, [
        {
          at: 0,
          sound: gain(tone(0.12, curve([0, 165], [0.05, 92]), [1, 0.5, 0.25]), puff(0.003, 0.08)),
        },
        {
          at: 0.004,
          sound: gain(bandPass(noise(random, 0.1), 520, 1.5), puff(0.002, 0.05)),
          gain: 0.8,
        },
      ]),
      gain: i % 2 ? 0.85 : 1,
    }));
    const water = bandPass(noise(random, length), 750, 0.7);
    // The squared sine peaks twice per turn, so the water laps 1.8 times a second, between 0.12
    // and 0.22.
    const lapping = (time: number): number => 0.12 + 0.1 * Math.sin(2 * Math.PI * 0.9 * time) ** 2;
    const drops = Array.from({ length: 16 }, () => ({
      at: between(random, 0, length - 0.2),
      sound: bubble(between(random, 450, 1100), 0.08),
      gain: between(random, 0.08, 0.2),
    }));
    const all = mix(length, [...knocks, ...drops, { at: 0, sound: gain(water, lapping) }]);
    // Fades out over the final second, so the length must be more than one second.
    return gain(all, curve([0, 1], [length - 1, 1], [length, 0]));
  },
  boatHornSound: async (random, length) => {
    const toots = [
      { at: 0, length: 0.28 },
      { at: 0.42, length: 0.85 },
    ];
    // Each toot becomes two notes that keep its start and length. Both instruments play the same
    // list, and the steam below reads the same `toots`, so changing a toot moves all three.
    const notes = toots.flatMap((toot) => [53, 57].map((key) => ({ ...toot, key, force: 0.9 })));
    const reeds = await perform(
      [
        { instrument: 'reedOrgan', notes },
        { instrument: 'horns', notes },
      ],
      length,
    );
    const steam = toots.map((toot) => ({
      at: toot.at,
      sound: gain(bandPass(noise(random, toot.length), 900, 0.8), swell(toot.length, 0.4)),
      gain: 0.006,
    }));
    return mix(length, [{ at: 0, sound: reeds }, ...steam]);
  },
  waterMovementSound: (random, length) => {
    // The band swings between 450 and 1150 hertz exactly three times in the length, so it ends
    // where it began and the ring closes without a step.
    const swirl = round(noise(random, length), (strip) =>
      bandPass(strip, (time) => 800 + 350 * Math.sin((2 * Math.PI * 3 * time) / length), 1.6),
    );
    // One bubble falls in each of 18 equal slots, within its first nine tenths, which keeps them
    // irregular without long gaps. With a length of 3.6 a slot is 0.2 seconds.
    const bubbles = Array.from({ length: 18 }, (_, i) => ({
      at: ((i + between(random, 0, 0.9)) * length) / 18,
      sound: bubble(between(random, 500, 1500), between(random, 0.04, 0.1), 0.8),
      gain: between(random, 0.25, 0.6),
    }));
    return mixRound(length, [{ at: 0, sound: highPass(swirl, 200), gain: 0.55 }, ...bubbles]);
  },
};
