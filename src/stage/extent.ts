import { type Box, join } from './box.ts';
import type { Drawing, Outline } from './layer.ts';

/** How many numbers a step of a path takes. */
const SIZES: Readonly<Record<string, number>> = {
  m: 2,
  l: 2,
  h: 1,
  v: 1,
  q: 4,
  t: 2,
  c: 6,
  s: 4,
  a: 7,
};

const NUMBER = '[-+]?(?:\\d+\\.?\\d*|\\.\\d+)(?:e[-+]?\\d+)?';
/** The two flags of an arc are one digit each, and need no gap behind them. */
const ARC = new RegExp(
  [NUMBER, NUMBER, NUMBER, '[01]', '[01]', NUMBER, NUMBER].map((n) => `(${n})`).join('[\\s,]*'),
  'gi',
);

function numbersOf(step: string, text: string): number[] {
  const apart = step === 'a' ? text.replace(ARC, '$1 $2 $3 $4 $5 $6 $7 ') : text;
  return (apart.match(new RegExp(NUMBER, 'gi')) ?? []).map(Number);
}

/** A box that the path never leaves. Curves stay between their bends, so these lie in it, too. */
export function extentOfPath(path: string): Box {
  let box: Box | undefined;
  let [x, y, startX, startY, bendX, bendY] = [0, 0, 0, 0, 0, 0];
  const reach = (margin = 0) => {
    const here: Box = [x - margin, y - margin, x + margin, y + margin];
    box = box ? join(box, here) : here;
  };
  for (const [, letter = '', rest = ''] of path.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    const step = letter.toLowerCase();
    const size = SIZES[step];
    if (!size) [x, y] = [startX, startY];
    const numbers = numbersOf(step, rest);
    for (let i = 0; size && i < numbers.length; i += size) {
      const [fromX, fromY] = letter === step ? [x, y] : [0, 0];
      let n = numbers.slice(i, i + size) as [number, number, ...number[]];
      let margin = 0;
      if (step === 'h') n = [n[0], y - fromY];
      if (step === 'v') n = [x - fromX, n[0]];
      // The first bend of a smooth curve mirrors the last one of the curve before.
      if (step === 's' || step === 't') n.unshift(2 * x - bendX - fromX, 2 * y - bendY - fromY);
      if (step === 'a') {
        // No point of an arc is further from its end than the ellipse is wide.
        margin = 2 * Math.max(n[0], n[1]);
        n.splice(0, 5);
      }
      for (let j = 0; j < n.length; j += 2) {
        [bendX, bendY] = [x, y];
        [x, y] = [fromX + (n[j] as number), fromY + (n[j + 1] as number)];
        reach(margin);
      }
      if (step === 'm' && i === 0) [startX, startY] = [x, y];
    }
  }
  return box ?? [0, 0, 0, 0];
}

const ofOutlines = new WeakMap<Outline, Box>();

export function extentOfOutline(outline: Outline): Box {
  let box = ofOutlines.get(outline);
  if (!box) {
    const half = outline.stroke ? (outline.width ?? 1) / 2 : 0;
    const [left, top, right, bottom] = extentOfPath(outline.path);
    box = [left - half, top - half, right + half, bottom + half];
    ofOutlines.set(outline, box);
  }
  return box;
}

/** What is there only to be pressed is filled so faintly that no one sees it. */
const FAINT = /,\s*0?\.00\d*\)$/;

const isSeen = ({ fill, stroke }: Outline): boolean =>
  stroke !== undefined || (typeof fill === 'string' ? !FAINT.test(fill) : fill !== undefined);

const extents = new WeakMap<Drawing, Box | undefined>();

/** What a drawing may cover, in its own points; nothing, if there is nothing to be seen. */
export function extentOf(drawing: Drawing): Box | undefined {
  if (!extents.has(drawing)) {
    const boxes = drawing.outlines.filter(isSeen).map(extentOfOutline);
    extents.set(drawing, boxes.length > 0 ? boxes.reduce(join) : undefined);
  }
  return extents.get(drawing);
}
