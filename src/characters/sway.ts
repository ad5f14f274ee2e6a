import type { Layer, Pose } from '../stage/symbol.ts';

/**
 * A loop between two poses, as breathing, laughing and shrugging figures need it: each part moves
 * to its peak on frame `middle` and is back on frame `last`. A part without a peak stands still.
 */
export const swaying =
  (middle: number, last: number) =>
  (layer: Layer, peak?: Pose): Layer =>
    peak ? { ...layer, keys: { [middle]: peak, [last]: 'rest' } } : layer;
