import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { openFont } from './letters.ts';

// Writes the letters from which the game sets its captions, so that it needs no font:
// `npm run glyphs`.

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789!?.,’“” ';
/** Fine enough for the largest caption on the sharpest phone. */
const X_HEIGHT = 500;

const font = openFont(true);
const size = (font.unitsPerEm * X_HEIGHT) / font.charToGlyph('x').getBoundingBox().y2;

function outline(letter: string) {
  const glyph = font.charToGlyph(letter);
  // All letters that a font lacks are the same empty box.
  if (!glyph.index)
    throw new Error(`No "${letter}" in the font file that letters.ts opens. Others lie beside it.`);
  let d = '';
  let [x0, y0] = [0, 0];
  // Steps from point to point, so that a letter stands wherever the path has been moved to before.
  const step = (x: number, y: number) => `${x - x0} ${y - y0}`.replace(' -', '-');
  for (const command of glyph.getPath(0, 0, size).commands) {
    // A filled shape closes by itself.
    if (command.type === 'Z') continue;
    const [x, y] = [Math.round(command.x), Math.round(command.y)];
    if (command.type === 'M') d += `m${step(x, y)}`;
    else if (command.type === 'Q') {
      d += `q${step(Math.round(command.x1), Math.round(command.y1))} ${step(x, y)}`;
    } else if (x !== x0 || y !== y0) d += `l${step(x, y)}`;
    [x0, y0] = [x, y];
  }
  const units = (value: number) => Math.round((value * size) / font.unitsPerEm);
  const { x1, y1, x2, y2 } = glyph.getBoundingBox();
  return {
    advance: units(glyph.advanceWidth),
    left: units(x1),
    top: units(-y2),
    right: units(x2),
    bottom: units(-y1),
    path: d.replaceAll(' -', '-'),
  };
}

const glyphs = Object.fromEntries([...LETTERS].map((letter) => [letter, outline(letter)]));
const file = join(import.meta.dirname, '../../src/captions/glyphs.json');
writeFileSync(file, `${JSON.stringify(glyphs, null, 2)}\n`);
