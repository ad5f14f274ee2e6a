/*
 * Plays a chapter through to the LevelUp scene, presses its replay button and compares what the
 * story then remembers with a fresh arrival at the same visit. The flags listed at the end are the
 * differences allowed for.
 */
import { expect, onTestFinished, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { arriveAt, InNode } from '../tools/play/in-node.ts';
import type { Spot } from '../tools/play/look.ts';
import { play } from '../tools/play/player.ts';
import { visitNamed } from '../tools/play/walk.ts';

/** All that the story remembers, but for the clips and what the board keeps of each thing. */
function memory() {
  const { dragObject, currentBaby, currentKirro, currentStep, ...rest } = state;
  const { boxes, boxLabels, upperArray, glowArray, ...memory } = rest;
  // A deep copy, because the first result is kept while `arriveAt` goes on to change the live
  // state.
  return structuredClone(memory);
}

test.each([
  ['home', {}],
  ['forest', { step2Replay: true }],
  ['farm', { step3Replay: true }],
  ['lake', { step4Replay: true }],
])('the chapter that begins at %s begins again as it first did', async (name, flag) => {
  const seat = new InNode();
  onTestFinished(() => seat.leave());
  const from = visitNamed(name);
  await play(seat, { seed: '1', from, until: 'LevelUp' });
  // The panel slides in.
  await seat.wait(30);
  const [replay] = await seat.find(['mc.BtnReplay'], true);
  await seat.point((replay as Spot).point);
  await seat.press();
  // Goes on tick by tick, so the state is read as soon as the scene has changed.
  while ((await seat.look()).scene === 'LevelUp') await seat.wait(1);
  const again = memory();
  arriveAt(from);
  await seat.wait(1);
  expect(again).toEqual({
    ...memory(),
    AGAIN_IN_LEVEL1: false,
    AGAIN_IN_LEVEL2: false,
    AGAIN_IN_LEVEL3: false,
    FIRST_TIME: false,
    ...flag,
  });
});
