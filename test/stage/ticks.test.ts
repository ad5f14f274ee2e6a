/*
 * Pins down what happens on which tick, and in what order within it: playheads move, frame scripts
 * run, then the scene's listeners. `t.to(n)` runs the ticks up to n and `t.now` tells the current
 * one, so scripts log themselves into an array that is compared at the end. Much depends on
 * whether a change comes between two ticks or from a script in the middle of one, because that
 * decides on which tick a newly shown clip stands at its first frame.
 */
import { expect, test } from 'vitest';
import type { Clip } from '../../src/stage/clip.ts';
import type { SymbolData } from '../../src/stage/symbol.ts';
import { box, stop, trial } from './fixture.ts';

const SCENE: SymbolData = { layers: [{ child: 'clip', name: 'clip' }] };

/** The ticks, from the first picture, on which `script` ran on the given frame. */
function ticksOf(
  frames: number,
  frame: number,
  script: (clip: Clip, pass: number) => void,
  until: number,
): number[] {
  const ticks: number[] = [];
  const clip: SymbolData = {
    frames,
    scripts: {
      // Reads `t`, which is assigned further down, so it may run only after `trial` has returned.
      // The tick is logged before `script` is called, which makes `pass` count from 1.
      [frame]: (self) => {
        ticks.push(t.now);
        script(self, ticks.length);
      },
    },
  };
  const t = trial(SCENE, { clip });
  t.to(until);
  return ticks;
}

/**
 * `stop` comes first so that the last pass stays put; on earlier passes `playFrom` sets the clip
 * going again.
 */
const replay = (last: number) => (clip: Clip, pass: number) => {
  clip.stop();
  if (pass < last) clip.playFrom(0);
};

test.each([
  ['25 frames replayed by script, three passes', 25, 24, replay(3), [24, 48, 72]],
  ['the same clip looping by itself', 25, 24, () => {}, [24, 49, 74]],
  ['24 frames replayed, two passes', 24, 23, replay(2), [23, 46]],
  ['20 frames looping', 20, 19, () => {}, [19, 39, 59, 79]],
  [
    'frame 30 returns to 17 until the fourth count',
    60,
    30,
    (clip: Clip, pass: number) => pass < 4 && clip.playFrom(17),
    [30, 43, 56, 69],
  ],
])('%s', (_, frames, frame, script, expected) => {
  // A script's jump takes no tick of its own: frame 24 is replaced by frame 0 within tick 24, so
  // the next pass ends at 24 + 24 = 48. A clip that loops by itself spends a tick on frame 24 and
  // comes back at 49. Likewise 30 to 17 repeats every 13 ticks.
  expect(ticksOf(frames, frame, script, 80)).toEqual(expected);
});

test('a frame that its own script leaves is never drawn', () => {
  const clip: SymbolData = { frames: 25, scripts: { 24: (self) => self.playFrom(0) } };
  const t = trial(SCENE, { clip });
  const seen = new Set<number>();
  for (let i = 0; i < 60; i++) {
    t.to(i);
    // Looked at after every single tick, since a larger step would pass over frames. Frame 24
    // sends the clip to 0 before the tick is over, which leaves 0 to 23.
    seen.add(t.find('clip').frame);
  }
  expect(seen).toEqual(new Set(Array.from({ length: 24 }, (_, i) => i)));
});

test('a press starts a new clip on tick 1, and a playing one from the frame that is asked for', () => {
  const order: string[] = [];
  const t = trial(
    {
      layers: [
        { child: 'container', name: 'kirro2' },
        { child: 'pair', name: 'both2' },
      ],
    },
    {
      container: {
        labels: { normal: 0, checking: 1 },
        layers: [{ child: 'checking', on: 'checking', name: 'clip' }],
        scripts: { 0: stop },
      },
      checking: {
        frames: 17,
        scripts: { 16: () => order.push(`checked ${t.now - pressed}`) },
      },
      pair: {
        frames: 40,
        scripts: {
          0: stop,
          37: () => order.push(`gone ${t.now - pressed}`),
        },
      },
    },
  );
  t.to(5);
  // The scripts above read this when they run, which is after tick 5, so it is set by then.
  const pressed = t.now;
  t.find('kirro2').goTo('checking');
  t.find('both2').playFrom(1);
  t.to(6);
  // The new clip spends tick 6 on frame 0 and reaches frame 16 on tick 22, which is 17 after the
  // press, then again 17 later. The playing one is on frame 1 at tick 6 and so reaches 37 on tick
  // 42, 37 after the press.
  expect([t.find('kirro2.clip').frame, t.find('both2').frame]).toEqual([0, 1]);
  t.to(45);
  expect(order).toEqual(['checked 17', 'checked 34', 'gone 37']);
});

test('the first tick: scripts of frame 0, then the listeners in their order, then the picture', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'pimbo5', name: 'pimbo5' }] },
    {
      pimbo5: {
        frames: 5,
        labels: { first: 0, blank: 3 },
        scripts: { 0: () => order.push('frame 0') },
      },
    },
    {
      tick: [
        () => order.push('update'),
        () => {
          order.push('update_1');
          t.find('pimbo5').goTo('blank');
        },
      ],
    },
  );
  t.to(0);
  // Compared before further ticks are run, because the listeners would log themselves again.
  expect(order).toEqual(['frame 0', 'update', 'update_1']);
  t.to(4);
  expect(t.find('pimbo5').label).toBe('blank');
});

test('a clip that one call leaves and returns to starts anew; two labels of one clip run on', () => {
  const t = trial(
    { layers: [{ child: 'container', name: 'pimbo' }] },
    {
      container: {
        labels: { normal: 0, laugh: 1, laugh2: 2, watch: 3 },
        layers: [{ child: 'laughing', on: ['laugh', 'laugh2'], name: 'clip' }],
        scripts: { 0: stop },
      },
      laughing: { frames: 20 },
    },
  );
  t.to(0);
  const pimbo = t.find('pimbo');
  pimbo.goTo('laugh');
  t.to(7);
  expect(t.find('pimbo.clip').frame).toBe(6);
  pimbo.goTo('laugh2');
  t.to(8);
  // `laugh` and `laugh2` are both in the layer's `on`, so the clip never leaves the display and
  // its count goes on from 6 to 7.
  expect(t.find('pimbo.clip').frame).toBe(7);
  pimbo.goTo('watch');
  pimbo.goTo('laugh');
  t.to(9);
  // `watch` does not list the clip. Leaving and returning between two ticks is enough to start it
  // anew, so it is on 0 here and not on 8.
  expect(t.find('pimbo.clip').frame).toBe(0);
});

test('a clip taken off the display by its own script runs that script to its end, and no later one', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'container', name: 'pimbo' }] },
    {
      container: {
        labels: { look: 0, surprised: 1 },
        layers: [
          { child: 'looking', on: 'look' },
          { child: 'surprised', on: 'surprised' },
        ],
        scripts: { 0: stop },
      },
      looking: {
        frames: 25,
        scripts: {
          19: (clip) => {
            // Takes the clip that is running this script off the display. The next line still
            // runs, but frame 24 is not reached. `surprised` stands at frame 0 within this same
            // tick, so its frame 24 falls on 19 + 24 = 43.
            clip.container.goTo('surprised');
            order.push(`still here ${t.now}`);
          },
          24: () => order.push('never'),
        },
      },
      surprised: { frames: 25, scripts: { 24: () => order.push(`come here ${t.now}`) } },
    },
  );
  t.to(60);
  expect(order).toEqual(['still here 19', 'come here 43']);
});

test('a scene that a script replaces does nothing more; the new one starts on the next tick', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'clip' }, { child: 'other' }] },
    {
      clip: {
        frames: 10,
        scripts: {
          5: () => {
            // The scene goes in the middle of tick 5, when `other` and the old listener have yet
            // to run; both must stay silent. The board's own listener first runs on tick 6.
            t.stage.removeScene(t.scene);
            t.stage.addScene('board', { tick: [() => order.push(`board ${t.now}`)] });
            order.push(`rest of the script ${t.now}`);
          },
        },
      },
      other: { frames: 10, scripts: { 5: () => order.push('other clip') } },
      board: { layers: [{ child: box() }] },
    },
    { tick: [() => t.now === 5 && order.push('old listener')] },
  );
  t.to(6);
  expect(order).toEqual(['rest of the script 5', 'board 6']);
});

test('neither does one that is replaced while its new clips are set up', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'pimbo', name: 'pimbo' }] },
    {
      pimbo: {
        labels: { normal: 0, leave: 1 },
        layers: [
          { child: 'leaving', on: 'leave' },
          { child: 'voice', on: 'leave' },
        ],
        scripts: { 0: stop },
      },
      leaving: { layers: [{ child: 'voice' }], scripts: { 0: () => t.stage.removeScene(t.scene) } },
      voice: { scripts: { 0: () => order.push('heard') } },
    },
    { tick: [() => t.now === 2 && t.find('pimbo').goTo('leave')] },
  );
  // On tick 2 the listener shows `leaving`, whose script removes the scene while `goTo` is still
  // at work. Neither the `voice` inside it nor the one in the next layer may run its script.
  t.to(4);
  expect(order).toEqual([]);
});

/** Pimbo's eyes run on while she stands, and rest while she laughs. */
const standing = (order: readonly string[]): Readonly<Record<string, SymbolData>> => ({
  pimbo: {
    labels: { laugh: 0, stand: 1 },
    layers: order.map((name) => ({ child: name, name, on: name })),
    scripts: { 0: stop },
  },
  laugh: { frames: 10, scripts: { 9: (clip) => clip.container.goTo('stand') } },
  stand: { frames: 30, layers: [{ child: 'eyes', name: 'eyes' }] },
  eyes: { frames: 40 },
});

test.each([
  ['in front', ['laugh', 'stand']],
  ['behind', ['stand', 'laugh']],
])(
  'a clip shown in mid-tick %s of the one that sends for it goes on where it was left',
  (_, order) => {
    // The layer order decides whether `stand` comes before or after `laugh` in the tick. In either
    // case `eyes` must be neither skipped nor moved twice.
    const t = trial({ layers: [{ child: 'pimbo', name: 'pimbo' }] }, standing(order));
    t.to(0);
    t.find('pimbo').goTo('stand');
    t.to(5);
    const { frame } = t.find('pimbo.stand.eyes');
    t.find('pimbo').goTo('laugh');
    // Goes tick by tick to stop on the very one where frame 9 of `laugh` switches back; on that
    // tick `eyes` still has the frame it was left on.
    while (t.find('pimbo').label === 'laugh') t.to(t.now + 1);
    expect(t.find('pimbo.stand.eyes').frame).toBe(frame);
  },
);

test('a clip that is moved while it is not shown goes on as soon as it is', () => {
  const t = trial({ layers: [{ child: 'pimbo', name: 'pimbo' }] }, standing(['laugh', 'stand']));
  t.to(0);
  t.find('pimbo').goTo('stand');
  t.to(2);
  t.find('pimbo').goTo('laugh');
  t.find('pimbo.stand.eyes').playFrom(10);
  t.to(5);
  t.find('pimbo').goTo('stand');
  t.to(6);
  // The playhead waits at 10 through ticks 3 to 5, when `eyes` is not shown, and the first tick
  // that shows it again moves it to 11.
  expect(t.find('pimbo.stand.eyes').frame).toBe(11);
});

test('a script that fails is named and ends; the tick goes on', () => {
  const order: string[] = [];
  const t = trial(
    { layers: [{ child: 'bad', name: 'pimbo' }, { child: 'good' }] },
    {
      bad: {
        scripts: {
          0: () => {
            throw new Error('no');
          },
        },
      },
      good: { scripts: { 0: () => order.push('good') } },
    },
  );
  t.to(0);
  // One complaint with the clip's path, its symbol and the frame; the error must not reach `t.to`,
  // or `good` would not run.
  expect(t.complaints).toEqual([expect.stringContaining('scene/pimbo (bad), frame 0')]);
  expect(order).toEqual(['good']);
});

test('late callbacks run the ticks that are due, three at the most', () => {
  const t = trial({ frames: 1 });
  // Sets the starting time. `after` compares tick counts taken later, so whatever this call runs
  // is not counted.
  t.stage.advanceTo(1000);
  const after = (ms: number) => {
    const before = t.stage.tick;
    t.stage.advanceTo((clock += ms));
    return t.stage.tick - before;
  };
  let clock = 1000;
  // Time left over is kept: 10 ms give no tick, but 10 + 32 = 42 give one. After the minute's gap
  // three ticks run and the rest is dropped, since the next 42 ms give one and not three.
  expect([after(10), after(32), after(84), after(60_000), after(42)]).toEqual([0, 1, 2, 3, 1]);
});

test('a child that no one has written is told of once and left out', () => {
  const t = trial({
    layers: [
      { child: 'nobody', name: 'pimbo' },
      { child: box(), name: 'ball' },
    ],
  });
  t.to(5);
  // Six ticks have run by now, yet the missing symbol is reported once, and `ball` in the next
  // layer still works.
  expect(t.complaints).toEqual(['symbol nobody does not exist']);
  expect(t.stage.targetAt(5, 5)?.member).toBe('ball');
});
