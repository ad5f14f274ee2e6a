import {
  type Container,
  container,
  KIRRO_LOOPS,
  type Row,
  toTheLeft,
} from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import { asOne } from '../../../library/whole.ts';
import { KIRRO_STANDS, KIRRO_WHOLE } from '../../shared/spots.ts';

const standing = (rows: readonly Row[], more?: Partial<Container>) =>
  container({
    loops: KIRRO_LOOPS,
    ...KIRRO_STANDS,
    rows,
    ...more,
  });

export const containers: Symbols = {
  /** On the path, where they arrive. */
  Kirro_step2_all: standing([
    [0, 'normal', 'Kirronormal_withoutbasket', { does: asOne }],
    [1, 'lookAtPineTree', 'Kirrolookatpine_withbasket'],
    [2, 'sobbing', 'Kirrosob_withoutbasket'],
    [3, 'tense', 'Kirrotense_withoutbasket'],
    [4, 'clap', 'Kirroclap_withbasket'],
    [5, 'laugh', 'KirroHappy'],
    [6, 'laugh55', 'KirroHappy'],
    [7, 'talk', 'Kirro_talk'],
    [8, 'letsGo', 'Kirro_talk_withbasketletsGo', { says: 'kirro_text_2ndlevel_01' }],
    [9, 'userDecide', 'Kirro_talk_withbasketuserdecide', { says: 'kirro_text_2ndlevel' }],
    [
      10,
      'letMeCheck',
      'Kirro_talk_withbasketcopy',
      { says: toTheLeft('kirro_text_2ndlevel_', 115.3, 7.2) },
    ],
    [11, 'checking', 'Kirroclineaerow_withbasket'],
    [12, 'lookAtPlumTree', 'Kirronormal_withbasketcopy5'],
    [13, 'lookAtPimbo', 'Kirronormal_withbasketcopy4'],
    [14, 'blank'],
    [22, 'ExpNormalBasket', 'Kirronormal_withbasketfarm'],
    [23, 'ExpTenseBasket', 'Kirrotense_withbasket'],
    [24, 'ExpSobbingBasket', 'Kirrosob_withbasket'],
  ]),

  /** Behind the young pine. */
  Kirro_step2_withoutbasket: standing([
    [0, 'normal', 'Kirronormal_withcam'],
    [1, 'lookAtIns', 'Kirronormal_withcamlookatfrog'],
    [2, 'lookAtMaple', 'Kirronormalcopy2', { counts: 'loopCnt' }],
    [3, 'tense', 'Kirrotense_withcam'],
    [4, 'sobbing', 'Kirrosob'],
    [5, 'ExpNormalPine', 'Kirronormal_withpine'],
    [6, 'ExpTensePine', 'Kirrotense_withcam_1copy'],
    [7, 'ExpSobbingPine', 'Kirrosobcopy2'],
    [8, 'clap', 'Kirroclap_withcam'],
    [9, 'laugh', 'KirroHappy'],
    [10, 'laughWithPine', 'KirroHappywithpine'],
    [11, 'laughWithPine2', 'KirroHappywithpine'],
    [12, 'talk', 'Kirro_talk'],
    [14, 'thinking', 'Kirrothinking'],
    [15, 'pickupPine', 'Kirronormal_pickuppines'],
    [16, 'bugEnter', 'Kirro_look_bug'],
    [17, 'seeAndSmile', 'Kirrolookbugandsmile'],
    [18, 'lookAtPimbo', 'Kirronormal_lookfarmar'],
    [19, 'lookAtPimbo2', 'Kirronormal_lookfarmarcopy2'],
    [20, 'sayPimbo', 'Kirro_talk_eco'],
    [
      24,
      'sayThistle',
      'Kirro_talk_showpinecone',
      { says: toTheLeft('kirro_text_2ndlevel_02', 127, -26.7) },
    ],
    [
      25,
      'itIsPine',
      'Kirro_talk_withpinecone',
      { says: toTheLeft('kirro_text_2ndlevel_03', 127, -26.7) },
    ],
    [
      26,
      'changeColor',
      'Kirro_talkcopy2',
      { says: toTheLeft('kirro_text_2ndlevel_04', 120.4, -4.7) },
    ],
    [27, 'letsGoThere', 'Kirro_talk_02', { says: toTheLeft('kirro_text_2ndlevel_05', 119.6, -16) }],
    [31, 'blank'],
    [34, 'lookAtPimbo5', 'Kirronormal_withpine1'],
    [40, 'lookAtBack', 'Kirronormal_withcam_lookcham_flow'],
  ]),

  /** Across the stream, under the plum tree. */
  Kirro_step2_2ndpart: standing(
    [
      [0, 'normal', 'Kirronormalwithcam', { does: asOne }],
      [1, 'lookAtPimbo', 'Kirronormal_lookpimbocopy'],
      [2, 'tense', 'Kirrotense_withcam'],
      [3, 'sobbing', 'Kirrosob'],
      [4, 'clap', 'Kirroclapwithcam'],
      [5, 'laugh', 'KirroHappy'],
      [6, 'laugh101', 'KirroHappy'],
      [7, 'endLaugh', 'KirroHappy'],
      [8, 'letsMake', 'Kirro_talk_withbasketcopy3', { says: 'kirro_text_2ndlevel_01copy' }],
      [9, 'pluck', 'Kirro_remove_fruits', { counts: 'loopCnt' }],
      [10, 'weGot', 'Kirro_talk_showfinger', { says: 'kirro_text_2ndlevel_07copy' }],
      [11, 'tryToCatch', 'Kirrocatchfloor', { shadow: false }],
      [12, 'blank'],
      [16, 'windKirro', 'Kirroprotectingwindanime'],
    ],
    { frames: 18, pressed: KIRRO_WHOLE },
  ),
};
