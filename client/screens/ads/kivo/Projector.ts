import {
  AdAvailability,
  AffiliateTrackType,
  RewardVideoAffiliateType,
  RewardVideoEventType,
  VideoDisplayLocation,
} from '../../../../contract/codes/ads.ts';
import { affiliateTrack } from './affiliateTrack.ts';
import { setDebugInfo } from './debugInfo.ts';
import { onVideoPlayed } from './lastVideos.ts';
import type { Partners } from './Partners.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

type PartnerId = RewardVideoAffiliateType;

const { SPONSORED_VIDEO } = RewardVideoAffiliateType;
const { AD_KIVO } = VideoDisplayLocation;
const { VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, ERROR } = RewardVideoEventType;
/** A network that tells one of these has shown its film. */
const SHOWING: RewardVideoEventType[] = [VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED];

/** A film whose end nobody has reported holds the next one up for so long, in ms. */
const LONGEST_FILM = 60_000;

/** Somebody waits for a film. */
interface Press {
  /** Who may still have one. */
  readonly order: readonly PartnerId[];
  /** False once they have turned to something else. */
  readonly isWanted: () => boolean;
  /** A network that is to show its film, and hasn't begun. */
  readonly asked?: PartnerId;
}

/** What becomes of a press. */
interface Audience {
  /** This one is to show a film. With a network that may still come to nothing. */
  onAsk(partner: PartnerId): void;
  /** It begins: one of the realm's own campaigns, or somebody else's. */
  onBegin(isCampaign: boolean): void;
  onNone(): void;
}

/** Finds a film for whoever has pressed for one, and has it shown. One plays at a time. */
export class Projector {
  readonly #sponsored = SponsoredVideoController.get();
  readonly #partners: Partners;
  readonly #audience: Audience;
  #press: Press | undefined;
  #lastAsked = -Infinity;
  isPlaying = false;

  constructor(partners: Partners, audience: Audience) {
    this.#partners = partners;
    this.#audience = audience;
  }

  /** Also for a while after a film that was to play and never told its end. */
  isBusy(): boolean {
    return this.isPlaying || performance.now() - this.#lastAsked < LONGEST_FILM;
  }

  /** Whether somebody waits for a film. */
  isLooking(): boolean {
    return this.#press?.isWanted() ?? false;
  }

  /** Plays what a partner's ad server has, or the film of the first in the order that has one. Two presses play one. */
  play(order: readonly PartnerId[], isWanted: () => boolean): void {
    if (this.isBusy() || this.isLooking()) {
      setDebugInfo("Another film plays, or hasn't told its end");
      return;
    }
    const press = { order, isWanted };
    this.#press = press;
    if (this.#sponsored.getRandomSponsoredVideo(AD_KIVO)?.isHighPriority()) {
      this.#ask(press);
      return;
    }
    void this.#sponsored.findAffiliateVastVideo().then((video) => {
      if (this.#press !== press) return;
      if (!video || !isWanted()) {
        this.#ask(press);
        return;
      }
      this.#press = undefined;
      this.#begin(SPONSORED_VIDEO);
      this.#audience.onBegin(false);
      this.#sponsored.playAffiliateVastVideo(video);
    });
  }

  /** For the staff's tool, which names one partner. */
  playFilmOf(partner: PartnerId): void {
    this.#ask({ order: [partner], isWanted: () => true });
  }

  /** What partners tell of their films. */
  hear(partner: PartnerId, event: RewardVideoEventType): void {
    const press = this.#press?.asked === partner ? this.#press : undefined;
    if (event === VIDEO_STARTED) this.isPlaying = true;
    if (event === VIDEO_CLOSED || event === ERROR) this.#end();
    if (press && event === ERROR) this.#ask(press);
    if (!press || !SHOWING.includes(event)) return;
    this.#press = undefined;
    this.#audience.onBegin(false);
  }

  /** Nobody gets a film over what they have turned to. */
  #ask({ order, isWanted }: Press): void {
    this.#press = undefined;
    if (!isWanted()) return;
    const place = order.findIndex((one) => this.#hasFilm(one));
    const partner = order[place];
    if (partner === undefined) {
      this.#sponsored.checkVideoReadyState();
      this.#audience.onNone();
      return;
    }
    this.#begin(partner);
    if (partner === SPONSORED_VIDEO) {
      this.#audience.onBegin(true);
    } else {
      onVideoPlayed(-1);
      this.#press = { order: order.slice(place + 1), isWanted, asked: partner };
    }
    affiliateTrack(partner, AffiliateTrackType.VIDEOS_STARTED);
    this.#partners.play(partner);
  }

  #hasFilm(partner: PartnerId): boolean {
    if (this.#partners.stateOf(partner) !== AdAvailability.READY) return false;
    return partner !== SPONSORED_VIDEO || this.#sponsored.getRandomSponsoredVideo(AD_KIVO) !== undefined;
  }

  #begin(partner: PartnerId): void {
    this.isPlaying = true;
    this.#lastAsked = performance.now();
    this.#audience.onAsk(partner);
  }

  #end(): void {
    this.isPlaying = false;
    this.#lastAsked = -Infinity;
  }
}
