/** In stage points. */
export type Point = [x: number, y: number];

/** What a player sees of the game before the next press. */
export interface Sight {
  /** The screen, level or overlay on top. */
  scene: string;
  level: number;
  /** What asks for something: open thought bubbles, the pointing hand, the padlock. */
  signs: string[];
  /** The thing on the pointer. */
  carries: string | null;
}

/** Something on the stage: where its middle is, and where it stands. */
export interface Spot {
  path: string;
  point: Point;
  at: Point;
}

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

// These run in the page, so that they can use nothing from out here.

export function look(): Sight {
  const { root, state } = game;
  const scene = root.added.at(-1);
  const signs: string[] = [];
  for (const who of ['H', 'A', 'M']) {
    const isOpen = scene.find(`bubble${who}`)?.label === 'canAct';
    if (isOpen) signs.push(`${who} ${state[`nextAction${who}`]}`);
  }
  const hand = scene.find('hand1')?.frame;
  if (hand) signs.push(`hand ${hand}`);
  const lock = scene.find('mc.lockMC')?.label;
  if (lock) signs.push(lock);
  const carries = state.dragObject?.member ?? null;
  return { scene: scene.symbol, level: state.currentLevel, signs, carries };
}

/**
 * Finds those of the paths that can be seen; with `toPress`, those that a press reaches. The point
 * is the one nearest to the middle of what is drawn.
 */
export function find([paths, toPress]: readonly [readonly string[], boolean]): Spot[] {
  const { root, state, targetAt, drawsAt } = game;
  const scene = root.added.at(-1);
  if (toPress && scene === state.currentStep && !state.canPick) return [];
  return paths.flatMap((path) => {
    const clip = scene.find(path);
    if (!clip?.onDisplay) return [];
    const at: Point = [0, 0];
    for (let up = clip; up !== root; up = up.parent) {
      if (!up.visible || (toPress && !up.takesPresses)) return [];
      at[0] += up.x;
      at[1] += up.y;
    }
    const points: Point[] = [];
    for (let y = 2; y < 480; y += 5) {
      for (let x = 2; x < 800; x += 5) if (drawsAt(clip, x, y)) points.push([x, y]);
    }
    const mean = (of: (point: Point) => number) =>
      points.reduce((sum, point) => sum + of(point), 0) / points.length;
    const [middleX, middleY] = [mean(([x]) => x), mean(([, y]) => y)];
    const away = ([x, y]: Point) => Math.hypot(x - middleX, y - middleY);
    const point = points
      .sort((a, b) => away(a) - away(b))
      .find(([x, y]) => !toPress || targetAt(x, y) === clip.name);
    return point ? [{ path, point, at }] : [];
  });
}
