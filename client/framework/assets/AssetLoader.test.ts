/*
 * Loads pictures from blob addresses that act as hosts and compares what the callers are told. The
 * main cases run with and without a cache on the device, since the two take different ways to a
 * picture. Each started loader plays a new visit, while kept files outlast it, so paths are
 * random. The cache's failure count is shared by all loaders, so the test that uses it up has to
 * stay last.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { canvasOf, pngFile } from '../testing/pictures.ts';
import { AssetCacheFileSystem } from './AssetCacheFileSystem.ts';
import { AssetLoader } from './AssetLoader.ts';
import type { OnImage } from './AssetLoadState.ts';

const MINUTE = 60_000;
const BROKEN = 'blob:nothing#'; // what follows "#" is not part of the address

/** A server that answers every path with the same file, or with nothing. */
const host = (...content: BlobPart[]): string => `${URL.createObjectURL(new Blob(content, { type: 'image/png' }))}#`;

/** An address that no other test, and no run before, has used. */
const newPath = (): string => `/${crypto.randomUUID()}.png`;

const start = (): Promise<AssetLoader> =>
  new Promise((resolve) => {
    const loader = new AssetLoader();
    loader.init(() => resolve(loader));
  });

/**
 * No later callback is passed, so a first answer of none is final here, even if a retry would
 * bring the picture.
 */
const load = (loader: AssetLoader, hosts: string[], path: string, ...size: number[]): Promise<string> =>
  new Promise((resolve) => {
    loader.loadImageFromHosts(
      hosts,
      path,
      (image) => resolve(image ? `${image.width}x${image.height}` : 'none'),
      undefined,
      ...size,
    );
  });

let good: string;
let small: Uint8Array<ArrayBuffer>;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  good = host(await pngFile(30, 20));
  small = await pngFile(3, 2);
});

afterEach(() => vi.unstubAllGlobals());

describe.each(['with a cache on the device', 'without one'])('%s', (device) => {
  let loader: AssetLoader;

  beforeEach(async () => {
    if (device === 'without one') vi.stubGlobal('webkitRequestFileSystem', undefined);
    loader = await start();
    expect(loader.getFileSystem() === null).toBe(device === 'without one');
  });

  it('loads a picture once, however many ask, and every one of them gets it', async () => {
    const path = newPath();
    const images = new Set<unknown>();
    const ask = () => new Promise((resolve) => loader.loadImageFromHosts([good], path, resolve));
    for (const image of await Promise.all([ask(), ask(), ask()])) images.add(image);
    images.add(loader.getImageNonBlocking(path));
    expect([...images]).toEqual([expect.any(HTMLImageElement)]);
  });

  // The page is 15 characters times 9, 135 bytes, so the limit of 70 does not stop it; the single
  // byte falls below that limit. The small file is a real picture, but 3x2 where 30x20 is
  // required.
  it.each<[what: string, hosts: () => string[], size: number[]]>([
    ['is down', () => [BROKEN, good], []],
    ['sends a page in place of the picture', () => [host('<p>Not here</p>'.repeat(9)), good], []],
    ['sends next to nothing', () => [host('-'), good], []],
    ['sends another size', () => [host(small), good], [30, 20]],
  ])('goes to the next host when one %s', async (_what, hosts, size) => {
    expect(await load(loader, hosts(), newPath(), ...size)).toBe('30x20');
  });

  it('tries all hosts again after a minute', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const path = newPath();
    const hosts = [BROKEN];
    const answers: string[] = [];
    const asks = (name: string): [OnImage, OnImage] => [
      (image) => answers.push(`${name} ${image ? 'gets it' : 'gets none'}`),
      () => answers.push(`${name} gets it later`),
    ];
    loader.loadImageFromHosts(hosts, path, ...asks('first'));
    await vi.waitFor(() => expect(answers).toEqual(['first gets none']));
    expect(loader.getImageNonBlocking(path)).toBe(false);

    loader.loadImageFromHosts(hosts, path, ...asks('waiting'));
    // While the retry is pending, a newcomer is told none within the call itself, so nothing is
    // awaited. `splice` empties the list for the count of three below.
    expect(answers.splice(0)).toEqual(['first gets none', 'waiting gets none']);
    // The retry builds its addresses from this same array when it starts, so it asks the changed
    // entry.
    hosts[0] = good;
    vi.advanceTimersByTime(MINUTE);
    // The retry is already under way, so this caller joins unanswered and gets the picture through
    // its first callback, not the later one.
    loader.loadImageFromHosts(hosts, path, ...asks('joining'));
    await vi.waitFor(() => expect(answers).toHaveLength(3));
    expect(answers).toEqual(['first gets it later', 'waiting gets it later', 'joining gets it']);
  });
});

it('needs no host on the next visit', async () => {
  const path = newPath();
  await load(await start(), [good], path);
  const address = await new Promise((resolve) => {
    void start().then((loader) => loader.getImageUrl([BROKEN], path, (_found, url) => resolve(url)));
  });
  expect(address).toMatch(/^filesystem:.*\.png$/);
});

it('lets pictures go that nobody uses, and gets them back without asking a host for them', async () => {
  const now = vi.spyOn(Date, 'now').mockReturnValue(0);
  const loader = await start();
  const hosts = [good];
  const [old, used] = [newPath(), newPath()];
  await load(loader, hosts, old);
  now.mockReturnValue(MINUTE / 2);
  await load(loader, hosts, used);
  // Now `old` was last used 60,001 ms ago and `used` 30,001 ms ago, so only the first is let go.
  now.mockReturnValue(MINUTE + 1);
  loader._purgeImages(false);
  expect(console.log).not.toHaveBeenCalledWith(expect.stringContaining('purging'));
  loader._purgeImages(true);
  expect(console.log).toHaveBeenCalledWith('AssetLoader: Tried purging 1 of 2 images, purged 1');

  hosts[0] = BROKEN;
  expect(loader.getImageNonBlocking(used)).toBeInstanceOf(HTMLImageElement);
  expect(loader.getImageNonBlocking(old)).toBeNull();
  // The state still knows the address of the kept file and starts from there, so the broken host
  // does not matter.
  expect(await load(loader, hosts, old)).toBe('30x20');
});

describe('produced pictures', () => {
  const dataUrl = canvasOf(5, 4).toDataURL();

  it('are made once for each device', async () => {
    const produce = vi.fn((_url: string, done: (data: string) => void) => done(dataUrl));
    const path = `!twice?url=${newPath()}`;
    // The second loader finds the file that the first one saved and does not call the producer. It
    // still needs one registered, because the producer is looked up before the device is searched.
    for (const loader of [await start(), await start()]) {
      loader.registerProducer({ name: 'twice', produce });
      expect(await load(loader, [], path)).toBe('5x4');
    }
    expect(produce).toHaveBeenCalledOnce();
  });

  // The second case has the right prefix and fails only when shown as an image. The third
  // announces a width of 9 for a picture 5 wide; its height, left out, becomes 0 and is not
  // checked.
  it.each<[what: string, produce: (done: (data: string | false, w?: number) => void) => void]>([
    ['has nothing', (done) => done(false)],
    ['makes no picture', (done) => done('data:image/png;base64,AAAA')],
    ['makes one of the wrong size', (done) => done(dataUrl, 9)],
    [
      'throws',
      () => {
        throw new Error('No canvas');
      },
    ],
  ])('answer their callers when the producer %s', async (_what, produce) => {
    const loader = await start();
    loader.registerProducer({ name: 'broken', produce: (_url, done) => produce(done) });
    const path = `!broken?url=${newPath()}`;
    expect(await load(loader, [], path)).toBe('none');
    expect(await load(loader, [], path)).toBe('none');
  });
});

it('shows pictures on a device that cannot keep them, and stops trying to', async () => {
  const loader = await start();
  const save = vi
    .spyOn(AssetCacheFileSystem.prototype, 'saveAsset')
    .mockImplementation((_path, _bytes, _onSuccess, onError) => onError('Full'));
  // Each failed save counts as one error, and at ten the cache is switched off, so the eleventh
  // load goes straight to the host. Errors from earlier tests count too, so the number of saves
  // has only an upper bound.
  for (let i = 0; i < 11; i++) expect(await load(loader, [good], newPath())).toBe('30x20');
  expect(save.mock.calls.length).toBeLessThan(11);
});
