/** The things of the home, as the rules know them. */

/** What goes into the bag and into the basket: the thing on the pointer, and its tick on the list. */
export const BAG = {
  Dbiscuit: 'biscuitT',
  Dwater: 'waterT',
  DallMarker: 'markerT',
  Dcard: 'cardPaperT',
};
export const BASKET = {
  Ddoorbin: ['doorbin', 'doorbinT'],
  Dglue: ['glue', 'glueT'],
  Deyes: ['eyesButton', 'eyesButtonT'],
  Dsponge: ['sponge', 'spongeT'],
  DcolorSpray: ['colorSpray', 'colorSprayT'],
} as const;
const PACKED = ['doorbin', 'colorSpray', 'glue', 'sponge', 'eyesButton'];
export const inside = (basket: string) => PACKED.map((thing) => `${basket}.${thing}`);

/** They lie on shelf and table from the start and wait until the story wants them. */
export const PROPS = [
  'card',
  'eyes',
  'doorbin',
  'sponge',
  'comb',
  'hairClip',
  'camera',
  'camera2',
  'glue',
  'water',
  'biscuit',
  'colorSpray',
];
export const PLACES = [
  'stand',
  'door1',
  'hitPlaceKeepPimbo',
  'paperMC',
  'hitPlaceKeepPimbo2',
  'hitPlaceBasket',
  'hitPlaceBag',
  'hitPlaceKeepKirro',
  'cupboard.hitPlaceCupboard',
  'hitPlaceShirt',
  'hitPlacePant',
];
export const THINGS = [
  ...['stand', 'paperMC', 'dolchi', 'bag', 'bag2', 'basket2', 'shoes1', ...PROPS],
  ...['Dpen', 'Dpaper', 'Ddolchi', 'Dbag', ...Object.keys(BAG), ...Object.keys(BASKET)],
  ...['Dcamera2', 'Dcamera', 'Dshirt', 'Dpant', 'Dcomb', 'DhairClip', 'Dsocks', 'Dshoes1'],
  ...['Dbag2', 'Dbasket2'],
];
