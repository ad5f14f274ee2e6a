import { mood } from '../../../../characters/mood.ts';
import { afterPasses } from '../../../../characters/passes.ts';
import { cheering } from '../../../../characters/pimbo/side/acts.ts';
import { GAZE } from '../../../../characters/pimbo/side/rig.ts';
import { cues, goes } from '../../../../characters/scripts.ts';
import { talk } from '../../../../characters/talk.ts';
import type { Symbols } from '../../../../library/library.ts';
import { PIMBO_AT_TABLE } from '../../shared/figures.ts';

/** She watches Kirro. No step of the story has her agree or cheer. */
export const gestures: Symbols = {
  Babystnd34normalcopy3: mood(PIMBO_AT_TABLE, 'normal', { stands: { eyes: GAZE.downLeft } }),
  Babystnd34TALK_001copy: talk(PIMBO_AT_TABLE, {
    frames: 42,
    voice: ['sureSND', 'sureSound'],
    ends: cues('pimboAskForGlue'),
  }),
  Babystnd34hurryanimecopy: cheering(
    'baby_face_new',
    afterPasses(2, 'loopCnt', goes('normal')),
    PIMBO_AT_TABLE,
  ),
};
