import { mirrored, wrapAll } from '../wrap.ts';

/** The lake. */
export const lakeWrappers = wrapAll({
  // Water and what floats on it.
  er212: ['_549a', [0.293, 0.489], -97.5, -82.6, { turn: -3.5 }], // foam
  blur12: ['Bitmap49', 0.25, -12.3, -88.3], // spray
  mc_wave: ['Bitmap58', 0.25, -30.2, -11],
  Symbol39: ['_561a', 0.25, -25.4, -43.1], // lotus
  Symbol78: ['Bitmap94', 1, -424, -256], // water under Pimbo's hands
  BOTBASE: ['_378a', 0.25],
  BOTCOVER: ['_377a', 0.25],
  buisketdi: ['_571a', 0.5, -5.4, -5.4],

  // The frog: sitting, leaping, and its grasshopper.
  FROGBODY: ['_562a', 0.25, 0, 0.1],
  FROGL1: ['_563a', 0.25, 0.1, 0],
  FROGL2: ['_564a', 0.25, -0.1, 0],
  FROGTUNG: ['Bitmap88', 0.67, -18.7, 0],
  flegup: ['_567a', 0.25, -13, -9.9],
  flegdown: ['_568a', 0.25, -13.1, -8.9],
  fhead: ['Bitmap56', 0.23, -16.9, -15.6],
  fbodycopy: ['Bitmap87', 0.67, -10.8, -13],
  fhand: ['_566a', 0.25, -5.6, -10.2],
  fhand2: ['_570a', 0.25, -5.3, -7.8],
  fleg: ['_569a', 0.25, -8.6, -5.8],
  bnfbody: ['_565a', 0.25, -13.3, -12.4],
  grasshopper: ['_547a', 0.25, -36.6, -17.1],

  // Fish.
  fis_01: ['_548a', 0.349, 34.1, -17.8, mirrored],
  fisheating: ['fff___002', 0.372, 16.9, -3.9, { skew: [30.9, -149.1] }],

  // The heron, standing and diving.
  hir_head: ['_554a', 0.5, -68.7, -39.3],
  hir_wing_01: ['_556a', 0.25, -83.4, -85],
  hir_body_: ['_555a', 0.25, -89, -142.3],
  her_leg_00: ['_557a', 0.25, -46.5, -111.1],
  bluebirdbody: ['_551a', 0.25, 0.2, 0.2],
  bluebirdleg: ['Bitmap55', 0.25, -0.1, 0.2],
  wing01: ['_552a', 0.25, 0.7, 1.2],
});
