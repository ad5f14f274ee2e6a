import { act } from '../characters/act.ts';
import { HAND, LIPS, OPEN_HAND, PIMBO_FRONT } from '../characters/pimbo/front/rig.ts';
import type { Symbols } from '../library/library.ts';
import { asDrawn, still } from '../library/picture.ts';
import { mirrored } from '../library/wrap.ts';
import type { Layer, Pose } from '../stage/symbol.ts';
import { linkBar } from './link-bar.ts';
import { button } from './parts.ts';

/** A part of a figure that moves to `peak` on frame `middle` and comes back. */
const swaying =
  (middle: number, last: number) =>
  (layer: Layer, peak: Pose): Layer => ({ ...layer, keys: { [middle]: peak, [last]: 'rest' } });

const SHOWS_HER_CRAFTS = { left: { forearm: -18 }, right: { arm: -10, forearm: -125, hand: 25 } };

const kirro = swaying(15, 29);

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
  Baby_watch_cam_win: act(PIMBO_FRONT, {
    frames: 15,
    keys: {
      0: { ...SHOWS_HER_CRAFTS, rightHand: OPEN_HAND, leftHand: HAND.butterfly, mouth: LIPS.joy },
      7: { head: [0, -1.2, 0], body: { height: 1.004 }, left: { forearm: -14 } },
      14: { ...SHOWS_HER_CRAFTS, head: 'rest', body: 'rest' },
    },
    things: [
      { child: 'winowl', at: [110, 56], scale: 0.92, pivot: [3, 34], in: 'right', hangs: true },
    ],
  }),
  winowl: still(
    { child: 'pine', at: [2.9, 35.7], scale: [1.321, 1.368], pivot: [0.1, 33.5] },
    asDrawn('Bitmap26'),
    asDrawn('Bitmap27'),
  ),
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
          at: [10.9, 21.9],
          scale: [0.97, 1.121],
          skew: [84, 83.2],
          pivot: [4.1, -9.3],
        },
        { at: [10.2, 21.4], skew: [86.7, 86] },
      ),
      kirro(
        { child: 'Kirryhand', at: [28.8, 10.6], scale: 1.1, turn: 73.5 },
        { at: [28.6, 10.1], turn: 76.2 },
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
