import { random } from './dsp/random.ts';
import { fade, type Signal, samples, seconds, silence } from './dsp/signal.ts';
import { ambience } from './effects/ambience.ts';
import { chimes } from './effects/chimes.ts';
import { hands } from './effects/hands.ts';
import { answered } from './effects/hills.ts';
import { outdoors } from './effects/outdoors.ts';
import type { Recipes } from './effects/recipe.ts';
import { things } from './effects/things.ts';
import { music } from './music/pieces.ts';
import type { Cue } from './script.ts';
import { play } from './takes.ts';

const recipes: Recipes = { ...chimes, ...hands, ...things, ...outdoors, ...ambience, ...music };

export async function render(cue: Cue): Promise<Signal> {
  if (cue.text.startsWith('Silence:')) return silence(cue.seconds);
  const sound = cue.kind === 'voice' ? await voice(cue) : await make(cue);
  return cue.loop === 'yes' ? sound : fade(sound, 0.001, 0.03);
}

/** The calls from the forest's hills have their echo. */
async function voice(cue: Cue): Promise<Signal> {
  const take = await play(cue);
  return /Echo/.test(cue.id) ? answered(take) : take;
}

/** Exactly as long as the script tells. */
async function make(cue: Cue): Promise<Signal> {
  const recipe = recipes[cue.id];
  if (!recipe) throw new Error(`No recipe makes ${cue.id}.`);
  const sound = await recipe(random(cue.id), cue.seconds);
  if (sound.length !== samples(cue.seconds)) {
    throw new Error(`${cue.id} lasts ${seconds(sound)} s instead of ${cue.seconds} s.`);
  }
  return sound;
}

/**
 * How loud each kind stands (LUFS): voices on top and all alike, effects below them, music and places
 * well below. Music that the game turns down itself, or that plays alone, is louder.
 */
const loudness = { voice: -18, effect: -23, music: -34, ambience: -37 };

const others: Record<string, number> = {
  welcomeSound: -24,
  winSound: -22,
  levelUpSound: -21,
  ingameSound1: -24,
  ingameSound2: -28,
  // A phone plays no bass, and what is left of this one lies where the words do.
  farmBGSound: -38,
  windSound: -29,
  // Far off, or sounding often or long.
  heronSound: -29,
  frogSound: -26,
  insectSound1: -28,
  insectSound2: -28,
  boatSound1: -26,
  waterMovementSound: -27,
  highlight2Sound: -26,
  tickSound: -26,
  // Several at once, or again and again: below what is said.
  laughSound: -22,
  kirroLaughSound: -22,
  manLaugh: -22,
  sobbingSound: -22,
  kirroSobbingSound: -22,
  // Beneath speech, or two at once.
  pullSound: -29,
  chopSound1: -29,
  chopSound2: -29,
  shakeSound: -29,
};

export const loudnessFor = ({ id, kind }: Cue): number => others[id] ?? loudness[kind];
