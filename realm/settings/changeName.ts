import { accountChanged, accountOf } from '../accounts/accounts.ts';
import { judgeName } from '../createaccount/judgeName.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { unreadPayouts } from '../one2one/sendMessage.ts';

/** Diamonds, as texts 3148 and 3151 say. */
const PRICE = 30_000;

/** Sells a new name. The present one counts as taken, so a change that is sent twice is paid once. */
export function changeName(call: Call, name: string): void {
  const { store, player } = call;
  const reason = judgeName(store, name);
  if (reason) throw refusal<'account.name.change'>({ nameValidationReasonLumt: reason });
  const diamonds = accountOf(store, player).diamonds - unreadPayouts(store, player, 'diamonds');
  if (diamonds < PRICE) throw refusal<'account.name.change'>({ errorText: text(1113) });
  store.run('update accounts set name = ?, diamonds = diamonds - ? where id = ?', name, PRICE, player);
  accountChanged(call, player);
}
