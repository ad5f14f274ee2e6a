/*
 * Runs the evening as a chain in which each answer sets up the next request. The cue `finalLift`
 * allows picking again and asks for the lift; the drop at `hitPlaceKeepBoth4` starts the
 * `laugh555` clips, and their happy end asks for the camera. Pressing `pimbo6` then closes Pimbo
 * and starts `takeSunsetPix`. The cue `cameraIconCome` brings the icon for the player's own photo,
 * and the happy end of `endLaugh` shows the level-up.
 */
import { showLevelup } from '../../../controller/level-up.ts';
import { PIMBO, reach } from '../../../controller/reach.ts';
import {
  ask,
  bubbleAt,
  close,
  kirro,
  moveTo,
  open,
  pimbo,
  playFrom,
  send,
  set,
  sound,
} from '../../../controller/steps.ts';
import {
  answered,
  bothAtEase,
  carryBoth,
  countAnew,
  kirroLaughs,
  LAUGHS,
  pimboLaughs,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';
import { kirroPut, pimboPut } from './putting.ts';

/** The evening: Pimbo takes a photo of the sunset, and the player one of the two. */
export const sunset: Stretch = {
  hints: [{ who: 'H', asks: 'fr_pickBothLast', does: [open('hitPlacePickBothLast')] }],
  picks: [
    carryBoth({
      name: 'hitPlacePickBothLast',
      asks: 'fr_pickBothLast',
      take: 'Dboth',
      to: 'hitPlaceKeepBoth4',
      handTo: on.beach,
      before: [moveTo('hitPlaceKeepBoth4', 384.9)],
    }),
    {
      name: 'pimbo6',
      asks: 'fr_cameraLast',
      does: [answered('H'), close(PIMBO), pimbo('takeSunsetPix')],
    },
    {
      name: 'cIcon',
      // The icon takes a press only while it stands at `end`, not while it is still coming in from
      // frame 1. If `reach` finds no icon, the comparison is simply false. The steps then turn
      // `canPick` off and close the icon, before the flash and `ani2` play.
      if: () => reach('cIcon')?.label === 'end',
      does: [
        send('cIcon.cIcon2', 0),
        set({ canPick: false }),
        sound('clickSound'),
        close('cIcon'),
        playFrom('cameraFlash', 1),
        playFrom('cIcon', 'ani2'),
      ],
    },
  ],
  drops: [
    {
      thing: 'Dboth',
      place: 'hitPlaceKeepBoth4',
      wants: 'fr_pickBothLast',
      hand: on.beach,
      does: [
        pimboPut('pimbo6', 'laugh555'),
        kirroPut('kirro5', 'laugh555'),
        pimboLaughs('laugh555'),
        kirroLaughs('laugh555'),
      ],
    },
  ],
  happyEnds: [
    {
      container: 'pimbo6',
      label: 'laugh555',
      quiet: LAUGHS,
      does: [bothAtEase, countAnew, bubbleAt('H', 250, 170), ask('H', 'fr_cameraLast')],
    },
    {
      container: 'pimbo6',
      label: 'endLaugh',
      quiet: LAUGHS,
      does: [countAnew, showLevelup],
    },
  ],
  cues: {
    finalLift: [
      pimbo('normal'),
      bubbleAt('H', 134, 134),
      ask('H', 'fr_pickBothLast'),
      set({ canPick: true }),
    ],
    cameraIconCome: [bothAtEase, playFrom('cIcon', 1)],
    givePose: [kirro('pose'), pimbo('pose')],
  },
};
