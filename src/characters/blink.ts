import type { Key, Layer, SymbolData } from '../stage/symbol.ts';

export interface Eyes {
  frames: number;
  /** Frames on which the lids go half shut, shut, and open again. */
  blink: readonly [half: number, shut: number, open: number];
  /** The lids of both eyes in their three states. */
  lids: readonly [open: readonly Layer[], half: readonly Layer[], shut: readonly Layer[]];
  /** Seen through the opening between the lids, and not at all while these are shut. */
  pupils: readonly Layer[];
  openings: readonly [open: Layer, half: Layer];
  brows: readonly Layer[];
  /** How far the brows sink with half-shut and with shut lids. */
  dips: readonly [half: number, shut: number];
  /** Behind everything on every frame, and in front of it: tears. */
  behind?: readonly Layer[];
  front?: readonly Layer[];
}

const dip = (brow: Layer, by: number): Key => {
  const [x = 0, y = 0] = brow.at ?? [];
  return { at: [x, y + by], cut: true };
};

/** A shut eye is a smiling arch. Turned over and lowered to `y`, its inner end raised, it is a sad one. */
export function drooping(lid: Layer, y: number): Layer {
  const across = lid.skew?.[1] ?? 0;
  const tilt = across === 0 ? -9 : 9;
  return { ...lid, at: [lid.at?.[0] ?? 0, y], scale: [1, 0.7], skew: [180 + tilt, across + tilt] };
}

/** A pair of eyes that blinks once in each pass and else looks where its pupils stand. */
export function blinkingEyes(eyes: Eyes): SymbolData {
  const [half, shut, open] = eyes.blink;
  const halfShut = [half, shut - 1] as const;
  const opened = [
    [0, half - 1],
    [open, eyes.frames - 1],
  ] as const;
  const [openLids, halfLids, shutLids] = eyes.lids;
  const during = (layers: readonly Layer[], on: NonNullable<Layer['on']>) =>
    layers.map((layer): Layer => ({ ...layer, on }));
  return {
    frames: eyes.frames,
    layers: [
      ...(eyes.behind ?? []),
      ...during(openLids, opened),
      ...during(halfLids, halfShut),
      ...during(shutLids, [shut, open - 1]),
      { ...eyes.openings[0], mask: 'opening', on: opened },
      { ...eyes.openings[1], mask: 'opening', on: halfShut },
      ...eyes.pupils.map(
        (pupil): Layer => ({ on: [...opened, halfShut], ...pupil, within: 'opening' }),
      ),
      ...eyes.brows.map(
        (brow): Layer => ({
          ...brow,
          cut: true,
          keys: {
            [half]: dip(brow, eyes.dips[0]),
            [shut]: dip(brow, eyes.dips[1]),
            [open]: 'rest',
            ...brow.keys,
          },
        }),
      ),
      ...(eyes.front ?? []),
    ],
  };
}
