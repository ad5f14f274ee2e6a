import { photoName, STAGES, type Stage } from '../stages.ts';

/** How Kirro asks for each stage's photo. */
export const ASKS_FOR = {
  egg: 'fr_butterflyEggPhoto',
  caterpillar: 'fr_caterPhoto',
  pupa: 'fr_pupaPhoto',
  butterfly: 'fr_butterflyPhoto',
} as const satisfies Record<Stage, string>;

/** The four photos as the story knows them. `turn` counts from 1, as the children's labels do. */
export const PHOTOS = STAGES.map((stage, i) => ({
  stage,
  name: photoName(stage),
  asks: ASKS_FOR[stage],
  turn: i + 1,
}));
