import { expect, test } from 'vitest';
import { isCarried, isNow } from '../src/controller/moment.ts';
import { targetOf } from '../src/controller/rules.ts';
import { state } from '../src/controller/state.ts';
import { rulesOf } from '../src/controller/story.ts';
import { InNode } from '../tools/play/in-node.ts';
import type { Point } from '../tools/play/look.ts';
import { play } from '../tools/play/player.ts';
import { visitNamed } from '../tools/play/walk.ts';

/** Where the thing on the pointer can be put down at the moment. */
const placeNow = () =>
  rulesOf(state.currentLevel)
    ?.drops.filter((drop) => isCarried(drop.thing) && isNow(drop))
    .map(targetOf)[0];

test.each([
  ['home', ['hitPlaceKeepPimbo', 'hitPlaceKeepPimbo2', 'hitPlaceKeepKirro']],
  ['forest', ['hitPlaceNearBridge']],
  ['farm', ['hitPlaceKeepBoth2']],
  [
    'lake',
    [
      'hitPlaceKeepBag',
      'hitPlaceKeepPimbo',
      'hitPlaceKeepKirro',
      'hitPlaceKeepBoth',
      'hitPlaceBoat',
    ],
  ],
  ['beach', ['hitPlaceKeepBoth3', 'hitPlaceKeepKirro6', 'hitPlaceKeepPimbo6']],
])('%s: what the edge holds up over its place is put down there', async (visit, places) => {
  const seat = new InNode();
  const point = seat.point.bind(seat);
  const reached = new Set<string>();
  // The mouse goes on from the place that the hand shows, straight down to the stage's edge.
  seat.point = ([x, y]: Point) => {
    const place = state.dragObject && placeNow();
    if (!place || !places.includes(place)) return point([x, y]);
    reached.add(place);
    return point([x, 479]);
  };
  const options = { seed: '1', from: visitNamed(visit), oneScene: true };
  await play(seat, options).finally(() => seat.leave());
  expect([...reached]).toEqual(places);
});
