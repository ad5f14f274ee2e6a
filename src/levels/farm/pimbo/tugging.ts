import { act } from '../../../characters/act.ts';
import { plus } from '../../../characters/geometry.ts';
import { onPass } from '../../../characters/passes.ts';
import { PIMBO_BRACED } from '../../../characters/pimbo/side/legs.ts';
import { GAZE, HAND, LIPS } from '../../../characters/pimbo/side/rig.ts';
import { reveals, sends } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { bent, onStalk, STALK } from '../stalk.ts';

/** Her wrists stay this far on her side of the stalk. */
const gripAt = (y: number, by: number) => plus(onStalk(y, by), [15, 0]);

/** She has pulled it over by so many degrees, with both hands on it. */
const pulled = (by: number) =>
  ({
    body: { lean: by * 0.35 - 6, bow: by * 0.8 - 9, height: 1 - by * 0.003 },
    head: 8 + by * 0.15,
    far: { to: gripAt(72, by), turn: 75 },
    near: { to: gripAt(100, by), turn: 55 },
  }) as const;

/** By frame: how far it gives. It never comes out. */
const TUGS = { 0: 0, 7: 10, 9: 7, 11: 11, 19: 0 } as const;
const byTug = <Key>(key: (by: number) => Key) =>
  Object.fromEntries(Object.entries(TUGS).map(([on, by]) => [on, key(by)]));

export const tugging: Symbols = {
  /** After her third try the farmer notices; she goes on until he has spoken. */
  Babystnd34trysugarcan: act(PIMBO_BRACED, {
    frames: 20,
    front: ['farHand', 'nearForearm', 'nearHand'],
    keys: {
      ...byTug(pulled),
      0: { ...pulled(0), eyes: GAZE.left, farHand: HAND.fist, nearHand: HAND.fist },
      5: { eyes: 'squeezed', mouth: LIPS.scared },
      14: { eyes: GAZE.left, mouth: 'rest' },
    },
    things: [{ ...STALK, under: 'legs', keys: byTug(bent) }],
    scripts: { 19: onPass('loopCnt', { 3: [reveals('box'), sends('man', 'lookAtPimbo')] }) },
  }),
};
