import { $, type Elements } from '../dom/ElementSet.ts';
import { pressable } from '../dom/pressable.ts';
import { ports } from '../ports.ts';
import { ClientContext } from '../start/ClientContext.ts';
import type { Account } from './Account.ts';

/** A tap opens the chat with an account; nobody chats with themselves. */
export function chatOnClick(element: Elements, account: Account): void {
  if (ClientContext.get().isOwnAccount(account.getAccountId())) return;
  pressable(element, account.getName(), () => ports.linkTargets.openOneToOne?.(account));
  $(element).css('cursor', 'pointer');
}
