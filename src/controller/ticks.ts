import { holds } from '../shell/holds.ts';
import { stopHandle } from '../sound/handles.ts';
import { makeWay, putHandAway } from './carry.ts';
import { wait } from './patience.ts';
import type { Who } from './reach.ts';
import type { HappyEnd, LevelRules } from './rules.ts';
import { padlock } from './screen.ts';
import { state } from './state.ts';
import { run } from './steps.ts';
import { rulesOf, visitOf } from './story.ts';

const BUBBLE_DELAY = 30;

/** The level's tick: requests, happy spells, thought bubbles, impatience. */
export function update(): void {
  if (holds.lockGame !== null) return;
  // A host of instant games has no videos that could open the padlock.
  if (state.levelupDone && holds.isInstantGames && !holds.isMobile) padlock()?.goTo('unlock');
  if (holds.Paused) {
    putHandAway(-500);
    return;
  }
  if (state.levelupDone) return;
  if (state.dragObject) {
    const pointer = state.currentStep?.find('bigHand');
    if (pointer) pointer.visible = false;
    state.showHand = false;
    makeWay();
  }
  // A block may start another level. If that has a higher number, its first tick counts already.
  for (let level = 0; level < state.currentLevel; ) {
    level = state.currentLevel;
    const rules = rulesOf(level);
    if (rules) tickOf(rules);
  }
}

function tickOf(rules: LevelRules): void {
  run(rules.beforeTick);
  if (state.canShow && ++state.orderWait === rules.delay) {
    run(visitOf(rules)?.firstAction);
    state.orderWait = 0;
    state.canShow = false;
  }
  run(rules.afterDelay);
  if (state.isHappy && ++state.happyCnt >= rules.happyTicks) endHappySpell(rules.happyEnds);
  run(rules.afterHappy);
  const characters: readonly Who[] = state.currentStep?.seek('man') ? ['H', 'A', 'M'] : ['H', 'A'];
  for (const who of characters) openBubble(who);
  for (const who of characters) if (!state[`isWaiting${who}`]) wait(who);
}

function endHappySpell(ends: readonly HappyEnd[]): void {
  const end = ends.find(({ container, label }) =>
    [container].flat().some((name) => state.currentStep?.seek(name)?.label === label),
  );
  if (!end) return;
  stopHandle(...end.quiet);
  state.isHappy = false;
  state.happyCnt = 0;
  run(end.does);
}

/** A bubble opens 30 ticks after it was asked for; a bubble still open holds the count. */
function openBubble(who: Who): void {
  const bubble = state[`showBubble${who}`] ? state.currentStep?.find(`bubble${who}`) : undefined;
  if (bubble?.frame !== 0 || ++state[`bubbleCnt${who}`] !== BUBBLE_DELAY) return;
  bubble.find('hint')?.goTo(state[`nextAction${who}`]);
  bubble.playFrom(1);
  state[`showBubble${who}`] = false;
  state[`bubbleCnt${who}`] = 0;
}
