/*
 * Builds Kirro's clips for handing over the four photos, for a thumbs-up and for a short talk with
 * its caption. The photos share one movement, and the stage just picks the picture. That movement
 * has to run in step with Pimbo's sticking clips: Kirro shows the photo up to frame 9, and Pimbo's
 * clip shows it from frame 10. Each clip closes by sending her to another label of her container.
 */
import { poppers } from '../../../../captions/popper.ts';
import { act } from '../../../../characters/act.ts';
import { pointOf } from '../../../../characters/geometry.ts';
import { HAND, LIPS, SHOWS_THE_WAY } from '../../../../characters/kirro/rig.ts';
import { goes, sends } from '../../../../characters/scripts.ts';
import { talk } from '../../../../characters/talk.ts';
import type { Symbols } from '../../../../library/library.ts';
import { gripping } from '../../../shared/handiwork.ts';
import { KIRRO_AT_TABLE } from '../../shared/figures.ts';
import { HANDED_OVER } from '../scene.ts';
import { PHOTO_OF, type Stage } from '../stages.ts';
import { copy } from './container.ts';

/**
 * The handover pose of the scene in Kirro's space. Pimbo's sticking clips start from the same
 * `HANDED_OVER`, so the photo keeps its place as it changes hands; moving it for one of them alone
 * would make it jump.
 */
const photo = copy({ child: 'photo_001', ...HANDED_OVER });
/**
 * Gives a function that takes a point and a turn and answers with the reach of her left arm.
 * `handing` uses it on frame 9 to bring her fingers to the photo's side.
 */
const fingersAt = gripping(KIRRO_AT_TABLE, 'left', { frame: HAND.resting, tip: [3, 6] });

/** Her hand swings back to the table from the elbow. */
const SINKING = { left: { to: [-54, 32], elbow: [-50, 8], turn: 10 }, leftHand: 'rest' } as const;

/** She leans over and holds the photo out by its side. From frame 10 on it is in Pimbo's hand. */
const handing = (stage: Stage) =>
  act(KIRRO_AT_TABLE, {
    frames: 20,
    keys: {
      0: {
        left: { to: [-72, 2], elbow: [-40, 8], turn: 96 },
        eyes: { child: 'Kirsyeyedown', frame: 3 },
      },
      4: { eyes: { child: 'Kirsyeyeside', frame: 3 } },
      9: {
        body: { bow: -11, lean: -3.5 },
        head: 3,
        right: { to: [16, 37], elbow: [25, 4], turn: 24 },
        left: fingersAt(pointOf(photo, [20, 34]), 94),
        mouth: LIPS.smiling,
        ease: 0.7,
      },
      10: { all: 'hold', leftHand: HAND.open },
      16: { ...SINKING, mouth: 'rest' },
      19: { all: 'rest', ease: 0.3 },
    },
    things: [{ ...photo, frame: PHOTO_OF[stage], in: 'left', seenOn: 9, on: [0, 9] }],
    ends: goes('lookAtPimbo'),
  });

/**
 * The elbow stays at [-44, 6] while the hand moves, so the arm swings from one place. In the
 * thumbs-up the hand goes from y 2 up to -20 on frame 11 and settles at -14 on frame 15.
 */
const thumb = (x: number, y: number, turn: number) =>
  ({ left: { to: [x, y], elbow: [-44, 6], turn } }) as const;

/** Kirro hands Pimbo the photos, and praises her. */
export const helping: Symbols = {
  Kirrogiveaphototipimbo: handing('egg'),
  Kirrogiveaphototipimbocopy: handing('caterpillar'),
  Kirrogiveaphototipimbocopy2: handing('pupa'),
  Kirrogiveaphototipimbocopy3: handing('butterfly'),

  Kirrothumbsup: act(KIRRO_AT_TABLE, {
    frames: 30,
    keys: {
      0: { eyes: 'Kirsyeyeside' },
      3: { leftHand: { frame: HAND.thumbUp, palm: true } },
      6: { body: { height: 0.97 }, head: 3.5, ...thumb(-72, 2, 74) },
      11: { body: { height: 1.012 }, ...thumb(-74, -20, 92), mouth: LIPS.smiling, ease: 0.8 },
      15: { body: 'rest', head: 4.3, ...thumb(-76, -14, 82) },
      24: 'hold',
      27: SINKING,
      29: { all: 'rest', ease: -0.3 },
    },
    ends: goes('normal'),
  }),

  // No step of the story leads to this talk.
  Kirro_talk_02copy2: talk(KIRRO_AT_TABLE, {
    frames: 75,
    eyes: 'Kirsyeyeside',
    gesture: SHOWS_THE_WAY,
    back: 65,
    scripts: { 13: sends('pimbo1', 'lookAtKirro') },
    ends: [sends('pimbo1', 'ok'), goes('lookAtPimbo')],
  }),
  ...poppers('texb_2ndlevel', {
    kirro_text_23level_07copy2: { line: 25, frames: 100, shrinks: 5, scale: 0.9 },
  }),
};
