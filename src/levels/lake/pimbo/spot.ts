import type { Pose } from '../../../stage/symbol.ts';

/** Where her clips stand in both containers that show her from the side. */
export const SPOT: Pose = { at: [-2.4, -55.2] };

export const SHADOW_SIZE = [0.852, 1.158] as const;

/** Turned to Kirro she stands as she is drawn, and wears the head for that. */
export const TURNED = { parts: { head: { child: 'baby_face_new___000' } } } as const;
