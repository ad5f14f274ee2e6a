import { inTurn, sends, stops } from '../../characters/scripts.ts';
import type { Script } from '../../stage/symbol.ts';
import { EVENING } from './evening.ts';
import { CRAFTS, MATERIALS, TOOLS } from './story/things.ts';

// The scene's frames: the shore, the close view of the rock, and the glide back into the evening.

export const CLOSE = 19;
/** From here on the beach comes back into focus. */
export const FOCUSING = 30;
export const BACK = 38;

const switchOff =
  (what: 'visible' | 'takesPresses', ...names: readonly string[]): Script =>
  (scene) => {
    for (const name of names) {
      const thing = scene.find(name);
      if (thing) thing[what] = false;
    }
  };

const both = (label: string) => [sends('pimbo8', label), sends('kirro6', label)];

const clearedForCrafts = inTurn(both('normal'), switchOff('visible', ...CRAFTS, ...TOOLS));

const sunset: Script = (scene) => {
  scene.find('bg')?.goTo(EVENING);
  scene.find('sunset2')?.playFrom(0);
};

/** The scene's own scripts. */
export const views: Readonly<Record<number, Script>> = {
  0: stops,
  1: clearedForCrafts,
  [CLOSE]: inTurn(stops, clearedForCrafts, switchOff('takesPresses', ...MATERIALS)),
  [CLOSE + 1]: switchOff('takesPresses', 'basket', ...TOOLS),
  [BACK]: inTurn(
    stops,
    switchOff('visible', ...TOOLS, ...CRAFTS, ...MATERIALS, 'shells5'),
    switchOff('takesPresses', 'glue', ...CRAFTS, ...MATERIALS, 'blurImg'),
    both('hifi'),
    sunset,
  ),
};
