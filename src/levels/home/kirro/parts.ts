import { eyes } from '../../../characters/kirro/eyes.ts';
import type { Symbols } from '../../../library/library.ts';
import { picture } from '../../../library/picture.ts';
import type { SymbolData } from '../../../stage/symbol.ts';

/** Her body once the camera hangs before it. */
const withCamera: SymbolData = {
  layers: [picture('_48a', 0.5, -43, -99), picture('_62a', 0.182, 16.4, -85.3, { skew: [0, 180] })],
};

export const parts: Symbols = {
  Tween2copyttttttttt: withCamera,
  Tween2copyyyyyyyyyyy: withCamera,
  /** Lids lowered over what she writes. */
  Kirsyeye_halfblink: eyes([15.8, 10.2, -18.9, 10.4], { lowered: true }),
};
