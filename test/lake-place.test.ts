import { expect, test } from 'vitest';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { nodeStage } from '../tools/node-stage.ts';

/** Where a part of the lake draws a picture on one of its frames: the corner, on the stage. */
function corner(part: string, frame: number, picture: string): number[] {
  const { stage, picture: draw } = nodeStage();
  const clip = stage.addScene('Level8').find(part) as Clip;
  clip.goTo(frame);
  draw(1);
  const mark = marksOf(clip, clip.matrix(), 1).find((each) => each.clip.symbol === picture);
  if (!mark) throw new Error(`${part} does not show ${picture} on frame ${frame}`);
  return mark.m.slice(4);
}

test.each([
  ['the grasshopper, when the frog begins its meal', '_547a', 'insect1', 36, 'frog', 3],
  ['the frog, when it begins its meal', 'Bitmap56', 'frog', 2, 'frog', 3],
  ['the frog, when the heron comes', 'Bitmap56', 'frog', 4, 'bird', 0],
  ["the boat's hull, when the children board", '_378a', 'boat', 0, 'boat', 1],
  ["the boat's side, when the children board", '_377a', 'boat', 0, 'boat', 1],
])(
  'nothing jumps where one clip takes over from another: %s',
  (_, picture, from, last, to, first) => {
    const [x0 = 0, y0 = 0] = corner(from, last, picture);
    const [x1 = 0, y1 = 0] = corner(to, first, picture);
    expect(Math.hypot(x1 - x0, y1 - y0)).toBeLessThan(1);
  },
);
