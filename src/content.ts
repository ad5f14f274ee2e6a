import { captions } from './captions/index.ts';
import { farmer } from './characters/farmer/index.ts';
import { kirro } from './characters/kirro/index.ts';
import { pimbo } from './characters/pimbo/index.ts';
import { atBothTables } from './levels/crafts/shared/index.ts';
import { levels } from './levels/index.ts';
import { shared } from './levels/shared/index.ts';
import { alike } from './library/alike.ts';
import { Library } from './library/library.ts';
import { places } from './library/places.ts';
import { props } from './library/props.ts';
import { wrappers } from './library/wrappers/index.ts';
import { screens } from './screens/index.ts';

/** Everything that can stand on the stage. */
export const content = new Library(
  [
    { folder: 'library', symbols: [wrappers, props] },
    { folder: 'characters/pimbo', symbols: pimbo },
    { folder: 'characters/kirro', symbols: kirro },
    { folder: 'characters/farmer', symbols: farmer },
    { folder: 'captions', symbols: captions },
    { folder: 'screens', symbols: screens },
    { folder: 'levels/shared', symbols: shared },
    { folder: 'levels/crafts/shared', symbols: atBothTables },
    ...levels,
  ],
  places,
  alike,
);
