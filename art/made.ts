import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { keep } from './kept.ts';
import { forDrawing } from './threads.ts';

const root = path.join(import.meta.dirname, '..');

/**
 * What a script prints. To draw everything of a catalogue once takes some seconds, so that happens in a process of its
 * own, and only where one of the files and folders has changed from which it is made.
 */
export async function made<Content>(name: string, script: string, sources: readonly string[]): Promise<Content> {
  const file = await keep(`${name}/${await version(sources)}.json`, async () => {
    const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', script], {
      cwd: root,
      env: forDrawing,
      maxBuffer: Infinity,
      encoding: 'buffer',
    });
    return stdout;
  });
  return JSON.parse(await readFile(file, 'utf8')) as Content;
}

async function version(sources: readonly string[]): Promise<string> {
  const lists = await Promise.all(sources.map((source) => filesIn(path.join(root, source))));
  const hash = createHash('sha256');
  for (const content of await Promise.all(lists.flat().map((file) => readFile(file)))) hash.update(content);
  return hash.digest('hex').slice(0, 32);
}

async function filesIn(source: string): Promise<string[]> {
  if ((await stat(source)).isFile()) return [source];
  const files = await readdir(source, { recursive: true });
  return files
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort()
    .map((file) => path.join(source, file));
}
