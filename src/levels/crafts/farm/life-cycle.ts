/*
 * Draws the finished card large, once still and once with its photos growing in turn as their
 * names are spoken, and the popup that holds both. The popup opens with the still card, then stops
 * on frame 10 and starts the moving one from its frame 1. When that one reaches frame 107 it stops
 * itself and sets its container playing again. The popup then closes with the still card and
 * raises `endTheLevel` on frame 22.
 */
import { cues, inTurn, plays, stops } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { still } from '../../../library/picture.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { NAMED, PHOTO_MIDDLE, PHOTO_OF, STAGES, type Stage, title } from './stages.ts';

/**
 * The middles of the photos on the large card; y grows downwards.
 */
const [LEFT, RIGHT, TOP, BOTTOM] = [-104, 170, -118, 58];
/**
 * The stages run from the top left down, across and up again, in the direction of the arrows in
 * `PAPER`.
 */
const CORNERS = {
  egg: [LEFT, TOP],
  caterpillar: [LEFT, BOTTOM],
  pupa: [RIGHT, BOTTOM],
  butterfly: [RIGHT, TOP],
} as const;
/**
 * Comes to [33, -30]. The arrows sit halfway along the sides by it, and a named photo moves
 * towards its x.
 */
const MIDDLE = [(LEFT + RIGHT) / 2, (TOP + BOTTOM) / 2] as const;
const SIZE = 2.2;

/**
 * Both large cards are built on this, so changing from one to the other on frame 10 of the popup
 * leaves the paper as it was.
 */
const PAPER: readonly Layer[] = [
  {
    child: {
      outlines: [
        {
          path: 'M-198-194H264q14 0 14 14V162.5q0 14-14 14H-198q-14 0-14-14V-180q0-14 14-14Z',
          fill: '#E8D9D0',
          stroke: '#B0604F',
          width: 3,
        },
        {
          path: 'M-197-187H263q8 0 8 8V161.5q0 8-8 8H-197q-8 0-8-8V-179q0-8 8-8Z',
          stroke: '#F0836B',
          width: 2,
        },
      ],
    },
  },
  { ...title(18), at: [32.1, 147.6] },
  { child: 'sideaerow', at: [MIDDLE[0], TOP], scale: 1.3 },
  { child: 'sideaerow', at: [LEFT, MIDDLE[1]], scale: [0.56, 0.9], turn: -90 },
  { child: 'sideaerow', at: [MIDDLE[0], BOTTOM], scale: 1.3, ...mirrored },
  { child: 'sideaerow', at: [RIGHT, MIDDLE[1]], scale: [0.56, 0.9], turn: 90 },
];

/**
 * The pivot is the photo's middle, so it grows about its middle and stays on its corner.
 */
const photo = (stage: Stage): Layer => ({
  child: 'photo_001',
  frame: PHOTO_OF[stage],
  at: CORNERS[stage],
  scale: SIZE,
  pivot: PHOTO_MIDDLE,
});

/** While it is named, a photo grows by a fifth and comes a little inwards, clear of the arrows. */
function named(stage: Stage, grows: number, grown: number, shrinks: number, back: number): Layer {
  const [x, y] = CORNERS[stage];
  // The egg moves from x -104 to -95.78 and the butterfly from 170 to 161.78; y stays the same.
  const at = [x + (MIDDLE[0] - x) * 0.06, y] as const;
  // The empty keys hold the photo as it is until the next move begins. The butterfly grows from
  // frame 0, where the clip starts anyway, and so needs no such key. One photo may still be
  // shrinking while the next grows: the butterfly is back on 29, and the egg starts on 27.
  return {
    ...photo(stage),
    keys: {
      ...(grows > 0 && { [grows]: {} }),
      [grown]: { at, scale: SIZE * 1.2 },
      [shrinks]: {},
      [back]: 'rest',
    },
  };
}

/**
 * The still card must reach 0.95 at the default x on frame 10, since the moving card takes its
 * place there with just that pose.
 */
const sized = (scale: number, x = -31.5) => ({ at: [x, -42.6], scale }) as const;

/** The finished card, held up large over the scene while its four stages are named. */
export const lifeCycle: Symbols = {
  butlifecyclebigpoup: still(...PAPER, ...STAGES.map(photo)),
  butlifecyclebigpoupphotoanime: {
    layers: [
      ...PAPER,
      named('butterfly', 0, 5, 25, 29),
      named('egg', 27, 32, 50, 55),
      named('caterpillar', 52, 56, 78, 84),
      named('pupa', 81, 85, 102, 107),
    ],
    scripts: {
      0: stops,
      2: plays(...NAMED.butterfly),
      27: plays(...NAMED.egg),
      52: plays(...NAMED.caterpillar),
      81: plays(...NAMED.pupa),
      107: inTurn(stops, (clip) => clip.container.play()),
    },
  },
  /** Opens, waits on frame 10 until the card has named them all, and closes. */
  butpopanime: {
    labels: { ani2: 11 },
    layers: [
      {
        child: 'darkpatch',
        at: [-1, -17.4],
        alpha: 0,
        on: [6, 14],
        keys: { 6: {}, 10: { alpha: 0.609 }, 14: { alpha: 0 } },
      },
      {
        child: 'butlifecyclebigpoup',
        name: 'cycleMC',
        ...sized(0.665),
        alpha: 0.441,
        on: [
          [1, 9],
          [11, 21],
        ],
        keys: {
          1: {},
          6: { ...sized(1.05, -40.9), alpha: 1 },
          10: sized(0.95),
          11: sized(0.97, -33.9),
          14: sized(1.05, -40.9),
          21: { ...sized(0.67), alpha: 0.441 },
        },
      },
      { child: 'butlifecyclebigpoupphotoanime', name: 'cycleMC_1', ...sized(0.95), on: 10 },
    ],
    scripts: {
      0: stops,
      10: inTurn(stops, (popup) => popup.find('cycleMC_1')?.playFrom(1)),
      22: inTurn(stops, cues('endTheLevel')),
    },
  },
};
