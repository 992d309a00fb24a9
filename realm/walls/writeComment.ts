/*
 * Stores a comment under a wall post and then spreads the news. addComment only inserts the row
 * and returns its id; writeComment refuses blocked writers, has the row inserted and reads it
 * back. After that it notifies the tagged, the post's owner and other commenters, and tells walls
 * and opened posts the new count. The row has to come first, since the notifications carry its id.
 */
import { NotificationType } from '../../contract/codes/chat.ts';
import { WallPostType } from '../../contract/codes/walls.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { blockMask } from '../friends/blocks.ts';
import { notify } from '../notifications/notify.ts';
import type { Store } from '../store.ts';
import { type CommentRow, findComment } from './comments.ts';
import { tellOpenedPost, tellWalls } from './news.ts';
import { mayRead, type PostRow } from './posts.ts';
import { refersTo } from './publish.ts';
import { shownComment } from './shownComment.ts';
import { countOf } from './shownPost.ts';
import { tag } from './tags.ts';

/** What is written below a post. What it lacks is left out. */
export interface WrittenComment {
  owner: number;
  text: string;
  picture?: number | undefined;
  video?: number | undefined;
  /** Id of an embedded clip. */
  clip?: string | undefined;
  look?: string | undefined;
  room?: number | undefined;
}

/** Puts a comment into the store, and nobody hears of it. */
export function addComment(store: Store, created: number, post: number, written: WrittenComment): number {
  const { owner, text, picture, video, clip, look, room } = written;
  return store.insert('comments', {
    post,
    owner,
    created,
    type: look === undefined ? WallPostType.NORMAL : WallPostType.LOOK,
    text,
    picture: picture ?? null,
    video: video ?? null,
    look: look ?? null,
    room: room ?? null,
    ...(clip !== undefined && { clip }), // the first comments of a world are older than this column
  });
}

/** Writes a comment that may be: everybody concerned hears of it. */
export function writeComment(turn: Turn, post: PostRow, written: WrittenComment, tagged: number[] = []): CommentRow {
  const { realm, store, now } = turn;
  const { owner } = written;
  // Any block bit between writer and post owner refuses the comment, before a row exists or
  // anybody has heard.
  if (blockMask(store, owner, post.owner)) throw refusal<'walls.comment.add'>({ errorText: text(5946) });
  const comment = findComment(store, addComment(store, now, post.id, written)) as CommentRow;
  const refers = { ...refersTo(turn, post), referrerId2: comment.id };
  const newlyTagged = tag(store, post, comment.id, owner, tagged);
  for (const player of newlyTagged) {
    notify(turn, { player, other: owner, type: NotificationType.TAGGED_IN_WALLCOMMENT, ...refers });
  }
  notify(turn, { player: post.owner, other: owner, type: NotificationType.COMMENTED_ON_YOUR_POST, ...refers });
  // Distinct, so that somebody with five comments here is told once.
  const others = store.numbers('select distinct owner from comments where post = ?', post.id);
  for (const player of others) {
    // The post's owner and the newly tagged were told above. If 7 owns the post, 8 was just tagged
    // and 9 commented earlier, only 9 of these three goes on, and only while 9 may still read the
    // post.
    if (player === post.owner || newlyTagged.includes(player) || !mayRead(store, player, post)) continue;
    const type = NotificationType.COMMENTED_ON_A_POST_YOU_COMMENTED_ON;
    notify(turn, { player, other: owner, type, ...refers });
  }
  const commentCount = countOf(store, 'comments', post.id);
  tellWalls(turn, post, { action: 'post.comment', commentCount });
  // Built for each reader, because shownComment depends on who looks.
  tellOpenedPost(turn, post, (reader) => ({
    action: 'comment.add',
    commentCount,
    comment: shownComment(realm, reader, comment),
  }));
  return comment;
}
