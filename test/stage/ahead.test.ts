/*
 * Checks when the stage decodes pictures and when it frees them, as scenes come, go and are
 * announced. `walk` builds the stage, with a clock that moves only when costly work is done.
 * `show` swaps the scene and names the next ones, and `after` runs ticks and tells which pictures
 * are decoded by then.
 */
import { createCanvas } from '@napi-rs/canvas';
import { afterEach, expect, test, vi } from 'vitest';
import type { Context, MakeCanvas } from '../../src/stage/canvas.ts';
import { Stage } from '../../src/stage/stage.ts';
import type { SymbolData } from '../../src/stage/symbol.ts';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/**
 * The order matters: a picture's index is the length of its file, and `after` lists pictures in
 * this order, not in that of their decoding.
 */
const PICTURES = ['trees', 'wave', 'jump', 'sob', 'cork', 'pin', 'panel'];

/** A forest and a board. To work out a clip, or to free a picture, takes longer than a tick can spare. */
function walk() {
  // Time stands still but for the 5 ms added below, so how much fits into a tick does not depend
  // on the machine.
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  // The first look at the layers costs 5 ms, later ones nothing, like a symbol that is worked out
  // on demand and then kept.
  const clipOf = (child: string): SymbolData => {
    let layers: SymbolData['layers'];
    return {
      get layers() {
        if (!layers) now += 5;
        layers ??= [{ child }];
        return layers;
      },
    };
  };
  // The clip stops on frame 0, while its children are on frames 1, 2 and so on. Their pictures are
  // therefore not among the first ones of the scene.
  const acting = (...clips: string[]): SymbolData => ({
    layers: clips.map((child, i) => ({ child, on: i + 1 })),
    scripts: { 0: (clip) => clip.stop() },
  });
  const symbols: Record<string, SymbolData> = {
    forest: { layers: [{ child: 'trees' }, { child: 'girl' }] },
    girl: acting('waving', 'jumping', 'sobbing'),
    waving: clipOf('wave'),
    jumping: clipOf('jump'),
    sobbing: clipOf('sob'),
    board: { layers: [{ child: 'cork' }, { child: 'boy' }] },
    boy: acting('pinning'),
    pinning: clipOf('pin'),
    praise: { layers: [{ child: 'panel' }] },
  };
  const stage = new Stage({
    symbols: {
      symbol: (name) => symbols[name],
      pictureSize: (name) => (PICTURES.includes(name) ? [1, 1] : undefined),
    },
    makeCanvas: createCanvas as unknown as MakeCanvas,
  });
  const decodings: string[] = [];
  const freed: string[] = [];
  // Their files are told apart by their lengths.
  PICTURES.forEach((id, i) => void stage.pictures.add(id, new ArrayBuffer(i)));
  vi.stubGlobal('createImageBitmap', async (file: Blob) => {
    const id = PICTURES[file.size] as string;
    decodings.push(id);
    const close = () => {
      now += 5;
      freed.push(id);
    };
    // 'trees' is nine times as large as the others, which lets the last test see that size decides
    // the order of freeing.
    return Object.assign(createCanvas(id === 'trees' ? 9 : 1, 1), { close });
  });
  const canvas = createCanvas(800, 480);
  /** What is decoded after so many ticks. */
  const after = async (ticks: number) => {
    // Gives decodings already under way a chance to finish, so `after(0)` tells what is there
    // without a single tick.
    await new Promise((done) => setTimeout(done));
    for (let i = 0; i < ticks; i++) {
      stage.step();
      stage.draw(canvas, canvas.getContext('2d') as unknown as Context);
      await new Promise((done) => setTimeout(done));
    }
    return PICTURES.filter((id) => stage.pictures.decoded.get(id)).join(' ');
  };
  const show = (scene: string, ...next: string[]) => {
    // Goes through a copy, since removing scenes may change the list itself.
    for (const old of [...stage.root.added]) stage.removeScene(old);
    stage.addScene(scene);
    stage.prepareFor(next);
  };
  return { stage, show, after, decodings, freed };
}

test('a scene has its first pictures decoded at once, the others clip by clip, then the next one its first', async () => {
  const { show, after } = walk();
  show('forest', 'board');
  expect(await after(0)).toBe('trees');
  // Working out one clip uses up a tick's spare time, so each tick adds one picture. 'cork', for
  // the next scene, has to wait for all three.
  for (const decoded of ['trees wave', 'trees wave jump', 'trees wave jump sob']) {
    expect(await after(1)).toBe(decoded);
  }
  expect(await after(9)).toBe('trees wave jump sob cork');
});

test.each([
  ['will not come back loses its pictures', 'praise', 'cork pin panel'],
  ['comes back keeps them', 'forest', 'trees wave jump sob cork pin'],
])('a scene that %s', async (_, next, decoded) => {
  const { show, after } = walk();
  show('forest', 'board');
  await after(9);
  // Now 'pin' is wanted too, as the board is shown and no longer just expected. The forest's
  // pictures stay only if the forest is named as next.
  show('board', next);
  expect(await after(9)).toBe(decoded);
});

test('a way to the board and back, and an overlay, have nothing decoded twice', async () => {
  const { stage, show, after, decodings } = walk();
  show('forest', 'board');
  await after(9);
  show('board', 'forest');
  await after(9);
  show('forest', 'praise');
  expect(await after(0)).toBe('trees wave jump sob');
  stage.addScene('praise');
  stage.prepareFor([]);
  expect(await after(9)).toBe('trees wave jump sob panel');
  // Each id once: neither the way back to the forest nor the overlay on top of it asked for a
  // picture again.
  expect(decodings).toEqual(PICTURES);
});

test('the pixels of a scene that has gone are freed over several ticks, the largest first', async () => {
  const { show, after, freed } = walk();
  show('forest', 'praise');
  await after(9);
  show('praise');
  expect(freed).toEqual([]);
  // Closing one bitmap costs 5 ms, so a tick ends its freeing after the first.
  await after(1);
  expect(freed).toEqual(['trees']);
  await after(9);
  // Sorted, because the three small ones are equally large and their order is left open.
  expect(freed.sort()).toEqual(['jump', 'sob', 'trees', 'wave']);
});
