import { cues, inTurn, plays, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { asDrawn, picture, still } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';
import { onTwos } from './on-twos.ts';

const MIDDLE = [95.5, 57.9] as const;

/** A part that lies at x, y in the waiting boat: it backs off, waits, and sails away with the rest. */
const leaving = (child: string, x: number, y: number): Layer => ({
  child,
  at: MIDDLE,
  pivot: [MIDDLE[0] - x, MIDDLE[1] - y],
  keys: {
    12: { at: [130.3, 70.6], ease: 1 },
    17: {},
    // It gathers speed, and the bow lifts.
    70: { at: [-327.4, -86.7], scale: 0.6, turn: 8, ease: -1 },
  },
});

export const boat: Symbols = {
  /** Waiting, then leaving with the children. */
  bot4thlevel12: {
    layers: [
      { child: 'boatAtItsMooring', on: 0 },
      { child: 'botgon', on: 1 },
    ],
    scripts: { 0: stoppedAsOne },
  },
  boatAtItsMooring: onTwos('botstillcopy2', 40, 0),
  botstillcopy2: {
    layers: [
      {
        child: 'bot001copy',
        at: MIDDLE,
        pivot: MIDDLE,
        // Hull and side rock as one picture.
        filter: { area: [-1, 0, 193, 121] },
        keys: { 20: { at: [90.2, 57.9], turn: 0.8 }, 39: 'rest' },
      },
    ],
  },
  bot001copy: still(picture('_378a', 0.25, -0.1, 0.5), picture('_377a', 0.25, 0.6, 5.1)),
  botgon: {
    layers: [
      leaving('BOTBASE', 92.5, 60.5),
      leaving('CHARACTER', 99.7, -1.8),
      leaving('BOTCOVER', 95.85, 45.5),
    ],
    scripts: {
      2: plays('boat1SND', 'boatSound1'),
      12: plays('boatHornSND', 'boatHornSound'),
      70: inTurn(stops, cues('addNextStep')),
    },
  },
  /** Both children, seated in it. */
  CHARACTER: still(
    asDrawn('Bitm089ap37'),
    { child: 'Pimbo1Eyefrontblink', at: [25.9, -11.6], scale: 0.41, ...mirrored },
    { child: 'Kirsyeye', at: [-29.7, -32.5], scale: 0.548, skew: [1.5, -178.5] },
  ),
};
