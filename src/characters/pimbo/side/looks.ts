import type { Symbols } from '../../../library/library.ts';
import { own } from '../../../library/places.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { act } from '../../act.ts';
import { cues, plays, type Scripts } from '../../scripts.ts';
import { GAZE, LIPS, PIMBO_SIDE } from './rig.ts';

export const LENS = [-42, 67] as const;

/** It grows and fades. */
const FLASH: readonly Layer[] = [
  { child: '_315a', at: LENS, scale: 0.25, pivot: [136.5, 119], on: [4, 5] },
  { child: 'Symbol3', at: LENS, alpha: 0.469, on: [6, 7] },
  { child: 'Symbol4', at: LENS, alpha: 0.199, on: [8, 9] },
];

const SHOT: readonly Layer[] = [
  ...FLASH,
  // Then the photo comes out of the camera's top.
  {
    child: 'photo_waterfall',
    at: [-37.1, 46.6],
    scale: 0.574,
    on: [20, 30],
    within: 'slot',
    keys: { 20: {}, 30: { at: [-37.1, 17.8] } },
  },
  { child: { outlines: [{ path: 'M-55 4H-19V48H-55Z' }] }, mask: 'slot', on: [20, 30] },
];

/** The strap of the camera in her hand goes on behind her chin, to be seen when that sinks. */
export const STRAP = {
  child: {
    outlines: [
      { path: 'M-20 17C-12 12-4 4-1-10M14 17C16 7 16-2 16-14', stroke: '#2C3138', width: 7 },
      {
        path: 'M-24 19.5L-20 17C-12 12-4 4-1-10M13 22L14 17C16 7 16-2 16-14',
        stroke: '#5A6470',
        width: 3,
      },
    ],
  },
  in: 'camera',
  over: 'body',
} as const;

/** A steady stance, and the near hand on the camera before her chest. */
export const WITH_CAMERA = {
  parts: { body: { child: '_572a', pivot: [0, 0], ...own('_572a') } },
  front: ['nearArm', 'nearForearm', 'nearHand'],
  stands: { near: { to: [14, 70], elbow: [54, 76] }, camera: [-12.6, -21.6] },
} as const;

/** At the end of a clip the camera sinks back to where it hangs. */
export const lowersCamera = (last: number) =>
  ({ [last - 3]: { camera: 'hold' }, [last]: { camera: 'rest' } }) as const;

/** She takes a photo of what lies before her. */
export const takingPhoto = (frames: number, scripts: Scripts, shot = FLASH) =>
  act(PIMBO_SIDE, {
    frames,
    parts: WITH_CAMERA.parts,
    front: WITH_CAMERA.front,
    keys: {
      0: { ...WITH_CAMERA.stands, eyes: GAZE.upLeft, mouth: LIPS.joy },
      ...lowersCamera(frames - 1),
    },
    things: [
      { child: 'cam', at: [-66.3, 12.5], in: 'camera', over: 'body' },
      STRAP,
      ...shot.map((layer) => ({ ...layer, under: 'nearArm' as const })),
    ],
    scripts: { 4: plays('cameraSND', 'cameraSound'), ...scripts },
  });

/** In the three-quarter view: up into the tree, and at the waterfall through her camera. */
export const sideLooks: Symbols = {
  Baby_looktree: act(PIMBO_SIDE, {
    frames: 36,
    keys: {
      9: { head: [-3, 7.1, -4.5], body: { height: 0.986 }, eyes: 'shut' },
      19: {
        head: [18.2, -1.6, 8.5],
        body: { height: 1.02, shrug: 2 },
        eyes: GAZE.upLeft,
        mouth: LIPS.joy,
      },
    },
    ends: cues('laughPimbo'),
  }),
  Baby_photowaterfall: takingPhoto(33, { 32: cues('pimboAskForBag') }, SHOT),
};
