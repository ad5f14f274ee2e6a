/*
 * Covers how a clip's playhead, its labels and its layers' keys decide what stands where on a
 * given frame. Three sources meet here: the written keys, what scripts or callers set on a clip,
 * and what a clip remembers while it is off the display. The tests move a trial to chosen ticks
 * and read frames and poses off the clips, mostly with a scene whose frame equals the tick.
 * Playheads go back to 0 when a parent shows a clip again, but what lies deeper inside keeps its
 * place.
 */
import { expect, test } from 'vitest';
import type { Clip } from '../../src/stage/clip.ts';
import { tabled } from '../../src/stage/keys.ts';
import type { Layer, SymbolData } from '../../src/stage/symbol.ts';
import { box, stop, trial } from './fixture.ts';

test('a go-to that cannot move anything moves nothing and runs nothing', () => {
  const order: string[] = [];
  const t = trial(
    {
      layers: [
        { child: 'container', name: 'pimbo1' },
        { child: 'still', name: 'cater' },
      ],
    },
    {
      container: {
        labels: { normal: 0, laugh: 2 },
        layers: [{ child: 'clip', name: 'clip' }],
        scripts: {
          0: (clip) => {
            order.push('normal');
            clip.stop();
          },
        },
      },
      clip: { frames: 25 },
      still: { frames: 1, scripts: { 0: () => order.push('cater') } },
    },
  );
  t.to(3);
  const pimbo = t.find('pimbo1');
  // Three targets that do not exist: an unknown label, frame -1, and frame 1 of a clip with a
  // single frame. Each is ignored without an error; the inner `clip` plays on to 5 and no script
  // runs a second time.
  pimbo.goTo('watch');
  pimbo.goTo(pimbo.frame - 1);
  t.find('cater').goTo(1);
  t.to(5);
  expect([pimbo.frame, t.find('pimbo1.clip').frame, t.find('cater').frame]).toEqual([0, 5, 0]);
  expect(order).toEqual(['normal', 'cater']);
});

test('a clip that stopped itself on frame 0 plays on when told to play from there', () => {
  const t = trial(
    { layers: [{ child: 'sunset', name: 'sunset2' }] },
    { sunset: { frames: 76, scripts: { 0: stop, 75: stop } } },
  );
  t.to(10);
  // The clip already stands on 0, and the stop in that frame's script must not catch it again.
  // Ticks 10 to 85 leave room for exactly 75 steps, so it has to move on the very next tick.
  t.find('sunset2').playFrom(0);
  t.to(85);
  expect(t.find('sunset2').frame).toBe(75);
  t.to(90);
  expect(t.find('sunset2').frame).toBe(75);
});

test('two sends in one call run both scripts; only the last frame is seen', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'container', name: 'pimbo2' }] },
    {
      container: {
        labels: { lotus: 0, normal: 1, ExpNormalLotus: 2 },
        scripts: {
          0: stop,
          1: () => order.push('normal'),
          2: () => order.push('lotus'),
        },
      },
    },
  );
  t.to(0);
  t.find('pimbo2').goTo('normal');
  t.find('pimbo2').goTo('ExpNormalLotus');
  // No tick has run since the two calls, so `goTo` itself runs the script of the frame it reaches,
  // and the first one is not lost to the second.
  expect([...order, t.find('pimbo2').label]).toEqual(['normal', 'lotus', 'ExpNormalLotus']);
});

test('a label names one frame, the later one, and reaches to the next label', () => {
  const t = trial(
    { layers: [{ child: 'fly', name: 'fly' }] },
    { fly: { frames: 27, labels: { start: 1, end: 25 }, scripts: { 0: stop, 26: stop } } },
  );
  t.to(0);
  // Frame 0 lies before the first label, hence null. At the end frame 26 still counts as `end`,
  // which was set on 25.
  expect(t.find('fly').label).toBeNull();
  t.find('fly').playFrom(1);
  t.to(40);
  expect([t.find('fly').frame, t.find('fly').label]).toEqual([26, 'end']);
});

test('a child in step counts anew from each key; one that does not loop keeps its last frame', () => {
  const t = trial(
    {
      frames: 80,
      layers: [
        {
          child: 'mouth',
          name: 'mouth',
          mode: 'step',
          frame: 1,
          keys: { 14: { at: [0, 5] } },
        },
        {
          child: 'eyes',
          name: 'eyes',
          mode: 'step',
          frame: 3,
          loop: false,
          keys: { 67: { at: [0, 5] } },
        },
      ],
    },
    { mouth: { frames: 21 }, eyes: { frames: 40 } },
  );
  const mouth: number[] = [];
  for (const frame of [14, 15, 34]) {
    t.to(frame);
    mouth.push(t.find('mouth').frame);
  }
  // The key on 14 carries just a position but restarts the count from `frame: 1`, which still
  // holds: 14 gives 1, 15 gives 2, and 34 gives 1 + 20 = 21, which wraps to 0 in 21 frames.
  expect(mouth).toEqual([1, 2, 0]);
  t.to(60);
  // Without a loop, 3 + 60 = 63 is held at the last frame, 39. The key on 67 starts again from 3,
  // so 73 gives 3 + 6 = 9.
  expect(t.find('eyes').frame).toBe(39);
  t.to(73);
  expect(t.find('eyes').frame).toBe(9);
});

test('a held frame changes on its key and never in between, while the pose glides', () => {
  const t = trial(
    {
      frames: 25,
      layers: [
        {
          child: 'mouth',
          name: 'mouth',
          frame: 1,
          at: [0, 0],
          keys: { 5: { frame: 15, at: [10, 0] }, 12: { frame: 7 }, 24: 'rest' },
        },
      ],
    },
    { mouth: { frames: 16 } },
  );
  const seen: [number, number][] = [];
  for (const frame of [4, 5, 11, 12, 18]) {
    t.to(frame);
    seen.push([t.find('mouth').frame, t.find('mouth').x]);
  }
  // The position glides towards the next key, 4/5 of the way to 10 on frame 4, while the mouth
  // jumps on the key itself. The key on 12 names no position, so x stays at 10. `rest` leads back
  // to the opening pose: halfway from 12 to 24, x is 5.
  expect(seen).toEqual([
    [1, 8],
    [15, 10],
    [15, 10],
    [7, 10],
    [7, 5],
  ]);
});

test('a child that a key releases plays on from the frame it held, and keeps a stop', () => {
  const t = trial(
    {
      frames: 40,
      layers: [{ child: 'basket', name: 'basket', frame: 0, keys: { 13: { mode: 'free' } } }],
    },
    { basket: { frames: 5, scripts: { 0: stop } } },
  );
  const frames: number[] = [];
  for (const tick of [12, 13, 14, 17, 18, 30, 53, 54, 60]) {
    t.to(tick);
    frames.push(t.find('basket').frame);
  }
  // Freed on 13, the basket plays 1 to 4, comes round to 0 on 18 and is stopped there by its
  // script. The scene starts over on tick 40 and frees it again on 53, but the stop still holds.
  expect(frames).toEqual([0, 0, 1, 4, 0, 0, 0, 0, 0]);
});

test('a child shown by its parent stands at 0; its own children go on from where they were', () => {
  const t = trial(
    { layers: [{ child: 'container', name: 'pimbo' }] },
    {
      container: {
        labels: { normal: 0, laugh: 1 },
        layers: [{ child: 'figure', on: 'normal', name: 'figure' }],
        scripts: { 0: stop },
      },
      figure: { frames: 25, layers: [{ child: 'eyes', name: 'eyes' }] },
      eyes: { frames: 40 },
    },
  );
  t.to(10);
  t.find('pimbo').goTo('laugh');
  t.to(20);
  t.find('pimbo').goTo('normal');
  t.to(21);
  // `figure` had reached frame 10 and starts over at 0. `eyes` inside it waited on 10 while away
  // and moves on to 11, so the ticks spent off the display are not counted.
  expect([t.find('pimbo.figure').frame, t.find('pimbo.figure.eyes').frame]).toEqual([0, 11]);
});

test('what a script sets stays until a key says otherwise; hidden is not absent', () => {
  const order: number[] = [];
  const t = trial(
    {
      frames: 2,
      layers: [
        { child: box(), name: 'proxy', at: [10, 10] },
        { child: 'moving', name: 'moving', at: [0, 0], keys: { 1: { at: [5, 0], cut: true } } },
      ],
      scripts: { 0: stop },
    },
    { moving: { frames: 30, scripts: { 20: () => order.push(t.now) } } },
  );
  t.to(0);
  t.find('proxy').x = -300;
  t.find('moving').x = 99;
  t.find('moving').visible = false;
  t.scene.goTo(1);
  t.to(20);
  // No key touches `proxy` on frame 1, so -300 stays. The key of `moving` names a position and
  // overrides 99, but says nothing of `visible`, which stays false.
  expect([t.find('proxy').x, t.find('moving').x, t.find('moving').visible]).toEqual([
    -300,
    5,
    false,
  ]);
  // An invisible clip still ticks and runs its scripts, unlike one that is off the display.
  expect(order).toEqual([20]);
});

test('what is set on a child before it is shown holds, but its own playhead starts at 0', () => {
  const names: SymbolData = { labels: { pine: 0, maple: 1, tulip: 6 }, scripts: { 0: stop } };
  const t = trial(
    { layers: [{ child: 'container', name: 'kirro1' }] },
    {
      container: {
        labels: { normal: 0, say: 1 },
        layers: [{ child: 'popper', on: 'say', name: 'bubble' }],
        scripts: { 0: stop },
      },
      popper: {
        frames: 40,
        layers: [
          { child: 'names', name: 'bubble2', alpha: 0, keys: { 11: { alpha: 1 } } },
          { child: 'late', name: 'late', on: [6, 39] },
        ],
      },
      late: { frames: 30, layers: [{ child: 'names', name: 'obj' }] },
      names,
    },
  );
  t.to(3);
  t.find('kirro1').goTo('say');
  t.find('kirro1.bubble.bubble2').goTo('tulip');
  // `late` is not shown before frame 6 of `popper`, yet it can be found and sent. Its own frame is
  // forgotten when it appears on tick 10, so it is on 2 by tick 12; the label set on `obj` inside
  // it survives.
  t.find('kirro1.bubble.late').goTo(12);
  t.find('kirro1.bubble.late.obj').goTo('maple');
  t.to(12);
  expect(t.find('kirro1.bubble').frame).toBe(8);
  expect(t.find('kirro1.bubble.bubble2').label).toBe('tulip');
  expect([t.find('kirro1.bubble.late').frame, t.find('kirro1.bubble.late.obj').label]).toEqual([
    2,
    'maple',
  ]);
});

test('scripts of frame 0 run before the first picture, once, also in what is hidden from the start', () => {
  const order: string[] = [];
  const t = trial(
    {
      layers: [
        { child: 'basket', name: 'basket2', hidden: true },
        { child: 'container', name: 'kirro' },
      ],
    },
    {
      basket: {
        layers: [{ child: box(), name: 'sponge' }],
        scripts: {
          0: (clip) => {
            order.push(`basket ${t.now}`);
            (clip.find('sponge') as Clip).visible = false;
          },
        },
      },
      container: {
        labels: { normal: 0, writing: 1 },
        layers: [{ child: 'writing', on: 'writing' }],
        scripts: { 0: stop },
      },
      writing: { frames: 9, layers: [{ child: 'head' }] },
      head: { frames: 2, scripts: { 0: () => order.push(`head ${t.now}`) } },
    },
  );
  t.to(4);
  t.find('basket2.sponge').visible = true;
  t.find('kirro').goTo('writing');
  t.to(5);
  t.find('kirro').goTo('normal');
  t.to(9);
  t.find('kirro').goTo('writing');
  t.to(10);
  // `head` has its frame 0 on tick 5 and, when shown again, goes on to frame 1 on tick 10, so its
  // script is not repeated.
  expect(order).toEqual(['basket 0', 'head 5']);
  // The basket's script hid the sponge on tick 0 and does not run again, so the later change
  // stands.
  expect(t.find('basket2.sponge').visible).toBe(true);
});

test('a script may take its own surroundings apart', () => {
  const t = trial(
    { layers: [{ child: 'petals', name: 'petals' }] },
    {
      petals: {
        frames: 2,
        layers: [
          { child: 'stream', name: 'p1' },
          { child: 'stream3', name: 'p3' },
        ],
        scripts: { 0: stop },
      },
      stream: { frames: 30 },
      stream3: {
        frames: 12,
        scripts: {
          // Runs in the middle of a tick, while `petals` and its children are being worked
          // through. It sends the parent away and back, resets both streams, its own clip
          // included, and hides the lot.
          8: (clip) => {
            const petals = clip.container;
            petals.goTo(1);
            petals.goTo(0);
            for (const name of ['p1', 'p3']) petals.find(name)?.goTo(0);
            petals.visible = false;
          },
        },
      },
    },
  );
  t.to(20);
  expect(t.complaints).toEqual([]);
  // `goTo` leaves a clip standing, unlike `playFrom`: twelve ticks after the script `p1` is still
  // on 0.
  expect([t.find('petals.p1').frame, t.find('petals.p3').frame]).toEqual([0, 0]);
});

test('what a script removes is gone, whatever frame lists it', () => {
  const t = trial(
    { frames: 3, layers: [{ child: 'both', name: 'both' }], scripts: { 2: stop } },
    { both: { frames: 5, scripts: { 1: (clip) => clip.remove() } } },
  );
  t.to(6);
  // The layer has no `on` and so lists the clip on frame 2 as well, but that must not bring it
  // back. `find` still returns the clip after its removal.
  expect(t.scene.shows(t.find('both'))).toBe(false);
});

test.each([
  ['linear', undefined, 0.25],
  ['ends slowly', 1, 0.4375],
  ['half as much', 0.5, 0.34375],
  ['starts slowly', -1, 0.0625],
])('glide: %s', (_, ease, share) => {
  // An undefined `ease` spreads to nothing, so the key is written without one.
  const t = trial({
    frames: 9,
    layers: [
      { child: box(), name: 'x', at: [0, 0], keys: { 8: { at: [100, 0], ...(ease && { ease }) } } },
    ],
  });
  t.to(2);
  // Frame 2 of 8 is p = 0.25, and the expected shares follow p + ease * p * (1 - p): with ease 1
  // that is 0.25 + 0.1875 = 0.4375, with -1 it is 0.0625.
  expect(t.find('x').x).toBeCloseTo(share * 100, 6);
});

test('along a path the speed is even, and what has travelled stays there', () => {
  const scene: SymbolData = {
    frames: 31,
    layers: [
      {
        child: box(),
        name: 'heart',
        path: { frames: [0, 20], points: [0, 0, 0, 100, 0, 100, 0, 100, 300, 100] },
        keys: { 20: { scale: 2 }, 30: { scale: 1 } },
      },
    ],
  };
  const t = trial(scene);
  const steps: number[] = [];
  let [x, y] = [0, 0];
  for (let i = 0; i <= 20; i++) {
    t.to(i);
    const heart = t.find('heart');
    // Frame 0 has no earlier position to measure from.
    if (i > 0) steps.push(Math.hypot(heart.x - x, heart.y - y));
    [x, y] = [heart.x, heart.y];
  }
  expect([x, y]).toEqual([300, 100]);
  // The path is 100 down and 300 across, so 400 over 20 frames makes about 20 a step. Some spread
  // is allowed, as a step is measured in a straight line between two sampled points.
  expect(Math.max(...steps) - Math.min(...steps)).toBeLessThan(6);
  t.to(25);
  // The keys on 20 and 30 carry no position, so the heart stays at the path's end while its scale
  // is halfway from 2 to 1.
  expect(t.find('heart')).toMatchObject({ x: 300, y: 100, scaleX: 1.5 });
});

test('a layer moves the same with its keys in a table, and keeps none of them', () => {
  const layer: Layer = {
    child: 'wheel',
    name: 'wheel',
    at: [5, 6],
    keys: {
      3: { at: [50, 60], turn: 90, ease: 1, mode: 'step', frame: 2, loop: false },
      7: { scale: [2, -1], alpha: 0.5, cut: true, mode: 'held', frame: 1 },
      11: 'rest',
    },
  };
  const filmOf = (layer: Layer) => {
    const t = trial({ layers: [layer] }, { wheel: { frames: 4 } });
    return Array.from({ length: 14 }, (_, tick) => {
      t.to(tick);
      const wheel = t.find('wheel');
      return [...wheel.matrix(), wheel.alpha, wheel.frame];
    });
  };
  // Pose, alpha and frame are compared tick by tick, past the last key on 11. The keys mix easing,
  // a cut, a mirrored scale, both frame modes and `rest`, so a table that loses one of these shows
  // up as a different film.
  expect(filmOf(tabled(layer))).toEqual(filmOf(layer));
  expect(tabled(layer).keys).toBeUndefined();
});
