import { drawn, type PictureId } from '../../library/places.ts';
import { linkBar } from '../../screens/link-bar.ts';
import type { Layer, Pose } from '../../stage/symbol.ts';

/** A picture where its sheet draws it; presses go through it. */
export const scenery = (picture: PictureId): Layer => ({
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
 * In front of all else, on every level: the links, what is carried, and over it the hand that shows
 * where it goes. `bigHand` follows a mouse.
 */
export const inFront = (hand: string, carried: readonly Layer[]): readonly Layer[] => [
  ...linkBar,
  ...carried,
  { child: hand, name: 'hand1' },
  { child: 'handcursorcopy', name: 'bigHand', at: [1000, 300], scale: 0.45, turn: 15 },
];
