import { afterEach, beforeEach, expect, test } from 'vitest';
import { attachDragObject } from '../src/controller/carry.ts';
import { state } from '../src/controller/state.ts';
import { ask, run } from '../src/controller/steps.ts';
import { drops } from '../src/levels/crafts/farm/story/drops.ts';
import { PHOTOS } from '../src/levels/crafts/farm/story/photos.ts';
import { arrive, complaints, step, the } from './level.ts';
import { changes, placesOf } from './seen.ts';

/** What the automatic player cannot see at the farm's craft table. */

beforeEach(() => {
  arrive('crafts/farm');
  step();
  state.canShow = false;
});
afterEach(() => expect(complaints.splice(0)).toEqual([]));

/** The white card of a photo. */
const PRINT = '_228a';
const printsIn = (symbols: RegExp) => placesOf(symbols).filter(([picture]) => picture === PRINT);

test('table and card stay as they are when a child takes over, and when she has done', () => {
  const onTheTable = () => placesOf(/^(table_|cardpaperwithphoto|glueOnCard)/);
  for (const { on, thing, does } of drops) {
    const before = onTheTable();
    run(does);
    if (!on) continue;
    const child = the(thing === 'Dpen' ? 'kirro1' : 'pimbo1');
    const { label } = child;
    expect(changes(before, onTheTable()), `before ${label}`).toEqual([]);
    let last = before;
    for (let i = 0; i < 100 && child.label === label; i++, step()) last = onTheTable();
    expect(changes(last, onTheTable()), `after ${label}`).toEqual([]);
    state.isHappy = false;
  }
});

test.each(PHOTOS)('the $stage goes from hand to hand and onto the card', ({ name, turn }) => {
  the('pimboCardPaper').goTo(turn);
  run(drops.find(({ thing }) => thing === `D${name}`)?.does);
  const film = Array.from({ length: 40 }, () => {
    const seen = { kirro: printsIn(/^kirryestep/), pimbo: printsIn(/^baby_step/) };
    const stuck = printsIn(/^cardpaper/).length;
    step();
    return { ...seen, stuck, all: [...seen.kirro, ...seen.pimbo] };
  });
  // It is never seen twice, and never not at all.
  expect(new Set(film.map(({ all }) => all.length))).toEqual(new Set([turn]));
  const handedOver = film.findIndex(({ kirro }) => kirro.length === 0);
  const sticks = film.findIndex(({ stuck }) => stuck === turn);
  for (const frame of [handedOver, sticks]) {
    expect(changes(film[frame - 1]?.all ?? [], film[frame]?.all ?? []), `${frame}`).toEqual([]);
  }
});

test.each([
  ['H', 'DcardPaper', 1],
  ['A', 'DpimboCardPaper', 2],
] as const)('a bubble of %s that opens over %s on the pointer shows its mat', (who, card, mat) => {
  attachDragObject(the(card), { x: 400, y: 400 });
  ask(who, 'fr_cardPaper')();
  step(20);
  expect(the('hand1').frame).toBe(0);
  step(30);
  expect(the('hand1').frame).toBe(mat);
});

test('a hurray at this table asks for no glue', () => {
  the('pimbo1').goTo('hurray');
  step(30);
  expect([the('pimbo1').label, state.showBubbleA]).toEqual(['normal', false]);
});
