/*
 * Handles two messages that touch nothing but the session they come from and need no login.
 */
import { flag, fields, nothing } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import type { EntryMessages } from '../../contract/entry.ts';

/** What a client tells of itself while it runs. */
export const clients: Handlers<Pick<EntryMessages, 'page.unload.subscriptions' | 'app.paused'>> = {
  'page.unload.subscriptions': {
    takes: nothing,
    withoutLogin: true,
    // The void drops what delete returns, so the handler itself answers with no value.
    answer: (_request, { session, page }) => void session.topics.delete(page),
  },
  'app.paused': {
    takes: fields({ value: flag }),
    withoutLogin: true,
    answer({ value }, { session }) {
      session.isPaused = value;
    },
  },
};
