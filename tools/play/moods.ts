import type { Who } from '../../src/controller/reach.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { actingIn, type Game, listenTo } from './senses.ts';

type Mood = 'normal' | 'watch' | 'tense' | 'sobbing';

/** The clock at which a child takes her next step; then it begins anew. */
const STEP = 120;

/** A press may comfort her on that very tick: at once, or when the bubble that it came for has opened. */
const A_MOMENT = 10;

/** Whoever waits grows sadder by one mood at a time; then she sobs and is tense by turns. */
const NEXT: Readonly<Record<Mood, readonly Mood[]>> = {
  normal: ['watch', 'tense'],
  watch: ['tense'],
  tense: ['sobbing'],
  sobbing: ['tense'],
};

/** How each child sounds as she comes into a mood. The farmer only frowns, and Kirro never looks up. */
const SOUNDS: Readonly<Record<Who, Partial<Record<Mood, string>>>> = {
  H: { watch: 'watchSound', tense: 'tensedSound', sobbing: 'sobbingSound' },
  A: { tense: 'kirroTenseSound', sobbing: 'kirroSobbingSound' },
  M: { tense: '' },
};

/** `ExpTenseBag` is tense too, with her hands full. */
const moodOf = (label: string) =>
  /^(normal|watch|tense|sobbing)(?:555)?$|Exp(Normal|Watch|Tense|Sobbing)/
    .exec(label)
    ?.slice(1)
    .find(Boolean)
    ?.toLowerCase() as Mood | undefined;

function isNext(who: Who, was: Mood, now: Mood | undefined, heard: readonly string[]): boolean {
  const next = NEXT[was].filter((mood) => mood in SOUNDS[who]);
  if (!now || next.length === 0) return now === was;
  const sound = SOUNDS[who][now];
  return next.includes(now) && (!sound || heard.includes(sound));
}

/** Tells where a child who is kept waiting takes another step than to the next mood, or none. */
export function moodWatch(game: Game): (scene: Clip, isPressed: boolean) => string | undefined {
  const { state } = game;
  const begun = listenTo(game.sounds);
  const before = new Map<Who, { clip: Clip | null; clock: number; label: string }>();
  let sincePress = 0;
  return (scene, isPressed) => {
    sincePress = isPressed ? 0 : sincePress + 1;
    const heard = begun();
    const children = actingIn(game, scene);
    let fault: string | undefined;
    for (const who of ['H', 'A', 'M'] as const) {
      const clip = children[who];
      const clock = state[`waitingTime${who}`];
      const label = clip?.label ?? '';
      const was = before.get(who);
      before.set(who, { clip, clock, label });
      const hasStepped = was?.clip === clip && was?.clock === STEP && clock === 1;
      // While she herself is carried, her place is blank.
      if (!hasStepped || sincePress <= A_MOMENT || label === 'blank') continue;
      const mood = moodOf(was.label);
      if (mood ? !isNext(who, mood, moodOf(label), heard) : label === was.label)
        fault = `${clip?.path} waited on "${was.label}", and is on "${label}"; heard: ${heard}`;
    }
    return fault;
  };
}
