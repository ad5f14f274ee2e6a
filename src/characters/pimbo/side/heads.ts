import { BEACH, FARM, FARM_CRAFT, FOREST_CRAFT, LAKE } from '../../../controller/level-numbers.ts';
import { isCurrent } from '../../../controller/moment.ts';
import { state } from '../../../controller/state.ts';
import type { Symbols } from '../../../library/library.ts';
import type { PictureId } from '../../../library/places.ts';
import type { SymbolData } from '../../../stage/symbol.ts';
import { picture } from '../../pose-sheet.ts';

/** Heads without eyes and mouth: each clip lays its own over them. */

const RIGHT_OUT = 'pmbl_head001';
/** The same head for figures that are shown mirrored: bow and parting stay on her same side. */
const MIRRORED = 'pmbl_head0002';

/** A head that looks once, when it is first shown, which way round its figure stands. */
const choosing = (first: PictureId, second: PictureId, isSecond: () => boolean): SymbolData => ({
  layers: [picture(first, 0), picture(second, 1)],
  scripts: {
    0: (head) => {
      head.stop();
      if (isSecond()) head.goTo(1);
    },
  },
});

/** Containers in which she stands as drawn, by level. The others mirror her. */
const AS_DRAWN: Readonly<Record<number, readonly string[]>> = {
  [FARM]: ['pimbo5'],
  [LAKE]: ['pimbo3'],
  [BEACH]: ['pimbo1', 'pimbo3', 'pimbo7'],
};

export const heads: Symbols = {
  baby_face_newcopygfgfgfgfg: choosing(
    MIRRORED,
    RIGHT_OUT,
    () => AS_DRAWN[state.currentLevel]?.some(isCurrent) ?? false,
  ),
  baby_face_newcopydfdfdfdf: choosing(RIGHT_OUT, MIRRORED, () =>
    [FOREST_CRAFT, FARM_CRAFT, BEACH].includes(state.currentLevel),
  ),
  baby_face_newcopyfdfdfdghhjh: choosing(RIGHT_OUT, MIRRORED, () => false),
  // For figures that always stand the same way round.
  baby_face_newcopydsdsdsds: { graphic: true, layers: [picture(RIGHT_OUT)] },
  baby_face_newcopyghghghg: { graphic: true, layers: [picture(MIRRORED)] },
};
