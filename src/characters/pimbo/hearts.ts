import type { Layer } from '../../stage/symbol.ts';

/**
 * Four streams of hearts that come out from behind her head, and so never lie on her face. For the
 * `backdrop` of a laugh: `Heart001` from the front, `Heart01` from the side.
 */
export const hearts = (child: 'Heart001' | 'Heart01'): Layer[] => [
  { child, at: [-112, -128], scale: [0.567, 0.639], skew: [-13, 157.4] },
  { child, at: [88, -12], scale: [0.51, 0.589], skew: [32.4, -150.3] },
  { child, at: [-92, -26], scale: [0.503, 0.599], skew: [-88.7, 91.3] },
  { child, at: [112, -132], scale: [0.305, 0.352], skew: [28.9, -152.1] },
];
