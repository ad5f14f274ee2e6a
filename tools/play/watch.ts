import { content } from '../../src/content.ts';
import { state } from '../../src/controller/state.ts';
import { SOUND_OF } from '../../src/sound/ids.ts';
import type { SoundLog } from '../../src/sound/log.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { marksOf } from '../../src/stage/draw.ts';
import { holds } from '../../src/stage/holds.ts';
import { picturesIn } from '../../src/stage/shown.ts';
import type { Stage } from '../../src/stage/stage.ts';
import { visits } from './walk.ts';

/** Each child by the pictures of her face, and by the things on the pointer that show her whole. */
const CHILDREN = {
  Pimbo: { faces: ['_7a', '_139a', '_336a1', 'pmbl_head001'], carried: /^D(pimbo|both)\d?$/ },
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
const isStillEating = (id: string) =>
  id === 'eatSound' && state.currentStep?.seek('pimbo3')?.label === 'eat';

const listed = (ids: readonly string[]) => ids.toSorted().join(', ') || 'nothing';

/** For each visit of a level, the loops with which it begins. */
const loopsOf = ({ symbol }: Clip) =>
  visits
    .filter(({ level }) => symbol === `Level${level.number}`)
    .map(({ loops }) => loops.map((handle): string => SOUND_OF[handle]));

/** What a parent would notice over the child's shoulder. It is asked after every tick. */
export class Watch {
  private scene: Clip | undefined;
  /** The loops that belong to the scene, and for how many ticks the others have sounded. */
  private own: readonly string[] = [];
  private deeds = new Map<string, number>();

  constructor(
    private readonly stage: Stage,
    private readonly sounds: SoundLog,
  ) {}

  fault(): string | undefined {
    const scene = this.stage.root.added.at(-1) as Clip;
    const arrival = scene === this.scene ? undefined : this.arriveAt(scene);
    return arrival ?? this.strayLoop(scene) ?? stuckOnPointer(scene) ?? twins();
  }

  private arriveAt(scene: Clip): string | undefined {
    this.scene = scene;
    const begins = loopsOf(scene);
    this.own = ON_SCREEN[scene.symbol] ?? begins.flat();
    const heard = listed(this.sounds.looping);
    if (begins.length === 0 || begins.some((loops) => listed(loops) === heard)) return undefined;
    return `${scene.symbol} begins with ${heard} looping, but should with ${listed(begins[0] ?? [])}`;
  }

  private strayLoop({ symbol }: Clip): string | undefined {
    const { looping } = this.sounds;
    const twice = looping.find((id, i) => looping.indexOf(id) < i);
    if (twice) return `${twice} loops twice: stop its handle before it is started again`;
    const others = looping.filter((id) => !this.own.includes(id));
    if (others.length > 0 && symbol in ON_SCREEN) return `${listed(others)} loops on ${symbol}`;
    // While the player is away nothing is heard, and nothing ends.
    const heard = holds.Paused || holds.lockGame ? 0 : 1;
    this.deeds = new Map(others.map((id) => [id, (this.deeds.get(id) ?? 0) + heard]));
    const endless = others.find(
      (id) => (this.deeds.get(id) ?? 0) > LONGEST_DEED && !isStillEating(id),
    );
    return endless && `${endless} loops without end`;
  }
}

function stuckOnPointer(scene: Clip): string | undefined {
  const thing = state.dragObject;
  if (!thing) return undefined;
  if (thing.scene !== scene) return `${thing.path} is still on the pointer on ${scene.symbol}`;
  return thing.visible && thing.onDisplay ? undefined : `${thing.path} is carried, but not seen`;
}

const picturesOf = new Map<string, ReadonlyMap<string, number>>();

/** Most of the stage has no face in it on any frame, and is not searched. */
function showsAny(clip: Clip, pictures: readonly string[]): boolean {
  const { symbol, visible, alpha } = clip;
  if (!visible || alpha <= 0) return false;
  const within = picturesOf.get(symbol) ?? picturesIn(content, [symbol]);
  picturesOf.set(symbol, within);
  if (!pictures.some((picture) => within.has(picture))) return false;
  let shows = pictures.includes(symbol);
  clip.eachChild((child) => {
    shows ||= showsAny(child, pictures);
  });
  return shows;
}

/** Whether two parts of the level show the same child within the stage. */
function twins(): string | undefined {
  for (const [name, { faces, carried }] of Object.entries(CHILDREN)) {
    const parts: Clip[] = [];
    state.currentStep?.eachChild((part) => {
      if (carried.test(part.member) ? part === state.dragObject : showsAny(part, faces))
        parts.push(part);
    });
    if (parts.length < 2) continue;
    const marks = marksOf(state.currentStep as Clip, (state.currentStep as Clip).matrix(), 1);
    const seen = parts.filter(
      (part) =>
        part === state.dragObject ||
        marks.some(({ clip }) => faces.includes(clip.symbol) && isIn(clip, part)),
    );
    if (seen.length > 1)
      return `${name} is seen twice: ${seen.map(({ path }) => path).join(' and ')}`;
  }
  return undefined;
}

const isIn = (clip: Clip | null, part: Clip): boolean =>
  clip !== null && (clip === part || isIn(clip.parent, part));
