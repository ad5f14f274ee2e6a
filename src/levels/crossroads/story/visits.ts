/*
 * Describes the crossroads scene for its three cases: no place played yet, both played, or just
 * one. `setUp` is common ground, and a visit adds its own set-up, first tick and first action. The
 * cases rest on `FOREST_PLAYED` and `FARM_PLAYED`, which the moves to those places set.
 */
import { stopBGMusic } from '../../../controller/music.ts';
import type { Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  ask,
  blank,
  bubbleAt,
  disable,
  hide,
  hold,
  kirroIs,
  named,
  openWhole,
  pimboIs,
  type Steps,
  together,
} from '../../../controller/steps.ts';
import { bothAtEase, leaveOut } from '../../shared/story.ts';
import { setOff, waitAfar } from '../../shared/walking-pair.ts';
import { shakeWhatIsOpen } from './choice.ts';

const AT_THE_FORK = ['pimbo1', 'kirro1'];
const AT_THE_LAKE_SIGN = ['pimbo2', 'kirro2'];

const empty = together(named, blank, disable);

export const setUp: Steps = [
  stopBGMusic,
  hold('H', 'A'),
  together(named, disable)('farmBtn', 'forestBtn', 'hitPlaceKeepBoth', 'hitPlaceLake'),
  kirroIs('kirro1'),
  pimboIs('pimbo1'),
];

const first: Visit = {
  if: () => !state.FOREST_PLAYED && !state.FARM_PLAYED,
  setUp: [together(named, hide, disable)(...AT_THE_FORK, ...AT_THE_LAKE_SIGN)],
  firstTick: [empty(...AT_THE_FORK, ...AT_THE_LAKE_SIGN), waitAfar],
  firstAction: [setOff('both', 'baby')],
};

/** Back from a place, they stand at the fork already. */
const back = {
  setUp: [leaveOut('both')],
  firstTick: [empty(...AT_THE_LAKE_SIGN), waitAfar, bothAtEase],
};

const afterBoth: Visit = {
  ...back,
  // Spread first, `back` supplies the set-up and first tick; the condition and first action are
  // this visit's own.
  if: () => state.FOREST_PLAYED && state.FARM_PLAYED,
  firstAction: [
    together(named, openWhole)('hitPlacePickBoth'),
    // Clear of the farm's sign, which would seem to be asked for.
    bubbleAt('H', 350, 160),
    ask('H', 'fr_pickus'),
  ],
};

/**
 * Has no condition, so it stands last in `visits`: neither flag and both flags are claimed before
 * it, which leaves exactly one.
 */
const afterOne: Visit = { ...back, firstAction: [shakeWhatIsOpen] };

export const visits: readonly Visit[] = [first, afterBoth, afterOne];
