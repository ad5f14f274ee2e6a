/**
 * Symbols that come with later chapters. Until then they show nothing, and the console says so
 * once. Whoever writes one takes its name out here.
 */
export const later: Readonly<Record<string, string>> = {
  'the way to the crossroads': `
    Baby_hurryanimewithbasketcopy Baby_lookatkirro_withbasket Baby_normal_watchbino
    Baby_normal_withbasketcopy5 Baby_sobingwithbasketcopy Baby_talkl_withbasketfarmorforest
    Baby_talkl_withbasketgotofarm Baby_talkl_withbasketgotoforest
    Baby_talkl_withbasketwheretogocopy3 Baby_tense_withbasketcopy Baby_wow_exp_withbasket
    beachaerow_stepall beachbutton blue_ bothtogthercome bothtogthercome_001 bothtogthergo
    camera_frient_002 farm_button farmaerowstap hint01thinkingkirros02copy2
    hint01thinkingkirros02copy5 hint01thinkingpimbos02copy5 hintkirroste02 hintkirroste02copy
    hintpimboste02copy Kirro_lookatpimbo_walk Kirro_step2_all_levelselection
    Kirro_step2_levelselection Kirro_step2_walkcopytttttttt Kirro_talk_withbasket_01copy2
    Kirro_talk_withbasket_01copy3 Kirro_talk_withbasketletsGocopy KirroHappywithbasket Level2
    Level3 lifedownal lifedownalcopy pembobasketcopy photo_001copy4 photo_dropcopy4
    pimba_step2_all_ pimba_step2_all_copy pimba_step2_walkl_ Step2hand1copy Symbol1 Symbol19
    Symbol2 Symbol23
  `,
  'the forest': `
    airflow1 airflow2 Baby_askfloor Baby_ecosound Baby_laughend_cam Baby_laughmapleleaf
    Baby_lookatkirrowithmapleleaf Baby_lookatkirrowithmapleleafcopy Baby_lookatlongtree
    Baby_lookattwig Baby_ncatchfloor Baby_normal_lookcham_back Baby_normal_lookplumfruit
    Baby_normal_lookplumfruitcopy Baby_normal_withbasketcopy2 Baby_normal_withbasketcopy9
    Baby_normal_withoutbasketcopy Baby_normalcopy9 Baby_normalwithmapleleaf Baby_normalwithpaper
    Baby_protectingwind Baby_removechacklest Baby_sad_twig Baby_shockedcopy Baby_sobingmapleleaf
    Baby_superices Baby_takemapalleaves Baby_talk_anime_03copy Baby_talk_anime_03copy3
    Baby_talk_anime_03copy4 Baby_talk_anime_03copy5 Baby_talk_anime_03momsay
    Baby_talk_anime_03momsaycopy Baby_talk_anime_jusyplum Baby_talk_anime_withlives
    Baby_talk_longtree Baby_talk_ok_chamalien Baby_talkl_mapleleaf Baby_talkl_mapleleaf_ecocopy
    Baby_tensemapleleaf Baby_thing_cam Baby_try_fruitsup Baby_try_twig_fruitsup Baby_watchafloor
    Baby_watchmapleleaf Babystnd34clapingwithleaf Babystnd34laughwithleaf
    Babystnd34lookkir_withlives Babystnd34normalicelook Babystnd34normalwithleaf
    Babystnd34sobingwithleaf Babystnd34tensewithleaf Babystnd34watchwithleaf bridge bug_exit
    bugentry bugfly bugwak chamalienwalk chamalienwalkcopy2mmmmmm chamalienwalkcopy2pppppp
    chamalienwalkcopy2qqqqq chamalienwalkcopyffffff chamalienwalkcopyggggggggg
    chamalienwalkcopyrrrrrrrrrrrr chamapath chamapathback chamli_both f_w fruitsfallall
    fruitsfalldown fruitsmove green hint01thinkingkirros02_forest hintkirroste02_forest
    Kirro_look_bug Kirro_remove_fruits Kirro_step2_2ndpart Kirro_step2_all
    Kirro_step2_withoutbasket Kirro_talk_eco Kirro_talk_showfinger Kirro_talk_showpinecone
    Kirro_talk_withbasketcopy Kirro_talk_withbasketcopy3 Kirro_talk_withpinecone Kirro_talkcopy2
    kirro_text_2ndlevel_01copy kirro_text_2ndlevel_02 kirro_text_2ndlevel_03
    kirro_text_2ndlevel_04 kirro_text_2ndlevel_05 kirro_text_2ndlevel_07copy Kirrocatchfloor
    KirroHappywithpine Kirrolookbugandsmile Kirronormal_lookfarmarcopy2 Kirronormal_pickuppines
    Kirronormal_withcam_lookcham_flow Kirronormal_withpine Kirronormal_withpine1
    Kirronormalcopy2 Kirroprotectingwindanime Kirrosobcopy2 Kirrotense_withcam_1copy
    Kirrothinking Kirsyeye_cham_flow Kirsyeye_sideflowthrow Level4 mapalsid
    mapalsidcominganimation mapshadow Mc_34_stand_all pembobasketcopy4 petals_all petals_flow_01
    petals_flow_start petals_flow_startcopy petalsanime pimba_step2_2ndpart
    pimba_step2_all_forest pimba_step2_nearbug Pimbo1Eyedownside_03 Pimbo1Eyefrontblinkflowcham
    Pimbo1Eyeupblink_01 pimboecotext pimboecotext_01 pinetreestep Step2_foresehand1
    Symbol118copy Symbol20 Symbol23copy4 Symbol46copy Symbol49 t_1 t_w1 Tween3 walkonwood win_f
    wind_00 windfl windflow windflowslow
  `,
  'the craft tables': `
    aerow_ani allobj_copy allobj_copy2 baby_step22 baby_step23 Babystnd34hurryanimecopy
    Babystnd34lookatkiryle_1 Babystnd34normal_button_put Babystnd34normal_glou
    Babystnd34normal_glou_ Babystnd34normal_glou_01 Babystnd34normal_glou_pastpaper_01
    Babystnd34normal_glou_pastpaper_02copy Babystnd34normal_glou_pastpaper_04
    Babystnd34normal_glou_pastpapercopy Babystnd34normal_nose_put
    Babystnd34normal_thinkcraftforest Babystnd34normalcopy11 Babystnd34normalcopy3
    Babystnd34TALK_001copy Babystnd34TALK_001makepine Babystnd34thumbsup bluecolor_
    butlifecyclebigpoup butlifecyclebigpoupphotoanime butpopanime butterflyready button
    cardpaperwithphoto greencolor hint01thinkingkirros02copy hint01thinkingkirros02copy4
    hint01thinkingpimbos02copy2 hint01thinkingpimbos02copy4 hintkirroste02_FarmCraft
    hintkirroste02_ForestCraft hintpimboste02_FarmCraft hintpimboste02_ForestCraft kirelbasket12
    kirelbasket12copy kirelbasket12copy2 Kirro_talk_02copy2 Kirro_talkmakeacraft
    kirro_text_23level_07copy2 kirro_text_2ndlevel_045 kirro_text_2ndlevel_045makecraft
    Kirrocreatbutterfly_glue Kirrocreatbutterfly_glueonmappleseed1st
    Kirrocreatbutterfly_glueonmappleseed1stdrop Kirrocreatbutterfly_glueonmappleseed2nddrop
    Kirrocreatbutterfly_glueonmappleseedlast Kirrocreatbutterfly_sparyblue
    Kirrocreatbutterfly_sparygreen Kirrocreatbutterfly_sparyred Kirrocreatbutterfly_stick
    Kirrocreatbutterfly_writelife Kirrogiveaphototipimbo Kirrogiveaphototipimbocopy
    Kirrogiveaphototipimbocopy2 Kirrogiveaphototipimbocopy3 KirroHappywithcraft
    Kirronormalshowcrafttopimbo Kirronormalwithcraft Kirrothinkingcraftforest Kirrothumbsup
    kirryestep2_2 kirryestep2_3 Level5 Level7 owlcreated owlcreated_01 pembobasketcopy_1
    photo_001 photo_001copy6 pimbo_basket_copy4 pine_copy pine_copy3 pinkpencil redcolor_
    Step2hand1FarmCraft stick thinkbubblecopy2 tranglespang_
  `,
  'the farm': `
    Baby_lookatbutterfly Baby_lookatflower Baby_lookatkirro_farm Baby_normal_colutfloor
    Baby_normal_colutfloor_01 Baby_normal_colutfloor_02 Baby_normal_flowercopy
    Baby_normal_takeapicture Baby_normal_takeapicturecopy Baby_normal_takeapicturecopy2
    Baby_normal_takeapicturecopy3 Baby_normal_talk_floor_ Baby_normal_withbasketcopy8
    Baby_normal_withpicture_sobing Baby_normal_withpicture_tense Baby_normal_withpicturenormal
    Baby_normal_withpicturenormalcopy Baby_normalcopy6 Baby_sobing_cam_flower baby_step3_01
    baby_step3copy Baby_surprised Baby_surprisedcopy Baby_talk_anime_03copy2
    Baby_talk_anime_03copy6 Baby_tense_cam_flowre Babystnd34_eatsugarcantalk
    Babystnd34_hungaryanimeflip Babystnd34_hungarytalk Babystnd34_letscheckcopy
    Babystnd34_lookatkirrywithsughercan Babystnd34_lookatsugarcanflip Babystnd34_normalsugarcan
    Babystnd34_sadsugarcan Babystnd34_takesunfloor Babystnd34_takesunfloor_normal
    Babystnd34_takesunfloor_sobbing Babystnd34_takesunfloor_tense Babystnd34_talkwithsugarcan
    Babystnd34_tryeatsugarcan Babystnd34lookatkiryle Babystnd34lookatkiryle_normal
    Babystnd34normal_thinkfarm Babystnd34normalcopy12 Babystnd34normalok
    Babystnd34normalwithchecklist Babystnd34removechecklist Babystnd34trysugarcan butterfly_fly
    butterfly_flycopy butterfly_flycopy2 butterflyegegive butterflypapuas c_finger_1
    c_finger_flower camera_frient_0021 camera_frient_002_cattler camera_frient_002anime2
    camera_frient_00anime camwithphoto camwithphotocopy2 catteripllerbrith catterpillerwntry
    catterpllerall catwalk cherrytreleavescopy FARAARMOUTH farmar_text_3rdlevel
    farmar_text_3rdlevel_02 farmar_text_3rdlevel_03 FARMARANIME farmarcome FARMARPAM
    farmer_cutsugercan farmer_cutsugercanforpembo farmer_eatsugarcan farmer_laugh farmer_lookat_
    farmer_NORMAL farmer_NORMALcopy farmer_NORMALwithoutknife farmer_talk_01 farmer_talk_01copy
    farmer_talk_02 farmer_tence farmer_tencecopy farmer_tencewithoutknife gr_2nddress_arm_l_1
    hint01thinkingkirros02copy3 hint01thinkingman hint01thinkingpimbos02copy3 hintkirroste02Farm
    hintman hintpimboste02_Farm hunnybeetrev jugnufly Kirro_lookpimbofarm Kirro_step2_farmcopy
    Kirro_step2_fourgroundcopy Kirro_step3_all Kirro_step3_allcopy Kirro_talk_002
    Kirro_talk_002egg Kirro_talk_02copy Kirro_talk_recordcam_ Kirro_talk_recordcam_02
    Kirro_talk_recordcam_catterpiller Kirro_talk_recordcam_start Kirro_talk_recordcam_wowexp
    Kirro_talk_watch_02 Kirro_talkcopy4 Kirro_talkcopy6 kirro_text_2ndlevelcopy
    kirro_text_3rdlevel_03 kirro_text_3rdlevel_03copy kirro_text_3rdlevel_03copy2
    kirro_text_3rdlevel_03copy3 kirro_text_3rdlevel_08copy kirro_text_3rdlevel_08copy3
    Kirroeatsugarcan Kirrolookbutterflyege Kirronormalwithcamcopy3
    Kirronormalwithcamlookbutterfly Kirronormalwithcamlookpimbo Kirrosob_withbasketfarm
    Kirrotense_withbasketfarm Kirsyeyello leffall_000001 legfull01_2nddresscopy Level6
    Lhandbaby_2nddress_1 man_eye man_eye_tence Mc_Butterflies pembobasket12 pill
    pimba_step3_all_ pimba_step3_fourground Pimbo1Eyedownside_butterfly Pimbo1Eyeupblink_kir_02
    puma_01 puma_02 puma_03 pupas pupas_butterflyout pupas_butterflyoutcopy
    pupas_butterflyoutcopy2 pupascopy pupascopy2 Step2hand1_Farm sugarcancon sugarcanej
    sugarcanejcut sugarcaninbox sugarcanpill sugarcanskinremove sugercanpissflowdown
    Symbol16copy2 Symbol16copy3 Symbol23copy Symbol23copy2 Symbol31 Tween1 wing wing1
  `,
  'the lake': `
    b1 Baby_laughl_lotuscopy Baby_lookgrassfoper Baby_normal_lookatwithbasket Baby_normal_lotus
    Baby_normal_lotus_hurryanime Baby_normal_withbasketcopy4 Baby_photograssfoper_flip
    Baby_photowaterfallcopy Baby_picklotus Baby_sob_lotus Baby_tense_lotus Baby_waterentry
    Babystnd34_eatplumfruits Babystnd34_hungaryanime_flip Babystnd34_hungarytalk_flip
    Babystnd34_throwbisc Babystnd34chutkianime Babystnd34claping_fliplookgrass
    Babystnd34drinkwater Babystnd34lookatbird Babystnd34lookatbirdandtalk Babystnd34lookatkirro1
    Babystnd34lookatwaterfall Babystnd34normal_flip1 Babystnd34normal_flip_1
    Babystnd34normal_flipsacopy Babystnd34normal_think_flip Babystnd34normalcopy4
    Babystnd34normalokLake Babystnd34normalwithbagandbasket Babystnd34sacredandhug_flip
    Babystnd34sacredandhug_flipq Babystnd34sacredtalk_01 Babystnd34sobingwithbasket1copy
    Babystnd34TALK_001copy2 Babystnd34tensewithbasket Babystnd34turn Babystnd34turn1 bag bagcopy
    bagcopy2 bisketgug bisketgug1 biskutthrowanimw bluebirdattact bluebirdwing bot001copy
    bot4thlevel12 botgon botstillcopy2 CHARACTER Eyebkink0_side_02 fis_01eat
    fishaninme_fishentry fishaninme_fishgon fishaninme_fishloop fishaninme_fishloopeat
    fishaninme_water FROGA FROGEATGRASSHOPER FROGHEAD FROGHEADeating FROGJUMP frognormal
    frognormal_01 FROJJUM gg GRASSHOPPERWNTRY hint01thinkingkirros02_forestcopy
    hint01thinkingpimbos02_forestcopy hintkirroste02_Lake hintpimboste02_Lake junpmm
    kirelbasketcopy kirelbasketwithlotuswithshadow_1 kirelbasketwithlotuswithshadowcopy
    Kirro_drinkwater Kirro_lookbirdandsay Kirro_lookfish_copy Kirro_lookphotocopy
    Kirro_lookwaterfall Kirro_step4_all Kirro_talk_02copy4 Kirro_talk_02copy6 Kirro_talk_wait
    kirro_text_4thlevel_01 kirro_text_4thlevel_02 kirro_text_4thlevel_03 kirro_text_4thlevel_05
    kirro_text_4thlevel_05copy kirro_text_4thlevel_0frogbad kirro_text_4thlevel_30lookbirdandsay
    kirro_text_4thlevel_30Niceclick kirro_text_seefish Kirroeatl_plum Kirronormal_frogbad
    Kirronormal_lookbird Kirronormal_withbasket_02 Kirronormal_withbasket_02copy4
    Kirronormal_withbasketcopy10 Kirronormal_withbasketcopy11 Kirronormal_withcamcopy2
    Kirronormal_withcamlookfountant Kirrosob_withbasketcopy Kirrosobnor
    Kirrotense_withbasketcopy Kirrothinkingcopy Kirsyeye_down33 Kirsyeye_new Kirsyeyeupwaterfall
    Kirsylipscopy Kirsylipseat leapseatanime Level8 Mc_34_stand_4thlevelall
    Mc_34_stand_4thlevelallflip mc_wave_1 pembobasketcopy2 pimba_step2_all_copy_1 shadanime1
    splash12 Step2_Lakehand1 Symbol1mm1 Symbol23copy10 Symbol23copy7 Symbol9bmnb turn_01
    turn_01copy water12 water1win12 waterbottle2
  `,
  'the beach': `
    Baby_photowaterfallcopy3 baby_step4 baby_step4_flip baby_step4_inwater baby_step4_STONE
    baby_step4copy baby_step4copy2 Babysit_normal Babysit_normalcopy2 Babysit_SACREDLOOP
    Babysit_watchback babysittor_all Babystnd34_blackmarkerpabalescopy Babystnd34_letscheck
    Babystnd34_lookrock_01copy2 Babystnd34_redmarkerpabales Babystnd34_talkpabales_01copy
    Babystnd34_whitemarkerpabalescopy2 Babystnd34happyhart_flipcopy2 Babystnd34happyhartcopy
    Babystnd34hurryanimecopy2 Babystnd34hurryanimes Babystnd34hurryanimestepbeach
    Babystnd34laugh0 Babystnd34laughhandhold Babystnd34lookatpabels1
    Babystnd34lookatshells_handhold Babystnd34normal_handhold Babystnd34normal_thinkWITHPABALES
    Babystnd34normalblackWITHPABLEScopy2 Babystnd34normalcopy15 Babystnd34normalhandhold
    Babystnd34normallookwaves Babystnd34normallookwavescopy Babystnd34normaltuchandtoak
    Babystnd34normaltuchandtoak1 Babystnd34normaltuchtor Babystnd34normalWITHPABLES
    Babystnd34normalWITHredPABLEScopy2 Babystnd34picksnale Babystnd34removechecklistcopy
    Babystnd34sacred Babystnd34SACREDhandhold Babystnd34scareandlookatpabels
    Babystnd34sobing_flip1copy Babystnd34sobing_handhold Babystnd34sobingblackWITHPABLEScopy
    Babystnd34sobingcopy2 Babystnd34sobingcopy3 Babystnd34sobingredWITHPABLEScopy
    Babystnd34sobingWITHPABLES Babystnd34stick_sad_handhold Babystnd34TALK_001copy3
    Babystnd34TALK_001copy5 Babystnd34TALK_001copy6 Babystnd34TALK_photopose
    Babystnd34tense_handhold Babystnd34tense_lookatkirro Babystnd34tenseblackWITHPABLEScopy
    Babystnd34tenseredWITHPABLES Babystnd34tenseWITHPABLES Babystnd34watchlhandholdcopy
    Babystnd34writeonsand_handhold Babystnd34yesWITHPABLEScopy2 Babystndhifi BACKGROUND
    biggershells_01 birdpabbleinrock birdpabbleinrock_allbird birdpabbleinrock_black
    birdpabbleinrock_eyedrow blackstone bot4thlevel_beach botgon1copy CHARACTERcopy2 ereeere
    Eyebkink0_side_012user Eyebkink0downlookmarbales Eyebkinkwatchtenselookkir
    Eyeblink002downmarbles01 Eyeblink002user Eyeblinkwacthtense1_look_ki fggfgf headoutanime
    headoutanime_back hint01thinkingkirros02_forestcopy2 hint01thinkingpimbos02_forestcopy2
    hintkirroste02_Beach hintpimboste02_Beach kasav kasavcopy kirelbasketwithlotuswithshadow
    Kirro_step4 Kirro_step4_inwater Kirro_step4_STONE Kirro_talk_003 Kirro_talk_02copy10
    Kirro_talk_02copy11 Kirro_talk_photo_cam_ Kirro_talkcopy10 kirro_text_2ndlevel1
    kirro_text_4th_leve_01 kirro_text_4th_leve_02 kirro_text_4th_leve_03 kirro_text_4th_leve_04
    KirrocreatSHEELTOY_eyestoneDROP_01 KirrocreatSHEELTOY_glue KirrocreatSHEELTOY_glue_01
    KirrocreatSHEELTOY_SHEELDROP_01 KirroHappy_looktur KirroHappycopy3 KirroHappyhandhold
    KirroHappyholdhand KirroHappysunset Kirrolookatpabless Kirronormal_tuchtor
    Kirronormal_waveslook Kirronormal_withbasket_02copy3 Kirronormal_withbasket_02scared
    Kirronormal_withbasketcopy12 Kirronormalcopy5 Kirronormalhandhold Kirronormalhifi
    Kirronormallookatpabless Kirronormalwithcamhandhold Kirronormalwithcamphotopose
    Kirronormalwithpebbles KirronormalwithpebblesSOB KirronormalwithpebblesTENSE
    Kirrosobhandhold Kirrotalkhandhold Kirsyeyeside_02 Level9 longwaves longwavescopyjjjjjjjhm
    Marker Markerblack Markerblackcopy2 Mc_photo mc_turtle_frontLeg_1_1 newsunset pablessglow
    pablesssss pebble_001 pebble_001copy pebble_001copy2 pembobasketcopy3 photo rock rrtrtrtr
    rrtrtrtrfast sacredtostand see seefast seefastcopysdaCX SHALLTOY SHALLTOYcopy2 SHALLTOYcopy3
    shells shells_001copy2 shells_02 shelltake shelltake_1 snail snallgoout STARFISHCOME_01
    Step2_Beachhand1 stone_pabless_birdcraft stone_pabless_birdcraft_1 stone_zw_1 sunsetanime
    Symbol100 Symbol23copy11 Symbol23copy6 Symbol40 Symbol42ds Symbol44_1 Symbol47 Symbol56
    Symbol57 Symbol98 Symbol99 thead thinkbubblebu treeblack trtrtcssss tttytyty tur_goaway
    turtlegonanime usercom yellowcolourbottlecopy2
  `,
};
