import { AdAvailability, RewardVideoAffiliateType, RewardVideoEventType } from '../../../../contract/codes/ads.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AdMobController } from './networks/AdMobController.ts';
import { NETWORKS } from './networks/networks.ts';
import type { SponsoredVideoController } from './SponsoredVideoController.ts';

const { SPONSORED_VIDEO } = RewardVideoAffiliateType;
const { READY, VIDEO_READY, VIDEO_STARTED, NO_VIDEOS_AVAILABLE, ERROR, VIDEO_COMPLETED, VIDEO_CLOSED } =
  RewardVideoEventType;

/** In ms: the first page has stood for a while, and networks come one after the other. */
const OWN_START = 5000;
const NEXT_START = 30_000;
/** A network that is to show a film and says nothing for so long, in ms, has failed. */
const LONGEST_SILENCE = 30_000;
/** When it has begun and says nothing for so long, the film is over. */
const LONGEST_FILM = 300_000;

export type Tell = (partner: RewardVideoAffiliateType, event: RewardVideoEventType, campaignId?: number) => void;

/** Player's consent to be told apart from others. Whoever is in Tesku Lite has given none. */
const hasConsented = (): boolean => !ClientContext.get().getClientData()?.getAccount().isTeskuLite();

/** Who has films to show: the realm itself, and in the phone app up to four networks. */
export class Partners {
  readonly #sponsored: SponsoredVideoController;
  #tell: Tell = () => undefined;
  /** The network that has something to tell, and what is taken for it when nothing comes. */
  #silence: { partner: RewardVideoAffiliateType; timer: Timer } | undefined;
  readonly #states = new Map<RewardVideoAffiliateType, AdAvailability>(
    [SPONSORED_VIDEO, ...NETWORKS.keys()].map((partner) => [partner, AdAvailability.NOT_INITED]),
  );

  constructor(sponsored: SponsoredVideoController) {
    this.#sponsored = sponsored;
  }

  /** Networks start one after the other, in the order of the list. */
  start(order: RewardVideoAffiliateType[], tell: Tell): void {
    this.#tell = tell;
    AdMobController.get().checkConsent();
    const page = pavrin.getGlobalPage();
    let delay = 0;
    for (const partner of order) {
      if (partner === SPONSORED_VIDEO) {
        startTimeout(() => this.startSponsored(tell), OWN_START, page);
        continue;
      }
      delay += NEXT_START;
      const network = NETWORKS.get(partner);
      if (!network || !BrowserSupport.get().isDeviceApp() || !network.isPresent()) continue;
      startTimeout(() => network.start((event) => tell(partner, event)), delay, page);
    }
  }

  startSponsored(tell: Tell): void {
    this.#sponsored.startFromAdKivoController((event, campaignId) => tell(SPONSORED_VIDEO, event, campaignId));
  }

  stateOf(partner: RewardVideoAffiliateType): AdAvailability {
    return this.#states.get(partner) ?? AdAvailability.NOT_INITED;
  }

  isReady(): boolean {
    return [...this.#states.values()].includes(AdAvailability.READY);
  }

  haveNoneLeft(): boolean {
    return [...this.#states.values()].every((state) => state === AdAvailability.NONE_LEFT);
  }

  /** The player may watch no more of this one today. */
  cap(partner: RewardVideoAffiliateType): void {
    this.#states.set(partner, AdAvailability.CAPPED);
    if (partner === SPONSORED_VIDEO) this.#sponsored.isCapped = true;
  }

  /** False where the event doesn't count any more. */
  take(partner: RewardVideoAffiliateType, event: RewardVideoEventType): boolean {
    const state = this.stateOf(partner);
    if (this.#silence?.partner === partner) {
      if (event === VIDEO_STARTED || event === VIDEO_COMPLETED) this.#expect(partner, VIDEO_CLOSED, LONGEST_FILM);
      if (event === VIDEO_CLOSED || event === ERROR) this.#stopExpecting();
    }
    if (state === AdAvailability.CAPPED) return event === VIDEO_COMPLETED || event === VIDEO_CLOSED;
    if (event === READY && state === AdAvailability.NOT_INITED) {
      this.#states.set(partner, AdAvailability.NOT_READY);
      NETWORKS.get(partner)?.setUserConsent?.(hasConsented());
    }
    if (event === VIDEO_READY) this.#states.set(partner, AdAvailability.READY);
    if (event === VIDEO_STARTED || event === ERROR) this.#states.set(partner, AdAvailability.NOT_READY);
    if (event === NO_VIDEOS_AVAILABLE) this.#states.set(partner, AdAvailability.NONE_LEFT);
    return true;
  }

  /** Has those look again that have no film. */
  refresh(): void {
    for (const [partner, network] of NETWORKS) {
      if (this.stateOf(partner) === AdAvailability.NOT_READY) network.refresh?.();
    }
    const own = this.stateOf(SPONSORED_VIDEO);
    if (own === AdAvailability.NOT_READY || own === AdAvailability.NONE_LEFT) this.#sponsored.checkVideoReadyState();
  }

  play(partner: RewardVideoAffiliateType): void {
    this.#states.set(partner, AdAvailability.NOT_READY);
    if (partner === SPONSORED_VIDEO) {
      this.#sponsored.playVideoFromAdKivoController();
      return;
    }
    this.#expect(partner, ERROR, LONGEST_SILENCE);
    NETWORKS.get(partner)?.play();
  }

  #expect(partner: RewardVideoAffiliateType, event: RewardVideoEventType, delay: number): void {
    this.#stopExpecting();
    const timer = startTimeout(() => this.#tell(partner, event), delay, pavrin.getGlobalPage());
    this.#silence = { partner, timer };
  }

  #stopExpecting(): void {
    stopTimer(this.#silence?.timer);
    this.#silence = undefined;
  }

  onConsentChange(): void {
    for (const [partner, network] of NETWORKS) {
      if (this.stateOf(partner) !== AdAvailability.NOT_INITED) network.setUserConsent?.(hasConsented());
    }
  }
}
