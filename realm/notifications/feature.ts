/*
 * Serves a player's notifications page by page and tells friends of birthdays.
 */
import type { NotificationMessages } from '../../contract/notifications.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { celebrate, tellBirthdays } from './birthdays.ts';
import { notificationsOf, notificationTables } from './notify.ts';

const handlers: Handlers<NotificationMessages> = {
  'notifications.get': {
    takes: pageFields,
    answer: (page, { store, player }) => ({ notifications: notificationsOf(store, player, page) }),
  },
};

/**
 * The tables must come first, as `celebrate` already writes notifications. The beat may come
 * often: `tellBirthdays` returns at once when the day was already told.
 */
export const notifications = {
  name: 'notifications',
  steps: [(store) => store.exec(notificationTables), celebrate],
  handlers,
  beat: tellBirthdays,
} satisfies Feature;
