import { ThemeController } from '../environment/ThemeController.ts';
import { startInterval } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { build } from '../start/build.ts';
import { AssetCacheFileSystem, describeFailure } from './AssetCacheFileSystem.ts';
import { AssetLoadState, type OnImage } from './AssetLoadState.ts';
import { type ImageProducer, imageProducers } from './imageProducers.ts';
import { inspectAssetCache } from './inspectAssetCache.ts';

const PURGE_PERIOD = 120_000;
/** The pictures used last stay in memory, however long ago that was. */
const ALWAYS_KEPT = 250;
const IN_USE = 60_000;

const nothing = (): void => undefined;

/**
 * Loads the client's pictures, each address once, however many ask:
 *
 *     AssetLoader.get().loadImageFromHosts(RealmUtil.get().getAssetServers(), '/ai/x.png', (image) => ...);
 *
 * The first request of an address decides its hosts and the size that it must have.
 */
export class AssetLoader {
  static #instance: AssetLoader | undefined;

  /** By address, the one used last at the end. */
  readonly #states = new Map<string, AssetLoadState>();
  #cache: AssetCacheFileSystem | undefined;

  /** Never fails: without a cache on the device the client starts all the same. */
  static init(onSuccess: () => void): void {
    const loader = new AssetLoader();
    loader.init(() => {
      AssetLoader.#instance = loader;
      ThemeController.setThemeFromServer({ findPicture: (...wanted) => loader.getImageUrl(...wanted) });
      onSuccess();
    });
  }

  static get(): AssetLoader {
    if (!AssetLoader.#instance) throw new Error('AssetLoader.get was called before .init');
    return AssetLoader.#instance;
  }

  init(onSuccess: () => void): void {
    startInterval(() => this._purgeImages(false), PURGE_PERIOD, true);
    const cache = new AssetCacheFileSystem(
      () => {
        this.#cache = cache;
        if (build.isDebugTarget) Object.assign(globalThis, { assetCache: inspectAssetCache(cache) });
        onSuccess();
      },
      (failure) => {
        console.log('Unable to init cache filesystem:', describeFailure(failure));
        onSuccess();
      },
    );
  }

  /** `later` gets a picture that was not there at first, and was a minute later. */
  loadImage(relativeUrl: string, callback?: OnImage, later?: OnImage, checkW?: number, checkH?: number): void {
    this.loadImageFromHosts(undefined, relativeUrl, callback, later, checkW, checkH);
  }

  loadImageFromHosts(
    hostList: readonly string[] | undefined,
    relativeUrl: string,
    callback: OnImage = nothing,
    later?: OnImage,
    checkW?: number,
    checkH?: number,
  ): void {
    if (!/^[/!]/.test(relativeUrl)) throw new Error(`relativeUrl must start with '/' or '!': ${relativeUrl}`);
    let state = this._getState(relativeUrl);
    if (!state) {
      state = new AssetLoadState(relativeUrl, hostList ?? [pavrin.getHostUrlPrefix()], this.#cache, checkW, checkH);
      this.#states.set(relativeUrl, state);
    }
    state.addResultListener(callback, later);
  }

  /** An address that has proved to work, or null; nothing is loaded. */
  getImageUrlIfCached(relativeUrl: string): string | null {
    return this._getState(relativeUrl)?.getImageDataIfCached()?.[0] ?? null;
  }

  getImageUrl(
    hostList: readonly string[] | undefined,
    relativeUrl: string,
    callback: (found: boolean, url: string) => void,
    checkW?: number,
    checkH?: number,
  ): void {
    const url = this.getImageUrlIfCached(relativeUrl);
    if (url) callback(true, url);
    else {
      const answer: OnImage = (image, tried) => callback(image !== false, tried);
      this.loadImageFromHosts(hostList, relativeUrl, answer, undefined, checkW, checkH);
    }
  }

  /** For painters, who ask on every frame: the picture, null while it loads, false when nobody has it. */
  getImageNonBlocking(
    relativeUrl: string,
    hostList?: readonly string[],
    checkW?: number,
    checkH?: number,
  ): HTMLImageElement | null | false {
    const state = this._getState(relativeUrl);
    if (state?.hasFailed()) return false;
    const image = state?.getImageIfCached() ?? null;
    if (!image) this.loadImageFromHosts(hostList, relativeUrl, undefined, undefined, checkW, checkH);
    return image;
  }

  /** The pictures that this device keeps, where it can. */
  getFileSystem(): AssetCacheFileSystem | null {
    return this.#cache ?? null;
  }

  registerProducer(producer: ImageProducer): void {
    imageProducers.set(producer.name, producer);
  }

  getProducer(name: string): ImageProducer | undefined {
    return imageProducers.get(name);
  }

  /** Whoever looks a picture up uses it: it becomes the last to be let go. */
  _getState(relativeUrl: string): AssetLoadState | undefined {
    const state = this.#states.get(relativeUrl);
    if (!state) return undefined;
    state.touch();
    this.#states.delete(relativeUrl);
    this.#states.set(relativeUrl, state);
    return state;
  }

  /** Lets go of pictures that nobody has used for a while; with `all` also of those used last. */
  _purgeImages(all: boolean): void {
    if (!all && this.#states.size < ALWAYS_KEPT) return;
    const since = Date.now() - IN_USE;
    const candidates = this.#latestFirst().filter(
      ({ lastAccessTs }, position) => (all || position > ALWAYS_KEPT) && lastAccessTs < since,
    );
    const purged = candidates.filter((state) => state._purgeImage());
    console.log(
      `AssetLoader: Tried purging ${candidates.length} of ${this.#states.size} images, purged ${purged.length}`,
    );
  }

  /** Lists every picture for developers, the one used last first. */
  _debugLRU(): void {
    for (const [position, state] of this.#latestFirst().entries()) console.log(`[${position}]: ${String(state)}`);
  }

  #latestFirst(): AssetLoadState[] {
    return [...this.#states.values()].reverse();
  }
}
