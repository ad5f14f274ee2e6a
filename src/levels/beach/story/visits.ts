/*
 * Prepares the beach for its two kinds of visit. `setUp` holds what both share, and each visit
 * adds steps in three phases: its own set-up, the first tick and the first action. Both begin
 * their first tick with `emptyShore`, which blanks the containers before showing them.
 */
import { KIRRO, PIMBO, SCENE } from '../../../controller/reach.ts';
import type { Visit } from '../../../controller/rules.ts';
import { state } from '../../../controller/state.ts';
import {
  blank,
  disable,
  hide,
  kirroIs,
  named,
  openWhole,
  pimboIs,
  playFrom,
  type Steps,
  send,
  set,
  show,
  together,
  whole,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { bothAtEase, leaveOut } from '../../shared/story.ts';
import { CHILDREN, CRAFTS, FINDS, LUGGAGE, MATERIALS, PLACES, SEATS, TOOLS } from './things.ts';

/**
 * Twelve of the fourteen spots: `pimbo1` to `pimbo7` and `kirro1` to `kirro5`. The seats stay out
 * because a return visit starts with the children in them.
 */
const ON_SHORE = CHILDREN.filter((name) => !SEATS.includes(name));

export const setUp: Steps = [
  together(named, whole)(...FINDS, 'bag'),
  together(named, disable)(...PLACES, ...CHILDREN, ...TOOLS, ...MATERIALS, 'cIcon', 'sunset2'),
  leaveOut(...TOOLS, ...CRAFTS),
  hide('finalPebble1', 'shells5_1', 'boat', ...ON_SHORE),
  openWhole('turtle'),
];

/** Empty containers are shown: a clip may then send a child into one by its label alone. */
const emptyShore: Steps = [blank(...ON_SHORE), show(...ON_SHORE, 'boat'), send('basket2', 3)];

export const firstVisit: Visit = {
  // `returnVisit` has no condition, so the choice between the two rests on this flag.
  if: () => !state.AGAIN_IN_LEVEL4,
  setUp: [
    // Both are in the boat until the first drop.
    set({ activityArray: ['1', '2'], currentBaby: null, currentKirro: null }),
    hide('glue_1', ...SEATS),
    leaveOut(...LUGGAGE, 'pebble', 'shells5.peb_4'),
  ],
  firstTick: [...emptyShore, blank(...SEATS), send('boat', 3)],
  firstAction: [playFrom('boat.boat2', 1)],
};

/**
 * The seats are named as the current children before `openWhole` opens `PIMBO` and `KIRRO`;
 * `setUp` disables them with the rest.
 */
export const returnVisit: Visit = {
  setUp: [
    set({ activityArray2: ['1', '2'], activityArray3: ['1', '2'] }),
    leaveOut('turtle', 'snail', ...FINDS),
    pimboIs('pimbo8'),
    kirroIs('kirro6'),
    openWhole(PIMBO, KIRRO),
  ],
  firstTick: [
    ...emptyShore,
    together(blank, show)('turtle'),
    send('starFish', 'end'),
    send('boat', 0),
    bothAtEase,
    send(SCENE, 'zoomed'),
  ],
  firstAction: [call('keepGlue')],
};
