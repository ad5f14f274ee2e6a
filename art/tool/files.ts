// Several people may run the tool at once, while the game reads what it writes.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

export const readJson = <T>(file: string): Record<string, T> =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};

/** The file is moved into place whole, and left alone if it would not change. */
export function writeWhole(file: string, content: string | Buffer) {
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(content))) return;
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** One entry a line. */
export const writeTable = (file: string, table: Record<string, unknown>) =>
  writeWhole(
    file,
    `{\n${Object.entries(table)
      .map(([id, value]) => `${JSON.stringify(id)}: ${JSON.stringify(value)}`)
      .join(',\n')}\n}\n`,
  );

/** Thirteen digits that follow from a file's content. */
export const stampOf = (content: Buffer) =>
  1e12 + (createHash('sha1').update(content).digest().readUIntBE(0, 6) % 9e12);
