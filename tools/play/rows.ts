/** One step of the walk, as a player would be told it. */
export interface Row {
  /**
   * What shows that it is time: an open thought bubble (`H fr_pant`: Pimbo asks for her trousers;
   * `A` is Kirro), the pointing hand (`hand 3`) or the padlock. Without it the step is free: it can
   * be taken when none of these is seen.
   */
  when?: string;
  /** What is pressed, by its path in the scene; of several, each once, as it comes. */
  press: string | readonly string[];
  /** Where what is then on the pointer goes; of several, any that is seen. */
  on?: string | readonly string[];
}

/** The steps on each screen or level, whatever their order. */
export type Rows = Readonly<Record<string, readonly Row[]>>;
