import { outfit } from './characters/pimbo/outfit.ts';
import { standing } from './characters/pimbo/standing.ts';
import { shared } from './levels/shared/index.ts';
import { Library } from './library/library.ts';
import { places } from './library/places.ts';
import { pimboWrappers } from './library/wrappers/pimbo.ts';
import { screens } from './screens/index.ts';

/** Everything that can stand on the stage. A new folder of symbols is one more row here. */
export const content = new Library(
  [
    { owner: 'library/wrappers', symbols: pimboWrappers },
    { owner: 'characters/pimbo', symbols: { ...outfit, ...standing } },
    { owner: 'screens', symbols: screens },
    { owner: 'levels/shared', symbols: shared },
  ],
  places,
);
