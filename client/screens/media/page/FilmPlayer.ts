/*
 * Shows one film at a time out of a list and moves to its neighbours. Each move goes through
 * #load, which builds the next video element off screen and swaps it in once its size is known;
 * the first load also puts the player on the page or, on phones, into an overlay. A film starts a
 * moment after the swap. Loading takes time, so the listeners compare their own element with
 * #player and look at #isOver before they act.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { UserVideo } from '../../../../contract/media.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { registerVideoPlay } from '../../../framework/overlays/activeVideo.ts';
import { OverlayController, type OverlayHdl } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { createVideoElementNoThumb, properlyUnloadVideo, startVideo } from '../videoElement.ts';
import { Swipe } from './Swipe.ts';

const getPlayerTemplate$ = template('.film-player');

const WIDTH = { phone: 320, other: 580 };
/** The player has slid in by then, in ms. */
const START_DELAY = 200;

interface Listener {
  /** A film begins. */
  onPlay: (video: UserVideo) => void;
  /** A film can't be had: it was deleted meanwhile, or the line is broken. */
  onFailure: () => void;
}

/** Plays the films of a list one after the other: with arrows in browsers, by swipes on phones and tablets. */
export class FilmPlayer {
  readonly #films: readonly UserVideo[];
  readonly #listener: Listener;
  readonly #$element = getPlayerTemplate$();
  readonly #$screen = part(this.#$element, '.film-player-screen');
  readonly #$arrows = part(this.#$element, '.film-player-arrows');
  /**
   * Read once, so that width, way of opening and way of closing stay in step even if the layout
   * changes while a film is open.
   */
  readonly #isPhone = LayoutTarget.w320.isActive();
  readonly #$page: ElementSet;
  #place: number;
  /**
   * The newest element made, perhaps still loading. A listener whose element is no longer this one
   * is out of date.
   */
  #player: HTMLVideoElement | undefined;
  #hdl: OverlayHdl | undefined;
  #isOver = false;

  /** Opens in the page, on phones over it, once the first film is there. */
  constructor($page: ElementSet, films: readonly UserVideo[], place: number, listener: Listener) {
    this.#$page = $page;
    this.#films = films;
    this.#place = place;
    this.#listener = listener;
    part(this.#$element, '.film-player-close').on('click', () => this.close());
    part(this.#$arrows, '.left-arrow').on('click', () => this.#go(-1));
    part(this.#$arrows, '.right-arrow').on('click', () => this.#go(1));
    if (LayoutTarget.browser.isActive()) this.#$element.addClass('with-arrows');
    else new Swipe(this.#$screen, (way) => this.#go(way));
    this.#load();
  }

  /**
   * With an overlay, #end follows from its onClose; in the page, or before anything has opened, it
   * has to be run here.
   */
  close(): void {
    if (this.#hdl) this.#hdl.closeOnlyThis();
    else this.#end();
  }

  #end(): void {
    this.#isOver = true;
    properlyUnloadVideo(this.#player);
    this.#$element.remove();
  }

  /** To the next film that is there, or back. Returns whether there is one. */
  #go(way: 1 | -1): boolean {
    // At place 0 a step of -1 looks up films[-1], which is undefined, so nothing moves.
    if (!this.#films[this.#place + way]) return false;
    // True although nothing moves: the swipe led somewhere, so Swipe must still swallow the click
    // that follows.
    if (EventUtil.clickSpam()) return true;
    this.#place += way;
    this.#$screen.addClass(way > 0 ? 'slide-right' : 'slide-left').append($new('span', 'loading loading-gold'));
    this.#load();
    return true;
  }

  /** The film that was there goes once the next one can be seen. */
  #load(): void {
    const video = this.#films[this.#place];
    if (!video) return;
    const before = this.#player;
    const $wrapper = $new('div', 'video-wrapper');
    const player = createVideoElementNoThumb(video.key, $wrapper, this.#isPhone ? WIDTH.phone : WIDTH.other);
    this.#player = player;
    // A source's error event doesn't bubble up to the video, so it is listened for on the source
    // itself.
    player.querySelector('source')?.addEventListener('error', () => {
      if (this.#player !== player || this.#isOver) return;
      this.close();
      this.#listener.onFailure();
    });
    player.addEventListener(
      'loadedmetadata',
      () => {
        // Another film was chosen or the player was closed while this one loaded, so it is dropped
        // unseen.
        if (this.#player !== player || this.#isOver) {
          properlyUnloadVideo(player);
          return;
        }
        properlyUnloadVideo(before);
        this.#$screen.removeClass('slide-right slide-left').empty().append($wrapper);
        // Both sizes are 0 until the metadata is there. 1280 by 720 is landscape, a square film is
        // not.
        this.#$element.toggleClass('landscape', player.videoWidth > player.videoHeight);
        this.#showArrows();
        this.#open();
        startTimeout(() => this.#play(player, video), START_DELAY);
      },
      { once: true },
    );
  }

  #play(player: HTMLVideoElement, video: UserVideo): void {
    // Checked again because the player may have been closed or moved on during START_DELAY.
    if (this.#player !== player || this.#isOver) return;
    registerVideoPlay(() => player.pause());
    startVideo(player);
    this.#listener.onPlay(video);
  }

  #open(): void {
    // Later films are swapped inside the element that is already open.
    if (this.#$element.isInDom()) return;
    this.#$element.attr('aria-label', Lumt.get(3302));
    if (!this.#isPhone) {
      this.#$page.append(this.#$element);
      return;
    }
    this.#hdl = OverlayController.get().openOverlay(this.#$element, DimmingMode.ALL_AND_TOPBAR, {
      closesOnBack: true,
      onClose: () => this.#end(),
    });
  }

  #showArrows(): void {
    part(this.#$arrows, '.left-arrow').css('visibility', this.#films[this.#place - 1] ? '' : 'hidden');
    part(this.#$arrows, '.right-arrow').css('visibility', this.#films[this.#place + 1] ? '' : 'hidden');
  }
}
