import type { Point, Sight } from './look.ts';
import type { Mischief, Options } from './player.ts';
import type { Seat } from './seat.ts';
import { seeded } from './seeded.ts';
import { rowsOn } from './walk.ts';

/** So many chapters of one game end otherwise than by Next, at most. */
const DETOURS = 2;

/** A child who presses everything, at any moment, twice, and wanders off. */
class Wild implements Mischief {
  isHasty = false;
  private readonly dice: () => number;
  /** How likely a stray press is at each turn. */
  private fidgets = 0;
  private moodEnds = 0;
  private detours = 0;
  private scene = '';
  private signs = '';

  constructor(
    private readonly seat: Seat,
    private readonly options: Options,
  ) {
    this.dice = seeded(`wild ${options.seed}`);
  }

  async act({ scene, signs }: Sight): Promise<void> {
    const [left, isNew] = [this.scene, scene !== this.scene];
    this.scene = scene;
    if (isNew && left === 'LevelUp' && scene !== 'LevelInstruction') this.detours++;
    // A calm spell lasts until the story has gone on: no lucky press helps it out of a dead end.
    const hasGoneOn = `${signs}` !== this.signs;
    const mayChange = this.fidgets > 0 || isNew || hasGoneOn;
    this.signs = `${signs}`;
    if (mayChange && this.seat.now() >= this.moodEnds) this.changeMood();
    // Children fret only while they ask for something, and that is seldom when she leaves by chance.
    if (hasGoneOn && signs.length > 0 && this.happens(0.05)) {
      return this.leave('idle', 360 + this.upTo(400));
    }
    // About twice a minute of the game, however often she looks.
    if (this.happens(this.isHasty ? 1 / 720 : 1 / 120)) return this.leave();
    if (scene !== 'LevelUp') {
      if (this.happens(this.fidgets)) await this.stray(scene);
    } else if (this.detours < DETOURS) {
      if (isNew && this.happens(0.3)) await this.turnBack();
      else if (this.happens(this.fidgets / 10)) await this.stray(scene);
    }
  }

  private changeMood(): void {
    this.isHasty = this.happens(0.4);
    this.fidgets = this.any([0, 0, 0.1, 0.4, 0.9]);
    this.moodEnds = this.seat.now() + this.upTo(300);
  }

  /** Anywhere, on any thing that has a name, or on one that has its turn at some other time. */
  private async stray(scene: string): Promise<void> {
    const known = rowsOn(scene).flatMap(({ press, on = [] }) => [press, on].flat());
    const named = await this.seat.names();
    const path = this.any(this.any([known, known, named, []]));
    const [spot] = path ? await this.seat.find([path], false) : [];
    await this.press(spot?.point ?? [this.upTo(800), this.upTo(480)], spot?.path ?? 'anywhere');
  }

  private async turnBack(): Promise<void> {
    const button = this.any(['mc.BtnReplay', 'mc.BtnReplay', 'mc.BtnHome']);
    await this.seat.wait(12 + this.upTo(40));
    // A press just before may have chosen already.
    if ((await this.seat.look()).scene !== 'LevelUp') return;
    const [spot] = await this.seat.find([button], true);
    if (spot) await this.press(spot.point, button);
  }

  private async press(point: Point, what: string): Promise<void> {
    const times = this.any([1, 1, 2, 2, 3]);
    this.options.say?.(`        astray: ${what} at ${point}, ${times} x`);
    await this.seat.point(point);
    for (let i = 0; i < times; i++) {
      if (i > 0) await this.seat.wait(this.any([0, 1, 4]));
      await this.seat.press();
    }
  }

  /** She does nothing for long, hides the page, turns the phone upright, or both of these. */
  private async leave(
    how = this.any(['idle', 'hidden', 'upright', 'hidden and upright']),
    ticks = this.upTo(this.any([30, 300, 900])),
  ): Promise<void> {
    this.options.say?.(`        astray: ${how} for ${ticks} ticks`);
    // Timelines go on behind the hint to turn the phone, and behind the tap overlay.
    await this.seat.stayAway(ticks, {
      isHidden: how.includes('hidden'),
      isUpright: how.includes('upright'),
    });
  }

  private happens(likelihood: number): boolean {
    return this.dice() < likelihood;
  }

  private upTo(end: number): number {
    return Math.floor(this.dice() * end);
  }

  private any<T>(of: readonly T[]): T {
    return of[this.upTo(of.length)] as T;
  }
}

/** The options of a game in which the player also does all that it should not. */
export const wild = (seat: Seat, options: Options): Options => ({
  ...options,
  mischief: new Wild(seat, options),
});
