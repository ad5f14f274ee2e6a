import { wrapAll } from '../wrap.ts';

/** What the farmer is put together from; each piece hangs from its top left corner, the fist from its wrist. */
export const farmerWrappers = {
  ...wrapAll({
    FARMARHEAD: ['_464a', 0.25, 0, 0],
    FARMARHAND: ['_469a', 0.25, 0, 0],
    FARMARHAND_01: ['_470a', 0.25, 0, -4.7],
    newfig: ['_487a', [0.316, 0.277], -9.8, -4.6],
    farmarbodycopyfgfgffg: ['_480a', 0.25, 0, 0],
    farmarthicopyfdfdfdf: ['_483a', 0.25, 0, 0],
    farmarthicopyfdfdfd: ['_484a', 0.25, 0, 0],
    faRMARFOOTcopyffddfdfd: ['_482a', 0.25, 0, 0],
    faRMARFOOTcopydffdfdf: ['_481a', 0.25, 0, 0],
  }),
  ...wrapAll(
    {
      Tween40: ['_468a', 0.263, -31.6, -70.1],
    },
    { clip: true },
  ),
};
