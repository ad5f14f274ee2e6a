import { HAND, KIRRO } from '../../../characters/kirro/rig.ts';
import { mood, moods } from '../../../characters/mood.ts';
import { cues, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import { watches } from './looking-on.ts';

/** Kirro at the big rock: with her shell, comforting Pimbo, and watching her paint. */
export const atTheRock: Symbols = {
  ...moods(
    KIRRO,
    { stands: { left: { arm: 4, forearm: 34, hand: 6 }, leftHand: HAND.pebbles } },
    {
      Kirronormalwithpebbles: ['normal', { parts: watches('left') }],
      KirronormalwithpebblesTENSE: 'tense',
      KirronormalwithpebblesSOB: 'sobbing',
    },
  ),

  /** She comforts Pimbo: many creatures live on the beach. */
  Kirro_talk_02copy10: talk(KIRRO, {
    frames: 120,
    voice: ['weCanSeeSND', 'weCanSeeSound'],
    eyes: 'Kirsyeyeside',
    // One hand on Pimbo's shoulder; the other shows the sea.
    gesture: {
      head: 7,
      body: { height: 1.02, lean: 2.6 },
      left: { to: [-74, 0], turn: 95 },
      right: { arm: -10, forearm: -52, hand: -18 },
      leftHand: HAND.open,
      rightHand: HAND.open,
    },
    back: 110,
    // Having spoken she goes on smiling, to comfort her.
    keys: { [13 + framesOf('weCanSeeSound')]: { mouth: { child: 'Kirsylipsing', frame: 0 } } },
    nods: [34, 62, 90],
    scripts: { 7: sends('pimbo7', 'lookSad') },
    ends: cues('pimboAskToPick'),
  }),

  /** She leans over to see the pebble. */
  Kirronormalwithcam_lookZWcraft: mood(KIRRO, 'normal', {
    stands: { head: -4, body: { bow: -3 } },
    peak: { head: -7.5 },
    parts: watches('left'),
  }),
};
