/*
 * Plays drop rules and cues of the home level on a running scene, then reads what came of them
 * from container labels, part frames, sounds and the next action asked for. `visit` begins the
 * level anew before each test and puts pimbo3 in charge; `give` runs a rule, `follow` steps the
 * scene on, and `worn` reads the clothes afterwards. In the dressing story the rows must keep
 * their order, because each gift adds to what the earlier ones left in the shared state.
 */
import { beforeEach, expect, test } from 'vitest';
import { state } from '../src/controller/state.ts';
import { pimboIs, run } from '../src/controller/steps.ts';
import { cue } from '../src/controller/story.ts';
import { rules as home } from '../src/levels/home/story/index.ts';
import { isHeld, playInto } from '../src/sound/handles.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import { begin, step, the } from './level.ts';

/**
 * Runs just the `does` steps of the first drop rule for the thing. Nothing is dragged, and a
 * rule's `before` steps are left out.
 */
const give = (thing: string) => run(home.drops.find((drop) => drop.thing === thing)?.does);

function visit(isReturn = false): void {
  begin({ AGAIN_IN_LEVEL1: isReturn });
  step();
  // Kirro doesn't begin.
  state.canShow = false;
  pimboIs('pimbo3')();
  the('pimbo3').goTo('normal');
  step();
}

/** The labels that a container goes through, with the ticks that each one lasts. */
function follow(container: string, ticks: number): string[] {
  const seen: string[] = [];
  let [label, since] = [the(container).label, 0];
  for (let tick = 1; tick <= ticks; tick++) {
    step();
    const now = the(container).label;
    if (now === label) continue;
    // For the camera, wearCamera gives way at tick 35 and laugh2 at tick 114, which is noted as
    // 114 - 35 = 79. The story's 118 ticks are enough to see that second change.
    seen.push(`${label} ${tick - since}`);
    [label, since] = [now, tick];
  }
  // The last label goes without a number, since watching stops before it ends.
  return [...seen, `${label}`];
}

/** Frames of body, sleeve, head, foot and leg in whatever she does on the floor. */
function worn(): string {
  const frames: (number | undefined)[] = [];
  for (const clip of the('pimbo3').children) {
    // Children without a cloth part are passed over. A dressed clip with some other part missing
    // leaves a gap in the text, because `join` writes undefined as nothing.
    if (!clip.find('cloth')) continue;
    for (const part of ['cloth', 'a1', 'head', 'p1', 'l1']) frames.push(clip.find(part)?.frame);
  }
  return frames.join(' ');
}

beforeEach(() => visit());

test('each thing that she is given dresses her, and when she has had her fun she asks on', () => {
  const story = [
    ['Dshirt', ['normal555'], '1 1 10 0 0', 'fr_pant'],
    ['Dpant', ['kiss 47', 'normal'], '1 1 10 0 1', 'fr_comb'],
    ['Dcomb', ['comb 88', 'normal'], '1 1 12 0 1', 'fr_hairClip'],
    ['DhairClip', ['clap10 80', 'normal'], '1 1 13 0 1', 'fr_camera'],
    ['Dcamera', ['wearCamera 35', 'laugh2 79', 'normal'], '2 1 13 0 1', 'fr_socks'],
    ['Dsocks', ['normal555'], '2 1 13 1 1', 'fr_shoes'],
    // Two jumps, and it is Kirro who asks next.
    ['Dshoes1', ['jump 65', 'normal'], '2 1 13 2 1', 'fr_shoes'],
  ] as const;
  expect(worn()).toBe('0 0 10 0 0');
  for (const [thing, does, wears, asks] of story) {
    give(thing);
    expect([follow('pimbo3', 118), worn(), state.nextActionH], thing).toEqual([does, wears, asks]);
  }
  expect(state.nextActionA).toBe('fr_pimbo');
});

test('with bag and basket she waves twice, cheers once, and both laugh', () => {
  visit(true);
  give('Dbag2');
  expect(follow('pimbo3', 5)).toEqual(['normal555']);
  expect(worn()).toBe('5 1 13 2 1');
  // The log comes in after the bag has been given, so it hears the basket alone.
  const log = new SoundLog();
  useSoundBackend(log);
  give('Dbasket2');
  expect(follow('pimbo3', 70)).toEqual(['hurray 57', 'endLaugh']);
  const heard = log.lines.filter(({ what }) => what === 'play').map(({ id }) => id);
  expect(heard).toEqual(['hurraySound', 'laughSound', 'kirroLaughSound']);
});

test('she comes out of the bath, shuts the door and asks to be taken to Kirro', () => {
  pimboIs('pimbo1')();
  cue('pimboComeFromBathroom');
  expect([the('door1').frame, the('pimbo1').label]).toEqual([1, 'come']);
  expect(follow('pimbo1', 125)).toEqual(['come 17', 'gotReady 100', 'normal']);
  expect([the('door1').frame, state.nextActionH]).toEqual([0, 'fr_kirro']);
});

test.each([
  ['pimbo1', 'watch', ['watchSND']],
  ['pimbo2', 'sobbing', ['sobbingSND']],
  ['pimbo3', 'laugh2', ['laughSND']],
  ['pimbo3', 'clap', ['clapSND']],
  // What she mumbled is over as soon as she does something else.
  ['pimbo3', 'kiss', []],
] as const)('%s on "%s" keeps only its own sound', (container, label, kept) => {
  const loops = ['watchSND', 'sobbingSND', 'laughSND', 'clapSND', 'talkSND'] as const;
  // Each handle is filled beforehand, so one that is empty afterwards was let go by the change of
  // label.
  for (const handle of loops) playInto(handle, 'talkSound', true);
  the(container).goTo(label);
  expect(loops.filter(isHeld)).toEqual(kept);
});
