import type { Key, SymbolData } from '../../stage/symbol.ts';
import { type Changes, layersOf } from '../figure.ts';
import type { swaying } from '../sway.ts';
import { by, headBy } from './figure.ts';
import { FROM_THE_SIDE } from './side-figure.ts';

export type Side = Changes<typeof FROM_THE_SIDE>;

/** A loop between her rest and a peak, as told by the head, the body and the arms. */
export interface Sway {
  beat: ReturnType<typeof swaying>;
  /** Points to the right and down, and degrees. */
  head: readonly [x: number, y: number, turn: number];
  /** Hundredths by which the body stretches from the soles. */
  stretch?: number;
  /** How far the near arm and the far elbow rise, and how far both arms turn. */
  arms?: readonly [near: number, far: number, turn?: number];
}

/** Where she looks, and the shape of her mouth. */
export const face = (farEye: string, nearEye: string, mouth: number): Side => ({
  farEye: { child: farEye },
  nearEye: { child: nearEye },
  mouth: { frame: mouth },
});

export const head = (child: string): Side => ({ head: { child } });

function armsUp([near, far, turn]: NonNullable<Sway['arms']>): Record<string, Key> {
  const up = (part: keyof typeof FROM_THE_SIDE, height: number) =>
    by(FROM_THE_SIDE[part], 0, -height, turn);
  return {
    farArm: up('farArm', near),
    farForearm: up('farForearm', far),
    farHand: up('farHand', (near + far) / 2),
    nearArm: up('nearArm', near),
    nearForearm: up('nearForearm', near),
    nearHand: up('nearHand', near),
  };
}

/** The keys of a sway, for all parts that it moves. */
export const swayed = ({ beat, head, stretch = 0, arms }: Sway): Side =>
  beat({
    ...(arms && armsUp(arms)),
    ...(stretch > 0 && { body: { scale: [1, 1 + stretch / 100] } }),
    ...headBy(FROM_THE_SIDE, ...head),
  });

export const standing =
  (figure: typeof FROM_THE_SIDE) =>
  (sway: Sway, ...looks: readonly Side[]): SymbolData => ({
    layers: layersOf(figure, ...looks, swayed(sway)),
  });
