/*
 * Stores likes, shares and votes, and spreads the news of them. Most of these functions first
 * refuse a player across a block, then write, count again from the store and tell the watchers,
 * and last notify the owner. The count must follow the write, as it is both the answer and the
 * news. None of them checks whether the player may read the post: the caller passes a row that it
 * has already got for that player.
 */
import { NotificationType } from '../../contract/codes/chat.ts';
import { PollType } from '../../contract/codes/walls.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { blockMask } from '../friends/blocks.ts';
import { notify } from '../notifications/notify.ts';
import type { CommentRow } from './comments.ts';
import { countLikes } from './likes.ts';
import { tellOfPost, tellOpenedPost } from './news.ts';
import type { PostRow } from './posts.ts';
import { refersTo } from './publish.ts';
import { countOf, hasEnded, hasShared, optionsOf, voteOf } from './shownPost.ts';

/** Across a block nobody reacts to anything. */
function refuseBlocked({ store }: Turn, player: number, other: number): void {
  // Any bit in the mask is enough to refuse, so it doesn't matter here which of the two set the
  // block.
  if (blockMask(store, player, other)) throw refusal({ errorText: text(6901) });
}

/**
 * Tells whether a row really changed. The primary key over post, comment and player turns a second
 * like into an ignored insert with 0 changes, and taking back a like that isn't there deletes 0
 * rows. A comment of 0 stands for the post itself.
 */
const setLike = ({ store, now }: Turn, player: number, post: number, comment: number, isLiked: boolean): boolean =>
  isLiked
    ? store.run('insert or ignore into likes values (?, ?, ?, ?)', post, comment, player, now).changes > 0
    : store.run('delete from likes where post = ? and comment = ? and player = ?', post, comment, player).changes > 0;

/** Likes a post, or takes that back; returns how many like it now. */
export function likePost(turn: Turn, player: number, post: PostRow, isLiked: boolean): number {
  refuseBlocked(turn, player, post.owner);
  const hasChanged = setLike(turn, player, post.id, 0, isLiked);
  const likes = countLikes(turn.store, post.id, 0);
  // A repeated request gets the current count and stops here, so pressing twice neither pushes
  // news nor notifies the owner again.
  if (!hasChanged) return likes;
  tellOfPost(turn, post, { action: 'post.like', likes });
  if (isLiked) {
    notify(turn, {
      player: post.owner,
      other: player,
      type: NotificationType.LIKED_YOUR_POST,
      ...refersTo(turn, post),
    });
  }
  return likes;
}

export function likeComment(turn: Turn, player: number, post: PostRow, comment: CommentRow, isLiked: boolean): number {
  // The block that counts is the one with the comment's author, who may be somebody other than the
  // post's.
  refuseBlocked(turn, player, comment.owner);
  const hasChanged = setLike(turn, player, post.id, comment.id, isLiked);
  const likes = countLikes(turn.store, post.id, comment.id);
  if (!hasChanged) return likes;
  tellOpenedPost(turn, post, () => ({ action: 'comment.like', commentId: comment.id, likes }));
  if (isLiked) {
    const type = NotificationType.LIKED_YOUR_COMMENT;
    notify(turn, { player: comment.owner, other: player, type, ...refersTo(turn, post), referrerId2: comment.id });
  }
  return likes;
}

/** Only what is for everyone can be shared, and nobody shares their own post. */
export function sharePost(turn: Turn, player: number, post: PostRow): number {
  refuseBlocked(turn, player, post.owner);
  if (!post.is_global || post.owner === player) throw refusal();
  // A second share adds no row and no notification, yet still answers with the current count.
  if (!hasShared(turn.store, post.id, player)) {
    turn.store.insert('shares', { post: post.id, player, shared: turn.now });
    const type = NotificationType.SHARED_YOUR_POST;
    notify(turn, { player: post.owner, other: player, type, ...refersTo(turn, post), referrerId3: player });
  }
  return tellShares(turn, post);
}

export function unsharePost(turn: Turn, player: number, post: PostRow): number {
  // Deleting a share that doesn't exist changes nothing. The count is told all the same.
  turn.store.run('delete from shares where post = ? and player = ?', post.id, player);
  return tellShares(turn, post);
}

/**
 * Both directions end here, after their write, so the number told is the one now stored.
 */
function tellShares(turn: Turn, post: PostRow): number {
  const shares = countOf(turn.store, 'shares', post.id);
  tellOfPost(turn, post, { action: 'post.share', shares });
  return shares;
}

/** One vote each. `sharer` has shared the copy through which the poll was found. */
export function vote(turn: Turn, player: number, post: PostRow, option: number, sharer: number): void {
  const { store, now } = turn;
  refuseBlocked(turn, player, post.owner);
  if (post.poll === PollType.NOT_POLL || post.owner === player) throw refusal();
  if (hasEnded(post, now)) throw refusal({ errorText: text(2603) });
  // Compared with 0 and not tested for truth, because 0 is the first option and -1 means no vote.
  // It also keeps the insert below from hitting the primary key of votes.
  if (voteOf(store, post.id, player) >= 0) throw refusal({ errorText: text(6902) });
  // Options come sorted by place, counted from 0, so the index is the place. With two options 0
  // and 1 pass, while 2 or -1 finds undefined and is refused.
  if (!optionsOf(store, post.id)[option]) throw refusal();
  store.insert('votes', { post: post.id, player, place: option, cast_at: now });
  tellOfPost(turn, post, { action: 'post.vote', option });
  const refers = refersTo(turn, post);
  notify(turn, { player: post.owner, other: player, type: NotificationType.VOTED_IN_YOUR_POLL, ...refers });
  // The sharer's id comes from the client and needs a row in shares before anybody is notified.
  // The owner is left out, having just been told.
  if (sharer !== post.owner && hasShared(store, post.id, sharer)) {
    const type = NotificationType.VOTED_IN_A_POLL_YOU_SHARED;
    notify(turn, { player: sharer, other: player, type, ...refers, referrerId3: sharer });
  }
}
