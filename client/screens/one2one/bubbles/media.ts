/*
 * Draws messages that carry a picture, a dressed figure or a film. Each makes a box with the
 * height that the chat's config gives, and hands it to the controller or player that fills it. The
 * config also decides how a film is shown: with a content window the box holds a still that opens
 * it, without one the box holds the film itself.
 */
import { ChatMessageType } from '../../../../contract/codes/chat.ts';
import { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pressable } from '../../../framework/dom/pressable.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { getThumbnailUrl, getYoutubeImageUrl_320x180 } from '../../../players/image/imageUrls.ts';
import { roomButton } from '../../../players/links/roomButton.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { MediaUtils } from '../../media/MediaUtils.ts';
import { videoPlayer } from '../../videoplayer/slot.ts';
import type { Bubble, BubbleKind } from './Bubble.ts';

/**
 * Keeps a picture or film without text from asking for words at all. Both callers add the caption
 * before their box.
 */
function addCaption(bubble: Bubble): void {
  if (bubble.message.hasText()) bubble.addWords();
}

const $newBox = ({ chat }: Bubble, classes: string): ElementSet =>
  $new('div', `bubble-picture one2one-chatMsg-media ${classes}`).css('--height', `${chat.config.mediaHeight}px`);

export const picture: BubbleKind = {
  fill(bubble) {
    const { message, chat } = bubble;
    const { mediaWidth, mediaHeight } = chat.config;
    const onOpen = () => AdTrackingUtil.doTrack('CHAT_MESSAGE_IMAGE_FULLVIEW', message.getScheduledMessageId());
    const url = getThumbnailUrl(message.getContentId());
    const $image = ImageOverlayController.createImageDivElement(url, mediaWidth, mediaHeight, onOpen);
    addCaption(bubble);
    const $box = $newBox(bubble, 'one2one-chatMsg-imageIcon').append($image);
    // A room id of 0 or null gives no button.
    if (message.getRoomId()) $box.append(roomButton(message.getRoomId()));
    bubble.add($box);
    bubble.addLinkButton();
  },
};

/** A figure as it was dressed once. Whether its writer may show a background of their own is known with their account. */
export const look: BubbleKind = {
  fill(bubble) {
    const { message } = bubble;
    const content = message.getContentString() ?? '';
    const $look = $newBox(bubble, 'one2one-chatMsg-lookIcon');
    // The box takes its place before the account is asked for, because the answer comes through a
    // callback: however late it is, the figure is drawn where it belongs.
    bubble.add($look);
    bubble.addLinkButton();
    AccountDataStore.get().getAccount(message.getSenderAccountId(), (account) => {
      // Without an account the writer counts as not being in Tesku Lite.
      const isTeskuLite = account?.isTeskuLite() ?? false;
      const looks = LookBookController.get();
      looks.getLookContent($look, content, null, null, isTeskuLite);
      pressable($look, Lumt.get(6050), () => looks.displayFullScreen(content, false, isTeskuLite));
    });
  },
};

/** A clip that is scrolled away stops. */
function playInPlace({ message, chat }: Bubble, youtubeId: string, element: ElementSet): void {
  // Looks at `clip` when it is called, not when it is made, so it may stand before the
  // declaration. It has to be one function, or the listener added on load couldn't be removed on
  // unload.
  const stop = () => clip?.stop();
  const clip = videoPlayer.current?.showClip({
    youtubeId,
    location: VideoViewLocation.CHAT_MESSAGE,
    withoutAdvert: message.getScheduledMessageId() > 0,
    element,
    width: chat.config.mediaWidth,
    height: chat.config.mediaHeight,
    loadsAtOnce: false,
    playsAtOnce: false,
    onLoad: () => chat.addScrollListener(stop),
    onUnload: () => chat.removeScrollListener(stop),
  });
}

/** A film opens in the panel beside the chat; on phones it plays where it is. */
export const film: BubbleKind = {
  fill(bubble) {
    const { message, chat } = bubble;
    const isClip = message.getMsgType() === ChatMessageType.VIDEO;
    const $film = $newBox(bubble, 'one2one-chatMsg-videoIcon');
    addCaption(bubble);
    bubble.add($film);
    bubble.addLinkButton();
    const key = isClip ? undefined : (message.getVideoKey() ?? undefined);
    // A clip needs the player. Without one, a VIDEO message has neither clip nor key: with a
    // content window it then shows its thumbnail and can't be pressed, because the code below
    // returns early.
    const clip = isClip && videoPlayer.current ? message.getYoutubeId() : null;
    if (!chat.config.showContentWindow) {
      if (clip) playInPlace(bubble, clip, $film);
      else MediaUtils.createVideoElement($film, message.getVideoId() ?? 0, key, message.getVideoThumb() ?? 0);
      // Stands on the box in both cases, whether a clip or a video element was put in.
      $film.on('click', () => chat.viewMsgVideo(message));
      return;
    }
    const still = clip
      ? getYoutubeImageUrl_320x180(clip)
      : MediaUtils.getVideoThumbnail(key, message.getVideoThumb() ?? 0);
    $film.css('background-image', cssAddress(still));
    if (!clip && !key) return; // it can't be played, and its picture says so
    $film.append($new('span', 'play-disc'));
    pressable($film, Lumt.get(1650), () => chat.viewMsgVideo(message));
  },
};
