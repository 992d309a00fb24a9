import type { Campaign } from '../../../../contract/ads.ts';
import {
  type AdTrackingType,
  AffiliateVastTrackType,
  type VideoDisplayLocation,
} from '../../../../contract/codes/ads.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import type { AdFilm } from '../../videoplayer/AdFilm.ts';
import { parseVast } from '../../videoplayer/parseVast.ts';
import type { VastParser, VastResult } from '../../videoplayer/tags/VastParser.ts';
import { affiliateVastTrack } from './affiliateVastTrack.ts';
import { getLastViews } from './lastVideos.ts';

/** A film that a partner has at the moment. It has no campaign. */
interface AffiliateFilm {
  vastUrl: string;
  displaymask: number;
  affiliateVastSourceId: number;
}

const CLIP_ID_LENGTH = 11;

/** A film that somebody pays for: a campaign of the realm's own, or what a partner has at the moment. */
export class SponsoredVideo implements AdFilm {
  readonly #record: Campaign & Partial<AffiliateFilm>;
  #vast: VastParser | undefined;
  #views = 0;
  #hasFailed = false;
  #hasAsked = false;

  constructor(record: Campaign | AffiliateFilm) {
    this.#record = record;
  }

  /** What the realm has sent, for the page after the film. */
  get campaign(): Readonly<Campaign> {
    return this.#record;
  }

  getSponsoredVideoId(): number | undefined {
    return this.isAffiliateVast() ? 0 : this.#record.campaignId;
  }

  getAffiliateVastSourceId(): number | undefined {
    return this.#record.affiliateVastSourceId;
  }

  getClickBlockerUrl(): string | undefined {
    return this.#record.clickBlockerUrl;
  }

  getVideoUrl(): string | undefined {
    const { phoneVidUrl, tabletVidUrl } = this.#record;
    return (LayoutTarget.w320.isActive() && phoneVidUrl) || tabletVidUrl;
  }

  getViews(): number {
    return this.#views;
  }

  isAffiliateVast(): boolean {
    return (this.#record.affiliateVastSourceId ?? 0) > 0;
  }

  isHighPriority(): boolean {
    return this.#record.p ?? false;
  }

  isYoutube(): boolean {
    return this.#record.youtubeId?.length === CLIP_ID_LENGTH;
  }

  /** A page follows the film. */
  isPayoffEnabled(): boolean {
    return this.#record.imageLarge !== undefined;
  }

  /** A plain file leaves nothing on the device, so nobody has to be asked. */
  noCookies(): boolean {
    return (this.getVideoUrl()?.indexOf('.mp4') ?? 0) > 0;
  }

  /** An ad server has the film, and was never asked for it. */
  needsVast(): boolean {
    return Boolean(this.#record.vastUrl) && !this.#hasAsked;
  }

  showOnLocation(location: VideoDisplayLocation): boolean {
    return (this.#record.displaymask & location) !== 0;
  }

  /** Whether it may be shown now. One of the realm's own comes again only after two others. */
  canWatch(): boolean {
    const { vastUrl, maxViewsSession, maxViews } = this.#record;
    if (vastUrl && !this.#vast) return false;
    const isFree = this.isHighPriority() || this.isAffiliateVast();
    if (!isFree && getLastViews().some((id) => id === this.getSponsoredVideoId())) return false;
    return !this.#hasFailed && this.#views < (maxViewsSession || maxViews || Infinity);
  }

  /** It did not play, and is not offered again. */
  setFailed(): void {
    this.#hasFailed = true;
  }

  incrementViews(): void {
    this.#views++;
  }

  /** Fetches the film from its ad server, which may have none. */
  async loadVast(): Promise<VastResult> {
    this.#hasAsked = true;
    const { result, parser } = await parseVast(this.#record.vastUrl ?? '');
    if (result === true) this.#vast = parser;
    return result;
  }

  /** Ad servers count each view: what they have sent serves once, and the next view takes another. */
  getVastAndReload(): VastParser | undefined {
    const vast = this.#vast;
    this.#vast = undefined;
    if (this.#record.vastUrl) void this.loadVast();
    return vast;
  }

  /** Tells the server what has happened: by the campaign, or for a partner. */
  report(event: AffiliateVastTrackType, ofCampaign: AdTrackingType): void {
    const source = this.getAffiliateVastSourceId();
    if (source && this.isAffiliateVast()) affiliateVastTrack(source, event);
    else AdTrackingUtil.doTrack(ofCampaign, this.getSponsoredVideoId());
  }

  /** Only partners hear of it. */
  reportError(): void {
    const source = this.getAffiliateVastSourceId();
    if (source && this.isAffiliateVast()) affiliateVastTrack(source, AffiliateVastTrackType.VIDEO_ERRORS);
  }
}
