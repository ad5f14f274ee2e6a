import type { Figure } from '../../rig.ts';

/** The three-quarter view: the left eye is the far, smaller one, the right one is drawn mirrored. */
export const FAR_EYE = { at: [-57.6, -49.7], scale: [0.907, 0.967], skew: [-9.1, -6.2] } as const;
export const NEAR_EYE = { at: [17.4, -51.7], scale: [1.043, 1.017], skew: [1.9, -178.1] } as const;

/** At rest, from back to front. She faces left; the far arm lies behind her body. */
export const PARTS = {
  farArm: {
    child: 'barmcopy2',
    at: [-33.6, 30],
    scale: [0.942, 1.063],
    skew: [16.8, 11.2],
    pivot: [0.1, -25.4],
  },
  farForearm: {
    child: 'bhand1',
    frame: 0,
    at: [-43.7, 74.9],
    scale: [0.994, 0.973],
    skew: [36.3, -142.9],
    pivot: [-1.9, -25.4],
  },
  farHand: {
    child: 'bpaw',
    frame: 8,
    at: [-69, 103.1],
    scale: 1.144,
    skew: [8.5, -171.5],
    pivot: [-10.2, -10.9],
  },
  body: { child: 'Tween14', at: [-8.2, 236.7], pivot: [-5.8, 112.7] },
  nearArm: {
    child: 'barm',
    frame: 4,
    at: [33.9, 28.8],
    scale: [1.082, 1.229],
    skew: [-17.9, 162.1],
    pivot: [-0.1, -26.8],
  },
  nearForearm: {
    child: 'bhand1',
    frame: 3,
    at: [56, 71.1],
    scale: [1.094, 1.211],
    skew: [9.1, -170.1],
    pivot: [-0.2, -24.9],
  },
  nearHand: {
    child: 'bpaw',
    frame: 0,
    at: [43.5, 114.3],
    scale: [1.204, 1.173],
    skew: [18.9, -161.1],
    pivot: [-0.5, -13.5],
  },
  head: { child: 'baby_face_new', at: [-1.5, -71.9], scale: [1, 0.974], turn: -0.5 },
  mouth: {
    child: 'leaps34',
    frame: 0,
    at: [-19.2, -9.7],
    scale: [1.403, 1.232],
    skew: [16.9, -165],
  },
  nearEye: { child: 'Eyeblink002', ...NEAR_EYE },
  farEye: { child: 'Eyebkink001', ...FAR_EYE },
} satisfies Figure;
