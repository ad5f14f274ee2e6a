import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { playInto } from '../../../sound/handles.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { layersOf } from '../../figure.ts';
import { leftArm, opposite, rightArm, type Turns } from './arms.ts';
import { by, headBy, mouthing, ON_THE_WALK, type Pose, posed } from './figure.ts';
import { LIPS } from './mouths.ts';
import { swinging } from './swing.ts';

/** In the walking outfit, seen from the front: she looks for the way, and she cheers. */

const { eyes, basket, ...walker } = ON_THE_WALK;

// --- looking for the way --------------------------------------------------------------------------

const STARTLED = mouthing(
  {
    bodyAndLegs: { scale: [1.01, 0.98] },
    ...leftArm({ arm: 6, forearm: 4, by: [0, 7] }),
    ...rightArm({ arm: 4, forearm: 2, by: [0, 7] }),
    basket: by(basket, -4.6, 6, 3),
    ...headBy(ON_THE_WALK, 7, 10.8, 4.2),
  },
  { frame: LIPS.awe },
);
const ASIDE = mouthing(headBy(ON_THE_WALK, -6, -1, -3.7), { scale: [0.966, 1.16] });

/** Shut in the fright, then here and there, then aside. */
const searching = ({ eyes: startled = {} }: Pose, { eyes: aside = {} }: Pose): Layer[] => [
  { ...eyes, on: [0, 2], keys: { 7: startled } },
  { ...eyes, frame: 7, on: [3, 6], keys: { 7: startled } },
  {
    ...eyes,
    ...startled,
    child: 'Pimbo1Eyeupblinkwatchhereandther',
    mode: 'step',
    loop: false,
    on: [7, 41],
    keys: { 7: {}, 33: { mode: 'held', frame: 23 }, 42: aside },
  },
  { ...eyes, ...aside, child: 'Pimbo1Eyesideblink_01', on: [42, 57] },
];

// --- cheering -------------------------------------------------------------------------------------

/** Ready, up, half-way down, up again: told for the left arm, done by both, with open hands. */
const READY: Turns = { arm: 42, forearm: 126, by: [6, 3], palm: true };
const HIGH: Turns = { arm: 87, forearm: 52, by: [8, -5], palm: true };
export const ARMS = {
  0: READY,
  7: { arm: 34, forearm: 134, by: [7, 6], palm: true },
  13: { ...HIGH, ease: 0.5 },
  22: { arm: 57, forearm: 98, by: [7, 1], palm: true },
  30: { ...HIGH, ease: 0.5 },
  39: READY,
} satisfies Record<number, Turns & { ease?: number }>;

const WOUND_UP = mouthing(
  { bodyAndLegs: { scale: [1.01, 0.995] }, ...headBy(ON_THE_WALK, 2, 4.7, 3.5) },
  { frame: LIPS.joy },
);
const HURRAY: Pose = {
  bodyAndLegs: { scale: [1.01, 1.05] },
  ...headBy(ON_THE_WALK, 0, -5.7, 0.5),
};
const HALF_WAY: Pose = {
  bodyAndLegs: { scale: [1.01, 1.02] },
  ...headBy(ON_THE_WALK, 0, -1.8, 0.5),
};

const cheering = { ...walker, eyes };

export const walkActs: Symbols = {
  Baby_lookcoveredaerow: {
    layers: [
      ...layersOf(
        { ...walker, basket },
        posed({ ...walker, basket }, { 7: STARTLED, 33: STARTLED, 42: ASIDE }),
      ),
      ...searching(STARTLED, ASIDE),
    ],
    scripts: {
      7: () => {
        playInto('shockSND', 'shockSound');
      },
      57: (clip) => {
        clip.stop();
        cue('userAskForDoorbin');
      },
    },
  },
  Baby_hurryanimecopy: {
    labels: { ani1: 13 },
    layers: layersOf(
      cheering,
      { leftHand: { frame: 9 }, rightHand: { frame: 9 } },
      posed(cheering, { 7: WOUND_UP, 13: HURRAY, 22: HALF_WAY, 30: HURRAY, 39: {} }),
      swinging(leftArm, ARMS),
      swinging((turns) => rightArm(opposite(turns)), ARMS),
    ),
    scripts: {
      7: () => {
        playInto('hurraySND', 'hurraySound');
      },
      39: (clip) => {
        clip.stop();
        // On the way to the crossroads there is no friend to turn round.
        clip.scene.seek('kirro2')?.goTo('lookAtPimbo');
        clip.container.goTo('thereIsLake');
      },
    },
  },
};
