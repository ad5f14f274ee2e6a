import { home } from './home.ts';
import type { Rows } from './rows.ts';
import { screens } from './screens.ts';

/** All that the player knows of the game. A later chapter adds its rows here. */
export const walk: Rows = { ...screens, ...home };
