import type { SymbolData } from '../../stage/symbol.ts';
import type { swaying } from '../sway.ts';
import { type Changes, figure, OUTDOORS, type Part, type Poses, withBasket } from './figure.ts';
import { HAND } from './hands.ts';

/** What the clips of one mood differ in. */
export interface Look {
  /** `AT_HOME`, or other parts. Left out: her walking clothes. */
  parts?: readonly Part[];
  eyes?: string;
  /** The basket that hangs from her right hand. */
  basket?: string;
  /** What she holds or wears besides, and where it moves to. */
  changes?: Changes;
  peaks?: Poses;
}

/** She sways between her rest and the peaks of a mood. */
export function mood(
  { parts = OUTDOORS, eyes = 'Kirsyeye', basket, changes = {}, peaks }: Look,
  sway: ReturnType<typeof swaying>,
  moodPeaks: Poses,
  face: Changes = {},
): SymbolData {
  return {
    layers: figure(
      basket ? withBasket(parts) : parts,
      { eyes: { child: eyes } },
      basket ? { basket: { child: basket }, rightHand: { frame: HAND.carrying } } : {},
      face,
      changes,
      sway({ ...moodPeaks, ...peaks }),
    ),
  };
}
