/*
 * Builds the clip in which the camera goes from her hands to her neck. Up to frame 24 camera and
 * strap are separate things laid over the figure, and they change depth as the strap passes her
 * head. On frame 25 they are gone, and her clothes switch to a picture that includes the camera.
 * The handover works only while the last frame of the things and the script on 25 stay next to
 * each other.
 */
import { act } from '../../../characters/act.ts';
import { DRESSED, dress } from '../../../characters/pimbo/front/outfit.ts';
import { HAND, LIPS } from '../../../characters/pimbo/front/rig.ts';
import { goes, growsHappy, plays } from '../../../characters/scripts.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { rectangle } from '../../../library/shape.ts';
import { mirrored } from '../../../library/wrap.ts';
import { strapOf } from '../strap.ts';
import { PIMBO } from './figure.ts';

/** Its picture has a strap of its own, which is too short to go over a head. */
const withoutStrap = rectangle(-40, -1, 40, 50, '#FFF');

/**
 * Rows 0, 8, 11, 13, 17 and 24 fall on frames where her wrists are keyed below, so a change of
 * timing has to be made in both places.
 */
const strap = strapOf({
  middle: 2,
  lug: 24,
  colours: [
    ['#2C3138', 7],
    ['#5A6470', 3],
  ],
  lifted: [
    [0, 48, 40, 60, 82],
    [8, 82, -14, 6, 72],
    [11, 88, -44, -70, 70],
    [13, 90, -56, -160, 70],
    [17, 84, -30, 0, 71],
    [21, 34, 10, 10, 74],
    [24, 24, 10, 10, 76],
  ],
});

/** Both wrists, so far from her middle. */
const wrists = (apart: number, height: number) =>
  ({
    left: { to: [2 - apart, height] },
    right: { to: [2 + apart, height] },
  }) as const;
/**
 * Shared by the picture and by the mask that hides its own strap, so that the two cannot drift
 * apart.
 */
const camera = { ...strap.hung(12, -10), on: [0, 24], over: 'body' } as const;

const hands = (hand: number) => ({ leftHand: hand, rightHand: hand });

/**
 * The loop goes behind her body on 14, right after the highest lift on 13; the sides come to lie
 * over the body on 17.
 */
export const wearsCamera: Symbols = {
  /** She lifts her camera by its strap, throws that over her head, and lets it slide round her neck. */
  Baby_cam_ware_: act(PIMBO, {
    frames: 35,
    parts: {
      ...DRESSED.parts,
      body: { name: 'cloth', keys: { 10: { scale: [1.172, 1.07] }, 33: {}, 34: 'rest' } },
      head: { frame: 13 },
      leftForearm: {},
      rightForearm: {},
    },
    keys: {
      0: { ...wrists(52, 58), ...hands(HAND.bent) },
      8: { head: [0, 8, 0], ...wrists(78, 4) },
      11: { ...wrists(84, -24) },
      13: { head: [0, 34, 0], ...wrists(86, -34), eyes: { frame: 4 } },
      17: { head: [0, 30, 0], ...wrists(80, -8) },
      24: { head: [0, 6, 0], ...wrists(36, 56), eyes: 'open' },
      // From here on her hair is what she wears.
      25: { ...hands(HAND.resting), shows: { head: { mode: 'free' } } },
      34: { all: 'rest', mouth: LIPS.joy },
    },
    things: [
      { child: withoutStrap, mask: 'camera', ...camera },
      { child: 'camera_frientware', ...mirrored, within: 'camera', ...camera },
      ...strap.sides([0, 16], { under: 'rightForearm' } as const),
      ...strap.loop([0, 13], { under: 'rightForearm' } as const),
      ...strap.sides([17, 24], { over: 'body' } as const),
      ...strap.loop([14, 24], { under: 'body' } as const),
    ],
    scripts: {
      0: dress,
      // The state changes along with the pictures, so the camera counts as worn from the frame on
      // which her clothes show it.
      25: (clip) => {
        state.CCAMERA = true;
        state.SHIRT = false;
        clip.find('cloth')?.goTo('camera');
        for (const arm of ['a1', 'a2']) clip.find(arm)?.goTo('shirt');
      },
    },
    ends: [growsHappy, plays('laughSND', 'laughSound', true), goes('laugh2')],
  }),
};
