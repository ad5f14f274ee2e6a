import { playInto } from '../../controller/handles.ts';
import { cue } from '../../controller/story.ts';
import type { Symbols } from '../../library/library.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Layer, Script, SymbolData } from '../../stage/symbol.ts';
import { framesOf } from '../voice.ts';
import type { Doings } from './acting.ts';
import {
  AT_HOME,
  type Changes,
  figure,
  OUTDOORS,
  type Part,
  type Poses,
  withBasket,
} from './figure.ts';
import { HAND } from './hands.ts';
import { forearm, headTurned } from './joints.ts';

/** The frame of her eyes on which they are open. */
const OPEN = 3;

export interface Talk {
  parts: readonly Part[];
  /** How she stands while she speaks. */
  pose: Poses;
  /** Frames on which she stands so, turns back, and is at rest again. */
  beat?: readonly [there: number, back: number, last: number];
  changes?: Changes;
  /** How many frames her voice takes, if not as long as she stands so. */
  speaks?: number;
  /** What face and hands do besides, by frame. */
  more?: Doings;
  scripts: Readonly<Record<number, Script>>;
}

/** Her face while she speaks to Pimbo: the mouth waits for its word, the eyes stay open. */
export const TO_PIMBO = {
  mouth: { child: 'Kirsylipsing', frame: 0 },
  eyes: { child: 'Kirsyeyeside', frame: OPEN },
} as const satisfies Changes;

/** The frame on which she begins to be heard. */
const HEARD = 13;

/** Her mouth moves between the frames, or until she has spoken; in the end she blinks. */
export const speaking = (from: number, to: number, spoken = to): Doings => ({
  mouth: {
    [from]: { mode: 'step', frame: 0 },
    [Math.min(to, HEARD + spoken)]: { mode: 'held', frame: 0 },
  },
  eyes: { [to]: { mode: 'step', frame: OPEN, loop: false } },
});

/** She turns to someone, says her line, and turns back with a blink. */
export function talking(talk: Talk): SymbolData {
  const { parts, pose, beat = [7, 67, 74], changes = {}, more = {}, scripts } = talk;
  const [there, back, last] = beat;
  const face = speaking(there, back, talk.speaks);
  const keysOf = (part: Part): Layer['keys'] => {
    const also = { ...face[part], ...more[part] };
    return {
      ...also,
      [there]: { ...pose[part], ...also[there] },
      [back]: { ...also[back] },
      [last]: 'rest',
    };
  };
  const moving = parts.filter((part) => pose[part]);
  return {
    layers: figure(
      parts,
      TO_PIMBO,
      changes,
      Object.fromEntries(moving.map((part) => [part, { keys: keysOf(part) }])),
    ),
    scripts,
  };
}

const send = (clip: Clip, who: string, label: string) => clip.scene.find(who)?.goTo(label);

/** Pimbo turns to her. */
const callsOver =
  (who: string): Script =>
  (clip) =>
    send(clip, who, 'lookAtKirro');

const thenCue =
  (name: string): Script =>
  (clip) => {
    clip.stop();
    cue(name);
  };

const saysLetsGo =
  (who: string): Script =>
  (clip) => {
    playInto('kirroLetsGoNowSND', 'kirroLetsGoNowSound');
    send(clip, who, 'lookAtKirro');
  };

/** Her hand comes up before her while she explains. */
export const EXPLAINS: Poses = {
  ...headTurned(-8.9, { face: [-6, -85.2] }),
  rightArm: { turn: -5.5 },
  ...forearm('right', [31.6, 23.9], 38.5),
};
/** Outdoors she straightens up with it. */
const EXPLAINS_OUTDOORS: Poses = {
  ...EXPLAINS,
  dress: { at: [3.5, 21.9] },
  leftArm: { at: [-33.7, -7.4] },
  ...forearm('left', [-40.5, 25.7], 0),
};

export const talkingClips: Symbols = {
  Kirro_talk: talking({
    parts: AT_HOME,
    pose: EXPLAINS,
    scripts: { 7: callsOver('pimbo1'), 74: thenCue('appearIcons') },
  }),
  Kirro_talkcopy: talking({
    parts: AT_HOME,
    pose: EXPLAINS,
    speaks: framesOf('kirroLetsGoNowSound'),
    scripts: {
      13: saysLetsGo('pimbo3'),
      74: (clip) => {
        clip.stop();
        send(clip, 'pimbo3', 'ok');
        clip.container.goTo('lookAtPimbo');
      },
    },
  }),
  Kirro_talk_withbasketuserdecide: talking({
    parts: OUTDOORS,
    pose: EXPLAINS_OUTDOORS,
    scripts: { 13: callsOver('pimbo1'), 74: thenCue('bothShake') },
  }),
  Kirro_talk_withbasket: talking({
    parts: OUTDOORS,
    pose: EXPLAINS_OUTDOORS,
    scripts: { 7: callsOver('pimbo2'), 74: thenCue('kirroAskToClick') },
  }),
  /** Both her arms open: off we go. */
  Kirro_talk_withbasketletsGo: talking({
    parts: withBasket(OUTDOORS),
    pose: {
      ...headTurned(-8.9, { face: [-6, -85.2] }),
      dress: { at: [3.5, 21.9] },
      leftArm: { at: [-33.7, -7.4] },
      ...forearm('left', [-49.9, 23.3], 23.5),
      rightArm: { turn: -5.5 },
      ...forearm('right', [43.2, 25.1], 4),
      basket: { at: [39.9, 78.6] },
    },
    changes: { rightHand: { frame: HAND.carrying } },
    more: {
      mouth: { 67: { mode: 'step', frame: 0 } },
      eyes: { 67: { mode: 'held' } },
    },
    scripts: { 12: saysLetsGo('pimbo1'), 74: thenCue('kirroAskToGo') },
  }),
  /** She points: there are plums over there. */
  Kirro_talk_02: talking({
    parts: OUTDOORS,
    beat: [7, 65, 74],
    speaks: framesOf('collectPlumsSound'),
    pose: {
      ...headTurned(3.5, { face: [-3, -86.8] }),
      dress: { at: [0, 19], turn: -3.2 },
      leftArm: { at: [-40, -9.5], skew: [11.5, 191.5] },
      ...forearm('left', [-65.3, 10.3], 63, { skew: [74.7, 255.4] }),
      rightArm: { at: [29.7, -13], turn: -10 },
      ...forearm('right', [35.9, 19], 7.5, { skew: [1.2, 0.5] }),
    },
    more: {
      leftHand: { 7: { frame: HAND.open } },
      eyes: { 65: { mode: 'held' } },
    },
    scripts: {
      7: (clip) => send(clip, 'pimbo3', 'lookAtKirro2'),
      13: () => playInto('collectPlumsSND', 'collectPlumsSound'),
      65: (clip) => send(clip, 'pimbo3', 'normal'),
      74: (clip) => {
        send(clip, 'pimbo3', 'normal');
        clip.container.goTo('thinking');
      },
    },
  }),
};
