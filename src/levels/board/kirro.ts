/*
 * Poses, talking clips and a container for Kirro at the board. A label sent to the container picks
 * a row and with it the clip to show: `iNeed` brings up Kirro_talkcopy8, whose end fires
 * `appearIcons`, and `sayObjectName` brings up Kirro_talkcopy7, whose end hands over to
 * `afterNaming`. The row's inner names, `sayObjectNameKirro` and `bubble`, are paths that the
 * story plays and fills, so they have to change together.
 */
import { container, KIRRO_LOOPS } from '../../characters/container.ts';
import { KIRRO } from '../../characters/kirro/rig.ts';
import { callsOver } from '../../characters/kirro/talking.ts';
import { moods } from '../../characters/mood.ts';
import { cues } from '../../characters/scripts.ts';
import { talk } from '../../characters/talk.ts';
import type { Symbols } from '../../library/library.ts';
import { KIRRO_HIT_AREA } from '../shared/spots.ts';
import { A_NAME, afterNaming } from './naming.ts';

/** Kirro beside the board. On the first visit she has not yet put on her camera. */

const WITHOUT_CAMERA = { parts: { dress: { child: 'Kirrydresswithoutcam' } } };

/**
 * Both clips run this script at frame 7. Its argument is the name the scene gives to Pimbo's
 * layer, so the two must stay equal.
 */
const pimboTurns = callsOver('pimbo1');

/**
 * In the naming clip the voice cue falls at frame 13, and the 24 frames of `A_NAME` after it end
 * at 37, within the clip's 50. The rows `laugh` and `laugh4` show the same picture under two
 * labels.
 */
export const kirroAtBoard: Symbols = {
  ...moods(KIRRO, WITHOUT_CAMERA, {
    Kirronormalcopy: 'normal',
    Kirronormal_lookpimbocopy2: ['normal', { stands: { eyes: 'Kirsyeyeside' } }],
    KirroHappychecklist: 'laugh',
  }),
  /** Choose things and put them into the boxes. */
  Kirro_talkcopy8: talk(KIRRO, {
    ...WITHOUT_CAMERA,
    frames: 120,
    voice: ['pickTheObjectsAddedSND', 'pickTheObjectsAddedSound'],
    scripts: { 7: pimboTurns },
    ends: cues('appearIcons'),
  }),
  /** She names what was put into a box. */
  Kirro_talkcopy7: talk(KIRRO, {
    ...WITHOUT_CAMERA,
    frames: 50,
    speaks: A_NAME,
    scripts: { 7: pimboTurns, 13: cues('playKirroVoiceOver') },
    ends: afterNaming,
  }),

  Kirrochecklist: container({
    loops: KIRRO_LOOPS,
    spot: { at: [221.5, 131.3] },
    captions: { pivot: [-1.8, 4.4] },
    shadow: { child: '_45a', at: [174.1, 258.5], scale: [0.284, 0.342] },
    rows: [
      [0, 'normal', 'Kirronormalcopy'],
      [1, 'lookAtPimbo', 'Kirronormal_lookpimbocopy2'],
      [2, 'clap', 'Kirroclap'],
      [3, 'laugh', 'KirroHappychecklist'],
      [4, 'laugh4', 'KirroHappychecklist'],
      [5, 'laugh2', 'KirroHappy'],
      [6, 'talk', 'Kirro_talk'],
      [
        7,
        'letsGo',
        'Kirro_talkcopy',
        { says: { child: 'kirro_text_normal_01copy', at: [239.4, -27.1] } },
      ],
      [
        8,
        'iNeed',
        'Kirro_talkcopy8',
        { says: { child: 'kirro_text_normal_01', at: [246.2, -5.8] } },
      ],
      [
        9,
        'sayObjectName',
        { child: 'Kirro_talkcopy7', name: 'sayObjectNameKirro' },
        {
          says: { child: 'pembo_text_asObjectname', name: 'bubble', at: [194, -15.4], scale: 0.7 },
        },
      ],
      [10, 'blank'],
      [12, 'ExpNormalCamera', 'Kirronormalwithcam'],
      [13, 'lookAtPimbo2', 'Kirronormal_lookpimbocopy'],
    ],
    layers: [{ ...KIRRO_HIT_AREA, on: [0, 6] }],
  }),
};
