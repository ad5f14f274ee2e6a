/*
 * Turns the card's own arrows and title into pencil strokes in Kirro's space. `STROKES` lists
 * where the point is by frame, and `pointAt` makes an arm reach of each place. The backdrop
 * uncovers the marks over the same frames, until the card itself shows them. The end of the clip
 * raises the cue `clickOnCycle`.
 */
import { act } from '../../../../characters/act.ts';
import { between, minus, type Point, pointOf } from '../../../../characters/geometry.ts';
import type { Reach } from '../../../../characters/rig.ts';
import { cues, sends } from '../../../../characters/scripts.ts';
import type { Symbols } from '../../../../library/library.ts';
import { rectangle } from '../../../../library/shape.ts';
import type { Layer } from '../../../../stage/symbol.ts';
import { KIRRO_AT_TABLE, LOOKS_DOWN } from '../../shared/figures.ts';
import { lyingOn } from '../../shared/stations.ts';
import { CARD, RING, WORDS } from '../card.ts';
import { KIRROS_CARD, TABLE } from '../scene.ts';
import { copy } from './container.ts';

/** Kirro draws the four arrows and writes the title. Each mark appears under her pencil. */

const FRAMES = 34;
/**
 * The last arrow is done on frame 17, so the writing starts after it. It takes ten frames, 19 to
 * 28, with both ends counted.
 */
const [WRITES, WRITTEN] = [19, 28];

const card = copy(KIRROS_CARD);
/**
 * Carries a mark from the card's space into hers, so that arrows and words follow if the card is
 * moved in the scene.
 */
const onCard = (mark: Layer): Layer => ({ child: mark.child, ...lyingOn(card, mark) });

/** From her wrist to the pencil's point. */
const TO_THE_POINT: Point = [13, 27];
/**
 * For the point [-44, 44] the wrist goes to [-57, 17] and the elbow to [-56.1, 6.1].
 */
function pointAt(at: Point): Reach {
  const to = minus(at, TO_THE_POINT);
  // Her elbow stays low, and near her side.
  return { to, elbow: [to[0] * 0.3 - 39, to[1] * 0.3 + 1], turn: -16 };
}

/**
 * A posture is looked up by the frame of a stroke, so a key in `POSTURE` that is no frame of
 * `STROKES` would be dropped. 5, 11, 17 and 28 all are.
 */
const bent = (bow: number, height: number) => ({ body: { bow, height }, head: -2 });

/**
 * The arrows start on frames 3, 7, 11 and 15, and each is drawn in two frames.
 */
const ARROWS = RING.map(onCard).map((arrow, i) => ({ arrow, first: 3 + 4 * i }));

const words = onCard(WORDS);
/**
 * Goes from the title's space to the card's and then to hers. With the scale set to 1, x is
 * measured in the card's units, whatever the size of the letters.
 */
const alongTheLine = (x: number) => pointOf(card, pointOf({ ...WORDS, scale: 1 }, [x, 0]));
const [START, END] = [alongTheLine(-50), alongTheLine(51)];

/** On its way along the line the point goes up and down. */
const SCRIBBLE = Array.from({ length: WRITTEN - WRITES + 1 }, (_, i) => {
  // The share runs from 0 on frame 19 to 1 on frame 28.
  const [x, y] = between(START, END, i / (WRITTEN - WRITES));
  return [WRITES + i, [x, y + (i % 2 ? -2 : 2)]] as const;
});

/** Where the pencil's point is, by frame. */
const STROKES = [
  ...ARROWS.flatMap(({ arrow, first }) => [
    [first, pointOf(arrow, [30, 0])] as const,
    [first + 2, pointOf(arrow, [-30, 0])] as const,
  ]),
  ...SCRIBBLE,
];

/** Her hand is quick, and her body follows it slowly. */
const POSTURE: Readonly<Record<number, object>> = {
  5: { ...bent(-12, 0.93), ease: 0.5 },
  11: bent(-8.5, 0.925),
  17: bent(-9.5, 0.925),
  [WRITTEN]: { ...bent(-2, 0.965), eyes: { child: 'Kirsyeyedown_02', frame: 3 } },
};

/**
 * Both the hand on frame 0 and the pencil are placed by this point, so that they meet.
 */
const RAISED: Point = [-44, 44];

/**
 * The loose marks last to frame 28, and on 29 the card changes to its finished frame. The two must
 * stay next to each other, or the marks would vanish or show twice.
 */
export const writing: Symbols = {
  Kirrocreatbutterfly_writelife: act(KIRRO_AT_TABLE, {
    frames: FRAMES,
    keys: {
      0: { left: pointAt(RAISED), eyes: LOOKS_DOWN },
      ...Object.fromEntries(STROKES.map(([on, at]) => [on, { ...POSTURE[on], left: pointAt(at) }])),
      31: { left: pointAt([-24, 42]) },
      33: 'rest',
    },
    backdrop: [
      copy(TABLE.kirro),
      { ...card, frame: CARD.allPhotos, keys: { [WRITTEN + 1]: { frame: CARD.finished } } },
      ...ARROWS.map(
        ({ arrow, first }): Layer => ({
          ...arrow,
          on: [first, WRITTEN],
          alpha: 0,
          keys: { [first]: {}, [first + 2]: { alpha: 1 } },
        }),
      ),
      {
        child: rectangle(-100, -40, 0, 40, '#000'),
        mask: 'written',
        at: START,
        keys: { [WRITES]: {}, [WRITTEN]: { at: END } },
      },
      { ...words, within: 'written', on: [WRITES, WRITTEN] },
    ],
    things: [
      {
        child: '_239a',
        at: RAISED,
        pivot: [0, 15],
        scale: 0.21,
        turn: -128,
        in: 'left',
      },
    ],
    putsAway: 'left',
    scripts: { 1: sends('pimbo1', 'lookAtKirro') },
    ends: cues('clickOnCycle'),
  }),
};
