import type { AccountRecord } from '../../contract/accounts.ts';
import { LikeContentType } from '../../contract/codes/walls.ts';
import { accountOf, accountRecord, type AccountRow } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Value } from '../store.ts';
import { commentFor } from './comments.ts';
import { postFor } from './posts.ts';
import { friendsToTag } from './tags.ts';

export interface Page {
  index: number;
  amount: number;
}

/** A page of the accounts whose ids a query finds. */
function accountsBy({ realm, store }: Call, { index, amount }: Page, sql: string, ...values: Value[]): AccountRecord[] {
  const rows = store.rows<AccountRow>(`select a.* ${sql} limit ? offset ?`, ...values, amount, index);
  return rows.map((account) => accountRecord(realm, account));
}

export function likers(call: Call, page: Page, type: LikeContentType, id: number): AccountRecord[] {
  const { store, player } = call;
  const [post, comment] =
    type === LikeContentType.COMMENT
      ? [commentFor(store, player, id).post, id] //
      : [postFor(store, player, id).id, 0];
  const sql =
    'from likes l join accounts a on a.id = l.player where post = ? and comment = ? order by liked desc, a.id';
  return accountsBy(call, page, sql, post, comment);
}

export function sharers(call: Call, page: Page, id: number): AccountRecord[] {
  const post = postFor(call.store, call.player, id);
  const sql = 'from shares s join accounts a on a.id = s.player where post = ? order by shared desc, a.id';
  return accountsBy(call, page, sql, post.id);
}

export function tagged(call: Call, page: Page, id: number, commentId: number | null): AccountRecord[] {
  const post = postFor(call.store, call.player, id);
  const sql = 'from tags t join accounts a on a.id = t.player where post = ? and comment = ? order by place';
  return accountsBy(call, page, sql, post.id, commentId ?? 0);
}

export function voters(call: Call, page: Page, id: number, option: number | null): AccountRecord[] {
  const post = postFor(call.store, call.player, id);
  if (post.has_secret_votes) throw refusal();
  const sql = `from votes v join accounts a on a.id = v.player
    where post = ? and (? is null or place = ?) order by cast_at desc, a.id`;
  return accountsBy(call, page, sql, post.id, option, option);
}

export function friendsInOrder(call: Call, page: Page, id: number): AccountRecord[] {
  const sql = 'from friendships f join accounts a on a.id = f.friend where f.player = ? order by a.name';
  return accountsBy(call, page, sql, id);
}

interface TagSearch extends Page {
  postId: number;
  searchParam?: string;
}

/** Friends whom the player can tag, those whose name holds what was searched for. */
export function taggable(call: Call, { index, amount, postId, searchParam = '' }: TagSearch): AccountRecord[] {
  const { realm, store, player } = call;
  const post = postId > 0 ? postFor(store, player, postId) : undefined;
  const wanted = searchParam.trim().toLowerCase();
  return friendsToTag(store, player, post)
    .map((friend) => accountOf(store, friend))
    .filter(({ name }) => name.toLowerCase().includes(wanted))
    .toSorted((one, other) => one.name.localeCompare(other.name))
    .slice(index, index + amount)
    .map((account) => accountRecord(realm, account));
}
