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

/** Loads the files in their order, several at once. One that fails counts as finished. */
export async function preload(files: PreloadFile[], options: PreloadOptions): Promise<void> {
  const waiting = files.values();
  let finished = 0;
  const work = async () => {
    // All workers share one iterator, so each file is taken once.
    for (const file of waiting) {
      try {
        await file.load();
      } catch (error) {
        options.onFailure(file, error);
      }
      options.onProgress(++finished / files.length);
    }
  };
  await Promise.all(Array.from({ length: options.atOnce }, work));
}

export async function fetchFile(src: string): Promise<Response> {
  const response = await fetch(src);
  // Some hosts answer with their start page where a file is missing.
  const isPage = response.headers.get('content-type')?.startsWith('text/html');
  if (!response.ok || isPage)
    throw new Error(`answered with ${isPage ? 'a page' : response.status}`);
  return response;
}

export async function loadPicture(src: string): Promise<HTMLImageElement> {
  const address = URL.createObjectURL(await (await fetchFile(src)).blob());
  const picture = new Image();
  picture.src = address;
  try {
    // Off the main path, so that the first scene does not stumble over it.
    await picture.decode();
  } finally {
    URL.revokeObjectURL(address);
  }
  return picture;
}
