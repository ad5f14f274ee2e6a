import { beforeEach, expect, test } from 'vitest';
import { kirro } from '../src/characters/kirro/index.ts';
import { state } from '../src/controller/state.ts';
import { run } from '../src/controller/steps.ts';
import { addCues } from '../src/controller/story.ts';
import { kirroAtHome } from '../src/levels/home/kirro/index.ts';
import { rules as home } from '../src/levels/home/story/index.ts';
import { symbolsOf } from '../src/library/library.ts';
import { isHeld, playInto } from '../src/sound/handles.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip } from '../src/stage/clip.ts';
import { apply, type Matrix, multiply } from '../src/stage/matrix.ts';
import { begin, stage, step, the } from './level.ts';
import { stop, trial } from './stage/fixture.ts';

const drop = (thing: string, action: string) =>
  run(home.drops.find((each) => each.thing === thing && each.asks === action)?.does);

beforeEach(() => {
  begin();
  step();
});

test('the writing fades in after two lines, and Pimbo comes out of the bath after four, once', () => {
  let tick = 0;
  const log = new SoundLog(() => tick);
  useSoundBackend(log);

  /** What her sheet shows from the tick in which she begins to write, by tick and frame. */
  function write(): string[] {
    step(20);
    expect([the('kirro1').label, the('kirro1.kirro').frame]).toEqual(['writing', 0]);
    const seen: string[] = [];
    let last = -1;
    for (tick = 0; tick < 300; tick++) {
      if (tick > 0) step();
      const { frame } = the('kirro1.kirro.table.paper.alphaMC');
      if (frame !== last) seen.push(`${tick}: ${frame}`);
      last = frame;
    }
    return seen;
  }
  const fading = Array.from({ length: 9 }, (_, i) => `${57 + i}: ${1 + i}`);
  const baths = () => log.lines.filter(({ id }) => id === 'doorOpen').map(({ at }) => at);

  // Left over from a walk.
  state.loopCntA = 7;
  drop('Dpen', 'fr_pen');
  expect(write()).toEqual(['0: 0', ...fading]);
  expect(baths()).toEqual([115]);

  the('kirro1').goTo('normal');
  drop('Dpen', 'fr_pen2');
  expect(write()).toEqual(['0: 9', ...fading]);
  expect(baths()).toEqual([115]);
});

/** Everything that a clip shows, down to its pictures, with the way to the stage. */
function* shown(clip: Clip, m: Matrix = clip.matrix()): Generator<[symbol: string, m: Matrix]> {
  yield [clip.symbol, m];
  const children: Clip[] = [];
  for (const child of clip.children) children.push(child);
  for (const child of children) yield* shown(child, multiply(m, child.matrix()));
}

/** How far the farther of two points of `of` lies from where `to` has it. */
const distance = (of: Matrix, to: Matrix) =>
  Math.max(
    ...[0, 60].map((v) => {
      const [[x, y], [toX, toY]] = [apply(of, v, v), apply(to, v, v)];
      return Math.hypot(x - toX, y - toY);
    }),
  );

/** How far each of these pictures or parts in `clip` lies from the next such in `other`. */
function gaps(clip: Clip, others: readonly Clip[], parts: readonly string[]): string[] {
  const places = others.flatMap((other) => [...shown(other)]);
  return [...shown(clip)]
    .filter(([symbol]) => parts.includes(symbol))
    .map(([symbol, m]) => {
      const there = places.filter(([same]) => same === symbol).map(([, to]) => distance(m, to));
      return `${symbol} ${Math.round(Math.min(...there))}`;
    });
}

test('the table that she draws takes the place of the one in the room', () => {
  const room = ['table', 'paper2', 'sponge'].map(the);
  for (const label of ['goingToWrite', 'writing', 'givePaper', 'give a paper']) {
    the('kirro1').goTo(label);
    const things = gaps(the('kirro1'), room, ['table_001', 'paperwrite_001', 'tfanglespang']);
    const sponge = label === 'givePaper' ? ['tfanglespang 0'] : [];
    const sheets = ['paperwrite_001 0', 'paperwrite_001 0'];
    expect(things, label).toEqual(['table_001 0', ...sponge, ...sheets]);
  }
});

test.each([
  ['Kirronormal', 'Kirro_going_write'],
  ['Kirro_going_write', 'Kirro_write_paper_'],
  ['Kirro_write_paper_', 'Kirro_givepaper_pimbo'],
  ['Kirro_givepaper_pimbo', 'Kirro_paper_normal_'],
  ['KirroD2', 'KirrolookatpimbowithpaperlookAtpimbo'],
  ['Kirrotalkletscheckout', 'KirrolookatpimbowithpaperlookAtfront'],
  ['Kirrocamwear', 'Kirronormalwithcam_withcone'],
])('%s ends where %s begins', (before, after) => {
  const [last, first] = [before, after].map((name) => stage.build(name)) as [Clip, Clip];
  last.goTo(last.length - 1);
  const parts = ['Kirryface_01', 'Kirrybackhair', 'Kirryarm', 'Kirryhand', 'jhandcopy', '_62a'];
  expect(gaps(first, [last], parts).filter((gap) => Number(gap.split(' ')[1]) > 2)).toEqual([]);
});

test.each([
  ['givePaper', ['35 packTheThingsSound', '144 pimboAskForPaper']],
  [
    'haveMade',
    ['7 pimbo3 lookAtKirro', '13 iHavePreparedSound', '89 pimbo3 whatWe', '89 kirro2 lookAtPimbo3'],
  ],
  [
    'letsCheckout',
    ['13 letsGo2Sound', '74 pimbo3 normal', '74 kirro2 lookAtFront', '103 showNatureCheckList'],
  ],
  ['wearCamera', ['33 pimboAskForBag']],
])('"%s" moves the story on', (label, story) => {
  const seen: string[] = [];
  const labels = ['start', 'lookAtKirro', 'whatWe', 'normal'];
  const pimbo = {
    labels: Object.fromEntries(labels.map((name, i) => [name, i])),
    scripts: { 0: stop },
  };
  const play = trial(
    {
      layers: [
        { child: 'Kirroneartableall_new', name: 'kirro2' },
        { child: 'pimbo', name: 'pimbo3' },
      ],
    },
    { ...symbolsOf(kirro), ...symbolsOf(kirroAtHome), pimbo },
  );
  const note = (what: string) => seen.push(`${play.now} ${what}`);
  // Nobody plays this level: the cues are only heard.
  state.currentLevel = 0;
  const cues = ['pimboAskForPaper', 'showNatureCheckList', 'pimboAskForBag'];
  addCues(Object.fromEntries(cues.map((cue) => [cue, [() => note(cue)]])));
  const log = new SoundLog();
  useSoundBackend(log);
  let last = ['start', label];
  play.find('kirro2').goTo(label);
  while (play.now < 150 && seen.length < story.length) {
    play.to(play.now + 1);
    for (const { id } of log.lines.splice(0)) note(id);
    const now = [play.find('pimbo3').label ?? '', play.find('kirro2').label ?? ''];
    now.forEach((what, i) => {
      if (what !== last[i]) note(`${['pimbo3', 'kirro2'][i]} ${what}`);
    });
    last = now;
  }
  expect(seen).toEqual(story);
});

test.each([
  ['tense', ['kirroTenseSND']],
  ['sobbing', ['kirroSobbingSND']],
  ['wearCamera', []],
] as const)('on "%s" she keeps only its own sound', (label, kept) => {
  const sounds = ['kirroTenseSND', 'kirroSobbingSND'] as const;
  for (const handle of sounds) playInto(handle, 'kirroTenseSound');
  the('kirro1').goTo(label);
  expect(sounds.filter(isHeld)).toEqual(kept);
});
