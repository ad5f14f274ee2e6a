import type { SymbolData } from '../../../stage/symbol.ts';
import { type Act, act } from '../../act.ts';
import { talk } from '../../talk.ts';
import { GAZE, HAND, PIMBO_SIDE } from './rig.ts';

type WithList = Pick<Act<'near' | 'far', 'head'>, 'frames' | 'ends' | 'parts'>;

/** The checklist is in her far hand, where she can read it. */
export const WITH_LIST = { far: { to: [-74, 96], turn: 0 }, farHand: HAND.list } as const;

/** She fishes the checklist out from behind her back, and ends `WITH_LIST`. */
export function takingOutList(own: WithList): SymbolData {
  const last = own.frames - 1;
  const found = Math.round(last * 0.37);
  return act(PIMBO_SIDE, {
    ...own,
    keys: {
      0: { eyes: 'still' },
      [found]: {
        head: -7,
        body: { lean: -2, height: 0.985 },
        far: { to: [22, 100], elbow: [-22, 78], turn: -8 },
        farHand: HAND.list,
        eyes: GAZE.down,
        ease: 0.5,
      },
      [found + 1]: { eyes: 'still' },
      [last - 4]: { head: 2, body: 'rest', far: { to: [-80, 88], turn: -7 }, eyes: 'shut' },
      [last]: { ...WITH_LIST, all: 'rest', eyes: GAZE.ahead },
    },
  });
}

/** She looks at the list, holds it up, and says that they should check what they have collected. */
export const proposingToCheck = (own: WithList): SymbolData =>
  talk(PIMBO_SIDE, {
    ...own,
    voice: ['whatWeHaveCollectedSND', 'whatWeHaveCollectedSound'],
    heard: 19,
    ducked: 5,
    there: 10,
    stands: { ...WITH_LIST, eyes: GAZE.downLeft },
    eyes: GAZE.ahead,
    gesture: { far: { to: [-92, 76], turn: -6 }, near: { arm: -10, forearm: -14 } },
    // Having spoken, she reads down the list.
    keys: { 62: { head: 'hold', eyes: GAZE.downLeft }, 72: { head: -6 } },
    nods: [26, 44],
  });
