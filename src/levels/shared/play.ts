import type { State } from '../../controller/state.ts';
import type { Handle } from '../../sound/ids.ts';

/** What the automatic player knows of a level. The game itself reads none of it. */
export interface Play {
  /** By the names under which `npm run play -- --from` finds them. */
  visits: Readonly<Record<string, Arrival>>;
  /** The steps of all visits, whatever their order. */
  rows: readonly Row[];
  /** What becomes of basket, bag or craft, and the sign by which each look is reached. */
  looks?: Readonly<Record<string, Readonly<Record<string, string>>>>;
}

/** How the story reaches a visit. Whichever level leads there is held to it. */
export interface Arrival {
  /** What is not as in a new game. */
  state?: Partial<State>;
  /** All that loops as the visit begins. */
  loops: readonly Handle[];
}

/** One step of the walk, as a player would be told it. */
export interface Row {
  /**
   * What shows that it is time: an open thought bubble (`H fr_pant`: Pimbo asks for her trousers;
   * `A` is Kirro, `M` the farmer) or the padlock. With neither this nor a `hand` the step is free:
   * it can be taken when none of these is seen.
   */
  when?: string;
  /** The picture in the bubble, where it is neither of what is pressed nor of what is then carried. */
  shows?: string;
  /** What the pointing hand points at: `on.basket`. */
  hand?: number;
  /** What is pressed, by its path in the scene; of several, each once, as it comes. */
  press: string | readonly string[];
  /** Where what is then on the pointer goes; of several, any that is seen. */
  on?: string | readonly string[];
}

// --- what the story has left behind, from chapter to chapter -------------------------------------

export const DRESSED: Partial<State> = {
  BATHROBE: false,
  WETHAIR: false,
  SHIRT: true,
  PANT: true,
  SHOES: true,
  HAIRCLIP: true,
  CCAMERA: true,
  removeBoth: true,
};

const TWELVE = Array.from({ length: 12 }, (_, i) => i + 1);

/** The board as it was left: each thing in the box of its number, and these found already. */
const board = (...found: number[]): Partial<State> => ({
  boxes: Object.fromEntries(TWELVE.map((n) => [`Dobj${n}`, `co${n}`])),
  boxLabels: TWELVE.map((n) => `Dobj${n}${found.includes(n) ? '' : 'A'}`),
});

export const SET_OUT: Partial<State> = {
  ...DRESSED,
  ...board(),
  SHIRT: false,
  CCAMERA: false,
  BAG: true,
  AGAIN_IN_LEVEL1: true,
};

const FOREST = { FOREST_PLAYED: true, FOREST_PLAYED2: true, AGAIN_IN_LEVEL2: true };
const FARM = { FARM_PLAYED: true, FARM_PLAYED2: true, AGAIN_IN_LEVEL3: true };

export const AFTER_FOREST: Partial<State> = { ...SET_OUT, ...FOREST, ...board(1, 2, 3, 4, 9) };
export const AFTER_FARM: Partial<State> = { ...SET_OUT, ...FARM, ...board(5, 6, 7, 8) };
export const AFTER_BOTH: Partial<State> = {
  ...SET_OUT,
  ...FOREST,
  ...FARM,
  ...board(...TWELVE.slice(0, 9)),
};
