import { type Box, join } from './box.ts';
import { Clip } from './clip.ts';
import { type Context, drawClip, marksOf } from './draw.ts';
import { invert, type Matrix, multiply } from './matrix.ts';
import { contextOf, type Source } from './pictures.ts';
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

interface Portrait {
  canvas: Source;
  pen: Context;
  /** Takes the stage's points to the canvas's pixels. */
  m: Matrix;
}

/** A clip by itself, on the stage or beside it, with room for a rim and a shadow. */
function portrait(clip: Clip, across: number, down: number): Portrait | undefined {
  const { pictures } = clip.stage;
  const { view } = pictures;
  const place = placeOf(clip);
  // What lies outside the view has no marks: here it is wide enough for everything.
  const far = 10_000;
  pictures.view = { width: 2 * far, height: 2 * far };
  const boxes = marksOf(clip, multiply([1, 0, 0, 1, far, far], place), 1).map(({ seen }) => seen);
  if (boxes.length > 0) {
    const [left, top, right, bottom] = boxes.reduce(join);
    const canvas = pictures.makeCanvas(
      Math.ceil((right - left + 2 * AROUND) * across),
      Math.ceil((bottom - top + 2 * AROUND) * down),
    );
    const [x, y] = [far + AROUND - left, far + AROUND - top];
    const m: Matrix = [across, 0, 0, down, x * across, y * down];
    const pen = contextOf(canvas);
    pictures.view = canvas;
    drawClip(pen, clip, multiply(m, place), 1);
    pictures.view = view;
    return { canvas, pen, m };
  }
  pictures.view = view;
  return undefined;
}

/** The box about all that is plainly seen of a clip, on the stage: no shadow, no glow. */
export function seenBox(clip: Clip): Box | undefined {
  const drawn = portrait(clip, 1, 1);
  if (!drawn) return undefined;
  const { canvas, pen, m } = drawn;
  const { width, height } = canvas;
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
  clip.stage.pictures.discard(canvas);
  const [, , , , x, y] = m;
  return left < right ? [left - x, top - y, right - x, bottom - y] : undefined;
}

/**
 * Rim and shadow as one picture, painted once. It leaves out the thing itself, so that it can hang
 * on it, in front, while the thing lives on. Returns what takes it off again.
 */
export function addRim(thing: Clip): () => void {
  const { stage } = thing;
  const { pictures, width, height } = stage;
  const [across, down] = [pictures.view.width / width, pictures.view.height / height];
  const shape = portrait(thing, across, down);
  if (!shape) return () => {};
  const { canvas, m } = shape;
  const another = () => pictures.makeCanvas(canvas.width, canvas.height);

  const light = another();
  const brush = contextOf(light);
  for (let i = 0; i < COPIES; i++) {
    const angle = (2 * Math.PI * i) / COPIES;
    const [x, y] = [RIM * across * Math.cos(angle), RIM * down * Math.sin(angle)];
    brush.drawImage(canvas, x, y);
  }
  brush.globalCompositeOperation = 'source-in';
  brush.fillStyle = LIGHT;
  brush.fillRect(0, 0, canvas.width, canvas.height);

  const rim = another();
  const pen = contextOf(rim);
  pen.shadowColor = SHADE;
  pen.shadowBlur = SOFT * down;
  pen.shadowOffsetY = FALL * down;
  pen.drawImage(light, 0, 0);
  pen.shadowColor = 'transparent';
  pen.globalCompositeOperation = 'destination-out';
  pen.drawImage(canvas, 0, 0);
  for (const done of [canvas, light]) pictures.discard(done);

  pictures.add('rim', rim);
  const clip = new Clip(stage, 'rim', timelineOfPicture('rim'));
  clip.pushed = multiply(invert(placeOf(thing)), invert(m));
  thing.add(clip);
  return () => {
    clip.remove();
    pictures.discard(rim);
  };
}
