import type { Symbols } from '../../library/library.ts';
import { picture } from '../../library/picture.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Layer } from '../../stage/symbol.ts';

/** A flight for each box, under the box's name. All begin at the same point of the rim. */
const flight = (_: unknown, i: number): Layer => ({
  child: `bojanime_0${i + 1}`,
  name: `co${i + 1}`,
  ...(i < 3
    ? { at: [-1.6, -9.6], pivot: [-36.1, 65.4] }
    : { at: [-1.6, -9.5], pivot: [-34.6, 68.3] }),
});

export const basket: Symbols = {
  /** Kirro's basket with what the trip brought. */
  kirelbasket: {
    frames: 9,
    labels: { photoAppear: 5, photoAppear2: 6, photoAppear3: 7, photoAppear4: 8 },
    bounds: [-28.9, -13.3, 61.3, 35.5],
    layers: [
      picture('_603a', 0.25, -26.7, 1.4),
      picture('_602a', 0.252, -23.7, -13.3),
      ...Array.from({ length: 12 }, flight),
      picture('_601a', 0.25, -28.9, -8.9),
    ],
    scripts: { 0: stoppedAsOne },
  },
};
