import type { Pose } from '../../stage/symbol.ts';

/** Where body and head stand in every front-view clip at rest; their pictures are drawn for that. */
export const BODY: Pose = { at: [-4.1, 41.4], scale: [1.172, 1.051] };
export const HEAD: Pose = { at: [-0.3, -80.6], scale: 0.966 };
export const MOUTH: Pose = { at: [-1.9, -4.3], scale: 0.966 };
export const EYES: Pose = { at: [4.3, -56.9], scale: 1.387 };
