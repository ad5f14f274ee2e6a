/*
 * Runs the last photo in two parts, a camera button and the print. Played from its start, the
 * button rises until frame 9, stops and cues `givePose`; played from `ani2`, it holds its pulse
 * still and sinks. The print waits on frame 0, turns by about 102 degrees between frames 8 and 14
 * while it becomes opaque, and comes to rest on frame 23, where the children change their pose.
 */
import { cues, inTurn, stops } from '../../characters/scripts.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { rectangle } from '../../library/shape.ts';
import { stoppedAsOne } from '../../library/whole.ts';
import type { Script } from '../../stage/symbol.ts';

/**
 * The children are looked up when the print has landed, not when the script is made, and one who
 * is not in the scene is passed over. Renaming either instance would silently leave her in her old
 * pose.
 */
const endPoses: Script = ({ scene }) => {
  for (const pose of ['kirro5.kirro', 'pimbo6.baby']) scene.find(pose)?.playFrom('ani2');
};

/** The last photo, which the player takes. */
export const camera: Symbols = {
  /** The button rises into view, and sinks when it has been pressed. */
  usercom: {
    labels: { end: 9, ani2: 10 },
    layers: [
      {
        child: 'Symbol44_1',
        name: 'cIcon2',
        keys: { 9: { at: [0, -197.5] }, 10: { mode: 'held', frame: 0 }, 19: { at: [0, 0] } },
      },
    ],
    scripts: { 0: stoppedAsOne, 9: inTurn(stops, cues('givePose')), 19: stops },
  },
  Symbol44_1: { layers: [{ child: 'Symbol58', keys: { 1: {}, 10: { scale: 1.1 }, 20: 'rest' } }] },

  /** The print whirls out of the flash, shows itself, and lands at the lower right. */
  Mc_photo: {
    labels: { canAct: 23 },
    layers: [
      { child: 'glowflash', on: [1, 10], at: [47.6, 23.8], scale: 1.368, alpha: 0.898 },
      {
        child: 'photo',
        name: 'mc1',
        on: [1, 23],
        at: [60.3, -3.2],
        scale: 0.282,
        turn: -93.3,
        alpha: 0,
        keys: {
          8: { at: [38.6, 34.4], cut: true },
          14: { at: [130, -16], scale: 1.8, turn: 8.4, alpha: 1 },
          17: { scale: 1.88 },
          20: { scale: 1.8 },
          23: { at: [512, 290], scale: 1.25, turn: -4 },
        },
      },
    ],
    scripts: { 0: stops, 23: inTurn(stops, endPoses) },
  },
  photo: still(
    { child: rectangle(-153.1, -63.7, 86.1, 110.5, 'rgba(71,41,79,0.28)') },
    { child: rectangle(-156.1, -67.7, 83.1, 106.5, '#FFFFFF') },
    picture('Bitmap11', 1, -145.5, -57.1),
  ),
};
