import { act } from '../../../characters/act.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { ON_LEGS } from '../../../characters/pimbo/front/legs.ts';
import { FROM_THE_FRONT, HAND, LIPS, PIMBO_FRONT } from '../../../characters/pimbo/front/rig.ts';
import { picture, poseSheet } from '../../../characters/pose-sheet.ts';
import { madeOf } from '../../../characters/rig.ts';
import { cues, goes, plays, stops } from '../../../characters/scripts.ts';
import type { Cue } from '../../../controller/cues.ts';
import { FARM } from '../../../controller/level-numbers.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { corner, type PictureId } from '../../../library/places.ts';
import type { Layer, SymbolData } from '../../../stage/symbol.ts';
import { PHOTOS, photoFalls } from '../story/butterflies.ts';
import { AT_THE_CREATURES } from './looks.ts';

const SHOTS = [PHOTOS.butterfly, PHOTOS.pupa, PHOTOS.egg, PHOTOS.caterpillar];

/** The flash grows in three steps. It lies over her face and hands, so it is no part of the camera. */
const flash = (child: PictureId, scale: number, first: number, last: number): Layer => {
  const [x, y] = corner(child);
  return { child, on: [first, last], scale, at: [x - 24, y + 80], presses: 'none' };
};

/** The photo of this shot rises out of its slot. */
const camera: SymbolData = {
  frames: 34,
  layers: [
    { child: '_430a', at: corner('_430a'), scale: 0.25 },
    {
      child: 'photo_001copy6',
      name: 'photo',
      on: [8, 33],
      at: [1.5, 66],
      scale: 0.66,
      keys: { 8: 'rest', 15: { at: [1.5, 30], ease: 0.6 } },
    },
    { child: '_429a', at: corner('_429a'), scale: 0.5 },
  ],
  scripts: {
    8: (clip) => {
      if (state.currentLevel !== FARM) return;
      const shot = SHOTS[state.photoCntr++];
      if (shot !== undefined) clip.find('photo')?.goTo(shot);
    },
    33: stops,
  },
};

/** A limb that has one outfit only, so that it has nothing to choose when it appears. */
const dressed = (label: string, id: PictureId): SymbolData => ({
  labels: { [label]: 0 },
  graphic: true,
  layers: [picture(id)],
  scripts: { 0: () => {} },
});

const as = (part: keyof typeof ON_LEGS, child: string) => ({ ...ON_LEGS[part], child });

/** Her shirt is without the camera, which is a clip of its own here. */
const PHOTOGRAPHER = madeOf(FROM_THE_FRONT, {
  ...ON_LEGS,
  leftLeg: as('leftLeg', 'legfull01_2nddresscopy'),
  rightLeg: as('rightLeg', 'legfull01_2nddresscopy'),
  leftArm: as('leftArm', 'gr_2nddress_arm_l_1'),
  rightArm: as('rightArm', 'gr_2nddress_arm_l_1'),
  head: as('head', 'Babyface1_withpony'),
  leftForearm: as('leftForearm', 'Lhandbaby_2nddress_1'),
  rightForearm: as('rightForearm', 'Lhandbaby_2nddress_1'),
  leftHand: as('leftHand', 'c_finger_1'),
  rightHand: as('rightHand', 'c_finger_1'),
});

/** Both hands before her belly, when her body has taken it so far from its rest. */
const holding = (x = 0, y = 0) =>
  ({
    left: { to: [x - 42, y + 94], elbow: [x - 72, y + 82], turn: -76 },
    right: { to: [x + 40, y + 92], elbow: [x + 70, y + 80], turn: 80 },
  }) as const;

type Shot = keyof typeof PHOTOS;

/** A photo in her hands, for us to see. */
const SHOWN = { at: [-1, 46], scale: 1.22 } as const;

/** On these frames it comes from the slot towards us. */
const PULLED = [41, 47] as const;

const pulledOut = (of: Shot) =>
  ({
    child: 'photo_001copy6',
    frame: PHOTOS[of],
    on: PULLED,
    in: 'body',
    seenOn: 47,
    under: 'rightHand',
    at: [1.5, 30],
    scale: 0.66,
    keys: { 41: {}, 47: { ...SHOWN, ease: 0.6 } },
  }) as const;

/** She `shows` the first shot of a pair, and for it her hands come up; for the second they are there. */
const takingPhoto = (cue: Cue, shows?: Shot) =>
  act(PHOTOGRAPHER, {
    frames: 48,
    front: ['rightHand', 'head', 'mouth', 'eyes'],
    things: [
      {
        child: 'camwithphoto',
        frame: 0,
        on: shows ? [[0, 18], PULLED] : [0, 18],
        in: 'body',
        over: 'leftHand',
      },
      {
        child: 'camwithphotocopy2',
        on: [19, shows ? PULLED[0] - 1 : 47],
        in: 'body',
        seenOn: 0,
        over: 'leftHand',
      },
      ...(shows ? [pulledOut(shows)] : []),
      flash('_431a', 0.25, 22, 22),
      flash('_432a', 0.25, 23, 24),
      flash('_433a', 0.496, 25, 26),
    ],
    keys: {
      0: { eyes: AT_THE_CREATURES },
      [shows ? 4 : 0]: {
        ...holding(),
        body: 'rest',
        leftHand: HAND.spread,
        eyes: AT_THE_CREATURES,
      },
      9: { body: { height: 0.965, lean: -2 }, head: -2.2, ...holding(-5.5, 5.5), eyes: 'shut' },
      12: { eyes: 'still' },
      19: { body: { lean: -4 }, head: 8.7, ...holding(-11), mouth: LIPS.joy, ease: 0.6 },
      23: { eyes: 'shut' },
      27: { eyes: { child: 'Pimbo1Eyedownside', frame: 0 } },
      34: 'hold',
      47: { all: 'rest', ...holding(), ease: 0.4 },
    },
    scripts: { 23: plays('cameraSND', 'cameraSound') },
    ends: cues(cue),
  });

/** She shows us the photo that she has just taken, and lets it fall before she takes the next. */
const showingPhoto = (of: Shot, next: string) =>
  mood(PIMBO_FRONT, 'normal', {
    beat: [9, 19],
    stands: holding(),
    peak: { head: [7, -1.3, 4.2], ...holding(0, -2) },
    things: [
      {
        child: 'photo_001copy6',
        frame: PHOTOS[of],
        ...SHOWN,
        in: 'right',
        under: 'rightForearm',
      },
    ],
    scripts: { 19: afterPasses(2, 'loopCnt', [photoFalls(of), goes(next)]) },
  });

export const photographing: Symbols = {
  Baby_normal_takeapicture: takingPhoto('appearPhotoInBasket', 'butterfly'),
  Baby_normal_withpicturenormal: showingPhoto('butterfly', 'takePhoto2'),
  Baby_normal_takeapicturecopy: takingPhoto('appearPhotoInBasket2'),
  Baby_normal_takeapicturecopy2: takingPhoto('appearPhotoInBasket3', 'egg'),
  Baby_normal_withpicturenormalcopy: showingPhoto('egg', 'takePhoto4'),
  Baby_normal_takeapicturecopy3: takingPhoto('appearPhotoInBasket4'),

  camwithphoto: camera,
  camwithphotocopy2: camera,
  gr_2nddress_arm_l_1: dressed('shirt', '_109a'),
  legfull01_2nddresscopy: dressed('pant', '_174a'),
  c_finger_1: poseSheet(18, { [HAND.resting]: '_110a', [HAND.spread]: '_137a' }),

  // The story does not come to these.
  ...moods(
    PIMBO_FRONT,
    {
      stands: holding(),
      things: [
        { child: 'photo_001copy6', frame: PHOTOS.butterfly, ...SHOWN, under: 'rightForearm' },
      ],
    },
    {
      Baby_normal_withpicture_tense: ['tense', { beat: [9, 19] }],
      Baby_normal_withpicture_sobing: 'sobbing',
    },
  ),
};
