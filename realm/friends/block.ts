import { AccountType } from '../../contract/codes/accounts.ts';
import { findAccount, isGuide } from '../accounts/accounts.ts';
import { refusal } from '../framework/Refusal.ts';
import { tellAll } from '../framework/tellAll.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { unwrapAll } from '../gift/gifts.ts';
import { tellNames } from '../one2one/groupChanges.ts';
import { readAllFrom } from '../one2one/reading.ts';
import { hasBlocked } from './blocks.ts';
import { endFriendship, tellRelation } from './friendship.ts';

/** One player blocks another. Their friendship and whatever they had asked each other end with it. */
export function block(turn: Turn, player: number, other: number): void {
  const { store, now } = turn;
  const account = findAccount(store, other);
  if (!account || other === player) throw refusal();
  if (isGuide(account) || account.type === AccountType.MODERATOR) throw refusal({ errorText: text(6905) });
  if (hasBlocked(store, player, other)) return;
  store.insert('blocks', { blocker: player, blocked: other, since: now });
  endFriendship(turn, player, other);
  // Neither can open the chat any more: what lies in it counts as read, and nobody loses points or gifts.
  readAllFrom(turn, player, other);
  readAllFrom(turn, other, player);
  unwrapAll(turn, player, other);
  unwrapAll(turn, other, player);
  tellRelation(turn, player, other);
  tellNames(turn, player, other);
  // What the other one has written loses its buttons at once, on walls and in the opened post.
  const news = { action: 'user.blocked', blockedAccountId: other } as const;
  tellAll(turn, player, 'walls.user.blocked', news);
  tellAll(turn, player, 'walls.postview.update', news);
}

export function unblock(turn: Turn, player: number, other: number): void {
  const { changes } = turn.store.run('delete from blocks where blocker = ? and blocked = ?', player, other);
  if (changes === 0) return;
  tellRelation(turn, player, other);
  tellNames(turn, player, other);
}
