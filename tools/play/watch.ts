import type { State } from '../../src/controller/state.ts';
import type { Holds } from '../../src/shell/holds.ts';
import type { SoundLog } from '../../src/sound/log.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { marksOf } from '../../src/stage/draw.ts';
import { drawsAt } from '../../src/stage/press.ts';
import { picturesIn } from '../../src/stage/shown.ts';
import type { Stage } from '../../src/stage/stage.ts';
import type { SymbolSource } from '../../src/stage/symbol.ts';

// This file is also built into a script for the page, so it is handed the game and imports none.

/** As the page's handle names them. */
interface Game {
  stage: Stage;
  lib: SymbolSource;
  state: State;
  holds: Holds;
  sounds: SoundLog;
}

/** For each level's scene, the loops with which each of its visits begins. */
type Arrivals = Readonly<Record<string, readonly (readonly string[])[]>>;

/** Each child by the pictures of her face, and by the things on the pointer that show her whole. */
const CHILDREN = {
  Pimbo: {
    faces: ['_7a', '_139a', '_336a1', 'pmbl_head001', 'pmbl_head0002'],
    carried: /^D(pimbo|both)\d?$/,
  },
  Kirro: { faces: ['_49a'], carried: /^D(kirro|both)\d?$/ },
};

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

const listed = (ids: readonly string[]) => ids.toSorted().join(', ') || 'nothing';

/**
 * What a parent would notice over the child's shoulder. Asked after every tick, it tells each fault
 * once. Without `arrivals` it only looks, and does not listen.
 */
export function watch(game: Game, arrivals?: Arrivals): () => string | undefined {
  const ear = arrivals && new Ear(game, arrivals);
  const told = new Set<string>();
  let hidden = 0;
  return () => {
    const scene = game.stage.root.added.at(-1) as Clip;
    const hides = hidesHand(game, scene);
    hidden = hides ? hidden + 1 : 0;
    const fault =
      (hidden > WAY_MADE_IN ? `${hides} hides what the hand points at` : undefined) ??
      ear?.fault(scene) ??
      stuckOnPointer(game, scene) ??
      twins(game);
    if (!fault || told.has(fault)) return undefined;
    told.add(fault);
    return fault;
  };
}

/** Hears loops that sound where they don't belong. */
class Ear {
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

/** In so many ticks a thing that a finger has left somewhere is out of the hand's way. */
const WAY_MADE_IN = 24;

/** What lies over the pointing hand, or is carried by a finger and lies over the place it shows. */
function hidesHand({ state, holds }: Game, scene: Clip): string | undefined {
  const finger = scene.seek('hand1')?.seek('hand1');
  if (!finger?.onDisplay || holds.Paused || holds.lockGame) return undefined;
  const over: Clip[] = holds.isMobile && state.dragObject ? [state.dragObject] : [];
  let isOver = false;
  scene.eachChild((child) => {
    if (isOver && child.visible && child.member !== 'bigHand') over.push(child);
    isOver ||= child === finger.parent;
  });
  return over.find((clip) => drawsAt(clip, finger.x, finger.y))?.path;
}

function stuckOnPointer({ state }: Game, scene: Clip): string | undefined {
  const thing = state.dragObject;
  if (!thing) return undefined;
  if (thing.scene !== scene) return `${thing.path} is still on the pointer on ${scene.symbol}`;
  return thing.visible && thing.onDisplay ? undefined : `${thing.path} is carried, but not seen`;
}

const picturesOf = new Map<string, ReadonlyMap<string, number>>();

/** The heads in a clip. Most of the stage has no face in it on any frame, and is not searched. */
function headsIn(lib: SymbolSource, clip: Clip, faces: readonly string[]): Clip[] {
  const { symbol, visible, alpha } = clip;
  if (!visible || alpha <= 0) return [];
  if (faces.includes(symbol)) return [clip.parent as Clip];
  const within = picturesOf.get(symbol) ?? picturesIn(lib, [symbol]);
  picturesOf.set(symbol, within);
  if (!faces.some((face) => within.has(face))) return [];
  const heads: Clip[] = [];
  clip.eachChild((child) => heads.push(...headsIn(lib, child, faces)));
  return heads;
}

/** Whether the level shows the same child twice within the stage. */
function twins({ stage, lib, state }: Game): string | undefined {
  for (const [name, { faces, carried }] of Object.entries(CHILDREN)) {
    // One head may be drawn from two faces.
    const found = new Set<Clip>();
    state.currentStep?.eachChild((part) => {
      if (!carried.test(part.member)) for (const head of headsIn(lib, part, faces)) found.add(head);
      else if (part === state.dragObject) found.add(part);
    });
    if (found.size < 2) continue;
    const { width, height } = stage.pictures.view;
    const marks = marksOf(stage.root, [width / stage.width, 0, 0, height / stage.height, 0, 0], 1);
    // Upside down, it is her reflection.
    const upright = marks.filter(({ m }) => m[3] > 0).map(({ clip }) => clip.parent);
    const seen = [...found].filter((one) => one === state.dragObject || upright.includes(one));
    if (seen.length > 1)
      return `${name} is seen twice: ${seen.map(({ path }) => path).join(' and ')}`;
  }
  return undefined;
}
