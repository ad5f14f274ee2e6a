/*
 * Runs the checklist. On the first visit a dropped thing fills a box, a child names it, and the
 * end of her clip cues either a cheer or the next pick; once no box is left the labels are kept
 * and the children go home. On later visits a press on the basket sets a flag, each tick then
 * moves the finds on one by one, and a laugh leads to the next level. The steps share `state`:
 * `boxes` and `boxLabels` carry the player's choices from visit to visit, while `upperArray` and
 * `glowArray` hold what is still empty.
 */
import { draw, randomRange } from '../../../controller/chance.ts';
import { go } from '../../../controller/level.ts';
import { stopBGMusic } from '../../../controller/music.ts';
import { KIRRO, PIMBO, reach } from '../../../controller/reach.ts';
import type { Drop, HappyEnd, LevelRules, Pick, Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  blank,
  disable,
  either,
  every,
  hand,
  hide,
  hold,
  kirro,
  kirroIs,
  loop,
  moveTo,
  named,
  pimbo,
  pimboIs,
  playFrom,
  quiet,
  run,
  type Step,
  send,
  set,
  show,
  sound,
  together,
  when,
  whole,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { type Handle, playInto } from '../../../sound/handles.ts';
import { SOUND_OF } from '../../../sound/ids.ts';
import {
  bothAtEase,
  countAnew,
  kirroLaughs,
  LAUGHS,
  pimboClaps,
  pimboLaughs,
} from '../../shared/story.ts';
import { on } from '../hand.ts';

/**
 * Level 10, the checklist of the walk. First the children put twelve things into boxes, wherever
 * the player likes; after each trip what they found flies to its box.
 */

const twelve = <T>(make: (n: number) => T): T[] =>
  Array.from({ length: 12 }, (_, i) => make(i + 1));

/**
 * A box, its glow and its entry in `boxLabels` share one index, so these lists must keep the same
 * order.
 */
const BOXES = twelve((n) => `co${n}`);
const GLOWS = twelve((n) => `glow${n}`);
const SLOTS = twelve((n) => `p${n}`);
/**
 * This is the path of a tile in the drawer; the picture on it is one step deeper, at `.p`.
 */
const slot = (name: string) => `pannel.pannel2.${name}`;

interface Thing {
  /** The thing on the pointer, the label of its box, and its place in the list. */
  name: string;
  /**
   * Each handle is also the key under which `SOUND_OF` holds the sound to play into it.
   */
  pimboSays: Handle;
  kirroSays: Handle;
}

/**
 * The order is that of the things in `things.ts`, since the position becomes the number: the ninth
 * pair, the plum, belongs to `Dobj9`.
 */
const NAMES: readonly (readonly [pimboSays: Handle, kirroSays: Handle])[] = [
  ['pimboPineConeSND', 'kirroPineConeSND'],
  ['pimboMapleLeaveSND', 'kirroMapleLeaveSND'],
  ['pimboTwigSND', 'kirroTwigSND'],
  ['pimboMapleSeedsSND', 'kirelMapleSeedsSND'],
  ['pimboSunflowerSND', 'kirroSunflowerSND'],
  ['pimboIrisFlowerSND', 'kirroIrisFlowerSND'],
  ['pimboTulipSND', 'kirroTulipSND'],
  ['pimboDaffodilSND', 'kirroDaffodilSND'],
  ['pimboPlumSND', 'kirroPlumSND'],
  ['pimboLotusSND', 'kirroLotusSND'],
  ['pimboPebbleSND', 'kirroPebbleSND'],
  ['pimboShellSND', 'kirroShellSND'],
];

const THINGS = NAMES.map(
  ([pimboSays, kirroSays], i): Thing => ({ name: `Dobj${i + 1}`, pimboSays, kirroSays }),
);

/** What each trip brings, in the order in which it flies to the board. */
const FOREST = ['Dobj1', 'Dobj4', 'Dobj9', 'Dobj2', 'Dobj3'];
/**
 * The three trips bring five, four and three things, which makes twelve with none repeated.
 */
const FARM = ['Dobj5', 'Dobj6', 'Dobj7', 'Dobj8'];
const BEACH = ['Dobj10', 'Dobj11', 'Dobj12'];

/**
 * The player chooses the boxes, so only `state.boxes`, written by `fill`, knows where a thing
 * belongs. The clips in the basket are named after boxes too: with `Dobj1` in `co7`, its flight is
 * `basket.co7`.
 */
const boxOf = (thing: string): string => state.boxes[thing] ?? '';

const faint =
  (things: readonly string[]): Step =>
  () => {
    // A label with `A` added is the faint look, so `Dobj1` becomes `Dobj1A`.
    for (const thing of things) send(boxOf(thing), `${thing}A`)();
  };

/** The boxes show what they showed when the board was left. */
const showCurrent: Step = () => {
  BOXES.forEach((box, i) => {
    // A box without a saved label is left as it is.
    const label = state.boxLabels[i];
    if (label) send(box, label)();
  });
};

/**
 * This has to run before the level is left. By the time they go home `objectsFaint` has changed
 * the labels, so the faint ones are kept, and the plain ones return as the finds arrive.
 */
const keepBoxLabels: Step = () => {
  state.boxLabels = BOXES.map((box) => reach(box)?.label ?? '');
};

/** The pictures lie in the drawer in another order each time. */
const dealPictures: Step = () => {
  // The list is made anew on each call. A tile for which nothing is drawn turns `blank` and can't
  // be picked.
  const left = twelve((n) => `obj${n}`);
  for (const name of SLOTS) send(`${slot(name)}.p`, draw(left) ?? 'blank')();
};

/**
 * Only the first six tiles may shake until `changeArray` brings in the others. The opening line
 * passes the turn along: Pimbo's `kirroNeed` clip ends by sending Kirro `iNeed`, and hers ends
 * with `appearIcons`, which starts the drawer.
 */
const firstVisit: Visit = {
  if: () => state.FIRST_TIME,
  setUp: [
    hide('basket'),
    disable('basket'),
    set({ shakeArray: SLOTS.slice(0, 6) }),
    blank(...BOXES),
    named(...BOXES),
    whole(...BOXES),
  ],
  firstTick: [blank(...BOXES), dealPictures, bothAtEase],
  firstAction: [pimbo('kirroNeed')],
};

/** The children are back from a trip, with its finds in Kirro's basket. */
const backFrom = (
  isNow: () => boolean,
  finds: readonly string[],
  replay: 'step2Replay' | 'step3Replay' | 'step4Replay',
): Visit => ({
  if: isNow,
  setUp: [moveTo('basket', 398.25, 435.15), set({ canGo: false, canGo2: false, canGo3: false })],
  firstTick: [
    showCurrent,
    when(() => state[replay], faint(finds), set({ [replay]: false })),
    kirro('ExpNormalCamera'),
    pimbo('normal'),
    () => {
      // Each find is loaded into the flight that leads to its own box, ready for the press on the
      // basket.
      for (const thing of finds) {
        send(`basket.${boxOf(thing)}`, 1)();
        send(`basket.${boxOf(thing)}.obj`, thing)();
      }
    },
  ],
  firstAction: [hand(on.basket), set({ canPick: true })],
});

/** While a child names what has found its box the others can't be taken, and look so. */
const fadeDrawer =
  (alpha: number): Step =>
  () => {
    const drawer = reach('pannel.pannel2');
    // `fill` fades to 0.55 and `canPickAgain` back to 1, each over 200 ms.
    drawer?.stage.tweens.start(drawer, [{ to: { alpha }, ms: 200 }]);
  };

/** Any thing fits into any empty box. One of the children then names it. */
const fill =
  (box: string): Step =>
  () => {
    const thing = state.dragObject?.member ?? '';
    // Both arrays are cut at this one index. It can't be -1, because the drop is allowed only
    // while `isEmpty` finds the box in the list; a -1 would make `splice` remove the last entry.
    const i = state.upperArray.indexOf(box);
    // Picking stays off until `canPickAgain` turns it on, so the naming is over before another
    // thing is taken.
    state.canPick = false;
    // All the glows are hidden before this box's glow leaves the array, or that one would stay
    // lit.
    run([hide(...state.glowArray), send(box, thing), sound('sparkleSound', 'sparkleSND')]);
    state.boxes[thing] = box;
    // With `co3` filled first, index 2 goes from both arrays, and `co4` with `glow4` moves up to
    // that index.
    state.upperArray.splice(i, 1);
    state.glowArray.splice(i, 1);
    state._objName = thing;
    // The name and the count must be set before `tellObjects`, which reads the name for the
    // balloon and the count to choose the child.
    state.objCntr++;
    fadeDrawer(0.55)();
    call('tellObjects')();
    if (state.upperArray.length === 0) playFrom('pannel', 'lastAni')();
  };

/**
 * The box must be both unfilled in the list and `blank` to the eye.
 */
const isEmpty = (box: string) => state.upperArray.includes(box) && reach(box)?.label === 'blank';

const drops = BOXES.map(
  (box): Drop => ({
    thing: THINGS.map(({ name }) => name),
    pressed: box,
    // The test is a function, so it sees the board as it is at the drop and not as it was when the
    // table was built.
    if: () => isEmpty(box),
    before: [fill(box)],
    does: [],
  }),
);

/**
 * A picture that can't be reached counts as `blank`, which keeps its tile from being picked.
 */
const pictureIn = (name: string) => reach(`${slot(name)}.p`)?.label ?? 'blank';

const picks: readonly Pick[] = [
  ...SLOTS.map(
    (name): Pick => ({
      name,
      // A tile can be taken only if it holds a picture and the drawer stands at `end` or `end2`,
      // not while it is moving.
      if: () =>
        pictureIn(name) !== 'blank' && ['end', 'end2'].includes(reach('pannel')?.label ?? ''),
      // The picture `obj5` puts `Dobj5` on the pointer.
      take: () => `D${pictureIn(name)}`,
      stays: true,
      does: [
        send(`${slot(name)}.p`, 'blank'),
        () => {
          // The array is read at the moment of the pick, so boxes filled since then no longer
          // glow. The tile itself drops out of the shaking, as it is now empty.
          show(...state.glowArray)();
          state.shakeArray = state.shakeArray.filter((other) => other !== name);
        },
        set({ canShake: false, shakeCntr: 0 }),
        send(slot(name), 0),
      ],
    }),
  ),
  {
    name: 'basket',
    hand: on.basket,
    does: [
      disable('basket'),
      () => call(state.SECOND_TIME ? 'addAnim' : state.THIRD_TIME ? 'addAnim2' : 'addAnim3')(),
      hand(0),
    ],
  },
];

/**
 * The first flight starts by hand, as there is no earlier arrival to release it. All three flags
 * are cleared before one is set, because `beforeTick` takes the first true one and would otherwise
 * follow the wrong list.
 */
const startFlying = (finds: readonly string[], flag: 'canGo' | 'canGo2' | 'canGo3'): Step[] => [
  () => reach(`basket.${boxOf(finds[0] as string)}`)?.play(),
  set({ canGo: false, canGo2: false, canGo3: false }),
  set({ [flag]: true }),
];

/** One thing after another arrives, shows in its box and lets the next one fly. */
const playOneByOne =
  (finds: readonly string[]): Step =>
  () => {
    // On most ticks no flight has reached `end`; the index is then -1, the lookup gives undefined
    // and nothing happens.
    const i = finds.findIndex((thing) => reach(`basket.${boxOf(thing)}`)?.label === 'end');
    const thing = finds[i];
    if (!thing) return;
    send(boxOf(thing), thing)();
    // Back at frame 0 the flight no longer stands at `end`, so the next tick doesn't count the
    // same arrival again.
    send(`basket.${boxOf(thing)}`, 0)();
    // In the forest list the arrival of `Dobj1` starts `Dobj4`, and so on until `Dobj3`, which has
    // no successor and calls `placingDone`.
    const next = finds[i + 1];
    if (next) playFrom(`basket.${boxOf(next)}`, 1)();
    else call('placingDone')();
  };

const beforeTick: readonly Step[] = [
  () => {
    // The flag set by `startFlying` tells which trip's list to follow on this tick.
    if (state.canGo) playOneByOne(FOREST)();
    else if (state.canGo2) playOneByOne(FARM)();
    else if (state.canGo3) playOneByOne(BEACH)();
  },
  when(
    () => state.FIRST_TIME,
    every({ ticks: 100, while: 'canShake', counts: 'shakeCntr' }, call('shakeEffect')),
  ),
];

/**
 * The label Pimbo shows decides what comes next, and it does so after the count is renewed and
 * both children are at ease.
 */
const happyEnd = (label: string, quietly: readonly Handle[], ...then: Step[]): HappyEnd => ({
  container: 'pimbo1',
  label,
  quiet: quietly,
  does: [countAnew, bothAtEase, ...then],
});

const tellObjects: Step = () => {
  // Even counts are Pimbo's and odd ones Kirro's, so the two take turns. The label is sent first
  // because the named clip and the balloon belong to that row.
  const isPimbo = state.objCntr % 2 === 0;
  const child = isPimbo ? PIMBO : KIRRO;
  run([
    hold(isPimbo ? 'H' : 'A'),
    send(child, 'sayObjectName'),
    playFrom(`${child}.${isPimbo ? 'sayObjectNameBaby' : 'sayObjectNameKirro'}`, 0),
    send(`${child}.bubble.bubble2`, state._objName),
    playFrom(`${child}.bubble`, 0),
  ]);
};

const say =
  (who: 'pimboSays' | 'kirroSays'): Step =>
  () => {
    // The name is looked up when the clip's cue fires, not when the cues are set up. If no thing
    // matches, nothing is played.
    const line = THINGS.find(({ name }) => name === state._objName)?.[who];
    if (line) playInto(line, SOUND_OF[line]);
  };

/**
 * Both children are put at ease before `collectAll` is sent, or that would end her last line at
 * once.
 */
const canPickAgain: Step = () => {
  const left = state.upperArray.length;
  // With six boxes left the first six pictures are used up, so the drawer moves on to the others.
  if (left === 6) playFrom('pannel', 'nextAni')();
  run([hold('H'), bothAtEase, fadeDrawer(1)]);
  if (left === 0) run([set({ canPick: false }), pimbo('collectAll')]);
  else Object.assign(state, { canPick: true, canShake: true, shakeCntr: 0 });
};

/**
 * The clips fire the cues by name, and the happy ends answer to Pimbo's labels. `placingDone`
 * joins the two: it shows `laugh`, `laugh2` or `laugh3` according to the visit, and these lead to
 * the forest, the farm and the beach.
 */
export const rules: LevelRules = {
  delay: 30,
  setUp: [
    stopBGMusic,
    set({ upperArray: BOXES, glowArray: GLOWS }),
    hide(...GLOWS),
    together(named, whole)(...SLOTS.map(slot)),
    together(named, whole)(...THINGS.map(({ name }) => name), 'basket'),
    loop('checklistSND'),
    kirroIs('kirro1'),
    pimboIs('pimbo1'),
  ],
  visits: [
    firstVisit,
    backFrom(() => state.SECOND_TIME, FOREST, 'step2Replay'),
    backFrom(() => state.THIRD_TIME, FARM, 'step3Replay'),
    backFrom(() => state.FOURTH_TIME, BEACH, 'step4Replay'),
  ],
  hints: [],
  carried: [],
  drops,
  picks,
  happyTicks: 60,
  happyEnds: [
    happyEnd('laugh', LAUGHS, call('backToForestScreen')),
    happyEnd('laugh2', LAUGHS, call('backToFarmScreen')),
    happyEnd('laugh3', LAUGHS, call('backToBeachScreen')),
    happyEnd('laugh4', LAUGHS, call('canPickAgain')),
    happyEnd('clap', ['clapSND', 'kirroLaughSND'], call('canPickAgain')),
  ],
  beforeTick,
  cues: {
    appearIcons: [bothAtEase, playFrom('pannel', 1)],
    nowPickObjects: [set({ canPick: true, canShake: true, shakeCntr: 0 })],
    shakeEffect: [
      () => {
        const { shakeArray } = state;
        // Once every tile has left the array the lookup gives undefined, and the check below skips
        // the shake.
        const name = shakeArray[randomRange(0, shakeArray.length - 1)];
        if (name) playFrom(slot(name), 1)();
      },
    ],
    tellObjects: [tellObjects],
    showCurrent: [showCurrent],
    playPimboVoiceOver: [say('pimboSays')],
    playKirroVoiceOver: [say('kirroSays')],
    pimboExpression: [
      set({ happyCnt: 0 }),
      either(() => randomRange(1, 2) === 1, [pimboLaughs('laugh4')], [pimboClaps('clap')]),
      kirroLaughs('laugh4'),
    ],
    canPickAgain: [canPickAgain],
    changeArray: [set({ shakeArray: SLOTS.slice(6), _nowPick: true, canPick: true })],
    objectsFaint: [
      pimbo('normalLast'),
      kirro('normal'),
      set({ upperArray: BOXES }),
      () => {
        // Every box is filled by now, so each label is a thing's name: `Dobj3` turns into
        // `Dobj3A`.
        for (const box of BOXES) send(box, `${reach(box)?.label}A`)();
      },
    ],
    addAnim: startFlying(FOREST, 'canGo'),
    addAnim2: startFlying(FARM, 'canGo2'),
    addAnim3: startFlying(BEACH, 'canGo3'),
    placingDone: [
      () => pimbo(state.SECOND_TIME ? 'laugh' : state.THIRD_TIME ? 'laugh2' : 'laugh3')(),
      sound('laughSound', 'laughSND'),
      set({ isHappy: true }),
    ],
    goBackToRoom: [
      keepBoxLabels,
      set({ AGAIN_IN_LEVEL1: true }),
      quiet('checklistSND', 'natureAmbienceSND'),
      loop('ingame1MSC'),
      go(1),
    ],
    backToForestScreen: [
      set({ FOREST_PLAYED2: true }),
      keepBoxLabels,
      quiet('forestBGSND'),
      set({ AGAIN_IN_LEVEL2: true }),
      quiet('checklistSND'),
      loop('forestBGSND'),
      loop('riverAmbienceSND'),
      go(4),
    ],
    backToFarmScreen: [
      set({ FARM_PLAYED2: true }),
      keepBoxLabels,
      set({ AGAIN_IN_LEVEL3: true }),
      quiet('checklistSND'),
      loop('natureAmbienceSND'),
      loop('farmBGSND'),
      go(6),
    ],
    backToBeachScreen: [
      keepBoxLabels,
      set({ AGAIN_IN_LEVEL4: true }),
      quiet('checklistSND'),
      loop('beachBGSND'),
      go(9),
    ],
  },
};
