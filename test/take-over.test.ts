import { expect, onTestFinished, test } from 'vitest';
import { act } from '../src/characters/act.ts';
import type { Point } from '../src/characters/geometry.ts';
import { cameraAt, KIRRO } from '../src/characters/kirro/rig.ts';
import { content } from '../src/content.ts';
import { matrixOf } from '../src/library/places.ts';
import type { Clip } from '../src/stage/clip.ts';
import { apply, IDENTITY, invert, type Matrix, multiply } from '../src/stage/matrix.ts';
import type { Layer, SymbolData } from '../src/stage/symbol.ts';
import { InNode } from '../tools/play/in-node.ts';
import { play } from '../tools/play/player.ts';
import { visitNamed } from '../tools/play/walk.ts';
import { apart } from './seen.ts';
import { box, trial } from './stage/fixture.ts';

const placeOf = (clip: Clip | null): Readonly<Matrix> =>
  clip ? multiply(placeOf(clip.parent), clip.matrix()) : IDENTITY;

const named = {
  parts: { leftArm: { name: 'arm' }, leftForearm: { name: 'forearm' }, leftHand: { name: 'hand' } },
  things: [{ child: box(), name: 'thing', in: 'left' }],
} as const;

const RAISED = { 0: { left: { arm: 70, forearm: 80 } } };

const SYMBOLS = {
  ...Object.fromEntries(content.names.map((name) => [name, content.symbol(name) as SymbolData])),
  stands: act(KIRRO, { frames: 20, ...named }),
  waves: act(KIRRO, { frames: 20, ...named, keys: RAISED }),
};

/** She waves on the scene's frame 0, and stands on its frame 1. */
function wavingThenStanding(stands: Partial<Layer> = {}, ...more: Layer[]) {
  const layers: Layer[] = [
    ...more,
    { child: 'waves', name: 'waves', on: 0 },
    { child: 'stands', name: 'stands', on: 1, ...stands },
  ];
  const t = trial({ frames: 2, layers }, SYMBOLS);
  t.scene.stop();
  const part = (name: string) => t.find(`${t.scene.frame === 0 ? 'waves' : 'stands'}.${name}`);
  /** Where a part has taken a point of the figure at rest. */
  const where = (name: string, rest: Layer, point: Point) =>
    apply(multiply(part(name).matrix(), invert(matrixOf(rest))), ...point);
  const { leftArm, leftForearm, leftHand } = KIRRO.parts;
  const { elbow, wrist } = KIRRO.arms.left;
  const tick = () => {
    t.to(t.now + 1);
    const hand = where('hand', leftHand, wrist);
    const gaps = [
      apart(where('arm', leftArm, elbow), where('forearm', leftForearm, elbow)),
      apart(where('forearm', leftForearm, wrist), hand),
    ];
    const grip = apart(hand, apply(part('thing').matrix(), 0, 0));
    return { hand, toGo: apart(hand, wrist), gap: Math.max(...gaps), grip };
  };
  return { t, tick };
}

test('an arm comes down in small steps, whole, and with what it holds', () => {
  const { t, tick } = wavingThenStanding();
  const first = tick();
  expect(first.toGo).toBeGreaterThan(90);
  t.scene.goTo(1);
  let before = first;
  for (let i = 0; i < 6; i++) {
    const now = tick();
    expect(apart(now.hand, before.hand)).toBeLessThan(40);
    expect(now.gap).toBeLessThan(0.2);
    expect(now.grip).toBeCloseTo(first.grip, 0);
    before = now;
  }
  expect(before.toGo).toBeLessThan(0.1);
});

test('sent back on the way, it turns round where it is', () => {
  const { t, tick } = wavingThenStanding();
  tick();
  t.scene.goTo(1);
  tick();
  const midway = tick();
  t.scene.goTo(0);
  expect(apart(tick().hand, midway.hand)).toBeLessThan(10);
});

/** The scene shows each of these on a frame of its own. */
function inTurn(...clips: SymbolData[]) {
  const names = clips.map((_, i) => `clip${i}`);
  const layers = names.map((name, on) => ({ child: name, name, on }));
  const own = Object.fromEntries(names.map((name, i) => [name, clips[i] as SymbolData]));
  const t = trial({ frames: clips.length, layers }, { ...SYMBOLS, ...own });
  t.scene.stop();
  t.to(0);
  return (frame: number) => {
    t.scene.goTo(frame);
    t.to(t.now + 1);
    return t;
  };
}

test('what she puts away goes down in her hand, fades, and takes no press', () => {
  const { parts } = named;
  const show = inTurn(
    act(KIRRO, { frames: 20, ...named, keys: RAISED, putsAway: 'left' }),
    act(KIRRO, { frames: 20, parts }),
    act(KIRRO, { frames: 20 }),
  );
  const seen = Array.from({ length: 6 }, () => {
    const t = show(1);
    const hand = t.find('clip1.hand');
    const thing = hand.children.find(({ layer, symbol }) => !layer && symbol === '');
    if (!thing) return undefined;
    const [x, y] = apply(placeOf(thing), 5, 5);
    expect(t.stage.targetAt(x, y)).toBeUndefined();
    return { alpha: thing.alpha, grip: apart([x, y], apply(placeOf(hand), 4, -9.3)), y };
  });
  expect(seen.pop()).toBeUndefined();
  const things = seen.flatMap((thing) => thing ?? []);
  expect(things).toHaveLength(5);
  expect(things[0]?.alpha).toBeGreaterThan(0.9);
  for (const [i, { alpha, grip, y }] of things.slice(1).entries()) {
    const before = things[i] as (typeof things)[number];
    expect(alpha).toBeLessThan(before.alpha);
    expect(y).toBeGreaterThan(before.y);
    expect(grip).toBeCloseTo(before.grip, 0);
  }

  show(0);
  show(1);
  show(2);
  expect(
    show(1)
      .find('clip1.hand')
      .children.every(({ layer }) => layer),
  ).toBe(true);
});

test('the camera that she lets go of comes down from where she held it', () => {
  const [held, hangs]: Point[] = [
    [-24, 2],
    [1, 33],
  ];
  const camera = { child: box(), name: 'camera', in: 'camera', at: hangs, pivot: [5, 5] } as const;
  const show = inTurn(
    act(KIRRO, { frames: 20, keys: { 0: cameraAt(held as Point) } }),
    act(KIRRO, { frames: 20, things: [camera] }),
  );
  const way = Array.from({ length: 6 }, () => apply(show(1).find('clip1.camera').matrix(), 5, 5));
  expect(apart(way[0] as Point, held as Point)).toBeLessThan(8);
  expect(apart(way.at(-1) as Point, hangs as Point)).toBeLessThan(0.1);
  const steps = way.slice(1).map((at, i) => apart(at, way[i] as Point));
  expect(Math.max(...steps)).toBeLessThan(20);
});

test.each<[string, Partial<Layer>]>([
  ['stands elsewhere', { at: [120, 0] }],
  ['has turned round', { skew: [0, 180] }],
  ['is seen from nearer', { scale: 1.5 }],
])('it stays a cut where she %s', (_, stands) => {
  const { t, tick } = wavingThenStanding(stands);
  tick();
  t.scene.goTo(1);
  expect(tick().toGo).toBeLessThan(0.1);
});

test.each<[string, (twin: Clip) => void]>([
  ['hidden', (twin) => Object.assign(twin, { visible: false })],
  ['removed', (twin) => twin.remove()],
])('a %s twin on her spot is not taken for her', (_, putAway) => {
  const { t, tick } = wavingThenStanding({}, { child: 'stands', name: 'twin' });
  putAway(t.find('twin'));
  tick();
  t.scene.goTo(1);
  expect(tick().toGo).toBeGreaterThan(80);
});

/** Here they are largest, and go from clip to clip most often. */
test.each(['crafts/forest', 'crafts/farm'])(
  'no forearm jumps at the table in %s',
  async (visit) => {
    const seat = new InNode();
    onTestFinished(() => seat.leave());
    const { stage } = seat;
    const forearms = (clip: Clip, found: Point[] = []) => {
      if (/^(Kirryhand|bhand1)$/.test(clip.symbol)) found.push(apply(placeOf(clip), 0, 0));
      else if (clip.visible) for (const child of clip.children) forearms(child, found);
      return found;
    };
    const steps: number[] = [];
    const step = stage.step.bind(stage);
    let before: Point[] = [];
    stage.step = () => {
      step();
      const now = forearms(stage.root);
      for (const arm of now.length === before.length ? now : []) {
        steps.push(Math.min(...before.map((was) => apart(was, arm))));
      }
      before = now;
    };
    await play(seat, { seed: '1', from: visitNamed(visit), oneScene: true });
    expect(steps.length).toBeGreaterThan(1000);
    expect(steps.filter((points) => points > 30)).toEqual([]);
  },
);
