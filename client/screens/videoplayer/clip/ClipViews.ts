import { YoutubePlaybackStatus } from '../../../../contract/codes/walls.ts';
import type { OutsidePlayer } from '../../../../contract/videoplayer.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { startInterval, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import type { ClipRequest } from '../slot.ts';

/** Seconds that make a long view; of a shorter clip all but its end. */
const LONG_VIEW = 30;
const SHORT_CLIP_END = 3;
/** Every so many seconds it looks whether the clip is still in the page. */
const LOOK_AFTER = 5;

type WatchedClip = Pick<ClipRequest, 'youtubeId' | 'videoId' | 'location'>;

/** Tells the server which clips are watched, which for long, and which never start. */
export class ClipViews {
  readonly #clip: WatchedClip;
  readonly #$place: ElementSet;
  #duration = 0;
  #longView: number | undefined;
  #watched = 0;
  #counter: Timer | undefined;
  #hasSentView = false;
  #hasSentLongView = false;
  #starts = 0;

  constructor(clip: WatchedClip, $place: ElementSet) {
    this.#clip = clip;
    this.#$place = $place;
  }

  follow(player: OutsidePlayer, status: YoutubePlaybackStatus): void {
    this.#duration ||= player.getDuration();
    this.#longView ??=
      this.#duration > 0 && this.#duration < LONG_VIEW ? Math.round(this.#duration) - SHORT_CLIP_END : LONG_VIEW;
    if (status === YoutubePlaybackStatus.UNSTARTED) this.#starts++;
    if (this.#starts >= 2 && !this.#hasSentView) this.#reportFailure();
    if (status === YoutubePlaybackStatus.PLAYING) {
      if (!this.#hasSentView) this.#sendView(false);
      this.#hasSentView = true;
      this.#startCounter();
    }
    if (status === YoutubePlaybackStatus.PAUSED || status === YoutubePlaybackStatus.ENDED) this.stop();
  }

  /** Seconds that were watched stay counted. */
  stop(): void {
    stopTimer(this.#counter);
    this.#counter = undefined;
  }

  #startCounter(): void {
    if (this.#hasSentLongView || this.#counter) return;
    this.#counter = startInterval(() => this.#countSecond(), 1000, true); // a clip over the page outlives it
  }

  #countSecond(): void {
    this.#watched++;
    const isShown = this.#$place.isInDom();
    if (this.#watched % LOOK_AFTER === 0 && !isShown) this.stop();
    if (this.#watched !== this.#longView) return;
    this.stop();
    if (!isShown) return;
    this.#hasSentLongView = true;
    this.#sendView(true);
  }

  #sendView(isLong: boolean): void {
    const { youtubeId, videoId = 0, location } = this.#clip;
    pavrin.getPage().pipeRequest('youtube.views.incr', {
      youtubeId,
      videoId,
      lv: isLong,
      ...(location !== undefined && { location }),
      trackRecommended: false,
    });
  }

  #reportFailure(): void {
    const { youtubeId, videoId = 0 } = this.#clip;
    pavrin.getPage().pipeRequest('videos.track.error', { youtubeId, videoId });
  }
}
