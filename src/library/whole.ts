import type { Script } from '../stage/symbol.ts';

/** A press anywhere on the thing is a press on the thing itself. */
export const asOne: Script = (clip) => {
  clip.whole = true;
};

/** The same for a thing that scripts send from frame to frame. */
export const stoppedAsOne: Script = (clip) => {
  clip.stop();
  clip.whole = true;
};
