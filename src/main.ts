import { boot } from './shell/boot.ts';

declare global {
  /** Set by the page's first script, which has then told the player. */
  var isTooOld: boolean | undefined;
}

if (!globalThis.isTooOld) boot(async () => (await import('./game.ts')).game);
