import { characterOf } from '../controller/reach.ts';
import { state } from '../controller/state.ts';
import { hinged, type PictureId, sizeOf } from '../library/places.ts';
import type { Clip } from '../stage/clip.ts';
import { apply, invert, isFlat } from '../stage/matrix.ts';
import { placeOf } from '../stage/press.ts';
import type { Layer, Script, SymbolData } from '../stage/symbol.ts';
import { chain, type Point } from './geometry.ts';

/**
 * While one child is frightened, sad or in tears, the other does not beam. Worried eyes tell of it,
 * and every other face asks whether there are any: no clip has to think of it.
 */

/** Pimbo or Kirro. */
export type Child = 'H' | 'A';
const FRIEND = { H: 'A', A: 'H' } as const;

/** For each scene, the eyes that told last that their child is upset, and when. */
const upset = new WeakMap<Clip, { [who in Child]?: { eyes: Clip; tick: number } }>();

const isIn = (clip: Clip | null, container: Clip | undefined): boolean =>
  clip !== null && (clip === container || isIn(clip.parent, container));

/** On the pointer, say, she is not with her friend; in her friend's arms she is. */
const isThere = (part: Clip): boolean =>
  isIn(part, characterOf('H')) || isIn(part, characterOf('A'));

/** For the `seen` of worried eyes. Where they come shut, they may be so from hard work. */
export const tellsUpset =
  (who: Child, shut: readonly [first: number, last: number]): Script =>
  (eyes) => {
    const { scene, frame } = eyes;
    const { tick } = eyes.stage;
    const known = upset.get(scene) ?? {};
    const wasUpset = (known[who]?.tick ?? -1) >= tick - 1;
    if ((frame >= shut[0] && frame <= shut[1] && !wasUpset) || !isThere(eyes)) return;
    upset.set(scene, known);
    known[who] = { eyes, tick };
  };

/** On which side of a face its friend is upset. A happy spell that the story tells stays happy. */
function sorrowBeside(face: Clip, who: Child): 'left' | 'right' | undefined {
  const sorrow = upset.get(face.scene)?.[FRIEND[who]];
  if (sorrow?.tick !== face.stage.tick || state.isHappy) return undefined;
  const place = placeOf(face);
  if (!isThere(face) || isFlat(place)) return undefined;
  const [x] = apply(chain(invert(place), placeOf(sorrow.eyes)), 0, 0);
  return x < 0 ? 'left' : 'right';
}

/** What changes in a part of a face while she minds. */
interface Change {
  hides: readonly Layer[];
  /** These begin `hidden`. */
  shows: readonly Layer[];
  /** These turn to her friend, but for the frames on which her lids are low: there it looks sly. */
  pupils?: readonly Layer[];
  gaze?: Gaze | undefined;
  halfShut?: readonly [first: number, last: number];
}

/** For each pupil. */
export type Gaze = readonly (readonly [left: Point, right: Point])[];

/** The parts that have minded: all others are as they were made. */
const touched = new WeakSet<Clip>();

/** For the `seen` of eyes and mouths. Her friend's eyes may come later in the picture. */
export const minds =
  (who: Child, { hides, shows, pupils = [], gaze, halfShut = [-1, -1] }: Change): Script =>
  (part) =>
    part.stage.whenAllSeen.push(() => {
      const side = sorrowBeside(part, who);
      if (side) touched.add(part);
      else if (!touched.has(part)) return;
      const [first, last] = halfShut;
      const turns = side && (part.frame < first || part.frame > last);
      for (const child of part.children) {
        const { layer } = child;
        if (!layer) continue;
        if (hides.includes(layer)) child.visible = !side;
        if (shows.includes(layer)) child.visible = !!side;
        const to = gaze?.[pupils.indexOf(layer)]?.[side === 'right' ? 1 : 0];
        if (to) child.pushed = turns ? [1, 0, 0, 1, to[0] - child.x, to[1] - child.y] : undefined;
      }
    });

/** The same mouth, but smaller: a friend frowns less than the one who is unhappy. */
export function mild(lips: Layer): Layer {
  const [width, height] = sizeOf(lips.child as PictureId);
  const { scale, ...pose } = hinged(lips, [width / 2, height / 2]);
  const [x, y] = typeof scale === 'object' ? scale : [scale ?? 1, scale ?? 1];
  return { ...lips, ...pose, scale: [x * 0.8, y * 0.65] };
}

/** A sheet of mouths whose smiles give way while she minds: `instead` has a layer for each of these. */
export function mindfulLips(
  who: Child,
  sheet: SymbolData,
  instead: Readonly<Record<string, Layer>>,
): SymbolData {
  const { layers = [] } = sheet;
  const smiles = layers.filter(({ child }) => (child as string) in instead);
  const sorry = smiles.map(
    ({ child, on = 0 }): Layer => ({ ...(instead[child as string] as Layer), on, hidden: true }),
  );
  return {
    ...sheet,
    layers: [...layers, ...sorry],
    seen: minds(who, { hides: smiles, shows: sorry }),
  };
}
