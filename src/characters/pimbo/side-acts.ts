/*
 * Builds four clips for the three-quarter view, each from a complete figure in its starting pose
 * plus sparse keys for the parts that move. Helpers such as spoken and thrown fix the frames once
 * and take only the poses, which keeps separate parts of a limb or face in step. layersOf puts
 * figure and keys together, and a script on the last frame of the movement either stops the clip
 * or sends its container on. Those script frames are written out by hand and must follow any
 * change of timing.
 */
import type { Symbols } from '../../library/library.ts';
import type { Key, Layer, Script, SymbolData } from '../../stage/symbol.ts';
import { type Figure, layersOf } from '../figure.ts';
import { afterPasses } from '../passes.ts';
import { swaying } from '../sway.ts';
import { headBy } from './figure.ts';
import { ARM_BEHIND, FROM_THE_SIDE } from './side-figure.ts';
import { head, type Side } from './side-mood.ts';

/** In the three-quarter view she speaks, cheers and thinks; each ends by itself. */

const stop: Script = (clip) => clip.stop();
/**
 * Has to keep the beat of thrown, which also peaks on 6 and rests on 12: the upper arms go by this
 * one, forearms and hands by the other, and they would come apart at the elbows.
 */
const cheer = swaying(6, 12);
/**
 * Nine frames out and ten back; 19 is also the frame on which the thinking clip stops.
 */
const ponder = swaying(9, 19);

// --- speaking -----------------------------------------------------------------------------------

/** A nod by frame 4, the far hand held out from 9 to 50, and back to rest by 58. */
const spoken = (nod: Key | undefined, speaking: Key | 'rest'): Pick<Layer, 'keys'> => ({
  keys: { ...(nod && { 4: nod }), 9: speaking, 50: speaking, 58: 'rest' },
});

/** Shut while the head turns up. */
const blinking = (nod: Key, speaking: Key): Pick<Layer, 'keys'> =>
  spoken({ ...nod, mode: 'held', frame: 7 }, { ...speaking, mode: 'free' });

/**
 * Frame of the clip on the left, mouth shape on the right. All lie between 9 and 50, while the far
 * hand is held out, and they change the shape without giving a new place.
 */
const SHAPES = { 14: 4, 18: 0, 23: 2, 27: 5, 30: 1, 33: 0, 36: 2, 40: 1, 44: 0 };

/**
 * Two kinds of movement in one pattern. Body, near arm and near hand only dip on frame 4 and are
 * at rest from 9 on. Head, eyes and far arm go on to a second pose, which stands still because 9
 * and 50 hold the same key: the head rises from y -57.8 to -67.6 and stays there until she
 * finishes. The mouth writes its keys out, since its shapes must fit in between.
 */
const SPEAKING: Side = {
  body: spoken({ at: [-8.2, 237.2], scale: [1, 0.97] }, 'rest'),
  head: spoken({ at: [-8.3, -57.8] }, { at: [4.4, -67.6], turn: 5.9 }),
  farEye: blinking({ at: [-64.4, -35.6] }, { at: [-53.8, -51.8], skew: [-2.6, 0.2] }),
  nearEye: blinking({ at: [10.6, -37.6] }, { at: [21, -45.4], skew: [8.4, -171.6] }),
  mouth: {
    keys: {
      4: { at: [-26, 4.4] },
      9: { at: [-20.1, -7.8], skew: [23.4, -158.5] },
      ...Object.fromEntries(Object.entries(SHAPES).map(([on, frame]) => [on, { frame }])),
      50: {},
      58: 'rest',
    },
  },
  nearArm: spoken({ at: [33.9, 34.2], scale: [1.082, 1.18], skew: [-18.7, 162.9] }, 'rest'),
  nearHand: spoken({ at: [43.5, 113.5] }, 'rest'),
  farArm: spoken(
    { at: [-33.4, 35.6], scale: [0.942, 1.02], skew: [28.4, 20.8] },
    { at: [-34.5, 28.8], scale: [0.942, 1.063], skew: [34.8, 27.2] },
  ),
  farForearm: spoken(
    { at: [-50.8, 73.2], skew: [68, -111.2] },
    { at: [-58, 69.3], skew: [86, -93.2] },
  ),
  farHand: spoken(
    { at: [-87.3, 84.2], skew: [45.7, -134.3] },
    { at: [-96.3, 68.5], skew: [63.7, -116.3] },
  ),
};

// --- cheering -----------------------------------------------------------------------------------

const { nearForearm, nearHand, ...others } = FROM_THE_SIDE;

/** Both forearms point up, the near one in front of her face. */
const ARMS_UP = {
  ...others,
  farArm: { ...others.farArm, at: [-22.4, 28.9], scale: [0.941, 1.129], skew: [53.3, 57.8] },
  nearArm: { ...others.nearArm, at: [32.2, 38], skew: [-58.6, -58.6] },
  farForearm: { ...others.farForearm, at: [-71.3, 63.8], skew: [-177.9, 2.9] },
  farHand: { ...others.farHand, frame: 7, at: [-59.5, 24.9], skew: [117.3, -62.7] },
  mouth: { ...others.mouth, frame: 1 },
  nearForearm: { ...nearForearm, at: [79.7, 78.5], skew: [177.7, 176.9] },
  nearHand: { ...nearHand, frame: 7, at: [57.8, 20.6], skew: [-127.4, -127.4] },
} satisfies typeof FROM_THE_SIDE;

/** Both are thrown up by frame 6, and are most of the way there by 4. */
const thrown = (rising: Key, top: Key, sinking: Key): Pick<Layer, 'keys'> => ({
  keys: { 4: rising, 6: top, 8: sinking, 12: 'rest' },
});

/**
 * Only forearms and hands are here; cheering moves the upper arms. The places are measured against
 * ARMS_UP, and a smaller y is higher: the near hand starts at 20.6, is at -21.5 by frame 4 and at
 * -42.9 on 6, so two thirds of the way is done in the first four frames.
 */
const THROWN: Side = {
  nearHand: thrown(
    { at: [82.8, -21.5], skew: [-121.5, -121.5] },
    { at: [91.1, -42.9], skew: [-110.1, -110.1] },
    { at: [81.9, -19.7], skew: [-119.6, -119.6] },
  ),
  nearForearm: thrown(
    { at: [93.4, 37.9], skew: [189.8, 189.1] },
    { at: [87.2, 18.2], skew: [204.5, 203.7] },
    { at: [90.2, 40], skew: [191.8, 191] },
  ),
  farHand: thrown(
    { at: [-79.4, -9.6] },
    { at: [-83.5, -30.9], skew: [107.9, -72.1] },
    { at: [-79.3, -11.4] },
  ),
  farForearm: thrown(
    { at: [-79.4, 29.1], skew: [-194.1, -13.3] },
    { at: [-70.9, 7.6], skew: [-211.9, -31.1] },
    { at: [-79.1, 27.4], skew: [-194.3, -13.6] },
  ),
};

/** Where there is no craft to look at, she just stands again. */
const lookAtCraft = afterPasses(3, 'loopCnt', ({ container }) => {
  // The container is asked for its labels when the passes are up, so both cheering clips can share
  // this script in different scenes. The label 'normal' is not checked, and a container without a
  // craft must have it.
  container.goTo(container.timeline.labels.has('lookAtCraft') ? 'lookAtCraft' : 'normal');
});

/**
 * What differs between the two cheers at the top of the beat; the throw of the arms is the same
 * for both.
 */
interface Peak {
  /**
   * Spread into the arguments of headBy, so the order counts. These are small moves from the
   * resting head, not places: -7.9 lifts it a little.
   */
  head: readonly [x: number, y: number, turn: number];
  body: Key;
}

/**
 * The looks come after ARMS_UP, so that they can replace the head's picture in it. The head's move
 * is reckoned from FROM_THE_SIDE, which fits because ARMS_UP changes only the shape of the mouth
 * and leaves the face where it was. The script sits on 12, the end of both beats.
 */
const cheering = (peak: Peak, ...looks: readonly Side[]): SymbolData => ({
  layers: layersOf(
    ARMS_UP,
    ...looks,
    THROWN,
    cheer({
      nearArm: { at: [40.1, 30.4], skew: [-115.6, -115.6] },
      farArm: { at: [-26.3, 27.7], skew: [116.2, 120.8] },
      body: peak.body,
      ...headBy(FROM_THE_SIDE, ...peak.head),
    }),
  ),
  scripts: { 12: lookAtCraft },
});

// --- thinking -----------------------------------------------------------------------------------

/** Her hand at her chin, in front of everything but the thought. */
const AT_CHIN = {
  ...others,
  nearArm: { ...others.nearArm, at: [32, 29.2], skew: [-34.1, 145.9] },
  head: { ...others.head, at: [11.6, -72.2], turn: 10 },
  mouth: { ...others.mouth, at: [-15.3, -11.6], skew: [25.4, -156.5] },
  nearEye: { ...others.nearEye, child: 'Eyeblink002momL', at: [27.2, -47.7], skew: [10.4, -169.6] },
  farEye: { ...others.farEye, child: 'Eyebkink001momL', at: [-47.3, -56.7], skew: [-0.6, 2.3] },
  nearForearm: { ...nearForearm, at: [66.5, 70], scale: [1.094, 1.376], skew: [157, 157] },
  nearHand: { ...nearHand, frame: 17, at: [49.6, 9.6], skew: [140, -40] },
  thought: { child: 'thinkbubble', at: [-218.9, -166.9] },
} satisfies Figure;

/**
 * Speaking and thinking stop on a frame where every part is back in its starting pose (58 and 19),
 * and leave the container where it is; the two cheers send it on themselves. In the thinking clip
 * the hand at her chin turns from 140 to 178 while its forearm turns only from 157 to 171, so most
 * of the movement is in the wrist.
 */
export const sideActs: Symbols = {
  Babystnd34TALK_001: { layers: layersOf(ARM_BEHIND, SPEAKING), scripts: { 58: stop } },
  Babystnd34hurryanime: cheering(
    { head: [5.6, -7.9, 5.4], body: { scale: [1, 1.05], skew: [0.7, 0] } },
    head('baby_face_newcopygfggfgfg'),
  ),
  Babystnd34hurryanime_flip: cheering(
    { head: [8.5, -9.6, 6.9], body: { scale: [1, 1.06], skew: [0.6, 0] } },
    head('baby_face_new___000'),
  ),
  Babystnd34normal_think: {
    layers: layersOf(
      AT_CHIN,
      ponder({
        head: { at: [2.8, -74.1], turn: 4.5 },
        farEye: { at: [-54.4, -53.2], skew: [-6.1, -3.2] },
        nearEye: { at: [20.6, -51.3], skew: [4.9, -175.1] },
        mouth: { at: [-18.1, -11.3], skew: [19.9, -162] },
        nearHand: { at: [69.2, 13.1], skew: [178, -2] },
        nearForearm: { skew: [171, 171] },
      }),
    ),
    scripts: { 19: stop },
  },
};
