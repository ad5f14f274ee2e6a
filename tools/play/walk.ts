/*
 * Gathers every visit told of in the levels' `play.ts` modules into one flat list, and answers
 * from it which steps and looks belong to a scene. The modules load while this one is evaluated,
 * so importers wait until `visits` and `score` are filled. Level scenes are matched by number, the
 * other screens by a fixed table.
 */
import { script } from '../../audio/script.ts';
import { levels } from '../../src/levels/index.ts';
import type { Level } from '../../src/levels/level.ts';
import type { Arrival, Play, Row } from '../../src/levels/shared/play.ts';
import { SOUND_OF } from '../../src/sound/ids.ts';
import type { Score } from './watch.ts';

/** All that the player knows of the game: each level's `play.ts`, and the screens between them. */

export interface Visit extends Arrival, Omit<Play, 'visits'> {
  /** `home/return`, `crafts/farm/first`. */
  name: string;
  level: Level;
}

async function visitsOf(level: Level): Promise<Visit[]> {
  // The folder `levels/home` leads to `../../src/levels/home/play.ts`, and its visit `first` is
  // named `home/first`.
  const file = `../../src/${level.folder}/play.ts`;
  const { visits, ...told } = (await import(/* @vite-ignore */ file)).play as Play;
  return Object.entries(visits).map(([name, arrival]) => ({
    ...arrival,
    name: `${level.folder.replace('levels/', '')}/${name}`,
    level,
    ...told,
  }));
}

export const visits = (await Promise.all(levels.map(visitsOf))).flat();

/** What is to be heard in the game. */
export const score: Score = { arrivals: {}, voices: {} };
for (const { level, loops } of visits) {
  // Each visit adds its own list of loops, so two visits to a level leave two under its number.
  const arrivals = (score.arrivals[`Level${level.number}`] ??= []);
  arrivals.push(loops.map((handle) => SOUND_OF[handle]));
}
// A caption that several entries share collects all their ids, and the reader accepts any of them.
for (const { id, captions } of script) {
  for (const caption of captions) (score.voices[caption] ??= []).push(id);
}

/** A level's name alone means its first visit. */
export function visitNamed(name: string): Visit {
  const visit = visits.find((visit) => [name, `${name}/first`].includes(visit.name));
  if (visit) return visit;
  throw new Error(`There is no visit ${name}. These are: ${visits.map((v) => v.name).join(' ')}`);
}

const SCREENS: Readonly<Record<string, readonly Row[]>> = {
  Welcome: [{ press: 'BtnPlay' }],
  InstructionScreen: [{ press: 'BtnBack' }],
  CreditScreen: [{ press: 'BtnBack' }],
  LevelInstruction: [{ press: 'BtnStart' }],
  LevelUp: [
    // The first press opens the padlock.
    { when: 'lock', press: 'mc.BtnNext' },
    { when: 'unlock', press: 'mc.BtnNext' },
  ],
  YouWinScreen: [{ press: 'BtnPlayAgain' }],
};

/**
 * Visits of one level share their rows and looks, so the first found will do.
 */
const visitOn = (scene: string) => visits.find(({ level }) => scene === `Level${level.number}`);

/**
 * An unknown scene has no rows, which leaves the player nothing to press.
 */
export const rowsOn = (scene: string): readonly Row[] =>
  SCREENS[scene] ?? visitOn(scene)?.rows ?? [];

export const looksOn = (scene: string) => visitOn(scene)?.looks ?? {};
