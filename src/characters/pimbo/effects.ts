import type { Symbols } from '../../library/library.ts';
import type { Key, Layer, Outline, SymbolData } from '../../stage/symbol.ts';
import { between, mix, type Point } from '../geometry.ts';
import { stops } from '../scripts.ts';

/** What flies off her when she feels a lot: a kiss, hearts, tears, a wow. */

/** A smacking kiss, round and soft: the mouth, then each lip with its shade and its light. */
const LIPS: readonly Outline[] = [
  {
    fill: '#C4474A',
    path: 'M-27.5-2C-25-13-17-19.5-9.5-19.5C-5-19.5-2-17.5 0-14.5C2-17.5 5-19.5 9.5-19.5C17-19.5 25-13 27.5-2C28.5 1 25 5 23.5 7C19 16 10 21.5 0 21.5C-10 21.5-19 16-23.5 7C-25 5-28.5 1-27.5-2Z',
  },
  {
    fill: '#EE6F6C',
    path: 'M-25-2.5C-22-12-16-17-9.5-17C-5-17-2-15 0-11.5C2-15 5-17 9.5-17C16-17 22-12 25-2.5C17 1 8-1 0 1C-8-1-17 1-25-2.5Z',
  },
  {
    fill: '#FA9490',
    path: 'M-23-4C-20-12-15-16-9.5-16C-5-16-2-14 0-10C2-13.5 5-15.5 9.5-15.5C14-15.5 18-12.5 20-7C13-3 7-4.5 0-2.5C-8-4.5-15-1.5-23-4Z',
  },
  {
    fill: '#EE6F6C',
    path: 'M-23 3C-15 5-7 4 0 6C7 4 15 5 23 3C20 13 11 19 0 19C-11 19-20 13-23 3Z',
  },
  {
    fill: '#FA9490',
    path: 'M-21.5 4C-14 6-7 5 0 7C6 5.3 12 5.8 18 4.8C15 11.5 8 15.5 0 15.5C-10 15.5-18.5 12-21.5 4Z',
  },
  { fill: '#FFE0DB', path: 'M-16-9C-14.5-12-11.5-13.5-9-13C-8-12.3-9-11-11-10C-13-9-15-8-16-9Z' },
  {
    fill: '#FFE0DB',
    path: 'M-13 8.5C-10 9.5-6.5 9.3-4 10C-4.5 12-8 12.5-10.5 11.3C-12 10.5-13 9.5-13 8.5Z',
  },
];

/** Small hearts come along with it. */
const HEART: Outline = {
  fill: '#F9A09B',
  stroke: '#C4474A',
  width: 1.4,
  path: 'M0 7C-5 4-9 0-9-4C-9-7-7-9-4.5-9C-2.3-9-.8-8 0-6C.8-8 2.3-9 4.5-9C7-9 9-7 9-4C9 0 5 4 0 7Z',
};

interface Rise {
  from: number;
  /** The frame on which the heart is largest. */
  top: number;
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
  const keys: Record<number, Key> = {};
  for (let frame = from; frame <= LAST; frame += 2) keys[frame] = keyOn(frame);
  return { child: 'Mc_Baloon11', on: [from, LAST], keys };
}

const hearts = (end: Point, more?: Pick<Layer, 'filter'>): SymbolData => ({
  layers: [
    heart({ from: 0, top: 43, fades: 43, size: [0.42, 0.33], end }),
    { ...heart({ from: 10, top: 52, fades: 51.5, size: [0.28, 0.22], end }), ...more },
  ],
});

const WOW =
  'M-46-21L-37 13L-26-9L-15 13L-6-21M26-4A14 17 0 1 1-2-4A14 17 0 1 1 26-4M27-21L36 13L47-9L58 13L67-21';

export const effects: Symbols = {
  lips: {
    graphic: true,
    bounds: [-36.9, -18.2, 73.6, 39.3],
    layers: [
      { child: { outlines: LIPS }, at: [0, 4], scale: 0.6 },
      { child: { outlines: [HEART] }, at: [-23, -8], scale: 0.8, turn: -18 },
      { child: { outlines: [HEART] }, at: [24, -7], scale: 0.6, turn: 16 },
    ],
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
