import { beforeEach, expect, test, vi } from 'vitest';
import { act } from '../src/characters/act.ts';
import { limbBetween } from '../src/characters/arm.ts';
import { container, PIMBO_LOOPS } from '../src/characters/container.ts';
import { lengthOf, minus, type Point } from '../src/characters/geometry.ts';
import { KIRRO } from '../src/characters/kirro/rig.ts';
import { afterPasses } from '../src/characters/passes.ts';
import { PIMBO_FRONT } from '../src/characters/pimbo/front/rig.ts';
import { HAND, LIPS, PIMBO_SIDE } from '../src/characters/pimbo/side/rig.ts';
import type { Rig } from '../src/characters/rig.ts';
import { talk } from '../src/characters/talk.ts';
import { framesOf } from '../src/characters/voice.ts';
import { content } from '../src/content.ts';
import { resetGame, state } from '../src/controller/state.ts';
import { matrixOf } from '../src/library/places.ts';
import { isHeld, playInto, stopAllHandles } from '../src/sound/handles.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip } from '../src/stage/clip.ts';
import { apply, invert, multiply } from '../src/stage/matrix.ts';
import type { Layer, SymbolData } from '../src/stage/symbol.ts';
import { trial } from './stage/fixture.ts';

beforeEach(() => {
  resetGame();
  useSoundBackend(new SoundLog());
  stopAllHandles();
});

const LIBRARY = Object.fromEntries(
  content.names.map((name) => [name, content.symbol(name) as SymbolData]),
);

function show(data: SymbolData) {
  const { find, to } = trial({ layers: [{ child: 'it', name: 'it' }] }, { ...LIBRARY, it: data });
  const clip = find('it');
  /** The child of this symbol or name, as a frame shows it. */
  const on = (frame: number, what: string) => {
    clip.goTo(frame);
    let found: Clip | undefined;
    for (const child of clip.children) {
      if (child.symbol === what || child.member === what) found = child;
    }
    return found;
  };
  return { clip, to, on };
}

const frames = (count: number) => Array.from({ length: count }, (_, frame) => frame);

test.each([
  ['Pimbo, front', PIMBO_FRONT, 'left'],
  ['Pimbo, near', PIMBO_SIDE, 'near'],
  ['Pimbo, far', PIMBO_SIDE, 'far'],
  ['Kirro', KIRRO, 'right'],
] as [string, Rig, string][])(
  '%s: an arm holds together, and keeps what it holds',
  (_, rig, arm) => {
    const { shoulder, elbow, wrist } = rig.arms[arm] as Rig['arms'][string];
    const [upper, fore, hand] = ['Arm', 'Forearm', 'Hand'].map((part) => arm + part) as [
      string,
      string,
      string,
    ];
    const trunk = 'dress' in rig.parts ? 'dress' : 'body';
    const { on } = show(
      act(rig, {
        frames: 41,
        parts: Object.fromEntries([upper, fore, hand, trunk].map((name) => [name, { name }])),
        keys: {
          10: { [arm]: { arm: 80, forearm: -150, reach: 0.6 }, body: { lean: 9, height: 0.9 } },
          20: { [arm]: { to: shoulder } },
          30: { [arm]: { to: [-90, 60], turn: 40 }, body: 'rest' },
          40: 'rest',
        } as never,
        things: [{ child: 'plum', in: arm, on: [12, 40], at: [5, 5] }],
      }),
    );
    /** Where a part has taken a point that it had at rest. */
    const taken = (frame: number, part: string, point: Point) =>
      apply(
        multiply((on(frame, part) as Clip).matrix(), invert(matrixOf(rig.parts[part] as Layer))),
        ...point,
      );
    const inHand = (frame: number): Point =>
      apply(
        multiply(invert((on(frame, hand) as Clip).matrix()), (on(frame, 'plum') as Clip).matrix()),
        30,
        30,
      );
    const gaps = frames(41).flatMap((frame) => [
      minus(taken(frame, trunk, shoulder), taken(frame, upper, shoulder)),
      minus(taken(frame, upper, elbow), taken(frame, fore, elbow)),
      minus(taken(frame, fore, wrist), taken(frame, hand, wrist)),
      ...(frame > 12 ? [minus(inHand(frame), inHand(12))] : []),
    ]);
    expect(Math.max(...gaps.map(lengthOf))).toBeLessThan(0.1);
    expect(lengthOf(minus(taken(30, hand, wrist), [-90, 60]))).toBeLessThan(0.1);
    expect(on(12, 'plum')?.x).toBeCloseTo(5);
  },
);

test('another pose of a hand has its wrist where the last one had it', () => {
  const { on } = show(
    act(PIMBO_SIDE, {
      frames: 2,
      parts: { nearHand: { name: 'hand' } },
      keys: { 1: { nearHand: HAND.spread } },
    }),
  );
  const before = apply((on(0, 'hand') as Clip).matrix(), -0.5, -13.5);
  const after = apply((on(1, 'hand') as Clip).matrix(), -15.4, -9);
  expect(lengthOf(minus(before, after))).toBeLessThan(0.1);
});

test("while she moves, a part's own keys glide, and a child in step runs its whole length", () => {
  const { on } = show(
    act(KIRRO, {
      frames: 60,
      parts: { mouth: { scale: 0.6, keys: { 4: { scale: 0.8 } } } },
      keys: { 2: { eyes: { mode: 'step', frame: 0 } }, 59: { head: 20 } },
    }),
  );
  expect(frames(5).map((frame) => on(frame, 'Kirsylips')?.scaleX.toFixed(2))).toEqual([
    '0.60',
    '0.65',
    '0.70',
    '0.75',
    '0.80',
  ]);
  expect([30, 46, 48].map((frame) => on(frame, 'Kirsyeye')?.frame)).toEqual([28, 44, 1]);
});

test('a script on the frame of the voice runs too, after it; the ending finds the clip stopped', () => {
  const seen: unknown[] = [];
  const { to } = show(
    talk(PIMBO_FRONT, {
      frames: 43,
      voice: ['okSND', 'okSound'],
      scripts: { 17: () => seen.push(isHeld('okSND')) },
      ends: (clip) => seen.push([clip.frame, clip.playing]),
    }),
  );
  to(100);
  expect(seen).toEqual([true, [42, false]]);
});

test('a gesturing hand swings past its place, and settles', () => {
  const { on } = show(talk(PIMBO_FRONT, { frames: 60, parts: { leftHand: { name: 'hand' } } }));
  const [there = 0, past = 0, settled, later] = [14, 16, 20, 40].map((at) => on(at, 'hand')?.y);
  expect(past).toBeLessThan(there - 2);
  expect([settled, later]).toEqual([there, there]);
});

test('she shuts her eyes on the way up, also where she goes on looking ahead', () => {
  const { on } = show(talk(PIMBO_FRONT, { frames: 43 }));
  const shut = frames(43).filter((frame) => on(frame, 'Pimbo1Eyefrontblink')?.mode === 'held');
  expect(shut).toEqual([6, 7, 8, 9, 10, 11, 12, 13]);
});

test('her lips move as long as the voice is heard, and a full hand keeps what it holds', () => {
  const { on } = show(
    talk(PIMBO_SIDE, {
      frames: 200,
      voice: ['justTryingSND', 'justTryingSound'],
      stands: { mouth: LIPS.sad, farHand: HAND.leaves },
      parts: { farHand: { name: 'hand' } },
    }),
  );
  const speaking = frames(200).filter((frame) => on(frame, 'leaps34')?.frame !== LIPS.sad);
  expect([speaking[0], speaking.length]).toEqual([14, framesOf('justTryingSound')]);
  expect(new Set(frames(200).map((frame) => on(frame, 'hand')?.frame))).toEqual(
    new Set([HAND.leaves]),
  );
});

test('a key or a script past the last frame is told', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  act(KIRRO, { frames: 10, keys: { 10: 'rest' }, scripts: { 12: [] } });
  expect(String(told.mock.calls[0])).toContain('no frame 10,12');
  told.mockRestore();
});

test('a voice that outlasts its clip is told, with the frames that it needs', () => {
  const voice = ['justTryingSND', 'justTryingSound'] as const;
  const needs = 14 + framesOf('justTryingSound');
  const told = [needs, needs - 1].map((frames) => {
    const { to, complaints } = trial(talk(PIMBO_SIDE, { frames, voice }), LIBRARY);
    to(20);
    return complaints.filter((complaint) => complaint.includes('outlasts'));
  });
  expect(told).toEqual([[], [expect.stringContaining(`${needs} frames`)]]);
});

test('passes begin at a label; after the last the counter is clear, and the clip plays on', () => {
  const { clip, to } = show({
    frames: 8,
    labels: { again: 2 },
    scripts: { 4: afterPasses(3, 'loopCnt', undefined, { from: 'again' }) },
  });
  const seen = frames(11).map((tick) => {
    to(tick);
    return clip.frame;
  });
  expect([seen, state.loopCnt]).toEqual([[0, 1, 2, 3, 2, 3, 2, 3, 4, 5, 6], 0]);
});

test.each([
  ['ExpTenseLotus', ['tensedSND']],
  ['endLaugh', ['laughSND']],
  ['hurray', ['laughSND']],
  ['ok', []],
])('a container on "%s" keeps %j', (label, kept) => {
  const { clip } = show(
    container({
      loops: PIMBO_LOOPS,
      rows: [
        [0, 'normal'],
        [1, 'ExpTenseLotus'],
        [2, 'endLaugh'],
        [3, 'hurray', undefined, { keeps: ['laughSND'] }],
        [5, 'ok'],
      ],
    }),
  );
  playInto('tensedSND', 'tensedSound');
  playInto('laughSND', 'laughSound');
  clip.goTo(label);
  expect(PIMBO_LOOPS.filter(isHeld)).toEqual(kept);
});

test.each([
  [5, true, false, 'pine plums leaves'],
  [7, true, true, 'tulip daffodil iris sunflower plums photo2'],
  [6, false, false, 'photo2 photo'],
])("Kirro's basket on level %i, forest %s, farm %s: %s", (currentLevel, forest, farm, things) => {
  Object.assign(state, { currentLevel, FOREST_PLAYED2: forest, FARM_PLAYED2: farm });
  const { clip, to } = show(LIBRARY.kirelbasket12 as SymbolData);
  to(0);
  const seen: string[] = [];
  for (const { visible, member } of clip.children) if (visible && member) seen.push(member);
  expect(seen.join(' ')).toBe(things);
});

test('on the way from rest to an angle of its own, a hand bends no further than it does there', () => {
  const joints = KIRRO.arms.left;
  const socket = { at: joints.shoulder, turn: 0 };
  const atChin = { to: [-16, -20], elbow: [-40, 8], turn: 205 } as const;
  const bends = [0.2, 0.4, 0.6, 0.8, 1].map((share) => {
    const { turn, forearm } = limbBetween(
      joints,
      socket,
      [
        [{}, socket],
        [atChin, socket],
      ],
      share,
    );
    return Math.abs(turn - forearm - 360 * Math.round((turn - forearm) / 360));
  });
  expect(Math.max(...bends)).toBe(bends.at(-1));
});
