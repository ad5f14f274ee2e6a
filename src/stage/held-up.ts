import { type Box, join } from './box.ts';
import type { Context } from './canvas.ts';
import { Clip } from './clip.ts';
import { drawClip, marksOf } from './draw.ts';
import { apply, invert, type Matrix, multiply } from './matrix.ts';
import { placeOf } from './press.ts';
import { timelineOfPicture } from './timeline.ts';

/** A thing that is held up in front of the scene: a light rim all round, and a shadow further down. */

/** In points: how wide the rim is, how far down the shadow falls, and how soft it is. */
const RIM = 2.6;
const FALL = 9;
const SOFT = 8;
const AROUND = RIM + SOFT + FALL;
const LIGHT = '#FFFBEA';
const SHADE = 'rgba(62, 38, 30, 0.5)';
/** So many copies, laid round a shape, make a rim without dents. */
const COPIES = 8;
/** Pixels for each point. With fewer the rim's edge is blurred, and more hold up the tick. */
const SHARP_ENOUGH = 1.5;

interface Portrait {
  pen: Context;
  /** Takes the stage's points to the canvas's pixels. */
  m: Matrix;
}

/** A clip by itself, on the stage or beside it, with room for a rim and a shadow. */
function portrait(clip: Clip): Portrait | undefined {
  const { stage } = clip;
  const place = placeOf(clip);
  // No sharper than the screen, whose copies of the same pictures then serve here, too.
  const scale = Math.min(stage.scale, SHARP_ENOUGH);
  // What lies outside the view has no marks: here it is wide enough for everything.
  const far = 10_000;
  const view = { width: 2 * far, height: 2 * far };
  const marks = marksOf(clip, multiply([1, 0, 0, 1, far, far], place), 1, view);
  if (marks.length === 0) return undefined;
  const [left, top, right, bottom] = marks.map(({ seen }) => seen).reduce(join);
  const pen = stage.pictures.newPen(
    Math.ceil((right - left + 2 * AROUND) * scale),
    Math.ceil((bottom - top + 2 * AROUND) * scale),
  );
  if (!pen) return undefined;
  const [x, y] = [far + AROUND - left, far + AROUND - top];
  const m: Matrix = [scale, 0, 0, scale, x * scale, y * scale];
  drawClip(pen, clip, multiply(m, place), 1);
  return { pen, m };
}

/** The box about all that is plainly seen of a clip, on the stage: no shadow, no glow. */
export function seenBox(clip: Clip): Box | undefined {
  const drawn = portrait(clip);
  if (!drawn) return undefined;
  const { pen, m } = drawn;
  const { width, height } = pen.canvas;
  const { data } = pen.getImageData(0, 0, width, height);
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0, i = 3; y < height; y++) {
    for (let x = 0; x < width; x++, i += 4) {
      if ((data[i] as number) < 128) continue;
      if (x < left) left = x;
      if (x >= right) right = x + 1;
      if (y < top) top = y;
      bottom = y + 1;
    }
  }
  clip.stage.pictures.discard(pen.canvas);
  const back = invert(m);
  return left < right ? [...apply(back, left, top), ...apply(back, right, bottom)] : undefined;
}

/**
 * Rim and shadow as one picture, painted once. It lies behind all that the thing draws, while the
 * thing lives on. Returns what takes it off again.
 */
export function addRim(thing: Clip): () => void {
  const { stage } = thing;
  const { pictures } = stage;
  const shape = portrait(thing);
  if (!shape) return () => {};
  const { m } = shape;
  const { canvas } = shape.pen;
  const [scale] = m;
  const pen = pictures.newPen(canvas.width, canvas.height);
  if (!pen) return () => {};
  const rim = pen.canvas;
  for (let i = 0; i < COPIES; i++) {
    const angle = (2 * Math.PI * i) / COPIES;
    pen.drawImage(canvas, scale * RIM * Math.cos(angle), scale * RIM * Math.sin(angle));
  }
  pictures.discard(canvas);
  pen.globalCompositeOperation = 'source-in';
  pen.fillStyle = LIGHT;
  pen.fillRect(0, 0, rim.width, rim.height);
  pen.globalCompositeOperation = 'destination-over';
  pen.shadowColor = SHADE;
  pen.shadowBlur = scale * SOFT;
  pen.shadowOffsetY = scale * FALL;
  pen.drawImage(rim, 0, 0);

  pictures.add('rim', rim);
  const clip = new Clip(stage, 'rim', timelineOfPicture('rim'));
  clip.pushed = multiply(invert(placeOf(thing)), invert(m));
  thing.add(clip);
  return () => {
    clip.remove();
    pictures.discard(rim);
  };
}
