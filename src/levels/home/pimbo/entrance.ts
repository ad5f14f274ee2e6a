/*
 * Brings her through the bathroom door. Girl and shadow grow until frame 13, cut off by the shape
 * of the doorway, and on 16 the clip stops, the door shuts and the container moves on to
 * `gotReady`.
 */
import { goes, inTurn, plays, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Script } from '../../../stage/symbol.ts';

/**
 * The door goes back one frame from wherever it stands; without a door in the scene nothing
 * happens.
 */
const shutsTheDoor: Script = (clip) => {
  const door = clip.scene.find('door1');
  door?.goTo(door.frame - 1);
};

export const entrance: Symbols = {
  /** She comes out of the bathroom, nearer and nearer, and shuts the door. */
  pimbo_come_bath_: {
    frames: 17,
    layers: [
      {
        child: { outlines: [{ path: 'M-72.4-144.9L78.7-153.7L81.7 84.8L-69.1 85.8Z' }] },
        mask: 'doorway',
      },
      {
        child: 'shadow_anime',
        within: 'doorway',
        at: [78.8, 25.6],
        scale: 0.63,
        pivot: [19.7, 6.1],
        keys: { 13: { at: [-0.8, 70.1], scale: 1 } },
      },
      {
        child: 'Baby_normal',
        within: 'doorway',
        at: [78.4, -25.5],
        scale: 0.211,
        pivot: [0, -0.3],
        keys: { 13: { at: [-1.5, -8.6], scale: 0.33 } },
      },
    ],
    scripts: {
      3: plays('appearSND', 'appearSound'),
      16: inTurn(stops, plays('doorCloseSND', 'doorClose'), shutsTheDoor, goes('gotReady')),
    },
  },
};
