import { playInto } from '../../../sound/handles.ts';
import type { Script, SymbolData } from '../../../stage/symbol.ts';
import { type Figure, layersOf } from '../../figure.ts';
import { leftArm, rightArm, type Turns } from './arms.ts';
import { headBy, looking, mouthing, type Pose, posed } from './figure.ts';
import { LIPS } from './mouths.ts';
import { fitted, swinging } from './swing.ts';

/** The left hand waits before her chest ... */
const WAITING: Turns = { arm: 12, reach: 0.85, by: [0, -6], forearm: -120 };
/** ... and goes to her lips: the arm comes towards us. */
const ON_LIPS: Turns = { arm: 4, reach: 0.8, by: [2, -14], forearm: -136, forearmReach: 1.2 };
const LEANING: Turns = { arm: -3, forearm: 8, by: [-1, -1] };

/** A frame of the blink. */
const SHUT = 8;

export interface Kiss {
  figure: Figure;
  frames: number;
  /** The fingers are on the lips, the kiss flies off, the hand is back. */
  beats: readonly [lips: number, flies: number, back: number];
  /** When the kiss is heard, if it is. */
  sound?: number;
  /** What follows on the last frame, on which the clip has stopped. */
  ends: Script;
}

/** Seen from the front, she lays her fingers on her lips, shuts her eyes, and a kiss flies off. */
export function blownKiss({ figure, frames, beats, sound, ends }: Kiss): SymbolData {
  const [lips, flies, back] = beats;
  const way = (there: Turns, rest: Turns) => ({
    0: rest,
    [lips]: { ...there, ease: 1 },
    [flies]: there,
    [back]: { ...rest, ease: 1 },
  });
  const eased = (pose: Pose): Pose =>
    Object.fromEntries(Object.entries(pose).map(([part, key]) => [part, { ...key, ease: 1 }]));
  const bent = eased({ ...headBy(figure, -11, 12.2, -4.7), body: { skew: [-1.2, 0] } });
  const upright = eased({ ...headBy(figure, 0, 0, 0), body: { skew: [0, 0] } });

  return {
    frames,
    layers: [
      ...layersOf(
        figure,
        { eyes: { child: 'Eyefrontblink', mode: 'step', frame: 0, loop: false } },
        posed(figure, {
          [lips]: looking(mouthing(bent, { scale: 0.8 }), { mode: 'held', frame: SHUT }),
          [flies]: looking(mouthing(bent, { frame: LIPS.joy, scale: 0.97 }), { mode: 'step' }),
          [back]: looking(upright, { mode: 'held', frame: 0 }),
        }),
        fitted(figure, swinging(rightArm, way(LEANING, {}))),
        fitted(figure, swinging(leftArm, way(ON_LIPS, WAITING))),
        { leftHand: { child: 'c_finger_2', frame: 16 } },
      ),
      { child: 'fdd', on: [flies, frames - 1], at: [-7.6, 8], scale: 0.578 },
    ],
    scripts: {
      ...(sound !== undefined && {
        [sound]: () => {
          playInto('kissSND', 'kissSound');
        },
      }),
      [frames - 1]: (clip) => {
        clip.stop();
        ends(clip);
      },
    },
  };
}
