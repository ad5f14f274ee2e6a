import { type Handle, playInto, stopHandle } from '../../controller/handles.ts';
import type { Key, Layer, Pose, Script, SymbolData } from '../../stage/symbol.ts';
import type { Figure } from '../figure.ts';
import { framesOf, type Voice } from '../voice.ts';
import { leftArm, type Turns } from './arms.ts';
import { by } from './figure.ts';
import { swinging } from './swing.ts';

/** Points to the right and down from the rest, and degrees. */
type Moves = Readonly<Record<string, readonly [x: number, y: number, turn?: number]>>;
type Poses = Readonly<Record<string, Pose>>;

/** She ducks, and swings her left hand in ... */
const DUCKED: Moves = {
  head: [0, 8],
  eyes: [0, 8],
  mouth: [0, 8],
  body: [0, 1],
  rightArm: [0, 1.1],
};
const IN: Turns = { arm: -9, forearm: -12, by: [0, 0.8] };
const SQUASHED: Poses = { bodyAndLegs: { scale: [1.01, 1] } };

/** ... then stands up straight, and holds it out while she speaks. */
const UPRIGHT: Moves = {
  head: [10.4, -3.6, 6.7],
  eyes: [8.9, -3.2, 6.7],
  mouth: [2.8, -4.4, 6.7],
  rightArm: [0, -2.9],
  rightHand: [1.6, -7.6, -8.9],
  rightFingers: [4.1, -7.7, -8.9],
  basket: [3, -8],
};
const OUT: Turns = { arm: 30, forearm: 32, by: [0, -3] };
const STRETCHED: Poses = {
  // The shoulders rise, the hem stays over the trousers.
  body: { at: [-4.1, 39.2], scale: [1.172, 1.071] },
  bodyAndLegs: { scale: [1.01, 1.02] },
};

/** She holds it out from frame 14 on; on the last 8 frames it comes back. */
const BACK = 15;
const WAY = { 0: {}, 6: IN, 14: OUT, [BACK]: OUT, [BACK + 8]: {} };
const LEFT_ARM: Readonly<Record<string, Partial<Layer>>> = swinging(leftArm, WAY);
const OPEN_HAND = swinging((turns) => leftArm({ ...turns, palm: true }), WAY).leftFingers;

/** The arm's way is the same in all clips, and costly to work out: only its end moves. */
const heldUntil = (back: number, { keys = {} }: Partial<Layer>): NonNullable<Layer['keys']> =>
  Object.fromEntries(
    Object.entries(keys).map(([at, key]) => {
      const frame = Number(at);
      return [frame < BACK ? frame : frame - BACK + back, key];
    }),
  );

const FACE = ['head', 'eyes', 'mouth'];

type Speech = readonly [into: Handle, sound: Voice, loop?: boolean];

/** The frame on which she begins to be heard. */
const HEARD = 17;

const speech = ([into, sound, loop = false]: Speech, end: number): Record<number, Script> => ({
  [HEARD]: () => {
    playInto(into, sound, loop);
  },
  ...(loop && { [end]: () => stopHandle(into) }),
});

export interface Talk {
  /** She speaks from frame 14 on; the last 8 frames bring her back to rest. */
  frames: number;
  /** `AT_HOME`, `ON_THE_WALK`, or one of them with other parts. */
  figure: Figure;
  /** The voice, from frame 17 on. A loop ends when she has spoken. Left out: a script speaks. */
  voice?: Speech;
  /** How many frames a script speaks, if not as long as she stands there. */
  speaks?: number;
  /** She shuts her eyes as she stands up, and opens them looking at her friend, on the right. */
  turnsToFriend?: boolean;
  /** Her head leans to the right, or to the left, towards her hand. */
  leans?: 'left' | 'right';
  /** What follows on the last frame, on which the clip has stopped. */
  ends: Script;
  /** What else happens, by frame. */
  scripts?: Readonly<Record<number, Script>>;
}

/**
 * A line that she says, seen from the front: she ducks, stands up with her left hand held out,
 * speaks, and comes back to rest. Clips differ in their length, in what she wears and in what
 * follows:
 *
 *     Baby_talk_comeon: talkBeat({
 *       frames: 63,
 *       figure: AT_HOME,
 *       voice: ['pimboComeOnSND', 'pimboComeOnSound'],
 *       ends: (clip) => clip.container.goTo('normal2'),
 *     })
 *
 * Other eyes, another body or a basket come with the figure, in their place from back to front:
 * `{ ...AT_HOME, eyes: { child: 'Pimbo1Eyesideblink_kirro', ...EYES } }`. Parts known by the names
 * of `figure.ts` move; others stand still, or bring their own keys.
 */
export function talkBeat(talk: Talk): SymbolData {
  const { frames, figure, voice, turnsToFriend, leans = 'right', ends } = talk;
  const last = frames - 1;
  const back = last - 8;
  const spoken = talk.speaks ?? (voice && !voice[2] ? framesOf(voice[1]) : frames);
  const silent = Math.min(HEARD + spoken, back);

  function keysOf(part: string, rest: Layer): Layer['keys'] {
    if (rest.keys) return rest.keys;
    if (LEFT_ARM[part]) return heldUntil(back, LEFT_ARM[part]);
    const side = leans === 'left' && FACE.includes(part) ? -1 : 1;
    const key = (poses: Poses, moves: Moves): Key => {
      const [x, y, turn = 0] = moves[part] ?? [0, 0];
      return poses[part] ?? by(rest, x * side, y, turn * side);
    };
    const upright = key(STRETCHED, UPRIGHT);
    return { 6: key(SQUASHED, DUCKED), 14: upright, [back]: upright, [last]: 'rest' };
  }

  const speaking = (mouth: Layer): Layer[] => [
    { ...mouth, on: [[0, 13], last] },
    {
      ...mouth,
      child: 'Babymouth01lipsyn',
      mode: 'step',
      frame: 1,
      on: [14, last - 1],
      keys: { ...mouth.keys, [silent]: { ...(mouth.keys?.[back] as Key), mode: 'held' } },
    },
  ];

  const turning = (eyes: Layer): Layer[] => [
    {
      ...eyes,
      on: [0, 13],
      keys: { ...eyes.keys, 6: { ...(eyes.keys?.[6] as Key), mode: 'held', frame: 7 } },
    },
    { ...eyes, child: 'Pimbo1Eyesideblink_kirro', on: [14, last] },
  ];

  /** On the way out the hand opens. */
  const opening = (fingers: Layer): Layer[] => [
    {
      ...fingers,
      on: [
        [0, 5],
        [last - 2, last],
      ],
    },
    {
      ...fingers,
      ...OPEN_HAND,
      keys: heldUntil(back, OPEN_HAND),
      frame: 10,
      on: [6, last - 3],
    },
  ];

  return {
    frames,
    layers: Object.entries(figure).flatMap(([part, rest]) => {
      const layer = { ...rest, keys: keysOf(part, rest) } as Layer;
      if (part === 'mouth') return speaking(layer);
      if (part === 'leftFingers') return opening(layer);
      return part === 'eyes' && turnsToFriend ? turning(layer) : [layer];
    }),
    scripts: {
      ...talk.scripts,
      ...(voice && speech(voice, back)),
      [last]: (clip) => {
        clip.stop();
        ends(clip);
      },
    },
  };
}
