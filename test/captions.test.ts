import { readFileSync } from 'node:fs';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { captions } from '../src/captions/index.ts';
import { lettering } from '../src/captions/lettering.ts';
import * as words from '../src/captions/words.ts';
import { content } from '../src/content.ts';
import { state } from '../src/controller/state.ts';
import { symbolsOf } from '../src/library/library.ts';
import { SoundLog } from '../src/sound/log.ts';
import type { Clip } from '../src/stage/clip.ts';
import { extentOf } from '../src/stage/extent.ts';
import { VALUES } from '../src/stage/keys.ts';
import { pathOf } from '../src/stage/outline.ts';
import type { Drawing, Layer } from '../src/stage/symbol.ts';
import { timelineOf } from '../src/stage/timeline.ts';
import { valueOn } from '../src/stage/track.ts';
import { nodeStage } from '../tools/node-stage.ts';
import { reader } from '../tools/play/reader.ts';
import type { Game } from '../tools/play/senses.ts';
import { trial } from './stage/fixture.ts';

// --- the words ----------------------------------------------------------------------------------

const SHEETS: Readonly<Record<string, Readonly<Record<number, string>>>> = {
  text_pembo_ok: words.pimboHome,
  text_pembo_2ndlevel: words.pimboWalk,
  text_pembo_okcopy: words.names,
  text_pembo_objname: words.names,
  texb_teacher: words.kirroHome,
  texb_2ndlevel: words.kirroWalk,
  texb_2ndlevelcopy: { 25: words.butterflyStory },
  texb_3rdlevel: words.farmer,
};

/** Bubble and words of a frame. */
const lineOf = (sheet: string, frame: number) =>
  symbolsOf(captions)[sheet]?.layers?.filter((layer) => layer.on === frame) as [Layer, Layer];

test('the bubbles say what the voices say', () => {
  const plain = (text = '') => text.toLowerCase().replace(/[^a-z]/g, '');
  const differ = readFileSync('audio/script.tsv', 'utf8')
    .split('\n')
    .map((row) => row.split('\t'))
    .flatMap(([id, kind, , said, , , caption = '']) => {
      const [sheet = '', frame] = caption.split(' ');
      const read = SHEETS[sheet]?.[Number(frame)];
      return kind === 'voice' && read && plain(read) !== plain(said)
        ? [`${id}: ${said} / ${read}`]
        : [];
    });
  expect(differ).toEqual([]);
});

test('every line has all its letters and keeps clear of the rim of its bubble', () => {
  const faults: string[] = [];
  for (const [sheet, lines] of Object.entries(SHEETS)) {
    for (const [frame, text] of Object.entries(lines)) {
      const [bubble, written] = lineOf(sheet, Number(frame));
      const outline = (written.child as Drawing).outlines[0] as Drawing['outlines'][0];
      const letters = text.replace(/[ /]/g, '').length;
      if (outline.path.match(/M/g)?.length !== letters)
        faults.push(`${sheet} ${frame} has letters that art/tool/glyphs.ts lacks: ${text}`);
      const [left, top, right, bottom] = (
        pathOf(outline) as unknown as { getBounds(): [number, number, number, number] }
      ).getBounds();
      const [scaleX, scaleY] = bubble.scale as [number, number];
      const [width, height] = bubble.child === 'textbox' ? [191.3, 96.8] : [561, 232];
      const size = written.scale as number;
      const across = ((right - left) * size) / (width * scaleX);
      const down = ((bottom - top) * size) / (height * scaleY);
      if (across > 0.91 || down > 0.62) {
        const filled = `${across.toFixed(2)} x ${down.toFixed(2)}`;
        faults.push(
          `${sheet} ${frame} fills ${filled} of its bubble; enlarge that, or shorten: ${text}`,
        );
      }
    }
  }
  expect(faults).toEqual([]);
});

test.each([
  ['I ♥ ♪!', 12_000, ['art/tool/glyphs.ts lacks "♥♪" for "I ♥ ♪!"']],
  ['What do they wish for? / Oh!', 12_000, []],
  ['What do they wish for? / Oh!', 9000, ['"What do they wish for?" runs its words together']],
  ['Oh my! / What do they wish for?', 9000, ['"What do they wish for?" runs its words together']],
])('what cannot be lettered is told: %s', (words, width, faults) => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => told.mockRestore());
  const { child } = lettering(words, { size: 500, width });
  extentOf(child as Drawing);
  expect(told.mock.calls.flat()).toEqual(faults.map((fault) => expect.stringContaining(fault)));
});

test.each([
  ['fit', 400, 1, undefined],
  ['run off the stage', 60, 1, 'off the stage'],
  ['run out of their bubble', 400, 0.8, 'out of their bubble'],
])('the automatic player reads whether words %s', (_, x, narrower, fault) => {
  const caption = nodeStage().stage.addScene('texb_teacher');
  caption.goTo(2);
  Object.assign(caption, { x, y: 240 });
  (caption.children[0] as Clip).scaleX *= narrower;
  const game = { lib: content, sounds: new SoundLog() } as unknown as Game;
  const read = reader(game, { 'texb_teacher 2': ['nobody'] });
  const told = Array.from({ length: 20 }, () => read(caption)).at(-1);
  expect(told).toEqual(
    fault && expect.stringContaining(`the words of texb_teacher 2 run ${fault}`),
  );
});

// --- the way to the stage -----------------------------------------------------------------------

/** No step of the game leads there, and the line would stand in a mirror. */
const NEVER_SHOWN = new Set([
  ...['Level9', 'Level9/zoomed'].flatMap((view) =>
    ['1/dontScared', '2/talk', '2/lookAtRight', '3/dontScared', '4/talk'].map(
      (at) => `${view}/kirro${at}`,
    ),
  ),
  'Level10/pimbo1/imGoing',
  'Level10/pimbo1/ok',
]);

const isSheet = (name: string) => /^(text_pembo|texb)_/.test(name);
const speaking = new Map<string, boolean>();

/** Whether a caption can show anywhere in the symbol. */
function speaks(name: string): boolean {
  let known = speaking.get(name);
  if (known === undefined) {
    speaking.set(name, false);
    const layers = content.symbol(name)?.layers ?? [];
    known = isSheet(name) || layers.some(({ child }) => typeof child === 'string' && speaks(child));
    speaking.set(name, known);
  }
  return known;
}

interface Shown {
  path: string;
  /** How often the words are turned over on their way to the stage: left to right, top to bottom. */
  across: number;
  down: number;
}

const turned = (skew: number) => (Math.cos((skew * Math.PI) / 180) < 0 ? 1 : 0);

/** Every caption that can be seen in a symbol, on all its frames or on one. */
function* shownIn(name: string, only: number | undefined, above: Shown): Generator<Shown> {
  const { length, tracks, labelOn } = timelineOf(content.symbol(name) ?? {});
  for (let frame = only ?? 0; frame <= (only ?? length - 1); frame++) {
    const place = labelOn[frame] ? `${above.path}/${labelOn[frame]}` : above.path;
    for (const track of NEVER_SHOWN.has(place) ? [] : tracks) {
      const key = track.keyOn[frame] ?? -1;
      const { child, name: instance } = track.layer;
      if (key < 0 || (typeof child === 'string' && !speaks(child))) continue;
      const here: Shown = {
        path: instance ? `${place}/${instance}` : place,
        across: above.across + turned(valueOn(track, key, frame, VALUES.indexOf('skewY'))),
        down: above.down + turned(valueOn(track, key, frame, VALUES.indexOf('skewX'))),
      };
      if (typeof child !== 'string') {
        if (isSheet(name)) yield here;
      } else yield* shownIn(child, track.mode[key] === 'held' ? track.start[key] : undefined, here);
    }
  }
}

test('every caption that play reaches reads from left to right', () => {
  const levels = content.names.filter((name) => /^Level\d+$/.test(name));
  const shown = levels.flatMap((path) => [
    ...shownIn(path, undefined, { path, across: 0, down: 0 }),
  ]);
  expect(shown.length).toBeGreaterThan(0);
  const wrong = shown.filter(({ across, down }) => across % 2 || down % 2).map(({ path }) => path);
  expect([...new Set(wrong)]).toEqual([]);
});

// --- poppers ------------------------------------------------------------------------------------

const symbols = { ...symbolsOf(captions), textbox: { frames: 1 } };

describe('a popper', () => {
  const stand = (popper: string) => {
    const t = trial({ frames: 2, layers: [{ child: popper, name: 'popper', on: 0 }] }, symbols);
    t.scene.stop();
    const popped = t.find('popper');
    const sheet = () => {
      let found: Clip | undefined;
      for (const child of popped.children) {
        found = child;
      }
      return found;
    };
    return { t, popped, sheet };
  };

  test('waits, grows, stays, shrinks and stops, and begins anew with its container', () => {
    const { t, popped, sheet } = stand('pembo_text__imgoing');
    const alphas = [9, 10, 11, 15, 75, 77, 79, 120].map((tick) => {
      t.to(tick);
      return sheet()?.alpha;
    });
    expect(alphas).toEqual([undefined, 0, 0.2, 1, 1, 0.5, 0, 0]);
    expect(popped.frame).toBe(79);
    t.scene.goTo(1);
    t.to(125);
    t.scene.goTo(0);
    t.to(126);
    expect([popped.frame, sheet()]).toEqual([0, undefined]);
  });

  test('says a second line in the open bubble', () => {
    const { t, sheet } = stand('pembo_text__2ndlevel_05copy2');
    const lines = [70, 71, 146].map((tick) => {
      t.to(tick);
      return [sheet()?.frame, sheet()?.scaleX === 1];
    });
    expect(lines).toEqual([
      [4, true],
      [43, true],
      [43, false],
    ]);
  });

  test('names what has just been put on the checklist, from its first picture on', () => {
    const { t, popped, sheet } = stand('pembo_text_asObjectname');
    state._objName = 'Dobj7';
    t.to(0);
    expect(sheet()?.label).toBe('Dobj7');
    t.to(20);
    // What the next naming does.
    sheet()?.goTo('Dobj2');
    popped.playFrom(0);
    t.to(26);
    expect([sheet()?.label, sheet()?.alpha]).toEqual(['Dobj2', 1]);
  });
});
