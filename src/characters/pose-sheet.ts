import { own, type PictureId, within } from '../library/places.ts';
import type { Layer, Pose, SymbolData } from '../stage/symbol.ts';

/** A picture as its art sheet has it: in its own group, or in a part that stands at `part`. */
export const picture = (child: PictureId, on?: Layer['on'], part?: Pose): Layer => ({
  child,
  ...(part ? within(part, child) : own(child)),
  ...(on !== undefined && { on }),
});

/** A picture, lying as its art sheet has it, or the layers of one pose. */
type Picture = PictureId | readonly Layer[];

/**
 * A clip whose every frame is another picture of the same thing: a hand, a mouth, a garment.
 * Figures place it held on the frame that they want. Frames without a picture show nothing.
 */
export function poseSheet(
  frames: number,
  pictures: Readonly<Record<number, Picture>>,
  lying: (picture: PictureId) => Pose = own,
): SymbolData {
  const layers = Object.entries(pictures).flatMap(([frame, picture]): Layer[] => {
    const shown = typeof picture === 'string' ? [{ child: picture, ...lying(picture) }] : picture;
    return shown.map((layer) => ({ ...layer, on: Number(frame) }));
  });
  return { frames, layers };
}
