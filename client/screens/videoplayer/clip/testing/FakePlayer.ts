/*
 * Plays the part of the YouTube player in tests: it records the commands it gets and fires events
 * when told to. After `offer`, code that loads the player gets this class and constructs it; the
 * test then finds the instance in `made`, calls `getReady` or `report`, and reads `calls`.
 */
import { YoutubePlaybackStatus } from '../../../../../contract/codes/walls.ts';
import type { OutsidePlayer, OutsidePlayerOptions } from '../../../../../contract/videoplayer.ts';
import { settings } from '../../../../framework/start/settings.ts';

/** Stands in for the outside player: the test decides when it is ready, and what happens in it. */
export class FakePlayer implements OutsidePlayer {
  static readonly made: FakePlayer[] = [];

  readonly clip: string;
  readonly calls: string[] = [];
  duration = 0;
  readonly #options: OutsidePlayerOptions;
  readonly #place: HTMLElement;
  readonly #frame = document.createElement('section');

  /** From now on the player's script can be had. */
  static offer(): void {
    // Emptied in place, as the field is readonly; instances of an earlier test vanish from it.
    FakePlayer.made.length = 0;
    window.YT = { Player: FakePlayer };
    // The script only calls the global callback, which finds the class set one line above.
    settings.playerScript = 'data:text/javascript,window.onYouTubeIframeAPIReady()';
  }

  constructor(placeId: string, options: OutsidePlayerOptions) {
    this.#options = options;
    this.clip = options.videoId;
    this.#place = document.getElementById(placeId) as HTMLElement;
    this.#place.replaceWith(this.#frame);
    FakePlayer.made.push(this);
  }

  getReady(): this {
    this.#options.events.onReady({ target: this });
    return this;
  }

  report(...states: (keyof typeof YoutubePlaybackStatus)[]): void {
    for (const state of states)
      this.#options.events.onStateChange({ target: this, data: YoutubePlaybackStatus[state] });
  }

  playVideo = (): void => void this.calls.push('play');
  pauseVideo = (): void => void this.calls.push('pause');
  getDuration = (): number => this.duration;

  destroy(): void {
    this.calls.push('destroy');
    // Puts the original element back, so its id can be found again by a later player.
    this.#frame.replaceWith(this.#place);
  }
}
