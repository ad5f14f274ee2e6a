import { layersOf } from '../../../characters/figure.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { headBy } from '../../../characters/pimbo/figure.ts';
import {
  CAMERA_UP,
  outdoors,
  standing,
  WITH_CAMERA,
} from '../../../characters/pimbo/walk-moods.ts';
import { swaying } from '../../../characters/sway.ts';
import { state } from '../../../controller/state.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';

const ready = standing(WITH_CAMERA, 'Pimbo1Eyefrontblink', CAMERA_UP);

/** At Kirro: her head leans back, and comes up. */
const looking = outdoors(WITH_CAMERA, 'Pimbo1Eyesideblink_kirro');

export const standingAtBoard: Symbols = {
  Baby_normalwithcam: ready,
  /** The list is made: they go home for their things. */
  Baby_normalwithcamcopy: {
    ...ready,
    scripts: {
      24: afterPasses(2, 'loopCnt', () => {
        state.loopCnt = 0;
        cue('goBackToRoom');
      }),
    },
  },
  Babylookatkirro_2nddress: {
    layers: layersOf(
      looking,
      headBy(looking, 0, 0, -4.5),
      swaying(12, 24)({ ...CAMERA_UP, ...headBy(looking, 4, 0, -1.8) }),
    ),
  },
};
