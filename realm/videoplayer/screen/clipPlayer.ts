import { YoutubePlaybackStatus } from '../../../contract/codes/walls.ts';
import type { OutsidePlayer, OutsidePlayerOptions } from '../../../contract/videoplayer.ts';

/**
 * A stand-in for the player of embedded clips, which others bring: it plays films of the realm by ids of the same form.
 * It lives in a frame of its own, too, so that a page can't reach what is pressed in it.
 */

const { UNSTARTED, ENDED, PLAYING, PAUSED, BUFFERING } = YoutubePlaybackStatus;
const { origin } = new URL((document.currentScript as HTMLScriptElement).src);

const PAGE = `<!doctype html><style>
  html, body, video { margin: 0; width: 100%; height: 100%; background: #000; }
  video { display: block; object-fit: contain; }
</style>`;

class Player implements OutsidePlayer {
  readonly #options: OutsidePlayerOptions;
  readonly #place: HTMLElement;
  readonly #frame = document.createElement('iframe');
  readonly #film = document.createElement('video');
  #isReady = false;

  constructor(placeId: string, options: OutsidePlayerOptions) {
    const place = document.getElementById(placeId);
    if (!place) throw new Error(`There is no element ${placeId}`);
    this.#options = options;
    this.#place = place;
    this.#listen();
    const { width, height, videoId } = options;
    Object.assign(this.#frame, {
      id: placeId,
      width,
      height,
      title: videoId,
      allow: 'autoplay; fullscreen',
      srcdoc: PAGE,
    });
    this.#frame.addEventListener('load', () => this.#fill());
    place.replaceWith(this.#frame);
  }

  playVideo(): void {
    this.#tell(UNSTARTED);
    this.#film.play().catch((error: unknown) => console.log('The clip does not play', error));
  }

  pauseVideo(): void {
    this.#film.pause();
  }

  getDuration(): number {
    return this.#film.duration || 0;
  }

  destroy(): void {
    this.#film.pause();
    this.#film.removeAttribute('src');
    this.#film.load();
    this.#film.remove(); // or the browser would keep the frame's document
    this.#frame.replaceWith(this.#place);
  }

  #listen(): void {
    const film = this.#film;
    film.controls = this.#options.playerVars['controls'] !== 0;
    film.playsInline = true;
    film.addEventListener('waiting', () => this.#tell(BUFFERING));
    film.addEventListener('playing', () => this.#tell(PLAYING));
    film.addEventListener('pause', () => film.ended || this.#tell(PAUSED));
    film.addEventListener('ended', () => this.#tell(ENDED));
    film.addEventListener('error', () => this.#tell(UNSTARTED));
  }

  /** The frame starts anew whenever it comes back into the page. */
  #fill(): void {
    this.#frame.contentDocument?.body.append(this.#film);
    this.#film.src = `${origin}/vi/${this.#options.videoId}/film.mp4`;
    if (this.#isReady) return;
    this.#isReady = true;
    this.#options.events.onReady({ target: this });
    if (this.#options.playerVars['autoplay'] && this.#film.paused) this.playVideo();
  }

  #tell(data: YoutubePlaybackStatus): void {
    setTimeout(() => this.#options.events.onStateChange({ target: this, data }), 0);
  }
}

window.YT = { Player };
window.onYouTubeIframeAPIReady?.();
