import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { keep } from '../../framework/util/keep.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

const SCORE = 'dailygiftgame_diamonds';
const OWNER = 'dailygiftgame_owner';

/** Where the score of somebody waits whose place another player's has taken. */
const keyOf = (owner: string) => `${SCORE} ${owner}`;
const me = () => RealmUtil.get().getLocalStorageKey('player', ClientContext.get().getAccountId());

/** Keeps what was caught so far: a game that is broken off is paid at the next log-in of its player. */
export function saveScore(diamonds: number): void {
  const owner = localStorage.getItem(OWNER);
  const before = localStorage.getItem(SCORE);
  if (before && owner && owner !== me()) keep(localStorage, keyOf(owner), before);
  keep(localStorage, OWNER, me());
  keep(localStorage, SCORE, diamonds);
}

export function forgetScore(): void {
  for (const key of [SCORE, OWNER, keyOf(me())]) localStorage.removeItem(key);
}

/** What this player has caught in a game that was broken off, once. Nobody gets that of others. */
export function takeLostScore(): number {
  const isMine = localStorage.getItem(OWNER) === me();
  const score = localStorage.getItem(isMine ? SCORE : keyOf(me()));
  if (isMine) forgetScore();
  else localStorage.removeItem(keyOf(me()));
  return Math.max(0, Number.parseInt(score ?? '', 10) || 0);
}
