import { writeFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { Clip } from '../src/stage/clip.ts';
import { type Context, drawClip, pathOf } from '../src/stage/draw.ts';
import { type Matrix, multiply } from '../src/stage/matrix.ts';
import type { Drawing } from '../src/stage/symbol.ts';
import { loadImage, nodeStage } from './node-stage.ts';

const USAGE = `npm run preview -- NAME [frames or labels] [options]
  npm run preview -- Baby_normal               frame 0
  npm run preview -- Baby_normal 0 6 12 18     a contact sheet
  npm run preview -- Baby_normal 0-24/4        every fourth frame
  npm run preview -- pimba_floor_all_ all      one cell for each label
  --out FILE      where to write (preview.png)
  --on LEVEL      draws the symbol where that level or screen shows it
                  (Level1 --on Level1: the scene as the player sees it)
  --ticks N       lets each cell run N ticks first, so that blinks and breath have begun
  --scale N       pixels a point (2)
  --set A=B,...   state before it runs, for example BATHROBE=false,SHIRT=true`;

interface Options {
  name: string;
  frames: string[];
  out: string;
  on: string | undefined;
  ticks: number;
  scale: number;
  set: string;
}

function options(args: string[]): Options {
  const found: Options = {
    name: '',
    frames: [],
    out: 'preview.png',
    on: undefined,
    ticks: 0,
    scale: 2,
    set: '',
  };
  const words: string[] = [];
  for (let i = 0; i < args.length; i++) {
    const arg = args[i] as string;
    if (!arg.startsWith('--')) words.push(arg);
    else {
      const value = args[++i] ?? '';
      if (arg === '--out') found.out = value;
      else if (arg === '--on') found.on = value;
      else if (arg === '--ticks') found.ticks = Number(value);
      else if (arg === '--scale') found.scale = Number(value);
      else if (arg === '--set') found.set = value;
      else throw new Error(`${arg} is no option.\n${USAGE}`);
    }
  }
  [found.name = '', ...found.frames] = words;
  if (!found.name) throw new Error(USAGE);
  return found;
}

const range = (text: string): string[] => {
  const [, from, to, by] = text.match(/^(\d+)-(\d+)(?:\/(\d+))?$/) ?? [];
  if (from === undefined) return [text];
  const frames: string[] = [];
  for (let f = Number(from); f <= Number(to); f += Number(by ?? 1)) frames.push(String(f));
  return frames;
};

/** The box that a clip's pictures and drawings cover, in the coordinates of `m`. */
function extent(clip: Clip, m: Matrix, box: [number, number, number, number]): void {
  const { picture, drawing } = clip.timeline;
  if (picture || drawing) {
    const image = picture ? loadImage(picture) : undefined;
    const [l, t, r, b] = image ? [0, 0, image.width, image.height] : outlineBox(drawing);
    for (const [x, y] of [
      [l, t],
      [r, t],
      [l, b],
      [r, b],
    ] as const) {
      const [px, py] = [m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]];
      box[0] = Math.min(box[0], px);
      box[1] = Math.min(box[1], py);
      box[2] = Math.max(box[2], px);
      box[3] = Math.max(box[3], py);
    }
    return;
  }
  clip.eachChild((child, track) => {
    if (track?.layer.mask) return;
    if (child.visible && child.alpha > 0) extent(child, multiply(m, child.matrix()), box);
  });
}

/** Node's canvas can measure a path; the page's cannot and need not. */
function outlineBox(drawing: Drawing | undefined): [number, number, number, number] {
  const boxes = (drawing?.outlines ?? []).map((outline) =>
    (pathOf(outline) as unknown as { getBounds(): [number, number, number, number] }).getBounds(),
  );
  const side = (i: number, pick: (...values: number[]) => number) =>
    pick(...boxes.map((box) => box[i] as number));
  return [side(0, Math.min), side(1, Math.min), side(2, Math.max), side(3, Math.max)];
}

async function main(): Promise<void> {
  const { name, frames, out, on, ticks, scale, set } = options(process.argv.slice(2));
  const { stage, complaints, picture } = nodeStage();
  if (set) {
    const { state } = await import('../src/controller/state.ts');
    for (const pair of set.split(',')) {
      const [key = '', value = ''] = pair.split('=');
      Object.assign(state, {
        [key]: /^(true|false|-?\d+)$/.test(value) ? JSON.parse(value) : value,
      });
    }
  }
  if (on) {
    const scene = stage.addScene(on);
    stage.step();
    const find = (clip: Clip): Clip | undefined => {
      let found: Clip | undefined = clip.symbol === name || clip.member === name ? clip : undefined;
      clip.eachChild((child) => {
        found ??= find(child);
      });
      return found;
    };
    const clip = find(scene);
    if (!clip) console.error(`${on} does not show ${name} on its first frame.`);
    else if (frames[0]) clip.goTo(/^\d+$/.test(frames[0]) ? Number(frames[0]) : frames[0]);
    for (let i = 0; i < Math.max(1, ticks); i++) stage.step();
    writeFileSync(out, await picture(scale).encode('png'));
  } else {
    const probe = stage.build(name);
    if (!probe) throw new Error(`There is no symbol or picture "${name}".`);
    const wanted = frames[0] === 'all' ? [...probe.timeline.labels.keys()] : frames.flatMap(range);
    if (wanted.length === 0) wanted.push('0');
    const cells = wanted.map((target) => {
      const clip = stage.addScene(name);
      clip.mode = 'free';
      stage.step();
      clip.goTo(/^\d+$/.test(target) ? Number(target) : target);
      for (let i = 0; i < ticks; i++) stage.step();
      const box: [number, number, number, number] = [1e9, 1e9, -1e9, -1e9];
      extent(clip, [1, 0, 0, 1, 0, 0], box);
      stage.removeScene(clip);
      return { target, clip, box };
    });
    const left = Math.floor(Math.min(...cells.map(({ box }) => box[0]))) - 4;
    const top = Math.floor(Math.min(...cells.map(({ box }) => box[1]))) - 4;
    const width = Math.min(1000, Math.max(20, ...cells.map(({ box }) => box[2] - left + 4)));
    const height = Math.min(1000, Math.max(20, ...cells.map(({ box }) => box[3] - top + 4)));
    const columns = Math.min(cells.length, Math.ceil(Math.sqrt((cells.length * height) / width)));
    const rows = Math.ceil(cells.length / columns);
    const fit = Math.min(scale, 2400 / (columns * width), 2400 / (rows * height));
    const canvas = createCanvas(columns * width * fit, rows * height * fit);
    const pen = canvas.getContext('2d');
    pen.fillStyle = '#F3EEE2';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    stage.pictures.view = canvas;
    cells.forEach(({ target, clip }, i) => {
      const x = (i % columns) * width;
      const y = Math.floor(i / columns) * height;
      drawClip(
        pen as unknown as Context,
        clip,
        [fit, 0, 0, fit, (x - left) * fit, (y - top) * fit],
        1,
      );
      pen.setTransform(1, 0, 0, 1, 0, 0);
      pen.globalAlpha = 1;
      pen.strokeStyle = '#D8CFBD';
      pen.strokeRect(x * fit, y * fit, width * fit, height * fit);
      if (cells.length > 1 && GlobalFonts.families.length > 0) {
        pen.fillStyle = '#8A7F6A';
        pen.font = '14px sans-serif';
        pen.fillText(target, x * fit + 6, y * fit + 18);
      }
    });
    writeFileSync(out, await canvas.encode('png'));
    console.log(
      `${out}: ${name}, ${probe.length} frames; left ${left}, top ${top}, ${fit.toFixed(2)} x`,
    );
  }
  for (const complaint of new Set(complaints)) console.error(complaint);
}

await main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
