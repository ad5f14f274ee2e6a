import { afterAll, expect, test, vi } from 'vitest';
import { content } from '../src/content.ts';
import { playOn } from '../src/controller/screen.ts';
import { mc_symbol_clone } from '../src/library/clone.ts';
import { Library } from '../src/library/library.ts';
import { type PictureId, sizeOf } from '../src/library/places.ts';
import { carried } from '../src/library/wrappers/carried.ts';
import { sound_manifest } from '../src/shell/manifest.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip, Timeline } from '../src/stage/clip.ts';
import type { SymbolData } from '../src/stage/symbol.ts';
import { timelineOf } from '../src/stage/timeline.ts';
import { nodeStage } from '../tools/node-stage.ts';

// --- the whole game -----------------------------------------------------------------------------

/** What is wrong with a symbol as it is written, each with the place and the mend. */
function slips(name: string, data: SymbolData): string[] {
  const found: string[] = [];
  let line: Timeline;
  try {
    line = timelineOf(data);
  } catch (error) {
    return [`${name}: ${(error as Error).message}`];
  }
  const outside = (what: string, frame: number) => {
    if (frame >= line.length) {
      found.push(`${name}: ${what} on frame ${frame}, but its last frame is ${line.length - 1}`);
    }
  };
  for (const [label, frame] of line.labels) outside(`label ${label}`, frame);
  for (const frame of Object.keys(line.scripts)) outside('a script', Number(frame));
  const masks = new Set(data.layers?.map((layer) => layer.mask));
  for (const [i, { layer, at: keys, mode, start }] of line.tracks.entries()) {
    const { child, within } = layer;
    const what = typeof child === 'string' ? child : 'a drawing';
    const at = `${name}, layer ${i} (${what})`;
    for (const frame of keys.slice(1)) outside(`${what} has a key`, frame);
    if (within && !masks.has(within)) found.push(`${at}: there is no mask "${within}"`);
    if (typeof child !== 'string' || content.pictureSize(child)) continue;
    const shown = content.symbol(child);
    if (!shown) {
      found.push(`${at}: there is no such symbol or picture; write it, or mend the name`);
    }
    const last = shown ? timelineOf(shown).length - 1 : -1;
    // A key may take up a child in step where it has got to, some rounds on.
    const held = [layer.frame ?? 0, ...start.filter((_, k) => mode[k] !== 'step')];
    if (last >= 0 && Math.max(...held) > last) {
      found.push(`${at}: frame ${Math.max(...held)} is asked for, but the last one is ${last}`);
    }
  }
  return found;
}

test('every name in every symbol leads somewhere', () => {
  const found = content.names.flatMap((name) => slips(name, content.symbol(name) as SymbolData));
  expect(found).toEqual([]);
});

test('every symbol plays through all its frames', () => {
  // Outside its level a clip finds few of those it speaks to: that is no fault.
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const sounds = new Set(sound_manifest.map(({ id }) => id));
  const found = new Set<string>();
  let where = '';
  const log = new SoundLog();
  useSoundBackend({
    play(id, loop) {
      if (!sounds.has(id)) found.add(`${where}: there is no sound "${id}"`);
      return log.play(id, loop);
    },
    setLevel: () => {},
  });
  for (const name of content.names) {
    const { stage, complaints } = nodeStage();
    playOn(stage);
    where = name;
    try {
      const clip = stage.addScene(name);
      for (let frame = 0; frame < Math.max(1, clip.length); frame++) {
        where = `${name}, frame ${frame}`;
        clip.goTo(frame);
        stage.step();
        for (const complaint of complaints.splice(0)) {
          // What does not exist is told above.
          if (!complaint.endsWith('does not exist')) found.add(`${where}: ${complaint}`);
        }
      }
    } catch (error) {
      found.add(`${where}: ${(error as Error).message}`);
    }
  }
  warn.mockRestore();
  expect([...found]).toEqual([]);
});

afterAll(() => useSoundBackend(new SoundLog()));

test('nothing is written twice', () => {
  expect(content.doubts).toEqual([]);
});

// --- the register -------------------------------------------------------------------------------

test('one content serves all its names, whichever of them is written', () => {
  const eyes = { frames: 45 };
  const library = new Library(
    [
      { folder: 'kirro', symbols: { eyes, bag: {} } },
      { folder: 'home', symbols: [{ bag: {}, cap: {} }, [{ cap: {} }]] },
    ],
    {},
    ['eyesOfTheBeach eyes', 'boat ship'],
  );
  expect(library.symbol('eyesOfTheBeach')).toBe(eyes);
  expect(library.doubts).toEqual([
    'bag stands in kirro and in home: keep one',
    'cap stands twice in home: keep one',
  ]);
});

test('the clone of a button looks as the button does now, and then goes its own way', () => {
  const button = nodeStage().stage.build('Symbol60') as Clip;
  Object.assign(button, { x: 30, scaleX: 0.9, alpha: 0.5, visible: false });
  const clone = mc_symbol_clone(button) as Clip;
  button.x = 0;
  expect(clone).toMatchObject({
    symbol: 'Symbol60',
    x: 30,
    scaleX: 0.9,
    alpha: 0.5,
    visible: false,
  });
});

// --- wrappers -----------------------------------------------------------------------------------

/** Left, top, width and height of what a wrapper's picture covers. */
function box(name: string): number[] {
  const clip = nodeStage().stage.build(name) as Clip;
  let found: number[] = [];
  for (const child of clip.children) {
    const [width, height] = sizeOf(child.symbol as PictureId);
    const [a, b, c, d, e, f] = child.matrix();
    const x = [0, a * width, c * height, a * width + c * height].map((v) => v + e);
    const y = [0, b * width, d * height, b * width + d * height].map((v) => v + f);
    const [left, top] = [Math.min(...x), Math.min(...y)];
    found = [left, top, Math.max(...x) - left, Math.max(...y) - top];
  }
  return found;
}

test.each([
  ['placed by its corner', 'mc_hand', [-27.9, -24.7, 56, 49.5]],
  ['mirrored', 'fis_01', [-34.2, -17.8, 68.3, 35.9]],
  ['mirrored about its middle', 'Tween14', [-60.1, -126.5, 120.2, 253.1]],
  ['turned', 'Symbol27', [-86.7, -83.8, 155, 158.4]],
  ['slanted', 'twig_001', [-46, -38, 91.4, 77.3]],
  ['slanted and mirrored', 'Symbol9_1', [-27.6, -27.6, 55.2, 55.2]],
  ['stretched', 'shadow', [0.4, 0.1, 71.4, 26.7]],
  ['with its middle on the origin', 'Symbol58', [-51, -51, 102, 102]],
])('a picture %s covers its place', (_, name, place) => {
  for (const [i, value] of box(name).entries()) {
    expect(Math.abs(value - (place[i] as number)), `${name}: ${box(name)}`).toBeLessThan(0.5);
  }
});

test('what is carried hangs on the pointer near its middle', () => {
  const far = Object.keys(carried).filter((name) => {
    const [left = 0, top = 0, width = 0, height = 0] = box(name);
    const [x, y] = [Math.abs(left + width / 2), Math.abs(top + height / 2)];
    return Math.hypot(x, y) > 14.5 || x > width / 2 + 2 || y > height / 2 + 2;
  });
  expect(far).toEqual([]);
});
