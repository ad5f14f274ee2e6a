import { fillScreen, isScreenFilled, mayFillScreen } from '../shell/full-screen.ts';
import { holds } from '../shell/holds.ts';
import { playSound } from '../sound/sound.ts';
import type { Clip } from '../stage/clip.ts';

const LINK_BAR = ['BtnFacebook', 'BtnYouTube', 'BtnZWM', 'moreBtn', 'fullScreenBtn'];

/**
 * Names the link buttons of a new screen, so that press rules know them, and opens or closes them.
 * Where links may be shown, the makers' logo alone is seen; the others are kept for partners.
 */
export function allBtnName(currentScreen: Clip | null, creditScreen: Clip | null): void {
  if (!currentScreen) return;
  const mayShow = holds.showLink;
  for (const name of LINK_BAR) {
    const button = currentScreen.seek(name);
    if (button) button.name = name;
  }
  const facebook = currentScreen.seek('BtnFacebook');
  if (facebook) {
    facebook.visible = false;
    facebook.takesPresses = false;
  }
  const youTube = currentScreen.seek('BtnYouTube');
  if (youTube) {
    youTube.takesPresses = false;
    if (mayShow) youTube.visible = false;
  }
  const logo = currentScreen.seek('BtnZWM');
  if (logo) {
    logo.visible = true;
    logo.takesPresses = mayShow;
    if (mayShow) logo.whole = true;
  }
  const more = currentScreen.seek('moreBtn');
  if (more) {
    more.takesPresses = mayShow;
    if (mayShow) {
      more.visible = false;
      more.whole = true;
    }
  }
  const area = creditScreen?.seek('orvoURL');
  if (area) area.takesPresses = mayShow;
}

/** The full-screen button never shows; phones fill the screen by themselves. */
export function toogleFullScreenBtn(currentScreen: Clip | null): void {
  const button = currentScreen?.seek('fullScreenBtn');
  if (button) button.visible = false;
}

/** On a desktop the button goes both ways and shows which; a phone leaves a full screen by itself. */
export function switchFullScreen(button: Clip): void {
  playSound('clickSound');
  if (!mayFillScreen()) return;
  const isFilled = holds.isMobile || !isScreenFilled();
  fillScreen(isFilled);
  if (holds.isMobile) return;
  const [enter, leave] = [button.seek('fullScreen1'), button.seek('fullScreen2')];
  if (enter) enter.visible = !isFilled;
  if (leave) leave.visible = isFilled;
}

/** Where a pressed link button would lead. None of them leads out of the game. */
export function allBtnLinks(_name: string): void {}
