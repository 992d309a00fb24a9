import type { ShownPost } from '../../contract/walls.ts';
import type { Call } from '../framework/Call.ts';
import { limitOf, type Page } from '../framework/page.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import type { Value } from '../store.ts';
import type { PostRow } from './posts.ts';
import { shownPost } from './shownPost.ts';

const FRIENDS = 'select friend from friendships where player = ?';

/** Posts that a query finds with the time at which each came onto the wall, and who has shared the copy. */
function postsBy({ realm, store, player }: Call, page: Page, sql: string, ...values: Value[]): ShownPost[] {
  return store
    .rows<PostRow & { sharer: number | null }>(
      `select * from (${sql}) where owner = ? or owner not in (${WITHDRAWN}) order by came desc, id desc limit ? offset ?`,
      ...values,
      player,
      ...limitOf(page),
    )
    .map((post) => shownPost(realm, player, post, post.sharer));
}

/** What is for everyone, or what of it carries a hashtag. */
export function globalPosts(call: Call, page: Page, hashTag: string | null): ShownPost[] {
  const all = 'select p.*, null as sharer, p.created as came from posts p where is_global = 1';
  if (!hashTag) return postsBy(call, page, all);
  return postsBy(call, page, `${all} and id in (select post from hashtags where tag = ?)`, hashTag.toLowerCase());
}

/** What friends have written and shared, and one's own posts. */
export function friendPosts(call: Call, page: Page): ShownPost[] {
  const { player } = call;
  const sql = `
    select p.*, null as sharer, p.created as came from posts p where owner = ? or owner in (${FRIENDS})
    union all select p.*, s.player, s.shared from shares s join posts p on p.id = s.post where s.player in (${FRIENDS})`;
  return postsBy(call, page, sql, player, player, player);
}

/** What somebody has written and shared, and what others have written on that wall, as far as the player may read it. */
export function profilePosts(call: Call, page: Page, owner: number): ShownPost[] {
  const { player } = call;
  const sql = `
    select p.*, null as sharer, p.created as came from posts p
      where (owner = ? or wall = ?) and (is_global = 1 or owner = ? or wall = ? or owner in (${FRIENDS}))
    union all select p.*, s.player, s.shared from shares s join posts p on p.id = s.post where s.player = ?`;
  return postsBy(call, page, sql, owner, owner, player, player, player, owner);
}
