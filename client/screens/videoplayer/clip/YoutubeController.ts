import { VideoViewLocation, YoutubePlaybackStatus } from '../../../../contract/codes/walls.ts';
import type { OutsidePlayer, OutsidePlayerClass } from '../../../../contract/videoplayer.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { registerVideoPlay } from '../../../framework/overlays/activeVideo.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { adBeforeClip } from '../../ads/slot.ts';
import type { ClipPlace } from '../ClipPlace.ts';
import type { ClipRequest } from '../slot.ts';
import { ClipSight } from './ClipSight.ts';
import { ClipViews } from './ClipViews.ts';
import { loadOutsidePlayer } from './outsidePlayer.ts';
import { TapBlocker } from './TapBlocker.ts';
import { YoutubeManager } from './YoutubeManager.ts';

type Wanted = Omit<ClipRequest, 'element' | 'width' | 'height'> & {
  /** Handed to the outside player as they are. */
  playerVars?: Record<string, number>;
};

/** Elsewhere no ad comes before a clip. */
const AD_PLACES: VideoViewLocation[] = [
  VideoViewLocation.CHAT_MESSAGE,
  VideoViewLocation.WALL_POST_GLOBAL,
  VideoViewLocation.WALL_POST_FRIEND,
  VideoViewLocation.WALL_POST_OVERLAY,
];

const usualPlayerVars = (): Record<string, number> => ({
  html5: 0,
  rel: 0,
  fs: 1,
  modestbranding: 1,
  ...(BrowserSupport.get().isDeviceApp() && { showinfo: 0 }),
});

/**
 * Plays a clip from outside in the place of its still. The player is heavy, and tells others that somebody watches: it
 * comes with the first press, and goes when another clip plays.
 */
export class YoutubeController {
  readonly #clip: Wanted;
  readonly #place: ClipPlace;
  readonly #views: ClipViews | undefined;
  readonly #blocker = new TapBlocker();
  #onCompleted: (() => void)[] = [];
  #state: 'UNLOADED' | 'ADVERT' | 'LOADING' | 'LOADED' | 'UNLOADING' = 'UNLOADED';
  #player: OutsidePlayer | undefined;
  #endAdvert: (() => void) | undefined;
  readonly #sight = new ClipSight(() => this.stop());
  #wasPressed = false;
  /** Whatever else plays or opens has this clip pause. */
  #isActiveVideo = false;

  constructor(clip: Wanted, place: ClipPlace) {
    this.#clip = clip;
    this.#place = place;
    if (clip.location !== VideoViewLocation.DO_NOT_TRACK) this.#views = new ClipViews(clip, place.$element);
  }

  /** Only the first press may bring an ad: a clip that has made way for another just goes on. */
  press(): void {
    if (this.#wasPressed) this.loadYoutube();
    else this.playPrerollIfAvailable();
    this.#wasPressed = true;
  }

  /** Runs when the clip ends the next time, once. */
  addSingleOnVideoCompletedListener(listener: () => void): void {
    this.#onCompleted.push(listener);
  }

  /** An ad may come first; the clip follows in any case. */
  playPrerollIfAvailable(): void {
    YoutubeManager.get().unloadPreviousYoutube();
    const { location, withoutAdvert } = this.#clip;
    const mayBring = !withoutAdvert && location !== undefined && AD_PLACES.includes(location);
    if (!mayBring || this.#state !== 'UNLOADED') {
      this.loadYoutube();
      return;
    }
    this.#state = 'ADVERT';
    this.#sight.watch(this.#place.$element);
    this.#endAdvert = adBeforeClip.current?.(this.#place.$element, () => this.#onAdvertEnd());
    if (!this.#endAdvert) this.#onAdvertEnd();
  }

  /** Nothing follows where the clip was left meanwhile. */
  #onAdvertEnd(): void {
    if (this.#state !== 'ADVERT') return;
    this.#state = 'UNLOADED';
    this.loadYoutube();
  }

  /** Brings the player, unless it is there or on its way. */
  loadYoutube(): void {
    if (this.#state !== 'UNLOADED') return;
    this.#state = 'LOADING';
    this.#place.showWaiting(true);
    this.#sight.watch(this.#place.$element);
    loadOutsidePlayer()
      .then((Player) => {
        if (this.#state === 'LOADING') this.#createPlayer(Player);
      })
      .catch((error: unknown) => {
        console.warn(error);
        if (this.#state !== 'LOADING') return;
        this.#backToStill();
        showAlertUsingSimpleTextOverlay(3136, 1215);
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
        this.#clip.onUnload?.();
      }, 0);
    }, 0);
  }

  /** Nobody sees the clip any more: the player goes, or doesn't come. */
  stop(): void {
    const isAdvert = this.#state === 'ADVERT';
    if (!isAdvert && this.#state !== 'LOADING') {
      this.unloadYoutube();
      return;
    }
    this.#removePlayer();
    this.#backToStill();
    if (isAdvert) this.#endAdvert?.();
  }

  #createPlayer(Player: OutsidePlayerClass): void {
    const { width, height, id, $box, $element } = this.#place;
    if (!$box.isInDom()) {
      this.#backToStill(); // its page has gone meanwhile
      return;
    }
    this.#player = new Player(id, {
      width: String(width),
      height: String(height),
      videoId: this.#clip.youtubeId,
      playerVars: this.#clip.playerVars ?? usualPlayerVars(),
      events: {
        onReady: ({ target }) => this.#onReady(target),
        onStateChange: ({ target, data }) => this.#onStateChange(target, data),
      },
    });
    this.#blocker.cover($element);
    this.#clip.onStart?.();
  }

  #onReady(player: OutsidePlayer): void {
    if (this.#state !== 'LOADING') return;
    this.#state = 'LOADED';
    this.#place.showWaiting(false);
    YoutubeManager.get().notifyYoutubeLoaded(this);
    this.#clip.onLoad?.();
    const { loadsAtOnce, playsAtOnce } = this.#clip;
    if (playsAtOnce || !loadsAtOnce) player.playVideo(); // whoever has pressed wants to see it
  }

  #onStateChange(player: OutsidePlayer, status: YoutubePlaybackStatus): void {
    if (status === YoutubePlaybackStatus.PLAYING) {
      this.#blocker.clearBar();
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
    this.#blocker.remove();
    this.#views?.stop();
    this.#sight.end();
  }

  #backToStill(): void {
    this.#state = 'UNLOADED';
    this.#place.showWaiting(false);
  }
}
