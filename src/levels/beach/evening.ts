import { stops } from '../../characters/scripts.ts';
import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import type { Drawing, Filter, Layer, SymbolData } from '../../stage/symbol.ts';

// Sky, sea and palms have pictures of the evening. All else takes its light from what is here.

/** The frame of the backdrop, and of a child's shadow, once the sun goes down. */
export const EVENING = 1;

/** Evening falls in three seconds, and stays. */
export const fadingIn = (layer: Layer, alpha = 1, from = 0): SymbolData => ({
  layers: [{ ...layer, alpha: 0, keys: { [from]: {}, 75: { alpha } } }],
  scripts: { 75: stops, 149: stops },
});

/**
 * A copy in the evening's colours, which fades in over the thing itself. To tint it takes a good
 * part of a tick, so each begins on a frame of its own, when the sky and the air have their copies.
 */
const atDusk = (child: string, from: number, filter: Filter) =>
  fadingIn({ child, filter }, 1, from);

const glow = fadingIn({ child: 'sunset11', at: [51.7, 4.8] }, 0.5);

/** Amber on the sun's side, plum on the other. */
const AIR: Drawing = {
  outlines: [
    {
      path: 'M0 0H800V480H0Z',
      fill: {
        from: [660, 130, 0, 660, 130, 760],
        stops: [
          [0, 'rgba(255,190,90,0)'],
          [0.22, 'rgba(255,160,70,0.1)'],
          [0.5, 'rgba(255,110,90,0.1)'],
          [0.75, 'rgba(130,40,130,0.14)'],
          [1, 'rgba(60,25,110,0.3)'],
        ],
      },
    },
  ],
};

/** The last sun on the big rock's far edge, in the stage's points. */
const RIM: Drawing = {
  outlines: [
    {
      path: 'M22 271C44 287 80 297 122 303C156 307 180 317 204 321.6C222 325 238 321.4 262 321.6C276 322 282 324 292 322.2C316 320.6 344 321 366 322.4C391 324 403 338 407 362C400 344 388 331 364 329C330 327 300 330 262 328C240 328 222 331 202 326.6C176 321 154 310 121 306C80 300 44 289 22 271Z',
      fill: {
        from: [20, 0, 400, 0],
        stops: [
          [0, 'rgba(255,190,140,0.3)'],
          [1, 'rgba(255,228,160,0.95)'],
        ],
      },
    },
  ],
};

/** From her feet away from the sun: legs, body, head. */
const LONG_SHADOW: Drawing = {
  outlines: [
    {
      path: 'M18 1C0 10 -30 17 -52 26C-50 36 -92 46 -118 51C-118 66 -190 82 -226 74C-250 64 -196 44 -156 42C-140 32 -110 20 -84 20C-62 12 -40 2 -20 -4Z',
      fill: {
        from: [0, 0, -240, 76],
        stops: [
          [0, 'rgba(112,48,112,0.42)'],
          [1, 'rgba(112,48,112,0.1)'],
        ],
      },
    },
  ],
};

export const evening: Symbols = {
  /** The glow lies over the boat as well, so it stands in the scene all day and waits. */
  sunsetanime: { ...glow, scripts: { ...glow.scripts, 0: stops } },
  stoneAtDusk: atDusk('stone', 34, {
    area: [-143, -31, 650, 334],
    colour: [1.05, -42, 0.85, -52, 0.5, 52, 1, 0],
  }),
  rockAtDusk: atDusk('stonecopy', 28, {
    area: [40, -31, 465, 260],
    colour: [1.25, -72, 1.15, -82, 0.4, 74, 1, 0],
  }),
  rimOfRock: fadingIn({ child: RIM }),
  eveningAir: fadingIn({ child: AIR }, 1, 14),
  /** A child's. It asks the backdrop what time it is. */
  shadowOfTheHour: {
    layers: [{ child: 'shadoqw' }, { child: LONG_SHADOW, on: EVENING, presses: 'none' }],
    scripts: { 0: (clip) => clip.goTo(state.currentStep?.seek('bg')?.frame ?? 0) },
  },
};
