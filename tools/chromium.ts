import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';

// The browser that the tests play in. `npx tsx tools/chromium.ts` installs one where it is missing.

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const { env } = process;

/** Where Windows and macOS keep programs. */
const HOMES = [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA, '/Applications'];

/** The browsers among them. Windows comes with Edge. */
const PROGRAMS = [
  'Google/Chrome/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
];

const inEach = (folders: (string | undefined)[], files: string[]) =>
  folders.flatMap((folder) => (folder ? files.map((file) => join(folder, file)) : []));

function canRun(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return statSync(file).isFile();
  } catch {
    return false;
  }
}

/** A wrong setting is told and passed over: with another browser all goes on. */
function named(): string {
  // In the Command Prompt, `set CHROMIUM=... && npm test` leaves a space behind it.
  const file = (env.CHROMIUM ?? '').trim();
  if (!file || canRun(file)) return file;
  const fault = /^["']/.test(file)
    ? 'has quotes around it. Leave them out'
    : existsSync(file) && statSync(file).isDirectory()
      ? "is a folder. Name the browser's program in it"
      : "isn't there, or can't be run. Name the browser's program with its whole path";
  console.error(`CHROMIUM is passed over: ${file} ${fault}.`);
  return '';
}

function search(): string | undefined {
  const onPath = inEach((env.PATH ?? '').split(delimiter), NAMES);
  const atHome = inEach(HOMES, PROGRAMS);
  return [named(), ...onPath, chromium.executablePath(), ...atHome].find(canRun);
}

/** The setting CHROMIUM comes first, then the PATH, playwright's own, and the usual folders. */
export function findChromium(): string {
  const found = search();
  if (found) return found;
  throw new Error('No Chromium found. Run `npx tsx tools/chromium.ts`, or name one in CHROMIUM.');
}

function install(): void {
  const installer = join(import.meta.dirname, '../node_modules/playwright-core/cli.js');
  const run = (command: string, ...args: string[]) =>
    spawnSync(command, args, { stdio: 'inherit' }).status === 0;
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const installed =
    (isDebianRoot && run('apt-get', 'update') && run('apt-get', 'install', '-y', 'chromium')) ||
    run(process.execPath, installer, 'install', 'chromium');
  if (installed && search()) return;
  console.error('Chromium could not be installed. Please install it and name it in CHROMIUM.');
  process.exitCode = 1;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const found = search();
  if (found) console.log(`Chromium is here: ${found}`);
  else install();
}
