/*
 * Builds the element for a film and holds the player behind it until close(). A player's own video
 * becomes an element in #film that waits for play(); any other film goes to the clip player, which
 * starts by itself, so play() leaves it alone. showVideo() overwrites these fields without
 * stopping what they held, so close() has to come first.
 */
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { VideoViewLocation } from '../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { AdTrackingUtil } from '../../framework/util/AdTrackingUtil.ts';
import { MediaUtils } from '../media/MediaUtils.ts';
import { type Clip, videoPlayer } from '../videoplayer/slot.ts';
import type { ChatMsg } from './ChatMsg.ts';

/** Inside the panel, in px. */
const FILM_WIDTH = 396;
/**
 * Close to 16:9, as 360 * 9 / 16 is 202.5.
 */
const CLIP = { width: 360, height: 202 };

/** Shows a film that somebody has sent, in the panel beside the chat. */
export class ContentViewController {
  #film: HTMLVideoElement | undefined;
  #clip: Clip | undefined;

  showVideo(message: ChatMsg): ElementSet {
    const $place = $new('div', 'contentViewer-videoPlaceholder');
    AdTrackingUtil.doTrack('CHAT_MESSAGE_VIDEO_VIEW', message.getScheduledMessageId());
    const key = message.getVideoKey() ?? '';
    if (message.getMsgType() === ChatMessageType.USERVIDEO) {
      this.#film = MediaUtils.createVideoElementNoThumb(key, $place.addClass('videothumb'), FILM_WIDTH);
    } else {
      this.#clip = videoPlayer.current?.showClip({
        youtubeId: key,
        location: VideoViewLocation.CHAT_MESSAGE,
        withoutAdvert: message.getScheduledMessageId() > 0,
        element: $place,
        ...CLIP,
        loadsAtOnce: true,
        playsAtOnce: true,
      });
    }
    return $place;
  }

  /** The film starts, and a view is counted. */
  play(message: ChatMsg): void {
    const film = this.#film;
    if (!film) return;
    MediaUtils.registerVideoPlay(() => film.pause());
    film.play().catch((error: unknown) => console.log('The video does not play', error));
    // Counted without waiting for the promise of film.play(), so a start that the browser refuses
    // counts as well.
    MediaUtils.onVideoView(message.getVideoId() ?? 0);
  }

  /**
   * Can be called with nothing on show. The fields are cleared, so a play() that arrives after the
   * close finds no film and does nothing.
   */
  close(): void {
    MediaUtils.properlyUnloadVideo(this.#film);
    this.#film = undefined;
    this.#clip?.stop();
    this.#clip = undefined;
  }
}
