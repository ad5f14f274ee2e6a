import { expect, test, vi } from 'vitest';
import { state } from '../src/controller/state.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip } from '../src/stage/clip.ts';
import { marksOf } from '../src/stage/draw.ts';
import { nodeStage } from '../tools/node-stage.ts';
import { arrive, step } from './level.ts';

/** Kirro's smiles, then Pimbo's: from the front and from the side. */
const SMILES = ['_51a', '_52a', '_105a', '_118a', '_209a', '_215a', '_221a', '_224a'];

const smiles = (child: Clip | null) =>
  marksOf(child as Clip, [1, 0, 0, 1, 400, 240], 1).some(({ clip }) =>
    SMILES.includes(clip.symbol),
  );

/** A level in which both stand at ease. */
function bothOn(visit: string): Readonly<Record<'Pimbo' | 'Kirro', Clip>> {
  arrive(visit);
  step(2);
  return { Pimbo: state.currentBaby as Clip, Kirro: state.currentKirro as Clip };
}

test.each([
  ['home/return', 'Kirro', 'tense', 'Pimbo'],
  ['crossroads/third', 'Pimbo', 'sobbing', 'Kirro'],
  ['forest/first', 'Pimbo', 'ExpTenseBag', 'Kirro'],
  ['crafts/forest/first', 'Kirro', 'tense', 'Pimbo'],
  ['farm/first', 'Kirro', 'ExpSobbingBasket', 'Pimbo'],
  ['lake/first', 'Pimbo', 'ExpSobbingBag', 'Kirro'],
  ['beach/return', 'Kirro', 'sobbing', 'Pimbo'],
] as const)('on %s, while %s is "%s", %s does not smile', (visit, one, label, other) => {
  const children = bothOn(visit);
  expect(smiles(children[other])).toBe(true);
  const calm = children[one].frame;
  children[one].goTo(label);
  step(1);
  expect(smiles(children[other])).toBe(false);
  children[one].goTo(calm);
  step(1);
  expect(smiles(children[other])).toBe(true);
});

test('a happy spell that the story tells stays happy', () => {
  const { Pimbo, Kirro } = bothOn('forest/first');
  state.isHappy = true;
  Pimbo.goTo('ExpTenseBag');
  step(2);
  expect(smiles(Kirro)).toBe(true);
});

test('Kirro smiles while Pimbo only works hard', () => {
  const { Pimbo, Kirro } = bothOn('farm/return');
  Pimbo.goTo('tryToTake');
  step(10);
  expect(smiles(Kirro)).toBe(true);
});

test.each([
  'Baby_lookcoveredaerow',
  'Baby_shockedcopy',
  'Baby_superices',
  'Baby_surprised',
  'Babysit_watchback',
  'Babystnd34picksnale',
  'Babystnd34sacredandhug_flip',
])('%s does not smile through her fright', (name) => {
  const { stage } = nodeStage();
  // Alone she finds nobody whom she could send anywhere.
  vi.spyOn(stage, 'warn').mockImplementation(() => {});
  const sounds = new SoundLog();
  useSoundBackend(sounds);
  const clip = stage.addScene(name);
  const cries = () => sounds.begun.some(({ id }) => /^(shock|scare)Sound$/.test(id));
  while (!cries() && stage.tick < 60) stage.step();
  expect([cries(), smiles(clip)]).toEqual([true, false]);
  for (let i = 0; i < 8; i++) stage.step();
  expect(smiles(clip)).toBe(false);
});
