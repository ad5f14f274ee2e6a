// Words as a path, so that no picture depends on the fonts of the machine that renders it.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Glyph } from 'opentype.js';

interface Lettering {
  bold?: boolean;
  /** Radius of the circle that the words stand on: positive bends them up like a rainbow, negative down like a smile. */
  arc?: number;
}

/** The hand in which all words of the game are lettered. */
export function openFont(bold: boolean) {
  const file = readFileSync(
    createRequire(import.meta.url).resolve(
      `@fontsource/comic-relief/files/comic-relief-latin-${bold ? 700 : 400}-normal.woff`,
    ),
  );
  return opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
}

const round = (value: number) => String(Math.round(value * 100) / 100);

/**
 * The words in one line, its middle at 0,0. Up and down, the middle is that of a capital letter, so
 * that words with and without descenders stand on one line.
 */
export function wordPath(words: string, size: number, { bold = false, arc }: Lettering = {}) {
  const font = openFont(bold);
  const scale = size / font.unitsPerEm;
  const glyphs = font.stringToGlyphs(words);
  const kerning = (i: number) =>
    i ? font.getKerningValue(glyphs[i - 1] as Glyph, glyphs[i] as Glyph) : 0;
  const width = glyphs.reduce((sum, glyph, i) => sum + glyph.advanceWidth + kerning(i), 0) * scale;
  const baseline = (font.charToGlyph('H').getBoundingBox().y2 * scale) / 2;

  let pen = -width / 2;
  let d = '';
  glyphs.forEach((glyph, i) => {
    pen += kerning(i) * scale;
    const middle = pen + (glyph.advanceWidth * scale) / 2;
    const place = (x: number, y: number) => {
      if (!arc) return `${round(x)} ${round(y)}`;
      // Each letter keeps its shape and turns as a whole about the middle of the circle.
      const angle = middle / arc;
      const [dx, dy] = [x - middle, y - arc];
      return `${round(dx * Math.cos(angle) - dy * Math.sin(angle))} ${round(
        dx * Math.sin(angle) + dy * Math.cos(angle) + arc,
      )}`;
    };
    for (const step of glyph.getPath(pen, baseline, size).commands) {
      d += step.type;
      if ('x1' in step) d += `${place(step.x1, step.y1)} `;
      if ('x2' in step) d += `${place(step.x2, step.y2)} `;
      if ('x' in step) d += place(step.x, step.y);
    }
    pen += glyph.advanceWidth * scale;
  });
  return { d, width };
}
