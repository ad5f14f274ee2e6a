import type { Cues, Pick } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  after,
  all,
  disable,
  either,
  openWhole,
  pimbo,
  playFrom,
  type Step,
  send,
  set,
  sound,
  when,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase } from '../../shared/story.ts';

/** Forest or farm: the arrows of the places not yet seen wiggle until one of them is pressed. */

const FOREST = { button: 'forestBtn', wiggle: 'forest', isOpen: () => !state.FOREST_PLAYED };
const FARM = { button: 'farmBtn', wiggle: 'farm', isOpen: () => !state.FARM_PLAYED };
type Arrow = typeof FOREST;

const shake = (...arrows: readonly Arrow[]) => [
  bothAtEase,
  ...arrows.flatMap(({ button, wiggle }) => [send(button, 1), playFrom(`${button}.${wiggle}`, 1)]),
];

const offer = ({ button, isOpen }: Arrow): Step => when(isOpen, openWhole(button), send(button, 0));

export const choiceCues: Cues = {
  bothShake: shake(FARM, FOREST),
  farmShake: shake(FARM),
  forestShake: shake(FOREST),
  shakingDone: [
    offer(FOREST),
    offer(FARM),
    set({ loopCnt: 0, loopCntA: 0 }),
    // One arrow may wiggle on after the other was chosen. The clock must not run into the next level.
    when(() => state.canPick, set({ canShake: true })),
  ],
};

export const shakeWhatIsOpen: Step = either(
  FARM.isOpen,
  [either(FOREST.isOpen, [call('bothShake')], [call('farmShake')])],
  [when(FOREST.isOpen, call('forestShake'))],
);

export const shakesAgain: Step = after(
  { ticks: 150, while: 'canShake', counts: 'shakeCntr' },
  shakeWhatIsOpen,
);

const choose = ({ button }: Arrow, line: string): Pick => ({
  name: button,
  does: [
    set({ canPick: false, canShake: false, shakeCntr: 0 }),
    send(button, 0),
    disable(FOREST.button, FARM.button),
    sound('clickSound'),
    pimbo(line),
  ],
});

export const choices: readonly Pick[] = [choose(FOREST, 'goToForest'), choose(FARM, 'goToFarm')];

/** A moment after she has said where they go. */
export const leaving: Step = all(
  after({ ticks: 30, while: 'isForestScreen', counts: 'ForestCnt' }, call('addForestScreen')),
  after({ ticks: 30, while: 'isFarmScreen', counts: 'FarmCnt' }, call('addFarmScreen')),
);
