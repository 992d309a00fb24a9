import { randomUUID } from 'node:crypto';
import { mkdir, rename, stat, writeFile } from 'node:fs/promises';
import path from 'node:path';

/** Where finished drawings stay for the next time. */
export const keptFile = (name: string): string => path.join(import.meta.dirname, '../node_modules/.cache', name);

/** Writes a file whole or not at all, also when two processes write it at once. */
export async function writeWhole(file: string, content: Buffer | string): Promise<void> {
  const half = `${file}.${randomUUID()}`;
  await mkdir(path.dirname(file), { recursive: true });
  await writeFile(half, content);
  await rename(half, file);
}

/** A file from the last time, or made now. Its name must tell what is in it. */
export async function keep(name: string, make: () => Promise<Buffer>): Promise<string> {
  const file = keptFile(name);
  if (!(await stat(file).catch(() => undefined))) await writeWhole(file, await make());
  return file;
}
