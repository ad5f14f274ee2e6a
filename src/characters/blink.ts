import type { Key, Layer, SymbolData } from '../stage/symbol.ts';
import { type Child, type Gaze, minds, tellsUpset } from './sympathy.ts';

export interface Concern extends Pick<Eyes, 'brows' | 'dips'> {
  /** The lids, shut. */
  shut: readonly Layer[];
  /** Where each pupil looks at a friend on the left, and on the right. Left out: where it did. */
  gaze?: Gaze;
}

export interface Eyes {
  who: Child;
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
  /** How they look while her friend is upset. Left out: she is upset herself. */
  concern?: Concern;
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
  const sinking = ({ brows, dips }: Pick<Eyes, 'brows' | 'dips'>) =>
    brows.map(
      (brow): Layer => ({
        ...brow,
        cut: true,
        keys: {
          [half]: dip(brow, dips[0]),
          [shut]: dip(brow, dips[1]),
          [open]: 'rest',
          ...brow.keys,
        },
      }),
    );
  const whileShut = (lids: readonly Layer[]) => during(lids, [shut, open - 1]);

  const { concern } = eyes;
  const calm = [...whileShut(shutLids), ...sinking(eyes)];
  const sorry = concern
    ? [...whileShut(concern.shut), ...sinking(concern)].map((layer) => ({ ...layer, hidden: true }))
    : [];
  const pupils = eyes.pupils.map(
    (pupil): Layer => ({ on: [...opened, halfShut], ...pupil, within: 'opening' }),
  );
  return {
    frames: eyes.frames,
    layers: [
      ...(eyes.behind ?? []),
      ...during(openLids, opened),
      ...during(halfLids, halfShut),
      { ...eyes.openings[0], mask: 'opening', on: opened },
      { ...eyes.openings[1], mask: 'opening', on: halfShut },
      ...pupils,
      ...calm,
      ...sorry,
      ...(eyes.front ?? []),
    ],
    seen: concern
      ? minds(eyes.who, { hides: calm, shows: sorry, pupils, gaze: concern.gaze, halfShut })
      : tellsUpset(eyes.who, [shut, open - 1]),
  };
}
