import { state } from '../../controller/state.ts';
import { cue } from '../../controller/story.ts';

/** One of the children has named the thing: every third one is cheered, then play goes on. */
export const afterNaming = (): void =>
  cue(state.objCntr % 3 === 0 ? 'pimboExpression' : 'canPickAgain');

/** How many frames it takes to say one of the names. */
export const A_NAME = 24;
