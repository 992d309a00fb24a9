import type { AccountRecord } from './accounts.ts';
import type { Ignored, Nothing } from './message.ts';

export interface InterestMessages {
  'interests.get.all': { request: Nothing; answer: { interests: string[]; accountinterests?: string[] } };
  'interests.set.account': { request: { interest: string }; answer: Ignored };
  'interests.delete.account': { request: { interest: string }; answer: Ignored };
  'interests.get.account': {
    /** 0: the own one. */
    request: { accountId: number };
    /** Without a list the player has never chosen; it is empty where nothing is left of the choice. */
    answer: { accountinterests?: string[] };
  };
  'interests.friend.suggestions': {
    request: { index: number; amount: number };
    /** Players who like the same things, and by account id what those are. */
    answer: { friendsuggestions: AccountRecord[]; accountinterestmap: Record<string, string[]> };
  };
}
