import { createCanvas, Path2D as NodePath } from '@napi-rs/canvas';
import type { MakeCanvas } from '../../src/stage/canvas.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { type Listeners, Stage } from '../../src/stage/stage.ts';
import type { Drawing, SymbolData } from '../../src/stage/symbol.ts';

Object.assign(globalThis, { Path2D: NodePath });

/** A square from 0, 0: enough to be drawn and pressed. */
export const box = (size = 10, fill = '#000'): Drawing => ({
  outlines: [{ path: `M0 0H${size}V${size}H0Z`, fill }],
});

/** The script of a clip that waits to be sent on. */
export const stop = (clip: Clip) => clip.stop();

export interface Trial {
  stage: Stage;
  scene: Clip;
  complaints: string[];
  /** Runs ticks up to this one, counted from the tick in which the scene first shows. */
  to(tick: number): void;
  /** Ticks run since then: 0 is the first picture. */
  readonly now: number;
  find(path: string): Clip;
}

/** A scene of small clips, standing before its first tick. */
export function trial(
  scene: SymbolData,
  symbols: Readonly<Record<string, SymbolData>> = {},
  listeners: Listeners = {},
): Trial {
  const complaints: string[] = [];
  const all: Readonly<Record<string, SymbolData>> = { scene, ...symbols };
  const stage = new Stage({
    symbols: {
      symbol: (name) => all[name],
      pictureSize: (name) => (name === 'photo' ? [400, 400] : undefined),
    },
    makeCanvas: createCanvas as unknown as MakeCanvas,
    complain: (message) => complaints.push(message),
  });
  const top = stage.addScene('scene', listeners);
  return {
    stage,
    scene: top,
    complaints,
    get now() {
      return stage.tick - 1;
    },
    to(tick) {
      while (stage.tick - 1 < tick) stage.step();
    },
    find(path) {
      const clip = top.find(path);
      if (!clip) throw new Error(`the trial has no ${path}`);
      return clip;
    },
  };
}
