import { boot } from './shell/boot.ts';

boot(async () => (await import('./game.ts')).game);
