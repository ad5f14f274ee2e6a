import type { Cue } from '../controller/cues.ts';
import { state } from '../controller/state.ts';
import { cue } from '../controller/story.ts';
import { playInto } from '../sound/handles.ts';
import type { Script, SymbolData } from '../stage/symbol.ts';
import type { Voice } from './voice.ts';

/** What clips do on their frames, in short. Wherever a maker takes a script it takes a list as well. */

export type Does = Script | readonly Script[];
export type Scripts = Readonly<Record<number, Does>>;

/** Her own container goes to a label. */
export const goes =
  (label: string): Script =>
  (clip) =>
    clip.container.goTo(label);

/** Somebody else in the scene does. */
export const sends =
  (who: string, label: string | number): Script =>
  (clip) =>
    clip.scene.find(who)?.goTo(label);

/** A creature of the scene goes on to its next state. */
export const stepsOn =
  (who: string): Script =>
  (clip) => {
    const creature = clip.scene.find(who);
    creature?.goTo(creature.frame + 1);
  };

const setsVisible =
  (isVisible: boolean) =>
  (what: string): Script =>
  (clip) => {
    const thing = clip.scene.find(what);
    if (thing) thing.visible = isVisible;
  };

/** A thing of the scene gives way to the clip's own copy of it, and comes back. */
export const hides = setsVisible(false);
export const reveals = setsVisible(true);

export const cues =
  (name: Cue): Script =>
  () =>
    cue(name);

export const plays =
  (...[handle, id, loop]: Voice): Script =>
  () => {
    playInto(handle, id, loop);
  };

/** A happy spell begins; the level's `happyEnds` say what follows it. */
export const growsHappy: Script = () => {
  state.isHappy = true;
};

export const stops: Script = (clip) => clip.stop();

/** Presses go through the clip to what lies behind it. */
export const letsPressesThrough: Script = (clip) => {
  clip.takesPresses = false;
};

export const inTurn =
  (...does: readonly Does[]): Script =>
  (clip) => {
    for (const script of does.flat()) script(clip);
  };

/** Where several have a script on one frame, all of them run, in this order. */
export function joined(...all: readonly (Scripts | undefined)[]): Record<number, Script> {
  const scripts: Record<number, Script> = {};
  for (const [on, does] of all.flatMap((each) => Object.entries(each ?? {}))) {
    scripts[Number(on)] = inTurn(scripts[Number(on)] ?? [], does);
  }
  return scripts;
}

/**
 * The same clip under several names, each with more scripts of its own:
 *
 *     ...variants(takingPhoto, {
 *       Baby_normal_takeapicture: { 47: [stops, cues('appearPhotoInBasket')] },
 *       Baby_normal_takeapicturecopy: { 47: [stops, cues('appearPhotoInBasket2')] },
 *     })
 */
export const variants = (clip: SymbolData, rows: Readonly<Record<string, Scripts>>) =>
  Object.fromEntries(
    Object.entries(rows).map(([name, more]): [string, SymbolData] => [
      name,
      // Not a spread, which would work out the layers now.
      Object.defineProperties(
        {},
        {
          ...Object.getOwnPropertyDescriptors(clip),
          scripts: { value: joined(clip.scripts, more), enumerable: true },
        },
      ),
    ]),
  );
