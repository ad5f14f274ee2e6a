/*
 * Turns the two table figures into the named clips that the table containers show. Each entry
 * pairs a clip name with a basic mood, alone or with changes: `stands` is the pose held, `peak`
 * the pose at the height of the movement. The helpers below vary only Kirro's eyes and hands.
 */
import { HAND } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { hearts } from '../../../characters/pimbo/hearts.ts';
import { GAZE } from '../../../characters/pimbo/side/rig.ts';
import type { Symbols } from '../../../library/library.ts';
import { KIRRO_AT_TABLE, PIMBO_AT_TABLE } from './figures.ts';

/** Her hands stay on the table while she breathes. */
const HANDS_STILL = { left: 'rest', right: 'rest' } as const;

/**
 * Only the eyes differ between her waiting clips, so she can change her gaze without a jump of
 * head or hands.
 */
const looking = (eyes: string) =>
  ['normal', { stands: { eyes, ...HANDS_STILL }, peak: { head: -4.4 } }] as const;

/** One hand in the other, so high before her. */
const clasped = (y: number) =>
  ({
    left: { to: [-12, y], elbow: [-41, 11], turn: -124 },
    right: { to: [11, y + 1], elbow: [40, 11], turn: 120 },
    leftHand: HAND.carrying,
  }) as const;

/**
 * Her clasped hands rise with the laugh: the left goes from y -6 to -10, the right from -5 to -9.
 * The elbows stay at 11, so only the lower arms seem to lift.
 */
const delighted = (eyes: string) =>
  ['laugh', { stands: { eyes, ...clasped(-6) }, peak: clasped(-10) }] as const;

/** How the children wait, fret and laugh at both tables. */
export const tableMoods: Symbols = {
  ...moods(
    PIMBO_AT_TABLE,
    {},
    {
      pimboAtTable: 'normal',
      pimboAtTableLooksAtCraft: ['normal', { stands: { eyes: GAZE.downLeft } }],
      pimboAtTableWatches: 'watch',
      pimboAtTableTense: 'tense',
      pimboAtTableSobs: 'sobbing',
      pimboAtTableLaughs: 'laugh',
      pimboAtTableClaps: 'clap',
      pimboAtTableLovesIt: ['laugh', { backdrop: hearts('Heart01') }],
    },
  ),
  ...moods(
    KIRRO_AT_TABLE,
    {},
    {
      kirroAtTable: looking('Kirsyeye'),
      Kirronormalcopy4: looking('Kirsyeyeside'),
      kirroAtTableLooksAtCraft: looking('Kirsyeyedown'),
      kirroAtTableTense: ['tense', { stands: HANDS_STILL, peak: { head: 3 } }],
      kirroAtTableSobs: ['sobbing', { stands: clasped(2), peak: { head: 4, ...clasped(0) } }],
      kirroAtTableLaughs: delighted('Kirsyeye'),
      kirroAtTableLaughsWithPimbo: delighted('Kirsyeyeside'),
      kirroAtTableClaps: 'clap',
    },
  ),
};
