/*
 * Keeps at most one small preview beside the words of a composer: the still of a video, the
 * thumbnail of a picture or a drawn look. The medium is stored on the element as JSON and compared
 * at the next call, so an unchanged one keeps its element. A record without a medium removes the
 * preview.
 */
import { WallPostType } from '../../../contract/codes/walls.ts';
import type { UserVideo } from '../../../contract/media.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { getThumbnailUrl } from '../../players/image/imageUrls.ts';
import { showOwnLook } from '../creationflows/showOwnLook.ts';
import { MediaUtils } from '../media/MediaUtils.ts';
import type { ContentRecord } from './ContentRecord.ts';

const picture = (address: string): ElementSet =>
  $new('img', 'create-content-thumbnail').attr('alt', '').attr('src', address);

function thumbnailOf({ media, contentType }: ContentRecord): ElementSet | undefined {
  if (!media) return undefined;
  if (contentType === WallPostType.VIDEO) {
    const { key, thumb } = media as UserVideo;
    return picture(MediaUtils.getVideoThumbnail(key, Number(thumb)));
  }
  if (contentType === WallPostType.IMAGE) return picture(getThumbnailUrl(Number(media)));
  // Whatever is neither video nor picture is drawn as a look, so a further kind of medium needs
  // its own case above.
  const $look = $new('div', 'create-content-thumbnail create-content-look');
  showOwnLook($look, media as string);
  return $look;
}

/** Shows the medium of a record in small behind the words; the same one is not made anew. */
export function showThumbnail($words: ElementSet, record: ContentRecord): void {
  const $place = $words.parent();
  const $shown = $place.children('.create-content-thumbnail');
  // Compared by content, so an equal object from another record counts as the same. Without a
  // medium this is undefined, which differs from any stored string.
  const key = JSON.stringify(record.media);
  if ($shown.length > 0 && $shown.data('media') === key) return;
  $shown.remove();
  const $thumbnail = thumbnailOf(record);
  if ($thumbnail) $words.after($thumbnail.data('media', key) as ElementSet);
}
