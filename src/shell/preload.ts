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
export function fetchFile(src: string): Promise<ArrayBuffer> {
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
      // Some hosts answer with their start page where a file is missing.
      const isPage = request.getResponseHeader('content-type')?.startsWith('text/html');
      if (request.response && request.status < 400 && !isPage) done(request.response);
      else fail(new Error(`${src} was answered with ${isPage ? 'a page' : request.status}`));
    };
    request.send();
  });
}
