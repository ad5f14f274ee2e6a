import type { Holds } from './holds.ts';

type Device = Pick<Holds, 'isMobile' | 'detectDevice'>;

type Browser = Pick<Navigator, 'userAgent' | 'vendor' | 'maxTouchPoints'>;

/**
 * What the browser says of itself. `oldWindowsPhone`: that browser names the iPhone as well.
 * Safari counts as mobile on a desktop too, on purpose, though it feels no fingers there. In apps it
 * leaves out its name, but not its engine's: there a tablet is what feels fingers.
 */
export function deviceOf(
  { userAgent, vendor, maxTouchPoints }: Browser,
  oldWindowsPhone = false,
): Device {
  const names = maxTouchPoints > 0 ? /Safari|AppleWebKit/ : /Safari/;
  const isSafari = names.test(userAgent) && !userAgent.includes('Chrome');
  if (isSafari) console.log("it's safari");
  const isMobile = isSafari || /iphone|ipad|ipod|android/i.test(userAgent);
  const name = userAgent || vendor;
  let detectDevice: Device['detectDevice'] = isSafari ? 'IOS' : 'windows';
  if (/android/i.test(name)) detectDevice = 'Android';
  if (/iPad|iPhone|iPod/.test(name) && !oldWindowsPhone) detectDevice = 'IOS';
  return { isMobile, detectDevice };
}
