import type { Symbols } from '../library.ts';

/** One symbol inside another, at a place of its own or in a small movement. */
export const moving: Symbols = {
  /** The two pupils as one piece. */
  Symbol76: { graphic: true, layers: [{ child: 'Tween13' }] },
  sobingdrop: { graphic: true, layers: [{ child: 'eyedropshspe01', at: [0.1, 0.7] }] },

  /** Kirro's camera, as she hands it over. */
  combcopy3: {
    graphic: true,
    layers: [
      {
        child: 'camera_frient_kircopy',
        name: 'camera2',
        at: [7.7, 0.6],
        scale: 0.84,
        turn: 165,
      },
    ],
  },
  /** The checklist that Pimbo takes out of her pocket. */
  LISTAPPER: {
    graphic: true,
    layers: [{ child: 'paperwrite_001', scale: 0.42, turn: -12, pivot: [42.7, 32.2] }],
  },
  // The pine cone that looks out of Kirro's basket.
  Symbol70copy4: {
    graphic: true,
    layers: [{ child: 'owlcreatedcopy7', at: [-1, 4.5], scale: 0.407, turn: -27.5 }],
  },
  Symbol72copy: {
    graphic: true,
    layers: [{ child: 'owlcreatedcopy5', at: [-1, 4.5], scale: 0.407, turn: -27.5 }],
  },

  // A stalk of sugarcane, cut and all but gone.
  Tween22: { layers: [{ child: 'sugarcancut', at: [0.1, 3], pivot: [56.5, 82.5] }] },
  Tween23: {
    layers: [{ child: 'sugarcancut', at: [0.1, 3], pivot: [56.5, 82.5], alpha: 0.121 }],
  },

  // Pimbo's shadow slides under her while she turns, and away when she turns back.
  shadowanime: {
    layers: [
      {
        child: 'shadow000',
        at: [13.2, -0.3],
        scale: [0.852, 1.158],
        keys: { 4: { at: [0, 0] } },
      },
    ],
  },
  shadowanime1: {
    layers: [{ child: 'shadow000', scale: [0.852, 1.158], keys: { 4: { at: [13.2, -0.3] } } }],
  },

  /** The heron's wing while it holds the frog. */
  bluebirdwing_STILL: {
    graphic: true,
    layers: [{ child: 'wing01', at: [9, 15], pivot: [18.8, 17.1] }],
  },
  EATERFALL: {
    frames: 25,
    layers: [
      {
        child: 'water1win12',
        at: [1, 118.7],
        scale: [0.814, 1.02],
        skew: [-5.8, 180],
        pivot: [-0.1, 0.1],
      },
    ],
  },

  // The beach: the sea drifts, the boat rocks, the shells ask to be picked up.
  yuyyuyuyuyuyu: {
    layers: [{ child: 'fgffgfgfg', keys: { 49: { at: [-77.4, 2.8] }, 99: 'rest' } }],
  },
  Symbol97: { layers: [{ child: 'Symbol98', keys: { 20: { at: [-2.2, 0] }, 39: 'rest' } }] },
  ship2: { layers: [{ child: 'Symbol47', keys: { 4: { scale: 1.02 }, 8: 'rest' } }] },
  s14: starfish('starfishcopy2'),
  s15: starfish('starfishcopy'),
};

function starfish(child: string): Symbols[string] {
  return {
    graphic: true,
    layers: [
      {
        child,
        name: 'starFish3',
        at: [22.9, 14.5],
        scale: [2.277, 2.378],
        skew: [-26, -21.2],
      },
    ],
  };
}
