import { wrapAll } from '../wrap.ts';

/** The farm. */
export const farmWrappers = {
  ...wrapAll({
    // Butterflies: pupa, wing and egg.
    pupas_part01: ['Bitmap32', 0.25],
    pupas_part02: ['_491a', 0.252],
    pupas_part03: ['_494a', 0.063],
    pupas_part04: ['_492a', 0.25],
    pub: ['_493a', 0.25],
    bwing_01: ['_421a', 0.25, -16.5, 0],
    butterflyege: ['_495a', 0.249, -13.9, 0],
    bt: ['_495a', 0.25, -13.8, -16.1],

    // The bee.
    fxdgdf: ['_409a', 0.25, -14.2, -11.5],
    fireflywings: ['_410a', 0.25, -20.8, -51.3],

    // Sugarcane, whole, peeled and cut, and the leaf over its box.
    CornTreegg: ['_486a', 0.5, -17.3, -234.3],
    CornTreeLeavesj: ['_446a', 0.5, -66.9, -53.4],
    sugarcan01: ['_444a', 0.25],
    sugarcanskin: ['_445a', 0.25],
    sugarcanpiss: ['_488a', 0.25, 0, 0],
    sugarcanpiss_1: ['dfgfghhr', 0.2, 0, 0],
    sugarcanpart1: ['_443a', 0.214, 34.9, 1.2, { turn: 107.3 }],
    sugarcancut: ['_485a', [0.56, 0.337], -2.1, 2.5, { skew: [-34, -33.9] }],
    cherrytreeleaves2: ['_461a', [0.173, 0.36], -25.1, 13.9, { skew: [-55.4, -70.3] }],
  }),
  ...wrapAll(
    {
      Tween29: ['_443a', 0.25, -26.7, -13.5],
    },
    { clip: true },
  ),
};
