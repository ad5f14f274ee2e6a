import { state } from '../../controller/state.ts';
import type { Symbols } from '../../library/library.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Layer } from '../../stage/symbol.ts';
import { swaying } from '../sway.ts';
import { figure, OUTDOORS, withBasket, without } from './figure.ts';
import { HAND } from './hands.ts';
import { forearm, headTurned, raisedForearm } from './joints.ts';
import { BREATH } from './standing.ts';

const stride = swaying(13, 29);
const wiping = swaying(8, 16);

const LEGS: Layer[] = [
  { child: 'shadoqw', at: [-4.2, 137.5], scale: [0.936, 1.599] },
  {
    child: 'kirelleg1',
    at: [-20.9, 106.6],
    turn: 6.5,
    pivot: [16.1, 39.3],
    keys: { 13: { at: [-0.9, 98.7], turn: -13 }, 29: 'rest' },
  },
  {
    child: 'kirelleg2',
    at: [16.1, 106.2],
    turn: -3,
    pivot: [15.4, 38.5],
    keys: { 13: { at: [4.9, 109.4], turn: 7.7, pivot: [15.5, 38.5] }, 29: 'rest' },
  },
];

/** First the leaves fall off the covered sign, then Pimbo sees where it points. */
function wipe(clip: Clip): void {
  state.loopCntA++;
  if (state.loopCntA === 1) {
    for (const leaves of ['l1', 'l2', 'l3', 'l4']) {
      clip.scene.find(`leavesstep3.${leaves}`)?.playFrom(1);
    }
  } else if (state.loopCntA === 2) {
    clip.scene.find('pimbo2')?.goTo('hurray');
  }
}

export const walkingClips: Symbols = {
  Kirronormal_walk: {
    layers: [
      ...LEGS,
      ...figure(
        withBasket(without(OUTDOORS, 'legs')),
        { basket: { at: [40.9, 79.8] } },
        stride({
          ...BREATH,
          ...headTurned(-5.4, { mouth: -11 }),
          basket: { at: [38.6, 79.8] },
        }),
      ),
    ],
  },
  /** She stretches to wipe the leaves off the sign above her. */
  Kirroclineaerow_withbasket: {
    layers: figure(
      withBasket(OUTDOORS),
      {
        eyes: { child: 'Kirsyeyeside' },
        leftArm: { at: [-49.5, -26.8], skew: [135, 135], pivot: [0.1, -0.4] },
        basket: { child: 'kirelbasketempty', at: [38.7, 78.9] },
        rightHand: { frame: HAND.carrying },
      },
      raisedForearm([-76, -50.5], 150, { skew: [161, -18.2] }),
      wiping({
        ...headTurned(-3.4),
        leftArm: { at: [-50.1, -23.3], skew: [122.5, 122.5], pivot: [0, -0.4] },
        ...raisedForearm([-83.5, -38], 132.1, { skew: [143.1, -36.2] }),
        dress: { at: [3.5, 21.7], scale: [1.1, 1.11] },
        rightArm: { at: [34.3, -8.9], scale: [1.1, 1.11], turn: -3.7 },
        ...forearm('right', [42.4, 25.6], -3.7),
        basket: { at: [40.7, 78.9] },
      }),
    ),
    scripts: { 16: wipe },
  },
};
