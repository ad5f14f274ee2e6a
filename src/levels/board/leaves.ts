import type { Symbols } from '../../library/library.ts';
import type { Drawing, Layer, Pose, SymbolData } from '../../stage/symbol.ts';

/** The maple leaves travel as a small heap of what lay under the tree. */

const MAPLE: Drawing = {
  outlines: [
    { path: 'M0 5C.4 11 1.4 14 3.2 17.4', stroke: '#8A2A22', width: 3.4 },
    {
      path: 'M-.6-20.4Q0-21.5 .6-20.4L3.6-14.7Q3.9-14.2 4.4-14.5L6.8-15.8Q7.6-16.2 7.5-15.3L6.7-8.4Q6.5-6.8 7.6-7.9L11.7-12Q12.3-12.6 12.6-11.9L13.4-9.8Q13.6-9.2 14.2-9.3L18.6-10Q19.8-10.2 19.3-9.1L17.7-5.1Q17.4-4.4 18-3.9L19.6-2.7Q20.6-2 19.6-1.3L13 3.7Q12.4 4.2 12.6 5L13.1 7.2Q13.4 8.4 12.2 8.3L1.2 7H-1.2L-12.2 8.3Q-13.4 8.4-13.1 7.2L-12.6 5Q-12.4 4.2-13 3.7L-19.6-1.3Q-20.6-2-19.6-2.7L-18-3.9Q-17.4-4.4-17.7-5.1L-19.3-9.1Q-19.8-10.2-18.6-10L-14.2-9.3Q-13.6-9.2-13.4-9.8L-12.6-11.9Q-12.3-12.6-11.7-12L-7.6-7.9Q-6.5-6.8-6.7-8.4L-7.5-15.3Q-7.6-16.2-6.8-15.8L-4.4-14.5Q-3.9-14.2-3.6-14.7Z',
      fill: {
        from: [-14, -18, 12, 10],
        stops: [
          [0, '#EE6A4A'],
          [1, '#B93A2B'],
        ],
      },
      stroke: '#8A2A22',
      width: 2.2,
    },
    {
      path: 'M0 6V-15M0 4L10 5M0 4L-10 5M0 2L14-6M0 2L-14-6',
      stroke: '#FF9A4A',
      width: 1.2,
    },
  ],
};

/** They are seen at a sixth of this size. */
const green = (blade: string, ribs: string, bounds: SymbolData['bounds']): SymbolData => ({
  graphic: true,
  ...(bounds && { bounds }),
  layers: [
    {
      child: {
        outlines: [
          {
            path: blade,
            fill: {
              from: [-20, -24, 22, 26],
              stops: [
                [0, '#6CD17C'],
                [1, '#52A464'],
              ],
            },
            stroke: '#3C6E48',
            width: 5,
          },
          { path: ribs, stroke: '#AEE5B4', width: 3 },
        ],
      },
    },
  ],
});

/** The same leaves at the end of summer: what each covers is recoloured once. */
const AREAS = {
  bigtreeleaves: [-41, -31, 82, 61],
  bigtreeleaves1: [-32, -30, 65, 60],
  bigtreeleaves2: [-31, -42, 62, 84],
  bigtreeleaves3: [-37, -25, 75, 49],
} as const;

const yellowed = (child: keyof typeof AREAS, x: number, y: number, more: Pose): Layer => ({
  child,
  at: [x, y],
  scale: 0.155,
  ...more,
  filter: { area: AREAS[child], adjust: [8, 24, 0, -70] },
});

const turned = (degrees: number): Pose => ({ skew: [degrees, degrees + 180] });

export const heap: readonly Layer[] = [
  { child: 'treeleavescopy2', at: [2.2, 3], scale: 0.657, ...turned(-58.9) },
  yellowed('bigtreeleaves', 1.7, 3.5, turned(-35.5)),
  yellowed('bigtreeleaves2', -6.8, 8, turned(-65.5)),
  yellowed('bigtreeleaves', -9, 12.7, { turn: -35.5 }),
  yellowed('bigtreeleaves3', 2.2, 6.4, { turn: -35.5 }),
  yellowed('bigtreeleaves3', -7.1, 14.4, turned(-35.5)),
  yellowed('bigtreeleaves1', 1.6, 12.4, turned(-35.5)),
  { child: 'treeleavescopy', at: [-10.4, -4], scale: 0.47, ...turned(8.4) },
];

export const leaves: Symbols = {
  treeleavescopy2: {
    graphic: true,
    bounds: [-39.7, -19, 58.2, 33.3],
    layers: [
      { child: MAPLE, at: [-23.5, 0], scale: 0.8, turn: -14 },
      { child: MAPLE, at: [2, -1], scale: 0.8, turn: 18 },
    ],
  },
  /** Curled over, from the side. */
  bigtreeleaves: green(
    'M-35 23C-34-4-14-26 14-25C24-25 32-20 35-12C26-12 22-6 18 2C10 18-8 25-35 23Z',
    'M-33 22C-22 6-6-10 22-17M-12 3C-8-2-8-10-10-15M2-8C8-4 10 2 9 8',
    [-38.8, -28.6, 77.7, 57.2],
  ),
  /** With three lobes. */
  bigtreeleaves1: green(
    'M0 25C-10 25-16 20-18 14C-26 14-28 4-24-4C-20-10-14-10-10-6C-12-16-6-25 1-25C8-25 14-16 11-6C16-10 23-9 26-2C28 6 26 14 18 14C16 20 10 25 0 25Z',
    'M0 24V-18M0 14L-18 1M0 14L18 1',
    [-30.5, -27.8, 61.1, 55.7],
  ),
  /** Upright, with wavy edges. */
  bigtreeleaves2: green(
    'M2 37C-8 34-14 30-18 22C-16 18-26 14-25 4C-20 0-25-8-18-16C-12-18-14-26-2-37C8-30 8-22 16-17C23-10 18-4 25 3C27 12 18 16 19 23C14 31 10 35 2 37Z',
    'M2 36C3 12 1-10-2-30M2 20L-14 10M2 18L16 9M1 2L-13-6M1 0L13-7',
    [-29, -39.8, 58.2, 79.6],
  ),
  /** The same lying on its side. */
  bigtreeleaves3: green(
    'M-33 4C-28-6-24-12-16-12C-12-20-4-14 2-19C10-21 14-14 20-13C28-11 30-4 33 2C28 8 26 14 18 14C12 20 6 14 0 19C-8 21-12 13-19 14C-26 13-30 9-33 4Z',
    'M-32 4C-12-2 10 0 28 2M-14 0L-6-10M4 0L10-10M-10 1L-4 11M8 1L14 10',
    [-35.4, -22.7, 71, 45.3],
  ),
};
