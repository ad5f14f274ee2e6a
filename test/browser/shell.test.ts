import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { RATE } from '../../audio/dsp/signal.ts';
import { encode } from '../../audio/mp3.ts';
import table from '../../src/sound/table.json' with { type: 'json' };
import {
  desktop,
  hidePage,
  newPage,
  openGame,
  phone,
  placeOf,
  scriptOf,
  stopBrowser,
} from '../../tools/page.ts';
import { withoutMedia } from './media.ts';

afterAll(stopBrowser);

/** A sound file with this wave. */
function recording(seconds: number, wave: (second: number) => number): Buffer {
  const rate = 8000;
  const file = Buffer.alloc(44 + 2 * seconds * rate);
  file.write('RIFF\0\0\0\0WAVEfmt ');
  file.writeUInt32LE(file.length - 8, 4);
  file.writeUInt32LE(16, 16);
  file.writeUInt32LE(0x10001, 20);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(2 * rate, 28);
  file.writeUInt32LE(0x100002, 32);
  file.write('data', 36);
  file.writeUInt32LE(file.length - 44, 40);
  for (let i = 0; i < seconds * rate; i++) {
    file.writeInt16LE(32000 * wave(i / rate), 44 + 2 * i);
  }
  return file;
}

/** Whatever music is on, it is heard at once. */
const tone = () => recording(2, (second) => 0.5 * Math.sin(2 * Math.PI * 400 * second));

/** Listens in on everything that goes to the loudspeaker; hears the last half second. */
const microphone = `
  const connect = AudioNode.prototype.connect;
  window.hear = () => ({ samples: [0], rate: 1 });
  window.loudspeakers = [];
  AudioNode.prototype.connect = function (to, ...rest) {
    if (to instanceof AudioDestinationNode) {
      const ear = new AnalyserNode(this.context, { fftSize: 32768 });
      const samples = new Float32Array(ear.fftSize);
      connect.call(this, ear);
      window.loudspeaker = this.context;
      loudspeakers.push(this.context);
      window.hear = () => {
        ear.getFloatTimeDomainData(samples);
        return { samples, rate: this.context.sampleRate };
      };
    }
    return connect.call(this, to, ...rest);
  };`;

const isHeard = (page: Page) =>
  page.evaluate('Math.max(...hear().samples.slice(-2000).map(Math.abs)) > 0.1');

const becomes = (page: Page, heard: boolean) => expect.poll(() => isHeard(page)).toBe(heard);

const CLIMB = 40;
/** It rises all the time, so any piece of it tells how loud it is played, and from where. */
const climb = () => recording(CLIMB, (second) => second / CLIMB);

/** Waits until a climb is heard at this volume; says which second of it, and how late it is then. */
async function hearClimb(page: Page, volume: number): Promise<{ second: number; at: number }> {
  let heard = { volume: 0, second: 0, at: 0 };
  const listen = async () => {
    heard = await page.evaluate(`(() => {
      const { samples, rate } = hear();
      const now = samples.at(-1);
      const rise = 2 * (now - (samples.at(-1 - rate / 2) ?? 0));
      return { volume: rise * ${CLIMB}, second: now / rise, at: performance.now() / 1000 };
    })()`);
    return heard.volume;
  };
  await expect.poll(listen).toBeCloseTo(volume, 1);
  return heard;
}

const canvasBox = (page: Page) => page.locator('#canvas').boundingBox();

test.each([
  ['desktop', desktop, { x: 40, y: 0, width: 1200, height: 720 }],
  ['phone', phone, { x: 0, y: 0, width: 844, height: 390 }],
])(
  'on a %s the game boots, fits, falls silent when left and comes back when touched',
  async (name, device, stage) => {
    const page = await newPage(device);
    const press = (x: number, y: number) =>
      name === 'phone' ? page.touchscreen.tap(x, y) : page.mouse.click(x, y);
    await page.addInitScript(microphone);
    await page.route('**/sounds/*', (route) => route.fulfill({ body: tone() }));
    await openGame(page);

    expect(await canvasBox(page)).toEqual(stage);
    expect(await page.evaluate('game.root.added.at(-1).symbol')).toBe('Welcome');

    expect(await isHeard(page)).toBe(false);
    await press(5, 200);
    await becomes(page, true);

    const { width, height } = device.viewport as { width: number; height: number };
    const hint = page.getByAltText('Play in landscape mode');
    const overlay = page.locator('#blackpatch');
    await page.setViewportSize({ width: height, height: width });
    await hint.waitFor({ state: 'visible' });
    await becomes(page, false);
    await page.setViewportSize({ width, height });
    await hint.waitFor({ state: 'hidden' });
    await becomes(page, true);
    expect(await canvasBox(page)).toEqual(stage);

    await hidePage(page, true);
    await becomes(page, false);
    await hidePage(page, false);
    await becomes(page, true);
    expect(await overlay.isVisible()).toBe(false);

    await page.evaluate('game.start()');
    await hidePage(page, true);
    await overlay.waitFor({ state: 'visible' });
    await hidePage(page, false);
    await page.setViewportSize({ width: height, height: width });
    await overlay.waitFor({ state: 'hidden' });
    await page.setViewportSize({ width, height });
    await overlay.waitFor({ state: 'visible' });
    expect(await isHeard(page)).toBe(false);

    const words = await page.getByText('Tap anywhere to start').boundingBox();
    if (!words) expect.unreachable();
    await press(words.x + words.width / 2, words.y + words.height / 2);
    await overlay.waitFor({ state: 'hidden' });
    await becomes(page, true);

    // No ad network here: the first press on the locked Next opens it, the second moves on.
    await page.evaluate(`game.cue('showLevelup')`);
    await page.waitForFunction(`game.root.added.at(-1).find('mc').y === 0`);
    const next = await placeOf(page, 'mc.BtnNext');
    const lock = () => page.evaluate('game.root.added.at(-1).find("mc.lockMC")?.label');
    expect(await lock()).toBe('lock');
    await press(next.x, next.y);
    await expect.poll(lock).toBe('unlock');
    await press(next.x, next.y);
    await expect
      .poll(() => page.evaluate('game.root.added.at(-1).symbol'))
      .toBe('LevelInstruction');
    await page.close();
  },
);

test.each([
  ['a Mac shows the whole stage', false, 1200],
  ['a tablet fills its screen', true, 1280],
])('an app on %s', async (_, hasTouch, width) => {
  const userAgent = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15';
  const page = await newPage({ ...desktop, userAgent, hasTouch });
  await withoutMedia(page);
  await openGame(page);
  expect(await canvasBox(page)).toMatchObject({ width, height: 720 });
  await page.close();
});

test('in the phone app the device is heard, and a missing ad plugin is named', async () => {
  const page = await newPage(phone);
  const alerts: string[] = [];
  page.on('dialog', (dialog) => {
    alerts.push(dialog.message());
    return dialog.accept();
  });
  await page.addInitScript('window.phoneApp = new EventTarget();');
  await withoutMedia(page);
  await openGame(page);
  const tell = (event: string) => page.evaluate(`phoneApp.dispatchEvent(new Event('${event}'))`);
  await tell('ready');
  expect(alerts).toEqual(['admob plugin not ready']);
  await tell('offline');
  await page.getByText('Turn on Data/Wi-Fi!').waitFor();
  await page.getByRole('button', { name: 'OK' }).tap();
  await tell('online');
  await page.getByText('Connected').waitFor();
  await page.getByText('Connected').waitFor({ state: 'hidden' });
  await page.evaluate('game.start()');
  await tell('pause');
  await tell('resume');
  await page.getByText('Tap anywhere to start').waitFor();
  await page.close();
});

const [hertz, seconds] = [2000, 0.4];

/** A page with nothing on it but `sound`, which knows a steady tone and may be heard at a press. */
async function soundAlone(): Promise<Page> {
  const wave = Float32Array.from(
    { length: seconds * RATE },
    (_, i) => 0.5 * Math.sin((2 * Math.PI * hertz * i) / RATE),
  );
  const { bytes, delay } = encode(wave, { kind: 'music', loop: 'yes' });
  const page = await newPage();
  await page.addInitScript(microphone);
  await page.route('**/', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('');
  await page.addScriptTag({ content: await scriptOf('src/sound/web.ts', 'web') });
  await page.evaluate(`{
    window.sound = new web.WebSound({ tone: ${JSON.stringify({ delay, seconds })} });
    sound.addFile('tone', new Uint8Array([${[...bytes]}]).buffer);
    addEventListener('pointerup', () => sound.allow());
  }`);
  return page;
}

test('what would have sounded during a phone call is over after it', async () => {
  const page = await soundAlone();
  await page.mouse.click(5, 5);
  await page.evaluate('loudspeaker.suspend()');
  await page.evaluate(`sound.play('tone', false); void 0`);
  await page.waitForTimeout(1000);
  await page.mouse.click(5, 5);
  for (let i = 0; i < 10; i++) {
    expect(await isHeard(page)).toBe(false);
    await page.waitForTimeout(50);
  }
  await page.evaluate(`sound.play('tone', true); void 0`);
  await becomes(page, true);
  await page.close();
});

test.each([
  ['comes after it was to begin', `play(); addTone()`],
  [
    'could not be decoded the first time',
    `const { decodeAudioData } = BaseAudioContext.prototype;
    BaseAudioContext.prototype.decodeAudioData = () => Promise.reject(new Error('no memory'));
    addTone();
    play();
    BaseAudioContext.prototype.decodeAudioData = decodeAudioData;
    setTimeout(play, 500)`,
  ],
])('a sound that %s is heard', async (_, happens) => {
  const page = await soundAlone();
  await page.mouse.click(5, 5);
  await page.evaluate(`{
    const file = sound.files.get('tone');
    sound.files.delete('tone');
    const addTone = () => sound.addFile('tone', file);
    const play = () => sound.play('tone', true);
    ${happens};
  }`);
  await becomes(page, true);
  await page.close();
});

test('the handle of a sound that is over does not keep what has played it', async () => {
  const page = await soundAlone();
  await page.mouse.click(5, 5);
  await page.evaluate(`{
    const { start } = AudioBufferSourceNode.prototype;
    window.sources = [];
    AudioBufferSourceNode.prototype.start = function (...when) {
      sources.push(new WeakRef(this));
      start.apply(this, when);
    };
    window.handles = [sound.play('tone', false), sound.play('tone', true)];
  }`);
  const kept = async () => {
    await page.requestGC();
    return page.evaluate('sources.map((source) => source.deref() !== undefined)');
  };
  await expect.poll(kept, { timeout: 20_000 }).toEqual([false, true]);
  // What is cut off with its loudspeaker is over, too; the loop goes on in the next.
  await page.evaluate(`handles.push(sound.play('tone', false)); void 0`);
  await page.waitForTimeout(100);
  await page.evaluate('loudspeaker.close()');
  await page.waitForTimeout(1000 * seconds);
  await page.mouse.click(5, 5);
  await expect.poll(kept, { timeout: 20_000 }).toEqual([false, false, false, true]);
  await page.evaluate('handles[1].stop()');
  await expect.poll(kept, { timeout: 20_000 }).toEqual([false, false, false, false]);
  await page.close();
});

test('a loop runs on without a gap or a click where its ends meet', async () => {
  const page = await soundAlone();
  await page.evaluate(`sound.play('tone', true); void 0`);
  await page.mouse.click(5, 5);
  await page.waitForTimeout(1500);
  // In a steady tone each sample follows from the two before it; at a seam it would not.
  const worst = await page.evaluate(`(() => {
    const { samples, rate } = hear();
    const turn = 2 * Math.cos((2 * Math.PI * ${hertz}) / rate);
    return Math.max(...samples.slice(2).map(
      (sample, i) => Math.abs(sample - turn * samples[i + 1] + samples[i]),
    ));
  })()`);
  expect(await isHeard(page)).toBe(true);
  expect(worst).toBeLessThan(0.05);
  await page.close();
});

test.each([
  ['is closed', 'void loudspeaker.close()'],
  [
    'says that it runs, and stands still',
    `void loudspeaker.suspend();
    Object.defineProperty(loudspeaker, 'state', { value: 'running', configurable: true })`,
  ],
])('music goes on at a press when the loudspeaker %s', async (_, lose) => {
  const page = await newPage(phone);
  const problems: string[] = [];
  page.on('console', (line) => line.type() === 'error' && problems.push(line.text()));
  page.on('pageerror', ({ message }) => problems.push(message));
  await page.addInitScript(microphone);
  await page.route('**/sounds/*', (route) =>
    route.fulfill({ body: route.request().url().includes('/WelcomeSound') ? climb() : tone() }),
  );
  await openGame(page);
  const pressTwice = async () => {
    await page.touchscreen.tap(5, 200);
    await page.waitForTimeout(1500);
    await page.touchscreen.tap(5, 200);
  };
  await pressTwice();
  const before = await hearClimb(page, 1);
  await page.evaluate(lose);
  await pressTwice();
  const after = await hearClimb(page, 1);
  const rounds = (after.at - before.at - after.second + before.second) / table.welcomeSound.seconds;
  expect(Math.abs(rounds - Math.round(rounds))).toBeLessThan(0.02);
  await pressTwice();
  const states = 'loudspeakers.map((context) => delete context.state && context.state)';
  expect(await page.evaluate(states)).toEqual(['closed', 'running']);
  expect(problems).toEqual([]);
  await page.close();
});

test('of what played when the loudspeaker was closed, only what is neither stopped nor over comes back', async () => {
  const page = await soundAlone();
  await page.route('**/climb', (route) => route.fulfill({ body: climb() }));
  await page.mouse.click(5, 5);
  const since = await page.evaluate<number>(`(async () => {
    sound.addFile('climb', await (await fetch('climb')).arrayBuffer());
    sound.play('tone', false);
    window.stopped = sound.play('tone', true);
    window.voice = sound.play('climb', false);
    return performance.now() / 1000;
  })()`);
  await becomes(page, true);
  await page.evaluate('loudspeaker.close()');
  await page.evaluate('stopped.stop(); voice.volume = 0.5');
  await page.waitForTimeout(1000);
  await page.mouse.click(5, 5);
  const { second, at } = await hearClimb(page, 0.5);
  expect(Math.abs(at - since - second)).toBeLessThan(0.5);
  await page.evaluate('voice.stop()');
  await expect.poll(() => page.evaluate('hear().samples.at(-1)')).toBe(0);
  await page.close();
});

test('where no loudspeaker ever runs, another is asked for now and then, not at every press', async () => {
  const page = await soundAlone();
  await page.clock.install();
  await page.evaluate(
    `Object.defineProperty(BaseAudioContext.prototype, 'currentTime', { value: 0 }); void 0`,
  );
  const askedAfter = async (seconds: number) => {
    await page.clock.fastForward(1000 * seconds);
    await page.mouse.click(5, 5);
    return page.evaluate('loudspeakers.length');
  };
  expect([await askedAfter(0), await askedAfter(2), await askedAfter(2)]).toEqual([1, 1, 1]);
  expect([await askedAfter(20), await askedAfter(2)]).toEqual([2, 2]);
  await page.close();
});
