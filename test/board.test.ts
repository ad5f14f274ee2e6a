/*
 * Plays the board with real presses at stage coordinates and reads labels, state and the sound
 * log. On the first visit things go from the drawer into boxes; on the later ones the basket sends
 * finds to the boxes that remember them. `open` starts each visit and sets the tick from which
 * `now` counts, and `until` waits for a state before the next press, because presses that come too
 * early are ignored. After every test the list of complaints must be empty.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { random } from '../audio/dsp/random.ts';
import { callPause, callUnpause } from '../src/controller/level.ts';
import { type State, state } from '../src/controller/state.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import { apply } from '../src/stage/matrix.ts';
import { begin, complaints, stage, step, the, until } from './level.ts';

let began = 0;
let log: SoundLog;

/** Ticks since the board was shown: its first picture is 1. */
const now = () => stage.tick - began;
const labelOf = (path: string) => the(path).label;

const press = (x: number, y: number) => {
  stage.move(x, y);
  stage.press(x, y);
};
/** Slots 1 to 12 of the drawer; boxes 1 to 12. Six and four in a row. */
const pressSlot = (n: number) => press(177 + ((n - 1) % 6) * 86.6, 442);
/**
 * Box 6 lies at 351,256: second column, second row. Slots 7 to 12 share their places with 1 to 6,
 * so a press there means the later six only once the drawer shows them.
 */
const pressBox = (n: number) =>
  press(248 + ((n - 1) % 4) * 103, 166 + Math.floor((n - 1) / 4) * 90);

const NUMBERS = Array.from({ length: 12 }, (_, i) => i + 1);

function open(visit: Partial<State> = {}): void {
  begin({ currentLevel: 10, ...visit });
  began = stage.tick;
}

beforeEach(() => {
  // The log gets `now` as its clock, so its times count from the opening of the board.
  log = new SoundLog(now);
  useSoundBackend(log);
  // The list is shared with the helper module, so it is emptied in place and not replaced.
  complaints.length = 0;
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(complaints).toEqual([]);
});

// --- the first visit ------------------------------------------------------------------------------

const isOpen = () => state.canPick && ['end', 'end2'].includes(labelOf('pannel') ?? '');

test.each(['one', 'two', 'three'])('twelve things find their boxes, in any order (%s)', (seed) => {
  // Both the shuffles and the game draw from the same seeded dice, so a seed that fails can be
  // played again exactly.
  const dice = random(seed);
  vi.spyOn(Math, 'random').mockImplementation(() => dice());
  const shuffled = (numbers: readonly number[]) =>
    numbers
      .map((n) => [dice(), n] as const)
      .sort(([a], [b]) => a - b)
      .map(([, n]) => n);
  const boxes = shuffled(NUMBERS);
  // The drawer brings its things in two loads of six, so slots are shuffled only within each half;
  // slot 7 can't be taken before the first six are gone.
  const slots = [...shuffled(NUMBERS.slice(0, 6)), ...shuffled(NUMBERS.slice(6))];
  const placed: string[] = [];

  open();
  slots.forEach((slot, i) => {
    until(isOpen);
    expect(labelOf('pannel')).toBe(i < 6 ? 'end' : 'end2');
    // What is carried and what lies in a box has the label of the slot with a D in front. It is
    // read before the press, since the slot turns `blank` at once.
    const thing = `D${labelOf(`pannel.pannel2.p${slot}.p`)}`;
    pressSlot(slot);
    expect([state.dragObject?.member, labelOf(`pannel.pannel2.p${slot}.p`)]).toEqual([
      thing,
      'blank',
    ]);
    // The boxes that still glow are exactly the free ones: with three things placed, nine are lit.
    const glowing = NUMBERS.filter((n) => the(`glow${n}`).visible);
    expect(glowing).toEqual(NUMBERS.filter((n) => !boxes.slice(0, i).includes(n)));
    pressBox(boxes[i] as number);
    expect([state.dragObject, labelOf(`co${boxes[i]}`)]).toEqual([null, thing]);
    placed.push(thing);
  });
  // On leaving, each box is remembered by its thing with an A at the end, in the order of the
  // boxes and not in that of placing.
  const shown = NUMBERS.map((n) => `${placed[boxes.indexOf(n)]}A`);
  until(() => state.currentLevel === 1);

  // Each thing once, named by Kirro and by Pimbo in turn, and every third one cheered.
  expect(new Set(placed).size).toBe(12);
  const heard = log.begun.map(({ id }) => id);
  // Sounds such as `kirroLaughSound` also begin with a child's name, so the ending keeps them out
  // of the names.
  const names = heard.filter((id) => /^(pimbo|kirro|kirel)/.test(id) && !id.endsWith('Sound'));
  expect(names.map((id) => id[0]).join('')).toBe('kp'.repeat(6));
  const cheers = heard.filter((id) => id === 'sparkleSound' || id === 'kirroLaughSound');
  // Twelve sparkles, one for each thing, with a laugh after every third, make `sssk` four times.
  expect(cheers.map((id) => id[0]).join('')).toBe('sssk'.repeat(4));
  expect(state.boxLabels).toEqual(shown);
  expect(log.looping).toContain('ingameSound1');
  expect(log.looping).not.toContain('checklistSound');
});

test('a press that does not fit changes nothing, and what is carried stays on the pointer', () => {
  open();
  // On frame 13 the drawer is still on its way, so the press on slot 1 takes nothing.
  until(() => the('pannel').frame === 13);
  pressSlot(1);
  expect(state.dragObject).toBeNull();
  until(isOpen);
  // Nothing is carried yet, so this press must neither fill box 1 nor count; the counter below is
  // 1 after box 6 alone.
  pressBox(1);
  pressSlot(1);
  pressBox(6);
  pressSlot(2);
  expect(state.dragObject).toBeNull();
  until(isOpen);
  // Slot 1 has been emptied, so even an open drawer gives nothing there.
  pressSlot(1);
  expect(state.dragObject).toBeNull();
  pressSlot(2);
  const thing = state.dragObject;
  // The three misses are a box that is full, another slot while one thing is carried, and a bare
  // spot. Thing and counter must stay as they were after each.
  for (const miss of [() => pressBox(6), () => pressSlot(3), () => press(720, 300)]) {
    miss();
    expect([state.dragObject, state.objCntr]).toEqual([thing, 1]);
  }
  pressBox(7);
  expect([state.dragObject, state.objCntr]).toEqual([null, 2]);
});

test('a thing on the drawer shakes while the player waits, until the drawer has none left', () => {
  open();
  until(isOpen);
  const shaken = () => log.lines.filter(({ id }) => id === 'shakeSound').length;
  step(300);
  expect(shaken()).toBe(3);
  // The first 300 ticks bring three shakes. With the list of things to shake emptied, as many
  // ticks again must add none.
  state.shakeArray = [];
  step(300);
  expect(shaken()).toBe(3);
});

test('the bubble names the thing that has just been put down, from its first picture on', () => {
  open();
  until(isOpen);
  for (const [slot, thing] of [
    [1, 'obj7'],
    [2, 'obj1'],
    [3, 'obj2'],
  ] as const) {
    until(isOpen);
    // The slot is forced to a known thing, because what lies there otherwise depends on chance.
    the(`pannel.pannel2.p${slot}.p`).goTo(thing);
    pressSlot(slot);
    pressBox(slot);
    const child = slot === 2 ? 'pimbo1' : 'kirro1';
    // A set gathers the labels of 45 ticks. Had the bubble shown an old name for even one tick,
    // there would be two entries.
    const named = new Set<string | null>();
    for (let ticks = 0; ticks < 45; ticks++) {
      step();
      named.add(labelOf(`${child}.bubble.bubble2`));
    }
    expect([...named]).toEqual([`D${thing}`]);
  }
});

test('Pimbo has no look of waiting here: she sways on as she did, and only sounds like it', () => {
  const swayOf = () => {
    // The -1 stays if the swaying child is gone, and no expected frame equals it, so a change of
    // look fails the test.
    let frame = -1;
    for (const child of the('pimbo1').children) {
      if (child.symbol === 'Baby_normalwithcam') frame = child.frame;
    }
    return frame;
  };
  open();
  until(isOpen);
  state.isWaitingH = false;
  const start = swayOf();
  for (let ticks = 1; ticks <= 130; ticks++) {
    step();
    // The sway has 25 frames. Over 130 ticks it goes round more than five times, and a restart or
    // a pause would break the count.
    expect(swayOf()).toBe((start + ticks) % 25);
  }
  expect(log.lines.filter(({ id }) => id === 'watchSound')).toHaveLength(1);
});

// --- the later visits -----------------------------------------------------------------------------

/** Thing n lies in box 13 - n, and nothing has been found yet. */
const boxes = Object.fromEntries(NUMBERS.map((n) => [`Dobj${n}`, `co${13 - n}`]));
/**
 * The A marks a thing that is not found yet, so box 12 starts as `Dobj1A` and box 1 as `Dobj12A`.
 */
const boxLabels = NUMBERS.map((n) => `Dobj${13 - n}A`);
const shownBoxes = () => NUMBERS.map((n) => labelOf(`co${n}`));

const FOREST = { FIRST_TIME: false, SECOND_TIME: true, second1: true, boxes, boxLabels };
const FARM = { FIRST_TIME: false, THIRD_TIME: true, third1: true, boxes, boxLabels };
const BEACH = { FIRST_TIME: false, FOURTH_TIME: true, fourth1: true, boxes, boxLabels };
const pressBasket = () => press(395, 430);

test.each([
  ['forest', FOREST, [1, 4, 9, 2, 3], 4],
  ['farm', FARM, [5, 6, 7, 8], 6],
  ['beach', BEACH, [10, 11, 12], 9],
] as const)('what the %s gave flies to its boxes, one a second', (_, visit, finds, next) => {
  open(visit);
  step(30);
  pressBasket();
  // The second press comes while the first is at work, and must neither start the flights again
  // nor add any.
  pressBasket();
  const tapped = now();
  const arrivals: [thing: string, tick: number][] = [];
  let before = shownBoxes();
  expect(before).toEqual(boxLabels);
  // Compares the boxes with their last look and notes each change with its tick. It stops as soon
  // as the level changes, before it reads boxes that may be gone.
  until(() => {
    if (state.currentLevel !== 10) return true;
    const shown = shownBoxes();
    shown.forEach((label, i) => {
      if (label && label !== before[i]) arrivals.push([label, now() - tapped]);
    });
    before = shown;
    return false;
  });
  // Finds land in the order listed, 24 ticks apart: in the forest thing 1 after 24, thing 4 after
  // 48 and thing 3 after 120.
  expect(arrivals).toEqual(finds.map((n, i) => [`Dobj${n}`, 24 * (i + 1)]));
  expect(state.currentLevel).toBe(next);
  // Only what was found loses its A. After the forest, box 12 says `Dobj1`, while box 8 still says
  // `Dobj5A`.
  expect(state.boxLabels).toEqual(
    NUMBERS.map((n) => `Dobj${13 - n}${(finds as readonly number[]).includes(13 - n) ? '' : 'A'}`),
  );
});

test('each way out of the basket leads to the middle of its box', () => {
  open();
  const onStage = (path: string, x = 0, y = 0) => {
    let [at, clip] = [[x, y] as [number, number], the(path)];
    // Climbs from the clip to the root and applies each matrix on the way, so points from
    // different parents can be compared on the stage.
    for (; clip !== stage.root; clip = clip.container) at = apply(clip.matrix(), ...at);
    return at;
  };
  expect(onStage('basket', -1.5, -8.5).map(Math.round)).toEqual([401, 418]);
  for (const n of NUMBERS) {
    const flight = the(`basket.co${n}`);
    // Every flight must start at the basket's mouth and end at the origin of its own box, with
    // less than 4 points of error.
    for (const [frame, x, y] of [
      [1, 401.4, 417.9],
      ['end', ...onStage(`co${n}`)],
    ] as const) {
      flight.goTo(frame);
      const [atX, atY] = onStage(`basket.co${n}.obj`);
      expect(Math.hypot(atX - x, atY - y), `co${n} on ${frame}`).toBeLessThan(4);
    }
  }
});

test('a thing that lands while the game is paused shows in its box when play goes on', () => {
  open(FOREST);
  step(30);
  pressBasket();
  step(10);
  callPause();
  step(50);
  const flight = the('basket.co12');
  // During the pause the flight still runs to its end, but the box keeps its old label.
  expect([flight.frame, flight.label, labelOf('co12')]).toEqual([26, 'end', 'Dobj1A']);
  callUnpause();
  step();
  // One tick after the pause the box shows the thing, its flight is back at 0, and the next has
  // begun: thing 4, which belongs in box 13 - 4 = 9.
  expect([flight.frame, labelOf('co12'), the('basket.co9').frame]).toEqual([0, 'Dobj1', 1]);
});

test('the boxes show what they remember before their first picture; a replay takes finds back', () => {
  open();
  step();
  expect(new Set(shownBoxes())).toEqual(new Set(['blank']));
  const found = NUMBERS.map((n) => `Dobj${13 - n}`);
  open({ ...FARM, boxLabels: found });
  step();
  expect(shownBoxes()).toEqual(found);
  // A replay of the farm gives the A back to things 5 to 8 alone. They lie in boxes 8 to 5, so
  // reading by box lists thing 8 first. The flag is cleared once it has done its work.
  open({ ...FARM, boxLabels: found, step3Replay: true });
  step();
  expect(shownBoxes().filter((label) => label?.endsWith('A'))).toEqual([
    'Dobj8A',
    'Dobj7A',
    'Dobj6A',
    'Dobj5A',
  ]);
  expect(state.step3Replay).toBe(false);
});
