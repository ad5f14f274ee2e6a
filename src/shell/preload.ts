import { heed, takeTurn } from './turns.ts';

/** Before each further time that a file is asked for: together longer than most lines are away. */
const PAUSES = [1000, 2000, 4000, 7000, 10_000];

/** When not a byte of any file has come for so long, what has been asked for won't. */
const PATIENCE = 10_000;
/** Longer than a line that comes back is silent, with the pause that follows. */
const LAST_PATIENCE = 30_000;
let heard = 0;

/** Gives up in a long silence. Returns what ends the waiting. */
function listen(patience: number, giveUp: () => void): () => void {
  const since = performance.now();
  const watch = setInterval(() => {
    if (performance.now() - Math.max(since, heard) > patience) giveUp();
  }, 1000);
  return () => clearInterval(watch);
}

/** Runs the loads in their order, several at once. None of them may fail. */
export async function preload(
  loads: (() => Promise<unknown>)[],
  atOnce: number,
  onProgress: (loaded: number) => void,
): Promise<void> {
  const waiting = loads.values();
  let finished = 0;
  const work = async () => {
    // All workers share one iterator, so each file is taken once.
    for (const load of waiting) {
      await load();
      onProgress(++finished / loads.length);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
}

/** Asks again and again before it fails. */
export async function insist<T>(ask: () => Promise<T>): Promise<T> {
  for (const pause of PAUSES) {
    try {
      return await ask();
    } catch (error) {
      console.warn(error);
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  return ask();
}

/** For what can't be asked for again while no answer has come. */
export function unlessSilent<T>(coming: Promise<T>): Promise<T> {
  return new Promise((done, fail) => {
    const end = listen(LAST_PATIENCE, () => fail(new Error('no answer')));
    coming.then(done, fail).finally(end);
  });
}

/** Not by `fetch`, which reads no files of an app's own folder. */
export async function fetchFile(src: string): Promise<ArrayBuffer> {
  await takeTurn();
  const asked = performance.now();
  return new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    const end = listen(PATIENCE, () => request.abort());
    request.open('GET', src);
    request.responseType = 'arraybuffer';
    request.onprogress = () => {
      heard = performance.now();
    };
    request.onloadend = () => {
      end();
      heed(src, request.status, asked);
      // Some hosts answer with their start page where a file is missing.
      const isPage = request.getResponseHeader('content-type')?.startsWith('text/html');
      if (request.response && request.status < 400 && !isPage) done(request.response);
      else fail(new Error(`${src} was answered with ${isPage ? 'a page' : request.status}`));
    };
    request.send();
  });
}

/** By their first byte: how the files of PNG and JPEG pictures end. */
const ENDS: Readonly<Record<number, readonly number[]>> = {
  137: [0xae, 0x42, 0x60, 0x82],
  255: [0xff, 0xd9],
};

/** Some hosts add bytes to a picture, or turn it into another kind, whose end is not known here. */
function isWhole(picture: ArrayBuffer): boolean {
  const bytes = new Uint8Array(picture);
  const end = ENDS[bytes[0] ?? 0];
  if (!end) return bytes.length > 0;
  for (let at = bytes.length - end.length; at > 0; at--) {
    if (end.every((byte, i) => bytes[at + i] === byte)) return true;
  }
  return false;
}

/** Before each further time that a picture is asked for that has come in part. */
const COPYING = [0, 1000, 2000, 4000];
/** One has stayed as it was: the host has no more of it, so the others need not wait. */
let isCutForGood = false;

/**
 * Who comes while a site is being copied may get half a picture, and caches keep it. So it is asked
 * for again under addresses that none of them knows. What stays cut is taken as it is.
 */
export async function fetchPicture(src: string): Promise<ArrayBuffer> {
  let picture = await fetchFile(src);
  for (const pause of COPYING) {
    if (isWhole(picture) || (isCutForGood && pause > 0)) return picture;
    await new Promise((done) => setTimeout(done, pause));
    // Some hosts refuse addresses that they don't know.
    picture = await fetchFile(`${src}&${Date.now()}`).catch(() => picture);
  }
  isCutForGood ||= !isWhole(picture);
  return picture;
}
