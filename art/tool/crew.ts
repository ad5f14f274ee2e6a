import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import type { Drawing, Drawn } from './draw.ts';

/** Enough work to be worth the start of another process. */
const SHARE = 8;

/** What a drawing takes goes by its pixels. */
export const areaOf = ({ size: [width, height] }: Drawing) => width * height;

/** Draws on all cores. A drawing that ends its process is named as failed, and the others go on. */
export async function drawAll<T extends Drawing>(
  drawings: T[],
  report: (drawing: T, drawn: Drawn) => void,
) {
  const waiting = [...drawings].sort((a, b) => areaOf(a) - areaOf(b)); // taken from the end, the largest first

  const member = (): Promise<void> =>
    new Promise((resolve) => {
      const process = fork('draw.ts', {
        cwd: import.meta.dirname,
        execArgv: ['--import', 'tsx'],
        stdio: ['ignore', 'ignore', 'pipe', 'ipc'],
      });
      let current: T | undefined;
      let complaint = '';
      const next = () => {
        current = waiting.pop();
        if (current) process.send(current);
        else process.kill();
      };
      process.stderr?.on('data', (text) => {
        complaint += text;
      });
      process.on('message', (drawn: Drawn) => {
        if (current) report(current, drawn);
        next();
      });
      process.on('close', () => {
        if (current)
          report(current, {
            error: `The renderer broke down. ${complaint.split('\n', 2).join(' ')}`,
          });
        resolve(current ? member() : undefined);
      });
      next();
    });

  const members = Math.min(availableParallelism(), Math.ceil(drawings.length / SHARE));
  await Promise.all(Array.from({ length: members }, member));
}
