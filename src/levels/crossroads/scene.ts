/*
 * Lays out the signpost scene and the two symbols that belong to it alone. Each child stands here
 * twice, since the pair is first at the parting and later, smaller, at the lake's sign. On the
 * first visit the clip `both` walks them in and on frame 118 cues `bothComeToPlace`, on which the
 * story shows the children and removes the clip. Later the pair is picked up at `hitPlacePickBoth`
 * as `Dboth` and dropped on `hitPlaceKeepBoth`.
 */
import { cues, joined, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { hitPlace, inFront, waiting } from '../shared/scene-parts.ts';
import { KIRRO_PIVOT } from '../shared/spots.ts';
import { walkingPair } from '../shared/walking-pair.ts';

/**
 * The story, the hints and the play rows reach these layers by `name`, so a renamed layer must be
 * renamed there as well. Order counts too: the background comes first and later layers are drawn
 * over it. The pictures for the pointer wait far to the right of everything else.
 */
export const scene: Symbols = {
  Level3: still(
    picture('_191a', 1.01, -2, -2.4),
    { child: 'Symbol2', name: 'leavesstep3', at: [582.2, 190] },
    { child: 'farmaerowstap', name: 'farmBtn', at: [185.6, 211.6], scale: 1.1 },
    { child: 'beachaerow_stepall', name: 'forestBtn', at: [262, 421], scale: 1.1 },
    {
      child: 'bothtogthercome_001',
      name: 'both',
      at: [394.8, 232],
      scale: 1.1,
      pivot: [71.3, 96.7],
    },
    // Where the ways part; and at the sign to the lake, far enough apart to leave its board free.
    {
      child: 'Kirro_step2_levelselection',
      name: 'kirro1',
      at: [460.7, 283.4],
      scale: 0.715,
      pivot: KIRRO_PIVOT,
    },
    { child: 'pimba_step2_all_copy', name: 'pimbo1', at: [354.5, 243.2], scale: 0.756 },
    { child: 'pimba_step2_all_', name: 'pimbo2', at: [486, 201.5], scale: 0.582 },
    {
      child: 'Kirro_step2_all_levelselection',
      name: 'kirro2',
      at: [687, 235.9],
      scale: 0.55,
      pivot: KIRRO_PIVOT,
    },
    { child: 'hintpimboste02copy', name: 'bubbleH', at: [314.7, 204.8], scale: 1.1 },
    { child: 'hintkirroste02copy', name: 'bubbleA', at: [642, 150.3], scale: 0.891 },
    hitPlace('hitPlacePickBoth', 403.3, 228.7, 178.3, 209.7),
    hitPlace('hitPlaceKeepBoth', 583.6, 197, 275.6, 217.7),
    hitPlace('hitPlaceLake', 584, 151.3, 116, 63.3),
    ...inFront('Step2hand1copy', [
      waiting('Dpimbo', 'Baby_normal_withbasketcopy', 1313.1, 116.8, {
        scale: 0.592,
        pivot: [-4.2, 24.8],
      }),
      waiting('Dkirro', 'Symbol16', 1439.1, 202.8, { scale: 1.1 }),
      waiting('Dboth', 'Symbol23', 1513.8, 400.1, { scale: 1.1 }),
    ]),
  ),

  /** Over the brow of the hill, on the first visit. */
  bothtogthercome_001: {
    frames: 120,
    layers: walkingPair({
      until: 118,
      called: 'baby',
      pimbo: [
        [52.8, 13.8, 0.16],
        [32.9, 105.8, 0.37],
      ],
      kirro: [
        [84.4, 9.5, 0.282],
        [115, 95.8, 0.65],
      ],
    }),
    scripts: joined({ 0: stops, 118: [stops, cues('bothComeToPlace')] }),
  },

  /** Both children on the pointer. */
  Symbol23: still(
    picture('_204a', 0.25, -101.6, -107.7),
    { child: 'Pimbo1Eyefrontblink', at: [-43, -36.4], scale: 0.627 },
    { child: 'Kirsyeye', at: [47.8, -61.3], scale: 0.792, turn: -1.5 },
  ),
};
