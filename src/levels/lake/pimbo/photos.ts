/*
 * Shows Pimbo with her camera at the lake, once snapping towards the grasshopper and once at the
 * waterfall. The first clip ends by stepping the frog on and returning her to `normal`.
 */
import { act } from '../../../characters/act.ts';
import {
  LENS,
  lowersCamera,
  STRAP,
  takingPhoto,
  WITH_CAMERA,
} from '../../../characters/pimbo/side/looks.ts';
import { GAZE, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, stepsOn, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { drawn } from '../../../library/places.ts';
import { TURNED } from './spot.ts';

/**
 * Taken apart because `parts` has to be merged with `TURNED.parts`. Spreading `TURNED` after it
 * would replace the camera's parts altogether.
 */
const { parts, front, stands } = WITH_CAMERA;

/**
 * Flash and shutter sound both start on frame 4. By frame 9 the flash has grown from 0.122 to 1.47
 * and faded to 0.15.
 */
export const photos: Symbols = {
  /** The flash brings the frog. */
  Baby_photograssfoper_flip: act(PIMBO_SIDE, {
    frames: 17,
    parts: { ...parts, ...TURNED.parts },
    front,
    keys: {
      0: { ...stands, head: -4, eyes: GAZE.downLeft, mouth: LIPS.joy },
      ...lowersCamera(16),
    },
    things: [
      { child: '_573a', ...drawn('_573a'), in: 'camera', over: 'body' },
      STRAP,
      {
        child: 'Bitmap75',
        on: [4, 9],
        at: LENS,
        pivot: [273, 238],
        scale: 0.122,
        keys: { 4: {}, 6: { scale: 0.64, alpha: 0.8 }, 9: { scale: 1.47, alpha: 0.15 } },
      },
    ],
    scripts: { 4: plays('cameraSND', 'cameraSound') },
    ends: [stepsOn('frog'), goes('normal')],
  }),
  /** No step of the story leads here. */
  Baby_photowaterfallcopy: takingPhoto(17, { 16: [stops, cues('laughPimbo')] }),
};
