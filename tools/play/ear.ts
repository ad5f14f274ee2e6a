import type { State } from '../../src/controller/state.ts';
import type { Clip } from '../../src/stage/clip.ts';
import type { Game } from './senses.ts';

/** For each level's scene, the loops with which each of its visits begins. */
export type Arrivals = Record<string, string[][]>;

const OUTDOORS = 'natureAmbienceSound';
/** What may loop on each screen. */
const ON_SCREEN: Readonly<Record<string, readonly string[]>> = {
  Welcome: ['welcomeSound'],
  InstructionScreen: ['welcomeSound'],
  CreditScreen: ['welcomeSound'],
  LevelInstruction: ['ingameSound1', 'ingameSound2', OUTDOORS],
  LevelUp: ['ingameSound1', OUTDOORS],
  YouWinScreen: ['winSound', OUTDOORS],
};

/** Any loop but a place's own belongs to something that is done, and nothing is done for longer. */
const LONGEST_DEED = 400;

/** But at the lake Pimbo eats on, however long it takes until Kirro has her plum too. */
const isStillEating = (id: string, state: State) =>
  id === 'eatSound' && state.currentStep?.seek('pimbo3')?.label === 'eat';

const listed = (ids: readonly string[]) => [...ids].sort().join(', ') || 'nothing';

/** Hears loops that sound where they don't belong. */
export class Ear {
  private scene: Clip | undefined;
  /** The loops that belong to the scene, and for how many ticks the others have sounded. */
  private own: readonly string[] = [];
  private deeds = new Map<string, number>();

  constructor(
    private readonly game: Game,
    private readonly arrivals: Arrivals,
  ) {}

  fault(scene: Clip): string | undefined {
    const arrival = scene === this.scene ? undefined : this.arriveAt(scene);
    return arrival ?? this.strayLoop(scene);
  }

  private arriveAt(scene: Clip): string | undefined {
    this.scene = scene;
    const begins = this.arrivals[scene.symbol] ?? [];
    this.own = ON_SCREEN[scene.symbol] ?? begins.flat();
    const heard = listed(this.game.sounds.looping);
    if (begins.length === 0 || begins.some((loops) => listed(loops) === heard)) return undefined;
    return `${scene.symbol} begins with ${heard} looping, but should with ${listed(begins[0] ?? [])}`;
  }

  private strayLoop({ symbol }: Clip): string | undefined {
    const { sounds, holds, state } = this.game;
    const { looping } = sounds;
    const twice = looping.find((id, i) => looping.indexOf(id) < i);
    if (twice) return `${twice} loops twice: stop its handle before it is started again`;
    const others = looping.filter((id) => !this.own.includes(id));
    if (others.length > 0 && symbol in ON_SCREEN) return `${listed(others)} loops on ${symbol}`;
    // While the player is away nothing is heard, and nothing ends.
    const heard = holds.Paused || holds.lockGame ? 0 : 1;
    this.deeds = new Map(others.map((id) => [id, (this.deeds.get(id) ?? 0) + heard]));
    const endless = others.find(
      (id) => (this.deeds.get(id) ?? 0) > LONGEST_DEED && !isStillEating(id, state),
    );
    return endless && `${endless} loops without end`;
  }
}
