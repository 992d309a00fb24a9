/*
 * Stores who is tagged in a post or in one of its comments, notifies the players that tag returns,
 * and sends the resulting tags to those who see the line. The caller gets the same tags back.
 */
import { NotificationType } from '../../contract/codes/chat.ts';
import type { Turn } from '../framework/Turn.ts';
import { notify } from '../notifications/notify.ts';
import type { CommentRow } from './comments.ts';
import { tellOfPost, tellOpenedPost } from './news.ts';
import type { PostRow } from './posts.ts';
import { refersTo } from './publish.ts';
import { tag, type Tags, tagsOf } from './tags.ts';

/** Tags others than before in what stands already. Everybody sees the new line, and whoever is new in it hears of it. */
export function changeTags(turn: Turn, post: PostRow, comment: CommentRow | undefined, players: number[]): Tags {
  const { owner } = comment ?? post;
  // The id 0 stands for the post itself, both in the stored tags and in the notification's
  // referrerId2.
  const id = comment?.id ?? 0;
  const { TAGGED_IN_WALLCOMMENT, TAGGED_IN_WALLPOST } = NotificationType;
  const type = comment ? TAGGED_IN_WALLCOMMENT : TAGGED_IN_WALLPOST;
  for (const player of tag(turn.store, post, id, owner, players)) {
    notify(turn, { player, other: owner, type, ...refersTo(turn, post), referrerId2: id });
  }
  // Read back only after tag has stored the change, so that the news and the answer carry what now
  // stands.
  const tags = tagsOf(turn.store, post.id, id);
  if (comment) tellOpenedPost(turn, post, () => ({ action: 'comment.tag', commentId: id, ...tags }));
  else tellOfPost(turn, post, { action: 'post.tag', ...tags });
  return tags;
}
