import { accountChanged } from '../accounts/accounts.ts';
import { take } from '../accounts/purse.ts';
import { judgeName } from '../createaccount/judgeName.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';

/** Diamonds, as texts 3148 and 3151 say. */
const PRICE = 30_000;

/** Sells a new name. The present one counts as taken, so a change that is sent twice is paid once. */
export function changeName(call: Call, name: string): void {
  const { store, player } = call;
  const reason = judgeName(store, name);
  if (reason) throw refusal<'account.name.change'>({ nameValidationReasonLumt: reason });
  take(store, player, { diamonds: PRICE });
  store.run('update accounts set name = ? where id = ?', name, player);
  accountChanged(call, player);
}
