import sounds from '../stage/sound-table.json' with { type: 'json' };

/** A file that is loaded before play begins, under the name by which the game knows it. */
export interface ManifestEntry {
  id: string;
  src: string;
}

const words = (text: string): string[] => text.trim().split(/\s+/);

/**
 * The pictures, by the time stamp in their address. Whoever replaces a picture that players
 * have seen gives it a new stamp, or their browsers go on showing the old one.
 */
const pictures: [stamp: number, ids: string][] = [
  [
    1568645737624,
    `
_0127 _0128 _0129 _0130 _100a _101a _102a _103a _104a _105a _106a _107a
`,
  ],
  [
    1568645737625,
    `
_108a _109a _110a _111a _112a _113a _114a _115a _116a _117a _118a _119a _11a _120a _121a _122a
_123a _124a _125a _126a _127a _128a _129a _12a _130a _131a _132a _133a _134a _135a _136a _137a
_138a _139a _13a _140a _142a _143a _144a _145a _146a _147a _148a _149a _14a _150a _151a _152a
_153a _154a _155a _156a _157a _158a _159a _15a _160a _161a _162a _163a _164a _165a _166a _167a
_169a _16a _171a _172a _173a _174a _175a _177a _178a _179a _17a _180a _181a _182a _183a _184a
_185a _186a _187a _188a _189a _18a _190a _191a _192a _193a _194a _195a _196a _197a _198a _199a
_19a _1a _200a _201a _202a _203a _204a _205a _206a _207 _207a _208 _209 _209a _20a _210 _210a _211
_211a _212 _212a _213a _214a _215a _216a _218a _219a _21a _220a _221a _222a _223a _224a _225a
_226a _227a _228a _229a _22a _230a _231a _232a _234a _235a _236a _239a _23a _240a _241a _242a
_243a _244a _245a _246a _247a _248a _249a _24a _250a _251a _252a _253a _254a _255a _256a _257a
_258a _259a _25a _260a _261a _262a _263a _264a _265a _266a _267a _268a _269a _26a _270a _271a
_272a _273a _274a _275a _276a _277a _278a _279a _27a _280a _281a _282a _283a _284a _288a _289a
_28a _290a _291a
`,
  ],
  [
    1568645737626,
    `
_292a _293a _294a _295a _296a _297a _298a _299a _29a _2a _30 _300a _301a _302a _303a _304a _305a
_306a _307a _309a _30a _31 _310a _311a _312a _313a _314a _315a _316a _317a _31a _32 _320a _321a
_322a _325a _326a _327a _328a _329a _32a _33 _330a _331a _332a _333a _334a _335a _336a1 _337a
_338a _339a _33a _34 _340a _341a _342a _343a _344a _345a _346a _347a _348a _349a _34a _350a _351a
_352a _353a _354a _355a _356a _358a _359a _35a _360a _361a _362a _363a _364a _367a _368a _369a
_36a _370a _371a _372a _373a _374a _375a _376a _377a _378a _379a _37a _380a _381a _382a _383a
_384a _385a _387a _388a _389a _38a _390a _391a _392a _393a _394a _395a _398a _399a _39a _3a _400a
_401a _402a _403a _404a _405a _406a _407a _408a _409a _40a _410a _411a _412a _413a _414a _415a
_416a _417a _418a _419a _41a _420a _421a _422a _423a _426a _427a _428a _429a _42a _430a _431a
_432a _433a _435a _436a _437a _438a _439a _43a _440a _441a _442a _443a _444a _445a _446a _447a
_448a _449a _44a _450a _451a _453a _454a _455a _458a _459a _45a _46 _460a _461a _463a _464a _465a
_466a _467a _468a _469a _46a _47 _470a _471a _472a _473a _474a _475a _476a _477a _478a _479a _47a
_48 _480a _481a _482a _483a _484a _485a
`,
  ],
  [
    1568645737627,
    `
_486a _487a _488a _489a _48a _49 _490a _491a _492a _493a _494a _495a _496a _497a _498a _49a _4a
_50 _500a _501a _502a _503a _504a _506a _507a _508a _509a _50a _51 _510a _511a _512a _513a _514a
_516a _517a _518a _519a _51a _52 _520a _521a _522a _523a _524a _525a _526a _527a _528a _529a _52a
_530a _531a _532a _533a _534a _535a _53689 _536a _537a _538a _539a _53a _540a _541a _542a _543a
_544a _545a _546a _547a _548a _549a _54a _550a _551a _552a _553a _554a _555a _556a _557a _558a
_55a _560a _561a _562a _563a _564a _565a _566a _567a _568a _569a _56a _570a _571a _572a _573a
_574a _575a _576a _577a _578a _579a _57a _580a _581a _582a _583a _584a _585a _586a _587a _589a
_58a _590a _591a _592a _593a _594a _595a _596a _597a _598a _599a _59a _5a _600a _601a _602a _603a
_604a _605a _606a _607a _60a _610a _612a _61a _62a _63a _64a _65a _66a _67a _68a _69a _70a _71a
_72a _73a _74a _75a _76a _77a _78a _79a _7a _80a _81a _82a _84a _85a _86a _88a _89a _8a _90a _91a
_92a _93a _94a _95a _96a _97a _98a _99a _142a_1 appeltt Bit790map39 Bitm089ap37 Bitm900ap43
Bitmap1 Bitmap1_1 Bitmap1copy Bitmap10 Bitmap100 Bitmap100_1 Bitmap101 Bitmap101_1 Bitmap102
Bitmap103 Bitmap104 Bitmap105 Bitmap106 Bitmap107 Bitmap108 Bitmap109 Bitmap11 Bitmap110 Bitmap111
Bitmap112 Bitmap113 Bitmap114 Bitmap115 Bitmap116 Bitmap117 Bitmap118 Bitmap12 Bitmap120
`,
  ],
  [
    1568645737628,
    `
Bitmap121 Bitmap122 Bitmap123 Bitmap124 Bitmap125 Bitmap127 Bitmap128 Bitmap129 Bitmap13 Bitmap130
Bitmap131 Bitmap132 Bitmap133 Bitmap134 Bitmap135 Bitmap14 Bitmap15 Bitmap16 Bitmap17 Bitmap18
Bitmap19 Bitmap2 Bitmap2_1 Bitmap2copy Bitmap20 Bitmap21 Bitmap22 Bitmap23 Bitmap24 Bitmap25
Bitmap26 Bitmap27 Bitmap28 Bitmap29 Bitmap3 Bitmap30 Bitmap31 Bitmap32 Bitmap33 Bitmap34 Bitmap35
Bitmap36 Bitmap37 Bitmap38 Bitmap39 Bitmap4 Bitmap40 Bitmap41 Bitmap42 Bitmap43 Bitmap44 Bitmap45
Bitmap46 Bitmap47 Bitmap48 Bitmap49 Bitmap5 Bitmap50 Bitmap51 Bitmap52 Bitmap53 Bitmap54 Bitmap55
Bitmap56 Bitmap57 Bitmap58 Bitmap59 Bitmap6 Bitmap6copy Bitmap6copy2 Bitmap6copy3 Bitmap60
Bitmap61 Bitmap62 Bitmap63 Bitmap64 Bitmap65 Bitmap66 Bitmap67 Bitmap68 Bitmap69 Bitmap7 Bitmap70
Bitmap71 Bitmap72 Bitmap73 Bitmap74 Bitmap75 Bitmap76 Bitmap77 Bitmap78 Bitmap79 Bitmap8 Bitmap8_1
Bitmap80 Bitmap81 Bitmap82 Bitmap83 Bitmap84 Bitmap85 Bitmap86 Bitmap87 Bitmap88 Bitmap89 Bitmap9
Bitmap90 Bitmap91 Bitmap92 Bitmap93 Bitmap94 Bitmap95 Bitmap96 Bitmap97 Bitmap98 Bitmap98_1
Bitmap99 bt000 BT_056 BT_057 BT_058 BT_059 BT_061 BT_062 bt___01 bt___02 bt___03 cdscc checj
credit_screen800X480jpgcopy css d1 d2 ddvdv dfdgee dffffffff dfgfghhr doodol dreggg__ddd DREGGGGG
dsfdfw dt1 durggsss dvewe fb fdsv fdvvddddd fff1 fff___002 fgdsgd flatyy FlowerLogo flowrwr
flwwwwdd FullScreen1 FullScreen2 ghthyfdh
`,
  ],
  [
    1568713953182,
    `
glowww
`,
  ],
  [
    1568645737628,
    `
hairr002 hairr1 HD1 HD2 HD3 HD4 hfwesf inst__kkk instructon___panel jet2 KKKK__DDDDD Layer2 Layer3
Layer4 Layer5 Layer6 Layer8 Layer9 lim1 lim2 MC_Lock p1 p10 p11 p12 p2 p3 p4 p5 p6 p7 p8 p9
paperrrdddd pmbbetchhddd pmbbetchh0000022 pmbl_head0002 pmbl_head001 replay4 step_2_BG tdfh try1
try2 tyuuuu utube you_winNew
`,
  ],
  [
    1568699703330,
    `
_0127t _0128t
`,
  ],
];

/** The two pictures that have no transparency. */
export const jpegs: ReadonlySet<string> = new Set(['credit_screen800X480jpgcopy', 'Layer2']);

export const manifest: readonly ManifestEntry[] = pictures.flatMap(([stamp, ids]) =>
  words(ids).map((id) => ({
    id,
    src: `images/${id}.${jpegs.has(id) ? 'jpg' : 'png'}?${stamp}`,
  })),
);

export const sound_manifest: readonly ManifestEntry[] = Object.entries(sounds).map(
  ([id, { file }]) => ({ id, src: `sounds/${file}` }),
);
