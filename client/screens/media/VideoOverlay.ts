import { DimmingMode } from '../../../contract/codes/interface.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { createVideoElementNoThumb, properlyUnloadVideo, startVideo } from './videoElement.ts';

const WIDTH = 320;
/** The overlay has opened by then. */
const START_DELAY = 200;

/** On phones a video fills the screen; one that is wider than high lies on its side. */
export class VideoOverlay {
  /** The film that was pressed last, until it is there. */
  static #awaited: VideoOverlay | undefined;
  readonly #page = pavrin.getPage();
  readonly #$container = $new('div', 'video-overlay open singlecontext');
  readonly #player: HTMLVideoElement;
  #hdl: OverlayHdl | undefined;

  /**
   * Opens as soon as the video is there, and not at all where it can't be had, or when the player has gone on to another
   * film or page meanwhile.
   */
  constructor(key: string, isLandscape: boolean) {
    VideoOverlay.#awaited = this;
    const wrapper = $new('div', 'video-wrapper');
    this.#player = createVideoElementNoThumb(key, wrapper, WIDTH);
    this.#$container.toggleClass('landscape', isLandscape).append(wrapper).append(this.#closeButton());
    this.#player.addEventListener('loadedmetadata', () => this.#open(), { once: true });
  }

  #closeButton(): ElementSet {
    return $new('button', 'fixedSizeOverlayCloseBtn close-disc')
      .attr('aria-label', Lumt.get(2315))
      .on('click', () => this.#hdl?.closeOnlyThis());
  }

  #open(): void {
    if (VideoOverlay.#awaited !== this || this.#page !== pavrin.getPage()) {
      properlyUnloadVideo(this.#player);
      return;
    }
    VideoOverlay.#awaited = undefined;
    this.#hdl = OverlayController.get().openOverlay(this.#$container, DimmingMode.ALL_AND_TOPBAR, {
      closesOnBack: true,
      onClose: () => properlyUnloadVideo(this.#player),
    });
    startTimeout(() => startVideo(this.#player), START_DELAY);
  }
}
