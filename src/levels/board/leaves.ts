/*
 * One maple leaf shape is drawn in three colours, and five turned copies of it make the bunch.
 * Each copy pivots on the end of its stalk, so they spread from a single point. `heap` turns the
 * same table into layers, in the order of its keys.
 */
import type { Symbols } from '../../library/library.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';

/** The maple leaves travel as the bunch that Pimbo plucked: red before orange and amber. */

const BLADE =
  'M-.6-20.4Q0-21.5 .6-20.4L3.6-14.7Q3.9-14.2 4.4-14.5L6.8-15.8Q7.6-16.2 7.5-15.3L6.7-8.4Q6.5-6.8 7.6-7.9L11.7-12Q12.3-12.6 12.6-11.9L13.4-9.8Q13.6-9.2 14.2-9.3L18.6-10Q19.8-10.2 19.3-9.1L17.7-5.1Q17.4-4.4 18-3.9L19.6-2.7Q20.6-2 19.6-1.3L13 3.7Q12.4 4.2 12.6 5L13.1 7.2Q13.4 8.4 12.2 8.3L1.2 7H-1.2L-12.2 8.3Q-13.4 8.4-13.1 7.2L-12.6 5Q-12.4 4.2-13 3.7L-19.6-1.3Q-20.6-2-19.6-2.7L-18-3.9Q-17.4-4.4-17.7-5.1L-19.3-9.1Q-19.8-10.2-18.6-10L-14.2-9.3Q-13.6-9.2-13.4-9.8L-12.6-11.9Q-12.3-12.6-11.7-12L-7.6-7.9Q-6.5-6.8-6.7-8.4L-7.5-15.3Q-7.6-16.2-6.8-15.8L-4.4-14.5Q-3.9-14.2-3.6-14.7Z';

/**
 * The stalk ends at y 19, which is the pivot in `fan`; a longer or shorter stalk needs the same
 * change there.
 */
const maple = (fill: string, line: string, ribs: string): Drawing => ({
  outlines: [
    { path: 'M0 5V19', stroke: line, width: 2.2 },
    { path: BLADE, fill, stroke: line, width: 1.4 },
    { path: 'M0 6V-15M0 4L10 5M0 4L-10 5M0 2L14-6M0 2L-14-6', stroke: ribs, width: 1 },
  ],
});

const RED = maple('#E2543C', '#8A2A22', '#FFAE85');
const ORANGE = maple('#F08A3C', '#9A4A1A', '#FFD09A');
const AMBER = maple('#F6B23F', '#A5661A', '#FFE9A8');

/** The leaves fan out from the ends of their stalks, at the origin. */
const fan = (child: Drawing, turn: number): SymbolData => ({
  graphic: true,
  layers: [{ child, turn, pivot: [0, 19] }],
});

/**
 * The order of the keys is the order of the layers in `heap`, so the upright red leaf has to stay
 * last to lie in front.
 */
export const leaves: Symbols = {
  bigtreeleaves: fan(AMBER, -62),
  bigtreeleaves1: fan(ORANGE, 62),
  bigtreeleaves2: fan(ORANGE, -34),
  bigtreeleaves3: fan(AMBER, 34),
  treeleavescopy2: fan(RED, 0),
};

/**
 * The stalks meet at y 17. At scale 0.8 the upright leaf, about 40 high, reaches up to roughly y
 * -15.
 */
export const heap: readonly Layer[] = Object.keys(leaves).map((child) => ({
  child,
  at: [0, 17],
  scale: 0.8,
}));
