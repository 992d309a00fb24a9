/*
 * Puts the media of a post into its place and picks one kind at most, by a fixed order in show.
 * The setters can also be called alone; each appends to the same element and clears nothing first.
 * A link button is added after the media, and a post with neither media nor button words loses the
 * place altogether.
 */
import type { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import type { LinkCommand } from '../../../../contract/linkCommands.ts';
import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pressable } from '../../../framework/dom/pressable.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { getThumbnailUrl } from '../../../players/image/imageUrls.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import { roomButton } from '../../../players/links/roomButton.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { MediaUtils } from '../../media/MediaUtils.ts';
import { type ClipRequest, videoPlayer } from '../../videoplayer/slot.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';

/** Clips of the outside player, in px. */
const CLIP = { width: 320, height: 196 };

/** What a post shows besides its words: one of a look, a clip, a film or a picture, and perhaps a link. */
export class PostMedia {
  readonly #$media: ElementSet;

  constructor($media: ElementSet) {
    this.#$media = $media;
  }

  /** Takes the place away where there is nothing to show. */
  show(post: UserFeedWallPost, location?: VideoViewLocation): void {
    const look = post.getAvatarLookString();
    const youtubeId = post.getYoutubeId();
    const videoId = post.getVideoId();
    const imageId = post.getImageId();
    const button = post.getButtonText();
    // The first one present wins: a look, then a clip, a film, a picture. A post with both a clip
    // and an image shows the clip only.
    if (look) this.setAvatarLook(look, post.getOwnerAccount().isTeskuLite());
    else if (youtubeId)
      this.setMediaYoutube({
        youtubeId,
        ...CLIP,
        ...(location !== undefined && { location }),
        withoutAdvert: post.isScheduledWallpost(),
        // Called by the player when the clip starts, so putting it on the page doesn't count as a
        // view.
        onStart: () => AdTrackingUtil.doTrack('WALL_POST_VIDEO_VIEW', post.getIdForAdtracking()),
      });
    else if (videoId) this.setMediaVideo(videoId, post.getVideoKey(), Number(post.getVideoThumbnail()) || 0);
    else if (imageId) {
      // Must come before the room button, which is placed inside the picture's frame.
      this.setMediaImage(imageId, post.getIdForAdtracking());
      if (post.getRoomId() > 0) this.setRoomLinkBtn(post.getRoomId(), post.getOwnerAccount().getAccountId());
    } else if (!button) this.#$media.remove();
    const command = post.getButtonUrl();
    // Both words and a command are needed for a button. This stands outside the choice above, so a
    // link can follow any kind of media.
    if (button && command) this.appendLinkButton(button, command, post.getPostId());
  }

  setAvatarLook(look: string, isTeskuLite: boolean): void {
    const $look = $new('div', 'walls-post-look').appendTo(this.#$media);
    LookBookController.get().getLookContent($look, look, null, null, isTeskuLite);
    // The same look and flag are used again for the full screen.
    pressable($look, Lumt.get(6050), () => LookBookController.get().displayFullScreen(look, false, isTeskuLite));
  }

  setMediaYoutube(clip: Omit<ClipRequest, 'element' | 'loadsAtOnce' | 'playsAtOnce'>): void {
    // The player sits in a slot that may be empty. Then the line for unplayable films is shown in
    // place of the clip, by passing no key.
    const player = videoPlayer.current;
    // Nothing is loaded or played until the player of the game asks for it.
    if (player) player.showClip({ ...clip, element: this.#$media, loadsAtOnce: false, playsAtOnce: false });
    else this.setMediaVideo(0, undefined, 0);
  }

  /** Without a key the film can't be played, and a line says so. */
  setMediaVideo(videoId: number, key: string | undefined, thumbnailNumber: number): void {
    const $film = $new('div', 'walls-post-film').appendTo(this.#$media);
    MediaUtils.createVideoElement($film, videoId, key, thumbnailNumber);
    // The line goes after the media element, not into it, so it is a neighbour of the film.
    if (!key) this.#$media.after($new('p', 'walls-post-unplayable', Lumt.get(2621)));
  }

  setMediaImage(imageId: number, idForAdtracking: number): void {
    // Handed to the image element to run on opening, so a picture that is merely scrolled past
    // isn't reported.
    const onOpen = () => AdTrackingUtil.doTrack('WALL_POST_IMAGE_FULLVIEW', idForAdtracking);
    const $image = ImageOverlayController.createImageElement(getThumbnailUrl(imageId), onOpen);
    this.#$media.append($new('div', 'walls-post-image picture-frame').append($image));
  }

  /** The picture shows this room. */
  setRoomLinkBtn(roomId: number, ownerId?: number): void {
    // Finds the frame made by setMediaImage; without a picture there is no match and nothing is
    // added.
    this.#$media.find('.walls-post-image').append(roomButton(roomId, ownerId));
  }

  appendLinkButton(words: string, command: LinkCommand, postId: number): void {
    const $button = $new('button', 'walls-post-link button', words).on('click', (press) => {
      // Keeps the press from reaching handlers on the elements around the button, so only the link
      // is followed.
      press.stopPropagation();
      LinkButtonUtil.click(command, 'WALL_POST_LINK_CLICK', postId);
    });
    $(this.#$media).append($button);
  }
}
