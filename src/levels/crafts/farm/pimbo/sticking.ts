/*
 * Builds the four clips in which Pimbo takes a photo, names it and sticks it on the card.
 * `wayDown` works out photo and arm together for each frame between the handover and the glue.
 * `sticking` lays posture, speech and pats over that and hands it all to `working`. The loose
 * photo is then replaced by a card frame that has it on, and the end of the clip raises the cue
 * for what follows.
 */
import { between, mix, type Point, pointOf } from '../../../../characters/geometry.ts';
import { staring } from '../../../../characters/pimbo/side/eyes.ts';
import { GAZE, HAND, LIPS } from '../../../../characters/pimbo/side/rig.ts';
import { cues, plays } from '../../../../characters/scripts.ts';
import { framesOf } from '../../../../characters/voice.ts';
import type { Cue } from '../../../../controller/cues.ts';
import type { Symbols } from '../../../../library/library.ts';
import { hinged, matrixOf, poseOf } from '../../../../library/places.ts';
import type { Matrix } from '../../../../stage/matrix.ts';
import { overlaid, pressing } from '../../../shared/handiwork.ts';
import { lyingOn } from '../../shared/stations.ts';
import { CARD, middleOf, stuck } from '../card.ts';
import { HANDED_OVER } from '../scene.ts';
import { NAMED, PHOTO_MIDDLE, PHOTO_OF, STAGES, type Stage } from '../stages.ts';
import { type Arm, card, copy, fingersOf, HOLDS_THE_CARD, over, working } from './at-work.ts';

/**
 * She takes the photo on frame 10, right after the last frame on which Kirro's clip shows it.
 */
const [TAKES, SPEAKS, LAID] = [10, 14, 24];

const fingersAt = fingersOf('far');
const inTheAir = hinged(copy({ child: 'photo_001', ...HANDED_OVER }), PHOTO_MIDDLE);

/** On the photo: she takes it by its side, and lays it down by its top. */
const [SIDE, TOP]: readonly [Point, Point] = [
  [-19, 28],
  [-2, 14],
];

/** The photo's way from Kirro's hand down to its glue, frame by frame, and her arm along with it. */
function wayDown(stage: Stage, turn: number) {
  // Both ends of the way are in Pimbo's space, as matrices, so that tilt and size can be mixed
  // number by number.
  const [from, to] = [matrixOf(inTheAir), matrixOf(lyingOn(card, stuck(stage)))];
  // The middles are kept apart from the matrices because they move by `share` itself, while the
  // tilt follows its cube.
  const [start, end] = [pointOf(poseOf(from), PHOTO_MIDDLE), pointOf(poseOf(to), PHOTO_MIDDLE)];
  // Fifteen steps, frames 10 to 24, with both ends counted.
  return Array.from({ length: LAID - TAKES + 1 }, (_, i) => {
    // Starts and stops gently: 0 on the first step, 0.5 on the eighth, 1 on the last. Halfway
    // down, the tilt is at just 0.125.
    const share = (1 - Math.cos((Math.PI * i) / (LAID - TAKES))) / 2;
    // It faces us for as long as it can, and only tips over just above the card.
    const tipped = poseOf(from.map((v, n) => mix(v, to[n] as number, share ** 3)) as Matrix);
    // Hinging on the middle makes `at` the middle's place, so it can be replaced without changing
    // the tilt.
    const photo = { ...hinged(tipped, PHOTO_MIDDLE), at: between(start, end, share) };
    // Her grip slides from the side to the top as the photo sinks, so the fingers stay on it.
    const far = fingersAt(pointOf(photo, between(SIDE, TOP, share)), mix(68, turn, share));
    return { frame: TAKES + i, photo, far };
  });
}

interface Row {
  frames: number;
  /** From this frame on the photo is part of the card. */
  sticks: number;
  cue: Cue;
}

/** She takes a photo from Kirro, names it while she lays it on its glue, and pats it down twice. */
function sticking(stage: Stage, { frames, sticks, cue }: Row) {
  // Gives 1 for the egg and 4 for the butterfly. This relies on the card gaining its photos in the
  // order of `STAGES`.
  const before = CARD.glued + STAGES.indexOf(stage);
  const spot = pointOf(card, middleOf(stage));
  const turn = -22 - (spot[0] + 60) * 0.45;
  const way = wayDown(stage, turn);
  // Leaves eight frames before `working` begins to take her hands back, at `frames - 6`.
  const done = frames - 14;
  // Spreads four beats evenly between sticking and `done`. For the egg, with 25 and 56, they fall
  // on frames 32, 40, 47 and 54.
  const beat = (n: number) => Math.round(mix(sticks, done - 2, n / 4));
  // A weight of 1 lowers her height by 0.01.
  const stands = (weight: number) => over(spot, 2.5 * weight);

  // The key for her smile depends on the length of the spoken name, so a new recording moves it.
  const keys = overlaid<Arm>(
    Object.fromEntries(way.map(({ frame, far }) => [frame, { far }])),
    {
      0: { eyes: staring(GAZE.left) },
      2: { body: { lean: 1 }, far: { to: [-78, 92], turn: 20 }, farHand: HAND.clapping },
      [TAKES]: { body: { lean: -8 }, head: 6, near: 'rest', ease: 0.7 },
      [SPEAKS]: { mouth: 'talks', body: { lean: -7.5, height: 0.99 } },
      18: { eyes: staring(GAZE.down) },
      [LAID]: { ...over(spot), ...HOLDS_THE_CARD },
      [sticks]: 'hold',
      [done]: { all: 'hold', mouth: LIPS.joy },
    },
    { [SPEAKS + framesOf(NAMED[stage][1])]: { mouth: LIPS.smile } },
    pressing(
      { arm: 'far', tipAt: fingersAt, spot, gives: [0, 2], turn, stands },
      { [beat(1)]: -1, [beat(2)]: 1, [beat(3)]: -1, [beat(4)]: 1 },
    ),
  );

  const photo = Object.fromEntries(way.map((step) => [step.frame, { ...step.photo, cut: true }]));
  // The loose photo goes on frame `sticks - 1`, and the card shows it from `sticks` on, so it is
  // never missing or doubled.
  return working(15, [{ ...card, frame: before, keys: { [sticks]: { frame: before + 1 } } }], {
    frames,
    keys,
    things: [
      {
        child: 'photo_001',
        frame: PHOTO_OF[stage],
        on: [TAKES, sticks - 1],
        keys: photo,
        under: 'farArm',
      },
    ],
    scripts: { [SPEAKS]: plays(...NAMED[stage]) },
    ends: cues(cue),
  });
}

/**
 * Each `sticks` must lie after frame 24, when the photo is down. The cues ask for the next photo
 * in the order of the stages, and the butterfly's leads to the clapping instead.
 */
export const stickingPhotos: Symbols = {
  Babystnd34normal_glou_pastpaper_01: sticking('egg', {
    frames: 70,
    sticks: 25,
    cue: 'kirroAskForCaterPhoto',
  }),
  Babystnd34normal_glou_pastpapercopy: sticking('caterpillar', {
    frames: 69,
    sticks: 25,
    cue: 'kirroAskForPupaPhoto',
  }),
  Babystnd34normal_glou_pastpaper_04: sticking('pupa', {
    frames: 67,
    sticks: 30,
    cue: 'kirroAskForButterflyPhoto',
  }),
  Babystnd34normal_glou_pastpaper_02copy: sticking('butterfly', {
    frames: 64,
    sticks: 27,
    cue: 'clapPimbo',
  }),
};
