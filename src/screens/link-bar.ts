import { stops } from '../characters/scripts.ts';
import type { Symbols } from '../library/library.ts';
import { shape } from '../library/shape.ts';
import { asOne } from '../library/whole.ts';
import type { Layer } from '../stage/symbol.ts';

/** Stands at the same places on every screen and level, in front of everything that is played. */
export const linkBar: readonly Layer[] = [
  { child: 'moreGamescopypimboGames', name: 'moreBtn', at: [48.8, 433.8], scale: [0.741, 0.733] },
  { child: 'Symbol30copy', name: 'BtnFacebook', at: [38.8, 35] },
  { child: 'Symbol9copy', name: 'BtnYouTube', at: [114.6, 35] },
  {
    child: 'Symbol1copy',
    name: 'BtnZWM',
    at: [650.1, 35.1],
    scale: 0.9,
    pivot: [0.1, 0.1],
    button: true,
  },
  { child: 'MC_fullScreenBtn', name: 'fullScreenBtn', at: [190.3, 35] },
];

/** A four-pointed star, 2 points across. */
const star = shape(
  'M0 -1C.12 -.3 .3 -.12 1 0C.3 .12 .12 .3 0 1C-.12 .3 -.3 .12 -1 0C-.3 -.12 -.12 -.3 0 -1Z',
  '#FFFFFF',
);

/** Each star flies along its own line and shrinks: centre and half size, first and last. */
const STARS = [
  [-26.5, 13.2, 18.9, 21, -52.6, -19.1, 3.3, 3.6],
  [30.3, -29.9, 10.5, 10.7, 41.2, -36.4, 4.1, 3.7],
  [3.2, -5.3, 10.6, 11.8, -8, -45, 6.1, 6],
  [7.5, 29.4, 13.9, 14.4, -16.5, 5.1, 2.6, 2.4],
  [42.2, -2.2, 11.3, 12.5, 94.2, 10.6, 3, 2.7],
  [48.3, 41.1, 19.5, 21.7, 90, 87.1, 4.2, 3.7],
  [-9.5, 61.8, 11, 11, -34.9, 91.1, 2.1, 2.1],
  [19.5, 54.7, 11.2, 12.5, 23.8, 89.4, 2.3, 2.5],
] as const;

/** Does nothing. */
const idle = { 0: () => {} };

export const linkBarSymbols: Symbols = {
  Symbol30copy: {
    graphic: true,
    layers: [{ child: 'fb', at: [-30.5, -29.7], scale: 0.401 }],
    scripts: idle,
  },
  Symbol9copy: {
    graphic: true,
    layers: [{ child: 'utube', at: [-31.1, -30.3], scale: 0.41 }],
    scripts: idle,
  },
  moreGamescopypimboGames: {
    graphic: true,
    layers: [{ child: 'FlowerLogo', at: [-65.5, -73.4], scale: 0.462 }],
    scripts: idle,
  },
  MC_fullScreenBtn: {
    graphic: true,
    layers: [
      { child: 'MC_FullScreen2', name: 'fullScreen2', at: [-0.5, 0.3] },
      { child: 'MC_FullScreen1', name: 'fullScreen1', at: [0.1, 0.2] },
    ],
    scripts: { 0: asOne },
  },
  // Out, pointed at, pressed, and what can be pressed.
  Symbol1copy: {
    frames: 4,
    layers: [
      { child: 'lim1', on: [0, 2, 3], at: [-161.5, -36.5] },
      { child: 'lim2', on: 1, at: [-162, -37] },
      { child: 'Mc_logoTotal_Linkcopynw', on: 1, at: [-56.3, -2], pivot: [-12, 5.9] },
    ],
    scripts: { 0: stops },
  },
  Mc_logoTotal_Linkcopynw: {
    frames: 57,
    layers: [
      {
        child: 'mcParticleInternal_linknw',
        at: [-127, -3.4],
        scale: 0.618,
        turn: 11.2,
        pivot: [-0.1, -0.1],
        keys: { 26: { at: [173.8, -9.4] }, 56: 'rest' },
      },
    ],
  },
  mcParticleInternal_linknw: {
    frames: 14,
    layers: STARS.map(([x, y, w, h, x1, y1, w1, h1]) => ({
      child: star,
      at: [x, y],
      scale: [w, h],
      keys: { 13: { at: [x1, y1], scale: [w1, h1] } },
    })),
  },
};
