import { type Row, toTheLeft } from '../../characters/container.ts';

type Shown = Row extends readonly [number, string, ...infer Rest] ? Readonly<Rest> : never;

const saysLeft = (popper: string) => ({ says: toTheLeft(popper, -106, -98) });

/** What Pimbo does with bag and basket, in every container between home and the forest. */
const ON_THE_WAY = {
  normal: ['Baby_normal_withbasket'],
  laugh: ['Baby_laugh_2nddress_bag'],
  laugh55: ['Baby_laugh_2nddress_bag'],
  laugh01: ['Baby_laugh_2nddress_bag'],
  watch: ['Baby_watch_withbasket'],
  tense: ['Baby_tense_withbasket'],
  sobbing: ['Baby_sobingwithbasket'],
  wow: ['Baby_normal_withbasketwow'],
  sisLook: ['Baby_talkl_withbasketsisLook', saysLeft('pembo_text__2ndlevel')],
  whereToGo: ['Baby_talkl_withbasketwheretogocopy', saysLeft('pembo_text__2ndlevel_01')],
  mayBe: ['Baby_talkl_withbasketwheretogocopy2', saysLeft('pembo_text__2ndlevel_001')],
  thereIsLake: ['Baby_talkl_withbasketthareisalake', { says: 'pembo_text__2ndlevel_0022' }],
  lookHereAndThere: ['Baby_lookcoveredaerow'],
  hurray: ['Baby_hurryanimecopy'],
  blank: [],
  lookAtPlumTree: ['Baby_normal_withbasketcopy3'],
  lookAtMapleTree: ['Baby_lookatmapletree_withbasket'],
  lookAtKirro: ['Baby_lookkirelyl_withbasket'],
} as const satisfies Record<string, Shown>;

/** The rows of these labels, one frame after the other from `first` on. */
export const onTheWay = (first: number, ...labels: readonly (keyof typeof ON_THE_WAY)[]): Row[] =>
  labels.map((label, i): Row => [first + i, label, ...ON_THE_WAY[label]]);

/** Her looks about, which lie six frames apart. */
export const lookingAbout = (first: number): Row[] => [
  ...onTheWay(first, 'lookAtPlumTree'),
  ...onTheWay(first + 6, 'lookAtMapleTree'),
  ...onTheWay(first + 12, 'lookAtKirro'),
];
