import type { SymbolList } from '../../../library/library.ts';
import { camera } from './camera.ts';
import { captions } from './captions.ts';
import { containers } from './containers.ts';
import { eating } from './eating.ts';
import { filmingClips } from './filming.ts';
import { lookingClips } from './looking.ts';
import { talks } from './talks.ts';

/** What Kirro does on the farm. */
export const kirroOnFarm: SymbolList = [
  containers,
  lookingClips,
  camera,
  filmingClips,
  talks,
  eating,
  captions,
];
