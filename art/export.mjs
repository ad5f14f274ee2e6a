// The old door to the tool, with the same commands; `npm run art` replaces it.
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const tool = fileURLToPath(new URL('./tool/main.ts', import.meta.url));
const { status } = spawnSync(
  process.execPath,
  ['--import', import.meta.resolve('tsx'), tool, ...process.argv.slice(2)],
  { stdio: 'inherit' },
);
process.exit(status ?? 1);
