import type { Symbols } from '../../../library/library.ts';
import { still } from '../../../library/picture.ts';
import { drawn } from '../../../library/places.ts';
import { rectangle } from '../../../library/shape.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { madeOf } from '../../rig.ts';
import { PARTS } from './figure.ts';
import { PIMBO_SIDE } from './rig.ts';

const { farArm, farForearm, farHand, body, ...above } = PARTS;

const on = (legs: Layer) =>
  madeOf(PIMBO_SIDE, {
    ...{ farArm, farForearm, farHand },
    legs,
    body: { child: '_371a', ...drawn('_371a') },
    ...above,
  });

/** Her trunk can `bow` from the hips: with her feet as she always stands, or braced wide apart. */
export const PIMBO_BENDING = on({ child: 'legsTogether' });
export const PIMBO_BRACED = on({ child: 'legsApart' });

/** The round top of her trousers, which the shirt hides until she bends. */
const SEAT: Layer = {
  child: {
    outlines: [
      {
        path: 'M-30 118C-30 92-14 84 2 84C24 84 37 96 38 116',
        fill: '#5B8BC0',
        stroke: '#2F5078',
        width: 3,
      },
      { path: 'M-36 108H30L36.5 116V120H-36Z', fill: '#5B8BC0' },
    ],
  },
};

export const legs: Symbols = {
  legsApart: still({ child: '_577a', ...drawn('_577a') }),
  /** The shoes are those of her whole body, so they stay put when one takes over from the other. */
  legsTogether: still(
    { child: '_448a', ...drawn('_448a') },
    { child: '_449a', ...drawn('_449a') },
    SEAT,
    { ...body, within: 'shoes' },
    { child: rectangle(-90, 180, 60, 260, '#000'), mask: 'shoes' },
  ),
};
