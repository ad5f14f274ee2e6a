import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync, statSync } from 'node:fs';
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

/** What keeps this file from being the browser, if anything does. */
function faultOf(file: string): string {
  if (/^["']/.test(file)) return 'has quotes around it. Leave them out';
  if (existsSync(file) && statSync(file).isDirectory()) {
    return "is a folder. Name the browser's program in it";
  }
  if (!canRun(file)) {
    return "isn't there, or can't be run. Name the browser's program with its whole path";
  }
  // On Windows the question opens a window.
  if (process.platform === 'win32') return '';
  // A browser may lack a library, or be a stub that only names a package. Some take seconds to
  // answer at their first start.
  const { status, signal, error, stderr } = spawnSync(file, ['--version'], {
    encoding: 'utf8',
    timeout: 30_000,
    killSignal: 'SIGKILL',
  });
  if (status === 0) return '';
  const words = error?.message ?? stderr.trim().replace(/\s+/g, ' ');
  return `does not start: ${words || `it ended without a word (${signal ?? `exit code ${status}`})`}`;
}

/** A wrong setting is told and passed over: with another browser all goes on. */
function named(): string {
  // In the Command Prompt, `set CHROMIUM=... && npm test` leaves a space behind it.
  const file = (env.CHROMIUM ?? '').trim();
  const fault = file && faultOf(file);
  if (!fault) return file;
  console.error(`CHROMIUM is passed over: ${file} ${fault}.`);
  return '';
}

function others(): string[] {
  const onPath = inEach((env.PATH ?? '').split(delimiter), NAMES);
  const atHome = inEach(HOMES, PROGRAMS);
  return [...onPath, chromium.executablePath(), ...atHome].filter(canRun);
}

const working = () => others().find((file) => !faultOf(file));
const search = () => named() || working();

/** The setting CHROMIUM comes first, then the PATH, playwright's own, and the usual folders. */
export function findChromium(): string {
  const found = search();
  if (found) return found;
  throw new Error('No Chromium found. Run `npx tsx tools/chromium.ts`, or name one in CHROMIUM.');
}

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit' }).status === 0;

function install(): void {
  const installer = join(import.meta.dirname, '../node_modules/playwright-core/cli.js');
  const isRoot = process.getuid?.() === 0;
  const hasApt = existsSync('/usr/bin/apt-get');
  // Ubuntu's own package is a stub that wants snap.
  const isUbuntu = hasApt && /^ID=ubuntu$/m.test(readFileSync('/etc/os-release', 'utf8'));
  const lacksLibraries = () =>
    hasApt && /shared libraries/.test(faultOf(chromium.executablePath()));
  // Without a terminal nobody can type a password.
  const canBeRoot = () => isRoot || process.stdin.isTTY || run('sudo', '-n', 'true');

  if (isRoot && hasApt && !isUbuntu && run('apt-get', 'update')) {
    run('apt-get', 'install', '-y', 'chromium');
  }
  // What counts is a browser that starts, not what its installer says.
  if (!working()) run(process.execPath, installer, 'install', 'chromium');
  if (!working() && lacksLibraries() && canBeRoot()) {
    run(process.execPath, installer, 'install-deps', 'chromium');
  }
  if (working()) return;
  // Playwright's own comes last, if it is there.
  const broken = others().at(-1);
  if (broken) console.error(`${broken} ${faultOf(broken)}.`);
  console.error(
    lacksLibraries()
      ? "Please install what it lacks, with an administrator's password: `npx playwright-core install-deps chromium`"
      : 'Chromium could not be installed. Please install it or Google Chrome, or name one in CHROMIUM.',
  );
  process.exitCode = 1;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const found = search();
  if (found) console.log(`Chromium is here: ${found}`);
  else install();
}
