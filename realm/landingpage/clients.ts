/*
 * Takes short notices from a client about itself. Two of them need no login, as they touch only
 * the call and its session; the other two write to the row of the player who is logged in.
 */
import type { ClientMessages } from '../../contract/landingpage.ts';
import { flag, stringUpTo } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';

const LONGEST_TOKEN = 4096;

export const clients: Handlers<ClientMessages> = {
  'page.unload.subscriptions': {
    takes: {},
    withoutLogin: true,
    answer: (_request, call) => call.unfollow(),
  },
  'app.paused': {
    takes: { value: flag },
    withoutLogin: true,
    answer({ value }, call) {
      // A call that is no longer the latest under 'pause' changes nothing.
      if (call.isLatest('pause')) call.session.isPaused = value;
    },
  },
  'account.apn.shown': {
    takes: {},
    answer: (_request, { store, player }) =>
      void store.run('update accounts set was_asked_for_notices = 1 where id = ?', player),
  },
  'account.apn.update': {
    takes: { push_token: stringUpTo(LONGEST_TOKEN) },
    answer: ({ push_token: token }, { store, player }) =>
      void store.run('update accounts set push_token = ? where id = ?', token, player),
  },
};
