import type { VastParser } from './tags/VastParser.ts';

/** A film that the player shows, and what it must know of who has ordered it. */
export interface AdFilm {
  /** What the ad servers have said about it, for this one time. */
  getVastAndReload(): VastParser | undefined;
  /** The film itself, where no ad server has it. */
  getVideoUrl(): string | undefined;
  getClickBlockerUrl(): string | undefined;
  getSponsoredVideoId(): number | undefined;
  getAffiliateVastSourceId(): number | undefined;
  isAffiliateVast(): boolean;
  incrementViews(): void;
  /** It doesn't play. */
  reportError(): void;
}

/** What becomes of it. A film that was seen to its end is also closed; one that fails isn't. */
export interface AdFilmListener {
  onVideoComplete?(): void;
  onError?(): void;
  onClose?(): void;
  /** The advertiser's page was opened, the first time. */
  onClicked?(): void;
}
