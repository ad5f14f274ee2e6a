import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { afterAll, expect, onTestFinished, test, vi } from 'vitest';
import { findChromium } from '../tools/chromium.ts';
import { newPage } from '../tools/page.ts';

const folder = mkdtempSync(join(tmpdir(), 'browser-'));
const browser = join(folder, 'chromium');
writeFileSync(browser, '#!/bin/sh', { mode: 0o755 });
afterAll(() => rmSync(folder, { recursive: true }));

test.each([
  ['a folder', folder, 'is a folder'],
  ['a file in quotes', `"${browser}"`, 'has quotes'],
  ['a file that is gone', `${browser}.old`, "isn't there"],
])('where CHROMIUM names %s, that is told, and the next browser taken', (_, setting, fault) => {
  onTestFinished(() => void vi.unstubAllEnvs());
  vi.stubEnv('PATH', folder);
  vi.stubEnv('CHROMIUM', setting);
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(findChromium()).toBe(browser);
  expect(told).toHaveBeenLastCalledWith(expect.stringContaining(fault));
});

// On Windows no browser is asked.
test.skipIf(process.platform === 'win32').each([
  ['and its last words are told', 'echo no libnss3.so >&2; exit 127', 'no libnss3.so'],
  ['and how it ended, if it said none', 'kill -SEGV $$', 'SIGSEGV'],
])('a browser that ends at once is passed over, %s', (_, script, reason) => {
  onTestFinished(() => void vi.unstubAllEnvs());
  const broken = join(mkdtempSync(join(folder, 'broken-')), 'chromium');
  writeFileSync(broken, `#!/bin/sh\n${script}`, { mode: 0o755 });
  vi.stubEnv('PATH', [dirname(broken), folder].join(delimiter));
  vi.stubEnv('CHROMIUM', broken);
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(findChromium()).toBe(browser);
  expect(told).toHaveBeenLastCalledWith(expect.stringContaining(reason));
});

test('a browser that does not start leaves no server running, which would hold the program', async () => {
  onTestFinished(() => void vi.unstubAllEnvs());
  const servers = () => process.getActiveResourcesInfo().filter((kind) => kind === 'TCPServerWrap');
  vi.stubEnv('CHROMIUM', process.execPath);
  await expect(newPage()).rejects.toThrow('launch');
  await expect.poll(servers).toEqual([]);
});
