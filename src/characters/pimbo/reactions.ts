/*
 * Holds the clips in which she reacts to what she meets on her walk, and decides what follows each
 * of them. Each moving clip starts from a full figure, and layersOf lays small changes of place
 * over it: WOW carries its own keys, while the others get theirs from swaying. Scripts on the
 * closing frame of a beat then send the container to another label, give a cue or let her go on
 * looking. The passes are counted under names that are also fields of the shared state, and are
 * set back there before the story moves on.
 */
import { playInto } from '../../controller/handles.ts';
import { state } from '../../controller/state.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import type { Script, SymbolData } from '../../stage/symbol.ts';
import { type Figure, layersOf } from '../figure.ts';
import { afterPasses } from '../passes.ts';
import { swaying } from '../sway.ts';
import { ON_THE_WALK } from './figure.ts';
import { AWE, JOY } from './mouths.ts';
import { EYES, HEAD, MOUTH } from './places.ts';
import { outdoors, TURNING_HEAD, WITH_CAMERA } from './walk-moods.ts';

/** In the walking outfit, seen from the front: what she says wow to, looks at and claps for. */

const FOREST = 4;

/**
 * The second number must agree with lookingAside, which puts its script on frame 24, where the
 * sway is over and she is back in her leaning pose.
 */
const lean = swaying(12, 24);
/**
 * A clap takes 10 frames against the 24 of a lean, so the hands meet more than twice in the time
 * of one look.
 */
const clap = swaying(5, 10);

/** Her body without arms; these are parts of their own. */
const BODY = { child: 'Symbol90', at: [1.4, 159.7], scale: 1.01, pivot: [0.1, 29.8] } as const;

/**
 * Three layers of change: the outdoor figure, then a lean that becomes her pose at rest, then a
 * sway that partly undoes it. The head goes from a turn of -7.7 to -3.1 and back. Mouth and eyes
 * are parts of their own and don't hang from the head, so each needs a matching place in both
 * steps, or the face slides off. Two clips share these layers and differ only in their script.
 */
const leaningAside: SymbolData = {
  layers: layersOf(
    outdoors(WITH_CAMERA, 'Pimbo1Eyesideblink'),
    {
      head: { at: [-10.1, -69.2], turn: -7.7 },
      mouth: { at: [-5.8, -4.4], turn: -7.7 },
      eyes: { at: [-6.7, -57.4], turn: -7.7 },
    },
    lean({
      body: { at: [-2, 156.9] },
      head: { at: [-2.3, -69.7], turn: -3.1 },
      mouth: { at: [-3.2, -3.9], turn: -3 },
      eyes: { at: [0.3, -56.7], turn: -3 },
    }),
  ),
};

/** She looks aside, several times over, before she says what she thinks. */
const lookingAside = (end: Script): SymbolData => ({ ...leaningAside, scripts: { 24: end } });

/**
 * One script for the whole module, run only from the plum tree clip, and there only in level
 * FOREST.
 */
const wantsPlums = afterPasses(2, 'loopCnt', () => {
  // Set back before the cue, so that whatever the cue starts already finds the count at zero.
  state.loopCnt = 0;
  cue('bothAskForPlumTree');
});

/**
 * Everything peaks on frame 12 and is home on 24, when the clip's script leaves. Head, mouth and
 * eyes turn together, from -3.7 to about -14.3, so a change to one needs the same in the others.
 * Only the mouth has keys between, to change its shape on 5 and 18. The word grows from a scale of
 * 0.57 to 2.95 and is fully faded by 21, so it isn't cut off when she goes.
 */
const WOW = {
  leftArm: {
    ...ON_THE_WALK.leftArm,
    at: [-47.9, 32],
    scale: [0.998, 0.65],
    skew: [-16.1, 176.1],
    pivot: [-11.7, -28.7],
    keys: { 12: { at: [-48.1, 31.5], scale: [0.998, 0.72], skew: [-12.6, 176.1] }, 24: 'rest' },
  },
  rightArm: { ...ON_THE_WALK.rightArm, keys: { 12: { at: [44.7, 28.2] }, 24: 'rest' } },
  body: { ...BODY, keys: { 12: { at: [1.4, 159.5] }, 24: 'rest' } },
  head: {
    ...ON_THE_WALK.head,
    ...TURNING_HEAD,
    at: [-3.6, -69],
    turn: -3.7,
    keys: { 12: { at: [-20.2, -68.2], turn: -14.4 }, 24: 'rest' },
  },
  mouth: {
    ...ON_THE_WALK.mouth,
    at: [-3.7, -4],
    turn: -3.7,
    keys: {
      5: { at: [-5.6, -3.8], turn: -8, frame: 15 },
      12: { at: [-8.2, -3.5], turn: -14.3, frame: JOY },
      18: { at: [-6, -3.8], turn: -8.8, frame: AWE },
      24: 'rest',
    },
  },
  eyes: {
    ...ON_THE_WALK.eyes,
    at: [-0.9, -56.9],
    turn: -3.7,
    keys: { 12: { at: [-15.1, -56], turn: -14.3 }, 24: 'rest' },
  },
  rightHand: ON_THE_WALK.rightHand,
  rightFingers: ON_THE_WALK.rightFingers,
  leftHand: {
    ...ON_THE_WALK.leftHand,
    at: [-55.2, 41.9],
    scale: [1, 1.139],
    skew: [-172.6, -172.9],
    keys: { 12: { at: [-60.7, 45.3], skew: [-182.1, -182.4] }, 24: 'rest' },
  },
  leftFingers: {
    ...ON_THE_WALK.leftFingers,
    frame: 16,
    at: [-42.4, 23.8],
    scale: [0.99, 0.954],
    skew: [158.6, 161.1],
    keys: { 12: { at: [-51, 25.4], skew: [149.1, 151.6] }, 24: 'rest' },
  },
  /** The word itself flies out of her mouth. */
  word: {
    child: 'wowt',
    on: [6, 22],
    at: [31.1, -16.6],
    scale: 0.57,
    pivot: [9.9, -5.9],
    keys: {
      6: 'rest',
      18: { at: [159.6, -72.4], scale: 2.27 },
      21: { at: [272.1, -101.8], scale: 2.95, alpha: 0 },
    },
  },
} satisfies Figure;

/**
 * Both hands are one picture: the right one is mirrored by skews 180 degrees apart (111.5 and
 * -68.5), and the clap's key for it must keep roughly that gap (112 and -69), or the hand would
 * flatten as it moves. In the head, `at` stands after HEAD on purpose, since the later value wins.
 */
const CLAP = {
  leftArm: {
    ...ON_THE_WALK.leftArm,
    at: [-19.6, 43.2],
    scale: [0.957, 0.95],
    skew: [39.7, 38.3],
    pivot: [9.5, -27.7],
  },
  rightArm: {
    ...ON_THE_WALK.rightArm,
    at: [45.6, 30.1],
    scale: [0.928, 0.972],
    skew: [14, 17.3],
    pivot: [-7.9, -25.8],
  },
  body: BODY,
  leftHand: {
    child: 'Lhandbaby_2nddress',
    frame: 1,
    at: [-58.1, 81.2],
    turn: -108.7,
    pivot: [-0.1, -26.8],
  },
  rightHand: {
    child: 'Lhandbaby_2nddress',
    frame: 1,
    at: [57, 82.1],
    skew: [111.5, -68.5],
    pivot: [0, -26.8],
  },
  head: { child: 'Babyface1', frame: 6, ...HEAD, at: [0, -81.5] },
  mouth: { child: 'Babymouth01', frame: JOY, ...MOUTH },
  eyes: { child: 'Eyefrontblink', ...EYES },
  leftFingers: {
    child: 'c_finger',
    frame: 5,
    at: [-10.7, 54.6],
    scale: 0.752,
    turn: 158.2,
    pivot: [6.3, -14],
  },
  rightFingers: {
    child: 'c_finger',
    frame: 11,
    at: [15.3, 60.2],
    scale: 0.851,
    turn: 140,
    pivot: [6.2, -14.2],
  },
} satisfies Figure;

export const reactions: Symbols = {
  Baby_normal_withbasketwow: {
    layers: layersOf(WOW),
    scripts: {
      // By frame 24 all parts are at rest again. The clip stops itself before its container moves
      // on, so it doesn't begin a second wow.
      24: (clip) => {
        clip.stop();
        clip.container.goTo('sisLook');
      },
    },
  },
  /** At the maple tree: it makes her laugh. */
  Baby_lookatmapletree_withbasket: lookingAside(
    afterPasses(3, 'loopCnt2', (clip) => {
      // Comes before the check for the label, so the count also starts over where there is no
      // laugh to go to.
      state.loopCnt2 = 0;
      // Where she can't laugh, no laugh may begin: nothing would end it.
      if (!clip.container.timeline.labels.has('laugh01')) return;
      // Sound and mood are set only once the label is known to exist; otherwise she would be heard
      // laughing, and count as happy, while still looking aside.
      playInto('laughSND', 'laughSound');
      state.isHappy = true;
      clip.container.goTo('laugh01');
    }),
  ),
  /** At the plum tree: both children want to go there. */
  Baby_normal_withbasketcopy3: lookingAside((clip) => {
    // She stops at the end of the look in any level; passes are counted, and the cue given, only
    // in the forest.
    clip.stop();
    if (state.currentLevel === FOREST) wantsPlums(clip);
  }),
  Babyhappy_clap_2nddress_cam: {
    layers: layersOf(
      CLAP,
      clap({
        leftArm: { at: [-20.9, 40.4], scale: [1, 0.92], skew: [39.8, 39.1] },
        rightArm: { at: [48.6, 28.2], skew: [21.8, 25] },
        body: { at: [1.4, 158.3], scale: [1.01, 1.02] },
        leftHand: { at: [-56.6, 78.5], scale: [1.02, 1], turn: -109 },
        rightHand: { at: [52.4, 81], scale: [1.02, 1], skew: [112, -69] },
        head: { at: [0, -78.3] },
        mouth: { at: [-1.9, -1.1] },
        eyes: { at: [4.3, -53.7] },
        leftFingers: { at: [-9.1, 51.4], scale: [0.752, 0.77], turn: 175 },
        rightFingers: { at: [10.8, 58.4], scale: [0.87, 0.86], turn: 127 },
      }),
    ),
    scripts: {
      // Done on frame 0, so it holds from the start of the clap; doing it again on a later round
      // changes nothing.
      0: (clip) => {
        clip.takesPresses = false;
      },
    },
  },
  /** What the player carries instead of her; the eyes blink. */
  Baby_normal_withbasketcopy: {
    graphic: true,
    layers: [
      { child: '_171a', at: [-125.8, -194.2], scale: 0.932 },
      { child: 'Pimbo1Eyefrontblink', ...EYES },
    ],
  },
};
