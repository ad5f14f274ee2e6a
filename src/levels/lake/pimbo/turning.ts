/*
 * Turns Pimbo between the lake and Kirro by showing three still figures in a row. Both turns use
 * the same layers in opposite order, then stop and cue the story.
 */
import { act } from '../../../characters/act.ts';
import { PIMBO_WITH_CAMERA } from '../../../characters/pimbo/front/legs.ts';
import { PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, inTurn, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { TURNED } from './spot.ts';

/**
 * No `on` here: each turn says whether this picture comes first or last.
 */
const TO_THE_LAKE: Layer = { child: 'Babystnd34turn1', at: [146.3, 207.7], ...mirrored };
/**
 * Not mirrored, unlike the one above, and its clip wears the `TURNED` head.
 */
const TO_KIRRO: Layer = { child: 'Babystnd34turn', at: [148.2, 207.7] };
/**
 * Frames 2 and 3 are the middle of both turns, so they are fixed here.
 */
const TO_US: Layer = { child: 'pimboHalfTurned', on: [2, 3], at: [147, 203], scale: [1, 0.973] };

/** She turns round in three pictures, by way of the front. */
export const turning: Symbols = {
  Babystnd34turn1: act(PIMBO_SIDE, { frames: 1 }),
  Babystnd34turn: act(PIMBO_SIDE, { frames: 1, ...TURNED }),
  pimboHalfTurned: act(PIMBO_WITH_CAMERA, { frames: 1 }),
  turn_01: {
    layers: [{ ...TO_THE_LAKE, on: [0, 1] }, TO_US, { ...TO_KIRRO, on: 4 }],
    scripts: { 4: inTurn(stops, cues('turnDone')) },
  },
  turn_01copy: {
    layers: [{ ...TO_KIRRO, on: [0, 1] }, TO_US, { ...TO_THE_LAKE, on: [4, 5] }],
    scripts: { 5: inTurn(stops, cues('turnDone2')) },
  },
};
