import type { Symbols } from '../../library/library.ts';
import { seat } from '../../library/places.ts';
import { dress } from './outfit.ts';
import { BODY, EYES, HEAD, MOUTH } from './places.ts';

/** Pimbo at home, standing and breathing in whatever she wears. */
export const standing: Symbols = {
  Baby_normal: {
    frames: 25,
    layers: [
      { child: 'legfull01', name: 'l1', ...seat('p6') },
      { child: 'legfull01', name: 'l2', ...seat('p6', 1) },
      { child: 'B_leg3_1', name: 'p2', ...seat('p9', 1) },
      { child: 'B_leg3_1', name: 'p1', ...seat('p9') },
      { child: 'gr_towel_arm_l', name: 'a1', ...seat('_108a', 1) },
      { child: 'gr_towel_arm_l', name: 'a2', ...seat('_108a') },
      { child: 'c_body', name: 'cloth', ...BODY, keys: { 12: { at: [-4.1, 40.6] }, 24: 'rest' } },
      {
        child: 'Babyface1copy3',
        name: 'head',
        ...HEAD,
        keys: { 12: { at: [4.3, -81.2], turn: 2.6 }, 24: 'rest' },
      },
      {
        child: 'Babymouth01_1',
        frame: 1,
        ...MOUTH,
        keys: { 12: { at: [-0.5, -4.3], turn: 2.7 }, 24: 'rest' },
      },
      {
        child: 'Pimbo1Eyefrontblink',
        ...EYES,
        keys: { 12: { at: [8.2, -56.5], turn: 2.7 }, 24: 'rest' },
      },
      { child: 'Lhandbaby', name: 'b2', ...seat('_106a') },
      { child: 'c_finger_3', frame: 0, ...seat('_110a') },
      { child: 'Lhandbaby', name: 'b1', ...seat('_106a', 1) },
      { child: 'c_finger_3', frame: 0, ...seat('_110a', 1) },
    ],
    scripts: { 0: dress, 1: dress },
  },
};
