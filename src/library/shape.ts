import type { Drawing } from '../stage/symbol.ts';

export const shape = (path: string, fill: string): Drawing => ({ outlines: [{ path, fill }] });

export const rectangle = (
  left: number,
  top: number,
  right: number,
  bottom: number,
  fill: string,
): Drawing => shape(`M${left} ${top}H${right}V${bottom}H${left}Z`, fill);

/** Hardly there, and yet drawn: it takes the presses on its place. */
const FAINT = 'rgba(69,69,69,0.008)';

export const touchable = (left: number, top: number, right: number, bottom: number): Drawing =>
  rectangle(left, top, right, bottom, FAINT);

/** The same between any corners, written as in SVG: x y x y ... */
export const touchableWithin = (corners: string): Drawing => shape(`M${corners}Z`, FAINT);
