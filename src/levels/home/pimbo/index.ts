import type { SymbolList } from '../../../library/library.ts';
import { wearsCamera } from './camera.ts';
import { cheers } from './cheer.ts';
import { claps } from './clap.ts';
import { combing } from './combing.ts';
import { containers } from './containers.ts';
import { costume } from './costume.ts';
import { entrance } from './entrance.ts';
import { gestures } from './gestures.ts';
import { jump } from './jump.ts';
import { kisses } from './kiss.ts';
import { homeMoods } from './moods.ts';
import { talks } from './talks.ts';

/** Pimbo at home: what she does by the bathroom, at the table and on the floor. */
export const pimboAtHome: SymbolList = [
  containers,
  costume,
  entrance,
  homeMoods,
  kisses,
  claps,
  wearsCamera,
  gestures,
  combing,
  cheers,
  jump,
  talks,
];
