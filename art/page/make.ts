import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { wordPath } from '../tool/letters.ts';
import { numbersIn } from '../tool/matrix.ts';
import { render } from '../tool/render.ts';
import { type Frame, readSheet, showOnly } from '../tool/sheet.ts';

// Makes the page's own pictures from the SVG files beside this one: `npm run art:page`.
// <figure sheet="..." look="..."> stands for a figure of a model sheet, in the sheet's coordinates;
// pictures="..." names single pictures of the sheet instead.

const ART = join(import.meta.dirname, '..');
const PAGE = join(ART, '..', 'www');

const attribute = (tag: string, name: string) =>
  tag.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1] ?? '';

/** The figure as a picture within the picture, so that both keep their own styles. */
function figure(tag: string): string {
  const sheet = readSheet(join(ART, `${attribute(tag, 'sheet')}.svg`));
  const look = sheet.looks[attribute(tag, 'look')] ?? attribute(tag, 'pictures').split(' ');
  const [x, y, width, height] = sheet.frame;
  const size = `x="${x}" y="${y}" width="${width}" height="${height}"`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    viewBox="${sheet.frame.join(' ')}" width="${width}" height="${height}"
    >${showOnly(sheet.art, (id) => look.includes(id))}</svg>`;
  const data = Buffer.from(svg).toString('base64');
  return `<image ${size} transform="${attribute(tag, 'transform')}" href="data:image/svg+xml;base64,${data}"/>`;
}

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
  const full = art
    .replace(/<figure\b[^>]*\/>/g, figure)
    .replace(/<words\b([^>]*)>([^<]*)<\/words>/g, words);
  for (const file of attribute(root, 'data-files').split(' ')) {
    const [target = '', width = ''] = file.split(':');
    const height = Math.round((Number(width) * frame[3]) / frame[2]);
    const image = sharp(render(full, frame, Number(width), height).asPng());
    const packed = target.endsWith('.jpg')
      ? image.jpeg({ quality: 82, mozjpeg: true })
      : image.png({ palette: true, quality: 92, effort: 9 });
    const { size } = await packed.toFile(join(PAGE, target));
    console.log(`${target} ${width} x ${height}, ${Math.round(size / 1000)} kB`);
  }
}
