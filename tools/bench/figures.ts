import type { Lap } from './stopwatch.ts';

/** What was measured, and how much it may be. */
export interface Figure {
  value: number;
  most?: number;
}

export const LIMITS = {
  /**
   * Of ticks, in the yardstick's measures. Half of a scene's ticks cost no more than its usual one,
   * which may grow by a quarter.
   */
  usualTick: {
    Welcome: 0.8,
    InstructionScreen: 0.2,
    CreditScreen: 0.2,
    LevelInstruction: 0.2,
    Level1: 1.15,
    Level10: 1.45,
    Level2: 1.9,
    Level3: 0.9,
    Level4: 1.45,
    Level5: 1.75,
    Level6: 1.5,
    Level7: 1.65,
    Level8: 1.9,
    Level9: 2.1,
    LevelUp: 2.6,
    YouWinScreen: 2,
  } as Readonly<Record<string, number>>,
  longestTick: 9,
  /** The dearest puts up a page of text, whose letters are measured. */
  changeOfScene: 25,
  /** Megabytes. */
  loaded: 14.5,
  pixels: 210,
  process: 450,
  growth: 20,
};

/** Also what could not be measured. */
export const isBeyond = ({ value, most }: Figure): boolean =>
  most !== undefined && !(value <= most);

export const isLevel = (scene: string): boolean => /^Level\d+$/.test(scene);

/** Until a new level has a row of its own, it may cost as much as the dearest. */
const dearestLevel = Math.max(
  ...Object.entries(LIMITS.usualTick).flatMap(([scene, most]) => (isLevel(scene) ? most : [])),
);

/** The same game played several times: whatever else runs on the machine only ever adds to a tick. */
export function bestOf(runs: readonly (readonly Lap[])[]): Lap[] {
  const [first = [], ...others] = runs;
  return first.map((lap, i) => {
    const twins = others.flatMap((run) => run[i] ?? []);
    const same = [lap, ...twins.filter(({ scene, age }) => scene === lap.scene && age === lap.age)];
    const least = (of: 'ms' | 'measure') => Math.min(...same.flatMap((one) => one[of] ?? []));
    return { ...lap, ms: least('ms'), ...(lap.measure && { measure: least('measure') }) };
  });
}

/** What this share of them does not exceed. */
const reachOf = (values: readonly number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;

/** Of the ticks of one level or screen, over all its visits. */
export function figuresOf(scene: string, all: readonly Lap[]) {
  const laps = all.filter((lap) => lap.scene === scene);
  const measures = laps.flatMap((lap) => lap.measure ?? []);
  const measure = reachOf(measures, 1 / 2);
  const changing = laps.filter(({ age }) => age <= 1).map(({ ms }) => ms / measure);
  const playing = laps.filter(({ age }) => age > 1).map(({ ms }) => ms / measure);
  return {
    ticks: { value: laps.length },
    'of ms': { value: measure },
    usual: { value: reachOf(playing, 1 / 2), most: LIMITS.usualTick[scene] ?? dearestLevel },
    longest: { value: reachOf(playing, 1), most: LIMITS.longestTick },
    change: { value: Math.max(0, ...changing), most: LIMITS.changeOfScene },
  } satisfies Record<string, Figure>;
}

export const scenesIn = (laps: readonly Lap[]) => new Set(laps.map(({ scene }) => scene));

export const isTooSlow = (laps: readonly Lap[]): boolean =>
  [...scenesIn(laps)].some((scene) => Object.values(figuresOf(scene, laps)).some(isBeyond));
