import type { Symbols } from '../../../library/library.ts';
import { moods } from '../../mood.ts';
import { hearts } from '../hearts.ts';
import { GAZE, PIMBO_SIDE } from './rig.ts';

const head = (child: string) => ({ parts: { head: { child } } });
const FLIPPED = head('baby_face_new___000');
const backdrop = hearts('Heart01');

/**
 * She stands, watches, grows tense, sobs, laughs and claps. Each clip has a `_flip` twin for places
 * that show her the other way round, with the head that keeps bow and parting on her same side.
 */
export const sideStanding: Symbols = moods(
  PIMBO_SIDE,
  {},
  {
    Babystnd34normal: 'normal',
    Babystnd34normal_flip: ['normal', head('baby_face_newcopyfdfdfdghhjh')],
    Babystnd34normallookkircraft: ['normal', { stands: { eyes: GAZE.downLeft } }],
    Babystnd34watch: 'watch',
    Babystnd34watch_flip: ['watch', head('baby_face_newcopydsdsdsds')],
    Babystnd34tense: 'tense',
    Babystnd34tense_flip: ['tense', head('baby_face_newcopyfdfdfdfdfdf')],
    Babystnd34sobing: 'sobbing',
    Babystnd34sobing_flip1: ['sobbing', head('baby_face_newcopygfgfgfgfg')],
    Babystnd34laugh: 'laugh',
    Babystnd34laugh_flip: ['laugh', FLIPPED],
    Babystnd34happyhart: ['laugh', { ...head('baby_face_newcopydfdfdfdf'), backdrop }],
    Babystnd34happyhart_flip: ['laugh', { ...FLIPPED, backdrop }],
    Babystnd34claping: 'clap',
    Babystnd34claping_flip: ['clap', FLIPPED],
  },
);
