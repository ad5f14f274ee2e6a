import { actingAt, container } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';

const doing = actingAt({ at: [0.8, -14.8], scale: 0.538 });

const saying = (child: string, on: string, more: Pose & { name?: string } = {}): Layer => ({
  child,
  at: [77.2, -106.3],
  scale: 0.7,
  on,
  ...more,
});

/** For lines whose sheet holds them mirrored. */
const TO_THE_LEFT = { at: [-8, -121.4], ...mirrored } as const;

export const place: Symbols = {
  /** Pimbo beside the board. */
  pimba_checklist_all_: container({
    labels: {
      normal: 0,
      normal555: 1,
      normalLast: 2,
      laugh: 3,
      laugh2: 4,
      laugh3: 5,
      laugh4: 6,
      clap: 8,
      thumbsup: 9,
      lookAtKirro: 10,
      kiss: 11,
      normal2: 14,
      comeon: 15,
      focus: 16,
      hurray: 19,
      imGoing: 21,
      collectObjects: 22,
      kirroNeed: 23,
      sayObjectName: 24,
      ok: 25,
      collectAll: 26,
    },
    loops: [],
    guarded: [0, 0],
    layers: [
      {
        child: '_45a',
        at: [-35.8, 105.3],
        scale: [0.246, 0.296],
        on: [
          [0, 6],
          [8, 26],
        ],
      },
      doing('Baby_talk_comeon_2nddress', 'comeon'),
      doing('Baby_talk_focus_2nddress', 'focus'),
      doing('Baby_hurryanime', 'hurray'),
      doing('Baby_common_anime_2nddress', 20),
      doing('Baby_talk_anime_imgoing_2nddress', 'imGoing'),
      doing('Baby_talk_anime_02_2nddresscopy', 'collectObjects'),
      doing('Baby_talk_anime_02_2nddresscopy3', 'kirroNeed'),
      doing('Baby_talk_anime_02_2nddresscopy2', 'sayObjectName', 'sayObjectNameBaby'),
      doing('Baby_talk_anime_02_2nddress', 'ok'),
      doing('Baby_talk_anime_02_2nddresscopy4', 'collectAll'),
      doing('Baby_normalwithcam', ['normal', 'normal555']),
      doing('Baby_normalwithcamcopy', 'normalLast'),
      doing('Baby_laugh_2nddress_cam', ['laugh', 'laugh2', 'laugh3', 'laugh4']),
      doing('Babyhappy_clap_2nddress_cam', 'clap', 'baby'),
      doing('Baby_normal_thumbsupanime_2nddress', 'thumbsup', 'baby_1'),
      doing('Babylookatkirro_2nddress', 'lookAtKirro'),
      doing('bodyBabyflankkiss_2nddress', 'kiss'),
      doing('Baby_normal_2nddress', 'normal2'),
      saying('pembo_text__cammon', 'comeon'),
      saying('pembo_text__focus', 'focus'),
      saying('pembo_text__imgoing', 'imGoing', TO_THE_LEFT),
      saying('pembo_text__ok', 'collectObjects'),
      saying('pembo_text_brambol_', 'kirroNeed'),
      saying('pembo_text_asObjectnamecopy', 'sayObjectName', {
        name: 'bubble',
        ...TO_THE_LEFT,
      }),
      saying('pembo_text__cammoncopy', 'ok', TO_THE_LEFT),
      saying('pembo_text_brambol_copy2', 'collectAll', { ...TO_THE_LEFT, at: [-10.6, -123.4] }),
    ],
  }),
};
