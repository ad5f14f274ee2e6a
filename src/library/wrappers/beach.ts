import { wrapAll } from '../wrap.ts';

/** The beach. */
export const beachWrappers = {
  ...wrapAll({
    // Sky, trees and evening light.
    treebackground: ['_383a', 0.5, 0, 0.1],
    treebackgroundnight: ['_385a', 0.5, -0.1, 3.5],
    sunset: ['_387a', 0.5, 1.1, -39.9],
    sunset11: ['Bitmap1', [1.058, 1], -470.9, -107],
    glowflash: ['_388a', 0.38, -312.9, -281.6],
    beachblureimage: ['Bit790map39', 1, -400, -240],

    // Waves.
    fgffgfgfg: ['Bitmap31', 0.5, -132.5, -118.7],
    ytytytyt: ['_381a', 0.5, -418.7, -171.3],
    gfgfgfgf: ['_380a', 0.5, -448.4, -220.3],
    gfgfg: ['_379a', 0.564, -52.8, -7.1], // foam
    Symbol68: ['Bitmap76', 1, -65, -15.5], // foam
    Symbol103: ['Bitmap6copy3', 1, -186.5, -235], // water before the children's legs

    // Stones and pebbles.
    stone: ['durggsss', [0.523, 0.522], -143, -31],
    stone_new: ['Bitmap77', 1, 0, 0],
    stonedeep: ['Bitmap78', 1, 0, 0],
    stonepimbo: ['Bitmap90', 1, -143.5, -30.9],
    stonekirro: ['Bitmap92', 0.5, 209, 50.1],
    stonecopy: ['Bitmap89', 1, -143.5, -30.9],
    stone_zw: ['_310a', 0.25, -19.1, -11.4],
    Symbol55: ['hfwesf', 0.2, -14.1, -13.3],

    // Turtle, snail and starfish.
    turtlebody: ['_338a', 0.25, -45.3, -27.2],
    tneck: ['_344a', 0.25, -17.8, -11.5],
    mc_Turtlefrontleg_1_2: ['_369a', 0.25, -14.7, -22.4],
    mc_turtle_ackleg1: ['_367a', 0.25, -33.6, -17.2],
    snallbody: ['_346a', 0.25, -9.4, -26.7],
    STARFISHCOME: ['_292a', 0.25, 42.1, 14.4], // wash of water
    s12: ['_290a', 0.25, -0.1, 0],
    s13: ['_291a', 0.25, 0.1, 0],
  }),
  ...wrapAll(
    {
      SKY: ['_382a', 0.5, -422.2, -172.9, { frames: 2, on: 0 }],
      starfishcopy: ['_288a', 0.25, -8.7, -4.3, { frames: 2 }],
      starfishcopy2: ['_289a', 0.25, -8.5, -4.4, { frames: 2 }],

      // The boat, and its near side before the children.
      'Tween28 Tween30 Tween31': ['_378a', 0.25],
      'Tween17 Tween24 Tween25': ['_377a', 0.25],
    },
    { clip: true },
  ),
};
