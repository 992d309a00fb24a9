import type { Campaign, VastSource } from '../../../../contract/ads.ts';
import { AffiliateVastTrackType, RewardVideoEventType, VideoDisplayLocation } from '../../../../contract/codes/ads.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { AdFilmListener } from '../../videoplayer/AdFilm.ts';
import { openClip } from '../../videoplayer/clip/openClip.ts';
import { playAdFilm } from '../../videoplayer/playAdFilm.ts';
import { onVideoPlayed } from './lastVideos.ts';
import { PartnerFilms } from './PartnerFilms.ts';
import { PayoffOverlayController } from './PayoffOverlayController.ts';
import { SponsoredVideo } from './SponsoredVideo.ts';

const { READY, VIDEO_READY, VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, NO_VIDEOS_AVAILABLE, ERROR } =
  RewardVideoEventType;
const { VIDEO_STARTED: STARTED, VIDEO_COMPLETED: COMPLETED, VIDEO_CLICKED: CLICKED } = AffiliateVastTrackType;

/** Hears what becomes of films; `campaignId` comes with one that was seen to its end. */
type Report = (event: RewardVideoEventType, campaignId?: number) => void;

const isAllowed = (): boolean => ClientContext.get().getClientData()?.hasCookieConsent() ?? false;

/**
 * The films that the realm itself has: those of its campaigns, and what ad servers of partners send. Chooses one for
 * whoever wants to show it, and plays those that are rewarded.
 */
export class SponsoredVideoController {
  static #instance: SponsoredVideoController | undefined;

  readonly #videos: SponsoredVideo[];
  readonly #partners: PartnerFilms;
  #report: Report | undefined;
  /** The player may see no more of these today. */
  isCapped = false;
  /** An ad server has sent a film. */
  onVastReady: (() => void) | undefined;

  static start(campaigns: Campaign[], sources: VastSource[]): SponsoredVideoController {
    SponsoredVideoController.#instance = new SponsoredVideoController(campaigns, sources);
    return SponsoredVideoController.#instance;
  }

  static get(): SponsoredVideoController {
    if (!SponsoredVideoController.#instance)
      throw new Error('Tried to get SponsoredVideoController before it was initialized');
    return SponsoredVideoController.#instance;
  }

  private constructor(campaigns: Campaign[], sources: VastSource[]) {
    this.#videos = campaigns.map((campaign) => new SponsoredVideo(campaign));
    this.#partners = new PartnerFilms({
      isAllowed,
      isCapped: () => this.isCapped,
      onReady: () => this.onVastReady?.(),
    });
    this.#partners.setSources(sources);
    this.#fetchTags();
  }

  // The choice

  getAll(): readonly SponsoredVideo[] {
    return this.#videos;
  }

  /** A film of a campaign; those that go first come before all others. */
  getRandomSponsoredVideo(location: VideoDisplayLocation): SponsoredVideo | undefined {
    return this.#choose(this.#watchable(location));
  }

  /** One that the film player can show: clips have a player of their own. */
  getRandomFilm(location: VideoDisplayLocation): SponsoredVideo | undefined {
    return this.#choose(this.#watchable(location).filter((video) => !video.isYoutube()));
  }

  #choose(all: SponsoredVideo[]): SponsoredVideo | undefined {
    if (this.isCapped) return undefined;
    const first = all.filter((video) => video.isHighPriority());
    const choice = first.length > 0 ? first : all;
    return choice[Math.floor(Math.random() * choice.length)];
  }

  /** A film of a partner that is ready. */
  getAffiliateVastVideo(location: VideoDisplayLocation): SponsoredVideo | undefined {
    return this.#partners.take(location);
  }

  /** A film of a partner. Where none is ready, one partner is asked. */
  findAffiliateVastVideo(): Promise<SponsoredVideo | undefined> {
    return this.#partners.find();
  }

  hasAffiliateVast(location: VideoDisplayLocation): boolean {
    return this.#partners.has(location);
  }

  #watchable(location: VideoDisplayLocation): SponsoredVideo[] {
    return this.#videos.filter((video) => video.canWatch() && video.showOnLocation(location));
  }

  /** Campaigns whose film an ad server has; it hears of nobody who hasn't agreed. */
  #fetchTags(): void {
    if (!isAllowed()) return;
    for (const video of this.#videos) {
      if (video.needsVast()) void video.loadVast().then((result) => result === true && this.onVastReady?.());
    }
  }

  // Rewarded films

  /** From now on this one hears of films. */
  startFromAdKivoController(report: Report): void {
    this.#report = report;
    report(READY);
    this.checkVideoReadyState();
  }

  checkVideoReadyState(): void {
    if (!this.#report) return;
    this.#fetchTags();
    const { AD_KIVO } = VideoDisplayLocation;
    if (this.#partners.has(AD_KIVO) || this.#watchable(AD_KIVO).length > 0) {
      this.#report(VIDEO_READY);
      return;
    }
    this.#partners.prepareIfDue();
    this.#report(NO_VIDEOS_AVAILABLE);
  }

  playVideoFromAdKivoController(): void {
    this.#play(this.getRandomSponsoredVideo(VideoDisplayLocation.AD_KIVO));
  }

  playAffiliateVastVideo(video: SponsoredVideo): void {
    this.#play(video);
  }

  #play(video: SponsoredVideo | undefined): void {
    const report = this.#report;
    if (!report) return;
    if (!video) {
      report(VIDEO_CLOSED);
      return;
    }
    const id = video.getSponsoredVideoId() ?? 0;
    report(VIDEO_STARTED);
    this.show(video, {
      onVideoComplete: () => {
        if (video.isAffiliateVast()) this.checkVideoReadyState();
        report(VIDEO_COMPLETED, id);
      },
      onError: () => report(ERROR),
      onClose: () => {
        report(VIDEO_CLOSED);
        this.checkVideoReadyState();
      },
    });
  }

  // The film

  /**
   * Shows a film, and tells all who count its views. It fills the screen, and its sponsor's page comes before `onClose`; or it
   * plays in the place of a clip. Returns how to end it where nobody sees it any more.
   */
  show(video: SponsoredVideo, listener: AdFilmListener, $clip?: ElementSet): () => void {
    const counter = $clip ? 'PREROLL_VIDEO' : 'ADKIVO_INTERNAL_VIDEO';
    const { youtubeId = '', externalTrackStart } = video.campaign;
    video.report(STARTED, `${counter}_VIEW`);
    if (!$clip || !video.isAffiliateVast()) onVideoPlayed(video.getSponsoredVideoId() ?? 0);
    if (externalTrackStart) triggerExternalTrackingImgUrl(externalTrackStart);
    this.#partners.onPlayed(video);
    const counted: AdFilmListener = {
      onVideoComplete: () => {
        video.report(COMPLETED, `${counter}_VIEW_COMPLETE`);
        if (!$clip) this.#onSeen(video);
        listener.onVideoComplete?.();
      },
      onError() {
        video.setFailed();
        listener.onError?.();
      },
      onClose() {
        const finish = () => listener.onClose?.();
        if (!$clip && video.isPayoffEnabled()) PayoffOverlayController.openOverlay(video, finish);
        else finish();
      },
      onClicked: () => video.report(CLICKED, `${counter}_CLICKED_PLAYING`),
    };
    if (!video.isYoutube()) return playAdFilm(video, counted, $clip);
    video.incrementViews();
    openClip(youtubeId, counted);
    return () => undefined;
  }

  #onSeen(video: SponsoredVideo): void {
    const { externalTrackComplete } = video.campaign;
    if (video.isAffiliateVast()) this.#partners.onCompleted(video.getAffiliateVastSourceId());
    if (externalTrackComplete) triggerExternalTrackingImgUrl(externalTrackComplete);
  }
}
