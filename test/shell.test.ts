/*
 * Tests the code around a game: its lists of pictures and sounds, the loading queue, device
 * detection, the fit of the canvas, the sound level and the link service. Much of it is tables of
 * input and expected answer. Sound and links meet in one mutable object, `holds`: what happens to
 * the player changes it, the volume is worked out from it, and the link check leaves its verdict
 * there. It is therefore put back before each test.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { handleVisibilityChange, onPause, onResume } from '../src/shell/away.ts';
import { deviceOf } from '../src/shell/device.ts';
import { holds } from '../src/shell/holds.ts';
import { checkLinkStatus, reportedDomain } from '../src/shell/links.ts';
import { manifest, sound_manifest } from '../src/shell/manifest.ts';
import { settleOrientation } from '../src/shell/portrait.ts';
import { preload } from '../src/shell/preload.ts';
import { fitWindow } from '../src/shell/scaling.ts';
import { settleSound, soundLevel } from '../src/shell/sound-level.ts';
import { SoundLog } from '../src/sound/log.ts';
import { useSoundBackend } from '../src/sound/sound.ts';

/**
 * Taken once, while the module loads and before a test has run. The copy is shallow: assigning it
 * back resets the fields it has, but would not remove one that was added later.
 */
const start = { ...holds };

beforeEach(() => {
  Object.assign(holds, start);
  vi.spyOn(console, 'log').mockReturnValue();
});

test('every picture and sound has an address of its own', () => {
  const all = [...manifest, ...sound_manifest];
  // Ids are compared in lower case, so two that differ only in capitals count as a clash.
  expect(new Set(all.map(({ id }) => id.toLowerCase())).size).toBe(all.length);
  // Only pictures must carry the thirteen digits after the question mark; a sound's address ends
  // with its file name, as in the last expectation below.
  for (const { src } of manifest) expect(src).toMatch(/^images\/\w+\.(png|jpg)\?\d{13}$/);
  expect(all).toContainEqual({ id: 'Layer2', src: expect.stringContaining('/Layer2.jpg?') });
  expect(all).toContainEqual({ id: 'doorOpen', src: 'sounds/DoorOpen.mp3' });
});

test('the queue keeps its order and its limit', async () => {
  let inFlight = 0;
  let most = 0;
  const started: number[] = [];
  const progress: number[] = [];
  // Each load is a function, so nothing starts until the queue calls it. The uneven waits let
  // later loads overtake earlier ones: number 6 takes 6 ms, number 7 next to nothing.
  const loads = Array.from({ length: 50 }, (_, i) => async () => {
    started.push(i);
    most = Math.max(most, ++inFlight);
    await new Promise((done) => setTimeout(done, i % 7));
    inFlight--;
  });
  await preload(loads, 20, (loaded) => progress.push(loaded));
  // Exactly 20: a higher number would break the limit, a lower one would leave places in the queue
  // unused.
  expect(most).toBe(20);
  expect(started).toEqual(loads.map((_, i) => i));
  // Progress is the share of loads that are done, whichever they are, so it climbs evenly from
  // 0.02 to 1 although they finish out of order.
  expect(progress).toEqual(loads.map((_, i) => (i + 1) / 50));
});

test.each([
  // what it says, how many fingers its screen feels at once
  ['Mozilla/5.0 (Windows NT 10.0) AppleWebKit/537 Chrome/130.0 Safari/537', 10, false, 'windows'],
  ['Mozilla/5.0 (Windows NT 10.0; rv:130.0) Gecko/20100101 Firefox/130.0', 0, false, 'windows'],
  ['Mozilla/5.0 (Macintosh) Version/17.0 Safari/605.1', 0, true, 'IOS'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1 (KHTML, like Gecko)', 5, true, 'IOS'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1 (KHTML, like Gecko)', 0, false, 'windows'],
  ['Mozilla/5.0 (Linux; Android 4.1) Version/4.0 Mobile Safari/534.30', 2, true, 'Android'],
  ['Mozilla/5.0 (Linux; Android 14) Chrome/130.0 Mobile Safari/537.36', 5, true, 'Android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0) AppleWebKit/605.1 Mobile/15E148', 5, true, 'IOS'],
  ['some ipad app', 5, true, 'windows'],
])('%s, %i fingers', (userAgent, maxTouchPoints, isMobile, detectDevice) => {
  // The two answers are found separately and need not agree: 'some ipad app' is mobile, yet its
  // device is 'windows'. The finger count decides where the text cannot: the same Macintosh line
  // is 'IOS' with 5 fingers and 'windows' with 0.
  expect(deviceOf({ userAgent, vendor: '', maxTouchPoints })).toEqual({ isMobile, detectDevice });
});

test.each([
  // type, window, pixel ratio, the canvas's own pixels, its size on the page
  [1, [1600, 480], 1, [800, 480], [800, 480]],
  [3, [1600, 480], 1, [1600, 480], [1600, 480]],
  [1, [800, 480], 2, [1600, 960], [800, 480]],
  [1, [1920, 1080], 1, [1800, 1080], [1800, 1080]],
  [1, [1024, 768], 1, [1024, 614], [1024, 614.4]],
  [3, [843, 391], 2.625, [2212, 1026], [843, 391]],
] as const)('scale type %i in a window of %j at %f', (type, window, ratio, drawn, shown) => {
  const [width, height] = window;
  // Type 1 keeps the shape of 800 by 480 and takes the smaller scale: 1920 by 1080 allows 2.4 and
  // 2.25, so the canvas becomes 1800 by 1080. Type 3 fills the window.
  const fit = fitWindow(type, { width: 800, height: 480 }, { width, height }, ratio);
  // The canvas's own pixels are whole numbers, rounded down: 843 * 2.625 = 2212.875 gives 2212.
  // The size on the page keeps its fraction, as in 614.4 against 614.
  expect(fit.drawn).toEqual({ width: drawn[0], height: drawn[1] });
  expect(fit.shown.width).toBeCloseTo(shown[0]);
  expect(fit.shown.height).toBeCloseTo(shown[1]);
});

describe('sound', () => {
  test('is on only when nothing holds it, and an ad has a level of its own', () => {
    const level = (change: object) => soundLevel({ ...start, ...change });
    expect(level({})).toEqual({ volume: 1, muted: false });
    const off = [{ isSound: false }, { active: false }, { lockGame: 1 }, { Paused: true }];
    // Any one of the four is enough to turn the sound down, and it goes to 0.0001 without being
    // muted. Only sleep adds the mute.
    for (const hold of off) expect(level(hold)).toEqual({ volume: 0.0001, muted: false });
    expect(level({ active: false, isAsleep: true })).toEqual({ volume: 0.0001, muted: true });
    expect(level({ isAdPlaying: true })).toEqual({ volume: 0.001, muted: true });
    // The ad's level wins over the pause: 0.001, not 0.0001.
    expect(level({ isAdShown: true, Paused: true })).toEqual({ volume: 0.001, muted: true });
  });

  /** The player leaves and comes back in every way; each step tells the volume and the pauses. */
  test.each([
    ['in a level', {}, 'hide 0.0001 paused, show 0.0001'],
    ['on a screen', { isScreen: true }, 'hide 0.0001 paused, show 1'],
    [
      'while loading',
      { gameStarted: false },
      'hide 0.0001, show 1, hide 0.0001, turn 0.0001, show 1',
    ],
    ['upright', { gameMode: 'portrait', lockGame: 1 }, 'hide 0.0001, show 0.0001, turn 1'],
    [
      'upright in the background',
      { isScreen: true },
      'upright 0.0001, hide 0.0001, turn 0.0001, show 1',
    ],
    ['behind an ad', { isAdPlaying: true }, 'hide 0.001, show 0.001'],
    ['from a sleeping phone', { isScreen: true }, 'sleep 0 paused, hide 0 paused, show 0, wake 1'],
    [
      'to a page still hidden',
      { isScreen: true },
      'hide 0.0001 paused, sleep 0 paused, wake 0.0001, show 1',
    ],
  ])('%s: comes back with the player', (_, hold, steps) => {
    const log = new SoundLog();
    useSoundBackend(log);
    // `isScreen` belongs to this test alone and is taken out here, so that it does not end up in
    // `holds`.
    const { isScreen, ...change } = { isScreen: false, ...hold };
    Object.assign(holds, start, { gameStarted: true, gameMode: 'landscape' }, change);
    let paused = false;
    const story = () => ({
      callPause: () => {
        paused = true;
        // In a level the pause outlasts the player's return, so 'show' still tells 0.0001. On a
        // screen nothing stays paused, and 'show' tells 1.
        if (!isScreen) holds.Paused = true;
        // The volume has to be settled again after `Paused` has changed, or the log would keep the
        // level from before.
        settleSound();
      },
    });
    const act: Record<string, () => void> = {
      hide: () => handleVisibilityChange(true, story),
      show: () => handleVisibilityChange(false, story),
      sleep: () => onPause(story),
      wake: onResume,
      upright: () => settleOrientation(true),
      turn: () => settleOrientation(false),
    };
    for (const step of steps.split(', ')) {
      // Cleared before each step, so that 'paused' is told only by the step that called for the
      // pause.
      paused = false;
      act[step.split(' ')[0] as string]?.();
      // Muted reads as 0, which tells sleep apart from a mere 0.0001. An ad is muted as well, but
      // there the volume itself is of interest, so it is told as 0.001.
      const volume = log.level.muted && !holds.isAdPlaying ? 0 : log.level.volume;
      expect(`${step.split(' ')[0]} ${volume}${paused ? ' paused' : ''}`).toBe(step);
    }
  });
});

describe('the link service', () => {
  const links = {
    service: 'https://links.test',
    defaultAddress: 'https://portal.test/games?x',
    partnerHost: 'partner.test',
    partnerReportedAs: 'known.test',
  };

  test.each([
    ['http://play.test:8080/walk/?a=1#b', 'play.test:8080'],
    ['https://play.test?from=http://other.test/', 'play.test'],
    ['https://partner.test/walk', 'known.test'],
    ['file:///android_asset/www/index.html', 'file:'],
    ['', 'portal.test'],
    ['https://cdn.test/walk?id=7&REF=https:partner.test&b=1', 'partner.test'],
    ['https://play.test/cdn/?ref=short', ''],
    ['https://cdn.test/walk?xref=https://play.test', null],
    ['https://CDN.test/walk', 'CDN.test'],
  ])('knows %s as %s', (address, domain) => {
    // Each address is tried twice, as the page's own and as the referrer of a framed page. The
    // unused one is no.test, which would show up in the answer if the wrong one were read.
    expect(reportedDomain({ isFramed: false, referrer: 'https://no.test', address }, links)).toBe(
      domain,
    );
    expect(
      reportedDomain({ isFramed: true, referrer: address, address: 'https://no.test' }, links),
    ).toBe(domain);
  });

  const where = { isFramed: false, referrer: '', address: 'https://play.test/' };
  const site = { web_url: 'https://play.test/?a=1&b=2' };

  test.each([
    ['off', [200, site], [200, { adcode: '1' }], false],
    ['off, as a number', [200, site], [200, { adcode: 1 }], false],
    ['on', [200, site], [200, { adcode: '0' }], true],
    ['nothing known', [200, site], [200, { adcode: 'yes' }], true],
    ['an error', [200, site], [500, { adcode: '1' }], true],
    ['a page', [200, site], [200, '<html>'], true],
    ['no address', [200, {}], [200, { adcode: '1' }], false],
    ['a refusal at first', [204, null], null, true],
    ['a page at first', [200, '<html>'], null, true],
    ['a list at first', [200, []], null, true],
    ['nothing at all', null, null, true],
  ] as const)('answers %s', async (_, first, second, showLink) => {
    // The answers are handed out in order, one for each request. Null, or an empty list, makes the
    // request throw a TypeError, as fetch does without a network.
    const answers = [first, second];
    const requests: string[] = [];
    const request = async (address: string | URL | Request, options?: RequestInit) => {
      requests.push(`${options?.method ?? 'GET'} ${address} ${options?.body ?? ''}`);
      const answer = answers.shift();
      if (!answer) throw new TypeError('no network');
      const [status, body] = answer;
      const text = typeof body === 'string' ? body : JSON.stringify(body);
      // A Response with status 204 must have no body; its constructor throws if it is given one.
      return new Response(status === 204 ? null : text, { status });
    };
    await checkLinkStatus(where, links, request);
    // Only an adcode of 1, as text or as a number, takes the link away. Errors, pages and unknown
    // answers leave it shown.
    expect(holds.showLink).toBe(showLink);
    expect(requests[0]).toBe(
      'GET https://links.test/check_access/check_link.php?domain_name=play.test ',
    );
    // The address from the first answer must arrive fully encoded, or its '&b=2' would be read as
    // a second field. An answer without an address still leads to a second request, with an empty
    // url.
    const url = first?.[1] === site ? 'https%3A%2F%2Fplay.test%2F%3Fa%3D1%26b%3D2' : '';
    expect(requests.slice(1)).toEqual(
      second ? [`POST https://links.test/check_access/check_adstext.php url=${url}`] : [],
    );
  });

  test('is not asked about an address that hides the site', async () => {
    const request = vi.fn();
    // An address with 'cdn' in it and no ref gives null for a domain, so there is nothing to ask
    // about.
    await checkLinkStatus({ ...where, address: 'https://cdn.test/' }, links, request);
    expect(request).not.toHaveBeenCalled();
  });
});
