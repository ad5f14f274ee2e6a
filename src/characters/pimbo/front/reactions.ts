import { FOREST } from '../../../controller/level-numbers.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import { playInto } from '../../../sound/handles.ts';
import { type Act, act } from '../../act.ts';
import { mood } from '../../mood.ts';
import { afterPasses } from '../../passes.ts';
import { cues, goes, letsPressesThrough, variants } from '../../scripts.ts';
import { clap } from './clap.ts';
import { EYES } from './places.ts';
import { HAND, LIPS, PIMBO_FRONT } from './rig.ts';

/** In the walking outfit, seen from the front: what she says wow to, looks at and claps for. */

/** She looks aside, several times over, before she says what she thinks. */
const lookingAside = mood(PIMBO_FRONT, 'normal', {
  stands: { head: [-12.5, 0, -7.7], eyes: 'Pimbo1Eyesideblink' },
  peak: { head: [-4.7, -0.6, -3.1] },
});

const wantsPlums = afterPasses(2, 'loopCnt', cues('bothAskForPlumTree'));

/** Her left hand is at her cheek. */
const AMAZED = {
  head: [-6, 0, -3.7],
  left: { to: [-48, 34], elbow: [-60, 66], turn: -200 },
} as const;

export const WOW: Act<'left' | 'right', never> = {
  frames: 25,
  keys: {
    0: { ...AMAZED, leftHand: { frame: HAND.bent, palm: true } },
    5: { mouth: LIPS.round },
    12: {
      head: [-22.6, 0.9, -14.4],
      left: { to: [-57, 35], elbow: [-61, 69], turn: -209 },
      mouth: LIPS.joy,
    },
    18: { mouth: LIPS.awe },
    24: { ...AMAZED, mouth: 'rest' },
  },
  // The word flies off to the left, where it hides neither her face nor Kirro's.
  things: [
    {
      child: 'wowt',
      on: [6, 22],
      at: [-150, -4],
      scale: 0.57,
      pivot: [9.9, -5.9],
      keys: {
        6: 'rest',
        18: { at: [-325, -56], scale: 2.27, ease: 0.6 },
        21: { at: [-380, -96], scale: 2.95, alpha: 0 },
      },
    },
  ],
  ends: goes('sisLook'),
};

export const reactions: Symbols = {
  Baby_normal_withbasketwow: act(PIMBO_FRONT, WOW),
  ...variants(lookingAside, {
    /** At the maple tree: it makes her laugh. */
    Baby_lookatmapletree_withbasket: {
      24: afterPasses(3, 'loopCnt2', (clip) => {
        // Where she can't laugh, no laugh may begin: nothing would end it.
        if (!clip.container.hasLabel('laugh01')) return;
        playInto('laughSND', 'laughSound');
        state.isHappy = true;
        clip.container.goTo('laugh01');
      }),
    },
    /** At the plum tree: both children want to go there. */
    Baby_normal_withbasketcopy3: {
      24: (clip) => {
        if (state.currentLevel === FOREST) wantsPlums(clip);
        else clip.stop();
      },
    },
  }),
  Babyhappy_clap_2nddress_cam: clap(PIMBO_FRONT.parts, { scripts: { 0: letsPressesThrough } }),
  /** What the player carries instead of her; the eyes blink. */
  Baby_normal_withbasketcopy: {
    graphic: true,
    layers: [
      { child: '_171a', at: [-125.8, -194.2], scale: 0.932 },
      { child: 'Pimbo1Eyefrontblink', ...EYES },
    ],
  },
};
