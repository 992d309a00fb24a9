import { WallPostType } from '../../../contract/codes/walls.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { ContentRecord } from '../composer/ContentRecord.ts';

/** By the hashtag polls are found. */
export function wordsOf({ text, poll }: ContentRecord): string {
  const hashtag = Lumt.get(2584);
  return !poll || text.includes(hashtag) ? text : `${text} ${hashtag}`;
}

/** What goes along with the words of a post or a comment. */
export function attachmentsOf({ contentType, media, taggedAccounts, roomId }: ContentRecord) {
  const [film, chosen] = typeof media === 'object' ? [media, ''] : [null, String(media)];
  return {
    imageId: (contentType === WallPostType.IMAGE && Number.parseInt(chosen, 10)) || null,
    videoId: film?.id ?? null,
    contentString: contentType === WallPostType.LOOK ? chosen : null,
    taggedAccounts,
    ...(roomId && { roomId }),
  };
}
