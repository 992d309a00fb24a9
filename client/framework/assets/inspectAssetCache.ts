/*
 * Offers console commands that list, delete, rename and test-save what the picture cache keeps on
 * the device. Each path is looked up from the cache's root, and the callback calls of the file
 * system become promises through `fileStep`, so a failing step rejects the command with an error
 * that names it. Nothing is handed back to the caller; what a command finds is printed.
 */
import type { AssetCacheFileSystem } from './AssetCacheFileSystem.ts';
import type { DirectoryEntry, Entry, FileEntry } from './fileEntries.ts';
import { fileStep, findDirectory, findFile } from './fileSteps.ts';

/**
 * Tries a file first, then a directory. When neither is there, the error that arrives is that of
 * `getDirectory`.
 */
const findEither = (root: DirectoryEntry, path: string): Promise<Entry> =>
  findFile(root, path, false, `getFile(${path})`).catch(() =>
    findDirectory(root, path, false, `getDirectory(${path})`),
  );

async function entriesOf(directory: DirectoryEntry): Promise<Entry[]> {
  const reader = directory.createReader();
  const all: Entry[] = [];
  // A reader hands out entries in batches and remembers its place, so the same one is asked until
  // a batch is empty. Stopping after the first could cut a long directory short.
  for (;;) {
    const some = await fileStep<Entry[]>('readEntries', (read, failed) => {
      reader.readEntries(read, failed);
    });
    if (some.length === 0) return all;
    all.push(...some);
  }
}

const contentOf = (entry: Entry): Promise<File> =>
  fileStep('file', (read, failed) => {
    (entry as FileEntry).file(read, failed);
  });

/** What developers can do in the console with the pictures that the device keeps. */
export const inspectAssetCache = (
  cache: AssetCacheFileSystem,
): Record<string, (...paths: string[]) => Promise<void>> => ({
  async dir(path = '/') {
    const entry = await findEither(cache.getRoot(), path);
    const entries = entry.isDirectory ? await entriesOf(entry as DirectoryEntry) : [entry];
    let total = 0;
    for (const { name } of entries.filter(({ isDirectory }) => isDirectory)) console.log(`d ${name}`);
    for (const file of entries.filter(({ isDirectory }) => !isDirectory)) {
      const { name, size, lastModified, type } = await contentOf(file);
      total += size;
      console.log(`f ${name} ${size} ${new Date(lastModified).toISOString()} ${type}`);
    }
    console.log(`Dir contained ${entries.length} files. Total size is ${(total / 1024).toFixed(1)} KiB`);
  },

  async delete(path = '') {
    const entry = await findEither(cache.getRoot(), path);
    await fileStep<void>('delete', (removed, failed) => {
      // `remove` refuses a directory that still has entries, hence the recursive call.
      if (entry.isDirectory) (entry as DirectoryEntry).removeRecursively(removed, failed);
      else entry.remove(removed, failed);
    });
  },

  async move(path = '', newName = '') {
    const file = await findFile(cache.getRoot(), path, false, `getFile(${path})`);
    const at = path.lastIndexOf('/');
    // The file stays in its directory: "/a/b.png" gives at = 2 and the parent "/a", while "/b.png"
    // (0) and "b.png" (-1) belong to the root.
    const parent = at > 0 ? await findDirectory(cache.getRoot(), path.slice(0, at), false, 'move') : cache.getRoot();
    await fileStep<Entry>('move', (moved, failed) => {
      file.moveTo(parent, newName, moved, failed);
    });
  },

  async createTestImage(path = '/test.png') {
    console.log(`Success saving and Image() loading: ${await cache.saveAndLoadTestImage(path)}`);
  },
});
