/*
 * Describes a stored comment and fetches it in two ways: by its id alone, or on behalf of a reader
 * whose rights are checked against the post, too.
 */
import type { WallPostType } from '../../contract/codes/walls.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { findPost, mayRead } from './posts.ts';

export interface CommentRow {
  id: number;
  post: number;
  owner: number;
  created: number;
  type: WallPostType;
  text: string;
  picture: number | null;
  video: number | null;
  clip: string | null;
  look: string | null;
  room: number | null;
  is_held_back: number;
}

/**
 * Asks nothing about who is reading; commentFor is the way for a player's request.
 */
export function findComment(store: Store, id: number): CommentRow | undefined {
  return store.row('select * from comments where id = ?', id);
}

/** A comment whose post the player may read. */
export function commentFor(store: Store, reader: number, id: number): CommentRow {
  // A comment or post that doesn't exist, a post that may not be read and a hidden author all end
  // in the same refusal, so the reader can't tell them apart.
  const comment = findComment(store, id);
  const post = comment && findPost(store, comment.post);
  if (!comment || !post || !mayRead(store, reader, post) || isHidden(store, reader, comment.owner))
    throw refusal({ errorText: text(6051) });
  return comment;
}
