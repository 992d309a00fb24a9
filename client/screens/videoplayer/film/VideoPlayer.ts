/*
 * Shows one ad film and tells the ad server, our own server and the listener how it went. The
 * constructor does all the work: it picks the address, builds the element, attaches the media
 * listeners, shows the player and starts it. After that, events drive it: progress notes the
 * quarter reached, a tap opens the advertiser's page, and an end, an error or a departure finishes
 * it. Each of these endings has to get past `#remove`, which succeeds a single time, so the
 * listener hears of one ending only.
 */
import { CloseMode, DimmingMode, OpenMode } from '../../../../contract/codes/interface.ts';
import { DeviceBoot } from '../../../framework/device/DeviceBoot.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { registerVideoPlay } from '../../../framework/overlays/activeVideo.ts';
import { OverlayController, type OverlayHdl } from '../../../framework/overlays/OverlayController.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { Log } from '../../../framework/util/Log.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import { ads } from '../../ads/slot.ts';
import { properlyUnloadVideo } from '../../media/videoElement.ts';
import type { AdFilm, AdFilmListener } from '../AdFilm.ts';
import { mediaErrorToVideoError, VastError } from '../vastErrors.ts';
import type { VastParser } from '../tags/VastParser.ts';

/** Kivo's offer, which lies above all other dialogs, stays open below the film. */
const ABOVE_DIALOGS = '4';
/** In ms: nobody has to stay longer, and by then a film plays. */
const CLOSE_AFTER = 3000;
const PLAYS_BY = 5000;
/** Seconds until an ad before a clip can be skipped. */
const SKIP_AFTER = 5;

/** How much of the film has been seen, in percent; what ad servers call that, and our own server. */
const QUARTERS = [
  [75, 'thirdQuartile', 'GENERAL_VIDEO_VIEW_Q3'],
  [50, 'midpoint', 'GENERAL_VIDEO_VIEW_Q2'],
  [25, 'firstQuartile', 'GENERAL_VIDEO_VIEW_Q1'],
] as const;
type Quarter = (typeof QUARTERS)[number];

/** One showing of an ad film: over everything, or in a box, where it can be skipped. */
export class VideoPlayer {
  readonly #adFilm: AdFilm;
  readonly #listener: AdFilmListener;
  readonly #vast: VastParser | undefined;
  readonly #source: string;
  /** It comes before a clip, in the place of that. */
  readonly #isInBox: boolean;
  readonly #film = document.createElement('video');
  readonly #$player: ElementSet;
  readonly #$sign = $new('span', 'adSignature', Lumt.get(1517));
  readonly #$skip = $new('button', 'video-skip-btn');
  readonly #$timeLeft = $new('span', 'video-end-desc');
  readonly #timers: Timer[] = [];
  #overlay: OverlayHdl | undefined;
  /**
   * The entry found at the latest progress event past 25 percent; undefined before that, and then
   * no partial view is reported.
   */
  #seen: Quarter | undefined;
  /**
   * Set by the tap that resumes the film and not reset, so later taps do nothing.
   */
  #isDeaf = false;
  #wasClicked = false;
  #isOver = false;

  /** Plays it at once. Without a box it fills the screen. */
  constructor(film: AdFilm, listener: AdFilmListener, $box?: ElementSet) {
    this.#adFilm = film;
    this.#listener = listener;
    this.#vast = film.getVastAndReload();
    this.#isInBox = $box !== undefined;
    // `??` passes over only null and undefined: an empty address from the tag is kept, and ends in
    // the error below.
    const address = this.#vast?.getVideoUrl() ?? film.getVideoUrl() ?? '';
    this.#source = address.startsWith('/') ? pavrin.getHostUrlPrefix() + address : address;
    this.#$player = $new('div', $box ? 'playerWrapper' : 'fullscreenPlayerWrapper');
    if (!address) {
      // `onError` is thus called before the constructor returns, so the caller has no player in
      // hand yet.
      this.#fail(VastError.vErr_mediaFileNotFound);
      return;
    }
    this.#build();
    this.#listen();
    if ($box) this.#playInBox($box);
    else this.#fillScreen();
    this.#start();
  }

  /** Nobody sees it any more. */
  stop(): void {
    // Does nothing after the film has ended, so it may be called late or twice.
    this.#leave(this.#isInBox ? 'skip' : 'close');
  }

  #build(): void {
    this.#film.playsInline = true;
    this.#film.setAttribute('webkit-playsinline', '');
    this.#film.src = this.#source;
    // Keeps taps on the player from reaching click handlers of the elements around it.
    this.#$player.append([this.#film, ...this.#$sign]).on('click', (event) => event.stopPropagation());
  }

  // The two ways to show it

  #playInBox($box: ElementSet): void {
    this.#$player.append([...this.#$timeLeft, ...this.#$skip]).appendTo($box);
    this.#countToSkip(SKIP_AFTER);
  }

  #fillScreen(): void {
    const $close = $new('button', 'close playerContainer-closeBtn').attr('aria-label', Lumt.get(2315));
    // Goes through the overlay, whose `onClose` then calls `#leave`; the film is removed and
    // reported there.
    $close.on('click', () => this.#overlay?.closeOnlyThis());
    this.#$player.toggleClass('landscape', LayoutTarget.w320.isActive());
    const $screen = $new('div', 'fullscreenPlayer').append(this.#$player);
    this.#overlay = OverlayController.get().openOverlay($screen, DimmingMode.ALL_AND_TOPBAR, {
      openMode: OpenMode.NONE,
      closeMode: CloseMode.INSTANT,
      dimmerClickDisabled: true,
      onClose: () => this.#leave('close'),
    });
    $screen.css('z-index', ABOVE_DIALOGS);
    this.#after(CLOSE_AFTER, () => this.#$player.append($close));
  }

  // The film

  #start(): void {
    const play = () => this.#film.play().catch((error: unknown) => console.log('The film waits for a tap', error));
    this.#film.addEventListener('canplay', () => {
      // A second try where the first `play` was refused or came too early. The check for 0 keeps a
      // film that was paused midway from starting again by itself.
      if (this.#film.paused && this.#film.currentTime === 0) void play();
    });
    void play();
    // Counted as soon as playing has been requested, without waiting for the first picture.
    this.#adFilm.incrementViews();
    ads.current?.setVideoActive(true);
    for (const event of ['Impression', 'creativeView', 'start'] as const) this.#vast?.trackAndClear(event);
  }

  #listen(): void {
    const film = this.#film;
    // The first `playing` event cancels this. Otherwise the state is logged and shown after five
    // seconds, but the film stays open.
    const check = this.#after(PLAYS_BY, () => this.#noteSilence());
    film.addEventListener('playing', () => stopTimer(check), { once: true });
    film.addEventListener('play', () => {
      if (this.#isInBox) registerVideoPlay(() => film.pause());
    });
    film.addEventListener('click', () => this.#onTap());
    film.addEventListener('timeupdate', () => this.#onProgress());
    film.addEventListener('stalled', () => {
      // Example: a stall at second 7 while the network is loading is waited out; a stall at 0 ends
      // the film, as nothing has been seen yet.
      const isBuffering = film.currentTime > 0 && film.networkState === film.NETWORK_LOADING;
      if (!isBuffering) this.#fail(VastError.vErr_mediaFileTimeout);
    });
    film.addEventListener('error', () => this.#onError());
    film.addEventListener('ended', () => this.#onEnd());
  }

  #onTap(): void {
    const film = this.#film;
    if (this.#isDeaf) return;
    if (film.paused) {
      this.#isDeaf = true;
      void film.play();
      return;
    }
    if (BrowserSupport.get().isDeviceApp()) {
      DeviceBoot.addNextResumeListener(() => {
        // The film may have been removed while the app was in the background, so both conditions
        // are checked on return, not now.
        if (film.isConnected && film.paused) void film.play();
      });
    }
    this.#vast?.trackAndClear('ClickTracking');
    // `||` lets an empty blocker address fall through to the tag's. Without either, the tap has
    // been tracked but the film plays on.
    const address = this.#adFilm.getClickBlockerUrl() || this.#vast?.getClickThrough();
    if (!address) return;
    // A film resumed by the app's return can be tapped again; the address then opens anew, but the
    // listener hears of the first click only.
    if (!this.#wasClicked) this.#listener.onClicked?.();
    this.#wasClicked = true;
    LinkButtonUtil.openUrl(address);
    film.pause();
  }

  #onProgress(): void {
    const { currentTime, duration } = this.#film;
    if (this.#isInBox) this.#showTimes(currentTime, duration);
    // The list runs from high to low, so the first match is the highest quarter reached. In a film
    // of 40 seconds, second 31 passes 30 and gives 75 percent; second 12 passes only 10 and gives
    // 25. While the duration is still NaN no comparison holds and nothing is found.
    const quarter = QUARTERS.find(([percent]) => currentTime >= (percent / 100) * duration);
    if (!quarter) return;
    this.#seen = quarter;
    // Called on every progress event within a quarter, so the tag itself must see to it that each
    // event goes out once.
    this.#vast?.trackAndClear(quarter[1]);
  }

  #showTimes(currentTime: number, duration: number): void {
    this.#$timeLeft.text(Lumt.get(2252).replace('xx', String(Math.trunc(duration - currentTime))));
    // The class marks a finished countdown. Without this check each further progress event would
    // attach another click handler. Example: at 2.5 seconds the rest of 2.5 is shown as 2.
    if (!this.#$skip.hasClass('skip')) this.#countToSkip(Math.trunc(SKIP_AFTER - currentTime));
  }

  #countToSkip(left: number): void {
    if (left > 0) {
      this.#$skip.text(Lumt.get(2253).replace('xx', String(left))).attr('disabled', '');
    } else {
      this.#$skip.text(Lumt.get(2254)).attr('disabled', null).addClass('skip button button-quiet button-small');
      this.#$skip.on('click', () => this.#leave('skip'));
    }
  }

  /** What keeps it from playing is written where testers see it. */
  #noteSilence(): void {
    const { readyState, networkState, currentTime } = this.#film;
    const state = [readyState, networkState, currentTime].join(',');
    Log.error('VideoPlayer', this.#adFilm.getSponsoredVideoId(), `E:${state}, S:${this.#source}`);
    this.#$sign.append($new('small', 'grayText', ` - ${state}`));
  }

  // How it ends

  #onEnd(): void {
    if (!this.#remove()) return;
    this.#vast?.trackAndClear('complete');
    this.#listener.onVideoComplete?.();
    this.#listener.onClose?.();
  }

  /** Somebody has seen enough. */
  #leave(how: 'close' | 'skip'): void {
    // Comes first, so that whichever ending arrives second reports nothing.
    if (!this.#remove()) return;
    this.#vast?.trackAndClear(how);
    this.#reportPartialView();
    // After a skip the ads slot is not told here.
    if (how === 'close') ads.current?.setVideoActive(false);
    this.#listener.onClose?.();
  }

  #onError(): void {
    // `#fail` has its own guard, but the tag and the film are told before it is reached, so a late
    // error must stop here.
    if (this.#isOver) return;
    const { error } = this.#film;
    const code = mediaErrorToVideoError(error);
    this.#vast?.trackAndClear('Error', code);
    this.#adFilm.reportError();
    // A partner's film shows the number the ad server was given. Our own shows the browser's code
    // and message, such as "4,text", which says more about a broken file.
    this.#fail(this.#vast || !error ? code : [error.code, error.message].join(','));
  }

  #fail(code: string | number): void {
    if (!this.#remove()) return;
    this.#reportPartialView();
    ads.current?.setVideoActive(false);
    this.#listener.onError?.();
    if (this.#isInBox) return; // whoever wants to see the clip sees it now
    // An id of 0 or none gives way to the partner's source: source 12 with code 405 reads
    // "a12.405". The code may hold text from the browser, hence the filter for HTML.
    const id = this.#adFilm.getSponsoredVideoId() || `a${this.#adFilm.getAffiliateVastSourceId() ?? ''}`;
    showAlertUsingSimpleTextOverlay(`${Lumt.get(2621)} - ${id}.${filterHTML(String(code))}`, 2056);
  }

  #reportPartialView(): void {
    // Sends just the quarter last noted: whoever leaves after 11 of 20 seconds counts as Q2 alone.
    // Films of partners are left out.
    if (this.#seen && !this.#adFilm.isAffiliateVast())
      AdTrackingUtil.doTrack(this.#seen[2], this.#adFilm.getSponsoredVideoId());
  }

  /** False where it has ended before. */
  #remove(): boolean {
    if (this.#isOver) return false;
    // Must be set before the overlay is closed: its `onClose` calls `#leave`, which would
    // otherwise report a second ending.
    this.#isOver = true;
    // Otherwise the close button or the note about silence could still arrive in a player that has
    // been taken away.
    for (const timer of this.#timers) stopTimer(timer);
    properlyUnloadVideo(this.#film);
    this.#$player.remove();
    this.#overlay?.closeOnlyThis();
    return true;
  }

  /** They end with the film: "Back" changes the page and leaves it open. */
  #after(delay: number, action: () => void): Timer {
    const timer = startTimeout(action, delay, true);
    this.#timers.push(timer);
    return timer;
  }
}
