import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { type Random, random } from '../../audio/dsp/random.ts';
import { openGame } from '../../test/browser/page.ts';
import { drawnPoints, look, middleOf, type Point, type Sight } from './look.ts';
import type { Row } from './rows.ts';
import { walk } from './walk.ts';

export interface Options {
  /** The same seed plays the same game. */
  seed: string;
  /** At normal speed, with sounds; otherwise the ticks are run by hand, as fast as they go. */
  atNormalSpeed?: boolean;
  /** Where a picture of each step is kept, and one after so many ticks of waiting. */
  shots?: { folder: string; every?: number };
  say?: (line: string) => void;
}

/** Nothing in the story takes longer than this from one press to the next. */
const LONGEST_WAIT = 700;
const LOOK_EVERY = 6;
const TICK_MS = 1000 / 24;
/** How long a player takes to see what a press did. */
const A_MOMENT = 8;

/** Plays from the welcome screen to where no row tells how to go on, and returns that screen. */
export async function play(page: Page, options: Options): Promise<Sight> {
  const player = new Player(page, options);
  await openGame(page, options.atNormalSpeed ? '' : '?ticks=hand');
  await page.evaluate(`Math.random = (${random})(${JSON.stringify(options.seed)})`);
  return player.play();
}

class Player {
  private readonly dice: Random;
  /** What the page complained about. */
  private readonly complaints: string[] = [];
  private ticks = 0;
  private shots = 0;

  constructor(
    private readonly page: Page,
    private readonly options: Options,
  ) {
    this.dice = random(options.seed);
    page.on('pageerror', ({ message }) => this.complaints.push(message));
    page.on('console', (line) => {
      if (['error', 'warning'].includes(line.type())) this.complaints.push(line.text());
    });
    if (options.shots) mkdirSync(options.shots.folder, { recursive: true });
  }

  async play(): Promise<Sight> {
    for (;;) {
      const next = await this.nextStep();
      if (!next) break;
      await this.take(next.row, next.sight);
    }
    return this.page.evaluate(look);
  }

  /** Waits until there is something to do. */
  private async nextStep(): Promise<{ row: Row; sight: Sight } | undefined> {
    let sight: Sight | undefined;
    for (let waited = 0; waited < LONGEST_WAIT; waited += LOOK_EVERY) {
      sight = await this.page.evaluate(look);
      this.stopAtComplaints(sight);
      if (sight.scene === 'LevelInstruction' && !walk[`Level${sight.level}`]) return undefined;
      const rows = walk[sight.scene]?.filter((row) => fits(row, sight as Sight)) ?? [];
      const row = this.any(rows);
      if (row) return { row, sight };
      await this.wait(LOOK_EVERY);
    }
    throw this.failure('nothing to do', sight);
  }

  private async take(row: Row, before: Sight): Promise<void> {
    const name = this.any([row.press].flat().filter((one) => before.reached[one])) as string;
    const sign = row.when ?? name;
    this.options.say?.(`${String(this.ticks).padStart(6)}  ${before.scene}  ${sign}: ${name}`);
    await this.point(before.reached[name] ?? []);
    await this.shot(`${sign} 1 seen`);
    await this.press();
    let after = await this.page.evaluate(look);
    if (row.on) {
      if (!after.carries) throw this.failure(`${name} does not come along`, after);
      await this.wait(A_MOMENT);
      const spots = await this.targets([row.on].flat());
      const spot = this.any(spots);
      if (!spot) throw this.failure(`${row.on} is nowhere to be seen`, after);
      await this.point(spot);
      await this.wait(1);
      await this.shot(`${sign} 2 carried`);
      await this.press();
      after = await this.page.evaluate(look);
      if (after.carries) throw this.failure(`${after.carries} cannot be put on ${row.on}`, after);
    }
    await this.wait(A_MOMENT);
    await this.shot(`${sign} 3 done`);
    for (let waited = 0; waited < LONGEST_WAIT && !row.on; waited += LOOK_EVERY) {
      const now = await this.page.evaluate(look);
      if (now.scene !== before.scene || `${now.signs}` !== `${before.signs}`) return;
      await this.wait(LOOK_EVERY);
    }
    if (!row.on) throw this.failure(`a press on ${name} changes nothing`, after);
  }

  private async targets(paths: readonly string[]): Promise<(readonly Point[])[]> {
    const all: (readonly Point[])[] = [];
    for (const path of paths) all.push(await this.page.evaluate(drawnPoints, path));
    return all.filter((points) => points.length > 0);
  }

  private any<T>(of: readonly T[]): T | undefined {
    return of[Math.floor(this.dice() * of.length)];
  }

  // --- the page's own pointer and clock ---------------------------------------------------------

  private async point(points: readonly Point[]): Promise<void> {
    const [x, y] = middleOf(points);
    const area = await this.page.locator('#canvas').boundingBox();
    if (!area) throw new Error('The page shows no stage.');
    const [pageX, pageY] = [area.x + (x / 800) * area.width, area.y + (y / 480) * area.height];
    await this.page.mouse.move(pageX, pageY, { steps: this.options.atNormalSpeed ? 30 : 1 });
  }

  private async press(): Promise<void> {
    await this.page.mouse.down();
    await this.page.mouse.up();
  }

  private async wait(ticks: number): Promise<void> {
    for (let left = ticks; left > 0; ) {
      const every = this.options.shots?.every ?? Infinity;
      const now = Math.min(left, every - (this.ticks % every));
      if (this.options.atNormalSpeed) await this.page.waitForTimeout(now * TICK_MS);
      else await this.page.evaluate(`game.step(${now})`);
      this.ticks += now;
      left -= now;
      if (this.ticks % every === 0) await this.shot('');
    }
  }

  // --- what is kept and told --------------------------------------------------------------------

  private async shot(name: string): Promise<void> {
    if (!this.options.shots) return;
    const number = String(++this.shots).padStart(4, '0');
    const file = `${number} ${this.ticks} ${name}.jpg`.replaceAll(' ', '-');
    await this.page.screenshot({ path: join(this.options.shots.folder, file), quality: 85 });
  }

  private stopAtComplaints(sight: Sight): void {
    if (this.complaints.length > 0) throw this.failure('the console is not clean', sight);
  }

  private failure(what: string, sight: Sight | undefined): Error {
    const { scene, signs, carries, reached } = sight ?? {};
    return new Error(
      [
        `Seed ${this.options.seed}, tick ${this.ticks}: ${what}.`,
        `On ${scene}; signs: ${signs?.join(', ') || 'none'}; on the pointer: ${carries ?? 'nothing'}`,
        `Can be pressed: ${Object.keys(reached ?? {}).join(' ') || 'nothing'}`,
        ...this.complaints,
      ].join('\n'),
    );
  }
}

const fits = ({ when, press }: Row, { signs, reached }: Sight): boolean =>
  (when ? signs.includes(when) : signs.length === 0) && [press].flat().some((name) => reached[name]);
