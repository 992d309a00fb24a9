import { AccountType } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { notify } from '../notifications/notify.ts';
import { findPost, type PostRow } from './posts.ts';
import { refersTo } from './publish.ts';
import { hasEnded } from './shownPost.ts';

/** So long after their vote players hear how the poll stands, in seconds. */
const AFTER = 72 * 3600;

/** Whoever has voted in a poll of a brand hears when it has ended; in any other they are asked back after three days. */
export function tellVoters(turn: Turn): void {
  const { store, now } = turn;
  const waiting = store.rows<{ post: number; player: number; cast_at: number }>(
    `select post, player, cast_at from votes join posts on posts.id = votes.post
      where is_told = 0 and (cast_at <= ? or voting_ends <= ?) limit 100`,
    now - AFTER,
    now,
  );
  for (const { post: id, player, cast_at } of waiting) {
    const post = findPost(store, id) as PostRow;
    const isOfBrand = accountOf(store, post.owner).type === AccountType.COMMERCIAL;
    if (isOfBrand ? !hasEnded(post, now) : cast_at > now - AFTER) continue;
    store.run('update votes set is_told = 1 where post = ? and player = ?', id, player);
    const { VOTED_IN_A_COMMERCIAL_POLL_NOW_ENDED, VOTED_IN_A_POLL_72h_NOTIF } = NotificationType;
    const type = isOfBrand ? VOTED_IN_A_COMMERCIAL_POLL_NOW_ENDED : VOTED_IN_A_POLL_72h_NOTIF;
    notify(turn, { player, other: post.owner, type, ...refersTo(turn, post) });
  }
}
