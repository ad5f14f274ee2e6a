import { state } from '../controller/state.ts';
import type { Symbols } from '../library/library.ts';
import type { Script, SymbolData } from '../stage/symbol.ts';
import { popper } from './popper.ts';
import { type Setting, sheet } from './sheet.ts';
import { names } from './words.ts';

type Name = keyof typeof names;

/** Dobj1 to Dobj12, as the things on the checklist are called. */
const LABELS = Object.fromEntries(
  Object.keys(names)
    .map(Number)
    .filter((frame) => frame !== 1)
    .map((frame) => [`Dobj${frame || 1}`, frame]),
);

const showChosen: Script = (clip) => {
  clip.stop();
  clip.goTo(state._objName);
};

/** All names in bubbles of one size; the two with the maple are longer. */
function nameSheet(
  bubble: Setting['bubble'],
  mapleSize: number,
  mirrored: readonly Name[] = [],
): SymbolData {
  const settings = Object.fromEntries(
    Object.entries(names).map(([frame, name]) => [
      frame,
      { size: name.startsWith('Maple') ? mapleSize : 17.1, bubble },
    ]),
  ) as Record<Name, Setting>;
  return {
    ...sheet({ frames: 13, words: names, settings, mirrored }),
    labels: LABELS,
    scripts: { 0: showChosen, 1: showChosen },
  };
}

/** The thing that has just been put on the checklist, named by Kirro and by Pimbo in turn. */
export const objectNames: Symbols = {
  text_pembo_okcopy: nameSheet([14.7, -9.7, 1.067, 1.108], 15),
  text_pembo_objname: nameSheet(
    [14.7, -9.7, 1.186, 1.231],
    16,
    Object.keys(names).map(Number) as Name[],
  ),
  pembo_text_asObjectname: popper({
    sheet: 'text_pembo_okcopy',
    name: 'bubble2',
    frames: 54,
    scale: 1.32,
  }),
  pembo_text_asObjectnamecopy: popper({
    sheet: 'text_pembo_objname',
    name: 'bubble2',
    frames: 57,
    repeats: true,
  }),
};
