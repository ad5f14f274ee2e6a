import type { Lap } from './stopwatch.ts';

/** What was measured, and how much it may be on a quiet machine of eight cores without a graphics card. */
export interface Figure {
  value: number;
  most?: number;
}

export const LIMITS = {
  /** Milliseconds. A tick has 41.7. */
  usualTick: 12,
  longestTick: 42,
  changeOfScene: 100,
  /** Of what it costs to paint everything anew. The beach's sea never rests. */
  share: 1 / 2,
  shareOnTheBeach: 2 / 3,
  /** Megabytes. */
  loaded: 14.5,
  largest: 540,
  process: 450,
  growth: 20,
};

const BEACH = 'Level9';

/** Also what could not be measured. */
export const isBeyond = ({ value, most }: Figure): boolean =>
  most !== undefined && !(value <= most);

export const isLevel = (scene: string): boolean => /^Level\d+$/.test(scene);

const mean = (values: readonly number[]) =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/** The same game played several times: whatever else runs on the machine only ever adds to a tick. */
export function bestOf(runs: readonly (readonly Lap[])[]): Lap[] {
  const [first = [], ...others] = runs;
  return first.map((lap, i) => {
    const twins = others.flatMap((run) => run[i] ?? []);
    const same = [lap, ...twins.filter(({ scene, age }) => scene === lap.scene && age === lap.age)];
    const least = (of: 'ms' | 'anew') => Math.min(...same.flatMap((one) => one[of] ?? []));
    return { ...lap, ms: least('ms'), ...(lap.anew !== undefined && { anew: least('anew') }) };
  });
}

/** Of the ticks of one level or screen, over all its visits. */
export function figuresOf(scene: string, all: readonly Lap[]) {
  const laps = all.filter((lap) => lap.scene === scene);
  const changing = laps.filter(({ age }) => age <= 1).map(({ ms }) => ms);
  const playing = laps.filter(({ age }) => age > 1).map(({ ms }) => ms);
  playing.sort((a, b) => a - b);
  const at = (share: number) => playing[Math.ceil(playing.length * share) - 1] ?? Number.NaN;
  const anew = mean(laps.flatMap((lap) => lap.anew ?? []));
  const most = scene === BEACH ? LIMITS.shareOnTheBeach : LIMITS.share;
  return {
    ticks: { value: laps.length },
    mean: { value: mean(playing) },
    anew: { value: anew },
    share: { value: mean(playing) / anew, ...(isLevel(scene) && { most }) },
    '95th': { value: at(0.95), most: LIMITS.usualTick },
    longest: { value: at(1), most: LIMITS.longestTick },
    change: { value: Math.max(0, ...changing), most: LIMITS.changeOfScene },
  } satisfies Record<string, Figure>;
}
