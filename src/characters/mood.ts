import type { Symbols } from '../library/library.ts';
import type { SymbolData } from '../stage/symbol.ts';
import { type Act, act, type Staging, spelt } from './act.ts';
import type { AnyMoment } from './bones.ts';
import type { BodyPose, Moment, Mood, MoodName, Rig } from './rig.ts';

/** What the clips of one mood differ in. */
interface Look<Arm extends string, Part extends string> extends Staging<Arm, Part> {
  /** Her eyes, her mouth, what her hands hold; an arm or the head named here stays so. */
  readonly stands?: Moment<Arm, Part>;
  /** What is different at the peak of the loop. */
  readonly peak?: Moment<Arm, Part>;
  readonly beat?: Mood<Arm>['beat'];
}

/**
 * She stands and breathes, watches, grows tense, sobs, laughs or claps: a loop, with the face that
 * belongs to it. Whoever sends her there starts the sound.
 *
 *     Kirronormal_waveslook: mood(KIRRO, 'normal', { stands: { eyes: 'Kirsyeyeside_02' } })
 */
export function mood<Arm extends string, Part extends string>(
  rig: Rig<Arm, Part>,
  name: MoodName,
  look: Look<NoInfer<Arm>, NoInfer<Part>> = {},
): SymbolData {
  const usual = rig.moods[name];
  if (!usual) throw new Error(`this figure has no mood "${name}": give it one in its rig`);
  const [middle, last] = look.beat ?? usual.beat;
  const own = spelt(look.stands);
  const stands: AnyMoment = { ...spelt(usual.stands), ...own };
  const moves = spelt(usual.peak);
  const [body = {}, breath = {}] = [own.body, moves.body] as BodyPose[];
  const peak = {
    ...moves,
    ...own,
    body: { ...breath, ...body, height: (body.height ?? 1) * (breath.height ?? 1) },
    ...spelt(look.peak),
  };
  // A head that is held in its own way nods, in place of the mood's sway.
  const nods = 'head' in own && !look.peak?.head ? [middle] : [];
  const [lips, peakLips] = usual.lips ?? [];
  const parts = (look.parts ?? {}) as NonNullable<Act<string, string>['parts']>;
  const mouth = { ...lips, keys: { [middle]: peakLips ?? {}, [last]: 'rest' }, ...parts?.mouth };
  return act(rig, {
    nods,
    front: usual.front,
    ...look,
    frames: last + 1,
    parts: { ...parts, mouth },
    keys: { 0: stands, [middle]: peak, [last]: { ...stands, all: 'rest' } },
  } as unknown as Act<Arm, Part>);
}

/**
 * A family of moods in which she holds or wears the same. A row is a mood, or a mood and what is
 * different in this member:
 *
 *     ...moods(PIMBO_SIDE, { stands: { farHand: HAND.leaves } }, {
 *       Babystnd34normalwithleaf: 'normal',
 *       Babystnd34laughwithleaf: ['laugh', { beat: [12, 24] }],
 *     })
 */
export const moods = <Arm extends string, Part extends string>(
  rig: Rig<Arm, Part>,
  all: Look<NoInfer<Arm>, NoInfer<Part>>,
  rows: Readonly<Record<string, MoodName | readonly [MoodName, Look<NoInfer<Arm>, NoInfer<Part>>]>>,
): Symbols =>
  Object.fromEntries(
    Object.entries(rows).map(([symbol, row]) => {
      const [name, own] = typeof row === 'string' ? [row, {} as typeof all] : row;
      const look = {
        ...all,
        ...own,
        stands: { ...all.stands, ...own.stands },
        peak: { ...all.peak, ...own.peak },
        parts: { ...all.parts, ...own.parts },
        things: [...(all.things ?? []), ...(own.things ?? [])],
      };
      return [symbol, mood(rig, name, look as typeof all)];
    }),
  );
