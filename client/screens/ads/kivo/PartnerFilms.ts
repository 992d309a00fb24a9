import type { VastSource } from '../../../../contract/ads.ts';
import { AffiliateVastTrackType, type VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import { stampAddresses } from '../../../framework/util/trackingPixel.ts';
import { VastError } from '../../videoplayer/vastErrors.ts';
import { affiliateVastTrack } from './affiliateVastTrack.ts';
import { SponsoredVideo } from './SponsoredVideo.ts';

/** A partner is left in peace for so long after it was asked; in ms. */
const REST = 20_000;
/** Long ago: the partner is asked again at once. */
const LONG_AGO = 6 * 60_000;

/** A film that waits, the time at which the partner was asked last, or nothing where it never was. */
type Place = SponsoredVideo | number | undefined;

interface Rules {
  /** Nothing is asked of partners, and so nothing left on the device, before the player has agreed. */
  isAllowed(): boolean;
  /** The player has seen enough for today. */
  isCapped(): boolean;
  onReady(): void;
}

/** Films of partners, whose ad servers may or may not have one. */
export class PartnerFilms {
  readonly #rules: Rules;
  #sources: VastSource[] = [];
  #places: Place[] = [];
  #preloaded: SponsoredVideo | undefined;
  #search: Promise<SponsoredVideo | undefined> | undefined;
  #lastRound = 0;

  constructor(rules: Rules) {
    this.#rules = rules;
  }

  setSources(sources: VastSource[]): void {
    this.#sources = sources;
    this.#places = sources.map(() => undefined);
    this.prepare();
  }

  /** Asks all partners whose turn it is, side by side. */
  prepare(): void {
    if (!this.#rules.isAllowed()) return;
    this.#lastRound = Date.now();
    const haveAllAnswered = this.#places.at(-1) !== undefined;
    for (const [i, source] of this.#sources.entries()) {
      if (haveAllAnswered && !isDue(this.#places[i])) continue;
      void this.#ask(source).then((film) => {
        this.#places[i] = film ?? Date.now();
        if (film) this.#rules.onReady();
      });
    }
  }

  prepareIfDue(): void {
    if (Date.now() - this.#lastRound > REST) this.prepare();
  }

  /** Whether there may be a film. Before the player was asked, every partner may have one. */
  has(location: VideoDisplayLocation): boolean {
    if (!this.#rules.isAllowed()) return this.#sources.some(({ displaymask }) => displaymask & location);
    if (this.#preloaded && !this.#preloaded.canWatch()) this.#preloaded = undefined;
    this.#preloaded ??= this.#waiting(location)?.film;
    return this.#preloaded !== undefined;
  }

  /** Takes a film that is ready. */
  take(location: VideoDisplayLocation): SponsoredVideo | undefined {
    if (this.#rules.isCapped()) return undefined;
    const found = this.#waiting(location);
    if (found) {
      this.#places[found.i] = Date.now() - LONG_AGO;
      this.prepare();
    } else {
      this.prepareIfDue();
    }
    return found?.film;
  }

  /**
   * Finds a film, and asks one partner where none is ready. Whoever has pressed may have gone when it comes: then it waits
   * for the next press.
   */
  find(): Promise<SponsoredVideo | undefined> {
    if (this.#rules.isCapped() || !this.#rules.isAllowed()) return Promise.resolve(undefined);
    this.#search ??= this.#find().then((film) => {
      this.#search = undefined;
      this.#preloaded = film;
      return film;
    });
    return this.#search;
  }

  async #find(): Promise<SponsoredVideo | undefined> {
    if (this.#preloaded?.canWatch()) return this.#preloaded;
    for (const [i, source] of this.#sources.entries()) {
      const place = this.#places[i];
      this.#places[i] = Date.now();
      if (place instanceof SponsoredVideo && place.canWatch()) return place;
      if (place !== undefined && !isDue(place)) continue;
      const film = await this.#ask(source);
      if (film) this.#rules.onReady();
      return film;
    }
    return undefined;
  }

  /** A film has begun. */
  onPlayed(film: SponsoredVideo): void {
    if (this.#preloaded === film) this.#preloaded = undefined;
  }

  /** A film was seen to its end: its partner may have the next one at once. */
  onCompleted(vastId: number | undefined): void {
    for (const [i, source] of this.#sources.entries()) if (source.vastId === vastId) this.#places[i] = 0;
  }

  #waiting(location: VideoDisplayLocation): { film: SponsoredVideo; i: number } | undefined {
    for (const [i, film] of this.#places.entries()) {
      if (film instanceof SponsoredVideo && film.canWatch() && film.showOnLocation(location)) return { film, i };
    }
    return undefined;
  }

  async #ask({ vastId, vastUrl, displaymask }: VastSource): Promise<SponsoredVideo | undefined> {
    const address = stampAddresses(vastUrl, Date.now());
    const film = new SponsoredVideo({ vastUrl: address, displaymask, affiliateVastSourceId: vastId });
    const result = await film.loadVast();
    const { VAST_TAG_SUCCESS, VAST_TAG_EMPTY, VAST_TAG_ERROR } = AffiliateVastTrackType;
    if (result === true) {
      affiliateVastTrack(vastId, VAST_TAG_SUCCESS);
      return film;
    }
    if (result === false) affiliateVastTrack(vastId, VAST_TAG_EMPTY);
    else affiliateVastTrack(vastId, VAST_TAG_ERROR, `error ${result satisfies VastError}`);
    return undefined;
  }
}

const isDue = (place: Place): boolean => typeof place === 'number' && Date.now() - place >= REST;
