import type { Clip } from '../stage/clip.ts';

/**
 * Everything the game remembers, under the story's own names. A final H is Pimbo's, A Kirro's, M
 * the farmer's. Each group says what a new game and a replay of a chapter do with it.
 */

/** A new game and a replay of the home chapter undress her again. */
const outfit = {
  BATHROBE: true,
  WETHAIR: true,
  SHIRT: false,
  PANT: false,
  SOCKS: false,
  SHOES: false,
  COMB: false,
  HAIRCLIP: false,
  /** The camera hangs on her front. */
  CCAMERA: false,
  BAG: false,
};

/** Start again with a new game and with a replay. */
const perChapter = {
  /** A replay starts: the first level picks its music once. */
  isReplay: false,
  /** Which level is on its return visit: home, forest, farm, beach. */
  AGAIN_IN_LEVEL1: false,
  AGAIN_IN_LEVEL2: false,
  AGAIN_IN_LEVEL3: false,
  AGAIN_IN_LEVEL4: false,
  /** The board is visited after the forest, the farm, the beach; from home it is `FIRST_TIME`. */
  SECOND_TIME: false,
  THIRD_TIME: false,
  FOURTH_TIME: false,

  /** What each child asks for next: a label of the hint pictures. */
  nextActionH: '',
  nextActionA: '',
  nextActionM: '',
  /** A thought bubble is asked for; it opens 30 ticks later. */
  showBubbleH: false,
  showBubbleA: false,
  showBubbleM: false,
  bubbleCntH: 0,
  bubbleCntA: 0,
  bubbleCntM: 0,
  /** True holds the impatience of the child; its clock steps every 120 ticks. */
  isWaitingH: true,
  isWaitingA: true,
  isWaitingM: true,
  waitingTimeH: 0,
  waitingTimeA: 0,
  waitingTimeM: 0,

  /** The pause before a new level's first request, and its ticks. */
  canShow: false,
  orderWait: 0,
  /** A happy spell, or level 1's short praise. */
  isHappy: false,
  isHappy1: false,
  happyCnt: 0,
  showHand: true,
  canPick: true,
  /** Home: the nine things on the list may be picked. */
  _nowPick: false,

  /** Home: things ticked off the list, and things in the bag. */
  tickCntr: 0,
  bagCntr: 0,
  /** Walk: the view through the binoculars (`doorbin`) and its ticks. */
  isDoorbin: false,
  doorbinCntr: 0,
  /** Crossroads: the signs wiggle; board: the icons do. */
  canShake: false,
  shakeCntr: 0,
  isForestScreen: false,
  ForestCnt: 0,
  isFarmScreen: false,
  FarmCnt: 0,
  canBreak: false,
  /** Farm: the iris, the daffodils, the tulip are still to come. */
  _f1: false,
  _f2: false,
  _f3: false,
  photoCntr: 0,
  _cntr: 0,
  canFrogSound: true,
  frogLoopCntr: 0,
  canHeronSound: true,
  heronLoopCntr: 0,
  canGlow: false,
  glowCntr: 0,
  /** Board: the finds of forest, farm, beach fly in one after another. */
  canGo: false,
  canGo2: false,
  canGo3: false,
  objCntr: 0,
  /** The thing just boxed. */
  _objName: '',

  /** Clips that repeat themselves a set number of times count their passes here. */
  loopCnt: 0,
  loopCntA: 0,
  loopCnt1: 0,
  loopCnt2: 0,
  loopCntL: 0,
  loopCntD1: 0,

  /** The thing on the pointer. */
  dragObject: null as Clip | null,
  /** The container in which each child acts at the moment. */
  currentBaby: null as Clip | null,
  currentKirro: null as Clip | null,
};

/** A new game forgets these, a replay keeps them. */
const perGame = {
  currentLevel: 1,
  FOREST_PLAYED: false,
  FARM_PLAYED: false,
  FOREST_PLAYED2: false,
  FARM_PLAYED2: false,
  /** The forest, farm or beach chapter is replayed: the board gives its finds back. */
  step2Replay: false,
  step3Replay: false,
  step4Replay: false,
  removeBoth: false,

  /** Board: the box (`co1` to `co12`) into which each thing (`Dobj1` to `Dobj12`) was put. */
  boxes: {} as Record<string, string>,
  /** Board: what its twelve boxes showed when it was left. */
  boxLabels: [] as string[],

  /** What is still to be done in a random order. */
  activityArray: [] as string[],
  activityArray2: [] as string[],
  activityArray3: [] as string[],
  pupaArray: [] as string[],
  upperArray: [] as string[],
  shakeArray: [] as string[],
  glowArray: [] as string[],
};

/** No reset touches these. */
const kept = {
  maxLevel: 10,
  /** The board is entered after the forest, the farm, the beach: its boxes show again what they held. */
  second1: false,
  third1: false,
  fourth1: false,
  levelupDone: false,
  /** The level scene that is on. */
  currentStep: null as Clip | null,
};

const fresh = () => structuredClone({ ...outfit, ...perChapter, ...perGame, ...kept });

export type State = ReturnType<typeof fresh> & { FIRST_TIME: boolean };
type FieldOf<T> = { [K in keyof State]: State[K] extends T ? K : never }[keyof State];
export type Counter = FieldOf<number>;
export type Flag = FieldOf<boolean>;
export type List = FieldOf<string[]>;

export const state: State = { ...fresh(), FIRST_TIME: true };

export function resetGame(): void {
  Object.assign(state, structuredClone({ ...outfit, ...perChapter, ...perGame, FIRST_TIME: true }));
}

/** A chapter is played again. The bathrobe comes back in the home chapter alone. */
export function resetScore(): void {
  Object.assign(state, structuredClone({ ...perChapter, FIRST_TIME: false }));
  if (state.currentLevel === 1) Object.assign(state, outfit);
}

const PASSES = ['loopCnt', 'loopCntA', 'loopCnt1', 'loopCnt2', 'loopCntL', 'loopCntD1'] as const;

/** Clips wait for an exact count, so a new run must not start with what an old one left. */
export function clearPasses(): void {
  for (const counter of PASSES) state[counter] = 0;
}
