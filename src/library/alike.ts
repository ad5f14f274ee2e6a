/**
 * Symbols that show and do the same under several names. One of each row is written, whichever
 * chapter comes first; the others take its content.
 */
export const alike: readonly string[] = [
  // Pimbo
  'c_body c_body_',
  'gr_towel_arm_l babyhand02copy',
  'Lhandbaby_2nddress Lhandbaby_2nddress_1',
  'Tween13 Tween12',
  'Symbol118 Symbol118copy',
  'Eyeblink003 Eyeblink002down',
  'Babystnd34hurryanime Babystnd34hurryanimecopy2',
  'Babystnd34normaltuchandtoak1 Babystnd34normaltuchandtoak',
  'baby_face_newcopyghghghg baby_face_newcopygfggfgfg baby_face_new',
  'baby_face_newcopydsdsdsds baby_face_new___000',
  'baby_face_newcopygfgfgfgfg baby_face_newcopyfdfdfdfdfdf',
  'Baby_normalwithcam Baby_normalcopy4 Baby_normal_withoutbasket',
  'Baby_watch_whitoutbasket Baby_watch_cam',
  // Kirro
  'Kirsyeyello2 Kirsyeye',
  'Kirrydresscopy9 Kirrydresscopy8 Kirrydresscopy7 Kirrydresscopy6 Kirrydresscopy5 Kirrydresscopy4 Kirrydresscopy3 Kirrydresscopy2 Kirrydresscopy',
  'Kirronormal_lookpimbocopy Kirronormal_lookpimbo',
  'Symbol16copy Symbol16copy3 Symbol16copy2',
  // Bags, baskets and what lies in them
  'bag_1 bagcopy2 bagcopy bag',
  'kirelbasket12copy2 kirelbasket12copy kirelbasket12',
  'kirelbasketemptydall kirelbasketemptycopy',
  'kirelbasketemptycopyhhhh kirelbasketempty',
  'binacolurcopy3 binacolur',
  'yellowcolourbottle_basketcopy5 yellowcolourbottle_basketcopy4 yellowcolourbottle_basket',
  'tfanglespang_basketcopy5 tfanglespang_basket',
  'photo_001 photo_001copy6 photo_001copy4',
  // Animals
  'chamalienwalkcopy2qqqqq chamalienwalkcopyggggggggg',
  'chamalienwalkcopy2mmmmmm chamalienwalkcopyffffff',
  'pupascopy2 pupascopy pupas',
];
