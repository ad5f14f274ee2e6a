/*
 * Puts single symbols of the beach on a stage without a browser, steps it by ticks and reads clips
 * or pixels. The tests cover the big wave, the way back from the close view into evening, the
 * parts of the day that are hidden under the sunset, and the rock's outline. Each one builds a
 * stage of its own, so nothing is carried over between them.
 */
import { describe, expect, it } from 'vitest';
import { BACK } from '../src/levels/beach/views.ts';
import { nodeStage } from '../tools/node-stage.ts';

function onStage(symbol: string) {
  const { stage, picture } = nodeStage();
  const clip = stage.build(symbol);
  if (!clip) throw new Error(`no ${symbol}`);
  stage.root.add(clip);
  const run = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
  };
  run(1);
  return { clip, run, picture };
}

describe('the beach', () => {
  it('has one big wave, and is calm again', () => {
    const { clip, run } = onStage('Level9');
    run(100);
    const waves = clip.find('bg.waves');
    // The wave holds its frame through tick 98 and is back on 0 by tick 101, so both its length
    // and its end are pinned down.
    waves?.goTo(1);
    run(98);
    expect(waves?.frame).toBe(1);
    run(3);
    expect(waves?.frame).toBe(0);
  });

  it('glides back from the close view into an evening that stays', () => {
    const { clip, run } = onStage('Level9');
    const rock = clip.find('pimboRock');
    const onShore = rock?.x ?? 0;
    clip.goTo('zoomed');
    run(5);
    // The way out is checked first; otherwise a rock that never moved would pass as one that came
    // back.
    expect((rock?.x ?? 0) - onShore).toBeCloseTo(167.7);
    clip.play();
    run(200);
    expect(rock?.x).toBeCloseTo(onShore);
    expect([clip.frame, clip.find('bg')?.frame, clip.find('sunset2')?.frame]).toEqual([38, 1, 75]);
    expect(clip.find('bg')?.alpha).toBe(1);
  });

  it("hides the day's sky and land where the sunset covers them, and nowhere else", () => {
    const { clip, run, picture } = onStage('Level9');
    const day = ['bg.sky', 'bg.land'].map((name) => clip.find(name));
    const areSeen = () => day.map((part) => part?.visible);
    const pixels = () => picture(1).data();
    clip.goTo(BACK);
    run(70);
    expect(areSeen()).toEqual([true, true]);
    run(10);
    expect(areSeen()).toEqual([false, false]);
    // The picture is taken while both parts are hidden, and again after they are forced to show.
    // Equal bytes prove that the sunset covers them fully, so hiding them can't be seen.
    const evening = pixels();
    for (const part of day) if (part) part.visible = true;
    expect(pixels().equals(evening)).toBe(true);
  });

  it.each([
    ['hides the black marker behind it', 'stonekirro', 325, 324, true],
    ['hides the toy behind it', 'stonekirro', 260, 326, true],
    ['hides the heap of shells behind it', 'stonepimbo', 180, 320, true],
    ['leaves free where the hand points at Pimbo', 'stonepimbo', 181, 277, false],
    ["leaves the pebble under Pimbo's marker to be seen", 'stonekirro', 165, 334, false],
  ])('has a rock that %s', (_, half, x, y, covered) => {
    const { clip, picture } = onStage(half);
    // The half rock is built alone, so it is given its place, pivot and scale here; the points in
    // the table are stage pixels and hold only for these values.
    Object.assign(clip, { x: 158, y: 399.6, pivotX: 221.5, pivotY: 133.3 });
    clip.scaleX = clip.scaleY = 0.958;
    // The third of the four bytes is blue. At 255 the point counts as bare stage, at anything less
    // as covered by the rock.
    const blue = picture(1).getContext('2d').getImageData(x, y, 1, 1).data[2];
    // The empty stage is white.
    expect(blue !== 255).toBe(covered);
  });
});
