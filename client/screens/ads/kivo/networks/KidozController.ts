/*
 * Turns the status strings of the Kidoz plugin into film events and into notes about
 * interstitials. `start` gives the plugin one callback for both kinds; later calls such as `play`
 * and `refresh` send a bare command, and what comes of it arrives through that callback. Film
 * events go to whoever called `start`, notes to whoever last asked about an interstitial, with the
 * debug info as the first receiver. There is one shared instance, so these receivers and the
 * interstitial state are shared too.
 */
import { RewardVideoEventType } from '../../../../../contract/codes/ads.ts';
import { setDebugInfo } from '../debugInfo.ts';
import type { TellOfFilms, VideoPartner } from '../VideoPartner.ts';

const { READY, VIDEO_READY, VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, NO_VIDEOS_AVAILABLE, ERROR } =
  RewardVideoEventType;

const FILMS: Record<string, RewardVideoEventType> = {
  onKidozInited: READY,
  onKidozAdsReady: VIDEO_READY,
  onKidozAdsStart: VIDEO_STARTED,
  onKidozAdsFinish: VIDEO_COMPLETED,
  onKidozAdsClosed: VIDEO_CLOSED,
  onKidozAdsNoneLeft: NO_VIDEOS_AVAILABLE,
  onKidozAdsError: ERROR,
};

type Interstitial = 'unknown' | 'ready' | 'none';

/**
 * A status without a second entry leaves the known state as it is.
 */
const INTERSTITIALS: Record<string, [words: string, state?: Interstitial]> = {
  onKidozInterstitialReady: ['Interstitial Ready', 'ready'],
  onKidozInterstitialError: ['Interstitial Error', 'unknown'],
  onKidozInterstitialNoneLeft: ['No interstitials left', 'none'],
  onKidozInterstitialShown: ['Interstitial shown'],
  onKidozInterstitialClosed: ['Interstitial closed'],
};

/** Films of Kidoz. Its interstitials, which pay nothing, are only for those who look after films. */
export class KidozController implements VideoPartner {
  static #instance: KidozController | undefined;

  #tell: TellOfFilms = () => undefined;
  #tellOfInterstitial: (words: string) => void = setDebugInfo;
  #interstitial: Interstitial = 'unknown';

  static get(): KidozController {
    KidozController.#instance ??= new KidozController();
    return KidozController.#instance;
  }

  isPresent(): boolean {
    return this.#service !== undefined;
  }

  start(tell: TellOfFilms): void {
    this.#tell = tell;
    const onStatus = (status: unknown) => this.#onStatus(status);
    this.#service?.exec('setUp', onStatus, () => console.log('setUp failed.'));
  }

  play(): void {
    this.#service?.exec('showRewardedVideoAd');
  }

  /** The answer comes as a status. */
  refresh(): void {
    this.#service?.exec('isAdAvailable');
  }

  hasInterstitialAvailable(): boolean {
    return this.#interstitial === 'ready';
  }

  showInterstitialAd(tell = this.#tellOfInterstitial): void {
    // What was ready is used up by showing it. This also lifts a 'none', so that the next check
    // asks the plugin again.
    this.#interstitial = 'unknown';
    this.#tellOfInterstitial = tell;
    this.#service?.exec('showInterstitialAd');
  }

  checkInterstitialAvailability(tell = this.#tellOfInterstitial): void {
    // After 'none' the plugin is not asked again, and `tell` is not taken over either.
    if (this.#interstitial === 'none') return;
    this.#tellOfInterstitial = tell;
    this.#service?.exec('isInterstitialAvailable');
  }

  get #service() {
    // Looked up at each use: without the bridge or the plugin, commands do nothing.
    return window.deviceBridge?.adNetworks?.kidoz;
  }

  #onStatus(status: unknown): void {
    if (typeof status !== 'string') return;
    // `hasOwn` keeps a status such as 'toString' from finding a member that the table inherits.
    const film = Object.hasOwn(FILMS, status) && FILMS[status];
    if (film) this.#tell(film);
    const interstitial = Object.hasOwn(INTERSTITIALS, status) && INTERSTITIALS[status];
    if (!interstitial) return;
    // 'onKidozInterstitialShown' brings no state, so the default writes the current one back;
    // 'onKidozInterstitialNoneLeft' sets 'none'.
    const [words, state = this.#interstitial] = interstitial;
    this.#interstitial = state;
    this.#tellOfInterstitial(words);
  }
}
