import { hinged, seat } from '../../../library/places.ts';
import type { Pose } from '../../../stage/symbol.ts';

/** Where body and head stand in every front-view clip at rest; their pictures are drawn for that. */
export const BODY: Pose = { at: [-4.1, 41.4], scale: [1.172, 1.051] };
export const HEAD: Pose = { at: [-0.3, -80.6], scale: 0.966 };
/** The same, placed by a point near its middle, about which it turns. */
export const TURNING_HEAD = hinged(HEAD, [2.8, 11.9]);
export const MOUTH: Pose = { at: [-1.9, -4.3], scale: 0.966 };
export const EYES: Pose = { at: [4.3, -56.9], scale: 1.387 };

/** Left and right are the viewer's. An arm turns about its shoulder, fingers about the wrist. */
export const LEFT_ARM = hinged(seat('_109a', 1), [-11.6, -28.3]);
export const RIGHT_ARM = hinged(seat('_109a'), [-11.8, -28.3]);
export const LEFT_FOREARM = seat('_138a', 1);
export const RIGHT_FOREARM = seat('_138a');
export const LEFT_HAND = hinged(seat('_110a', 1), [8.8, -15.3]);
export const RIGHT_HAND = hinged(seat('_110a'), [11.4, -15.2]);
export const BASKET = seat('_120a');
