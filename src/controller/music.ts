/*
 * Stops sounds in two groups, music and place loops, and starts the current level's music.
 */
import { type Handle, stopHandle } from '../sound/handles.ts';
import { state } from './state.ts';
import { run } from './steps.ts';
import { rulesOf } from './story.ts';

const MUSIC: readonly Handle[] = ['ingame1MSC', 'ingame2MSC', 'winMSC', 'welcomeMSC'];
/** What a place sounds like, and the board's loop. */
const BEDS: readonly Handle[] = [
  'lakeBGSND',
  'beachBGSND',
  'farmBGSND',
  'forestBGSND',
  'checklistSND',
];

export const stopOtherMusic = () => stopHandle(...MUSIC);
export const stopBGMusic = () => stopHandle(...BEDS);

export function decideMusic(): void {
  // Old music stops before the level's steps run; place loops are left sounding.
  stopOtherMusic();
  run(rulesOf(state.currentLevel)?.music);
}
