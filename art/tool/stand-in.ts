import type { Listed } from './list';
import type { Frame } from './sheet';

const COLOURS: Record<string, string> = {
  home: '#F1C795',
  walk: '#A9CF86',
  forest: '#86B07A',
  farm: '#F3D27A',
  lake: '#8FD0CF',
  beach: '#F4D9A6',
};

/** A plain soft shape, with which the game plays until the picture is drawn. */
export function standIn({ size, chapter }: Pick<Listed, 'size' | 'chapter'>) {
  const [width, height] = size;
  const frame: Frame = [0, 0, width, height];
  const art = `<rect width="${width}" height="${height}" rx="${Math.min(width, height) / 3}"
    fill="${COLOURS[chapter] ?? '#C9BBDD'}" fill-opacity=".6"/>`;
  return { art, frame, size };
}
