import { FOREST } from '../../controller/level-numbers.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Layer, SymbolData } from '../../stage/symbol.ts';

/** Which walks have left their finds in the basket. */
interface Walks {
  forest: boolean;
  farm: boolean;
}

/** On her arm she carries what belongs to the walks that they chose, from their first step on. */
const chosen = (): Walks => ({ forest: state.FOREST_PLAYED, farm: state.FARM_PLAYED });
const finished = (): Walks => ({ forest: state.FOREST_PLAYED2, farm: state.FARM_PLAYED2 });

/** In the forest's own basket the player lays cone, leaves, plums and seeds one by one. */
const CONTENTS: Layer[] = [
  { child: 'd2', at: [-23.1, -23.8], scale: 0.2 },
  { child: 'Symbol63copy5', name: 'sunflower', at: [0.9, -18] },
  { child: 'Symbol61copy5', name: 'iris', at: [17.1, -5.8] },
  { child: 'Symbol70copy4', name: 'pine', at: [-4.6, -3.1] },
  { child: 'Symbol66copy7', name: 'plums', at: [-0.5, -7.6] },
  { child: 'Symbol62copy7', name: 'lotus', at: [3.7, -1.7], pivot: [2.8, 2.5] },
  { child: 'Symbol64copy5', name: 'tulip', at: [-11.6, -9.5] },
  { child: 'Symbol65copy5', name: 'daffodil', at: [-15.4, -10.6] },
  { child: 'mapplelivesinbasketcopy8', name: 'leaves', at: [11.4, -4.9] },
  { child: 'mapleseed_001copy7', name: 'seeds', at: [10.1, 0.2], scale: 0.715, turn: 24.5 },
  { child: 'd1', at: [-28.6, -23.7], scale: 0.3 },
];

function fill(basket: Clip, { forest, farm }: Walks, hasLeaves: boolean): void {
  const there = [
    ...(farm ? ['iris', 'sunflower', 'tulip', 'daffodil'] : []),
    ...(forest ? ['plums'] : []),
    ...(hasLeaves ? ['leaves'] : []),
  ];
  for (const { name = '' } of CONTENTS) {
    const content = basket.seek(name);
    if (content) content.visible = there.includes(name);
  }
}

/** A basket looks once, when it is first shown, what lies in it. */
const basket = (pack: (basket: Clip) => void): SymbolData => ({
  graphic: true,
  layers: CONTENTS,
  scripts: {
    0: (clip) => {
      clip.stop();
      clip.whole = true;
      pack(clip);
    },
  },
});

const carried = basket((clip) => {
  // In the forest the choice has been made, but nothing gathered yet.
  const walks = state.currentLevel === FOREST ? finished() : chosen();
  fill(clip, walks, walks.forest);
});

/** Flowers and plums leave no room for the leaves. */
const setDown = basket((clip) => {
  const walks = finished();
  fill(clip, walks, walks.forest && !walks.farm);
});

export const baskets: Symbols = {
  kirelbasketemptycopyhhhh: carried,
  kirelbasketemptycopy3: setDown,
  kirelbasketemptydall: setDown,
};
