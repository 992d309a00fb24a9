import type { SystemMessage } from '../../contract/landingpage.ts';
import { fact, forgetFact, keepFact } from '../framework/facts.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

const NAME = 'system message';

/** What everybody is told who logs in now. */
export function pendingMessage(store: Store): SystemMessage | undefined {
  const message = fact(store, NAME);
  return message === undefined ? undefined : (JSON.parse(message) as SystemMessage);
}

/** Tells everybody something, now and at each login until it is taken back. */
export function announce(turn: Turn, systemMessage: SystemMessage | undefined): void {
  if (!systemMessage) {
    forgetFact(turn.store, NAME);
    return;
  }
  keepFact(turn.store, NAME, JSON.stringify(systemMessage));
  turn.tellEverybody('system.message', { systemMessage });
}
