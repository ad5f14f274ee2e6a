import { type Changes, type Figure, layersOf } from '../../../characters/figure.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { leftArm, opposite, rightArm } from '../../../characters/pimbo/front/arms.ts';
import {
  by,
  headBy,
  mouthing,
  ON_THE_WALK,
  posed,
} from '../../../characters/pimbo/front/figure.ts';
import { LIPS } from '../../../characters/pimbo/front/mouths.ts';
import { swinging } from '../../../characters/pimbo/front/swing.ts';
import { ARMS } from '../../../characters/pimbo/front/walk-acts.ts';
import { cue } from '../../../controller/story.ts';
import type { Symbols } from '../../../library/library.ts';
import { hinged } from '../../../library/places.ts';
import { playInto } from '../../../sound/handles.ts';
import type { Key, Script, SymbolData } from '../../../stage/symbol.ts';
import { PARTS } from './figure.ts';

/** All is packed: she throws her hand up, twice, and cheers. */

interface Cheer {
  figure: Figure;
  /** How her body stretches with her arms, and what else she does. */
  body: Key;
  also: Changes<Figure>;
  sound: number;
  ends: Script;
}

function cheer({ figure, body, also, sound, ends }: Cheer): SymbolData {
  const down = mouthing(headBy(figure, 2, 4.7, 3.5), { frame: LIPS.joy });
  const up = { ...headBy(figure, 0, -5.7, 0.5), body };
  return {
    labels: { ani1: 13 },
    layers: layersOf(
      figure,
      { leftHand: { frame: 9 } },
      posed(figure, {
        7: down,
        13: up,
        30: up,
        39: mouthing({}, { ...figure.mouth, frame: LIPS.joy }),
      }),
      swinging(leftArm, ARMS),
      also,
    ),
    scripts: {
      [sound]: (clip) => {
        playInto('hurraySND', 'hurraySound');
        clip.scene.find('kirro2')?.goTo('lookAtPimbo2');
      },
      30: afterPasses(2, 'loopCnt', undefined, { from: 'ani1' }),
      39: (clip) => {
        clip.stop();
        ends(clip);
      },
    },
  };
}

const { leftArm: left, rightArm: right, bodyAndLegs, basket, ...above } = ON_THE_WALK;
const { head, mouth, eyes, rightForearm, ...hands } = above;

/** One hand holds the basket, which swings with her from its handle. */
const hanging = { ...basket, ...hinged(basket, [-2, -19]) };
const OTHER_HAND: Changes<Figure> = {
  ...swinging(rightArm, { 0: {}, 7: {}, 13: { by: [0, -3] }, 30: { by: [0, -3] }, 39: {} }),
  basket: {
    keys: {
      7: by(hanging, 0, 0, 2),
      13: by(hanging, 0, -3, -3),
      22: by(hanging, 0, -3, 2),
      30: by(hanging, 0, -3, -3),
      39: 'rest',
    },
  },
};

export const cheers: Symbols = {
  Baby_hurryanimewithbasket: cheer({
    figure: {
      leftArm: left,
      rightArm: right,
      body: { child: 'Tween5', mode: 'step', at: [0.6, 262.2], pivot: [0, 132.4] },
      ...{ head, mouth, eyes, rightForearm },
      basket: hanging,
      ...hands,
    },
    // She stands on her soles and stretches up from there.
    body: { scale: [1, 1.012] },
    also: OTHER_HAND,
    sound: 7,
    ends: () => cue('endTheLevel'),
  }),
  /** With both hands; the story does not come to it. */
  Baby_hurryanimecopy3: cheer({
    figure: {
      leftLeg: { ...PARTS.leftLeg, child: 'legfull01_2nddress_1' },
      rightLeg: { ...PARTS.rightLeg, child: 'legfull01_2nddress_1' },
      rightFoot: { ...PARTS.rightFoot, child: 'B_leg3_withshooe' },
      leftFoot: { ...PARTS.leftFoot, child: 'B_leg3_withshooe' },
      leftArm: left,
      rightArm: right,
      body: { ...PARTS.body, child: 'c_body_withbagdress_1' },
      ...above,
      rightHand: { ...above.rightHand, frame: 9 },
    },
    body: { at: [-4.1, 39.2], scale: [1.172, 1.077] },
    also: swinging((turns) => rightArm(opposite(turns)), ARMS),
    sound: 9,
    ends: (clip) => clip.container.goTo('imGoing'),
  }),
};
