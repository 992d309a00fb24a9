import { DimmingMode } from '../../../contract/codes/interface.ts';
import { type VideoViewLocation, YoutubePlaybackStatus } from '../../../contract/codes/walls.ts';
import type { OutsidePlayer, OutsidePlayerClass } from '../../../contract/videoplayer.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { registerVideoPlay } from '../../framework/overlays/activeVideo.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { ClipPlace } from './ClipPlace.ts';
import { ClipViews } from './ClipViews.ts';
import { loadOutsidePlayer } from './outsidePlayer.ts';
import type { YoutubeConfig } from './YoutubeConfig.ts';
import { YoutubeManager } from './YoutubeManager.ts';

export interface YoutubeClip {
  youtubeId: string;
  /** Its number on the server, where it has one. */
  videoId?: number | undefined;
  location?: VideoViewLocation | undefined;
}

/** With `forceAutoPlay` the player comes after so many ms. */
const AUTO_PLAY_DELAY = 500;
/** Pixels around the player in an overlay of its own. */
const OVERLAY_EDGE = { phone: { width: 20, height: 15 }, other: { width: 22, height: 22 } };

/**
 * A clip from outside. At first it is only a still: the player, which is heavy and tells others that somebody watches,
 * comes with the first press, and goes when another clip plays.
 */
export class YoutubeController {
  readonly #clip: YoutubeClip;
  readonly #config: YoutubeConfig;
  readonly #place: ClipPlace;
  readonly #$mediaField: ElementSet | undefined;
  readonly #views: ClipViews | undefined;
  readonly #onLoad: (() => void)[] = [];
  readonly #onUnload: (() => void)[] = [];
  #onCompleted: (() => void)[] = [];
  #state: 'UNLOADED' | 'LOADING' | 'LOADED' | 'UNLOADING' = 'UNLOADED';
  #player: OutsidePlayer | undefined;
  #overlay: CenteredOverlay | undefined;
  #autoPlay: Timer | undefined;
  #wasPressed = false;
  /** Whatever else plays or opens has this clip pause. */
  #isActiveVideo = false;

  /** Shows the clip at once: in the media field, or in an overlay of its own. */
  constructor(clip: YoutubeClip, config: YoutubeConfig, $mediaField?: ElementSet) {
    this.#clip = clip;
    this.#config = config;
    this.#place = new ClipPlace(clip.youtubeId, config, () => this.#press());
    this.#$mediaField = config.usesMediaField ? $mediaField : ($mediaField ?? $new('div', 'clip-overlay'));
    if (!config.disableViewTracking) this.#views = this.#newViews();
    if (!config.usesMediaField) {
      this.#openDefaultOverlay();
      return;
    }
    this.#$mediaField?.append(this.#place.$element);
    if (config.forceAutoPlay) this.#autoPlay = startTimeout(() => this.#press(), AUTO_PLAY_DELAY);
  }

  getYoutubeThumb$(): ElementSet {
    return this.#place.$element;
  }

  /** Runs each time that the player is ready. */
  addOnLoadListener(listener: () => void): void {
    this.#onLoad.push(listener);
  }

  /** Runs each time that the player has gone. */
  addOnUnloadListener(listener: () => void): void {
    this.#onUnload.push(listener);
  }

  /** Runs when the clip ends the next time, once. */
  addSingleOnVideoCompletedListener(listener: () => void): void {
    this.#onCompleted.push(listener);
  }

  /** An ad may come first; the clip follows in any case. */
  playPrerollIfAvailable(): void {
    YoutubeManager.get().unloadPreviousYoutube();
    this.loadYoutube();
  }

  /** Brings the player, unless it is there or on its way. */
  loadYoutube(): void {
    if (this.#state !== 'UNLOADED') return;
    this.#state = 'LOADING';
    this.#place.showWaiting(true);
    loadOutsidePlayer()
      .then((Player) => {
        if (this.#state === 'LOADING') this.#createPlayer(Player);
      })
      .catch((error: unknown) => {
        console.warn(error);
        if (this.#state !== 'LOADING') return;
        this.#backToStill();
        showAlertUsingSimpleTextOverlay(Lumt.get(3136), Lumt.get(1215));
      });
  }

  /** Takes the player away once it is there; one that is still loading stays. */
  unloadYoutube(): void {
    if (this.#state !== 'LOADED') return;
    this.#state = 'UNLOADING';
    startTimeout(() => {
      this.#removePlayer();
      startTimeout(() => {
        this.#state = 'UNLOADED';
        for (const listener of this.#onUnload) listener();
      }, 0);
    }, 0);
  }

  /** Nobody sees the clip any more: the player goes, or doesn't come. */
  stop(): void {
    stopTimer(this.#autoPlay);
    if (this.#state !== 'LOADING') {
      this.unloadYoutube();
      return;
    }
    this.#removePlayer();
    this.#backToStill();
  }

  /** Closes the clip's own overlay, and what lies above it. */
  closeDefaultOverlay(): void {
    this.#overlay?.closeAllAboveIncludingThis();
  }

  /** Only the first press may bring an ad: a clip that has made way for another just goes on. */
  #press(): void {
    if (this.#wasPressed) this.loadYoutube();
    else this.playPrerollIfAvailable();
    this.#wasPressed = true;
  }

  #newViews(): ClipViews {
    const { youtubeId, videoId = 0, location } = this.#clip;
    const trackRecommended = this.#config.trackRecommededVideo;
    return new ClipViews({ youtubeId, videoId, location, trackRecommended }, this.#$mediaField);
  }

  // The player

  #createPlayer(Player: OutsidePlayerClass): void {
    if (!this.#place.$box.isInDom()) {
      this.#backToStill(); // its page has gone meanwhile
      return;
    }
    const { width, height, id } = this.#place;
    this.#player = new Player(id, {
      width: String(width),
      height: String(height),
      videoId: this.#clip.youtubeId,
      playerVars: this.#config.youtubePlayerVars,
      events: {
        onReady: ({ target }) => this.#onReady(target),
        onStateChange: ({ target, data }) => this.#onStateChange(target, data),
      },
    });
    this.#config.onPlayStarted?.();
    const isTablet = LayoutTarget.w768.isActive();
    const isPhoneApp = LayoutTarget.w320.isActive() && BrowserSupport.get().isIos();
    if (isTablet || isPhoneApp) this.#place.blockCorner(isTablet && !this.#config.usesMediaField);
  }

  #onReady(player: OutsidePlayer): void {
    if (this.#state !== 'LOADING') return;
    this.#state = 'LOADED';
    this.#place.showWaiting(false);
    YoutubeManager.get().notifyYoutubeLoaded(this);
    for (const listener of this.#onLoad) listener();
    if (!this.#config.disableAutoPlay) player.playVideo();
  }

  #onStateChange(player: OutsidePlayer, status: YoutubePlaybackStatus): void {
    if (status === YoutubePlaybackStatus.PLAYING) {
      if (LayoutTarget.w768.isActive()) this.#place.clearBar();
      this.#stopOthers(player);
    }
    this.#views?.follow(player, status);
    if (status !== YoutubePlaybackStatus.ENDED) return;
    for (const listener of this.#onCompleted.splice(0)) listener();
    if (!BrowserSupport.get().isChrome()) this.unloadYoutube(); // there it would break what fills the screen
  }

  /** One film plays at a time, also beside those that players have sent. */
  #stopOthers(player: OutsidePlayer): void {
    if (this.#isActiveVideo) return;
    registerVideoPlay(() => {
      this.#isActiveVideo = false;
      if (this.#state === 'LOADED') player.pauseVideo();
    });
    this.#isActiveVideo = true;
  }

  #removePlayer(): void {
    this.#player?.destroy();
    this.#player = undefined;
    this.#place.freeCorner();
    this.#views?.stop();
  }

  #backToStill(): void {
    this.#state = 'UNLOADED';
    this.#place.showWaiting(false);
  }

  // An overlay of its own

  #openDefaultOverlay(): void {
    const { onDefaultOverlayClose, autoOpenVideo } = this.#config;
    const edge = OVERLAY_EDGE[LayoutTarget.w320.isActive() ? 'phone' : 'other'];
    const $close = $new('button', 'close').attr('aria-label', Lumt.get(2315));
    const $content = this.#$mediaField?.css({
      width: this.#place.width + edge.width,
      height: this.#place.height + edge.height,
    });
    $content?.append([...$close, ...this.#place.$element]);
    this.#overlay = new CenteredOverlay($content, DimmingMode.ALL, {
      dimmerClickDisabled: true,
      onClose: onDefaultOverlayClose,
      onOpenTransitionCompleted: () => {
        if (!autoOpenVideo) return;
        this.loadYoutube();
        if (BrowserSupport.get().isDeviceApp()) fillScreen($content?.get());
      },
    });
    $close.on('click', () => this.closeDefaultOverlay());
    this.#overlay.open();
  }
}

type FillsScreen = Partial<Record<'requestFullscreen' | 'webkitRequestFullscreen', () => Promise<void> | undefined>>;

/** Web views have it under either name, and may refuse. */
function fillScreen(element: FillsScreen = {}): void {
  const request = element.requestFullscreen ?? element.webkitRequestFullscreen;
  request?.call(element)?.catch((error: unknown) => console.log(error));
}
