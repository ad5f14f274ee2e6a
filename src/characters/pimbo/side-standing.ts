/*
 * Builds the looping clips in which she stands, one per mood and direction. Each starts from a
 * whole figure, takes a face and sometimes another head, and ends with the keys of a sway, all
 * handed to `layersOf` in that order. Clapping has a figure of its own and a second set of keys
 * for the arms, run on the same beat as the head and body. Clips of one mood share their beat and
 * face, so a change to either shows in all of them.
 */
import type { Symbols } from '../../library/library.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';
import { layersOf } from '../figure.ts';
import { swaying } from '../sway.ts';
import { ARM_BEHIND, FROM_THE_SIDE } from './side-figure.ts';
import { face, head, type Side, type Sway, standing, swayed } from './side-mood.ts';

/**
 * In the three-quarter view she stands, watches, grows tense, sobs, laughs and claps. Each clip has
 * a `_flip` twin for places that show her the other way round: the same drawing, with the head that
 * keeps bow and parting on her same side.
 */

const CALM = face('Eyebkink001', 'Eyeblink002', 0);
const HAPPY = face('Eyebkink001', 'Eyeblink002', 1);
const WATCHING = face('Eyebkinkwatch', 'Eyeblinkwacth1', 1);
const TENSE = face('Eyebkinkwatchtense', 'Eyeblinkwacthtense1', 3);
/**
 * This mouth replaces the whole one from `face`, so frame 3 has to be given again beside the
 * scale.
 */
const SOBBING: Side = {
  ...face('Eyebkinksobbing', 'Eyeblinksobbing1', 3),
  mouth: { frame: 3, scale: [1.455, 1.278] },
};
/**
 * The far pupil moves from x 3.9 to -0.5 and the near one from 6.7 to 12.8. Both look left,
 * because the near eye is placed mirrored.
 */
const AT_THE_CRAFT = face('Eyebkink0siderdown', 'Eyeblink002_siderdown', 0);

const upright = standing(FROM_THE_SIDE);
/**
 * `swayed` reckons its keys from FROM_THE_SIDE whichever figure is drawn, so the moving parts of
 * ARM_BEHIND have to rest in the same places, or they would shift as well as sway.
 */
const armBehind = standing(ARM_BEHIND);

const breath = swaying(11, 23);
const wait = swaying(12, 24);
const sob = swaying(9, 19);
const laugh = swaying(6, 12);
const clap = swaying(5, 10);

/** Hearts rise round her mouth and spread out. */
const hearts: readonly Layer[] = [
  { child: 'Heart01', at: [-10.6, -26.5], scale: 0.567, skew: [-45, 135] },
  { child: 'Heart01', at: [-8, -4.3], scale: 0.42, skew: [48, 228] },
  { child: 'Heart01', at: [-39.1, -11.6], scale: 0.305, skew: [-90, 90] },
  { child: 'Heart01', at: [3.4, -13.7], scale: 0.48, skew: [18, 198] },
];
/**
 * Hearts go last, to lie over the figure, and get no keys from the sway. Only the layers are
 * carried over: a script on the clip passed in would be lost.
 */
const withHearts = ({ layers = [] }: SymbolData): SymbolData => ({
  layers: [...layers, ...hearts],
});

/** Forearms and hands are up before her chest, in front of everything. */
const { farArm, body, nearArm, farForearm, nearForearm, farHand, nearHand, ...itsFace } =
  FROM_THE_SIDE;
/**
 * The far upper arm uses the near arm's drawing. The far forearm comes before the face in the
 * order, the near forearm and both hands after it. Hand frames 5 and 9 are the clapping pair in
 * `bpaw`.
 */
const CLAPPING = {
  farArm: {
    ...nearArm,
    at: [-32, 33.5],
    scale: [1, 1.25],
    skew: [22, 22],
  },
  body,
  nearArm: { ...nearArm, at: [35.2, 29], scale: [1.082, 1.25], skew: [-4.4, 175.6] },
  farForearm: { ...farForearm, at: [-64.7, 84], scale: [0.994, 1.063], skew: [-138.2, -139] },
  ...itsFace,
  nearForearm: { ...nearForearm, at: [49.7, 86.7], scale: [1.036, 1.4], skew: [145, 145] },
  farHand: { ...farHand, frame: 5, at: [-30, 55.2], skew: [85, -95] },
  nearHand: { ...nearHand, frame: 9, at: [10.3, 45.9], skew: [-157, -157] },
} satisfies typeof FROM_THE_SIDE;

/**
 * At the peak the hands close in: their x positions are 40.3 apart at rest (-30 and 10.3) and 13.7
 * apart then (-15.1 and -1.4). Leave `arms` out of the sway passed in, since `clap` already sets
 * keys for the same six parts.
 */
const clapping = (sway: Omit<Sway, 'beat'>, ...looks: readonly Side[]): SymbolData => ({
  layers: layersOf(
    CLAPPING,
    HAPPY,
    { mouth: { frame: 1, at: [-19.7, -9.7], scale: [1.336, 1.173] } },
    ...looks,
    swayed({ beat: clap, ...sway }),
    clap({
      farArm: { scale: [1, 1.2], skew: [16.6, 16.6] },
      nearArm: { scale: [1.082, 1.2], skew: [-1.7, 178.3] },
      farForearm: { scale: [0.994, 1.24], skew: [-117.3, -118.1] },
      nearForearm: { at: [49.7, 82.3], scale: [1.036, 1.5], skew: [131.8, 131.8] },
      farHand: { at: [-15.1, 64], skew: [118.9, -61.1] },
      nearHand: { at: [-1.4, 50.9], skew: [-193.5, -193.5] },
    }),
  ),
});

/**
 * In the first clip, `arms: [0.8, 2]` lifts the far forearm by 2, the far hand by their mean, 1.4,
 * and the other arm parts by 0.8. Without `stretch` the body gets no key; a stretch of 2 scales
 * its height to 1.02.
 */
export const sideStanding: Symbols = {
  Babystnd34normal: upright({ beat: breath, head: [3.5, 0.7, 2.5], arms: [0.8, 2] }, CALM),
  Babystnd34normal_flip: armBehind(
    { beat: breath, head: [3.4, 0.5, 3], stretch: 1, arms: [0.8, 1.9] },
    CALM,
    head('baby_face_newcopyfdfdfdghhjh'),
  ),
  Babystnd34normallookkircraft: armBehind(
    { beat: breath, head: [3.3, -0.7, 2.7], stretch: 1, arms: [0.8, 2.3] },
    AT_THE_CRAFT,
  ),

  Babystnd34watch: upright(
    { beat: wait, head: [0.9, -3, 0.7], stretch: 1, arms: [2.4, 3.4] },
    WATCHING,
  ),
  Babystnd34watch_flip: upright(
    { beat: wait, head: [5.2, 0.8, 4.5], stretch: 1, arms: [1.9, 2.5] },
    WATCHING,
    head('baby_face_newcopydsdsdsds'),
  ),

  Babystnd34tense: upright(
    { beat: wait, head: [2.4, 0.4, 1.9], stretch: 1, arms: [1.9, 2.5] },
    TENSE,
  ),
  Babystnd34tense_flip: upright(
    { beat: wait, head: [4.4, 0.8, 3.4], stretch: 1, arms: [1.9, 2.5] },
    TENSE,
    head('baby_face_newcopyfdfdfdfdfdf'),
  ),

  Babystnd34sobing: upright(
    { beat: sob, head: [4.5, 0.8, 3.4], stretch: 1, arms: [2.3, 4.2] },
    SOBBING,
  ),
  Babystnd34sobing_flip1: upright(
    { beat: sob, head: [3.9, -2.9, 2.9], stretch: 2, arms: [2.3, 4.2] },
    SOBBING,
    head('baby_face_newcopygfgfgfgfg'),
  ),

  Babystnd34laugh: upright(
    { beat: laugh, head: [4.6, -1.8, 3.2], stretch: 1, arms: [2.2, 3.4, 1.2] },
    HAPPY,
  ),
  Babystnd34laugh_flip: upright(
    { beat: laugh, head: [3, -2.6, 2.9], stretch: 1, arms: [2.2, 3.4, 1.2] },
    HAPPY,
    head('baby_face_new___000'),
  ),

  Babystnd34happyhart: withHearts(
    upright(
      { beat: laugh, head: [3.7, -0.9, 2.9], stretch: 1, arms: [1.8, 2.9] },
      HAPPY,
      head('baby_face_newcopydfdfdfdf'),
    ),
  ),
  Babystnd34happyhart_flip: withHearts(
    upright(
      { beat: laugh, head: [3.7, -1, 3.5], stretch: 1, arms: [2.2, 3.4, 1.2] },
      HAPPY,
      head('baby_face_new___000'),
    ),
  ),

  Babystnd34claping: clapping({ head: [3.3, -1.1, 2.4], stretch: 1 }),
  Babystnd34claping_flip: clapping(
    { head: [4.8, -2.6, 4.2], stretch: 1 },
    head('baby_face_new___000'),
  ),
};
