import type { CalendarMessages } from '../../contract/calendar.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<CalendarMessages> = {};

export const calendar = { name: 'calendar', handlers } satisfies Feature;
