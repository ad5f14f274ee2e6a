/*
 * Maps mouth shapes to pictures: the numbers in `LIPS` serve both as frames of the sheet and as
 * places in the picture list, and a second clip plays a murmur through the same list.
 */
import type { Symbols } from '../../../library/library.ts';
import type { PictureId } from '../../../library/places.ts';
import { picture, poseSheet } from '../../pose-sheet.ts';
import { mild, mindfulLips } from '../../sympathy.ts';

/** Frames of `leaps34`. */
export const LIPS = { smile: 0, laugh: 1, scared: 2, sad: 3, open: 4, joy: 5, round: 6 } as const;

/**
 * In the order of `LIPS`: `LIPS.sad` is 3 and so finds '_216a'. Reordering one means reordering
 * the other.
 */
const SIDE = ['_209a', '_215a', '_225a', '_216a', '_224a', '_221a', '_307a'] as const;

/** For an unhappy Kirro. */
const FROWN = mild(picture(SIDE[LIPS.sad]));

/** Three frames for each shape, then a pause with the mouth at rest. */
const MURMUR = [LIPS.smile, LIPS.open, LIPS.joy, LIPS.round, LIPS.smile, LIPS.laugh, LIPS.open];

/**
 * The murmur's seven shapes fill frames 0 to 20, and the pause runs from 21 to 35.
 */
export const mouths: Symbols = {
  leaps34: mindfulLips('H', poseSheet(SIDE.length, { ...SIDE }), {
    [SIDE[LIPS.smile]]: FROWN,
    [SIDE[LIPS.laugh]]: FROWN,
    [SIDE[LIPS.joy]]: FROWN,
    [SIDE[LIPS.open]]: picture(SIDE[LIPS.round]),
  }),
  leaps34lipesink: {
    frames: 36,
    layers: [
      ...MURMUR.map((shape, i) => picture(SIDE[shape] as PictureId, [i * 3, i * 3 + 2])),
      picture('_209a', [21, 35]),
    ],
  },
};
