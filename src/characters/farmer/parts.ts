import type { Symbols } from '../../library/library.ts';
import { own, type PictureId } from '../../library/places.ts';
import type { Drawing, Layer, SymbolData } from '../../stage/symbol.ts';
import { picture, poseSheet } from '../pose-sheet.ts';

/** Frames of `FARAARMOUTH`, and the mouth in the middle of a word. His moustache goes with each. */
export const LIPS = { laugh: 0, pressed: 1, smile: 2, ajar: 'farmerMouthAjar' } as const;

/** Frames of `FARMARPAM`, the fist round something that the clip draws, and the hand that speaks. */
export const HAND = {
  empty: 0,
  knife: 1,
  sugarcane: 2,
  fist: 'newfig',
  open: 'farmerOpenHand',
} as const;

/** His eyes while a knife is at work. */
export const AT_HIS_WORK = 'farmerEyesDown';

/** Mouth, teeth and tongue: they cover the smile, up to the edge of the moustache. */
const AJAR: Drawing = {
  outlines: [
    {
      path: 'M-15-37.3Q-10-37.6-7-41Q-4-37.6 1-37.3C1.5-33-2-30.5-7-30.5S-15.5-33-15-37.3Z',
      fill: '#7E2B32',
      stroke: '#5F2422',
      width: 1.2,
    },
    {
      path: 'M-12-38.2Q-9-39.2-7-41.6Q-5-39.2-2-38.2Q-2-36.6-4-36.6H-10Q-12-36.6-12-38.2Z',
      fill: '#FFFDF7',
    },
    { path: 'M-11.5-32.6C-10-35-4-35-2.5-32.6C-4.5-30.8-9.5-30.8-11.5-32.6Z', fill: '#E0706C' },
  ],
};

/** Whites, pupils low and to the left, their glints, and the lids a little lowered. */
const LOWERED: Drawing = {
  outlines: [
    {
      path: 'M-21.1-65.4Q-17-70.6-12.9-65.8C-12.4-59.4-21.2-59.4-21.1-65.4ZM-2.5-65.6Q2.2-70.8 6.9-65.8C7.4-59.2-2.8-59.2-2.5-65.6Z',
      fill: '#FFFDF7',
    },
    {
      path: 'M-21-63.4a3.1 3 0 1 0 6.2 0a3.1 3 0 1 0-6.2 0M-2.2-63.4a3.4 3 0 1 0 6.8 0a3.4 3 0 1 0-6.8 0',
      fill: '#3A2214',
    },
    {
      path: 'M-20-64.4a.9.9 0 1 0 1.8 0a.9.9 0 1 0-1.8 0M-1.1-64.4a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
      fill: '#FFFFFF',
    },
    {
      path: 'M-21.6-65Q-17-70.8-12.6-65.6M-2.9-65.4Q2.2-71 7.4-65.4',
      stroke: '#3A251B',
      width: 1.6,
    },
  ],
};

/** From one side of the wrist over four fingers and the thumb to the other. */
const SPREAD =
  'M-5.5-3.5C-6.5 1-8.4 5-9 10L-11.4 19C-12.2 22.6-8.2 23.6-7 20.4L-5.4 15L-6 24C-6 27.6-1.6 27.8-1.3 24.2L-.8 15.6L-.4 25C0 28.6 4.2 28.4 4.2 24.8L3.8 15.2L5.4 23C6.2 26.2 10.2 25.4 9.6 22L8.2 10.4L11.8 13.8C14.6 16 17.2 12.8 14.8 10.2C12 6 7.4 2 5.5-3.5';

const OPEN: Drawing = {
  outlines: [
    { path: `${SPREAD}Z`, fill: '#C98A5E' },
    { path: SPREAD, stroke: '#74452A', width: 1.4 },
  ],
};

/** A brow, and by how many points it has sunk from a frame on. */
function brow(child: PictureId, dips: Readonly<Record<number, number>>): Layer {
  const [x = 0, y = 0] = own(child).at ?? [];
  const keys = Object.entries(dips).map(([on, dip]) => [on, { at: [x, y + dip], cut: true }]);
  return { ...picture(child), keys: Object.fromEntries(keys) };
}

/** One slow blink in two seconds. */
const eyes = (...brows: readonly Layer[]): SymbolData => ({
  frames: 50,
  layers: [
    picture('_473a', [
      [0, 8],
      [17, 49],
    ]),
    picture('_474a', [
      [9, 11],
      [15, 16],
    ]),
    picture('_475a', [12, 14]),
    ...brows,
  ],
});

/** Eyes and mouths lie as in the whole figure; a hand hangs from its wrist. */
export const parts: Symbols = {
  man_eye: eyes(
    brow('_476a', { 9: 1.1, 12: 2, 15: 1.1, 17: 0 }),
    brow('_477a', { 9: 0.8, 12: 1.6, 15: 0.8, 17: 0 }),
  ),
  man_eye_tence: eyes(brow('_478a', { 12: 0.9, 17: 0 }), brow('_479a', { 12: 0.9, 17: 0 })),
  [AT_HIS_WORK]: {
    graphic: true,
    layers: [{ child: LOWERED }, brow('_476a', { 0: 1.1 }), brow('_477a', { 0: 0.8 })],
  },
  FARAARMOUTH: poseSheet(3, {
    [LIPS.laugh]: '_465a',
    [LIPS.pressed]: '_466a',
    [LIPS.smile]: '_467a',
  }),
  [LIPS.ajar]: { graphic: true, layers: [picture('_467a'), { child: AJAR }] },
  [HAND.open]: { graphic: true, layers: [{ child: OPEN }] },
  FARMARPAM: poseSheet(4, {
    [HAND.empty]: '_472a',
    [HAND.knife]: '_471a',
    [HAND.sugarcane]: '_489a',
  }),
};
