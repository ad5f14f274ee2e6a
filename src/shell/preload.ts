import type { Picture } from './game.ts';

interface PreloadFile {
  name: string;
  load: () => Promise<unknown>;
}

interface PreloadOptions {
  atOnce: number;
  /** The share that has finished, from 0 to 1. */
  onProgress: (loaded: number) => void;
  onFailure: (file: PreloadFile, error: unknown) => void;
}

/** Some requests are never answered: when nothing has arrived for so long, the rest won't. */
export const PATIENCE = 30_000;

/** Loads the files in their order, several at once. One that fails counts as finished. */
export async function preload(files: PreloadFile[], options: PreloadOptions): Promise<void> {
  const waiting = files.values();
  let finished = 0;
  const giveUp: ((error: Error) => void)[] = [];
  let alarm: ReturnType<typeof setTimeout> | undefined;
  const hearOne = () => {
    clearTimeout(alarm);
    // Files that have arrived don't mind.
    const end = () => giveUp.forEach((fail) => void fail(new Error('no answer')));
    alarm = setTimeout(end, PATIENCE);
  };
  const work = async () => {
    // All workers share one iterator, so each file is taken once.
    for (const file of waiting) {
      try {
        await new Promise((done, fail) => {
          giveUp.push(fail);
          file.load().then(done, fail);
        });
      } catch (error) {
        options.onFailure(file, error);
      }
      options.onProgress(++finished / files.length);
      hearOne();
    }
  };
  hearOne();
  await Promise.all(Array.from({ length: options.atOnce }, work));
  clearTimeout(alarm);
}

/** Not by `fetch`, which reads no files of an app's own folder. */
export function fetchFile(src: string): Promise<Blob> {
  return new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    request.open('GET', src);
    request.responseType = 'blob';
    request.onerror = () => fail(new Error('could not be asked for'));
    request.onload = () => {
      // Some hosts answer with their start page where a file is missing.
      const isPage = request.getResponseHeader('content-type')?.startsWith('text/html');
      if (request.status < 400 && !isPage) done(request.response);
      else fail(new Error(`answered with ${isPage ? 'a page' : request.status}`));
    };
    request.send();
  });
}

/** Loaded, and not yet decoded: the stage does that scene by scene. */
export async function loadPicture(src: string): Promise<Picture> {
  const image = new Image();
  // Not decode(): in a page that nobody sees it would wait for ever.
  await new Promise((done, fail) => {
    image.onload = done;
    image.onerror = () => fail(new Error('is no picture'));
    image.src = src;
  });
  // A browser decodes beside the ticks only from a file. It has this one in its cache by now, and
  // is asked once: most pictures are decoded many times, and every request leaves litter behind.
  let file: Blob | undefined;
  const decode = async () => {
    file ??= await fetchFile(src);
    return createImageBitmap(file);
  };
  return { image, decode };
}
