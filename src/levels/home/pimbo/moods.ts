import { mood, moods } from '../../../characters/mood.ts';
import { DRESSED } from '../../../characters/pimbo/front/outfit.ts';
import { hearts } from '../../../characters/pimbo/hearts.ts';
import type { Symbols } from '../../../library/library.ts';
import { PIMBO, WITH_BASKET } from './figure.ts';

/** How she feels at home, in whatever she wears. */
export const homeMoods: Symbols = {
  ...moods(PIMBO, DRESSED, {
    Baby_normalcopy3: 'normal',
    Baby_watch: 'watch',
    Baby_tense: 'tense',
    Baby_sobing: 'sobbing',
    Baby_laugh: 'laugh',
  }),
  Baby_endlaugh: mood(WITH_BASKET, 'laugh', { ...DRESSED, backdrop: hearts('Heart001') }),
};
