import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';

// The browser that the tests play in. `npx tsx tools/chromium.ts` installs one where it is missing.

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function canRun(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function search(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const files = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return [process.env.CHROMIUM ?? '', ...files, chromium.executablePath()].find(canRun);
}

/** The setting CHROMIUM comes first, then what is on the PATH, then playwright's own. */
export function findChromium(): string {
  const found = search();
  if (found) return found;
  throw new Error('No Chromium found. Run `npx tsx tools/chromium.ts`, or name one in CHROMIUM.');
}

function install(): void {
  const run = (command: string, ...args: string[]) =>
    spawnSync(command, args, { stdio: 'inherit' }).status === 0;
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const installed =
    (isDebianRoot && run('apt-get', 'update') && run('apt-get', 'install', '-y', 'chromium')) ||
    run('npx', 'playwright-core', 'install', 'chromium');
  if (installed && search()) return;
  console.error('Chromium could not be installed. Please install it and name it in CHROMIUM.');
  process.exitCode = 1;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const found = search();
  if (found) console.log(`Chromium is here: ${found}`);
  else install();
}
