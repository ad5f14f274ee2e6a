/*
 * Two lists of literal names feed both the compile-time type of the keys and the shared record
 * itself, in which every name starts out as null. A name added to either list therefore gets its
 * place and its type in one step. Both lists are spread into one flat record, so at run time
 * nothing tells a music name from the others, and a name written twice would share a single place.
 * The record is one mutable object: whatever one importer stores under a name, all others see.
 */
import type { SoundHandle } from './sound.ts';

// biome-ignore format: names read better side by side
const music = [
  'ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'winMSC', 'welcomeMSC',
] as const;

// biome-ignore format: names read better side by side
const others = [
  'packTheThingsSND', 'iHavePreparedSND', 'letsGo2SND', 'kissSND', 'pimboComeOnSND', 'talkSND',
  'laughSND', 'pimboJumpSND', 'kirroLetsGoNowSND', 'hurraySND', 'goingForBrambolSND',
  'packStuffsSND', 'okSND', 'whatObjectsSND', 'letMeGetReadySND', 'appearSND', 'shakeSND',
  'checklistAppearSND', 'crySND', 'tickSND', 'doorOpenSND', 'clapSND', 'doorCloseSND',
  'kirroLaughSND', 'swishSND', 'helpInMakingChecklistSND', 'helpUsSND', 'pickTheObjectsAddedSND',
  'checklistSND', 'wowSND', 'thereIsASignboardSND', 'whereToGoSND', 'oneMoreSND', 'shockSND',
  'directingSND', 'farmOrForestSND', 'visitTheForestSND', 'visitTheFarmSND', 'goFirstSND',
  'cleanSND', 'natureAmbienceSND', 'fruitDropSND', 'juicyPlumsSND', 'whatWeHaveCollectedSND',
  'letsMakeCraftSND', 'seeMapleSeedsSND', 'insect1SND', 'insect2SND', 'nameOfTheFlowerSND',
  'pimboEcho2SND', 'pluckSND', 'kirroEchoSND', 'thistleSND', 'kirroPineConeSND', 'chameleonSND',
  'collectPlumsSND', 'chamelonJumpSND', 'pimboEcho1SND', 'collectedMapleLeavesSND', 'cameraSND',
  'whatIsThisSND', 'emergingSND', 'letsPluckSunflowerSND', 'laidEggsSND', 'caterpillarSND',
  'photoDropSND', 'chop1SND', 'Chop2SND', 'waitIGiveYouSND', 'letMeShowYouSND', 'sugarcaneEatSND',
  'letMePeelSND', 'howShouldEatSND', 'kirroNoSND', 'eatSND', 'juicySND', 'youPeelSND',
  'letsMakeCycleSND', 'butterflyEggSND', 'caterpiller2SND', 'pumaSND', 'butterflySND', 'sureSND',
  'frogJumpSND', 'frogEatSND', 'birdFlySND', 'frogSND', 'catchSND', 'scareSND', 'kirroWaitSND',
  'frogAteSND', 'foodchainSND', 'seeFishesSND', 'lookFishesSND', 'wowNicePhotoSND',
  'knownBlueHeronSND', 'justTryingSND', 'beautifulWaterfallSND', 'splashSND', 'gotItSND',
  'beautifulBirdSND', 'hungrySND', 'boat1SND', 'boatHornSND', 'waterMovementSND', 'weCanSeeSND',
  'canYouClickSND', 'hiFiSND', 'fingerSnapSND', 'shellLookBeautifulSND', 'screamSND', 'smellSND',
  'pimboHandMoveSND', 'shellOfTurtleSND', 'sobbingSND', 'turtleSND', 'turtleWalkSND',
  'lookBehindSND', 'itIsTurtleSND', 'restForSometimesSND', 'soManySND', 'objSND', 'windSND',
  'pullSND', 'sparkleSND', 'lakeBGSND', 'waterfallAmbienceSND', 'highlight2SND', 'manLaughSND',
  'heronSND', 'watchSND', 'tensedSND', 'kirroTenseSND', 'kirroSobbingSND', 'forestBGSND',
  'riverAmbienceSND', 'farmBGSND', 'beachBGSND', 'beachAmbienceSND', 'pimboPineConeSND',
  'pimboMapleLeaveSND', 'pimboTwigSND', 'pimboMapleSeedsSND', 'pimboSunflowerSND',
  'pimboIrisFlowerSND', 'pimboTulipSND', 'pimboDaffodilSND', 'pimboPlumSND', 'pimboLotusSND',
  'pimboPebbleSND', 'pimboShellSND', 'kirroMapleLeaveSND', 'kirroTwigSND', 'kirelMapleSeedsSND',
  'kirroSunflowerSND', 'kirroIrisFlowerSND', 'kirroTulipSND', 'kirroDaffodilSND', 'kirroPlumSND',
  'kirroLotusSND', 'kirroPebbleSND', 'kirroShellSND', 'superbSND', 'makeCraftUsingPineSND',
  'spraySND', 'colorfulButterflySND', 'willMakeButterflyCraftSND', 'levelupSND',
  'checklistCompletedSND',
] as const;

/**
 * The element types of both lists, joined into one union. It depends on `as const`: without that
 * the elements would be plain strings, and the record would accept any key. Spelling and case must
 * match the lists exactly: `Chop2SND` is a key, while `chop2SND` does not compile.
 * `Object.fromEntries` forgets the exact keys, so the cast below restores them, and it holds
 * because both come from the same lists. A name forced past the compiler would read as undefined,
 * not null.
 */
export type HandleName = (typeof music)[number] | (typeof others)[number];

/**
 * Sounds that may have to be cut short later, by anyone who knows the name. Stopping a sound does
 * not empty its place here: whoever stops it does that too.
 */
export const sounds = Object.fromEntries(
  [...music, ...others].map((name) => [name, null]),
) as Record<HandleName, SoundHandle | null>;
