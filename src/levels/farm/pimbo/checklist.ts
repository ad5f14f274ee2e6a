/*
 * Makes three clips of Pimbo with her checklist: taking it out, standing with it and proposing to
 * check it.
 */
import { mood } from '../../../characters/mood.ts';
import {
  proposingToCheck,
  takingOutList,
  WITH_LIST,
} from '../../../characters/pimbo/side/checklist.ts';
import { PIMBO_SIDE } from '../../../characters/pimbo/side/rig.ts';
import { cues, goes, growsHappy } from '../../../characters/scripts.ts';
import { set } from '../../../controller/steps.ts';
import type { Symbols } from '../../../library/library.ts';

/** The end of this spell takes the children to the board. */
const isContent = [growsHappy, set({ happyCnt: 0 })];

/**
 * After the proposal she first goes to ExpNormalPaper; only then does she grow happy and is
 * happyCnt set to 0.
 */
export const checklist: Symbols = {
  Babystnd34removechecklist: takingOutList({ frames: 20, ends: cues('clickOnPimbo') }),
  Babystnd34normalwithchecklist: mood(PIMBO_SIDE, 'normal', { stands: WITH_LIST }),
  Babystnd34_letscheckcopy: proposingToCheck({
    frames: 120,
    ends: [goes('ExpNormalPaper'), ...isContent],
  }),
};
