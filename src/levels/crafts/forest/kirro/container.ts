/*
 * Gathers Kirro's moods, laughs and craft work at the forest's table into one container, whose
 * rows tie a frame number and a label to the symbol shown there. The table and butterfly copies
 * made here go to the making clips, which draw them as their backdrop and measure her hands from
 * the butterfly.
 */
import { container, KIRRO_LOOPS } from '../../../../characters/container.ts';
import type { Symbols } from '../../../../library/library.ts';
import { mirrored } from '../../../../library/wrap.ts';
import { copiesFor, KIRRO_MOODS, KIRRO_SPOT, KIRRO_TAKES } from '../../shared/stations.ts';
import { BUTTERFLY, KIRRO, TABLE } from '../scene.ts';

/** The scene's table and craft, as her clips draw them. */
const copy = copiesFor(KIRRO, KIRRO_SPOT);
/**
 * Built from Kirro's place in the scene and her spot in the clip, so the copies take account of a
 * change to either.
 */
export const [table, butterfly] = [copy(TABLE.kirro), copy(BUTTERFLY)];

/**
 * Frame numbers are written out and may leave gaps, as from 15 to 21. They do not give the order
 * of work: rows 30 to 33 glue and press the seeds first, then 8 to 10 spray, 11 glues and 12 adds
 * the twig. Row 30 takes the craft from its frame 8 to 9, row 8 from 0 to 1.
 */
export const behindHerTable: Symbols = {
  kirryestep2_2: container({
    loops: KIRRO_LOOPS,
    spot: KIRRO_SPOT,
    captions: { at: [-131.1, -102.3], ...mirrored, pivot: [-1.8, 4.4] },
    layers: [KIRRO_TAKES],
    rows: [
      ...KIRRO_MOODS,
      [4, 'laugh11', 'kirroAtTableLaughs'],
      [5, 'laugh55', 'kirroAtTableLaughsWithPimbo'],
      [6, 'laughWithCraft', 'KirroHappywithcraft'],
      [7, 'clap', 'kirroAtTableClaps'],
      [8, 'doingBlueSpray', 'Kirrocreatbutterfly_sparyblue'],
      [9, 'doingRedSpray', 'Kirrocreatbutterfly_sparyred'],
      [10, 'doingGreenSpray', 'Kirrocreatbutterfly_sparygreen'],
      [11, 'applyGlue', 'Kirrocreatbutterfly_glue'],
      [12, 'stickTwig', 'Kirrocreatbutterfly_stick'],
      [
        13,
        'showCraft',
        'Kirronormalshowcrafttopimbo',
        { says: { child: 'kirro_text_2ndlevel_045', at: [-134, -72] } },
      ],
      [14, 'normalWithCraft', 'Kirronormalwithcraft'],
      [15, 'blank'],
      [21, 'lookAtPimbo', 'Kirronormalcopy4'],
      [24, 'think', 'Kirrothinkingcraftforest'],
      [25, 'lookAtPimboCraft', 'kirroAtTableLooksAtCraft'],
      [26, 'iWill', 'Kirro_talkmakeacraft', { says: 'kirro_text_2ndlevel_045makecraft' }],
      [30, 'dropGlue', 'Kirrocreatbutterfly_glueonmappleseed1st'],
      [31, 'stickSeed', 'Kirrocreatbutterfly_glueonmappleseed1stdrop'],
      [32, 'dropGlue2', 'Kirrocreatbutterfly_glueonmappleseedlast'],
      [33, 'stickSeed2', 'Kirrocreatbutterfly_glueonmappleseed2nddrop'],
    ],
  }),
};
