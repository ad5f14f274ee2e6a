import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { content } from '../src/content.ts';
import { state } from '../src/controller/state.ts';
import { type Box, join } from '../src/stage/box.ts';
import type { Context } from '../src/stage/canvas.ts';
import type { Clip } from '../src/stage/clip.ts';
import { drawClip, marksOf } from '../src/stage/draw.ts';
import { type NodeStage, nodeStage } from './node-stage.ts';
import { InNode } from './play/in-node.ts';
import { visitNamed } from './play/walk.ts';

const USAGE = `npm run preview -- NAME [frames or labels] [options]
  npm run preview -- Baby_normal               frame 0
  npm run preview -- Baby_normal 0 6 12 18     a contact sheet
  npm run preview -- Baby_normal 0-24/4        every fourth frame
  npm run preview -- pimba_floor_all_ all      one cell for each label
  --out FILE      where to write (preview.png)
  --on PLACE      where the player sees it: as a visit begins (farm/return), or on a screen
                  (LevelUp). One frame at a time; without NAME the whole place
  --ticks N       lets each cell run N ticks first, so that blinks and breath have begun
  --scale N       pixels a point (2)
  --set A=B,...   state before it runs, for example BATHROBE=false,SHIRT=true`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', default: 'preview.png' },
    on: { type: 'string' },
    ticks: { type: 'string', default: '0' },
    scale: { type: 'string', default: '2' },
    set: { type: 'string', default: '' },
    help: { type: 'boolean' },
  },
});
const [name = '', ...targets] = positionals;
const ticks = Number(values.ticks);
const scale = Number(values.scale);

const isNumber = (text: string): boolean => /^-?\d+$/.test(text);

const range = (text: string): string[] => {
  const [, from, to, by] = text.match(/^(\d+)-(\d+)(?:\/(\d+))?$/) ?? [];
  if (from === undefined) return [text];
  const frames: string[] = [];
  for (let f = Number(from); f <= Number(to); f += Number(by ?? 1)) frames.push(String(f));
  return frames;
};

const frames = targets.flatMap(range);

function send(clip: Clip, target: string): void {
  const isThere = isNumber(target) ? Number(target) < clip.length : clip.hasLabel(target);
  if (!isThere) {
    const labels = [...clip.timeline.labels.keys()].join(', ') || 'none';
    throw new Error(
      `${clip.symbol} has no ${isNumber(target) ? 'frame' : 'label'} ${target}. It has ${clip.length} frames; labels: ${labels}.`,
    );
  }
  clip.goTo(isNumber(target) ? Number(target) : target);
}

function setState(pairs: string): void {
  for (const pair of pairs.split(',').filter(Boolean)) {
    const [key = '', value = ''] = pair.split('=');
    const isPlain = isNumber(value) || value === 'true' || value === 'false';
    Object.assign(state, { [key]: isPlain ? JSON.parse(value) : value });
  }
}

const isWanted = (clip: Clip): boolean => clip.symbol === name || clip.member === name;

function search(clip: Clip): Clip | undefined {
  let found = isWanted(clip) ? clip : undefined;
  for (const child of clip.children) {
    found ??= search(child);
  }
  return found;
}

/** Sends the symbol, where this place shows it, to the frame that was asked for. */
function pose(scene: Clip | null): void {
  if (!name) return;
  const clip = scene && search(scene);
  if (!clip) console.error(`${values.on} does not show ${name} at first.`);
  else if (frames[0]) send(clip, frames[0]);
}

function onScreen({ stage, picture }: NodeStage, screen: string): Canvas {
  const scene = stage.addScene(screen);
  stage.step();
  pose(scene);
  for (let i = 0; i < Math.max(1, ticks); i++) stage.step();
  return picture(scale);
}

const save = async (canvas: Canvas) => writeFileSync(values.out, await canvas.encode('png'));

async function inVisit(visit: string): Promise<void> {
  const seat = new InNode();
  await seat.begin('preview', visitNamed(visit));
  try {
    await seat.wait(1);
    setState(values.set);
    pose(state.currentStep);
    await seat.wait(Math.max(1, ticks));
    await save(seat.node.picture(scale));
  } finally {
    // Until then an error would not reach the console.
    seat.leave();
  }
  tell(seat.complaints);
}

/** Further from its origin than this, nothing is measured. */
const FAR = 2000;

/** What a clip covers, in its own points. */
function extentOf(clip: Clip): Box {
  const view = { width: 2 * FAR, height: 2 * FAR };
  const boxes = marksOf(clip, [1, 0, 0, 1, FAR, FAR], 1, view).map(({ seen }) => seen);
  const [left, top, right, bottom] = boxes.length > 0 ? boxes.reduce(join) : [FAR, FAR, FAR, FAR];
  return [left - FAR, top - FAR, right - FAR, bottom - FAR];
}

/** A contact sheet: one cell for each frame or label. */
function sheet({ stage }: NodeStage): Canvas {
  const probe = stage.build(name);
  if (!probe) throw new Error(`There is no symbol or picture "${name}".`);
  const all = [...probe.timeline.labels.keys()];
  const wanted = frames[0] === 'all' ? all : frames;
  const cells = (wanted.length > 0 ? wanted : ['0']).map((target) => {
    const clip = stage.addScene(name);
    clip.mode = 'free';
    stage.step();
    send(clip, target);
    for (let i = 0; i < ticks; i++) stage.step();
    const extent = extentOf(clip);
    stage.removeScene(clip);
    return { target, clip, extent };
  });
  const [left, top, right, bottom] = cells.map(({ extent }) => extent).reduce(join);
  const width = Math.min(1000, Math.max(20, right - left + 6));
  const height = Math.min(1000, Math.max(20, bottom - top + 6));
  const columns = Math.min(cells.length, Math.ceil(Math.sqrt((cells.length * height) / width)));
  const rows = Math.ceil(cells.length / columns);
  const fit = Math.min(scale, 2400 / (columns * width), 2400 / (rows * height));
  const canvas = createCanvas(columns * width * fit, rows * height * fit);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#F3EEE2';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  cells.forEach(({ target, clip }, i) => {
    const x = (i % columns) * width * fit;
    const y = Math.floor(i / columns) * height * fit;
    const m = [fit, 0, 0, fit, x - (left - 3) * fit, y - (top - 3) * fit] as const;
    drawClip(pen as unknown as Context, clip, m, 1);
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.globalAlpha = 1;
    pen.strokeStyle = '#D8CFBD';
    pen.strokeRect(x, y, width * fit, height * fit);
    if (cells.length > 1 && GlobalFonts.families.length > 0) {
      pen.fillStyle = '#8A7F6A';
      pen.font = '14px sans-serif';
      pen.fillText(target, x + 6, y + 18);
    }
  });
  console.log(`${name}, ${probe.length} frames; left ${left}, top ${top}, ${fit.toFixed(2)} x`);
  return canvas;
}

const tell = (complaints: readonly string[]) => {
  for (const complaint of new Set(complaints)) console.error(complaint);
};

async function main(): Promise<void> {
  const { on: place } = values;
  if (place && (frames.length > 1 || frames[0] === 'all')) {
    throw new Error(
      'With --on it draws one frame or label at a time: give one, or leave out --on.',
    );
  }
  if (place && !content.symbol(place)) return inVisit(place);
  const stage = nodeStage();
  // Outside its level a clip finds few of those it speaks to: that is no fault.
  if (!place && !name?.startsWith('Level')) stage.stage.warn = () => {};
  setState(values.set);
  const canvas = place ? onScreen(stage, place) : sheet(stage);
  await save(canvas);
  tell(stage.complaints);
}

if (values.help || !(name || values.on)) console.log(USAGE);
else {
  await main().catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
}
