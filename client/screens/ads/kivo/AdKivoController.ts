/*
 * Coordinates rewarded films from offer to payment. The bird or a button leads to a popup, its
 * watch button makes the projector look through the partners in order, and their events come back
 * through one handler that keeps the availability, the film seen and the listeners up to date. A
 * completed film is remembered, its closing opens the prize popup, and it is paid at most once,
 * with a claim that the server can still refuse. The ladder holds the present prize and the next,
 * and advances after an accepted claim. start() must run before get().
 */
import {
  AdAvailability,
  AffiliateTrackType,
  RewardVideoAffiliateType,
  RewardVideoEventType,
  VideoDisplayLocation,
} from '../../../../contract/codes/ads.ts';
import type { Answer } from '../../../../contract/messages.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { lastWords } from '../../../framework/pipe/lastWords.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { attempt } from '../../../framework/util/attempt.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { adListeners, type Ads } from '../slot.ts';
import { affiliateTrack } from './affiliateTrack.ts';
import { AdKivoOverlay } from './AdKivoOverlay.ts';
import { setDebugInfo } from './debugInfo.ts';
import { KivoFlights } from './KivoFlights.ts';
import { partnerName } from './networks/networks.ts';
import { Partners } from './Partners.ts';
import { addPrize, type Prize, PrizeLadder, takePrizeBack } from './PrizeLadder.ts';
import { Projector } from './Projector.ts';
import { showCookieConsentOverlay } from './showCookieConsentOverlay.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

type PartnerId = RewardVideoAffiliateType;

const { READY, NOT_READY, NONE_LEFT } = AdAvailability;
const { SPONSORED_VIDEO } = RewardVideoAffiliateType;
const { AD_KIVO } = VideoDisplayLocation;
const { VIDEO_READY, VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, ERROR } = RewardVideoEventType;

/** Seconds until the next film starts by itself. */
const COUNTDOWN = 5;

type Prizes = Answer<'adkivo.v4d.get'>['viewStats'];
type Order = Answer<'adkivo.get.affiliatePriority'>;

/** Seen to its end, and not yet paid. */
interface SeenFilm {
  /**
   * The prize as it stood at completion, so a later change of the ladder doesn't alter what is
   * paid.
   */
  prize: Prize;
  partner: PartnerId;
  campaignId: number;
}

/** Films that are rewarded: offered by Kivo or by a button, played by whoever has one, and paid when they were seen. */
export class AdKivoController implements Ads {
  static #instance: AdKivoController | undefined;

  /**
   * The order of these fields matters: #partners takes #sponsored, and the projector takes
   * #partners.
   */
  readonly #sponsored = SponsoredVideoController.get();
  readonly #partners = new Partners(this.#sponsored);
  readonly #ladder: PrizeLadder;
  readonly #birdOrder: PartnerId[];
  readonly #seeMoreOrder: PartnerId[];
  #availability: AdAvailability = NOT_READY;
  readonly #flights = new KivoFlights(
    () => this.#canOffer(),
    () => this.#tell(),
  );
  readonly projector = new Projector(this.#partners, {
    onAsk: (partner) => this.#onAsk(partner),
    onBegin: (isCampaign) => (isCampaign ? this.#closePopup() : this.#popup?.endWaiting()),
    onNone: () => this.#onNone(),
  });
  /**
   * Set at completion, emptied when paid or when another film is asked for.
   */
  #seen: SeenFilm | undefined;
  #popup: AdKivoOverlay | undefined;

  static start(prizes: Prizes, order: Order): AdKivoController {
    AdKivoController.#instance = new AdKivoController(prizes, order);
    return AdKivoController.#instance;
  }

  static get(): AdKivoController {
    if (!AdKivoController.#instance) throw new Error('Tried to get AdKivoController before it was initialized');
    return AdKivoController.#instance;
  }

  private constructor(prizes: Prizes, order: Order) {
    this.#ladder = new PrizeLadder(prizes);
    this.#birdOrder = order.adKivoAffiliatePriority ?? [];
    this.#seeMoreOrder = order.seeMoreAffiliatePriority ?? [];
    for (const partner of Object.values(RewardVideoAffiliateType)) {
      // For partner 3 this reads the field cap3; partners at their cap are marked before the
      // partners are started.
      if (prizes[`cap${partner}` as keyof Prizes]) this.#cap(partner);
    }
    this.#sponsored.onVastReady = () => this.#onAffiliateVastVideoReady();
    this.#partners.start(this.#birdOrder, this.#hear);
    // Reads #seen at the moment of leaving; if nothing is waiting, #pay returns without effect.
    lastWords.add(() => this.#pay(this.#seen));
  }

  // For others

  getOrder(): readonly PartnerId[] {
    return this.#birdOrder;
  }

  getStateOf(partner: PartnerId): AdAvailability {
    return this.#partners.stateOf(partner);
  }

  getCanEarnSapphires(): boolean {
    return this.#ladder.canEarnSapphires;
  }

  getCurrentPrize(): Prize {
    return this.#ladder.current;
  }

  isVideoActive(): boolean {
    return this.projector.isBusy();
  }

  isAdKivoActive(): boolean {
    // A popup counts as active too, so no bird flies and no second offer opens over it.
    return this.#flights.isFlying() || this.projector.isPlaying || this.#popup !== undefined;
  }

  /**
   * While a film runs the listeners hear NOT_READY, but #availability itself keeps its value; when
   * it ends, the partners are asked again first.
   */
  setVideoActive(isActive: boolean): void {
    this.projector.isPlaying = isActive;
    if (!isActive) this.#lookForFilms();
    this.#tell(isActive ? NOT_READY : this.#availability);
  }

  onConsentChange(): void {
    this.#partners.onConsentChange();
  }

  canPlayVideoOnDemand(): AdAvailability {
    return this.#canOffer() ? READY : NOT_READY;
  }

  playVideoOnDemand(): void {
    if (this.#availability === READY && !this.isAdKivoActive()) this.#offerVideo();
    else showAlert(Lumt.get(1934));
  }

  // Partners

  /** Every partner tells everything here. */
  readonly #hear = (partner: PartnerId, event: RewardVideoEventType, campaignId = 0): void => {
    // The partners take in the event first and say whether it counts; the projector hears of it
    // either way.
    const counts = this.#partners.take(partner, event);
    this.projector.hear(partner, event);
    if (!counts) return;
    const name = Object.entries(RewardVideoEventType).find(([, value]) => value === event)?.[0] ?? event;
    setDebugInfo(`${partnerName(partner)}: ${name}`);
    if (event === VIDEO_STARTED) this.#flights.stay();
    if (event === VIDEO_COMPLETED) {
      // Taken from the ladder now: with 5 in force and 8 announced for the next film, 5 is paid.
      this.#seen = { prize: this.#ladder.current, partner, campaignId };
      affiliateTrack(partner, AffiliateTrackType.VIDEOS_COMPLETED);
    }
    if (event === VIDEO_CLOSED) {
      // Leads either to the prize or to the tracking of an early leave, and skips the general
      // update below.
      this.#onVideoClosed(partner);
      return;
    }
    if (event === ERROR) this.#lookForFilms();
    this.#updateAvailability();
    if (event === VIDEO_READY && !this.isAdKivoActive()) this.#flights.startSoon();
  };

  /** An ad server has sent a film: the realm has one to show, if it had none before. */
  #onAffiliateVastVideoReady(): void {
    const state = this.#partners.stateOf(SPONSORED_VIDEO);
    // A film that is already there needs no second report, and a capped partner stays capped.
    if (state === READY || state === AdAvailability.CAPPED) return;
    this.#partners.startSponsored(this.#hear);
    this.#hear(SPONSORED_VIDEO, VIDEO_READY);
  }

  #cap(partner: PartnerId): void {
    setDebugInfo(`View cap reached for ${partnerName(partner)}`);
    this.#partners.cap(partner);
    this.#updateAvailability();
  }

  /**
   * Stricter than #updateAvailability, since a prize of 0 also means NOT_READY, but it tells
   * nobody; that is left to the callers.
   */
  #lookForFilms(): void {
    this.#partners.refresh();
    this.#availability = this.#partners.isReady() && this.#ladder.current.amount > 0 ? READY : NOT_READY;
  }

  #updateAvailability(): void {
    const before = this.#availability;
    this.#availability = this.#partners.isReady() ? READY : this.#partners.haveNoneLeft() ? NONE_LEFT : NOT_READY;
    // Staying NOT_READY is no news; any other result is told again, even if unchanged.
    if (this.#availability === NOT_READY && before === NOT_READY) return;
    this.#tell();
    if (this.#availability === READY) this.#popup?.notifyOfNewVideo();
    else this.#popup?.notifyOfNoMoreVideos();
  }

  #tell(availability = this.#availability): void {
    for (const listener of adListeners) attempt(() => listener.onAdKivoVideoAvailabilityChange(availability));
  }

  // The bird

  #canOffer(): boolean {
    const isFree = !this.isAdKivoActive() && this.#ladder.current.amount > 0;
    // The refresh may bring a report through #hear, so #availability is read afterwards; whether
    // the player is free was settled before.
    if (this.#availability !== READY) this.#partners.refresh();
    return isFree && this.#availability === READY;
  }

  claimAdKivo(): void {
    affiliateTrack(0, AffiliateTrackType.ADKIVO_CLICK);
    this.#offerVideo();
  }

  adKivoMissed(): void {
    this.#flights.land();
    this.#restUnlessBusy();
  }

  /** The bird comes again, also to somebody who has only looked at its offer. */
  #restUnlessBusy(): void {
    if (this.isAdKivoActive()) return;
    this.#tell();
    this.#flights.restUnlessWaiting();
  }

  // The offer

  #offerVideo(): void {
    // With no prize to give, no popup opens and the buttons are told so.
    if (this.#ladder.current.amount === 0) {
      this.#tell(NOT_READY);
      return;
    }
    this.#open((listener) =>
      AdKivoOverlay.createPreVideoPopup(this.getCanEarnSapphires(), {
        ...listener,
        onWatch: () => this.#watchOffered(),
      }),
    );
  }

  /** A popup takes the place of the one before. What that one tells later is about itself alone. */
  #open(create: (listener: { onClose: () => void }) => AdKivoOverlay): AdKivoOverlay {
    this.#closePopup();
    const popup = create({
      onClose: () => {
        // By then a newer popup may be in place, which the old one must not clear. While a newer
        // one is there, no rest for the bird begins either.
        if (this.#popup === popup) this.#popup = undefined;
        this.#restUnlessBusy();
      },
    });
    this.#popup = popup;
    popup.open();
    this.#tell();
    return popup;
  }

  #closePopup(): void {
    const popup = this.#popup;
    // Emptied before close(), so the closing popup no longer finds itself in #popup.
    this.#popup = undefined;
    popup?.close();
  }

  /** The question about cookies comes first. Whoever says yes is back where they have pressed. */
  #watchOffered(): void {
    if (ClientContext.get().getClientData()?.hasCookieConsent()) {
      this.#playVideo(this.#birdOrder);
      return;
    }
    this.#closePopup();
    showCookieConsentOverlay(
      () => {
        // Consent must be recorded by the time this runs, otherwise #watchOffered would ask again.
        this.#offerVideo();
        this.#watchOffered();
      },
      () => this.#updateAvailability(),
    );
  }

  // The film

  /** Whoever closes the window doesn't want it any more. */
  #playVideo(order: readonly PartnerId[]): void {
    const popup = this.#popup;
    // Asked of the popup that was open at the press, not of a later one; without a popup the
    // answer is false and the film isn't wanted.
    this.projector.play(order, () => popup?.isOpen() ?? false);
    // Asked after play(): a film that was at hand needs no waiting sign.
    if (this.projector.isLooking()) popup?.showWaiting();
  }

  #onAsk(partner: PartnerId): void {
    // A completion left from an earlier film must not count for this one.
    this.#seen = undefined;
    this.videoViewStarted(AD_KIVO, partner);
  }

  #onNone(): void {
    this.#popup?.endWaiting();
    this.#tell(NOT_READY);
    showAlert(Lumt.get(3276));
  }

  /** Tells the server, which answers with what the next film brings. */
  videoViewStarted(loc: VideoDisplayLocation, partner: PartnerId): void {
    pavrin.getGlobalPage().pipeRequest(
      'adkivo.v4d.view',
      { loc, apid: partner },
      (_handle, answer) => {
        // Kept as the next prize; the film now starting still pays the current one.
        this.#ladder.setNext(answer);
        if (answer.capd) this.#cap(partner);
      },
      () => this.#ladder.setNext(undefined),
    );
  }

  #onVideoClosed(partner: PartnerId): void {
    this.#flights.rest();
    if (this.#seen) {
      this.#showPrize(this.#seen);
    } else {
      affiliateTrack(partner, AffiliateTrackType.CLOSED_VIDEO_EARLY);
      this.#tell();
    }
  }

  // The prize

  #showPrize(film: SeenFilm): void {
    if (film.prize.amount === 0) return;
    // `popup` has its value only once #open returns, so onOpened and onClose must not be called
    // while it is still opening.
    const popup = this.#open(({ onClose }) =>
      AdKivoOverlay.createPostVideoPopup(film.prize, this.getCanEarnSapphires(), {
        onOpened: () => this.#pay(film, popup),
        onWatch: () => this.#playVideo(this.#seeMoreOrder),
        onClose: () => {
          this.#pay(film, popup);
          onClose();
        },
      }),
    );
    this.#lookForFilms();
    this.#updateAvailability();
  }

  /** Once: when the popup stands, or when that has gone before, or the player. */
  #pay(film: SeenFilm | undefined, popup?: AdKivoOverlay): void {
    // Opening, closing and leaving the page can each arrive here; comparing with #seen lets the
    // first one through and turns away the rest.
    if (!film || film !== this.#seen || film.prize.amount === 0) return;
    this.#seen = undefined;
    const $prize = popup?.getRewardElement$();
    // Credited ahead of the server's answer; without a prize element in the document no place is
    // given.
    addPrize(film.prize, $prize?.isInDom() ? placeInContent($prize) : undefined);
    this.#claim(film, popup);
  }

  #claim({ prize, partner, campaignId }: SeenFilm, popup?: AdKivoOverlay): void {
    const claim = { payout: prize.amount, t: prize.type, apid: partner, loc: AD_KIVO, svi: campaignId };
    pavrin.getGlobalPage().pipeRequest(
      'adkivo.v4d.claim',
      claim,
      (_handle, answer) => {
        // The ladder moves on first and then takes the prize in this answer, which therefore has
        // the last word.
        this.rewardClaimed();
        this.#ladder.setCurrent(answer);
        if (this.#availability === READY && !this.isVideoActive()) popup?.startVideoCountdown(COUNTDOWN);
      },
      (_handle, refusal) => {
        popup?.close(); // it says that this is the player's
        // Undoes #pay: with 10 before and 1 credited, 11 goes back to 10, and the ladder offers
        // the same prize once more.
        takePrizeBack(prize);
        this.#ladder.goBackTo(prize);
        this.#lookForFilms();
        this.#updateAvailability();
        if (refusal.cap) this.#cap(refusal.cap);
        tellRefusal(refusal);
      },
    );
  }

  /** A film was paid: the next one brings what the server has said when it began. */
  rewardClaimed(): void {
    this.#ladder.moveOn();
    this.#lookForFilms();
    this.#updateAvailability();
  }
}
