import type { Layer } from '../stage/symbol.ts';
import table from './glyphs.json' with { type: 'json' };

interface Glyph {
  /** From the pen's place to that of the next letter. */
  advance: number;
  /** The ink, from the pen's place on the baseline. */
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** In steps from point to point, so it stands wherever the path has been moved to before. */
  path: string;
}

/** The font's own gap between words is wide for a bubble: lines would come close to its rim. */
const GAP = 310;
const glyphs: Readonly<Record<string, Glyph>> = {
  ...table,
  ' ': { ...table[' '], advance: GAP },
};

/** Narrower gaps run the words together. */
const NARROWEST_GAP = 0.6 * GAP;

/** Height of a small letter in the table. */
const X_HEIGHT = 500;

interface Lettering {
  /** Height of a small letter. */
  size: number;
  /** From one baseline to the next. */
  pitch?: number;
  /** Stretches the lines to this width, but for the last, by the gaps between their words. */
  width?: number;
  fill?: string;
  /** Makes the strokes thicker by so much. */
  weight?: number;
}

/** A letter that there is no glyph for is left out. */
function glyphsOf(line: string): Glyph[] {
  const lacking = [...new Set(line)].filter((letter) => !glyphs[letter]).join('');
  if (lacking)
    console.error(
      `art/tool/glyphs.ts lacks "${lacking}" for "${line}": add it there, and run npm run glyphs`,
    );
  return [...line].flatMap((letter) => glyphs[letter] ?? []);
}

/** The line's ink: where it begins and ends, if the pen starts at 0. */
function extent(line: readonly Glyph[]): readonly [left: number, right: number] {
  let pen = 0;
  let right = 0;
  for (const glyph of line) {
    right = pen + glyph.right;
    pen += glyph.advance;
  }
  return [line[0]?.left ?? 0, right];
}

/** All lines as one outline, with the middle of their ink at 0, 0. */
function outline(words: string, pitch: number, width?: number): string {
  const texts = words.split(' / ');
  const lines = texts.map(glyphsOf);
  const top = Math.min(...(lines[0] ?? []).map((glyph) => glyph.top));
  const bottom = Math.max(...(lines.at(-1) ?? []).map((glyph) => glyph.bottom));
  let baseline = -(top + bottom + pitch * (lines.length - 1)) / 2;
  let path = '';
  // The last line of a paragraph keeps the gaps of the line above.
  let stretch = 0;
  for (const [i, line] of lines.entries()) {
    const [left, right] = extent(line);
    let pen = -(width ?? left + right) / 2;
    if (width !== undefined) {
      pen -= left;
      const gaps = line.filter((glyph) => !glyph.path).length;
      const fills = (width - right + left) / gaps;
      stretch = line === lines.at(-1) ? Math.min(stretch, fills) : fills;
      if (GAP + fills < NARROWEST_GAP)
        console.error(
          `"${texts[i]}" runs its words together: break the line sooner, or shorten it`,
        );
    }
    for (const glyph of line) {
      if (glyph.path) path += `M${Math.round(pen)} ${Math.round(baseline)}${glyph.path}`;
      else pen += stretch;
      pen += glyph.advance;
    }
    baseline += pitch;
  }
  return path;
}

/** Words as a layer, set when they are first drawn. ` / ` begins a new line. */
export function lettering(
  words: string,
  { size, pitch = 0, width, fill = '#000000', weight }: Lettering,
): Pick<Layer, 'child' | 'scale'> {
  const scale = size / X_HEIGHT;
  const drawing = {
    fill,
    ...(weight && { stroke: fill, width: weight / scale }),
    get path() {
      return outline(words, pitch / scale, width && width / scale);
    },
  };
  return { child: { outlines: [drawing] }, scale };
}
