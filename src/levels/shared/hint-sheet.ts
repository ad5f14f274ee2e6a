import { stops } from '../../characters/scripts.ts';
import { type PictureId, sizeOf } from '../../library/places.ts';
import { shape } from '../../library/shape.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

const CLOUD_WIDTH = 267;
/** The thought cloud's edge, in a picture of that width: large pictures are cut off there. */
const cloud = shape(
  'M66.8 31.9A37.5 37.5 0 0 1 130.3 20A41.9 41.9 0 0 1 200.4 37.5A27 27 0 0 1 230.8 72.8A28.8 28.8 0 0 1 211.9 118.6A32.4 32.4 0 0 1 160.7 140.9A42.3 42.3 0 0 1 87.9 139.2A34 34 0 0 1 36.3 111.2A27.6 27.6 0 0 1 28.4 64.2A29.1 29.1 0 0 1 66.8 31.9Z',
  '#FFF',
);

export interface Wish extends Pose {
  /** Left out: the cloud stays empty. */
  picture?: PictureId;
  /** In its stead a thing that is put together from several. */
  symbol?: string;
  /** A second picture, in front of it. */
  beside?: Layer;
  /** What is asked for: the labels of this frame and of the next ones that show the same. */
  for?: string;
  /** The picture ends where the cloud does. */
  cut?: boolean;
  /** A cloud of another shape, for this frame, and where the usual edge lies on it. */
  in?: { cloud: Layer; edge: Pose };
}

/** A picture in the middle of the cloud. */
export function amid(picture: PictureId, scale: number, more: Pose = {}) {
  const [width, height] = sizeOf(picture);
  return { picture, scale, at: [-66, -61], pivot: [width / 2, height / 2], ...more } as const;
}

/** The same, ending at the cloud's edge. */
export const cutOff = (picture: PictureId, scale: number, more: Pose = {}) => ({
  ...amid(picture, scale, more),
  cut: true,
});

/**
 * What one child can ask for: a thought cloud with one picture a frame, each labelled with the
 * action. It shows the frame that it is sent to.
 */
export function hintSheet(
  backdrop: { picture: PictureId; scale: number } & Pose,
  wishes: readonly Wish[],
): SymbolData {
  const { picture: cloudPicture, ...place } = backdrop;
  const edge = (place.scale * sizeOf(cloudPicture)[0]) / CLOUD_WIDTH;
  const framesWhere = (is: (wish: Wish) => unknown) =>
    wishes.flatMap((wish, frame) => (is(wish) ? [[frame, frame] as const] : []));
  return {
    frames: wishes.length,
    labels: Object.fromEntries(
      wishes.flatMap((wish, frame) => (wish.for ? [[wish.for, frame]] : [])),
    ),
    layers: [
      { child: cloudPicture, ...place, on: framesWhere((wish) => !wish.in) },
      { child: cloud, ...place, scale: edge, mask: 'cloud', on: framesWhere((wish) => wish.cut) },
      ...wishes.flatMap(
        ({ picture, symbol, for: _, cut: __, in: other, beside, ...pose }, frame): Layer[] => {
          const child = picture ?? symbol;
          const shown = [...(child ? [{ child, ...pose }] : []), ...(beside ? [beside] : [])];
          const seenIn = (within: string) =>
            shown.map((layer) => ({ ...layer, on: frame, within }));
          if (!other) return seenIn('cloud');
          const mask = `cloud ${frame}`;
          return [
            { ...other.cloud, on: frame },
            { child: cloud, ...other.edge, mask, on: frame },
            ...seenIn(mask),
          ];
        },
      ),
    ],
    scripts: { 0: stops },
  };
}

/** A thought bubble: its sheet pops in from `small` to `full`, and on frame `opensOn` it calls back. */
export const hintBubble = (
  sheet: string,
  whenOpen: () => void,
  full = 1,
  opensOn = 5,
  small = 0.576,
): SymbolData => ({
  labels: { canAct: opensOn },
  layers: [
    {
      child: sheet,
      name: 'hint',
      at: [-2.5, -1.9],
      scale: small,
      alpha: 0,
      keys: { [opensOn]: { scale: full, alpha: 1, ease: 1 } },
    },
  ],
  scripts: {
    0: stops,
    [opensOn]: (clip) => {
      clip.stop();
      whenOpen();
    },
  },
});
