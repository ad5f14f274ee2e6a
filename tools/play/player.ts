import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { type Random, random } from '../../audio/dsp/random.ts';
import { openGame } from '../../test/browser/page.ts';
import { dropPoints, look, type Point, pressPoints, type Sight } from './look.ts';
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

/** A press that can be made now. */
interface Chance {
  row: Row;
  name: string;
  points: readonly Point[];
}

/** Nothing in the story takes longer than this from one press to the next. */
const LONGEST_WAIT = 700;
const LOOK_EVERY = 6;
const TICK_MS = 1000 / 24;
/** How long a player takes to see what a press did. */
const A_MOMENT = 8;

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
  private before: Sight | undefined;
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
      if (this.sight.scene === 'LevelInstruction' && !walk[`Level${this.sight.level}`]) {
        return this.sight;
      }
      const chance = await this.chance();
      if (chance) {
        await this.take(chance);
        waited = 0;
      }
      await this.wait(LOOK_EVERY);
    }
    throw this.failure('there is nothing to do');
  }

  /** What slides into place is left alone until it rests. */
  private async chance(): Promise<Chance | undefined> {
    const { scene, signs, open } = this.sight;
    const rests = (name: string) => open[name] && `${open[name]}` === `${this.before?.open[name]}`;
    const chances = (walk[scene] ?? [])
      .filter(({ when }) => (when ? signs.includes(when) : signs.length === 0))
      .flatMap((row) => [row.press].flat().map((name) => ({ row, name })))
      .filter(({ name }) => rests(name));
    const one = this.any(chances);
    if (!one) return undefined;
    const points = await this.page.evaluate(pressPoints, one.name);
    return points.length > 0 ? { ...one, points } : undefined;
  }

  private async take({ row, name, points }: Chance): Promise<void> {
    const { scene, signs } = this.sight;
    const step = `${scene} ${row.when ?? 'free'}`;
    this.options.say?.(`${String(this.ticks).padStart(6)}  ${step}: ${name}`);
    await this.point(points);
    await this.shot(`${step} 1 ${name}`);
    await this.press();
    if (row.on) await this.putDown(row.on, step);
    await this.wait(A_MOMENT);
    await this.shot(`${step} 3 done`);
    // A tap shows its effect by itself, by a new screen or a sign that goes.
    for (let waited = 0; !row.on; waited += LOOK_EVERY) {
      await this.look();
      if (this.sight.scene !== scene || `${this.sight.signs}` !== `${signs}`) return;
      if (waited > LONGEST_WAIT) throw this.failure(`a press on ${name} changes nothing`);
      await this.wait(LOOK_EVERY);
    }
  }

  private async putDown(on: string | readonly string[], step: string): Promise<void> {
    await this.look();
    if (!this.sight.carries) throw this.failure('what was pressed does not come along');
    await this.wait(A_MOMENT);
    const places: Point[][] = [];
    for (const path of [on].flat()) places.push(await this.page.evaluate(dropPoints, path));
    const place = this.any(places.filter((points) => points.length > 0));
    if (!place) throw this.failure(`${on} is nowhere to be seen`);
    await this.point(place);
    await this.wait(1);
    await this.shot(`${step} 2 ${this.sight.carries}`);
    await this.press();
    await this.look();
    if (this.sight.carries) throw this.failure(`it cannot be put on ${on}`);
  }

  private any<T>(of: readonly T[]): T | undefined {
    return of[Math.floor(this.dice() * of.length)];
  }

  // --- the page's own pointer and clock ---------------------------------------------------------

  private async look(): Promise<void> {
    this.before = this.sight;
    this.sight = await this.page.evaluate(look);
    if (this.complaints.length > 0) throw this.failure('the console is not clean');
  }

  /** Moves the pointer to the point that lies nearest to the middle of all these. */
  private async point(points: readonly Point[]): Promise<void> {
    const mean = (i: 0 | 1) => points.reduce((sum, point) => sum + point[i], 0) / points.length;
    const middle = [mean(0), mean(1)] as const;
    const distance = ([x, y]: Point) => Math.hypot(x - middle[0], y - middle[1]);
    const [x, y] = points.reduce((a, b) => (distance(b) < distance(a) ? b : a));
    const area = await this.page.locator('#canvas').boundingBox();
    if (!area) throw this.failure('the page shows no stage');
    await this.page.mouse.move(area.x + (x / 800) * area.width, area.y + (y / 480) * area.height, {
      steps: this.options.atNormalSpeed ? 30 : 1,
    });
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
    const path = join(this.options.shots.folder, `${file}.jpg`);
    await this.page.screenshot({ path, quality: 85 });
  }

  private failure(what: string): Error {
    const { scene, signs, carries, open } = this.sight;
    return new Error(
      [
        `Seed ${this.options.seed}, tick ${this.ticks}: ${what}.`,
        `On ${scene}; signs: ${signs.join(', ') || 'none'}; on the pointer: ${carries ?? 'nothing'}`,
        `Open to presses: ${Object.keys(open).join(' ') || 'nothing'}`,
        ...this.complaints,
      ].join('\n'),
    );
  }
}
