import { http, type HttpFailure } from '../../../framework/http.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { attempt } from '../../../framework/util/attempt.ts';
import { stampAddresses } from '../../../framework/util/trackingPixel.ts';
import { overHttps, readVast, type VastContent, type VastFilm } from './readVast.ts';
import { VastError } from '../vastErrors.ts';
import { type VastEvent, VastTracking } from './VastTracking.ts';

/** A film is there; the document was empty; or what was wrong. */
export type VastResult = boolean | VastError;

const PATIENCE = 20_000;
/** So many documents may lead from one to the next. */
const MOST_DOCUMENTS = 5;

const FIRST_FAILURES = {
  timeout: VastError.vErr_initialVastTimeout,
  missing: VastError.vErr_initialVast404,
  other: VastError.vErr_initialVastNetwork,
};
const LATER_FAILURES = {
  timeout: VastError.vErr_wrapperTimeout,
  missing: VastError.vErr_wrapperGeneralError,
  other: VastError.vErr_wrapperGeneralError,
};

/** One that begins with "/" is the game host's own. */
const wholeAddress = (address: string): string =>
  stampAddresses(address.startsWith('/') ? pavrin.getHostUrlPrefix() + address : overHttps(address), Date.now());

/**
 * Fetches the film that an ad server has for somebody, through whatever other servers stand before it. What these want
 * called when the film plays is called once, so each time that it plays takes a parser of its own.
 */
export class VastParser {
  readonly #address: string;
  readonly #tracking = new VastTracking();
  #onComplete: ((result: VastResult, parser: VastParser) => void) | undefined;
  #film: VastFilm | undefined;

  constructor(address: string) {
    this.#address = address;
  }

  parse(onComplete: (result: VastResult, parser: VastParser) => void): void {
    if (this.#onComplete) throw new Error('Parse has already been run');
    this.#onComplete = onComplete;
    this.#fetch(this.#address, 1);
  }

  getVideoUrl(): string | undefined {
    return this.#film?.address;
  }

  getWidth(): number | undefined {
    return this.#film?.width;
  }

  getHeight(): number | undefined {
    return this.#film?.height;
  }

  getClickThrough(): string | undefined {
    return this.#film?.clickThrough;
  }

  /** Tells the ad servers what has happened, the first time that it does. */
  trackAndClear(event: VastEvent, errorCode?: number): void {
    this.#tracking.trackAndClear(event, errorCode);
  }

  #fetch(address: string, number: number): void {
    const onError = ({ status, statusWord }: HttpFailure) => {
      const codes = number === 1 ? FIRST_FAILURES : LATER_FAILURES;
      this.#fail(codes[statusWord === 'timeout' ? 'timeout' : status === 404 ? 'missing' : 'other']);
    };
    const options = { timeout: PATIENCE, withCredentials: true };
    http(wholeAddress(address), options, ({ text }) => this.#read(text, number), onError);
  }

  #read(text: string, number: number): void {
    let content: VastContent;
    try {
      content = readVast(text, this.#tracking);
    } catch (error) {
      console.warn('A tag could not be read', error);
      this.#end(VastError.vErr_clientException);
      return;
    }
    if (typeof content === 'number') this.#fail(content);
    else if (!content) this.#end(false);
    else if ('next' in content) {
      if (number < MOST_DOCUMENTS) this.#fetch(content.next, number + 1);
      else this.#end(VastError.vErr_wrapperLimit);
    } else {
      this.#film = content;
      this.#end(true);
    }
  }

  #fail(code: VastError): void {
    this.trackAndClear('Error', code);
    this.#end(code);
  }

  #end(result: VastResult): void {
    attempt(() => this.#onComplete?.(result, this));
  }
}
