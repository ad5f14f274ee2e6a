/*
 * Plays a single 78-frame clip in which Pimbo takes a biscuit from the box, winds up and throws it
 * to the fish. Her arms run through timed keys, while the thrown biscuit is a thing of its own
 * that appears on the frame her hand opens. The splash and the shoal's answer are timed from that
 * same frame, and the cue `clapPimbo3` ends the clip.
 */
import { act } from '../../../characters/act.ts';
import { PIMBO_BENDING } from '../../../characters/pimbo/side/legs.ts';
import { GAZE, HAND, LIPS } from '../../../characters/pimbo/side/rig.ts';
import { cues, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { LANDS } from '../biscuit.ts';
import { shoalMakesRoom } from '../fish.ts';

/**
 * The pose, the flying biscuit and the splash all start from this frame. It has to stay between
 * the keys 34 and 41, or the swing loses its order.
 */
const LETS_GO = 37;

/** The box is before her while she takes from it, and out of the way while she throws. */
const BOX_NEAR = { to: [-70, 108], turn: -4 } as const;
/**
 * Against `BOX_NEAR` this is 18 further left, 14 lower and 20 degrees further round. Key 50 brings
 * the box back.
 */
const BOX_AWAY = { to: [-88, 122], turn: -24 } as const;

/**
 * The biscuit shows from frame 37 to 77, the clip's last, so `LETS_GO + LANDS` must not pass 77
 * either.
 */
export const feeding: Symbols = {
  /** She takes a biscuit from the box and throws it underarm to the fish. */
  Babystnd34_throwbisc: act(PIMBO_BENDING, {
    frames: 78,
    keys: {
      0: {
        head: 1,
        body: { bow: -4 },
        far: BOX_NEAR,
        near: { to: [-42, 52], turn: 44 },
        farHand: HAND.biscuitBox,
        nearHand: HAND.gripping,
        eyes: GAZE.downLeft,
      },
      6: { near: { to: [-50, 62], turn: 30 } },
      8: { near: { to: [-42, 54], turn: 40 }, nearHand: HAND.biscuit },
      13: { near: { to: [-8, 56], turn: 80 }, far: BOX_NEAR, ease: 0.6 },
      19: { near: { to: [14, 88], turn: 50 }, head: 0, body: 'rest', eyes: GAZE.left },
      25: { near: { to: [52, 114], turn: 0 } },
      30: {
        near: { to: [92, 96], turn: -45 },
        body: { bow: 5, height: 0.98 },
        head: -3,
        ease: 0.7,
      },
      34: { near: { to: [40, 118], turn: 5 }, ease: -0.6 },
      [LETS_GO]: {
        near: { to: [-24, 84], turn: 85 },
        far: BOX_AWAY,
        body: { bow: -6 },
        head: 4,
        nearHand: HAND.spread,
        mouth: LIPS.joy,
      },
      41: {
        near: { to: [-46, 44], turn: 105 },
        body: { bow: -7, height: 1.01 },
        eyes: GAZE.upLeft,
        ease: 0.8,
      },
      50: { all: 'rest', far: BOX_NEAR, nearHand: HAND.resting },
      56: { far: 'hold', eyes: GAZE.left, mouth: LIPS.smile },
      62: { eyes: GAZE.downLeft },
      // The box goes behind her back.
      65: { far: { to: [-8, 92], turn: -30 } },
      66: { farHand: HAND.restingFar },
      68: { mouth: LIPS.laugh },
      75: { far: 'rest' },
    },
    things: [
      {
        child: 'biskutthrowanimw',
        on: [LETS_GO, 77],
        mode: 'step',
        at: [-262.2, 91.7],
        turn: 4.2,
        keys: { [LETS_GO]: { frame: 0 } },
      },
    ],
    scripts: { [LETS_GO + LANDS]: [plays('splashSND', 'splashSound'), shoalMakesRoom] },
    ends: cues('clapPimbo3'),
  }),
};
