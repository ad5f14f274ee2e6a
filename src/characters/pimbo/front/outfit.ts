import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Clip } from '../../../stage/clip.ts';
import { picture } from '../../pose-sheet.ts';
import { BODY, HEAD } from './places.ts';

/**
 * What Pimbo wears at home, piece by piece. Each piece has a frame for each garment, stops on it,
 * and dresses itself by the outfit flags when it is first shown.
 */

/** The last true flag wins: the bag hides the camera's strap, the camera lies over the shirt. */
function dressBody(part?: Clip): void {
  if (state.BATHROBE) part?.goTo('bathrobe');
  if (state.SHIRT) part?.goTo('shirt');
  if (state.CCAMERA) part?.goTo('camera');
  if (state.BAG) part?.goTo('bag');
}

function dressArm(part?: Clip): void {
  part?.goTo(state.SHIRT || state.CCAMERA || state.BAG ? 'shirt' : 0);
}

/** The first true flag wins: wet hair stays wet while it is combed. */
function dressHead(part?: Clip): void {
  if (state.WETHAIR) part?.goTo('wetHair');
  else if (state.COMB) part?.goTo('comb');
  else if (state.HAIRCLIP) part?.goTo('hairClip');
}

function dressHand(part?: Clip): void {
  part?.goTo(state.BATHROBE ? 'bathrobe' : 1);
}

function dressFoot(part?: Clip): void {
  if (state.SOCKS) part?.goTo('socks');
  else part?.goTo(state.SHOES ? 'shoes' : 0);
}

function dressLeg(part?: Clip): void {
  part?.goTo(state.PANT ? 'pant' : 0);
}

/** Dresses the ten named parts of a front-view clip. Such clips run it on their frames 0 and 1. */
export function dress(clip: Clip): void {
  dressBody(clip.seek('cloth'));
  for (const name of ['a1', 'a2']) dressArm(clip.seek(name));
  dressHead(clip.seek('head'));
  for (const name of ['b1', 'b2']) dressHand(clip.seek(name));
  for (const name of ['p1', 'p2']) dressFoot(clip.seek(name));
  for (const name of ['l1', 'l2']) dressLeg(clip.seek(name));
}

/** Her clothes under the names by which `dress` finds them, and `dress` itself. */
export const DRESSED = {
  parts: {
    leftLeg: { name: 'l1' },
    rightLeg: { name: 'l2' },
    rightFoot: { name: 'p2' },
    leftFoot: { name: 'p1' },
    leftArm: { name: 'a1' },
    rightArm: { name: 'a2' },
    body: { name: 'cloth' },
    head: { name: 'head' },
    rightForearm: { name: 'b2' },
    leftForearm: { name: 'b1' },
  },
  scripts: { 0: dress, 1: dress },
};

/** A piece that stops on frame 0 and then goes where the flags send it. */
const dressing = (rule: (part: Clip) => void) => ({
  0: (part: Clip) => {
    part.stop();
    rule(part);
  },
});

export const outfit: Symbols = {
  c_body: {
    labels: { bathrobe: 0, shirt: 1, camera: 2, bag: 5 },
    layers: [
      picture('_113a', 5, BODY),
      picture('_111a', undefined, BODY),
      { child: 'pimbo_dress_body_01', on: 0 },
      { child: 'pimbo_dress_body_02', on: [1, 5] },
      { child: 'camera_frient', on: [2, 5] },
      { child: 'bagbelt', on: 5 },
      { child: 'bagbelt', on: 5, at: [7, 0], ...mirrored },
    ],
    scripts: dressing(dressBody),
  },
  gr_towel_arm_l: {
    labels: { bathrobe: 0, shirt: 1 },
    layers: [picture('_108a', 0), picture('_109a', 1)],
    scripts: dressing(dressArm),
  },
  Lhandbaby: {
    labels: { bathrobe: 0 },
    frames: 2,
    layers: [
      picture('Bitmap7', 0),
      { child: 'hand_1', frame: 0, skew: [0, 180] },
      picture('_106a', 0),
    ],
    scripts: dressing(dressHand),
  },
  legfull01: {
    labels: { bathrobe: 0, pant: 1 },
    layers: [
      { child: 'B_leg1copy', frame: 0, on: 0 },
      { child: 'B_leg2copy', frame: 0 },
      { child: 'pimbo_dress_leg_02', on: 1 },
    ],
    scripts: dressing(dressLeg),
  },
  B_leg3_1: {
    labels: { bathrobe: 0, socks: 1, shoes: 2 },
    layers: [picture('p9', 0), picture('p10', 1), picture('p11', 2)],
    scripts: dressing(dressFoot),
  },
  Babyface1_withpony: {
    labels: { hairClip: 0 },
    graphic: true,
    layers: [picture('_139a', undefined, HEAD)],
  },
  Babyface1copy3: {
    labels: { wetHair: 10, comb: 12, hairClip: 13 },
    layers: [
      picture('_7a', undefined, HEAD),
      picture('_8a', [0, 9], HEAD),
      picture('hairr1', 10, HEAD),
      picture('hairr002', 11, HEAD),
      picture('_11a', 12, HEAD),
      picture('_12a', 13, HEAD),
    ],
    scripts: dressing(dressHead),
  },
};
