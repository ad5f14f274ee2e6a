/*
 * Lays out the home level as one symbol made of lists of layers: shelves, dresser, children,
 * table, places to drop things and the things on the pointer. Later layers lie over earlier ones,
 * so the order of the lists, and of the entries in them, decides what hides what. A layer's
 * `child` picks the drawing and its `name` is the address by which the rules of the story reach
 * it; one drawing can therefore stand in several places under different names.
 */
import type { Symbols } from '../../library/library.ts';
import { mirrored } from '../../library/wrap.ts';
import type { Layer } from '../../stage/symbol.ts';
import { hitPlace, inFront, scenery, waiting } from '../shared/scene-parts.ts';

/**
 * Shared by Dcomb and Dcamera2, so a change moves both. The two skew angles lie 180 degrees apart
 * (166.6 and -13.4), which keeps the axes at right angles but reverses one of them: the picture is
 * mirrored as well as tilted, and a plain `turn` could not replace it.
 */
const TILTED = { scale: [1.07, 1.232], skew: [166.6, -13.4] } as const;

/**
 * The scenery pieces between the things are part of the depth order: the basket `dolchi` lies over
 * _103a and behind _104a. `bag` and `dolchi` are only the luggage on the shelf. Dropping them in
 * their place does not move these layers but shows `bag2` and `basket2`, which are layers of their
 * own.
 */
const shelves: readonly Layer[] = [
  scenery('_86a'),
  scenery('_102a'),
  { child: 'bag_1', name: 'bag', at: [746, 292.6], scale: 1.032, turn: 1 },
  { child: 'yellowcolourbottle', name: 'glue', at: [728.9, 128.5], scale: [1.682, 1.271], turn: 1 },
  { child: 'watr_bcopy3', name: 'water', at: [606.4, 127], scale: 1.071, turn: 1 },
  {
    child: 'camera_frient_kir',
    name: 'camera2',
    at: [672.5, 138.2],
    scale: [1.175, 1.21],
    skew: [1, -179],
  },
  { child: 'binacolur_1', name: 'doorbin', at: [554.1, 133.4], scale: 1.19 },
  scenery('_103a'),
  { child: 'pimbo_basket_', name: 'dolchi', at: [664.3, 296.3], scale: 0.992 },
  scenery('_104a'),
  {
    child: 'camera',
    name: 'camera',
    at: [745.7, 230.9],
    scale: 1.071,
    skew: [1, -179],
    pivot: [13.5, -3.5],
  },
  { child: 'biscuitbox', name: 'biscuit', at: [690.4, 213.3], scale: 1.071, turn: 1 },
  { child: 'Symbol8', name: 'colorSpray', at: [624.9, 218.2], scale: 1.275, turn: -1.2 },
];

/**
 * The rules reach into the cupboard with dotted paths such as `cupboard.socks` and
 * `cupboard.hitPlaceCupboard`, so its name is part of those addresses. The layer named `comb`
 * shows the symbol combontable; the symbol that is itself called comb is the unnamed one under the
 * table.
 */
const dresser: readonly Layer[] = [
  { child: 'cubord', name: 'cupboard', at: [162.7, 223.8], scale: 1.004, pivot: [2.1, 0.4] },
  scenery('_88a'),
  { child: 'shu', name: 'shoes1', at: [181.4, 385.1], scale: 1.29, turn: 0.9 },
  {
    child: 'combontable',
    name: 'comb',
    at: [41.5, 296.7],
    scale: [0.7, 1.151],
    skew: [123.4, -38.1],
  },
  { child: 'clipontable', name: 'hairClip', at: [97.2, 285.4], scale: 1.094, turn: -147.2 },
];

/**
 * Each girl is here once for every spot she can be in, and the story moves her by changing which
 * copy is in use: Pimbo goes from pimbo1 to pimbo2 to pimbo3, Kirro from kirro1 to kirro2. The
 * chair has to stay between the two Kirros, in front of kirro2 and behind kirro1, who sits on it.
 */
const children: readonly Layer[] = [
  { child: 'pimbo_all_nearbathroom', name: 'pimbo1', at: [401.5, 273.1], scale: 1.06 },
  { child: 'pimboneaartableall', name: 'pimbo2', at: [389.6, 355.2], scale: 0.98 },
  { child: 'pimba_floor_all_', name: 'pimbo3', at: [311.1, 280.2], scale: 0.855 },
  {
    child: 'Kirroneartableall_new',
    name: 'kirro2',
    at: [432.6, 326.4],
    scale: 0.785,
    pivot: [245.6, 205],
  },
  // Her chair.
  scenery('_73a'),
  {
    child: 'Kirroneartableall_new',
    name: 'kirro1',
    at: [531.9, 410.3],
    scale: 0.98,
    pivot: [245.8, 205.3],
  },
];

/**
 * `paper2` lies exactly on the sheets that the table symbol brings along. Those are at -38.4,
 * -78.6 inside the table; scaled by 0.98 and added to 531.9, 495.2 that gives about 494.3, 418.2,
 * and the scale 0.94 becomes 0.921. Move the table or the sheets and this layer has to follow,
 * since the story hides and shows `paper2` and `table` together.
 */
const table: readonly Layer[] = [
  { child: 'tabletwe', name: 'table', at: [531.9, 495.2], scale: 0.98 },
  { child: 'cardpaper', name: 'card', at: [580.3, 457.9], scale: 0.98 },
  { child: 'Eyesbtn', name: 'eyes', at: [564.2, 418.2], scale: [0.948, 1.04], skew: [19.6, 6.6] },
  {
    child: 'paperwrite_001',
    name: 'paper2',
    at: [494.4, 418.3],
    scale: [0.922, 0.939],
    skew: [-16.6, 166.4],
    pivot: [42.6, 32.8],
  },
  {
    child: 'tfanglespang',
    name: 'sponge',
    at: [383.9, 417.7],
    scale: [0.491, 0.576],
    skew: [-80.1, -30.5],
  },
  {
    child: 'pencilcase',
    name: 'stand',
    at: [638.6, 388.4],
    scale: 0.783,
    ...mirrored,
    pivot: [-0.4, 0.5],
  },
];

/** Where the children and the luggage are put, and what is taken through them. */
const places: readonly Layer[] = [
  hitPlace('hitPlaceKeepPimbo', 386.9, 324.5, 128, 187),
  hitPlace('paperMC', 390.3, 373.5, 74, 64),
  hitPlace('hitPlaceKeepPimbo2', 317.5, 273.6, 128, 236),
  hitPlace('hitPlaceBasket', 323.8, 427.5, 157, 125),
  hitPlace('hitPlaceBag', 693.8, 426.6, 128, 167),
  hitPlace('hitPlaceKeepKirro', 416.8, 254.6, 143, 288),
  hitPlace('hitPlaceShirt', 240.2, 143.1, 72, 85),
  hitPlace('hitPlacePant', 256.9, 139.8, 72, 86),
];

/**
 * What hangs on the pointer while it is carried, parked left or right of the room until then. The
 * names are the `thing` keys of the drop rules and of BAG and BASKET. They mostly repeat the name
 * of the layer they are taken from, but `stand` gives two: Dpen for writing and DallMarker for
 * packing.
 */
const carried: readonly Layer[] = [
  waiting('Dpen', 'Symbol5', -492.4, 242.1, { scale: 1.016 }),
  waiting('Dpimbo', 'Baby_bathrobdragcopy', 1205.9, 185.7, { scale: 0.456, pivot: [-3.6, 25.2] }),
  waiting('Dpaper', 'Symbol6', -649.6, 210.5, { scale: 0.847 }),
  waiting('Ddolchi', 'pimbo_basket_copy2', -515.1, 144.6, { scale: 1.572 }),
  waiting('Dbag', 'bagcopy2_1', -619.1, -70.7, { scale: 1.334 }),
  waiting('Dbiscuit', 'biscuitboxcopy', -407.7, 440, { scale: 1.364 }),
  waiting('Dwater', 'watr_bcopy', -255.9, 348, { scale: 1.22 }),
  waiting('DallMarker', 'Markercopy4', -185.6, 565.1, { scale: 1.525, turn: -90 }),
  waiting('Dcard', 'cardpapercopy', -221.3, 428.2, { scale: 0.847 }),
  waiting('Ddoorbin', 'binacolurcopy', -352.8, 356.4, { scale: 1.464 }),
  waiting('Dglue', 'yellowcolourbottlecopy', -448.9, 297.2, { scale: 1.435 }),
  waiting('Deyes', 'Eyesbtncopy', -718, 351.3, { scale: 1.016 }),
  waiting('Dsponge', 'Symbol9', -577.1, 78.6, { scale: 0.847 }),
  waiting('DcolorSpray', 'Symbol7copy2', -154.9, 85.8, { scale: 0.847 }),
  waiting('Dshirt', 'shirt_cubordcopy', -510.8, -121.1, { scale: 1.525, pivot: [-0.1, 4] }),
  waiting('Dpant', 'paints_cubordcopy', -402.1, -147.3, { scale: 1.525 }),
  waiting('Dcomb', 'combcopy', -610.3, 421.3, TILTED),
  waiting('DhairClip', 'Symbol12copy', -711.8, 160.4, { scale: 1.016 }),
  waiting('Dcamera', 'cameracopy', -485, 371.4, { scale: 1.171, ...mirrored, pivot: [14.2, -3.9] }),
  waiting('Dsocks', 'Sockscopy2', -816.3, 130.3, { scale: 1.301 }),
  waiting('Dshoes1', 'shucopy2', -253.7, -145.9, { scale: 1.581 }),
  waiting('Dkirro', 'Symbol11_1', 1057, 341.9, { scale: 0.847 }),
  waiting('Dcamera2', 'combcopy3', -690, 526.5, TILTED),
  waiting('Dbag2', 'bagcopy3', -446, -49.9, { scale: 1.334 }),
  waiting('Dbasket2', 'pimbo_basket_copy', -414.5, 557.3, { scale: 1.572 }),
  // No step of the story takes these.
  waiting('Dpaper1', 'Symbol6', -785.2, 266.7, { scale: 0.847 }),
  waiting('Dscissor', 'scissorcopy', -351.8, 226.2, { scale: 1.098, turn: 118.3 }),
];

/**
 * The bounds begin at x -847.4 because they take in the parked things too, Dsocks at -816.3 being
 * the furthest left. Both speech bubbles also start outside the room, at x -286.5, and come in
 * when a `bubbleAt` step places them. The drop places follow the children, the table and the
 * luggage so that they lie over them, and the carried things come last to pass in front of
 * everything.
 */
export const scene: Symbols = {
  Level1: {
    graphic: true,
    bounds: [-847.4, -182.3, 2098.6, 792],
    layers: [
      scenery('_157a'),
      // Under the table.
      { child: 'comb', at: [541.7, 451.6], scale: 0.561, skew: [-28.4, 151.6] },
      { child: 'bathdoor', name: 'door1', at: [435, 206.5], scale: [1.003, 1.002], skew: [0, 1.9] },
      ...shelves,
      ...dresser,
      { child: 'chack_list_anime', name: 'packingList', at: [111.8, 169.1], scale: 0.691 },
      {
        child: 'buttonapperdd',
        name: 'checkBtn',
        at: [172.4, 152.9],
        scale: 0.847,
        pivot: [47.7, 47.8],
      },
      ...children,
      { child: 'hintpimboste01', name: 'bubbleH', at: [-286.5, 316.8], scale: 0.847 },
      { child: 'hintkirroste01copy', name: 'bubbleA', at: [-286.5, 225], scale: 0.847 },
      ...table,
      { child: 'bag_ontable', name: 'bag2', at: [730.8, 412.3], scale: 1.786 },
      { child: 'pimbo_basket_', name: 'basket2', at: [288.6, 430.5], scale: 1.819 },
      // A spare bubble, never on stage.
      { child: 'hintpimboste01', frame: 2, at: [920.9, 193.4], scale: 0.847, ...mirrored },
      ...places,
      ...inFront('Symbol51st3', carried),
    ],
  },
};
