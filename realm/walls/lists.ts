/*
 * Finds the accounts behind each list a client can open, such as who liked, shared or voted. Lists
 * of a post or comment first fetch it on behalf of the asking player, and the query runs with what
 * that gives. Most then go through one helper that adds the page to the SQL, while the friends who
 * can be tagged are filtered and sorted in memory and cut into pages last.
 */
import type { AccountRecord } from '../../contract/accounts.ts';
import { LikeContentType } from '../../contract/codes/walls.ts';
import type { AccountListRequest } from '../../contract/walls.ts';
import { accountOf, accountRecord, type AccountRow } from '../accounts/accounts.ts';
import { isHidden } from '../consent/withdrawn.ts';
import type { Call } from '../framework/Call.ts';
import { limitOf, pageOf } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Value } from '../store.ts';
import { commentFor } from './comments.ts';
import { postFor } from './posts.ts';
import { friendsToTag } from './tags.ts';

type Asked = AccountListRequest;

/** The page that is asked for of the accounts that a query finds. */
function accountsBy({ realm, store }: Call, asked: Asked, sql: string, ...values: Value[]): AccountRecord[] {
  // The query passed in begins at "from" and must call the accounts table "a". Its values are
  // bound before the two of limitOf, in the order of the question marks.
  const rows = store.rows<AccountRow>(`select a.* ${sql} limit ? offset ?`, ...values, ...limitOf(asked));
  return rows.map((account) => accountRecord(realm, account));
}

export function likers(call: Call, asked: Asked): AccountRecord[] {
  const { store, player } = call;
  const { contentId, contentTypeId } = asked;
  const isComment = contentTypeId === LikeContentType.COMMENT;
  // A like of a comment is stored with both ids. For comment 12 below post 5 the query looks for 5
  // and 12, for the post itself for 5 and 0.
  const post = isComment ? commentFor(store, player, contentId).post : postFor(store, player, contentId).id;
  const sql =
    'from likes l join accounts a on a.id = l.player where post = ? and comment = ? order by liked desc, a.id';
  return accountsBy(call, asked, sql, post, isComment ? contentId : 0);
}

export function sharers(call: Call, asked: Asked): AccountRecord[] {
  const post = postFor(call.store, call.player, asked.contentId);
  const sql = 'from shares s join accounts a on a.id = s.player where post = ? order by shared desc, a.id';
  return accountsBy(call, asked, sql, post.id);
}

export function tagged(call: Call, asked: Asked): AccountRecord[] {
  const post = postFor(call.store, call.player, asked.contentId);
  const sql = 'from tags t join accounts a on a.id = t.player where post = ? and comment = ? order by place';
  // Without a second id these are the tags of the post, which are stored under comment 0.
  return accountsBy(call, asked, sql, post.id, asked.contentId2 ?? 0);
}

export function voters(call: Call, asked: Asked): AccountRecord[] {
  const post = postFor(call.store, call.player, asked.contentId);
  // Refused before anything is queried, and for the owner of the post as well.
  if (post.has_secret_votes) throw refusal();
  // Null stands for the voters of all options. Place 0 is the first option, so it must not be
  // treated as missing.
  const option = asked.contentId2 ?? null;
  const sql = `from votes v join accounts a on a.id = v.player
    where post = ? and (? is null or place = ?) order by cast_at desc, a.id`;
  // The option is passed twice, once for the test for null and once for the comparison.
  return accountsBy(call, asked, sql, post.id, option, option);
}

export function friendsInOrder(call: Call, asked: Asked): AccountRecord[] {
  // A hidden list looks like an empty one, so the reader isn't told that something is withheld.
  if (isHidden(call.store, call.player, asked.contentId)) return [];
  const sql = 'from friendships f join accounts a on a.id = f.friend where f.player = ? order by a.name';
  return accountsBy(call, asked, sql, asked.contentId);
}

/** Friends whom the player can tag, those whose name holds what was searched for. */
export function taggable(call: Call, { postId = 0, searchParam = '', ...page }: Asked): AccountRecord[] {
  const { realm, store, player } = call;
  const post = postId > 0 ? postFor(store, player, postId) : undefined;
  // An empty search is part of every name, so without one all friends who can be tagged are found.
  const wanted = searchParam.trim().toLowerCase();
  const found = friendsToTag(store, player, post)
    .map((friend) => accountOf(store, friend))
    .filter(({ name }) => name.toLowerCase().includes(wanted))
    .toSorted((one, other) => one.name.localeCompare(other.name));
  // The page is cut after the search, so its index counts matching friends, and records are made
  // just for those shown.
  return pageOf(found, page).map((account) => accountRecord(realm, account));
}
