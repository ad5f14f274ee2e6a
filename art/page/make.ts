import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { withLoans } from '../tool/borrow.ts';
import { wordPath } from '../tool/letters.ts';
import { numbersIn } from '../tool/matrix.ts';
import { drawingOf } from '../tool/render.ts';
import type { Frame } from '../tool/sheet.ts';
import { shelf } from '../tool/source.ts';

// Makes the page's own pictures from the SVG files beside this one: `npm run art:page`.
// They borrow the children and the title from the model sheets, as any sheet does.

const ART = join(import.meta.dirname, '..');
const PAGE = join(ART, '..', 'www');

const attribute = (tag: string, name: string) =>
  tag.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1] ?? '';

/** <words size="..." arc="..." ...>text</words>: bold lettering about its own middle. */
function words(_: string, attributes: string, text: string): string {
  const arc = Number(attribute(attributes, 'arc'));
  const size = Number(attribute(attributes, 'size'));
  return `<path ${attributes} d="${wordPath(text, size, { bold: true, arc }).d}"/>`;
}

for (const name of readdirSync(import.meta.dirname).filter((file) => file.endsWith('.svg'))) {
  const text = readFileSync(join(import.meta.dirname, name), 'utf8');
  const [, root = '', art = ''] = text.match(/(<svg\b[^>]*>)([\s\S]*)<\/svg>/) ?? [];
  const frame = numbersIn(attribute(root, 'viewBox')) as Frame;
  const full = withLoans(art.replace(/<words\b([^>]*)>([^<]*)<\/words>/g, words), shelf(ART));
  for (const file of attribute(root, 'data-files').split(' ')) {
    const [target = '', width = ''] = file.split(':');
    const height = Math.round((Number(width) * frame[3]) / frame[2]);
    const image = sharp(drawingOf(full, frame, Number(width), height));
    const packed = target.endsWith('.jpg')
      ? image.jpeg({ quality: 82, mozjpeg: true })
      : image.png({ palette: true, quality: 92, effort: 9 });
    const { size } = await packed.toFile(join(PAGE, target));
    console.log(`${target} ${width} x ${height}, ${Math.round(size / 1000)} kB`);
  }
}
