import { playInto } from '../sound/handles.ts';
import { SoundLog } from '../sound/log.ts';
import { playSound, useSoundBackend } from '../sound/sound.ts';
import soundTable from '../sound/table.json';
import { WebSound } from '../sound/web.ts';
import { deviceOf } from './device.ts';
import { allowSoundOnPress, connectDevice, guardPage } from './events.ts';
import type { Game, GameStage, Picture } from './game.ts';
import { holds } from './holds.ts';
import { checkLinkStatus } from './links.ts';
import { manifest, sound_manifest } from './manifest.ts';
import { messageStrip } from './message.ts';
import { showBlackPatch } from './overlay.ts';
import { fetchFile, insist, loadPicture, preload, unlessSilent } from './preload.ts';
import { followFullScreen, makeResponsive } from './responsive.ts';
import { settings } from './settings.ts';
import { View } from './view.ts';

const FILES_AT_ONCE = 20;
const WELCOME_DELAY = 100;
const CURTAIN_DELAY = 200;

const layer = (id: string) => document.getElementById(id) as HTMLElement;

const sound = new WebSound(soundTable);
const pictures = new Map<string, Picture>();
const showMessage = messageStrip(layer('message'));

/** The game's own file arrives first, long before the pictures and sounds are complete. */
let game: Game | undefined;
/** Stands while the player is asked to try again. */
let again: Promise<void> | undefined;

/** From the loaded page to the welcome screen. */
export function boot(loadGame: () => Promise<Game>): void {
  useSoundBackend(sound);
  guardPage();
  allowSoundOnPress(sound);
  connectDevice(
    () => game,
    sound,
    // The button that tries again must not give way to news of the network.
    (...message) => again ?? showMessage(...message),
  );
  const init = () => {
    Object.assign(holds, deviceOf(navigator.userAgent, navigator.vendor, 'MSStream' in window));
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
    showMessage(text, 'indefinite', 'Try again', () => {
      again = undefined;
      done();
    });
  });
  return again;
}

async function getGame(loadGame: () => Promise<Game>): Promise<Game> {
  try {
    return await unlessSilent(insist(loadGame));
  } catch (error) {
    await askToTryAgain('The game could not be loaded.', error);
    // Some browsers ask for a script only once. Nothing comes after this.
    return new Promise(() => location.reload());
  }
}

/** The game can't be played without all of its pictures. */
async function getPicture(src: string): Promise<Picture> {
  for (;;) {
    try {
      return await insist(() => loadPicture(src));
    } catch (error) {
      await askToTryAgain('Some pictures could not be loaded.', error);
    }
  }
}

/** The game doesn't wait for a sound that is late: it joins in when it comes. */
async function getSound(id: string, src: string): Promise<void> {
  const ask = async () => sound.addFile(id, await (await fetchFile(src)).arrayBuffer());
  await ask().catch(() => void insist(ask).catch(console.error));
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
  void stage.picturesReady().then(() => setTimeout(() => onClick(game), WELCOME_DELAY));
}

/**
 * With `?ticks=hand` in the address nothing moves by itself, and sounds are written down, with
 * their tick, instead of played.
 */
function offerHandle(game: Game, stage: GameStage, view: View): void {
  let ticks = 0;
  const step = (count = 1) => {
    for (let i = 0; i < count; i++) {
      ticks++;
      stage.step();
    }
    view.draw();
  };
  const log = new SoundLog(() => ticks);
  if (new URLSearchParams(location.search).get('ticks') === 'hand') useSoundBackend(log);
  else view.run();
  Object.assign(window, { game: { ...game.handle, step, holds, sounds: log } });
}

function onClick(game: Game): void {
  game.createWelcome();
  layer('canvas').style.display = 'block';
  setTimeout(() => {
    console.log('out:::::::::');
    layer('preloader_pimbo').classList.add('gone');
    playInto('welcomeMSC', 'welcomeSound', true);
    layer('container').style.background = '#FFFFFF';
  }, CURTAIN_DELAY);
}
