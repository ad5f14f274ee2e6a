import { playInto } from '../sound/handles.ts';
import { SoundLog } from '../sound/log.ts';
import { playSound, useSoundBackend } from '../sound/sound.ts';
import soundTable from '../sound/table.json';
import { WebSound } from '../sound/web.ts';
import { deviceOf } from './device.ts';
import { allowSoundOnPress, connectDevice, guardPage, keepScreenOn } from './events.ts';
import type { Game, GameStage } from './game.ts';
import { holds } from './holds.ts';
import { checkLinkStatus } from './links.ts';
import { manifest, sound_manifest } from './manifest.ts';
import { messageStrip } from './message.ts';
import { showBlackPatch } from './overlay.ts';
import { fetchFile, fetchPicture, insist, preload, unlessSilent } from './preload.ts';
import { followFullScreen, makeResponsive } from './responsive.ts';
import { settings } from './settings.ts';
import { View } from './view.ts';

const FILES_AT_ONCE = 20;
const WELCOME_DELAY = 100;
const CURTAIN_DELAY = 200;

const layer = (id: string) => document.getElementById(id) as HTMLElement;

const sound = new WebSound(soundTable);
const pictures = new Map<string, ArrayBuffer>();
const message = messageStrip(layer('message'));

/** The game's own file arrives first, long before the pictures and sounds are complete. */
let game: Game | undefined;
/** Asked for again when all pictures have come: these need the browser's few connections. */
const lateSounds: (() => Promise<void>)[] = [];
/** Stands while the player is asked to try again. */
let again: Promise<void> | undefined;
/** What the button does that the player is asked to press. */
let tryAgain = () => {};

/** From the loaded page to the welcome screen. */
export function boot(loadGame: () => Promise<Game>): void {
  useSoundBackend(sound);
  guardPage();
  allowSoundOnPress(sound);
  keepScreenOn();
  connectDevice(
    () => game,
    sound,
    // The button that tries again must not give way to news of the network.
    (...news) => again ?? message.show(...news),
  );
  const init = () => {
    Object.assign(holds, deviceOf(navigator, 'MSStream' in window));
    const where = {
      isFramed: window !== window.top,
      referrer: document.referrer,
      address: location.href,
    };
    void checkLinkStatus(where, settings.links);
    void initGame(loadGame);
  };
  if (document.readyState === 'complete') init();
  else addEventListener('load', init);
}

/** Says what is missing, once for all files, and waits for the press on the button. */
function askToTryAgain(text: string, error: unknown): Promise<void> {
  console.error(error);
  again ??= new Promise((done) => {
    tryAgain = () => {
      message.hide();
      again = undefined;
      done();
    };
    message.show(text, 'indefinite', 'Try again', tryAgain);
  });
  return again;
}

async function getGame(loadGame: () => Promise<Game>): Promise<Game> {
  const coming = insist(loadGame);
  try {
    return await unlessSilent(coming);
  } catch (error) {
    // If it comes after all, nobody needs to press.
    const takeLate = (late: Game) => {
      game = late;
      tryAgain();
    };
    coming.then(takeLate, () => {});
    await askToTryAgain('The game could not be loaded.', error);
    // Some browsers ask for a script only once. Nothing comes after this.
    return game ?? new Promise(() => location.reload());
  }
}

/** The game can't be played without all of its pictures. */
async function getPicture(src: string): Promise<ArrayBuffer> {
  for (;;) {
    try {
      return await insist(() => fetchPicture(src));
    } catch (error) {
      await askToTryAgain('Some pictures could not be loaded.', error);
    }
  }
}

/** The game doesn't wait for a sound that is late: it joins in when it comes. */
async function getSound(id: string, src: string): Promise<void> {
  const ask = async () => sound.addFile(id, await fetchFile(src));
  // Where one has not come, others may keep the pictures waiting, too.
  if (lateSounds.length > 0) lateSounds.push(ask);
  else await ask().catch(() => lateSounds.push(ask));
}

async function initGame(loadGame: () => Promise<Game>): Promise<void> {
  const library = async () => {
    game = await getGame(loadGame);
  };
  const sounds = sound_manifest.map(({ id, src }) => async () => {
    await getSound(id, src);
  });
  const images = manifest.map(({ id, src }) => async () => {
    pictures.set(id, await getPicture(src));
  });
  await preload([library, ...sounds, ...images], FILES_AT_ONCE, (loaded) => {
    layer('progress_count').textContent = `${Math.floor(loaded * 100)}%`;
  });
  for (const ask of lateSounds) void insist(ask).catch(console.error);
  handleComplete(game as Game);
}

function handleComplete(game: Game): void {
  layer('blackpatch').addEventListener('pointerup', () => {
    // A second finger may lift after the first.
    if (!holds.Paused) return;
    playSound('clickSound');
    showBlackPatch(1);
    game.callUnpause();
  });
  showBlackPatch(1);
  const stage = game.createStage(pictures);
  const view = new View(layer('canvas') as HTMLCanvasElement, layer('animation_container'), stage);
  view.listen();
  // The root's first tick sets up the story, and the welcome screen needs it: no timer decides.
  stage.advanceTo(performance.now());
  makeResponsive(view, holds.isMobile ? 3 : 1);
  followFullScreen(view, () => game.toogleFullScreenBtn());
  offerHandle(game, stage, view);
  holds.gameStarted = true;
  void stage.picturesReady().then(() => setTimeout(() => showWelcome(game), WELCOME_DELAY));
}

/**
 * With `?ticks=hand` in the address nothing moves by itself, and sounds are written down, with
 * their tick, instead of played.
 */
function offerHandle(game: Game, stage: GameStage, view: View): void {
  let ticks = 0;
  const step = async (count = 1) => {
    for (let i = 0; i < count; i++) {
      ticks++;
      stage.step();
    }
    view.draw();
    if (stage.isLate) await stage.picturesReady().then(() => view.draw());
  };
  const log = new SoundLog(() => ticks);
  if (new URLSearchParams(location.search).get('ticks') === 'hand') useSoundBackend(log);
  else view.run();
  Object.assign(window, { game: { ...game.handle, step, holds, sounds: log } });
}

function showWelcome(game: Game): void {
  game.createWelcome();
  layer('canvas').style.display = 'block';
  setTimeout(() => {
    console.log('out:::::::::');
    layer('preloader_pimbo').classList.add('gone');
    playInto('welcomeMSC', 'welcomeSound', true);
    layer('container').style.background = '#FFFFFF';
  }, CURTAIN_DELAY);
}
