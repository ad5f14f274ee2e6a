/*
 * Collects the symbol tables of the screens into one list, each kept as a separate table; a new
 * screen needs both its import and its entry.
 */
import type { SymbolList } from '../library/library.ts';
import { levelInstruction } from './level-instruction.ts';
import { levelUp } from './level-up.ts';
import { linkBarSymbols } from './link-bar.ts';
import { menuScreens } from './menu-screens.ts';
import { root } from './root.ts';
import { welcome } from './welcome.ts';
import { win } from './win.ts';

export const screens: SymbolList = [
  root,
  welcome,
  menuScreens,
  win,
  levelInstruction,
  levelUp,
  linkBarSymbols,
];
