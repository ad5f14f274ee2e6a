/*
 * Lays out the two clips that hold Pimbo where she is seen from the side, as tables from frame to
 * label to drawing. The animations, here and in their neighbours, move her on by label: the hungry
 * clip of row 13 goes to lookAtSugarcane, row 14 of the same table, so a renamed label must be
 * renamed in the scripts too. Some drawings stand under several labels, as laugh and laugh22 do.
 * The speech bubbles belong to the container and not to the drawing, so a clip that wants to start
 * its bubble looks it up in its container by the name given here.
 */
import { container, PIMBO_LOOPS, shadowOnly } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';

/**
 * Both containers spread this, so a change to the spot, the shadow or the pressed area moves her
 * at the sunflowers and at the cane field alike. In the spot, mirrored is spread last, so its keys
 * win over any of the same name before it. The first table also hands this shadow to shadowOnly
 * for frames 18 to 35 (18 + 0 up to 18 + 17), which keeps it the same one as under her drawings;
 * the blank frame 36 follows directly.
 */
const FROM_THE_SIDE = {
  loops: PIMBO_LOOPS,
  spot: { at: [12, -15.6], scale: 0.725, ...mirrored },
  shadow: { child: '_45a', at: [-19, 146], scale: [0.26, 0.411] },
  pressed: [-80, -120, 95, 168],
} as const;

/** Pimbo at the two spots where she is seen from the side. */
export const sideContainers: Symbols = {
  /** At the sunflowers. The scene mirrors her back, so that she faces them. */
  baby_step3copy: container({
    ...FROM_THE_SIDE,
    rows: [
      [0, 'normal', 'Babystnd34normal_flip'],
      [1, 'watch', 'Babystnd34watch_flip'],
      [2, 'tense', 'Babystnd34tense_flip'],
      [3, 'sobbing', 'Babystnd34sobing_flip1'],
      [4, 'laugh', 'Babystnd34laugh_flip'],
      [5, 'laugh22', 'Babystnd34laugh_flip'],
      [6, 'clap', 'Babystnd34claping_flip'],
      [7, 'endLaugh', 'Babystnd34happyhart'],
      [8, 'hurray', 'Babystnd34hurryanime_flip'],
      [9, 'pluckSunflower', 'Babystnd34_takesunfloor'],
      [10, 'ExpNormalSunflower', 'Babystnd34_takesunfloor_normal'],
      [11, 'ExpTenseSunflower', 'Babystnd34_takesunfloor_tense'],
      [12, 'ExpSobbingSunflower', 'Babystnd34_takesunfloor_sobbing'],
      [13, 'hungry', 'Babystnd34_hungaryanimeflip'],
      [14, 'lookAtSugarcane', 'Babystnd34_lookatsugarcanflip'],
      [15, '', 'Babystnd34_hungarytalk'],
      [16, '', 'Babystnd34removechecklist'],
      [17, '', 'Babystnd34normal'],
      ...shadowOnly(FROM_THE_SIDE.shadow, ...Array.from({ length: 18 }, (_, i) => 18 + i)),
      [36, 'blank'],
    ],
  }),

  /** At the cane field, facing the farmer. Kirro stands behind her back. */
  baby_step3_01: container({
    ...FROM_THE_SIDE,
    rows: [
      [0, 'normal', 'Babystnd34normal'],
      [1, 'watch', 'Babystnd34watch'],
      [2, 'tense', 'Babystnd34tense'],
      [3, 'sobbing', 'Babystnd34sobing'],
      [4, 'laugh', 'Babystnd34laugh'],
      [5, 'laugh3', 'Babystnd34laugh'],
      [6, '', 'Babystnd34laugh', { keeps: ['laughSND'] }],
      [7, 'clap', 'Babystnd34claping'],
      [8, 'clap2', 'Babystnd34claping'],
      [9, 'endLaugh', 'Babystnd34happyhart'],
      [10, 'hurray', 'Babystnd34hurryanime'],
      [11, 'tryToTake', 'Babystnd34trysugarcan', { counts: 'loopCnt' }],
      [
        12,
        'howToEat',
        'Babystnd34_talkwithsugarcan',
        { says: { child: 'pembo_text__3nd_06', at: [98, -195] } },
      ],
      [13, 'lookAtMan', 'Babystnd34_normalsugarcan'],
      [14, 'lookAtMan2', 'Babystnd34normalcopy12'],
      [15, 'lookAtKirro', 'Babystnd34lookatkiryle'],
      [16, 'lookAtKirro2', 'Babystnd34lookatkiryle_normal'],
      [17, 'think', 'Babystnd34normal_thinkfarm'],
      [18, 'eat', 'Babystnd34_tryeatsugarcan'],
      [19, 'lookAtKirroWithSugarcane', 'Babystnd34_lookatkirrywithsughercan'],
      [20, 'sad', 'Babystnd34_sadsugarcan', { counts: 'loopCnt2' }],
      [
        21,
        'yummy',
        'Babystnd34_eatsugarcantalk',
        { says: { child: 'pembo_text__3nd_07', name: 'bubble', at: [88, -197] } },
      ],
      [22, 'showChecklist', 'Babystnd34removechecklist'],
      [
        23,
        'ok',
        'Babystnd34normalok',
        { says: { child: 'pembo_text__3nd_07copy3', name: 'bubble_1', at: [46, -200] } },
      ],
      [24, 'blank'],
      [27, '', 'Babystnd34normalwithchecklist'],
      [28, 'ExpNormalPaper', 'Babystnd34normalwithchecklist'],
      [
        29,
        'letsCheck',
        'Babystnd34_letscheckcopy',
        { says: { child: 'pembo_text__3nd_07copy5', name: 'bubble_2', at: [55, -240] } },
      ],
    ],
  }),
};
