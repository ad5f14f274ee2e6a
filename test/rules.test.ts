import { describe, expect, test, vi } from 'vitest';
import { reach, type Who } from '../src/controller/reach.ts';
import { type LevelRules, type Moment, targetOf } from '../src/controller/rules.ts';
import { state } from '../src/controller/state.ts';
import { hand, run, type Step, type Steps, send } from '../src/controller/steps.ts';
import { visitOf } from '../src/controller/story.ts';
import { levels } from '../src/levels/index.ts';
import type { Clip } from '../src/stage/clip.ts';
import { arriveAt } from '../tools/play/in-node.ts';
import { type Visit, visits } from '../tools/play/walk.ts';
import { stage } from './level.ts';

/**
 * The story knows a level by the names of its parts alone. Here every row is tried, also those that
 * play seldom or never reaches.
 */

const warn = vi.spyOn(stage, 'warn').mockImplementation(() => {});
// Thousands of scenes are put up here, and none is drawn.
vi.spyOn(stage, 'prepareFor').mockImplementation(() => {});

const WHO: readonly Who[] = ['H', 'A', 'M'];

/** What a row waits for can come about: the bubble has a picture for it, the hand such a frame. */
const comesAbout = ({ who = 'H', asks = [], hand: frame }: Moment): Step[] => [
  ...[asks].flat().map((action) => send(`bubble${who}.hint`, action)),
  ...(frame === undefined ? [] : [hand(frame)]),
];

const exists =
  (path: string): Step =>
  () =>
    reach(path);

/** What is asked for in a bubble has its picture. */
const pictured: Step = () => {
  for (const who of WHO) {
    if (state[`showBubble${who}`]) send(`bubble${who}.hint`, state[`nextAction${who}`])();
  }
};

function rowsOf(rules: LevelRules): [row: string, steps: Steps][] {
  const { hints, carried, picks, drops, happyEnds, cues } = rules;
  type Row = [string, Steps];
  return [
    ['first action', [() => run(visitOf(rules)?.firstAction)]],
    ...hints.map((row): Row => [`hint ${row.asks}`, [...comesAbout(row), ...row.does]]),
    ...carried.map(
      (row): Row => [
        `carried ${row.thing}`,
        [...comesAbout(row), ...[row.thing].flat().map(exists), ...row.does],
      ],
    ),
    ...picks.map(
      ({ name, take, before = [], does = [], ...row }): Row => [
        `pick ${name}`,
        [
          ...comesAbout(row),
          ...before,
          ...(typeof take === 'string' ? [exists(take)] : []),
          ...does,
        ],
      ],
    ),
    ...drops.map(
      (row): Row => [
        `drop ${row.thing} on ${targetOf(row)}`,
        [
          ...comesAbout(row),
          ...[row.thing, targetOf(row)].flat().map(exists),
          ...(row.before ?? []),
          ...row.does,
        ],
      ],
    ),
    ...happyEnds.map(
      ({ container, label, does }): Row => [
        `end of the spell ${label}`,
        [...[container].flat().map((name) => send(name, label)), ...does],
      ],
    ),
    ...Object.entries(cues).map(([name, steps]): Row => [`cue ${name}`, steps]),
  ];
}

const containers = (child: string): Clip[] => {
  const scene = state.currentStep as Clip;
  const names = [...scene.timeline.trackNamed.keys()];
  return names
    .filter((name) => new RegExp(`^${child}\\d$`).test(name))
    .map((name) => scene.find(name) as Clip);
};

/** The wrong names that the steps run into: on each visit, with each container of the children. */
function* tries(own: readonly Visit[], steps: Steps): Generator<string[]> {
  for (const visit of own) {
    for (let i = 0, most = 1; i < most; i++) {
      warn.mockClear();
      arriveAt(visit);
      stage.step();
      const [pimbos, kirros] = [containers('pimbo'), containers('kirro')];
      most = Math.max(pimbos.length, kirros.length);
      state.currentBaby = pimbos[i % pimbos.length] ?? null;
      state.currentKirro = kirros[i % kirros.length] ?? null;
      run([...steps, pictured]);
      // Whichever container she acts in; and a name that play has yet to choose is no wrong one.
      yield warn.mock.calls
        .map(([text]) => text.replace(/(pimbo|kirro)\d(\S*) \(\w+\)/, '$1$2'))
        .filter((text) => !text.endsWith('""'));
    }
  }
}

/** A row is for one visit and one container: what it finds on any try is there. */
function wrongNames(own: readonly Visit[], steps: Steps): string[] {
  let wrong: string[] | undefined;
  for (const heard of tries(own, steps)) {
    wrong = wrong?.filter((text) => heard.includes(text)) ?? heard;
    if (wrong.length === 0) break;
  }
  return wrong ?? [];
}

describe.each(levels)('$folder', (level) => {
  const own = visits.filter((visit) => visit.level === level);

  test('each row finds what it reaches for', () => {
    const found = rowsOf(level.rules).flatMap(([row, steps]) =>
      wrongNames(own, steps).map((text) => `${row}: ${text}`),
    );
    expect(found).toEqual([]);
  });

  test('each name that is pressed belongs to an instance', () => {
    arriveAt(own[0] as Visit);
    const members = (clip: Clip): string[] =>
      [...clip.timeline.trackNamed.keys()].flatMap((name) => {
        const child = clip.seek(name);
        return [name, ...(child ? members(child) : [])];
      });
    const known = new Set(members(state.currentStep as Clip));
    const pressed = level.rules.picks.flatMap(({ name }) => name);
    expect(pressed.filter((name) => !known.has(name))).toEqual([]);
  });
});
