/*
 * Makes Kirro's talks on the farm: a length, eyes, nods and often a voice and a gesture, put
 * together by `talk`. What stands in `ends` carries things on, by a cue or by sending a figure to
 * another label.
 */
import { HAND, KIRRO, KIRRO_WARNING, SHOWS_THE_WAY } from '../../../characters/kirro/rig.ts';
import { cues, goes, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { ENCHANTED, HANDS } from './looking.ts';

/** She bends over what lies on the leaf before her, and shows it to Pimbo. */
const EXPLAINS = {
  front: HANDS,
  stands: ENCHANTED,
  gesture: {
    head: [-2, 3, -4],
    body: { height: 0.99 },
    right: { to: [27, 40], elbow: [42, 10], turn: 24 },
    rightHand: HAND.pointing,
  },
  scripts: { 13: sends('pimbo4', 'lookAtKirro') },
} as const;

/**
 * Spread into the three talks that have no leaf to look at.
 */
const TO_PIMBO = { eyes: 'Kirsyeyeside' };

/**
 * The two talks over the leaf differ only in length, voice, eyes, nods and closing cue. Nods are
 * frames of the clip itself, so they must stay below `frames`.
 */
export const talks: Symbols = {
  Kirro_talk_002egg: talk(KIRRO, {
    ...EXPLAINS,
    frames: 95,
    voice: ['laidEggsSND', 'laidEggsSound'],
    eyes: 'Kirsyeyedown',
    nods: [34, 62],
    ends: cues('nowPluckDaffodil'),
  }),
  Kirro_talk_002: talk(KIRRO, {
    ...EXPLAINS,
    frames: 120,
    voice: ['caterpillarSND', 'caterpillarSound'],
    eyes: 'Kirsyeyedown_02',
    nods: [32, 60, 90],
    ends: cues('kirroAskToClick'),
  }),
  Kirro_talkcopy4: talk(KIRRO, { ...TO_PIMBO, frames: 75, ends: goes('normal') }),
  Kirro_talkcopy6: talk(KIRRO_WARNING, {
    ...TO_PIMBO,
    frames: 75,
    voice: ['youPeelSND', 'youPeelSound'],
    nods: [36],
    ends: cues('pimboGotSad'),
  }),
  Kirro_talk_02copy: talk(KIRRO, {
    ...TO_PIMBO,
    frames: 100,
    voice: ['letsMakeCycleSND', 'letsMakeCycleSound'],
    gesture: SHOWS_THE_WAY,
    back: 90,
    nods: [30, 62],
    scripts: { 13: sends('pimbo6', 'lookAtKirro') },
    ends: [sends('pimbo6', 'ok'), goes('lookAtMan')],
  }),
};
