import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { keep } from '../../framework/util/keep.ts';
import { shop } from '../shop/slot.ts';

const WARNED = 'warnshoppingbag';

/** Whoever was warned on this device; what is no list was written by nobody of ours. */
function readWarned(): unknown[] {
  try {
    const warned: unknown = JSON.parse(localStorage.getItem(WARNED) ?? '[]');
    return Array.isArray(warned) ? warned : [];
  } catch {
    return [];
  }
}

/** Whether a player leaves the shop with a full basket for the first time on this device. It asks only once. */
export function mustWarnOfBasket(current: MainMenuPage | null): boolean {
  if (current !== MainMenuPage.SHOP || !shop.current?.purchaseBoxContainsItems()) return false;
  const account = ClientContext.get().getAccountId();
  const warned = readWarned();
  if (warned.some((id) => Number(id) === account)) return false;
  keep(localStorage, WARNED, JSON.stringify([...warned, account]));
  return true;
}
