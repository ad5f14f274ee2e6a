import { state } from '../../controller/state.ts';
import { picture } from '../../library/picture.ts';
import type { Layer, Script } from '../../stage/symbol.ts';

/** Pimbo's basket with its handle down: the packed things stick out between its back and its front. */
export const PACKED_BASKET: readonly Layer[] = [
  picture('_45a', [0.243, 0.286], -38.3, 12.4),
  picture('_85a', 0.25, -41.5, -11.8),
  { child: 'binacolur', name: 'doorbin', at: [-13.4, -2.6], scale: 0.7, turn: 27 },
  {
    child: 'tfanglespang_basket',
    name: 'sponge',
    at: [3.5, -7.3],
    scale: [0.322, 0.287],
    skew: [7.8, 11.2],
  },
  {
    child: 'yellowcolourbottle_basket',
    name: 'glue',
    at: [27.7, 1.2],
    scale: [1, 0.756],
    turn: 49.2,
    pivot: [0, 0.2],
  },
  {
    child: 'Eyesbtn_basket',
    name: 'eyesButton',
    at: [10.5, 2.3],
    scale: [0.589, 0.646],
    skew: [19.6, 6.6],
  },
  { child: 'Symbol42copy', name: 'colorSpray', at: [-12.1, 6] },
  picture('_84a', 0.25, -41.6, 1.7),
];

/** Eyes and sponge show only when they have been packed on this visit. */
export const showsWhatIsLeft: Script = (basket) => {
  basket.stop();
  for (const name of ['eyesButton', 'sponge']) {
    const thing = basket.find(name);
    if (thing) thing.visible = !state.removeBoth;
  }
};
