/*
 * Puts the clips of one character into small trial scenes and checks what she wears, which sounds,
 * labels and cues she sets off at which tick, which head she gets, and whether her drawn parts
 * meet. Clothes, counters and heads are driven by the one shared `state`, which is reset before
 * each test but not between two scenes of the same test. `trial` builds a scene from symbol data,
 * `to` brings it to a tick and `find` reaches a clip in it. `watch` builds on these to turn a
 * whole clip into a list of timed events.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test } from 'vitest';
import { HALF, OPEN } from '../src/characters/kirro/eyes.ts';
import {
  LEFT_FOREARM,
  LEFT_HAND,
  RIGHT_FOREARM,
  RIGHT_HAND,
} from '../src/characters/pimbo/front/places.ts';
import { pimbo } from '../src/characters/pimbo/index.ts';
import { LEFT } from '../src/characters/pimbo/openings.ts';
import { resetGame, state } from '../src/controller/state.ts';
import { addCues } from '../src/controller/story.ts';
import { pimboAtHome } from '../src/levels/home/pimbo/index.ts';
import { symbolsOf } from '../src/library/library.ts';
import { inside } from '../src/library/places.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';
import type { Clip } from '../src/stage/clip.ts';
import { apply } from '../src/stage/matrix.ts';
import type { Pose, SymbolData } from '../src/stage/symbol.ts';
import { trial } from './stage/fixture.ts';

beforeEach(resetGame);

// --- what she wears -------------------------------------------------------------------------------

const PARTS = {
  cloth: 'c_body',
  a1: 'gr_towel_arm_l',
  b1: 'Lhandbaby',
  head: 'Babyface1copy3',
  p2: 'B_leg3_1',
  l2: 'legfull01',
};

/** Her story at home: the flags that are set, and the frames of body, arms, hands, head, feet, legs. */
test.each([
  ['BATHROBE WETHAIR', [0, 0, 0, 10, 0, 0]],
  ['SHIRT WETHAIR', [1, 1, 1, 10, 0, 0]],
  ['SHIRT PANT WETHAIR COMB', [1, 1, 1, 10, 0, 1]],
  ['SHIRT PANT COMB', [1, 1, 1, 12, 0, 1]],
  ['CCAMERA PANT HAIRCLIP', [2, 1, 1, 13, 0, 1]],
  ['CCAMERA PANT HAIRCLIP SOCKS SHOES', [2, 1, 1, 13, 1, 1]],
  ['SHIRT CCAMERA PANT HAIRCLIP SHOES', [2, 1, 1, 13, 2, 1]],
  ['BAG PANT HAIRCLIP SHOES', [5, 1, 1, 13, 2, 1]],
])('%s', (flags, frames) => {
  // Only the bathrobe and the wet hair are put out here; other flags are merely added. A change to
  // fewer clothes therefore needs `resetGame` first, or the earlier ones stay on.
  const wear = (worn: string) => {
    for (const flag of ['BATHROBE', 'WETHAIR']) Object.assign(state, { [flag]: false });
    for (const flag of worn.split(' ')) Object.assign(state, { [flag]: true });
  };
  const names = Object.keys(PARTS);
  const placed = names.map((name) => ({ child: PARTS[name as 'head'], name }));
  const { to, find } = trial(
    {
      layers: [
        { child: 'Baby_normal', name: 'her' },
        { child: 'alone', name: 'alone' },
      ],
    },
    { ...symbolsOf(pimbo), alone: { layers: placed } },
  );
  // She stands in her shirt already, with socks on, and changes before her next breath.
  wear('SHIRT SOCKS');
  to(10);
  // The outfit changes while the clip is already running, so frames that were picked once at the
  // start and then kept would fail here.
  resetGame();
  wear(flags);
  to(25);
  expect(names.map((name) => find(`her.${name}`).frame)).toEqual(frames);

  // Clips that only place the parts show the same.
  const first = trial({ layers: placed }, symbolsOf(pimbo));
  // Tick 0 is enough: a part must have its frame as soon as it is first shown, without waiting for
  // a later change.
  first.to(0);
  expect(names.map((name) => first.find(name).frame)).toEqual(frames);
});

// --- what follows from what she does --------------------------------------------------------------

const CUES = ['kirroAskToGo', 'kirroAskToClick', 'bothAskForPlumTree'];

interface Scene {
  /** Labels of her container besides that of the clip. */
  labels?: string[];
  /**
   * Laid over the shared state before the clip is built. A field that is left out keeps whatever
   * an earlier scene in the same test gave it.
   */
  state?: Partial<typeof state>;
  /**
   * The last tick to be played, itself included.
   */
  ticks?: number;
}

/** Shows a clip in a container beside her friend. Gives what happens, by tick. */
function watch(clip: string, { labels = [], ticks = 110, ...scene }: Scene = {}): string[] {
  const seen: string[] = [];
  let tick = 0;
  // Reads `tick` at the moment of the event. The loop below must therefore count in this same
  // variable, and what happens during `to(14)` is written down as 14.
  const note = (what: string) => seen.push(`${tick} ${what}`);
  useSoundBackend({
    play: (id, loop) => {
      note(id);
      return new SoundLog().play(id, loop);
    },
    setLevel: () => {},
  });
  addCues(Object.fromEntries(CUES.map((name) => [name, [() => note(name)]])));
  Object.assign(state, scene.state);

  // Builds a container with 'start' on frame 0 and the given names on the frames after it. For
  // lookAtPimbo and userDecide these are frames 1 and 2, and a script on each writes down that the
  // container got there. The clip is placed on 'start'.
  const container = (names: readonly string[], child?: string): SymbolData => ({
    labels: Object.fromEntries(['start', ...names].map((label, i) => [label, i])),
    layers: child ? [{ child, on: 'start' }] : [],
    scripts: Object.fromEntries(
      names.map((name, i) => [i + 1, (it: Clip) => note(`${it.member} ${name}`)]),
    ),
  });
  const { to, find, complaints } = trial(
    {
      layers: [
        { child: 'her', name: 'pimbo' },
        { child: 'friend', name: 'kirro1' },
      ],
    },
    {
      ...symbolsOf(pimbo),
      her: container(labels, clip),
      friend: container(['lookAtPimbo', 'userDecide']),
    },
  );
  // Both containers stand still, so they reach another label only when something sends them there.
  // Left to play, they would run through their frames and note labels that nobody asked for.
  for (const name of ['pimbo', 'kirro1']) find(name).stop();
  for (; tick <= ticks; tick++) to(tick);
  // A script that failed joins the events and so breaks the comparison. Other complaints, such as
  // those about a name that isn't found, are dropped.
  return [...seen, ...complaints.filter((complaint) => complaint.includes('script failed'))];
}

test('she looks at the maple tree three times, and laughs where she can', () => {
  // A look takes 24 ticks: three of them end at tick 72, and with two already counted the next one
  // ends at 24.
  const clip = 'Baby_lookatmapletree_withbasket';
  expect(watch(clip, { labels: ['laugh01'] })).toEqual(['72 laughSound', '72 pimbo laugh01']);
  expect([state.isHappy, state.loopCnt2]).toEqual([true, 0]);
  // A look that was broken off counts for the next one.
  const counted = watch(clip, { labels: ['laugh01'], state: { loopCnt2: 2 } });
  expect(counted).toEqual(['24 laughSound', '24 pimbo laugh01']);

  // The scenes before this one left her happy. Without the label laugh01 there is nowhere to
  // laugh, and she must not become happy either.
  state.isHappy = false;
  expect(watch(clip)).toEqual([]);
  expect(state.isHappy).toBe(false);
});

test('the plum tree is asked for in the forest alone, after two looks', () => {
  const asked = (currentLevel: number) =>
    watch('Baby_normal_withbasketcopy3', { state: { currentLevel } });
  expect(asked(3)).toEqual([]);
  expect(asked(4)).toEqual(['48 bothAskForPlumTree']);
});

test('she speaks at the signpost: her friend turns round, the voice follows, the story goes on', () => {
  expect(watch('Baby_talkl_withbasketwheretogocopy', { labels: ['normal'] })).toEqual([
    '14 kirro1 lookAtPimbo',
    '17 whereToGoSound',
    '62 kirro1 userDecide',
    '62 pimbo normal',
  ]);
  expect(watch('Baby_talkl_withbasketsisLook').at(-1)).toBe('94 kirroAskToGo');
});

test('she cheers on also where no friend can turn round', () => {
  const seen = watch('Baby_hurryanimecopy', { labels: ['thereIsLake'] });
  expect(seen).toEqual(['7 hurraySound', '39 pimbo thereIsLake']);
});

test('three cheers, then she looks at the craft, or stands where there is none', () => {
  const after = (...labels: string[]) => watch('Babystnd34hurryanime', { labels });
  expect(after('normal', 'lookAtCraft')).toEqual(['36 pimbo lookAtCraft']);
  // The reset ran once, before the whole test, so the counter is put back by hand for the second
  // scene.
  state.loopCnt = 0;
  expect(after('normal')).toEqual(['36 pimbo normal']);
});

// --- heads ----------------------------------------------------------------------------------------

/** The head is chosen when it is first shown: by level, and by the container in which she acts. */
test.each([
  { head: 'baby_face_newcopygfgfgfgfg', level: 6, acts: 'pimbo5', frame: 1 },
  { head: 'baby_face_newcopygfgfgfgfg', level: 6, acts: 'pimbo3', frame: 0 },
  { head: 'baby_face_newcopygfgfgfgfg', level: 9, acts: 'pimbo7', frame: 1 },
  { head: 'baby_face_newcopygfgfgfgfg', level: 9, acts: 'pimbo5', frame: 0 },
  { head: 'baby_face_newcopydfdfdfdf', level: 7, acts: 'pimbo1', frame: 1 },
  { head: 'baby_face_newcopydfdfdfdf', level: 8, acts: 'pimbo1', frame: 0 },
])('$head on level $level in $acts: $frame', ({ head, level, acts, frame }) => {
  const containers = ['pimbo1', 'pimbo3', 'pimbo5', 'pimbo7'];
  const { scene, find, to } = trial(
    { layers: containers.map((name) => ({ child: 'container', name })) },
    { ...symbolsOf(pimbo), container: { layers: [{ child: head, name: 'head' }] } },
  );
  // This has to come before tick 0, when the head is chosen. Further down, level and container are
  // changed again to show that the choice stays.
  Object.assign(state, { currentLevel: level, currentStep: scene, currentBaby: find(acts) });
  to(0);
  expect(find(`${acts}.head`).frame).toBe(frame);
  Object.assign(state, { currentLevel: 1, currentBaby: null });
  to(5);
  expect(find(`${acts}.head`).frame).toBe(frame);
});

// --- drawing --------------------------------------------------------------------------------------

test.each([
  ['pimbo-front', Object.values(LEFT)],
  ['kirro-front', [OPEN[0], HALF[0]]],
])('the eyeballs of %s are cut by the openings that the sheet draws', (name, openings) => {
  // The path is relative to the working directory. The outline must stand in the sheet character
  // for character, so even the same shape written with other spacing fails.
  const sheet = readFileSync(`art/${name}.svg`, 'utf8');
  for (const outline of openings) expect(sheet).toContain(`d="${outline}"`);
});

test('her hands stay on their wrists in every frame of every clip', () => {
  // Where both sets have a symbol of the same name, the one from home counts.
  const clips = { ...symbolsOf(pimbo), ...symbolsOf(pimboAtHome) };
  const { stage } = trial({}, clips);
  // Takes a point from the part's own coordinates to those of the clip around it, where hands and
  // forearms can be compared.
  const seen = (part: Clip, [x, y]: readonly [number, number]) => apply(part.matrix(), x, y);
  const inForearm = (forearm: Pose, fingers: Pose) =>
    inside(forearm, { at: fingers.at as [number, number] }).at as [number, number];
  /** From the front: where the fingers begin in either forearm. Their pivot is the wrist. */
  const FRONT = [inForearm(LEFT_FOREARM, LEFT_HAND), inForearm(RIGHT_FOREARM, RIGHT_HAND)];
  /** From the side: the end of the far and of the near forearm, and the wrist of each hand by frame. */
  const SIDE = { 0: [1.8, 13.4], 3: [4.8, 12] } as const;
  const WRISTS: Readonly<Record<number, readonly [number, number]>> = {
    0: [-0.5, -13.5],
    5: [-7.7, -1.9],
    7: [-15.4, -9],
    8: [-10.2, -10.9],
    9: [-5.4, -12.8],
    17: [-14, -19.5],
  };
  const loose: string[] = [];
  for (const name of Object.keys(clips)) {
    const clip = stage.build(name) as Clip;
    for (let frame = 0; frame < clip.length; frame++) {
      clip.goTo(frame);
      const ends: (readonly [number, number])[] = [];
      const wrists: (readonly [number, number])[] = [];
      for (const part of clip.children) {
        // A front arm offers both of its wrists, since a hand isn't matched to a side but to
        // whichever end is nearest.
        if (part.symbol.startsWith('Lhandbaby')) ends.push(...FRONT.map((at) => seen(part, at)));
        // The cast only satisfies the type: SIDE has ends for frames 0 and 3, and on another frame
        // `seen` would have no point to take apart.
        if (part.symbol === 'bhand1') ends.push(seen(part, SIDE[part.frame as 0]));
        if (part.symbol === 'c_finger_3') wrists.push([part.x, part.y]);
        // A frame that isn't listed has its wrist at the origin of the hand.
        if (part.symbol === 'bpaw') wrists.push(seen(part, WRISTS[part.frame] ?? [0, 0]));
      }
      for (const [x, y] of wrists) {
        // A hand 3 across and 4 down from its nearest end is 5.0 off and gets reported. With no
        // forearm in the frame the smallest gap is Infinity, so a hand on its own is reported too.
        const gap = Math.min(...ends.map(([endX, endY]) => Math.hypot(endX - x, endY - y)));
        if (gap > 4.5) loose.push(`${name}, frame ${frame}: a hand is ${gap.toFixed(1)} off`);
      }
    }
  }
  expect(loose).toEqual([]);
});
