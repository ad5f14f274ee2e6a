/*
 * Gathers Pimbo's clips at the lake into three containers, one for each way she is seen: from the
 * front on the path, facing the water, and turned to Kirro. Each row ties a frame number and a
 * label to a clip, with a caption, shadow or counter where it needs one. Clips and other
 * characters move her by label, as Kirro does when she sends 'lookAtKirro' to pimbo2. Spot and
 * shadow are shared by the two side views, so that she stays put when one takes over from the
 * other.
 */
import { container, PIMBO_LOOPS, shadowOnly } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';
import { SHADOW_SIZE, SPOT } from './spot.ts';

/**
 * Besides being the container's shadow it is named again by row 6, which has no clip, and by row
 * 7, so the shadow stays on the path while she herself is not drawn.
 */
const ON_THE_PATH: Layer = { child: 'shadoqw', at: [1.5, 113.8], scale: 1.1 };

/**
 * The still shadow and the three animated ones all lie at this point, so none of them jumps when a
 * row swaps one for another. It goes with SPOT: move her, and this has to follow.
 */
const UNDER_HER = [-9.8, 170.9] as const;
/**
 * Only the still shadow takes SHADOW_SIZE. The animated ones are given a place and no scale, so a
 * new size here does not reach them.
 */
const SHADOW: Layer = { child: 'shadow000', at: UNDER_HER, scale: SHADOW_SIZE };

/**
 * Both turns need a placement of their own, which is why their rows give an object instead of a
 * clip's name. Sharing it keeps the two turns in the same place.
 */
const TURNING: Pose = { at: [-6.3, -33.6], pivot: [144.3, 229.3] };

/**
 * Go by label and not by number, for the numbers differ between containers: 'tense' is row 3 on
 * the path, 4 facing the lake and 5 turned to Kirro. Baby_waterentry ends with 'tense' and so
 * lands on row 4. Rows need not stand in order, as shadowOnly adds 26, 27, 29, 37 and 38 ahead of
 * row 28; check those before taking a number. Captions are mirrored only in the container that the
 * scene mirrors, so that they read the right way round. Row 39 replaces the container's caption
 * placement with its own.
 */
export const containers: Symbols = {
  /** On the path, seen from the front, until she is carried to the water. */
  pimba_step2_all_copy_1: container({
    loops: PIMBO_LOOPS,
    spot: { at: [0.7, -15], scale: 0.538, pivot: [0, -0.2] },
    shadow: ON_THE_PATH,
    rows: [
      [0, 'normal', 'Baby_normal_withoutbasket', { does: asOne }],
      [1, 'laugh', 'Baby_laugh_2nddress_cam'],
      [2, 'watch', 'Baby_watch_whitoutbasket'],
      [3, 'tense', 'Baby_tense_2nddress_withoutbasket'],
      [4, 'sobbing', 'Baby_sobing_2nddress_withoutbasket'],
      [5, 'lookAtLotus', 'Baby_normal_lookatwithbasket'],
      [6, 'blank', undefined, { shadow: ON_THE_PATH }],
      ...shadowOnly(ON_THE_PATH, 7),
      [8, 'ExpNormalBag', 'Baby_normal_withbasket'],
      [9, 'ExpWatchBag', 'Baby_watch_withbasket'],
      [10, 'ExpTenseBag', 'Baby_tense_withbasket'],
      [11, 'ExpSobbingBag', 'Baby_sobingwithbasket'],
    ],
  }),

  /** Facing the lake: in the shallows, and later on the spit. The scene mirrors both. */
  Mc_34_stand_4thlevelall: container({
    loops: PIMBO_LOOPS,
    spot: SPOT,
    captions: { at: [-171.8, -210], scale: 1.56, ...mirrored, pivot: [-1.7, 4.4] },
    shadow: SHADOW,
    rows: [
      [0, 'normal', 'Babystnd34normal'],
      [1, 'laugh', 'Babystnd34laugh'],
      [2, 'laugh5', 'Babystnd34laugh'],
      [3, 'watch', 'Babystnd34watch'],
      [4, 'tense', 'Babystnd34tense'],
      [5, 'sobbing', 'Babystnd34sobing'],
      [6, 'endLaugh', 'Babystnd34happyhart'],
      [7, 'clap', 'Babystnd34claping'],
      [8, 'clap2', 'Babystnd34claping'],
      [9, 'clap3', 'Babystnd34claping'],
      [10, 'lookAtKirro', 'Babystnd34normalcopy4'],
      [11, 'normal ice look', 'Babystnd34normal_think'],
      [12, '', 'Baby_looktree'],
      [13, 'goInsideWater', 'Baby_waterentry'],
      [14, 'iWantLotus', 'Babystnd34TALK_001copy2', { says: 'pembo_text__4th_01' }],
      [15, 'pluckLotus', 'Baby_picklotus'],
      [16, 'ExpNormalLotus', 'Baby_normal_lotus'],
      [17, 'ExpTenseLotus', 'Baby_tense_lotus'],
      [18, 'ExpSobbingLotus', 'Baby_sob_lotus'],
      [19, '', 'Baby_lookgrassfoper'],
      [
        20,
        'lookAtWaterfall',
        'Babystnd34lookatwaterfall',
        { says: 'pembo_text__4th_01camwowwaterfallcopy' },
      ],
      [21, 'takePhoto', 'Baby_photowaterfall', { says: 'pembo_text__4th_01camdig2copy' }],
      [22, 'takePhoto2', 'Baby_photowaterfallcopy'],
      [23, 'chutki', 'Babystnd34chutkianime'],
      [24, 'throwBiscuit', 'Babystnd34_throwbisc'],
      [25, 'blank'],
      ...shadowOnly(SHADOW, 26, 27, 29, 37, 38),
      [28, 'lookAtKirro2', 'Babystnd34lookatkirro1'],
      [
        30,
        'iGotLotus',
        'Baby_normal_lotus_hurryanime',
        { says: 'pembo_text__4th_gotlotus', shadow: { child: 'shadanime1', at: UNDER_HER } },
      ],
      [31, 'laughWithLotus', 'Baby_laughl_lotuscopy'],
      [32, 'ExpNormalStuff', 'Babystnd34normalwithbagandbasket'],
      [33, 'ExpTenseStuff', 'Babystnd34tensewithbasket'],
      [34, 'ExpSobbingStuff', 'Babystnd34sobingwithbasket1copy'],
      [35, '', 'Babystnd34sobingwithbasket1copy'],
      [36, '', 'Babystnd34sobingwithbasket1copy'],
      [
        39,
        'beautifulBird',
        'Babystnd34lookatbirdandtalk',
        { says: { child: 'pembo_text__4th_beautyfullbird', at: [-205.1, -195.4], pivot: [0, 0] } },
      ],
      [40, '', 'Babystnd34lookatbird'],
      [41, '', 'Babystnd34lookatbird'],
    ],
  }),

  /** In the shallows, turned to Kirro: the food chain and the picnic. */
  Mc_34_stand_4thlevelallflip: container({
    frames: 28,
    loops: PIMBO_LOOPS,
    spot: SPOT,
    captions: { at: [165.9, -203.3], scale: 1.56, pivot: [-1.7, 4.4] },
    shadow: SHADOW,
    rows: [
      [0, 'normal', 'Babystnd34normal_flip'],
      [1, 'normal11', 'Babystnd34normal_flip_1'],
      [2, 'normal55', 'Babystnd34normal_flip1', { counts: 'loopCnt2' }],
      [3, 'laugh', 'Babystnd34laugh_flip'],
      [4, 'watch', 'Babystnd34watch_flip'],
      [5, 'tense', 'Babystnd34tense_flip'],
      [6, 'sobbing', 'Babystnd34sobing_flip1'],
      [7, 'endLaugh', 'Babystnd34happyhart_flip'],
      [8, 'clap', 'Babystnd34claping_fliplookgrass'],
      [9, 'normal ice look', 'Babystnd34normal_think_flip'],
      [
        10,
        'turn',
        { child: 'turn_01', ...TURNING },
        { shadow: { child: 'shadowanime', at: UNDER_HER } },
      ],
      [
        11,
        'turn2',
        { child: 'turn_01copy', ...TURNING },
        { shadow: { child: 'shadowanime1', at: UNDER_HER } },
      ],
      [12, 'takePhoto', 'Baby_photograssfoper_flip'],
      [13, 'scared', 'Babystnd34sacredandhug_flip'],
      [14, 'scared2', 'Babystnd34sacredandhug_flipq'],
      [15, '', 'Babystnd34sacredtalk_01', { says: 'pembo_text__4th_02' }],
      [16, 'hungry', 'Babystnd34_hungaryanime_flip'],
      [17, 'iamhungry', 'Babystnd34_hungarytalk_flip', { says: 'pembo_text__4th_03' }],
      [18, 'eat', 'Babystnd34_eatplumfruits', { counts: 'loopCntD1' }],
      [19, 'drink', 'Babystnd34drinkwater'],
      ...shadowOnly(SHADOW, 20),
      [21, 'blank'],
      [22, 'lookAtFrog', 'Babystnd34normal_flipsacopy'],
      [23, 'ok', 'Babystnd34normalokLake', { says: 'pembo_text__4th_03copy' }],
    ],
  }),
};
