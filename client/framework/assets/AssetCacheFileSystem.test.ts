/*
 * Runs the picture cache against the browser's file system and against made-up roots, from the
 * self-test through saving, finding and deleting. Callbacks are wrapped in promises, so steps can
 * wait for one another. The last test swaps `getFile` on the cache's own root and fakes the timer,
 * to check that a silent device is left alone until it answers.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { AssetCacheFileSystem, type CacheFailure } from './AssetCacheFileSystem.ts';
import { openImage } from './openImage.ts';
import { pngFile } from '../testing/pictures.ts';
import type { DirectoryEntry, FileWriter } from './fileEntries.ts';

/**
 * `cache` can be used in its own callback because the constructor answers only through a promise,
 * after the assignment is done.
 */
const open = (): Promise<AssetCacheFileSystem> =>
  new Promise((resolve, reject) => {
    const cache: AssetCacheFileSystem = new AssetCacheFileSystem(() => resolve(cache), reject);
  });

const find = (cache: AssetCacheFileSystem, path: string): Promise<string | false> =>
  new Promise((resolve) => cache.getFileUrlIfExists(path, resolve));

afterEach(() => vi.unstubAllGlobals());

// The first path has its only slash at 0, so it is saved in the root itself; the others need their
// directories made first.
it.each(['/one.png', '/deep/down/below/two.png', '/assets/themes/summer/sky.jpg?y2026', '/!gray/!gray(url~*a*b.png'])(
  'keeps %s until it is deleted',
  async (path) => {
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
    const cache = await open();
    const file = await pngFile(3, 2);
    const [url, length] = await new Promise<[string, number]>((resolve, reject) => {
      cache.saveAsset(path, file, (...saved) => resolve(saved), reject);
    });
    expect(length).toBe(file.length);
    expect(await find(cache, path)).toBe(url);
    expect(await openImage(url)).toMatchObject({ width: 3, height: 2 });

    const remove = () => new Promise((resolve, reject) => cache.deleteAsset(path, () => resolve(undefined), reject));
    await remove();
    expect(await find(cache, path)).toBe(false);
    await expect(remove()).rejects.toMatchObject({ source: `NotFoundError@_removeAsset.getFile(${path})` });
    expect(await find(cache, '/_test/file/system/test.png')).toBe(false);
  },
);

/** A device whose file system gives out this root. */
const deviceWith = (root: Partial<DirectoryEntry>) =>
  vi.stubGlobal('requestFileSystem', (_type: number, _size: number, onFound: (system: object) => void) => {
    const directory = { toURL: () => 'file:///cache/', ...root } as DirectoryEntry;
    // Any directory asked for is this same one, so the self-test's path is found at once and files
    // come from the `getFile` that the case passed in.
    directory.getDirectory = (_path, _options, found) => found(directory);
    onFound({ root: directory });
  });

it.each<[what: string, root: Partial<DirectoryEntry>, failure: CacheFailure | object]>([
  ['has no root', { toURL: () => '' }, 'Error getting cache filesystem: no root'],
  [
    'cannot make files',
    { getFile: (...[, , , failed]) => failed({ name: 'QuotaExceededError' }) },
    { source: 'QuotaExceededError@saveAsset.getFile(test.png)' },
  ],
  [
    'throws while it writes',
    {
      getFile: (...[, , found]) =>
        found({
          // `#save` reads the address before it writes, so this must exist even though the write
          // fails.
          toURL: () => '',
          createWriter: (made: (writer: Partial<FileWriter>) => void) =>
            made({
              write: () => {
                throw new TypeError('Not a Blob');
              },
            }),
        } as never),
    },
    { source: 'TypeError@.onerror' },
  ],
])('fails once, and says why, on a device that %s', async (_what, root, failure) => {
  deviceWith(root);
  const onSuccess = vi.fn();
  const onError = vi.fn();
  new AssetCacheFileSystem(onSuccess, onError);
  await vi.waitFor(() => expect(onError).toHaveBeenCalled());
  expect(onError.mock.calls).toEqual([[typeof failure === 'string' ? failure : expect.objectContaining(failure)]]);
  expect(onSuccess).not.toHaveBeenCalled();
});

it('waits once for a device that says nothing, and asks it again when it is back', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  const cache = await open();
  const root = cache.getRoot();
  const search = root.getFile.bind(root);
  const unanswered: (() => void)[] = [];
  // Requests are kept, not passed on. The path lies right below the root, so both searching and
  // saving go through this `getFile`.
  root.getFile = (...request) => unanswered.push(() => search(...request));
  const save = async () => {
    const file = await pngFile(3, 2);
    return new Promise((resolve, reject) => cache.saveAsset('/silent.png', file, resolve, reject));
  };

  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const first = find(cache, '/silent.png');
  vi.advanceTimersByTime(1000);
  // The first search runs into its limit of 1000 ms; the second is refused at once, with the clock
  // standing still.
  expect([await first, await find(cache, '/silent.png')]).toEqual([false, false]);
  await expect(save()).rejects.toThrow('The device does not answer');

  root.getFile = search;
  // This comes too late for the first search, which has been answered with false, but it ends the
  // silence. The cache hears of it asynchronously, so saving is tried until it works.
  for (const answer of unanswered) answer();
  await vi.waitFor(async () => expect(await save()).toBe(await find(cache, '/silent.png')));
});
