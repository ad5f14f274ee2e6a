import type { Drawing, Layer, Pose } from '../stage/symbol.ts';
import table from './glyphs.json' with { type: 'json' };

interface Glyph {
  advance: number;
  /** Left, top, right and bottom of the ink, from the pen's place on the baseline. */
  box: number[];
  /** In steps from point to point, so it stands wherever the path has been moved to before. */
  path: string;
}

const glyphs: Readonly<Record<string, Glyph>> = table;

/** Height of a small letter in the table. */
const X_HEIGHT = 500;

export interface Lettering extends Pose {
  /** Height of a small letter. */
  size: number;
  /** From one baseline to the next. */
  pitch?: number;
  /** Stretches the lines to this width, but for the last, by the gaps between their words. */
  width?: number;
  fill?: string;
}

/** Lines of words as one outline with its middle at 0, 0. */
function set(lines: readonly string[], pitch: number, width: number | undefined): string {
  const rows = lines.map((line) => [...line].flatMap((letter) => glyphs[letter] ?? []));
  const top = Math.min(...(rows[0] ?? []).map(({ box }) => box[1] as number));
  const bottom = Math.max(...(rows.at(-1) ?? []).map(({ box }) => box[3] as number));
  const baseline = -(top + bottom + pitch * (rows.length - 1)) / 2;
  let path = '';
  rows.forEach((row, i) => {
    const left = row[0]?.box[0] ?? 0;
    const right =
      row.reduce((sum, { advance }) => sum + advance, 0) -
      (row.at(-1)?.advance ?? 0) +
      (row.at(-1)?.box[2] ?? 0);
    let pen = width === undefined ? -(left + right) / 2 : -width / 2 - left;
    const gaps = row.filter(({ path }) => !path).length;
    const more = width === undefined || i === rows.length - 1 ? 0 : (width - right + left) / gaps;
    for (const glyph of row) {
      if (glyph.path)
        path += `M${Math.round(pen)} ${Math.round(baseline + i * pitch)}${glyph.path}`;
      pen += glyph.advance + (glyph.path ? 0 : more);
    }
  });
  return path;
}

/** Words as a layer; ` / ` begins a new line. They are set when they are first drawn. */
export function lettering(
  words: string,
  { size, pitch = 0, width, fill = '#000000', ...pose }: Lettering,
): Layer {
  const scale = size / X_HEIGHT;
  const outline = {
    get path() {
      return set(words.split(' / '), pitch / scale, width && width / scale);
    },
    fill,
  };
  return { child: { outlines: [outline] } satisfies Drawing, scale, ...pose };
}
