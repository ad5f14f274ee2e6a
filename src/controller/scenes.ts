import { BEACH } from './level-numbers.ts';
import { state } from './state.ts';

/** Every scene there is, with those that play most likely turns to next, or soon, if its end is near. */
const FOLLOWING: Readonly<Record<string, (isNearEnd: boolean) => string[]>> = {
  Welcome: () => ['LevelInstruction', 'InstructionScreen', 'CreditScreen'],
  InstructionScreen: () => ['Welcome'],
  CreditScreen: () => ['Welcome'],
  LevelInstruction: () => [`Level${state.currentLevel}`],
  Level1: () => [state.AGAIN_IN_LEVEL1 ? 'LevelUp' : 'Level10'],
  Level10: () => {
    if (state.SECOND_TIME) return ['Level4'];
    if (state.THIRD_TIME) return ['Level6'];
    return [state.FOURTH_TIME ? 'Level9' : 'Level1'];
  },
  Level2: () => ['Level3'],
  Level3: () => {
    const trips = [state.FOREST_PLAYED2 ? [] : 'Level4', state.FARM_PLAYED2 ? [] : 'Level6'].flat();
    return trips.length > 0 ? trips : ['Level8'];
  },
  Level4: () => [state.AGAIN_IN_LEVEL2 ? 'Level5' : 'Level10'],
  Level5: () => ['LevelUp'],
  Level6: () => [state.AGAIN_IN_LEVEL3 ? 'Level7' : 'Level10'],
  Level7: () => ['LevelUp'],
  // Lake and beach together would need more memory than any other place.
  Level8: (isNearEnd) => (isNearEnd ? ['Level9'] : []),
  Level9: () => [state.AGAIN_IN_LEVEL4 ? 'LevelUp' : 'Level10'],
  LevelUp: () => [state.currentLevel === BEACH ? 'YouWinScreen' : 'LevelInstruction'],
  YouWinScreen: () => ['Welcome'],
};

export const scenes = Object.keys(FOLLOWING);

export const scenesAfter = (scene: string, isNearEnd = false): string[] =>
  FOLLOWING[scene]?.(isNearEnd) ?? [];
