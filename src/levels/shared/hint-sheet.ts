import { shape } from '../../library/shape.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/** The thought cloud's edge, in pixels of its picture: large pictures are cut off there. */
const cloud = shape(
  'M66.8 31.9A37.5 37.5 0 0 1 130.3 20A41.9 41.9 0 0 1 200.4 37.5A27 27 0 0 1 230.8 72.8A28.8 28.8 0 0 1 211.9 118.6A32.4 32.4 0 0 1 160.7 140.9A42.3 42.3 0 0 1 87.9 139.2A34 34 0 0 1 36.3 111.2A27.6 27.6 0 0 1 28.4 64.2A29.1 29.1 0 0 1 66.8 31.9Z',
  '#FFF',
);

interface Wish extends Pose {
  picture: string;
  /** What is asked for: the labels of this frame and of the next ones that show the same. */
  for?: string;
  /** The picture ends where the cloud does. */
  cut?: boolean;
}

/**
 * What one child can ask for: a thought cloud with one picture a frame, each labelled with the
 * action. It shows the frame that it is sent to.
 */
export function hintSheet(
  backdrop: { picture: string } & Pose,
  wishes: readonly Wish[],
): SymbolData {
  const { picture: cloudPicture, ...place } = backdrop;
  const cut = wishes.flatMap((wish, frame) => (wish.cut ? [frame] : []));
  return {
    frames: wishes.length,
    labels: Object.fromEntries(
      wishes.flatMap((wish, frame) => (wish.for ? [[wish.for, frame]] : [])),
    ),
    layers: [
      { child: cloudPicture, ...place },
      { child: cloud, ...place, mask: 'cloud', on: cut.map((frame) => [frame, frame] as const) },
      ...wishes.map(
        ({ picture, for: _, cut: __, ...pose }, frame): Layer => ({
          child: picture,
          ...pose,
          on: frame,
          within: 'cloud',
        }),
      ),
    ],
    scripts: { 0: (clip) => clip.stop() },
  };
}

/** A thought bubble: it pops in with its sheet, and calls back when it stands open. */
export const hintBubble = (sheet: string, whenOpen: () => void, full = 1): SymbolData => ({
  labels: { canAct: 5 },
  layers: [
    {
      child: sheet,
      name: 'hint',
      at: [-2.5, -1.9],
      scale: 0.576,
      alpha: 0,
      keys: { 5: { scale: full, alpha: 1, ease: 1 } },
    },
  ],
  scripts: {
    0: (clip) => clip.stop(),
    5: (clip) => {
      clip.stop();
      whenOpen();
    },
  },
});
