import { acting, type Moment } from '../../../characters/kirro/acting.ts';
import { AT_HOME } from '../../../characters/kirro/figure.ts';
import { HAND } from '../../../characters/kirro/hands.ts';
import { REST } from '../../../characters/kirro/stance.ts';
import { speaking, TO_PIMBO } from '../../../characters/kirro/talking.ts';
import { framesOf } from '../../../characters/voice.ts';
import { playInto } from '../../../controller/handles.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer } from '../../../stage/symbol.ts';

/** She holds the checklist before her chest and turns to Pimbo. */
const SHOWS: Moment = { face: [-6, -85.2, -8.9, 1], right: [6.8, 27.7, 80] };
/** Here, look! */
const STRESSES: Moment = { face: [-5, -84.4, -6, 1], right: [8, 24.5, 83] };

/** The checklist comes up from her side, and goes down again when she has spoken. */
function presents(frames: number, speaks?: number, carried: number = HAND.listUp): Layer[] {
  const last = frames - 1;
  const back = last - 7;
  const she = acting(
    {
      7: SHOWS,
      20: SHOWS,
      26: STRESSES,
      34: SHOWS,
      50: SHOWS,
      56: STRESSES,
      64: SHOWS,
      [back]: SHOWS,
      [last]: REST,
    },
    {
      ...speaking(7, back, speaks),
      rightHand: { 7: { frame: HAND.list }, [back + 2]: { frame: carried } },
    },
  );
  return she(AT_HOME, TO_PIMBO, { rightHand: { frame: carried } });
}

export const presenting: Symbols = {
  KirroD2: {
    layers: presents(90, framesOf('iHavePreparedSound')),
    scripts: {
      7: (clip) => clip.scene.find('pimbo3')?.goTo('lookAtKirro'),
      13: () => playInto('iHavePreparedSND', 'iHavePreparedSound'),
      89: (clip) => {
        clip.stop();
        clip.scene.find('pimbo3')?.goTo('whatWe');
        clip.container.goTo('lookAtPimbo3');
      },
    },
  },
  Kirrotalkletscheckout: {
    layers: presents(75, framesOf('letsGo2Sound')),
    scripts: {
      13: () => playInto('letsGo2SND', 'letsGo2Sound'),
      74: (clip) => {
        clip.scene.find('pimbo3')?.goTo('normal');
        clip.container.goTo('lookAtFront');
      },
    },
  },
  /** As she is left when the checklist opens: nobody sees her so. */
  KirroD2copy: { layers: presents(75, 0, HAND.list), scripts: { 0: (clip) => clip.stop() } },
};
