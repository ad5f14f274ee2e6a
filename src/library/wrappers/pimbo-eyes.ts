import { wrapAll } from '../wrap.ts';

/** Pimbo's eyes: each eye open, half shut and shut, its pupil and its brow. */
export const pimboEyes = {
  ...wrapAll({
    // From the side: the nearer eye ...
    'Symbol9_1 Symbol9copy2 Symbol9copy3': [
      '_46',
      [0.258, 0.265],
      27.6,
      -25.1,
      { skew: [2.7, -177.3] },
    ],
    'Symbol11 Symbol11copy2 Symbol11copy3': [
      '_47',
      [0.256, 0.261],
      26.9,
      -24.9,
      { skew: [2.7, -177.3] },
    ],
    'Symbol12 Symbol12copy2 Symbol12copy3': [
      '_48',
      [0.256, 0.264],
      27,
      -25.5,
      { skew: [2.7, -177.3] },
    ],

    // ... the farther one ...
    'Symbol6_1 Symbol6copy2 Symbol6copy3': [
      '_51',
      [0.225, 0.213],
      -21.9,
      -28.7,
      { skew: [8.9, 6.4] },
    ],
    'Symbol7 Symbol7copy2_1 Symbol7copy3': [
      '_52',
      [0.226, 0.214],
      -21.1,
      -28.1,
      { skew: [8.9, 5] },
    ],
    'Symbol8_1 Symbol8copy2 Symbol8copy3': [
      '_53689',
      [0.298, 0.276],
      -18.8,
      -29.2,
      { skew: [9.3, 6.7] },
    ],

    // ... and the pupil of both.
    'Symbol5_1 Symbol5copy Symbol5copy4 Symbol5copy5 Symbol5copy6 Symbol5copy7': [
      '_49',
      [0.181, 0.19],
      -13.9,
      -16.9,
      { turn: 4 },
    ],

    // Tense or in tears, from the front.
    Symbol__G1: ['HD1', [0.282, 0.267], -21, -22.4],
    Symbol__G2: ['HD2', [0.283, 0.268], -21, -22.4],
    Symbol__G3: ['HD3', [0.279, 0.265], -21, -22.4],
    Symbol__G4: ['HD4', [0.252, 0.225], -11.2, -11.6],
    eyedropshspe01: ['_59a', 0.25, -16, -10.1],
  }),
  ...wrapAll(
    {
      // From the front.
      'EyeBack1 EyeBack1copy': ['_30', 0.196, -18.2, -18.3],
      'EyeBack2 EyeBack2copy': ['_31', 0.196, -17.7, -18.3],
      'EyeBack3 EyeBack3copy': ['_32', 0.196, -17.7, -18.6],
      'EyeBall EyeBallcopy': ['_33', 0.166, -10.85, -11.9],
      'Eyebrow Eyebrowcopy': ['_34', 0.169, -8.8, -2.8],
      Symbol3_1: ['Bitmap2copy', 0.25, -7.2, -4.2],
    },
    { clip: true },
  ),
};
