import { mirrored, wrapAll } from '../wrap.ts';

/** What lies in the baskets. */
export const baskets = wrapAll({
  // In Kirro's: plums, lotus and maple leaves, then daffodil, tulip, sunflower and iris, mirrored on
  // the walk and as drawn at the craft table.
  Symbol66copy5: ['appeltt', 0.2],
  Symbol66copy7: ['appeltt', 0.2, -16, -16.4],
  Symbol62copy5: ['flowrwr', 0.2],
  Symbol62copy7: ['flowrwr', 0.2, -11, -21.1],
  Symbol39copy7: ['flowrwr', [0.343, 0.347], -40, -8.6, { turn: -42 }],
  mapplelivesinbasketcopy5: ['jet2', 0.2],
  mapplelivesinbasketcopy8: ['jet2', 0.2, -18, -14.9],
  Symbol65copy5: ['fgdsgd', 0.3, 12.7, -30, mirrored],
  Symbol48copy5: ['fgdsgd', 0.3],
  Symbol64copy5: ['dsfdfw', 0.3, 20.7, -22.8, mirrored],
  Tulip_basketcopy5: ['dsfdfw', 0.3],
  Symbol63copy5: ['dfdgee', 0.2, 13.9, -22.6, mirrored],
  Symbol51copy5: ['dfdgee', 0.2],
  Symbol61copy5: ['ddvdv', 0.2, 25.2, -19.1, { skew: [10.5, -169.5] }],
  Symbol52copy5: ['ddvdv', 0.2],

  // In Pimbo's: the colour spray and the pack of eyes.
  Symbol42copy: ['Bitmap99', 0.333, -33.1, -20.8],
  'Eyesbtn_basket Eyesbtn_basketcopy5': ['p5', [0.322, 0.333], -39.5, -13.1, { skew: [-22.6, -9] }],
});
