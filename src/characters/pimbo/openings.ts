import { inside } from '../../library/places.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/**
 * The openings between her lids, through which the eyeballs are seen. The art sheets `pimbo-front`
 * and `pimbo-side` draw the lids round these very outlines, in these points.
 */
export const LEFT = {
  open: 'M-52-45C-52-55-45-61-34.5-61C-24-61-17-54-17-45C-17-36-24-31.5-34-31.5C-44-31.5-52-35.5-52-45Z',
  half: 'M-51.5-43C-45-50-24-50-17.2-43C-18-36-25-31.5-34-31.5C-44-31.5-51-35.5-51.5-43Z',
  tense:
    'M-53-43C-53-54-44-62-33.5-63.5C-22-65-14-57-14-47C-14-37-22-31.5-33-31.5C-44-31.5-53-34.5-53-43Z',
};
/** The same, mirrored. */
export const RIGHT = {
  open: 'M51.8-45C51.8-55 44.8-61 34.3-61C23.8-61 16.8-54 16.8-45C16.8-36 23.8-31.5 33.8-31.5C43.8-31.5 51.8-35.5 51.8-45Z',
  half: 'M51.3-43C44.8-50 23.8-50 17-43C17.8-36 24.8-31.5 33.8-31.5C43.8-31.5 50.8-35.5 51.3-43Z',
  tense:
    'M52.8-43C52.8-54 43.8-62 33.3-63.5C21.8-65 13.8-57 13.8-47C13.8-37 21.8-31.5 32.8-31.5C43.8-31.5 52.8-34.5 52.8-43Z',
};

/**
 * An opening in an eye clip that stands in the figure at `clip`. `drawn` is where the sheet has the
 * outline, if not in its own place.
 */
export const opening = (path: string, clip: Pose, drawn?: Pose): Layer => ({
  child: { outlines: [{ path }] },
  ...inside(clip, drawn),
});
