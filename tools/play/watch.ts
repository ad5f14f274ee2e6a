import type { Clip } from '../../src/stage/clip.ts';
import { marksOf } from '../../src/stage/draw.ts';
import { apply, unapply } from '../../src/stage/matrix.ts';
import { drawnAt, drawsAt, placeOf } from '../../src/stage/press.ts';
import { type Arrivals, Ear } from './ear.ts';
import { faceWatch } from './faces.ts';
import { moodWatch } from './moods.ts';
import { reader, type Voices } from './reader.ts';
import { actingIn, type Game, isSeen, seenIn } from './senses.ts';

// This file is also built into a script for the page, so it is handed the game and imports none.

/** What is to be heard. */
export interface Score {
  arrivals: Arrivals;
  voices: Voices;
}

/** Each child by the pictures of her face, and by the things on the pointer that show her whole. */
const CHILDREN = {
  Pimbo: {
    faces: ['_7a', '_139a', '_336a1', 'pmbl_head001', 'pmbl_head0002'],
    carried: /^D(pimbo|both)\d?$/,
  },
  Kirro: { faces: ['_49a'], carried: /^D(kirro|both)\d?$/ },
};

const FACES = Object.values(CHILDREN).flatMap(({ faces }) => faces);

/**
 * What a parent would notice over the child's shoulder. Asked after every tick, and told whether
 * there was a press before it, it tells each fault once. Without a score it only looks, and does not
 * listen.
 */
export function watch(game: Game, score?: Score): (isPressed: boolean) => string | undefined {
  const ear = score && new Ear(game, score.arrivals);
  const readAlong = score && reader(game, score.voices);
  const moods = score && moodWatch(game);
  const faces = faceWatch(game);
  const told = new Set<string>();
  let hidden = 0;
  return (isPressed) => {
    const scene = game.stage.root.added.at(-1) as Clip;
    const hides = hidesHand(game, scene);
    hidden = hides ? hidden + 1 : 0;
    const fault =
      (hidden > WAY_MADE_IN ? `${hides} hides what the hand points at` : undefined) ??
      hidesRequest(game, scene) ??
      ear?.fault(scene) ??
      readAlong?.(scene) ??
      moods?.(scene, isPressed) ??
      faces(isPressed) ??
      stuckOnPointer(game, scene) ??
      twins(game);
    if (!fault || told.has(fault)) return undefined;
    told.add(fault);
    return fault;
  };
}

/** In so many ticks a thing that a finger has left somewhere is out of the hand's way. */
const WAY_MADE_IN = 24;

/** What can lie over a part of the scene. The hand that a mouse moves goes everywhere. */
const inFrontOf = (scene: Clip, part: Clip) =>
  scene.children
    .slice(scene.children.indexOf(part) + 1)
    .filter((clip) => isSeen(clip) && clip.member !== 'bigHand');

/** What lies over the pointing hand, or is carried by a finger and lies over the place it shows. */
function hidesHand({ state, holds }: Game, scene: Clip): string | undefined {
  const finger = scene.seek('hand1')?.seek('hand1');
  if (!finger?.onDisplay || holds.Paused || holds.lockGame) return undefined;
  const over = inFrontOf(scene, finger.container);
  if (holds.isMobile && state.dragObject) over.push(state.dragObject);
  return over.find((clip) => drawsAt(clip, finger.x, finger.y))?.path;
}

/** Where the foremost picture that is seen in a clip has its middle. */
function middleOf(clip: Clip): [x: number, y: number] | undefined {
  if (!isSeen(clip)) return undefined;
  const { picture } = clip.timeline;
  const box = picture && clip.stage.pictures.extentOf(picture);
  if (box) return apply(placeOf(clip), (box[0] + box[2]) / 2, (box[1] + box[3]) / 2);
  for (const child of [...clip.children].reverse()) {
    const middle = middleOf(child);
    if (middle) return middle;
  }
  return undefined;
}

/** Whether a clip draws a picture there. Shapes are veils, or take presses unseen. */
function isOpaqueAt(clip: Clip, x: number, y: number): boolean {
  const point = unapply(placeOf(clip), x, y);
  return !!point && !!drawnAt(clip, ...point, false)?.timeline.picture;
}

/** So soon after a bubble has opened, and again in each mood of who waits, it is looked at. */
const A_MOMENT = 5;

/** What lies over an open bubble, over the face of who asks, or over a thing that can be pressed. */
function hidesRequest(game: Game, scene: Clip): string | undefined {
  const { stage, lib, state } = game;
  const people = actingIn(game, scene);
  const asking = (['H', 'A', 'M'] as const).flatMap((who) => {
    const bubble = scene.seek(`bubble${who}`);
    const isDue = bubble?.label === 'canAct' && state[`waitingTime${who}`] === A_MOMENT;
    return isDue ? [bubble, people[who]] : [];
  });
  if (asking.length === 0) return undefined;
  const passing = [state.dragObject, scene.seek('hand1')];
  for (const part of scene.children) {
    if (!asking.includes(part) && !(part.name && part.takesPresses)) continue;
    const [x = -1, y = -1] = middleOf(seenIn(lib, part, FACES)[0] ?? part) ?? [];
    // What will be on the pointer waits beside the stage, one thing over the other.
    if (x < 0 || x > stage.width) continue;
    const over = inFrontOf(scene, part).find(
      (clip) => !passing.includes(clip) && isOpaqueAt(clip, x, y),
    );
    if (over) return `${over.path} lies over ${part.path}`;
  }
  return undefined;
}

function stuckOnPointer({ state }: Game, scene: Clip): string | undefined {
  const thing = state.dragObject;
  if (!thing) return undefined;
  if (thing.scene !== scene) return `${thing.path} is still on the pointer on ${scene.symbol}`;
  return thing.visible && thing.onDisplay ? undefined : `${thing.path} is carried, but not seen`;
}

/** Whether the level shows the same child twice within the stage. */
function twins({ stage, lib, state }: Game): string | undefined {
  for (const [name, { faces, carried }] of Object.entries(CHILDREN)) {
    // One head may be drawn from two faces.
    const found = new Set<Clip>();
    for (const part of state.currentStep?.children ?? []) {
      if (!carried.test(part.member))
        for (const face of seenIn(lib, part, faces)) found.add(face.container);
      else if (part === state.dragObject) found.add(part);
    }
    if (found.size < 2) continue;
    const marks = marksOf(stage.root, [1, 0, 0, 1, 0, 0], 1);
    // Upside down, it is her reflection.
    const upright = marks.filter(({ m }) => m[3] > 0).map(({ clip }) => clip.parent);
    const seen = [...found].filter((one) => one === state.dragObject || upright.includes(one));
    if (seen.length > 1)
      return `${name} is seen twice: ${seen.map(({ path }) => path).join(' and ')}`;
  }
  return undefined;
}
