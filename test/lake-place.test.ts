import { expect, test } from 'vitest';
import type { Point } from '../src/characters/geometry.ts';
import { fish as fishes } from '../src/levels/lake/fish.ts';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { apply } from '../src/stage/matrix.ts';
import { nodeStage } from '../tools/node-stage.ts';
import { apart } from './seen.ts';

/** Where a part of the lake draws a picture on one of its frames: the corner, on the stage. */
function corner(part: string, frame: number, picture: string): Point {
  const { stage, picture: draw } = nodeStage();
  const clip = stage.addScene('Level8').find(part) as Clip;
  clip.goTo(frame);
  draw(1);
  const mark = marksOf(clip, clip.matrix(), 1)
    // What is filtered is one mark, whatever it holds.
    .flatMap((each) => (each.filter ? marksOf(each.clip, each.m, 1) : each))
    .find((each) => each.clip.symbol === picture);
  if (!mark) throw new Error(`${part} does not show ${picture} on frame ${frame}`);
  return [mark.m[4], mark.m[5]];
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
    expect(apart(corner(from, last, picture), corner(to, first, picture))).toBeLessThan(1);
  },
);

test('the heron comes from outside the stage, and nothing of it or the frog stays behind', () => {
  const { stage, picture: draw } = nodeStage();
  const heron = stage.addScene('Level8').find('bird') as Clip;
  const seenOn = (frame: number) => {
    heron.goTo(frame);
    draw(1);
    return marksOf(heron, heron.matrix(), 1).map(({ clip }) => clip.symbol);
  };
  expect(seenOn(0).filter((symbol) => /_55[124]a/.test(symbol))).toEqual([]);
  expect(seenOn(15)).toEqual(expect.arrayContaining(['_551a', '_554a', '_372a']));
  expect(seenOn(38)).toEqual([]);
});

/** A fish as three discs along its back. */
const discsOf = (fish: Clip) => {
  const m = fish.matrix();
  const radius = 13 * Math.hypot(m[2], m[3]);
  return [-20, 0, 20].map((x) => ({ at: apply(m, x, 0) as Point, radius }));
};

const touch = (one: Clip, other: Clip) =>
  discsOf(one).some((a) => discsOf(other).some((b) => apart(a.at, b.at) < a.radius + b.radius));

test.each([
  'fishaninme_fishentry',
  'fishaninme_fishloop',
  'shoalAtTheSplash',
  'fishaninme_fishloopeat',
  'fishaninme_fishgon',
])('no fish swims through another: %s', (doing) => {
  const shoal = nodeStage().stage.addScene(doing);
  const crowded: number[] = [];
  for (let frame = 0; frame < shoal.length; frame++) {
    // A script would look for the lake.
    if (fishes[shoal.symbol]?.scripts?.[frame]) continue;
    shoal.goTo(frame);
    const fish: Clip[] = [];
    for (const each of shoal.children) {
      if (each.symbol.startsWith('fis_01')) fish.push(each);
    }
    expect(fish.length).toBeGreaterThanOrEqual(5);
    if (fish.some((one, i) => fish.slice(0, i).some((other) => touch(one, other))))
      crowded.push(frame);
  }
  expect(crowded).toEqual([]);
});
