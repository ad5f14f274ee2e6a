import type { AdPlugin } from './ads.ts';

type DeviceEvent = 'pause' | 'resume' | 'offline' | 'online';

/**
 * What the phone app that shows the page puts on it, under the name `phoneApp`. It says `ready`
 * once, and what happens to the device: `pause`, `resume`, `offline`, `online`.
 */
export interface PhoneApp extends EventTarget {
  /** True from `ready` on, for a page that was not yet there to hear it. */
  isReady?: boolean;
  /** The ad network. Missing where the app was built without it. */
  ads?: AdPlugin;
}

/** Phones name the kind of connection, other devices only whether there is one. */
export function isOffline(): boolean {
  const { connection } = navigator as { connection?: { type?: string } };
  return connection?.type ? connection.type === 'none' : !navigator.onLine;
}

/** Some apps are on the page before its first script, others come long after the last. */
function whenPhoneIsThere(then: (phone: PhoneApp) => void): void {
  const { phoneApp } = globalThis as { phoneApp?: PhoneApp };
  if (phoneApp) {
    then(phoneApp);
    return;
  }
  Object.defineProperty(globalThis, 'phoneApp', {
    configurable: true,
    set(value: PhoneApp) {
      Object.defineProperty(globalThis, 'phoneApp', { value, writable: true });
      then(value);
    },
  });
}

/** Hears the phone app, if there is one, whichever of app and page starts first. */
export function followPhone(
  onReady: (phone: PhoneApp) => void,
  events: Record<DeviceEvent, () => void>,
): void {
  whenPhoneIsThere((phone) => {
    for (const [name, listener] of Object.entries(events)) phone.addEventListener(name, listener);
    const ready = () => {
      console.log('Ready:::::::::::::::');
      onReady(phone);
    };
    if (phone.isReady) ready();
    else phone.addEventListener('ready', ready, { once: true });
  });
}
