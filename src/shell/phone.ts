import type { AdPlugin } from './ads.ts';

export type DeviceEvent = 'pause' | 'resume' | 'offline' | 'online';

/**
 * What the phone app that shows the page puts on it, under the name `phoneApp`. It says `ready`
 * once, and then what happens to the device: `pause`, `resume`, `offline`, `online`.
 */
export interface PhoneApp extends EventTarget {
  /** The ad network. Missing where the app was built without it. */
  ads?: AdPlugin;
}

export const phoneApp = (): PhoneApp | undefined =>
  (globalThis as { phoneApp?: PhoneApp }).phoneApp;

/** Phones name the kind of connection, other devices only whether there is one. */
export function isOffline(): boolean {
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type ? connection.type === 'none' : !navigator.onLine;
}

/** The app's events come only once it has said that it is ready. */
export function whenPhoneIsReady(
  phone: PhoneApp,
  then: () => void,
  events: Record<DeviceEvent, () => void>,
): void {
  phone.addEventListener('ready', () => {
    for (const [name, listener] of Object.entries(events)) phone.addEventListener(name, listener);
    console.log('Ready:::::::::::::::');
    then();
  });
}
