/*
 * Draws small trial scenes on real canvases and checks pixels, presses and the bytes held. The
 * stage repaints only what has changed and keeps copies of what is costly, so many tests draw on
 * one canvas tick by tick and compare it with a fresh one or with computed colours. Others decide
 * when `createImageBitmap` answers, to see what is shown while pictures load, fail or are freed.
 * The usual course is `trial`, then `to` a tick, then `draw`, then a look at the pixels.
 */
import { createCanvas, Path2D as NodePath } from '@napi-rs/canvas';
import { afterEach, expect, test, vi } from 'vitest';
import { Bin } from '../../src/stage/bin.ts';
import type { Context, MakeCanvas, Source } from '../../src/stage/canvas.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { Decoded } from '../../src/stage/decoded.ts';
import { extentOfPath } from '../../src/stage/extent.ts';
import { Pictures } from '../../src/stage/pictures.ts';
import { drawsAt } from '../../src/stage/press.ts';
import { allIn, firstIn, picturesIn } from '../../src/stage/shown.ts';
import { TICK_MS } from '../../src/stage/stage.ts';
import type { Drawing, Layer, SymbolData, SymbolSource } from '../../src/stage/symbol.ts';
import { box, stop, type Trial, trial } from './fixture.ts';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const paper = () => createCanvas(800, 480);
type Paper = ReturnType<typeof paper>;

const pen = (canvas: Paper) => canvas.getContext('2d') as unknown as Context;
const draw = (t: Trial, canvas: Paper) => t.stage.draw(canvas, pen(canvas));

/** Everything that can change from one picture to the next. */
const BUSY: SymbolData = {
  frames: 12,
  layers: [
    { child: box(400, '#CDE') },
    { child: box(60, '#C00'), at: [10, 10], keys: { 11: { at: [300, 50], turn: 90 } } },
    { child: box(60, '#080'), at: [200, 200], on: [3, 6] },
    { child: box(60, '#00A'), at: [230, 230], alpha: 1, keys: { 8: { alpha: 0.2 } } },
    { child: 'opening', mask: 'eye', at: [100, 300], mode: 'step', keys: { 2: { at: [80, 290] } } },
    { child: box(60, '#A0A'), at: [80, 280], within: 'eye' },
    { child: box(60, '#AA0'), name: 'scripted', at: [500, 300] },
  ],
};
/**
 * Shows a large box up to frame 4 and a smaller one after it. In BUSY it is the mask 'eye', so
 * what is seen through it changes with no change to the layer within.
 */
const OPENING: SymbolData = {
  frames: 12,
  layers: [
    { child: box(30), on: [0, 4] },
    { child: box(15), on: [5, 11] },
  ],
};

/** What scripts do to the scene after each tick. */
const CHANGES: Readonly<Record<number, (t: Trial) => void>> = {
  // Scripts hide a clip, show it again elsewhere, add a second scene and take the first away. From
  // tick 18 on only 'next' is left.
  2: (t) => Object.assign(t.find('scripted'), { visible: false }),
  7: (t) => Object.assign(t.find('scripted'), { visible: true, x: 450 }),
  14: (t) => t.stage.addScene('next'),
  17: (t) => t.stage.removeScene(t.scene),
};

const busy = () =>
  trial(BUSY, { opening: OPENING, next: { layers: [{ child: box(100, '#F80') }] } });

test('a canvas that is painted tick by tick shows what a new one would', () => {
  const t = busy();
  const kept = paper();
  for (let tick = 0; tick < 20; tick++) {
    t.to(tick);
    draw(t, kept);
    // A second stage goes through the same ticks and changes but is drawn only once, at the end.
    // It has no earlier picture to build on, so a difference means that the kept canvas missed a
    // repaint.
    const other = busy();
    for (let i = 0; i <= tick; i++) {
      other.to(i);
      // The change of the current tick is left out, since `t` has been drawn before its own, which
      // follows the comparison.
      if (i < tick) CHANGES[i]?.(other);
    }
    const fresh = paper();
    draw(other, fresh);
    // Byte for byte, with no tolerance, as both are painted by the same operations.
    expect(kept.data().equals(fresh.data()), `tick ${tick}`).toBe(true);
    CHANGES[tick]?.(t);
  }
});

test.each([
  ['a page without size', 0, 1],
  ['a picture without size', 480, 0],
])('%s can be drawn', (_, side, scale) => {
  const t = trial({ layers: [{ child: 'photo', scale }] });
  t.stage.pictures.add('photo', createCanvas(400, 400) as unknown as Source);
  t.to(0);
  expect(() => draw(t, createCanvas(side, side))).not.toThrow();
});

test.each([100, 400, 1200])(
  'a file of %i pixels is drawn and pressed at its size in the library',
  (side) => {
    const t = trial({ layers: [{ child: 'photo', scale: 0.5 }] });
    const file = createCanvas(side, side);
    // Only the right half is dark. The library gives the picture 400 pixels whatever the file has,
    // and at half scale it covers 0 to 200 on the page, so dark means 100 to 200.
    file.getContext('2d').fillRect(side / 2, 0, side / 2, side);
    t.stage.pictures.add('photo', file as unknown as Source);
    t.to(0);
    const canvas = paper();
    draw(t, canvas);
    const across = [95, 105, 195, 205];
    const isDark = (x: number) => pen(canvas).getImageData(x, 190, 1, 1).data[0] === 0;
    // The samples lie 5 pixels to either side of both edges, at 100 and at 200.
    expect(across.map(isDark)).toEqual([false, true, true, false]);
    // Presses must agree with what is seen: the clear half of the picture does not count as a hit.
    expect(across.map((x) => drawsAt(t.scene, x, 190))).toEqual([false, true, true, false]);
  },
);

/** Any other name is a picture's. */
const sourceOf = (symbols: Record<string, SymbolData>): SymbolSource => ({
  symbol: (name) => symbols[name],
  pictureSize: (name) => (name in symbols ? undefined : [1, 1]),
});

test('a picture is wanted at the largest size that any keys give it', () => {
  const symbols: Record<string, SymbolData> = {
    scene: { layers: [{ child: 'photo' }, { child: 'frame', scale: [-3, 1] }] },
    frame: { layers: [{ child: 'photo', scale: 0.1, keys: { 5: { scale: 0.5 }, 9: 'rest' } }] },
  };
  const source = sourceOf(symbols);
  // Inside the frame the largest key is 0.5, and the frame stretches it by 3, so 1.5 beats the
  // direct use at 1. The minus sign only mirrors and does not count.
  expect([...picturesIn(source, ['scene'])]).toEqual([['photo', 1.5]]);
});

test('of a scene that may come, only the pictures that it can begin with are wanted', () => {
  const symbols: Record<string, SymbolData> = {
    scene: { layers: [{ child: 'day' }, { child: 'night', on: 1 }, { child: 'girl' }] },
    girl: {
      labels: { normal: 0, sad: 1 },
      layers: [
        { child: 'tear', on: 'sad' },
        { child: 'smile', on: 'normal' },
      ],
    },
  };
  const source = sourceOf(symbols);
  // The walk through a scene also yields names of symbols such as 'girl'; only those with a
  // picture size are kept.
  const pictures = (names: Iterable<string>) => [...names].filter((id) => source.pictureSize(id));
  // The scene's own 'night' counts although it is on frame 1, but of the clip inside only what
  // stands on frame 0 does. 'sad' is frame 1, so 'tear' is not among them.
  expect(pictures(firstIn(source, ['scene']))).toEqual(['day', 'night', 'smile']);
  expect(pictures(allIn(source, ['scene']))).toEqual(['day', 'night', 'tear', 'smile']);
});

test('a picture that fades where it stands is copied once, and fades as it would without', () => {
  const t = trial({ layers: [{ child: 'photo', alpha: 0.1, keys: { 40: { alpha: 0.9 } } }] });
  const file = createCanvas(400, 400);
  file.getContext('2d').fillRect(0, 0, 400, 400);
  t.stage.pictures.add('photo', file as unknown as Source);
  const canvas = paper();
  for (let tick = 0; tick <= 40; tick++) {
    t.to(tick);
    draw(t, canvas);
    // Black over a white page: opacity grows by 0.02 a tick, from 0.1 to 0.9, so the grey falls
    // from 229.5 to 25.5.
    const grey = 255 * (0.9 - tick * 0.02);
    // Looked at near the top and near the bottom, so that a copy which covers only part of the
    // picture would be noticed.
    for (const y of [5, 395]) {
      expect(Math.abs((pen(canvas).getImageData(9, y, 1, 1).data[0] ?? 0) - grey)).toBeLessThan(2);
    }
  }
  // `held` counts bytes, four a pixel: one full copy of the picture is 640,000.
  expect(t.stage.held).toBeGreaterThanOrEqual(400 * 400 * 4);
});

test('only wanted pictures stay decoded, also if the wish changes meanwhile or one fails', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const bin = new Bin();
  const decoded = new Decoded(
    bin,
    () => true,
    () => {},
  );
  // Ids whose bitmap has been made and not closed yet, in the order in which they were made.
  const open = new Set<string>();
  // Their files are told apart by their lengths.
  [...'abcde'].forEach((id, i) => void decoded.add(id, new ArrayBuffer(i), [0, 0, 1, 1]));
  vi.stubGlobal('createImageBitmap', async (file: Blob) => {
    const id = 'abcde'[file.size] as string;
    if (id === 'c') throw new Error('no memory');
    open.add(id);
    return { width: 1, height: 1, close: () => open.delete(id) };
  });
  const settled = () => new Promise((done) => setTimeout(done));
  decoded.keepOnly('ab');
  // The wish changes before the first decoding can have finished. 'a' must not stay open, whether
  // or not its work had begun, and the failure of 'c' must not hold up those after it.
  decoded.keepOnly('bcde');
  await settled();
  expect([...open]).toEqual(['b', 'd', 'e']);
  // A string is taken letter by letter. 'e' stays, 'a' is decoded again, and 'b' and 'd' go to the
  // bin.
  decoded.keepOnly('ae');
  await settled();
  // Of the two that wait in the bin, one has had to make room.
  expect(open.size).toBe(3);
  // With unlimited time the bin closes whatever it holds, which leaves only the wanted two. 'e'
  // comes first as it was opened earlier.
  bin.emptyFor(Number.POSITIVE_INFINITY);
  expect([...open]).toEqual(['e', 'a']);
  expect([...'abcde'].filter((id) => decoded.get(id))).toEqual(['a', 'e']);
});

test.each([
  ['is there', (photo: Paper) => Promise.resolve(photo), 0],
  ['cannot be had', () => Promise.reject(new Error('no memory')), 255],
])('the stage stands still as it was drawn last until a picture %s', async (_, decode, grey) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const file = createCanvas(400, 400);
  file.getContext('2d').fillRect(0, 0, 400, 400);
  let goOn = () => {};
  // `goOn` settles this promise, so the test decides when the decoding ends.
  const pause = new Promise<void>((done) => {
    goOn = done;
  });
  vi.stubGlobal('createImageBitmap', () => pause.then(() => decode(file)));
  const t = trial({
    frames: 9,
    layers: [
      { child: box(50, '#808080'), on: 0 },
      { child: 'photo', on: [1, 8] },
    ],
  });
  t.stage.pictures.add('photo', new ArrayBuffer(0));
  const canvas = paper();
  let clock = 0;
  // Moves the clock by one tick, draws, and tells the tick reached together with the red value at
  // one point.
  const next = () => {
    t.stage.advanceTo((clock += TICK_MS));
    draw(t, canvas);
    return [t.now, pen(canvas).getImageData(9, 9, 1, 1).data[0]];
  };
  // Tick 1 needs the photo. The stage gets as far as that tick and waits there, still showing the
  // 128 of the grey box.
  expect([next(), next(), next()]).toEqual([
    [0, 128],
    [1, 128],
    [1, 128],
  ]);
  goOn();
  await t.stage.picturesReady();
  // The first call after the wait shows tick 1 itself, not tick 2, so nothing is skipped. A
  // picture that cannot be had leaves the page white, and the stage goes on without it.
  expect([next(), next()]).toEqual([
    [1, grey],
    [2, grey],
  ]);
});

test('a picture whose pixels go while it is shown is there again two seconds later', async () => {
  const bitmaps: Paper[] = [];
  vi.stubGlobal('createImageBitmap', async () => {
    const photo = createCanvas(100, 100);
    photo.getContext('2d').fillRect(0, 0, 100, 100);
    bitmaps.push(photo);
    return Object.assign(photo, { close: () => {} });
  });
  const t = trial({ layers: [{ child: 'photo' }] });
  t.stage.pictures.add('photo', new ArrayBuffer(0));
  const canvas = paper();
  let clock = 0;
  const isSeenAfter = async (seconds: number) => {
    // `clock` is shared by both calls, so time continues and does not start over.
    for (const end = clock + 1000 * seconds; clock < end; clock += TICK_MS) {
      t.stage.advanceTo(clock);
      draw(t, canvas);
      await new Promise((done) => setTimeout(done));
    }
    return pen(canvas).getImageData(50, 50, 1, 1).data[0] === 0;
  };
  expect(await isSeenAfter(1)).toBe(true);
  // Both the page and the decoded bitmaps are wiped. With the page left as it was, the old drawing
  // would pass for a picture that came back.
  for (const one of [canvas, ...bitmaps]) one.getContext('2d').clearRect(0, 0, 800, 480);
  expect(await isSeenAfter(2)).toBe(true);
});

test('a window that changes while a picture is awaited keeps what it shows until then', async () => {
  vi.stubGlobal('createImageBitmap', async () => createCanvas(400, 400));
  const t = trial({
    frames: 2,
    layers: [{ child: box(50, '#808080') }, { child: 'photo', on: 1 }],
  });
  t.stage.pictures.add('photo', new ArrayBuffer(0));
  const canvas = paper();
  const drawAt = (width: number) => {
    // The size asked for is a wish: the canvas takes it on only when the scene can be painted.
    // Setting the size of a canvas clears it, so doing so earlier would show an empty page.
    t.stage.draw(canvas, pen(canvas), { width, height: 480 });
    return [canvas.width, pen(canvas).getImageData(9, 9, 1, 1).data[0]];
  };
  t.to(0);
  expect(drawAt(800)).toEqual([800, 128]);
  t.to(1);
  expect(drawAt(400)).toEqual([800, 128]);
  await t.stage.picturesReady();
  expect(drawAt(400)).toEqual([400, 128]);
});

test.each([
  ['as large as its file', 2],
  ['by a smaller copy', 0.5],
])('decoded without its clear edges, a picture drawn %s lies where it did', async (_, scale) => {
  const file = createCanvas(400, 400);
  // In the library's 200 by 200 the ink lies at 100 to 124 across and 50 to 150 down, half the
  // numbers of the file.
  file.getContext('2d').fillRect(200, 100, 48, 200);
  const source: SymbolSource = {
    symbol: () => undefined,
    pictureSize: () => [200, 200],
    inkOf: () => [[0.48, 0.23, 0.64, 0.77]],
  };
  // `expect.fail` receives the complaints, so a single one fails the test.
  const pictures = new Pictures(createCanvas as unknown as MakeCanvas, source, expect.fail);
  // Returns only the asked part of the file, as the browser's function does when it is given a
  // rectangle.
  vi.stubGlobal(
    'createImageBitmap',
    async (_: Blob, x: number, y: number, w: number, h: number) => {
      const part = createCanvas(w, h);
      part.getContext('2d').drawImage(file, -x, -y);
      return part;
    },
  );
  // The copy gives the bytes an ArrayBuffer of their own; that of a Node Buffer may be larger than
  // its content.
  pictures.add('photo', new Uint8Array(file.toBuffer('image/png')).buffer);
  pictures.decoded.keepOnly(['photo']);
  await vi.waitUntil(() => !pictures.decoded.isBusy);
  // The ink fractions on a file of 400 pixels: 192 to 256 across and 92 to 308 down, thus 64 by
  // 216 pixels of four bytes, not 400 by 400.
  expect(pictures.held).toBe(64 * 216 * 4);
  const canvas = paper();
  pictures.draw(pen(canvas), {} as Clip, 'photo', [scale, 0, 0, scale, 0, 0]);
  // The points are in library units and are scaled to the page here, while a press is asked for in
  // library units directly.
  const isDrawn = ([x, y]: readonly [number, number]) =>
    (pen(canvas).getImageData(x * scale, y * scale, 1, 1).data[3] ?? 0) > 127;
  const isPressed = ([x, y]: readonly [number, number]) => pictures.isDrawn('photo', x, y);
  const around = [
    [96, 100],
    [104, 100],
    [120, 100],
    [128, 100],
    [110, 46],
    [110, 54],
  ] as const;
  // Four points across and two down, each a few units inside or outside an edge of the ink. An
  // offset lost in the cutting would turn some of them round.
  const expected = [false, true, true, false, false, true];
  expect([around.map(isDrawn), around.map(isPressed)]).toEqual([expected, expected]);
});

/** More than one shape, and so worth a copy. */
const framed = (fill: string): Drawing => ({
  outlines: [...box(300, fill).outlines, ...box(200, '#FF0').outlines],
});

const SHADED: Drawing = {
  outlines: [
    {
      path: 'M0 0H300V300H0Z',
      fill: {
        from: [0, 0, 300, 0],
        stops: [
          [0, '#00F'],
          [1, '#F00'],
        ],
      },
    },
  ],
};

test.each([
  ['a veil of one colour is never copied', box(300, '#00F'), false],
  ['a gradient fades by its copy', SHADED, true],
  ['shapes that shine through each other are painted anew', framed('#00F'), false],
])('in a fade, %s', (_, child, isCopied) => {
  // Opacity falls from 1 to 0.25 in 30 ticks, so it is 0.5 at tick 20, where the two canvases are
  // compared.
  const fading = () => trial({ layers: [{ child, keys: { 30: { alpha: 0.25 } } }] });
  const [t, other, kept, fresh] = [fading(), fading(), paper(), paper()];
  for (let tick = 0; tick <= 20; tick++) {
    t.to(tick);
    draw(t, kept);
  }
  other.to(20);
  draw(other, fresh);
  const [seen, wanted] = [kept.data(), fresh.data()];
  // A copy faded as a whole may round differently from a direct painting, hence the 2 steps of
  // tolerance. For overlapping shapes a copy would differ by far more: where yellow lies on blue,
  // both show through when each is faded by itself.
  expect(seen.every((value, i) => Math.abs(value - (wanted[i] as number)) <= 2)).toBe(true);
  expect(t.stage.held > 0).toBe(isCopied);
});

test('things that come to rest together are copied a little each tick, and look the same meanwhile', () => {
  const t = trial({
    layers: [
      ...['#C00', '#080', '#00A'].map(
        (fill, i): Layer => ({ child: framed(fill), at: [100 * i, 20 * i] }),
      ),
      // Unseen, and yet it has all of them painted anew on every tick.
      { child: box(400, '#FFFFFF00'), keys: { 99: { at: [99, 0] } } },
    ],
  });
  const canvas = paper();
  t.to(0);
  draw(t, canvas);
  // Copied, so that painting the canvas later cannot change what the ticks are compared with.
  const first = Buffer.from(canvas.data());
  for (let tick = 1; tick < 85; tick++) {
    const { held } = t.stage;
    t.to(tick);
    draw(t, canvas);
    // One copy takes 300 * 300 * 4 = 360,000 bytes, and a tick must add less than two of them.
    // That spreads the work, though all three come to rest together.
    expect(t.stage.held - held).toBeLessThan(2 * 300 * 300 * 4);
    expect(canvas.data().equals(first), `tick ${tick}`).toBe(true);
  }
  // By the last tick all three have their copies, so the spreading has not left one out.
  expect(t.stage.held).toBeGreaterThanOrEqual(3 * 300 * 300 * 4);
});

test('where nothing changes nothing is painted', () => {
  const t = trial({
    layers: [{ child: box(400, '#CDE') }, { child: box(20, '#C00'), name: 'ball', at: [100, 100] }],
    scripts: { 0: stop },
  });
  t.to(0);
  const canvas = paper();
  draw(t, canvas);
  const fillRect = vi.spyOn(canvas.getContext('2d'), 'fillRect');
  draw(t, canvas);
  // Relies on the stage using `fillRect` in a repaint, which the moved ball below confirms.
  expect(fillRect).not.toHaveBeenCalled();
  t.find('ball').x += 10;
  draw(t, canvas);
  const [, , width = 0, height = 0] = fillRect.mock.lastCall ?? [];
  // The ball is 20 wide and moves by 10, so old and new place together cover 30 by 20. The limits
  // leave a little room for soft edges, but not for the whole page.
  expect([width < 40, height < 30]).toEqual([true, true]);
});

test('a breathing figure keeps its resampled copy, which is freed two scenes later', () => {
  const t = trial({
    layers: [
      { child: 'photo', scale: 0.4 },
      // Now and then the other one's copy would do for it, too.
      { child: 'photo', scale: 0.31, keys: { 12: { scale: 0.29 }, 24: 'rest' } },
    ],
  });
  t.stage.pictures.add('photo', createCanvas(400, 400) as unknown as Source);
  const canvas = paper();
  const drawImage = vi.spyOn(canvas.getContext('2d'), 'drawImage');
  const copies = new Set<unknown>();
  for (let tick = 0; tick < 75; tick++) {
    t.to(tick);
    draw(t, canvas);
    // The last `drawImage` of a tick is that of the upper, breathing figure, and its first
    // argument is the copy used. Ticks up to 24 are left out, as copies may still be made in them.
    if (tick > 24) copies.add(drawImage.mock.lastCall?.[0]);
  }
  expect(copies.size).toBe(1);
  expect(t.stage.pictures.held).toBeGreaterThan(0);
  t.stage.removeScene(t.scene);
  t.stage.removeScene(t.stage.addScene('scene'));
  // Two scenes have gone by then, the figure's own and one more that was added and removed at
  // once. Copies still held now would pile up over a game.
  expect(t.stage.pictures.held).toBe(0);
});

test.each([
  'M10 20h30v-5H2V40z',
  'M5 5q10 -20 20 0t20 0m3 3l1 9',
  'M0 0C0 0 10 40 30 0S60 0 60 0',
  'M-5.5 3a5.5 8 0 1 0 11 0a5.5 8 0 1 0 -11 0Z',
  'm397-15q11 26 33 36q21 11 47 5M.5.5-3-4',
  'M0 0a5 5 0 0110 10 1 10 0 1 1 1-10 6 2 0 01-.5.5',
  'M1e1-2.5E-1L+3 4e0',
])('%s stays within its extent', (path) => {
  // The canvas library's tight box is the measure. The extent may be larger than that, but a
  // smaller one would leave parts of a shape unpainted.
  const [left, top, right, bottom] = new NodePath(path).computeTightBounds();
  // The paths use the short forms that the syntax allows: '0110 10' in an arc is the flags 0 and
  // 1, then 10 and 10, and '1e1-2.5E-1' is 10 and -0.25.
  const extent = extentOfPath(path);
  expect(extent[0]).toBeLessThanOrEqual(left + 1e-3);
  expect(extent[1]).toBeLessThanOrEqual(top + 1e-3);
  expect(extent[2]).toBeGreaterThanOrEqual(right - 1e-3);
  expect(extent[3]).toBeGreaterThanOrEqual(bottom - 1e-3);
});

test('a filtered picture is made once for each frame, whichever clip shows it', () => {
  const filter = { area: [0, 0, 40, 40], colour: [0, 0, 1, 0, 1, 255, 1, 0] } as const;
  const sign = (frame: number, x: number): Layer => ({ child: 'sign', frame, at: [x, 0], filter });
  const t = trial(
    { layers: [sign(0, 0), sign(0, 100), sign(1, 200)] },
    {
      sign: {
        layers: [
          { child: box(40, '#F00'), on: 0 },
          { child: box(40, '#0F0'), on: 1 },
        ],
      },
    },
  );
  t.to(0);
  const canvas = paper();
  draw(t, canvas);
  const colourAt = (x: number) => pen(canvas).getImageData(x, 20, 1, 1).data.join();
  // The filter drops red, keeps green and fills up blue, so the red box turns to 0,0,255 and the
  // green one to 0,255,255.
  expect([20, 120, 220].map(colourAt)).toEqual(['0,0,255,255', '0,0,255,255', '0,255,255,255']);
  // Three signs but only two different frames, so two copies of 6400 bytes: the second sign shares
  // that of the first.
  expect(t.stage.pictures.held).toBe(2 * 40 * 40 * 4);
});
