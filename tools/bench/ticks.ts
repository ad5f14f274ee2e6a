import { TICKS_A_SECOND } from '../../src/stage/stage.ts';
import { newPage } from '../page.ts';
import { type Mischief, play } from '../play/player.ts';
import type { Seat } from '../play/seat.ts';
import type { Visit } from '../play/walk.ts';
import { isLevel } from './figures.ts';
import type { Lap } from './stopwatch.ts';
import { timedSeat } from './timed-seat.ts';

const WINDOW = { viewport: { width: 1600, height: 960 } };
/** The player reads nothing; a child looks at a screen for so long. */
export const A_LOOK = 5 * TICKS_A_SECOND;

async function tap(seat: Seat, path: string): Promise<void> {
  const [spot] = await seat.find([path], true);
  if (!spot) throw new Error(`${path} cannot be pressed.`);
  await seat.point(spot.point);
  await seat.press();
  await seat.wait(TICKS_A_SECOND);
}

/** Looks at each screen, also at the two behind the settings button. */
function sightseeing(seat: Seat): Mischief {
  const unseen = ['BtnInstruction', 'BtnCredit'];
  let last = '';
  return {
    isHasty: false,
    async act({ scene }) {
      if (scene !== last && !isLevel(scene)) await seat.wait(A_LOOK);
      last = scene;
      for (const button of scene === 'Welcome' ? unseen.splice(0) : []) {
        await tap(seat, 'BtnSetting');
        await tap(seat, button);
        await seat.wait(A_LOOK);
        await tap(seat, 'BtnBack');
      }
    },
  };
}

/** Times the whole walk, or one visit. */
export async function timeTicks(seed: string, from?: Visit): Promise<Lap[]> {
  const page = await newPage(WINDOW);
  const seat = timedSeat(page, true);
  await play(seat, from ? { seed, from, oneScene: true } : { seed, mischief: sightseeing(seat) });
  if (!from) await seat.wait(A_LOOK);
  await page.close();
  return seat.laps.filter(({ scene }) => !from || scene === `Level${from.level.number}`);
}
