import type { Holds } from './holds.ts';

type Device = Pick<Holds, 'isMobile' | 'detectDevice'>;

/**
 * What the browser says of itself. `oldWindowsPhone`: that browser names the iPhone as well.
 * A Safari on a desktop cannot be told from one on a tablet and counts as mobile. In a tablet's apps
 * it leaves out its name, but not its engine's.
 */
export function deviceOf(userAgent: string, vendor = '', oldWindowsPhone = false): Device {
  const isSafari = /Safari|AppleWebKit/.test(userAgent) && !userAgent.includes('Chrome');
  if (isSafari) console.log("it's safari");
  const isMobile = isSafari || /iphone|ipad|ipod|android/i.test(userAgent);
  const name = userAgent || vendor;
  let detectDevice: Device['detectDevice'] = isSafari ? 'IOS' : 'windows';
  if (/android/i.test(name)) detectDevice = 'Android';
  if (/iPad|iPhone|iPod/.test(name) && !oldWindowsPhone) detectDevice = 'IOS';
  return { isMobile, detectDevice };
}
