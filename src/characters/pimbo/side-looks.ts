/*
 * Builds two clips of her in the three-quarter view. For the tree, the figure moves through two
 * poses, while each eye runs as two layers because its drawing changes partway. For the waterfall,
 * her parts are taken out of the side figure and stacked anew around a camera, with flash and
 * photo timed by frame ranges. Scripts on set frames start the sound and cue the story.
 */
import { playInto } from '../../controller/handles.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import { own } from '../../library/places.ts';
import type { Key, Layer } from '../../stage/symbol.ts';
import { type Figure, layersOf } from '../figure.ts';
import { headBy, mouthing, type Pose, posed } from './figure.ts';
import { ARM_BEHIND, FROM_THE_SIDE } from './side-figure.ts';

/** In the three-quarter view: up into the tree, and at the waterfall through her camera. */

// --- the maple tree -------------------------------------------------------------------------------

const { farEye, nearEye, ...eyeless } = ARM_BEHIND;

/**
 * Reached at frame 9. It also holds the keys for both eyes: `lifted` aims the first eye layer at
 * frame 9, though that layer ends at 8, and the second layer starts from this very place, so the
 * eye doesn't jump at the change.
 */
const DOWN: Pose = {
  ...headBy(FROM_THE_SIDE, -3, 7.1, -4.5),
  body: { scale: [1, 0.99] },
  farArm: { at: [-33.6, 33] },
  farForearm: { at: [-43.7, 77.9] },
  farHand: { at: [-69, 106.1], skew: [14.5, -165.5] },
  nearArm: { at: [33.9, 31.8] },
  nearForearm: { at: [56, 74.1] },
  nearHand: { at: [43.5, 117.3] },
};
const UP = mouthing(
  {
    ...headBy(FROM_THE_SIDE, 18.2, -1.6, 8.5),
    body: { scale: [1, 1.02] },
    farArm: { at: [-33.6, 24], scale: [0.942, 1.1] },
    farForearm: { at: [-43.7, 69.5] },
    farHand: { at: [-69, 97.7] },
    nearArm: { at: [33.9, 22], scale: [1.082, 1.27] },
    nearForearm: { at: [56, 65.6] },
    nearHand: { at: [43.5, 108.8] },
  },
  { frame: 5 },
);

/** Shut from the glance down until her head is up; then they look into the tree. */
const lifted = (eye: Layer, child: string, down: Key = {}, up: Key = {}): Layer[] => [
  { ...eye, on: [0, 8], keys: { 9: down } },
  { ...eye, ...down, child, frame: 7, on: [9, 35], keys: { 9: {}, 19: { ...up, mode: 'free' } } },
];

// --- the waterfall --------------------------------------------------------------------------------

const {
  farArm,
  farForearm,
  farHand,
  nearArm,
  nearForearm,
  nearHand,
  body: _,
  ...itsFace
} = FROM_THE_SIDE;

const LENS = [-42, 67] as const;

/**
 * The order of the keys matters: the camera comes between body and face, the near arm last.
 * Changing mouth and eyes after the spread keeps their places in that order. The photo climbs 28.8
 * points, from y 46.6 to 17.8, inside `slot`, so both need the same frames, 20 to 30.
 */
const AT_WATERFALL = {
  farArm,
  farForearm,
  farHand,
  body: { child: '_572a', ...own('_572a') },
  camera: { child: 'cam', at: [-66.3, 12.5] },
  ...itsFace,
  mouth: { ...itsFace.mouth, frame: 5 },
  nearEye: { ...itsFace.nearEye, child: 'Eyeblink002_sider' },
  farEye: { ...itsFace.farEye, child: 'Eyebkink0sider' },
  // The flash grows and fades.
  flash: { child: '_315a', at: LENS, scale: 0.25, pivot: [136.5, 119], on: [4, 5] },
  glow: { child: 'Symbol3', at: LENS, alpha: 0.469, on: [6, 7] },
  afterglow: { child: 'Symbol4', at: LENS, alpha: 0.199, on: [8, 9] },
  // Then the photo comes out of the camera's top.
  photo: {
    child: 'photo_waterfall',
    at: [-37.1, 46.6],
    scale: 0.574,
    on: [20, 30],
    within: 'slot',
    keys: { 20: {}, 30: { at: [-37.1, 17.8] } },
  },
  slot: { child: { outlines: [{ path: 'M-55 4H-19V48H-55Z' }] }, mask: 'slot', on: [20, 30] },
  nearArm,
  nearForearm: { ...nearForearm, at: [63, 71], scale: [1.094, 1.2], skew: [100, 100] },
  nearHand: { ...nearHand, at: [20, 69], skew: [80, -100] },
} satisfies Figure;

export const sideLooks: Symbols = {
  Baby_looktree: {
    layers: [
      ...layersOf(eyeless, posed(eyeless, { 9: DOWN, 19: UP })),
      ...lifted(nearEye, 'Eyeblink002_sider', DOWN.nearEye, UP.nearEye),
      ...lifted(farEye, 'Eyebkink0sider', DOWN.farEye, UP.farEye),
    ],
    scripts: {
      // The upward-looking eyes are shown up to frame 35, so the clip halts here before the story
      // goes on.
      35: (clip) => {
        clip.stop();
        cue('laughPimbo');
      },
    },
  },
  Baby_photowaterfall: {
    layers: layersOf(AT_WATERFALL),
    scripts: {
      // The same frame in which `flash` first shows; move the two together.
      4: () => {
        playInto('cameraSND', 'cameraSound');
      },
      32: () => cue('pimboAskForBag'),
    },
  },
};
