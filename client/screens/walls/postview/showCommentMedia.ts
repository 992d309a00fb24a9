/*
 * Picks the one medium that goes under a comment and draws it through a `PostMedia`. All four
 * sources are read first, and when none yields anything `$content` stays as it was, without an
 * empty box. Otherwise a look wins over a clip, a clip over a film and a film over a picture.
 */
import { VideoViewLocation, WallPostType } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { PostMedia } from '../post/PostMedia.ts';
import type { UserWallComment } from '../UserWallComment.ts';

/** Clips of the outside player, in px. */
const CLIP = { width: 220, height: 124 };

/** Adds one of a look, a clip, a film or a picture, if the comment has any. */
export function showCommentMedia($content: ElementSet, comment: UserWallComment): void {
  // The content string counts as a look only when the comment is of type LOOK; for other types
  // this is `false`.
  const look = comment.getCommentType() === WallPostType.LOOK && comment.getContentString();
  const youtubeId = comment.getCommentYoutubeId();
  const videoId = comment.getCommentVideoId();
  const imageId = comment.getCommentImageId();
  if (!look && !youtubeId && !videoId && !imageId) return;
  const media = new PostMedia($new('div', 'wallComment-media walls-post-media').appendTo($content));
  if (look) media.setAvatarLook(look, comment.getOwnerAccount().isTeskuLite());
  else if (youtubeId) media.setMediaYoutube({ youtubeId, ...CLIP, location: VideoViewLocation.WALL_COMMENT });
  else if (videoId)
    media.setMediaVideo(videoId, comment.getCommentVideoKey(), Number(comment.getCommentVideoThumb()) || 0);
  else if (imageId) {
    media.setMediaImage(imageId, 0);
    const roomId = comment.getCommentRoomId();
    if (roomId) media.setRoomLinkBtn(roomId);
  }
}
