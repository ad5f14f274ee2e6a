import type { Picture } from './game.ts';

export interface PreloadFile {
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

export async function fetchFile(src: string): Promise<Response> {
  const response = await fetch(src);
  // Some hosts answer with their start page where a file is missing.
  const isPage = response.headers.get('content-type')?.startsWith('text/html');
  if (!response.ok || isPage)
    throw new Error(`answered with ${isPage ? 'a page' : response.status}`);
  return response;
}

/**
 * Loaded, and not yet decoded: all pictures together would take 320 MB. The browser decodes one when
 * it is first drawn, and the stage keeps a copy of the size that it needs.
 */
export async function loadPicture(src: string): Promise<Picture> {
  const picture = new Image();
  // Not decode(): in a page that nobody sees it would wait for ever.
  await new Promise((done, fail) => {
    picture.onload = done;
    picture.onerror = () => fail(new Error('is no picture'));
    picture.src = src;
  });
  return picture;
}
