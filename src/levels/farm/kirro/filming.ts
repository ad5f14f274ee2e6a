import { type Act, act, type Thing } from '../../../characters/act.ts';
import { lengthOf } from '../../../characters/geometry.ts';
import { PARTS as FIGURE } from '../../../characters/kirro/figure.ts';
import { cameraAt, HAND, KIRRO } from '../../../characters/kirro/rig.ts';
import type { Moment } from '../../../characters/rig.ts';
import { cues, goes, plays, sends } from '../../../characters/scripts.ts';
import { framesOf } from '../../../characters/voice.ts';
import type { Symbols } from '../../../library/library.ts';
import { apply } from '../../../stage/matrix.ts';
import type { Layer, SymbolData } from '../../../stage/symbol.ts';
import { AIMS, type Aim, aimed, onCamera, STRAP } from './camera.ts';

type Arm = 'left' | 'right';
type Part = keyof typeof KIRRO.parts;

/** Her right hand carries the camera; the left one steadies it from behind. */
const holding = (aim: Aim): Moment<Arm> => ({
  right: {
    to: onCamera(aim, [27, 5]),
    elbow: [Math.min(38, 56 + aim.at[0]), 11],
    turn: 95 + aim.turn,
  },
  left: { to: onCamera(aim, [-1, 1]), elbow: [-38, 10], turn: -170 + aim.turn },
  ...cameraAt(aim.at),
});

const strap = (child: string, more: Partial<Layer> = {}): Thing<Arm, Part> => ({
  child,
  name: 'strap',
  ...STRAP,
  in: 'body',
  over: 'dress',
  seenOn: 0,
  ...more,
});

/** It hangs from her neck, so it goes with her body. */
const camera = (child: string, aim: Aim, keys: Layer['keys'] = {}): Thing<Arm, Part> => ({
  child,
  name: 'camera',
  ...aimed(aim),
  keys,
  in: 'body',
  seenOn: 0,
  under: 'leftHand',
});

const CAMERA = camera('camera_frient_0021', AIMS.pupae);

const PARTS = { dress: { child: 'Kirrydresswithoutcam' }, rightHand: { name: 'hand' } };

/** Her camera as it hangs while she does not use it. */
const WORN = { ...FIGURE.camera, name: 'worn', hidden: true, in: 'body', over: 'dress' } as const;

/** So far from the camera her hand has not reached it yet. */
const AWAY = 24;

/** She takes up her camera: until her hand has come to it, it hangs where she wears it. */
function takesItUp(clip: Act<Arm, Part>): SymbolData {
  const things = [WORN, ...(clip.things ?? [])];
  const filming = act(KIRRO, { ...clip, parts: PARTS, things });
  const { seen } = filming;
  filming.seen = (she) => {
    seen?.(she);
    const way = she.find('hand')?.pushed;
    const isAway = !!way && lengthOf(apply(way, 0, 0)) > AWAY;
    for (const name of ['strap', 'otherStrap', 'camera', 'worn']) {
      const thing = she.seek(name);
      if (thing) thing.visible = isAway === (name === 'worn');
    }
  };
  return filming;
}

/** She begins with the camera aimed, and her eyes on what it sees. */
const filming = (aim: Aim, eyes: string, own: Act<Arm, Part>) =>
  takesItUp({
    front: ['leftForearm', 'leftHand', 'rightHand', 'rightForearm'],
    ...own,
    keys: {
      0: { ...holding(aim), leftHand: HAND.onCamera, rightHand: HAND.underCamera, eyes },
      ...own.keys,
    },
  });

const PEERS = { 9: { head: -4.4 }, 19: { head: 'rest', all: 'hold' } } as const;
const mouth = (frame: number) => ({ child: 'Kirsylipsing', frame });
const PROPOSES = 33;

export const filmingClips: Symbols = {
  /** From the gate she films Pimbo, who is on her other side: hands and camera change over. */
  Kirro_talk_recordcam_start: takesItUp({
    frames: 20,
    front: ['rightForearm', 'rightHand', 'leftHand', 'leftForearm'],
    keys: {
      0: {
        left: { to: [-3, 2], elbow: [-32, 11], turn: -85 },
        right: { to: [25, 3], elbow: [38, 10], turn: 180 },
        ...cameraAt([25, 2]),
        leftHand: HAND.underCamera,
        rightHand: HAND.onCamera,
        eyes: 'Kirsyeyedown_03',
      },
      ...PEERS,
      9: { head: 4.4 },
    },
    things: [
      strap('camera_frient_00anime', { frame: 0, at: [31, 8], skew: [0, 0] }),
      { ...CAMERA, at: [25, 2], skew: [10, 10], under: 'rightHand' },
    ],
  }),

  /** She leans in for a close-up, and back. */
  Kirro_talk_recordcam_: filming(AIMS.pupae, 'Kirsyeyedown_05', {
    frames: 68,
    keys: {
      ...PEERS,
      27: { head: -3.5, whole: [0, 0, -1.2], ...holding(AIMS.nearer) },
      43: { head: -5, whole: [0, 0, -3], ...holding(AIMS.nearest), ease: 1 },
      59: 'hold',
      67: { all: 'rest', ...holding(AIMS.pupae) },
    },
    things: [
      strap('camera_frient_00anime', {
        frame: 0,
        keys: {
          19: { mode: 'step', frame: 0 },
          43: { mode: 'held', frame: 25 },
          59: { mode: 'step', frame: 25 },
        },
      }),
      camera('camera_frient_0021', AIMS.pupae, {
        19: {},
        27: aimed(AIMS.nearer),
        43: { ...aimed(AIMS.nearest), ease: 1 },
        59: {},
        67: aimed(AIMS.pupae),
      }),
    ],
  }),

  Kirro_talk_recordcam_catterpiller: filming(AIMS.caterpillar, 'Kirsyeyedown_02', {
    frames: 20,
    keys: PEERS,
    things: [
      {
        child: 'Bitmap79',
        name: 'strap',
        at: [-12.5, -33],
        pivot: [14.5, 2],
        scale: [1, 1.4],
        turn: -38,
        over: 'dress',
      },
      {
        child: 'Bitmap80',
        name: 'otherStrap',
        at: [15.5, -33],
        pivot: [9.5, 2],
        scale: [1, 1.1],
        turn: -6,
        over: 'dress',
      },
      camera('camera_frient_002_cattler', AIMS.caterpillar),
    ],
  }),

  /** A butterfly comes out before her lens. */
  Kirro_talk_recordcam_wowexp: filming(AIMS.pupae, 'Kirsyeyedown_05', {
    frames: 38,
    keys: {
      7: { head: [0, 7.5, 0], body: { height: 0.975 }, eyes: 'shut' },
      13: {
        head: -8.2,
        body: { height: 1.012 },
        eyes: { child: 'Kirsyeyedown', frame: 3 },
        mouth: mouth(24),
        ease: 1,
      },
      20: { body: 'rest', mouth: mouth(6) },
      31: { head: 'hold' },
      37: { head: 'rest' },
    },
    things: [
      strap('camera_frient_00anime', { frame: 0 }),
      CAMERA,
      {
        // To the left, where Pimbo's head does not hide it.
        child: 'wowt',
        under: 'backHair',
        on: [13, 29],
        at: [-28.8, -63.6],
        scale: 0.57,
        pivot: [9.9, -5.9],
        keys: {
          13: 'rest',
          25: { at: [-140, -112], scale: 1.2 },
          28: { at: [-165, -135], scale: 1.5, alpha: 0 },
        },
      },
    ],
    scripts: { 37: goes('takeVideos') },
  }),

  /** She follows the bee up to the sunflowers, and wants to go there. */
  Kirro_talk_recordcam_02: filming(AIMS.pupae, 'Kirsyeyedown', {
    frames: 110,
    keys: {
      9: { head: -4.4, all: 'hold' },
      14: { eyes: 'Kirsyeyeup' },
      19: { head: 3, body: 'rest', ...holding(AIMS.bee), ease: 1 },
      27: { head: 1, body: { height: 0.98 }, left: 'hold', eyes: 'shut' },
      28: { leftHand: HAND.none },
      [PROPOSES]: {
        // Towards the sunflowers: on the other side Pimbo's head would hide her.
        head: -6,
        body: 'rest',
        left: { to: [-68, -22], elbow: [-48, 4], turn: -205 },
        eyes: 'Kirsyeyeside',
        mouth: 'talks',
      },
      31: { leftHand: HAND.open },
      38: { left: { to: [-84, -44], elbow: [-60, -10], turn: -215 }, ease: 1 },
      [Math.min(PROPOSES + framesOf('letsPluckSunflowerSound'), 109)]: { mouth: 'rest' },
    },
    nods: [56, 80],
    things: [
      strap('camera_frient_002anime2', {
        mode: 'step',
        frame: 0,
        keys: { 19: { mode: 'held', frame: 19 } },
      }),
      camera('camera_frient_0021', AIMS.pupae, { 9: {}, 19: { ...aimed(AIMS.bee), ease: 1 } }),
    ],
    scripts: {
      28: sends('pimbo4', 'lookAtKirro'),
      [PROPOSES]: plays('letsPluckSunflowerSND', 'letsPluckSunflowerSound'),
    },
    ends: cues('askForSunfield'),
  }),
};
