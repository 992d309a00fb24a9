/*
 * Tells a player which notifications are unseen and how many points they have, and remembers when
 * they last looked. Looks are stored by player and type, and the one for notifications goes out
 * with the unseen ones.
 */
import { TopbarType } from '../../contract/codes/chat.ts';
import type { TopbarMessages } from '../../contract/topbar.ts';
import { accountOf } from '../accounts/accounts.ts';
import { oneOf } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { lastLook, unseenNotifications } from '../notifications/notify.ts';

const { NOTIFICATION, FRIEND_WALL } = TopbarType;

const handlers: Handlers<TopbarMessages> = {
  'topbar.unseen.get': {
    takes: {},
    answer: (_request, { store, player }) => ({
      unseenData: {
        notifications: unseenNotifications(store, player),
        lastSeenNotificationTimestamp: lastLook(store, player, NOTIFICATION),
      },
    }),
  },
  'topbar.unseen.setLastSeen': {
    takes: {
      type: oneOf([NOTIFICATION, FRIEND_WALL]),
      // Refuses NaN and the infinities as well as anything that is not a number, since the value
      // is rounded and stored below.
      timestamp: (value): value is number => Number.isFinite(value),
    },
    answer({ type, timestamp }, { store, player, now }) {
      // A look never moves back, nor past the present. With 500 stored and `now` at 600, a
      // timestamp of 400.7 becomes 400 and leaves 500, while 900 is cut to 600 and stored.
      store.run(
        `insert into last_looks values (?, ?, ?)
          on conflict (player, type) do update set looked = max(looked, excluded.looked)`,
        player,
        type,
        Math.min(Math.floor(timestamp), now),
      );
    },
  },
  'account.points.check': {
    takes: {},
    answer: (_request, { store, player }) => ({ points: accountOf(store, player).points }),
  },
};

export const topbar = { name: 'topbar', handlers } satisfies Feature;
