import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { moved, own } from '../../library/places.ts';
import type { Layer } from '../../stage/symbol.ts';
import { BODY } from './frog.ts';
import { hindLeg } from './frog-leap.ts';

const STARTLED: Layer = { child: '_372a', ...moved(own('_372a'), 4.4, -1) };

/** The frog as it sees the heron, and as it hangs from the beak. */
export const frogCaught: Symbols = {
  frogStartled: still(picture('_553a', 0.25, -1.1, 33.3), STARTLED),
  frogHanging: still(
    ...hindLeg([20, 62], [8, 78], [16, 92], [10, 106]),
    ...hindLeg([38, 62], [50, 78], [42, 92], [48, 106]),
    BODY,
    STARTLED,
  ),
};
