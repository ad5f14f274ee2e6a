/*
 * Holds the beach's story as data: the state and sound loops each kind of visit starts with, the
 * rows that tie a moment to what is pressed and where it goes, and the looks the crafts have at
 * such moments. The names in `press` and `on` are those of layers in `Level9`, from `scene.ts` and
 * `rock.ts`, so renaming a layer there means renaming it here.
 */
import { AFTER_BOTH, type Play } from '../shared/play.ts';
import { on } from './hand.ts';

/**
 * A look shows a craft as it is before that moment's own work: `finalPebble` is still bare at `H
 * fr_redMarker` and red only at `H fr_blackMarker`. A place can end one row and begin the next, as
 * `hitPlaceKeepBoth2` does. Keys of `looks` must match the `when` texts letter for letter; the
 * bag's first key is built from `on.openBag` instead, so it follows `hand.ts`.
 */
export const play: Play = {
  visits: {
    first: { state: AFTER_BOTH, loops: ['beachBGSND', 'natureAmbienceSND', 'beachAmbienceSND'] },
    return: {
      state: { ...AFTER_BOTH, AGAIN_IN_LEVEL4: true },
      loops: ['beachBGSND', 'natureAmbienceSND'],
    },
  },
  rows: [
    { hand: on.boat, press: 'hitPlacePickBoth', on: 'hitPlaceKeepBoth' },
    { when: 'H fr_turtle', press: 'pimbo1', on: 'hitPlaceKeepPimbo' },
    { when: 'A fr_clickMe', press: 'kirro1' },
    { when: 'A fr_pimbo', press: 'kirro1', on: 'hitPlaceKeepKirro' },
    { when: 'H fr_turtle2', press: 'hitPlacePickBoth2', on: 'hitPlaceKeepBoth2' },
    { hand: on.bothAtTheTurtle, press: 'hitPlaceKeepBoth2', on: 'hitPlaceKeepBoth3' },
    { when: 'H fr_twig', press: 'twig', on: 'pimbo5' },
    { when: 'H fr_shells', press: 'hitPlacePickBoth4', on: 'hitPlaceKeepBoth4' },
    { when: 'H fr_shells2', hand: on.pebble, press: 'shells', on: 'pimbo6' },
    { when: 'A fr_pebbles', hand: on.shell, press: 'pebbles', on: 'kirro5' },
    { when: 'H fr_rock', press: 'pimbo6', on: 'hitPlaceKeepPimbo5' },
    { when: 'A fr_seat', press: 'kirro5', on: 'hitPlaceKeepKirro6' },
    { when: 'H fr_seat', press: 'pimbo7', on: 'hitPlaceKeepPimbo6' },
    { hand: on.pimbo, press: 'pimbo8' },
    // Back from the board.
    { hand: on.glue, press: 'hitPlaceTakeGlue', on: 'hitPlaceKeepGlue' },
    { hand: on.bag, press: 'bag' },
    { hand: on.openBag, press: 'bag', on: 'hitPlaceKeepMarkers' },
    {
      when: 'A fr_biggerShells',
      hand: on.bigShell,
      press: 'biggerShells',
      on: 'hitPlaceKeepBiggerShells',
    },
    { when: 'A fr_glue', press: 'glue', on: ['kirro6', 'biggerShells2'] },
    { when: 'H fr_pebble', press: 'pebble', on: 'hitPlaceKeepPebble' },
    { when: 'H fr_redMarker', press: 'redMarker', on: ['pimbo8', 'finalPebble'] },
    { when: 'A fr_shells5', press: 'kirro6' },
    { when: 'H fr_blackMarker', press: 'blackMarker', on: 'pimbo8' },
    { when: 'A fr_glue2', press: 'glue', on: ['kirro6', 'biggerShells2'] },
    { when: 'A fr_blackStone', press: 'blackStone', on: 'kirro6' },
    { when: 'H fr_whiteMarker', press: 'whiteMarker', on: 'pimbo8' },
    { when: 'H fr_pickBothLast', press: 'hitPlacePickBothLast', on: 'hitPlaceKeepBoth4' },
    { when: 'H fr_cameraLast', press: 'pimbo6' },
    { press: 'cIcon' },
  ],
  looks: {
    biggerShells2: {
      'A fr_glue': 'big shell',
      'H fr_pebble': 'big shell, glue ×3',
      'A fr_glue2': 'big shell, glue ×3, shell ×3',
      'A fr_blackStone': 'big shell, glue ×8, shell ×3',
      'H fr_whiteMarker': 'big shell, glue ×8, shell ×5, eyes',
    },
    finalPebble: {
      'H fr_redMarker': 'bare',
      'H fr_blackMarker': 'red',
      'H fr_whiteMarker': 'red and black',
    },
    packedBird: { 'H fr_pickBothLast': 'red, black and white' },
    bag: { [`hand ${on.openBag}`]: 'open', 'H fr_pickBothLast': 'closed' },
  },
};
