import type { NoticeMessages } from '../../contract/notices.ts';
import { optional, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { ASKED_FOR, popup } from './popups.ts';
import { redirect } from './redirect.ts';
import { forgetRead, unreadTable } from './unread.ts';

const handlers: Handlers<NoticeMessages> = {
  'account.overlay.check': {
    takes: { t: whole, id: optional(whole) },
    answer({ t, id }, call) {
      // Without an id a closed pop-up reports itself: another one in return would go round in circles.
      if (t !== ASKED_FOR || id === undefined) {
        forgetRead(call.store, call.player, t);
        return;
      }
      const wanted = popup(id, call.now);
      if (!wanted) throw refusal();
      call.tellAsker('show.popup', wanted);
    },
  },
  'friendfinder.reminder.dontshow': {
    takes: {},
    answer: (_request, { store, player }) =>
      void store.run('update accounts set wants_finder_reminder = 0 where id = ?', player),
  },
};

/** What is shown to players unasked or behind a button, and the way out to other sites. */
export const notices = {
  name: 'notices',
  steps: [(store) => store.exec(unreadTable)],
  handlers,
  addresses: { '/redir': { get: redirect } },
} satisfies Feature;
