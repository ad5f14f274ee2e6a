import type { Symbols } from '../../library/library.ts';
import { hinged } from '../../library/places.ts';
import type { Layer, Pose, SymbolData } from '../../stage/symbol.ts';
import { type Figure, layersOf } from '../figure.ts';
import { swaying } from '../sway.ts';
import { JOY, SAD, SMILE } from './mouths.ts';
import { EYES, HEAD, MOUTH } from './places.ts';

/**
 * In the walking outfit, seen from the front: she stands, watches, grows tense, sobs and laughs. The
 * body with arms and all is one picture; head, mouth and eyes move over it.
 */

/** With basket and bag, and with the camera alone. They stand on their feet and stretch upwards. */
const WITH_BASKET: Layer = {
  child: 'Symbol87',
  at: [8.4, 154.6],
  scale: 1.01,
  pivot: [0.1, 24.6],
};
export const WITH_CAMERA: Layer = {
  child: 'Symbol89',
  at: [-2, 157.4],
  scale: 1.01,
  pivot: [-0.1, 27.2],
};

/** Her head turns about a point near its middle. */
export const TURNING_HEAD = hinged(HEAD, [2.8, 11.9]);

/** What she is put together from, but for the body and what she looks at. */
export const outdoors = (body: Layer, eyes: string, mouth = SMILE, head: Pose = TURNING_HEAD) =>
  ({
    body,
    head: { child: 'Babyface1_withpony', ...head },
    mouth: { child: 'Babymouth01_1', frame: mouth, ...MOUTH },
    eyes: { child: eyes, ...EYES },
  }) satisfies Figure;

type Peaks = Partial<Record<keyof ReturnType<typeof outdoors>, Pose & { ease?: number }>>;

/** Her whole body stretches from the feet, a hundredth with each breath. */
const BASKET_UP: Peaks = { body: { at: [8.4, 153.9], scale: [1.01, 1.02], pivot: [0.1, 24.8] } };
export const CAMERA_UP: Peaks = { body: { at: [-2, 156.9] } };

/** The head leans to the side ... */
export const LEANING: Peaks = {
  head: { at: [7, -69.7], turn: 2.6, pivot: [2.9, 11.8] },
  mouth: { at: [-0.5, -4.3], turn: 2.7 },
  eyes: { at: [8.2, -56.5], turn: 2.7 },
};

/** ... or she looks up, wide awake ... */
export const WATCHING: Peaks = {
  head: { at: [2.4, -70.3] },
  mouth: { at: [-1.9, -5.5] },
  eyes: { at: [4.3, -58.1] },
};

/** ... or heaves a sob ... */
export const HEAVING: Peaks = {
  head: { at: [-2.3, -86], scale: [0.97, 0.96] },
  mouth: { at: [-4, -10.7], scale: [1.014, 0.87] },
  eyes: { at: [2.2, -61.6] },
};

/** ... or throws it back, laughing. */
export const LAUGHING: Peaks = {
  head: { at: [4.5, -71.5], turn: 1.7 },
  mouth: { at: [-0.8, -7.6], scale: [0.95, 1.01], turn: 2.3 },
  eyes: { at: [7, -60.1], scale: [1.387, 1.39], turn: 1.9 },
};

const breath = swaying(12, 24);
const sob = swaying(9, 18);
const laugh = swaying(5, 10);

export const standing = (body: Layer, eyes: string, ...peaks: readonly Peaks[]): SymbolData => ({
  layers: layersOf(outdoors(body, eyes), breath(Object.assign({}, LEANING, ...peaks))),
});

const watching = (body: Layer, up: Peaks): SymbolData => ({
  layers: layersOf(outdoors(body, 'Pimbo3st4happy', JOY), breath({ ...WATCHING, ...up })),
});

const tense = (body: Layer, peaks: Peaks): SymbolData => ({
  layers: layersOf(outdoors(body, 'Pimbo4st4tense', SAD, HEAD), breath(peaks)),
});

const sobbing = (body: Layer, up: Peaks): SymbolData => ({
  layers: layersOf(
    outdoors(body, 'Pimbo5crysobing', SAD, HEAD),
    { mouth: { at: [-1.9, -2.5], scale: [1.014, 1.036] } },
    sob({ ...HEAVING, ...up }),
  ),
});

const laughing = (body: Layer, up: Peaks): SymbolData => ({
  layers: layersOf(
    outdoors(body, 'Pimbo1Eyefrontblink', JOY),
    {
      mouth: { at: [-1.7, -6.1], scale: [0.95, 0.906], skew: [1, 0.2], pivot: [0.4, -1.2] },
      eyes: { at: [4.1, -56.9] },
    },
    laugh({ ...LAUGHING, ...up }),
  ),
});

export const walkMoods: Symbols = {
  Baby_normal_withbasket: standing(WITH_BASKET, 'Pimbo1Eyefrontblink', BASKET_UP),
  Baby_lookkirelyl_withbasket: standing(WITH_BASKET, 'Pimbo1Eyesideblink_kirro', BASKET_UP),
  Baby_normalcopy8: standing(WITH_CAMERA, 'Pimbo1Eyedownside_01', CAMERA_UP),

  Baby_watch_withbasket: watching(WITH_BASKET, BASKET_UP),
  Baby_watch_whitoutbasket: watching(WITH_CAMERA, CAMERA_UP),

  Baby_tense_withbasket: tense(WITH_BASKET, {
    ...BASKET_UP,
    ...WATCHING,
    head: { at: [-0.3, -81.8], scale: [0.966, 0.96] },
  }),
  Baby_tense_cam: tense(WITH_CAMERA, {
    body: { at: [-2, 156.4], scale: [1.01, 1.02] },
    head: { at: [-0.3, -83.4], scale: [0.966, 0.96] },
    mouth: { at: [-1.9, -6.8], scale: [0.966, 0.97] },
    eyes: { at: [4.3, -59.5], scale: [1.387, 1.39] },
  }),
  Baby_tense_2nddress_withoutbasket: tense(WITH_CAMERA, {
    body: { at: [-2.1, 156.2], scale: [1.01, 1.02] },
    head: { at: [-1.5, -82.8], turn: -0.7, ease: 0.5 },
    mouth: { at: [-2.2, -6.5], turn: -0.7 },
    eyes: { at: [3.4, -59], turn: -0.7 },
  }),

  Baby_sobingwithbasket: sobbing(WITH_BASKET, BASKET_UP),
  Baby_sobing_cam: sobbing(WITH_CAMERA, { body: { at: [-2.1, 155.2], scale: [1.01, 1.03] } }),
  Baby_sobing_2nddress_withoutbasket: sobbing(WITH_CAMERA, {
    body: { at: [-2.1, 154.4], scale: [1.01, 1.04] },
  }),

  Baby_laugh_2nddress_bag: laughing(WITH_BASKET, BASKET_UP),
  Baby_laugh_2nddress_cam: laughing(WITH_CAMERA, CAMERA_UP),
};
