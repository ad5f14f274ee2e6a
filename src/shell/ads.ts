import type { Game } from './game.ts';
import { holds } from './holds.ts';
import type { ShowMessage } from './message.ts';
import { sayDismissed } from './network.ts';
import type { Settings } from './settings.ts';
import { settleSound } from './sound-level.ts';

export type AdKind = 'interstitial' | 'rewardvideo';
/** What the player is on the way to when the ad has been closed. */
type CloseAction = 'levelup' | 'welcome';

export interface AdEvents {
  loaded(kind: string): void;
  loadFailed(kind: string): void;
  willPresent(kind: string): void;
  presented(kind: string): void;
  dismissed(kind: string): void;
}

/** The ad network as the phone app offers it. Answers come later, as events. */
export interface AdPlugin {
  listen(events: AdEvents): void;
  preload(kind: AdKind, request: { unit: string; autoShow: boolean; childDirected: 'yes' }): void;
  isInterstitialReady(answer: (ready: boolean) => void): void;
  show(kind: AdKind): void;
}

interface AdWorld {
  plugin: AdPlugin;
  units: Settings['adUnits'];
  isOffline: () => boolean;
  showMessage: ShowMessage;
  story: () => Pick<Game, 'levelupLockUnlock' | 'isLastChapter'> | undefined;
}

/** The network does not always answer. After these times the game goes on without it. */
export const LOAD_LIMIT = 30_000;
export const OPEN_LIMIT = 10_000;
export const WATCH_LIMIT = 90_000;

/**
 * Keeps the next ad ready and shows it when asked. A video that comes on screen opens the padlock
 * on the level-up overlay's Next button; it need not be watched to the end.
 */
export class Ads implements AdEvents {
  isRewardLoading = false;
  isRewardLoaded = false;
  isInterstitialLoading = false;
  isInterstitialReady = false;
  private actionOnClose: CloseAction | '' = '';
  private readonly loadLimits = new Map<AdKind, ReturnType<typeof setTimeout>>();
  private showLimit: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly world: AdWorld) {
    world.plugin.listen(this);
  }

  // --- asked for by the game ------------------------------------------------------------------

  loadAd(kind: AdKind, autoShow: boolean): void {
    console.log('load ad', this.isRewardLoaded, this.isRewardLoading);
    if (kind === 'interstitial') {
      if (this.isInterstitialLoading || this.isInterstitialReady) return;
      this.isInterstitialLoading = true;
    } else {
      if (this.isRewardLoading || this.isRewardLoaded) return;
      this.isRewardLoading = true;
    }
    console.log(`${kind} is started loading`);
    clearTimeout(this.loadLimits.get(kind));
    this.loadLimits.set(
      kind,
      setTimeout(() => this.loadFailed(kind), LOAD_LIMIT),
    );
    const unit = this.world.units[kind];
    this.world.plugin.preload(kind, { unit, autoShow, childDirected: 'yes' });
  }

  playAd(kind: AdKind, closeAction: CloseAction): void {
    console.log('play ad ---', kind, closeAction);
    this.actionOnClose = closeAction;
    if (holds.isAdPlaying) return;
    if (kind === 'interstitial') {
      this.world.plugin.isInterstitialReady((ready) => {
        if (ready && !holds.isAdPlaying) this.show(kind);
      });
    } else if (this.isRewardLoaded) {
      this.show(kind);
    } else if (closeAction === 'levelup') {
      if (this.world.isOffline()) this.startInternet();
      else this.askForReward();
    }
  }

  private show(kind: AdKind): void {
    holds.isAdPlaying = true;
    settleSound();
    this.limitShow(OPEN_LIMIT, () => {
      // The player has done their part, so the way on must not stay shut.
      if (kind === 'rewardvideo' && this.actionOnClose === 'levelup') this.unlock();
      this.dismissed(kind);
    });
    this.world.plugin.show(kind);
  }

  private askForReward(): void {
    console.log('------');
    this.world.showMessage('Reward is loading...', 'long', 'Dismiss', sayDismissed);
    this.loadAd('rewardvideo', false);
  }

  startInternet(): void {
    const text = 'Internet is required to fetch you the reward';
    this.world.showMessage(text, 'indefinite', 'Ok', () => {
      sayDismissed();
      if (this.world.isOffline()) this.startInternet();
      else if (this.actionOnClose === 'levelup' && !this.isRewardLoaded) this.askForReward();
    });
  }

  // --- told by the ad network -----------------------------------------------------------------

  loaded(kind: string): void {
    console.log(`${kind}loaded`, this.world.units);
    this.loadEnded(kind, true);
    if (kind === 'interstitial') this.loadAd('rewardvideo', false);
  }

  loadFailed(kind: string): void {
    console.log(kind, 'loading failed');
    this.loadEnded(kind, false);
  }

  private loadEnded(kind: string, isReady: boolean): void {
    if (kind === 'rewardvideo') {
      this.isRewardLoaded = isReady;
      this.isRewardLoading = false;
    } else if (kind === 'interstitial') {
      this.isInterstitialReady = isReady;
      this.isInterstitialLoading = false;
    } else return;
    clearTimeout(this.loadLimits.get(kind));
  }

  willPresent(kind: string): void {
    holds.isAdShown = true;
    settleSound();
    this.limitShow(WATCH_LIMIT, () => {
      this.endShow();
      this.dismissed(kind);
    });
  }

  presented(kind: string): void {
    console.log(`${kind} present`);
    console.log('action:', this.actionOnClose);
    this.willPresent(kind);
    if (kind.toLowerCase() === 'rewardvideo' && this.actionOnClose === 'levelup') this.unlock();
  }

  dismissed(kind: string): void {
    console.log(this.actionOnClose, kind, 'dismissed');
    const isReward = kind.toLowerCase() === 'rewardvideo';
    if (!isReward && kind.toLowerCase() !== 'interstitial') return;
    this.endShow();
    if (isReward) this.isRewardLoaded = false;
    else this.isInterstitialReady = false;
    const isChapterEnd = isReward && this.actionOnClose === 'levelup';
    const isLastVideo = isChapterEnd && this.world.story()?.isLastChapter;
    this.loadAd(isLastVideo ? 'interstitial' : 'rewardvideo', false);
  }

  private endShow(): void {
    clearTimeout(this.showLimit);
    holds.isAdPlaying = false;
    holds.isAdShown = false;
    settleSound();
  }

  private limitShow(time: number, end: () => void): void {
    clearTimeout(this.showLimit);
    this.showLimit = setTimeout(end, time);
  }

  private unlock(): void {
    this.world.story()?.levelupLockUnlock();
  }
}

let ads: Ads | undefined;

export function startAds(world: AdWorld): Ads {
  ads = new Ads(world);
  return ads;
}

export function loadAd(kind: AdKind, autoShow: boolean): void {
  ads?.loadAd(kind, autoShow);
}

/** Shows an ad if there is one. The player then goes on the way named by `closeAction`. */
export function playAd(kind: AdKind, closeAction: CloseAction): void {
  ads?.playAd(kind, closeAction);
}
