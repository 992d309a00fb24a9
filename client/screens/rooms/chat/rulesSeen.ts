import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { keep } from '../../../framework/util/keep.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';

const WEEK = 7 * 86_400_000;
const MINUTE = 60_000;

const key = (): string => RealmUtil.get().getLocalStorageKey('roomChatRulesSeen', ClientContext.get().getAccountId());
const isStorageThere = (): boolean => BrowserSupport.get().supportsLocalStorage();

/** Whether the player has not agreed to the rules of room chats for a week. */
export function areRulesDue(): boolean {
  const seen = isStorageThere() ? Number.parseInt(localStorage.getItem(key()) ?? '', 10) : Number.NaN;
  return !(Date.now() - seen <= WEEK); // what is no number was never kept
}

export function rememberRules(seen = Date.now()): void {
  if (isStorageThere()) keep(localStorage, key(), seen);
}

/** Lines that are sent a minute from now bring them again. */
export const renewRulesSoon = (): void => rememberRules(Date.now() - WEEK + MINUTE);
