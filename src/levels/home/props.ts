/*
 * Builds still drawings of small household things from scaled pictures, most of them with a press
 * area laid on as the last child. The keys of the table are symbol names, which scene layers refer
 * to as `child`, so they have to match exactly.
 */
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { touchable, touchableWithin } from '../../library/shape.ts';
import { asOne } from '../../screens/parts.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';

/** What lies on shelf, table and dresser, and the bag and basket that take it. */

const waits = (clip: Clip) => clip.stop();

/** A thing with room around it for small fingers; `corners` bound what can be pressed. */
const thing = (corners: string, ...pictures: Layer[]): SymbolData =>
  still(...pictures, { child: touchableWithin(corners) });

/**
 * Spreads the plain thing first and sets `scripts` after it, so the frame 0 script given here wins
 * over one that might come with the spread. `corners` is a flat run of x y pairs, four points in
 * the clip's own coordinates.
 */
const wholeThing = (corners: string, ...pictures: Layer[]): SymbolData => ({
  ...thing(corners, ...pictures),
  scripts: { 0: asOne },
});

const ladybird: Drawing = {
  outlines: [
    {
      path: 'M20 29a5.5 3 0 1 1 11 0a5.5 3 0 1 1 -11 0Z',
      fill: {
        from: [0, 32, 0, 26],
        stops: [
          [0, '#FF0066'],
          [1, '#F96B83'],
        ],
      },
    },
  ],
};

const PENS = { scale: 0.5 } as const;

/**
 * The press areas reach past the pictures: Symbol8 has its picture placed at x -27.6, while its
 * area begins at about -37.9, some ten units further out. The binoculars have two frames, folded
 * on 0 and unfolded on 1, and the script on frame 0 stops the clip so that it stays folded until a
 * step moves it on.
 */
export const props: Symbols = {
  // On the shelves.
  Symbol8: wholeThing(
    '-37.9 26.5 -35.9 -29.1 32.2 -26 30.3 29.5',
    picture('_78a', 0.251, -27.6, -23.4),
  ),
  yellowcolourbottle: thing(
    '-19.4 26.5 -18.5 -29.1 13.7 -26 12.8 29.5',
    picture('_77a', 0.25, -7.7, -17.7),
    picture('_25a', 0.25, -11.6, -23.4),
  ),
  watr_bcopy3: thing(
    '-17.1 -33.8 17.6 -34.4 16.7 34.5 -18.1 35.1',
    picture('_75a', 0.25, -10.2, -29.1),
    picture('_30a', 0.25, -11.1, -30.5),
  ),
  biscuitbox: wholeThing(
    '-26.6 32.3 -25.3 -41.2 23.3 -37.1 22 36.2',
    picture('_79a', 0.25, -18.6, -33.7),
  ),
  camera_frient_kir: still(
    picture('_76a', 0.25, -42.1, -19.5),
    picture('_35a', 0.25, -36.5, -20),
  ),
  /** The binoculars, lying and unfolded. */
  binacolur_1: {
    layers: [
      picture('_74a', 0.5, -34.6, -13.7, { on: 0 }),
      picture('_28a', 0.313, -39.2, -15.9, { on: 0 }),
      picture('_29a', 0.25, -64.1, -43.5, { on: 1 }),
    ],
    scripts: { 0: waits },
  },
};
