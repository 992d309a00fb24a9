/*
 * Builds the record of one comment for one reader, joining the row with its author, likes, tags
 * and film. The likes, the tags and the block are looked up anew at each call, so the result holds
 * for this reader and this moment alone.
 */
import type { ShownComment } from '../../contract/walls.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { blockMask } from '../friends/blocks.ts';
import { shownFilm } from '../media/shownFilm.ts';
import type { CommentRow } from './comments.ts';
import { countLikes, hasLiked } from './likes.ts';

import { tagsOf } from './tags.ts';

/** A comment as a player sees it. */
export function shownComment(realm: Realm, reader: number, comment: CommentRow): ShownComment {
  const { store } = realm;
  const { id, post, owner, created, type, picture, video, clip, look, room } = comment;
  // Spreading false adds nothing, so a field that is null in the row is absent from the record
  // instead of null. likeable merely says that the reader hasn't liked it yet; a block is reported
  // apart from it.
  return {
    comment: {
      id,
      postId: post,
      type,
      owner: accountRecord(realm, accountOf(store, owner)),
      text: comment.text,
      createdTimestamp: created,
      editedTimestamp: created,
      ...(picture !== null && { imageId: picture }),
      ...(room !== null && { rid: room }),
      ...shownFilm(store, reader, video),
      ...(clip !== null && { youtubeId: clip }),
      ...(look !== null && { contentString: look }),
      likes: countLikes(store, post, id),
      quarantined: comment.is_held_back === 1,
      ...tagsOf(store, post, id),
    },
    likeable: !hasLiked(store, post, id, reader),
    blocked: blockMask(store, reader, owner) !== 0,
  };
}
