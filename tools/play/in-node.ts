import { writeFileSync } from 'node:fs';
import { setImmediate } from 'node:timers/promises';
import { createCanvas } from '@napi-rs/canvas';
import { content } from '../../src/content.ts';
import { dice } from '../../src/controller/chance.ts';
import { callPause, callUnpause, startGame } from '../../src/controller/level.ts';
import { levelupLockUnlock } from '../../src/controller/level-up.ts';
import { backToWelcome } from '../../src/controller/screens.ts';
import { resetGame, state } from '../../src/controller/state.ts';
import { handleVisibilityChange } from '../../src/shell/away.ts';
import { holds } from '../../src/shell/holds.ts';
import { settleOrientation } from '../../src/shell/portrait.ts';
import { loopAnew, stopAllHandles } from '../../src/sound/handles.ts';
import { SoundLog } from '../../src/sound/log.ts';
import { useSoundBackend } from '../../src/sound/sound.ts';
import type { Context } from '../../src/stage/canvas.ts';
import { extentOfPath } from '../../src/stage/extent.ts';
import { drawsAt } from '../../src/stage/press.ts';
import { tellStoryOn } from '../../src/story.ts';
import { nodeStage } from '../node-stage.ts';
import { find, look, names, type Point, pictures } from './look.ts';
import type { Absence, Seat } from './seat.ts';
import { seeded } from './seeded.ts';
import { score, type Visit } from './walk.ts';
import { watch } from './watch.ts';

/** Pixels of a picture. A phone stretches the stage over its whole window. */
const WINDOWS = { desktop: [1600, 960], phone: [1688, 780] } as const;

interface Roll {
  /** How many tasks were left, and which of them came. */
  among: number;
  came: number;
}

/** A new game, standing before the first tick of a visit. */
export function arriveAt({ level, state: left, loops }: Visit): void {
  stopAllHandles();
  resetGame();
  Object.assign(state, structuredClone(left), { currentLevel: level.number });
  for (const handle of loops) loopAnew(handle);
  startGame();
}

/**
 * The game without a page. From `begin` to `leave` it has the console's warnings and errors, `Math.random`
 * and the story's dice to itself.
 */
export class InNode implements Seat {
  readonly node = nodeStage();
  readonly stage = this.node.stage;
  readonly complaints = this.node.complaints;
  readonly sounds = new SoundLog(() => this.stage.tick);
  /** How the tasks in random order have come. */
  readonly rolls: Roll[] = [];
  private readonly was = {
    warn: console.warn,
    error: console.error,
    random: Math.random,
    roll: dice.roll,
    holds: { ...holds },
  };
  private pointer: Point = [0, 0];
  /** Since the last tick. */
  private isPressed = false;
  private readonly newFault = watch(
    { stage: this.stage, sounds: this.sounds, lib: content, state, holds },
    score,
  );

  /** `order` says which task comes at each roll, as far as it goes. */
  constructor(private readonly options: { phone?: boolean; order?: readonly number[] } = {}) {}

  async begin(seed: string, from?: Visit): Promise<void> {
    const { stage, rolls, options } = this;
    console.warn = console.error = (message: string) => this.complaints.push(message);
    await this.sow(seed);
    dice.roll = (among) => {
      const came = options.order ? (options.order[rolls.length] ?? 0) : this.was.roll(among);
      rolls.push({ among, came });
      return came;
    };
    Object.assign(holds, {
      isMobile: options.phone ?? false,
      gameStarted: true,
      gameMode: 'landscape',
    });
    useSoundBackend(this.sounds);
    tellStoryOn(stage);
    const targetAt = (x: number, y: number) => stage.targetAt(x, y)?.name ?? null;
    Object.assign(globalThis, {
      game: { root: stage.root, state, targetAt, drawsAt, extentOfPath },
    });
    if (from) arriveAt(from);
    else backToWelcome();
  }

  async sow(seed: string): Promise<void> {
    Math.random = seeded(seed);
  }

  leave(): void {
    console.warn = this.was.warn;
    console.error = this.was.error;
    Math.random = this.was.random;
    dice.roll = this.was.roll;
    Object.assign(holds, this.was.holds);
  }

  async look() {
    // What the canvas has taken is given back only when the event loop turns.
    await setImmediate();
    return look();
  }

  async find(paths: readonly string[], toPress: boolean) {
    return find([paths, toPress]);
  }

  async names() {
    return names();
  }

  async pictures(path: string) {
    return pictures(path);
  }

  async point(at: Point): Promise<void> {
    this.pointer = at;
    // A finger comes from nowhere.
    if (!this.options.phone) this.stage.move(...at);
  }

  async press(): Promise<void> {
    this.isPressed = true;
    const press = this.stage.press(...this.pointer);
    this.stage.release(...this.pointer, press);
    // There are no videos here: the press that asks for one opens the padlock.
    levelupLockUnlock();
  }

  async wait(ticks: number): Promise<void> {
    for (let i = 0; i < ticks; i++) {
      this.stage.step();
      const fault = this.newFault(this.isPressed);
      this.isPressed = false;
      if (fault) this.complaints.push(fault);
    }
  }

  async stayAway(ticks: number, { isHidden, isUpright }: Absence): Promise<void> {
    handleVisibilityChange(isHidden, () => ({ callPause }));
    settleOrientation(isUpright);
    await this.wait(ticks);
    handleVisibilityChange(false, () => ({ callPause }));
    settleOrientation(false);
    if (holds.Paused) callUnpause();
  }

  now(): number {
    return this.stage.tick;
  }

  async shot(file: string): Promise<void> {
    const [width, height] = WINDOWS[this.options.phone ? 'phone' : 'desktop'];
    const canvas = createCanvas(width, height);
    this.stage.draw(canvas, canvas.getContext('2d') as unknown as Context);
    writeFileSync(file, await canvas.encode('png'));
  }
}

/** The order after this one, counting through all that there are; nothing after the last. */
export function orderAfter(rolls: readonly Roll[]): number[] | undefined {
  const last = rolls.findLastIndex(({ among, came }) => came + 1 < among);
  if (last < 0) return undefined;
  return rolls.slice(0, last + 1).map(({ came }, i) => (i === last ? came + 1 : came));
}
