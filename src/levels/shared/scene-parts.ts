import { drawn } from '../../library/places.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/** A picture where its sheet draws it; presses go through it. */
export const scenery = (picture: string): Layer => ({
  child: picture,
  ...drawn(picture),
  presses: 'none',
});

/** An unseen rectangle for presses and drops: its middle and its size in points. */
export const hitPlace = (
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  more: Pose = {},
): Layer => ({ child: 'hitar', name, at: [x, y], scale: [width / 35.5, height / 101], ...more });

/** What hangs on the pointer while it is carried waits outside the stage. */
export const waiting = (
  name: string,
  child: string,
  x: number,
  y: number,
  more: Pose = {},
): Layer => ({ child, name, at: [x, y], ...more });

/**
 * For a hand hint that stands in the scene at `origin` with this scale: the pose in which the
 * fingertip rests on a point of the stage, the hand coming from above and from one side.
 */
export const pointingFrom =
  (origin: readonly [x: number, y: number], scale = 1) =>
  (x: number, y: number, from: 'left' | 'right' = 'left', tilt = 70): Pose => ({
    at: [(x - origin[0]) / scale, (y - origin[1]) / scale],
    pivot: [16.2, -8.3],
    skew: from === 'left' ? [tilt, tilt] : [-tilt, 180 - tilt],
  });
