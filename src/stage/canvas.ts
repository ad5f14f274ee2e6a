export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
export type Source = CanvasImageSource & { readonly width: number; readonly height: number };
export type Surface = { width: number; height: number };

/** Makes a canvas: the page and Node.js each have their own way. */
export type MakeCanvas = (width: number, height: number) => Surface & Source;

export const contextOf = (canvas: Surface): Context =>
  (canvas as HTMLCanvasElement).getContext('2d') as CanvasRenderingContext2D;
