/** In stage points. */
export type Point = readonly [x: number, y: number];

/** What a player sees before the next press. */
export interface Sight {
  /** The screen, level or overlay on top. */
  scene: string;
  level: number;
  /** What asks for something: open thought bubbles, the pointing hand, the padlock. */
  signs: string[];
  /** The thing on the pointer. */
  carries: string | null;
  /** Everything that a press reaches now, by the name that the story knows it by, and where. */
  reached: Record<string, Point[]>;
}

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

/** Runs in the page, so it can use nothing from out here. */
export function look(): Sight {
  const { root, state, targetAt } = game;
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
  const reached: Record<string, Point[]> = {};
  const listens = scene !== state.currentStep || state.canPick;
  for (let y = 2; y < 480 && listens; y += 6) {
    for (let x = 2; x < 800; x += 6) {
      const name = targetAt(x, y);
      if (!name) continue;
      reached[name] ??= [];
      reached[name].push([x, y]);
    }
  }
  return {
    scene: scene.symbol,
    level: state.currentLevel,
    signs,
    carries: state.dragObject?.member ?? null,
    reached,
  };
}

/** Runs in the page: where something carried can be put down on what stands at this path. */
export function drawnPoints(path: string): Point[] {
  const clip = game.state.currentStep.find(path);
  const points: Point[] = [];
  for (let y = 2; y < 480 && clip?.visible; y += 6) {
    for (let x = 2; x < 800; x += 6) if (game.drawsAt(clip, x, y)) points.push([x, y]);
  }
  return points;
}

/** The point nearest to the middle of them all. */
export function middleOf(points: readonly Point[]): Point {
  const mean = (i: 0 | 1) => points.reduce((sum, point) => sum + point[i], 0) / points.length;
  const [x, y] = [mean(0), mean(1)];
  const distance = (point: Point) => (point[0] - x) ** 2 + (point[1] - y) ** 2;
  return points.reduce((best, point) => (distance(point) < distance(best) ? point : best));
}
