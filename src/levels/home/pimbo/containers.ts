import { actingAt, container, PIMBO_LOOPS } from '../../../characters/container.ts';
import { playInto } from '../../../controller/handles.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer } from '../../../stage/symbol.ts';

/** Pimbo by the bathroom, at the table and on the floor: one of the three is in play. */

/** A line that she mumbles ends with the clip that began it, too. */
const LOOPS = [...PIMBO_LOOPS, 'talkSND'] as const;
const MOODS = { watch: 'watchSND', tense: 'tensedSND', sobbing: 'sobbingSND' } as const;

type On = NonNullable<Layer['on']>;
const saying = (child: string, on: On, more: Partial<Layer> = {}): Layer => ({
  child,
  on,
  ...{ at: [76, -103.2], scale: 0.7, pivot: [-1.7, 4.4] },
  ...more,
});
const toTheLeft = (x: number, y: number) => ({ at: [x, y], ...mirrored }) as const;

const small = actingAt({ at: [-2.9, -0.5], scale: 0.327, pivot: [-4.2, 24.8] });
const atTable = actingAt({ at: [-2.5, -14.2], scale: 0.538, pivot: [0, -0.2] });
const onFloor = actingAt({ at: [-1.4, -1.5], scale: 0.538, pivot: [-4.1, 24.7] });

export const containers: Symbols = {
  pimbo_all_nearbathroom: container({
    labels: { normal: 0, watch: 1, tense: 2, sobbing: 3, gotReady: 4, come: 5, blank: 6 },
    loops: LOOPS,
    keeps: MOODS,
    layers: [
      { child: 'shadow_0', on: [0, 4], at: [-0.8, 70.2], pivot: [19.6, 6] },
      small('Baby_normal', 'normal'),
      small('Baby_watch', 'watch'),
      small('Baby_tense', 'tense'),
      small('Baby_sobing', 'sobbing'),
      small('Baby_talk_anime_Ihavegotready', 'gotReady'),
      { child: 'pimbo_come_bath_', on: 'come' },
      saying('pembo_text__ihavegotready', 'gotReady', { ...toTheLeft(-74, -60.3), scale: 0.616 }),
    ],
    scripts: { 0: asOne },
  }),

  /** She comes out of the bathroom, nearer and nearer, and shuts the door. */
  pimbo_come_bath_: {
    frames: 17,
    layers: [
      {
        child: { outlines: [{ path: 'M-72.4-144.9L78.7-153.7L81.7 84.8L-69.1 85.8Z' }] },
        mask: 'doorway',
      },
      {
        child: 'shadow_anime',
        within: 'doorway',
        at: [78.8, 25.6],
        scale: 0.63,
        pivot: [19.7, 6.1],
        keys: { 13: { at: [-0.8, 70.1], scale: 1 } },
      },
      {
        child: 'Baby_normal',
        within: 'doorway',
        at: [78.4, -25.5],
        scale: 0.211,
        pivot: [0, -0.3],
        keys: { 13: { at: [-1.5, -8.6], scale: 0.33 } },
      },
    ],
    scripts: {
      3: () => {
        playInto('appearSND', 'appearSound');
      },
      16: (clip) => {
        clip.stop();
        playInto('doorCloseSND', 'doorClose');
        const door = clip.scene.find('door1');
        door?.goTo(door.frame - 1);
        clip.container.goTo('gotReady');
      },
    },
  },

  pimboneaartableall: container({
    labels: { normal: 0, watch: 1, tense: 2, sobbing: 3, lookAtKirro: 4, blank: 5 },
    loops: LOOPS,
    keeps: MOODS,
    layers: [
      atTable('Baby_normal', 'normal'),
      atTable('Baby_watch', 'watch'),
      atTable('Baby_tense', 'tense'),
      atTable('Baby_sobing', 'sobbing'),
      atTable('Babylookatkirro', 'lookAtKirro'),
    ],
  }),

  pimba_floor_all_: container({
    frames: 42,
    labels: {
      normal: 0,
      normal555: 1,
      laugh: 2,
      laugh2: 3,
      endLaugh: 4,
      watch: 5,
      tense: 6,
      sobbing: 7,
      clap: 9,
      clap10: 10,
      thumbsup: 11,
      lookAtKirro: 12,
      kiss: 13,
      normal2: 16,
      comeon: 17,
      focus: 18,
      comb: 21,
      wearCamera: 22,
      jump: 23,
      hurray: 25,
      imGoing: 27,
      collectObjects: 28,
      kirroNeed: 29,
      sayObjectName: 30,
      ok: 31,
      whatWe: 32,
      blank: 33,
    },
    loops: LOOPS,
    keeps: {
      ...MOODS,
      ...{ laugh: 'laughSND', laugh2: 'laughSND', endLaugh: 'laughSND' },
      ...{ clap: 'clapSND', clap10: 'clapSND' },
    },
    layers: [
      {
        child: 'shadow_0',
        // The jump brings its own.
        on: [
          [0, 22],
          [24, 32],
        ],
        at: [2, 115.4],
        scale: [1.645, 1.676],
        pivot: [19.6, 6.2],
      },
      onFloor('Baby_talk_comeon', 'comeon'),
      onFloor('Baby_talk_focus', 'focus'),
      onFloor('Baby_comb', 'comb'),
      onFloor('Baby_cam_ware_', 'wearCamera'),
      onFloor('Baby_happy_jump', 'jump'),
      onFloor('Baby_hurryanimecopy3', 24),
      onFloor('Baby_hurryanimewithbasket', 'hurray'),
      onFloor('Baby_common_anime_', 26),
      onFloor('Baby_talk_anime_imgoing', 'imGoing'),
      onFloor('Baby_talk_anime_02', 'collectObjects'),
      onFloor('Baby_talk_anime_02copy', 'kirroNeed'),
      onFloor('Baby_talk_anime_02copy2', 'sayObjectName'),
      onFloor('Baby_talk_anime_ok', 'ok'),
      onFloor('Baby_talk_anime_Whatwe', 'whatWe'),
      onFloor('Baby_normal', ['normal', 'normal2']),
      onFloor('Baby_normalcopy3', 'normal555'),
      onFloor('Baby_laugh', ['laugh', 'laugh2']),
      onFloor('Baby_endlaugh', 'endLaugh'),
      onFloor('Baby_watch', 'watch'),
      onFloor('Baby_tense', 'tense'),
      onFloor('Baby_sobing', 'sobbing'),
      onFloor('Babyhappy_clap_001', ['clap', 'clap10'], 'baby'),
      onFloor('Baby_normal_thumbsupanime', 'thumbsup', 'babyThumbsup'),
      onFloor('Babylookatkirro', 'lookAtKirro'),
      onFloor('bodyBabyflankkiss', 'kiss'),
      onFloor('Babyhappy_clap_2nddress', 35, 'baby_1'),
      saying('pembo_text__cammon', 'comeon'),
      saying('pembo_text__focus', 'focus'),
      saying('pembo_text__ok', 'collectObjects'),
      saying('pembo_text_brambol_', 'kirroNeed'),
      saying('pembo_text_asObjectname', 'sayObjectName', { name: 'bubble' }),
      saying('pembo_text__imgoing', 'imGoing', toTheLeft(-74, -100)),
      saying('pembo_text__cammoncopy', 'ok', toTheLeft(-74.5, -111.7)),
      saying('pembo_text__Whatwe', 'whatWe', toTheLeft(-74.5, -111.7)),
    ],
  }),
};
