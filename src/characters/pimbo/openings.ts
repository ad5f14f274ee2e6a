import { inside } from '../../library/places.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/**
 * The openings between her lids, through which the eyeballs are seen. The art sheets `pimbo-front`
 * and `pimbo-side` draw the lids round these very outlines, in these points.
 */
export const LEFT = {
  open: 'M-52-45C-52-55-45-61-34.5-61C-24-61-17-54-17-45C-17-36-24-31.5-34-31.5C-44-31.5-52-35.5-52-45Z',
  half: 'M-51.6-38.5C-51.2-50-44-56-34.5-56C-25-56-17.8-50-17.4-38.5C-27-41.2-42-41.2-51.6-38.5Z',
  tense:
    'M-52.8-43C-52.4-53-44-60.8-33.5-62.2C-23-63.4-15.8-57-15.8-47C-15.8-37-23-31.5-33.5-31.5C-44-31.5-53-34.5-52.8-43Z',
};
/** The same, mirrored. */
export const RIGHT = {
  open: 'M51.8-45C51.8-55 44.8-61 34.3-61C23.8-61 16.8-54 16.8-45C16.8-36 23.8-31.5 33.8-31.5C43.8-31.5 51.8-35.5 51.8-45Z',
  half: 'M51.4-38.5C51-50 43.8-56 34.3-56C24.8-56 17.6-50 17.2-38.5C26.8-41.2 41.8-41.2 51.4-38.5Z',
  tense:
    'M52.6-43C52.2-53 43.8-60.8 33.3-62.2C22.8-63.4 15.6-57 15.6-47C15.6-37 22.8-31.5 33.3-31.5C43.8-31.5 52.8-34.5 52.6-43Z',
};

/**
 * An opening in an eye clip that stands in the figure at `clip`. `drawn` is where the sheet has the
 * outline, if not in its own place.
 */
export const opening = (path: string, clip: Pose, drawn?: Pose): Layer => ({
  child: { outlines: [{ path }] },
  ...inside(clip, drawn),
});
