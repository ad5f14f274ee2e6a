import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Row } from '../../src/levels/shared/play.ts';
import { areKin } from './kin.ts';
import type { Point, Sight, Spot } from './look.ts';
import { lookOf } from './looks.ts';
import type { Seat } from './seat.ts';
import { seeded } from './seeded.ts';
import { looksOn, rowsOn, type Visit } from './walk.ts';

export interface Options {
  /** The same seed plays the same game. */
  seed: string;
  /** Left out: from the welcome screen. */
  from?: Visit;
  /** Only until the scene in which it began gives way to another. */
  oneScene?: boolean;
  /** Only until this scene comes up. Left out: to the win screen. */
  until?: string;
  /** What is pressed where there is a choice: `farmBtn`. */
  prefers?: string;
  /** What else the player gets up to. */
  mischief?: Mischief;
  /** How likely the player lets the children wait before a press, from 0 to 1. */
  dawdles?: number;
  /** Where pictures of each step are kept, and one after so many ticks between them. */
  shots?: { folder: string; every?: number };
  say?: (line: string) => void;
}

/** What a child does besides playing the game. */
export interface Mischief {
  /** For now every step is taken on the first tick on which it can be. */
  readonly isHasty: boolean;
  /** Its turn, before each look. */
  act(sight: Sight): Promise<void>;
}

/** Nothing in the story takes longer than this from one press to the next. */
const LONGEST_WAIT = 1500;
/** And no scene has so many steps: it goes round in circles. */
const MOST_STEPS = 300;
const LOOK_EVERY = 6;
/** How long a player takes to see what a press did. */
const A_MOMENT = 8;
/** So long that a child looks up, grows tense, sobs, and is tense again. */
const A_LONG_TIME = 500;

/** Plays a new game; returns what is seen at its end. */
export async function play(seat: Seat, options: Options): Promise<Sight> {
  await seat.begin(options.seed, options.from);
  return new Player(seat, options).play();
}

/** From the win screen, by Play Again, into another game. With the same seed it is the same game. */
export async function playAgain(seat: Seat, options: Options): Promise<Sight> {
  await new Player(seat, { seed: options.seed, until: 'Welcome' }).play();
  await seat.sow(options.seed);
  return new Player(seat, options).play();
}

/** All that tells one step of the story from the next. */
const moment = ({ scene, signs, carries }: Sight) => `${scene} ${signs} ${carries}`;

class Player {
  private readonly dice: () => number;
  private sight!: Sight;
  /** What could have been pressed at the last look. */
  private before: readonly Spot[] = [];
  /** Of those that are each pressed once, the ones that have been, on this screen. */
  private readonly used = new Set<string>();
  /** The last step, until it shows its effect: by a new screen, a sign that goes, a free pointer. */
  private taken: { row: Row; path: string; step: string } | undefined;
  /** Ticks since the story last moved, and how often it has on this screen. */
  private waited = 0;
  private steps = 0;
  private ticks = 0;
  private shots = 0;

  constructor(
    private readonly seat: Seat,
    private readonly options: Options,
  ) {
    this.dice = seeded(options.seed);
    if (options.shots) mkdirSync(options.shots.folder, { recursive: true });
  }

  async play(): Promise<Sight> {
    const { oneScene, until = 'YouWinScreen', mischief } = this.options;
    const first = (await this.look()).scene;
    const isOver = ({ scene }: Sight) => (oneScene ? scene !== first : scene === until);
    while (this.waited < LONGEST_WAIT && this.steps < MOST_STEPS) {
      const gap = mischief?.isHasty ? 1 : LOOK_EVERY;
      await this.wait(gap);
      this.waited += gap;
      if (mischief && !isOver(await this.look())) await mischief.act(this.sight);
      if (isOver(await this.look())) return this.sight;
      if (this.sight.carries) await this.putDown();
      else if (!this.taken) await this.take(await this.choose());
    }
    if (this.steps >= MOST_STEPS) throw this.failure('the scene never ends');
    throw this.failure(
      this.taken ? `a press on ${this.taken.path} changes nothing` : 'there is nothing to do',
    );
  }

  /** The steps for which it is time. */
  private rows(): Row[] {
    const { scene, signs } = this.sight;
    return rowsOn(scene).filter(({ when, hand }) => {
      const wanted = [when ?? [], hand ? `hand ${hand}` : []].flat();
      return wanted.length > 0 ? wanted.every((sign) => signs.includes(sign)) : signs.length === 0;
    });
  }

  /** One of what can be pressed now. What slides into place is left alone until it rests. */
  private async choose(): Promise<Spot | undefined> {
    const { prefers = '', mischief } = this.options;
    const paths = this.rows().flatMap(({ press }) => press);
    const left = paths.filter((path) => !this.used.has(path));
    const spots = left.length > 0 ? await this.seat.find(left, true) : [];
    const rests = ({ path, at }: Spot) =>
      this.before.some((spot) => spot.path === path && `${spot.at}` === `${at}`);
    const chances = mischief?.isHasty ? spots : spots.filter(rests);
    this.before = spots;
    return chances.find(({ path }) => path === prefers) ?? this.any(chances);
  }

  private async take(spot: Spot | undefined): Promise<void> {
    if (!spot) return;
    const { path } = spot;
    const row = this.rows().find(({ press }) => [press].flat().includes(path)) as Row;
    const step = `${this.sight.scene} ${this.sight.signs.join(' ') || 'free'}`;
    await this.checkLooks();
    // A child who frets takes another pose.
    const [now] = (await this.dawdle()) ? await this.seat.find([path], true) : [spot];
    if (!now) throw this.failure(`after a long wait ${path} cannot be pressed any more`);
    this.options.say?.(`${String(this.ticks).padStart(6)}  ${step}: ${path}`);
    await this.seat.point(this.aim(now));
    await this.shot(`${step} 1 ${path}`);
    const wish = await this.wishOf(row);
    const pressed = await this.seat.pictures(path);
    await this.seat.press();
    const { carries } = row.on ? await this.look() : this.sight;
    // After mischief a thing may have been used already: then the player simply tries again.
    if (this.options.mischief && !carries) return;
    if (typeof row.press !== 'string') this.used.add(path);
    if (row.on && !carries) throw this.failure(`${path} does not come along`);
    const carried = carries ? await this.seat.pictures(carries) : [];
    const meant = row.shows ? [row.shows] : [...pressed, ...carried];
    if (wish.length > 0 && !areKin(wish, meant))
      throw this.failure(`the bubble shows ${wish}, but what is taken is ${meant}`);
    this.taken = { row, path, step };
    this.waited = 0;
    await this.see(row.on ? `${step} 2 ${carries}` : `${step} 3 done`);
  }

  /** Whether the steps before have left each thing as the story tells. */
  private async checkLooks(): Promise<void> {
    const { scene, signs } = this.sight;
    for (const [thing, looks] of Object.entries(looksOn(scene))) {
      const told = signs.flatMap((sign) => looks[sign] ?? [])[0];
      const look = told && lookOf(await this.seat.pictures(thing), Object.values(looks));
      if (look !== told)
        throw this.failure(`the look of ${thing} is "${look}", and by now should be "${told}"`);
    }
  }

  /** The pictures in the bubble that asks for this step. */
  private async wishOf({ when = '' }: Row): Promise<string[]> {
    const who = /^([HAM]) /.exec(when)?.[1];
    return who ? this.seat.pictures(`bubble${who}.hint`) : [];
  }

  private async putDown(): Promise<void> {
    const { scene, carries } = this.sight;
    const { row, step = `${scene} astray` } = this.taken ?? {};
    // For what a stray press has taken up, every place is tried.
    const places = row?.on ? [row.on] : rowsOn(scene).flatMap(({ on = [] }) => [on].flat());
    if (row?.on) await this.dawdle();
    for (const on of new Set(places)) {
      const place = this.any(await this.seat.find([on].flat(), false));
      if (!place) continue;
      await this.seat.point(row?.on ? this.aim(place) : place.point);
      await this.shot(`${step} 2 over ${place.path}`);
      await this.seat.press();
      if ((await this.look()).carries !== carries) return this.see(`${step} 3 done`);
    }
    // The view through the binoculars goes by itself.
    if (row?.on) throw this.failure(`${carries} cannot be put on ${row.on}`);
  }

  /** Where a hand points, she presses on its very rings. */
  private aim({ path, point, isPointedAt }: Spot): Point {
    const { rings } = this.sight;
    if (rings && !isPointedAt) throw this.failure(`the hand points at ${rings}, beside ${path}`);
    return rings ?? point;
  }

  /** Takes a moment to see what a press did. */
  private async see(what: string): Promise<void> {
    if (!this.options.mischief?.isHasty) await this.wait(A_MOMENT);
    await this.shot(what);
  }

  private async dawdle(): Promise<boolean> {
    const does = this.dice() < (this.options.dawdles ?? 0);
    if (does) await this.wait(A_LONG_TIME);
    return does;
  }

  private any<T>(of: readonly T[]): T | undefined {
    return of[Math.floor(this.dice() * of.length)];
  }

  private async look(): Promise<Sight> {
    const before: Sight | undefined = this.sight;
    this.sight = await this.seat.look();
    if (this.sight.scene !== before?.scene) {
      this.used.clear();
      this.steps = 0;
    }
    if (before && moment(this.sight) !== moment(before)) {
      // While a thing is carried, signs come and go: the step lasts until it is put down.
      if (!before.carries || before.carries !== this.sight.carries) this.taken = undefined;
      this.waited = 0;
      this.steps++;
    }
    if (this.seat.complaints.length > 0) throw this.failure('something is wrong');
    return this.sight;
  }

  private async wait(ticks: number): Promise<void> {
    const every = this.options.shots?.every ?? Infinity;
    for (let left = ticks; left > 0; ) {
      const now = Math.min(left, every - (this.ticks % every));
      await this.seat.wait(now);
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
    await this.seat.shot(join(this.options.shots.folder, `${file}.png`));
  }

  private failure(what: string): Error {
    const { scene, signs, carries, doing } = this.sight;
    const wanted = this.rows().flatMap(({ press }) => press);
    const lines = [
      `Seed ${this.options.seed}, tick ${this.ticks}: ${what}.`,
      ...this.seat.complaints,
      `On ${scene}; signs: ${signs.join(', ') || 'none'}; on the pointer: ${carries ?? 'nothing'}`,
      `Acting: ${doing.join(', ') || 'nobody'}`,
      `To be pressed: ${wanted.join(' ') || 'nothing that the player knows of'}`,
    ];
    return new Error(lines.join('\n'));
  }
}
