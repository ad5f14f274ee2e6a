import { container, PIMBO_LOOPS, shadowOnly, toTheLeft } from '../../../characters/container.ts';
import { plus } from '../../../characters/geometry.ts';
import { moods } from '../../../characters/mood.ts';
import { proposingToCheck, takingOutList } from '../../../characters/pimbo/side/checklist.ts';
import { GAZE, HAND, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';
import { SNAIL_AT, seenIn } from '../scene.ts';
import { LOOKING_ON } from './looking-on.ts';
import { FOR_A_FINGER, STANDS, shadow } from './walk.ts';

const says = (child: string, x: number, y: number, scale = 1) => ({
  says: toTheLeft(child, x, y, { scale }),
});

/** Frames of the hand with her pebbles. */
const [PLAIN, RED, BLACK] = [0, 1, 2];
const holding = (frame: number) =>
  ({ far: { to: [-78, 92], turn: 4 }, farHand: { child: 'bpaw_withpabales', frame } }) as const;

const family = (frame: number, normal: string, tense: string, sobbing: string) =>
  moods(
    PIMBO_SIDE,
    { stands: holding(frame) },
    { [normal]: ['normal', LOOKING_ON], [tense]: 'tense', [sobbing]: 'sobbing' },
  );

const SPARK = {
  outlines: [
    {
      path: 'M0 -24Q3 -3 24 0Q3 3 0 24Q-3 3 -24 0Q-3 -3 0 -24Z',
      fill: '#FFFFFF',
      stroke: '#F09A1A',
      width: 3,
    },
  ],
};

/** The shell that she admires is the snail's, and sparkles so far from its middle, twice. */
const twinkle = (x: number, y: number, first: number): Layer => ({
  child: SPARK,
  ...seenIn('pimbo6', STANDS, { at: plus(SNAIL_AT, [x, y]) }),
  scale: 0,
  on: [first, first + 40],
  presses: 'none',
  keys: Object.fromEntries([0, 1.5, 0.5, 1.5, 0].map((scale, i) => [first + 10 * i, { scale }])),
});

/** Pimbo beside the big rock and behind it, and what she does there on the first visit. */
export const atTheRock: Symbols = {
  baby_step4_STONE: container({
    loops: PIMBO_LOOPS,
    spot: STANDS,
    shadow,
    layers: [
      {
        child: FOR_A_FINGER,
        on: [
          [0, 4],
          [13, 15],
        ],
      },
    ],
    rows: [
      [0, 'normal', 'pimboLooksOn'],
      [1, 'lookAtKirro', 'Babystnd34normalcopy15'],
      [2, 'watch', 'Babystnd34watch'],
      [3, 'tense', 'Babystnd34tense'],
      [4, 'sobbing', 'Babystnd34sobing'],
      [5, 'laugh', 'Babystnd34laugh'],
      [6, 'clap', 'Babystnd34claping'],
      [7, 'endLaugh', 'Babystnd34happyhart'],
      [8, 'hurray', 'Babystnd34hurryanimestepbeach'],
      [9, 'showChecklist', 'Babystnd34removechecklistcopy'],
      [10, '', 'Babystnd34_letscheck', says('pembo_text__5th_01', -150, -130)],
      [
        11,
        'think',
        'Babystnd34normal_thinkWITHPABALES',
        { says: { child: 'thinkbubblebu', at: [-178, -150], scale: 0.8 } },
      ],
      [12, 'yes', 'Babystnd34yesWITHPABLEScopy2'],
      [13, 'ExpNormalShells', 'Babystnd34normalWITHPABLES'],
      [14, 'ExpTenseShells', 'Babystnd34tenseWITHPABLES'],
      [15, 'ExpSobbingShells', 'Babystnd34sobingWITHPABLES'],
      [
        16,
        'lookAtRock',
        'Babystnd34_lookrock_01copy2',
        says('pembo_text__5th_designpab', -130, -36),
      ],
      [17, 'redDoing', 'Babystnd34_redmarkerpabales'],
      [18, 'doingBlack', 'Babystnd34_blackmarkerpabalescopy'],
      [19, 'doingWhite', 'Babystnd34_whitemarkerpabalescopy2'],
      [20, 'ok', 'Babystnd34_talkpabales_01copy', says('pembo_text__5th_002', -115, -68)],
      [21, '', 'Baby_photowaterfall'],
      [22, '', 'Babystnd34TALK_001', says('pembo_text__5th_003', -150, -130)],
      [23, 'blank'],
      [25, 'ExpNormalRed', 'Babystnd34normalWITHredPABLEScopy2'],
      [26, 'ExpTenseRed', 'Babystnd34tenseredWITHPABLES'],
      [27, 'ExpSobbingRed', 'Babystnd34sobingredWITHPABLEScopy'],
      ...shadowOnly(shadow, 28),
      [29, 'ExpNormalBlack', 'Babystnd34normalblackWITHPABLEScopy2'],
      [30, 'ExpTenseBlack', 'Babystnd34tenseblackWITHPABLEScopy'],
      [31, 'ExpSobbingBlack', 'Babystnd34sobingblackWITHPABLEScopy'],
      [32, 'laugh555', 'Babystnd34laugh0'],
      [33, 'takeSunsetPix', 'Baby_photowaterfallcopy3'],
      [34, 'ourPhoto', 'Babystnd34TALK_001copy5', says('pembo_text__5th_01copy', -205, 15, 1.1)],
      ...shadowOnly(shadow, 35, 36),
      [37, 'pose', { child: 'Babystnd34TALK_photopose', name: 'baby' }, { shadow: false }],
      [38, 'hifi', 'Babystndhifi', { shadow: false }],
      [
        39,
        'letsCheck',
        'Babystnd34_letscheck',
        { ...says('pembo_text__5th_01copy2', 0, -196, 0.92), shadow: false },
      ],
      [44, '', 'Babystnd34normallookkircraft', { shadow: false }],
    ],
  }),

  ...family(
    PLAIN,
    'Babystnd34normalWITHPABLES',
    'Babystnd34tenseWITHPABLES',
    'Babystnd34sobingWITHPABLES',
  ),
  ...family(
    RED,
    'Babystnd34normalWITHredPABLEScopy2',
    'Babystnd34tenseredWITHPABLES',
    'Babystnd34sobingredWITHPABLEScopy',
  ),
  ...family(
    BLACK,
    'Babystnd34normalblackWITHPABLEScopy2',
    'Babystnd34tenseblackWITHPABLEScopy',
    'Babystnd34sobingblackWITHPABLEScopy',
  ),

  /** She looks at her pebbles, then over her shoulder, and shows the snail's shell on the rock. */
  Babystnd34_lookrock_01copy2: talk(PIMBO_SIDE, {
    frames: 78,
    voice: ['shellLookBeautifulSND', 'shellLookBeautifulSound'],
    heard: 17,
    ducked: 5,
    there: 10,
    back: 71,
    stands: { ...holding(PLAIN), eyes: GAZE.downLeft },
    eyes: GAZE.downRight,
    keys: {
      5: { far: { to: [-74, 82], turn: 8 } },
      17: 'hold',
      20: { nearHand: HAND.pointing },
      23: {
        head: 11,
        body: { height: 1.02, lean: 2 },
        far: { to: [-80, 76], turn: 10 },
        near: { arm: -38, forearm: -10, hand: 0 },
        ease: 0.7,
      },
      75: { nearHand: HAND.resting },
    },
    backdrop: [twinkle(-14, -26, 18), twinkle(30, -20, 26), twinkle(10, -38, 34)],
    nods: [38, 56],
    ends: cues('pimboAskForRock'),
  }),
  Babystnd34removechecklistcopy: takingOutList({ frames: 39, ends: goes('letsCheck') }),
  Babystnd34_letscheck: proposingToCheck({ frames: 90, ends: cues('addNextStep') }),
};
