/*
 * Fills the children's thought bubbles on the beach with a picture of what each one wants. A sheet
 * has a cloud and a list of entries, and the `for` of an entry is the name of the action that it
 * illustrates. When a child asks, the story stores that name as her next action; once the bubble's
 * delay is over, the tick sends the bubble's hint to the label of that name and plays the bubble.
 * The names here and in the level's rules must therefore agree to the letter.
 */
import { actHintA, actHintH } from '../../controller/hints.ts';
import type { Symbols } from '../../library/library.ts';
import { picture, still } from '../../library/picture.ts';
import { shape } from '../../library/shape.ts';
import { mirrored } from '../../library/wrap.ts';
import { amid, hintBubble, hintSheet } from '../shared/hint-sheet.ts';
import { idea } from '../shared/hints.ts';

/** Kirro stands so high on the stage that her cloud must lie beside her head, not above it. */
const LOW = {
  cloud: picture('_402a', 0.25, -150.5, -64.2),
  edge: { at: [-156.4, -62], scale: [0.56, 0.5] },
} as const;

/**
 * The usual look for requests that concern Pimbo; entries spread it and then override what
 * differs. What comes after the spread wins: `fr_seat` replaces x -99.5 by -28.3 and is mirrored,
 * but keeps the picture and the scale of 0.25. Put before the spread, the new place would be lost.
 */
const pimbo = { picture: '_390a', at: [-99.5, -95.9], scale: 0.25, cut: true } as const;
/**
 * It brings the low cloud along through `in`, so each entry that spreads it gets the cloud beside
 * the head without saying so. An entry with another picture has to name LOW itself, as
 * `fr_pebbles` does.
 */
const kirro = { picture: '_399a', at: [-98.2, -51.3], scale: 0.25, in: LOW } as const;
/**
 * One look for two requests, `fr_glue` and `fr_glue2`; a change here shows in both.
 */
const glue = { picture: '_25a', at: [-53.9, -92.5], scale: 0.3, ...mirrored } as const;

/**
 * Entries that look alike are still kept apart, since each action needs a label of its own:
 * `fr_clickMe`, `fr_camera` and `fr_clickMe2` all show the same Pimbo. The two sheets are
 * separate, so one name may have a different picture in each, as `fr_waves` has. `fr_checklist`
 * names no picture at all, yet must stay for its label. `beside` adds a second picture where a
 * request concerns two things, and `symbol` stands in place of `picture` where a drawing has to be
 * put together first.
 */
export const hints: Symbols = {
  hintpimboste02_Beach: hintBubble('hint01thinkingpimbos02_forestcopy2', actHintH),
  hint01thinkingpimbos02_forestcopy2: hintSheet(
    { picture: '_389a', at: [-130.7, -101.9], scale: 0.25 },
    [
      { for: 'fr_pickMe', picture: '_395a', at: [-90.5, -94.1], scale: 0.25, cut: true },
      { for: 'fr_clickMe', ...pimbo },
      { for: 'fr_seat', ...pimbo, at: [-28.3, -95.9], ...mirrored },
      { for: 'fr_camera', ...pimbo },
      { for: 'fr_clickMe2', ...pimbo },
      {
        for: 'fr_rock',
        picture: 'Bitmap134',
        at: [-26.8, -90.6],
        scale: 0.251,
        ...mirrored,
        cut: true,
      },
      { for: 'fr_kirro', picture: '_159a', at: [-79.3, -89.9], scale: 0.245, cut: true },
      { for: 'fr_turtle', ...pimbo, at: [-98.2, -94.8] },
      { for: 'fr_turtle2', ...pimbo, at: [-28.3, -89.9], ...mirrored },
      { for: 'fr_clickBoth', picture: '_391a', at: [-105.5, -91.8], scale: 0.25, cut: true },
      { for: 'fr_waves', picture: '_392a', at: [-110.6, -91.9], scale: 0.25, cut: true },
      {
        for: 'fr_plumFruit',
        picture: '_293a',
        at: [-80.5, -84.9],
        scale: 0.25,
        turn: 4,
        cut: true,
      },
      { for: 'fr_water', picture: '_30a', at: [-76, -83.4], scale: 0.227, cut: true },
      { for: 'fr_biscuit', picture: '_393a', at: [-78.4, -74.3], scale: 0.25 },
      { for: 'fr_goBehind', picture: '_392a', at: [-26.6, -92.1], scale: 0.226, ...mirrored },
      { for: 'fr_boat', picture: '_394a', at: [-111.5, -81.8], scale: 0.25, cut: true },
      { for: 'fr_twig', picture: '_300a', at: [-108.5, -75.2], scale: 0.212 },
      {
        for: 'fr_shells',
        picture: 'Bitmap134',
        at: [-58, -85.3],
        scale: 0.219,
        ...mirrored,
        beside: picture('_399a', 0.284, -65.5, -91.5),
        cut: true,
      },
      { for: 'fr_shells2', picture: '_310a', at: [-97.5, -60.6], scale: 0.34, turn: -33 },
      { for: 'fr_checklist' },
      { for: 'fr_pebble', picture: '_310a', at: [-95.8, -75.8], scale: 0.365 },
      { for: 'fr_redMarker', picture: '_362a', at: [-104.1, -54.8], scale: 0.399, turn: -91.3 },
      { for: 'fr_blackMarker', picture: '_364a', at: [-105.3, -53.6], scale: 0.386, turn: -90.2 },
      { for: 'fr_whiteMarker', symbol: 'whiteOnBlue', at: [-66, -60] },
      {
        for: 'fr_pickBothLast',
        picture: 'Bitmap134',
        at: [-77.9, -86.4],
        scale: 0.219,
        beside: picture('_399a', 0.284, -113.5, -86.9),
        cut: true,
      },
      {
        for: 'fr_cameraLast',
        picture: 'Bitmap134',
        at: [-25.2, -89.9],
        scale: 0.251,
        ...mirrored,
        cut: true,
      },
      { for: 'fr_keepCrafts', picture: '_398a', at: [-115.2, -84.2], scale: 0.25 },
    ],
  ),

  /** White would be lost in the white cloud. */
  whiteOnBlue: still(
    { child: shape('M-44 0a44 24 0 1 0 88 0a44 24 0 1 0 -88 0Z', '#8FB6E4') },
    picture('_360a', 0.4, -36.8, 6, { turn: -90 }),
  ),

  thinkbubblebu: idea(0, 'birdInMind'),
  birdInMind: hintSheet({ picture: '_158a', at: [-131.1, -101.6], scale: 0.5 }, [
    amid('Bitmap30', 0.46),
  ]),

  hintkirroste02_Beach: hintBubble('hint01thinkingkirros02_forestcopy2', actHintA),
  hint01thinkingkirros02_forestcopy2: hintSheet(
    { picture: '_389a', at: [-131.1, -101.2], scale: 0.25 },
    [
      { for: 'fr_clickMe', ...kirro },
      { for: 'fr_seat', ...kirro, at: [-102.2, -50.8], scale: 0.235 },
      { for: 'fr_waves', picture: '_400a', at: [-110.2, -91.6], scale: 0.25, cut: true },
      { for: 'fr_keepPine', picture: '_253a', at: [-77.9, -86.5], scale: 0.171, turn: 1.2 },
      { for: 'fr_plumFruit', picture: '_293a', at: [-80.2, -86.7], scale: 0.25, turn: 4.5 },
      { for: 'fr_water', picture: '_30a', at: [-75.8, -82.9], scale: 0.225 },
      { for: 'fr_pimbo', ...kirro },
      { for: 'fr_twig', picture: '_300a', at: [-108.1, -74], scale: 0.226 },
      {
        for: 'fr_pebbles',
        picture: '_294a',
        at: [-108.7, -22.4],
        scale: 0.252,
        turn: -44.2,
        in: LOW,
      },
      { for: 'fr_biggerShells', picture: '_301a', at: [-39.3, -84], scale: 0.302, ...mirrored },
      { for: 'fr_glue', ...glue },
      { for: 'fr_shells5', picture: '_399a', at: [-81.9, -90.7], scale: 0.245, cut: true },
      { for: 'fr_glue2', ...glue },
      { for: 'fr_blackStone', picture: '_401a', at: [-95.4, -82.7], scale: 0.25 },
    ],
  ),
};
