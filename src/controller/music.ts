import { type Handle, playInto, stopHandle } from './handles.ts';
import { state } from './state.ts';

const MUSIC: readonly Handle[] = [
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'winMSC',
  'welcomeMSC',
];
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

/** Starts a loop anew: one copy sounds, whatever the handle held. */
export function loopAnew(handle: Handle, id: string, volume = 1): void {
  stopHandle(handle);
  playInto(handle, id, true).volume = volume;
}

export function decideMusic(): void {
  stopOtherMusic();
  switch (state.currentLevel) {
    case 1:
      loopAnew('ingame1MSC', 'ingameSound1', 0.3);
      break;
    case 2:
    case 3:
      loopAnew('ingame2MSC', 'ingameSound2', 0.5);
      loopAnew('natureAmbienceSND', 'natureAmbienceSound');
      break;
    case 4:
      loopAnew('forestBGSND', 'forestBGSound');
      break;
    case 6:
      loopAnew('farmBGSND', 'farmBGSound');
      break;
  }
}
