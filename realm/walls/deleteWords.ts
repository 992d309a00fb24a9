/*
 * Deletes posts and comments once it is clear that the player may do so. Authors and owners of the
 * place delete without a trace here; a moderator acting on the words of others leaves a row in
 * deletions first. Deleting a comment also sends the new count to walls and to the opened post,
 * while deletePost sends no news itself.
 */
import { keepsOrder } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import type { CommentRow } from './comments.ts';
import { tellOpenedPost, tellWalls } from './news.ts';
import type { PostRow } from './posts.ts';
import { countOf } from './shownPost.ts';

/**
 * Holds copies of the words, with no reference to the post or comment, because that row is gone
 * afterwards. A record vanishes with the account of either its moderator or its owner.
 */
export const deletionTable = `
  create table deletions ( -- what moderators have taken from the walls, and why
    id integer primary key,
    moderator integer not null references accounts on delete cascade,
    owner integer not null references accounts on delete cascade,
    text text not null,
    picture integer,
    reason integer,
    deleted integer not null
  ) strict`;

/**
 * Must run before the row is deleted only in the sense of order of record and deed: it copies
 * owner, text and picture from the row already in memory.
 */
function note({ store, player, now }: Call, what: PostRow | CommentRow, reason: number | null): void {
  const { owner, text, picture } = what;
  store.insert('deletions', { moderator: player, owner, text, picture, reason, deleted: now });
}

/** Posts go by their author, by whose wall they stand on, or by a moderator, who has a reason. */
export function deletePost(call: Call, post: PostRow, reason: number | null): void {
  const { player, store } = call;
  if (player !== post.owner && player !== post.wall) {
    if (!keepsOrder(store, player)) throw refusal();
    note(call, post, reason);
  }
  store.run('delete from posts where id = ?', post.id);
}

/** Comments go by their author, by the post's author unless a moderator has written them, or by a moderator. */
export function deleteComment(call: Call, post: PostRow, comment: CommentRow, reason: number | null): number {
  const { player, store } = call;
  // If player 1 owns the post, 1 may delete a comment by player 2, unless 2 keeps order. In that
  // case 1 must keep order, too, and the deletion is noted.
  const isOwn = player === comment.owner || (player === post.owner && !keepsOrder(store, comment.owner));
  if (!isOwn) {
    if (!keepsOrder(store, player)) throw refusal();
    note(call, comment, reason);
  }
  // Likes and tags point at the comment by its id, so they are cleared along with it.
  for (const table of ['likes', 'tags']) store.run(`delete from ${table} where comment = ?`, comment.id);
  store.run('delete from comments where id = ?', comment.id);
  // Counted after the deletion, so that the answer and both pieces of news carry the same new
  // number.
  const commentCount = countOf(store, 'comments', post.id);
  tellWalls(call, post, { action: 'comment.delete', commentCount });
  tellOpenedPost(call, post, () => ({ action: 'comment.delete', commentId: comment.id, commentCount }));
  return commentCount;
}
