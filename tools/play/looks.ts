import type { PictureId } from '../../src/library/places.ts';

/** In the words of a `play.ts`: what comes and goes on a thing, by the picture that shows it. */
const WORDS: Readonly<Partial<Record<PictureId, string>>> = {
  // Pimbo's bag, and what is packed in her basket.
  _81a: 'closed',
  _82a: 'open',
  p1: 'glue',
  p2: 'sponge',
  p3: 'binoculars',
  p5: 'eyes',
  Bitmap99: 'spray cans',

  // Kirro's basket, with the finds of one place after the other.
  css: 'cone',
  jet2: 'maple leaves',
  appeltt: 'plums',
  ghthyfdh: 'maple seeds',
  dsfdfw: 'tulip',
  ddvdv: 'iris',
  fgdsgd: 'daffodil',
  dfdgee: 'sunflower',
  Bitmap124: 'flowers',
  flowrwr: 'lotus',

  // The photos, and the card for them.
  _226a: 'card',
  _227a: 'glue',
  _232a: 'egg',
  _231a: 'caterpillar',
  _229a: 'pupa',
  _230a: 'butterfly',
  _234a: 'arrow',

  // The farmer's box.
  _461a: 'leaf',
  dfgfghhr: 'bite',

  // The owl and the butterfly.
  _253a: 'cone',
  Bitmap23: 'glue',
  Bitmap24: 'glue',
  Bitmap25: 'glue',
  Bitmap26: 'eyes',
  Bitmap27: 'beak',
  _255a: 'seed',
  _266a: 'seed',
  _264a: 'glue',
  _265a: 'wings',
  Bitmap10: 'blue',
  Bitmap12: 'blue and red',
  Bitmap13: 'three colours',
  Bitmap14: 'three colours',
  Bitmap15: 'three colours',
  _270a: 'twig',

  // The toy of shells and the pebble bird.
  _301a: 'big shell',
  _320a: 'glue',
  hfwesf: 'shell',
  _321a: 'eyes',
  _310a: 'bare',
  Bitmap28: 'red',
  Bitmap29: 'red and black',
  Bitmap30: 'red, black and white',
};

/**
 * How a thing looks on which these pictures are seen: `cone, glue ×3`. What none of its looks tells
 * of does not count: an earlier walk may have left it there.
 */
export function lookOf(pictures: readonly string[], looks: readonly string[]): string {
  const words = new Map<string, number>();
  for (const id of pictures) {
    const word = WORDS[id as PictureId];
    if (word && looks.some((look) => look.includes(word)))
      words.set(word, (words.get(word) ?? 0) + 1);
  }
  return [...words].map(([word, n]) => (n > 1 ? `${word} ×${n}` : word)).join(', ') || 'nothing';
}
