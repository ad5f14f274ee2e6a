import type { Symbols } from '../../../library/library.ts';
import { moved } from '../../../library/places.ts';
import { act } from '../../act.ts';
import { madeOf } from '../../rig.ts';
import { cues, goes, plays } from '../../scripts.ts';
import { cheer } from './cheer.ts';
import { ON_THE_WALK } from './figure.ts';
import { FROM_THE_FRONT, LIPS } from './rig.ts';

const { leftArm, rightArm, bodyAndLegs, eyes, basket, ...above } = ON_THE_WALK;
const WALKER = { leftArm, rightArm, body: bodyAndLegs, ...above };

const HERE_AND_THERE = 'Pimbo1Eyeupblinkwatchhereandther';

/** In the walking outfit, seen from the front: she looks for the way, and she cheers. */
export const walkActs: Symbols = {
  /** Her eyes shut in the fright, then look here and there, then aside. */
  Baby_lookcoveredaerow: act(madeOf(FROM_THE_FRONT, { ...WALKER, basket, eyes }), {
    frames: 58,
    parts: {
      mouth: { keys: { 33: {}, 42: { scale: [0.966, 1.16] } } },
      basket: { keys: { 7: moved(basket, 0, 0, 3), 33: {}, 42: 'rest' }, in: 'right', hangs: true },
    },
    keys: {
      3: { eyes: 'squeezed' },
      7: {
        head: [6.2, 11, 4.2],
        body: { height: 0.97 },
        left: { arm: 6, forearm: 4 },
        right: { arm: 4, forearm: 2 },
        mouth: LIPS.awe,
        eyes: { child: HERE_AND_THERE, mode: 'step', frame: 0, loop: false },
      },
      33: { all: 'hold', eyes: { frame: 23 } },
      42: { all: 'rest', head: [-5.3, -1.2, -3.7], eyes: 'Pimbo1Eyesideblink_01' },
    },
    scripts: { 7: plays('shockSND', 'shockSound') },
    ends: cues('userAskForDoorbin'),
  }),
  Baby_hurryanimecopy: cheer(
    { ...WALKER, eyes },
    {
      stretched: { scale: [1.01, 1.05] },
      bounces: [{ scale: [1.01, 0.995] }, { scale: [1.01, 1.02] }],
      scripts: { 7: plays('hurraySND', 'hurraySound') },
      // On the way to the crossroads there is no friend to turn round.
      ends: [(clip) => clip.scene.seek('kirro2')?.goTo('lookAtPimbo'), goes('thereIsLake')],
    },
  ),
};
