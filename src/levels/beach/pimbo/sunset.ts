import { act } from '../../../characters/act.ts';
import { moods } from '../../../characters/mood.ts';
import { takingPhoto } from '../../../characters/pimbo/side/looks.ts';
import { GAZE, HAND, LIPS, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, plays, stops } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { inside, moved } from '../../../library/places.ts';
import type { Script } from '../../../stage/symbol.ts';
import { STANDS, shadow } from './walk.ts';

/** How far she hops towards Kirro for the photo. */
const CLOSER = -52;
const SHADOW = { child: shadow.child, ...inside(STANDS, shadow) };
const AT_US = ['Eyebkink0_side_012user', 'Eyeblink002user'];

const readyForPhoto: Script = ({ scene }) => {
  const button = scene.find('cIcon');
  if (button) button.takesPresses = true;
  scene.find('cIcon.cIcon2')?.playFrom(1);
};

const waving = (head: number, forearm: number) => ({
  head,
  body: { lean: -2.5 },
  near: { arm: -48, forearm, hand: 6 },
});

/** Pimbo in the evening: the hi-five, and the two photos. */
export const inTheEvening: Symbols = {
  /** Their palms meet on frame 13. */
  Babystndhifi: act(PIMBO_SIDE, {
    frames: 35,
    front: ['farForearm', 'farHand'],
    keys: {
      0: { eyes: GAZE.left },
      5: { farHand: HAND.spread },
      10: {
        head: 6,
        body: { height: 0.97, lean: 2 },
        far: { to: [-92, 22], turn: 160 },
        eyes: 'shut',
        ease: 0.7,
      },
      13: {
        head: 8,
        body: { height: 1.04, lean: -2.4 },
        far: { to: [-124, -24], turn: 150 },
        near: { arm: -14, forearm: -16 },
        mouth: LIPS.laugh,
        eyes: GAZE.upLeft,
        ease: -0.8,
      },
      17: {
        head: 11,
        body: { height: 1.05, lean: -3.6 },
        far: { to: [-124, -30], turn: 154 },
        ease: 0.8,
      },
      24: 'hold',
      32: { farHand: HAND.restingFar },
      34: 'rest',
    },
    scripts: { 17: plays('hiFiSND', 'hiFiSound') },
    ends: [],
  }),
  ...moods(
    PIMBO_SIDE,
    { stands: { eyes: GAZE.upLeft } },
    { Babystnd34normalcopy15: 'normal', Babystnd34laugh0: 'laugh' },
  ),
  Babystnd34_talkpabales_01copy: talk(PIMBO_SIDE, {
    frames: 41,
    voice: ['okSND', 'okSound'],
    eyes: GAZE.upLeft,
    keys: { 40: { eyes: GAZE.ahead } },
    ends: cues('finalLift'),
  }),

  Baby_photowaterfallcopy3: takingPhoto(17, { 16: [stops, goes('ourPhoto')] }),
  /** She asks the player. */
  Babystnd34TALK_001copy5: talk(PIMBO_SIDE, {
    frames: 90,
    voice: ['canYouClickSND', 'canYouClickSound'],
    eyes: AT_US,
    nods: [30, 58],
    ends: cues('cameraIconCome'),
  }),
  /** She waves until the flash sends her on to "ani2". */
  Babystnd34TALK_photopose: act(PIMBO_SIDE, {
    frames: 43,
    labels: { ani1: 9, ani2: 32 },
    front: ['nearForearm', 'nearHand'],
    backdrop: [{ ...SHADOW, keys: { 8: moved(SHADOW, CLOSER, 0), 32: {}, 42: 'rest' } }],
    keys: {
      0: { eyes: AT_US },
      4: { whole: [CLOSER / 2, -18], ease: 0.4 },
      5: { nearHand: HAND.spread },
      8: { whole: [CLOSER, 0], ease: -0.4 },
      9: { ...waving(-7, -112), mouth: LIPS.laugh },
      20: waving(-2, -84),
      31: waving(-7, -112),
      32: { all: 'hold', mouth: LIPS.smile },
      37: { whole: [CLOSER / 2, -18], ease: 0.4 },
      39: { nearHand: HAND.resting },
      42: { all: 'rest', ease: -0.4 },
    },
    scripts: { 8: readyForPhoto, 31: (clip) => clip.playFrom('ani1') },
    ends: cues('endTheLevel'),
  }),
};
