/*
 * Drives the ad service through its whole round of loading, showing and closing, with the test
 * itself playing the part of the plugin that reports back. `setUp` records requests and messages,
 * while the flags on `ads` and the shared `holds` tell what the service believes is going on.
 * Sound is followed as well, since an ad mutes the game and its end must bring back the level that
 * the other holds permit. Timers are faked, so the limits for a silent network pass at once.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { state } from '../src/controller/state.ts';
import { addLevel } from '../src/controller/story.ts';
import { game } from '../src/game.ts';
import { home } from '../src/levels/home/index.ts';
import { levels } from '../src/levels/index.ts';
import { type AdKind, Ads, LOAD_LIMIT, OPEN_LIMIT, WATCH_LIMIT } from '../src/shell/ads.ts';
import { adStandIn } from '../src/shell/ads-standin.ts';
import { holds } from '../src/shell/holds.ts';
import { settleSound } from '../src/shell/sound-level.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';

/**
 * A copy from before any test has run. `holds` is shared by the whole program, so it is put back
 * from here.
 */
const start = { ...holds };

/** The ad service between a plugin, a message strip and a story that write down what they are told. */
function setUp() {
  const asked: string[] = [];
  const messages: { text: string; duration: string; button: string; press: () => void }[] = [];
  // Switches that a test may turn halfway: the functions below read them afresh at each call.
  // `unlocked` counts how often Next was opened.
  const phone = { isOffline: false, isInterstitialReady: false, unlocked: 0 };
  const ads = new Ads({
    plugin: {
      listen() {},
      preload: (kind, { unit, autoShow, childDirected }) =>
        asked.push(`preload ${kind} ${unit} ${autoShow} ${childDirected}`),
      // Answers only after the calling code has finished, so a test has to await once before it
      // can see the outcome.
      isInterstitialReady: (answer) => queueMicrotask(() => answer(phone.isInterstitialReady)),
      show: (kind) => asked.push(`show ${kind}`),
    },
    units: { interstitial: 'unit-i', rewardvideo: 'unit-r' },
    isOffline: () => phone.isOffline,
    showMessage: (text, duration, button, press) =>
      messages.push({ text, duration, button, press }),
    // Built anew at each call, so whether this is the last chapter goes by the level at that
    // moment.
    story: () => ({
      levelupLockUnlock: () => phone.unlocked++,
      isLastChapter: game.isLastChapter,
    }),
  });
  // Lists the flags that are on, in a fixed order. Comparing with the whole list thus also proves
  // that the others are off.
  const flags = () =>
    [
      ads.isRewardLoading && 'reward loading',
      ads.isRewardLoaded && 'reward loaded',
      ads.isInterstitialLoading && 'interstitial loading',
      ads.isInterstitialReady && 'interstitial ready',
      holds.isAdPlaying && 'playing',
    ].filter(Boolean);
  /** What the plugin was asked for since the last call. */
  const requests = () => asked.splice(0);
  return { ads, phone, messages, flags, requests };
}

/**
 * The last two words are `autoShow` and `childDirected`, so a change to either of them fails every
 * comparison with these lines.
 */
const PRELOAD = {
  rewardvideo: 'preload rewardvideo unit-r false yes',
  interstitial: 'preload interstitial unit-i false yes',
};

let sound: SoundLog;

beforeEach(() => {
  // Holds and backend come before `settleSound`: the level depends on the holds, and it has to
  // reach the new log.
  Object.assign(holds, start);
  sound = new SoundLog();
  useSoundBackend(sound);
  settleSound();
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  // Vitest calls the returned function after each test.
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

test('a rewarded video is loaded, shown, unlocks Next as it comes on screen, and is followed by the next', () => {
  const { ads, flags, requests, phone } = setUp();
  ads.loadAd('rewardvideo', false);
  // While a load is under way, a second call sends no request.
  ads.loadAd('rewardvideo', false);
  expect(requests()).toEqual([PRELOAD.rewardvideo]);
  expect(flags()).toEqual(['reward loading']);

  ads.loaded('rewardvideo');
  expect(flags()).toEqual(['reward loaded']);

  // Connected or not does not matter once it has loaded; a second press asks for nothing.
  phone.isOffline = true;
  ads.playAd('rewardvideo', 'levelup');
  ads.playAd('rewardvideo', 'levelup');
  expect(requests()).toEqual(['show rewardvideo']);
  expect(flags()).toEqual(['reward loaded', 'playing']);
  expect(sound.level.muted).toBe(true);

  // The sound is off before the video is on screen, but Next is still locked. It takes `presented`
  // to open it.
  ads.willPresent('rewardvideo');
  expect([sound.level, phone.unlocked]).toEqual([{ volume: 0.001, muted: true }, 0]);
  ads.presented('rewardvideo');
  expect([sound.level, phone.unlocked]).toEqual([{ volume: 0.001, muted: true }, 1]);

  ads.dismissed('rewardvideo');
  expect(sound.level).toEqual({ volume: 1, muted: false });
  expect(flags()).toEqual(['reward loading']);
  expect(requests()).toEqual([PRELOAD.rewardvideo]);
});

test('Play Again shows an interstitial when one is ready, and asks for a video after it', async () => {
  const { ads, flags, requests, phone } = setUp();
  ads.loadAd('interstitial', false);
  expect(flags()).toEqual(['interstitial loading']);
  ads.loaded('interstitial');
  // Once the interstitial is there, the service goes on to load a video by itself.
  expect(flags()).toEqual(['reward loading', 'interstitial ready']);
  expect(requests()).toEqual([PRELOAD.interstitial, PRELOAD.rewardvideo]);

  // The service's own flag says ready, but the plugin has the last word. Its answer is no, so
  // nothing is shown and the flags stay as they are.
  ads.playAd('interstitial', 'welcome');
  await Promise.resolve();
  expect([requests(), flags()]).toEqual([[], ['reward loading', 'interstitial ready']]);

  phone.isInterstitialReady = true;
  ads.playAd('interstitial', 'welcome');
  // The answer comes later, so the win screen still finds no ad playing.
  expect(holds.isAdPlaying).toBe(false);
  await Promise.resolve();
  expect(requests()).toEqual(['show interstitial']);
  expect(holds.isAdPlaying).toBe(true);

  ads.presented('interstitial');
  expect(phone.unlocked).toBe(0);
  // The video that was loading alongside fails here. Were it still under way, closing the
  // interstitial would send no new request, just as a repeated `loadAd` sends none.
  ads.loadFailed('rewardvideo');
  ads.dismissed('interstitial');
  expect(flags()).toEqual(['reward loading']);
  expect(requests()).toEqual([PRELOAD.rewardvideo]);
});

test.each<AdKind>(['rewardvideo', 'interstitial'])(
  'a %s that fails to load is asked for again',
  (kind) => {
    const { ads, flags, requests, messages } = setUp();
    ads.loadAd(kind, false);
    ads.loadFailed(kind);
    expect([flags(), messages]).toEqual([[], []]);
    ads.loadAd(kind, false);
    expect(requests()).toEqual([PRELOAD[kind], PRELOAD[kind]]);
  },
);

test('Next without a loaded video says so, and asks for one once', () => {
  const { ads, requests, messages } = setUp();
  ads.playAd('rewardvideo', 'levelup');
  // The second press gets its message too, but finds the load already begun, so one request is all
  // there is.
  ads.playAd('rewardvideo', 'levelup');
  expect(requests()).toEqual([PRELOAD.rewardvideo]);
  expect(messages).toMatchObject([
    { text: 'Reward is loading...', duration: 'long', button: 'Dismiss' },
    { text: 'Reward is loading...', duration: 'long', button: 'Dismiss' },
  ]);
});

test('Next without a connection asks for one until it is there; no ad then springs up by itself', () => {
  const { ads, phone, requests, messages } = setUp();
  const required = 'Internet is required to fetch you the reward';
  phone.isOffline = true;
  ads.playAd('rewardvideo', 'levelup');
  // Pressing the button of the message tries again. Still offline, it brings the same message a
  // second time.
  messages.at(-1)?.press();
  expect(messages.map(({ text }) => text)).toEqual([required, required]);
  expect(messages.at(-1)).toMatchObject({ duration: 'indefinite', button: 'Ok' });
  expect(requests()).toEqual([]);

  phone.isOffline = false;
  messages.at(-1)?.press();
  expect(messages.at(-1)?.text).toBe('Reward is loading...');
  expect(requests()).toEqual([PRELOAD.rewardvideo]);

  ads.loaded('rewardvideo');
  // The same button once more, now that the video has loaded: no fourth message and no 'show'
  // request, so the ad waits for a press on Next.
  messages[1]?.press();
  expect([messages.length, requests()]).toEqual([3, []]);
});

describe('the game goes on without an ad network that falls silent', () => {
  test('while loading', () => {
    const { ads, flags } = setUp();
    ads.loadAd('rewardvideo', false);
    // Without this limit the loading flag would stay on, and it is that flag which holds back
    // further requests.
    vi.advanceTimersByTime(LOAD_LIMIT);
    expect(flags()).toEqual([]);
  });

  test('before the video opens: Next opens all the same', () => {
    const { ads, flags, phone } = setUp();
    ads.loadAd('rewardvideo', false);
    ads.loaded('rewardvideo');
    ads.playAd('rewardvideo', 'levelup');
    // `presented` has not been called here. The limit alone opens Next, gives the sound back and
    // starts loading another video.
    vi.advanceTimersByTime(OPEN_LIMIT);
    expect(phone.unlocked).toBe(1);
    expect(flags()).toEqual(['reward loading']);
    expect(sound.level).toEqual({ volume: 1, muted: false });
  });

  test.each(['rewardvideo', 'interstitial', 'banner'])('after a %s has opened', (kind) => {
    const { ads } = setUp();
    ads.presented(kind);
    // Checks both sides of the limit: one millisecond before it the game is still muted, and on it
    // the sound returns. No load came first, so `presented` alone is enough to start this clock.
    vi.advanceTimersByTime(WATCH_LIMIT - 1);
    expect(sound.level.muted).toBe(true);
    vi.advanceTimersByTime(1);
    expect(sound.level).toEqual({ volume: 1, muted: false });
  });
});

test('a closed ad does not turn the sound on behind the portrait hint or against the player', () => {
  for (const hold of [{ isSound: false }, { lockGame: 1 }, { Paused: true }, { active: false }]) {
    const { ads } = setUp();
    // The later argument wins, so each round has just its own hold set and nothing left over from
    // the round before.
    Object.assign(holds, start, hold);
    ads.presented('rewardvideo');
    ads.dismissed('rewardvideo');
    expect(sound.level).toEqual({ volume: 0.0001, muted: false });
  }
});

/** A new level takes the next free number, wherever in the story it comes. */
const NEW = levels.length + 1;

test.each([
  [1, 'rewardvideo'],
  [5, 'rewardvideo'],
  [7, 'rewardvideo'],
  [9, 'interstitial'],
  // The win screen is up.
  [10, 'interstitial'],
  [NEW, 'rewardvideo'],
] as const)('after the video of level %i the next ad is the %s', (currentLevel, next) => {
  // The level number is shared state and would otherwise leak into the tests that follow.
  onTestFinished(() => void (state.currentLevel = 1));
  for (const { number, rules } of levels) addLevel(number, rules);
  // The highest number of all, yet its chapter leads on to 3. It expects a video, which shows that
  // being last depends on the story's order and not on the number.
  addLevel(NEW, { ...home.rules, chapterEnd: { first: NEW, next: 3 } });
  state.currentLevel = currentLevel;
  const { ads, requests } = setUp();
  // With nothing loaded, the first press only asks for a video. After `loaded`, the second press
  // shows it.
  ads.playAd('rewardvideo', 'levelup');
  ads.loaded('rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  // Empties the record, so that only what closing the video asks for is compared.
  requests();
  ads.dismissed('rewardvideo');
  expect(requests()).toEqual([PRELOAD[next]]);
});

test('where there is no ad network, the first press opens Next, after the press has been dealt with', () => {
  let unlocked = 0;
  const ads = new Ads({
    plugin: adStandIn(),
    units: { interstitial: '', rewardvideo: '' },
    // Offline on purpose: here that must not matter, and a message about the connection would fail
    // the test through `showMessage`.
    isOffline: () => true,
    showMessage: () => expect.unreachable(),
    story: () => ({ levelupLockUnlock: () => unlocked++, isLastChapter: false }),
  });
  ads.loadAd('rewardvideo', false);
  for (const chapter of [1, 2, 3, 4]) {
    vi.advanceTimersByTime(200);
    ads.playAd('rewardvideo', 'levelup');
    // Directly after the press nothing has changed yet. In the second round the count is still 1
    // here and becomes 2 within the next 100 milliseconds.
    expect(unlocked).toBe(chapter - 1);
    vi.advanceTimersByTime(100);
    expect(unlocked).toBe(chapter);
    expect(sound.level).toEqual({ volume: 1, muted: false });
  }
});
