/** 1 keeps the stage's proportions, 3 fills the window. */
export type ScaleType = 1 | 3;

interface Size {
  width: number;
  height: number;
}

interface Fit {
  /** The canvas's own pixels: those of the screen. */
  drawn: Size;
  /** Its size on the page. */
  shown: Size;
}

export function fitWindow(type: ScaleType, stage: Size, window: Size, pixelRatio: number): Fit {
  const across = window.width / stage.width;
  const down = window.height / stage.height;
  const both = Math.min(across, down);
  const shown = {
    width: stage.width * (type === 1 ? both : across),
    height: stage.height * (type === 1 ? both : down),
  };
  // A whole number may come out of the divisions a hair too small, which must not cost a pixel.
  const whole = (length: number) => Math.floor(length * pixelRatio + 1e-6);
  return { drawn: { width: whole(shown.width), height: whole(shown.height) }, shown };
}
