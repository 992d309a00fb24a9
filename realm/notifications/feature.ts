import type { NotificationMessages } from '../../contract/notifications.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { celebrate, tellBirthdays } from './birthdays.ts';
import { notificationsOf, notificationTables } from './notify.ts';

const MOST = 100;

const handlers: Handlers<NotificationMessages> = {
  'notifications.get': {
    takes: { index: whole, amount: whole },
    answer: ({ index, amount }, { store, player }) => ({
      notifications: notificationsOf(store, player, Math.max(index, 0), Math.min(Math.max(amount, 0), MOST)),
    }),
  },
};

export const notifications = {
  name: 'notifications',
  steps: [(store) => store.exec(notificationTables), celebrate],
  handlers,
  beat: tellBirthdays,
} satisfies Feature;
