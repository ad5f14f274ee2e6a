import { mirrored } from '../../../library/wrap.ts';
import { amid, cutOff } from '../../shared/hint-sheet.ts';

/** What the thought clouds of both tables have in common. */

export const CLOUD = { picture: '_158a', at: [-130.8, -101.7], scale: 0.5 } as const;

export const KIRRO = cutOff('_159a', 0.25, { at: [-62, -53] });
export const BATHED = cutOff('_161a', 0.25, { at: [-62, -45] });
export const TWIG = amid('_248a', 0.27, { turn: -30 });
export const glue = (pose = {}) => amid('_25a', 0.28, pose);

/** Pimbo's sheets keep what she asks for at home; she needs none of it here. */
export const FROM_HOME = [
  { for: 'fr_basket', ...amid('_15a', 0.26) },
  { for: 'fr_cupboard', ...cutOff('_163a', 0.25, mirrored) },
  { for: 'fr_shirt', ...cutOff('_164a', 0.25, mirrored) },
  { for: 'fr_pant', ...cutOff('_165a', 0.25, mirrored) },
  { for: 'fr_comb', ...amid('_23a', 0.28, { skew: [173.8, -6.2] }) },
  { for: 'fr_hairClip', ...amid('_17a', 0.29, { turn: 104.5 }) },
  { for: 'fr_socks', ...amid('_16a', 0.27) },
  { for: 'fr_shoes', ...amid('_22a', 0.42) },
  { for: 'fr_doorbin', ...amid('_28a', 0.31) },
];
