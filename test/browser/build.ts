import { rmSync, writeFileSync } from 'node:fs';
import { buildGame } from '../../tools/page.ts';

/** As a full disk leaves it behind. */
const LEFTOVER = 'www/images/_30.png.17935';

/** Once, before any of these tests: they all play the built folder. */
export async function setup(): Promise<void> {
  writeFileSync(LEFTOVER, '');
  await buildGame().finally(() => rmSync(LEFTOVER));
}
