// A PNG file is small where colours repeat. Here they are made to, by less than the eye can see.
import type { Pixels } from './render.ts';

/** How far a pixel may move, out of 255. The steeper the colours change around it, the less that shows. */
const reachAt = (slope: number) => (slope > 30 ? 12 : slope > 12 ? 6 : 2);

/** The largest difference in any channel between two pixels, told by their first bytes. */
export function distance(one: Buffer, i: number, other: Buffer, j: number) {
  let most = 0;
  for (let k = 0; k < 4; k++)
    most = Math.max(most, Math.abs((one[i + k] ?? 0) - (other[j + k] ?? 0)));
  return most;
}

export function calmed(drawn: Pixels): Pixels {
  const { pixels } = drawn;
  const row = drawn.width * 4;
  const calm = Buffer.from(pixels);
  /** For each small cell of the colour space, the first pixel that fell into it. */
  const firsts = new Map<number, number>();
  const slope = (i: number, step: number) =>
    Math.min(distance(pixels, i, pixels, i - step), distance(pixels, i, pixels, i + step));
  // What is empty takes no press and what is opaque hides all behind it: both stay so.
  const cover = (i: number) => (pixels[i + 3] === 0 ? 0 : pixels[i + 3] === 255 ? 2 : 1);
  const firstLike = (i: number, reach: number) => {
    let cell = reach * 3 + cover(i);
    for (let k = i; k < i + 4; k++) cell = cell * 256 + Math.floor((pixels[k] ?? 0) / (reach + 1));
    if (!firsts.has(cell)) firsts.set(cell, i);
    return firsts.get(cell) ?? i;
  };
  for (let i = row; i < pixels.length - row; i += 4) {
    const reach = reachAt(Math.max(slope(i, 4), slope(i, row)));
    const serves = (j: number) => cover(j) === cover(i) && distance(pixels, i, calm, j) <= reach;
    const like = serves(i - 4) ? i - 4 : serves(i - row) ? i - row : firstLike(i, reach);
    calm.writeUInt32LE(calm.readUInt32LE(like), i);
  }
  return { ...drawn, pixels: calm };
}
