import { corner } from '../places.ts';
import { mirrored, wrapAll } from '../wrap.ts';

/** What Pimbo's figure is put together from. */
export const pimboBody = {
  ...wrapAll({
    // At home, seen from the front.
    pimbo_dress_body_01: ['_114a', 0.25, -57.6, -42.5],
    pimbo_dress_body_02: ['_115a', 0.25, -48.8, -39.7],
    B_leg2copy: ['p8', 0.3, ...corner('p8')],
    'pimbo_dress_leg_02 pimbo_dress_leg_02_1': ['p7', 0.5, -31.8, -48.8],
    B_leg3_withshooe: ['p11', 0.3, ...corner('p11'), { label: 'shoes' }],
    camera_frientware: ['_136a', 0.25, -29.9, -54.1],
    BELT1: ['_72a', 0.25, -0.1, 0.1],
    bagbeltcopy: ['p12', 0.3, 0.2, -0.6],

    // Over the shirt, where the body wears them.
    camera_frient: ['_116a', 0.25, -31.9, -37.5],
    bagbelt: ['_112a', 0.25, 23.1, -24.2],

    // In the walking outfit, seen from the front: the whole figure below the head ...
    Symbol87: ['Bitmap102', 0.33, -86.4, -131.1], // with bag and basket
    Symbol88: ['Bitmap103', 0.33, -86.4, -131.1], // with binoculars too
    Symbol89: ['Bitmap107', 0.33, -76.5, -131.1], // with her arms
    Symbol90: ['Bitmap108', 0.33, -59.9, -131.1], // without
    Symbol91: ['Bitmap109', 0.33, -78.7, -131], // holding the photo
    Symbol92: ['Bitmap122', 0.33, -59.9, -131.1], // with the bag, without arms

    // ... and in pieces.
    'c_body_2nddress c_body_2nddress_1': ['_428a', 0.25, -37.9, -41.6, { label: 'shirt' }],
    c_body_2nddress_withcam: ['_199a', 0.25, -38, -41.8, { label: 'shirt' }],
    c_body_withbagdress: ['_173a', 0.5, -38.2, -41.9, { label: 'bag' }],
    'B_leg3_withshooecopy B_leg3_withshooe_1': ['_175a', 0.25, -7.4, -21.3, { label: 'shoes' }],

    // From the side.
    baby_face: ['_336a1', 0.223, 81.8, -71.7, mirrored],
    baby_face_newcopygffgfg: ['_336a1', 0.348, 128.6, -117.3, mirrored],
    barmcopy2: ['_212a', 0.29, ...corner('_212a')],
    'pimbaupperbody pimbaupperbodycopy': ['_371a', 0.25, -3.5, -0.8],
    legfull01copy: ['_449a', 0.5, -40.3, -62.4],
    legfull01copy2: ['_448a', [0.508, 0.499], -40.9, -62.2],
    'legfull01copy3jhgfghjjfgfg legfull01copy3jhfghfgf legfull01copy3hggffjg': ['_449a', 0.5],
    'legfull01copy3gfgfgfgg legfull01copy3gfgfgfg legfull01copy3fgfgfg': ['_448a', 0.5],

    // Held in her hands, and the heart that rises when she is happy.
    cam: ['_314a', 0.25, 0, -0.3],
    binocular: ['_180a', 0.25, -33.2, -7.5],
    Daffodils: ['_415a', 0.329, -33.5, -30.2],
    stick001: ['_370a', 0.25],
    Mc_Baloon11: ['_119a', 2.16, -47.4, -114.4, { turn: 27.3 }],
  }),
  ...wrapAll(
    {
      // At home, seen from the front.
      B_leg1copy: ['p6', 0.3, ...corner('p6'), { frames: 3 }],
      hand_1: ['_107a', 0.25, -12.8, -26.8, { frames: 5, on: 0 }],

      // In the walking outfit: head and bodies from the front ...
      Babyface1: ['_139a', 0.5, -129.9, -117.2, { frames: 8 }],
      Tween5: ['_140a', 0.465, -59.8, -132.6],
      Tween6: ['_142a', 0.465, -59.8, -132.6],

      // ... and from the side; the last one sits.
      'Tween14 Tween14_1 Tween14copy Tween14copy2': ['_207a', 0.345, 60.1, -126.5, mirrored],
      Tween45: ['_578a', 0.5, -61.7, -127.5], // with her bag
      Tween15: ['_303a', 0.59, 80, -126.3, mirrored],

      // What she holds: the lotus and a piece of sugarcane.
      Tween41: ['_543a', 0.387, 41.9, -73.2, mirrored],
      Tween42: ['_543a', 0.389, 41.6, -74, mirrored],
      'Tween26 Tween32 Tween33': ['_443a', 0.416, -45, -21.1, { turn: -1.7 }],
    },
    { clip: true },
  ),
};
