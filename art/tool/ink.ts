// Where a picture has anything to show. The stage pays for every pixel that it draws, clear or not.
import { type Box, join, sizeOf } from '../../src/stage/box.ts';
import type { Pixels } from './render.ts';

/** In pixels: ink is looked for in squares of this side, and one clear square is left round it. */
const SQUARE = 8;
/** To draw one more piece costs about as much as so many pixels. */
const PIXELS_FOR_A_PIECE = 5000;

/** Each square with ink in it, and its clear margin. */
function blotsOf({ pixels, width, height }: Pixels): Box[] {
  const hasInk = (left: number, top: number) => {
    for (let y = top; y < Math.min(top + SQUARE, height); y++)
      for (let x = left; x < Math.min(left + SQUARE, width); x++)
        if (pixels[(y * width + x) * 4 + 3]) return true;
    return false;
  };
  const blots: Box[] = [];
  for (let y = 0; y < height; y += SQUARE) {
    for (let x = 0; x < width; x += SQUARE) {
      if (!hasInk(x, y)) continue;
      const [right, bottom] = [Math.min(x + 2 * SQUARE, width), Math.min(y + 2 * SQUARE, height)];
      blots.push([Math.max(0, x - SQUARE), Math.max(0, y - SQUARE), right, bottom]);
    }
  }
  return blots;
}

/** The groups between which a clear lane runs all the way: down for axis 0, across for 1. */
function groupsOf(blots: readonly Box[], axis: 0 | 1): Box[][] {
  const groups: Box[][] = [];
  let end = -1;
  for (const blot of [...blots].sort((a, b) => a[axis] - b[axis])) {
    if (blot[axis] >= end) groups.push([]);
    groups.at(-1)?.push(blot);
    end = Math.max(end, blot[axis + 2] as number);
  }
  return groups;
}

const costOf = (pieces: readonly Box[]) =>
  pieces.reduce((sum, piece) => sum + sizeOf(piece) + PIXELS_FOR_A_PIECE, 0);

/** Cuts only where there is no ink, so that no seam can show. */
function piecesOf(blots: readonly Box[]): Box[] {
  const whole = [blots.reduce(join)];
  const groups = [groupsOf(blots, 1), groupsOf(blots, 0)].find(({ length }) => length > 1);
  const apart = groups?.flatMap(piecesOf) ?? whole;
  return costOf(apart) < costOf(whole) ? apart : whole;
}

/** Boxes that hold all the ink, as shares of the picture's sides; nothing, if little is saved. */
export function inkOf(picture: Pixels): Box[] | undefined {
  const { width, height } = picture;
  const blots = blotsOf(picture);
  const pieces = blots.length > 0 ? piecesOf(blots) : undefined;
  if (!pieces || costOf(pieces) > 0.85 * width * height) return undefined;
  const share = (pixels: number, side: number) => Number((pixels / side).toFixed(4));
  return pieces.map(([left, top, right, bottom]) => [
    share(left, width),
    share(top, height),
    share(right, width),
    share(bottom, height),
  ]);
}
