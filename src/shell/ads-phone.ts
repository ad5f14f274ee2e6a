import type { AdKind, AdPlugin } from './ads.ts';

interface PhoneAd {
  load(): Promise<void>;
  isLoaded(): Promise<boolean>;
  show(): Promise<unknown>;
}

type MakeAd = new (options: { adUnitId: string }) => PhoneAd;

/** The part of the app's ad plugin (`admob-plus-cordova`) that the game uses. */
export interface PhoneAds {
  configure(config: {
    tagForChildDirectedTreatment: true;
    maxAdContentRating: 'G';
  }): Promise<unknown>;
  start(): Promise<unknown>;
  InterstitialAd: MakeAd;
  RewardedAd: MakeAd;
}

const EVENT_NAME = { interstitial: 'interstitial', rewardvideo: 'rewarded' } as const;
const KINDS = Object.keys(EVENT_NAME) as AdKind[];

/** Failures reach the game as events, so a refused request is dropped here. */
const drop = () => {};

export function phoneAds(plugin: PhoneAds): AdPlugin {
  const ready = plugin
    .configure({ tagForChildDirectedTreatment: true, maxAdContentRating: 'G' })
    .then(() => plugin.start());
  const ads = new Map<AdKind, PhoneAd>();
  let tellWillPresent: (kind: AdKind) => void = drop;
  const show = (kind: AdKind) => {
    tellWillPresent(kind);
    ads.get(kind)?.show().catch(drop);
  };
  return {
    listen(events) {
      tellWillPresent = (kind) => events.willPresent(kind);
      for (const kind of KINDS) {
        const on = (what: string, tell: () => void) =>
          document.addEventListener(`admob.${EVENT_NAME[kind]}.${what}`, tell);
        on('load', () => events.loaded(kind));
        on('loadfail', () => events.loadFailed(kind));
        on('show', () => events.presented(kind));
        on('showfail', () => events.dismissed(kind));
        on('dismiss', () => events.dismissed(kind));
      }
    },
    preload(kind, { unit, autoShow }) {
      const Ad = kind === 'interstitial' ? plugin.InterstitialAd : plugin.RewardedAd;
      const ad = ads.get(kind) ?? new Ad({ adUnitId: unit });
      ads.set(kind, ad);
      ready
        .then(() => ad.load())
        .then(() => autoShow && show(kind))
        .catch(drop);
    },
    isInterstitialReady(answer) {
      const ad = ads.get('interstitial');
      if (ad) ad.isLoaded().then(answer, () => answer(false));
      else answer(false);
    },
    show,
  };
}
