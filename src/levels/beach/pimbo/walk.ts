import { container, PIMBO_LOOPS, shadowOnly } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { touchable } from '../../../library/shape.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, Pose, SymbolData } from '../../../stage/symbol.ts';

/** Where her standing clips lie in every container of the walk. */
export const STANDS = { at: [-2.7, -15.6], scale: 0.725, ...mirrored } as const;

export const shadow: Layer = { child: 'shadowOfTheHour', at: [1, 159], scale: [1.5, 1.4] };

/** While she waits, a finger beside her arms or between her legs finds her too. */
export const FOR_A_FINGER = touchable(-70, -110, 70, 168);

interface OnShore {
  /** The scene shows the container mirrored, and so her clips as they are drawn. */
  flipped?: boolean;
  /** Clips that differ from place to place. */
  sobs: string;
  hearts: string;
  cheers: string;
  talks?: string;
  watchesWaves?: string;
  /** Her sobs end with a call for Kirro, after an exact number of them. */
  calls?: boolean;
}

function onShore({ flipped, sobs, hearts, cheers, calls, ...own }: OnShore): SymbolData {
  const flip = flipped ? '_flip' : '';
  /** Her lines are stored as in a mirror. */
  const says = (child: string, pose: Pose) => ({
    says: { child, ...pose, ...(!flipped && mirrored) },
  });
  const soHard = says('pembo_text__5th_02', { at: [80, -280], scale: 1.25 });
  return container({
    loops: PIMBO_LOOPS,
    spot: STANDS,
    shadow,
    layers: [{ child: FOR_A_FINGER, on: [0, 3] }],
    rows: [
      [0, 'normal', `Babystnd34normal${flip}`],
      [1, 'watch', `Babystnd34watch${flip}`],
      [2, 'tense', `Babystnd34tense${flip}`],
      [3, 'sobbing', flipped ? 'Babystnd34sobing_flip1' : 'Babystnd34sobing'],
      [4, 'sobbing2', sobs, calls ? { counts: 'loopCnt2' } : {}],
      [5, 'laugh', `Babystnd34laugh${flip}`],
      [6, 'clap', `Babystnd34claping${flip}`],
      [7, 'endLaugh', hearts],
      [8, 'hurray', cheers],
      [
        9,
        'thereIsRock',
        own.talks ?? 'Babystnd34TALK_001copy3',
        says('pembo_text__5th_', { at: [290, -130], scale: 2.3 }),
      ],
      [10, 'touchRock', 'Babystnd34normaltuchtor', soHard],
      [11, 'soHard', 'Babystnd34normaltuchandtoak1', soHard],
      [12, 'lookAtWaves', own.watchesWaves ?? 'Babystnd34normallookwaves'],
      [13, 'getScare', 'Babystnd34picksnale'],
      [14, '', { child: 'Babystnd34picksnale', frame: 71 }],
      ...shadowOnly(shadow, 15),
      [16, 'lookSad', 'Babystnd34tense_lookatkirro'],
      ...shadowOnly(shadow, 17, 18, 19),
      [20, 'blank'],
    ],
  });
}

/** Where she sits on the turtle's shell. */
export const SITS = { at: [4, -19], scale: 0.427, ...mirrored } as const;

/** Pimbo on the walk along the shore. No step of the story shows a frame without a label but her jump. */
export const walk: Symbols = {
  /** She has landed. */
  baby_step4_flip: onShore({
    flipped: true,
    sobs: 'Babystnd34sobingcopy2',
    hearts: 'Babystnd34happyhart_flip',
    cheers: 'Babystnd34hurryanimes',
    talks: 'Babystnd34TALK_001copy6',
  }),
  babysittor_all: container({
    loops: PIMBO_LOOPS,
    spot: SITS,
    shadow: { child: '_302a', at: [-28, 33], scale: 0.25, alpha: 0.7 },
    rows: [
      [0, 'normal', 'Babysit_normal', { counts: 'loopCnt' }],
      [1, 'lookAtKirro', 'Babysit_normalcopy2'],
      [2, 'scared', 'Babysit_watchback'],
      [3, '', { child: 'sacredtostand', at: [0, 0], scale: 1, skew: [0, 0] }, { shadow: false }],
      [4, 'blank'],
    ],
  }),
  /** She has jumped off the turtle. */
  baby_step4copy: onShore({
    flipped: true,
    sobs: 'Babystnd34sobing_flip1',
    hearts: 'Babystnd34happyhart_flipcopy2',
    cheers: 'Babystnd34hurryanime_flip',
    watchesWaves: 'Babystnd34normallookwavescopy',
  }),
  /** Behind the turtle. */
  baby_step4: onShore({
    sobs: 'Babystnd34sobingcopy3',
    hearts: 'Babystnd34happyhartcopy',
    cheers: 'Babystnd34hurryanimecopy2',
  }),
  /** Stepped on by one frame: 9 to 10 by the big wave, 15 to 16 by `patchMC`, 17 to 18 by her clip. */
  baby_step4_inwater: container({
    loops: PIMBO_LOOPS,
    spot: STANDS,
    shadow: { child: 'ringsInShallows', at: [0, 146], scale: 1.2 },
    captions: { at: [-60, -150], ...mirrored },
    rows: [
      [0, 'normal', 'Babystnd34normalhandhold'],
      [1, 'watch', 'Babystnd34watchlhandholdcopy'],
      [2, 'tense', 'Babystnd34tense_handhold'],
      [3, 'sobbing', 'Babystnd34sobing_handhold'],
      [4, 'laugh', 'Babystnd34laughhandhold'],
      [5, 'laugh2', 'Babystnd34laughhandhold'],
      [6, '', 'Babystnd34TALK_001', { says: 'pembo_text__5th_' }],
      [7, '', 'Babystnd34normaltuchandtoak', { says: 'pembo_text__5th_02' }],
      [8, '', 'Babystnd34normal_handhold'],
      [9, 'writeName', 'Babystnd34writeonsand_handhold'],
      [10, 'sadWithTwig', 'Babystnd34stick_sad_handhold', { counts: 'loopCnt' }],
      [11, 'scared', 'Babystnd34SACREDhandhold'],
      [12, '', 'Babystnd34lookatshells_handhold', { says: 'pembo_text__5th_03' }],
      [15, 'blank'],
      [17, 'lookAtPeb', 'Babystnd34scareandlookatpabels'],
      [18, 'lookAtPeb2', 'Babystnd34lookatpabels1', { counts: 'loopCnt' }],
    ],
  }),
  /** Behind the big rock, where the snail lies. */
  baby_step4copy2: onShore({
    flipped: true,
    sobs: 'Babystnd34sobing_flip1copy',
    calls: true,
    hearts: 'Babystnd34happyhart',
    cheers: 'Babystnd34hurryanime',
  }),
};
