/*
 * Lays out the level as one still symbol, from the background to the links and the pointing hand
 * in front. The layers' names are the handles by which the story shows, hides, opens and removes
 * them.
 */
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { mirrored } from '../../library/wrap.ts';
import { hitPlace, inFront, waiting } from '../shared/scene-parts.ts';
import { KIRRO_PIVOT } from '../shared/spots.ts';

/**
 * Both walking pairs are placed by this point of their clips. Kirro, at x 178.2 as the second pair
 * starts, lands at 386.9 + 178.2 - 71.3 = 493.8, which is where her standing container shows her
 * too.
 */
const PAIR = [71.3, 96.7] as const;

/**
 * Sizes must agree where one clip takes over from another, or a child would jump. Pimbo stands at
 * 0.538 * 1.031, about 0.555, the scale at which `bothtogthergo` starts her.
 */
export const scene: Symbols = {
  Level2: still(
    picture('step_2_BG', 1, -26.5, -40.6),
    // Behind the children, or it would dull their eyes.
    { child: 'fog', name: 'fog', at: [427.6, 270.4], pivot: [634.6, 242.7], alpha: 0.711 },
    { child: 'bothtogthercome', name: 'both', at: [384.3, 205.3], pivot: PAIR },
    {
      child: 'Kirro_step2_walkcopytttttttt',
      name: 'kirro1',
      at: [516.7, 350.5],
      scale: 0.974,
      pivot: KIRRO_PIVOT,
    },
    { child: 'pimba_step2_walkl_', name: 'pimbo1', at: [371.6, 295.6], scale: 1.031 },
    { child: 'bothtogthergo', name: 'both2', at: [386.9, 205.5], pivot: PAIR },
    // The distance, magnified. It is seen through the two openings of `dView`.
    { child: 'Symbol73', name: 'blackPatch', at: [370.7, 250.2], scale: [0.921, 1.179] },
    { child: 'Symbol67', name: 'zoomView', at: [369.4, 270.5], scale: 1.02 },
    waiting('bubbleH', 'hintpimboste02', -409.9, 406.1),
    waiting('bubbleA', 'hintkirroste02', -245.1, 362.2, mirrored),
    hitPlace('hitPlaceTakeDoorbin', 397, 380.2, 81, 67),
    hitPlace('hitPlaceBoth', 436, 280, 256, 292),
    ...inFront('Step2hand1', [
      waiting('Dpimbo', 'Baby_normal_withbasketcopy', 1165.5, 183.1, {
        scale: 0.538,
        pivot: [-4.1, 24.7],
      }),
      waiting('Dkirro', 'Symbol16', 1357.8, 198.1),
      waiting('dView', 'biniiview', 2182.4, 432.7, { scale: 0.8 }),
    ]),
  ),
};
