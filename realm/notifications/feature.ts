import type { NotificationMessages } from '../../contract/notifications.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<NotificationMessages> = {};

export const notifications = { name: 'notifications', handlers } satisfies Feature;
