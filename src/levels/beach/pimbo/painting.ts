import { act } from '../../../characters/act.ts';
import { type Point, plus, pointOf } from '../../../characters/geometry.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { cheering, PONDERING, THINKING } from '../../../characters/pimbo/side/acts.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import type { Cue } from '../../../controller/cues.ts';
import type { Symbols } from '../../../library/library.ts';
import { gripping } from '../../shared/handiwork.ts';
import { MIDDLE } from '../pebble-bird.ts';
import { seenIn } from '../scene.ts';
import { STANDS } from './walk.ts';

const ROCK = seenIn('pimbo8', STANDS, 'pimboRock');
const PEBBLE = seenIn('pimbo8', STANDS, 'finalPebble1');
const NIB: Point = [12, 7.5];
const BENT = { body: { height: 0.95, lean: -2 }, head: -6 } as const;

/** Her marker goes round three points of the pebble, measured from its middle; three passes paint it. */
function painting(
  hand: number,
  pebble: string,
  done: Cue,
  strokes: readonly [Point, Point, Point],
) {
  const nib = gripping(PIMBO_SIDE, 'near', { frame: hand, tip: NIB });
  const on = (stroke: 0 | 1 | 2, turn: number) =>
    nib(pointOf(PEBBLE, plus(MIDDLE, strokes[stroke])), turn);
  return act(PIMBO_SIDE, {
    frames: 38,
    labels: { ani1: 10 },
    front: ['nearArm', 'nearForearm', 'nearHand'],
    keys: {
      0: {
        eyes: ['Eyebkink0downlookmarbales', 'Eyeblink002downmarbles01'],
        near: { to: [44, 92], turn: 50 },
        nearHand: hand,
      },
      10: { ...BENT, near: on(0, 40), ease: 0.6 },
      19: { near: on(1, 50), ease: 0.4 },
      24: { body: { height: 0.958, lean: -1.4 }, head: -2 },
      29: { near: on(2, 32), ease: 0.4 },
      37: { ...BENT, near: on(0, 40) },
    },
    things: [
      { child: 'stonepimbo', name: 'rock', ...ROCK, under: 'nearArm' },
      { child: pebble, name: 'finalPebble', ...PEBBLE, under: 'nearArm' },
    ],
    scripts: {
      1: sends('kirro6', 'lookAtCraft'),
      37: afterPasses(3, 'loopCnt', cues(done), { from: 'ani1' }),
    },
  });
}

/** Pimbo has an idea, and paints a bird on her pebble. */
export const paintsHerPebble: Symbols = {
  Babystnd34normal_thinkWITHPABALES: act(PIMBO_SIDE, {
    ...THINKING,
    scripts: { 19: afterPasses(4, 'loopCnt', goes('yes')) },
  }),
  /** A snap of the fingers, and one of them stays up. */
  Babystnd34yesWITHPABLEScopy2: act(PIMBO_SIDE, {
    frames: 25,
    front: ['nearForearm', 'nearHand'],
    keys: {
      0: { ...PONDERING, eyes: GAZE.ahead, nearHand: HAND.snapping },
      5: { head: -6, body: { height: 0.975 }, near: { to: [62, 62], elbow: [50, 82], turn: 200 } },
      13: {
        head: -3,
        body: { height: 1.03 },
        near: { to: [104, 22], elbow: [76, 58], turn: 176 },
        nearHand: HAND.pointing,
        mouth: LIPS.laugh,
        ease: -0.8,
      },
      16: { body: { height: 1.015 }, near: { to: [104, 27], elbow: [75, 61], turn: 172 } },
    },
    scripts: { 13: plays('fingerSnapSND', 'fingerSnapSound') },
    ends: [cues('randomOrder2'), goes('normal')],
  }),

  Babystnd34_redmarkerpabales: painting(HAND.redMarker, 'birdpabbleinrock', 'pimboRedDone', [
    [0, -5],
    [16, 2],
    [-16, 4],
  ]),
  Babystnd34_blackmarkerpabalescopy: painting(
    HAND.blackMarker,
    'birdpabbleinrock_black',
    'pimboBlackDone',
    [
      [-2, -2],
      [17, 2],
      [-15, 2],
    ],
  ),
  Babystnd34_whitemarkerpabalescopy2: painting(
    HAND.whiteMarker,
    'birdpabbleinrock_eyedrow',
    'pimboWhiteDone',
    [
      [9, -6],
      [16, -5],
      [10, -2],
    ],
  ),

  Babystnd34hurryanimestepbeach: cheering(
    'baby_face_new',
    afterPasses(3, 'loopCnt', goes('normal')),
  ),
};
