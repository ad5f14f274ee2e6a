import type { PhoneAds } from './ads-phone.ts';

/** What the phone app puts on the page, beside the browser's own things. */
interface PhonePage {
  cordova?: unknown;
  admob?: PhoneAds;
}

const page = () => globalThis as PhonePage;

export const isPhoneApp = (): boolean => page().cordova !== undefined;

export const adPluginOfPhone = (): PhoneAds | undefined => page().admob;

/** Phones name the kind of connection, other devices only whether there is one. */
export function isOffline(): boolean {
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type ? connection.type === 'none' : !navigator.onLine;
}

export type DeviceEvent = 'pause' | 'resume' | 'offline' | 'online';

/** The app's events come only once it has said that it is ready. */
export function whenPhoneIsReady(then: () => void, events: Record<DeviceEvent, () => void>): void {
  document.addEventListener('deviceready', () => {
    for (const [name, listener] of Object.entries(events)) {
      document.addEventListener(name, listener);
    }
    console.log('Ready:::::::::::::::');
    then();
  });
}
