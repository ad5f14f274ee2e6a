import { addLevel } from '../story.ts';
import { board } from './board.ts';
import { home } from './home.ts';

addLevel(1, home);
addLevel(10, board);
