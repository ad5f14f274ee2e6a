/*
 * Importing this module is enough to register two shared cues and the story's levels 1 and 10.
 */
import { showLevelup } from '../level-up.ts';
import { pimboRandomWaitExp } from '../shared-cues.ts';
import { addCues, addLevel } from '../story.ts';
import { board } from './board.ts';
import { home } from './home.ts';

addCues({ showLevelup: [showLevelup], pimboRandomWaitExp: [pimboRandomWaitExp] });
addLevel(1, home);
addLevel(10, board);
