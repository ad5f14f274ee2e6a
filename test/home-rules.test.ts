/*
 * Runs the home's rules against the real stage and gathers the names that lead nowhere. A missing
 * part shows up only as a console warning, so the warnings are caught in unknown, which has to be
 * empty at the end of each test. The first test runs the steps themselves; the second only looks
 * up the things, targets and press names.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { home } from '../src/controller/levels/home.ts';
import { reach } from '../src/controller/reach.ts';
import { state } from '../src/controller/state.ts';
import { pimboIs, run, type Step } from '../src/controller/steps.ts';
import type { Clip } from '../src/stage/clip.ts';
import { begin, step } from './level.ts';

/** The story knows the home by the names of its parts alone. */

const unknown: string[] = [];

/** Pimbo stands on the floor, where she does most of what the rules tell her. */
function visit(isReturn = false): void {
  begin({ AGAIN_IN_LEVEL1: isReturn, tickCntr: 9, bagCntr: 4, _nowPick: true });
  step();
  run(home.visits[isReturn ? 1 : 0]?.firstAction);
  pimboIs('pimbo3')();
}

beforeEach(() => {
  unknown.length = 0;
  // Warnings with another beginning are swallowed without a trace.
  vi.spyOn(console, 'warn').mockImplementation((text: string) => {
    if (text.startsWith('level 1 ')) unknown.push(text);
  });
});

test('each step of the home finds what it reaches for', () => {
  const { hints, carried, drops, picks, happyEnds, cues } = home;
  const lists: (readonly Step[] | undefined)[] = [
    ...[...hints, ...carried, ...happyEnds].map(({ does }) => does),
    ...[...drops, ...picks].map(({ before = [], does = [] }) => [...before, ...does]),
    ...Object.values(cues),
  ];
  // The return visit is made once for the sake of its own first action; the lists below run on
  // first visits.
  visit(true);
  for (const list of lists) {
    // A fresh visit for each list, so that what one list hides or moves cannot affect the next.
    visit();
    run(list);
  }
  // The fifth thing that is packed has its own praise.
  visit();
  state.tickCntr = 5;
  run(cues.pimboRandomPositiveExp);
  expect([...new Set(unknown)]).toEqual([]);
});

test('each thing that is carried, each target and each name of a press exists', () => {
  visit();
  const names = new Set<string>();
  // Walks down through the named tracks, taking only the children that find gives at the present
  // frame.
  const collect = (clip: Clip) => {
    names.add(clip.name);
    clip.timeline.trackNamed.forEach((_, member) => {
      const child = clip.find(member);
      if (child) collect(child);
    });
  };
  collect(state.currentStep as Clip);
  for (const { thing, place, on, into } of home.drops) {
    // The result of reach is not used: a bad path is noticed by its warning. Either entry may be a
    // list, hence flat.
    for (const path of [thing, place ?? on ?? into ?? ''].flat()) reach(path);
  }
  for (const { name, take } of home.picks) {
    if (typeof take === 'string') reach(take);
    for (const one of [name].flat()) if (!names.has(one)) unknown.push(`nothing is named ${one}`);
  }
  expect(unknown).toEqual([]);
});
