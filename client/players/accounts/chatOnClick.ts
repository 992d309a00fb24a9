import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { chats } from '../../screens/one2one/slot.ts';
import type { Account } from './Account.ts';
import { ClientContext } from './ClientContext.ts';

/** A tap opens the chat with an account; nobody chats with themselves. */
export function chatOnClick(element: Elements, account: Account): void {
  if (ClientContext.get().isOwnAccount(account.getAccountId())) return;
  pressable(element, account.getName(), () => chats.current?.openOneToOne(account));
  $(element).css('cursor', 'pointer');
}
