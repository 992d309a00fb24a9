/*
 * Links the AdMob service of the device bridge to the film events that the rest of the client
 * understands. `start` has to come first: it keeps the callback, listens on the document and, once
 * the service is up, creates one ad of each kind and loads the first. Loading falls back from the
 * first kind to the second, and `play` shows one that is loaded. Outcomes reach the callback in
 * two ways, from promises and from document events.
 */
import { RewardVideoEventType } from '../../../../../contract/codes/ads.ts';
import type { AdMobAd } from '../../../../framework/device/bridge.ts';
import { BrowserSupport } from '../../../../framework/environment/BrowserSupport.ts';
import { settings } from '../../../../framework/start/settings.ts';
import { setDebugInfo } from '../debugInfo.ts';
import type { TellOfFilms, VideoPartner } from '../VideoPartner.ts';

const { READY, VIDEO_READY, VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, NO_VIDEOS_AVAILABLE, ERROR } =
  RewardVideoEventType;

/** Kinds of ads, as its events call them. The second stands in where there is none of the first. */
const KINDS = ['rewarded', 'rewardedi'] as const;
type Kind = (typeof KINDS)[number];

/** Events of both kinds, such as "admob.rewarded.show". */
const EVENTS: Record<string, RewardVideoEventType> = {
  load: VIDEO_READY,
  loadfail: NO_VIDEOS_AVAILABLE,
  show: VIDEO_STARTED,
  showfail: ERROR,
  reward: VIDEO_COMPLETED,
  dismiss: VIDEO_CLOSED,
};
const FAILURES = ['loadfail', 'showfail'];

/** The network has nothing to show. */
const NO_FILL = 3;

/**
 * An object with a `code` yields that code, and anything else yields itself: both { code: 3 } and
 * a bare 3 give 3.
 */
const codeOf = (error: unknown): unknown => (error as { code?: unknown } | undefined)?.code ?? error;

/** Films of AdMob. */
export class AdMobController implements VideoPartner {
  static #instance: AdMobController | undefined;

  /**
   * Empty until the service has started, hence the optional calls below: before that `refresh`
   * does nothing and `play` tells ERROR.
   */
  readonly #ads: Partial<Record<Kind, AdMobAd>> = {};
  #tell: TellOfFilms = () => undefined;

  static get(): AdMobController {
    AdMobController.#instance ??= new AdMobController();
    return AdMobController.#instance;
  }

  isPresent(): boolean {
    return this.#service !== undefined;
  }

  /**
   * Meant to be called once, since each call on a phone with the service adds another set of
   * document listeners.
   */
  start(tell: TellOfFilms): void {
    const service = this.#service;
    if (!service) {
      setDebugInfo('AdMob not available on this platform');
      return;
    }
    setDebugInfo('setting up admob');
    this.#tell = tell;
    // Comes before the service starts, so that events sent during its start are heard.
    this.#listen();
    service.start().then(
      () => {
        // Whatever isn't Android gets the units for iOS.
        const units = settings.adMobUnits[BrowserSupport.get().isAndroid() ? 'android' : 'ios'];
        for (const kind of KINDS) this.#ads[kind] = service.createAd(kind, units[kind]);
        tell(READY);
        this.refresh();
      },
      (error: unknown) => setDebugInfo(`AdMob did not start: ${String(error)}`),
    );
  }

  play(): void {
    // Follows the order of `KINDS`, so a loaded "rewarded" wins over a loaded "rewardedi".
    const kind = KINDS.find((one) => this.#ads[one]?.isLoaded());
    if (kind) this.#show(kind);
    else this.#tell(ERROR);
  }

  refresh(): void {
    this.#ads.rewarded?.load().then(
      () => this.#tell(VIDEO_READY),
      (error: unknown) => {
        setDebugInfo(`AdMob has no rewarded ad: ${String(codeOf(error))}`);
        this.prepareRewardedInterstitialAd();
      },
    );
  }

  prepareRewardedInterstitialAd(): void {
    this.#ads.rewardedi?.load().then(
      () => this.#tell(VIDEO_READY),
      (error: unknown) => {
        setDebugInfo(`AdMob has no rewarded interstitial: ${String(codeOf(error))}`);
        // Only an empty stock is told from here; a failure with another code just leaves a note.
        if (codeOf(error) === NO_FILL) this.#tell(NO_VIDEOS_AVAILABLE);
      },
    );
  }

  /** For those who look after films. */
  playRewardedInterstitialAd(): void {
    if (this.#ads.rewardedi?.isLoaded()) this.#show('rewardedi');
    else setDebugInfo('AdMob rewarded interstitial not ready to play....');
  }

  /** iOS asks its user whether apps may follow them. */
  checkConsent(): void {
    if (!BrowserSupport.get().isIos()) return;
    this.#service?.requestTrackingAuthorization?.().then(
      (status) => console.log('Tracking authorization:', status),
      (error: unknown) => console.log('Tracking authorization:', error),
    );
  }

  get #service() {
    // Looked up at each use and not kept, so a bridge that appears after this object was made is
    // still found.
    return window.deviceBridge?.adNetworks?.adMob;
  }

  #show(kind: Kind): void {
    this.#ads[kind]?.show().catch((error: unknown) => {
      setDebugInfo(`AdMob does not show its ${kind} ad: ${String(codeOf(error))}`);
      // A "rewarded" ad that is refused leaves only a note here; ERROR for it comes from its
      // `showfail` event.
      if (kind === 'rewardedi') this.#tell(NO_VIDEOS_AVAILABLE);
    });
  }

  #listen(): void {
    document.addEventListener('admob.ready', () => this.#tell(READY));
    for (const kind of KINDS) {
      for (const [name, event] of Object.entries(EVENTS)) {
        // For example, "admob.rewardedi.dismiss" tells VIDEO_CLOSED and then loads the next ad of
        // that kind.
        document.addEventListener(`admob.${kind}.${name}`, () => {
          if (FAILURES.includes(name)) setDebugInfo(`admob.${kind}.${name}`);
          this.#tell(event);
          // Only a closed ad needs a successor. After "rewarded" that goes through `refresh`,
          // which can fall back to the second kind; after "rewardedi" the first kind isn't tried
          // again here.
          if (event !== VIDEO_CLOSED) return;
          if (kind === 'rewarded') this.refresh();
          else this.prepareRewardedInterstitialAd();
        });
      }
    }
  }
}
