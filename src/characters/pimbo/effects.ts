import type { Symbols } from '../../library/library.ts';
import type { Key, Layer, Outline, SymbolData } from '../../stage/symbol.ts';

/** What flies off her when she feels a lot: a kiss, hearts, tears, a wow. */

/** Red lips as a child draws them, each lip lighter towards its middle. */
const LIPS: readonly Outline[] = [
  {
    fill: '#D30A0A',
    path: 'M-34-2.8C-27-6-19-18.2-9-18.2C-4-18.2-2-14 0-14C2-14 4-18.2 9-18.2C19-18.2 27-6 34-2.8C37.4-1.2 37.6 2.4 34 3.4C24 6 12 7 0 7C-12 7-24 6-34 3.4C-37.6 2.4-37.4-1.2-34-2.8Z',
  },
  {
    fill: '#E40A0A',
    path: 'M-31-1.5C-24-6-17-16-9-16C-4-16-2-12 0-12C2-12 4-16 9-16C17-16 24-6 31-1.5C20 1 10-1.5 0 1C-10-1.5-20 1-31-1.5Z',
  },
  {
    fill: '#F40B0B',
    path: 'M-24-3C-19-8-14-14-9-14C-5-14-3-10 0-10C3-10 5-14 9-14C14-14 19-8 24-3C16-1.5 8-4 0-2C-8-4-16-1.5-24-3Z',
  },
  { fill: '#F73333', path: 'M-19-5C-16-9-12-12.5-9-12.5C-6-12.5-4-9-2-8C-6-5-13-4-19-5Z' },
  { fill: '#F73333', path: 'M19-5C16-9 12-12.5 9-12.5C6-12.5 4-9 2-8C6-5 13-4 19-5Z' },
  {
    fill: '#F96464',
    path: 'M-15.5-7.5C-13.5-10-11-11.5-9-11.3C-7.5-11-7-9.5-8-8.8C-10-7.5-13-7-15.5-7.5Z',
  },
  {
    fill: '#F84B4B',
    path: 'M14.5-7.5C13-9.8 11-11.3 9-11C7.5-10.8 7-9.5 8-8.8C10-7.5 12.5-7 14.5-7.5Z',
  },
  {
    fill: '#D30A0A',
    path: 'M-33 2C-22 5-10 2.5 0 5C10 2.5 22 5 33 2C29 13 16 21.1 0 21.1C-16 21.1-29 13-33 2Z',
  },
  {
    fill: '#E40A0A',
    path: 'M-28 4.5C-18 6.5-9 5 0 7.5C9 5 18 6.5 28 4.5C22 13 13 19 0 19C-13 19-22 13-28 4.5Z',
  },
  {
    fill: '#F40B0B',
    path: 'M-23 6.5C-15 8-8 7 0 9C8 7 15 8 23 6.5C18 13 11 17.2 0 17.2C-11 17.2-18 13-23 6.5Z',
  },
  {
    fill: '#F73333',
    path: 'M-18 8.3C-12 9.2-6 8.6 0 10.2C6 8.6 12 9.2 18 8.3C14 13 8 15.6 0 15.6C-8 15.6-14 13-18 8.3Z',
  },
  {
    fill: '#F84B4B',
    path: 'M-14 9.6C-9 10.2-5 9.8 0 11C5 9.8 9 10.2 14 9.6C10 13 6 14.4 0 14.4C-6 14.4-10 13-14 9.6Z',
  },
  {
    fill: '#F96464',
    path: 'M-12.5 10.2C-9 10.6-6 10.4-3 11C-4 13-6 13.4-8 12.8C-10 12.2-11.5 11.4-12.5 10.2Z',
  },
  {
    fill: '#F96C6C',
    path: 'M3 11.2C6 10.4 8 10.6 11 10.2C10 12 7 13.4 4 13.2C2.5 13 2 11.8 3 11.2Z',
  },
  {
    fill: '#FA8D8D',
    path: 'M-10.5 10.9C-8.5 11-7 11-5.5 11.4C-6 12.4-7 12.6-8 12.2C-9 11.9-10 11.5-10.5 10.9Z',
  },
  {
    fill: '#FA8D8D',
    path: 'M-13-9C-11.7-10.3-10.3-10.8-9.3-10.6C-8.6-10.3-8.8-9.6-9.4-9.3C-10.6-8.8-12-8.7-13-9Z',
  },
  {
    fill: '#D30A0A',
    path: 'M-32 .8C-24 4-11 1.6 0 4C11 1.6 24 4 32 .8C25 6 11 4 0 6.4C-11 4-25 6-32 .8Z',
  },
];

type Point = readonly [x: number, y: number];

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

const between = (a: number, b: number, share: number) => a + (b - a) * share;

/** A heart sways upwards, grows, shrinks again and fades. */
function heart({ from, top, fades, size, end }: Rise): Layer {
  const keyOn = (frame: number): Key => {
    const isRising = frame < top;
    const share = isRising ? (frame - from) / (top - from) : (frame - top) / (LAST - top);
    const [a, b] = isRising ? [START, TOP] : [TOP, end];
    const full = isRising ? share : 1 - share;
    const sway = Math.sin(((frame - from) / 14) * Math.PI);
    return {
      at: [
        between(a[0], b[0], share) + sway * 7 * Math.sin(share * Math.PI),
        between(a[1], b[1], share),
      ],
      scale: [between(SMALL[0], size[0], full), between(SMALL[1], size[1], full)],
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
    layers: [{ child: { outlines: LIPS } }],
  },
  /** The kiss leaves her mouth, swings round on the right and fades above her. */
  fdd: {
    layers: [
      {
        child: 'lips',
        on: [1, 12],
        path: {
          frames: [1, 13],
          points: [
            -4.1, -5.9, 5.5, -44.3, 62.8, 9.1, 157.2, 68.6, 162, -10.8, 153.5, -53.3, 124.7, -70.2,
          ],
        },
        keys: { 1: { scale: 0.971 }, 13: { scale: 4.04 } },
      },
      {
        child: 'lips',
        on: [13, 19],
        path: { frames: [13, 19], points: [124.8, -70.3, 86.3, -92.8, 11.8, -69.5] },
        keys: { 13: { scale: 4.04 }, 19: { scale: 5.23, alpha: 0 } },
      },
    ],
    scripts: { 19: (kiss) => kiss.stop() },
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
