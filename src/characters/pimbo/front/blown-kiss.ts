import type { SymbolData } from '../../../stage/symbol.ts';
import { act } from '../../act.ts';
import { type Figure, madeOf, type Turns } from '../../rig.ts';
import { type Does, plays } from '../../scripts.ts';
import { FROM_THE_FRONT, HAND, LIPS } from './rig.ts';

/** The left hand waits before her chest ... */
const WAITING: Turns = { arm: 12, reach: 0.85, by: [0, -6], forearm: -120 };
/** ... and goes to her lips: the arm comes towards us. */
const ON_LIPS: Turns = { arm: 4, reach: 0.8, by: [2, -14], forearm: -136, forearmReach: 1.2 };

/** A frame of the blink. */
const SHUT = 8;

interface Kiss {
  figure: Figure;
  frames: number;
  /** The fingers are on the lips, the kiss flies off, the hand is back. */
  beats: readonly [lips: number, flies: number, back: number];
  /** When the kiss is heard, if it is. */
  sound?: number;
  ends: Does;
}

/** Seen from the front, she lays her fingers on her lips, shuts her eyes, and a kiss flies off. */
export function blownKiss({ figure, frames, beats, sound, ends }: Kiss): SymbolData {
  const [lips, flies, back] = beats;
  return act(madeOf(FROM_THE_FRONT, figure), {
    frames,
    parts: {
      eyes: { child: 'Eyefrontblink', mode: 'step', frame: 0, loop: false },
      leftHand: { child: 'c_finger_2', frame: HAND.bent },
      mouth: { keys: { [lips]: { scale: 0.8, ease: 1 }, [flies]: { scale: 0.97, ease: 1 } } },
      body: {
        keys: { [lips]: { skew: [-1.2, 0], ease: 1 }, [flies]: {}, [back]: { turn: 0, ease: 1 } },
      },
    },
    keys: {
      0: { left: WAITING },
      [lips]: {
        head: [-11, 12.2, -4.7],
        left: ON_LIPS,
        right: { arm: -3, forearm: 8, by: [-1, -1] },
        eyes: { frame: SHUT },
        ease: 1,
      },
      [flies]: { all: 'hold', mouth: LIPS.joy, eyes: { mode: 'step', frame: SHUT, loop: false } },
      [back]: { all: 'rest', left: WAITING, eyes: 'still', ease: 1 },
    },
    things: [{ child: 'fdd', on: [flies, frames - 1], at: [-7.6, 8], scale: 0.578 }],
    scripts: sound === undefined ? {} : { [sound]: plays('kissSND', 'kissSound') },
    ends,
  });
}
