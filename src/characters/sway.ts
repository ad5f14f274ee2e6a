import type { Layer, Pose } from '../stage/symbol.ts';

/**
 * A loop between two poses, as breathing, laughing and shrugging figures need it: each part moves
 * to its peak on frame `middle` and is back on frame `last`. Gives the keys, part by part.
 */
export const swaying =
  (middle: number, last: number) =>
  <Part extends string>(
    peaks: Readonly<Partial<Record<Part, Pose>>>,
  ): Partial<Record<Part, Pick<Layer, 'keys'>>> =>
    Object.fromEntries(
      Object.entries<Pose | undefined>(peaks).map(([part, peak]) => [
        part,
        { keys: { [middle]: peak, [last]: 'rest' } },
      ]),
    ) as Partial<Record<Part, Pick<Layer, 'keys'>>>;
