import type { PollType, WallPostType } from '../../contract/codes/walls.ts';
import type { LinkCommand } from '../../contract/linkCommands.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { areFriends, friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';

export interface PostRow {
  id: number;
  owner: number;
  wall: number | null;
  is_global: number;
  created: number;
  type: WallPostType;
  text: string;
  picture: number | null;
  video: number | null;
  clip: string | null;
  look: string | null;
  room: number | null;
  poll: PollType;
  voting_ends: number;
  has_secret_votes: number;
  is_held_back: number;
  button: string | null;
  is_ad: number;
}

/** A button below a post. */
export interface PostButton {
  words: string;
  action: LinkCommand;
}

export function findPost(store: Store, id: number): PostRow | undefined {
  return store.row('select * from posts where id = ?', id);
}

/** A post for friends reaches its author, the author's friends, and whose wall it stands on. */
export function mayRead(store: Store, reader: number, { is_global, owner, wall }: PostRow): boolean {
  return is_global === 1 || reader === owner || reader === wall || areFriends(store, owner, reader);
}

/** Those whom a post for friends reaches; undefined where it is for everyone. */
export function readersOf(store: Store, { is_global, owner, wall }: PostRow): Set<number> | undefined {
  if (is_global === 1) return undefined;
  return new Set([owner, ...friendsOf(store, owner), ...(wall === null ? [] : [wall])]);
}

/** A post that a player asks for. One that is gone and one for others are refused alike: nobody learns which it is. */
export function postFor(store: Store, reader: number, id: number): PostRow {
  const post = findPost(store, id);
  if (!post || !mayRead(store, reader, post) || isHidden(store, reader, post.owner))
    throw refusal({ errorText: text(6051) });
  return post;
}
