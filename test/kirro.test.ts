/*
 * Builds Kirro's clips on small stages of their own, without playing a level, and checks three
 * things: which gathered things her baskets show for a given state, at which tick her clips pass
 * the story on to Pimbo or the leaves, and whether hand, forearm and arm stay joined in each
 * frame. Basket contents and repeat counts are read from the shared state, which is why it is
 * reset before each test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { kirro } from '../src/characters/kirro/index.ts';
import { resetGame, state } from '../src/controller/state.ts';
import { addCues } from '../src/controller/story.ts';
import { talks } from '../src/levels/forest/kirro/talks.ts';
import { kirroAtHome } from '../src/levels/home/kirro/index.ts';
import { symbolsOf } from '../src/library/library.ts';
import type { Clip } from '../src/stage/clip.ts';
import { apply } from '../src/stage/matrix.ts';
import type { SymbolData } from '../src/stage/symbol.ts';
import { nodeStage } from '../tools/node-stage.ts';
import { stop, trial } from './stage/fixture.ts';

beforeEach(resetGame);

describe('baskets', () => {
  const ALL = 'sunflower iris pine plums lotus tulip daffodil leaves seeds'.split(' ');
  const FLOWERS = 'sunflower iris tulip daffodil';

  // A new stage for each basket, stepped once before its contents are read. The names come out in
  // the order of ALL, so the expected texts must keep that order.
  const contents = (basket: string) => {
    const { stage } = nodeStage();
    const shown = stage.addScene(basket);
    stage.step();
    return ALL.filter((name) => shown.find(name)?.visible).join(' ');
  };

  /** Forest and farm chosen, forest and farm finished: what hangs on her arm, what is set down. */
  test.each([
    { flags: [0, 0, 0, 0], level: 2, arm: '', ground: '' },
    { flags: [1, 0, 0, 0], level: 3, arm: 'plums leaves', ground: '' },
    { flags: [0, 1, 0, 1], level: 3, arm: FLOWERS, ground: FLOWERS },
    {
      flags: [1, 1, 1, 1],
      level: 3,
      arm: 'sunflower iris plums tulip daffodil leaves',
      ground: 'sunflower iris plums tulip daffodil',
    },
    // In the forest nothing has been gathered yet, whatever was chosen.
    { flags: [1, 0, 0, 0], level: 4, arm: '', ground: '' },
    { flags: [1, 1, 0, 1], level: 4, arm: FLOWERS, ground: FLOWERS },
  ])('$flags on level $level: "$arm" and "$ground"', ({ flags, level, arm, ground }) => {
    // The flags are given as forest chosen, farm chosen, forest finished, farm finished. For
    // example [0, 1, 0, 1] is a farm both chosen and finished.
    const [forest, farm, forestDone, farmDone] = flags.map(Boolean);
    Object.assign(state, {
      currentLevel: level,
      FOREST_PLAYED: forest,
      FARM_PLAYED: farm,
      FOREST_PLAYED2: forestDone,
      FARM_PLAYED2: farmDone,
    });
    expect(contents('kirelbasketemptycopyhhhh')).toBe(arm);
    expect(contents('kirelbasketemptycopy3')).toBe(ground);
    expect(contents('kirelbasketemptydall')).toBe(ground);
  });
});

describe('clips that move the story on', () => {
  // Puts each label on a frame of its own, counting from 0, and stops on frame 0. The clip
  // therefore stays on its first label until something sends it to another.
  const waiting = (...labels: string[]): SymbolData => ({
    labels: Object.fromEntries(labels.map((label, i) => [label, i])),
    scripts: { 0: stop },
  });

  /** She plays the clip beside Pimbo. Gives every change of what stands on the stage, by tick. */
  function watch(clip: string, next: string, pimbo: string, ...labels: string[]) {
    // Kirro's clip lies only on the label 'start', so it is gone once she is sent to next. Each
    // leaf waits on frame 0 and has 90 frames, more than the 80 ticks watched, so a falling leaf
    // does not come round to 0 again.
    const { to, find } = trial(
      {
        layers: [
          { child: 'kirroThere', name: 'kirro' },
          { child: 'pimboThere', name: pimbo },
          { child: 'leaves', name: 'leavesstep3' },
        ],
      },
      {
        ...symbolsOf(kirro),
        ...talks,
        kirroThere: { ...waiting('start', next), layers: [{ child: clip, on: 'start' }] },
        pimboThere: waiting('start', ...labels),
        leaves: { layers: ['l1', 'l2', 'l3', 'l4'].map((name) => ({ child: 'leaf', name })) },
        leaf: { frames: 90, ...waiting() },
      },
    );
    const seen: string[] = [];
    // These are the values before anything happens, so tick 0 adds no entry unless something has
    // already moved.
    let last: (string | null)[] = ['start', 'start', 'hang'];
    for (let tick = 0; tick < 80; tick++) {
      to(tick);
      // The leaves count as fallen only when all four have left frame 0.
      const fallen = ['l1', 'l2', 'l3', 'l4'].every((l) => find(`leavesstep3.${l}`).frame > 0);
      const now = [find('kirro').label, find(pimbo).label, fallen ? 'fall' : 'hang'];
      now.forEach((what, i) => {
        if (what !== last[i]) seen.push(`${tick} ${what}`);
      });
      last = now;
    }
    return seen;
  }

  // A pass takes 14 ticks: from a count of 0 she goes on at 28, from 1 already at 14. The first
  // run has to leave the count at 0 again, or later clips would begin with a pass too many.
  test('she wags her hand twice, or once when a pass is counted already', () => {
    expect(watch('Kirro_talk_no', 'youAreTooYoung', 'pimbo')).toEqual(['28 youAreTooYoung']);
    expect(state.loopCnt).toBe(0);
    state.loopCnt = 1;
    expect(watch('Kirro_talk_no', 'youAreTooYoung', 'pimbo')).toEqual(['14 youAreTooYoung']);
  });

  test('she asks for the pine tree once, after two looks', () => {
    // Counting the calls shows a cue that is sent again on the second look, which the changes of
    // label would not reveal.
    let asked = 0;
    addCues({ kirroAskForPineTree: [() => asked++] });
    watch('Kirrolookatpine_withbasket', 'normal', 'pimbo');
    expect([asked, state.loopCnt]).toEqual([1, 2]);
  });

  test('Pimbo looks up while she is told of the plums, and then Kirro thinks', () => {
    const seen = watch('Kirro_talk_02', 'thinking', 'pimbo3', 'lookAtKirro2', 'normal');
    expect(seen).toEqual(['7 lookAtKirro2', '65 normal', '74 thinking']);
  });

  test('the leaves fall after one stroke, Pimbo cheers after two', () => {
    const seen = watch('Kirroclineaerow_withbasket', 'normal', 'pimbo2', 'hurray');
    expect(seen).toEqual(['16 fall', '33 hurray']);
  });
});

test('her arms hold together in every frame of every clip', () => {
  const { stage } = nodeStage();
  // Carries a point from a part's own coordinates into those of the clip around it, where the ends
  // of two parts can be compared.
  const joint = (clip: Clip, [x, y]: readonly [number, number]) => apply(clip.matrix(), x, y);
  /** Ends of the parts, in their own points, and how far apart they may be. */
  const JOINTS = [
    { of: 'jhandcopy', end: [4, -9.3], to: 'Kirryhand', socket: [5.45, 18], most: 3.1 },
    { of: 'Kirryhand', end: [-1.45, -18.45], to: 'Kirryarm', socket: [4.73, 11.24], most: 6.5 },
  ] as const;
  const loose: string[] = [];
  for (const name of Object.keys({ ...symbolsOf(kirro), ...symbolsOf(kirroAtHome) })) {
    const clip = stage.build(name);
    if (!clip) continue;
    for (let frame = 0; frame < clip.length; frame++) {
      clip.goTo(frame);
      const parts: Clip[] = [];
      for (const part of clip.children) parts.push(part);
      for (const { of, end, to, socket, most } of JOINTS) {
        // A clip may show two arms, so each end is measured against the nearest socket. If there
        // is no socket at all, Math.min of nothing gives Infinity, and the part is reported as
        // loose.
        const sockets = parts.filter((part) => part.symbol === to).map((p) => joint(p, socket));
        for (const part of parts.filter(({ symbol }) => symbol === of)) {
          const [x, y] = joint(part, end);
          const gap = Math.min(...sockets.map(([sx, sy]) => Math.hypot(sx - x, sy - y)));
          // Gaps are gathered instead of failing at the first, so one run names each loose clip
          // and frame. A gap exactly equal to most still passes.
          if (gap > most) loose.push(`${name}, frame ${frame}: ${of} is ${gap.toFixed(1)} off`);
        }
      }
    }
  }
  expect(loose).toEqual([]);
});
