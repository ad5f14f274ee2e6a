import { act } from '../../../characters/act.ts';
import { bothArms } from '../../../characters/arm.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { ON_LEGS, PIMBO_WITH_CAMERA } from '../../../characters/pimbo/front/legs.ts';
import { HAND, LIPS } from '../../../characters/pimbo/front/rig.ts';
import type { Turns } from '../../../characters/rig.ts';
import { cues, goes, plays } from '../../../characters/scripts.ts';
import type { Symbols } from '../../../library/library.ts';
import { moved } from '../../../library/places.ts';
import type { Layer, Script } from '../../../stage/symbol.ts';
import { UPRIGHT_TWIG } from './plum-tree.ts';

/** The frames on which she leaves the ground, is highest, and is down again. */
type Leap = readonly [off: number, top: number, down: number];

const thud = plays('pimboJumpSND', 'pimboJumpSound');

/** In the air her legs swing apart, and her shadow shrinks. */
function leaping([off, top, down]: Leap) {
  const swings = (part: Layer, x: number, y: number, turn: number) => ({
    keys: { [off]: {}, [down - 3]: moved(part, x, y, turn), [down]: 'rest' } as const,
  });
  const shadow: Layer = {
    child: 'shadoqw',
    at: [1.5, 244.2],
    scale: [1.71, 2.03],
    keys: { [off]: {}, [top]: { scale: [1, 1.2], alpha: 0.3, ease: 1 }, [down]: 'rest' },
  };
  return {
    backdrop: [shadow],
    parts: {
      leftLeg: swings(ON_LEGS.leftLeg, -8, -5, 12),
      rightLeg: swings(ON_LEGS.rightLeg, 8, -5, -12),
      leftFoot: swings(ON_LEGS.leftFoot, -17, -10, 8),
      rightFoot: swings(ON_LEGS.rightFoot, 17, -10, -8),
    },
  };
}

/** One jump for the plums, her hands stretched up to them. Even with the twig in one she falls short. */
function forThePlums(hasTwig: boolean, ends: Script) {
  const head = hasTwig ? -9 : -1;
  const up = (arm: number, forearm: number, swings: Turns = {}, reach = 1) => {
    const left = { arm, forearm, hand: 8, reach, forearmReach: reach, by: [3, -2] } as const;
    return { ...bothArms(left), ...(hasTwig && { left: swings }) };
  };
  const ready = up(122, 30);
  return act(PIMBO_WITH_CAMERA, {
    frames: 33,
    ...leaping([12, 18, 26]),
    keys: {
      0: {
        ...ready,
        head,
        ...(!hasTwig && { leftHand: HAND.open, rightHand: HAND.open }),
        eyes: 'Pimbo1Eyeupblink_01',
        mouth: LIPS.joy,
      },
      11: { whole: 'rest', body: { height: 0.89 }, ...up(104, 50, { arm: 30, forearm: 14 }) },
      13: { whole: [0, -22], body: { height: 1.03 } },
      18: {
        whole: [0, -78],
        body: { height: 1.03 },
        ...up(138, 12, { arm: 8 }, 1.12),
        ease: 1,
      },
      23: { whole: [0, -43], body: 'rest', ease: -1 },
      26: { whole: 'rest', head, body: 'rest', ...up(126, 28, { arm: 42, forearm: 20 }) },
      28: {
        head: { at: [4, -34], turn: head / 3, height: 0.94 },
        body: { height: 0.87 },
        ...up(110, 50, { arm: 32, forearm: 12 }),
        ease: 1,
      },
      32: { all: 'rest', ...ready, head },
    },
    things: hasTwig ? [UPRIGHT_TWIG] : [],
    scripts: { 28: thud, 32: ends },
  });
}

const HANDS_UP = bothArms({ arm: 96, forearm: 58, by: [3, 0] });

export const jumps: Symbols = {
  Baby_try_fruitsup: forThePlums(
    false,
    afterPasses(4, 'loopCnt', goes('lookAtTwig'), { leavesCount: true }),
  ),
  Baby_try_twig_fruitsup: forThePlums(
    true,
    afterPasses(3, 'loopCnt', cues('kirroLaugh'), { leavesCount: true }),
  ),

  /** She snatches at the petals with both hands. */
  Baby_ncatchfloor: act(PIMBO_WITH_CAMERA, {
    frames: 20,
    ...leaping([0, 6, 13]),
    keys: {
      0: {
        ...HANDS_UP,
        leftHand: HAND.open,
        rightHand: HAND.open,
        eyes: 'Pimbo1Eyeupblink',
        mouth: LIPS.joy,
      },
      5: {
        whole: [0, -62],
        body: { height: 1.02 },
        head: 3,
        ...bothArms({ arm: 80, forearm: 44, by: [3, 0] }),
        ease: 0.8,
      },
      10: {
        whole: [0, -43],
        ...bothArms({ arm: 120, forearm: 40, by: [3, 0], reach: 1.12, forearmReach: 1.12 }),
        ease: -1,
      },
      13: { whole: 'rest', body: 'rest', head: 'rest' },
      15: {
        head: { at: [4, -34], turn: -3, height: 0.94 },
        body: { height: 0.87 },
        ...bothArms({ arm: 88, forearm: 70, by: [3, 0] }),
        eyes: { child: 'Pimbo1Eyefrontblink', frame: 7 },
        ease: 1,
      },
      19: { all: 'rest', ...HANDS_UP, eyes: 'rest' },
    },
    scripts: { 15: thud },
  }),
};
