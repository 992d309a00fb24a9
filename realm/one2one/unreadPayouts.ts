import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Store } from '../store.ts';

const TYPES = {
  diamonds: ChatMessageType.PAYOUT_CURRENCY_DIAMONDS,
  sapphires: ChatMessageType.PAYOUT_CURRENCY_SAPPHIRES,
};

/** Diamonds or sapphires that lie in messages which a player has not read: their client adds them when it shows them. */
export function unreadPayouts(store: Store, player: number, currency: 'diamonds' | 'sapphires'): number {
  const found = store.row<{ sum: number | null }>(
    `select sum(json_extract(content, '$.payoutCurrency')) as sum from messages
      where receiver = ? and status < 2 and type = ?`,
    player,
    TYPES[currency],
  );
  return found?.sum ?? 0;
}
