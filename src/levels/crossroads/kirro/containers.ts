/*
 * Builds Kirro's two containers, one for the parting of the ways and one for the sign to the lake.
 * Both take the same table of rows, so a label such as `checking` has the same frame in either,
 * and the story can use one set of labels. Only the clips listed in `Own` differ.
 */
import { container, KIRRO_LOOPS, type Row, toTheLeft } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { KIRRO_STANDS, KIRRO_WHOLE } from '../../shared/spots.ts';

/** The clips in which her two places differ. */
type Own = Record<'sobbing' | 'tense' | 'laugh' | 'talk' | 'userDecide' | 'letMeCheck', string>;

/**
 * Each row is frame, label, clip and extras. `laugh` and `laugh55` share a clip but stay separate
 * labels. `checking` counts in `loopCntA`, as the forest arrow's wiggle does, and `shakingDone`
 * sets that back to 0.
 */
const rows = (own: Own): Row[] => [
  [0, 'normal', 'Kirronormal_withbasket'],
  [1, 'lookAtPineTree', 'Kirrolookatpine_withbasket'],
  [2, 'sobbing', own.sobbing],
  [3, 'tense', own.tense],
  [4, 'clap', 'Kirroclap_withbasket'],
  [5, 'laugh', own.laugh],
  [6, 'laugh55', own.laugh],
  [7, 'talk', own.talk],
  [8, 'letsGo', 'Kirro_talk_withbasketletsGo', { says: 'kirro_text_2ndlevel_01' }],
  [9, 'userDecide', own.userDecide, { says: 'kirro_text_2ndlevel' }],
  [10, 'letMeCheck', own.letMeCheck, { says: toTheLeft('kirro_text_2ndlevel_', 115.3, 7.2) }],
  [11, 'checking', 'Kirroclineaerow_withbasket', { counts: 'loopCntA' }],
  [12, 'lookAtPlumTree', 'Kirronormal_withbasketcopy5'],
  [13, 'lookAtPimbo', 'Kirronormal_withbasketcopy4'],
  [14, 'blank'],
];

const standing = (own: Own) =>
  container({ loops: KIRRO_LOOPS, ...KIRRO_STANDS, pressed: KIRRO_WHOLE, rows: rows(own) });

/**
 * The scene places these two by key, as `kirro1` and `kirro2`.
 */
export const containers: Symbols = {
  /** Where the ways part. */
  Kirro_step2_levelselection: standing({
    sobbing: 'Kirrosob_withoutbasket',
    tense: 'Kirrotense_withoutbasket',
    laugh: 'KirroHappy',
    talk: 'Kirro_talk_withbasketletsGo',
    userDecide: 'Kirro_talk_withbasket_01copy3',
    letMeCheck: 'Kirro_talk_withbasket_01copy2',
  }),
  /** At the sign to the lake. */
  Kirro_step2_all_levelselection: standing({
    sobbing: 'Kirrosob_withbasket',
    tense: 'Kirrotense_withbasket',
    laugh: 'KirroHappywithbasket',
    talk: 'Kirro_talk',
    userDecide: 'Kirro_talk_withbasketuserdecide',
    letMeCheck: 'Kirro_talk_withbasketletsGocopy',
  }),
};
