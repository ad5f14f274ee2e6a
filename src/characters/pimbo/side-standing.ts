import type { Symbols } from '../../library/library.ts';
import type { Key, Layer, SymbolData } from '../../stage/symbol.ts';
import { type Changes, layersOf } from '../figure.ts';
import { swaying } from '../sway.ts';
import { by, headBy } from './figure.ts';
import { ARM_BEHIND, FROM_THE_SIDE } from './side-figure.ts';

/**
 * In the three-quarter view she stands, watches, grows tense, sobs, laughs and claps. Each clip has
 * a `_flip` twin for figures that are shown the other way round: the same drawing, with the head
 * that keeps bow and parting on her same side.
 */

type Side = Changes<typeof FROM_THE_SIDE>;

interface Mood {
  beat: ReturnType<typeof swaying>;
  /** How far the head goes to the right and down, and how many degrees it turns. */
  head: readonly [x: number, y: number, turn: number];
  /** How many hundredths the body stretches from the soles. */
  stretch?: number;
  /** How far the arms rise: the near one, and the far elbow. */
  arms: readonly [near: number, far: number];
  armsTurn?: number;
  wears?: Side;
}

/** What she looks at and how her mouth is. */
const face = (far: string, near: string, mouth: number): Side => ({
  farEye: { child: far },
  nearEye: { child: near },
  mouth: { frame: mouth },
});
const CALM = face('Eyebkink001', 'Eyeblink002', 0);
const HAPPY = face('Eyebkink001', 'Eyeblink002', 1);
const WATCHING = face('Eyebkinkwatch', 'Eyeblinkwacth1', 1);
const TENSE = face('Eyebkinkwatchtense', 'Eyeblinkwacthtense1', 3);
const SOBBING: Side = {
  ...face('Eyebkinksobbing', 'Eyeblinksobbing1', 3),
  mouth: { frame: 3, scale: [1.455, 1.278] },
};
const AT_THE_CRAFT = face('Eyebkink0siderdown', 'Eyeblink002_siderdown', 0);

const head = (child: string, name?: string): Side => ({ head: { child, ...(name && { name }) } });

function armsUp([near, far]: Mood['arms'], turn = 0): Record<string, Key> {
  const up = (part: keyof typeof FROM_THE_SIDE, height: number) =>
    by(FROM_THE_SIDE[part], 0, -height, turn);
  return {
    farArm: up('farArm', near),
    farForearm: up('farForearm', far),
    farHand: up('farHand', (near + far) / 2),
    nearArm: up('nearArm', near),
    nearForearm: up('nearForearm', near),
    nearHand: up('nearHand', near),
  };
}

function sway(mood: Mood, figure: typeof FROM_THE_SIDE, ...looks: readonly Side[]): Layer[] {
  const [x, y, turn] = mood.head;
  return layersOf(
    figure,
    ...looks,
    mood.beat({
      ...armsUp(mood.arms, mood.armsTurn),
      ...(mood.stretch && { body: { scale: [1, 1 + mood.stretch / 100] } }),
      ...headBy(FROM_THE_SIDE, x, y, turn),
    }),
  );
}

const standing = (mood: Mood, ...looks: readonly Side[]): SymbolData => ({
  layers: sway(mood, FROM_THE_SIDE, ...looks),
});
const behind = (mood: Mood, ...looks: readonly Side[]): SymbolData => ({
  layers: sway(mood, ARM_BEHIND, ...looks),
});

const breath = swaying(11, 23);
const wait = swaying(12, 24);
const sob = swaying(9, 19);
const laugh = swaying(6, 12);
const clap = swaying(5, 10);

/** Four hearts rise round her mouth and spread out. */
const HEARTS: readonly Layer[] = [
  { child: 'Heart01', at: [-10.6, -26.5], scale: 0.567, skew: [0, 180] },
  { child: 'Heart01', at: [-8, -4.3], scale: 0.42, skew: [-24, 156] },
  { child: 'Heart01', at: [-39.1, -11.6], scale: 0.305, skew: [-90, 90] },
  { child: 'Heart01', at: [3.4, -13.7], scale: 0.48, skew: [28, 208] },
];

export const sideStanding: Symbols = {
  Babystnd34normal: standing({ beat: breath, head: [3.5, 0.7, 2.5], arms: [0.8, 2] }, CALM),
  Babystnd34normal_flip: behind(
    { beat: breath, head: [3.4, 0.5, 3], stretch: 1, arms: [0.8, 1.9] },
    CALM,
    head('baby_face_newcopyfdfdfdghhjh', 'hair'),
  ),
  Babystnd34normallookkircraft: behind(
    { beat: breath, head: [3.3, -0.7, 2.7], stretch: 1, arms: [0.8, 2.3] },
    AT_THE_CRAFT,
  ),

  Babystnd34watch: standing(
    { beat: wait, head: [0.9, -3, 0.7], stretch: 1, arms: [2.4, 3.4] },
    WATCHING,
  ),
  Babystnd34watch_flip: standing(
    { beat: wait, head: [5.2, 0.8, 4.5], stretch: 1, arms: [1.9, 2.5] },
    WATCHING,
    head('baby_face_newcopydsdsdsds'),
  ),

  Babystnd34tense: standing(
    { beat: wait, head: [2.4, 0.4, 1.9], stretch: 1, arms: [1.9, 2.5] },
    TENSE,
  ),
  Babystnd34tense_flip: standing(
    { beat: wait, head: [4.4, 0.8, 3.4], stretch: 1, arms: [1.9, 2.5] },
    TENSE,
    head('baby_face_newcopyfdfdfdfdfdf', 'hairTense'),
  ),

  Babystnd34sobing: standing(
    { beat: sob, head: [4.5, 0.8, 3.4], stretch: 1, arms: [2.3, 4.2] },
    SOBBING,
  ),
  Babystnd34sobing_flip1: standing(
    { beat: sob, head: [3.9, -2.9, 2.9], stretch: 2, arms: [2.3, 4.2] },
    SOBBING,
    head('baby_face_newcopygfgfgfgfg', 'hairF'),
  ),
};
