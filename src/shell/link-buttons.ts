import type { Clip } from '../stage/clip.ts';
import { holds } from '../stage/holds.ts';

const LINK_BAR = ['BtnFacebook', 'BtnYouTube', 'BtnZWM', 'moreBtn', 'fullScreenBtn'];

/**
 * Names the link buttons of a new screen, so that press rules know them, and opens or closes them.
 * Where links may be shown, the makers' logo alone is seen; the others are kept for partners.
 */
export function allBtnName(currentScreen: Clip | null, creditScreen: Clip | null): void {
  if (!currentScreen) return;
  const mayShow = holds.showLink;
  for (const name of LINK_BAR) {
    const button = currentScreen.find(name);
    if (button) button.name = name;
  }
  const facebook = currentScreen.find('BtnFacebook');
  if (facebook) {
    facebook.visible = false;
    facebook.takesPresses = false;
  }
  const youTube = currentScreen.find('BtnYouTube');
  if (youTube) {
    youTube.takesPresses = false;
    if (mayShow) youTube.visible = false;
  }
  const logo = currentScreen.find('BtnZWM');
  if (logo) {
    logo.visible = true;
    logo.takesPresses = mayShow;
    if (mayShow) logo.whole = true;
  }
  const more = currentScreen.find('moreBtn');
  if (more) {
    more.takesPresses = mayShow;
    if (mayShow) {
      more.visible = false;
      more.whole = true;
    }
  }
  const area = creditScreen?.find('orvoURL');
  if (area) area.takesPresses = mayShow;
}

/** The full-screen button never shows; phones fill the screen by themselves. */
export function toogleFullScreenBtn(currentScreen: Clip | null): void {
  const button = currentScreen?.find('fullScreenBtn');
  if (button) button.visible = false;
}

/** Where a pressed link button would lead. None of them leads out of the game. */
export function allBtnLinks(_name: string): void {}
