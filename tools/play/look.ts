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
  /**
   * All that takes presses now, by name, and where it is. Something may still lie in front of it.
   */
  open: Record<string, Point>;
}

// biome-ignore lint/suspicious/noExplicitAny: the page's handle has no type out here.
declare const game: any;

// The functions below run in the page, so that they can use nothing but each other's answers.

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
  const open: Record<string, Point> = {};
  const within = scene === state.currentStep && !state.canPick ? [] : [{ clip: scene, x: 0, y: 0 }];
  for (const { clip, x, y } of within) {
    clip.eachChild((child: typeof clip) => {
      if (!child.visible || !child.takesPresses) return;
      const inner = { clip: child, x: x + child.x, y: y + child.y };
      if (child.name) open[child.name] = [inner.x, inner.y];
      if (!child.whole) within.push(inner);
    });
  }
  return {
    scene: scene.symbol,
    level: state.currentLevel,
    signs,
    carries: state.dragObject?.member ?? null,
    open,
  };
}

/** Where a press reaches what goes by this name. A fine search follows where a coarse one fails. */
export function pressPoints(name: string): Point[] {
  const points: Point[] = [];
  for (let step = 12; step > 2 && points.length === 0; step /= 2) {
    for (let y = step / 2; y < 480; y += step) {
      for (let x = step / 2; x < 800; x += step) {
        if (game.targetAt(x, y) === name) points.push([x, y]);
      }
    }
  }
  return points;
}

/** Where something carried can be put down on what stands at this path. */
export function dropPoints(path: string): Point[] {
  const clip = game.state.currentStep.find(path);
  const points: Point[] = [];
  for (let y = 3; y < 480 && clip?.visible; y += 6) {
    for (let x = 3; x < 800; x += 6) if (game.drawsAt(clip, x, y)) points.push([x, y]);
  }
  return points;
}
