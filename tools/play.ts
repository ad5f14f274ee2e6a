/*
 * Plays the game unattended from the command line and reports how far each game came. The options
 * become a list of seeds and, for each seed, a set of play options. A game then runs either in
 * this process or in a real page, and both ways hand a seat to the same player. Games run strictly
 * one after another, because a seat in Node.js takes over the global console and `Math.random`,
 * and the page helpers share one browser.
 */
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { InNode } from './play/in-node.ts';
import type { Sight } from './play/look.ts';
import { type Options, play } from './play/player.ts';
import { visitNamed, visits } from './play/walk.ts';
import { wild } from './play/wild.ts';

const USAGE = `npm run play [-- options]    plays the game by itself
  --from VISIT    only this visit: ${visits.map(({ name }) => name).join(' ')}
  --on            and on from there
  --dawdle        lets the children wait before every press, until they sob
  --wild          also presses astray, hurries, goes away, and takes Replay or Home
  --games N       so many games, with the seeds 1 to N, or on from a number given as --seed
  --seed WORD     the same word plays the same game
  --first TRIP    forest or farm
  --order 1,0     which task comes, each time that one is drawn at random; not in a browser
  --sounds        lists the sounds with their ticks; not in a browser
  --shots FOLDER  keeps pictures of each step
  --every N       and one every N ticks between the steps
  --phone         in a phone's window
  --browser       in the page itself
  --watch         in a browser's window, at normal speed`;

const { values } = parseArgs({
  options: {
    from: { type: 'string' },
    on: { type: 'boolean', default: false },
    dawdle: { type: 'boolean', default: false },
    wild: { type: 'boolean', default: false },
    games: { type: 'string' },
    seed: { type: 'string' },
    first: { type: 'string' },
    order: { type: 'string' },
    sounds: { type: 'boolean', default: false },
    shots: { type: 'string' },
    every: { type: 'string', default: 'Infinity' },
    phone: { type: 'boolean', default: false },
    browser: { type: 'boolean', default: false },
    watch: { type: 'boolean', default: false },
    help: { type: 'boolean' },
  },
});

// Whoever wants only the first lines closes the pipe early.
process.stdout.on('error', () => process.exit());

/**
 * An option that was not given leaves its key out altogether, so the player sees no value for it.
 * `--first farm` becomes `farmBtn`. With `--games` there is no `say`, which keeps the output to
 * one result for each seed.
 */
function optionsFor(seed: string): Options {
  const { from, on, first, dawdle, shots, every, games } = values;
  return {
    seed,
    ...(from && { from: visitNamed(from), oneScene: !on }),
    ...(first && { prefers: `${first}Btn` }),
    dawdles: dawdle ? 1 : 0,
    ...(shots && { shots: { folder: shots, every: Number(every) } }),
    ...(!games && { say: console.log }),
  };
}

async function inNode(options: Options): Promise<Sight> {
  const { phone, order, sounds } = values;
  const seat = new InNode({ phone, ...(order && { order: order.split(',').map(Number) }) });
  // Leaving comes first, and after a failure too: it gives back `console.error`, with which the
  // loop at the end reports what went wrong.
  return play(seat, values.wild ? wild(seat, options) : options).finally(() => {
    seat.leave();
    for (const { at, what, id } of sounds ? seat.sounds.lines : []) {
      console.log(`${String(at).padStart(6)}  ${what} ${id}`);
    }
  });
}

/** Builder and browser take seconds to load, so only who asks for them gets them. */
async function inPage(options: Options): Promise<Sight> {
  const { buildGame, desktop, newPage, phone, stopBrowser } = await import('./page.ts');
  const { inBrowser } = await import('./play/in-browser.ts');
  await buildGame();
  const sharp = { viewport: { width: 800, height: 480 }, deviceScaleFactor: 2 };
  // `--phone` wins over `--shots`. The sharp window gives pictures of 1600 by 960 pixels, 800 by
  // 480 doubled, the same size as those made without a browser.
  const device = values.phone ? phone : values.shots ? sharp : desktop;
  try {
    const seat = inBrowser(await newPage(device, values.watch), values.watch);
    return await play(seat, values.wild ? wild(seat, options) : options);
  } finally {
    // A server left running would keep the program from ending. The next seed starts both anew.
    await stopBrowser();
  }
}

function seeds(): string[] {
  const { games, seed } = values;
  if (!games) return [seed ?? String(Date.now() % 100_000)];
  // `--games 3 --seed 5` gives the seeds 5, 6 and 7; without `--seed` they are 1, 2 and 3.
  return Array.from({ length: Number(games) }, (_, i) => String(Number(seed ?? 1) + i));
}

/** Takes the last film's pictures out of the folder, and nothing else. */
function makeRoomForShots(folder: string): void {
  for (const file of existsSync(folder) ? readdirSync(folder) : []) {
    // `0012-340.png` goes, while `notes.png` stays.
    if (/^\d{4}-\d+.*\.png$/.test(file)) rmSync(join(folder, file));
  }
}

const isInPage = values.browser || values.watch;

if (values.help) console.log(USAGE);
else if (isInPage && (values.order || values.sounds)) {
  console.error('--order and --sounds do nothing in a browser: leave out --browser and --watch.');
  process.exitCode = 1;
} else {
  // Once before the first game, so that a later seed does not clear away the pictures of an
  // earlier one.
  if (values.shots) makeRoomForShots(values.shots);
  for (const seed of seeds()) {
    try {
      const { scene } = await (isInPage ? inPage : inNode)(optionsFor(seed));
      console.log(`Seed ${seed}: played up to ${scene}.`);
    } catch (error) {
      console.error((error as Error).message);
      // A failed game does not stop the seeds after it, but the program still ends with code 1.
      process.exitCode = 1;
    }
  }
}
