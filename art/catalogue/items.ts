import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { readItemRecord } from '../../contract/itemRecord.ts';
import { keep } from '../kept.ts';

/** Records as `PackedItems` reads them. */
export interface PackedCatalogue {
  all: string;
  /** Those that the client ships with. */
  shipped: string;
  /** What comes in several colours: the first of the neighbouring ids, and the colour of each. */
  runs: [first: number, colours: string[]][];
  /** What newcomers choose from, in the order in which they see it. */
  starters: readonly number[];
  /** Avatar strings: of the guides, and of as many others as the realm may need. */
  outfits: { girls: string[]; boys: string[]; marel: string; toben: string; drummel: string };
}

/** Clients ask for a sheet by this name below "/ai/". */
export const sheetName = (id: number, record: string): string => readItemRecord(record).imageKey + id;

/** Where a finished sheet is kept, for `keptFile`. */
export const sheetFile = (name: string): string => `sheets/${name}.png`;

const root = path.join(import.meta.dirname, '../..');

/** Records change with these files and folders only. */
const SOURCES = [
  'art/base',
  'art/catalogue',
  'art/catalogue.ts',
  'art/figure',
  'art/garments',
  'art/raster.ts',
  'contract',
];

/**
 * The records of all items. To draw every item once takes some seconds, so that happens in a process of its own, and
 * only where a drawing has changed since the last time.
 */
export async function loadItems(): Promise<PackedCatalogue> {
  const file = await keep(`items/${await version()}.json`, async () => {
    const script = path.join(import.meta.dirname, 'make.ts');
    const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', script], {
      cwd: root,
      maxBuffer: Infinity,
      encoding: 'buffer',
    });
    return stdout;
  });
  return JSON.parse(await readFile(file, 'utf8')) as PackedCatalogue;
}

async function version(): Promise<string> {
  const lists = await Promise.all(SOURCES.map((source) => filesIn(path.join(root, source))));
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
