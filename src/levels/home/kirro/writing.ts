/*
 * Animates Kirro at the table: she sits down, writes line after line, hands the list over and then
 * waits with it held out. Poses shared between the clips let one begin where the last ended.
 * `atTable` lays the table's things over her right arm and her hands in front of them. The scripts
 * change the sheet, start her voice and cue Pimbo at set frames, so they must keep step with the
 * keys.
 */
import { type Act, act } from '../../../characters/act.ts';
import { between, mix } from '../../../characters/geometry.ts';
import { HAND, KIRRO_AT_HOME } from '../../../characters/kirro/rig.ts';
import { onPass } from '../../../characters/passes.ts';
import type { Moment, Moments } from '../../../characters/rig.ts';
import { cues, goes, plays } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { sheet } from '../table.ts';

/** These clips draw table, sheets and sponge themselves, exactly where the room has its own. */
const TABLE = [23, 160.73] as const;
/**
 * Shared by three of the clips; the writing one adds a name, so that its script can find the sheet
 * inside.
 */
const table: Layer = { child: 'tabletwe', at: TABLE };
/**
 * Moves a thing from the table's coordinates into the clip's: `[0, 4.7]` becomes `[23, 165.43]`. A
 * thing without `at` lands on the table's origin.
 */
const onTable = (thing: Layer): Layer => {
  const [x, y] = thing.at ?? [0, 0];
  return { ...thing, at: [TABLE[0] + x, TABLE[1] + y] };
};

/**
 * The left arm holds the pen and later the list.
 */
type Arm = 'left' | 'right';

/** She acts behind the table, with her hands above it. */
const atTable = (things: readonly Layer[], own: Act<Arm, keyof typeof KIRRO_AT_HOME.parts>) =>
  act(KIRRO_AT_HOME, {
    ...own,
    front: ['leftHand', 'leftForearm', 'mouth', 'eyes', 'hair'],
    things: things.map((thing) => ({ ...thing, over: 'rightArm' })),
  });

const wrist = (x: number, y: number, turn: number) => ({ to: [x, y], turn }) as const;

/** Bent over the sheet, the pen at the beginning of a line. */
const WRITING = {
  head: { at: [-5, -43], turn: -4, height: 0.9 },
  body: { height: 0.84, lean: -2 },
  left: wrist(-42.3, 70.9, 12),
  right: wrist(-3.3, 61.7, 73),
} as const satisfies Moment<Arm>;

/**
 * Ends in `WRITING` on the clip's last frame, the pose in which `writes` begins, so the change of
 * clip shows no jump.
 */
const sitsDown: Moments<Arm> = {
  0: { leftHand: HAND.pen },
  9: { eyes: 'Kirsyeye_halfblink' },
  10: { left: wrist(-46, 54, 4), right: wrist(22, 47, 44) },
  15: { left: wrist(-43, 66, 10), right: wrist(3, 57, 66) },
  19: WRITING,
};

/**
 * Only the head and the writing arm are given, since the body and the right arm stay as in
 * `WRITING`.
 */
const LINE_END = {
  head: { at: [-2, -44], turn: -1, height: 0.9 },
  left: wrist(-22.5, 73.2, -6),
} as const satisfies Moment<Arm>;

/** Letters: on its way to the line's end the pen goes up and down. */
const letters: Moments<Arm> = Object.fromEntries(
  [2, 4, 6, 8, 10].map((frame) => {
    // 13 is the frame that `writes` gives to `LINE_END`, so the two must change together. Frame 6
    // is 6/13 of the way, a little under half.
    const [from, to, share] = [WRITING.left, LINE_END.left, frame / 13];
    const [x, y] = between(from.to, to.to, share);
    // The pen is up on frames 2, 6 and 10 and down on 4 and 8. Up means 1.8 higher and turned by 4
    // more.
    const up = frame % 4 === 2 ? 1 : 0;
    return [frame, { left: wrist(x, y - 1.8 * up, mix(from.turn, to.turn, share) + 4 * up) }];
  }),
);

/** A line each pass; then the pen is lifted and comes back. */
const writes: Moments<Arm> = {
  0: { ...WRITING, leftHand: HAND.pen, eyes: 'Kirsyeye_halfblink' },
  ...letters,
  13: LINE_END,
  20: { left: wrist(-34, 67, 4) },
  28: WRITING,
};

/** She holds the list out to Pimbo. */
const OFFERING = {
  head: { at: [1.5, -79.1], turn: 5.8 },
  body: { height: 0.985, lean: -0.9 },
  left: wrist(-81.4, 16.4, 83.8),
  right: wrist(49.5, 46.6, 5.4),
} as const satisfies Moment<Arm>;

/** Here, take it! */
const URGING = {
  head: { at: [0.5, -78.2], turn: 2.8 },
  left: wrist(-84, 14.5, 86),
} as const satisfies Moment<Arm>;

/** The frame on which her voice begins. */
const ASKS = 35;

/**
 * Starts from `WRITING`, where the writing clip left her, and settles in `OFFERING`, where the
 * next clip begins. The list gets into her hand on frame 15, together with the script that changes
 * the sheet on the table. The last key closes her mouth when the recording is over; should its sum
 * ever equal a frame listed above, it would replace that moment.
 */
const handsOver: Moments<Arm, 'hair'> = {
  0: { ...WRITING, leftHand: HAND.takingList, eyes: 'Kirsyeye_down' },
  9: {
    eyes: 'shut',
    head: { at: [-2, -79.7], turn: 3 },
    body: { height: 0.985, lean: -1 },
    left: wrist(-55, 48, -20),
    right: wrist(30, 52, 20),
  },
  15: {
    head: { at: [-3, -77.7], turn: 6.3 },
    left: wrist(-41.6, 55.2, -46),
    right: wrist(44, 48, 8),
    leftHand: HAND.list,
    eyes: 'open',
  },
  21: { left: wrist(-59.4, 37.6, 20) },
  22: { shows: { hair: 1 } },
  29: { ...OFFERING, eyes: 'Kirsyeyedown_05', mouth: 'talks' },
  52: OFFERING,
  58: URGING,
  68: OFFERING,
  94: OFFERING,
  100: URGING,
  110: OFFERING,
  [ASKS + framesOf('packTheThingsSound')]: { mouth: 'rest' },
};

/**
 * Writing loops, since its frame 28 is again the pose of frame 0. Both counters are looked at on
 * that last frame: on pass 2 the sheet's `alphaMC` starts to play, and on pass 4 Pimbo is cued.
 * There the sheet lies inside the clip named `table`; the hand-over clip draws its sheets beside
 * the table, hence the shorter path `paper.alphaMC`.
 */
export const writing: Symbols = {
  Kirro_going_write: atTable([table], {
    frames: 20,
    backdrop: [{ child: 'shadoqw', at: [0.3, 136.9] }],
    keys: sitsDown,
    ends: goes('writing'),
  }),
  Kirro_write_paper_: atTable([{ ...table, name: 'table' }], {
    frames: 29,
    putsAway: 'left',
    keys: writes,
    scripts: {
      28: [
        onPass('loopCntL', { 2: (clip) => clip.find('table.paper.alphaMC')?.playFrom(1) }),
        onPass('loopCntA', { 4: cues('pimboComeFromBathroom') }),
      ],
    },
  }),
  Kirro_givepaper_pimbo: atTable(
    [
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
    {
      frames: 145,
      keys: handsOver,
      scripts: {
        // This clip has a sheet of its own, which is put straight to frame 9 instead of being
        // played there.
        0: (clip) => clip.find('paper.alphaMC')?.goTo(9),
        // The same frame on which `handsOver` puts the list into her hand; move both or neither.
        15: (clip) => clip.find('paper.alphaMC')?.goTo(0),
        [ASKS]: plays('packTheThingsSND', 'packTheThingsSound'),
        144: cues('pimboAskForPaper'),
      },
    },
  ),
  Kirro_paper_normal_: atTable([table], {
    frames: 30,
    keys: {
      0: { ...OFFERING, leftHand: HAND.list, eyes: 'Kirsyeyedown_05', shows: { hair: 1 } },
      14: {
        head: { at: [-2.5, -79.1], turn: 0.8 },
        left: wrist(-81.4, 15.6, 85.8),
        right: wrist(49.5, 46, 5.4),
      },
      29: OFFERING,
    },
  }),
};
