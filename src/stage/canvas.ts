export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
export type Source = CanvasImageSource & { readonly width: number; readonly height: number };
export type Surface = { width: number; height: number };

/** Makes a canvas: the page and Node.js each have their own way. */
export type MakeCanvas = (width: number, height: number) => Surface & Source;

/** None where a phone is short of memory. */
export const penOn = (
  canvas: Surface,
  options?: CanvasRenderingContext2DSettings,
): Context | null => (canvas as HTMLCanvasElement).getContext('2d', options);
