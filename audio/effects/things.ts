/*
 * Builds the sounds of doors, wood, paper, a camera, a spray can and plants from a few shared
 * materials. `strike` with a list of partials gives hard bodies, filtered noise gives air and
 * friction, and `crackle` gives leaves and scratches. The helpers return one such event, and the
 * recipes time them so that contact, body and aftermath follow each other. Most lengths and starts
 * are fixed seconds that do not stretch with the recipe's length.
 */
import { bandPass, highPass, lowPass } from '../dsp/filter.ts';
import { between, type Random } from '../dsp/random.ts';
import { curve, gain, mix, type Signal } from '../dsp/signal.ts';
import { type Body, crackle, noise, puff, strike, swell, tone } from '../dsp/source.ts';
import type { Recipes } from './recipe.ts';

/** Doors, boards, paper, plants: things that are handled. */

const latch: Body = [
  [2150, 0.05, 1],
  [3420, 0.035, 0.6],
  [5300, 0.02, 0.3],
];

/**
 * Only the pitches scale with `height`; the ringing times stay fixed. A board of 240 has partials
 * at 240, 504 and 792 hertz, the lowest gone after 0.13 seconds.
 */
const board = (height: number): Body => [
  [height, 0.13, 1],
  [height * 2.1, 0.08, 0.5],
  [height * 3.3, 0.05, 0.3],
];

/**
 * The strip of 0.08 seconds outlasts the longest partial of the latch, 0.05. The tiny burst of
 * noise adds the contact itself.
 */
const click = (random: Random, body: Body): Signal =>
  mix(0.08, [
    { at: 0, sound: strike(0.08, body) },
    { at: 0, sound: gain(highPass(noise(random, 0.01), 2500), puff(0.0003, 0.005)), gain: 0.5 },
  ]);

/** Wood that gives a little at a time; `pace` is how often a second it lets go. */
function creak(random: Random, length: number, pace: (time: number) => number): Signal {
  // Start of the next slip, kept between calls of the function below. It works only if that
  // function is asked for times in rising order.
  let next = 0;
  // Lets one sample of noise through per slip and silences the rest. At a pace of 100 the gaps are
  // 8.5 to 11.5 milliseconds. The pace must stay above zero: at zero the next slip would lie at
  // infinity and the wood would fall silent.
  const slips = gain(noise(random, length), (time) => {
    if (time < next) return 0;
    next = time + between(random, 0.85, 1.15) / pace(time);
    return 1;
  });
  // The lone samples carry little energy, hence the large gains. The narrow bands ring at each
  // slip and give the wood its voice.
  return mix(length, [
    { at: 0, sound: bandPass(slips, 620, 9), gain: 9 },
    { at: 0, sound: bandPass(slips, 1180, 10), gain: 7 },
    { at: 0, sound: bandPass(slips, 2350, 8), gain: 4 },
  ]);
}

/** Something flat slides over something smooth. */
const slide = (random: Random, length: number, from: number, to: number): Signal =>
  gain(bandPass(noise(random, length), curve([0, from], [length, to]), 0.9), swell(length));

/** Leaves, dry or green, that are moved. */
const rustle = (random: Random, length: number, most: number): Signal =>
  bandPass(
    crackle(random, length, (time) => most * swell(length)(time), 0.0008),
    4200,
    0.7,
  );

/**
 * Everything hangs on `height`: at 150 the thud falls from 240 to 150 hertz, the blow is cut at
 * 2100 and the chips sit around 1200. The chips thin out to nothing by 0.12 seconds.
 */
const chop = (random: Random, height: number, length: number): Signal =>
  mix(length, [
    {
      at: 0,
      sound: gain(tone(length, curve([0, height * 1.6], [0.04, height])), puff(0.001, 0.07)),
    },
    {
      at: 0,
      sound: gain(lowPass(noise(random, length), height * 14), puff(0.0005, 0.03)),
      gain: 0.9,
    },
    {
      at: 0.012,
      sound: bandPass(
        crackle(random, length * 0.6, curve([0, 2600], [0.12, 0]), 0.0018),
        height * 8,
        1.2,
      ),
      gain: 0.9,
    },
  ]);

export const things: Recipes = {
  // The latch clicks twice, the second time softer, and then the hinge creaks from 0.16 to 0.66,
  // its slips speeding up from 95 to 190 a second.
  doorOpen: (random, length) =>
    mix(length, [
      { at: 0, sound: click(random, latch), gain: 0.5 },
      { at: 0.07, sound: click(random, latch), gain: 0.25 },
      {
        at: 0.16,
        sound: gain(creak(random, 0.5, curve([0, 95], [0.45, 190])), swell(0.5, 0.7)),
        gain: 2.6,
      },
    ]),
  // The slide of air still sounds when the door meets its frame at 0.07. Three layers make up that
  // blow and share its start, so move them together; the latch falls in at 0.16.
  doorClose: (random, length) =>
    mix(length, [
      { at: 0, sound: slide(random, 0.1, 300, 700), gain: 0.3 },
      {
        at: 0.07,
        sound: gain(tone(0.3, curve([0, 150], [0.06, 88])), puff(0.002, 0.16)),
        gain: 1.2,
      },
      { at: 0.07, sound: gain(lowPass(noise(random, 0.2), 1100), puff(0.001, 0.06)), gain: 0.7 },
      { at: 0.07, sound: strike(0.2, board(260)), gain: 0.4 },
      { at: 0.16, sound: click(random, latch), gain: 0.5 },
    ]),
  // The knocks alternate between two boards, 365 and 430, as if between two sides. Their gaps
  // widen from 0.11 to 0.13 seconds while the level drops to 0.41.
  shakeSound: (random, length) =>
    mix(
      length,
      [0, 0.11, 0.22, 0.34, 0.47].map((at, i) => ({
        at,
        sound: mix(0.2, [
          { at: 0, sound: strike(0.2, board(i % 2 ? 430 : 365)) },
          {
            at: 0,
            sound: gain(lowPass(noise(random, 0.03), 2200), puff(0.0005, 0.012)),
            gain: 0.4,
          },
        ]),
        gain: 0.8 ** i,
      })),
    ),
  // The board is struck at 0.4, exactly when the slide of 0.4 seconds ends. Change both together.
  checklistAppearSound: (random, length) =>
    mix(length, [
      { at: 0, sound: slide(random, 0.4, 1500, 2900), gain: 0.7 },
      { at: 0.4, sound: strike(0.15, board(310)), gain: 0.5 },
      { at: 0.4, sound: gain(lowPass(noise(random, 0.05), 2600), puff(0.0006, 0.02)), gain: 0.6 },
    ]),
  swishSound: (random, length) => slide(random, length, 550, 2400),
  tickSound: (random, length) => {
    const scratch = (lasts: number, from: number, to: number): Signal =>
      gain(
        bandPass(
          crackle(random, lasts, () => 6000, 0.0005),
          curve([0, from], [lasts, to]),
          1.1,
        ),
        swell(lasts, 0.6),
      );
    // A short stroke falling in pitch, a gap of 0.03 seconds, then a longer one that rises, like a
    // tick drawn by hand.
    return mix(length, [
      { at: 0, sound: scratch(0.07, 3600, 2600) },
      { at: 0.1, sound: scratch(0.15, 2700, 4600), gain: 1.2 },
    ]);
  },
  cameraSound: (random, length) => {
    const shutter = (height: number): Signal =>
      mix(0.06, [
        {
          at: 0,
          sound: gain(bandPass(noise(random, 0.06), height, 1.5), puff(0.0004, 0.014)),
          gain: 2,
        },
        {
          at: 0,
          sound: strike(0.06, [
            [height * 0.5, 0.03, 0.5],
            [height * 1.6, 0.02, 0.4],
          ]),
        },
      ]);
    // Loudness trembles 75 times a second between 0.4 and 1, under an envelope that closes at 0.2.
    const motor = gain(
      tone(0.2, curve([0, 480], [0.08, 620], [0.2, 560]), [1, 0.6, 0.5, 0.3, 0.2]),
      (time) => swell(0.2, 0.5)(time) * (0.7 + 0.3 * Math.sin(2 * Math.PI * 75 * time)),
    );
    return mix(length, [
      { at: 0, sound: shutter(2900) },
      { at: 0.08, sound: shutter(2200) },
      { at: 0.15, sound: motor, gain: 0.1 },
    ]);
  },
  photoDropSound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: gain(bandPass(noise(random, 0.08), 1900, 0.8), puff(0.0006, 0.03)),
        gain: 1.6,
      },
      { at: 0, sound: strike(0.12, board(240)), gain: 0.3 },
      {
        at: 0.1,
        sound: gain(creak(random, 0.25, curve([0, 120], [0.25, 70])), swell(0.25)),
        gain: 1,
      },
    ]),
  // The partials at 1250, 2625 and 4125 hertz have died by about 0.13 seconds, so a longer length
  // adds hardly anything but silence.
  catchSound: (random, length) =>
    mix(length, [
      { at: 0, sound: strike(length, board(1250)) },
      { at: 0, sound: gain(noise(random, 0.02), puff(0.0003, 0.006)), gain: 0.7 },
    ]),
  // The loudness is held between 0.06 and `length - 0.14`, so the length must be over 0.2 seconds
  // for the points to stay in order.
  spraySound: (random, length) =>
    gain(
      mix(length, [
        { at: 0, sound: bandPass(noise(random, length), 5600, 0.7) },
        { at: 0, sound: bandPass(noise(random, length), 2300, 1.5), gain: 0.25 },
      ]),
      curve([0, 0], [0.06, 1], [length - 0.14, 0.9], [length, 0]),
    ),
  chopSound1: (random, length) => chop(random, 150, length),
  chopSound2: (random, length) => chop(random, 270, length),
  pluckSound: (random, length) =>
    mix(length, [
      {
        at: 0,
        sound: strike(0.08, [
          [880, 0.05, 1],
          [1900, 0.03, 0.7],
          [3300, 0.02, 0.4],
        ]),
      },
      { at: 0, sound: gain(highPass(noise(random, 0.02), 1200), puff(0.0004, 0.01)), gain: 0.8 },
      { at: 0.02, sound: rustle(random, 0.22, 900), gain: 0.7 },
    ]),
  pullSound: (random, length) => {
    // Within a tug the creak quickens until 0.42, and the root gives way at 0.43 with a low tone
    // whose wobble of 30 hertz soon dies out.
    const tug = mix(0.8, [
      { at: 0, sound: rustle(random, 0.45, 1800), gain: 1 },
      {
        at: 0.06,
        sound: gain(creak(random, 0.36, curve([0, 60], [0.36, 150])), swell(0.36)),
        gain: 1.8,
      },
      {
        at: 0.43,
        sound: gain(
          tone(0.3, (time) => 125 + 30 * Math.sin(75 * time) * Math.exp(-9 * time), [1, 0.4]),
          puff(0.003, 0.2),
        ),
        gain: 0.6,
      },
      { at: 0.45, sound: rustle(random, 0.25, 900), gain: 0.6 },
    ]);
    // Both pulls use the one signal made above, so they are identical but for the level. The
    // second starts at 0.83, after the 0.8 of the first.
    return mix(length, [
      { at: 0, sound: tug },
      { at: 0.83, sound: tug, gain: 1.1 },
    ]);
  },
  // Three rustles lie end to end, each thinner: 5000, 4300, then 3600 knocks a second at their
  // peaks. Five taps follow from 0.58, at least 0.06 apart and 0.05 long, so they stay separate.
  cleanSound: (random, length) =>
    mix(length, [
      ...[0, 0.19, 0.38].map((at, i) => ({ at, sound: rustle(random, 0.19, 5000 - 700 * i) })),
      ...[0.58, 0.66, 0.73, 0.79, 0.87].map((at) => ({
        at,
        sound: gain(
          bandPass(noise(random, 0.05), between(random, 2200, 3800), 2),
          puff(0.002, 0.03),
        ),
        gain: between(random, 0.25, 0.6),
      })),
    ]),
  // Each fruit lands lower than the one before, settling at 150, 125 and 100 hertz. A landing
  // lasts 0.2 seconds and so runs into the next.
  fruitDropSound: (random, length) =>
    mix(
      length,
      [0, 0.12, 0.25].map((at, i) => ({
        at,
        sound: mix(0.2, [
          {
            at: 0,
            sound: gain(
              tone(0.2, curve([0, 250 - 35 * i], [0.04, 150 - 25 * i])),
              puff(0.002, 0.1),
            ),
          },
          { at: 0, sound: rustle(random, 0.1, 900), gain: 0.5 },
        ]),
      })),
    ),
};
