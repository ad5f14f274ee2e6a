import { boot } from './boot.ts';

boot(async () => (await import('../game.ts')).game);
