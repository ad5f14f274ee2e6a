import { lettering } from '../../../captions/lettering.ts';
import type { HeldSound } from '../../../sound/ids.ts';

/** The stages of a butterfly's life, and the frame of `photo_001` that shows each. */
export const PHOTO_OF = { egg: 3, caterpillar: 2, pupa: 0, butterfly: 1 } as const;

export type Stage = keyof typeof PHOTO_OF;

/** In the order in which they are lived, and stuck on. */
export const STAGES = Object.keys(PHOTO_OF) as readonly Stage[];

/** Pimbo's word for each. */
export const NAMED = {
  egg: ['butterflyEggSND', 'butterflyEggSound'],
  caterpillar: ['caterpiller2SND', 'caterpillerSound2'],
  pupa: ['pumaSND', 'pumaSound'],
  butterfly: ['butterflySND', 'butterflySound'],
} as const satisfies Record<Stage, HeldSound>;

/** What the scene calls a stage's photo while it lies on the table. */
export const photoName = (stage: Stage): string => `p${PHOTO_OF[stage] + 1}`;

/** The middle of a photo, in its own points. */
export const PHOTO_MIDDLE = [0, 27.8] as const;

/** What Kirro writes on the card; `size` is the height of a small letter. */
export const title = (size: number) =>
  lettering('Butterfly life cycle', { size, fill: '#330066', weight: size / 20 });
