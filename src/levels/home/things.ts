import { stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import type { PictureId } from '../../library/places.ts';
import { touchableWithin } from '../../library/shape.ts';
import { asOne } from '../../library/whole.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

/** What lies on shelves, table and dresser until someone wants it. */

/** `corners` bound what can be pressed: small things have room around them. */
const thing = (corners: string, ...pictures: Layer[]): SymbolData =>
  still(...pictures, { child: touchableWithin(corners) });

export const wholeThing = (corners: string, ...pictures: Layer[]): SymbolData => ({
  ...thing(corners, ...pictures),
  scripts: { 0: asOne },
});

const pens = (child: PictureId, y: number, frame: number) =>
  picture(child, 0.5, frame < 2 ? -43.3 : -43.2, y, { on: frame });

export const things: Symbols = {
  // On the shelves: colour sprays, glue, water, biscuits, Kirro's camera, binoculars.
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
  camera_frient_kir: still(picture('_76a', 0.25, -36.1, -27), picture('_35a', 0.25, -30.5, -27.5)),
  binacolur_1: {
    layers: [
      picture('_74a', 0.5, -34.6, -13.7, { on: 0 }),
      picture('_28a', 0.313, -39.2, -15.9, { on: 0 }),
      { child: touchableWithin('-40 -24 29 -24 29 23 -40 23'), on: 0 },
      picture('_29a', 0.25, -64.1, -43.5, { on: 1 }),
    ],
    scripts: { 0: stops },
  },

  // On the table: sponge, stick-on eyes, card paper.
  tfanglespang: thing(
    '81.5 -138.5 127 -24.2 -58.9 114.5 -104.4 0.2',
    picture('_69a', 0.5, -61.2, -45.9),
    picture('_68a', 0.5, -53.4, -70),
  ),
  Eyesbtn: thing(
    '-41.7 -17.3 25.8 -24.8 41.2 16.6 -26.3 24.1',
    picture('_45a', [0.112, 0.296], 3.6, 17, { turn: -85.3 }),
    picture('_45a', [0.112, 0.296], -25, 17, { turn: -85.3 }),
    picture('_150a', 0.25, -25.8, -17.2),
  ),
  cardpaper: still(picture('_149a', 0.5, -56.3, -8.1), picture('_34a', 0.25, -58.8, -23.9)),
  /** The pot of pens: full, without the pen, without the markers, without both. */
  pencilcase: {
    layers: [
      picture('_151a', 0.334, -40.2, 15.6),
      pens('_152a', -73.1, 0),
      pens('_153a', -73.1, 1),
      pens('_154a', -66.1, 2),
      pens('_155a', -52.2, 3),
      { child: touchableWithin('-47.4 47.9 -47.4 -68.6 45.3 -68.6 45.3 47.9') },
    ],
    scripts: { 0: stops },
  },

  // On the dresser.
  combontable: wholeThing(
    '-51.9 -7.6 46.8 -31.1 56.2 7.6 -42.6 31.2',
    picture('_89a', 0.25, -37.1, -21.1),
  ),
  clipontable: wholeThing(
    '-34.2 -8.8 10.1 -37.4 34.1 -0.3 -10.2 28.3',
    picture('_90a', 0.25, -20.6, -19.9),
  ),
  /** The comb in use. */
  comb: thing('-42.9 -6.3 39.4 -25.9 47.2 6.4 -35.1 26', picture('_23a', 0.25, -35.5, -20.7)),
};
