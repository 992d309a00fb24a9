import type { OpenedPostChange, PostChange } from '../../contract/walls.ts';
import type { Call } from '../framework/Call.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { type PostRow, readersOf } from './posts.ts';
import { shownPost } from './shownPost.ts';

// What a page follows carries the name of its reader: each is told only of what they may read, and as they see it.

const aWall = (reader: number) => `a wall, read by ${reader}`;
const globalWall = (reader: number) => `the global wall, read by ${reader}`;
const friendWall = (reader: number) => `the wall of friends, read by ${reader}`;
const profileWall = (owner: number, reader: number) => `the wall of ${owner}, read by ${reader}`;
const OPENED_POST = 'post ';
const openedPost = (post: number, reader: number) => `${OPENED_POST}${post}, read by ${reader}`;

export function followGlobalWall(call: Call): void {
  call.follow(aWall(call.player));
  call.follow(globalWall(call.player));
}

export function followFriendWall(call: Call): void {
  call.follow(aWall(call.player));
  call.follow(friendWall(call.player));
}

export function followProfileWall(call: Call, owner: number): void {
  call.follow(aWall(call.player));
  call.follow(profileWall(owner, call.player));
}

/** A page shows one opened post: it hears no more of the one before. */
export function followPost(call: Call, post: number): void {
  const { page, player, session } = call;
  call.afterwards(() => {
    const topics = session.topics.get(page);
    for (const topic of topics?.keys() ?? []) if (topic.startsWith(OPENED_POST)) topics?.delete(topic);
  });
  call.follow(openedPost(post, player));
}

/** Who has a client open and may read a post. */
function readersHere({ realm, store }: Turn, post: PostRow): Set<number> {
  const allowed = readersOf(store, post);
  const here = new Set<number>();
  for (const { player } of realm.sessions.all()) {
    if (player !== undefined && (!allowed || allowed.has(player))) here.add(player);
  }
  return here;
}

/** Tells the pages on which a post stands opened. */
export function tellOpenedPost(turn: Turn, post: PostRow, changeFor: (reader: number) => OpenedPostChange): void {
  for (const reader of readersHere(turn, post)) {
    turn.tellFollowers(openedPost(post.id, reader), 'walls.postview.update', changeFor(reader));
  }
}

/** Tells every wall on which a post may stand. */
export function tellWalls(turn: Turn, post: PostRow, change: PostChange): void {
  for (const reader of readersHere(turn, post)) {
    turn.tellFollowers(aWall(reader), 'walls.stats.update', { postId: post.id, ...change });
  }
}

/** Tells of a change that shows both on walls and in the opened post. */
export function tellOfPost(turn: Turn, post: PostRow, change: Exclude<PostChange, { commentCount: number }>): void {
  tellWalls(turn, post, change);
  tellOpenedPost(turn, post, () => change);
}

export function tellOfNewPost(turn: Turn, post: PostRow): void {
  const friends = new Set(friendsOf(turn.store, post.owner));
  for (const reader of readersHere(turn, post)) {
    const news = { post: shownPost(turn.realm, reader, post) };
    if (post.is_global) turn.tellFollowers(globalWall(reader), 'walls.global.newpost', news);
    if (friends.has(reader)) turn.tellFollowers(friendWall(reader), 'walls.global.newpost', news);
    for (const owner of new Set([post.owner, post.wall ?? post.owner])) {
      turn.tellFollowers(profileWall(owner, reader), 'walls.profile.newpost', news);
    }
  }
}
