import { inside } from '../../library/places.ts';
import type { Frames, Key, Layer, Pose } from '../../stage/symbol.ts';

/**
 * The openings between her lids, through which the pupils are seen: the outlines that the art sheets
 * `pimbo-front` and `pimbo-side` name `opening`, `half-opening` and `tense-opening`, in their points.
 */
export const OPENINGS = {
  plain:
    'M-52-45C-52-55-45-61-34.5-61C-24-61-17-54-17-45C-17-36-24-31.5-34-31.5C-44-31.5-52-35.5-52-45Z',
  half: 'M-51.5-43C-45-50-24-50-17.2-43C-18-36-25-31.5-34-31.5C-44-31.5-51-35.5-51.5-43Z',
  tense:
    'M-53-43C-53-54-44-62-33.5-63.5C-22-65-14-57-14-47C-14-37-22-31.5-33-31.5C-44-31.5-53-34.5-53-43Z',
};

/** Frames on which the lids are half shut, shut and open again. */
export type Blink = readonly [half: number, shut: number, open: number];

export interface Eye {
  /** Left or right in the clip: names the window that cuts the pupil. */
  side: 'left' | 'right';
  /** The eye drawn open, half shut and shut. */
  lids: readonly [open: Layer, half: Layer, shut: Layer];
  /** Its keys are where she looks. Shut eyes have none. */
  pupil: Layer;
  brow: Layer;
  opening: 'plain' | 'tense';
  /** Where the clip with the eye stands in the figure, and what takes the opening to its place there. */
  clip: Pose;
  outline: Pose;
}

/** Values that jump from frame to frame. */
export const steps = (keys: Readonly<Record<number, Key>>): Record<number, Key> =>
  Object.fromEntries(
    Object.entries(keys).map(([frame, key]): [string, Key] => [frame, { cut: true, ...key }]),
  );

/** The layers of one eye that blinks once in a pass of its clip. */
export function blinking(eye: Eye, [half, shut, open]: Blink, frames: number): Layer[] {
  const isOpen: Frames[] = [
    [0, half - 1],
    [open, frames - 1],
  ];
  const isHalf: Frames = [half, shut - 1];
  const cut = { mask: eye.side, ...inside(eye.clip, eye.outline) };
  return [
    { ...eye.lids[0], on: isOpen },
    { ...eye.lids[1], on: isHalf },
    { ...eye.lids[2], on: [shut, open - 1] },
    {
      ...eye.pupil,
      within: eye.side,
      on: [
        [0, shut - 1],
        [open, frames - 1],
      ],
    },
    { child: { outlines: [{ path: OPENINGS[eye.opening] }] }, ...cut, on: isOpen },
    { child: { outlines: [{ path: OPENINGS.half }] }, ...cut, on: isHalf },
    eye.brow,
  ];
}
