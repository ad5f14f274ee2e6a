import {
  acting,
  type Doings,
  type Moment,
  type Moments,
} from '../../../characters/kirro/acting.ts';
import type { Changes, Part } from '../../../characters/kirro/figure.ts';
import { HAND } from '../../../characters/kirro/hands.ts';
import { playInto } from '../../../controller/handles.ts';
import { state } from '../../../controller/state.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { sheet } from '../table.ts';

/** These clips draw table, sheets and sponge themselves, exactly where the room has its own. */
const TABLE = [23, 160.73] as const;
const table: Layer = { child: 'tabletwe', at: TABLE };
const onTable = (thing: Layer): Layer => {
  const [x, y] = thing.at ?? [0, 0];
  return { ...thing, at: [TABLE[0] + x, TABLE[1] + y] };
};

const BEHIND: readonly Part[] = ['backHair', 'leftArm', 'body', 'face', 'rightArm'];
const ABOVE: readonly Part[] = ['rightHand', 'rightForearm', 'leftHand', 'leftForearm', 'mouth'];

interface AtTable {
  moments: Moments;
  doings?: Doings;
  things?: readonly Layer[];
  changes?: Changes;
  /** One pair after the other. */
  eyes: readonly Partial<Layer>[];
}

/** She acts behind the table, with her hands above it. */
function atTable({ moments, doings, things = [table], changes = {}, eyes }: AtTable): Layer[] {
  const she = acting(moments, doings);
  return [
    ...she(BEHIND, changes),
    ...things,
    ...she(ABOVE, changes),
    ...eyes.flatMap((pair) => she(['eyes'], { eyes: pair })),
    ...she(['hair'], changes),
  ];
}

/** Bent over the sheet, the pen at the beginning of a line. */
const WRITING = {
  face: [-1, -47.9, 7.5, 0.95],
  body: [0.84, -2],
  left: [-42.3, 70.9, 12],
  right: [-3.3, 61.7, 73],
} as const satisfies Moment;

const sitsDown: Moments = {
  10: { left: [-46, 54, 4], right: [22, 47, 44] },
  15: { left: [-43, 66, 10], right: [3, 57, 66] },
  19: WRITING,
};

const LINE_END = { face: [-6, -49, 1, 0.95], left: [-22.5, 73.2, -6] } as const satisfies Moment;

/** Letters: on its way to the line's end the pen goes up and down. */
const letters: Moments = Object.fromEntries(
  [2, 4, 6, 8, 10].map((frame) => {
    const [[x, y, turn], [endX, endY, endTurn]] = [WRITING.left, LINE_END.left];
    const share = frame / 13;
    const up = frame % 4 === 2 ? 1 : 0;
    const left = [
      x + (endX - x) * share,
      y + (endY - y) * share - 1.8 * up,
      turn + (endTurn - turn) * share + 4 * up,
    ] as const;
    return [frame, { left }];
  }),
);

/** A line each pass; then the pen is lifted and comes back. */
const writes: Moments = {
  0: WRITING,
  ...letters,
  13: LINE_END,
  20: { left: [-34, 67, 4] },
  28: WRITING,
};

/** She holds the list out to Pimbo. */
const OFFERING = {
  face: [1.5, -79.1, 5.8, 1],
  body: [0.985, -0.9],
  left: [-81.4, 16.4, 83.8],
  right: [49.5, 46.6, 5.4],
} as const satisfies Moment;

/** Here, take it! */
const URGING = { face: [0.5, -78.2, 2.8, 1], left: [-84, 14.5, 86] } as const satisfies Moment;

const handsOver: Moments = {
  0: WRITING,
  9: { face: [-2, -79.7, 3, 1], body: [0.985, -1], left: [-55, 48, -20], right: [30, 52, 20] },
  15: { face: [-3, -77.7, 6.3, 1], left: [-41.6, 55.2, -46], right: [44, 48, 8] },
  21: { left: [-59.4, 37.6, 20] },
  29: OFFERING,
  52: OFFERING,
  58: URGING,
  68: OFFERING,
  94: OFFERING,
  100: URGING,
  110: OFFERING,
};

const PEN: Changes = { leftHand: { frame: HAND.pen } };

export const writing: Symbols = {
  Kirro_going_write: {
    layers: [
      { child: 'shadoqw', at: [0.3, 136.9] },
      ...atTable({
        moments: sitsDown,
        changes: PEN,
        eyes: [{ on: [0, 8] }, { child: 'Kirsyeye_halfblink', on: [9, 19] }],
      }),
    ],
    scripts: {
      19: (clip) => {
        clip.stop();
        clip.container.goTo('writing');
      },
    },
  },
  Kirro_write_paper_: {
    layers: atTable({
      moments: writes,
      things: [{ ...table, name: 'table' }],
      changes: PEN,
      eyes: [{ child: 'Kirsyeye_halfblink' }],
    }),
    scripts: {
      28: (clip) => {
        state.loopCntA++;
        state.loopCntL++;
        if (state.loopCntL === 2) clip.find('table.paper.alphaMC')?.playFrom(1);
        if (state.loopCntA === 4) cue('pimboComeFromBathroom');
      },
    },
  },
  Kirro_givepaper_pimbo: {
    layers: atTable({
      moments: handsOver,
      doings: {
        leftHand: { 15: { frame: HAND.list } },
        hair: { 22: { frame: 1 } },
        mouth: { 29: { mode: 'step', frame: 0 } },
        // She blinks as she bends down.
        eyes: { 9: { mode: 'held', frame: 9 }, 15: { mode: 'free' } },
      },
      things: [
        onTable({ child: 'table_001', name: 'table', at: [0, 4.7], pivot: [245.1, 113.1] }),
        onTable({
          child: 'tfanglespang',
          at: [-151.02, -79.08],
          scale: [0.501, 0.588],
          skew: [-80.1, -30.5],
        }),
        onTable(sheet('paper2')),
        onTable(sheet('paper')),
      ],
      changes: {
        leftHand: { frame: HAND.takingList },
        mouth: { child: 'Kirsylipsing', frame: 0 },
      },
      eyes: [
        { child: 'Kirsyeye_down', on: [0, 28] },
        { child: 'Kirsyeyedown_05', on: [29, 144] },
      ],
    }),
    scripts: {
      0: (clip) => clip.find('paper.alphaMC')?.goTo(9),
      15: (clip) => clip.find('paper.alphaMC')?.goTo(0),
      35: () => playInto('packTheThingsSND', 'packTheThingsSound'),
      144: () => cue('pimboAskForPaper'),
    },
  },
  Kirro_paper_normal_: {
    layers: atTable({
      moments: {
        0: OFFERING,
        14: { face: [-2.5, -79.1, 0.8, 1], left: [-81.4, 15.6, 85.8], right: [49.5, 46, 5.4] },
        29: OFFERING,
      },
      changes: { leftHand: { frame: HAND.list }, hair: { frame: 1 } },
      eyes: [{ child: 'Kirsyeyedown_05' }],
    }),
  },
};
