import type { Symbols } from '../library/library.ts';
import { shape } from '../library/shape.ts';
import { mirrored } from '../library/wrap.ts';
import type { Drawing, Layer, Pose } from '../stage/symbol.ts';
import { linkBar } from './link-bar.ts';
import { button } from './parts.ts';

/** A part of a figure that moves to `peak` on frame `middle` and comes back. */
const swaying =
  (middle: number, last: number) =>
  (layer: Layer, peak: Pose): Layer => ({ ...layer, keys: { [middle]: peak, [last]: 'rest' } });

const pimbo = swaying(7, 14);
const kirro = swaying(15, 29);

const eye = (x: number, y: number): Drawing['outlines'] => [
  { path: `M${x - 5.5} ${y}a5.5 8 0 1 0 11 0a5.5 8 0 1 0 -11 0Z`, fill: '#FFFFFF' },
  { path: `M${x - 2.6} ${y - 2}a2.6 3.4 0 1 0 5.2 0a2.6 3.4 0 1 0 -5.2 0Z`, fill: '#2B1F2B' },
];

/** The beak's four facets, about its middle. */
const beak: Drawing = {
  outlines: [
    { path: 'M0 -8.5L-6 -2L0 0Z', fill: '#DDDDD8' },
    { path: 'M0 -8.5L6 -2L0 0Z', fill: '#D5D1C9' },
    { path: 'M-6 -2L0 8.5V0Z', fill: '#C6C1B2' },
    { path: 'M6 -2L0 8.5V0Z', fill: '#BFB9A7' },
  ],
};
const SHADE = 'rgba(0,0,0,0.3)';
const owlShadows: Drawing = {
  outlines: [
    { path: 'M13.6 27.9L7.6 34.4L13.6 44.9L19.6 34.4Z', fill: SHADE },
    { path: 'M3.2 52.9a16 3 0 1 0 32 0a16 3 0 1 0 -32 0Z', fill: SHADE },
  ],
};
const eyeShadow = shape('M2 18.5a13 9 0 1 0 26 0a13 9 0 1 0 -26 0Z', 'rgba(0,0,0,0.18)');

export const win: Symbols = {
  YouWinScreen: {
    graphic: true,
    layers: [
      { child: '_610a', at: [-6.4, -4.8], scale: 1.02 },
      { child: 'shadoqw', at: [364, 439.4], scale: 1.512 },
      {
        child: 'KirroHappy_win',
        at: [360.4, 260.9],
        scale: 1.298,
        pivot: [-0.1, 0.1],
        ...mirrored,
      },
      { child: 'shadoqw', at: [542.8, 435.1], scale: 1.512 },
      { child: 'Baby_watch_cam_win', at: [541.4, 256.6], scale: 0.747, pivot: [0.1, -0.2] },
      { child: 'you_winNew', at: [2.6, 138.9], scale: 0.542, turn: -10.7 },
      { child: 'Symbol82', name: 'BtnPlayAgain', at: [725.4, 414.9] },
      ...linkBar,
    ],
  },
  Symbol82: button('replay4', [-58.5, -58.5], 0.56),
  /** Pimbo shows the owl that she made of a pine cone. */
  Baby_watch_cam_win: {
    frames: 15,
    layers: [
      { child: 'legfull01_2nddress', at: [-23.4, 174], scale: [1, 1.001], skew: [2.8, 0] },
      { child: 'legfull01_2nddress', at: [26, 173.3], scale: [1, 1.001], skew: [-2.8, 180] },
      { child: 'B_leg3_withshooe_1', at: [40, 218], scale: 1.255, skew: [-22, 158] },
      { child: 'B_leg3_withshooe_1', at: [-37.4, 218.8], scale: 1.255, turn: 22 },
      pimbo(
        {
          child: 'gr_2nddress_arm_l',
          at: [-48, 32.5],
          scale: [0.998, 0.997],
          skew: [-0.7, 176.1],
          pivot: [-11.6, -28.3],
        },
        { at: [-48, 31.4] },
      ),
      pimbo(
        {
          child: 'gr_2nddress_arm_l',
          at: [44.7, 29.2],
          scale: [0.998, 0.997],
          skew: [2.1, 5.4],
          pivot: [-11.8, -28.3],
        },
        { at: [44.7, 28.2] },
      ),
      pimbo(
        { child: 'c_body_2nddress_withcam', at: [-4.1, 41.4], scale: [1.172, 1.051] },
        { at: [-4.1, 40.6] },
      ),
      pimbo(
        { child: 'Babyface1_withpony', at: [2.4, -69.1], scale: 0.966, pivot: [2.8, 11.9] },
        { at: [2.4, -70.3] },
      ),
      pimbo(
        { child: 'Babymouth01_1', frame: 7, at: [-1.9, -4.3], scale: 0.966 },
        { at: [-1.9, -5.5] },
      ),
      pimbo({ child: 'Pimbo1Eyefrontblink', at: [4.3, -56.9], scale: 1.387 }, { at: [4.3, -58.1] }),
      pimbo(
        { child: 'Lhandbaby_2nddress', frame: 0, at: [79.5, 66.6], skew: [-120.8, 59.2] },
        { at: [78.7, 65.7] },
      ),
      pimbo(
        {
          child: 'c_finger_3',
          frame: 10,
          at: [92.6, 53.8],
          skew: [-107.9, 72.1],
          pivot: [11.4, -15.2],
        },
        { at: [91.9, 53] },
      ),
      pimbo({ child: 'winowl', at: [104.2, 16.5], pivot: [17.5, 28] }, { at: [103.2, 15.5] }),
      pimbo(
        { child: 'Lhandbaby_2nddress', frame: 0, at: [-58.2, 99.9], skew: [-23.2, 156.8] },
        { at: [-58.7, 98.6] },
      ),
      pimbo(
        {
          child: 'c_finger_3',
          frame: 17,
          at: [-46.5, 115.5],
          skew: [-21.2, 158.8],
          pivot: [8.8, -15.3],
        },
        { at: [-48.8, 112.5] },
      ),
    ],
  },
  winowl: {
    graphic: true,
    layers: [
      { child: owlShadows },
      {
        child: 'pine',
        at: [14.6, 55.4],
        scale: [0.788, 0.816],
        skew: [-1.6, -2.2],
        pivot: [-4.3, 33.5],
      },
      { child: eyeShadow },
      { child: { outlines: [...eye(7.9, 16.7), ...eye(21.5, 16.8)] } },
      { child: beak, at: [13.6, 35] },
    ],
  },
  /** Kirro shows the photo of the butterfly's life. */
  KirroHappy_win: {
    frames: 30,
    layers: [
      { child: '_183a', at: [-34.5, 41.6], scale: 0.25 },
      kirro(
        { child: 'Kirrybackhair', at: [-0.4, -82.2], scale: 1.1, pivot: [-0.1, -0.1] },
        { at: [3.3, -81], turn: 4.5, pivot: [0, 0] },
      ),
      kirro(
        {
          child: 'Kirryarm',
          at: [-39.2, -11.5],
          scale: 1.1,
          skew: [24, -156],
          pivot: [0, -0.4],
        },
        { at: [-39.2, -10.1] },
      ),
      { child: 'Kirryhand', at: [-60.9, 5.4], scale: [1.1, 0.78], skew: [50.2, -129.8] },
      kirro({ child: 'Kirrydress', at: [3.5, 22.4], scale: 1.1 }, { at: [3.2, 23.8] }),
      kirro(
        { child: 'Kirryface', frame: 0, at: [1.6, -84.7], scale: 1.1 },
        { at: [5.5, -83.6], turn: 4.5 },
      ),
      kirro(
        { child: 'Kirryarm', at: [39.4, -7.9], scale: [1.1, 1.12], turn: -15, pivot: [0, -0.4] },
        { at: [39.6, -7.1], scale: [1.1, 1.08] },
      ),
      kirro(
        {
          child: 'butlifecyclebigpoupphotoanimebitmap',
          frame: 0,
          at: [-32.8, 19.2],
          scale: 0.167,
          skew: [-0.2, 179.8],
        },
        { at: [-32.8, 16.9] },
      ),
      kirro(
        {
          child: 'jhandcopy',
          frame: 25,
          at: [-71.5, 11.4],
          scale: [0.97, 1.121],
          skew: [65.3, -114],
          pivot: [4, -9.3],
        },
        { at: [-71.5, 8.8] },
      ),
      kirro(
        {
          child: 'jhandcopy',
          frame: 24,
          at: [12.1, 23.1],
          scale: [0.97, 1.121],
          skew: [84, 83.2],
          pivot: [4.1, -9.3],
        },
        { at: [11.4, 22.1], skew: [86.7, 86] },
      ),
      kirro(
        { child: 'Kirryhand', at: [30, 11.8], scale: 1.1, turn: 73.5 },
        { at: [29.8, 10.8], turn: 76.2 },
      ),
      kirro(
        { child: 'Kirsylips', frame: 6, at: [-5.6, -47.8], scale: 1.1, turn: -1.3 },
        { at: [-3.9, -47.4], scale: [1.18, 1.1], turn: 3.1 },
      ),
      kirro(
        { child: 'Kirsyeye', at: [-3, -82.7], scale: 1.1, turn: -1.5 },
        { at: [0.6, -81.9], turn: 3 },
      ),
    ],
  },
  butlifecyclebigpoupphotoanimebitmap: {
    graphic: true,
    layers: [{ child: 'Bitmap5', at: [-213.6, -195.5] }],
  },
};
