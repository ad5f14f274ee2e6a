import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { type Random, random } from '../../audio/dsp/random.ts';
import { TICKS_A_SECOND } from '../../src/stage/stage.ts';
import { onPage, openGame } from '../../test/browser/page.ts';
import { find, look, type Point, type Sight, type Spot } from './look.ts';
import type { Row } from './rows.ts';
import { walk } from './walk.ts';

export interface Options {
  /** The same seed plays the same game. */
  seed: string;
  /** At normal speed, with sounds; otherwise the ticks are run by hand, as fast as they go. */
  atNormalSpeed?: boolean;
  /** Where pictures of each step are kept, and one after so many ticks between them. */
  shots?: { folder: string; every?: number };
  say?: (line: string) => void;
}

/** Nothing in the story takes longer than this from one press to the next. */
const LONGEST_WAIT = 700;
const LOOK_EVERY = 6;
const TICK_MS = 1000 / TICKS_A_SECOND;
/** How long a player takes to see what a press did. */
const A_MOMENT = 8;
/** Now and then a player lets the children wait, so long that they grow tense and sob. */
const DAWDLES = { chance: 0.1, ticks: 380 };

/** Plays from the welcome screen to where no row tells how to go on; returns what is seen there. */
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
  private sight!: Sight;
  /** What could have been pressed at the last look. */
  private before: readonly Spot[] = [];
  /** Of those that are each pressed once, the ones that have been, on this screen. */
  private readonly used = new Set<string>();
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
    for (let waited = 0; waited < LONGEST_WAIT; waited += LOOK_EVERY) {
      await this.look();
      const { scene, level } = this.sight;
      if (!walk[scene === 'LevelInstruction' ? `Level${level}` : scene]) return this.sight;
      const spot = this.any(await this.chances());
      if (spot) {
        if (this.dice() < DAWDLES.chance && !this.options.atNormalSpeed) {
          await this.wait(DAWDLES.ticks);
        }
        await this.take(spot);
        waited = 0;
      }
      await this.wait(LOOK_EVERY);
    }
    throw this.failure('there is nothing to do');
  }

  /** The steps for which it is time. */
  private rows(): Row[] {
    const { scene, signs } = this.sight;
    const rows = walk[scene] ?? [];
    return rows.filter(({ when }) => (when ? signs.includes(when) : signs.length === 0));
  }

  /** What can be pressed now. What slides into place is left alone until it rests. */
  private async chances(): Promise<Spot[]> {
    const paths = this.rows().flatMap(({ press }) => press);
    const left = paths.filter((path) => !this.used.has(path));
    const spots = await this.page.evaluate(find, [left, true] as const);
    const rests = ({ path, at }: Spot) =>
      this.before.some((spot) => spot.path === path && `${spot.at}` === `${at}`);
    const chances = spots.filter(rests);
    this.before = spots;
    return chances;
  }

  private async take({ path, point }: Spot): Promise<void> {
    const { scene, signs } = this.sight;
    const row = this.rows().find(({ press }) => [press].flat().includes(path)) as Row;
    const step = `${scene} ${row.when ?? 'free'}`;
    this.options.say?.(`${String(this.ticks).padStart(6)}  ${step}: ${path}`);
    await this.point(point);
    await this.shot(`${step} 1 ${path}`);
    await this.press();
    if (typeof row.press !== 'string') this.used.add(path);
    if (row.on) await this.putDown(row.on, step);
    await this.wait(A_MOMENT);
    await this.shot(`${step} 3 done`);
    // A tap shows its effect by itself: by a new screen, or by a sign that goes.
    for (let waited = 0; !row.on; waited += LOOK_EVERY) {
      await this.look();
      if (this.sight.scene !== scene || `${this.sight.signs}` !== `${signs}`) return;
      if (waited > LONGEST_WAIT) throw this.failure(`a press on ${path} changes nothing`);
      await this.wait(LOOK_EVERY);
    }
  }

  private async putDown(on: string | readonly string[], step: string): Promise<void> {
    await this.look();
    if (!this.sight.carries) throw this.failure('what was pressed does not come along');
    await this.wait(A_MOMENT);
    await this.shot(`${step} 2 ${this.sight.carries}`);
    const place = this.any(await this.page.evaluate(find, [[on].flat(), false] as const));
    if (!place) throw this.failure(`${on} is nowhere to be seen`);
    await this.point(place.point);
    await this.wait(1);
    await this.press();
    await this.look();
    if (this.sight.carries) throw this.failure(`it cannot be put on ${on}`);
  }

  private any<T>(of: readonly T[]): T | undefined {
    return of[Math.floor(this.dice() * of.length)];
  }

  // --- the page's own pointer and clock ---------------------------------------------------------

  private async look(): Promise<void> {
    const before = this.sight?.scene;
    this.sight = await this.page.evaluate(look);
    if (this.sight.scene !== before) this.used.clear();
    if (this.complaints.length > 0) throw this.failure('the console is not clean');
  }

  private async point(point: Point): Promise<void> {
    const { x, y } = await onPage(this.page, point);
    await this.page.mouse.move(x, y, { steps: this.options.atNormalSpeed ? 30 : 1 });
  }

  private async press(): Promise<void> {
    await this.page.mouse.down();
    await this.page.mouse.up();
  }

  private async wait(ticks: number): Promise<void> {
    const every = this.options.shots?.every ?? Infinity;
    for (let left = ticks; left > 0; ) {
      const now = Math.min(left, every - (this.ticks % every) || Infinity);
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
    const file = `${number} ${this.ticks} ${name}`.trim().replaceAll(' ', '-');
    const path = join(this.options.shots.folder, `${file}.png`);
    await this.page.screenshot({ path });
  }

  private failure(what: string): Error {
    const { scene, signs, carries } = this.sight;
    const wanted = this.rows().flatMap(({ press }) => press);
    const lines = [
      `Seed ${this.options.seed}, tick ${this.ticks}: ${what}.`,
      `On ${scene}; signs: ${signs.join(', ') || 'none'}; on the pointer: ${carries ?? 'nothing'}`,
      `To be pressed: ${wanted.join(' ') || 'nothing that the player knows of'}`,
    ];
    return new Error([...lines, ...this.complaints].join('\n'));
  }
}
