import { actingAt, container, KIRRO_LOOPS } from '../../../characters/container.ts';
import type { Symbols } from '../../../library/library.ts';
import type { Layer, Pose } from '../../../stage/symbol.ts';

const doing = actingAt({ at: [222.8, 131.2] });

const saying = (child: string, label: string, x: number, y: number, more: Pose = {}): Layer => ({
  child,
  on: [label],
  at: [x, y],
  pivot: [-1.8, 4.4],
  ...more,
});

export const place: Symbols = {
  /** Kirro at the table, and the same beside Pimbo. */
  Kirroneartableall_new: container({
    labels: {
      normal: 0,
      tense: 1,
      sobbing: 2,
      clap: 3,
      laugh: 4,
      endLaugh: 5,
      talk: 6,
      goingToWrite: 7,
      writing: 8,
      givePaper: 9,
      // Reached by a step on from the label before, never by name.
      'give a paper': 10,
      haveMade: 11,
      letsCheckout: 12,
      ExpNormalPaper: 13,
      letsGo: 16,
      iNeed: 17,
      wearCamera: 18,
      lookAtPimbo: 19,
      blank: 20,
      ExpNormalCamera: 21,
      lookAtPimbo2: 22,
      lookAtPimbo3: 23,
      lookAtFront: 24,
    },
    loops: KIRRO_LOOPS,
    keeps: { tense: 'kirroTenseSND', sobbing: 'kirroSobbingSND' },
    // Pimbo comes out of the bath when Kirro has written for four passes.
    counts: { goingToWrite: 'loopCntA' },
    layers: [
      {
        child: 'shadoqw',
        at: [220.9, 271.2],
        on: [
          [0, 19],
          [21, 24],
        ],
      },
      doing('Kirronormal', 'normal'),
      doing('Kirrotense', 'tense'),
      doing('Kirrosobwithoutcam', 'sobbing'),
      doing('Kirroclap', 'clap'),
      doing('KirroHappycopy', 'laugh'),
      doing('KirroHappy', 'endLaugh'),
      doing('Kirro_talk', ['talk', 15, 'iNeed']),
      doing('Kirro_going_write', 'goingToWrite'),
      doing('Kirro_write_paper_', 'writing', 'kirro'),
      doing('Kirro_givepaper_pimbo', 'givePaper'),
      doing('Kirro_paper_normal_', 'give a paper'),
      doing('KirroD2', 'haveMade'),
      doing('Kirrotalkletscheckout', 'letsCheckout'),
      doing('KirroD2copy', 'ExpNormalPaper'),
      doing('Kirro_talkcopy', 'letsGo'),
      doing('Kirrocamwear', 'wearCamera'),
      doing('Kirronormalcopy9', 'lookAtPimbo'),
      doing('Kirronormalwithcam_withcone', 'ExpNormalCamera'),
      doing('Kirronormalcopy6', 'lookAtPimbo2'),
      doing('KirrolookatpimbowithpaperlookAtpimbo', 'lookAtPimbo3'),
      doing('KirrolookatpimbowithpaperlookAtfront', 'lookAtFront'),
      saying('kirro_text_', 'givePaper', 281.1, -31.3),
      saying('kirro_text__03', 'haveMade', 305.4, 7.2),
      saying('kirro_text__03Letscheckout', 'letsCheckout', 305.4, 7.2),
      {
        ...saying('kirro_text_normal_01', 'iNeed', 305.4, 7.2),
        on: [15, 'iNeed'],
        keys: { 17: { at: [262.1, -40.6], scale: 1.1, cut: true } },
      },
      saying('kirro_text_normal_01copy', 'letsGo', 305.4, 7.2),
      { child: 'hitar', name: 'hitMC', at: [220, 85.3], scale: [3.376, 2.03], on: [0, 9] },
    ],
  }),
};
