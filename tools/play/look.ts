import type { Box } from '../../src/stage/box.ts';
import type { Clip } from '../../src/stage/clip.ts';

/** In stage points. */
export type Point = [x: number, y: number];

/** What a player sees of the game before the next press. */
export interface Sight {
  /** The screen, level or overlay on top. */
  scene: string;
  level: number;
  /** What asks for something: open thought bubbles, the pointing hand, the padlock. */
  signs: string[];
  /** Where the pointing hand taps, if one is seen. */
  rings: Point | null;
  /** The thing on the pointer. */
  carries: string | null;
  /** Who acts where: `pimbo3 normal`. */
  doing: string[];
}

/** Something on the stage: where to press it, and where it stands. */
export interface Spot {
  path: string;
  point: Point;
  at: Point;
  /** The rings of the pointing hand lie well within it. */
  isPointedAt: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

// These run in the page, so that they can use nothing from out here.

export function look(): Sight {
  const { root, state } = game;
  const scene = root.added.at(-1);
  const signs: string[] = [];
  for (const who of ['H', 'A', 'M']) {
    const isOpen = scene.seek(`bubble${who}`)?.label === 'canAct';
    if (isOpen) signs.push(`${who} ${state[`nextAction${who}`]}`);
  }
  const hand = scene.seek('hand1')?.frame;
  if (hand) signs.push(`hand ${hand}`);
  const finger = hand ? scene.find('hand1.hand1') : undefined;
  const rings: Point | null = finger?.onDisplay ? [finger.x, finger.y] : null;
  const lock = scene.seek('mc.lockMC')?.label;
  if (lock) signs.push(lock);
  const carries = state.dragObject?.member ?? null;
  const doing = [state.currentBaby, state.currentKirro, scene.seek('man')].flatMap((clip) =>
    clip ? [`${clip.member} ${clip.label}`] : [],
  );
  return { scene: scene.symbol, level: state.currentLevel, signs, rings, carries, doing };
}

/** All that has a name in the scene on top. */
export function names(): string[] {
  return [...game.root.added.at(-1).timeline.trackNamed.keys()];
}

/** The pictures that are seen in what stands at this path. */
export function pictures(path: string): string[] {
  const found: string[] = [];
  const search = (clip: Clip) => {
    if (!clip.visible || clip.alpha <= 0) return;
    if (clip.timeline.picture) found.push(clip.symbol);
    for (const child of clip.children) search(child);
  };
  const clip = game.root.added.at(-1).seek(path);
  if (clip) search(clip);
  return found;
}

/**
 * Finds those of the paths that can be seen; with `toPress`, those that a press reaches. The point
 * is the one nearest to the middle at which it is drawn.
 */
export function find([paths, toPress]: readonly [readonly string[], boolean]): Spot[] {
  const { root, state, targetAt, drawsAt, extentOfPath } = game;
  const scene = root.added.at(-1);
  if (toPress && scene === state.currentStep && !state.canPick) return [];
  // Corners on the stage around all that a clip draws, so that not the whole stage is searched.
  const corners = (clip: Clip): Point[] => {
    const { picture, drawing } = clip.timeline;
    const boxes: Box[] = picture
      ? [clip.stage.pictures.extentOf(picture) ?? [0, 0, 0, 0]]
      : (drawing?.outlines.map(({ path }) => extentOfPath(path)) ?? []);
    let own = boxes.flatMap(([left, top, right, bottom]): Point[] => [
      [left, top],
      [right, top],
      [left, bottom],
      [right, bottom],
    ]);
    for (let up = clip; own.length > 0 && up !== root; up = up.container) {
      const [a, b, c, d, e, f] = up.matrix();
      own = own.map(([x, y]) => [a * x + c * y + e, b * x + d * y + f]);
    }
    for (const child of clip.children) own.push(...corners(child));
    return own;
  };
  return paths.flatMap((path) => {
    // At normal speed another scene may have come since the player looked.
    const clip = scene.seek(path);
    if (!clip?.onDisplay) return [];
    // A hit place takes a drop where it lies, hidden or not.
    const isPlace = clip.symbol === 'hitar';
    const at: Point = [0, 0];
    for (let up = clip; up !== root; up = up.parent) {
      if (toPress ? !up.visible || !up.takesPresses : !up.visible && !isPlace) return [];
      at[0] += up.x;
      at[1] += up.y;
    }
    const around = corners(clip);
    const span = (axis: 0 | 1, end: number): Point => [
      Math.max(3, Math.ceil(Math.min(...around.map((corner) => corner[axis])))),
      Math.min(end - 3, Math.max(...around.map((corner) => corner[axis]))),
    ];
    const [[left, right], [top, bottom]] = [span(0, 800), span(1, 480)];
    const away = ([x, y]: Point) => Math.hypot(2 * x - left - right, 2 * y - top - bottom);
    const grid = (gap: number) => {
      const points: Point[] = [];
      for (let y = top; y < bottom; y += gap) {
        for (let x = left; x < right; x += gap) points.push([x, y]);
      }
      return points.sort((a, b) => away(a) - away(b));
    };
    const hits = (x: number, y: number) =>
      drawsAt(clip, x, y) && (!toPress || targetAt(x, y) === clip.name);
    // Not on its very edge: a page rounds where a finger comes down.
    const isInside = ([x, y]: Point) =>
      [0, -1.5, 1.5].every((dx) => [0, -1.5, 1.5].every((dy) => hits(x + dx, y + dy)));
    const finger = scene.seek('hand1.hand1');
    const isPointedAt = [0, 1, 2, 3, 4, 5, 6, 7].every((eighth) => {
      const [x, y] = [Math.cos((eighth * Math.PI) / 4), Math.sin((eighth * Math.PI) / 4)];
      return finger && hits(finger.x + 10 * x, finger.y + 10 * y);
    });
    // Only small things need the fine grid.
    const point = grid(15).find(isInside) ?? grid(4).find(isInside);
    return point ? [{ path, point, at, isPointedAt }] : [];
  });
}
