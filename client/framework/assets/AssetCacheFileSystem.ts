import type { DeviceFiles } from '../device/bridge.ts';
import type { DirectoryEntry, FileError, RequestFileSystem } from './fileEntries.ts';
import { fileStep, findDirectory, findFile, write } from './fileSteps.ts';
import { startTimeout, stopTimer } from '../pages/timers.ts';
import { openImage } from './openImage.ts';

/** A text, or the browser's error with the failed step in `source`. */
export type CacheFailure = string | FileError;

type OnSaved = (fileUrl: string, fileLength: number) => void;
type OnFailure = (failure: CacheFailure) => void;

/** How long the device may take to find a file, to keep one, and to pass its test at the start, in ms. */
const LONGEST_SEARCH = 1000;
const LONGEST_SAVE = 5000;
const LONGEST_TEST = 3000;

const TEMPORARY = 0;
const TEST_DIRECTORY = '_test';
const TEST_FILE = `/${TEST_DIRECTORY}/file/system/test.png`;
/** One transparent pixel. */
const TEST_IMAGE = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAACklEQVR4nGMAAQAABQABDQottAAAAABJRU5ErkJggg==';

/** Failures of a search for a whole path after which it is made piece by piece: not found, aborted, exists, and an app's own. */
const MAKE_PIECEWISE = new Set([1, 3, 8, 12, 1000]);

const fromBase64 = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export const describeFailure = (failure: CacheFailure): unknown =>
  typeof failure === 'string' ? failure : (failure.source ?? failure.message ?? failure);

/**
 * Pictures that the device keeps between two visits, as files named after their addresses: in the phone app in its
 * cache directory, in browsers in their temporary file system. A self-test at the start tells whether it can be relied on.
 */
export class AssetCacheFileSystem {
  #root!: DirectoryEntry;
  #baseUrl = '';
  readonly #directories = new Map<string, DirectoryEntry>();
  /** While the device leaves a question open, no other one is asked: each would hold up a picture. */
  #isSilent = false;

  /** Exactly one of the two callbacks runs. */
  constructor(onSuccess: () => void, onError: OnFailure) {
    this.#inTime(() => this.#setUp(), LONGEST_TEST).then(onSuccess, (error: FileError) =>
      onError(error.source ? error : (error.message ?? '')),
    );
  }

  saveAsset(relativeUrl: string, bytes: Uint8Array<ArrayBuffer>, onSuccess: OnSaved, onError: OnFailure): void {
    this.#inTime(() => this.#save(relativeUrl, bytes), LONGEST_SAVE).then(
      ([fileUrl, length]) => onSuccess(fileUrl, length),
      onError,
    );
  }

  saveAssetBase64(relativeUrl: string, base64Text: string, onSuccess: OnSaved, onError: OnFailure): void {
    this.saveAsset(relativeUrl, fromBase64(base64Text), onSuccess, onError);
  }

  getFileUrlIfExists(relativeUrl: string, onAnswer: (url: string | false) => void): void {
    const search = () => findFile(this.#root, relativeUrl.slice(1), false, 'getFileUrlIfExists');
    this.#inTime(search, LONGEST_SEARCH).then(
      (file) => onAnswer(file.toURL()),
      () => onAnswer(false),
    );
  }

  deleteAsset(relativeUrl: string, onSuccess: () => void, onError: OnFailure): void {
    this.#delete(relativeUrl).then(onSuccess, onError);
  }

  getBaseUrl(): string {
    return this.#baseUrl;
  }

  /** For `inspectAssetCache`. */
  getRoot(): DirectoryEntry {
    return this.#root;
  }

  /** Fails when the device says nothing for too long. An answer that comes after all shows that it is back. */
  #inTime<Answer>(ask: () => Promise<Answer>, longest: number): Promise<Answer> {
    return new Promise((resolve, reject) => {
      const giveUp = () => reject(new Error('The device does not answer'));
      if (this.#isSilent) {
        giveUp();
        return;
      }
      const timer = startTimeout(
        () => {
          this.#isSilent = true;
          giveUp();
        },
        longest,
        true,
      );
      const hear = () => {
        stopTimer(timer);
        this.#isSilent = false;
      };
      ask().finally(hear).then(resolve, reject);
    });
  }

  // Set-up

  async #setUp(): Promise<void> {
    const root = await requestRoot();
    if (!root?.toURL()) throw new Error('Error getting cache filesystem: no root');
    this.#root = root;
    this.#baseUrl = root.toURL().replace(/\/$/, '');
    await this.#deleteTestDirectory().catch(() => undefined); // left by a start that was cut short
    await this.saveAndLoadTestImage();
    await this.#deleteTestDirectory();
    console.log(`AssetLoader: Cache filesystem URL=${root.toURL()}`);
  }

  /** Proves that a file can be written, found by its address and decoded. */
  async saveAndLoadTestImage(path = TEST_FILE): Promise<string> {
    const bytes = fromBase64(TEST_IMAGE);
    const [url, length] = await this.#save(path, bytes);
    if (length !== bytes.length) throw new Error(`test file system failed, size wrong: ${length}`);
    if (!url.endsWith(path)) {
      throw new Error(`test file system failed, path wrong: ${url} do not end with '${path}'`);
    }
    const { naturalWidth: width, naturalHeight: height } = await openImage(url).catch(() => {
      throw new Error('test img load error');
    });
    if (width !== 1 || height !== 1) throw new Error(`test img size wrong: ${width}x${height}`);
    return url;
  }

  async #deleteTestDirectory(): Promise<void> {
    const directory = await findDirectory(this.#root, TEST_DIRECTORY, false, 'deleteTestDir.getDir');
    await fileStep<void>(`deleteTestDir.removeRec(${directory.toURL()})`, (removed, failed) => {
      directory.removeRecursively(removed, failed);
    });
  }

  // Files

  async #save(relativeUrl: string, bytes: Uint8Array<ArrayBuffer>): Promise<[fileUrl: string, length: number]> {
    const at = relativeUrl.lastIndexOf('/');
    const name = relativeUrl.slice(at + 1);
    const directory = at > 0 ? await this.#makeDirectory(relativeUrl.slice(0, at)) : this.#root;
    const file = await findFile(directory, name, true, `saveAsset.getFile(${name})`);
    const writer = await fileStep<Parameters<typeof write>[0]>('saveAsset.createWriter', (made, failed) => {
      file.createWriter(made, failed);
    });
    return [file.toURL(), await write(writer, bytes)];
  }

  async #delete(relativeUrl: string): Promise<void> {
    const file = await findFile(this.#root, relativeUrl, false, `_removeAsset.getFile(${relativeUrl})`);
    await fileStep<void>(`_removeAsset(${relativeUrl})`, (removed, failed) => {
      file.remove(removed, failed);
    });
  }

  /** All files of a directory cost one search for it. */
  async #makeDirectory(path: string): Promise<DirectoryEntry> {
    const known = this.#directories.get(path);
    if (known) return known;
    try {
      const directory = await findDirectory(this.#root, path, true, `_parseFilePath.getDirectory(${path})`);
      this.#directories.set(path, directory);
      return directory;
    } catch (error) {
      if (!MAKE_PIECEWISE.has((error as FileError).code ?? 0)) throw error;
    }
    let directory = this.#root;
    const names = path.replace(/^\//, '').split('/');
    for (const [i, name] of names.entries()) {
      const label = `_createAllPathDirElements.getDir(${names.slice(i).join('/')})`;
      directory = await findDirectory(directory, name, true, label);
    }
    return directory;
  }
}

async function requestRoot(): Promise<DirectoryEntry | undefined> {
  const files: DeviceFiles | undefined = window.deviceBridge?.files;
  if (files) {
    return fileStep('reqFS', (found, failed) => {
      files.resolveFileUrl(
        files.cacheDirectory,
        ({ filesystem }) => (filesystem ? found(filesystem.root) : failed({ name: 'NoFileSystem' })),
        failed,
      );
    });
  }
  const { requestFileSystem, webkitRequestFileSystem } = window as unknown as Record<string, RequestFileSystem>;
  const request = requestFileSystem ?? webkitRequestFileSystem;
  if (!request) throw new Error('No cache filesystem available');
  return fileStep('reqFS', (found, failed) => {
    request.call(window, TEMPORARY, 0, ({ root }) => found(root), failed);
  });
}
