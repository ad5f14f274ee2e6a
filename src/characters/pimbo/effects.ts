/*
 * Draws the kiss, hearts, tears and wow as clips. The hearts are computed: one function writes a
 * key on every second frame from a rise, and a pair of such hearts makes a clip. The others are
 * keyed or drawn by hand, and the flying kiss shows the lips symbol defined beside it.
 */
import type { Symbols } from '../../library/library.ts';
import type { Key, Layer, Outline, SymbolData } from '../../stage/symbol.ts';
import { between, mix, type Point } from '../geometry.ts';
import { stops } from '../scripts.ts';

/** What flies off her when she feels a lot: a kiss, hearts, tears, a wow. */

/** A heart with its light, and the small print of a kiss upon it. */
const KISS: readonly Outline[] = [
  {
    fill: '#F78FA3',
    stroke: '#BF4A63',
    width: 1.8,
    path: 'M0 16C-11 9-20 1-20-8C-20-14.5-15.5-19-10-19C-5.2-19-1.8-16.5 0-12.5C1.8-16.5 5.2-19 10-19C15.5-19 20-14.5 20-8C20 1 11 9 0 16Z',
  },
  { stroke: '#FFD0D8', width: 2.6, path: 'M-15.5-8.5C-15.5-12-13.5-14.5-10.5-14.8' },
  {
    fill: '#DB5F7B',
    path: 'M-9-3.2C-6.5-7-3-8 0-5.6C3-8 6.5-7 9-3.2C5.5-2.4 2.5-3 0-2.4C-2.5-3-5.5-2.4-9-3.2Z',
  },
  {
    fill: '#DB5F7B',
    path: 'M-8-1.2C-5-.4-2.5-1 0-.4C2.5-1 5-.4 8-1.2C6.4 2.8 3.4 4.4 0 4.4C-3.4 4.4-6.4 2.8-8-1.2Z',
  },
];

/**
 * Both top and fades must lie before LAST, since the spans from them to LAST are divisors.
 */
interface Rise {
  from: number;
  /** The frame on which the heart is largest. */
  top: number;
  /**
   * Opaque up to this frame, then fading evenly to nothing at LAST. It need not be a whole frame.
   */
  fades: number;
  size: Point;
  end: Point;
}

const START: Point = [-1, 0.7];
const TOP: Point = [-106.6, -116.7];
const SMALL: Point = [0.145, 0.111];
const LAST = 82;

/** A heart sways upwards, grows, shrinks again and fades. */
function heart({ from, top, fades, size, end }: Rise): Layer {
  // Two straight stretches, START to TOP and TOP to end, with the size growing on the first and
  // shrinking on the second. The sideways swing is multiplied by a sine that is zero at both ends
  // of a stretch, so the halves meet without a jump. With top 43, frame 44 is 1/39 of the way
  // down.
  const keyOn = (frame: number): Key => {
    const isRising = frame < top;
    const share = isRising ? (frame - from) / (top - from) : (frame - top) / (LAST - top);
    const [a, b] = isRising ? [START, TOP] : [TOP, end];
    const full = isRising ? share : 1 - share;
    const sway = Math.sin(((frame - from) / 14) * Math.PI);
    return {
      at: [mix(a[0], b[0], share) + sway * 7 * Math.sin(share * Math.PI), mix(a[1], b[1], share)],
      scale: between(SMALL, size, full),
      skew: [-21 + sway * 12, -30.4 + sway * 12],
      alpha: Math.min(1, 1 - (frame - fades) / (LAST - fades)),
    };
  };
  // The start must be even like LAST, or the steps of two would miss the last key, where alpha
  // reaches 0.
  const keys: Record<number, Key> = {};
  for (let frame = from; frame <= LAST; frame += 2) keys[frame] = keyOn(frame);
  return { child: 'Mc_Baloon11', on: [from, LAST], keys };
}

/**
 * The second heart is smaller and sets off 10 frames later; what is passed as more, such as a
 * filter, goes to it alone.
 */
const hearts = (end: Point, more?: Pick<Layer, 'filter'>): SymbolData => ({
  layers: [
    heart({ from: 0, top: 43, fades: 43, size: [0.42, 0.33], end }),
    { ...heart({ from: 10, top: 52, fades: 51.5, size: [0.28, 0.22], end }), ...more },
  ],
});

/**
 * Stroked twice, 14 wide and then 8, which leaves a pale edge of 3 on either side of the dark
 * line.
 */
const WOW =
  'M-46-21L-37 13L-26-9L-15 13L-6-21M26-4A14 17 0 1 1-2-4A14 17 0 1 1 26-4M27-21L36 13L47-9L58 13L67-21';

export const effects: Symbols = {
  lips: {
    graphic: true,
    bounds: [-36.9, -18.2, 73.6, 39.3],
    layers: [{ child: { outlines: KISS }, at: [0, 4] }],
  },
  /** The kiss leaves her mouth, swings out past her cheek, towards us, and fades beside her. */
  fdd: {
    layers: [
      {
        child: 'lips',
        on: [1, 19],
        path: { frames: [1, 19], points: [-4.1, -5.9, 60, 34, 144, 6, 236, -24, 286, -124] },
        keys: {
          1: { scale: 0.971 },
          13: { scale: 2.9 },
          19: { scale: 3.6, alpha: 0 },
        },
      },
    ],
    scripts: { 19: stops },
  },
  Heart001: hearts([-118.2, -215.6], {
    filter: { area: [-151, -116, 296, 300], adjust: [0, 0, 19, -3] },
  }),
  Heart01: hearts([-161, -243.3]),
  teardrop: {
    layers: [
      {
        child: 'eyedropshspe01',
        at: [0.1, 0.7],
        keys: { 6: { at: [0.1, -0.5], scale: [1, 0.69] }, 12: 'rest' },
      },
    ],
  },
  wowt: {
    graphic: true,
    layers: [
      {
        child: {
          outlines: [
            { path: WOW, stroke: '#FFFDF7', width: 14 },
            { path: WOW, stroke: '#660033', width: 8 },
          ],
        },
      },
    ],
  },
};
