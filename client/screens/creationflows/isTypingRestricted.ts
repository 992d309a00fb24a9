import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** In Tesku Lite words are emoji alone, unless the realm has a list of words that are allowed. */
export const isTypingRestricted = (): boolean =>
  ClientContext.get().getAccount().isTeskuLite() && !RealmUtil.get().getWhitelistActive();
