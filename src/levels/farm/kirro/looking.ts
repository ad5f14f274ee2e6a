/*
 * Makes the clips in which Kirro watches and waits, and the enchanted pose that her talks about
 * eggs and caterpillar borrow. Most are variations on ready-made moods: a table gives for each
 * clip name a mood, a mood with changes, or a look with its own eyes. The rig handed to `moods`
 * decides whether she has her basket, so the clips with it stand in a second group. Only
 * Kirro_talk_watch_02 is keyed by hand.
 */
import { act } from '../../../characters/act.ts';
import { eyes } from '../../../characters/kirro/eyes.ts';
import { PARTS } from '../../../characters/kirro/figure.ts';
import { HAND, KIRRO, KIRRO_WITH_BASKET } from '../../../characters/kirro/rig.ts';
import { looking } from '../../../characters/kirro/standing.ts';
import { moods } from '../../../characters/mood.ts';
import type { Symbols } from '../../../library/library.ts';

/**
 * Goes with ENCHANTED, both here and in the talks: the folded hands meet before her body, at -8
 * and 7, and so belong among the parts in front.
 */
export const HANDS = ['leftForearm', 'leftHand', 'rightForearm', 'rightHand'] as const;

/** She looks down at the leaf with her hands folded, and hardly dares to breathe. */
export const ENCHANTED = {
  head: [0, 4, -1],
  left: { to: [-8, -5], elbow: [-35, 9], turn: -160 },
  right: { to: [7, -5], elbow: [35, 9], turn: 160 },
  leftHand: HAND.flat,
  rightHand: HAND.flat,
} as const;

/** She has just filmed: her camera sinks to where it hangs. */
const LETS_GO = {
  parts: { dress: { child: 'Kirrydresswithoutcam' } },
  things: [{ ...PARTS.camera, in: 'camera', over: 'dress' }],
} as const;

/** Kirro watches and waits. */
export const lookingClips: Symbols = {
  /** To the right, where Pimbo stands in the flowers. */
  Kirsyeyello: eyes([19.4, 6, -15.3, 6.2]),

  ...moods(
    KIRRO,
    {},
    {
      kirroLetsHerCameraGo: ['normal', LETS_GO],
      Kirro_lookpimbofarm: ['normal', { ...LETS_GO, stands: { eyes: 'Kirsyeyello' } }],
      Kirrolookbutterflyege: looking('Kirsyeyedown_05', -4),
      Kirronormalwithcamlookbutterfly: [
        'normal',
        {
          ...LETS_GO,
          front: HANDS,
          stands: { ...ENCHANTED, eyes: 'Kirsyeye_down' },
          peak: { head: [-3, 5, -5] },
        },
      ],
      Kirronormalwithcamcopy3: looking('Kirsyeyedown_03', -3.2),
      Kirronormalwithcamlookpimbo: looking('Kirsyeyedown'),
    },
  ),
  ...moods(
    KIRRO_WITH_BASKET,
    { parts: { basket: { child: 'kirelbasketemptycopy3' } } },
    {
      Kirrotense_withbasketfarm: 'tense',
      Kirrosob_withbasketfarm: 'sobbing',
    },
  ),

  Kirro_talk_watch_02: act(KIRRO, {
    frames: 50,
    keys: {
      0: { eyes: 'Kirsyeyeside' },
      8: { head: [0, 7, -3.7], body: { height: 0.98 }, eyes: 'shut' },
      16: { head: -10.2, body: 'rest', eyes: 'open', mouth: { child: 'Kirsylipsing', frame: 7 } },
    },
  }),
};
