import { stopHandle } from '../sound/handles.ts';
import type { SoundId } from '../sound/ids.ts';
import type { Script, SymbolData } from '../stage/symbol.ts';
import { type Act, act, spelt } from './act.ts';
import type { AnyMoment } from './bones.ts';
import type { Eyes, Manner, Moment, Moments, Rig, Turns } from './rig.ts';
import { joined, plays } from './scripts.ts';
import { framesOf, type Voice } from './voice.ts';

export interface Talk<Arm extends string, Part extends string> extends Act<Arm, Part> {
  /** Handle and sound; a loop (`true`) ends when she has spoken. Left out: a script speaks, or nobody. */
  readonly voice?: Voice;
  /** The frame on which the voice begins, if not the figure's usual one. */
  readonly heard?: number;
  /** For how many frames from then on her mouth moves, if not as long as the voice. */
  readonly speaks?: number;
  /** How she stands before and after. An arm or hand named here is busy, and makes no gesture. */
  readonly stands?: Moment<Arm, Part>;
  /** What is different from her usual pose while she speaks. */
  readonly gesture?: Moment<Arm, Part>;
  /** Where she looks while she speaks. */
  readonly eyes?: Eyes;
  readonly blinks?: Manner<Arm>['blinks'];
  /** The frames on which she has ducked, stands speaking, and turns back, if not the usual ones. */
  readonly ducked?: number;
  readonly there?: number;
  readonly back?: number;
  /** She does not turn back: the clip ends in the gesture. */
  readonly stays?: boolean;
}

/** A forearm that gestures has weight: so many frames after the rest of her it stops, and settles. */
const [STOPS, SETTLES] = [2, 6];

/** Until then it swings past its pose, the hand most of all. */
const swungPast = ({ forearm = 0, hand = 0, ...arm }: Turns): Turns => ({
  ...arm,
  forearm: 1.15 * forearm,
  hand: 1.3 * hand,
});

/** The next clip would come before she has finished. */
const isCutOff =
  (voice: SoundId, needs: number): Script =>
  ({ path, symbol, frame, stage }) =>
    stage.complain(
      `${path} (${symbol}), frame ${frame}: ${voice} outlasts its clip. Give clip and bubble ${needs} frames, or record the line faster`,
    );

/**
 * A line that somebody says, in the manner of the figure: into a gesture, lips that move as long as
 * the voice is heard, and back. `keys` are laid over that, and `scripts` run after the voice's own.
 *
 *     Baby_talk_anime_03copy3: talk(PIMBO_FRONT, {
 *       frames: 43,
 *       voice: ['okSND', 'okSound'],
 *       eyes: 'Pimbo1Eyesideblink_kirro',
 *       stands: { rightHand: HAND.leaves },
 *       ends: cues('kirroAskToKeepPine'),
 *     })
 */
export function talk<Arm extends string, Part extends string>(
  rig: Rig<Arm, Part>,
  line: Talk<NoInfer<Arm>, NoInfer<Part>>,
): SymbolData {
  const { manner } = rig;
  const { frames, voice, eyes, stays, heard = manner.heard, blinks = manner.blinks } = line;
  const last = frames - 1;
  const { there = manner.beat[1], back = stays ? last : last - manner.beat[2] } = line;
  const { ducked = Math.min(manner.beat[0], there) } = line;
  const stands = spelt(line.stands);
  const arms = Object.keys(rig.arms);

  /** A full hand keeps what it holds, and an arm with a pose of its own keeps it. */
  const usual = (moment: unknown) =>
    Object.fromEntries(
      Object.entries(spelt(moment)).filter(
        ([what]) => !arms.some((arm) => what.startsWith(arm) && (arm in stands || what in stands)),
      ),
    );
  const gesture: AnyMoment = { ...usual(manner.gesture), ...spelt(line.gesture) };

  const keys: Record<number, AnyMoment> = {};
  const on = (frame: number, moment: AnyMoment) => {
    keys[frame] = { ...keys[frame], ...moment };
  };
  on(0, stands);
  if (manner.ducked && ducked < there) on(ducked, usual(manner.ducked));
  on(there, gesture);
  const settled = there + SETTLES;
  const meanwhile = Object.entries(line.keys ?? {})
    .filter(([frame]) => Number(frame) > there && Number(frame) <= settled)
    .map(([, moment]) => spelt(moment));
  for (const arm of settled < back ? arms : []) {
    const pose = gesture[arm] as Turns | undefined;
    // An arm that goes to a point, or that the line itself moves on, has other things to do.
    if (!pose?.forearm || meanwhile.some((moment) => arm in moment || moment.all)) continue;
    on(there + STOPS, { [arm]: swungPast(pose) });
    on(settled, { [arm]: pose });
  }
  if (!stays) {
    on(back, { all: 'hold' });
    on(last, { ...stands, all: 'rest' });
    // Just before it hangs again, a hand closes.
    for (const hand of arms.map((arm) => `${arm}Hand`).filter((part) => part in gesture)) {
      on(last - 2, { [hand]: 'rest' });
    }
  }

  if (blinks === 'before' && ducked < there) on(ducked, { eyes: 'shut' });
  if (blinks === 'after') {
    on(0, { eyes: eyes ?? stands.eyes ?? 'open' });
    on(1, { eyes: 'still' });
    if (!stays) on(back, { eyes: 'blink' });
  } else on(there, { eyes: eyes ?? 'open' });

  const lasts = voice && !voice[2] ? framesOf(voice[1]) : 0;
  const spoken = line.speaks ?? (lasts || frames);
  const [opens, shuts] = [Math.max(there, heard - manner.lead), Math.min(heard + spoken, back)];
  if (opens < shuts) {
    on(opens, { mouth: 'talks' });
    on(shuts, { mouth: 'rest' });
  }
  for (const [frame, moment] of Object.entries(line.keys ?? {})) on(Number(frame), spelt(moment));

  const needs = heard + lasts;
  const scripts = joined(
    voice && { [heard]: plays(...voice) },
    voice && needs > frames ? { [heard]: isCutOff(voice[1], needs) } : {},
    voice?.[2] ? { [back]: () => stopHandle(voice[0]) } : {},
    line.scripts,
  );
  return act(rig, { ...line, keys: keys as Moments<Arm, Part>, scripts });
}
