import { moods } from '../../../characters/mood.ts';
import { PARTS } from '../../../characters/pimbo/side/figure.ts';
import { HAND, PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture } from '../../../library/picture.ts';

/** Ready for the boat: the bag on her back, the basket in her far hand. */
export const laden: Symbols = {
  ...moods(
    PIMBO_SIDE,
    {
      parts: { body: { child: 'Tween45', at: [-1, 123.3], pivot: [0, 0] } },
      things: [
        {
          child: 'pembobasket',
          name: 'basket2',
          in: 'far',
          hangs: true,
          at: [-78.8, 141],
          scale: 1.332,
          over: 'body',
        },
        { ...PARTS.farHand, child: 'b1', in: 'far', over: 'body' },
      ],
    },
    {
      Babystnd34normalwithbagandbasket: 'normal',
      Babystnd34tensewithbasket: 'tense',
      Babystnd34sobingwithbasket1copy: 'sobbing',
    },
  ),
  /** Her fingertips, in front of the handle. It lies on the hand, and is shown on the hand's frame. */
  b1: { frames: 36, layers: [picture('Bitmap93', 0.333, -11.4, -11.6, { on: HAND.restingFar })] },
};
