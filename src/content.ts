import { captions } from './captions/index.ts';
import { kirro } from './characters/kirro/index.ts';
import { pimbo } from './characters/pimbo/index.ts';
import { board } from './levels/board/index.ts';
import { home } from './levels/home/index.ts';
import { kirroAtHome } from './levels/home/kirro/index.ts';
import { pimboAtHome } from './levels/home/pimbo/index.ts';
import { shared } from './levels/shared/index.ts';
import { alike } from './library/alike.ts';
import { later } from './library/later.ts';
import { Library } from './library/library.ts';
import { places } from './library/places.ts';
import { props } from './library/props.ts';
import { wrappers } from './library/wrappers/index.ts';
import { screens } from './screens/index.ts';

/** Everything that can stand on the stage. A new folder of symbols is one more row here. */
export const content = new Library(
  [
    { owner: 'library/wrappers', symbols: wrappers },
    { owner: 'library/props', symbols: props },
    { owner: 'characters/pimbo', symbols: pimbo },
    { owner: 'characters/kirro', symbols: kirro },
    { owner: 'captions', symbols: captions },
    { owner: 'screens', symbols: screens },
    { owner: 'levels/shared', symbols: shared },
    { owner: 'levels/home', symbols: home },
    { owner: 'levels/home/kirro', symbols: kirroAtHome },
    { owner: 'levels/home/pimbo', symbols: pimboAtHome },
    { owner: 'levels/board', symbols: board },
  ],
  places,
  { alike, later },
);
