import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout } from '../pages/timers.ts';
import { type AssetCacheFileSystem, type CacheFailure, describeFailure } from './AssetCacheFileSystem.ts';
import { AssetLoadStateMode as Mode } from './AssetLoadStateMode.ts';
import { countAssetEvent } from './assetStatistics.ts';
import { downloadBytes } from './downloadBytes.ts';
import { type ImageProducer, imageProducers, producedPath, producerName } from './imageProducers.ts';

/** The picture and where it came from, or false and the address tried last. */
export type OnImage = (image: HTMLImageElement | false, url: string) => void;

interface Caller {
  callback: OnImage;
  /** For a picture that comes after the caller has been told that there is none. */
  later: OnImage | undefined;
  answered: boolean;
}

const RETRY_AFTER = 60_000;
/** No picture is so small; servers answer like this when they have none. */
const SMALLEST_FILE = 70;
const PNG_DATA = 'data:image/png;base64,';

const HITS: Partial<Record<Mode, string>> = {
  [Mode.LOADING_IMG_CACHED]: 'hit_url_cached',
  [Mode.LOADING_IMG_LOCAL]: 'hit_local',
  [Mode.LOADING_XHR]: 'hit_xhr',
  [Mode.LOADING_IMG_SAVED]: 'hit_saved',
  [Mode.LOADING_IMG_REMOTE]: 'hit_remote',
  [Mode.LOADING_PRODUCE]: 'hit_produce',
};

/** A device that fails this often keeps no more pictures in this run. */
const MOST_CACHE_ERRORS = 10;
const deviceCache = { works: true, errors: 0 };

/**
 * One picture on its way through everything that may have it: this device, the hosts in their order, a producer.
 * Whoever asks joins the one load, and each is answered once. When no source has it, all are tried once more a minute later.
 */
export class AssetLoadState {
  readonly #requestedUrl: string;
  /** Path below a host or on the device. */
  #path: string;
  readonly #hosts: readonly string[];
  readonly #cache: AssetCacheFileSystem | undefined;
  /** Size that the picture must have; 0 lets any pass. */
  #required: { width: number; height: number };
  #announced = { width: 0, height: 0 };

  #mode: Mode = Mode.INIT;
  #sources: readonly string[] = [];
  #nextSource = 0;
  #producer: ImageProducer | undefined;
  #callers: Caller[] = [];
  /** The mode whose sources ran out first; set while there is a second attempt. */
  #retried: Mode | undefined;

  #image: HTMLImageElement | undefined;
  /** The last one tried; empty before. */
  #url = '';
  #width = 0;
  #height = 0;
  #touched = 1;
  lastAccessTs = Date.now();

  constructor(relativeUrl: string, hosts: readonly string[], cache?: AssetCacheFileSystem, checkW = 0, checkH = 0) {
    this.#requestedUrl = relativeUrl;
    this.#path = relativeUrl;
    this.#hosts = hosts;
    this.#cache = cache;
    this.#required = { width: checkW, height: checkH };
  }

  addResultListener(callback: OnImage, later?: OnImage): void {
    const caller = { callback, later, answered: false };
    switch (this.#mode) {
      case Mode.SUCCESS:
        tell(caller, this.#image ?? false, this.#url);
        break;
      case Mode.FAIL:
        tell(caller, false, this.#url);
        break;
      case Mode.FAIL_RETRYING:
        this.#callers.push(caller);
        tell(caller, false, this.#url);
        break;
      case Mode.INIT:
        this.#callers.push(caller);
        countAssetEvent('inits');
        this.#begin();
        break;
      case Mode.URL_CACHED:
        this.#callers.push(caller);
        this.#startMode(Mode.LOADING_IMG_CACHED, [this.#url]);
        break;
      default:
        this.#callers.push(caller);
    }
  }

  getImageDataIfCached(): [url: string, width: number, height: number] | null {
    const known = this.#mode === Mode.SUCCESS || this.#mode === Mode.URL_CACHED;
    return known ? [this.#url, this.#width, this.#height] : null;
  }

  getImageIfCached(): HTMLImageElement | null {
    return (this.#mode === Mode.SUCCESS && this.#image) || null;
  }

  hasFailed(): boolean {
    return this.#mode === Mode.FAIL || this.#mode === Mode.FAIL_RETRYING;
  }

  touch(): void {
    this.lastAccessTs = Date.now();
    this.#touched++;
  }

  /** Lets the picture go, but not where it came from. */
  _purgeImage(): boolean {
    if (this.#mode !== Mode.SUCCESS) return false;
    countAssetEvent('purges');
    this.#mode = Mode.URL_CACHED;
    this.#image = undefined;
    return true;
  }

  toString(): string {
    const size = this.#image ? `    ${this.#image.width}x${this.#image.height}` : '';
    return `AssetLoadState(${this.#path})     ${this.#touched}${size}`;
  }

  // From one source to the next

  #begin(): void {
    const name = producerName(this.#requestedUrl);
    if (name) {
      this.#producer = imageProducers.get(name);
      if (!this.#producer) {
        this.#fail(this.#requestedUrl);
        return;
      }
      this.#path = producedPath(name, this.#requestedUrl);
    }
    this.#startLocally();
  }

  #startLocally(): void {
    this.#mode = Mode.LOADING_IMG_LOCAL;
    const start = (kept: string | false) => {
      const sources = kept ? [kept] : [];
      // The phone app brings the sheets of the first clothes along, beside its page.
      if (this.#path.startsWith('/ai/') && BrowserSupport.get().isDeviceApp()) sources.push(`.${this.#path}`);
      this.#startMode(Mode.LOADING_IMG_LOCAL, sources);
    };
    // Browsers take longer to open a file that is missing, and log an error for each.
    const cache = this.#usableCache();
    if (cache) cache.getFileUrlIfExists(this.#path, start);
    else start(false);
  }

  #atHosts(): string[] {
    return this.#hosts.map((host) => host + this.#path);
  }

  #usableCache(): AssetCacheFileSystem | undefined {
    return deviceCache.works ? this.#cache : undefined;
  }

  #startMode(mode: Mode, sources: readonly string[]): void {
    this.#mode = mode;
    this.#sources = sources;
    this.#nextSource = 0;
    this.#tryNextSource();
  }

  #tryNextSource(): void {
    const address = this.#sources[this.#nextSource++];
    if (address === undefined) this.#sourcesRanOut();
    else if (this.#mode === Mode.LOADING_XHR) this.#download(address);
    else this.#show(address);
  }

  #sourcesRanOut(): void {
    switch (this.#mode) {
      case Mode.LOADING_IMG_CACHED:
        this.#startLocally();
        break;
      case Mode.LOADING_IMG_LOCAL:
        if (this.#producer) this.#produce(this.#producer);
        else this.#startMode(this.#usableCache() ? Mode.LOADING_XHR : Mode.LOADING_IMG_REMOTE, this.#atHosts());
        break;
      case Mode.LOADING_IMG_SAVED:
        countAssetEvent('save_load_fail');
        this.#cacheFailed('_checkImage failed');
        break;
      case Mode.LOADING_PRODUCE:
        this.#fail(this.#url);
        break;
      default:
        this.#retryLater();
    }
  }

  // Pictures

  #show(address: string): void {
    this.#url = address;
    this.#image ??= this.#newImage();
    this.#image.src = address;
  }

  #newImage(): HTMLImageElement {
    const image = new Image();
    image.crossOrigin = 'anonymous'; // or no canvas that it is drawn on could be read
    image.onload = () => this.#checkImage(image);
    image.onerror = () => this.#tryNextSource();
    return image;
  }

  #checkImage(image: HTMLImageElement): void {
    const { width, height } = image;
    const fits = (size: { width: number; height: number }, check: string, statistic: string) => {
      if ((!size.width || size.width === width) && (!size.height || size.height === height)) return true;
      console.warn(
        `AssetLoadState(${this.#path}) Image size ${check} failed: ${size.width}!=${width} || ${size.height}!=${height}`,
      );
      if (this.#mode === Mode.LOADING_IMG_SAVED) countAssetEvent(statistic);
      return false;
    };
    if (!width || !height) {
      console.log(`AssetLoadState(${this.#path}) image size wrong ${width}x${height}`);
      this.#tryNextSource();
    } else if (fits(this.#announced, 'check', 'load_dim_fail') && fits(this.#required, 'check 2', 'load_dim_fail2')) {
      this.#succeed(image);
    } else {
      this.#tryNextSource();
    }
  }

  // Files on this device

  #download(address: string): void {
    this.#url = address;
    downloadBytes(address).then(
      ({ bytes, width, height }) => {
        this.#announced = { width, height };
        if (bytes.length > SMALLEST_FILE) {
          this.#keep(bytes);
          return;
        }
        console.log(`AssetLoadState(${this.#path}) arrayBuffer wrong: ${bytes.length} bytes`);
        this.#tryNextSource();
      },
      () => this.#tryNextSource(),
    );
  }

  /** Kept as it came, so that the next visit needs no network for it. */
  #keep(bytes: Uint8Array<ArrayBuffer>): void {
    this.#countHit();
    this.#cache?.saveAsset(
      this.#path,
      bytes,
      (fileUrl, length) => {
        if (length === bytes.length) {
          countAssetEvent('save_success');
          this.#startMode(Mode.LOADING_IMG_SAVED, [fileUrl]);
        } else {
          countAssetEvent('save_fail');
          this.#cacheFailed(`Saved file mismatch: ${length} != ${bytes.length}`);
        }
      },
      (failure) => {
        countAssetEvent('save_fail');
        this.#cacheFailed(failure);
      },
    );
  }

  /** A device that cannot keep a picture never keeps it from being shown. */
  #cacheFailed(failure: CacheFailure): void {
    deviceCache.errors++;
    console.log(`File system error [${deviceCache.errors}]`, failure);
    if (deviceCache.errors >= MOST_CACHE_ERRORS && this.#usableCache()) {
      deviceCache.works = false;
      console.log(`AssetLoader: ${deviceCache.errors} file system errors. Disabling it.`);
    }
    this.#cache?.deleteAsset(
      this.#path,
      () => console.log(`Success deleting failed cache file: ${this.#path}`),
      (error) => console.log('Error deleting failed cache file:', describeFailure(error)),
    );
    this.#startMode(Mode.LOADING_IMG_REMOTE, this.#atHosts());
  }

  // Produced pictures

  #produce(producer: ImageProducer): void {
    this.#mode = Mode.LOADING_PRODUCE;
    const { width, height } = this.#required;
    try {
      producer.produce(this.#requestedUrl, (dataUrl, w = 0, h = 0) => this.#produced(dataUrl, w, h), width, height);
    } catch (error) {
      console.log(`Error producing '${this.#path}'`, error);
      this.#fail(this.#url);
    }
  }

  #produced(dataUrl: string | false, width: number, height: number): void {
    this.#required = { width, height };
    if (!dataUrl || !dataUrl.startsWith(PNG_DATA)) {
      console.log(`Invalid data url from production of ${this.#requestedUrl} : ${String(dataUrl).slice(0, 80)}`);
      this.#fail(this.#url);
      return;
    }
    const cache = this.#usableCache();
    if (!cache) {
      this.#show(dataUrl);
      return;
    }
    cache.saveAssetBase64(
      this.#path,
      dataUrl.slice(PNG_DATA.length),
      (fileUrl) => this.#show(fileUrl),
      () => {
        console.log(`Unable to save ${dataUrl.length} produced dataUrl to '${this.#path}'`);
        this.#show(dataUrl);
      },
    );
  }

  // The end

  #succeed(image: HTMLImageElement): void {
    this.#countHit();
    this.#mode = Mode.SUCCESS;
    this.#width = image.width;
    this.#height = image.height;
    this.#release();
    for (const caller of this.#callers.splice(0)) tell(caller, image, this.#url);
  }

  #fail(url: string): void {
    this.#mode = Mode.FAIL;
    this.#release();
    this.#image = undefined;
    for (const caller of this.#callers.splice(0)) tell(caller, false, url);
  }

  #retryLater(): void {
    if (this.#retried) {
      console.log(`Giving up on: ${this.#url}`);
      countAssetEvent('fail_final');
      this.#fail(this.#url);
      return;
    }
    console.log(`Retrying in 60s: ${this.#url}`);
    countAssetEvent('fail');
    const mode = this.#mode;
    this.#retried = mode;
    this.#mode = Mode.FAIL_RETRYING;
    for (const caller of this.#callers.slice()) tell(caller, false, this.#url);
    startTimeout(() => this.#startMode(mode, this.#atHosts()), RETRY_AFTER, true);
  }

  #release(): void {
    if (this.#image) this.#image.onload = this.#image.onerror = null;
    this.#retried = undefined;
    this.#sources = [];
  }

  #countHit(): void {
    const name = HITS[this.#mode];
    if (name) countAssetEvent(name);
  }
}

/** Each caller gets one answer; after a bad one, a picture still goes to whoever wants it later. */
function tell(caller: Caller, image: HTMLImageElement | false, url: string): void {
  const answer = caller.answered ? image && caller.later : caller.callback;
  caller.answered = true;
  try {
    if (answer) answer(image, url);
  } catch (error) {
    console.error(error); // the others still get their picture
  }
}
