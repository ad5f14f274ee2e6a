import { defineConfig } from 'vitest/config';

// The limits only end what hangs: a small or busy machine may take many times as long as a quiet one.
const MINUTE = 60_000;

export default defineConfig({
  test: {
    testTimeout: 5 * MINUTE,
    hookTimeout: 5 * MINUTE,
    expect: { poll: { timeout: MINUTE } },
    projects: [
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['test/browser/*.test.ts'],
          globalSetup: 'test/browser/build.ts',
        },
      },
      {
        extends: true,
        test: { name: 'node', include: ['test/**/*.test.ts'], exclude: ['test/browser'] },
      },
    ],
  },
});
