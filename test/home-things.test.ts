import { beforeEach, expect, test } from 'vitest';
import { startGame } from '../src/controller/level.ts';
import { playOn } from '../src/controller/screen.ts';
import { resetGame, state } from '../src/controller/state.ts';
import '../src/controller/levels/index.ts';
import type { Clip } from '../src/stage/clip.ts';
import { useSoundBackend } from '../src/stage/sound.ts';
import { SoundLog } from '../src/stage/sound-log.ts';
import { nodeStage } from '../tools/node-stage.ts';

const { stage } = nodeStage({ withPictures: false });
const step = (ticks = 1) => {
  for (let i = 0; i < ticks; i++) stage.step();
};
const the = (path: string) => state.currentStep?.find(path) as Clip;

beforeEach(() => {
  playOn(stage);
  resetGame();
  startGame();
  step();
});

test('the packing list comes, stays while she packs, and frees the shoes as it leaves', () => {
  const list = the('packingList');
  const log = new SoundLog(() => list.frame);
  useSoundBackend(log);
  the('shoes1').takesPresses = false;
  for (let times = 0; times < 2; times++) {
    list.playFrom(1);
    step(40);
    expect([list.frame, the('shoes1').takesPresses]).toEqual([17, times > 0]);
    list.play();
    step(40);
    expect([list.frame, the('shoes1').takesPresses]).toEqual([0, true]);
  }
  const heard = log.lines.filter(({ id }) => id === 'checklistAppearSound');
  expect(heard.map(({ at }) => at)).toEqual([3, 23, 3, 23]);
});

test('a packed thing stays in the basket, though its first frame empties it', () => {
  const sponge = the('basket2.sponge');
  expect(sponge.visible).toBe(false);
  the('basket2').visible = sponge.visible = true;
  step(5);
  expect([sponge.visible, the('basket2.eyesButton').visible]).toEqual([true, false]);
});
