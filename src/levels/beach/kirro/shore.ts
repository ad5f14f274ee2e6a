/*
 * Holds the shore scene as clips that hand over to one another by the labels of `Kirro_step4`.
 * 'lookAtTurtle' leads to 'laugh' once its passes are counted; the photo, when it ends, goes to
 * 'lookAtRight', where she speaks; and the end of that speech frightens Pimbo and puts Kirro on
 * 'lookAtPimbo'. The laugh has no script to leave it, so the photo does not follow by itself.
 * Renaming one of these labels in the container breaks the chain here.
 */
import { act } from '../../../characters/act.ts';
import { eyes } from '../../../characters/kirro/eyes.ts';
import { cameraAt, HAND, KIRRO, SHOWS_THE_WAY } from '../../../characters/kirro/rig.ts';
import { moods } from '../../../characters/mood.ts';
import { afterPasses } from '../../../characters/passes.ts';
import { goes, growsHappy, plays, sends } from '../../../characters/scripts.ts';
import { talk } from '../../../characters/talk.ts';
import type { Symbols } from '../../../library/library.ts';
import { mirrored } from '../../../library/wrap.ts';

/**
 * Handed to `afterPasses` on frame 29 of the turtle clip, so she bursts out only after passes
 * counted under 'loopCntA', not on first sight. The order matters: `goes('laugh')` comes last
 * because it takes her off the clip that runs this list, and by then her mood and the sound are
 * already seen to. The end of `Kirro_talk_02copy11` keeps the same order, sending Pimbo her fright
 * before Kirro moves on. 'laugh' is frame 4 of `Kirro_step4`, the giggle behind her hand.
 */
const burstsOut = [growsHappy, plays('kirroLaughSND', 'kirroLaughSound'), goes('laugh')];

/** Where the lens is while she holds the camera up. */
const LENS = [-19.5, 6] as const;

/** The rock under Pimbo puts out a head: Kirro sees it, laughs, takes a photo, and only then tells. */
export const shore: Symbols = {
  ...moods(
    KIRRO,
    {},
    {
      Kirronormalcopy5: [
        'normal',
        {
          stands: { eyes: 'Kirsyeyeside' },
          // She leans over to see better, and a hand steals up.
          peak: { head: -7, body: { lean: -1.5 }, right: { arm: -4, forearm: 14 } },
          scripts: { 29: afterPasses(2, 'loopCntA', burstsOut, { runsOn: true }) },
        },
      ],
      KirroHappycopy3: [
        'laugh',
        {
          // She giggles behind her hand.
          stands: { right: { to: [16, -24], turn: 150 }, rightHand: HAND.open },
          peak: {
            head: [3.9, -1.5, 5.5],
            body: { height: 1.012 },
            left: { arm: 6, forearm: 6 },
            right: { to: [18, -28], turn: 156 },
          },
          front: ['rightHand', 'rightForearm'],
        },
      ],
      Kirronormal_waveslook: [
        'normal',
        {
          stands: { eyes: 'Kirsyeyeside_02', head: 3 },
          peak: { head: 7, body: { lean: 1 } },
          parts: { dress: { child: 'Kirrydress02' } },
        },
      ],
      // No step of the story shows these two.
      KirroHappy_looktur: ['laugh', { stands: { eyes: 'Kirsyeyedown_05' } }],
      Kirronormal_tuchtor: [
        'normal',
        {
          beat: [7, 14],
          stands: { eyes: 'Kirsyeyedown', body: { bow: -15 }, left: { arm: 35 } },
          peak: { head: -7, left: { arm: 48 } },
        },
      ],
    },
  ),

  /** To the right: at the waves. */
  Kirsyeyeside_02: eyes([21.6, 6.6, -13, 6.8]),

  Kirro_talk_photo_cam_: act(KIRRO, {
    frames: 13,
    keys: {
      0: {
        ...cameraAt(LENS),
        eyes: 'Kirsyeyedown',
        left: { to: [-33, 5], elbow: [-56, 14], turn: -175 },
        right: { to: [9, 17], elbow: [42, 18], turn: 100 },
        leftHand: HAND.onCamera,
        rightHand: HAND.takingPhoto,
      },
      6: { head: -4.4 },
      9: { camera: 'hold' },
      12: { head: 'rest', camera: 'rest' },
    },
    parts: { dress: { child: 'Kirrydresswithoutcam' } },
    front: ['leftForearm', 'leftHand', 'rightHand', 'rightForearm'],
    things: [
      {
        child: 'camera_frient_002',
        at: [-29, 6],
        scale: [0.698, 0.719],
        ...mirrored,
        in: 'camera',
        over: 'dress',
      },
      { child: '_349a', in: 'camera', at: LENS, scale: 0.28, pivot: [77, 53], under: 'leftHand' },
      {
        child: 'Bitmap75',
        on: [4, 9],
        at: LENS,
        scale: 0.125,
        pivot: [273, 238],
        keys: { 6: { scale: 1, cut: true }, 8: { scale: 2, alpha: 0.6, cut: true } },
      },
    ],
    scripts: { 4: plays('cameraSND', 'cameraSound') },
    ends: goes('lookAtRight'),
  }),

  /** "Hey, look behind you!" */
  Kirro_talk_02copy11: talk(KIRRO, {
    frames: 75,
    voice: ['lookBehindSND', 'lookBehindSound'],
    eyes: 'Kirsyeyello2',
    gesture: { ...SHOWS_THE_WAY, left: { arm: 38, forearm: 50, hand: 10 } },
    back: 65,
    keys: {
      20: { left: { arm: 32, forearm: 66, hand: 10 } },
      28: { left: { arm: 46, forearm: 36, hand: 10 } },
      40: { left: { arm: 34, forearm: 58, hand: 10 } },
      48: { left: { arm: 46, forearm: 36, hand: 10 } },
    },
    nods: [28, 48],
    ends: [sends('pimbo2', 'scared'), goes('lookAtPimbo')],
  }),
};
