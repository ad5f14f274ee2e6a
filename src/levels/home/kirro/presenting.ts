import { HAND, KIRRO_AT_HOME } from '../../../characters/kirro/rig.ts';
import { goes, sends, stops } from '../../../characters/scripts.ts';
import { type Talk, talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';

/** She holds the checklist before her chest and turns to Pimbo. */
const SHOWS = { head: [-7.6, -0.5, -8.9], right: { to: [6.8, 27.7], turn: 80 } } as const;
/** Here, look! */
const STRESSES = { head: [-6.6, 0.3, -6], right: { to: [8, 24.5], turn: 83 } } as const;

/** The checklist comes up from her side, and goes down again when she has spoken. */
const presents = (own: Talk<'left' | 'right', never>) =>
  talk(KIRRO_AT_HOME, {
    eyes: 'Kirsyeyeside',
    stands: { rightHand: HAND.listAtSide },
    gesture: { ...SHOWS, rightHand: HAND.list },
    keys: {
      ...{ 20: SHOWS, 26: STRESSES, 34: SHOWS, 50: SHOWS, 56: STRESSES, 64: SHOWS },
      [own.frames - 6]: { rightHand: 'rest' },
    },
    ...own,
  });

export const presenting: Symbols = {
  KirroD2: presents({
    frames: 90,
    voice: ['iHavePreparedSND', 'iHavePreparedSound'],
    scripts: { 7: sends('pimbo3', 'lookAtKirro') },
    ends: [sends('pimbo3', 'whatWe'), goes('lookAtPimbo3')],
  }),
  Kirrotalkletscheckout: presents({
    frames: 75,
    voice: ['letsGo2SND', 'letsGo2Sound'],
    ends: [sends('pimbo3', 'normal'), goes('lookAtFront')],
  }),
  /** As she is left when the checklist opens: nobody sees her so. */
  KirroD2copy: presents({
    frames: 75,
    speaks: 0,
    stands: { rightHand: HAND.list },
    scripts: { 0: stops },
  }),
};
