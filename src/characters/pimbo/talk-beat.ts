import { type Handle, playInto, stopHandle } from '../../controller/handles.ts';
import type { Key, Layer, Script, SymbolData } from '../../stage/symbol.ts';
import { by, type Figure } from './figure.ts';

/** Points to the right and down from the rest, and degrees. */
type Move = readonly [x: number, y: number, turn?: number];

/** How each part of the figure ducks by frame 6, and where it is from frame 14 on while she speaks. */
const MOVES: Readonly<Record<string, readonly [dip: Move, pose: Move]>> = {
  head: [
    [0, 8],
    [10.4, -3.6, 6.7],
  ],
  eyes: [
    [0, 8],
    [8.9, -3.2, 6.7],
  ],
  mouth: [
    [0, 8],
    [2.8, -4.4, 6.7],
  ],
  body: [
    [0, 1],
    [0, -3],
  ],
  leftArm: [
    [0, 0.8, -9],
    [0, -3, 30],
  ],
  leftHand: [
    [12.6, -4.7, 22.9],
    [-22.9, -21.7, 7.9],
  ],
  leftFingers: [
    [16.8, -6.9, 67.9],
    [-20.7, -23.1, 8],
  ],
  rightArm: [
    [0, 1.1],
    [0, -2.9],
  ],
  rightHand: [
    [0, 0],
    [1.6, -7.6, -8.9],
  ],
  rightFingers: [
    [0, 0],
    [4.1, -7.7, -8.9],
  ],
  basket: [
    [0, 0],
    [3, -8],
  ],
};
const FACE = ['head', 'eyes', 'mouth'];

export interface Talk {
  /** She speaks from frame 14 on; the last 8 frames bring her back to rest. */
  frames: number;
  /** `AT_HOME`, `ON_THE_WALK`, or one of them with other parts. Each part that she has takes part. */
  figure: Figure;
  /** The voice, from frame 17 on. A loop ends when she has spoken. */
  voice: readonly [into: Handle, sound: string, loop?: boolean];
  /** She shuts her eyes as she straightens up, and opens them looking at her friend, on the right. */
  turnsToFriend?: boolean;
  /** Her head leans to the right, or to the left, towards the raised hand. */
  leans?: 'left' | 'right';
  /** On the last frame, where the clip stops. */
  ends: Script;
  /** What else happens, by frame. */
  scripts?: Readonly<Record<number, Script>>;
}

/**
 * A line that she says, seen from the front: she ducks, straightens up with her left hand held out,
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
 * For other eyes or another body, give a figure with them: `{ ...AT_HOME, body: { ... } }`.
 */
export function talkBeat(talk: Talk): SymbolData {
  const { frames, figure, voice, turnsToFriend, leans = 'right', ends } = talk;
  const last = frames - 1;
  const back = last - 8;
  const [into, sound, loop = false] = voice;

  const moving = (part: string, rest: Layer): Layer => {
    const layer = part === 'leftFingers' ? { ...rest, frame: 10 } : rest;
    const moves = MOVES[part];
    if (!moves || layer.keys) return layer;
    const side = leans === 'left' && FACE.includes(part) ? -1 : 1;
    const [dip, pose] = moves.map(([x, y, turn = 0]) => by(layer, x * side, y, turn * side)) as [
      Key,
      Key,
    ];
    return { ...layer, keys: { 6: dip, 14: pose, [back]: pose, [last]: 'rest' } };
  };

  const mouths = (mouth: Layer): Layer[] => [
    { ...mouth, on: [[0, 13], last] },
    {
      ...mouth,
      child: 'Babymouth01lipsyn',
      mode: 'step',
      frame: 1,
      on: [14, last - 1],
      keys: { ...mouth.keys, [back]: { ...(mouth.keys?.[back] as Key), mode: 'held' } },
    },
  ];

  const eyes = (ahead: Layer): Layer[] => {
    if (!turnsToFriend) return [ahead];
    const shut: Key = { ...(ahead.keys?.[6] as Key), mode: 'held', frame: 7 };
    return [
      { ...ahead, on: [0, 13], keys: { ...ahead.keys, 6: shut } },
      { ...ahead, child: 'Pimbo1Eyesideblink_kirro', on: [14, last] },
    ];
  };

  return {
    frames,
    layers: Object.entries(figure).flatMap(([part, rest]) => {
      const layer = moving(part, rest);
      if (part === 'mouth') return mouths(layer);
      return part === 'eyes' ? eyes(layer) : [layer];
    }),
    scripts: {
      ...talk.scripts,
      17: () => {
        playInto(into, sound, loop);
      },
      ...(loop && { [back]: () => stopHandle(into) }),
      [last]: (clip) => {
        clip.stop();
        ends(clip);
      },
    },
  };
}
