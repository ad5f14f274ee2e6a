/*
 * Makes the pop-up captions that Pimbo speaks, one symbol for each, by pairing a line on a sheet
 * with its timing and place. Four tables take their lines from a shared sheet, and the export
 * merges them with clips that need another sheet or scripts of their own. `line` is a frame number
 * in pimbo-sheets.ts, so the two must be changed together. The constants are spread into entries
 * that share a place or a rhythm; those with an `at` are `as const`, which keeps it a pair instead
 * of a list of any length.
 */
import type { Symbols } from '../library/library.ts';
import { bubble, cloud } from './behind.ts';
import { popper, poppers } from './popper.ts';

/** At the crossroads. */
const CROSSROADS = { scale: 1.44, at: [-107, 74.1] } as const;
/** Below the plum tree. */
const PLUM_TREE = { wait: 7, grows: 9 };
/** In the sugarcane field. */
const FIELD = { shrinks: 3, scale: 1.26, at: [-112.3, 84.6] } as const;
/** At the craft table on the farm, where she names the pictures. */
const PICTURE = { wait: 9, grows: 4, apart: true };
/** At the lake, with the camera. */
const CAMERA = { scale: 1.5, at: [-96.8, 62.2] } as const;

/**
 * The ten entries use each of the sheet's frames 0 to 9 once, so a line renumbered there has just
 * one entry to follow it here.
 */
const home = poppers('text_pembo_ok', {
  pembo_text__ihavegotready: { line: 7, frames: 100, wait: 10 },
  pembo_text__ok: { line: 0, frames: 126, wait: 14, scale: 1.32, at: [-48.3, 45.9] },
  pembo_text__imgoing: { line: 3, frames: 80, wait: 10 },
  pembo_text_brambol_: { line: 2, frames: 107, wait: 10, scale: 1.3 },
  pembo_text_brambol_copy2: { line: 6, frames: 100, wait: 14, repeats: true },
  pembo_text__cammon: { line: 1, frames: 64, scale: 1.21, repeats: true },
  pembo_text__focus: { line: 4, frames: 64, scale: 1.2, repeats: true },
  pembo_text__cammoncopy: { line: 5, frames: 41 },
  pembo_text__Whatwe: { line: 8, frames: 55, wait: 14 },
  pembo_text_makepinecone: { line: 9, frames: 80, wait: 3, grows: 7, scale: 1.21 },
});

const crossroadsAndForest = poppers('text_pembo_2ndlevel', {
  pembo_text__2ndlevel: { line: 0, frames: 95, wait: 9, scale: 1.2 },
  pembo_text__2ndlevel_01: { line: 1, frames: 60, ...CROSSROADS },
  pembo_text__2ndlevel_001: { line: 22, frames: 90, scale: 1.3, at: [-94.9, 47.5] },
  pembo_text__2ndlevel_0022: { line: 23, frames: 100, from: { at: [-182.6, 32.2] }, returns: true },
  pembo_text__2ndlevel_01farmorforest: { line: 30, frames: 60, ...CROSSROADS },
  pembo_text__2ndlevel_01gotoforest: { line: 31, frames: 60, ...CROSSROADS },
  pembo_text__2ndlevel_01gotofarm: { line: 32, frames: 65, wait: 9, ...CROSSROADS },
  pembo_text__2ndlevel_02: { line: 4, frames: 60, from: { at: [-34.1, 15.1], pivot: [0, 0] } },
  pembo_text__2ndlevel_03: { line: 5, frames: 80 },
  pembo_text__2ndlevel_04: { line: 6, frames: 40, scale: 1.2, at: [-51.4, 41], apart: true },
  pembo_text__2ndlevel_05: { line: 7, frames: 65, scale: 1.1 },
  pembo_text__2ndlevel_05copy: { line: 6, frames: 40 },
  pembo_text__2ndlevel_05copy2: { line: 4, next: [71, 43], frames: 148 },
  pembo_text__2ndlevel_4: { line: 20, frames: 43, scale: 1.18, at: [-102.5, 81.5] },
  pembo_text__2ndlevel_jusyplum: {
    line: 35,
    frames: 58,
    ...PLUM_TREE,
    scale: 1.8,
    at: [-102.6, 81.7],
  },
  pembo_text__2ndlevel_momsay: {
    line: 36,
    frames: 89,
    ...PLUM_TREE,
    scale: 1.65,
    at: [-48.9, 45.6],
    from: { at: [-3.4, -3.5], scale: [0.159, 0.203] },
    to: { at: [-24.2, 12.8], scale: [0.22, 0.24] },
  },
});

const farm = poppers('text_pembo_2ndlevel', {
  pembo_text__3nd_01: { line: 9, frames: 60 },
  pembo_text__3nd_01copy: {
    line: 24,
    frames: 120,
    scale: 0.8,
    at: [-90.5, -12.9],
    from: { at: [-67.7, -21.8] },
    to: { at: [-90.4, -4.1] },
  },
  pembo_text__3nd_01copy2: { line: 27, frames: 79, scale: 0.8, at: [-75.8, 37.1] },
  pembo_text__3nd_06: { line: 10, frames: 60, scale: 1.33, at: [-137, 94.2] },
  pembo_text__3nd_07copy3: { line: 28, frames: 40, scale: 1.3, at: [-102.7, 68.5] },
  pembo_text__23levelegg: { line: 39, frames: 71, ...PICTURE, at: [-89.3, -14] },
  pembo_text__23levelbutterfky: { line: 40, frames: 65, ...PICTURE, at: [-84.1, -12.4] },
  pembo_text__23levelcatterpiler: { line: 41, frames: 70, ...PICTURE, at: [-87.1, -13.4] },
  pembo_text__23levelPuma: { line: 42, frames: 64, ...PICTURE, at: [-84.1, -8.8] },
  pembo_text__23levelcopy: { line: 25, frames: 40, scale: 1.15, at: [-78.1, 22.5], apart: true },
  pembo_text__23level: { line: 12, frames: 60, repeats: true },
});

const lakeAndBeach = poppers('text_pembo_2ndlevel', {
  pembo_text__4th_01: { line: 13, frames: 100 },
  pembo_text__4th_01camwowwaterfallcopy: { line: 34, frames: 80, wait: 11, grows: 4, ...CAMERA },
  pembo_text__4th_01camdig2copy: { line: 29, frames: 115, wait: 59, ...CAMERA },
  pembo_text__4th_gotlotus: { line: 26, frames: 84, wait: 31 },
  pembo_text__4th_beautyfullbird: { line: 33, frames: 100, wait: 9 },
  pembo_text__4th_02: { line: 14, frames: 60, wait: 8, repeats: true, behind: [bubble] },
  pembo_text__4th_03: { line: 15, frames: 90 },
  pembo_text__4th_03copy: { line: 28, frames: 65 },
  pembo_text__5th_: { line: 16, frames: 86, at: [-54.2, 44.4] },
  pembo_text__5th_02: { line: 17, frames: 140, wait: 52, at: [79.8, 123.8], apart: true },
  pembo_text__5th_03: { line: 18, frames: 54, repeats: true, behind: [cloud] },
  pembo_text__5th_01: { line: 19, frames: 55, wait: 6, repeats: true, behind: [bubble] },
  pembo_text__5th_designpab: {
    line: 18,
    frames: 95,
    wait: 24,
    from: { at: [-104.3, -69.3] },
    returns: true,
  },
  pembo_text__5th_002: {
    line: 20,
    frames: 38,
    scale: 1.22,
    at: [-225, -37.1],
    from: { at: [-172.4, -83.5], scale: [0.211, 0.269] },
    returns: true,
  },
  pembo_text__5th_003: { line: 21, frames: 58 },
  pembo_text__5th_01copy: {
    line: 21,
    frames: 90,
    scale: 1.2,
    at: [54.4, 143.6],
    from: { at: [-32.5, -2.1] },
    returns: true,
  },
  pembo_text__5th_01copy2: {
    line: 37,
    frames: 88,
    wait: 10,
    scale: 1.08,
    at: [-57.5, 48.7],
    from: { at: [-13.3, 32.8], scale: [0.156, 0.199] },
    returns: true,
  },
});

/**
 * In a spread the later key wins without a warning, so a symbol name must not occur in two of
 * these tables. The last clip puts `labels` and `scripts` after the popper's own and so replaces
 * them whole. Its numbers hang together: `ani1` is the frame where the wait of 33 ends, and 104 is
 * the last of 105 frames. Change `wait` or `frames`, and the label or the second stop must move
 * too.
 */
export const pimboPoppers: Symbols = {
  ...home,
  ...crossroadsAndForest,
  ...farm,
  ...lakeAndBeach,
  pembo_text__2ndlevel_05copy4: popper({
    sheet: 'text_pembo_2ndlevelcopy4',
    line: 44,
    frames: 40,
    scale: 1.44,
    at: [-80.7, 6.6],
    apart: true,
  }),
  pembo_text__2ndlevel_4copy2: popper({
    sheet: 'text_pembo_2ndlevelcopy2',
    line: 20,
    frames: 43,
    scale: 1.8,
    at: [-102.6, 81.7],
  }),
  pembo_text__2ndlevel_lastdigcopy: popper({
    sheet: 'text_pembo_2ndlevelcopy',
    line: 37,
    frames: 89,
    ...PLUM_TREE,
    scale: 1.8,
    at: [-91.7, 68.1],
    from: { at: [-131.3, 2.5], scale: [0.174, 0.222] },
    returns: true,
  }),
  pembo_text__3nd_07copy5: popper({
    sheet: 'text_pembo_2ndlevelcopy3',
    line: 38,
    frames: 121,
    wait: 14,
    ...FIELD,
  }),
  // Waits until she has bitten off a piece: the clip that eats plays it from here.
  pembo_text__3nd_07: {
    ...popper({ sheet: 'text_pembo_2ndlevel', line: 11, frames: 105, wait: 33, ...FIELD }),
    labels: { ani1: 33 },
    scripts: { 0: (clip) => clip.stop(), 104: (clip) => clip.stop() },
  },
};
