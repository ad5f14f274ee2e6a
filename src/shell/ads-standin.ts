import type { AdEvents, AdPlugin } from './ads.ts';

/** Time between the events, so that each comes after the call that set it off has returned. */
const SOON = 25;

/**
 * Takes the ad network's place where there is none. A video is always ready, opens and closes by
 * itself at once and covers nothing, so the way on opens for everyone.
 */
export function adStandIn(): AdPlugin {
  let events: AdEvents | undefined;
  return {
    listen(to) {
      events = to;
    },
    preload(kind) {
      const isVideo = kind === 'rewardvideo';
      setTimeout(() => (isVideo ? events?.loaded(kind) : events?.loadFailed(kind)), SOON);
    },
    isInterstitialReady(answer) {
      setTimeout(() => answer(false), SOON);
    },
    show(kind) {
      setTimeout(() => events?.willPresent(kind), SOON);
      setTimeout(() => events?.presented(kind), 2 * SOON);
      setTimeout(() => events?.dismissed(kind), 3 * SOON);
    },
  };
}
