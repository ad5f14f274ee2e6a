import { actingAt, container, KIRRO_LOOPS } from '../../characters/container.ts';
import { type Changes, OUTDOORS } from '../../characters/kirro/figure.ts';
import { laughing } from '../../characters/kirro/happy.ts';
import { standing } from '../../characters/kirro/standing.ts';
import { EXPLAINS, type Talk, talking } from '../../characters/kirro/talking.ts';
import { framesOf } from '../../characters/voice.ts';
import { playInto } from '../../controller/handles.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import type { Layer, Pose, Script } from '../../stage/symbol.ts';
import { A_NAME, afterNaming } from './naming.ts';

/** Kirro beside the board. On the first visit she has not yet put on her camera. */

const WITHOUT_CAMERA: Changes = { dress: { child: 'Kirrydresswithoutcam' } };

/** She says her line to Pimbo, who turns to her. */
const telling = (frames: number, speaks: number, says: Script, then: Script): Talk => ({
  speaks,
  parts: OUTDOORS,
  pose: EXPLAINS,
  beat: [7, frames - 8, frames - 1],
  changes: { ...WITHOUT_CAMERA, eyes: { child: 'Kirsyeye' } },
  scripts: {
    7: (clip) => clip.scene.find('pimbo1')?.goTo('lookAtKirro'),
    13: says,
    [frames - 1]: (clip) => {
      clip.stop();
      then(clip);
    },
  },
});

const doing = actingAt({ at: [221.5, 131.3] });

const saying = (
  child: string,
  on: string,
  x: number,
  y: number,
  more: Partial<Layer> & Pose = {},
) => ({
  child,
  on,
  at: [x, y] as const,
  pivot: [-1.8, 4.4] as const,
  ...more,
});

export const kirroAtBoard: Symbols = {
  Kirronormalcopy: standing({ changes: WITHOUT_CAMERA, mouth: -11 }),
  Kirronormal_lookpimbocopy2: standing({
    changes: WITHOUT_CAMERA,
    eyes: 'Kirsyeyeside',
    mouth: -4.8,
  }),
  KirroHappychecklist: laughing({ changes: WITHOUT_CAMERA }),
  /** Choose things and put them into the boxes. */
  Kirro_talkcopy8: talking(
    telling(
      120,
      framesOf('pickTheObjectsAddedSound'),
      () => {
        playInto('pickTheObjectsAddedSND', 'pickTheObjectsAddedSound');
      },
      () => cue('appearIcons'),
    ),
  ),
  /** She names what was put into a box. */
  Kirro_talkcopy7: talking(telling(50, A_NAME, () => cue('playKirroVoiceOver'), afterNaming)),

  Kirrochecklist: container({
    labels: {
      normal: 0,
      lookAtPimbo: 1,
      clap: 2,
      laugh: 3,
      laugh4: 4,
      laugh2: 5,
      talk: 6,
      letsGo: 7,
      iNeed: 8,
      sayObjectName: 9,
      blank: 10,
      ExpNormalCamera: 12,
      lookAtPimbo2: 13,
    },
    loops: KIRRO_LOOPS,
    layers: [
      {
        child: '_45a',
        at: [174.1, 258.5],
        scale: [0.284, 0.342],
        on: [
          [0, 9],
          [12, 13],
        ],
      },
      doing('Kirronormalcopy', 'normal'),
      doing('Kirronormal_lookpimbocopy2', 'lookAtPimbo'),
      doing('Kirroclap', 'clap'),
      doing('KirroHappychecklist', ['laugh', 'laugh4']),
      doing('KirroHappy', 'laugh2'),
      doing('Kirro_talk', 'talk'),
      doing('Kirro_talkcopy', 'letsGo'),
      doing('Kirro_talkcopy8', 'iNeed'),
      doing('Kirro_talkcopy7', 'sayObjectName', 'sayObjectNameKirro'),
      doing('Kirronormalwithcam', 'ExpNormalCamera'),
      doing('Kirronormal_lookpimbocopy', 'lookAtPimbo2'),
      saying('kirro_text_normal_01copy', 'letsGo', 239.4, -27.1),
      saying('kirro_text_normal_01', 'iNeed', 246.2, -5.8),
      saying('pembo_text_asObjectname', 'sayObjectName', 194, -15.4, {
        name: 'bubble',
        scale: 0.7,
        pivot: [-1.7, 4.4],
      }),
      { child: 'hitar', name: 'hitMC', at: [220, 85.3], scale: [3.376, 2.03], on: [0, 6] },
    ],
  }),
};
