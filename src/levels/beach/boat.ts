/*
 * Builds the boat that fetches the two children, in four states on four frames. The frame chosen
 * decides which child stands there; arrival and departure both move the same picture of the loaded
 * boat, Symbol98. The arrival waits on its own frame 0 until it is played, and hands control back
 * to the story with a cue on its last frame.
 */
import { KIRRO_WITH_BASKET } from '../../characters/kirro/rig.ts';
import { mood } from '../../characters/mood.ts';
import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { still } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';

/**
 * Shared by both journeys: horn and engine sound together on frame 13 of the arrival, but on
 * frames 12 and 2 of the departure.
 */
const horn = plays('boatHornSND', 'boatHornSound');
const engine = plays('boat1SND', 'boatSound1');

/**
 * The arrival covers 752.1 of its 773.8 points across by frame 56 and leaves 21.7 for the 48
 * frames after, hence the drift. In the departure the empty key at 17 holds the pose of 12, a
 * short rest before it sails. Both stop before they cue, so the stop cannot undo what the cue sets
 * going.
 */
export const boat: Symbols = {
  /** Empty, rocking with both aboard, leaving, arriving. It lies in the cove, where nobody hides it. */
  bot4thlevel_beach: {
    layers: [
      { child: 'Symbol99', on: 0, at: [126.1, 103.6] },
      { child: 'Symbol97', on: 1, at: [126.1, 61.1] },
      { child: 'botgon1copy', on: 2, at: [126.2, 101], pivot: [95.5, 57.9] },
      { child: 'Symbol100', name: 'boat2', on: 3, at: [126.1, 61.1] },
    ],
    scripts: { 0: stoppedAsOne },
  },
  Symbol99: still({ child: 'Tween28', at: [-2.9, 0] }, { child: 'Tween24', at: [0.4, -15] }),
  Symbol98: still(
    { child: 'Tween28', at: [-2.9, 42.5] },
    { child: 'CHARACTERcopy2', at: [4.2, -19.8] },
    { child: 'Tween24', at: [0.4, 27.5] },
  ),
  CHARACTERcopy2: still(
    { child: 'shadoqw', at: [-26.9, 56.9], scale: 0.535, ...mirrored },
    { child: 'Kirronormal_withbasketcopy12', at: [-28, -11], scale: 0.486, ...mirrored },
    { child: 'Baby_normal_withbasket', at: [26.4, 11.9], scale: 0.295, pivot: [-4, 24.8] },
  ),
  Kirronormal_withbasketcopy12: mood(KIRRO_WITH_BASKET, 'normal', {
    parts: { basket: { child: 'kirelbasketwithlotuswithshadowcopy2' } },
  }),

  /** It comes in fast from the right, and drifts the last bit. */
  Symbol100: {
    layers: [
      {
        child: 'Symbol98',
        at: [773.8, 101.3],
        scale: [1.513, 1.495],
        keys: { 56: { at: [21.7, 1.1], scale: [1.01, 1] }, 104: { at: [0, 0], scale: 1 } },
      },
    ],
    scripts: { 0: stops, 13: inTurn(horn, engine), 104: inTurn(stops, cues('pickBoth')) },
  },
  /** It backs off and sails away. The story never lets it. */
  botgon1copy: {
    layers: [
      {
        child: 'Symbol98',
        at: [95.4, 18],
        keys: {
          12: { at: [130.3, 30.6], ease: 1 },
          17: {},
          70: { at: [-327.4, -110.7], scale: 0.6, ease: 1 },
        },
      },
    ],
    scripts: { 2: engine, 12: horn, 70: inTurn(stops, cues('addNextStep')) },
  },
};
