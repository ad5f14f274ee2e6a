import { holds } from './holds.ts';
import type { ShowMessage } from './message.ts';

export const sayDismissed = () => console.log('Dismiss Button Clicked!');

export function onOffline(showMessage: ShowMessage): void {
  showMessage('Turn on Data/Wi-Fi!', 'indefinite', 'OK', sayDismissed);
}

export function onOnline(showMessage: ShowMessage): void {
  if (holds.gameStarted) showMessage('Connected', 'short', 'Done', sayDismissed);
}
