/*
 * Offers a film as the media of a post and keeps the one chosen. A press on the button selects
 * this flow and opens the film picker; the film picked there goes through #take, which tells the
 * host before and after painting it. A film saved earlier enters through autoLoad, which paints it
 * and tells the host nothing. Both ways end in #show, which sets the content and its element
 * together.
 */
import { ContentAreaViewType, WallPostType } from '../../../contract/codes/walls.ts';
import type { UserVideo } from '../../../contract/media.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { MediaUtils } from '../media/MediaUtils.ts';
import { pickFilm } from '../media/pickFilm.ts';
import { choiceButton } from './choiceButton.ts';
import type { MediaFlow, MediaFlowHost, SavedMedia } from './MediaFlow.ts';

const $newVideo = () => $new('div', 'videoFlow-videoContainer');

/** Lets the player choose one of the films on the media page. */
export class VideoFlowController implements MediaFlow {
  readonly kind = ContentAreaViewType.VIDEO_FLOW;
  readonly #host: MediaFlowHost;
  readonly #$button = choiceButton('videoFlow-selectVideo', 'media', 1045);
  readonly #$loading = $new('div', 'videoFlow-mediaLoading').append($new('span', 'loading'));
  readonly #$error = $new('div', 'videoFlow-error');
  /**
   * Not readonly: a new film or a reset replaces the container. An element fetched earlier through
   * getMediaElement$ is then out of date and must be fetched again.
   */
  #$video = $newVideo();
  #video: UserVideo | undefined;

  constructor(host: MediaFlowHost) {
    this.#host = host;
    if (!RealmUtil.get().teskuVideoEnabled()) this.#$button.hide();
    this.#$button.on('click', () => {
      host.selectFlow(this);
      pickFilm((video) => this.#take(video));
    });
  }

  getHtml$(): ElementSet {
    return this.#$button;
  }

  autoLoad({ media }: SavedMedia): void {
    // typeof gives "object" for null too, hence the first test. Saved media of another kind, such
    // as a number, is no film and leaves the flow empty.
    if (media && typeof media === 'object') this.#show(media);
  }

  getContent(): UserVideo | '' {
    return this.#video ?? '';
  }

  getContentType(): WallPostType {
    return WallPostType.VIDEO;
  }

  getRoomId(): number {
    return 0;
  }

  getMediaElement$(): ElementSet {
    return this.#$video;
  }

  getLoadingElement$(): ElementSet {
    return this.#$loading;
  }

  getErrorElement$(): ElementSet {
    return this.#$error;
  }

  setOnLoadedImg(): void {
    // The player's own picture reports to nobody.
  }

  reset(): void {
    this.#video = undefined;
    this.#$video = $newVideo();
  }

  destroy(): void {
    for (const $element of [this.#$button, this.#$video, this.#$loading, this.#$error]) $element.remove();
  }

  #take(video: UserVideo): void {
    // The film is stored between the two calls, so a host that asks for getContent on contentReady
    // gets the new film and not the one before.
    this.#host.contentSelected(this);
    this.#show(video);
    this.#host.contentReady(this);
  }

  #show(video: UserVideo): void {
    this.#video = video;
    this.#$video = $newVideo();
    MediaUtils.createVideoElement(this.#$video, video.id, video.key, Number(video.thumb));
  }
}
