import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';

const HAIR = { at: [-40.7, -50.3], scale: 0.25 } as const;

/** Her head's and body's parts that are more than one picture. */
export const headClips: Symbols = {
  /** Her front hair; on frame 1 as it falls when she bends over the list. */
  aslkirair: {
    layers: [
      { child: '_46a', ...HAIR, on: 0 },
      { child: '_47a', ...HAIR, at: [-40.6, -51], on: 1 },
    ],
  },
  Kirryface: {
    graphic: true,
    layers: [
      { child: 'Kirryface_01' },
      {
        child: 'aslkirair',
        frame: 0,
        at: [-12.3, -38],
        scale: [1.004, 0.994],
        turn: 0.3,
        pivot: [-11.8, -38.4],
      },
    ],
  },
  Kirrydress: {
    graphic: true,
    layers: [{ child: '_177a', at: [-40.8, -65.6], scale: 0.25 }],
    scripts: { 0: () => {} },
  },
  /** Her camera, over a body that is drawn without. */
  Kirrydresscopy9: {
    graphic: true,
    layers: [
      {
        child: 'camera_frient_001',
        at: [-4.4, -11.3],
        scale: [0.698, 0.719],
        ...mirrored,
        pivot: [14, -4],
      },
    ],
  },
};
