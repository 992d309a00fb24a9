import { findAccount } from '../accounts/accounts.ts';
import { text } from '../framework/text.ts';
import { friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';
import { mayRead, type PostRow } from './posts.ts';

export interface Tags {
  tagLine: string;
  tagCount: number;
}

/** Account ids of those who are tagged in a post, or in a comment where that is not 0, in the order in which they were. */
export const taggedIn = (store: Store, post: number, comment: number): number[] =>
  store.numbers('select player from tags where post = ? and comment = ? order by place', post, comment);

/** The line below a post or comment names the one who was tagged last, and how many more there are. */
export function tagsOf(store: Store, post: number, comment: number): Tags {
  const tagged = taggedIn(store, post, comment);
  const name = findAccount(store, tagged.at(-1) ?? 0)?.name ?? '';
  const others = tagged.length - 1;
  return {
    tagLine: others > 0 ? `${name} ${text(2397).replace('$COUNT$', String(others))}` : name,
    tagCount: tagged.length,
  };
}

/** Only friends can be tagged, and whoever is named in a post must be able to read it. */
export const friendsToTag = (store: Store, player: number, post: PostRow | undefined): number[] =>
  friendsOf(store, player).filter((friend) => !post || mayRead(store, friend, post));

/**
 * Tags these players and nobody else; returns those who are new. Whoever can't be tagged is left out: the friendship may
 * have ended while the post was being written.
 */
export function tag(store: Store, post: PostRow, comment: number, tagger: number, players: number[]): number[] {
  const before = taggedIn(store, post.id, comment);
  const possible = new Set([...before, ...friendsToTag(store, tagger, post)]);
  const wanted = [...new Set(players)].filter((player) => possible.has(player));
  store.run('delete from tags where post = ? and comment = ?', post.id, comment);
  for (const [place, player] of wanted.entries()) store.insert('tags', { post: post.id, comment, player, place });
  return wanted.filter((player) => !before.includes(player));
}
