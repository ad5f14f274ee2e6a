import { draw } from '../../../controller/chance.ts';
import { isCurrent } from '../../../controller/moment.ts';
import { KIRRO, PIMBO, reach } from '../../../controller/reach.ts';
import { state } from '../../../controller/state.ts';
import {
  all,
  ask,
  bubbleAt,
  close,
  hand,
  hide,
  hold,
  kirro,
  mirrorBubble,
  open,
  pimbo,
  play,
  playFrom,
  type Step,
  send,
  show,
  sound,
  stepOn,
  want,
} from '../../../controller/steps.ts';
import { call } from '../../../controller/story.ts';
import { LYING } from '../../shared/photos.ts';
import {
  answered,
  carryChild,
  countAnew,
  kirroAt,
  pimboAt,
  pimboClaps,
  pimboLaughs,
} from '../../shared/story.ts';
import type { Stretch } from '../../shared/stretch.ts';
import { on } from '../hand.ts';

export const PUPAE = ['p1', 'p2', 'p3'];

/** The frames of a photo, by what it shows. */
export const PHOTOS = { pupa: 0, butterfly: 1, caterpillar: 2, egg: 3 } as const;

export const pupaeWriggle: Step = all(...PUPAE.map((pupa) => playFrom(`${pupa}.pupa`, 1)));

/** Any one of those that still hang. */
export const aPupaOpens: Step = () => {
  const pupa = draw(state.pupaArray);
  if (pupa) stepOn(pupa)();
};

type Shot = keyof typeof PHOTOS;

/** Where Pimbo has each photo, and how large, as seen from its place in the basket. */
const HERS: Readonly<Record<Shot, readonly [x: number, y: number, size: number]>> = {
  butterfly: [120, -5, 1.24],
  pupa: [119, -25, 0.67],
  egg: [206, -2, 1.24],
  caterpillar: [205, -22, 0.67],
};

/** From there it comes over while it is in the air. */
const leavesHer =
  (of: Shot): Step =>
  () => {
    const photo = reach('basket.photo');
    if (!photo) return;
    const { x, y } = photo;
    const [across, down, size] = HERS[of];
    [photo.x, photo.y, photo.scaleX, photo.scaleY] = [x + across, y + down, size, size];
    // She holds it upright.
    photo.skewX = photo.skewY = -LYING.turn;
    const to = { x, y, scaleX: 1, scaleY: 1, skewX: 0, skewY: 0 };
    photo.stage.tweens.start(photo, [{ to, ms: 333 }]);
  };

/** Out of her hands, into the basket. */
export const photoFalls = (of: Shot): Step =>
  all(
    send('basket.photo.photo', PHOTOS[of]),
    show('basket.photo'),
    playFrom('basket.photo', 1),
    leavesHer(of),
  );

const photoHasFallen: Step = () => {
  const picture = reach('basket.photo.photo')?.frame ?? 0;
  all(hide('basket.photo'), send('basket.photo2', picture), show('basket.photo2'))();
};

export const kirroFilms = (label: string): Step =>
  all(kirro(label), sound('cameraSound', 'cameraSND'));

/** In the flower bed they watch a butterfly's whole life: Kirro films it, Pimbo takes four photos. */
export const butterflies: Stretch = {
  hints: [
    { who: 'A', asks: 'fr_pimbo', does: [hand(on.kirroAtTheGate), open(KIRRO)] },
    // Never: the hand alone asks for it.
    { who: 'A', asks: 'fr_clickMe', does: [open(KIRRO)] },
    { who: 'H', asks: ['fr_clickMe', 'fr_clickMe2', 'fr_clickMe12'], does: [open(PIMBO)] },
    { who: 'H', asks: 'fr_daffodilsFlower', does: [open(PIMBO)] },
    // Never: nobody acts in `pimbo3`.
    {
      who: 'H',
      asks: 'fr_daffodilsFlower',
      if: () => isCurrent('pimbo3'),
      does: [hand(on.pimboInTheBed)],
    },
  ],

  picks: [
    carryChild({
      name: 'kirro1',
      who: 'A',
      asks: 'fr_pimbo',
      hand: on.kirroAtTheGate,
      take: 'Dkirro',
      to: 'hitPlaceKeepKirro',
      handTo: on.flowerBed,
    }),
    {
      name: 'kirro2',
      who: 'A',
      wants: 'fr_clickMe',
      hand: on.kirro,
      does: [close(KIRRO), kirroFilms('takeVideos'), answered('A'), call('pimboAskToClick')],
    },
    {
      name: 'hitPlacePuppa',
      hand: on.pupae,
      does: [
        close('hitPlacePuppa'),
        aPupaOpens,
        answered('H'),
        pimbo('takePhoto1'),
        kirro('wow'),
        countAnew,
      ],
    },
    carryChild({
      name: 'pimbo2',
      asks: 'fr_daffodilsFlower',
      take: 'Dpimbo',
      to: 'hitPlaceKeepPimbo3',
      handTo: on.daffodilBed,
      does: [show('cane')],
    }),
    {
      name: 'hitPlaceButterfly',
      hand: on.butterfly,
      does: [close('hitPlaceButterfly'), play('butterfly'), hand(0)],
    },
    {
      name: 'pimbo4',
      asks: 'fr_clickMe12',
      does: [close(PIMBO), answered('H'), pimbo('takePhoto3')],
    },
  ],

  drops: [
    {
      thing: 'Dkirro',
      place: 'hitPlaceKeepKirro',
      who: 'A',
      wants: 'fr_pimbo',
      hand: on.flowerBed,
      does: [
        kirroAt('kirro2', 'lookAtEgg'),
        bubbleAt('A', 315.25, 151.75),
        want('A', 'fr_clickMe'),
        open(KIRRO),
        hand(on.kirro),
      ],
    },
    {
      thing: 'Dpimbo',
      place: 'hitPlaceKeepPimbo3',
      wants: 'fr_daffodilsFlower',
      hand: on.daffodilBed,
      does: [
        pimboAt('pimbo4', 'normal'),
        // On the other side it would sit on the canes.
        mirrorBubble('H'),
        bubbleAt('H', 515, 134),
        playFrom('butterfly', 1),
      ],
    },
  ],

  happyEnds: [
    // Never in `pimbo3`: nobody acts there.
    ...['pimbo2', 'pimbo3'].map((container) => ({
      container,
      label: 'laugh',
      quiet: ['laughSND'] as const,
      does: [pimbo('normal'), ask('H', 'fr_daffodilsFlower'), countAnew],
    })),
    {
      container: 'pimbo4',
      label: 'clap',
      quiet: ['clapSND'],
      does: [pimbo('normal'), countAnew, kirroFilms('towardsBee')],
    },
  ],

  cues: {
    kirroAskForPimbo: [
      pimbo('lookAtPupa2'),
      kirro('normal'),
      // To her left: on the other side it would sit on Pimbo's head.
      mirrorBubble('A'),
      bubbleAt('A', 368, 150),
      ask('A', 'fr_pimbo'),
    ],
    pimboAskToClick: [pimbo('lookAtPupa2'), hold('H'), hand(on.pupae), open('hitPlacePuppa')],
    appearPhotoInBasket: [pimbo('ExpNormalCamera')],
    appearPhotoInBasket2: [photoFalls('pupa'), pimboLaughs('laugh')],
    bothLookAtButterfly: [pimbo('lookAtButterfly'), kirro('lookAtButterfly')],
    clickOnButterfly: [hand(on.butterfly), open('hitPlaceButterfly')],
    nowPluckDaffodil: [pimbo('normal'), kirro('lookAtButterfly'), ask('H', 'fr_daffodilsFlower2')],
    kirroSays: [send('kirro2', 'itsEgg2'), pimbo('lookAtKirro')],
    kirroAskToClick: [pimbo('normal'), kirroFilms('takeVideos2'), ask('H', 'fr_clickMe12')],
    appearPhotoInBasket3: [pimbo('ExpNormalCamera2')],
    appearPhotoInBasket4: [photoFalls('caterpillar'), pimboClaps('clap'), playFrom('bee', 1)],
    dropPhoto: [photoHasFallen],
  },
};
